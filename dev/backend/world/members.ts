/*
 * Holds the members of every community and answers who lives where. The table is used twice: when
 * the module loads it is condensed into `everyone`, from which getHomeOf and someMembers answer by
 * name without any member record, and createMembers later turns the same rows into full records.
 * Those are created first and befriended afterwards, because a friendship is written into both
 * sides. Lookups by name know only the table: somebody who signs up later, or a change of
 * community through joinCommunity, doesn't show in them.
 */
import {
  genderType,
  referrerStatus,
  relationshipType,
  userRoleTypes,
  userTypes,
  type ReferrerStatus,
} from '@/core/vocabulary/members';

import { communities, nationalityGroups } from './communities';
import { chance, idOf, someOf } from './ids';
import { getPortrait } from './pictures';
import { getCountry, neighborhoods } from './places';
import type { Time } from './time';

/**
 * A record that is changed in place: makeFriends fills its sets and joinCommunity rewrites its
 * home. People in friends, requests, blocked and referred are held by member id, not by the short
 * name of the tables.
 */
export type Member = {
  id: string;
  email: string;
  password?: string;
  firstName: string;
  lastName: string;
  /** Address of the portrait. */
  picture: string | null;
  themeColor: string;
  userType: number;
  roles: string[];
  /** Still on the way through sign-up. */
  isNew: boolean;
  isEmailVerified: boolean;
  createdAt: string;
  settings: Record<string, unknown>;
  gender: number;
  birthday: string | null;
  relationship: number;
  numOfKids: number | null;
  bio: string;
  work: { title?: string | null; place?: string | null };
  originCountry: string;
  originCity: string | null;
  destinationCountry: string;
  destinationCity: string | null;
  arrivedDate: string | null;
  /**
   * Null until the member belongs to a community; joinCommunity sets it together with communityId,
   * so that the two agree.
   */
  nationalityGroupId: string | null;
  communityId: string | null;
  neighborhoodId: string | null;
  /**
   * Mutual: befriend enters each of the two in the other's set. Code that adds or removes a friend
   * on one side alone would break this.
   */
  friends: Set<string>;
  /** Who has asked for this member's friendship and waits. */
  requests: Set<string>;
  /** Whom this member has blocked in the chat. */
  blocked: Set<string>;
  /** Who has come by this member's invitation, and whether that has been paid for. */
  referred: Map<string, ReferrerStatus>;
  instagramToken: string | null;
};

const notifications = ['likes', 'comments', 'friendRequests', 'ongoingUpdates', 'messages', 'groups', 'lists'];
/**
 * Turns a list of names into switches that are all on: ['likes', 'groups'] becomes { likes: true,
 * groups: true }. A name missing from the list gets no key at all, rather than false.
 */
const allOn = (names: string[]) => Object.fromEntries(names.map(name => [name, true]));

/**
 * Builds a new object in each call, nested parts included, so that members created with the
 * default settings don't share their switches. Only the language varies; the rows use it for
 * members who read Hebrew, French or Arabic.
 */
const createSettings = (language = 'en') => ({
  language,
  enableSound: true,
  showAge: true,
  showRelationship: true,
  showGender: true,
  showIntroPost: true,
  notifications: allOn([...notifications, 'tipRequests', 'inactivePosts', 'reviews']),
  emailNotifications: allOn(['friendRequests', 'unreadMessages', 'inactivePosts']),
  privacy: { friendRequests: ['all'], chatRequests: ['all'] },
});

/**
 * chance picks from these by member id, so a member keeps the same color in every run. Adding or
 * removing one changes the length and with it the pick of many members. The index runs from 0 to 6
 * for seven colors, so the fallback in createMember is there for the type checker.
 */
const themeColors = ['fc7ea4', '92a6fc', '6ae29c', 'ffb866', '73e6e6', 'e986fc', '65cafc'];

