import type { ChatChannel, ChatEvent } from '@/platform/hostedChat/types';

/**
 * The service may have told of things that nobody heard: the line was lost, or the member is connected anew and what was
 * known of conversations belongs to the former connection.
 */
export const isBackOnline = ({ type, online }: ChatEvent, channel?: ChatChannel) =>
  type === 'connection.recovered' ||
  (type === 'connection.changed' && online === true && channel?.disconnected === true);
