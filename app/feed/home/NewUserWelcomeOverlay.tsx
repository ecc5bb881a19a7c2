import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { VardumIcon } from '@/components/kit/icons';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { Video } from '@/components/kit/pictures/Video';
import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { Text } from '@/components/kit/texts/Text';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { isHebrewOrArabic } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { videoAssets } from '@/core/videoAssets';
import { useTexts } from '@/i18n/useTexts';
import { turnOffNewUserWelcome } from '@/shell/session/onboarding';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMember } from '@/store/selectors/member';
import { analytics } from '@/telemetry/analytics';

import { sendFirstView } from './visits';

const glide = (value: Animated.Value, toValue: number, timing: { delay: number; duration: number }) =>
  Animated.timing(value, { toValue, ...timing, useNativeDriver: hasNativeDriver });

/** Welcomes a member who has just finished the sign-up, and fades away by itself. */
export function NewUserWelcomeOverlay({ onClose }: { onClose: () => void }) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectMember);
  const isNew = useAppSelector(({ auth }) => Boolean(auth.newUser));
  const [isShown, setIsShown] = useState(isNew);
  const [videoLoaded, setVideoLoaded] = useState(false);
  const [opacity] = useState(() => new Animated.Value(1));
  const [communityTextOpacity] = useState(() => new Animated.Value(0));
  const { width } = useWindowDimensions();

  const close = useEffectEvent(() => {
    dispatch(turnOffNewUserWelcome());
    setIsShown(false);
    onClose();
  });
  const report = useEffectEvent(() => {
    if (!user) return;
    const joined = { screenName: 'Joined', origin: 'Enable Notifications', entityId: user.id, entityName: user.name };
    analytics.viewEvents.entityView(joined).dispatch();
    void sendFirstView(user);
  });
  useEffect(() => {
    if (!isShown) return;
    report();
    const passing = Animated.parallel([
      glide(opacity, 0, { delay: 5000, duration: 750 }),
      glide(communityTextOpacity, 1, { delay: 1000, duration: 300 }),
    ]);
    // A link may lead elsewhere half-way: then too it is over.
    passing.start(() => close());
    return () => passing.stop();
  }, [isShown, opacity, communityTextOpacity]);

  const { originNativesName, destinationCountryCode, destinationCountryName } = user?.nationalityGroup ?? {};
  const people = addSpaceOnCapitalsAndCapitalize(
    t(`common.natives_name.${originNativesName}`, { defaultValue: originNativesName }),
  );
  const country = t(`onboarding.new_user_nationality.${destinationCountryCode}`, {
    defaultValue: destinationCountryName,
  });
  return (
    <ModalWindow isOpen={isShown} fades={false}>
      <Animated.View style={[styles.layer, { width, opacity }]} testID="newUserWelcome">
        <Video
          muted
          volume={0}
          resizeMode="cover"
          source={videoAssets.welcome.welcome}
          onLoad={() => setVideoLoaded(true)}
          style={styles.video}
        />
        {videoLoaded && (
          <Animated.View style={[styles.title, { top: country.length > 20 ? 90 : 70, opacity: communityTextOpacity }]}>
            <Name>{people}</Name>
            <VardumIcon name="vardum-symbol" size={35} color={vardumColors.white} />
            <Name>{country}</Name>
          </Animated.View>
        )}
      </Animated.View>
    </ModalWindow>
  );
}

function Name({ children }: { children: string }) {
  const look = isHebrewOrArabic(children) ? { size: 30, lineHeight: 36 } : { size: 24, lineHeight: 30 };
  return (
    <View>
      <Text bold center {...look} color={vardumColors.white}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: vardumColors.white },
  video: { width: '100%', height: '100%' },
  title: {
    position: 'absolute',
    left: 15,
    right: 15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
});
