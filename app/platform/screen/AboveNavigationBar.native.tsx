import { Fragment, type ReactNode } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

type Props = { children?: ReactNode };

const AboveAndroidsBar = ({ children }: Props) => (
  <SafeAreaView edges={['bottom']} style={styles.room}>
    {children}
  </SafeAreaView>
);

/** Android lays its bar with the back button over the app and its windows. An iPhone's thin line covers nothing. */
export const AboveNavigationBar = Platform.OS === 'android' ? AboveAndroidsBar : Fragment;

const styles = StyleSheet.create({
  room: { flex: 1, backgroundColor: 'transparent' },
});
