import { createStackNavigator } from '@react-navigation/stack';

import { vardumColors } from '@/core/tokens';
import { screenGroupNames, screenNames } from '@/core/vocabulary/routes';
import { titled } from '@/shell/navigation/screenHeader';

import { CreateEventStack, CreatePageStack } from './creationStacks';
import { MainTabNavigator } from './MainTabNavigator';
import { modalTransition } from './modalTransition';
import { withHeader } from './RouteHeader';
import { screenRegistry } from './screenRegistry';
import { cardsOn, withoutGestures } from './stackOptions';

const publisherPicker = withHeader({
  header: titled('publisher_picker.title', {
    backgroundColor: vardumColors.paleGreyTwo,
    buttonColor: 'b30',
    titleColor: vardumColors.b30,
  }),
});

/** The tabs, and the screens that open over them. */
export const SignedInStack = createStackNavigator({
  initialRouteName: screenGroupNames.TABS,
  screenOptions: ({ route }) => ({
    ...cardsOn('white'),
    ...modalTransition({ transition: undefined, ...route.params }.transition),
  }),
  screens: {
    [screenGroupNames.TABS]: MainTabNavigator,
    [screenNames.WebView]: screenRegistry.WebView,
    // A mail's link opens it over whatever the member is writing.
    [screenNames.ChangePassword]: screenRegistry.ChangePassword,
    [screenNames.PostEditor]: screenRegistry.PostEditor,
    [screenNames.RichTextEditor]: screenRegistry.RichTextEditor,
    [screenNames.AbusiveReportForm]: screenRegistry.AbusiveReportForm,
    [screenNames.DatesPicker]: screenRegistry.DatesPicker,
    [screenNames.AddPageDetails]: screenRegistry.AddPageDetails,
    [screenNames.AddDescription]: screenRegistry.AddDescription,
    [screenGroupNames.CREATE_EVENT_MODAL]: { screen: CreateEventStack, options: withoutGestures },
    [screenGroupNames.CREATE_PAGE_MODAL]: { screen: CreatePageStack, options: withoutGestures },
    [screenNames.AddListItem]: screenRegistry.AddListItem,
    [screenNames.CategoryPicker]: screenRegistry.CategoryPicker,
    [screenNames.SearchAddress]: screenRegistry.SearchAddress,
    [screenNames.HookedEntitiesList]: { ...screenRegistry.HookedEntitiesList, options: publisherPicker },
    [screenNames.ContextPicker]: screenRegistry.ContextPicker,
    [screenNames.Medias]: screenRegistry.Medias,
    [screenNames.PostVideoModal]: screenRegistry.PostVideoModal,
    [screenNames.MediaModal]: screenRegistry.MediaModal,
    [screenNames.MediaGalleryModal]: screenRegistry.MediaGalleryModal,
    [screenNames.ImageUpload]: { ...screenRegistry.ImageUpload, options: withoutGestures },
    [screenNames.ReviewEditor]: screenRegistry.ReviewEditor,
    [screenNames.AlertPage]: screenRegistry.AlertPage,
  },
});
