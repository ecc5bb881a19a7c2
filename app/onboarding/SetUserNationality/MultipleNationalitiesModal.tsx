import type { NationalityGroupRecord } from '@/core/records/member';
import { getTranslatedOriginNativesName } from '@/i18n/communityNames';
import { i18n } from '@/i18n/i18n';

import { ChoicePrompt } from './ChoicePrompt';
import type { Way } from './matchNationality';

type Props = Way & {
  matchedNationalities: NationalityGroupRecord[];
  onSelectNationality: (group: NationalityGroupRecord) => Promise<void>;
};

/** "Israelis in United States (Hebrew)" */
function describeGroup({ originNativesName = '', destinationCountryName, defaultLanguage }: NationalityGroupRecord) {
  const nationality = i18n.t('common.X_in_Y', {
    origin: getTranslatedOriginNativesName({ originNativesName }),
    destination: i18n.getTranslatedCountryName({ countryName: destinationCountryName }) || destinationCountryName,
    linkWord: i18n.getLinkWordPlaceholder({ linkTo: destinationCountryName }),
  });
  const language = i18n.t(`shared.languages.${defaultLanguage}`);
  return i18n.t('onboarding.set_user_nationality.multiple_nationalities.button', { nationality, language });
}

/** Several groups gather the same people; the member chooses one. */
export const MultipleNationalitiesModal = ({
  originCountry,
  destinationCountry,
  matchedNationalities,
  onSelectNationality,
}: Props) => (
  <ChoicePrompt
    {...{ originCountry, destinationCountry }}
    question={i18n.t('onboarding.set_user_nationality.multiple_nationalities.question', {
      count: matchedNationalities.length,
    })}
    answers={matchedNationalities.map((group, index) => ({
      text: describeGroup(group),
      look: 'outlined' as const,
      onPress: () => onSelectNationality(group),
      testID: `matchedNationality${index}`,
    }))}
  />
);
