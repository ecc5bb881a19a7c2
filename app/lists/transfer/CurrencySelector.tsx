import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { useSlideUpModal } from '@/components/shared/useSlideUpModal';
import { vardumColors } from '@/core/tokens';

import { CurrencyPickerList } from './CurrencyPickerList';
import { modalContentStyles } from './formStyles';

type Props = {
  /** Tells it from the other one of the form. */
  name: string;
  /** A currency's code. */
  value?: string;
  onSelect: (code: string) => void;
  style?: StyleProp<ViewStyle>;
};

export function CurrencySelector({ name, value, onSelect, style }: Props) {
  const { showModal, hideModal, visibleModal } = useSlideUpModal();
  const isOpen = visibleModal === name;
  const open = () =>
    showModal({
      type: name,
      content: (
        <View style={modalContentStyles}>
          <CurrencyPickerList
            initialValue={value}
            onClose={hideModal}
            onSelect={code => {
              onSelect(code);
              hideModal();
            }}
          />
        </View>
      ),
    });
  return (
    <Touchable activeOpacity={0.8} aria-expanded={isOpen} onPress={open} style={[styles.field, style]} testID={name}>
      <Text bold size={16} color={vardumColors.lightIndigo}>
        {value}
      </Text>
      <AwesomeIcon name={isOpen ? 'sort-up' : 'sort-down'} weight="solid" size={16} color={vardumColors.lightIndigo} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ field: { flexDirection: 'row', alignItems: 'center', gap: 10 } });
