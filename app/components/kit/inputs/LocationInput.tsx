import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { ChosenAddress } from '@/core/records/search';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { initSearchAddress } from '@/store/actions/searchAddressActions';
import { useAppDispatch } from '@/store/hooks';

import { QueryCancelIcon } from '../buttons/QueryCancelIcon';
import { Touchable } from '../buttons/Touchable';
import { useUser } from '../hooks/useUser';
import { TurningRow } from '../layout/TurningRow';
import { Text } from '../texts/Text';

type Props = {
  /** The whole address as text. */
  value?: string | null;
  placeholder?: string;
  placeholderTextColor?: string;
  textColor?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** Called before the search opens. */
  onPress?: () => void;
  onAddressChosen: (address: ChosenAddress) => void | Promise<void>;
  onClearAddress?: () => void;
  /** Of the search's header. */
  testId?: string;
  /** Draws the field in another form. */
  renderInput?: (actions: { onPress: () => void; onClear?: () => void }) => ReactNode;
};

/** An address, which the member looks up in the country and around the city of their community. */
export function LocationInput({
  value,
  placeholder,
  placeholderTextColor = vardumColors.b60,
  textColor = vardumColors.b30,
  height = 60,
  style,
  onPress,
  onAddressChosen,
  onClearAddress,
  testId,
  renderInput,
}: Props) {
  const dispatch = useAppDispatch();
  const community = useUser()?.community;

  const openSearch = () => {
    keyboard.dismiss();
    onPress?.();
    dispatch(
      initSearchAddress({
        country: community?.destinationCountryCode,
        coordinates: community?.destinationLocation,
        types: 'geocode|establishment',
      }),
    );
    navigationService.navigate(screenNames.SearchAddress, { onAddressChosen, testId });
  };

  if (renderInput) return renderInput({ onPress: openSearch, onClear: onClearAddress });
  const shown = value || placeholder;
  return (
    <TurningRow text={shown} style={[styles.row, { height }, style]}>
      <Touchable activeOpacity={0.5} onPress={openSearch} testID="locationInput" style={styles.field}>
        <Text alignLocale size={16} lineHeight={19} numberOfLines={1} color={value ? textColor : placeholderTextColor}>
          {shown}
        </Text>
      </Touchable>
      {Boolean(value) && <QueryCancelIcon size={18} onPress={() => onClearAddress?.()} style={styles.clear} />}
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10 },
  field: { flex: 1, height: '100%', justifyContent: 'center' },
  clear: { position: 'relative', right: 0 },
});
