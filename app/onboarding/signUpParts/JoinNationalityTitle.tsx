import type { StyleProp, TextStyle } from 'react-native';

import { rightToLeft } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import type { JourneyCountry, NationalityGroupRecord } from '@/core/records/member';
import { isRTL } from '@/core/text/direction';
import { numberWithCommas } from '@/core/text/numbers';
import { getCommunityTranslationByOriginAndDestination } from '@/i18n/communityNames';
import { useTexts } from '@/i18n/useTexts';

import { getDisplayedUsersCount } from '../wizard/getDisplayedUsersCount';

type Props = {
  /** Of a placeholder nobody knows how many members it has. */
  nationality?: Partial<NationalityGroupRecord> | null;
  /** The screen's section of the catalog, which holds the title. */
  translationKey: string;
  originCountry?: JourneyCountry;
  destinationCountry?: JourneyCountry;
  style?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  numbersStyle?: StyleProp<TextStyle>;
  /** For long titles. */
  smallTextStyle?: StyleProp<TextStyle>;
  smallNumbersStyle?: StyleProp<TextStyle>;
};

const LONGEST_LARGE_TITLE = 70;

/** "Join 12,480 Italians in Germany": the group that the newcomer is about to join. */
export function JoinNationalityTitle({
  nationality,
  translationKey,
  originCountry = {},
  destinationCountry = {},
  style,
  textStyle,
  numbersStyle,
  smallTextStyle,
  smallNumbersStyle,
}: Props) {
  const { t, locale } = useTexts();
  const title = t(`onboarding.${translationKey}.title`, {
    nationalityTranslation: getCommunityTranslationByOriginAndDestination({
      originCountry,
      destinationCountry,
      forcedLocale: locale,
    }),
  });
  const count = nationality?.isDummy
    ? undefined
    : getDisplayedUsersCount(nationality?.totals?.usersByOrigin?.[String(originCountry.countryCode)]);

  const isLong = title.length > LONGEST_LARGE_TITLE;
  return (
    <TranslatedText
      style={[isRTL(title) && rightToLeft, style]}
      textStyle={isLong ? smallTextStyle : textStyle}
      map={[{ text: count ? `${numberWithCommas(count)} ` : '', style: isLong ? smallNumbersStyle : numbersStyle }]}>
      {/* The blank goes with the number: without one the words stand closer. */}
      {title.replace('%0% ', '%0%')}
    </TranslatedText>
  );
}
