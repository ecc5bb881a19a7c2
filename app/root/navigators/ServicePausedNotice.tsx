import { ScrollView, StyleSheet } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import images from '@/core/images';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useAppSelector } from '@/store/hooks';

/** What a signed-in member sees while the service is paused. The texts are English in every language. */
export function ServicePausedNotice() {
  const name = useAppSelector(state => state.auth.user?.name) || 'vardum user';
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content} testID="servicePausedNotice">
      <HeaderStatusBar barStyle="light-content" />
      <Text bold size={24} lineHeight={32} color={vardumColors.white}>
        Hello, {name}.{' '}
      </Text>
      {paragraphs.map(paragraph => (
        <Text key={paragraph} size={17} lineHeight={25} color={vardumColors.white}>
          {paragraph}
        </Text>
      ))}
      <Image source={images.common.vardum_logo} style={styles.logo} resizeMode="contain" />
    </ScrollView>
  );
}

const paragraphs = [
  "Thank you for your continued patronage, and we hope the connections you've made and the content we've provided have been helpful.",
  'We want to let you know that we are going through some changes and need to pause the Vardum service for a while.',
  "While we're offline, we'll be working hard to make some enhancements and improvements and look forward to coming back strong later this fall. Thank you for your patience, and we look forward to seeing you again soon.",
];

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.green },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 30,
    paddingTop: uiConstants.PHONE_BAR_HEIGHT_TRANSLUCENT + 30,
    paddingBottom: uiConstants.FOOTER_MARGIN_BOTTOM + 30,
  },
  logo: { alignSelf: 'center', width: 140, height: 60, marginTop: 20 },
});
