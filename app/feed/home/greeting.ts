import { orderBy } from '@/core/collections';
import { getGreetingTime } from '@/core/dates/deviceTime';
import type { GreetingRecord, UserRecord } from '@/core/records/member';
import { isolateName } from '@/core/text/direction';
import { getFirstName } from '@/core/text/names';
import type { Texts } from '@/i18n/useTexts';

/** The community's own words of the moment; those for the member's country come before those for all. */
function findOwnGreeting({
  community,
  journey,
}: Pick<UserRecord, 'community' | 'journey'>): GreetingRecord | undefined {
  const now = Date.now();
  const origin = journey?.originCountry?.countryCode;
  const isMeant = ({ startTime = '', endTime = '', contextCountryCode }: GreetingRecord) =>
    Date.parse(startTime) <= now &&
    Date.parse(endTime) >= now &&
    (!contextCountryCode?.length || (origin !== undefined && contextCountryCode.includes(origin)));
  const greetings = community?.customAppFace?.greetings?.filter(isMeant);
  return orderBy(greetings, ({ contextCountryCode }) => contextCountryCode?.length ?? 0, 'desc')[0];
}

/** The two lines with which the home tab welcomes the member. */
export function getGreeting(user: UserRecord, { t }: Pick<Texts, 't'>): [string, string] {
  const firstName = getFirstName(user.name);
  const own = findOwnGreeting(user);
  const say = (line: string) => line.replace('{name}', () => isolateName(firstName, line));
  return [
    own?.line1 ? say(own.line1) : t('home.user_greeting', { name: isolateName(firstName, t('home.user_greeting')) }),
    own?.line2 ? say(own.line2) : t(`home.${getGreetingTime()}`),
  ];
}
