import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { QueryCancelIcon } from '@/components/kit/buttons/QueryCancelIcon';
import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { TextInput } from '@/components/kit/inputs/TextInput';
import { EmptySearch } from '@/components/shared/EmptySearch';
import { UsersList } from '@/components/shared/users/UsersList';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ScreenProps } from '@/shell/navigation/screenProps';
import { slotPath } from '@/store/slots/paths';

import { PeopleHeader } from '../PeopleHeader';
import { FoundMembers } from './FoundMembers';
import { useMemberSearch } from './useMemberSearch';

type Person = {
  objectID?: string;
  id?: string;
  name?: string | null;
  thumbnail?: string;
  media?: { thumbnail?: string };
};

const writeTo = ({ objectID, id, name, thumbnail, media }: Person) =>
  navigationService.navigate(screenNames.Chat, {
    participantId: objectID ?? id,
    participantName: name,
    participantAvatar: media?.thumbnail ?? thumbnail,
  });

/** Where a member finds whom to write to, among their friends or among everybody. */
export function ChatUserSelector({ route }: ScreenProps<'ChatUserSelector'>) {
  return route.params.selectFriends ? <Friends /> : <Members />;
}

function Friends() {
  const { t } = useTexts();
  const [searchTerm, setSearchTerm] = useState('');
  return (
    <KeyboardAvoidingView style={styles.page}>
      <SearchField
        placeholder={t('select_users.search_input_placeholder')}
        value={searchTerm}
        onChange={text => setSearchTerm(text ?? '')}
      />
      <UsersList
        reducerStatePath={slotPath('friendships', 'friends')}
        apiQuery={{ domain: 'friendships', key: 'friends', params: { perPage: PER_PAGE, searchTerm } }}
        onUserPressed={writeTo}
        ListEmptyComponent={<EmptySearch text={t('select_users.empty_state')} />}
      />
    </KeyboardAvoidingView>
  );
}

const PER_PAGE = 15;

function Members() {
  const { t } = useTexts();
  const [searchTerm, setSearchTerm] = useState('');
  const { search, look } = useMemberSearch();
  return (
    <KeyboardAvoidingView style={styles.page}>
      <SearchField
        placeholder={t('communication_center.conversations.input_placeholder')}
        value={searchTerm}
        onChange={text => setSearchTerm(text ?? '')}
        onChangeDebounced={text => {
          // Emptied by its button, the field leaves on show what was found.
          if (text !== null) look(text.trim());
        }}
      />
      <FoundMembers search={search} onSelect={writeTo} onNextPage={look} />
    </KeyboardAvoidingView>
  );
}

type FieldProps = {
  placeholder: string;
  value: string;
  onChange: (text: string | null) => void;
  onChangeDebounced?: (text: string | null) => void;
};

function SearchField({ value, placeholder, onChange, onChangeDebounced }: FieldProps) {
  const isRightToLeft = isRTL(value || placeholder);
  return (
    <PeopleHeader>
      <TextInput
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        height={45}
        value={value}
        onChange={onChange}
        onChangeDebounced={onChangeDebounced}
        placeholder={placeholder}
        aria-label={placeholder}
        containerStyle={styles.field}
        containerFocusStyle={styles.focused}
        inputStyle={[styles.text, isRightToLeft ? styles.fromRight : styles.fromLeft]}
        testID="chatUserSearchInput">
        {value !== '' && (
          <QueryCancelIcon
            size={18}
            onPress={() => onChange('')}
            style={[styles.cancel, isRightToLeft && styles.cancelOnLeft]}
          />
        )}
      </TextInput>
    </PeopleHeader>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: vardumColors.white },
  field: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 23,
    borderColor: vardumColors.b97,
    backgroundColor: vardumColors.b97,
  },
  focused: { borderColor: vardumColors.green, backgroundColor: vardumColors.white },
  text: { fontSize: 16 },
  fromLeft: { paddingLeft: 15, paddingRight: 40 },
  fromRight: { paddingLeft: 40, paddingRight: 15 },
  cancel: { top: 0, bottom: 0, right: 12, justifyContent: 'center' },
  cancelOnLeft: { left: 12, right: 'auto' },
});
