/*
 * Builds the groups from a table of rows and from the shared topics, and returns them in one map
 * by group id. Both kinds pass through createGroup, which fills in defaults, and through join,
 * which turns names with roles into the members map. A group from a row lives where its owner
 * lives, whereas a topic group takes the home that the caller hands in. Ids are derived from
 * names, so highlights can point to posts, lists, events and pages without looking them up.
 */
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import {
  groupPrivacyType,
  groupRoleTypes,
  type GroupPrivacyType,
  type GroupRoleType,
  groupType,
  type GroupType,
} from '@/core/vocabulary/groups';

import { idOf } from './ids';
import { getHomeOf, memberId, someMembers } from './members';
import { getPicture, type Picture, type Scene } from './pictures';
import type { Time } from './time';
import { topics } from './topics';

/**
 * Points to a record by kind and id. Nothing here checks that the record exists, so whoever
 * follows a reference must cope with a miss.
 */
export type Reference = { entityType: string; entityId: string };

export type Group = {
  id: string;
  name: string;
  description: string;
  rules: string;
  groupType: GroupType;
  privacyType: GroupPrivacyType;
  tags: string[];
  subTags: string[];
  media: Picture;
  hideMemberList: boolean;
  headerItems: string[];
  allowedPostTypes: string[];
  contextCountryCode: string[];
  nationalityGroupId: string;
  communityId: string | null;
  /** Those who joined, asked to join or are invited, the newest last. */
  members: Map<string, { memberType: GroupRoleType; joinedAt: string }>;
  /**
   * Derived from names by the same idOf as the records; if the kind or the name differs by one
   * character, the reference leads nowhere.
   */
  highlights: Reference[];
  isFeatured: boolean;
};

const { STATUS_UPDATE, TIP_REQUEST, GUIDE, RECOMMENDATION, JOB, REAL_ESTATE, GIVE_TAKE, PROMOTION } = postTypes;

/** What members of a group may be allowed to write; the boards of an open one are those of the whole community. */
export const publicPostTypes = [STATUS_UPDATE, TIP_REQUEST, GUIDE, RECOMMENDATION, PROMOTION];
/**
 * A superset of the public types. createGroup hands it to private groups, so a type added to the
 * public list reaches both kinds.
 */
export const groupPostTypes = [...publicPostTypes, JOB, REAL_ESTATE, GIVE_TAKE];

/**
 * The same name gives the same id in every run, and two rows with one name would fall together in
 * the map.
 */
export const groupId = (name: string) => idOf('group', name);

const { OWNER, MODERATOR, MEMBER, PENDING, INVITED } = groupRoleTypes;
const { PUBLIC, PRIVATE } = groupPrivacyType;

/**
 * The owner must be a name from the member tables, because getHomeOf throws for an unknown one.
 * The extra `maya` gives her role in groups that she doesn't own, and `asking` names those who
 * wait to be let in; neither is a field of a group, so createGroups takes them out before the rest
 * is spread.
 */
type Row = [
  name: string,
  title: string,
  owner: string,
  /** How many more have joined. */
  members: number,
  tag: string,
  scene: Scene,
  description: string,
  more?: Partial<Group> & { maya?: GroupRoleType; asking?: string[] },
];

// prettier-ignore
const rows: Row[] = [
  ['drawing', 'Draw Berlin', 'maya', 9, 'art', 'art', 'We meet on Sundays, pick a corner of the city and draw it. Every level, no critique, much tea.', { rules: 'Be kind.\nAsk before you post a portrait.', headerItems: ['tipRequest', 'lists'] }],
  ['swimmers', 'Ice swimmers of the Schlachtensee', 'maya', 6, 'fitness', 'park', 'From October to April, before work. Nobody swims alone, so we know each other.', { privacyType: PRIVATE, rules: 'Nobody swims alone.\nThree minutes are enough.', asking: ['lior', 'dor', 'noa'] }],
  ['parents', 'Parents of Kreuzberg & Neukölln', 'rotem', 11, 'family', 'children', 'Kitas, playgrounds, Hebrew story hours and somebody to call at 6 am.', { maya: MEMBER, rules: 'No pictures of other people’s children.', headerItems: ['tipRequest', 'lists'] }],
  ['newcomers', 'New in Berlin', 'tamar', 14, 'newInTown', 'travel', 'Registration, bank, health insurance: the first hundred days, together.', { maya: MODERATOR, isFeatured: true, headerItems: ['tipRequest', 'guide', 'recommendation'] }],
  ['kitchen', 'המטבח של סבתא', 'omer', 8, 'eatDrink', 'meal', 'מתכונים מהבית, איפה קונים טחינה טובה, וארוחות שישי משותפות.', { maya: MEMBER }],
  ['language', 'Hebrew–German language exchange for beginners, returners and everyone in between', 'alexandra', 7, 'education', 'books', 'Half an hour in each language, then cake.'],
  ['flats', 'Flats among friends', 'elad', 10, 'apartments', 'home', 'Sublets and rooms from people we know. Closed, so that it stays that way.', { privacyType: PRIVATE, maya: PENDING }],
  ['runners', 'Canal Runners', 'itai', 6, 'fitness', 'park', 'Landwehrkanal, Tuesdays at 7. We run as fast as the slowest.', { isFeatured: true }],
  ['singers', 'Shira B’Tzibur', 'lior', 5, 'entertainment', 'people', 'Singing together once a month. Songs in Hebrew, Arabic and Ladino.', { privacyType: PRIVATE, maya: INVITED }],
  ['night', 'Night shift', 'michal', 5, 'jobs', 'health', 'For those of us who nurse, bake and drive while Berlin sleeps.', { privacyType: PRIVATE, hideMemberList: true, rules: 'What is said at night stays in the night.' }],
  ['tech', 'Tech jobs without agencies', 'shira', 12, 'jobs', 'work', 'Openings that one of us can vouch for.'],
  ['ny-singers', 'שרים בקווינס', 'keren', 5, 'entertainment', 'people', 'פעם בחודש, עם גיטרה ובלי בושה.'],
  ['ny-parents', 'הורים בברוקלין', 'tomer', 4, 'family', 'children', 'גנים, בייביסיטר ושעת סיפור בעברית.', { isFeatured: true }],
  ['ny-food', 'אוכלים ניו יורק', 'amit', 7, 'eatDrink', 'meal', 'ביקורות כנות, בייגלים ומלחמות חומוס.', { isFeatured: true }],
  ['ldn-parents', 'Parents francophones de Londres', 'karim', 3, 'family', 'children', 'Écoles, gardes, goûters du mercredi.', { isFeatured: true }],
  ['ldn-books', 'Le club de lecture du canal', 'ines', 4, 'culture', 'books', 'Un roman par mois, du fromage à chaque fois.'],
  ['ar-mothers', 'أمهات برلين', 'hanan', 3, 'family', 'children', 'أسئلة وأجوبة وقهوة كل خميس.', { isFeatured: true }],
];

