import {
  memo,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type Ref,
  type RefObject,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppHeight } from '@/components/kit/hooks/useAppHeight';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { Text } from '@/components/kit/texts/Text';
import { hasNotch, isIOS } from '@/core/device';
import type { Coordinates } from '@/core/records/common';
import type { ListItemRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { DeviceMap, MapMarker } from '@/platform/map/map';
import type { MapHandle, MapRegion } from '@/platform/map/types';
import { LocationCache } from '@/shell/session/LocationCache';
import { ErrorModal } from '@/store/ErrorModal';

import { ListMapSlides, SLIDE_HEIGHT, SLIDE_MARGIN } from './ListMapSlides';
import { MapPin } from './MapPin';
import { MyLocationButton } from './MyLocationButton';
import { getMapLocationFromEntities, isCoordinatesInMapRegion } from './regions';

export const FOLDED_HEIGHT = 280;

export type LocatedItem = ListItemRecord & { location: { coordinates: Coordinates } };

/** Places at longitude or latitude 0 aren't known. */
export const isLocated = (item: ListItemRecord): item is LocatedItem =>
  item.location?.coordinates?.length === 2 && item.location.coordinates.every(Boolean);

export type ListMapHandle = { setMapToInitialPosition: () => void };

type Props = {
  ref?: Ref<ListMapHandle>;
  items: readonly ListItemRecord[];
  /** Those of them that have a place: one at least. */
  itemsWithLocation: readonly LocatedItem[];
  isExpanded: boolean;
  onExpandMap: () => void;
};

const GLIDE = 600;

/** The places of a list's items. A press opens the map over the screen, with a card for each item below it. */
export function ListMap({ ref, items, itemsWithLocation, isExpanded, onExpandMap }: Props) {
  const { t } = useTexts();
  const appHeight = useAppHeight();
  const isOnShow = useIsOnShow();
  const map = useRef<MapHandle>(null);
  const firstIndex = itemsWithLocation[0]?.idx ?? 0;
  const [focusedIndex, setFocusedIndex] = useState(firstIndex);
  const [showsPosition, setShowsPosition] = useState(false);
  const [hasPositionButton, setHasPositionButton] = useState(false);

  const wholeRegion = getMapLocationFromEntities(itemsWithLocation.map(({ location }) => location.coordinates));
  const shownRegion = useRef<MapRegion>(wholeRegion);
  const setMapToInitialPosition = (duration = GLIDE) => map.current?.moveToRegion(wholeRegion, duration);
  useImperativeHandle(ref, () => ({ setMapToInitialPosition }));

  // Other items, and the folded map, which holds still: both show all there is.
  const region = JSON.stringify(wholeRegion);
  const followItems = useEffectEvent(() => setMapToInitialPosition());
  useEffect(() => followItems(), [region]);
  const resetAtOnce = useEffectEvent(() => setMapToInitialPosition(1));
  useEffect(() => {
    if (!isExpanded) resetAtOnce();
  }, [isExpanded]);

  const expand = async (index = firstIndex) => {
    setFocusedIndex(index);
    onExpandMap();
    if (isIOS) setShowsPosition(true);
    if (!(await LocationCache.isLocationAvailable())) return;
    setShowsPosition(true);
    setHasPositionButton(true);
  };
  // The pins keep this: opening a map of a hundred places draws only the one in front anew.
  const pressPin = useRef<PressPin>(undefined);
  useEffect(() => {
    pressPin.current = index => (isExpanded ? setFocusedIndex(index) : void expand(index));
  });

  const showPosition = async () => {
    try {
      map.current?.moveToPoint((await LocationCache.getCurrentPosition()).coords, GLIDE);
    } catch {
      ErrorModal.showAlert(t('list.map.user_location_error'));
    }
  };

  const focusItem = (index: number) => {
    const place = itemsWithLocation.find(({ idx }) => idx === index)?.location.coordinates;
    if (!place) setMapToInitialPosition();
    else if (!isCoordinatesInMapRegion({ coordinates: place, region: shownRegion.current })) {
      map.current?.moveToPoint({ longitude: place[0], latitude: place[1] }, GLIDE);
    }
    setFocusedIndex(index);
  };

  const mapHeight = isExpanded ? appHeight - SLIDE_HEIGHT - 2 * SLIDE_MARGIN - (hasNotch() ? 10 : 0) : FOLDED_HEIGHT;
  return (
    <View style={{ height: isExpanded ? appHeight + 15 : FOLDED_HEIGHT }}>
      <DeviceMap
        ref={map}
        initialRegion={wholeRegion}
        holdsStill={!isExpanded}
        // Finding it every few seconds costs battery, also where nobody sees it.
        showsPosition={showsPosition && isExpanded && isOnShow}
        onPress={() => !isExpanded && void expand()}
        onRegion={region => {
          shownRegion.current = region;
        }}
        style={{ height: mapHeight }}
        testID="listMap">
        {itemsWithLocation.map(({ id, idx = 0, location }) => (
          <ItemPin
            key={id}
            index={idx}
            longitude={location.coordinates[0]}
            latitude={location.coordinates[1]}
            isFocused={isExpanded && idx === focusedIndex}
            press={pressPin}
          />
        ))}
      </DeviceMap>
      {isExpanded && hasPositionButton && (
        <MyLocationButton
          onPress={() => void showPosition()}
          style={[styles.positionButton, { top: mapHeight - 70 }]}
        />
      )}
      {isExpanded && <ListMapSlides items={items} focusedIndex={focusedIndex} updateFocusedIndex={focusItem} />}
    </View>
  );
}

type PressPin = (index: number) => void;

type PinProps = {
  index: number;
  longitude: number;
  latitude: number;
  isFocused: boolean;
  press: RefObject<PressPin | undefined>;
};

const ItemPin = memo(function ItemPin({ index, longitude, latitude, isFocused, press }: PinProps) {
  return (
    <MapMarker
      point={{ longitude, latitude }}
      isInFront={isFocused}
      onPress={() => press.current?.(index)}
      testID={isFocused ? 'focusedListMapMarker' : 'listMapMarker'}>
      <MapPin color={isFocused ? vardumColors.green : vardumColors.pinkishRed}>
        <Text bold center size={12} lineHeight={14} color={vardumColors.white}>
          {index + 1}
        </Text>
      </MapPin>
    </MapMarker>
  );
});

const styles = StyleSheet.create({
  positionButton: { position: 'absolute', right: 15, zIndex: 1 },
});
