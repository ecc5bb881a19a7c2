import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';

import { DetailLine } from '../../compact/DetailLine';

type Props = {
  /** One of the app's own glyphs, unless it is a general one. */
  iconName: string;
  isAwesomeIcon?: boolean;
  iconSize?: number;
  iconColor?: string;
  text?: string | null;
  /** Invites an owner to fill in what is missing. */
  placeholderText?: string;
  /** Without it, the text decides where it begins. */
  forceLTR?: boolean;
  onPress?: () => void;
};

/** One thing to know of a business, or to add. */
export function DetailsRow({
  isAwesomeIcon = false,
  iconSize = isAwesomeIcon ? 11 : 16,
  text,
  placeholderText,
  forceLTR = !isRTL(text),
  iconColor = text ? vardumColors.b70 : vardumColors.aquaMarineTwo,
  ...line
}: Props) {
  return (
    <DetailLine
      {...line}
      isVardumIcon={!isAwesomeIcon}
      iconSize={iconSize}
      iconColor={iconColor}
      forceLTR={forceLTR}
      color={text ? vardumColors.b30 : vardumColors.green}>
      {text || placeholderText}
    </DetailLine>
  );
}
