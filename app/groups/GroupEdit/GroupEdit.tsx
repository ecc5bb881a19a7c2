import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { FormInput } from '@/components/shared/forms/FormInput';
import { FormSection } from '@/components/shared/forms/FormSection';
import { FormSectionSeparator } from '@/components/shared/forms/FormSectionSeparator';
import { FormTextArea } from '@/components/shared/forms/FormTextArea';
import { FormTitle } from '@/components/shared/forms/FormTitle';
import { TagPicker } from '@/components/shared/forms/TagPicker';
import { useFormField } from '@/components/shared/forms/useFormField';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { intersection, isEqual, xor } from '@/core/collections';
import { isGroupAdmin } from '@/core/groupRoles';
import type { GroupBoard, GroupRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { groupPrivacyType } from '@/core/vocabulary/groups';
import { useTexts } from '@/i18n/useTexts';
import { CountryTargeting } from '@/search/CountryTargeting';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { useNeededParam } from '@/shell/navigation/useNeededParam';
import { editGroup } from '@/store/actions/groupActions';
import { ErrorModal } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';
import type { CommandParams } from '@/store/requests/apiCommand';

import { getOfferedPostTypes, getShownBoards, MAX_BOARDS, offeredBoards } from './choices';
import { ChoiceTiles } from './ChoiceTiles';
import { PrivacySection } from './PrivacySection';
import { alignedToInputs } from '../formRows/ChosenRow';
import { otherPrivacy } from '../privacy';

type Props = Pick<ScreenProps<'GroupEdit'>, 'route'>;

/** Where those who run a group change what it is and what its members may do. */
export function GroupEdit({ route }: Props) {
  const user = useUser();
  const { data } = route.params;
  const group = useNeededParam(isGroupAdmin(data?.memberType, user) ? data : undefined, route);
  return group ? <GroupForm group={group} leave={() => navigationService.goBack({ key: route.key })} /> : null;
}

const readForm = (group: GroupRecord) =>
  ({
    tags: group.tags ?? [],
    description: group.description ?? '',
    rules: group.rules ?? '',
    privacyType: group.privacyType ?? groupPrivacyType.PUBLIC,
    hideMemberList: Boolean(group.hideMemberList),
    headerItems: getShownBoards(group),
    allowedPostTypes: group.allowedPostTypes ?? [],
    contextCountryCode: group.contextCountryCode,
  }) satisfies Partial<CommandParams<'groups.edit'>>;

function GroupForm({ group, leave }: { group: GroupRecord; leave: () => void }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const [initial] = useState(() => readForm(group));
  const [name, changeName] = useFormField({ value: group.name, isValid: true });
  const [form, setForm] = useState(initial);
  const change = (changes: Partial<typeof form>) => setForm(current => ({ ...current, ...changes }));
  const { privacyType, headerItems, allowedPostTypes } = form;

  const save = async () => {
    const hideMemberList = privacyType === groupPrivacyType.PRIVATE && form.hideMemberList;
    await dispatch(editGroup({ ...form, groupId: group.id, name: name.value, hideMemberList }));
    return leave;
  };
  const isChanged = name.value !== group.name || !isEqual(form, initial);
  const wayOut = useWayOut({ isChanged, leave });

  const tellLimit = (section: string) => {
    const text = (key: string) => t(`groups.edit.${section}.selection_limit_modal.${key}`);
    ErrorModal.showAlert(text('header'), text('body'), text('ok_button'));
  };
  const togglePostType = (postType: string) => {
    const next = xor(allowedPostTypes, [postType]);
    if (next.length === 0) tellLimit('group_posts');
    else change({ allowedPostTypes: next });
  };
  const toggleBoard = (board: GroupBoard) => {
    const isFull = headerItems.length >= MAX_BOARDS && !headerItems.includes(board);
    if (isFull) tellLimit('header_items');
    else change({ headerItems: xor(headerItems, [board]) });
  };
  const togglePrivacy = () => {
    const next = otherPrivacy(privacyType);
    change({
      privacyType: next,
      headerItems: intersection(headerItems, offeredBoards[next]),
      allowedPostTypes: intersection(allowedPostTypes, getOfferedPostTypes(group, next)),
    });
  };

  return (
    <View style={styles.screen}>
      <SimpleHeader
        hasBackBtn
        title={t('groups.edit.screen_header')}
        cancelAction={wayOut.leave}
        doneText={t('groups.edit.save_button')}
        doneAction={() => wayOut.send(save)}
        isDoneBtnActive={Boolean(name.isValid)}
        testID="editGroupSubmit"
      />
      <KeyboardAwareScrollView extraHeight={140} keyboardDismissMode="on-drag">
        <FormSection style={styles.section}>
          <FormTitle>{t('groups.edit.basic_details.header')}</FormTitle>
          <FormInput
            {...name}
            required
            maxLength={50}
            label={t('groups.edit.basic_details.name_input_label')}
            onChange={changeName}
            testID="editGroupNameInput"
          />
          <FormTextArea
            value={form.description}
            maxLength={500}
            label={t('groups.edit.basic_details.description_input_label')}
            onChange={description => change({ description })}
            style={styles.longText}
            testID="editGroupDescriptionInput"
          />
          <FormTextArea
            value={form.rules}
            maxLength={1000}
            label={t('groups.edit.basic_details.rules_input_label')}
            onChange={rules => change({ rules })}
            style={styles.longText}
            testID="editGroupRulesInput"
          />
          <CountryTargeting
            countries={form.contextCountryCode}
            onChange={countries => change({ contextCountryCode: countries.map(String) })}
          />
          <TagPicker selectedTags={form.tags} updateFunc={change} style={alignedToInputs} />
        </FormSection>
        <FormSectionSeparator />
        <FormSection style={styles.section}>
          <ChoiceTiles
            title={t('groups.edit.group_posts.header')}
            explanation={t('groups.edit.group_posts.sub_header')}
            offered={getOfferedPostTypes(group, privacyType)}
            chosen={allowedPostTypes}
            onPress={togglePostType}
          />
        </FormSection>
        <FormSectionSeparator />
        <FormSection style={styles.section}>
          <ChoiceTiles
            title={t('groups.edit.header_items.header')}
            explanation={t('groups.edit.header_items.sub_header')}
            offered={offeredBoards[privacyType]}
            chosen={headerItems}
            onPress={toggleBoard}
          />
        </FormSection>
        <FormSectionSeparator />
        <FormSection style={styles.section}>
          <PrivacySection
            privacyType={privacyType}
            hideMemberList={form.hideMemberList}
            onTogglePrivacy={togglePrivacy}
            onToggleMemberList={() => setForm(current => ({ ...current, hideMemberList: !current.hideMemberList }))}
          />
        </FormSection>
      </KeyboardAwareScrollView>
      {wayOut.question}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  section: { paddingVertical: 15 },
  longText: { marginTop: 12 },
});
