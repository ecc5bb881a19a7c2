import type { IdentityRecord } from '@/core/records/common';
import type { FilterValues } from '@/core/records/filter';
import type { SolutionRecord } from '@/core/records/schemes';
import { entityTypes } from '@/core/vocabulary/content';
import { locationTypes } from '@/core/vocabulary/members';
import { screenOf, type FeatureScreens } from '@/shell/navigation/featureScreens';
import type { NoParams } from '@/shell/navigation/routeParams';
import { flat, titled } from '@/shell/navigation/screenHeader';
import { textOf } from '@/shell/navigation/screenProps';

import type { AlertPageParams } from './boards/alerts/alertParams';
import { boardHeader } from './boards/boardHeader';
import type { BoardParams } from './boards/boardParams';
import type { PostListParams } from './boards/PostListsView/postListParams';
import type { EntitiesListParams } from './people/EntitiesList/EntitiesList';

declare module '@/shell/navigation/routeParams' {
  interface RouteParams {
    /** `initialFilters`: a link tells them as JSON. */
    Discover: { initialFilters?: FilterValues | string };
    InviteFriends: { entityId?: string; inviteOrigin?: string; isActivation?: boolean };
    ReferralProgramStatus: NoParams;
    /** `prevNavigationKey`: of the list of friends, which closes with this screen. */
    ReferralRedeemed: { redeemSum?: number; userEmail?: string; prevNavigationKey?: string };
    FriendRequests: NoParams;
    Groups: { tags?: string | readonly string[]; entityId?: string };
    GroupsView: { tags?: string | readonly string[] };
    Solutions: NoParams;
    SolutionsResults: Partial<SolutionRecord>;
    /** `parent`: the tree that led to it. */
    SolutionTagResultsView: Partial<SolutionRecord>;
    Events: { tags?: string };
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
    EntitiesList: EntitiesListParams;
    PostListsView: PostListParams;
    AlertPage: AlertPageParams;
  }
}

const solutionRecords = { parent: true, media: true, screenParams: true, solutionChildren: true } as const;

const breadcrumbs = async () => (await import('./solutions/SolutionsBreadcrumbHeader')).SolutionsBreadcrumbHeader;

export const discoveryScreens = {
  PeopleTab: screenOf('Discover', {
    load: async () => (await import('./people/PeopleTab/PeopleTab')).PeopleTab,
    isTabRoot: true,
    header: () => ({ peopleSearchOnly: true }),
  }),
  InviteFriends: screenOf('InviteFriends', {
    load: async () => (await import('./people/InviteFriends/InviteFriends')).InviteFriends,
    header: titled('people.invite_friends.screen_header'),
  }),
  ReferralProgramStatus: screenOf('ReferralProgramStatus', {
    load: async () => (await import('./people/referrals/ReferralProgramStatus')).ReferralProgramStatus,
    header: titled('referral_program_status.screen_header'),
    modalError: true,
  }),
  ReferralRedeemed: screenOf('ReferralRedeemed', {
    load: async () => (await import('./people/referrals/ReferralRedeemed')).ReferralRedeemed,
  }),
  FriendRequests: screenOf('FriendRequests', {
    load: async () => (await import('./people/FriendRequests/FriendRequests')).FriendRequests,
  }),
  GroupsTab: screenOf('Groups', { load: async () => (await import('./groups/GroupsTab')).GroupsTab }),
  SolutionsHome: screenOf('Solutions', {
    load: async () => (await import('./solutions/SolutionsHome/SolutionsHome')).SolutionsHome,
    isTabRoot: true,
    modalError: true,
  }),
  SolutionsResults: screenOf('SolutionsResults', {
    load: async () => (await import('./solutions/SolutionsResults/SolutionsResults')).SolutionsResults,
    modalError: true,
    ownHeader: breadcrumbs,
    records: solutionRecords,
  }),
  SolutionTagResultsView: screenOf('SolutionTagResultsView', {
    load: async () => (await import('./solutions/SolutionTagResultsView')).SolutionTagResultsView,
    ownHeader: breadcrumbs,
    records: solutionRecords,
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
    load: async () => (await import('./people/EntitiesInLocation/EntitiesInLocation')).EntitiesInLocation,
    isInEveryTab: true,
    header: ({ params: { type, name } }, t) => {
      const header = type === locationTypes.ORIGIN ? 'from_header' : 'around_header';
      return { hasBackButton: true, title: textOf(name) && t(`profile.entities_in_location.${header}`, { name }) };
    },
  }),
  HookedEntitiesList: screenOf('HookedEntitiesList', {
    load: async () => (await import('./people/HookedEntitiesList/HookedEntitiesList')).HookedEntitiesList,
    isInEveryTab: true,
    header: titled('events.event_host.screen_header'),
    records: { saveAction: true, apiQueryParams: true },
  }),
  EntitiesList: screenOf('EntitiesList', {
    load: async () => (await import('./people/EntitiesList/EntitiesList')).EntitiesList,
    isInEveryTab: true,
    modalError: true,
    records: { query: true },
  }),
  PostListsView: screenOf('PostListsView', {
    load: async () => (await import('./boards/PostListsView/PostListsView')).PostListsView,
    isInEveryTab: true,
  }),
  AlertPage: screenOf('AlertPage', {
    load: async () => (await import('./boards/alerts/AlertPage')).AlertPage,
    records: { userPreset: true, onCreate: true, onEdit: true },
  }),
} satisfies FeatureScreens;
