import { entityTypes } from './vocabulary/content';
import { userRoleTypes, userTypes } from './vocabulary/members';
import { pageRoleTypes } from './vocabulary/pages';

type Roles = readonly string[] | null;

/** What the checks read of a member. */
type Member = { userType?: unknown; roles?: Roles; totals?: { ownedPages?: unknown } | null } | null;

/** What the checks read of the page or member that someone acts as. */
type PublishAs = { type?: unknown; roles?: Roles; ownedByYou?: unknown; isOwner?: unknown } | null;

const hasRole = (owner: { roles?: Roles } | null | undefined, role: string) => owner?.roles?.includes(role) ?? false;

export const isSuperAdmin = (member?: Member) => member?.userType === userTypes.SUPER_ADMIN;

export const isAppAdmin = (member?: Member) => member?.userType === userTypes.ADMIN || isSuperAdmin(member);

export const isRegionalOrNationalManager = (member?: Member) =>
  hasRole(member, userRoleTypes.NATIONAL_MANAGER) || hasRole(member, userRoleTypes.REGIONAL_MANAGER);

export const isPageExpert = (publishAs?: PublishAs) => hasRole(publishAs, pageRoleTypes.EXPERT);

export const isPageManager = (publishAs?: PublishAs) =>
  publishAs?.type === entityTypes.PAGE && Boolean(publishAs.ownedByYou || publishAs.isOwner);

const rolesFromTheTop = [userRoleTypes.NATIONAL_MANAGER, userRoleTypes.REGIONAL_MANAGER, pageRoleTypes.EXPERT];

export const getTopUserRole = (roles?: Roles) => rolesFromTheTop.find(role => roles?.includes(role)) ?? null;

/** National managers look after one nationality everywhere, so they have no other country to choose. */
export const canChangeCountryPicker = (member?: Member, publishAs?: PublishAs) =>
  isAppAdmin(member) || hasRole(member, userRoleTypes.REGIONAL_MANAGER) || isPageExpert(publishAs);

/** Some post types are kept for those who run the community or a page in it. */
export const shouldRestrictPostTypes = (member?: Member, publishAs?: PublishAs) =>
  !(
    isAppAdmin(member) ||
    isRegionalOrNationalManager(member) ||
    isPageExpert(publishAs) ||
    isPageManager(publishAs) ||
    member?.totals?.ownedPages
  );
