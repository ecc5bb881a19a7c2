import { getTimezoneSignature } from '@/core/dates/deviceTime';
import type { DateValue } from '@/core/dates/formatter';
import { vardumColors } from '@/core/tokens';

import { Text, type TextProps } from './Text';

type Props = Omit<TextProps, 'children'> & {
  /** The time before it; now, unless it is given. */
  date?: DateValue;
  prefix?: string;
  suffix?: string;
  withoutSpacing?: boolean;
};

/** The device's time zone, to stand after a time. */
export function LocalTimeOffsetIndicator({
  date,
  size = 13,
  lineHeight = 26,
  color = vardumColors.b60,
  prefix = '',
  suffix = '',
  withoutSpacing = false,
  ...textProps
}: Props) {
  const zone = `${prefix}${getTimezoneSignature(date)}${suffix}`;
  return (
    <Text size={size} lineHeight={lineHeight} color={color} {...textProps}>
      {withoutSpacing ? zone : ` ${zone} `}
    </Text>
  );
}
