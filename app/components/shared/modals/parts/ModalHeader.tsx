import { StyleSheet, View } from 'react-native';

import { HeaderActionButton } from '@/components/kit/buttons/HeaderActionButton';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = {
  headerText?: string;
  okButtonText?: string;
  onPressOk?: () => void;
  okButtonColor?: string;
  okButtonDisabledColor?: string;
  okButtonDisabled?: boolean;
};

/** The title row at the top of a sheet, with its one action. */
export function ModalHeader({
  headerText,
  okButtonText,
  onPressOk,
  okButtonColor = vardumColors.green,
  okButtonDisabledColor = vardumColors.green,
  okButtonDisabled = false,
}: Props) {
  return (
    <TurningRow text={headerText} style={styles.header}>
      <Text
        bold
        size={20}
        lineHeight={24}
        numberOfLines={1}
        color={vardumColors.b30}
        role="heading"
        style={styles.title}>
        {headerText}
      </Text>
      {onPressOk && okButtonText && (
        <View style={styles.action}>
          <HeaderActionButton
            color={okButtonDisabled ? okButtonDisabledColor : okButtonColor}
            disabled={okButtonDisabled}
            onPress={onPressOk}>
            {okButtonText}
          </HeaderActionButton>
        </View>
      )}
    </TurningRow>
  );
}

const styles = StyleSheet.create({
  header: {
    justifyContent: 'space-between',
    gap: 10,
    height: 70,
    paddingHorizontal: 15,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b95,
    backgroundColor: vardumColors.white,
  },
  title: { flexShrink: 1 },
  action: { maxWidth: '50%' },
});
