import type { Chat } from '../chat/chat';
import { Refusal, type BackendRequest, type Method, type Route } from '../route';
import type { World } from '../world';
import type { Member } from '../world/members';

/** The reasons of refusals, as the app knows them. */
export const codes = {
  notSignedIn: 2,
  notAllowed: 3,
  invalidToken: 5,
  invalid: 6,
  notFound: 8,
  emailTaken: 12,
  emailNotVerified: 18,
  tooManyFriendRequests: 19,
};

/** The member whose session sends the request. */
export function getViewer({ headers }: BackendRequest, world: World): Member {
  const viewer = world.members.get(world.sessions.get(headers.authorization?.replace('Bearer ', '') ?? '') ?? '');
  if (!viewer) throw new Refusal(401, codes.notSignedIn);
  return viewer;
}

export function find<Entry>(table: Map<string, Entry>, id: string | null | undefined): Entry {
  const entry = table.get(id ?? '');
  if (!entry) throw new Refusal(404, codes.notFound);
  return entry;
}

export function allow(isAllowed: boolean) {
  if (!isAllowed) throw new Refusal(403, codes.notAllowed);
}

/** A request of a signed-in member. */
export type Asked = BackendRequest & { world: World; chat: Chat; viewer: Member };

const by =
  (method: Method) =>
  (path: string, answer: (asked: Asked) => unknown): Route => [
    method,
    `/v1${path}`,
    (request, world, chat) => answer({ ...request, world, chat, viewer: getViewer(request, world) }),
  ];

/** Rows of the main API that only members reach. */
export const get = by('GET');
export const post = by('POST');
export const put = by('PUT');
export const remove = by('DELETE');

/** The body as the request catalogue sends it; its fields are told where they are read. */
export const sent = <Body extends object>({ body }: BackendRequest) => (body ?? {}) as Partial<Body>;

/** Lists travel joined by ",". */
export const split = (text: unknown) =>
  String(text ?? '')
    .split(',')
    .filter(Boolean);

/** One page of a list, in the envelope. */
export function page<Element>(
  { query }: BackendRequest,
  all: readonly Element[],
  describe: (element: Element) => unknown = element => element,
) {
  const [number, size] = [Number(query.page) || 1, Number(query.perPage) || 10];
  const end = number * size;
  return {
    data: all.slice(end - size, end).map(describe),
    totalCount: all.length,
    hasMore: end < all.length,
    v: `after-${Math.min(end, all.length)}`,
  };
}

/** The answer of a write; some screens look for the word "success" before they change. */
export const done = (data: unknown = {}) => ({ success: true, data });

/** The fields that were sent; the others keep what they are. */
export const given = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Partial<Fields>;

/** The member whom an address names; "me" is the viewer. */
export const getMember = ({ params, viewer, world }: Asked) =>
  params.userId === 'me' ? viewer : find(world.members, params.userId);
