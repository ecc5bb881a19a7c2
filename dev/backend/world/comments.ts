import { entityTypes } from '@/core/vocabulary/content';

import type { Reference } from './groups';
import { idOf } from './ids';
import { memberId, someMembers } from './members';
import type { Picture } from './pictures';
import { postId } from './posts';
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

type Row = [about: string, author: string, hoursAgo: number, text: string, replies?: [author: string, text: string][]];

/** On posts, by their names; "review:" and "listitem:" lead elsewhere. */
// prettier-ignore
const rows: Row[] = [
  ['coffee', 'yonatan', 0.9, 'A second jacket.', [['noa', 'It is June!'], ['yonatan', 'Exactly.']]],
  ['coffee', 'tamar', 0.6, 'Our number, for the day when everything is too much. ❤️'],
  ['coffee', 'maya', 0.4, 'Come drawing on Sunday, no German needed.'],
  ['tahini', 'omer', 1.8, `Olive & Za’atar in Neukölln. Ask for the one from Nablus. @page:${idOf('page', 'olive')}`, [['shira', 'Saved my week.']]],
  ['tahini', 'noor', 1.2, 'في محل صغير في زوننآليه كمان، اسأل عن أبو سامي.'],
  ['frontend', 'dor', 4, 'Would you take somebody who learned it at the stove?'],
  ['sublet', 'noa', 6, 'Is the landlady fine with a violin?', [['alexandra', 'She asked me to find a violinist.']]],
  ['sofa', 'gal', 8, 'Mine!', [['itai', 'Bring a friend and a belt.']]],
  ['registration-guide', 'dor', 39, 'I went with your list and was out after nine minutes.'],
  ['registration-guide', 'noam', 38, 'תודה! זה היה צריך להיות מודפס ומחולק בשדה התעופה.'],
  ['sketches', 'yonatan', 7, 'The umbrella says you are welcome.'],
  ['sketches', 'michal', 6, 'The one with the swans!'],
  ['intro', 'maya', 20, 'Welcome, Dor!', [['dor', 'Thanks neighbor!']]],
  ['kita', 'rotem', 36, 'Write to me, we may have a place from August.'],
  ['review:maya on shemesh', 'omer', 28, 'My grandmother says thank you.'],
  ['listitem:breakfast Café Shemesh', 'gal', 100, 'And the red one!'],
];

function findSubject(about: string): Reference {
  const [kind, name] = about.includes(':') ? about.split(':') : [];
  return kind && name
    ? { entityType: kind, entityId: idOf(kind, name) }
    : { entityType: entityTypes.POST, entityId: postId(about) };
}

export function createComments({ ago }: Time): Map<string, Comment> {
  const comments = rows.flatMap(([about, author, hours, text, replies = []]): Comment[] => {
    const write = (writer: string, words: string, subject: Reference, hoursAgo: number): Comment => ({
      id: idOf('comment', `${about} ${writer} ${words}`),
      author: { entityType: entityTypes.USER, entityId: memberId(writer) },
      about: subject,
      text: words,
      media: null,
      createdAt: ago(hoursAgo),
      likers: someMembers(words, words.length % 4).map(memberId),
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
