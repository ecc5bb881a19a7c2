import { vardumColors } from '@/core/tokens';
import {
  communityRoleTypes,
  pageRoleTypes,
  userRoleTypes,
  type CommunityRoleType,
  type PageRoleType,
  type UserRoleType,
} from '@/core/vocabulary/codes';
import { lookupTable } from '@/core/vocabulary/tables';
import { i18n } from '@/i18n/i18n';

type RoleDetails = { tag?: string; rolePrefix?: string };

type CommunityRole = {
  icon: string;
  color: string;
  getText: (details: RoleDetails) => string;
  getSecondLine?: () => string;
  /** What the app explains at a tap; nothing for a role that nobody can apply for. */
  explanation?: CommunityRoleType;
};

/** How the badge of each role reads and looks. */
export const communityRoles = lookupTable<UserRoleType | PageRoleType, CommunityRole>({
  [userRoleTypes.REGIONAL_MANAGER]: {
    icon: 'crown',
    color: vardumColors.orange,
    getText: ({ rolePrefix }) =>
      rolePrefix
        ? i18n.t('badges.regional_manager.title', { prefix: rolePrefix })
        : i18n.t('badges.regional_manager.default_title'),
    explanation: communityRoleTypes.INSIDER,
  },
  [userRoleTypes.NATIONAL_MANAGER]: {
    icon: 'crown',
    color: vardumColors.orange,
    getText: () => i18n.t('badges.national_manager.title'),
  },
  [pageRoleTypes.EXPERT]: {
    icon: 'badge-check',
    color: vardumColors.lightIndigo,
    getText: ({ tag }) => i18n.t('badges.expert.title', { tag: tag ? i18n.t(`shared.tags.${tag}`) : '' }),
    getSecondLine: () => i18n.t('badges.expert.text'),
    explanation: communityRoleTypes.EXPERT,
  },
});