/** A member of whom only the given fields are known yet, as after a sign-up. */
export const createMember = (fields: Partial<Member> & Pick<Member, 'id' | 'email'>): Member => ({
  firstName: '',
  lastName: '',
  picture: null,
  themeColor: themeColors[chance(fields.id, themeColors.length)] ?? '65cafc',
  userType: userTypes.USER,
  roles: [],
  isNew: false,
  isEmailVerified: false,
  createdAt: new Date().toISOString(),
  settings: createSettings(),
  gender: genderType.UNKNOWN,
  birthday: null,
  relationship: relationshipType.UNKNOWN,
  numOfKids: null,
  bio: '',
  work: {},
  originCountry: 'il',
  originCity: null,
  destinationCountry: 'de',
  destinationCity: null,
  arrivedDate: null,
  nationalityGroupId: null,
  communityId: null,
  neighborhoodId: null,
  friends: new Set(),
  requests: new Set(),
  blocked: new Set(),
  referred: new Map(),
  instagramToken: null,
  ...fields,
});

/**
 * The full name is split at spaces and the work at a comma with a space, so both need that form.
 * Years may be fractions: 0.3 is 2628 hours. The community isn't part of the row but the key under
 * which it stands, and `more` can replace any computed field.
 */
type Row = [
  name: string,
  fullName: string,
  gender: 'f' | 'm' | 'o',
  born: number,
  hood: string,
  from: string,
  yearsHere: number,
  work: string,
  more?: Partial<Member>,
];

