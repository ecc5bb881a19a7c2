import type { ValueOf } from './tables';

export const dealRedeemTypes = {
  STORE: 'store',
  ONLINE: 'online',
  ONLINE_AND_STORE: 'onlineAndStore',
} as const;
export type DealRedeemType = ValueOf<typeof dealRedeemTypes>;

export const dealOfferTypes = {
  IN_PERCENTAGE: 'inPercentage',
  IN_UNITS: 'inUnits',
  FIXED_PRICE: 'fixedPrice',
  FREE: 'free',
} as const;
export type DealOfferType = ValueOf<typeof dealOfferTypes>;

export const dealDurationTypes = {
  ONE_MONTH: 'one_month',
  TWO_MONTHS: 'two_months',
  CUSTOM: 'custom',
} as const;
export type DealDurationType = ValueOf<typeof dealDurationTypes>;

/** The community's setting of who sees deals. */
export const dealsVisibleToType = {
  NONE: 'none',
  EXPERTS_AND_ADMINS: 'expertsAndAdmins',
  ADMINS: 'admins',
  ALL: 'all',
} as const;
export type DealsVisibleTo = ValueOf<typeof dealsVisibleToType>;
