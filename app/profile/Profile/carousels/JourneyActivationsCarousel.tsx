import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { ActivationRecord } from '@/core/records/post';
import { isolateName, isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { postTypes } from '@/core/vocabulary/content';
import { ActivationCtaPost } from '@/feed/activation/ActivationCtaPost';
import { ActivationCarouselItem } from '@/feed/suggestedItems/ActivationCarouselItem';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { getSlot, slotPath } from '@/store/slots/paths';

type Props = { userId: string; name?: string; isViewingOwnActivations: boolean };

/** What the member has answered to the community's questions, and the questions that still wait. */
export function JourneyActivationsCarousel({ userId, name = '', isViewingOwnActivations }: Props) {
  const { t } = useTexts();
  const ownTitle = t('profile.view.my_journey.own_title');
  const path = slotPath('profile', 'activations', userId);
  const hasEntries = useAppSelector(state => Boolean(getSlot(state, path)?.data?.length));
  return (
    <View style={hasEntries && styles.block}>
      {hasEntries && (
        <Text
          bold
          alignLocale
          // A title that begins with a Hebrew name would begin on the right.
          forceLTR={isRTL(name) && !isRTL(ownTitle)}
          size={16}
          lineHeight={22}
          color={vardumColors.b30}
          role="heading"
          style={styles.title}>
          {isViewingOwnActivations
            ? ownTitle
            : t('profile.view.my_journey.others_title', { name: isolateName(name, ownTitle) })}
        </Text>
      )}
      <InfiniteScroll
        horizontal
        disableRefresh
        reducerStatePath={path}
        apiQuery={{ domain: 'activations', key: 'getActivations', params: { userId } }}
        ListItemComponent={JourneyActivation}
        ListErrorComponent={Nothing}
        keyExtractor={({ id }, index) => `${id}.${index}`}
        contentContainerStyle={styles.strip}
      />
    </View>
  );
}

/** The profile is worth seeing without them. */
const Nothing = () => null;

function JourneyActivation({ data: activation, index }: ListItemProps<ActivationRecord>) {
  const { post } = activation;
  if (!post) {
    return (
      <ActivationCtaPost
        isJourneyActivation
        data={activation}
        originType={originTypes.MY_PROFILE}
        style={styles.question}
      />
    );
  }
  const open = () =>
    navigationService.navigateToPost({ entityId: post.id, showKeyboard: false, postType: postTypes.ACTIVATION });
  return <ActivationCarouselItem data={post} itemNumber={index} onPress={open} style={styles.answer} />;
}

const styles = StyleSheet.create({
  block: { marginTop: 20 },
  title: { marginHorizontal: 15 },
  strip: { paddingHorizontal: 10 },
  question: { width: 220, height: 310, marginHorizontal: 5, borderRadius: 15 },
  answer: { marginTop: 15, marginBottom: 10, marginLeft: 5, marginRight: 5 },
});
