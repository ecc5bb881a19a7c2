import { beginDrafts, changeType } from './drafts';
import type { Draft } from '../contract';

const maya = { id: 'maya', entityType: 'user' };
const studio = { id: 'studio', entityType: 'page' };
const neighbors = { id: 'hood', entityType: 'neighborhood' };
const place = { value: 'Kantstr. 44', googlePlaceId: 'kant' };
const written = { active: true, text: 'A text', publishAs: maya, contextCountryCode: ['376'] };
const thing = { ...written, postSubType: 'offering', title: 'A sofa', tags: ['for sale'], location: place };

/** The form after one type and the other; in each of them the member writes something. */
function wander(form: Draft, ...way: [type: string, entered?: Partial<Draft>][]) {
  return way.reduce((drafts, [type, entered]) => {
    const next = changeType(drafts, type);
    return { ...next, form: { ...next.form, ...entered } };
  }, beginDrafts(form)).form;
}

const business = { title: 'Aleph Books', pageId: 'aleph', googlePlaceId: 'weser', tags: ['culture'], location: null };

it.each<[string, Draft]>([
  ['giveAndTake', { ...thing, templateData: { price: '40' } }],
  ['realEstate', { ...thing, templateData: { price: '900', size: '62' }, postIn: { id: 'berlin' } }],
  ['tipRequest', { ...written, tags: ['legal'], templateData: {}, postIn: { id: 'berlin' }, scheduledDate: '2030' }],
  ['news', { ...written, title: 'Never shown', tags: ['art'], templateData: { of: 'the server' } }],
])('leaves a %s as it was, whatever is tried in other types', (postType, form) => {
  const begun = { ...form, postType };
  const trials: [string, Partial<Draft>][] = [
    ['recommendation', business],
    ['job', { postSubType: 'seeking', tags: ['tech'], templateData: { company: 'Lichtung' }, postIn: { id: 'group' } }],
    ['realEstate', { tags: ['rent'], templateData: { price: '7' }, contextCountryCode: ['250'] }],
    ['groupAnnouncement', {}],
  ];
  const tried = trials.filter(([type]) => type !== postType);
  expect(wander(begun, ...tried, [postType])).toEqual(begun);
});

it.each<[string, Partial<Draft>]>([
  ['statusUpdate', { title: null, tags: null, location: null, templateData: {} }],
  ['guide', { title: 'A sofa', tags: null, location: null, templateData: {} }],
  ['job', { title: 'A sofa', tags: null, location: place, templateData: {}, contextCountryCode: undefined }],
  ['realEstate', { title: 'A sofa', location: place, postSubType: 'offering', templateData: { price: '40' } }],
  ['recommendation', { title: null, tags: null, location: null }],
])('hands over to a %s only what that one shows too', (type, handedOver) => {
  const form = wander({ ...thing, postType: 'giveAndTake', templateData: { price: '40', size: '62' } }, [type]);
  expect(form).toMatchObject({ postType: type, text: 'A text', publishAs: maya, ...handedOver });
});

it('finds what was written last under a type that does not show it', () => {
  const form = { ...thing, postType: 'giveAndTake', templateData: {} };
  expect(wander(form, ['job', { title: 'A gardener' }], ['statusUpdate'], ['guide']).title).toBe('A gardener');
});

it('asks each publisher anew whom an advert is for, but for neighbors', () => {
  const job = { ...thing, postType: 'job', templateData: {}, postIn: { id: 'group' } };
  expect(wander(job, ['deal'], ['job']).postIn).toEqual(job.postIn);
  expect(wander(job, ['statusUpdate', { publishAs: studio }], ['job']).postIn).toBeUndefined();
  const status = { ...written, postType: 'statusUpdate', templateData: {}, postIn: neighbors };
  expect(wander(status, ['job']).postIn).toEqual(neighbors);
});

it.each<[string, Partial<Draft>, Draft['publishAs']]>([
  ['the page that speaks', { publishAs: studio }, studio],
  ['who speaks in a group', { postIn: { id: 'group', entityType: 'group' } }, maya],
  ['nobody yet after a member', {}, null],
])('lets %s offer a deal', (_, chosen, publishAs) => {
  const status = { ...written, postType: 'statusUpdate', templateData: {}, ...chosen };
  expect(wander(status, ['deal']).publishAs).toEqual(publishAs);
});
