import type { MemberRecord, ReferralProgram } from '@/core/records/member';
import { referrerStatus, type ReferrerStatus } from '@/core/vocabulary/members';

/** Fewer friends who have joined earn nothing yet. */
export const LEAST_REFERRALS = 5;

/** Those who run a community may earn more than the program allows others. */
const INSIDERS_ALLOWANCE = 1000;

type Earnings = {
  /** Whom the member has brought, as far as they are loaded. */
  referrers: readonly MemberRecord[];
  /** How many have been paid for, as the server counts. */
  totalRedeemed?: number;
  isInsider: boolean;
  program: ReferralProgram & { referredUsersCount?: number };
};

export const getReferrers = (referrers: readonly MemberRecord[], ...statuses: ReferrerStatus[]) =>
  referrers.filter(({ contextData }) => statuses.some(status => status === contextData?.refStatus));

const hasReachedMaximum = ({ isInsider, totalRedeemed = 0, program: { maxUsers = 0 } }: Earnings) =>
  !isInsider && totalRedeemed >= maxUsers;

/** What the member can ask for now, in the community's currency. */
export function getRedeemSum(earnings: Earnings) {
  const { referrers, isInsider, program } = earnings;
  const { active, referredUsersCount, maxUsers = 0, sumPerUser = 0 } = program;
  if (hasReachedMaximum(earnings) || !(active || referredUsersCount)) return 0;
  const redeemed = getReferrers(referrers, referrerStatus.REDEEMED).length;
  const allowed = Math.max(0, (isInsider ? INSIDERS_ALLOWANCE : maxUsers) - redeemed);
  return Math.min(getReferrers(referrers, referrerStatus.ELIGIBLE).length, allowed) * sumPerUser;
}

/** Whether the member can ask for money, and the name of the text that tells why not. */
export function getRedeemStatus(earnings: Earnings) {
  const eligible = getReferrers(earnings.referrers, referrerStatus.ELIGIBLE).length;
  const isInProgress = getReferrers(earnings.referrers, referrerStatus.REDEEM_IN_PROGRESS).length > 0;
  return { isRedeemable: !isInProgress && eligible >= LEAST_REFERRALS, message: explain() };

  function explain() {
    if (isInProgress && eligible > 0) return 'processing';
    if (hasReachedMaximum(earnings)) return 'max_users';
    return eligible > 0 && eligible < LEAST_REFERRALS ? 'min_users' : undefined;
  }
}
