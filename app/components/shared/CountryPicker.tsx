import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { SelectedCountryView } from '@/components/kit/inputs/SelectedCountryView';
import { Switch } from '@/components/kit/inputs/Switch';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Text } from '@/components/kit/texts/Text';
import { countries, translateName, type Country } from '@/core/countries/countries';
import { canChangeCountryPicker } from '@/core/roles';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';

/** What a country search gives back. */
export type CountryResult = { country: Country };
type OnSelectResult = (result: CountryResult) => void;

type Props = {
  /** ISO 3166-1 numeric codes; empty where members from everywhere are meant. */
  contextCountryCode?: readonly number[] | null;
  /** The owner turns its own list round. */
  onChange: (active: boolean) => void;
  /** Asks for the country search; its result goes to `onSelectResult`. */
  onPressChangeCountry?: (search: { onSelectResult: OnSelectResult }) => void;
  changeCountryCode?: (countryCode: number) => void;
  /** The page that the content is published as. */
  publishAs?: Parameters<typeof canChangeCountryPicker>[1];
  forceLTR?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Limits content to members from one country. */
export const CountryPicker = (props: Props) => (
  <ItemErrorBoundary boundaryName="CountryPicker">
    <CountryTargeting {...props} />
  </ItemErrorBoundary>
);

function CountryTargeting({
  contextCountryCode,
  onChange,
  onPressChangeCountry,
  changeCountryCode,
  publishAs,
  forceLTR = false,
  style,
}: Props) {
  const { t, locale } = useTexts();
  const user = useUser();
  const isTargeted = Boolean(contextCountryCode?.length);
  const country = countries.find(({ countryCode }) => contextCountryCode?.includes(countryCode));
  const title = t('common.country_picker.title');
  const isRightToLeft = !forceLTR && isRTL(title);
  const direction = isRightToLeft && styles.right;

  const changeCountry = () =>
    onPressChangeCountry?.({ onSelectResult: result => changeCountryCode?.(result.country.countryCode) });

  return (
    <View style={[styles.box, style]}>
      <View style={[turnedRow(isRightToLeft), styles.row]}>
        <View style={styles.texts}>
          <Text size={16} lineHeight={19} color={vardumColors.b60} style={direction}>
            {title}
          </Text>
          <Text size={13} lineHeight={15} color={vardumColors.b60} style={direction}>
            {t('common.country_picker.sub_title')}
          </Text>
        </View>
        {/* A switch keeps its own state, so a new one takes over what the owner says. */}
        <Switch
          key={String(isTargeted)}
          active={isTargeted}
          forceRTL={isRightToLeft}
          onChange={onChange}
          aria-label={title}
        />
      </View>
      {isTargeted && (
        <SelectedCountryView
          selectedLabel={country ? translateName(country, locale) : user?.journey?.originCountry?.name}
          canChangeCountry={canChangeCountryPicker(user, publishAs)}
          isRtlText={isRightToLeft}
          onPressChange={changeCountry}
          style={styles.country}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: 15, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  row: { justifyContent: 'space-between', gap: 10, width: '100%' },
  texts: { flex: 1, gap: 4 },
  right: { textAlign: 'right' },
  country: { marginTop: 19 },
});
