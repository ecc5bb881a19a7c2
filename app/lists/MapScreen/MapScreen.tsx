import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { AwesomeIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { AddressRecord, Coordinates } from '@/core/records/common';
import { commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { DeviceMap, MapMarker } from '@/platform/map/map';
import type { MapHandle } from '@/platform/map/types';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { LocationCache } from '@/shell/session/LocationCache';
import { PermissionsHelper } from '@/shell/session/PermissionsHelper';

import { openExternalMap } from '../map/mapLinks';
import { getPinHeight, MapPin } from '../map/MapPin';
import { MyLocationButton } from '../map/MyLocationButton';

/** One place on a map, with the way into the phone's own map app. */
export function MapScreen({ route }: ScreenProps<'MapScreen'>) {
  const location = route.params?.location;
  const coordinates = useNeededParam(location?.coordinates?.length === 2 ? location.coordinates : undefined, route);
  return coordinates ? <PlaceMap coordinates={coordinates} fullAddress={location?.fullAddress} /> : null;
}

type Props = Pick<AddressRecord, 'fullAddress'> & { coordinates: Coordinates };

const { location: locationPermission } = PermissionsHelper.types;

function PlaceMap({ coordinates: [longitude, latitude], fullAddress }: Props) {
  const { t } = useTexts();
  const isOnShow = useIsOnShow();
  const map = useRef<MapHandle>(null);
  const [isPermitted, setIsPermitted] = useState(false);
  useEffect(() => void PermissionsHelper.isPermitted(locationPermission).then(setIsPermitted), []);

  const showPosition = async () => {
    const explanation = t('list.map.user_location_error');
    const isAllowed =
      isPermitted || (await PermissionsHelper.requestPermissionConditionally(locationPermission, { explanation }));
    if (!isAllowed) return;
    setIsPermitted(true);
    // Where the phone doesn't find itself, the map stays.
    await LocationCache.getCurrentPosition().then(
      ({ coords }) => map.current?.moveToPoint(coords),
      () => {},
    );
  };

  const openText = t('map.external_map_button');
  return (
    <View style={styles.screen}>
      <DeviceMap
        ref={map}
        initialRegion={{ longitude, latitude, longitudeDelta: 0.004, latitudeDelta: 0.002 }}
        showsPosition={isPermitted && isOnShow}
        style={styles.map}
        testID="placeMap">
        <MapMarker point={{ longitude, latitude }} below={BELOW_TIP}>
          <PlacePin />
        </MapMarker>
      </DeviceMap>
      <View style={styles.buttons}>
        <Touchable
          onPress={() => openExternalMap({ latitude, longitude, fullAddress, zoomLevel: 20 })}
          style={styles.open}
          testID="externalMapButton">
          <TurningRow text={openText} style={styles.openRow}>
            <AwesomeIcon name="external-link" weight="solid" size={16} color={vardumColors.b30} />
            <Text bold size={16} color={vardumColors.b30}>
              {openText}
            </Text>
          </TurningRow>
        </Touchable>
        <MyLocationButton onPress={() => void showPosition()} />
      </View>
    </View>
  );
}

const HALO = 66;
const OUTER = 29;
const INNER = 24;
/** Of the halo, in whose middle the pin stands. */
const BELOW_TIP = (HALO - getPinHeight(OUTER)) / 2;

const PlacePin = () => (
  <View style={styles.halo}>
    <MapPin size={OUTER} color={vardumColors.white}>
      <View style={styles.inner}>
        <MapPin size={INNER} color={vardumColors.pinkishRed}>
          <View style={styles.dot} />
        </MapPin>
      </View>
    </MapPin>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  map: { flex: 1 },
  buttons: {
    position: 'absolute',
    left: 15,
    right: 15,
    bottom: 15 + uiConstants.FOOTER_MARGIN_BOTTOM,
    zIndex: 1,
    flexDirection: 'row',
    gap: 15,
  },
  open: {
    flex: 1,
    justifyContent: 'center',
    height: 55,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  openRow: { gap: 10, justifyContent: 'center' },
  halo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: HALO,
    height: HALO,
    borderRadius: HALO,
    backgroundColor: vardumColors.pinkishRed20,
  },
  inner: { top: 2 },
  dot: { width: 6, height: 6, borderRadius: 6, backgroundColor: vardumColors.white },
});
