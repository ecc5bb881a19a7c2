import type { World } from '../world';
import { createNotification, type Notification } from '../world/notifications';

type News = Pick<Notification, 'eventType' | 'eventAction'> & Partial<Pick<Notification, 'about' | 'payload'>>;

/** Notifies a member, of what another member has done or of what has come about. Nobody hears of their own doings. */
export function tell(world: World, memberId: string, news: News, actorId?: string) {
  if (memberId === actorId) return;
  world.notifications.unshift(
    createNotification({ id: world.createId(), memberId, actors: actorId ? [actorId] : [], about: null, ...news }),
  );
}
