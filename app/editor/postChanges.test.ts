import type { EditedPost, EditorMediaItem, PostEditorForm } from './contract';
import { isPostBegun, isPostChanged } from './postChanges';

const picture = { type: 'image', url: 'https://media.example/a.jpg', localUri: 'https://media.example/a.jpg' } as const;
const video = { type: 'video', url: 'https://media.example/b.mp4', localUri: 'https://media.example/b.mp4' } as const;
const location = { fullAddress: 'Kantstr. 44, Berlin', placeName: 'Kantstr. 44' };

const before: EditedPost = {
  id: 'p',
  postType: 'realEstate',
  text: 'Two rooms',
  tags: ['rent'],
  location,
  googlePlaceId: 'kant',
  mediaGallery: [picture, video],
  templateData: { price: 900, rooms: 2 },
};
/** As the editor opens it: numbers are texts, and what is missing is empty. */
const opened: PostEditorForm = {
  postType: 'realEstate',
  text: 'Two rooms',
  title: '',
  tags: ['rent'],
  location: { value: location.fullAddress, googlePlaceId: 'kant' },
  templateData: { price: '900', rooms: 2, startDate: null, workFromHome: false },
  active: true,
};

type Changes = { form?: Partial<PostEditorForm>; media?: EditorMediaItem[]; countries?: string[] };

it.each([
  ['nothing', {}, false],
  ['a text', { form: { text: 'Three rooms' } }, true],
  ['a price', { form: { templateData: { ...opened.templateData, price: '950' } } }, true],
  ['the kind of listing', { form: { tags: ['sublet'] } }, true],
  ['the place', { form: { location: null } }, true],
  ['that it is open', { form: { active: false } }, true],
  ['the order of the pictures', { media: [video, picture] }, true],
  ['a picture that could not be uploaded', { media: [picture, video, { type: 'image', err: 'failed' }] }, false],
  ['who sees it, from all to all', { countries: [] }, false],
  ['who sees it', { countries: ['376'] }, true],
] as [string, Changes, boolean][])('tells whether an edit has changed anything: %s', (_, changes, isChanged) => {
  const { form, media = [picture, video], countries } = changes;
  const written = {
    form: { ...opened, ...form },
    postData: before,
    attachedMedia: media,
    contextCountryCode: countries,
  };
  expect(isPostChanged(written, { scraping: false, success: false, data: null })).toBe(isChanged);
});

it.each([
  ['with pictures', [picture, video], false],
  ['without any', [], true],
])('adds the link that a text holds to a post %s: %p', (_, attachedMedia, isAdded) => {
  const found = { scraping: false, success: true, data: { scrapedUrlId: 'found', url: 'site.community' } };
  const postData = { ...before, mediaGallery: attachedMedia };
  expect(isPostChanged({ form: opened, postData, attachedMedia }, found)).toBe(isAdded);
});

it('misses nothing of a deal that is left as it was opened, nor of one that holds only what its page tells', () => {
  const contacts = { website: 'books.example', phones: [{ number: '030' }] };
  const edited: PostEditorForm = { ...opened, postType: 'deal', templateData: contacts };
  expect(isPostBegun(edited, edited)).toBe(false);
  const empty: PostEditorForm = { active: true, templateData: {} };
  expect(isPostBegun({ ...empty, templateData: contacts, page: contacts }, empty)).toBe(false);
  expect(isPostBegun({ ...empty, templateData: contacts }, empty)).toBe(true);
});
