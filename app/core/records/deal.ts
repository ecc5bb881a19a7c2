/** What a deal offers and how one gets it. */
export type DealData = {
  /** A value of `redeemTypes`. */
  redeemType?: string;
  offer?: { type?: string; value?: number | string; couponCode?: string; directLink?: string };
  /** Of a fixed-price offer the old price; also that of a home or a used thing. */
  price?: number | string | null;
  website?: string;
  phones?: { number?: string }[];
  startTime?: string;
  endTime?: string;
  daysLeft?: number;
  isVardumExclusive?: boolean;
};
