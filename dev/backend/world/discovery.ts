import {
  entityTypes,
  postTypes,
  solutionItemLayoutTypes,
  solutionSectionLayoutTypes,
  solutionTypes,
  storyActions,
  suggestedItemTypes,
} from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';

import type { Reference } from './groups';
import { idOf } from './ids';
import { getPicture, type Picture, type Scene } from './pictures';

// What the community's managers put before its members: stories, carousels and answers to newcomers' questions.

export type Story = {
  id: string;
  preText: string;
  text: string;
  media: Picture | null;
  rank: number;
  active: boolean;
  actionType: string;
  screenName: string;
  screenParams: Record<string, unknown>;
  communityId: string | null;
  nationalityGroupId: string | null;
  contextCountryCode?: string[];
};

type StoryRow = [preText: string, text: string, scene: Scene, screenName: string, params: Record<string, unknown>];

// prettier-ignore
const storyRows: StoryRow[] = [
  ['This Friday', 'Picnic on the <b>Tempelhof field</b>', 'park', entityTypes.EVENT, { entityId: idOf('event', 'picnic') }],
  ['New here?', 'Register without losing a day', 'law', screenNames.PostPage, { entityId: idOf('post', 'registration-guide') }],
  ['Vote', 'Where does the summer party take place?', 'party', entityTypes.LIST, { entityId: idOf('list', 'summer-poll') }],
  ['Experts', 'Doctors, lawyers and people who know', 'health', 'experts', {}],
  ['Ask away', 'Somebody here has the answer', 'people', entityTypes.POST, { postType: postTypes.TIP_REQUEST }],
];

export const createStories = (home: Pick<Story, 'communityId' | 'nationalityGroupId'>): Map<string, Story> =>
  new Map(
    storyRows.map(([preText, text, scene, screenName, screenParams], index) => {
      const id = idOf('story', text);
      const actionType = screenName === entityTypes.POST ? storyActions.CREATE : storyActions.NAVIGATE;
      const media = getPicture(scene, 6);
      const rank = storyRows.length - index;
      return [id, { ...home, id, preText, text, media, rank, active: true, actionType, screenName, screenParams }];
    }),
  );

/** Rows of chosen things: over a board, or between the posts of a feed. */
export type Carousel = { id: string; name: string; use: string; entities: Reference[] };

// prettier-ignore
const carouselRows: [name: string, use: string, entityType: string, names: string[]][] = [
  ['Jobs we can vouch for', 'jobsBoard', entityTypes.POST, ['frontend', 'cook', 'data']],
  ['Deals of the week', 'dealsBoard', entityTypes.POST, ['breakfast-deal', 'book-deal', 'wine-deal', 'drawing-deal']],
  ['Do not miss', 'eventsBoard', entityTypes.EVENT, ['picnic', 'concert', 'drawing']],
  ['Groups for you', suggestedItemTypes.SUGGESTED_GROUPS, entityTypes.GROUP, ['runners', 'language', 'tech', 'singers']],
  ['Events nearby', suggestedItemTypes.SUGGESTED_EVENTS, entityTypes.EVENT, ['wine', 'story', 'tax', 'picnic']],
  ['Places to know', suggestedItemTypes.SUGGESTED_PAGES, entityTypes.PAGE, ['books', 'olive', 'grove', 'workshop']],
  ['Lists by your neighbors', suggestedItemTypes.SUGGESTED_LISTS, entityTypes.LIST, ['breakfast', 'playgrounds', 'books']],
];

export const carousels: Carousel[] = carouselRows.map(([name, use, entityType, names]) => ({
  id: idOf('carousel', name),
  name,
  use,
  entities: names.map(each => ({ entityType, entityId: idOf(entityType, each) })),
}));

const solution = <Fields extends object>(name: string, fields: Fields) => ({
  id: idOf('solution', name),
  name,
  ...fields,
});

const tag = (name: string, tagName: string, iconName: string, themeColor: string) =>
  solution(name, {
    solutionType: solutionTypes.TAG,
    tagName,
    iconName,
    themeColor,
    layout: solutionItemLayoutTypes.ICON,
  });

const tree = (name: string, question: string, scene: Scene, tags: [string, string][]) =>
  solution(name, {
    solutionType: solutionTypes.TREE,
    connectionQuestion: question,
    layout: solutionItemLayoutTypes.IMAGE,
    media: getPicture(scene, 7),
    solutionChildren: tags.map(([child, tagName]) => solution(child, { solutionType: solutionTypes.TAG, tagName })),
  });

export const solutionSections = [
  solution('First steps', {
    solutionType: solutionTypes.SECTION,
    layout: solutionSectionLayoutTypes.BOXES,
    isNewSolution: true,
    solutionChildren: [
      tag('Papers', 'legal', 'gavel', '#6ae29c'),
      tag('Money', 'banking', 'coins', '#fadc64'),
      tag('A place to live', 'apartments', 'home', '#fc7ea4'),
      tag('Health', 'health', 'user-md', '#65cafc'),
    ],
  }),
  solution('Living here', {
    solutionType: solutionTypes.SECTION,
    layout: solutionSectionLayoutTypes.BLOCKS,
    solutionChildren: [
      tree('With children', 'What are you looking for?', 'children', [
        ['A nursery', 'dayCares'],
        ['A babysitter', 'babysitters'],
        ['Something to do', 'activities'],
      ]),
      tree('Going out', 'What are you in the mood for?', 'wine', [
        ['Breakfast', 'eatDrink'],
        ['Wine', 'drinks'],
        ['Culture', 'culture'],
      ]),
    ],
  }),
  solution('People who know', {
    solutionType: solutionTypes.SECTION,
    layout: solutionSectionLayoutTypes.TAGS,
    solutionChildren: [
      solution('Experts', { solutionType: solutionTypes.SCREEN, screenName: 'Experts', screenParams: {} }),
      solution('Send money home', {
        solutionType: solutionTypes.ENTITY,
        entityType: entityTypes.LIST,
        entityId: idOf('list', 'transfer'),
      }),
      solution('Register your address', {
        solutionType: solutionTypes.ENTITY,
        entityType: entityTypes.POST,
        entityId: idOf('post', 'registration-guide'),
      }),
    ],
  }),
];

export const regions = ['Central Europe', 'North America', 'Middle East'].map(name => ({
  id: idOf('region', name),
  name,
}));
