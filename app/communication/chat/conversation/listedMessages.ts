import type { GroupStyle } from './message/Message';
import type { ShownMessage } from './messageRun';

/** What the list of a conversation draws one below the other: its messages, and before each day a line with its name. */
export type Row =
  | { id: string; date: Date; message?: undefined }
  | { id: string; message: ShownMessage; groupStyles: readonly GroupStyle[] };

const hasContent = ({ html, text, attachments }: ShownMessage) => Boolean(html || text || attachments?.length);

// The same lists for all, so that a message is drawn anew only when it has changed.
const places: Record<GroupStyle, readonly GroupStyle[]> = {
  single: ['single'],
  top: ['top'],
  middle: ['middle'],
  bottom: ['bottom'],
};

const findPlace = (followsOwn: boolean, isFollowedByOwn: boolean): GroupStyle => {
  if (followsOwn) return isFollowedByOwn ? 'middle' : 'bottom';
  return isFollowedByOwn ? 'top' : 'single';
};

/** A member doesn't see what they have removed for themselves. */
export function listMessages(messages: readonly ShownMessage[], memberId = ''): Row[] {
  const shown = messages.filter(message => hasContent(message) && !message.hideForUsers?.includes(memberId));
  const days = shown.map(({ created_at }) => new Date(created_at).setHours(0, 0, 0, 0));
  const isOneRun = (index: number) =>
    days[index] === days[index + 1] && shown[index]?.user?.id === shown[index + 1]?.user?.id;

  return shown.flatMap((message, index): Row[] => {
    const groupStyles = places[findPlace(isOneRun(index - 1), isOneRun(index))];
    const row = { id: message.id, message, groupStyles };
    const day = days[index] ?? 0;
    return day === days[index - 1] ? [row] : [{ id: `day ${day}`, date: message.created_at }, row];
  });
}
