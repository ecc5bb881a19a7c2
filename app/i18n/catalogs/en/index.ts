import { abusiveReports } from './abusiveReports';
import { actionSheets } from './actionSheets';
import { addListItem } from './addListItem';
import { alert } from './alert';
import { annotations } from './annotations';
import { appMenu } from './appMenu';
import { badges } from './badges';
import { carousels } from './carousels';
import { categoryPicker } from './categoryPicker';
import { categorySelector } from './categorySelector';
import { categorySelectorHeader } from './categorySelectorHeader';
import { changePassword } from './changePassword';
import { chat } from './chat';
import { city } from './city';
import { comment } from './comment';
import { common } from './common';
import { communicationCenter } from './communicationCenter';
import { communityRoles } from './communityRoles';
import { contextPicker } from './contextPicker';
import { dates } from './dates';
import { deals } from './deals';
import { emptyStates } from './emptyStates';
import { entityLists } from './entityLists';
import { entityRecommendedBy } from './entityRecommendedBy';
import { entityTypeToName } from './entityTypeToName';
import { errorBoundaries } from './errorBoundaries';
import { events } from './events';
import { feed } from './feed';
import { filters } from './filters';
import { friendRequestLimit } from './friendRequestLimit';
import { friendRequests } from './friendRequests';
import { groups } from './groups';
import { guidePostEditor } from './guidePostEditor';
import { header } from './header';
import { home } from './home';
import { imagePicker } from './imagePicker';
import { imageUpload } from './imageUpload';
import { list } from './list';
import { map } from './map';
import { modals } from './modals';
import { neighborhoods } from './neighborhoods';
import { neighborhoodView } from './neighborhoodView';
import { noHoodView } from './noHoodView';
import { onboarding } from './onboarding';
import { page } from './page';
import { people } from './people';
import { postEditor } from './postEditor';
import { postLists } from './postLists';
import { postPage } from './postPage';
import { posts } from './posts';
import { postTypes } from './postTypes';
import { profile } from './profile';
import { profileEntitiesList } from './profileEntitiesList';
import { publisherPicker } from './publisherPicker';
import { referralProgramStatus } from './referralProgramStatus';
import { referralRedeemed } from './referralRedeemed';
import { review } from './review';
import { saveModal } from './saveModal';
import { saversAndFollowers } from './saversAndFollowers';
import { search } from './search';
import { searchableForm } from './searchableForm';
import { searchAddress } from './searchAddress';
import { searchResult } from './searchResult';
import { selectUsers } from './selectUsers';
import { solutions } from './solutions';
import { stories } from './stories';
import { tabNames } from './tabNames';
import { tags } from './tags';
import { themes } from './themes';
import { themeView } from './themeView';
import { userEntityComponent } from './userEntityComponent';

/** The reference: every other language follows this tree, and English shows where it lacks a text. */
export const en = {
  chat,
  common,
  feed,
  onboarding,
  posts,
  postTypes,
  profile,
  people,
  groups,
  communication_center: communicationCenter,
  select_users: selectUsers,
  city,
  page,
  neighborhoods,
  category_selector: categorySelector,
  events,
  tab_names: tabNames,
  home,
  image_picker: imagePicker,
  error_boundaries: errorBoundaries,
  header,
  modals,
  image_upload: imageUpload,
  search_address: searchAddress,
  search,
  search_result: searchResult,
  change_password: changePassword,
  guide_post_editor: guidePostEditor,
  post_editor: postEditor,
  post_page: postPage,
  comment,
  entity_type_to_name: entityTypeToName,
  tags,
  dates,
  list,
  action_sheets: actionSheets,
  carousels,
  entity_lists: entityLists,
  searchable_form: searchableForm,
  user_entity_component: userEntityComponent,
  post_lists: postLists,
  themes,
  save_modal: saveModal,
  profile_entities_list: profileEntitiesList,
  theme_view: themeView,
  entity_recommended_by: entityRecommendedBy,
  empty_states: emptyStates,
  savers_and_followers: saversAndFollowers,
  referral_program_status: referralProgramStatus,
  referral_redeemed: referralRedeemed,
  neighborhood_view: neighborhoodView,
  no_hood_view: noHoodView,
  filters,
  context_picker: contextPicker,
  publisher_picker: publisherPicker,
  category_picker: categoryPicker,
  category_selector_header: categorySelectorHeader,
  map,
  add_list_item: addListItem,
  abusive_reports: abusiveReports,
  friend_request_limit: friendRequestLimit,
  annotations,
  badges,
  solutions,
  community_roles: communityRoles,
  stories,
  friend_requests: friendRequests,
  deals,
  appMenu,
  review,
  alert,
};
