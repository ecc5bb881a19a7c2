import { entityTypes, postSubTypes, postTypes, realEstateTypes, type EntityType } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { storyActions } from '@/core/vocabulary/screenTargets';
import { solutionItemLayoutTypes, solutionSectionLayoutTypes, solutionTypes } from '@/core/vocabulary/solutions';
import { suggestedItemTypes } from '@/core/vocabulary/suggestions';

import type { Reference } from './groups';
import { idOf } from './ids';
import { getHomeOf } from './members';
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

/** By a member of the community that sees them, the first ones first. */
// prettier-ignore
const storyRows: Record<string, StoryRow[]> = {
  maya: [
    ['Come along', 'Picnic on the <b>Tempelhof field</b>', 'park', entityTypes.EVENT, { entityId: idOf('event', 'picnic') }],
    ['New here?', 'Register without losing a day', 'law', screenNames.PostPage, { entityId: idOf('post', 'registration-guide') }],
    ['Vote', 'Where does the summer party take place?', 'party', entityTypes.LIST, { entityId: idOf('list', 'summer-poll') }],
    ['Experts', 'Doctors, lawyers and people who know', 'health', 'experts', {}],
    ['Ask away', 'Somebody here has the answer', 'people', entityTypes.POST, { postType: postTypes.TIP_REQUEST }],
    ['Out & about', 'One day <b>out of town</b>', 'travel', entityTypes.LIST, { entityId: idOf('list', 'weekend') }],
    ['Jobs', 'Openings from people you know', 'work', 'PostsLobby', { postType: postTypes.JOB }],
    ['Together', 'Start a group of your own', 'children', entityTypes.GROUP, {}],
  ],
  efrat: [
    ['חדשים כאן?', 'איך שוכרים דירה בלי היסטוריית אשראי', 'home', screenNames.PostPage, { entityId: idOf('post', 'ny-guide') }],
    ['השבוע', 'ערב <b>שירה בציבור</b>', 'people', entityTypes.EVENT, { entityId: idOf('event', 'ny-singing') }],
    ['מצביעים', 'איפה חוגגים את ערב החג?', 'party', entityTypes.LIST, { entityId: idOf('list', 'ny-holiday') }],
  ],
  camille: [
    ['Ce week-end', 'Brunch des nouveaux arrivants', 'meal', entityTypes.EVENT, { entityId: idOf('event', 'ldn-brunch') }],
    ['Une question ?', 'Quelqu’un ici a la réponse', 'people', entityTypes.POST, { postType: postTypes.TIP_REQUEST }],
  ],
};

/** Those that a press leads to an editor. */
const isCreation = (screenName: string, params: Record<string, unknown>) =>
  !params.entityId && [entityTypes.POST, entityTypes.GROUP].some(type => type === screenName);

export const createStories = (): Map<string, Story> => {
  const stories = Object.entries(storyRows).flatMap(([member, own]) =>
    own.map(([preText, text, scene, screenName, screenParams], index): Story => ({
      ...getHomeOf(member),
      id: idOf('story', text),
      preText,
      text,
      media: getPicture(scene, 6, 'tall'),
      rank: own.length - index,
      active: true,
      actionType: isCreation(screenName, screenParams) ? storyActions.CREATE : storyActions.NAVIGATE,
      screenName,
      screenParams,
    })),
  );
  return new Map(stories.map(story => [story.id, story]));
};

/** Rows of chosen things: over a board, or between the posts of a feed. */
export type Carousel = {
  id: string;
  name: string;
  use: string;
  entities: Reference[];
  /** What the carousel has in common, for its heading and the link to all of it. */
  about: { postType?: string; postSubType?: string; tags?: string; theme?: string; itemsToShow?: number };
  nationalityGroupId: string;
};

type CarouselRow = [name: string, use: string, kind: EntityType, names: string, about?: Carousel['about']];

const { POST, GROUP, EVENT, PAGE, LIST } = entityTypes;
const { OFFERING } = postSubTypes;
const {
  SUGGESTED_GROUPS,
  SUGGESTED_EVENTS,
  SUGGESTED_PAGES,
  SUGGESTED_LISTS,
  SUGGESTED_POSTS,
  SUGGESTED_MIXED,
  SUGGESTED_THEMES,
} = suggestedItemTypes;

