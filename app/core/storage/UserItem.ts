import type { UserRecord, UserSettings } from '@/core/records/member';

import { StorageItem } from './StorageItem';

/** `visitedGroups`: where the owner or moderator has seen the guide to highlighting posts. */
export type StoredUser = UserRecord & { visitedGroups?: Record<string, true> };

/** The signed-in member. Whoever finds a value here takes the member for signed in, so it is whole or absent. */
export class UserItem extends StorageItem<StoredUser> {
  update(changes: Partial<StoredUser>) {
    return this.changeInBackground(member => member && { ...member, ...changes });
  }

  updateSettings(changes: UserSettings) {
    return this.change(member => member && { ...member, settings: { ...member.settings, ...changes } });
  }

  markGroupAsVisitedFirstTime({ groupId }: { groupId: string }) {
    return this.change(
      member => member && { ...member, visitedGroups: { ...member.visitedGroups, [groupId]: true as const } },
    );
  }

  protected parse(text: string | null) {
    const member = super.parse(text);
    return member?.id && member.token ? member : null;
  }
}
