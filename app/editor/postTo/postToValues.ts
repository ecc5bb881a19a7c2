import { entityTypes } from '@/core/vocabulary/content';
import { i18n } from '@/i18n/i18n';
import type { Texts } from '@/i18n/useTexts';

import type { PostToOption, Publisher } from '../contract';

/** Of the component that shows them. */
type Wording = Pick<Texts, 't'>;

type Place = { id?: string | number; name?: string };

/** What the menu draws of a row that leads to another choice. */
const look = (name: string): PostToOption['extraProps'] => ({
  icon: { name, weight: 'solid', size: 18 },
  withBorder: true,
});

const withName = (kind: string, name?: string) => (name ? `${kind} (${name})` : kind);

export const publisherKind = (publisher?: Pick<Publisher, 'type' | 'entityType'> | null) =>
  publisher?.type ?? publisher?.entityType;

/** The publisher's own audience: a member's friends, a page's followers, or all that a page may publish to. */
export function defaultPostIn(publisher?: Publisher | null, { t }: Wording = i18n): PostToOption {
  const kind = publisherKind(publisher);
  const isMember = kind === entityTypes.USER;
  const audience = isMember ? 'my_friends' : 'my_followers';
  const name = t(`post_editor.pickers.post_to.${audience}`);
  const extraProps = look(isMember ? 'users' : 'user-friends');
  if (kind === entityTypes.PAGE && publisher?.canPublishToNationalityGroup && publisher.nationalityGroupId)
    return { id: publisher.nationalityGroupId, name, entityType: entityTypes.NATIONALITY_GROUP, extraProps };
  return { id: publisher?.id ?? 0, name, entityType: kind, extraProps };
}

/** Without a community of its own, or with `isSelectionEnabled`, its row asks for one. */
export const communityPostIn = (
  { id, name, isSelectionEnabled = true }: Place & { isSelectionEnabled?: boolean } = {},
  { t }: Wording = i18n,
): PostToOption => ({
  id: id ?? 1,
  name: withName(t('home.action_sheet.community'), name),
  type: isSelectionEnabled ? 'community' : 'specificCommunity',
  entityType: entityTypes.COMMUNITY,
  extraProps: look('users'),
});

export const nationalityPostIn = ({ id, name }: Place = {}, { t }: Wording = i18n): PostToOption => ({
  id,
  name: withName(t('home.feeds_for_admins.nationality'), name),
  type: 'nationalityGroup',
  entityType: entityTypes.NATIONALITY_GROUP,
  extraProps: look('users'),
});

export const regionPostIn = ({ id }: Place = {}, { t }: Wording = i18n): PostToOption => ({
  id: id ?? 3,
  name: t('post_editor.pickers.post_to.region'),
  type: 'region',
  entityType: entityTypes.REGION,
  extraProps: look('chart-pie'),
});
