import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { KeyboardAvoidingView } from '@/components/kit/inputs/KeyboardAvoidingView';
import { KeyboardAwareScrollView } from '@/components/kit/inputs/KeyboardAwareScrollView';
import { Text } from '@/components/kit/texts/Text';
import { useWayOut } from '@/components/shared/forms/useWayOut';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { TextArea } from '@/components/shared/TextArea/TextArea';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { SearchMentionsResults } from '@/search/results/SearchMentionsResults';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';
import { updateMentionsList } from '@/store/actions/mentionActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export type AddDescriptionParams = {
  /** Receives what has been written: once, or with mentions after each letter. */
  updateFunc?: (change: { text: string }) => void;
  text?: string | null;
  title?: string;
  /** A heading above the text. */
  subTitle?: string;
  placeholder?: string;
  withMentions?: boolean;
  /** The text may have some, which stay in their places though no others are offered. */
  hasMentions?: boolean;
  /** What the text is for; names the test identifiers. */
  type?: string;
};

/** A description, written with the whole screen for it. */
export function AddDescription({ route }: ScreenProps<'AddDescription'>) {
  const { key, params } = route;
  const updateFunc = useCallbackParam(params?.updateFunc, route);
  const { withMentions = false, hasMentions = false, type = '' } = params ?? {};
  const { t } = useTexts();
  const opened = textOf(params?.text) ?? '';
  const [text, setText] = useState(opened);
  const dispatch = useAppDispatch();
  const [openedMentions] = useState(useAppSelector(state => state.mentions.mentionsList));
  const leave = () => navigationService.goBack({ key });
  const drop = () => {
    if (hasMentions) dispatch(updateMentionsList(openedMentions));
    leave();
  };
  const wayOut = useWayOut({ isChanged: !withMentions && text !== opened, leave: drop });
  const isNaming = useAppSelector(
    ({ mentions: { searchMentions } }) => Boolean(searchMentions.results?.length) || searchMentions.isSearching,
  );

  if (!updateFunc) return null;

  const change = (written: string) => {
    setText(written);
    if (withMentions) updateFunc({ text: written });
  };
  const finish = () => {
    updateFunc({ text: withMentions || hasMentions ? text : text.trim() });
    leave();
  };
  return (
    <KeyboardAvoidingView style={styles.screen}>
      <SimpleHeader
        title={textOf(params.title)}
        hasBackBtn
        showLeftButton={!withMentions}
        cancelAction={wayOut.leave}
        doneAction={finish}
        doneText={t(`common.buttons.${withMentions ? 'done' : 'save'}`)}
        testID={`${type}DescriptionSave`}
      />
      <KeyboardAwareScrollView contentContainerStyle={styles.page}>
        {Boolean(params.subTitle) && (
          <Text bold alignLocale size={22} lineHeight={28}>
            {params.subTitle}
          </Text>
        )}
        <TextArea
          autoFocus
          withMentions={withMentions}
          clearMentions={!withMentions && !hasMentions}
          value={text}
          onChange={change}
          placeholder={textOf(params.placeholder)}
          defaultHeight={50}
          textSize={18}
          testID={`${type}DescriptionInput`}
        />
      </KeyboardAwareScrollView>
      {withMentions && isNaming && <SearchMentionsResults />}
      {wayOut.question}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  page: { gap: 10, padding: 15 },
});
