import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import type { ScrollHandle } from '@/components/kit/inputs/keyboardAwareScrollViewProps';
import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { Gliding } from '@/components/kit/layout/Gliding';
import { CoverField } from '@/components/shared/cover/CoverField';
import { FormInput } from '@/components/shared/forms/FormInput';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { useFormField } from '@/components/shared/forms/useFormField';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { isAppAdmin } from '@/core/roles';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { eventHostTypes, eventPrivacyTypes } from '@/core/vocabulary/events';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { CountryTargeting } from '@/search/CountryTargeting';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useAppDispatch } from '@/store/hooks';

import { alignedToInputs, ChosenRow } from '../../formRows/ChosenRow';
import { DescriptionRow } from '../../formRows/DescriptionRow';
import { HostEntityPicker, openHosts } from '../HostEntityPicker';
import { identityOf } from '../hosting';
import { TimeRow } from '../TimeRow';
import { useIdentityCount } from '../useIdentityCount';
import { beginEvent, type NewEventForm } from './newEvent';
import { publishEvent } from './publishEvent';

const { PHYSICAL, ONLINE } = eventHostTypes;
const { PUBLIC, PRIVATE } = eventPrivacyTypes;

/** Where a member, or one of their pages, makes an event. */
export function CreateEvent({ route: { params }, dismiss = navigationService.goBack }: ScreenProps<'CreateEvent'>) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const scroller = useRef<ScrollHandle>(null);
  const [opened] = useState(() => beginEvent(user, params));
  const [form, setForm] = useState(opened);
  const [name, changeName] = useFormField();
  const [website, changeWebsite] = useFormField();
  const change = (changes: Partial<NewEventForm>) => setForm(current => ({ ...current, ...changes }));

  const isByPage = params.publishAs?.entityType === entityTypes.PAGE;
  const identityCount = useIdentityCount({ isNeeded: !isByPage });

  const { host, hostType, privacyType, startTime, endTime, tags, scheduledDate } = form;
  const isOnline = hostType === ONLINE;
  const isPublic = privacyType === PUBLIC;

  const publish = async () => {
    keyboard.dismiss();
    if (website.isValid === false) scroller.current?.showMissing();
    if (!host || !user || !startTime || !name.isValid || website.isValid === false) return undefined;
    const written = { ...form, host, startTime, name: name.value ?? '', website: (website.value ?? '').trim() };
    const { publishAs, isActivation } = params;
    const event = await dispatch(publishEvent(written, { user, publishAs: identityOf(publishAs), isActivation }));
    return () => {
      dismiss();
      navigationService.navigate(screenNames.EventView, { entityId: event.id });
    };
  };
  const isChanged = Boolean(name.value || website.value) || form !== opened;
  const wayOut = useWayOut({ isChanged, leave: () => dismiss() });

  const chooseHost = () =>
    openHosts(chosen =>
      setForm(current => ({
        ...current,
        host: chosen,
        // Those of another host count only where the event is meant for one country.
        contextCountryCode: current.contextCountryCode?.length
          ? (chosen.contextCountryCode ?? [])
          : current.contextCountryCode,
      })),
    );
  const chooseTimes = () =>
    navigationService.navigate(screenNames.EventDateAndTime, {
      startTime: startTime ?? '',
      endTime: endTime ?? '',
      saveAction: change,
    });
  const choosePublishDate = () =>
    navigationService.navigate(screenNames.DatesPicker, {
      startDate: scheduledDate ?? '',
      title: t('post_editor.dates_editor.schedule_post_header'),
      startDateOnly: true,
      mode: 'datetime',
      saveAction: ({ startDate }) => change({ scheduledDate: startDate }),
    });

  return (
    <KeyboardAvoidingView style={styles.screen}>
      <SimpleHeader
        title={t('events.create.screen_header')}
        cancelAction={wayOut.leave}
        doneText={t('events.create.publish_button')}
        doneAction={() => wayOut.send(publish)}
        isDoneBtnActive={Boolean(name.isValid && startTime && tags.length)}
        testID="createEventButton"
      />
      <KeyboardAwareScrollView
        ref={scroller}
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.form}
        testID="eventCreateView">
        {!isByPage && host && identityCount > 1 && (
          <HostEntityPicker entity={host} pickerText={t('events.create.hosted_by')} handlePress={chooseHost} />
        )}
        <CoverField
          mediaUrl={form.mediaUrl}
          extraInfo={form.extraMediaInfo}
          entityType={entityTypes.EVENT}
          placeholder={t('events.create.add_image')}
          updateText={t('events.create.update_image_button')}
          onChange={({ mediaUrl, extraInfo }) => change({ mediaUrl, extraMediaInfo: extraInfo })}
        />
        <View>
          <FormInput
            {...name}
            required
            maxLength={50}
            label={t('events.create.name_input_label')}
            onChange={changeName}
            testID="eventName"
          />
          <DescriptionRow
            type={entityTypes.EVENT}
            title={t('events.create.description')}
            placeholder={t('events.create.description_placeholder')}
            text={form.description}
            onChange={({ text }) => change({ description: text })}
          />
          <FormInput
            {...website}
            validations={['url']}
            autoCapitalize="none"
            keyboardType="url"
            label={t('events.create.website_input_placeholder')}
            onChange={changeWebsite}
          />
          <TimeRow
            label={t(`events.create.${endTime ? 'starts_on_button' : 'date_and_time_button'}`)}
            time={startTime}
            onPress={chooseTimes}
            testID="dateTimeText"
          />
          {endTime && <TimeRow label={t('events.create.ends_on_button')} time={endTime} onPress={chooseTimes} />}
          {!isOnline && (
            <LocationInput
              onAddressChosen={({ value, googlePlaceId }) =>
                change({ location: { value, googlePlaceId }, hostType: PHYSICAL })
              }
              renderInput={({ onPress }) => (
                <ChosenRow label={t('events.create.location_button')} value={form.location.value} onPress={onPress} />
              )}
            />
          )}
          <Gliding style={styles.cover}>
            <TagPicker selectedTags={tags} updateFunc={change} testID="selectEventTag" style={alignedToInputs} />
            <SwitchWithText
              header={t('events.create.online_header')}
              subHeader={t('events.create.online_selector')}
              active={isOnline}
              onChange={() => change({ hostType: isOnline ? PHYSICAL : ONLINE })}
            />
            <SwitchWithText
              header={t('events.create.type_selector_header')}
              subHeader={t('events.create.type_selector')}
              active={!isPublic}
              onChange={() => change({ privacyType: isPublic ? PRIVATE : PUBLIC })}
            />
            <CountryTargeting
              countries={form.contextCountryCode}
              publishAs={host}
              onChange={countries => change({ contextCountryCode: countries.map(String) })}
            />
            {isPublic && isAppAdmin(user) && (
              <TimeRow label={t('post_editor.publish_date_header')} time={scheduledDate} onPress={choosePublishDate} />
            )}
          </Gliding>
        </View>
      </KeyboardAwareScrollView>
      {wayOut.question}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  form: { gap: 10, padding: 15, paddingBottom: 50 },
  cover: { backgroundColor: vardumColors.white },
});