/** By their community. A member's name in these tables is also the name in `example.com` addresses. */
// prettier-ignore
const rows: Record<string, Row[]> = {
  'Israelis in Berlin': [
    ['maya', 'Maya Levi', 'f', 1991, 'Kreuzberg', 'Haifa', 2, 'Illustrator, Studio Levi', { bio: 'Draws, bikes, looks for the best sabich in town. Ask me about art classes for kids: studio-levi.example', relationship: 1 }],
    ['yonatan', 'Yonatan Ben-David', 'm', 1988, 'Neukölln', 'Tel Aviv', 5, 'Product designer, Lichtung'],
    ['noa', 'Noa Friedman', 'f', 1994, 'Prenzlauer Berg', 'Jerusalem', 0.3, 'Violinist', { bio: 'New in town and happy about every coffee.' }],
    ['omer', 'Omer Katz', 'm', 1985, 'Mitte', 'Ramat Gan', 7, 'Chef, Café Shemesh', { relationship: 3, numOfKids: 2 }],
    ['tamar', 'Tamar Azoulay-Rosenberg', 'f', 1983, 'Charlottenburg', 'Netanya', 9, 'Community manager', { roles: [userRoleTypes.NATIONAL_MANAGER], relationship: 3, numOfKids: 3 }],
    ['noor', 'Noor Khoury', 'f', 1996, 'Wedding', 'Nazareth', 1, 'PhD student, Charité'],
    ['elad', 'Elad Peretz', 'm', 1979, 'Schöneberg', 'Ashdod', 11, 'Carpenter', { relationship: 4, numOfKids: 1 }],
    ['shira', 'Shira Golan', 'f', 1990, 'Friedrichshain', 'Kfar Saba', 3, 'Backend developer, Lichtung', { relationship: 0 }],
    ['gal', 'Gal Shalev', 'o', 1998, 'Neukölln', 'Tel Aviv', 1.5, 'Dancer', { instagramToken: 'gallery-gal' }],
    ['itai', 'Itai Mizrahi', 'm', 1992, 'Kreuzberg', 'Holon', 4, 'Physiotherapist'],
    ['rotem', 'Rotem Avraham', 'f', 1987, 'Prenzlauer Berg', 'Rehovot', 6, 'Nursery teacher, Kita Parpar', { roles: [userRoleTypes.REGIONAL_MANAGER], numOfKids: 2, relationship: 3 }],
    ['noam', 'נועם שלו', 'm', 1995, 'Mitte', 'חיפה', 0.8, 'סטודנט לאדריכלות', { settings: createSettings('he') }],
    ['yael', 'Yael Stern', 'f', 1976, 'Charlottenburg', 'Haifa', 14, 'Family doctor', { numOfKids: 2 }],
    ['alexandra', 'Alexandra-Victoria Shapiro-Goldenberg', 'f', 1989, 'Schöneberg', "Be'er Sheva", 2.5, 'Translator for literature, theatre and subtitles'],
    ['dor', 'Dor Amar', 'm', 1997, 'Friedrichshain', 'Eilat', 0.1, 'Looking for a job', { picture: null }],
    ['dana', 'Dana Weiss', 'f', 1984, 'Mitte', 'Herzliya', 8, 'Vardum', { userType: userTypes.SUPER_ADMIN }],
    ['lior', 'Lior Hadad', 'm', 1991, 'Wedding', 'Afula', 3, 'Sound engineer'],
    ['michal', 'Michal Barak', 'f', 1993, 'Kreuzberg', 'Modiin', 1, 'Yoga teacher'],
    ['avi', 'Avi Dahan', 'm', 1971, 'Charlottenburg', 'Ashkelon', 14, 'Printer', { relationship: 3, numOfKids: 3, settings: createSettings('he') }],
    ['hadas', 'Hadas Ron', 'f', 1986, 'Friedrichshain', 'Lotan', 0.3, 'Clockmaker'],
    ['beni', 'Beni Ohana', 'm', 1990, 'Friedrichshain', "Be'er Sheva", 2, 'Salesman, Dachstrom'],
    ['liora', 'Liora Sasportas', 'f', 1978, 'Wedding', 'Acre', 12, 'Lighting designer'],
    ['katya', 'Katya Reznik', 'f', 1988, 'Mitte', 'Ashdod', 4, 'Data analyst'],
    ['yotam', 'Yotam Harel', 'm', 1981, 'Neukölln', 'Haifa', 6, 'Urban planner', { relationship: 3, numOfKids: 1 }],
    ['kinneret', 'כנרת אשכנזי', 'f', 1992, 'Wedding', 'טבריה', 1, 'אדריכלית נוף', { settings: createSettings('he') }],
    ['tsion', 'Tsion Tadese', 'm', 1984, 'Schöneberg', 'Dimona', 5, 'Bus driver', { relationship: 3, numOfKids: 2 }],
    ['merav', 'Merav Sela', 'f', 1995, 'Prenzlauer Berg', 'Ra’anana', 2, 'Animator'],
    ['oren', 'Oren Biton', 'm', 1983, 'Mitte', 'Netivot', 3, 'Pastry chef'],
    ['tali', 'Tali Kaplan', 'f', 1980, 'Kreuzberg', 'Givatayim', 8, 'Psychologist', { numOfKids: 1 }],
    ['yoel', 'Yoel Zilber', 'm', 1968, 'Charlottenburg', 'Jerusalem', 20, 'Cellist'],
    ['sivan', 'Sivan Malka', 'f', 1999, 'Neukölln', 'Kiryat Gat', 0.2, 'Student'],
    ['nadav', 'Nadav Regev', 'm', 1993, 'Friedrichshain', 'Yokneam', 1.2, 'Game designer'],
    ['ilana', 'Ilana Fridlyand', 'f', 1962, 'Wedding', 'Karmiel', 16, 'Pharmacist'],
    ['eden', 'Eden Mor', 'o', 1997, 'Kreuzberg', 'Tel Aviv', 0.6, 'Photographer'],
  ],
  'Israelis in Munich': [
    ['ran', 'Ran Zohar', 'm', 1982, 'Schwabing', 'Haifa', 6, 'Engineer'],
    ['hila', 'Hila Navon', 'f', 1990, 'Haidhausen', 'Petah Tikva', 2, 'Architect'],
    ['eyal', 'Eyal Sasson', 'm', 1986, 'Schwabing', 'Tiberias', 4, 'Baker'],
  ],
  'Israelis in New York': [
    ['adi', 'Adi Rosen', 'f', 1988, 'Brooklyn Heights', 'Tel Aviv', 5, 'Lawyer', { settings: createSettings('he') }],
    ['efrat', 'אפרת מזרחי', 'f', 1990, 'Upper West Side', 'חולון', 4, 'מורה למתמטיקה', { settings: createSettings('he') }],
    ['tomer', 'תומר אלוני', 'm', 1986, 'Brooklyn Heights', 'רעננה', 3, 'מפתח', { settings: createSettings('he'), relationship: 3, numOfKids: 1 }],
    ['yuval', 'יובל גרינברג', 'm', 1994, 'Astoria', 'עפולה', 1, 'תאורן', { settings: createSettings('he') }],
    ['inbar', 'ענבר שדה', 'f', 1996, 'Brooklyn Heights', 'כפר סבא', 2, 'סטודנטית לקולנוע', { settings: createSettings('he') }],
    ['nir', 'ניר חדד', 'm', 1979, 'Astoria', 'טבריה', 9, 'טבח', { settings: createSettings('he') }],
    ['keren', 'קרן טולדנו', 'f', 1964, 'Astoria', 'ירושלים', 0.1, 'מוזיקאית', { settings: createSettings('he') }],
    ['amit', 'עמית בן־ארי', 'm', 1991, 'Upper West Side', 'תל אביב', 6, 'עורך וידאו', { settings: createSettings('he') }],
    ['guy', 'Guy Lavi', 'm', 1984, 'Upper West Side', 'Jerusalem', 9, 'Editor'],
  ],
  'French in London': [
    ['camille', 'Camille Laurent', 'f', 1992, 'South Kensington', 'Lyon', 3, 'Pastry chef', { settings: createSettings('fr') }],
    ['jeanbaptiste', 'Jean-Baptiste Delacroix-Montmorency', 'm', 1980, 'South Kensington', 'Bordeaux', 8, 'Wine merchant'],
    ['ines', 'Inès Benali', 'f', 1995, 'Hackney', 'Marseille', 1, 'Journalist'],
    ['hugo', 'Hugo Moreau', 'm', 1990, 'Hackney', 'Paris', 4, 'Data scientist'],
    ['amelie', 'Amélie Roux', 'f', 1997, 'Hackney', 'Nantes', 0.5, 'Illustrator'],
    ['karim', 'Karim Haddad', 'm', 1983, 'South Kensington', 'Toulouse', 7, 'Optician', { numOfKids: 2 }],
  ],
  'French in Tel Aviv': [
    ['sarah', 'Sarah Benhamou', 'f', 1986, 'Old North', 'Paris', 6, 'Estate agent'],
    ['david', 'David Lellouche', 'm', 1993, 'Florentin', 'Nice', 2, 'Barista'],
  ],
  'Indians in London': [
    ['priya', 'Priya Nair', 'f', 1989, 'Southall', 'Kochi', 5, 'Anaesthetist'],
    ['arjun', 'Arjun Mehta', 'm', 1991, 'Southall', 'Pune', 3, 'Chartered accountant'],
  ],
  'Indians in Berlin': [
    ['kavya', 'Kavya Iyer', 'f', 1994, 'Friedrichshain', 'Bengaluru', 2, 'Machine learning engineer'],
    ['rohan', 'Rohan Deshpande', 'm', 1987, 'Mitte', 'Mumbai', 4, 'Solutions architect'],
  ],
  'Latinos in Berlin': [
    ['rafael', 'Rafael Souza', 'm', 1990, 'Neukölln', 'Recife', 3, 'Percussionist'],
    ['beatriz', 'Beatriz Oliveira', 'f', 1993, 'Kreuzberg', 'São Paulo', 1, 'UX researcher'],
    ['lucia', 'Lucía Fernández', 'f', 1985, 'Schöneberg', 'Buenos Aires', 7, 'Psychologist', { originCountry: 'ar' }],
  ],
  'Arabs in Berlin': [
    ['layla', 'ليلى حداد', 'f', 1992, 'Neukölln', 'دمشق', 6, 'مصممة أزياء', { settings: createSettings('ar') }],
    ['omar', 'Omar Nasser', 'm', 1988, 'Wedding', 'Beirut', 5, 'Pharmacist', { originCountry: 'lb' }],
    ['rami', 'رامي خليل', 'm', 1995, 'Neukölln', 'حلب', 3, 'موسيقي', { settings: createSettings('ar') }],
    ['hanan', 'حنان المصري', 'f', 1981, 'Neukölln', 'القاهرة', 8, 'معلمة', { originCountry: 'eg', settings: createSettings('ar') }],
  ],
};

