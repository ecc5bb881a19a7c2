import { createStackNavigator } from '@react-navigation/stack';
import { isValidElement } from 'react';

import { Header } from '@/components/shared/headers/Header';
import { vardumColors } from '@/core/tokens';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { textOf } from '@/shell/navigation/screenProps';

import { CreateEventStack, CreatePageStack } from './creationStacks';
import { MainTabNavigator } from './MainTabNavigator';
import { modalTransition } from './modalTransition';
import { addressSearch, flat, titled } from './routeHeaders';
import { screenRegistry } from './screenRegistry';
import { cardsOn, getParams, withHeader, withoutGestures } from './stackOptions';

const publisherHeader = {
  backgroundColor: vardumColors.paleGreyTwo,
  buttonColor: 'b30',
  titleColor: vardumColors.b30,
} as const;

/** The tabs, and the screens that open over them. */
export const SignedInStack = createStackNavigator({
  initialRouteName: screenGroupNames.TABS,
  screenOptions: ({ route }) => ({ ...cardsOn('white'), ...modalTransition(getParams(route).transition) }),
  screens: {
    [screenGroupNames.TABS]: MainTabNavigator,
    [screenNames.WebView]: screenRegistry.WebView,
    // A mail's link opens it over whatever the member is writing.
    [screenNames.ChangePassword]: screenRegistry.ChangePassword,
    [screenNames.PostEditor]: { screen: screenRegistry.PostEditor, options: withoutGestures },
    [screenNames.RichTextEditor]: screenRegistry.RichTextEditor,
    [screenNames.AbusiveReportForm]: {
      screen: screenRegistry.AbusiveReportForm,
      options: {
        ...withHeader(() => <Header {...flat} hasBackButton searchMode={false} isHideSearch />),
        ...withoutGestures,
      },
    },
    [screenNames.DatesPicker]: {
      screen: screenRegistry.DatesPicker,
      options: withHeader(({ headerComponent, title, color }) =>
        isValidElement(headerComponent) ? (
          headerComponent
        ) : (
          <Header hasBackButton title={textOf(title)} backgroundColor={textOf(color)} />
        ),
      ),
    },
    [screenNames.AddPageDetails]: screenRegistry.AddPageDetails,
    [screenNames.AddDescription]: screenRegistry.AddDescription,
    [screenGroupNames.CREATE_EVENT_MODAL]: { screen: CreateEventStack, options: withoutGestures },
    [screenGroupNames.CREATE_PAGE_MODAL]: { screen: CreatePageStack, options: withoutGestures },
    [screenNames.AddListItem]: screenRegistry.AddListItem,
    [screenNames.CategoryPicker]: screenRegistry.CategoryPicker,
    [screenNames.SearchAddress]: { screen: screenRegistry.SearchAddress, options: addressSearch },
    [screenNames.HookedEntitiesList]: {
      screen: screenRegistry.HookedEntitiesList,
      options: titled('publisher_picker.title', publisherHeader),
    },
    [screenNames.ContextPicker]: {
      screen: screenRegistry.ContextPicker,
      options: titled('context_picker.title', publisherHeader),
    },
    [screenNames.Medias]: {
      screen: screenRegistry.Medias,
      options: withHeader(() => <Header hasBackButton isHideSearch />),
    },
    [screenNames.PostVideoModal]: screenRegistry.PostVideoModal,
    [screenNames.MediaModal]: screenRegistry.MediaModal,
    [screenNames.MediaGalleryModal]: screenRegistry.MediaGalleryModal,
    [screenNames.ImageUpload]: { screen: screenRegistry.ImageUpload, options: withoutGestures },
    [screenNames.ReviewEditor]: screenRegistry.ReviewEditor,
    [screenNames.AlertPage]: screenRegistry.AlertPage,
  },
});
