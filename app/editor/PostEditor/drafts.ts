import { pick, without } from '@/core/collections';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { Draft } from '../contract';
import { isAdvert } from '../postTypeRules';

const { DEAL, GIVE_TAKE, GROUP_ANNOUNCEMENT, GUIDE, JOB, PROMOTION, REAL_ESTATE, RECOMMENDATION, TIP_REQUEST } =
  postTypes;

type Field = keyof Draft;

const ofPosts: readonly Field[] = ['text', 'active', 'scheduledDate', 'publishAs', 'postIn', 'contextCountryCode'];
const ofAdverts: readonly Field[] = ['text', 'active', 'scheduledDate', 'publishAs', 'title', 'location'];

/**
 * What a type of post has in common with others: whoever changes the type finds it there as they wrote it last. All
 * else is the type's own, and waits for its return.
 */
const common: Partial<Record<string, readonly Field[]>> = {
  [TIP_REQUEST]: [...ofPosts, 'tags'],
  [GUIDE]: [...ofPosts, 'title', 'tags'],
  [entityTypes.LIST]: [...ofPosts, 'title', 'tags'],
  [PROMOTION]: [...ofPosts, 'title'],
  [GROUP_ANNOUNCEMENT]: [...without(ofPosts, 'scheduledDate'), 'title'],
  [JOB]: ofAdverts,
  [REAL_ESTATE]: ofAdverts,
  [GIVE_TAKE]: ofAdverts,
  [RECOMMENDATION]: without(ofPosts, 'scheduledDate', 'active'),
  [DEAL]: ['text', 'title'],
};
const getCommon = (type = '') => common[type] ?? ofPosts;

const withPrice: (string | undefined)[] = [REAL_ESTATE, GIVE_TAKE];
const { GROUP, NEIGHBORHOOD, PAGE } = entityTypes;

/** What a type begins with when the member first looks at it. */
function begin(type: string, before: Draft): Draft {
  const { price } = before.templateData;
  const hasPrice = price && withPrice.includes(type) && withPrice.includes(before.postType);
  const empty: Draft = {
    title: null,
    tags: null,
    location: null,
    active: true,
    postSubType: isAdvert(type) ? before.postSubType : undefined,
    templateData: hasPrice ? { price } : {},
  };
  const goesTo = before.postIn?.entityType;
  const isOffered = type !== DEAL || goesTo === PAGE || goesTo === GROUP;
  return {
    // What the editor was opened with is for the first type that is chosen.
    ...(before.postType ? empty : before),
    publishAs: isOffered ? before.publishAs : null,
    postIn: goesTo === NEIGHBORHOOD ? before.postIn : undefined,
    contextCountryCode: [],
  };
}

/** The form on show, and what the member has left in those of other types. */
export type Drafts = { form: Draft; common: Partial<Draft>; own: Partial<Record<string, Draft>> };

const putAside = ({ form, common: written, own }: Drafts): Drafts => ({
  form,
  common: { ...written, ...pick(form, getCommon(form.postType)) },
  own: { ...own, [form.postType ?? '']: form },
});

/** The form of a type: as it was left, or a new one. */
function takeUp({ form: before, common: written, own }: Drafts, type: string): Draft {
  const begun = begin(type, before);
  const form = own[type] ?? begun;
  // Each publisher has audiences of their own.
  const isSamePublisher = form.publishAs?.id === before.publishAs?.id;
  return {
    ...form,
    ...(!isSamePublisher && pick(begun, ['postIn', 'contextCountryCode'])),
    ...pick(written, getCommon(type)),
    postType: type,
  };
}

export function changeType(drafts: Drafts, type: string): Drafts {
  const all = putAside(drafts);
  return { ...all, form: takeUp(all, type) };
}

/** Of all types that the post has been so far. */
export function getAllForms(drafts: Drafts) {
  const all = putAside(drafts);
  return Object.keys(all.own).map(type => takeUp(all, type));
}
