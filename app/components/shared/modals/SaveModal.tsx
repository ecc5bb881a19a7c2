import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { hasNativeDriver } from '@/components/kit/layout/nativeDriver';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { Text } from '@/components/kit/texts/Text';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { useTexts } from '@/i18n/useTexts';
import { saveToThemes } from '@/store/actions/savingActions';
import { tellFailure } from '@/store/ErrorModal';
import { useAppDispatch } from '@/store/hooks';

import { themesEnums } from '../themes/themeLooks';
import { ThemesChipsList } from '../themes/ThemesChipsList';

type Saving = Parameters<typeof saveToThemes>[0];

export type SaveModalProps = Omit<Saving, 'themes' | 'actor' | 'entityName' | 'nationalityGroupId'> & {
  name?: string;
  /** Where it is saved; "other" when none is known. */
  preSelectedThemes?: readonly string[] | null;
  /** Off, it saves unseen. */
  withDisplayModal?: boolean;
  /** Once, when the sheet has gone. */
  onClose: () => void;
};

/** Saves an entity as soon as it is drawn, tells the member into which collections, and goes away by itself. */
export function SaveModal({ name, preSelectedThemes, withDisplayModal = true, onClose, ...entity }: SaveModalProps) {
  const dispatch = useAppDispatch();
  const user = useUser();
  const { height } = useWindowDimensions();
  const [themes] = useState(() => (preSelectedThemes?.length ? preSelectedThemes : [themesEnums.OTHER]));
  const [isSaved, setIsSaved] = useState(false);
  const [sheet] = useState(() => new Animated.Value(0));
  const [progress] = useState(() => new Animated.Value(0));
  const isClosing = useRef(false);

  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    progress.stopAnimation();
    Animated.timing(sheet, { toValue: 0, duration: 400, useNativeDriver: hasNativeDriver }).start(onClose);
  };

  const save = useEffectEvent(async () => {
    if (!user) return onClose();
    const nationalityGroupId = user.nationalityGroup?.id;
    try {
      await dispatch(saveToThemes({ ...entity, themes, actor: user, entityName: name, nationalityGroupId }));
    } catch (error) {
      tellFailure(error);
      return withDisplayModal ? close() : onClose();
    }
    if (isClosing.current) return;
    setIsSaved(true);
    // A link may take the window away half-way: when the member comes back, the sheet has gone.
    Animated.timing(progress, { toValue: 1, duration: 2000, useNativeDriver: false }).start(close);
  });
  useEffect(() => void save(), []);

  if (!withDisplayModal) return null;

  const show = () => Animated.timing(sheet, { toValue: 1, duration: 350, useNativeDriver: hasNativeDriver }).start();
  const offset = sheet.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <ModalWindow isOpen fades={false} onShow={show}>
      <Animated.View style={[styles.backdrop, { opacity: sheet }]} />
      <Animated.View style={[styles.sheet, { transform: [{ translateY: offset }] }]}>
        {isSaved && <SavedTo themes={themes} close={close} />}
        <CloseButton onPress={close} />
        {isSaved && <Animated.View style={[styles.progress, { width }]} />}
      </Animated.View>
    </ModalWindow>
  );
}

function SavedTo({ themes, close }: { themes: readonly string[]; close: () => void }) {
  const { t } = useTexts();
  const direction = turnedRow(useIsRightToLeft());
  const text = { alignLocale: true, size: 16, lineHeight: 21 };
  return (
    <View style={styles.body}>
      <Text bold {...text} role="heading">
        {t('save_modal.saved_header')}
      </Text>
      <Text {...text} color={vardumColors.b60}>
        {t('save_modal.saved_subheader')}
      </Text>
      <ThemesChipsList
        isShowSaved
        themes={themes}
        originType={originTypes.SAVED_THEME}
        preNavAction={close}
        style={[direction, styles.themes]}
      />
    </View>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  return (
    <IconButton
      name="close"
      iconColor="b70"
      iconSize={16}
      aria-label={t('common.buttons.close')}
      onPress={onPress}
      style={[styles.close, isRightToLeft ? styles.onLeft : styles.onRight]}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: vardumColors.paleBlack },
  sheet: {
    marginTop: 'auto',
    minHeight: 52,
    overflow: 'hidden',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: vardumColors.white,
  },
  body: { paddingHorizontal: 15, paddingTop: 12, paddingBottom: 7 },
  themes: { flexGrow: 1, marginTop: 11, marginBottom: 9 },
  close: { position: 'absolute', top: 11 },
  onLeft: { left: 11 },
  onRight: { right: 11 },
  progress: { height: 3, borderRadius: 1, backgroundColor: vardumColors.green },
});
