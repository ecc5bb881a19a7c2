import type { UserPresetRecord } from '@/core/records/member';

/** An alert that isn't saved yet has no id. */
export type AlertDraft = Omit<UserPresetRecord, 'id'> & { id?: string };

export type AlertPageParams = {
  userPreset: AlertDraft;
  /** Of the board. */
  themeColor?: string;
  onCreate?: () => void;
  /** Receives what the alert is about now. */
  onEdit?: (changed: Pick<UserPresetRecord, 'filters'>) => void;
};
