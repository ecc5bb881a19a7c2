import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { CommunitySelect } from '@/components/shared/forms/CommunitySelect';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { DeleteModal } from '@/components/shared/modals/DeleteModal';
import { without } from '@/core/collections';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { PermissionsHelper } from '@/shell/session/PermissionsHelper';
import { createUserPreset, deleteUserPreset, updateUserPreset } from '@/shell/session/presets';
import { pushService } from '@/shell/session/pushService';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { describeForAnalytics } from './alertDraft';
import type { AlertDraft, AlertPageParams } from './alertParams';

type Screen = ScreenProps<'AlertPage'>;

/** Makes an alert, or changes or deletes the one that there is. */
export function AlertPage({ route }: Screen) {
  const userPreset = useNeededParam(route.params.userPreset, route);
  return (
    userPreset && (
      <AlertEditor {...route.params} userPreset={userPreset} leave={() => navigationService.goBack(route)} />
    )
  );
}

const notifications = ['email', 'push'];

type Props = AlertPageParams & { leave: () => void };

function AlertEditor({ userPreset, themeColor, onCreate, onEdit, leave }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const [draft, setDraft] = useState(userPreset);
  const [isIncomplete, setIsIncomplete] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);

  const { id, filters = {}, notificationTypes = [] } = draft;
  const alertType = filters.postType ?? postTypes.JOB;
  const texts = `alert.${alertType}`;
  // A switch tells of its change once it has arrived, when the draft may have changed already.
  const change = (changeDraft: (current: AlertDraft) => Partial<AlertDraft>) => {
    setDraft(current => ({ ...current, ...changeDraft(current) }));
    setIsIncomplete(false);
  };
  const changeFilters = (changed: AlertDraft['filters']) =>
    change(current => ({ filters: { ...current.filters, ...changed } }));
  const turn = (type: string, isOn: boolean) =>
    change(({ notificationTypes: types = [] }) => ({
      notificationTypes: isOn ? [...types, type] : without(types, type),
    }));

  const askForPushes = async () => {
    const isPermitted = await PermissionsHelper.requestPermissionConditionally(PermissionsHelper.types.notification, {
      actionText: t('communication_center.notifications.notifications_permission_reason'),
    });
    if (isPermitted && user) await pushService.registerIfNeeded(user);
  };
  const create = async () => {
    await dispatch(createUserPreset(draft));
    analytics.actionEvents.alertCreate(describeForAnalytics(alertType, draft)).dispatch();
    onCreate?.();
  };
  // The editor doesn't wait for the server; whoever is back on the board hears of a failure there.
  const save = async () => {
    if (!filters.tags?.length && !filters.communityIds?.length) return setIsIncomplete(true);
    if (notificationTypes.includes('push')) await askForPushes();
    leave();
    if (id === undefined) {
      create().catch(tellFailure);
      return;
    }
    dispatch(updateUserPreset({ presetId: id, data: draft })).catch(tellFailure);
    analytics.actionEvents.alertEdit({ alertType }).dispatch();
    onEdit?.({ filters });
  };
  const remove = (presetId: string) => {
    setIsDeleting(false);
    leave();
    dispatch(deleteUserPreset({ presetId })).catch(tellFailure);
    analytics.actionEvents.alertDelete({ alertType }).dispatch();
  };

  const placeholderColor = isIncomplete ? vardumColors.red : undefined;
  return (
    <View style={styles.screen}>
      <SimpleHeader
        title={t(`${texts}.header`)}
        cancelAction={leave}
        doneText={id === undefined ? t('city.create_button.guide') : t('common.buttons.update')}
        doneAction={save}
        themeColor={themeColor}
        testID="saveAlert"
      />
      {isIncomplete && (
        <View role="alert" style={styles.error}>
          <Text center size={14} lineHeight={18} color={vardumColors.white}>
            {t(`${texts}.error`)}
          </Text>
        </View>
      )}
      <ScrollView contentContainerStyle={styles.form}>
        <TagPicker
          isWithFilter
          selectedTags={filters.tags}
          updateFunc={changeFilters}
          postType={alertType}
          translationKey={`post_editor.${alertType}.categories`}
          placeholder={t(`${texts}.editor.placeholder.category`)}
          placeholderColor={placeholderColor}
          themeColor={themeColor}
          testID="alertCategories"
        />
        <CommunitySelect
          community={filters.communities?.[0]}
          placeholder={t(`${texts}.editor.placeholder.location`)}
          placeholderTitle={t(`${texts}.editor.placeholder.everywhere`)}
          placeholderColor={placeholderColor}
          themeColor={themeColor}
          onChange={community => {
            const communities = community?.id ? [{ ...community, id: community.id }] : [];
            changeFilters({ communities, communityIds: communities.map(each => each.id) });
          }}
        />
        {notifications.map(type => (
          <SwitchWithText
            key={type}
            header={t(`${texts}.editor.notification.${type}.title`)}
            subHeader={t(`${texts}.editor.notification.${type}.description`)}
            textColor={vardumColors.b30}
            activeColor={themeColor}
            active={notificationTypes.includes(type)}
            onChange={isOn => turn(type, isOn)}
            style={styles.switch}
          />
        ))}
        {id !== undefined && (
          <Touchable
            onPress={() => setIsDeleting(true)}
            style={[turnedRow(isRTL(t('common.buttons.update'))), styles.delete]}
            testID="deleteAlert">
            <AwesomeIcon name="trash-alt" size={18} color={vardumColors.red} />
            <Text size={16} lineHeight={20} color={vardumColors.red}>
              {t(`${texts}.editor.delete`)}
            </Text>
          </Touchable>
        )}
      </ScrollView>
      <DeleteModal
        show={isDeleting}
        headerText={t(`${texts}.modal.delete.header`)}
        bodyText={t(`${texts}.modal.delete.body`)}
        onDelete={() => id !== undefined && remove(id)}
        onCancel={() => setIsDeleting(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  error: { paddingHorizontal: 15, paddingVertical: 10, backgroundColor: vardumColors.red },
  form: { paddingHorizontal: 15, paddingBottom: 40 },
  switch: { borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  delete: { gap: 10, paddingVertical: 20 },
});
