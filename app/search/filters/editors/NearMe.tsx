import { StyleSheet, View } from 'react-native';

import { useRevocableSubmit } from '@/components/kit/hooks/useRevocableSubmit';
import { MultiSlider } from '@/components/kit/inputs/MultiSlider';
import { Spinner } from '@/components/kit/states/Spinner';
import { ListMenuItem } from '@/components/lists/listMenu/ListMenuItem';
import type { ChosenCommunity } from '@/core/records/filter';
import { vardumColors } from '@/core/tokens';
import { waitAtMost } from '@/core/values';
import { filterValues } from '@/core/vocabulary/filters';
import { checkboxStyles } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { IMPERIAL_DISTANCE, METRIC_DISTANCE } from '@/shell/navigation/appConstants';
import { LocationCache } from '@/shell/session/LocationCache';
import { PermissionsHelper } from '@/shell/session/PermissionsHelper';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

import { RangeHeader } from './RangeHeader';

type Props = { community: ChosenCommunity; color: string; onChange: (community: ChosenCommunity) => void };

const LONGEST_WAIT = 7000;

/** The member's surroundings, as far as the slider reaches. */
export function NearMe({ community, color, onChange }: Props) {
  const { t } = useTexts();
  const isImperial = useAppSelector(selectNationalityGroup)?.destinationUseImperialSystem ?? false;
  const distances = isImperial ? IMPERIAL_DISTANCE : METRIC_DISTANCE;
  const isOn = community.id === filterValues.NEAR_ME;
  const distance = community.maxDistance ?? distances[1];
  const unit = t(`shared.${isImperial ? 'imperial_units' : 'metric_units'}.distance`);

  const reach = (maxDistance: number) => onChange({ id: filterValues.NEAR_ME, maxDistance, unit });
  const { submit: turnOn, isBusy } = useRevocableSubmit(community.id ?? '', async signal => {
    const isPermitted = await PermissionsHelper.requestPermissionConditionally(PermissionsHelper.types.location, {
      actionText: t('filters.community.location_request_reason'),
    });
    if (signal.aborted) return;
    if (!isPermitted) return onChange({});
    // Whoever has only now allowed it was never looked for.
    if (!LocationCache.getCachedLocation()) {
      await waitAtMost(LONGEST_WAIT, LocationCache.setCachedLocation(LONGEST_WAIT));
    }
    if (signal.aborted) return;
    if (LocationCache.getCachedLocation()) reach(distance);
    else ErrorModal.showAlert(t('list.map.user_location_error'));
  });
  return (
    <>
      <ListMenuItem
        isSelectable
        isSelected={isOn}
        checkboxStyle={checkboxStyles.RECTANGLE}
        activeColor={color}
        text={{ caption: t('filters.community.near'), color }}
        icon={{
          name: 'location-arrow',
          size: 16,
          weight: isOn ? 'solid' : 'light',
          color,
          iconWrapperStyle: styles.icon,
        }}
        rightSideIcon={isBusy ? <Spinner color={color} style={styles.spinner} /> : undefined}
        onItemClick={() => (isOn ? onChange({}) : void turnOn())}
      />
      {isOn && (
        <View style={styles.distance}>
          <RangeHeader title={t('filters.community.distance')} value={`${distance}${unit}`} valueColor={color} />
          <MultiSlider
            names={[t('filters.community.distance')]}
            optionsArray={distances}
            currentMin={distance}
            screenPadding={15}
            color={color}
            onValuesChange={([next = distance]) => reach(next)}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  spinner: { margin: 0 },
  distance: { alignItems: 'center', paddingVertical: 18, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
});
