import { StyleSheet, View } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { PostButton } from '@/components/kit/buttons/PostButton';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { Separator } from '@/components/kit/layout/Separator';
import { LocalTimeOffsetIndicator } from '@/components/kit/texts/LocalTimeOffsetIndicator';
import { Text } from '@/components/kit/texts/Text';
import { useCoverChange } from '@/components/media/useCoverChange';
import { navigateToMap, navigateToWebsite } from '@/components/shared/entity/pages/contactActions';
import { writePostIn } from '@/components/shared/entity/writePost';
import { HeaderRoundButton } from '@/components/shared/headers/HeaderRoundButton';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import type { EventRecord } from '@/core/records/community';
import { isolateName } from '@/core/text/direction';
import { uiConstants, vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { useTexts } from '@/i18n/useTexts';
import { PostContentMetaTitle } from '@/posts/content/PostContentMetaTitle';
import { navigationService } from '@/shell/navigation/navigationService';
import { editImages } from '@/store/actions/eventActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

import { EventActionButtons } from './EventActionButtons';
import { EventCoverImage } from './EventCoverImage';
import { EventDetails } from './EventDetails';
import { EventInviteesInfo } from './EventInviteesInfo';
import { isPrivate } from '../../privacy';
import { openEditor, openGuests, openInvitation } from '../openEventScreens';

type Props = { event: EventRecord; openMenu: () => void; onClose: () => void; onPostCreated: () => void };

/** Everything about an event, above what is posted there. */
export function EventHeader({ event, openMenu, onClose, onPostCreated }: Props) {
  const { t, dates } = useTexts();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId);
  const isRightToLeft = useIsRightToLeft();
  const { id: eventId, name, startTime, description, website, address, tags, hasEditPermissions = false } = event;
  const { changeCover, isSaving } = useCoverChange({
    entityType: entityTypes.EVENT,
    save: ({ mediaUrl, extraInfo }) => dispatch(editImages({ eventId, mediaUrl, extraMediaInfo: extraInfo })),
  });
  return (
    <View style={styles.header}>
      <HeaderStatusBar barStyle={event.media?.url ? 'light-content' : 'dark-content'} />
      <View style={styles.card}>
        <EventCoverImage media={event.media} handleAddMedia={changeCover} {...{ name, hasEditPermissions, isSaving }} />
        <View style={styles.bar}>
          <HeaderRoundButton name="back-arrow" iconSize={26} onPress={onClose} style={styles.button} />
          <HeaderRoundButton
            name="more-horizontal"
            iconSize={28}
            onPress={openMenu}
            style={styles.button}
            testID="eventMoreIcon"
          />
        </View>
        <View style={styles.section}>
          {startTime && (
            <PostContentMetaTitle
              isRtl={isRightToLeft}
              contentType={entityTypes.EVENT}
              title={dates.getFormattedDateAndTime(startTime, dateAndTimeFormats.eventDateInput)}
              afterTextComponent={<LocalTimeOffsetIndicator withoutSpacing lineHeight={20} date={startTime} />}
            />
          )}
          <Text
            bold
            size={22}
            lineHeight={28}
            numberOfLines={5}
            color={vardumColors.b30}
            role="heading"
            style={isRightToLeft ? styles.right : styles.left}
            testID="eventNameText">
            {name}
          </Text>
          <Host event={event} />
        </View>
        <DashedBorder />
        <EventActionButtons
          isPrivateEvent={isPrivate(event)}
          navigateToInviteGuests={() => openInvitation(event)}
          navigateToEdit={() => openEditor(event)}
          userRSVP={Number.parseInt(String(event.userRSVP), 10)}
          data={event}
          {...{ eventId, tags, hasEditPermissions }}
        />
        {description?.trim() ? (
          <>
            <Separator height={5} />
            <View style={styles.section}>
              <HtmlTextWithLinks
                text={description}
                numberOfLines={10}
                lineHeight={20}
                textStyle={styles.description}
                testID="eventDescriptionTxt"
              />
            </View>
          </>
        ) : (
          hasEditPermissions && (
            <CallToActionArea
              text={t('events.view.description_cta')}
              onPress={() => openEditor(event, { focusKeyboard: true })}
              style={styles.invitation}
            />
          )
        )}
        <Separator height={5} />
        <EventDetails
          {...event}
          onAddressPress={navigateToMap({ address, name })}
          onWebsitePress={navigateToWebsite({ website })}
        />
        <EventInviteesInfo
          invitees={event.invitees}
          rsvpCounts={event.rsvpCounts}
          hasEditPermissions={hasEditPermissions}
          navigateToInviteesList={({ type }) =>
            () =>
              openGuests(event, userId, type)
            }
        />
      </View>
      <View testID="eventPostTextbutton">
        <PostButton
          text={t('events.view.post_button')}
          onPress={() => writePostIn({ ...event, entityType: entityTypes.EVENT }, { onCreated: onPostCreated })}
        />
      </View>
    </View>
  );
}

function Host({ event }: { event: EventRecord }) {
  const { t } = useTexts();
  const host = event.hosts?.[0];
  const hostedBy = t('events.view.hosted_by');
  if (!host?.name) return null;
  const openHost = () => {
    const { id: entityId, name, media, themeColor, entityType = entityTypes.USER } = host;
    const params =
      entityType === entityTypes.PAGE
        ? { entityId, groupType: entityTypes.PAGE }
        : { entityId, data: { name, thumbnail: media?.thumbnail, themeColor } };
    navigationService.navigateToEntity({ entityType, params });
  };
  return (
    <Text alignLocale numberOfLines={1} size={15} lineHeight={20} color={vardumColors.b60}>
      {isPrivate(event) && `${t('events.view.private_event')} `}
      {hostedBy}
      <Text medium role="link" size={15} lineHeight={20} color={vardumColors.azure} onPress={openHost}>
        {isolateName(host.name, hostedBy)}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  header: { gap: 15, paddingBottom: 15 },
  card: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90, backgroundColor: vardumColors.white },
  bar: {
    position: 'absolute',
    top: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 8,
    left: 10,
    right: 10,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  button: { width: 40, height: 40 },
  section: { gap: 5, padding: 15 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  invitation: { height: 80, marginHorizontal: 15, marginBottom: 15, paddingHorizontal: 15 },
  description: { fontSize: 16, color: vardumColors.b30 },
});
