import { StyleSheet, Text, View } from 'react-native';

/** The root view: the top navigator and the overlays that every screen shares. */
export function AppRoot() {
  return (
    <View style={styles.root}>
      <Text>vardum</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
