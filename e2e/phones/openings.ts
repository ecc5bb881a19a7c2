import { idOf } from '../../dev/backend/world/ids';
import { memberId } from '../../dev/backend/world/members';

const entity = (entityType: string, name: string) => ({ entityId: idOf(entityType, name) });

const media = { type: 'image', url: 'image/upload/v1/tea.jpg', thumbnail: 'image/upload/v1/tea.jpg', ratio: 1.5 };
const nothing = () => {};

/** What routes are opened with, once for each kind of opening. All others open without anything. */
export const openings: Record<string, object[]> = {
  Post: [entity('post', 'registration-guide')],
  CommentEditor: [{ ...entity('post', 'registration-guide'), entityType: 'post', text: 'Tea' }],
  PostEditor: [{ postType: 'statusUpdate' }, { postType: 'jobSeeking' }],
  AddDescription: [{ updateFunc: nothing, text: 'Tea', withMentions: true }],
  ContextPicker: [{ onContextChosen: nothing }],
  CategoryPicker: [{ updateFunc: nothing }],
  DatesPicker: [{ title: 'When?', saveAction: nothing }],
  EditProfileDate: [{ saveAction: nothing }],
  RichTextEditor: [{ onSubmit: nothing }],
  AddPageDetails: [{ page: { name: 'Tea' } }],
  ReviewEditor: [{ page: { id: idOf('page', 'shemesh'), name: 'Café Shemesh' } }],
  SearchAddress: [{ onAddressChosen: nothing }],
  AbusiveReportForm: [{ ...entity('post', 'registration-guide'), entityType: 'post' }],

  GroupView: [entity('group', 'newcomers')],
  EventView: [entity('event', 'picnic')],
  PageView: [entity('page', 'shemesh')],
  ListView: [entity('list', 'doctors')],
  AddListItem: [{ listId: idOf('list', 'doctors') }],
  Profile: [{ entityId: memberId('maya') }, { entityId: memberId('dana') }],

  Medias: [{ medias: [media], totalMediaItems: 1 }],
  MediaModal: [{ mediaUri: media.url, mediaRatio: media.ratio }],
  MediaGalleryModal: [{ medias: [media, media], initialSlide: 1 }],
  PostVideoModal: [{ media: { ...media, type: 'video', videoStatus: 5 } }],

  Search: [{}, { boardType: 'event' }],
  WebView: [{ url: 'https://vardum.example/terms' }],
  MapScreen: [{ title: 'Tea', location: { lat: 52.5, lng: 13.4 } }],
};
