import { useUser } from '@/components/kit/hooks/useUser';
import { ListMenuModal } from '@/components/lists/listMenu';
import { compact } from '@/core/collections';
import { entityTypes } from '@/core/vocabulary/content';
import { groupType } from '@/core/vocabulary/groups';
import { userRoleTypes } from '@/core/vocabulary/members';
import { useTexts, type Texts } from '@/i18n/useTexts';
import { slotPath } from '@/store/slots/paths';

import { communityPostIn, defaultPostIn, publisherKind, regionPostIn } from './postToValues';
import type { PostToOption, Publisher } from '../contract';

type Props = {
  postIn: PostToOption;
  publishAs?: Publisher | null;
  /** The member's neighborhood, where the editor was opened from something that lies there. */
  additionalContexts?: readonly PostToOption[];
  onSelect: (choice: { data: PostToOption }) => void;
  /** When the menu has gone. */
  onClose: () => void;
};

const { COMMUNITY, PAGE, REGION } = entityTypes;

/** Who may post to communities, and whether they choose one or have their own. */
function getCommunityRow(postIn: PostToOption, publishAs: Publisher, isRegionalManager: boolean, texts: Texts) {
  if (publishAs.canPublishToNationalityGroup)
    return communityPostIn(postIn.entityType === COMMUNITY ? postIn : {}, texts);
  return (
    isRegionalManager &&
    communityPostIn({ ...publishAs.community, isSelectionEnabled: publisherKind(publishAs) === PAGE }, texts)
  );
}

/** Lets the member choose where the post goes. */
export function PostToPicker({ postIn, publishAs, additionalContexts = [], onSelect, onClose }: Props) {
  const texts = useTexts();
  const { t } = texts;
  const user = useUser();
  if (!user) return null;

  const publisher = { ...publishAs, nationalityGroupId: user.nationalityGroup?.id };
  const isPage = publisherKind(publisher) === PAGE;

  const named = (context: PostToOption) => {
    const entityName = t(`entity_type_to_name.${entityTypes.NEIGHBORHOOD}`);
    return { ...context, name: `${t('post_editor.pickers.post_to.my_entity', { entityName })} (${context.name})` };
  };
  const rows: PostToOption[] = compact([
    defaultPostIn(publisher, texts),
    getCommunityRow(postIn, publisher, user.roles?.includes(userRoleTypes.REGIONAL_MANAGER) ?? false, texts),
    ...additionalContexts.map(named),
    isPage && publisher.regionIds?.length && regionPostIn(postIn.entityType === REGION ? { id: postIn.id } : {}, texts),
  ]);
  const menu = {
    isSelectable: true,
    closeOnClick: true,
    selectedIds: [postIn.id ?? 0],
    onSelect: ({ data }: { data?: PostToOption }) => data && onSelect({ data }),
    onClose,
  };
  if (isPage) return <ListMenuModal {...menu} items={rows} />;
  return (
    <ListMenuModal
      {...menu}
      query={{
        reducerStatePath: slotPath('groups', 'memberedInTypeGroup'),
        apiQuery: { domain: 'groups', key: 'getMembered', params: { userId: user.id, groupType: groupType.GROUP } },
        extraTopComponentsData: rows,
      }}
    />
  );
}
