import type images from '@/core/images';
import type { UserRecord } from '@/core/records/member';
import { uiConstants } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import type { RouteName } from '@/shell/navigation/routeParams';

type MenuItem = {
  iconName?: string;
  postType?: keyof typeof images.city;
  textKey: string;
  screen: RouteName;
  params?: object;
  withBottomBorder?: boolean;
  marginBottom?: number;
  testId?: string;
};

type Viewer = { user?: UserRecord | null; canViewDeals: boolean };

/** Where the menu leads, from top to bottom. */
export const getMenuItems = ({ user, canViewDeals }: Viewer): MenuItem[] => [
  { iconName: 'bookmark', textKey: 'saved', screen: screenNames.SavedItemsView },
  {
    iconName: 'users',
    textKey: 'groups',
    // The tab bar has room for the deals or for the groups.
    screen: canViewDeals ? screenNames.GroupsView : screenGroupNames.GROUPS_TAB,
    testId: 'viewGroupsBtn',
  },
  {
    iconName: 'globe',
    textKey: 'pages',
    screen: screenNames.ProfilePagesList,
    params: { user: { ...user }, isOwnProfile: true },
  },
  { iconName: 'list-ul', textKey: 'lists', screen: screenNames.ListsPage },
  {
    iconName: 'book',
    textKey: 'guides',
    screen: screenNames.PostListsView,
    params: { postType: postTypes.GUIDE },
  },
  {
    iconName: 'lightbulb',
    textKey: 'questions',
    screen: screenNames.CityResults,
    params: { postType: postTypes.TIP_REQUEST },
    withBottomBorder: true,
  },
  {
    postType: postTypes.JOB,
    textKey: 'jobs',
    screen: screenNames.CityResults,
    params: { postType: postTypes.JOB },
  },
  {
    postType: postTypes.REAL_ESTATE,
    textKey: 'realEstate',
    screen: screenNames.CityResults,
    params: { postType: postTypes.REAL_ESTATE },
  },
  {
    postType: postTypes.GIVE_TAKE,
    textKey: 'giveTake',
    screen: screenNames.CityResults,
    params: { postType: postTypes.GIVE_TAKE },
  },
  {
    postType: 'event',
    textKey: 'events',
    screen: screenNames.Events,
    withBottomBorder: true,
    marginBottom: 20,
    testId: 'appMenuEventsRow',
  },
  {
    iconName: 'cog',
    textKey: 'settings',
    screen: screenNames.Settings,
    marginBottom: 45 + uiConstants.FOOTER_MARGIN_BOTTOM,
    testId: 'settingsButton',
  },
];
