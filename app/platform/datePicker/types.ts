import type { StyleProp, ViewStyle } from 'react-native';

export type DatePickerProps = {
  value: Date;
  mode: 'date' | 'time' | 'datetime';
  minimumDate?: Date;
  maximumDate?: Date;
  onChange: (date: Date) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
