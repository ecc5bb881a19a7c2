import { vardumColors } from '@/core/tokens';
import {
  communityRoleTypes,
  userRoleTypes,
  type CommunityRoleType,
  type UserRoleType,
} from '@/core/vocabulary/members';
import { pageRoleTypes, type PageRoleType } from '@/core/vocabulary/pages';
import { lookupTable } from '@/core/vocabulary/tables';
import type { Texts } from '@/i18n/useTexts';

type Translate = Texts['t'];
type RoleDetails = { tag?: string; rolePrefix?: string };

type CommunityRole = {
  icon: string;
  color: string;
  getText: (t: Translate, details: RoleDetails) => string;
  getSecondLine?: (t: Translate) => string;
  /** What the app explains at a tap; nothing for a role that nobody can apply for. */
  explanation?: CommunityRoleType;
};

/** How the badge of each role reads and looks. */
export const communityRoles = lookupTable<UserRoleType | PageRoleType, CommunityRole>({
  [userRoleTypes.REGIONAL_MANAGER]: {
    icon: 'crown',
    color: vardumColors.orange,
    getText: (t, { rolePrefix }) =>
      rolePrefix
        ? t('badges.regional_manager.title', { prefix: rolePrefix })
        : t('badges.regional_manager.default_title'),
    explanation: communityRoleTypes.INSIDER,
  },
  [userRoleTypes.NATIONAL_MANAGER]: {
    icon: 'crown',
    color: vardumColors.orange,
    getText: t => t('badges.national_manager.title'),
  },
  [pageRoleTypes.EXPERT]: {
    icon: 'badge-check',
    color: vardumColors.lightIndigo,
    getText: (t, { tag }) => t('badges.expert.title', { tag: tag ? t(`shared.tags.${tag}`) : '' }),
    getSecondLine: t => t('badges.expert.text'),
    explanation: communityRoleTypes.EXPERT,
  },
});
