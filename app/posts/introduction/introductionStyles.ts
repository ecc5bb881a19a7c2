import { StyleSheet } from 'react-native';

import { vardumColors } from '@/core/tokens';

const FACE = 135;

/** Both the card and its editor begin with a face over a picture. */
export const introductionStyles = StyleSheet.create({
  picture: { width: '100%', height: 170 },
  onCard: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  face: {
    alignSelf: 'center',
    width: FACE,
    height: FACE,
    marginTop: -FACE / 2,
    borderWidth: 2,
    borderRadius: FACE,
    borderColor: vardumColors.white,
  },
  line: { height: 1, backgroundColor: vardumColors.b90 },
  greeting: { marginHorizontal: 15, marginVertical: 15, textAlign: 'center' },
  greetingText: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
