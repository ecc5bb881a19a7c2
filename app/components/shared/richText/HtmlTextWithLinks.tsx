import { useUser } from '@/components/kit/hooks/useUser';
import { expectShape } from '@/core/records/expectShape';
import type { UserRecord } from '@/core/records/member';
import { entityTypes } from '@/core/vocabulary/content';
import { openTextLink } from '@/shell/session/openTextLink';

import { HtmlText, type HtmlTextProps } from './HtmlText';
import { parseNamePlaceholder } from '../entity/texts/parseNamePlaceholder';
import { enrichText, type StoredMentions } from '../mentions/mentionTokens';

type Props = Omit<HtmlTextProps, 'value' | 'onLinkPress'> & {
  /** May hold mention tokens and plain web addresses. */
  text?: string | null;
  /** What the mention tokens stand for. */
  mentions?: StoredMentions | null;
  /** In place of following the link; `false` makes links plain text. */
  onLinkPress?: ((target: string) => void) | false;
};

/** A list is mentioned by the name under which the reader knows it. */
const nameList = ({ entityType, entity }: StoredMentions[number], user?: UserRecord | null) =>
  entityType === entityTypes.LIST && entity?.name
    ? { entityType, entity: { ...entity, name: parseNamePlaceholder({ name: entity.name }, user) } }
    : { entityType, entity };

/** A member's text in which mentions and web addresses can be pressed. */
export function HtmlTextWithLinks({ text, mentions, onLinkPress = openTextLink, ...textProps }: Props) {
  const user = useUser();
  expectShape('mentionsSchema', mentions);
  const named = mentions?.map(mention => nameList(mention, user));
  return (
    <HtmlText {...textProps} value={enrichText({ text, mentions: named })} onLinkPress={onLinkPress || undefined} />
  );
}
