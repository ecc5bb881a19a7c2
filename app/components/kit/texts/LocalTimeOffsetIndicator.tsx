import { getTimezoneSignature } from '@/core/dates/deviceTime';
import { vardumColors } from '@/core/tokens';

import { Text, type TextProps } from './Text';

type Props = Omit<TextProps, 'children'> & { prefix?: string; suffix?: string; withoutSpacing?: boolean };

/** The device's time zone, to stand after a time. */
export function LocalTimeOffsetIndicator({
  size = 13,
  lineHeight = 26,
  color = vardumColors.b60,
  prefix = '',
  suffix = '',
  withoutSpacing = false,
  ...textProps
}: Props) {
  const zone = `${prefix}${getTimezoneSignature()}${suffix}`;
  return (
    <Text size={size} lineHeight={lineHeight} color={color} {...textProps}>
      {withoutSpacing ? zone : ` ${zone} `}
    </Text>
  );
}
