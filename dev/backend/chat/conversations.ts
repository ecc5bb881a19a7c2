import type { Chat, Draft, Tab } from './chat';
import type { World } from '../world';
import { memberId } from '../world/members';
import { pageId } from '../world/pages';
import { getPicture } from '../world/pictures';
import { createTime } from '../world/time';

/** What the chat shows of a member, or of a page that members write to. */
export function describeChatUser({ members, pages }: World, id: string): object {
  const member = members.get(id);
  if (member) {
    return {
      name: `${member.firstName} ${member.lastName}`.trim(),
      firstName: member.firstName,
      image: member.picture,
      identityType: 'user',
      userLocation: member.destinationCity,
      themeColor: member.themeColor,
    };
  }
  const page = pages.get(id);
  return page ? { name: page.name, image: page.media.url, identityType: 'page' } : {};
}

type Line = [from: string, hoursAgo: number, said: string | Draft];

type Talk = {
  /** Where the demo member finds it. */
  tab: Tab;
  with: string;
  /** How many of the last lines the demo member hasn't seen. */
  unread?: number;
  lines: Line[];
};

const picture = getPicture('art', 1);

const talks: Talk[] = [
  {
    with: 'yonatan',
    tab: 'inbox',
    unread: 2,
    lines: [
      ['maya', 30, 'Did you find the place with the good sabich?'],
      ['yonatan', 29.8, 'Yes! Behind the market hall. Go before one, then it’s gone.'],
      ['maya', 29.7, 'You’re a hero 🙏'],
      ['yonatan', 0.6, 'I’m there right now.'],
      ['yonatan', 0.5, 'Should I keep you one?'],
    ],
  },
  {
    with: 'noa',
    tab: 'inbox',
    unread: 1,
    lines: [['noa', 2, { text: 'How about coffee together?', interaction: { type: 'coffee' } }]],
  },
  {
    with: 'rotem',
    tab: 'inbox',
    lines: [
      ['rotem', 80, 'The children loved your class. Could you do it again in spring?'],
      ['maya', 79, 'Gladly! This is what they made:'],
      ['maya', 78.9, { attachments: [{ type: 'image', image_url: picture.url, ratio: picture.ratio }] }],
      ['rotem', 78, '😍'],
    ],
  },
  {
    with: 'noam',
    tab: 'inbox',
    lines: [
      ['noam', 120, 'היי מאיה, את מכירה רואה חשבון שמדבר עברית?'],
      ['maya', 119, 'כן, אשלח לך את המספר הערב'],
      ['noam', 118, 'תודה רבה!'],
    ],
  },
  {
    with: 'omer',
    tab: 'inbox',
    // Long enough to scroll.
    lines: Array.from({ length: 20 }, (_, week): Line[] => [
      ['omer', 200 + (20 - week) * 168, `Friday table number ${week + 1}: are you in?`],
      [
        'maya',
        199 + (20 - week) * 168,
        week % 4 === 2 ? 'Not this time, I’m away.' : 'Of course. What should I bring?',
      ],
      ['omer', 198 + (20 - week) * 168, week % 4 === 2 ? 'We’ll miss you!' : 'Yourself. And maybe ice.'],
    ]).flat(),
  },
  {
    with: 'lior',
    tab: 'requests',
    unread: 1,
    lines: [['lior', 5, 'Hi Maya! Itai says that you draw posters. We play on the 14th and need one.']],
  },
  {
    with: 'michal',
    tab: 'requests',
    unread: 2,
    lines: [
      ['michal', 26, 'Hello, is the bike from your post still there?'],
      ['michal', 25, 'I could come by today.'],
    ],
  },
  {
    with: 'dor',
    tab: 'blocked',
    lines: [['dor', 400, 'Earn money from home!!! Ask me how']],
  },
];

/** Members with whom a page's owners talk in its name. */
const pageTalks: { page: string; opener: string; owner: string; lines: Line[] }[] = [
  {
    page: 'studio',
    opener: 'shira',
    owner: 'maya',
    lines: [
      ['shira', 50, 'Is there a place left on Wednesday?'],
      ['maya', 49, 'Two! Shall I write you down?'],
      ['shira', 3, 'Yes please, for Ella, she’s six.'],
    ],
  },
  {
    page: 'shemesh',
    opener: 'maya',
    owner: 'omer',
    lines: [
      ['maya', 60, 'Can we have the long table on Sunday?'],
      ['omer', 59, 'It’s yours from eleven.'],
    ],
  },
];

const DEMO_MEMBER = 'maya';

export function fillChat(chat: Chat) {
  const { ago } = createTime();

  function talk(conversation: ReturnType<Chat['open']>, lines: Line[], unread = 0) {
    conversation.createdAt = ago(lines[0]?.[1] ?? 0);
    lines.forEach(([from, hoursAgo, said], index) => {
      if (index === lines.length - unread) chat.markRead(conversation.cid, memberId(DEMO_MEMBER));
      chat.send(conversation.cid, memberId(from), typeof said === 'string' ? { text: said } : said, ago(hoursAgo));
    });
    for (const member of conversation.members) {
      if (unread === 0 || member !== memberId(DEMO_MEMBER)) chat.markRead(conversation.cid, member);
    }
  }

  for (const { with: other, tab, unread, lines } of talks) {
    const members = [DEMO_MEMBER, other].map(memberId);
    const tabs = { [`${memberId(DEMO_MEMBER)}_tab`]: tab, [`${memberId(other)}_tab`]: 'inbox' };
    talk(chat.open(memberId(other), 'messaging', undefined, { members, ...tabs }), lines, unread);
  }

  for (const { page, opener, owner, lines } of pageTalks) {
    const [openerId, ownerId] = [memberId(opener), memberId(owner)];
    const conversation = chat.open(openerId, 'messaging', `page-${pageId(page)}-${openerId}`, {
      members: [openerId, pageId(page), ownerId],
      vardumChannelType: 'page',
      [`${openerId}_tab`]: 'inbox',
      [`${pageId(page)}_tab`]: 'pages',
      [`${ownerId}_tab`]: 'pages',
    });
    talk(conversation, lines, owner === DEMO_MEMBER ? 1 : 0);
  }

  talks.forEach(({ with: name }, index) => {
    chat.getUser(memberId(name)).last_active = ago(0.2 + 7 * index);
  });
  for (const name of ['yonatan', 'noa', 'shira']) chat.setOnline(memberId(name), true);
}
