import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { Video } from '@/components/kit/pictures/Video';
import { Text } from '@/components/kit/texts/Text';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { uiConstants, vardumColors } from '@/core/tokens';
import { waitAtMost } from '@/core/values';
import { videoAssets } from '@/core/videoAssets';
import { useTexts } from '@/i18n/useTexts';
import { finishedOnBoarding } from '@/shell/session/onboarding';
import { pushService } from '@/shell/session/pushService';
import { useAppDispatch } from '@/store/hooks';
import { analytics } from '@/telemetry/analytics';

import { SubmitButton, Wrapper } from '../kit';
import { StepTitle } from '../kit/StepTitle';
import { useNoWayBack } from '../wizard/useWizardStep';

/** A push service that doesn't answer must not keep the member out. */
const LONGEST_WAIT = 15_000;

/** The last step on an iPhone, where the app has to ask before it may notify. */
export function AllowNotifications() {
  const dispatch = useAppDispatch();
  const { t } = useTexts();
  const { height } = useWindowDimensions();
  const user = useUser();
  const isAnswered = useRef(false);
  useNoWayBack();

  const { submit: answer, isBusy } = useSubmit(async (enabled: boolean) => {
    if (isAnswered.current || !user) return;
    isAnswered.current = true;
    analytics.actionEvents.onboardingEnableNotificationsPopup({ userId: user.id, enabled }).dispatch();
    if (enabled) await waitAtMost(LONGEST_WAIT, pushService.register(user));
    dispatch(finishedOnBoarding());
  });

  const isSmall = height <= uiConstants.NORMAL_DEVICE_HEIGHT;
  return (
    <Wrapper>
      <HeaderStatusBar barStyle="dark-content" />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: isSmall ? 50 : 120 }]}>
        <Video source={videoAssets.welcome.notification} muted repeat volume={0} style={styles.video} />
        <StepTitle center style={styles.title}>
          {t('onboarding.allow_notifications.title')}
        </StepTitle>
        <Text center size={16} lineHeight={22} color={vardumColors.b60}>
          {t('onboarding.allow_notifications.description')}
        </Text>
        <SubmitButton
          label={t('onboarding.allow_notifications.approve_button')}
          busy={isBusy}
          onPress={() => answer(true)}
          wrapperStyle={styles.approve}
        />
        <Touchable onPress={() => answer(false)} style={styles.decline} testID="disallowNotificationsButton">
          <Text center size={13} color={vardumColors.b60}>
            {t('onboarding.allow_notifications.decline_button')}
          </Text>
        </Touchable>
      </ScrollView>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 30, paddingBottom: 20 },
  video: { width: 270, maxWidth: '100%', height: 233 },
  title: { marginTop: 20, marginBottom: 8 },
  approve: { alignSelf: 'stretch', marginTop: 30 },
  decline: { marginTop: 10, padding: 10 },
});