/**
 * Keyed by the name in the row, not by the group's id. A group without an entry gets an empty
 * list.
 */
const highlights: Record<string, Reference[]> = {
  newcomers: [
    { entityType: entityTypes.POST, entityId: idOf('post', 'registration-guide') },
    { entityType: entityTypes.LIST, entityId: idOf('list', 'doctors') },
    { entityType: entityTypes.EVENT, entityId: idOf('event', 'picnic') },
    { entityType: entityTypes.PAGE, entityId: idOf('page', 'visa') },
  ],
  parents: [{ entityType: entityTypes.LIST, entityId: idOf('list', 'playgrounds') }],
};

type Home = Pick<Group, 'nationalityGroupId' | 'communityId'>;

/**
 * The given fields are spread last, so they win over the defaults, and an explicit undefined would
 * overwrite one too. The post types are chosen from the given privacyType before that: PRIVATE
 * gets groupPostTypes, an absent type gets the public ones, and allowedPostTypes among the fields
 * beats both. The map and the arrays written out here are new for each group, but the post type
 * lists are shared and must not be changed in place.
 */
export const createGroup = (fields: Partial<Group> & Home & Pick<Group, 'id'>): Group => ({
  name: '',
  description: '',
  rules: '',
  groupType: groupType.GROUP,
  privacyType: PUBLIC,
  tags: [],
  subTags: [],
  media: getPicture('people', 1),
  hideMemberList: false,
  headerItems: [],
  allowedPostTypes: fields.privacyType === PRIVATE ? groupPostTypes : publicPostTypes,
  contextCountryCode: [],
  members: new Map(),
  highlights: [],
  isFeatured: false,
  ...fields,
});

export function createGroups({ ago }: Time, home: Home): Map<string, Group> {
  // The order of the roles decides the dates, a day apart: index 0 joined 60 days ago, index 15
  // joined 45 days ago. A name that comes twice has one entry, with the later role and date, as
  // map keys are unique.
  const join = (roles: (readonly [name: string, role: GroupRoleType])[]): Group['members'] =>
    new Map(
      roles.map(([name, memberType], index) => [memberId(name), { memberType, joinedAt: ago(24 * (60 - index)) }]),
    );

  const groups = rows.map(
    ([name, title, owner, members, tag, scene, description, { maya, asking = [], ...more } = {}]) => {
      const own = getHomeOf(owner);
      // The owner and maya are taken out after the draw, so the number in the row is an upper
      // limit: 9 drawn with the owner among them leaves 8. Maya is left to the row, which would
      // otherwise be contradicted by chance.
      const joined = someMembers(`${name} group`, members, own.communityId).filter(
        each => each !== owner && each !== 'maya',
      );
      // Order matters within this object. `more` comes last, so a row can replace the home or the
      // media, and its privacyType reaches createGroup in time to choose the post types. Among the
      // members, those who ask come after those who joined, so somebody drawn by chance and also
      // listed in `asking` ends up PENDING.
      return createGroup({
        ...own,
        id: groupId(name),
        name: title,
        description,
        tags: [tag],
        media: getPicture(scene, 1),
        members: join([
          [owner, OWNER],
          ...joined.map(each => [each, MEMBER] as const),
          ...asking.map(each => [each, PENDING] as const),
          ...(maya ? [['maya', maya] as const] : []),
        ]),
        highlights: highlights[name] ?? [],
        ...more,
      });
    },
  );
  // The type is set after the topic's own fields and so can't be replaced by them. The 8 members
  // are drawn from maya's community, the default of someMembers, whatever home was handed in.
  const topicGroups = topics.map(topic =>
    createGroup({
      ...home,
      ...topic,
      groupType: groupType.TOPIC,
      members: join(someMembers(topic.name, 8).map(each => [each, MEMBER] as const)),
    }),
  );
  return new Map([...groups, ...topicGroups].map(group => [group.id, group]));
}
