import { entityTypes, postTypes, reportTypes } from '@/core/vocabulary/content';
import type { ChatChannel } from '@/platform/hostedChat/types';
import type { RouteName, RouteParams } from '@/shell/navigation/routeParams';

import { idOf } from '../../dev/backend/world/ids';
import { memberId } from '../../dev/backend/world/members';

const picture = { type: 'image', url: 'tea.jpg', thumbnail: 'tea.jpg', ratio: 1.5 } as const;
const post = { entityId: idOf('post', 'registration-guide') };
const page = { id: idOf('page', 'shemesh'), name: 'Café Shemesh' };
/** As much of a conversation as a screen reads before something is sent. */
const channel: ChatChannel = Object.assign(Object.create(null), { cid: 'messaging:tea', data: {} });
const nothing = () => {};

/** What routes are opened with, once for each kind of opening. Those that aren't here open without anything. */
export const openings: { [Name in RouteName]?: RouteParams[Name][] } = {
  Post: [post],
  PostEditor: [{ postType: postTypes.STATUS_UPDATE }, { postType: postTypes.GIVE_TAKE }],
  CommentEditor: [{ comment: { id: 'tea', text: 'Tea?' }, editComment: async () => {} }],
  AbusiveReportForm: [
    {
      ...post,
      entityType: entityTypes.POST,
      formSheet: { options: [{ id: 'spam', text: 'Spam', type: reportTypes.SPAM }] },
    },
  ],
  AddDescription: [{ updateFunc: nothing, text: 'Tea', withMentions: true }],
  ContextPicker: [{ onContextChosen: nothing }],
  CategoryPicker: [{ updateFunc: nothing }],
  DatesPicker: [{ title: 'When?', saveAction: nothing }],
  RichTextEditor: [{ onSubmit: nothing }],
  SearchAddress: [{ onAddressChosen: nothing }],
  // It closes when the picture is saved.
  ImageUpload: [{ entityType: entityTypes.USER, remoteUri: picture.url, onComplete: () => new Promise(nothing) }],

  CityResults: [{ postType: postTypes.JOB }, { postType: postTypes.TIP_REQUEST }, { postType: postTypes.PROMOTION }],
  Deals: [{ postType: postTypes.DEAL }],
  PostListsView: [{ postType: postTypes.GUIDE }],
  AlertPage: [{ userPreset: { filters: { postType: postTypes.JOB } } }],
  GroupView: [
    { entityId: idOf('group', 'newcomers') },
    { entityId: idOf('group', 'night'), groupType: '0' },
    { entityId: idOf('topic', 'eatDrink'), groupType: '1' },
  ],
  GroupEdit: [{ data: { id: idOf('group', 'newcomers'), name: 'New in Berlin', memberType: '1' } }],
  GroupRules: [{ name: 'New in Berlin', rules: 'Be kind.', openActionSheet: nothing }],
  ViewOnlyMembersList: [{ entityId: idOf('group', 'parents'), memberAllowedToAdd: true }],
  ManageGroupMembers: [{ entityId: idOf('group', 'swimmers'), privacyType: '1', subTab: 'Member Requests' }],
  InviteMembers: [
    { mode: 1, entityId: idOf('group', 'parents') },
    { mode: 0, name: 'Night bakers' },
  ],
  EventView: [{ entityId: idOf('event', 'picnic') }],
  ListView: [
    { entityId: idOf('list', 'doctors') },
    { entityId: idOf('list', 'film-poll') },
    { entityId: idOf('list', 'transfer') },
  ],
  AddListItem: [{ listId: idOf('list', 'doctors') }],
  MyThemeView: [{ theme: 'health' }, { theme: 'health', isShowSaved: true }],
  OthersThemeView: [{ theme: 'health', userId: memberId('dana'), userName: 'Dana' }],
  PageView: [{ entityId: page.id }, { entityId: idOf('page', 'studio') }, { entityId: idOf('page', 'books') }],
  PageEdit: [{ page }],
  OpeningHours: [{ onChange: nothing }],
  SaversAndFollowers: [{ pageId: page.id }, { pageId: page.id, initialTabValue: 'followers' }],
  PageInviteFollowers: [{ pageId: page.id }],
  Pages: [{}, { type: 'expert' }],
  AddPageDetails: [{ updateFields: nothing }],
  ReviewPage: [{ entityId: idOf('review', 'maya on shemesh') }],
  ReviewEditor: [{ page }],
  Profile: [{ entityId: memberId('maya') }, { entityId: memberId('dana') }],
  EditProfile: [{}, { focusField: 'bio' }],
  EditProfileRelationship: [{ data: { relationship: 3, numOfKids: 2 }, saveAction: nothing }],
  EditProfileGender: [{ saveAction: nothing }],
  EditProfileDate: [
    { saveAction: nothing },
    { hasToggle: true, dataFields: ['birthday', 'showAge'], saveAction: nothing },
  ],
  ViewerFriendsList: [{ entityId: memberId('omer'), name: 'Omer Katz' }],
  PrivacySettings: [{}, { onChangePrivacy: nothing }],
  SettingsSection: [{ title: 'Tea', SectionComponent: () => null }],
  DeleteAccountConfirmation: [{ deleteAccount: true }, { turnOffFlags: ['notifications', 'emails'] }],
  ProfileGroupsList: [{ user: { id: memberId('omer'), name: 'Omer Katz' } }],
  ProfilePagesList: [{ user: { id: memberId('maya'), name: 'Maya Levi' }, isOwnProfile: true }],

  Chat: [{ participantId: memberId('yonatan') }, { pageId: page.id, ownersIds: [memberId('omer')] }],
  ChatInteraction: [
    { channel, user: { id: memberId('elad'), name: 'Elad Peretz' }, interaction: { type: 'coffee' } },
    { channel, user: { ...page, type: 'page' }, interaction: { type: 'deal' }, entity: { payload: { title: 'Tea' } } },
  ],

  Medias: [{ medias: [picture], totalMediaItems: 1 }],
  MediaModal: [{ mediaUri: picture.url, mediaRatio: picture.ratio }],
  MediaGalleryModal: [{ medias: [picture, picture], initialSlide: 1 }],
  PostVideoModal: [{ media: { type: 'video', url: 'tea.mp4', ratio: 1.5 } }],

  WebView: [{ url: 'https://vardum.example/terms' }],
  MapScreen: [{ title: 'Tea', location: { coordinates: [13.4, 52.5], fullAddress: 'Tea Street 1, Berlin' } }],
};
