import { StyleSheet, View } from 'react-native';

import { DetailLine } from '@/components/shared/entity/compact/DetailLine';
import type { PostRecord } from '@/core/records/post';
import { removeAddressSuffix } from '@/core/text/addresses';
import { prefixWebsite } from '@/core/text/urls';
import { clickToTypes, originTypes, type ClickToType } from '@/core/vocabulary/analytics';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { call } from '@/shell/session/linkUtils';
import { useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { dealRedeemDefinitions } from './dealDefinitions';

/** Where a deal is redeemed, and how one reaches whoever offers it. */
export function DealContacts({ deal }: { deal: PostRecord }) {
  const texts = useTexts();
  const { community, nationalityGroup } = useAppSelector(selectMember) ?? {};
  const { title, location, page, templateData = {} } = deal.payload ?? {};
  const { redeemType, phones, website, offer } = templateData;
  const redeem = dealRedeemDefinitions({}, texts).find(({ type }) => type === redeemType);
  const phone = phones?.[0]?.number;

  const tell = (type: ClickToType) =>
    analytics.actionEvents
      .clickTo({
        type,
        screenName: navigationService.getCurrentRouteName(),
        entityId: deal.id,
        entityType: entityTypes.POST,
        entityName: title ?? undefined,
        originType: originTypes.POST_PAGE,
        affiliation: page?.affiliation ?? false,
        communityId: community?.id,
        communityName: community?.name,
        nationalityGroupId: nationalityGroup?.id,
        nationalityName: nationalityGroup?.name,
      })
      .dispatch();
  const openMap = () => {
    tell(clickToTypes.NAVIGATE);
    navigationService.navigateToMap({ location, title: page?.name });
  };
  const callPage = () => {
    tell(clickToTypes.CALL);
    if (phone) void call(phone);
  };
  const openWebsite = () => {
    tell(clickToTypes.WEBSITE);
    navigationService.navigate(screenNames.WebView, {
      url: prefixWebsite(offer?.directLink || website),
      affiliation: page?.affiliation,
      pageId: page?.id,
      pageName: page?.name,
    });
  };

  return (
    <View style={styles.contacts}>
      {redeem?.iconName && <DetailLine iconName={redeem.iconName}>{redeem.label}</DetailLine>}
      {location?.fullAddress && (
        <DetailLine
          isVardumIcon
          iconName="location"
          iconSize={16}
          onPress={location.coordinates?.length === 2 ? openMap : undefined}>
          {removeAddressSuffix(location.fullAddress)}
        </DetailLine>
      )}
      {phone && (
        <DetailLine iconName="phone" onPress={callPage}>
          {phone}
        </DetailLine>
      )}
      {website && (
        <DetailLine iconName="link" onPress={openWebsite}>
          {website}
        </DetailLine>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ contacts: { marginTop: 10, marginHorizontal: 15 } });
