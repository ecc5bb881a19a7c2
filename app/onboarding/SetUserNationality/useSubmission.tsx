import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import type { NationalityGroupRecord } from '@/core/records/member';
import { screenNames } from '@/core/vocabulary/routes';
import { i18n } from '@/i18n/i18n';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { showFailure } from '../account/showAuthError';
import { useSlideUpModal } from '../kit';
import { findReversedGroup, logFailedMatch, matchNationality, type Choice, type Way } from './matchNationality';
import { MultipleNationalitiesModal } from './MultipleNationalitiesModal';
import { ReversedNationalityModal } from './ReversedNationalityModal';
import type { useNationalityChoices } from './useNationalityChoices';
import { adaptLanguage } from './wizardLanguage';
import { saveJourney } from '../wizard/saveJourney';

type Choices = Pick<ReturnType<typeof useNationalityChoices>, 'match' | 'awaitMatch' | 'speakFor' | 'hold'>;

const nameCountries = ({ originCountry, destinationCountry }: Way) => ({
  originCountryName: originCountry.name,
  destinationCountryName: destinationCountry.name,
});

/**
 * From the two countries to the next step; on the way the member may be asked how they are meant. Each press brings a
 * signal that tells when the member has given up waiting for what it leads to.
 */
export function useSubmission({ match, awaitMatch, speakFor, hold }: Choices) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { showModal, hideModal } = useSlideUpModal();

  const handOff = async (choice: Choice, signal: AbortSignal) => {
    hold(choice);
    if (user) await dispatch(saveJourney({ ...choice, settings: { language: i18n.getLocale() }, signal }));
    if (signal.aborted) return;
    navigationService.navigate(screenNames.ContinueWithNationality, choice);
    hideModal();
  };

  /** A failure leaves the member where they are, to try again. */
  const attempt = async (way: Way, signal: AbortSignal, step: () => Promise<void>) => {
    try {
      await step();
    } catch (err) {
      logFailedMatch(way, err);
      if (!signal.aborted) showFailure(err);
    }
  };

  const askWhichGroup = (choice: Choice) => {
    const select = (group: NationalityGroupRecord, signal: AbortSignal) =>
      attempt(choice, signal, async () => {
        await adaptLanguage(group.defaultLanguage);
        analytics.actionEvents.onboardingChooseNationality(nameCountries(choice)).dispatch();
        await handOff({ ...choice, matchedNationality: group }, signal);
      });
    showModal({ content: <MultipleNationalitiesModal {...choice} onSelectNationality={select} /> });
  };

  const chooseGroup = async (choice: Choice, signal: AbortSignal) => {
    if (signal.aborted) return;
    if (choice.matchedNationalities.length > 1) askWhichGroup(choice);
    else await handOff(choice, signal);
  };

  const askWhetherReversed = (choice: Choice, matchedNationality: NationalityGroupRecord) => {
    const keep = (signal: AbortSignal) => attempt(choice, signal, () => chooseGroup(choice, signal));
    const reverse = (signal: AbortSignal) =>
      attempt(choice, signal, async () => {
        const way = { originCountry: choice.destinationCountry, destinationCountry: choice.originCountry };
        await chooseGroup({ ...way, ...(await dispatch(matchNationality(way, signal))), matchedNationality }, signal);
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

  return useRevocableSubmit('', async (signal, way: Way) => {
    analytics.actionEvents.onboardingClickedSetNationality(nameCountries(way)).dispatch();
    await attempt(way, signal, async () => {
      const known = match ?? (await awaitMatch());
      const isAnswered = known?.matchedNationality ?? known?.suggestedNationalities;
      const choice = isAnswered && known ? known : { ...way, ...(await dispatch(matchNationality(way, signal))) };
      if (choice !== known && !signal.aborted) await speakFor(choice);
      const reversed = findReversedGroup(choice);
      if (reversed && !signal.aborted) askWhetherReversed(choice, reversed);
      else await chooseGroup(choice, signal);
    });
  });
}