const genders = { f: genderType.FEMALE, m: genderType.MALE, o: genderType.OTHER };

/**
 * Computes every field that the table can supply and leaves the rest to createMember. Friends and
 * requests stay empty here, since the others may not exist yet.
 */
function createFromRow(communityName: string, row: Row, { ago }: Time): Member {
  const [name, fullName, gender, born, hood, from, years, work, more] = row;
  const community = communities.find(each => each.name === communityName);
  // An unknown community leaves the id undefined, no group matches, and the check below stops with
  // the community's name. The same error appears when the community exists but its nationality
  // group doesn't.
  const group = nationalityGroups.find(({ id }) => id === community?.nationalityGroupId);
  if (!community || !group) throw new Error(`no community ${communityName}`);
  // The first word is the first name and all others form the last name, so a double first name
  // needs a hyphen: 'Alexandra-Victoria Shapiro-Goldenberg' splits after Victoria. A single word
  // leaves the last name empty.
  const [firstName = '', ...lastNames] = fullName.split(' ');
  // 'Illustrator, Studio Levi' gives title and place; 'Violinist' leaves the place undefined. A
  // third part after another comma would be lost.
  const [title, place] = work.split(', ');
  // Membership is capped at three years while arrival isn't: with 7 years here, createdAt lies
  // 26280 hours back and arrivedDate 61320. The birthday takes a month from 01 to 09 and a day
  // from 10 to 19, so the padding fits and the date exists in every month. The origin is the first
  // of the group's countries unless the row names another, as for Beirut. A neighborhood that
  // isn't found becomes null without an error. `more` comes last, which is how dor loses his
  // portrait.
  return createMember({
    id: idOf('member', name),
    email: `${name}@example.com`,
    password: 'welcome1',
    firstName,
    lastName: lastNames.join(' '),
    picture: getPortrait(name),
    isEmailVerified: true,
    createdAt: ago(Math.min(years, 3) * 365 * 24),
    gender: genders[gender],
    birthday: `${born}-0${1 + chance(name, 9)}-1${chance(fullName, 10)}`,
    bio: '',
    work: { title, place },
    originCountry: group.origins[0] ?? '',
    originCity: from,
    destinationCountry: group.destination,
    destinationCity: community.city,
    arrivedDate: ago(years * 365 * 24),
    nationalityGroupId: group.id,
    communityId: community.id,
    neighborhoodId: neighborhoods.find(each => each.name === hood)?.id ?? null,
    ...more,
  });
}

