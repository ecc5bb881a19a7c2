import type { ReactNode } from 'react';

import { isRTL } from '@/core/text/direction';
import { parseMarkup } from '@/core/text/markupTree';

import { drawMarkup, type MarkupLooks } from './drawMarkup';
import { rightToLeft, Text, type TextProps } from './Text';

type Props = MarkupLooks & {
  html: string;
  /** Of the text that holds everything, which has one line unless they say otherwise. */
  wrapperProps?: TextProps;
  /** Draws the content in another way. */
  customWrapper?: (content: ReactNode) => ReactNode;
};

/** A short text with markup, on one line. */
export function HTMLView({ html, wrapperProps = { numberOfLines: 1 }, customWrapper, ...looks }: Props) {
  const content = drawMarkup(parseMarkup(html), looks);
  if (customWrapper) return customWrapper(content);
  return (
    <Text {...wrapperProps} style={[isRTL(html) && rightToLeft, wrapperProps.style]}>
      {content}
    </Text>
  );
}
