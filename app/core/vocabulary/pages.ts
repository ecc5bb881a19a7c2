import type { ValueOf } from './tables';

export const pageRoleTypes = {
  EXPERT: 'expert',
} as const;
export type PageRoleType = ValueOf<typeof pageRoleTypes>;

export const reviewContextTypes = {
  LIST: 'list',
  POST: 'post',
  PAGE: 'page',
} as const;
export type ReviewContextType = ValueOf<typeof reviewContextTypes>;

export const pageServiceTypes = {
  TRANSFER_WISE: 'transferWise',
  REMITLY: 'remitly',
} as const;
