import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Icon } from '@/components/kit/icons';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { MapImage } from '@/components/kit/pictures/MapImage';
import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { Text } from '@/components/kit/texts/Text';
import type { EventRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { eventHostTypes } from '@/core/vocabulary/events';
import { useTexts } from '@/i18n/useTexts';

const NO_BREAK_SPACE = '\u00A0';

type Props = Pick<EventRecord, 'startTime' | 'endTime' | 'hostType' | 'website' | 'address' | 'mapUrl'> & {
  onAddressPress: () => void;
  onWebsitePress: () => void;
};

/** When and where an event takes place. */
export function EventDetails({
  startTime,
  endTime,
  hostType,
  website,
  mapUrl,
  onAddressPress,
  onWebsitePress,
  ...place
}: Props) {
  const { t, dates } = useTexts();
  const formatTime = (time?: string) => dates.getFormattedDateAndTime(time, dateAndTimeFormats.eventDateInput);
  const address = place.address?.placeName && place.address.fullAddress ? place.address : undefined;
  return (
    <>
      <View style={styles.details}>
        {startTime && (
          <Row iconName="clock" iconSize={18}>
            <Time time={startTime} text={formatTime(startTime)} />
            {Boolean(endTime) && (
              <Time
                time={endTime}
                text={t('events.view.details.ends', { endsOnTime: formatTime(endTime) })}
                color={vardumColors.b60}
              />
            )}
          </Row>
        )}
        {hostType === eventHostTypes.ONLINE && (
          <Row isAwesomeIcon iconName="video" iconSize={14}>
            <Line text={t(`events.view.hostTypes.${hostType}`)} />
          </Row>
        )}
        {website ? (
          <Row iconName="website" onPress={onWebsitePress}>
            <Line text={website} />
          </Row>
        ) : null}
        {address && (
          <Row iconName="location" onPress={onAddressPress}>
            <Line text={address.placeName} />
            <Line text={address.fullAddress} color={vardumColors.b60} />
          </Row>
        )}
      </View>
      {mapUrl && address ? <MapImage mapUrl={mapUrl} location={address} title={address.placeName} /> : <DashedBorder />}
    </>
  );
}

type RowProps = {
  iconName: string;
  iconSize?: number;
  isAwesomeIcon?: boolean;
  onPress?: () => void;
  children: ReactNode;
};

function Row({ iconName, iconSize = 18, isAwesomeIcon = false, onPress, children }: RowProps) {
  const direction = turnedRow(useIsRightToLeft());
  const content = (
    <>
      <Icon
        name={iconName}
        isAwesomeIcon={isAwesomeIcon}
        weight="solid"
        size={iconSize}
        color={vardumColors.b70}
        style={styles.icon}
      />
      <View style={styles.lines}>{children}</View>
    </>
  );
  if (!onPress) return <View style={[direction, styles.row]}>{content}</View>;
  return (
    <Touchable role="link" activeOpacity={0.5} hitSlop={0} onPress={onPress} style={[direction, styles.row]}>
      {content}
    </Touchable>
  );
}

type LineProps = { text?: string; color?: string; numberOfLines?: number; children?: ReactNode };

/** Begins beside its icon, whatever its language. */
function Line({ text, color = vardumColors.b30, numberOfLines = 1, children }: LineProps) {
  const side = useIsRightToLeft() ? styles.right : styles.left;
  return (
    <Text size={15} lineHeight={20} numberOfLines={numberOfLines} color={color} style={side}>
      {text}
      {children}
    </Text>
  );
}

const Time = ({ time, ...line }: LineProps & { time?: string }) => (
  <Line {...line} numberOfLines={2}>
    {NO_BREAK_SPACE}
    <LocalTimeOffsetIndicator withoutSpacing lineHeight={20} date={time} />
  </Line>
);

const styles = StyleSheet.create({
  details: { gap: 15, padding: 15 },
  row: { alignItems: 'flex-start', gap: 10 },
  icon: { width: 20, lineHeight: 20, textAlign: 'center' },
  lines: { flex: 1, gap: 2 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
