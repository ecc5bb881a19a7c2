import type { UserRecord } from '@/core/records/member';
import { appendQueryParam } from '@/core/values';
import { webOriginTypes, webRoutes } from '@/core/vocabulary/links';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { getVardumWebLink } from '@/shell/session/linkUtils';

type Member = Pick<UserRecord, 'id' | 'name' | 'nationalityGroup'>;

/** The page learns who is asking. */
export function openHelpCenter({ id, name, nationalityGroup }: Member) {
  const asking = { origin: webOriginTypes.APP, userId: id, name, nationalityGroupId: nationalityGroup?.id };
  const url = Object.entries(asking).reduce(
    (address, [key, value]) => appendQueryParam(address, key, value && encodeURIComponent(value)),
    getVardumWebLink({ urlSlug: webRoutes.FAQ }),
  );
  navigationService.navigate(screenNames.WebView, { url });
}
