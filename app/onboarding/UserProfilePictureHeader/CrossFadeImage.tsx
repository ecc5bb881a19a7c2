import type { ComponentProps } from 'react';

import { Image } from '@/components/media/Image';

type Props = ComponentProps<typeof Image> & {
  /** In milliseconds. */
  animationDuration: number;
};

/** A picture that gives way softly to the next one. */
export const CrossFadeImage = ({ animationDuration, ...imageProps }: Props) => (
  <Image {...imageProps} transition={{ duration: animationDuration, effect: 'cross-dissolve', timing: 'ease-in' }} />
);
