import type { GroupBoard, GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { groupPrivacyType, type GroupPrivacyType } from '@/core/vocabulary/groups';
import { uiColorDefinitions, uiDefinitions } from '@/core/vocabulary/looks';

const { PUBLIC, PRIVATE } = groupPrivacyType;

/** What a group's page can lead to, in this order. */
export const offeredBoards: Record<GroupPrivacyType, readonly GroupBoard[]> = {
  [PUBLIC]: ['lists', 'guide', 'recommendation', 'tipRequest', 'promotion'],
  [PRIVATE]: ['lists', 'guide', 'recommendation', 'tipRequest', 'realEstate', 'job', 'giveAndTake', 'promotion'],
};

export const MAX_BOARDS = 6;

/** Those that a group shows for as long as nobody has chosen any. */
export const getShownBoards = ({ headerItems, privacyType = PUBLIC }: GroupRecord): readonly GroupBoard[] =>
  headerItems?.length ? headerItems : offeredBoards[privacyType].slice(0, MAX_BOARDS);

/** What the members of a group of that privacy may be allowed to write. */
export const getOfferedPostTypes = ({ defaults }: GroupRecord, privacyType: GroupPrivacyType): readonly string[] =>
  defaults?.allowedPostTypes?.[privacyType === PRIVATE ? 'private' : 'public']?.user ?? [];

type Icon = { name: string; color?: string; size: number };

const icons: Record<string, Icon | undefined> = {
  lists: { name: 'list-ul', color: vardumColors.pinkishRed, size: 18 },
  events: { name: 'calendar', color: vardumColors.purple, size: 19 },
};

const largeIcons = ['guide', 'realEstate', 'promotion'];

export const getIcon = (choice: string): Icon =>
  icons[choice] ?? {
    name: uiDefinitions[choice]?.name ?? '',
    color: uiColorDefinitions[choice],
    size: largeIcons.includes(choice) ? 20 : 19,
  };
