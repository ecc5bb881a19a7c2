import { entityTypes } from '@/core/vocabulary/content';
import {
  eventPrivacyTypes,
  rsvpStatuses,
  type EventPrivacyType,
  type RsvpStatus,
  eventHostTypes,
  type EventHostType,
} from '@/core/vocabulary/events';

import type { Reference } from './groups';
import { idOf } from './ids';
import { getHomeOf, memberId, someMembers } from './members';
import { getPicture, type Picture, type Scene } from './pictures';
import { createAddress, type Address } from './places';
import type { Time } from './time';

export type Event = {
  id: string;
  name: string;
  description: string;
  website: string;
  startTime: string;
  endTime: string | null;
  hostType: EventHostType;
  address: Address | null;
  googlePlaceId: string | null;
  privacyType: EventPrivacyType;
  tags: string[];
  media: Picture;
  host: Reference;
  creatorId: string;
  /** By member; whoever is invited and silent stands there too. */
  answers: Map<string, RsvpStatus>;
  contextCountryCode: string[];
  nationalityGroupId: string;
  communityId: string | null;
};

/** In milliseconds. Without a time of its own, an event is over when its day is. */
export const getEnd = ({ startTime, endTime }: Pick<Event, 'startTime' | 'endTime'>) =>
  endTime ? Date.parse(endTime) : new Date(startTime).setHours(23, 59, 59, 999);

export const eventId = (name: string) => idOf('event', name);

type Row = [
  name: string,
  title: string,
  host: Reference,
  hoursAhead: number,
  /** Null for an event on the web. */
  hood: string | null,
  tag: string,
  scene: Scene,
  description: string,
  going: number,
  more?: Partial<Event> & { maya?: RsvpStatus; /** Of the day; most begin in the evening. */ hour?: number },
];

const { YES, MAYBE, NO, INVITED } = rsvpStatuses;

const by = (name: string): Reference => ({ entityType: entityTypes.USER, entityId: memberId(name) });
const at = (entityType: string, name: string): Reference => ({ entityType, entityId: idOf(entityType, name) });

// prettier-ignore
const rows: Row[] = [
  ['picnic', 'Picnic on the Tempelhof field', by('tamar'), 54, 'Neukölln', 'weekend', 'park', 'Bring something to share and a blanket. <b>We are by the big tree at the east gate.</b>', 11, { maya: YES, hour: 13 }],
  ['drawing', 'Drawing the Oberbaum bridge', by('maya'), 100, 'Kreuzberg', 'art', 'art', 'Paper and pencils are there.', 6, { maya: YES, hour: 11 }],
  ['wine', 'Wine from the Galilee, a tasting', at(entityTypes.PAGE, 'grove'), 20, 'Friedrichshain', 'drinks', 'wine', 'Six wines, one cheese board.', 8, { maya: INVITED }],
  ['tax', 'Your first German tax return', at(entityTypes.GROUP, 'newcomers'), 170, null, 'tax', 'money', 'An hour online with everything you need to collect beforehand.', 13, { website: 'https://meet.example/tax', hour: 18 }],
  ['story', 'שעת סיפור בעברית', at(entityTypes.PAGE, 'parpar'), 28, 'Prenzlauer Berg', 'forChildren', 'children', 'לגילאי 3 עד 6. מביאים כרית.', 7, { hour: 16 }],
  ['birthday', 'Yonatan turns older', by('yonatan'), 250, 'Neukölln', 'entertainment', 'party', 'You know where.', 5, { privacyType: eventPrivacyTypes.PRIVATE, maya: INVITED }],
  ['concert', 'Noa plays Bach and a little klezmer', by('noa'), 76, 'Charlottenburg', 'culture', 'people', 'Forty chairs, no microphone.', 9, { maya: MAYBE }],
  ['seder', 'Community dinner', at(entityTypes.GROUP, 'kitchen'), -400, 'Mitte', 'holidays', 'meal', 'Long table, many grandmothers’ recipes.', 14, { maya: YES }],
  ['ny-singing', 'ערב שירה בציבור', by('keren'), 60, 'Astoria', 'entertainment', 'people', 'גיטרה אחת, חמישים שירים, אפס זיופים (או יותר).', 6, getHomeOf('keren')],
  ['ny-brunch', 'בראנץ׳ של שבת', by('efrat'), 110, 'Upper West Side', 'eatDrink', 'coffee', 'כל אחד מביא משהו, ונשארים עד הערב.', 5, { ...getHomeOf('efrat'), hour: 11 }],
  ['ldn-brunch', 'Brunch des nouveaux arrivants', by('camille'), 44, 'South Kensington', 'eatDrink', 'meal', 'On apporte sa bonne humeur, je m’occupe du reste.', 5, { ...getHomeOf('camille'), hour: 11 }],
  ['ar-market', 'سوق الجيران', by('hanan'), 80, 'Neukölln', 'weekend', 'shop', 'طعام وملابس وألعاب، ومكان لكل طاولة.', 4, { ...getHomeOf('hanan'), hour: 12 }],
];

type Home = Pick<Event, 'nationalityGroupId' | 'communityId'>;

export const createEvent = (fields: Partial<Event> & Home & Pick<Event, 'id' | 'host' | 'creatorId'>): Event => ({
  name: '',
  description: '',
  website: '',
  startTime: new Date().toISOString(),
  endTime: null,
  hostType: eventHostTypes.PHYSICAL,
  address: null,
  googlePlaceId: null,
  privacyType: eventPrivacyTypes.PUBLIC,
  tags: [],
  media: getPicture('party', 3),
  answers: new Map(),
  contextCountryCode: [],
  ...fields,
});

export function createEvents({ atHour }: Time, home: Home): Map<string, Event> {
  const events = rows.map(
    ([name, title, host, hours, hood, tag, scene, description, going, { maya, hour = 19, ...more } = {}]) => {
      const guests = someMembers(`${name} guests`, going + 3, more.communityId ?? undefined).filter(
        guest => guest !== 'maya',
      );
      const answers = guests.map((guest, index): [string, RsvpStatus] => [
        memberId(guest),
        index < going - 2 ? YES : ([MAYBE, NO, INVITED][index % 3] ?? YES),
      ]);
      return createEvent({
        ...home,
        id: eventId(name),
        name: title,
        description,
        startTime: atHour(hours, hour),
        endTime: atHour(hours, hour + 3),
        hostType: hood ? eventHostTypes.PHYSICAL : eventHostTypes.ONLINE,
        address: hood ? { ...createAddress(title, hood), placeName: hood } : null,
        tags: [tag],
        media: getPicture(scene, 3),
        host,
        creatorId: host.entityType === entityTypes.USER ? host.entityId : memberId('tamar'),
        answers: new Map([...answers, ...(maya === undefined ? [] : [[memberId('maya'), maya] as const])]),
        ...more,
      });
    },
  );
  return new Map(events.map(event => [event.id, event]));
}
