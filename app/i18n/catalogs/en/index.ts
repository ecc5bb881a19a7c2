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
import { glyphs } from './glyphs';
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

/**
 * The reference: every other language follows this tree, and English shows where it lacks a text. A section is read
 * when one of its texts is first asked for.
 */
export const en = {
  get chat() {
    return chat;
  },
  get common() {
    return common;
  },
  get feed() {
    return feed;
  },
  get onboarding() {
    return onboarding;
  },
  get posts() {
    return posts;
  },
  get postTypes() {
    return postTypes;
  },
  get profile() {
    return profile;
  },
  get people() {
    return people;
  },
  get groups() {
    return groups;
  },
  get communication_center() {
    return communicationCenter;
  },
  get select_users() {
    return selectUsers;
  },
  get city() {
    return city;
  },
  get page() {
    return page;
  },
  get neighborhoods() {
    return neighborhoods;
  },
  get category_selector() {
    return categorySelector;
  },
  get events() {
    return events;
  },
  get tab_names() {
    return tabNames;
  },
  get home() {
    return home;
  },
  get image_picker() {
    return imagePicker;
  },
  get error_boundaries() {
    return errorBoundaries;
  },
  get header() {
    return header;
  },
  get modals() {
    return modals;
  },
  get image_upload() {
    return imageUpload;
  },
  get search_address() {
    return searchAddress;
  },
  get search() {
    return search;
  },
  get search_result() {
    return searchResult;
  },
  get change_password() {
    return changePassword;
  },
  get guide_post_editor() {
    return guidePostEditor;
  },
  get post_editor() {
    return postEditor;
  },
  get post_page() {
    return postPage;
  },
  get comment() {
    return comment;
  },
  get entity_type_to_name() {
    return entityTypeToName;
  },
  get tags() {
    return tags;
  },
  get dates() {
    return dates;
  },
  get list() {
    return list;
  },
  get action_sheets() {
    return actionSheets;
  },
  get carousels() {
    return carousels;
  },
  get entity_lists() {
    return entityLists;
  },
  get searchable_form() {
    return searchableForm;
  },
  get user_entity_component() {
    return userEntityComponent;
  },
  get post_lists() {
    return postLists;
  },
  get themes() {
    return themes;
  },
  get save_modal() {
    return saveModal;
  },
  get profile_entities_list() {
    return profileEntitiesList;
  },
  get theme_view() {
    return themeView;
  },
  get entity_recommended_by() {
    return entityRecommendedBy;
  },
  get empty_states() {
    return emptyStates;
  },
  get savers_and_followers() {
    return saversAndFollowers;
  },
  get referral_program_status() {
    return referralProgramStatus;
  },
  get referral_redeemed() {
    return referralRedeemed;
  },
  get neighborhood_view() {
    return neighborhoodView;
  },
  get no_hood_view() {
    return noHoodView;
  },
  get filters() {
    return filters;
  },
  get context_picker() {
    return contextPicker;
  },
  get publisher_picker() {
    return publisherPicker;
  },
  get category_picker() {
    return categoryPicker;
  },
  get category_selector_header() {
    return categorySelectorHeader;
  },
  get map() {
    return map;
  },
  get add_list_item() {
    return addListItem;
  },
  get abusive_reports() {
    return abusiveReports;
  },
  get friend_request_limit() {
    return friendRequestLimit;
  },
  get annotations() {
    return annotations;
  },
  get badges() {
    return badges;
  },
  get solutions() {
    return solutions;
  },
  get community_roles() {
    return communityRoles;
  },
  get stories() {
    return stories;
  },
  get friend_requests() {
    return friendRequests;
  },
  get deals() {
    return deals;
  },
  get appMenu() {
    return appMenu;
  },
  get glyphs() {
    return glyphs;
  },
  get review() {
    return review;
  },
  get alert() {
    return alert;
  },
};
