import { activationSubTypes, activationTypes } from '@/core/vocabulary/activations';

import { idOf } from './ids';
import { getHomeOf } from './members';
import { getPicture, type Scene } from './pictures';

export type Activation = {
  id: string;
  activationType: string;
  activationSubType?: string;
  editorFeatures: string[];
  isNational: boolean;
  fields: Record<string, unknown>;
  profileAppearanceRank: number;
  nationalityGroupId: string;
};

type Row = [
  name: string,
  type: keyof typeof activationTypes,
  subType: keyof typeof activationSubTypes | null,
  scene: Scene,
  header: string,
  body: string,
  cta: string,
  listName?: string,
];

/** Prompts in feeds and on profiles, which members answer with a post. By a member whose compatriots see them. */
// prettier-ignore
const rows: Record<string, Row[]> = {
  maya: [
    ['sublet', 'ACTION', 'REAL_ESTATE_OFFERING_SUBLET', 'home', 'Away this summer?', 'Somebody from home would love your flat', 'Offer a sublet'],
    ['home', 'QUESTION', null, 'travel', 'What do you miss most from home?', 'A smell, a street, somebody’s voice', 'Tell your community'],
    ['breakfast', 'LIST', 'LIST_ITEM', 'meal', 'Breakfast like at home', 'Where do you go?', 'Add your place', 'breakfast'],
    ['word', 'QUESTION', null, 'books', 'Which word did you learn first?', '', 'Write it down'],
    ['hiring', 'ACTION', 'JOB_OFFERING', 'work', 'Does your company hire?', 'One of us may be the one', 'Post a job'],
    ['friends', 'ACTION', 'INVITE_FRIENDS', 'people', 'Who is still missing here?', 'Friends make a city', 'Invite a friend'],
  ],
  efrat: [
    ['ny-miss', 'QUESTION', null, 'travel', 'מה הכי חסר לכם מהבית?', 'ריח, רחוב, קול של מישהו', 'ספרו לקהילה'],
    ['ny-bagels', 'LIST', 'LIST_ITEM', 'coffee', 'הבייגלים ששווים את התור', '', 'הוסיפו את שלכם', 'ny-bagels'],
  ],
  camille: [['ldn-miss', 'QUESTION', null, 'wine', 'Qu’est-ce qui vous manque le plus ?', 'Une odeur, une rue, une voix', 'Racontez']],
};

export const activations: Activation[] = Object.entries(rows).flatMap(([member, own]) =>
  own.map(([name, type, subType, scene, header, body, cta, listName], index) => ({
    id: idOf('activation', name),
    activationType: activationTypes[type],
    activationSubType: subType ? activationSubTypes[subType] : undefined,
    editorFeatures: type === 'LIST' ? ['text'] : ['text', 'images'],
    isNational: type === 'QUESTION',
    fields: {
      header,
      body,
      cta,
      resultHeader: type === 'QUESTION' ? header : undefined,
      listId: listName && idOf('list', listName),
      media: getPicture(scene, 5),
    },
    profileAppearanceRank: own.length - index,
    nationalityGroupId: getHomeOf(member).nationalityGroupId,
  })),
);
