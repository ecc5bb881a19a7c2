import type { IdentityRecord } from '@/core/records/common';
import { entityTypes } from '@/core/vocabulary/content';
import { locationTypes } from '@/core/vocabulary/members';
import { screenOf, stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { NoParams } from '@/shell/navigation/routeParams';
import { flat, titled } from '@/shell/navigation/screenHeader';

import type { AlertPageParams } from './boards/alerts/alertParams';
import { boardHeader } from './boards/boardHeader';
import type { BoardParams } from './boards/boardParams';
import type { PostListParams } from './boards/PostListsView/postListParams';

/** A solution, or a tag of one; `parent` is the solution that led to it. */
type SolutionParams = { name?: string; tagName?: string; parent?: object | null };

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    Discover: { initialFilters?: object };
    InviteFriends: { entityId?: string; inviteOrigin?: string; isActivation?: boolean };
    ReferralProgramStatus: NoParams;
    ReferralRedeemed: NoParams;
    FriendRequests: NoParams;
    Groups: { tags?: string | readonly string[]; entityId?: string };
    GroupsView: { tags?: string | readonly string[] };
    Solutions: NoParams;
    SolutionsResults: SolutionParams;
    SolutionTagResultsView: SolutionParams;
    Events: { /** Set by the screen while it is scrolled down. */ showButton?: boolean; tags?: string };
    CityResults: BoardParams;
    Deals: BoardParams;
    /** `coordinates`: a longitude and a latitude; links join the two by a comma. */
    EntitiesInLocation: {
      type?: string;
      name?: string;
      coordinates?: readonly number[] | string;
      neighborhoodId?: string;
    };
    /** The member chooses whom to act as; what callers add beside isn't read. */
    HookedEntitiesList: { saveAction?: (identity: IdentityRecord) => void; apiQueryParams?: object };
    EntitiesList: { query?: object; reducerStatePath?: string; title?: string };
    PostListsView: PostListParams;
    AlertPage: AlertPageParams;
  }
}

const breadcrumbs = async () => (await import('./solutions/SolutionsBreadcrumbHeader')).SolutionsBreadcrumbHeader;

export const discoveryScreens = {
  PeopleTab: screenOf('Discover', {
    load: stillToBuild,
    isTabRoot: true,
    header: () => ({ peopleSearchOnly: true }),
    records: { initialFilters: true },
  }),
  InviteFriends: screenOf('InviteFriends', {
    load: stillToBuild,
    header: titled('people.invite_friends.screen_header'),
  }),
  ReferralProgramStatus: screenOf('ReferralProgramStatus', {
    load: stillToBuild,
    header: titled('referral_program_status.screen_header'),
  }),
  ReferralRedeemed: screenOf('ReferralRedeemed', { load: stillToBuild }),
  FriendRequests: screenOf('FriendRequests', { load: stillToBuild }),
  GroupsTab: screenOf('Groups', { load: async () => (await import('./groups/GroupsTab')).GroupsTab }),
  SolutionsHome: screenOf('Solutions', { load: stillToBuild, isTabRoot: true }),
  SolutionsResults: screenOf('SolutionsResults', {
    load: stillToBuild,
    ownHeader: breadcrumbs,
    records: { parent: true },
  }),
  SolutionTagResultsView: screenOf('SolutionTagResultsView', {
    load: stillToBuild,
    ownHeader: breadcrumbs,
    records: { parent: true },
  }),
  Events: screenOf('Events', {
    load: async () => (await import('./events/Events')).Events,
    isInEveryTab: true,
    header: () => ({ ...flat, hasBackButton: true, boardType: entityTypes.EVENT }),
    headerButton: async () => (await import('./events/EventsHeaderButton')).EventsHeaderButton,
  }),
  CityResults: screenOf('CityResults', {
    load: async () => (await import('./boards/CityResults')).CityResults,
    isInEveryTab: true,
    header: boardHeader,
    headerButton: async () => (await import('./boards/BoardHeaderButton')).BoardHeaderButton,
    records: { data: true },
  }),
  EntitiesInLocation: screenOf('EntitiesInLocation', {
    load: stillToBuild,
    isInEveryTab: true,
    header: ({ params: { type, name } }, t) => {
      const header = type === locationTypes.ORIGIN ? 'from_header' : 'around_header';
      return { hasBackButton: true, title: t(`profile.entities_in_location.${header}`, { name }) };
    },
  }),
  HookedEntitiesList: screenOf('HookedEntitiesList', {
    load: async () => (await import('./people/HookedEntitiesList/HookedEntitiesList')).HookedEntitiesList,
    isInEveryTab: true,
    header: titled('events.event_host.screen_header'),
    records: { saveAction: true, apiQueryParams: true },
  }),
  EntitiesList: screenOf('EntitiesList', { load: stillToBuild, isInEveryTab: true, records: { query: true } }),
  PostListsView: screenOf('PostListsView', {
    load: async () => (await import('./boards/PostListsView/PostListsView')).PostListsView,
    isInEveryTab: true,
  }),
  AlertPage: screenOf('AlertPage', {
    load: async () => (await import('./boards/alerts/AlertPage')).AlertPage,
    records: { userPreset: true, onCreate: true, onEdit: true },
  }),
} satisfies FeatureScreens;
