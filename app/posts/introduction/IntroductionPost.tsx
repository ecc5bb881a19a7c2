import { Pressable, StyleSheet, View } from 'react-native';

import { Avatar } from '@/components/kit/pictures/Avatar';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { Image } from '@/components/media/Image';
import { EntityAction } from '@/components/shared/entity/action/EntityAction';
import { openProfile } from '@/components/shared/entity/actors';
import { HtmlText } from '@/components/shared/richText/HtmlText';
import images from '@/core/images';
import type { PostRecord } from '@/core/records/post';
import { componentNamesForAnalytics } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';

import { introductionStyles } from './introductionStyles';
import { cardFrame } from '../cardFrame';
import { PostFooter } from '../footer/PostFooter';
import { PostActionSheetButton } from '../menu/PostActionSheetButton';

type Props = { data: PostRecord; isPostPage?: boolean; originType?: string };

/** A member tells the community who they are and how they came. */
export function IntroductionPost({ data: post, isPostPage = false, originType }: Props) {
  const { t } = useTexts();
  const isOwn = useAppSelector(selectMemberId) === post.actor?.id;
  const { actor, payload } = post;
  const { name, themeColor, media } = actor ?? {};
  const { introText = '' } = payload?.templateData ?? {};
  return (
    <View style={cardFrame(isPostPage)} testID="introductionPost">
      <Pressable accessible={false} onPress={actor && (() => openProfile(actor))}>
        <Image
          source={images.introduction.introductionBg}
          style={[introductionStyles.picture, !isPostPage && introductionStyles.onCard]}
        />
        <Avatar
          size="large1"
          entityId={actor?.id}
          name={name}
          themeColor={themeColor}
          thumbnail={media?.thumbnail}
          style={styles.face}
          imageStyle={[introductionStyles.face, styles.faceImage]}
        />
        <TranslatedText bold style={introductionStyles.greeting} textStyle={introductionStyles.greetingText}>
          {t('posts.introduction.sub_header', { name })}
        </TranslatedText>
        {!isOwn && <PostActionSheetButton post={post} isPostPage={isPostPage} iconColor="white" style={styles.menu} />}
      </Pressable>
      <View style={introductionStyles.line} />
      <HtmlText
        showFullText={isPostPage}
        numberOfLines={7}
        value={introText + (introText.endsWith('\n') ? '' : ' ') + (payload?.text ?? '')}
        lineHeight={22}
        textStyle={styles.text}
        wrapperStyle={styles.words}
      />
      {isOwn ? (
        <View style={introductionStyles.line} />
      ) : (
        <EntityAction
          data={post}
          actor={actor}
          contentType={postTypes.INTRODUCTION}
          entityType={entityTypes.POST}
          originType={originType}
        />
      )}
      <PostFooter post={post} originType={originType} componentName={componentNamesForAnalytics.FOOTER} />
    </View>
  );
}

const styles = StyleSheet.create({
  face: { alignSelf: 'center' },
  faceImage: { alignSelf: 'auto' },
  menu: { position: 'absolute', top: 10, right: 10 },
  words: { margin: 15 },
  text: { fontSize: 16, lineHeight: 22 },
});
