import type { AddressRecord } from '@/core/records/common';
import type { PageRecord } from '@/core/records/community';
import { prefixWebsite } from '@/core/text/urls';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { call } from '@/shell/session/linkUtils';

type Phones = PageRecord['phones'];
type Address = AddressRecord | null;

/** A business may have several; the first is the one to call. */
export const getPhone = (phones: Phones) => phones?.[0]?.number;

/** Whether an address can be found on a map. */
export const isOnMap = (address?: Address) => Boolean(address?.fullAddress) && address?.coordinates?.length === 2;

type Website = { website?: string | null; affiliation?: boolean; pageId?: string; pageName?: string };

export const navigateToWebsite =
  ({ website, ...page }: Website) =>
  () =>
    navigationService.navigate(screenNames.WebView, { url: prefixWebsite(website), ...page });

export const navigateToMap =
  ({ address, name }: { address?: Address; name?: string }) =>
  () => {
    if (isOnMap(address)) navigationService.navigateToMap({ location: address, title: name });
  };

export const callPhone = (phones: Phones) => () => {
  const number = getPhone(phones);
  if (number) void call(number);
};
