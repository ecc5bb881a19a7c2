type Referral = { entityId: string; active?: boolean; sumPerUser?: number };

/** Adds to an invitation's link who has sent it, and when, and what it earns. */
export const enrichUrl = (link: string, { entityId, active, sumPerUser }: Referral) =>
  `${link}?rid=${entityId}&refData=${btoa(JSON.stringify({ a: active, d: Date.now(), s: sumPerUser }))}`;
