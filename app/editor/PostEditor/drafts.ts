import { pick, without } from '@/core/collections';
import type { Mention } from '@/core/records/search';
import { entityTypes, postTypes } from '@/core/vocabulary/content';

import type { Draft } from '../contract';
import { publisherKind } from '../postTo/postToValues';
import { isAdvert } from '../postTypeRules';

const { DEAL, GIVE_TAKE, GROUP_ANNOUNCEMENT, GUIDE, JOB, PROMOTION, REAL_ESTATE, RECOMMENDATION, TIP_REQUEST } =
  postTypes;
const { GROUP, LIST, NEIGHBORHOOD, PAGE } = entityTypes;

type Field = keyof Draft;

/** Whom a post is for: each publisher has audiences of their own. */
const audience = ['postIn', 'contextCountryCode'] as const;

const ofPosts: readonly Field[] = ['text', 'active', 'scheduledDate', 'publishAs', ...audience];
const ofAdverts: readonly Field[] = ['text', 'active', 'scheduledDate', 'publishAs', 'title', 'location'];

/**
 * What a type of post shares with others: it stands there as the member wrote it last, under whichever type. All else is
 * the type's own, and waits for its return.
 */
const sharedFields: Partial<Record<string, readonly Field[]>> = {
  [TIP_REQUEST]: [...ofPosts, 'tags'],
  [GUIDE]: [...ofPosts, 'title', 'tags'],
  [LIST]: [...ofPosts, 'title', 'tags'],
  [PROMOTION]: [...ofPosts, 'title'],
  [GROUP_ANNOUNCEMENT]: [...without(ofPosts, 'scheduledDate'), 'title'],
  [JOB]: ofAdverts,
  [REAL_ESTATE]: ofAdverts,
  [GIVE_TAKE]: ofAdverts,
  [RECOMMENDATION]: without(ofPosts, 'scheduledDate', 'active'),
  [DEAL]: ['text', 'title'],
};
const getShared = (type = '') => sharedFields[type] ?? ofPosts;

const withPrice: (string | undefined)[] = [REAL_ESTATE, GIVE_TAKE];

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
  const goesTo = before.postIn?.entityType ?? publisherKind(before.publishAs);
  const isOffered = type !== DEAL || goesTo === PAGE || goesTo === GROUP;
  return {
    // What the editor was opened with is for the first type that is chosen.
    ...(before.postType ? empty : before),
    publishAs: isOffered ? before.publishAs : null,
    postIn: goesTo === NEIGHBORHOOD ? before.postIn : undefined,
    contextCountryCode: undefined,
  };
}

/** A text as a field holds it. In a plain one, the mentions stand beside it. */
export type FieldText = Pick<Draft, 'text'> & { mentionsList: Mention[] };

/** The form on show, what it shares with those of other types, and these as the member has left them. */
export type Drafts = {
  form: Draft;
  shared: Partial<Draft>;
  left: Partial<Record<string, Draft>>;
  /** The last text that went from a plain field into one with markup, or back: as it was, and what became of it. */
  converted?: { from: FieldText; to: FieldText };
};

export const beginDrafts = (form: Draft): Drafts => ({ form, shared: {}, left: {} });

const putAside = ({ form, ...drafts }: Drafts): Drafts => ({
  ...drafts,
  form,
  shared: { ...drafts.shared, ...pick(form, getShared(form.postType)) },
  left: { ...drafts.left, [form.postType ?? '']: form },
});

/** The form of a type: as it was left, or a new one. */
function takeUp({ form: before, shared: written, left }: Drafts, type: string): Draft {
  const begun = begin(type, before);
  const form = left[type] ?? begun;
  const shared = pick(written, getShared(type));
  const { publishAs = form.publishAs } = shared;
  const isSamePublisher = publishAs?.id === form.publishAs?.id;
  return { ...form, ...(!isSamePublisher && pick(begun, audience)), ...shared, postType: type };
}

export function changeType(drafts: Drafts, type: string): Drafts {
  const all = putAside(drafts);
  return { ...all, form: takeUp(all, type) };
}

/** Of all types that the post has been so far. */
export function getAllForms(drafts: Drafts) {
  const all = putAside(drafts);
  return Object.keys(all.left).map(type => takeUp(all, type));
}
