import {
  callPhone,
  navigateToMap,
  navigateToWebsite,
  tellContactClick,
} from '@/components/shared/entity/pages/contactActions';
import { Details } from '@/components/shared/entity/pages/details/Details';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { clickToTypes, originTypes, type ClickToType } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import { dealRedeemDefinitions } from './dealDefinitions';

/** Where a deal is redeemed, and how one reaches whoever offers it. */
export function DealContacts({ deal }: { deal: PostRecord }) {
  const texts = useTexts();
  const { title, location, pageId, page, templateData = {} } = deal.payload ?? {};
  const { redeemType, phones, website, offer } = templateData;
  const { name: pageName, affiliation = false } = page ?? {};

  const telling = (type: ClickToType, act: () => void) => () => {
    tellContactClick({
      type,
      entityId: deal.id,
      entityType: entityTypes.POST,
      entityName: title ?? undefined,
      originType: originTypes.POST_PAGE,
      affiliation,
    });
    act();
  };

  return (
    <Details
      redeemTypeDefinition={dealRedeemDefinitions({}, texts).find(({ type }) => type === redeemType)}
      address={location}
      openingHours={page?.openingHours}
      phones={phones}
      website={website}
      iconColor={vardumColors.lightIndigo}
      withDashedBorder={false}
      onNavigate={telling(clickToTypes.NAVIGATE, navigateToMap({ address: location, name: pageName }))}
      onCall={telling(clickToTypes.CALL, callPhone(phones))}
      onNavigateToWebsite={telling(
        clickToTypes.WEBSITE,
        navigateToWebsite({ website: offer?.directLink || website, affiliation, pageId, pageName }),
      )}
    />
  );
}
