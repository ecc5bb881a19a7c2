import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useNow } from '@/components/kit/hooks/useNow';
import { useUser } from '@/components/kit/hooks/useUser';
import { Text } from '@/components/kit/texts/Text';
import { splitIntoSegments } from '@/components/kit/texts/textSegments';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { NotificationRecord } from '@/core/records/notification';
import { capitalizeFirstLetter } from '@/core/text/casing';
import { isRTL } from '@/core/text/direction';
import { commonStyles, vardumColors } from '@/core/tokens';
import { notificationsEventTypeToActions } from '@/core/vocabulary/notifications';
import { useTexts } from '@/i18n/useTexts';
import { markAsRead } from '@/store/actions/notificationActions';
import { useAppDispatch } from '@/store/hooks';

import { NotificationActions } from './NotificationActions';
import { useNotificationEntity } from './notificationEntity';
import { NotificationEntityPreview } from './NotificationEntityPreview';
import { NotificationImage } from './NotificationImage';
import { describeNotification, isInServersWords } from './notificationTexts';
import { openNotification } from './openNotification';

/** A newer server may tell of things that this app doesn't know. */
const isKnown = ({ eventType = '', eventAction = '', actors, actorless }: NotificationRecord) =>
  Boolean((actors?.length || actorless) && notificationsEventTypeToActions[eventType]?.includes(eventAction));

type Props = Pick<ListItemProps<NotificationRecord>, 'data'>;

/** One notification. A press reads it and leads to what it is about; its buttons answer on the spot. */
export const NotificationItem = ({ data }: Props) => isKnown(data) && <NotificationCard notification={data} />;

/** Screen readers and keyboards find the words of the card as a button, and its other buttons beside it. */
const onlyForFingers = { role: undefined, accessible: false, focusable: false };

function NotificationCard({ notification }: { notification: NotificationRecord }) {
  const { ago } = useTexts();
  const dispatch = useAppDispatch();
  const entity = useNotificationEntity(notification);
  const { id, eventTime, isRead, showActions, relatedEntity } = notification;
  const now = useNow(eventTime);
  const read = () => dispatch(markAsRead(id));
  const press = () => {
    read();
    openNotification(notification, entity);
  };
  return (
    <Touchable {...onlyForFingers} activeOpacity={0.7} onPress={press} style={styles.card} testID="notificationItem">
      <Touchable activeOpacity={1} onPress={press} style={styles.row}>
        <NotificationImage notification={notification} />
        <View style={styles.words}>
          <Paragraph notification={notification} />
          <Text size={12} lineHeight={16} color={vardumColors.b70} style={styles.left}>
            {capitalizeFirstLetter(ago(eventTime, now))}
          </Text>
        </View>
      </Touchable>
      {entity && <NotificationEntityPreview entity={entity} entityType={relatedEntity?.entityType} />}
      {showActions && (
        <NotificationActions
          notification={notification}
          entity={entity}
          entityType={relatedEntity?.entityType}
          markUserNotificationRead={read}
        />
      )}
      {!isRead && <View style={styles.unread} testID="unreadDot" />}
    </Touchable>
  );
}

/** Stands on the left in every language; its words run as those of their language do, whatever the names in it. */
function Paragraph({ notification }: { notification: NotificationRecord }) {
  const texts = useTexts();
  const user = useUser();
  if (!user) return null;
  const words = describeNotification(notification, user, texts);
  const runsFromRight = isRTL(isInServersWords(notification) ? words : texts.t('common.buttons.close'));
  return (
    <Text
      size={14}
      lineHeight={20}
      color={vardumColors.b30}
      forceLTR={!runsFromRight}
      forceRTL={runsFromRight}
      style={styles.left}>
      {splitIntoSegments(words).map(({ text, ...look }, index) => (
        <Text key={index} size={14} lineHeight={20} color={vardumColors.b30} {...look}>
          {text}
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 10,
    marginBottom: 10,
    padding: 15,
    borderRadius: 10,
    ...commonStyles.shadow,
  },
  row: { flexDirection: 'row', gap: 15 },
  words: { flex: 1, gap: 4 },
  left: { textAlign: 'left' },
  unread: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 5,
    height: 5,
    borderRadius: 3,
    backgroundColor: vardumColors.pinkishRed,
  },
});
