import { asPlainWords } from '@/components/kit/texts/textSegments';
import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import type { UserRecord } from '@/core/records/member';
import type { NotificationRecord } from '@/core/records/notification';
import { isolateName } from '@/core/text/direction';
import { noHTMLtags } from '@/core/text/markup';
import { getFirstName } from '@/core/text/names';
import { postTypes } from '@/core/vocabulary/content';
import { destinationPartitionLevel } from '@/core/vocabulary/members';
import {
  notificationPostsEventActions as postActions,
  notificationsEventTypes as types,
  notificationsUsersEventActions as userActions,
} from '@/core/vocabulary/notifications';
import type { Texts } from '@/i18n/useTexts';
import { MINIMUM_DEAL_VIEWS } from '@/shell/navigation/appConstants';

const root = 'communication_center.notifications';

/** "tipRequest" itself is told like any other post. */
const isAboutQuestions = (eventAction = '') => eventAction.includes('_tipRequest');

/** These come in the language in which they were written. */
export const isInServersWords = ({ eventType }: NotificationRecord) =>
  eventType === types.BROADCAST || eventType === types.ALERT;

const withoutFirstBreak = (text?: string) => text?.replace('\n', '');

/** What members call themselves or their things, in one piece within a sentence that runs the other way. */
const quoteIn =
  ({ t }: Texts) =>
  (name?: string) =>
    name && isolateName(asPlainWords(name), t('common.buttons.close'));

/** Who has acted: the first one by name. */
function nameActors({ eventAction, actors = [], payload = {} }: NotificationRecord, texts: Texts) {
  const { actorsCount = 0, activitiesCount = 0 } = payload;
  const others = Math.max(actorsCount - 1, 0);
  const name = quoteIn(texts)(actors[0]?.name);
  if (isAboutQuestions(eventAction)) {
    const chosenBy = eventAction === 'by_friends_tipRequest' ? actorsCount : activitiesCount;
    const values = { name, actorsCount: others, activitiesCount };
    return texts.p(chosenBy, `${root}.aggregated_posts.${eventAction}`, values);
  }
  const byDefault = [{ scope: `${root}.actors.default` }];
  return texts.t(`${root}.actors.${others}`, { defaults: byDefault, name, count: others });
}

const LONGEST_DESCRIPTION = 100;

/** An announcement in the server's own words, cut between two characters. */
export function getBroadcastText(title = '', markup = '') {
  const description = noHTMLtags(markup).trim();
  const isLong = description.length > LONGEST_DESCRIPTION;
  const shown = isLong ? `${Array.from(description).slice(0, LONGEST_DESCRIPTION).join('')} ...` : description;
  return `<b>${title}</b>\n${shown}`;
}

/** "realEstate" reads "real estate". */
const nameType = (type = '') => type.replace(/(?=[A-Z])/g, ' ').toLowerCase();

/** What has happened. It goes on where the names of the actors end. */
function tellEvent(
  { eventType = '', eventAction = '', payload = {} }: NotificationRecord,
  user: UserRecord,
  texts: Texts,
) {
  const { entitySubType = '', entityType, activitiesCount = 0, title = '', text = '', description } = payload;
  const level = user.community?.destinationPartitionLevel ?? destinationPartitionLevel.NEIGHBOURHOOD;
  const scope = `${root}.${eventType === types.NEIGHBORHOODS ? `${eventType}.${level}` : eventType}`;
  const isWelcome = eventType === types.LIKES && entitySubType === postTypes.INTRODUCTION;
  const action = isWelcome ? 'welcomed' : eventAction;
  const quote = quoteIn(texts);

  if (action === userActions.COMPLETE_YOUR_PROFILE) {
    return texts.t(`${scope}.${action}.header`, { firstName: quote(getFirstName(user.name)) });
  }
  if (eventType === types.BROADCAST) return getBroadcastText(title, description);
  if (action === postActions.INACTIVE) {
    return texts.p(activitiesCount, `${scope}.${action}`, { postType: nameType(entitySubType) });
  }
  if (eventType === types.ALERT) return `<b>${title}</b>\n${text}`;

  const values = {
    entityName: quote(parseNamePlaceholder({ name: withoutFirstBreak(payload.entityName) ?? '' }, user)),
    entityType,
    prefix: withoutFirstBreak(payload.prefix),
    activitiesCount,
    defaultValue: '',
  };
  const count = action === postActions.POST_REACHED_VIEWS ? MINIMUM_DEAL_VIEWS : activitiesCount;
  const ofSubType = entitySubType && texts.p(count, `${scope}.${entitySubType}`, values);
  return ofSubType || texts.p(count, `${scope}.${action}`, values);
}

/** The paragraph of a notification, with inline tags. */
export function describeNotification(notification: NotificationRecord, user: UserRecord, texts: Texts) {
  const { eventAction, actorless, payload = {} } = notification;
  const { activitiesCount = 0, title } = payload;
  const actors = !actorless && nameActors(notification, texts);
  const activities =
    actorless &&
    eventAction === postActions.INACTIVE &&
    texts.p(activitiesCount, `${root}.activities`, { title: quoteIn(texts)(title), count: activitiesCount });
  const event = !isAboutQuestions(eventAction) && tellEvent(notification, user, texts);
  return [actors, activities, event].filter(Boolean).join('');
}
