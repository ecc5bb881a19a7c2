import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { uiConstants, vardumColors } from '@/core/tokens';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';

const Button = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.button} onPress={onPress}>
    <Text bold size={16} color={vardumColors.white}>
      {text}
    </Text>
  </TouchableOpacity>
);

/** Stands for a screen that is still to be built, and says so. */
export function ScreenPlaceholder({ navigation, route, dismiss }: ScreenProps<never>) {
  return (
    <View style={styles.screen} testID={`placeholder-${route.name}`}>
      <Text bold size={22} lineHeight={28} center>
        {route.name}
      </Text>
      <Text size={16} lineHeight={22} center color={vardumColors.b60}>
        This screen is still to be built.
      </Text>
      {navigation.canGoBack() && <Button text="Back" onPress={() => navigationService.goBack()} />}
      {dismiss && <Button text="Dismiss" onPress={dismiss} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 10,
    padding: 30,
    paddingTop: uiConstants.NAVBAR_HEIGHT,
  },
  button: {
    marginTop: 20,
    paddingHorizontal: 40,
    paddingVertical: 12,
    borderRadius: 25,
    backgroundColor: vardumColors.green,
  },
});
