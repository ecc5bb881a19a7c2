import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Text, View } from 'react-native';

const EmptyScreen = () => (
  <View testID="emptyScreen">
    <Text>vardum</Text>
  </View>
);

/** An empty screen in the navigation library that the app is built on. */
export const App = createStaticNavigation(
  createStackNavigator({ screenOptions: { headerShown: false }, screens: { EmptyScreen } }),
);
