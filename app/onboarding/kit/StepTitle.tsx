import { Text, type TextProps } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';

type Props = Pick<TextProps, 'center' | 'numberOfLines' | 'style' | 'children'>;

/** What a step is about, in the largest letters of its screen. */
export const StepTitle = (props: Props) => <Text alignLocale={!props.center} {...look} {...props} />;

const look = { bolder: true, size: 32, lineHeight: 38, color: vardumColors.b30 };
