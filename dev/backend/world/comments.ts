import { entityTypes } from '@/core/vocabulary/content';

import type { Reference } from './groups';
import { idOf } from './ids';
import { getHomeOf, memberId, someMembers } from './members';
import type { Picture } from './pictures';
import { postId } from './posts';
import { talks } from './talk';
import type { Time } from './time';

export type Comment = {
  id: string;
  /** A member or a page. */
  author: Reference;
  /** A post, a list's item, a review, or the comment that it replies to. */
  about: Reference;
  text: string;
  media: Picture | null;
  createdAt: string;
  likers: string[];
};

function findSubject(about: string): Reference {
  const [kind, name] = about.includes(':') ? about.split(':') : [];
  return kind && name
    ? { entityType: kind, entityId: idOf(kind, name) }
    : { entityType: entityTypes.POST, entityId: postId(about) };
}

export function createComments({ ago }: Time): Map<string, Comment> {
  const comments = talks
    .flatMap(({ comments }) => comments)
    .flatMap(([about, author, hours, text, replies = []]): Comment[] => {
      const write = (writer: string, words: string, subject: Reference, hoursAgo: number): Comment => ({
        id: idOf('comment', `${about} ${writer} ${words}`),
        author: { entityType: entityTypes.USER, entityId: memberId(writer) },
        about: subject,
        text: words,
        media: null,
        createdAt: ago(hoursAgo),
        likers: someMembers(words, words.length % 6, getHomeOf(writer).communityId).map(memberId),
      });
      const comment = write(author, text, findSubject(about), hours);
      const subject = { entityType: entityTypes.COMMENT, entityId: comment.id };
      return [
        comment,
        ...replies.map(([writer, words], index) => write(writer, words, subject, hours * (0.9 - index / 10))),
      ];
    });
  return new Map(comments.map(comment => [comment.id, comment]));
}