/** By a member whose compatriots see them. A mixed carousel tells the kind with each name. */
// prettier-ignore
const carouselRows: Record<string, CarouselRow[]> = {
  maya: [
    ['Jobs we can vouch for', 'jobsBoard', POST, 'frontend,cook,data,nurse'],
    ['Deals of the week', 'dealsBoard', POST, 'breakfast-deal,book-deal,wine-deal,drawing-deal,shelf-deal'],
    ['Do not miss', 'eventsBoard', EVENT, 'picnic,concert,drawing'],
    ['Groups for you', SUGGESTED_GROUPS, GROUP, 'runners,language,tech,singers'],
    ['Places for rent', SUGGESTED_POSTS, POST, 'sublet,august-sublet', { postType: postTypes.REAL_ESTATE, postSubType: OFFERING, tags: realEstateTypes.SUBLET }],
    ['Events nearby', SUGGESTED_EVENTS, EVENT, 'wine,story,tax,picnic'],
    ['The week’s best', SUGGESTED_MIXED, POST, 'registration-guide,list:weekend,event:concert,page:books,group:drawing,neighbors'],
    ['Places to know', SUGGESTED_PAGES, PAGE, 'books,olive,grove,workshop'],
    ['Around your papers', SUGGESTED_THEMES, POST, '', { theme: 'legal', itemsToShow: 8 }],
    ['Lists by your neighbors', SUGGESTED_LISTS, LIST, 'breakfast,playgrounds,weekend,books'],
    ['Guides worth your time', SUGGESTED_POSTS, POST, 'tax-guide,doctor-guide,winter-guide,hebrew-guide', { postType: postTypes.GUIDE }],
    ['What your neighbors answered', SUGGESTED_POSTS, POST, 'word-liora,word-noam,word-yael,home-answer,home-katya', { postType: postTypes.ACTIVATION }],
  ],
  efrat: [
    ['קבוצות בשבילכם', SUGGESTED_GROUPS, GROUP, 'ny-singers,ny-parents,ny-food'],
    ['אירועים קרובים', SUGGESTED_EVENTS, EVENT, 'ny-singing,ny-brunch'],
    ['מקומות שכדאי להכיר', SUGGESTED_PAGES, PAGE, 'ny-grill,ny-law'],
  ],
  camille: [
    ['Des groupes pour vous', SUGGESTED_GROUPS, GROUP, 'ldn-parents,ldn-books'],
    ['Bonnes adresses', SUGGESTED_PAGES, PAGE, 'ldn-bakery,ldn-cellar'],
  ],
};

const referTo = (kind: string) => (entry: string) => {
  const [name = '', own = kind] = entry.split(':').reverse();
  return { entityType: own, entityId: idOf(own, name) };
};

export const carousels: Carousel[] = Object.entries(carouselRows).flatMap(([member, own]) =>
  own.map(([name, use, kind, names, about = {}]) => ({
    id: idOf('carousel', name),
    name,
    use,
    entities: names.split(',').filter(Boolean).map(referTo(kind)),
    about,
    nationalityGroupId: getHomeOf(member).nationalityGroupId,
  })),
);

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

const sections = {
  maya: [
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
  ],
  efrat: [
    solution('צעדים ראשונים', {
      solutionType: solutionTypes.SECTION,
      layout: solutionSectionLayoutTypes.BOXES,
      solutionChildren: [
        tag('ניירת', 'legal', 'gavel', '#6ae29c'),
        tag('דירה', 'apartments', 'home', '#fc7ea4'),
        tag('בריאות', 'health', 'user-md', '#65cafc'),
      ],
    }),
  ],
};

/** By a member whose compatriots see them. */
export const solutionSections = Object.entries(sections).flatMap(([member, own]) =>
  own.map(section => ({ ...section, nationalityGroupId: getHomeOf(member).nationalityGroupId })),
);

export const regions = ['Central Europe', 'North America', 'Middle East'].map(name => ({
  id: idOf('region', name),
  name,
}));
