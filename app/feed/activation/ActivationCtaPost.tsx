import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { Text } from '@/components/kit/texts/Text';
import { dayjs } from '@/core/dates/formatter';
import images from '@/core/images';
import type { ActivationRecord } from '@/core/records/post';
import { commonStyles, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { ActivationPostSeeMoreFooter } from '@/posts/activation/ActivationPostSeeMoreFooter';
import type { ScreenContext } from '@/posts/cardProps';
import { ItemCtaHeader } from '@/posts/header/ItemCtaHeader';
import { addHiddenPost } from '@/shell/session/hiddenItems';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectNationalityGroup } from '@/store/selectors/member';

import { ActivationCtaArea } from './ActivationCtaArea';

type Props = ScreenContext & {
  data?: ActivationRecord;
  originType?: string;
  /** Keeps its distance from the edges of the feed. */
  isFeedPost?: boolean;
  /** Among the activations of a profile, it is small and only invites. */
  isJourneyActivation?: boolean;
  scrollToFeedTop?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A question or proposal that the app puts to the community, with the way to answer it. */
export function ActivationCtaPost({ data: activation, isFeedPost = false, style, scrollToFeedTop, ...place }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const totals = useAppSelector(selectNationalityGroup)?.totals;
  const isHidden = useAppSelector(({ auth }) => Boolean(activation && activation.id in auth.hiddenPosts));
  if (!activation || isHidden) return null;

  const { id, fields = {}, numOfSimilarAnswers } = activation;
  const { header, body, media } = fields;
  const { isJourneyActivation = false } = place;
  const hideForToday = () => void dispatch(addHiddenPost(id, { expiration: dayjs().add(1, 'day').valueOf() }));

  return (
    <View style={[styles.card, isFeedPost && styles.inFeed, style]} testID="activationCtaPost">
      <ItemCtaHeader
        isTitleBold
        size={isJourneyActivation ? 'small' : 'medium'}
        mediaUrl={media?.thumbnail || media?.url}
        mediaSource={images.common.gradientGreenWithVardumLogo}
      />
      <View style={styles.content}>
        {isJourneyActivation ? (
          <>
            <Text bold center size={16} lineHeight={20} numberOfLines={2} style={styles.shortTitle}>
              {header}
            </Text>
            <DashedBorder />
          </>
        ) : (
          <>
            <Text bold center size={24} lineHeight={25} role="heading">
              {header}
            </Text>
            {Boolean(body) && (
              <Text center size={18} lineHeight={24}>
                {body}
              </Text>
            )}
          </>
        )}
        <ActivationCtaArea {...place} data={activation} onCreated={scrollToFeedTop} />
      </View>
      {!isJourneyActivation && (
        <>
          <ActivationPostSeeMoreFooter
            {...place}
            totals={totals}
            data={activation}
            activationId={id}
            count={numOfSimilarAnswers}
            title={header}
            scrollToFeedTop={scrollToFeedTop}
          />
          <IconButton
            isAwesomeIcon
            name="times"
            iconSize={16}
            aria-label={t('common.buttons.close')}
            onPress={hideForToday}
            style={styles.close}
            testID="activationClose"
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...commonStyles.shadow, marginTop: 15, marginBottom: 10, borderRadius: 15 },
  inFeed: { marginHorizontal: 10 },
  content: { gap: 10, padding: 15 },
  shortTitle: { height: 40 },
  close: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 35,
    height: 35,
    borderRadius: 35,
    backgroundColor: vardumColors.white,
    ...commonStyles.smallShadow,
  },
});
