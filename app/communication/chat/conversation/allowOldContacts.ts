import { omit } from '@/core/collections';
import { chat } from '@/core/storage/storedItems';
import { apiCommand } from '@/store/requests/apiCommand';
import type { AppThunk } from '@/store/thunk';

/** Earlier versions kept here whom the member had allowed to write: the word, a separator and the id. */
const MARK = 'hideBlockMessage';

/** Tells the server of them once. The drafts that lie beside them stay. */
export const allowOldContacts = (): AppThunk<Promise<void>> => async dispatch => {
  const stored = (await chat.get().catch(() => null)) ?? {};
  const marks = Object.keys(stored).filter(key => key.startsWith(MARK));
  if (!marks.length) return;
  for (const mark of marks) {
    const chatParticipantId = mark.slice(MARK.length + 1);
    dispatch(apiCommand('users.chatAllowUser', { chatParticipantId })).catch(() => {});
  }
  await chat.change(kept => omit(kept, marks));
};
