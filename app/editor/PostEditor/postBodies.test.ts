import { makeStore } from '@/store/makeStore';
import type { StoreState } from '@/store/state';

import type { PostEditorParams } from './editorParams';
import { openEditor, type OpenedEditor } from './openEditor';
import { buildNewPost, buildPostEdit, type WrittenPost } from './postBodies';
import type { PostEditorForm } from '../contract';

jest.mock('@/telemetry/log/Logger');

const noa = '5f1d5f1d5f1d5f1d5f1d5f1d';
const mentions = [{ entityType: 'user', entity: { id: noa, name: 'Noa & Co' } }];

const member = {
  id: 'm1',
  name: 'Maya',
  nationalityGroup: { id: 'n1', name: 'Israelis', featureFlags: { useCountryGranularityFeatures: true } },
  journey: { originCountry: { countryCode: 376 } },
};

/** Opens the editor, lets the member write, and gives what is sent. */
function write<Body>(
  params: PostEditorParams,
  build: (written: WrittenPost, state: StoreState) => Body,
  change: (opened: OpenedEditor) => Partial<WrittenPost> = () => ({}),
) {
  const store = makeStore();
  const state: StoreState = { ...store.getState(), auth: { ...store.getState().auth, user: member } };
  const opened = openEditor(params)(store.dispatch, () => state, undefined as never);
  const mentionsState = { ...state.mentions, mentionsList: opened.mentions };
  return build({ params, opened: opened.form, ...opened, ...change(opened) }, { ...state, mentions: mentionsState });
}

const edit = (
  payload: NonNullable<PostEditorParams['postData']>['payload'],
  change?: (opened: OpenedEditor) => Partial<WrittenPost>,
) => write({ mode: 1, postData: { id: 'p1', mentions, payload } }, buildPostEdit, change);

const media = [{ url: 'https://media.example/a', type: 'image' as const }];
const always = { postId: 'p1', isScheduled: false, active: true, translatedLanguage: null };

describe('an edit', () => {
  it.each(['statusUpdate', 'guide', 'job'])('of a %s keeps whom the text mentions', postType => {
    const text = `Ask @user:${noa}, who knows`;
    const sent = edit({ postType, text }, ({ form }) => ({ form: { ...form, text: `${form.text}!` } }));
    expect(sent).toMatchObject({ text: `${text}!` });
  });

  it('of nothing sends only what the server wants every time', () => {
    const payload = {
      postType: 'promotion',
      title: 'Yoga',
      text: 'At the canal',
      tags: ['fitness'],
      mediaGallery: media,
    };
    expect(edit(payload)).toEqual({ ...always, postType: 'promotion', templateData: {} });
  });

  it.each([
    ['deal', 19.99, 19.99],
    ['realEstate', 980, 980],
  ])('of a %s leaves its price of %p', (postType, price, sent) => {
    expect(edit({ postType, templateData: { price, size: '62' } }).templateData).toEqual({ price: sent, size: '62' });
  });

  it('leaves what belongs to the post, though the member has looked at an advert meanwhile', () => {
    const status = { postType: 'statusUpdate', title: 'Spring', text: 'At the canal', tags: ['fitness'] };
    const sent = edit(status, ({ form }) => ({ form: { ...form, postSubType: 'offering', tags: null } }));
    expect(sent).toEqual({ ...always, postType: 'statusUpdate', templateData: {} });
  });

  it('takes away the place that the member has cleared', () => {
    const place = { location: { fullAddress: 'Torstraße 1' }, googlePlaceId: 'g1' };
    expect(edit({ postType: 'job', ...place })).not.toHaveProperty('locationId');
    const cleared = edit({ postType: 'job', ...place }, ({ form }) => ({ form: { ...form, location: null } }));
    expect(cleared).toMatchObject({ locationId: null });
  });

  it('into a post of another type takes away what that one does not show', () => {
    const place = { location: { fullAddress: 'Torstraße 1' }, googlePlaceId: 'g1' };
    const sofa = { postType: 'giveAndTake', postSubType: 'offering', title: 'Sofa', tags: ['for sale'], ...place };
    const sent = edit({ ...sofa, templateData: { price: 40 } }, ({ form }) => ({
      form: { ...form, postType: 'statusUpdate' },
    }));
    const nothing = { title: null, tags: null, locationId: null, postSubType: null, templateData: {} };
    expect(sent).toMatchObject({ postType: 'statusUpdate', ...nothing });
  });

  it('sends the pictures that remain, and none that could not be uploaded', () => {
    const failed = { type: 'image' as const, localUri: 'file:///b', err: 'failed' as const };
    const changed = edit({ postType: 'statusUpdate', mediaGallery: [...media, ...media] }, ({ attachedMedia }) => ({
      attachedMedia: [...attachedMedia.slice(1), failed],
    }));
    expect(changed.mediaGallery).toMatchObject([{ mediaUrl: 'https://media.example/a' }]);
  });
});

