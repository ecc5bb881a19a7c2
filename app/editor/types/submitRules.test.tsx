import { render } from '@testing-library/react-native';
import { createElement } from 'react';

import { editModes } from '@/core/vocabulary/interface';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';

import { withStore } from '../../../test/withStore';
import type { AnyEditorProps, EditorMediaItem, HeaderState, PostEditorForm } from '../contract';
import { getTypeEditor } from '../PostEditor/typeEditors';

const ignore = () => undefined;
const picture: EditorMediaItem = { type: 'image', url: 'https://media.example/a.jpg', localUri: 'a' };
const place = { value: 'Kantstr. 44', googlePlaceId: 'kant' };

/** What the header is told of a form. */
function isOffered(form: Partial<PostEditorForm>, props: Partial<AnyEditorProps>) {
  const store = makeStore();
  publishStore(store);
  const renderHeader = jest.fn((_: HeaderState) => null);
  const given: AnyEditorProps = {
    mode: editModes.CREATE,
    form: { templateData: {}, active: true, ...form },
    postData: {},
    renderHeader,
    updateForm: ignore,
    updateTemplateData: ignore,
    isShowCountryPicker: false,
    CountryPickerComponent: () => null,
    hidePicker: ignore,
    attachedMedia: [],
    onAddMedia: ignore,
    onRemoveMedia: ignore,
    onRetryMedia: ignore,
    setMedia: ignore,
    isUploading: false,
    onRegularInputChange: ignore,
    postIn: {},
    updatePostIn: ignore,
    toggleCommunityPicker: ignore,
    setPostAsPickerVisibility: ignore,
    isPostPickerHidden: true,
    isScheduleSupported: false,
    onSubmit: ignore,
    send: jest.fn(),
    noteUnanswered: ignore,
    leave: ignore,
    ...props,
  };
  render(createElement(getTypeEditor(form.postType, given.postData.isStory), given), withStore(store));
  return renderHeader.mock.lastCall?.[0].isSubmitEnabled;
}

const written = { title: 'A title', text: 'A text' };
const home = { postType: 'realEstate', postSubType: 'offering', tags: ['rent'], ...written };
const job = { postType: 'job', postSubType: 'offering', tags: ['tech'], ...written };
const thing = { postType: 'giveAndTake', postSubType: 'offering', tags: ['free'], location: place, ...written };

it.each([
  ['a status of blanks', false, { postType: 'statusUpdate', text: ' \n' }],
  ['a status with a picture alone', true, { postType: 'statusUpdate' }, { attachedMedia: [picture] }],
  ['one whose picture has failed', false, { postType: 'news' }, { attachedMedia: [{ type: 'image', err: 'failed' }] }],
  ['a question without a topic', false, { postType: 'tipRequest', text: 'Where?' }],
  ['a question', true, { postType: 'tipRequest', text: 'Where?', tags: ['legal'] }],
  [
    'an answer in words to what asks for a picture',
    false,
    { postType: 'activation', text: 'Here' },
    { isPostTypeActivationWithOnlyImage: true },
  ],
  ['a share without a word', true, { postType: 'entityShare' }],
  ['a new guide without a topic', false, { postType: 'guide', ...written }],
  ['a guide', true, { postType: 'guide', tags: ['legal'], ...written }],
  ['a promotion without a title', false, { postType: 'promotion', text: 'A text' }],
  ['a job nowhere', false, job],
  ['a job at a place', true, { ...job, location: place }],
  ['a job at home', true, { ...job, templateData: { workFromHome: true } }],
  ['a home nowhere', false, home],
  ['a home', true, { ...home, location: place }],
  ['a home whose price is no number', false, { ...home, location: place, templateData: { price: 'abc' } }],
  ['a thing whose price is no number', false, { ...thing, templateData: { price: '-' } }],
  ['a thing for nothing', true, { ...thing, templateData: { price: 0 } }],
  ['a thing that is sought', true, { ...thing, postSubType: 'seeking', tags: [] }],
] as [string, boolean, Partial<PostEditorForm>, Partial<AnyEditorProps>?][])(
  'lets %s be published: %s',
  (_, isEnabled, form, props = {}) => expect(isOffered(form, props)).toBe(isEnabled),
);

it('lets an edit be saved once something has changed', () => {
  const edited = { mode: editModes.EDIT, postData: { postType: 'promotion', ...written } };
  expect(isOffered({ postType: 'promotion', ...written }, edited)).toBe(false);
  expect(isOffered({ postType: 'promotion', ...written, text: 'Another' }, edited)).toBe(true);
});

it.each([
  ['a home of a kind that is no longer offered', { ...home, location: place, tags: ['commercial'] }],
  ['a job without a sub-type', { ...job, location: place, postSubType: undefined }],
  ['a thing that is free and has no price', thing],
])('leaves %s as it is stored, and lets its title be changed', (_, stored) => {
  const updateForm = jest.fn();
  const postData = { ...stored, location: { fullAddress: place.value }, googlePlaceId: place.googlePlaceId };
  const edited = { mode: editModes.EDIT, postData, updateForm };
  expect(isOffered(stored, edited)).toBe(false);
  expect(updateForm).not.toHaveBeenCalled();
  expect(isOffered({ ...stored, title: 'Another title' }, edited)).toBe(true);
});

it.each([
  ['a new home', { mode: editModes.CREATE }],
  ['a post that becomes a home', { mode: editModes.EDIT, postData: { postType: 'statusUpdate' } }],
])('begins %s as the offer of a sublet', (_, props) => {
  const updateForm = jest.fn();
  isOffered({ postType: 'realEstate' }, { ...props, updateForm });
  expect(updateForm.mock.calls).toEqual([[{ postSubType: 'offering' }], [{ tags: ['sublet'] }]]);
});

it('lets no story lose its cover to one that could not be uploaded', () => {
  const story = { mode: editModes.EDIT, postData: { isStory: true, mediaGallery: [picture], ...written } };
  expect(isOffered(written, { ...story, attachedMedia: [{ type: 'image', err: 'failed' }] })).toBe(false);
  expect(isOffered(written, { ...story, attachedMedia: [] })).toBe(true);
});
