import type { Country } from '@/core/countries/countries';
import { i18n } from '@/i18n/i18n';
import { useTexts, type Texts } from '@/i18n/useTexts';

import { ChoicePrompt } from './ChoicePrompt';
import type { Way } from './matchNationality';

type Props = Way & {
  onOriginalNationalityPress: () => Promise<void>;
  onReversedNationalityPress: () => Promise<void>;
};

const describeMove = ({ t, locale }: Texts, origin: Country, destination: Country) => {
  // "an Israeli": other languages put such a word before places alone.
  const article = locale === 'en' ? i18n.getLinkWordPlaceholder({ linkTo: origin.nationality }) : '';
  return t('onboarding.set_user_nationality.reversed_nationality.move_from_to', {
    originCountryNationality: `${article ?? ''} ${origin.nationality}`.trim(),
    destinationCountryName: i18n.getTranslatedCountryName(destination),
  });
};

const askAboutMove = ({ t }: Texts, origin: Country, destination: Country) =>
  t('onboarding.set_user_nationality.reversed_nationality.question', {
    originCountryName: i18n.getTranslatedCountryName(origin),
    destinationCountryName: i18n.getTranslatedCountryName(destination),
  });

/** Only the opposite way has a group: did the member take one field for the other? */
export function ReversedNationalityModal({
  originCountry,
  destinationCountry,
  onOriginalNationalityPress,
  onReversedNationalityPress,
}: Props) {
  const texts = useTexts();
  return (
    <ChoicePrompt
      {...{ originCountry, destinationCountry }}
      question={askAboutMove(texts, originCountry, destinationCountry)}
      questionWidth={236}
      answers={[
        {
          text: describeMove(texts, destinationCountry, originCountry),
          look: 'filled',
          onPress: onReversedNationalityPress,
          testID: 'reversedNationality',
        },
        {
          text: describeMove(texts, originCountry, destinationCountry),
          look: 'plain',
          onPress: onOriginalNationalityPress,
          testID: 'originalNationality',
        },
      ]}
    />
  );
}
