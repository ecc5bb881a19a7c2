import type { Country } from '@/core/countries/countries';
import { i18n } from '@/i18n/i18n';
import { getLanguage } from '@/i18n/messages';
import { useTexts, type Texts } from '@/i18n/useTexts';
import { translateCountry } from '@/search/countrySearch';

import { ChoicePrompt } from './ChoicePrompt';
import type { Way } from './matchNationality';

type Props = Way & {
  onOriginalNationalityPress: (signal: AbortSignal) => Promise<void>;
  onReversedNationalityPress: (signal: AbortSignal) => Promise<void>;
};

const prompt = 'onboarding.set_user_nationality.reversed_nationality';

/** "I’m an Israeli moved to Germany"; other languages say where from, since only English has a word for each people. */
const describeMove = ({ t, locale }: Texts, origin: Country, destination: Country) => {
  const { nationality } = origin;
  const article = i18n.getLinkWordPlaceholder({ linkTo: nationality, forceLanguage: 'en' });
  return t(`${prompt}.move_from_to`, {
    originCountryNationality:
      getLanguage(locale) === 'en' ? `${article} ${nationality}` : translateCountry(origin, locale),
    destinationCountryName: translateCountry(destination, locale),
  });
};

const askAboutMove = ({ t, locale }: Texts, origin: Country, destination: Country) =>
  t(`${prompt}.question`, {
    originCountryName: translateCountry(origin, locale),
    destinationCountryName: translateCountry(destination, locale),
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
