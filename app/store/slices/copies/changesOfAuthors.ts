import type { AuthorRecord } from '@/core/records/common';

import type { ActionPayloads } from '../../actionTypes';

export type AuthorChanges = { userId: string } & Partial<AuthorRecord>;

type Written = { actor?: AuthorRecord } | null | undefined;

/** Changes a member on what they have written. `findPost` opens a post for a change. */
export function changeAuthor(
  posts: readonly (readonly [id: string, post: Written])[],
  findPost: (id: string) => Written,
  { userId, ...changes }: AuthorChanges,
) {
  for (const [id, post] of posts) {
    const author = post?.actor?.id === userId ? findPost(id)?.actor : undefined;
    if (author) Object.assign(author, changes);
  }
}

/** The name and the picture that members give themselves. */
export const changesOfAuthors = <State>(change: (state: State, author: AuthorChanges) => void) => ({
  PROFILE_UPDATE: (state: State, { userId, data: { user } }: ActionPayloads['PROFILE_UPDATE']) => {
    if (user.name) change(state, { userId, name: user.name });
  },
  'PROFILE/EDIT_IMAGE': change,
});
