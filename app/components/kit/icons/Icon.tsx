import type { ComponentProps } from 'react';

import { AwesomeIcon, type AwesomeIconWeight } from './AwesomeIcon';
import { VardumIcon } from './VardumIcon';

type Props = ComponentProps<typeof VardumIcon> & {
  /** Of the general icons, not of the app's own. */
  isAwesomeIcon?: boolean;
  /** The general icons alone have several. */
  weight?: AwesomeIconWeight;
};

/** An icon of either font, as its caller says. */
export const Icon = ({ isAwesomeIcon = false, weight, ...icon }: Props) =>
  isAwesomeIcon ? <AwesomeIcon {...icon} weight={weight} /> : <VardumIcon {...icon} />;
