import type { AddressRecord } from '@/core/records/common';
import type { PageRecord } from '@/core/records/community';
import { prefixWebsite } from '@/core/text/urls';
import type { ClickToType } from '@/core/vocabulary/analytics';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { call } from '@/shell/session/linkUtils';
import { getStore } from '@/store/publishedStore';
import { analytics } from '@/telemetry/analytics';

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

type Click = {
  type: ClickToType;
  /** A page, or a deal of one. */
  entityId: string;
  entityType: string;
  entityName?: string;
  originType: string;
  affiliation?: boolean;
};

/** Tells of a press on one of these, before it acts. */
export function tellContactClick({ affiliation = false, ...click }: Click) {
  const { community, nationalityGroup } = getStore().getState().auth.user ?? {};
  analytics.actionEvents
    .clickTo({
      ...click,
      affiliation,
      screenName: navigationService.getCurrentRouteName(),
      communityId: community?.id,
      communityName: community?.name,
      nationalityGroupId: nationalityGroup?.id,
      nationalityName: nationalityGroup?.name,
    })
    .dispatch();
}
