import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** One row. At most one of the icon names is given. */
export type ActionSheetOption = {
  /** Unique within the sheet. */
  id: string;
  text: string;
  /** Of label and icon. */
  color?: string;
  /** The address of a small picture, in place of an icon. */
  picture?: string | null;
  /** A glyph of the app's own font. */
  iconName?: string;
  /** A general glyph. */
  awesomeIconName?: string;
  awesomeIconWeight?: 'light' | 'solid' | 'brands';
  iconSize?: number;
  /** Counts when `iconSize` is not given. */
  awesomeIconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  action?: () => void;
  /** Left off where the action itself closes the sheet or opens another in its place. */
  shouldClose?: boolean;
};

export type ActionSheet = {
  header?: { text: string } | null;
  options: ActionSheetOption[];
  hasCancelButton?: boolean;
  /** Called after the cancel row has closed the sheet. */
  onCancel?: () => void;
};

/** A function is called each time the sheet is drawn, so that its rows follow the state. */
export type ActionSheetDefinition = ActionSheet | (() => ActionSheet);
