import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { LoadingBackground } from '@/components/kit/states/LoadingBackground';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { findImage } from '@/core/images';
import { isRTL } from '@/core/text/direction';
import { getFirstName } from '@/core/text/names';
import { commonStyles, vardumColors } from '@/core/tokens';
import { chatInteractionDefinitions } from '@/core/vocabulary/chat';
import { useTexts } from '@/i18n/useTexts';
import type { ChatUser } from '@/platform/hostedChat/types';
import { navigationService } from '@/shell/navigation/navigationService';
import type { ChatInteraction } from '@/shell/session/chat/conversation';
import { getPost } from '@/store/actions/postPageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { PostPicture, PostSummary } from '../../PostSummary';

type Props = {
  interaction: ChatInteraction;
  /** Whom it is proposed to. */
  recipient: Partial<ChatUser>;
  mediaWidth: number;
};

/** Above a message: what it proposes, or the post that it is about. */
export function InteractionCard({ interaction: { type, entityId }, recipient, mediaWidth }: Props) {
  const definition = chatInteractionDefinitions[type];
  if (!definition) return null;
  if (definition.isBoardsInteraction) return <PostCard postId={entityId} width={mediaWidth} />;
  return <ProposalCard definition={definition} recipient={recipient} width={mediaWidth} />;
}

type ProposalProps = Pick<Props, 'recipient'> & {
  definition: NonNullable<(typeof chatInteractionDefinitions)[string]>;
  width: number;
};

function ProposalCard({ definition: { name, iconColor, titleColor }, recipient, width }: ProposalProps) {
  const { t } = useTexts();
  const firstName = recipient.firstName || getFirstName(recipient.name);
  const subtitle = t(`chat.interactions.${name}.chat_message.subtitle`, { firstName });
  return (
    <View style={[styles.card, { width }]}>
      <View style={styles.proposal}>
        {/* The picture's own colour goes on beside it. */}
        <LoadingBackground backgroundColor={iconColor} />
        <Image source={findImage(`interactions.${name}`)} resizeMode="contain" style={styles.picture} />
      </View>
      <Text bold center size={16} lineHeight={22} color={titleColor} forceRTL={isRTL(subtitle)} style={styles.subtitle}>
        {subtitle}
      </Text>
    </View>
  );
}

function PostCard({ postId = '', width }: { postId?: string; width: number }) {
  const dispatch = useAppDispatch();
  const post = useAppSelector(({ postPage }) => postPage[postId]?.post);

  const load = useEffectEvent(() => {
    // It keeps its loading look, and the request layer has reported the failure.
    if (postId && !post) dispatch(getPost({ postId })).catch(() => {});
  });
  useEffect(() => load(), []);

  if (!post) {
    return (
      <View style={[styles.card, styles.loadingCard, { width }]}>
        <View style={styles.postPicture}>
          <LoadingBackground />
        </View>
      </View>
    );
  }
  const open = () =>
    navigationService.navigateToPost({
      entityId: post.id,
      preventFirstFetchPost: true,
      postType: post.payload?.postType,
    });
  return (
    <Touchable activeOpacity={0.9} hitSlop={0} onPress={open} style={[styles.card, { width }]}>
      <PostPicture post={post} style={styles.postPicture} />
      <View style={styles.postTexts}>
        <PostSummary post={post} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 15, ...commonStyles.smallShadow, backgroundColor: vardumColors.white },
  loadingCard: { minHeight: 210 },
  proposal: { height: 175 },
  picture: { width: '100%', height: '100%' },
  subtitle: { padding: 15 },
  postPicture: { width: '100%', height: 150, overflow: 'hidden', borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  postTexts: { padding: 15, paddingTop: 10 },
});
