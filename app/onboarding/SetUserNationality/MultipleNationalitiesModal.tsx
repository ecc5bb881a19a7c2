import type { NationalityGroupRecord } from '@/core/records/member';
import { describePeopleThere, getTranslatedOriginNativesName } from '@/i18n/communityNames';
import { i18n } from '@/i18n/i18n';
import { useTexts, type Texts } from '@/i18n/useTexts';

import { ChoicePrompt } from './ChoicePrompt';
import type { Way } from './matchNationality';

type Props = Way & {
  matchedNationalities: NationalityGroupRecord[];
  onSelectNationality: (group: NationalityGroupRecord, signal: AbortSignal) => Promise<void>;
};

/** "Israelis in United States (Hebrew)" */
function describeGroup(
  texts: Texts,
  { originNativesName = '', destinationCountryName, defaultLanguage }: NationalityGroupRecord,
) {
  const destination = i18n.getTranslatedCountryName({ countryName: destinationCountryName }) || destinationCountryName;
  const nationality = describePeopleThere(texts, {
    origin: getTranslatedOriginNativesName({ originNativesName }),
    destination,
  });
  const language = texts.t(`shared.languages.${defaultLanguage}`);
  return texts.t('onboarding.set_user_nationality.multiple_nationalities.button', { nationality, language });
}

/** Several groups gather the same people; the member chooses one. */
export function MultipleNationalitiesModal({
  originCountry,
  destinationCountry,
  matchedNationalities,
  onSelectNationality,
}: Props) {
  const texts = useTexts();
  return (
    <ChoicePrompt
      {...{ originCountry, destinationCountry }}
      question={texts.t('onboarding.set_user_nationality.multiple_nationalities.question', {
        count: matchedNationalities.length,
      })}
      answers={matchedNationalities.map((group, index) => ({
        text: describeGroup(texts, group),
        look: 'outlined' as const,
        onPress: (signal: AbortSignal) => onSelectNationality(group, signal),
        testID: `matchedNationality${index}`,
      }))}
    />
  );
}
