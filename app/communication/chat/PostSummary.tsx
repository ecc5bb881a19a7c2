import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Icon } from '@/components/kit/icons';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { Image } from '@/components/media/Image';
import { LoadingImage } from '@/components/media/LoadingImage';
import { convertOfferToTranslatedString } from '@/components/shared/entity/texts/dealTexts';
import { findImage } from '@/core/images';
import type { PostRecord } from '@/core/records/post';
import { vardumColors } from '@/core/tokens';
import { chatInteractionDefinitions } from '@/core/vocabulary/chat';
import { postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { PostContentMeta } from '@/posts/content/PostContentMeta';
import { useAppSelector } from '@/store/hooks';
import { selectCurrencyCode } from '@/store/selectors/member';

type Post = Pick<PostRecord, 'payload' | 'tags' | 'context'>;

/** The first picture of a post that two members talk about, or what stands for its type. */
export function PostPicture({ post: { payload }, style }: { post: Post; style: StyleProp<ViewStyle> }) {
  const uri = payload?.mediaGallery?.[0]?.url;
  const postType = payload?.postType ?? '';
  const placeholder = findImage(`entityImagePlaceholders.${postType}`);
  const { iconName = 'tags', iconColor } = chatInteractionDefinitions[postType] ?? {};
  return (
    <View style={[styles.frame, style]}>
      {uri ? (
        <LoadingImage uri={uri} resizeMode="cover" style={styles.picture} />
      ) : placeholder ? (
        <Image source={placeholder} resizeMode="cover" style={styles.picture} />
      ) : (
        <Icon isAwesomeIcon name={iconName} weight="solid" size={30} color={iconColor} />
      )}
    </View>
  );
}

type Props = { post: Post; titleSize?: number; titleLines?: number };

/** What kind of post it is, what it offers and its title. */
export function PostSummary({ post: { payload, tags, context }, titleSize = 16, titleLines }: Props) {
  const texts = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const currencyCode = useAppSelector(selectCurrencyCode);
  const { postType, postSubType, title, templateData } = payload ?? {};
  const { price, offer } = templateData ?? {};
  const offerText =
    postType === postTypes.DEAL && convertOfferToTranslatedString({ price, offer, currencyCode }, texts);
  return (
    <>
      <PostContentMeta
        isLinkable={false}
        withMarginTop={false}
        tags={tags}
        contentType={postType}
        postSubType={postSubType}
        context={context}
        price={price}
      />
      {offerText && (
        <TranslatedText size={16} lineHeight={28} color={vardumColors.lightIndigo}>
          {offerText}
        </TranslatedText>
      )}
      <Text
        bold
        size={titleSize}
        lineHeight={titleSize > 16 ? 28 : 20}
        numberOfLines={titleLines}
        color={vardumColors.b30}
        style={isRightToLeft ? styles.right : styles.left}>
        {title}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: vardumColors.paleGreyTwo,
  },
  picture: { width: '100%', height: '100%' },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
