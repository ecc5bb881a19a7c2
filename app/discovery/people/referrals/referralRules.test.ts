import type { ReferrerStatus } from '@/core/vocabulary/members';

import { getRedeemStatus, getRedeemSum } from './referralRules';

/** So many friends in each state. */
const bring = (counts: Partial<Record<ReferrerStatus, number>>) =>
  Object.entries(counts).flatMap(([refStatus, count]) =>
    Array.from({ length: count }, (_, index) => ({
      id: `${refStatus}${index}`,
      name: 'Dana',
      contextData: { refStatus },
    })),
  );

const program = { active: true, maxUsers: 10, sumPerUser: 5 };
const member = { program, isInsider: false, totalRedeemed: 0 };

test.each([
  ['too few', member, { eligble: 4 }, 20, false, 'min_users'],
  ['enough', member, { eligble: 5 }, 25, true, undefined],
  ['more than is left', { ...member, totalRedeemed: 8 }, { eligble: 5, redeemed: 8 }, 10, true, undefined],
  ['the maximum', { ...member, totalRedeemed: 10 }, { eligble: 5 }, 0, true, 'max_users'],
  ['an insider beyond it', { ...member, isInsider: true, totalRedeemed: 10 }, { eligble: 20 }, 100, true, undefined],
  ['some on their way', member, { eligble: 6, redeem_in_progress: 1 }, 30, false, 'processing'],
  ['all on their way', member, { redeem_in_progress: 5 }, 0, false, undefined],
  ['nobody who counts', member, { not_eligble: 7 }, 0, false, undefined],
  ['an ended program', { ...member, program: { ...program, active: false } }, { eligble: 5 }, 0, true, undefined],
  [
    'an ended program that has brought friends',
    { ...member, program: { ...program, active: false, referredUsersCount: 5 } },
    { eligble: 5 },
    25,
    true,
    undefined,
  ],
])('what %s earns', (_name, standing, counts, sum, isRedeemable, message) => {
  const earnings = { ...standing, referrers: bring(counts) };
  expect(getRedeemSum(earnings)).toBe(sum);
  expect(getRedeemStatus(earnings)).toEqual({ isRedeemable, message });
});
