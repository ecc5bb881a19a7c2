import { View, type StyleProp, type ViewStyle } from 'react-native';

import { commonStyles, vardumColors } from '@/core/tokens';

import { Text, type TextProps } from './Text';

type Props = Pick<TextProps, 'size' | 'lineHeight' | 'color' | 'bold'> & {
  name?: string;
  style?: StyleProp<ViewStyle>;
  centerText?: boolean;
};

const capitalizeWords = (name: string) => name.replace(/(^|\s)[a-z]/g, start => start.toUpperCase());

/** A name on two lines: the first word, then the others. */
export function TruncatedMultiLineName({ name, style, color = vardumColors.b30, centerText, ...textProps }: Props) {
  if (!name) return null;
  const [first, ...others] = capitalizeWords(name).split(' ');
  return (
    <View style={style}>
      {[first, others.join(' ')].map((line, index) => (
        <Text
          key={index}
          numberOfLines={1}
          color={color}
          style={centerText && commonStyles.textAlignCenter}
          {...textProps}>
          {line}
        </Text>
      ))}
    </View>
  );
}
