import { StyleSheet, View } from 'react-native';

import { turnedRow } from '@/components/kit/layout/TurningRow';
import { ShareTypeIcon } from '@/components/kit/pictures/ShareTypeIcon';
import { vardumColors } from '@/core/tokens';
import { shareTypes } from '@/core/vocabulary/sharing';
import { useTexts } from '@/i18n/useTexts';

import { useSharing } from '../sharing/ShareableProvider';
import type { ShareableEntity } from '../sharing/shareData';

type Props = {
  entity: ShareableEntity;
  originType?: string;
  componentName?: string;
  /** The last button looks like the others, with a plus. */
  isAlternateMore?: boolean;
  isRightToLeft?: boolean;
};

const { VARDUM, WHATSAPP, FACEBOOK, MORE } = shareTypes;

/** The ways of sharing that members use most, and the way to all others. */
export function EntityShareButtons({
  entity,
  originType,
  componentName,
  isAlternateMore = false,
  isRightToLeft = false,
}: Props) {
  const { t } = useTexts();
  const { actionSheet, openShareActionSheet } = useSharing({ entity, originType, componentName });
  const alternateMore = {
    iconName: undefined,
    awesomeIconName: 'plus',
    awesomeIconWeight: 'light',
    iconSize: 18,
  } as const;

  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      {[VARDUM, WHATSAPP, FACEBOOK, MORE].map(shareType => {
        const option = actionSheet.options.find(({ id }) => id === shareType);
        if (!option) return null;
        const isMore = shareType === MORE;
        const {
          iconName,
          awesomeIconName,
          awesomeIconWeight,
          iconSize = 16,
          iconStyle,
          iconWrapperStyle,
        } = {
          ...option,
          ...(isMore && isAlternateMore && alternateMore),
        };
        return (
          <ShareTypeIcon
            key={shareType}
            role="button"
            aria-label={t(`common.share.${shareType}`)}
            iconName={awesomeIconName ?? iconName ?? ''}
            isAwesomeIcon={awesomeIconName !== undefined}
            iconWeight={awesomeIconWeight}
            iconSize={iconSize}
            iconStyle={iconStyle}
            style={[iconWrapperStyle, isMore && !isAlternateMore && styles.bareMore]}
            onPress={() => (isMore ? openShareActionSheet() : option.action?.())}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8 },
  bareMore: { width: 20, borderColor: vardumColors.white },
});
