/*
 * Gives the editor forms one shared set of paddings, borders and text sizes, with `satisfies`
 * checking the entries as React Native styles while they keep their exact keys.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { vardumColors } from './colors';

/** The height of one field of an editor form. */
export const POST_EDITOR_FIELD_HEIGHT = 60;

/**
 * `rtlCheckboxesSection` holds nothing but the direction, so it has to come after
 * `checkboxesSection` in a style array to override its `row`. A line of `dummyInput` fills 20 + 20
 * + 20 = 60 points, the same as `POST_EDITOR_FIELD_HEIGHT`.
 */
export const postEditorCommonStyles = {
  editorWrapper: { padding: 15 },
  checkboxesSection: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 0,
    paddingTop: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b70,
  },
  checkbox: { width: '50%' },
  rtlCheckboxesSection: { flexDirection: 'row-reverse' },
  fieldsWrapper: { paddingHorizontal: 15 },
  input: { paddingHorizontal: 0, paddingVertical: 15, paddingTop: 15, fontSize: 16, lineHeight: 20 },
  bottomBorder: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  topBorder: { borderTopWidth: 1, borderTopColor: vardumColors.b90 },
  dummyInput: { paddingVertical: 20, fontSize: 16, lineHeight: 20 },
} satisfies Record<string, ViewStyle | TextStyle>;
