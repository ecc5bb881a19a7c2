import type { Country } from '@/core/countries/countries';
import { i18n } from '@/i18n/i18n';

import { ChoicePrompt } from './ChoicePrompt';
import type { Way } from './matchNationality';

type Props = Way & {
  onOriginalNationalityPress: () => Promise<void>;
  onReversedNationalityPress: () => Promise<void>;
};

const describeMove = (origin: Country, destination: Country) => {
  // "an Israeli": other languages put such a word before places alone.
  const article = i18n.getLocale() === 'en' ? i18n.getLinkWordPlaceholder({ linkTo: origin.nationality }) : '';
  return i18n.t('onboarding.set_user_nationality.reversed_nationality.move_from_to', {
    originCountryNationality: `${article ?? ''} ${origin.nationality}`.trim(),
    destinationCountryName: i18n.getTranslatedCountryName(destination),
  });
};

/** Only the opposite way has a group: did the member take one field for the other? */
export const ReversedNationalityModal = ({
  originCountry,
  destinationCountry,
  onOriginalNationalityPress,
  onReversedNationalityPress,
}: Props) => (
  <ChoicePrompt
    {...{ originCountry, destinationCountry }}
    question={i18n.t('onboarding.set_user_nationality.reversed_nationality.question', {
      originCountryName: i18n.getTranslatedCountryName(originCountry),
      destinationCountryName: i18n.getTranslatedCountryName(destinationCountry),
    })}
    questionWidth={236}
    answers={[
      {
        text: describeMove(destinationCountry, originCountry),
        look: 'filled',
        onPress: onReversedNationalityPress,
        testID: 'reversedNationality',
      },
      {
        text: describeMove(originCountry, destinationCountry),
        look: 'plain',
        onPress: onOriginalNationalityPress,
        testID: 'originalNationality',
      },
    ]}
  />
);
