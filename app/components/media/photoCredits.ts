import { escape } from '@/core/collections';
import { appConfig } from '@/core/config/appConfig';
import { mediaSourceTypes } from '@/core/vocabulary/media';

/** Kept with a picture that comes from a stock-photo provider. */
export type MediaExtraInfo = {
  source?: string;
  credits?: {
    photographerName: string;
    photographerLink: string;
    photoExternalUrl?: string;
    originalFullUrl?: string;
    originalRawurl?: string;
  };
};

const PROVIDER = { name: 'Unsplash', address: 'https://unsplash.com' };

/** The provider asks for its referrals to be marked. */
const linkTo = (address: string, name: string) =>
  `<a href="${escape(`${address}?utm_source=${appConfig.providers.unsplash.app_name}&utm_medium=referral`)}">${escape(name)}</a>`;

/** The links of "Photo by ... on ..."; nothing for a member's own picture. */
export function getCreditsData({ extraInfo }: { extraInfo: MediaExtraInfo }) {
  const { source, credits } = extraInfo;
  if (source !== mediaSourceTypes.UNSPLASH || !credits) return undefined;
  return {
    userNameLink: linkTo(credits.photographerLink, credits.photographerName),
    sourceNameLink: linkTo(PROVIDER.address, PROVIDER.name),
  };
}
