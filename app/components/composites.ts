/** The larger pieces that screens share. Each loads when it is first used. */
export { Feed } from '@/feed/Feed';
export { FeedWithSubheader } from '@/feed/FeedWithSubheader';
export { SuggestedItems } from '@/feed/suggestedItems/SuggestedItems';
export {
  ListItem,
  ListItemsLoadingState,
  ListSummary,
  ListTransferMoneyHeader,
  ListViewLoadingState,
  TransferMoney,
} from '@/lists/index';
export { ExclusiveOfferIndicator } from '@/posts/deals/ExclusiveOfferIndicator';
export {
  Comment,
  mentionUtils,
  Post,
  postActionSheetDefinition,
  PostContent,
  PostFooter,
  PostHeader,
  PostSaveAction,
} from '@/posts/index';
export { SearchAddressResultRow } from '@/search/results/SearchAddressResultRow';
export { SearchMentionsResults } from '@/search/results/SearchMentionsResults';
export { SearchMentionsResultsList } from '@/search/results/SearchMentionsResultsList';
export { ITEM_HEIGHT as SearchResultRowHeight, SearchResultRow } from '@/search/results/SearchResultRow';
export { SearchResultsList } from '@/search/results/SearchResultsList';
export { persistentAuth } from '@/root/navigators/persistentAuth';

export { ApiCommandTextButton } from './kit/buttons/ApiCommandTextButton';
export { SelectionsList } from './kit/inputs/SelectionsList';
export { ActionSheetManager, SubHeader } from './kit/layout/screenParts';
export { InfiniteScroll } from './lists/InfiniteScroll/InfiniteScroll';
export { RichTextEditor } from './richTextEditor/RichTextEditor';
export { RichTextShowAndEdit } from './richTextEditor/RichTextShowAndEdit';
export { AdminIndicator } from './shared/AdminIndicator';
export { AvatarsList } from './shared/AvatarsList';
export { ConnectionHeader } from './shared/ConnectionHeader';
export { CountriesIcons } from './shared/CountriesIcons';
export { CountryIcon } from './shared/CountryIcon';
export { CustomTabBar } from './shared/CustomTabBar/CustomTabBar';
export { EmptySearch } from './shared/EmptySearch';
export { TextForm } from './shared/commentComposer/TextForm';
export { ActorBar } from './shared/entity/ActorBar';
export { Ribbon } from './shared/entity/deals/Ribbon';
export { GroupHighlightsEmptyState } from './shared/entity/groups/GroupHighlightsEmptyState';
export { GroupRulesModal } from './shared/entity/groups/GroupRulesModal';
export { HighlightEntityGuideModal } from './shared/entity/groups/HighlightEntityGuideModal';
export { EntityListsView } from './shared/entity/lists/EntityListsView';
export { EntityListsViewSubheader } from './shared/entity/lists/EntityListsViewSubheader';
export { SuggestionItem } from './shared/entity/pages/SuggestionItem';
export { CollapsableOptionsSelector } from './shared/entity/options/CollapsableOptionsSelector';
export { OptionsSelector } from './shared/entity/options/OptionsSelector';
export { ShareableProvider } from './shared/entity/sharing/ShareableProvider';
export { Form } from './shared/forms/Form';
export { FormInput } from './shared/forms/FormInput';
export { FormSection } from './shared/forms/FormSection';
export { FormSectionSeparator } from './shared/forms/FormSectionSeparator';
export { FormTextArea } from './shared/forms/FormTextArea';
export { FormTitle } from './shared/forms/FormTitle';
export { PasswordInput } from './shared/forms/PasswordInput';
export { EnhancedHeader } from './shared/headers/EnhancedHeader';
export { Header } from './shared/headers/Header';
export { HeaderSearchInput } from './shared/headers/HeaderSearchInput';
export { SimpleHeader } from './shared/headers/SimpleHeader';
export { HtmlText } from './shared/richText/HtmlText';
export { HtmlTextWithLinks } from './shared/richText/HtmlTextWithLinks';
export { ItemErrorBoundary } from './kit/states/ItemErrorBoundary';
export { NativeDateTimePickerAndroid } from './shared/NativeDateTimePickerAndroid';
export { Screen } from './shared/Screen';
export { ScreenErrorBoundary } from './shared/ScreenErrorBoundary';
export { Slider } from './shared/Slider/Slider';
export { SelectUsers } from './shared/users/SelectUsers';
export { UsersList } from './shared/users/UsersList';
