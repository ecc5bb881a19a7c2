import { expectShape } from '@/core/records/expectShape';
import { openTextLink } from '@/shell/session/openTextLink';

import { HtmlText, type HtmlTextProps } from './HtmlText';
import { enrichText, type StoredMentions } from '../mentions/mentionTokens';

type Props = Omit<HtmlTextProps, 'value' | 'onLinkPress'> & {
  /** May hold mention tokens and plain web addresses. */
  text?: string | null;
  /** What the mention tokens stand for. */
  mentions?: StoredMentions | null;
  /** In place of following the link; `false` makes links plain text. */
  onLinkPress?: ((target: string) => void) | false;
};

/** A member's text in which mentions and web addresses can be pressed. */
export function HtmlTextWithLinks({ text, mentions, onLinkPress = openTextLink, ...textProps }: Props) {
  expectShape('mentionsSchema', mentions);
  return <HtmlText {...textProps} value={enrichText({ text, mentions })} onLinkPress={onLinkPress || undefined} />;
}
