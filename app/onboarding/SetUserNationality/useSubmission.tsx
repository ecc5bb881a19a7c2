import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import type { NationalityGroupRecord } from '@/core/records/member';
import { screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { showFailure } from '../account/showAuthError';
import { useSlideUpModal } from '../kit';
import {
  findReversedGroup,
  logFailedMatch,
  matchNationality,
  type Choice,
  type Way,
} from './matchNationality';
import { MultipleNationalitiesModal } from './MultipleNationalitiesModal';
import { ReversedNationalityModal } from './ReversedNationalityModal';
import type { useNationalityChoices } from './useNationalityChoices';
import { adaptLanguage } from './wizardLanguage';
import { saveJourney } from '../wizard/saveJourney';

type Choices = Pick<ReturnType<typeof useNationalityChoices>, 'match' | 'hold'>;

const nameCountries = ({ originCountry, destinationCountry }: Way) => ({
  originCountryName: originCountry.name,
  destinationCountryName: destinationCountry.name,
});

/** From the two countries to the next step; on the way the member may be asked how they are meant. */
export function useSubmission({ match, hold }: Choices) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { showModal, hideModal } = useSlideUpModal();

  const handOff = async (choice: Choice) => {
    hold(choice);
    if (user) await dispatch(saveJourney({ ...choice, settings: { language: i18n.getLocale() } }));
    navigationService.navigate(screenNames.ContinueWithNationality, choice);
    hideModal();
  };

  /** A failure leaves the member where they are, to try again. */
  const attempt = async (way: Way, step: () => Promise<void>) => {
    try {
      await step();
    } catch (err) {
      logFailedMatch(way, err);
      showFailure(err);
    }
  };

  const askWhichGroup = (choice: Choice) => {
    const select = (group: NationalityGroupRecord) =>
      attempt(choice, async () => {
        await adaptLanguage(group.defaultLanguage);
        analytics.actionEvents.onboardingChooseNationality(nameCountries(choice)).dispatch();
        await handOff({ ...choice, matchedNationality: group });
      });
    showModal({ content: <MultipleNationalitiesModal {...choice} onSelectNationality={select} /> });
  };

  const chooseGroup = async (choice: Choice) => {
    if (choice.matchedNationalities.length > 1) askWhichGroup(choice);
    else await handOff(choice);
  };

  const askWhetherReversed = (choice: Choice, matchedNationality: NationalityGroupRecord) => {
    const keep = () => attempt(choice, () => chooseGroup(choice));
    const reverse = () =>
      attempt(choice, async () => {
        const way = { originCountry: choice.destinationCountry, destinationCountry: choice.originCountry };
        await chooseGroup({ ...way, ...(await dispatch(matchNationality(way))), matchedNationality });
      });
    analytics.actionEvents
      .onboardingCountryReverse({
        originCountryName: choice.originCountry.adjustedName,
        destinationCountryName: choice.destinationCountry.adjustedName,
      })
      .dispatch();
    showModal({
      content: (
        <ReversedNationalityModal {...choice} onOriginalNationalityPress={keep} onReversedNationalityPress={reverse} />
      ),
    });
  };

  const { submit, isBusy } = useSubmit(async (way: Way) => {
    analytics.actionEvents.onboardingClickedSetNationality(nameCountries(way)).dispatch();
    await attempt(way, async () => {
      const isAnswered = match?.matchedNationality ?? match?.suggestedNationalities;
      const choice = isAnswered && match ? match : { ...way, ...(await dispatch(matchNationality(way))) };
      const reversed = findReversedGroup(choice);
      if (reversed) askWhetherReversed(choice, reversed);
      else await chooseGroup(choice);
    });
  });

  return { submit, isBusy };
}
