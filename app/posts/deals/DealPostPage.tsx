import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { MapImage } from '@/components/kit/pictures/MapImage';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import type { PostRecord } from '@/core/records/post';
import { commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { screenNames } from '@/core/vocabulary/routes';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { DealContacts } from './DealContacts';
import { describeDeal } from './describeDeal';
import { PostContent } from '../content/PostContent';
import { PostFooter } from '../footer/PostFooter';

type Props = { data: PostRecord; originType?: string };

/** A deal at the top of its page, with all that one needs to use it. */
export function DealPostPage({ data: deal, originType }: Props) {
  const member = useAppSelector(selectMember);
  const { title, location } = deal.payload ?? {};

  const tell = useEffectEvent(() => {
    const { dealId, dealName, dealCategories, communityId, nationalityGroupId, ...of } = describeDeal(deal, member);
    analytics.viewEvents
      .screenView({
        screenName: screenNames.PostPage,
        origin: navigationService.getPrevScreenName(),
        extraData: {
          'Post Type': deal.payload?.postType,
          'Community Id': communityId,
          'Nationality Group Id': nationalityGroupId,
          'Deal Id': dealId,
          Title: dealName,
          Tags: dealCategories,
          'Page Name': of.pageName,
          'Page Id': of.pageId,
          'Redeem Type': of.redeemType,
        },
      })
      .dispatch();
  });
  useEffect(() => tell(), []);

  return (
    <View style={styles.page} testID="postPageBody">
      <PostContent isPostPage isAlternatePostView post={deal} originType={originType} />
      <HeaderRoundButton
        name="back-arrow"
        onPress={() => navigationService.goBack()}
        style={styles.back}
        testID="postBackBtn"
      />
      {deal.mapUrl && (
        <MapImage
          mapUrl={deal.mapUrl}
          location={location ?? undefined}
          title={title ?? undefined}
          style={styles.map}
          imageStyle={styles.mapImage}
        />
      )}
      <DealContacts deal={deal} />
      {!deal.scheduledDate && (
        <PostFooter post={deal} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: vardumColors.white, ...commonStyles.smallShadow },
  back: { position: 'absolute', top: uiConstants.HEADER_BUTTONS_TOP, left: 15 },
  map: { margin: 15 },
  mapImage: { borderRadius: 15 },
});
