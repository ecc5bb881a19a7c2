import { createStackNavigator } from '@react-navigation/stack';

import { Header } from '@/components/shared/headers/Header';
import { isPlainObject } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { locationTypes } from '@/core/vocabulary/codes';
import { entityTypes } from '@/core/vocabulary/content';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { getOwnerName } from '@/i18n/ownerName';
import type { Texts } from '@/i18n/useTexts';
import { textOf } from '@/shell/navigation/screenProps';

import { boardOptions } from './boardHeaders';
import { flat, titled, untitled } from './routeHeaders';
import { screenRegistry } from './screenRegistry';
import { screenStatics } from './screenStatics';
import { cardsOn, withHeader, withoutGestures, type StackRoutes } from './stackOptions';

const PostStack = createStackNavigator({
  screenOptions: cardsOn('white'),
  screens: { [screenNames.PostPage]: screenRegistry.PostPage },
});

/** "My Groups" on the own profile, else "Maya's Groups". */
const ownedByMember = (t: Texts['t'], texts: string, { user, isOwnProfile }: Readonly<Record<string, unknown>>) =>
  isOwnProfile
    ? t(`${texts}.own_header`)
    : t(`${texts}.header`, { name: getOwnerName(isPlainObject(user) ? textOf(Object(user).name) : '') });

const listRoutes = {
  [screenNames.ListsPage]: screenRegistry.ListsPage,
  [screenNames.ListView]: screenRegistry.ListView,
} satisfies StackRoutes;

const eventRoutes = {
  [screenNames.Events]: {
    screen: screenRegistry.Events,
    options: withHeader(({ showButton }) => (
      <Header
        {...flat}
        hasBackButton
        boardType={entityTypes.EVENT}
        rightComponent={showButton ? screenStatics.Events.renderHeaderCreateButton() : undefined}
      />
    )),
  },
  [screenNames.EventView]: screenRegistry.EventView,
  [screenNames.EventEdit]: screenRegistry.EventEdit,
  [screenNames.HookedEntitiesList]: {
    screen: screenRegistry.HookedEntitiesList,
    options: titled('events.event_host.screen_header'),
  },
  [screenNames.EventInviteGuests]: screenRegistry.EventInviteGuests,
  [screenNames.EventInviteesList]: {
    screen: screenRegistry.EventInviteesList,
    options: titled('events.invitees_list.screen_header'),
  },
  [screenNames.EventDateAndTime]: screenRegistry.EventDateAndTime,
} satisfies StackRoutes;

/** The routes that every tab has, so that a post or a profile opens in the tab where the member is. */
export const sharedTabRoutes = {
  [screenGroupNames.POST]: PostStack,
  [screenNames.CommentEditor]: { screen: screenRegistry.CommentEditor, options: withoutGestures },
  [screenNames.Chat]: screenRegistry.Chat,
  [screenNames.ChatInteraction]: screenRegistry.ChatInteraction,
  [screenNames.Search]: {
    screen: screenRegistry.Search,
    options: withHeader(({ boardType }) => <Header searchMode boardType={textOf(boardType)} />),
  },
  [screenNames.EntitiesList]: screenRegistry.EntitiesList,
  [screenNames.PostListsView]: screenRegistry.PostListsView,
  [screenNames.EntitiesInLocation]: {
    screen: screenRegistry.EntitiesInLocation,
    options: withHeader(({ type, name }, t) => {
      const header = type === locationTypes.ORIGIN ? 'from_header' : 'around_header';
      return <Header hasBackButton title={t(`profile.entities_in_location.${header}`, { name })} />;
    }),
  },
  [screenNames.OthersFriendsList]: {
    screen: screenRegistry.OthersFriendsList,
    options: withHeader(({ name }, t) => (
      <Header hasBackButton title={t('profile.others_friends_list.header', { name: getOwnerName(textOf(name)) })} />
    )),
  },
  [screenNames.PageView]: screenRegistry.PageView,
  [screenNames.ReviewPage]: screenRegistry.ReviewPage,
  [screenNames.SaversAndFollowers]: {
    screen: screenRegistry.SaversAndFollowers,
    options: withHeader(({ pageName }, t) => (
      <Header
        hasBackButton
        title={textOf(pageName) || t('savers_and_followers.title')}
        backgroundColor={vardumColors.blueberry}
        titleColor={vardumColors.white}
        buttonColor="white"
      />
    )),
  },
  [screenNames.InviteFollowers]: screenRegistry.PageInviteFollowers,
  [screenNames.PageEdit]: screenRegistry.PageEdit,
  [screenNames.OpeningHoursSelector]: {
    screen: screenRegistry.OpeningHoursSelector,
    options: titled('page.opening_hours_selector.header'),
  },
  [screenNames.CityResults]: { screen: screenRegistry.CityResults, options: boardOptions },
  [screenNames.GroupView]: screenRegistry.GroupView,
  [screenNames.GroupRules]: screenRegistry.GroupRules,
  [screenNames.GroupEdit]: screenRegistry.GroupEdit,
  [screenNames.ViewOnlyMembersList]: screenRegistry.ViewOnlyMembersList,
  [screenNames.ManageGroupMembers]: screenRegistry.ManageGroupMembers,
  [screenNames.Profile]: screenRegistry.Profile,
  [screenNames.ProfileGroupsList]: {
    screen: screenRegistry.ProfileGroupsList,
    options: withHeader((params, t) => (
      <Header
        hasBackButton
        title={ownedByMember(t, 'profile.profile_groups_list', params)}
        rightComponent={screenStatics.ProfileGroupsList.renderCreateButton()}
      />
    )),
  },
  [screenNames.ProfilePagesList]: {
    screen: screenRegistry.ProfilePagesList,
    options: withHeader((params, t) => (
      <Header
        hasBackButton
        title={ownedByMember(t, 'profile.profile_pages_list', params)}
        rightComponent={screenStatics.ProfilePagesList.renderCreateButton()}
      />
    )),
  },
  [screenGroupNames.MY_CITY]: screenRegistry.Profile,
  [screenNames.ChatLobby]: { screen: screenRegistry.ChatLobby, options: cardsOn('white') },
  [screenNames.MyThemeView]: screenRegistry.MyThemeView,
  [screenNames.MyNeighborhoodView]: screenRegistry.MyNeighborhoodView,
  [screenNames.OthersThemeView]: screenRegistry.OthersThemeView,
  [screenNames.Pages]: {
    screen: screenRegistry.Pages,
    options: withHeader(({ headerParams }) => (
      <Header hasBackButton {...(isPlainObject(headerParams) ? Object(headerParams) : undefined)} />
    )),
  },
  [screenNames.EditProfileDate]: {
    screen: screenRegistry.EditProfileDate,
    options: titled('profile.edit.generic_header'),
  },
  [screenNames.IntroductionPostEditorScreen]: {
    screen: screenRegistry.IntroductionPostEditorScreen,
    options: titled('posts.introduction.screen_header'),
  },
  [screenNames.MapScreen]: {
    screen: screenRegistry.MapScreen,
    options: withHeader(({ title }) => <Header hasBackButton isHideSearch title={textOf(title)} />),
  },
  [screenNames.SavedItemsView]: screenRegistry.SavedItemsView,
  [screenNames.GroupsView]: screenRegistry.GroupsTab,
  [screenNames.Settings]: { screen: screenRegistry.Settings, options: titled('profile.settings.screen_header') },
  [screenNames.SettingsSection]: { screen: screenRegistry.SettingsSection, options: untitled(flat) },
  ...listRoutes,
  ...eventRoutes,
} satisfies StackRoutes;
