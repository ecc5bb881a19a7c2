import { dealOfferTypes, dealRedeemTypes } from '@/core/vocabulary/deals';
import { mediaTypes, uploadStateTypes } from '@/core/vocabulary/media';

import { findErrors } from './dealSteps';
import type { EditorMediaItem } from '../contract';

const { STORE, ONLINE, ONLINE_AND_STORE } = dealRedeemTypes;

const picture: EditorMediaItem = { type: mediaTypes.IMAGE, localUri: 'a.png' };

const written = {
  publishAs: { id: 'maya' },
  attachedMedia: [picture],
  form: {
    active: true,
    title: 'Breakfast for two',
    text: '<p>Until noon</p>',
    tags: ['breakfast'],
    location: { value: 'Torstraße 1' },
    pageId: 'shemesh',
  },
};
const deal = { redeemType: STORE, offer: { type: dealOfferTypes.FREE } };

type Changes = {
  publishAs?: { id: string };
  attachedMedia?: EditorMediaItem[];
  form?: object;
  deal?: object;
};

const find = (step: Parameters<typeof findErrors>[0], { form, deal: fields, ...changes }: Changes = {}) =>
  findErrors(step, {
    ...written,
    ...changes,
    form: { ...written.form, ...form, templateData: { ...deal, ...fields } },
  });

it.each<[string, Changes, string[]]>([
  ['nothing in a full form', {}, []],
  ['an address for a store', { form: { location: null } }, ['location']],
  ['an address for both', { form: { location: { value: '' } }, deal: { redeemType: ONLINE_AND_STORE } }, ['location']],
  ['no address online', { form: { location: null }, deal: { redeemType: ONLINE } }, []],
  ['a web address that is one', { deal: { website: 'shemesh' } }, ['website']],
  ['no web address', { deal: { website: ' ' } }, []],
  [
    'a picture that could be uploaded',
    { attachedMedia: [{ ...picture, err: uploadStateTypes.FAILED }] },
    ['mediaGallery'],
  ],
  [
    'more than blanks',
    { form: { title: ' ', text: null, tags: [] }, deal: { offer: {} } },
    ['offer', 'title', 'text', 'tags'],
  ],
])('asks for %s', (_, changes, errors) => expect(find('customize', changes)).toEqual(errors));

it('asks who offers a deal, and where, before what it is', () => {
  const changes = { publishAs: undefined, form: { pageId: undefined }, deal: { redeemType: undefined } };
  expect(find('redeem', changes)).toEqual(['publishAs', 'pageId', 'redeemType']);
  expect(find('preview')).toEqual(['startTime', 'endTime']);
});
