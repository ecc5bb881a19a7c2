import { stillToBuild, type FeatureScreens } from '@/shell/navigation/featureScreens';

export const discoveryScreens = {
  PeopleTab: stillToBuild,
  InviteFriends: stillToBuild,
  ReferralProgramStatus: stillToBuild,
  ReferralRedeemed: stillToBuild,
  FriendRequests: stillToBuild,
  GroupsTab: stillToBuild,
  SolutionsResults: stillToBuild,
  SolutionsHome: stillToBuild,
  SolutionTagResultsView: stillToBuild,
  Events: stillToBuild,
  CityResults: stillToBuild,
  EntitiesInLocation: stillToBuild,
  HookedEntitiesList: stillToBuild,
  EntitiesList: stillToBuild,
  PostListsView: stillToBuild,
  AlertPage: stillToBuild,
} satisfies FeatureScreens;
