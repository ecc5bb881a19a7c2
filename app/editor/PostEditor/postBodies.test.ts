import { unescape } from '@/core/collections';
import { makeStore } from '@/store/makeStore';
import type { StoreState } from '@/store/state';

import { beginDrafts, changeType } from './drafts';
import type { PostEditorParams } from './editorParams';
import { openEditor, type OpenedEditor } from './openEditor';
import { buildNewPost, buildPostEdit, type WrittenPost } from './postBodies';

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
  return build({ params, ...opened, ...change(opened) }, { ...state, mentions: mentionsState });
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

  it('keeps what was typed into a text that is no markup yet', () => {
    const text = `Write to <omer@example.com> or <ask @user:${noa}>, if a < b: https://site.example/?a=1&section=2`;
    expect(unescape(edit({ postType: 'guide', text }).text ?? '')).toBe(text);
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

  it('of a search keeps what it has told from the start, though nobody is asked for it any more', () => {
    const templateData = { size: '62', rooms: 2 };
    expect(edit({ postType: 'realEstate', postSubType: 'seeking', templateData }).templateData).toEqual(templateData);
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
      form: changeType(beginDrafts(form), 'statusUpdate').form,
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
    ['realEstate', '1200', 1200],
    ['giveAndTake', '12.5', 12],
    ['giveAndTake', '', null],
    ['deal', '1200.50', 1200.5],
  ])('of the type %s for %p costs %p', (postType, price, sent) => {
    const change = ({ form }: OpenedEditor) => ({ form: { ...form, templateData: { price } } });
    expect(write({ postType }, buildNewPost, change).templateData).toEqual({ price: sent });
  });

  it.each([
    ['realEstate', { price: 900, size: null, rooms: 2 }],
    ['giveAndTake', { price: null, size: '62', rooms: 2 }],
  ])('of the type %s that seeks something tells nothing that only offers are asked for', (postType, sent) => {
    const templateData = { price: '900', size: '62', rooms: 2 };
    const body = write({ postType, postSubType: 'seeking', templateData: {} }, buildNewPost, ({ form }) => ({
      form: { ...form, templateData },
    }));
    expect(body.templateData).toEqual(sent);
  });

  it.each([
    ['statusUpdate', ['a', 'b']],
    ['guide', ['a']],
    ['job', []],
  ])('of the type %s has the pictures that its editor shows', (postType, sent) => {
    const attachedMedia = ['a', 'b'].map(url => ({ type: 'image' as const, url }));
    const { mediaGallery } = write({ postType }, buildNewPost, () => ({ attachedMedia }));
    expect(mediaGallery).toMatchObject(sent.map(mediaUrl => ({ mediaUrl })));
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
