import { isObject } from '@/core/collections';
import type { ChatChannel, ChatMessage } from '@/platform/hostedChat/types';

export type MessageDraft = Pick<ChatMessage, 'text' | 'attachments' | 'interaction' | 'isFromContext'>;

const INPUT_ERROR = 4;

const isAlreadyThere = (error: unknown) =>
  isObject(error) && 'code' in error && error.code === INPUT_ERROR && String(error).includes('already exists');

export const createMessageId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('');

/**
 * Sends a message under an id of the app's own. An answer may be lost on the way back: the next try then finds the
 * message there, and nothing is sent twice.
 */
export async function deliver(
  channel: ChatChannel,
  { id, ...draft }: MessageDraft & { id: string },
): Promise<ChatMessage | undefined> {
  try {
    const { message } = await channel.sendMessage({ ...draft, id });
    return message;
  } catch (error) {
    if (isAlreadyThere(error)) return undefined;
    throw error;
  }
}