describe('a new post', () => {
  it("is the member's own, and for those who come from the same country", () => {
    expect(write({ postType: 'statusUpdate', tags: 'food' }, buildNewPost)).toMatchObject({
      postType: 'statusUpdate',
      publisherId: 'm1',
      publisherType: 'user',
      contextId: 'm1',
      contextType: 'user',
      contextCountryCode: ['376'],
      tags: ['food'],
    });
  });

  it.each([
    ['realEstate', '1,200', 1200],
    ['realEstate', '0.50', 0.5],
    ['giveAndTake', '1,5', 1.5],
    ['giveAndTake', '', null],
    ['deal', '1,200.50', 1200.5],
  ])('of the type %s for %p costs %p', (postType, price, sent) => {
    const change = ({ form }: OpenedEditor) => ({ form: { ...form, templateData: { price } } });
    expect(write({ postType }, buildNewPost, change).templateData).toEqual({ price: sent });
  });

  it.each<[string, Partial<PostEditorForm>, object]>([
    [
      'statusUpdate',
      {},
      {
        title: null,
        tags: null,
        locationId: null,
        templateData: {},
        mediaGallery: [{ mediaUrl: 'a' }, { mediaUrl: 'b' }],
      },
    ],
    ['guide', {}, { title: 'Loft', tags: ['rent'], locationId: null, mediaGallery: [{ mediaUrl: 'a' }] }],
    ['realEstate', { postSubType: 'offering' }, { locationId: 'home', templateData: { price: 900, size: '62' } }],
    ['realEstate', { postSubType: 'seeking' }, { locationId: 'home', templateData: { price: 900 } }],
    ['giveAndTake', { postSubType: 'seeking' }, { templateData: { price: null } }],
    ['job', { postSubType: 'offering' }, { templateData: { company: 'Lichtung' }, mediaGallery: [] }],
  ])('of the type %s tells only what its editor shows, whatever was tried before: %j', (postType, kind, sent) => {
    const form = {
      title: 'Loft',
      tags: ['rent'],
      location: { value: 'At home', googlePlaceId: 'home' },
      pageId: 'page',
      googlePlaceId: 'bakery',
      postSubType: 'offering',
      templateData: { price: '900', size: '62', company: 'Lichtung' },
    };
    const attachedMedia = ['a', 'b'].map(url => ({ type: 'image' as const, url }));
    const body = write({}, buildNewPost, opened => ({
      attachedMedia,
      form: { ...opened.form, ...form, postType, ...kind },
    }));
    expect(body).toMatchObject(sent);
    expect(body.pageId).toBeUndefined();
  });

  it('goes to the whole group when the whole group was asked', () => {
    const activation = { id: 'a1', isNational: true, activationType: 'question' };
    const ask = (postType: string) =>
      write({ postData: { activationId: 'a1', activation, postType } }, buildNewPost, () => ({ postIn: { id: 'c1' } }));
    expect(ask('activation')).toMatchObject({
      contextId: 'n1',
      contextType: 'nationalityGroup',
      templateData: { activationId: 'a1', activationType: 'question' },
    });
    expect(ask('job')).toMatchObject({ contextId: 'c1' });
  });
});
