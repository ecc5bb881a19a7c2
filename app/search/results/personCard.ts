import { StyleSheet } from 'react-native';

/** The place of a member's card and of the name on it; the placeholder stands in the same. */
export const personCard = StyleSheet.create({
  card: { width: 100, height: 120, marginTop: 15, marginBottom: 10, borderRadius: 10 },
  texts: { position: 'absolute', left: 8, right: 8, bottom: 8 },
});
