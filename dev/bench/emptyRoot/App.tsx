import { StyleSheet, Text, View } from 'react-native';

/** As little as an app can show: what the start of the real one is measured against. */
export function App() {
  return (
    <View style={styles.root} testID="emptyRoot">
      <Text>vardum</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
