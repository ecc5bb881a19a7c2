import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { LocationInput } from '@/components/kit/inputs/LocationInput';
import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { Gliding } from '@/components/kit/layout/Gliding';
import { FormInput } from '@/components/shared/forms/FormInput';
import { FormSection } from '@/components/shared/forms/FormSection';
import { FormSectionSeparator } from '@/components/shared/forms/FormSectionSeparator';
import { FormTextArea } from '@/components/shared/forms/FormTextArea';
import { FormTitle } from '@/components/shared/forms/FormTitle';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { useFormField } from '@/components/shared/forms/useFormField';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { isEqual } from '@/core/collections';
import type { EventRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { eventHostTypes, eventPrivacyTypes, type EventTimeSelectorMode } from '@/core/vocabulary/events';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { CountryTargeting } from '@/search/CountryTargeting';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { editEvent } from '@/store/actions/eventActions';
import { useAppDispatch } from '@/store/hooks';

import { readEvent } from './readEvent';
import { alignedToInputs, ChosenRow } from '../../formRows/ChosenRow';
import { HostEntityPicker, openHosts } from '../HostEntityPicker';
import { TimeRow } from '../TimeRow';
import { useIdentityCount } from '../useIdentityCount';

const { PHYSICAL, ONLINE } = eventHostTypes;
const { PUBLIC, PRIVATE } = eventPrivacyTypes;

type Props = Pick<ScreenProps<'EventEdit'>, 'route'>;

/** Where those who run an event change it. */
export function EventEdit({ route }: Props) {
  const { data, focusKeyboard = false } = route.params;
  const event = useNeededParam(data?.hasEditPermissions ? data : undefined, route);
  const leave = () => navigationService.goBack({ key: route.key });
  return event ? <EventForm event={event} isDescriptionFirst={focusKeyboard} leave={leave} /> : null;
}

type FormProps = { event: EventRecord; isDescriptionFirst: boolean; leave: () => void };

function EventForm({ event, isDescriptionFirst, leave }: FormProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const identityCount = useIdentityCount();
  const [opened] = useState(() => readEvent(event, user));
  const [form, setForm] = useState(opened);
  const [name, changeName] = useFormField({ value: event.name, isValid: true });
  const [website, changeWebsite] = useFormField({ value: event.website ?? '', isValid: true });
  const change = (changes: Partial<typeof form>) => setForm(current => ({ ...current, ...changes }));
  const description = useRef<{ focus: () => void }>(null);

  useEffect(() => {
    if (isDescriptionFirst) description.current?.focus();
  }, [isDescriptionFirst]);

  const { host, hostType, privacyType, startTime, endTime, location } = form;
  const isOnline = hostType === ONLINE;
  const isPublic = privacyType === PUBLIC;
  const save = async () => {
    keyboard.dismiss();
    const { location: place, ...written } = form;
    await dispatch(
      editEvent({
        ...written,
        eventId: event.id,
        name: name.value ?? '',
        website: (website.value ?? '').trim(),
        // Whatever place was known before, an event online has none.
        googleId: isOnline ? null : place.googlePlaceId,
      }),
    );
    return leave;
  };
  const isChanged = name.value !== event.name || website.value !== (event.website ?? '') || !isEqual(form, opened);
  const wayOut = useWayOut({ isChanged, leave });

  const chooseTime = (focusOn: EventTimeSelectorMode) => () =>
    navigationService.navigate(screenNames.EventDateAndTime, {
      startTime: startTime ?? '',
      endTime: endTime ?? '',
      focusOn,
      saveAction: change,
    });

  return (
    <View style={styles.screen} testID="eventEditView">
      <SimpleHeader
        title={t('events.edit.screen_header')}
        cancelAction={wayOut.leave}
        doneAction={() => wayOut.send(save)}
        isDoneBtnActive={Boolean(name.isValid)}
        testID="eventEditHeaderSaveTxt"
      />
      <KeyboardAwareScrollView extraHeight={230}>
        {identityCount > 0 && (
          <FormSection style={styles.host}>
            <HostEntityPicker
              entity={host}
              pickerText={t('events.create.hosted_by')}
              handlePress={() => openHosts(chosen => change({ host: chosen }))}
            />
          </FormSection>
        )}
        <FormSection style={styles.section}>
          <FormTitle>{t('events.edit.basic_info.header')}</FormTitle>
          <FormInput
            {...name}
            required
            maxLength={50}
            label={t('events.edit.basic_info.name_input_placeholder')}
            onChange={changeName}
            testID="editEventNameInput"
          />
          <FormInput
            {...website}
            validations={['url']}
            autoCapitalize="none"
            keyboardType="url"
            label={t('events.edit.basic_info.website_input_placeholder')}
            onChange={changeWebsite}
          />
        </FormSection>
        <FormSectionSeparator />
        <FormSection style={styles.section}>
          <TimeRow label={t('events.edit.starts_on')} time={startTime} onPress={chooseTime('startTime')} />
          <TimeRow label={t('events.edit.ends_on')} time={endTime} onPress={chooseTime('endTime')} />
        </FormSection>
        <FormSectionSeparator />
        <FormSection style={styles.section}>
          {!isOnline && (
            <LocationInput
              onAddressChosen={({ value, googlePlaceId }) => change({ location: { value, googlePlaceId } })}
              renderInput={({ onPress }) => (
                <ChosenRow label={t('events.edit.location')} value={location.value} onPress={onPress} />
              )}
            />
          )}
          <Gliding style={styles.cover}>
            <TagPicker selectedTags={form.tags} updateFunc={change} style={alignedToInputs} />
          </Gliding>
        </FormSection>
        <Gliding>
          <FormSection style={styles.section}>
            <FormTitle>{t('events.edit.more_details')}</FormTitle>
            <FormTextArea
              ref={description}
              value={form.description}
              maxLength={500}
              label={t('events.edit.description_placeholder')}
              onChange={text => change({ description: text })}
              testID="editEventDescriptionTxt"
            />
          </FormSection>
          <FormSectionSeparator />
          <FormSection style={styles.section}>
            <CountryTargeting
              countries={form.contextCountryCode}
              onChange={countries => change({ contextCountryCode: countries.map(String) })}
            />
            <SwitchWithText
              header={t('events.edit.online_event_header')}
              subHeader={t('events.edit.online_event_explanation')}
              active={isOnline}
              onChange={() => change({ hostType: isOnline ? PHYSICAL : ONLINE })}
            />
            <SwitchWithText
              header={t('events.edit.private_event_explanation_header')}
              subHeader={t('events.edit.private_event_explanation')}
              active={!isPublic}
              onChange={() => change({ privacyType: isPublic ? PRIVATE : PUBLIC })}
            />
          </FormSection>
        </Gliding>
      </KeyboardAwareScrollView>
      {wayOut.question}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  host: { paddingVertical: 5 },
  section: { paddingVertical: 15 },
  cover: { backgroundColor: vardumColors.white },
});
