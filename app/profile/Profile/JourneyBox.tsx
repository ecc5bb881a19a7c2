import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { AvatarsList } from '@/components/shared/AvatarsList';
import { getTranslatedName } from '@/core/countries/countries';
import images from '@/core/images';
import type { MemberRecord, ProfileRecord } from '@/core/records/member';
import { isRTL } from '@/core/text/direction';
import { getUserCurrentlyLiveIn } from '@/core/text/homePlace';
import { numberWithCommas } from '@/core/text/numbers';
import { commonStyles, vardumColors } from '@/core/tokens';
import { locationTypes } from '@/core/vocabulary/members';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Around = ProfileRecord['aroundOrigin'];

type Props = Pick<ProfileRecord, 'aroundOrigin' | 'aroundCurrent' | 'aroundCommunity'> & {
  user: MemberRecord;
  isViewingOwnProfile: boolean;
  navigateToEditProfile: (focusField: string) => void;
};

const isAnybodyIn = (around: Around) => Boolean(around?.data?.length);

/** Where a member comes from and lives now, who else does, and the ways to them. */
export function JourneyBox({ user, isViewingOwnProfile, navigateToEditProfile, ...around }: Props) {
  const { t, locale } = useTexts();
  const ownUser = useUser();
  const { journey = {}, community } = user;
  const { origin, originCountry, originCoordinates, currentlyLiveIn, neighborhood } = journey;
  const { aroundOrigin, aroundCurrent, aroundCommunity } = around;
  const isFromOwnCountry = ownUser?.journey?.originCountry?.countryCode === originCountry?.countryCode;
  const isOfOwnCommunity = community?.id === ownUser?.community?.id;
  const isAnybodyAround = [aroundOrigin, aroundCurrent, aroundCommunity].some(isAnybodyIn);
  /** Owners are asked for what is missing. */
  const textsFor = (place?: string | null) => `profile.view.journey.${isViewingOwnProfile && !place ? 'edit' : 'view'}`;

  const getOrigin = () => {
    const countryName = getTranslatedName({ countryCode: originCountry?.countryCode, language: locale });
    if (!isFromOwnCountry) return countryName || originCountry?.name;
    return (
      origin ||
      countryName ||
      (!isViewingOwnProfile && getTranslatedName({ countryName: community?.originCountryName, language: locale })) ||
      t(`profile.view.journey.${isViewingOwnProfile ? 'edit' : 'view'}.from.placeholder`)
    );
  };
  const openOrigin = () => {
    const hasCountryFeatures = ownUser?.nationalityGroup?.featureFlags?.useCountryGranularityFeatures;
    if (origin && isFromOwnCountry) {
      navigationService.navigate(screenNames.EntitiesInLocation, {
        name: origin,
        type: locationTypes.ORIGIN,
        coordinates: originCoordinates,
      });
    } else if (isViewingOwnProfile) {
      navigateToEditProfile('origin');
    } else if (originCountry?.countryCode !== undefined && (hasCountryFeatures || isFromOwnCountry)) {
      const initialFilters = { contextCountryCode: [originCountry.countryCode] };
      navigationService.navigate(screenNames.PeopleTab, { initialFilters });
    }
  };

  const openDestination = () => {
    const isOwnHood = currentlyLiveIn ? isOfOwnCommunity : isViewingOwnProfile;
    if (isOwnHood && community?.destinationTagName) {
      navigationService.navigate(screenNames.MyNeighborhoodView, { neighborhood });
    } else {
      navigationService.navigate(screenNames.PeopleTab, { initialFilters: { community } });
    }
  };
  const neighbours = isOfOwnCommunity && aroundCurrent ? aroundCurrent : aroundCommunity;

  return (
    <View style={styles.box}>
      <Side
        title={t(`${textsFor(origin)}.from.title`)}
        place={getOrigin()}
        around={isFromOwnCountry && isAnybodyAround ? aroundOrigin : undefined}
        onPress={openOrigin}
        testID="journeyOriginBox"
      />
      <View style={styles.middle}>
        <Image source={images.common.dotted_border_vertical} style={styles.line} />
        <View style={styles.plane}>
          <AwesomeIcon name="plane" weight="solid" size={18} color={vardumColors.b80} />
        </View>
      </View>
      <Side
        title={t(`${textsFor(currentlyLiveIn)}.to.title`)}
        place={getUserCurrentlyLiveIn({ user, ownUser, isProfile: true })}
        around={isAnybodyAround ? neighbours : undefined}
        onPress={openDestination}
        testID="journeyDestinationBox"
      />
    </View>
  );
}

type SideProps = { title: string; place?: string | null; around: Around; onPress: () => void; testID: string };

function Side({ title, place, around, onPress, testID }: SideProps) {
  const isRightToLeft = isRTL(title);
  return (
    <Touchable activeOpacity={0.6} onPress={onPress} style={styles.side} testID={testID}>
      <Text alignLocale size={13} lineHeight={16} numberOfLines={1} color={vardumColors.b60}>
        {title}
      </Text>
      <Text
        bold
        size={16}
        lineHeight={22}
        numberOfLines={1}
        color={vardumColors.azure}
        style={isRightToLeft ? styles.right : styles.left}>
        {place}
      </Text>
      {isAnybodyIn(around) && around?.totalCount !== 0 ? (
        <View style={[turnedRow(isRightToLeft), styles.faces]}>
          <AvatarsList size="extraTiny" list={around?.data} />
          <Text size={13} lineHeight={18} color={vardumColors.b60}>
            {numberWithCommas(around?.totalCount)}
          </Text>
        </View>
      ) : (
        <View style={styles.noFaces} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    height: 90,
    margin: 15,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  side: { flex: 1, justifyContent: 'center', gap: 2, paddingHorizontal: 15 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  faces: { gap: 6 },
  noFaces: { height: 18 },
  middle: { alignItems: 'center', justifyContent: 'center', width: 20 },
  line: { position: 'absolute', top: 8, bottom: 8, width: 1, height: '82%' },
  plane: { paddingVertical: 4, backgroundColor: vardumColors.white },
});
