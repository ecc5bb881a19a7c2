import { useEffect, useState, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsOnShow } from '@/components/kit/hooks/useIsOnShow';
import { VardumIcon } from '@/components/kit/icons';
import type { FilterValues } from '@/core/records/filter';
import { commonStyles, vardumColors } from '@/core/tokens';
import { boardTypeBackground, boardTypeColors } from '@/core/vocabulary/looks';
import { screenNames } from '@/core/vocabulary/routes';
import { getAlertFilters } from '@/search/filters/getAlertFilters';
import { navigationService } from '@/shell/navigation/navigationService';
import { getUserPresets } from '@/shell/session/presets';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { describeForAnalytics, draftAlert, findAlert } from './alertDraft';
import { AlertModal } from './AlertModal';
import type { AlertDraft } from './alertParams';
import { AlertOffer, AlertSummary } from './AlertTexts';
import type { BoardFilters } from '../boardParams';

type Props = {
  ref?: Ref<View>;
  postType: string;
  /** What the board shows: a new alert is about the same. */
  initialFilters?: BoardFilters;
  /** Receives what the alert is about, for the board to show. */
  onPress?: (choice: { filters: FilterValues }) => void;
  /** A copy that explains the card, and does nothing. */
  isAnnotation?: boolean;
  /** While the copy lies over it. */
  isCovered?: boolean;
  onLayout?: ViewProps['onLayout'];
};

const NO_FILTERS: BoardFilters = {};

/** The member's alert for a board, or the offer to make one. */
export function AlertCard(props: Props) {
  const { ref, postType, initialFilters = NO_FILTERS, onPress, isAnnotation = false, isCovered, onLayout } = props;
  const dispatch = useAppDispatch();
  const { loaded, data: presets } = useAppSelector(({ auth }) => auth.userPresets);
  const [hasCreated, setHasCreated] = useState(false);
  // The server may answer when the member has gone on to another screen.
  const isOnShow = useIsOnShow();

  useEffect(() => {
    // Without them the board has no alerts; the failure has been reported.
    if (!loaded && !isAnnotation) dispatch(getUserPresets()).catch(() => {});
  }, [dispatch, loaded, isAnnotation]);
  if (!loaded) return null;

  const alert = findAlert(presets, postType);
  const themeColor = boardTypeColors[postType];
  const showPosts = ({ filters }: Pick<AlertDraft, 'filters'>) =>
    onPress?.({ filters: getAlertFilters(postType, filters) });
  const edit = () =>
    navigationService.navigate(screenNames.AlertPage, {
      userPreset: alert ?? draftAlert(postType, initialFilters),
      themeColor,
      onCreate: () => setHasCreated(true),
      onEdit: showPosts,
    });
  const press = () => {
    if (alert) {
      showPosts(alert);
      analytics.actionEvents.clickedOnAlertFilter(describeForAnalytics(postType, alert)).dispatch();
    } else {
      edit();
      analytics.actionEvents.clickedOnCreateAlert({ alertType: postType }).dispatch();
    }
  };
  return (
    <View ref={ref} onLayout={onLayout} collapsable={false} style={styles.frame}>
      <Touchable disabled={isAnnotation} onPress={press} style={styles.card} testID="alertCard">
        <View style={[styles.icon, { backgroundColor: boardTypeBackground[postType] }]}>
          <VardumIcon name="bell" size={24} color={themeColor} />
        </View>
        <View style={styles.texts}>
          {alert ? <AlertSummary {...{ alert, postType }} /> : <AlertOffer postType={postType} />}
        </View>
        {alert && (
          <IconButton
            isAwesomeIcon
            name="pencil"
            weight="solid"
            iconSize={18}
            iconStyle={{ color: themeColor }}
            onPress={edit}
            testID="editAlert"
          />
        )}
      </Touchable>
      {isCovered && <View style={styles.cover} />}
      <AlertModal
        show={hasCreated && isOnShow}
        alertType={postType}
        themeColor={themeColor}
        onConfirm={() => setHasCreated(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: 15, marginHorizontal: 10 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 15,
    borderRadius: 10,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
  icon: { alignItems: 'center', justifyContent: 'center', width: 50, height: 50, borderRadius: 10 },
  texts: { flex: 1, gap: 3 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: vardumColors.white },
});