/**
 * Order matters here: someOf ranks by position within the community and not by name. A row added
 * at the end leaves the ranks of the others as they are, though it may push somebody out of a
 * draw, while a row inserted in the middle shifts everybody after it and changes likers, voters
 * and friends. A community that isn't found is skipped here, but createFromRow throws for it.
 */
const everyone = Object.entries(rows).flatMap(([communityName, members]) => {
  const community = communities.find(each => each.name === communityName);
  return community ? members.map(([name, , gender]) => ({ name, gender, community })) : [];
});

/** The community of a member, as a home for what the member creates. */
export function getHomeOf(name: string) {
  // The first match counts, so names must be unique across all communities and not just within
  // one; memberId, which is derived from the name alone, needs the same.
  const community = everyone.find(member => member.name === name)?.community;
  // A misspelled author, owner or creator in the other tables stops the build here instead of
  // leaving a record without a home.
  if (!community) throw new Error(`no member ${name}`);
  // Just the two ids, so that callers can spread the result straight into a new record.
  return { nationalityGroupId: community.nationalityGroupId, communityId: community.id };
}

/** Names of some members of a community, always the same ones for an occasion. */
export const someMembers = (occasion: string, count: number, communityId = getHomeOf('maya').communityId) =>
  someOf(
    occasion,
    everyone.filter(({ community }) => community.id === communityId),
    count,
  ).map(({ name }) => name);

/**
 * Gives the letter of the table, 'f', 'm' or 'o', and undefined for a name that isn't in it;
 * unlike getHomeOf it doesn't throw.
 */
export const getGenderByName = (name: string) => everyone.find(member => member.name === name)?.gender;

/**
 * Doesn't check the name: an unknown one yields a well-formed id that no member has. It must use
 * the same kind, 'member', as createFromRow, or nobody would be found.
 */
