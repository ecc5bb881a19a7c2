import { use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { TextButton } from '@/components/kit/buttons/TextButton';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { MissingFieldsContext } from '@/components/kit/inputs/missingFields';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { Image } from '@/components/media/Image';
import type { Save } from '@/components/shared/forms/useWayOut';
import images from '@/core/images';
import { commonStyles } from '@/core/tokens';
import { editModes, type EditMode } from '@/core/vocabulary/interface';
import { getArrival } from '@/i18n/timesSince';
import { useTexts } from '@/i18n/useTexts';
import { keyboard } from '@/platform/keyboard/keyboard';
import { navigationService } from '@/shell/navigation/navigationService';
import { useUnsavedWork } from '@/shell/navigation/unsavedWork';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  createIntroduction,
  declineIntroduction,
  editIntroduction,
  updateIntroducedProfile,
} from './introductionActions';
import { introductionStyles } from './introductionStyles';
import { OwnWords } from './OwnWords';
import { ProfilePhoto } from './ProfilePhoto';
import { SelectorRow } from './SelectorRow';
import { useJourney } from './useJourney';

type Props = {
  mode?: EditMode;
  /** Of the introduction to be edited. */
  postId?: string;
  /** The member's own words in it. */
  text?: string;
  /** Told of the member's own words after each letter. */
  onWrite?: (text: string) => void;
  /** Sends an edit, and goes on from there. */
  send?: (save: Save) => Promise<void>;
  /** Scrolls the list in which the editor stands. */
  scrollToOffset?: (place: { offset: number }) => void;
};

/** Keeps the field above the keyboard. */
const BELOW_FIELD = 60;

/** Asks a new member for what the others would like to know. */
export function IntroductionPostEditor({
  mode = editModes.CREATE,
  postId = '',
  text: initialText = '',
  onWrite,
  send = async save => (await save())?.(),
  scrollToOffset,
}: Props) {
  const texts = useTexts();
  const { t } = texts;
  const dispatch = useAppDispatch();
  const user = useUser();
  const isFeedEmpty = useAppSelector(({ newsFeed }) => !newsFeed.data?.length);
  const { journey, hasNeighborhoods, chooseOrigin, chooseNeighborhood, chooseDate } = useJourney();
  const [text, setText] = useState(initialText);
  useUnsavedWork(text !== initialText);
  const [hasTried, setHasTried] = useState(false);
  const missing = use(MissingFieldsContext);
  const isPublished = useRef(false);
  const height = useRef(0);
  const isNew = mode === editModes.CREATE;

  const { origin, currentlyLiveIn, arrivedDate } = journey;
  const isComplete =
    Boolean(user?.media?.profile && origin && arrivedDate) && (!hasNeighborhoods || Boolean(currentlyLiveIn));

  const create = async () => {
    // Where only the profile has failed, a second press must not write a second post.
    if (!isPublished.current) await dispatch(createIntroduction({ journey, text }));
    isPublished.current = true;
    await dispatch(updateIntroducedProfile({ journey, text }));
  };
  const edit = async () => {
    await dispatch(editIntroduction({ postId, journey, text }));
    // The post is saved and the screen closes; a failure here has been reported.
    dispatch(updateIntroducedProfile({ journey, text })).catch(() => {});
    return () => navigationService.goBack();
  };
  const { submit, isBusy } = useSubmit(() => (isNew ? create() : send(edit)));
  const { submit: decline } = useSubmit(() => dispatch(declineIntroduction()));

  const write = (words: string) => {
    setText(words);
    onWrite?.(words);
  };
  const press = () => {
    keyboard.dismiss();
    setHasTried(true);
    if (isComplete) void submit();
    else missing?.show();
  };

  const select = t('posts.introduction.select');
  return (
    <View
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
      }}
      style={isFeedEmpty && styles.alone}
      testID="introductionEditor">
      {isNew && (
        <View style={styles.heading}>
          <Text bold center size={22} lineHeight={28} role="heading">
            {t('posts.introduction.header.first_line')}
          </Text>
          <Text center size={16} lineHeight={22}>
            {t('posts.introduction.header.second_line')}
          </Text>
        </View>
      )}
      <View style={styles.card}>
        <Image
          source={images.introduction.introductionBg}
          style={[introductionStyles.picture, introductionStyles.onCard]}
        />
        {isNew && (
          <IconButton
            isAwesomeIcon
            name="times"
            iconSize={16}
            iconColor="white"
            aria-label={t('common.buttons.close')}
            onPress={() => void decline()}
            style={styles.close}
            testID="introductionClose"
          />
        )}
        <ProfilePhoto isMissing={hasTried} />
        <TranslatedText bold style={introductionStyles.greeting} textStyle={introductionStyles.greetingText}>
          {t('posts.introduction.sub_header', { name: user?.name })}
        </TranslatedText>
        <View style={introductionStyles.line} />
        <View style={styles.form}>
          <SelectorRow
            label={t('posts.introduction.origin_text')}
            value={origin}
            placeholder={select}
            isMissing={hasTried && !origin}
            onPress={chooseOrigin}
            testID="introductionOrigin"
          />
          {hasNeighborhoods && (
            <SelectorRow
              label={t('posts.introduction.current_text')}
              value={currentlyLiveIn}
              placeholder={select}
              isMissing={hasTried && !currentlyLiveIn}
              onPress={chooseNeighborhood}
              testID="introductionNeighborhood"
            />
          )}
          <SelectorRow
            label={t('posts.introduction.arrival_date_text')}
            value={arrivedDate && getArrival(arrivedDate, texts)}
            placeholder={t('posts.introduction.when')}
            isMissing={hasTried && !arrivedDate}
            onPress={chooseDate}
            testID="introductionArrival"
          />
          <OwnWords
            text={text}
            onChange={write}
            onFocus={isNew ? () => scrollToOffset?.({ offset: height.current + BELOW_FIELD }) : undefined}
          />
          <TextButton size="big" busy={isBusy} onPress={press} testID="introductionSubmit">
            {t('posts.introduction.post_action')}
          </TextButton>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The keyboard can push it up.
  alone: { marginBottom: 500 },
  heading: { gap: 5, marginTop: 15, marginHorizontal: 15 },
  card: { ...commonStyles.shadow, margin: 10, borderRadius: 15 },
  close: { position: 'absolute', top: 10, right: 10 },
  form: { gap: 15, padding: 15, paddingTop: 0 },
});
