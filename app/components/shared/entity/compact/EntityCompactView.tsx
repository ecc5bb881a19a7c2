import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { getCommunityCurrencyCode } from '@/core/communityFeatures';
import type { UserRecord } from '@/core/records/member';
import { commonStyles, vardumColors } from '@/core/tokens';
import { componentNameMapEntityType, componentNamesForAnalytics, originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { constructDenormalizedData, denormalize } from '@/store/normalisation/denormalize';

import { CompactDetails } from './CompactDetails';
import { CompactHeader } from './CompactHeader';
import { CompactText } from './CompactText';
import type { CompactEntity, HoodContext } from './types';
import { WideImage } from './WideImage';
import { EntityAction } from '../action/EntityAction';
import { PostSaveAction } from '../action/PostSaveAction';
import type { EntityContext } from '../action/types';
import { PostFooter } from '../PostFooter';
import { EntityRecommendedBy, type Recommendation } from '../rows/EntityRecommendedBy';
import { parseNamePlaceholder } from '../texts/parseNamePlaceholder';

type Props = {
  /** An element of a list: an id, a reference, or a record as it came. */
  data: unknown;
  entityType: string;
  postType?: string;
  /** Where it was recommended. */
  context?: (Recommendation & EntityContext) | null;
  /** In the list. */
  index?: number;
  originType?: string;
  testIdPrefix?: string;
  /** Who and when in one line, in place of what kind of thing it is. */
  isWithActorBar?: boolean;
  /** A Hebrew or Arabic title turns its row. */
  alignLocale?: boolean;
  isThemePage?: boolean;
  shouldShowInYourHood?: boolean;
  hoodContext?: HoodContext;
  style?: StyleProp<ViewStyle>;
};

/** A post, group, event, page or list as one of many. */
export function EntityCompactView({ data, ...props }: Props) {
  const parts = useAppSelector(state => denormalize({ dataProp: data, state }), shallowEqual);
  const entity = constructDenormalizedData<CompactEntity>({ ...parts, entityType: undefined });
  // Deleted meanwhile, here or elsewhere.
  return entity.id ? <Card {...props} entity={entity} /> : null;
}

type InHood = { inHood?: CompactEntity['inHood']; user?: Pick<UserRecord, 'journey'> | null };

/** Whether some of it lies in the member's own neighbourhood. */
EntityCompactView.isInUserHood = ({ inHood, user }: InHood): boolean =>
  inHood?.some(
    ({ neighborhoodId, numOfItems }) => neighborhoodId === user?.journey?.neighborhood?.id && numOfItems !== 0,
  ) ?? false;

function Card({
  entity,
  entityType,
  postType,
  context,
  index,
  originType,
  testIdPrefix = 'entityCompactView_',
  isWithActorBar = false,
  alignLocale = false,
  isThemePage,
  shouldShowInYourHood = false,
  hoodContext,
  style,
}: Omit<Props, 'data'> & { entity: CompactEntity }) {
  const user = useUser();
  const { id, name, payload, media, inHood, hosts } = entity;
  const isPost = entityType === entityTypes.POST;
  const isList = entityType === entityTypes.LIST;
  const isGuide = isPost && postType === postTypes.GUIDE;
  const contentType = (isPost && postType) || entityType;
  const actor = entityType === entityTypes.EVENT ? hosts?.[0] : entity.actor;
  const isActive = !isPost || payload?.active !== false;
  const ownName = isList ? parseNamePlaceholder({ ...entity, name: name ?? '' }, user) : name;
  const title = payload ? payload.title : ownName;
  const isInUserHood = EntityCompactView.isInUserHood({ inHood, user });
  const hood = { isShown: shouldShowInYourHood, isInUserHood, hoodContext };

  const open = () =>
    navigationService.navigateToEntity({
      entityType,
      contentType: postType,
      params: { entityId: id, groupType: entity.groupType },
    });

  return (
    <Touchable
      accessible={false} // what the card holds is reached one by one
      role="group"
      aria-label={title ?? undefined}
      activeOpacity={1}
      onPress={isActive ? open : undefined}
      testID={`${testIdPrefix}${name ?? id}`}
      style={[
        commonStyles.shadow,
        styles.card,
        index === 0 && styles.first,
        originType === originTypes.POST_RESULT && styles.result,
        style,
      ]}>
      {(isList || isGuide || entityType === entityTypes.EVENT) && (
        <WideImage media={isGuide ? payload?.mediaGallery?.[0] : media} entityType={entityType} postType={postType} />
      )}
      <View style={styles.content}>
        <CompactHeader
          {...{ entity, entityType, contentType, title, actor, user, originType, testIdPrefix }}
          {...{ isWithActorBar, alignLocale, hood }}
          hasPicture={!isList && !isGuide && entityType !== entityTypes.EVENT}
          open={isActive ? open : undefined}
        />
        <CompactDetails {...{ entity, entityType, title, user }} hood={isWithActorBar ? hood : undefined} />
        {context?.entity ? (
          <>
            <DashedBorder />
            <EntityRecommendedBy data={context} />
          </>
        ) : (
          <CompactText
            entity={entity}
            contentType={contentType}
            currencyCode={getCommunityCurrencyCode(user)}
            onPress={open}
          />
        )}
      </View>
      {isActive && (
        <EntityAction
          isSharedPostEntity={!isPost}
          data={entity}
          actor={actor}
          context={context}
          contentType={contentType}
          entityType={entityType}
          originType={originType}
          componentName={componentNamesForAnalytics.FEED_ITEM}
          isThemePage={isThemePage}
          isInUserHood={isInUserHood}
        />
      )}
      {isPost && <PostFooter post={entity} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />}
      {(isList || isGuide) && (
        <PostSaveAction
          data={{ ...entity, entityType }}
          originType={originType}
          componentName={componentNameMapEntityType[entityType]}
          style={styles.save}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 5, marginHorizontal: 15, marginBottom: 10, borderRadius: 15 },
  first: { marginTop: 15 },
  result: { ...commonStyles.newSmallShadow, borderRadius: 10, backgroundColor: vardumColors.white },
  content: { gap: 10, paddingHorizontal: 15, paddingTop: 15, paddingBottom: 10 },
  save: { position: 'absolute', top: 10, right: 10 },
});