export const memberId = (name: string) => idOf('member', name);

/** The demo member's circle; the others are friends by chance. */
const maya = {
  friends: ['yonatan', 'noa', 'omer', 'shira', 'itai', 'rotem', 'tamar', 'alexandra', 'ran', 'gal', 'yael', 'noor'],
  requestsFrom: ['lior', 'michal', 'noam'],
  requestsTo: ['elad'],
  referred: {
    [referrerStatus.ELIGIBLE]: ['yonatan', 'noa', 'shira', 'itai', 'dor'],
    [referrerStatus.NOT_ELIGIBLE]: ['ran'],
    [referrerStatus.REDEEMED]: ['noor', 'gal'],
    [referrerStatus.REDEEM_IN_PROGRESS]: [],
  },
};

/**
 * Changes the members in place and expects the map to hold everyone already. It must run after all
 * rows have become records, because a missing member is silently skipped and the friendship would
 * then stand on one side only.
 */
function makeFriends(members: Map<string, Member>) {
  // Adding to a set twice has no effect, so it does no harm if two members draw each other.
  const befriend = (one: string, other: string) => {
    members.get(memberId(one))?.friends.add(memberId(other));
    members.get(memberId(other))?.friends.add(memberId(one));
  };
  maya.friends.forEach(friend => befriend('maya', friend));
  // A request is stored with the one who receives it: lior, michal and noam go into maya's set,
  // whereas her own request to elad goes into his.
  for (const name of maya.requestsFrom) members.get(memberId('maya'))?.requests.add(memberId(name));
  for (const name of maya.requestsTo) members.get(memberId(name))?.requests.add(memberId('maya'));
  // Goes through every status of the vocabulary, so each one needs a list in `maya.referred`, if
  // only an empty one; a missing list can't be iterated. A name in two lists would keep the status
  // that comes later.
  for (const status of Object.values(referrerStatus)) {
    for (const name of maya.referred[status]) members.get(memberId('maya'))?.referred.set(memberId(name), status);
  }
  for (const { name, community } of everyone) {
    // Maya is left out both as the one who draws and, in the filter below, as a friend who is
    // drawn, so that her circle stays exactly the twelve names given above.
    if (name === 'maya') continue;
    // Four are drawn from the member's own community, then the member and maya are dropped, so the
    // draw may bring fewer than four. The total can still be higher, because others draw this
    // member as well. In a community of two the draw takes both, and one friend remains.
    someMembers(`${name}'s friends`, 4, community.id)
      .filter(friend => friend !== 'maya' && friend !== name)
      .forEach(friend => befriend(name, friend));
  }
}

/**
 * Returns new records in each call, with dates counted from the given Time; the ids stay the same,
 * as they depend on names alone.
 */
export function createMembers(time: Time): Map<string, Member> {
  const members = Object.entries(rows).flatMap(([community, each]) =>
    each.map(row => createFromRow(community, row, time)),
  );
  const byId = new Map(members.map(member => [member.id, member]));
  // Runs on the finished map, since befriend looks up both sides by id. The map and the list hold
  // the same objects, so the changes show in what is returned.
  makeFriends(byId);
  return byId;
}

/** A member joins the community of the chosen city and takes over its nationality group. */
export function joinCommunity(member: Member, communityId: string) {
  const community = communities.find(({ id }) => id === communityId);
  // An unknown community changes nothing and raises no error, so a caller who has to know must
  // check the member's communityId afterwards.
  if (!community) return;
  const group = nationalityGroups.find(({ id }) => id === community.nationalityGroupId);
  // Writes into the existing record, so every map that holds it sees the change. A city already
  // chosen is kept and only a missing one is filled in from the community: null becomes the
  // community's city, 'Haifa' stays 'Haifa'. The country follows the nationality group whenever
  // that is found. Neighborhood, friends and requests are left as they were.
  Object.assign(member, {
    communityId,
    nationalityGroupId: community.nationalityGroupId,
    destinationCity: member.destinationCity ?? community.city,
    destinationCountry: group ? getCountry(group.destination).alpha2 : member.destinationCountry,
  });
}
