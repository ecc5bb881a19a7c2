import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { VardumIcon } from '@/components/kit/icons';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { HeaderStatusBar } from '@/components/shared/headers/HeaderStatusBar';
import { usePartitionLevel } from '@/components/shared/themes/usePartitionLevel';
import images from '@/core/images';
import type { ChosenAddress } from '@/core/records/search';
import { commonStyles, uiConstants, vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { updateProfile } from '@/store/actions/profileActions';
import { initSearchAddress } from '@/store/actions/searchAddressActions';
import { useAppDispatch } from '@/store/hooks';

const leave = () => navigationService.goBack();

/** Asks members where they live. The search stays open until the answer is saved. */
export function NoHoodView() {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const userId = useUser()?.id ?? '';
  const level = usePartitionLevel();
  const say = (name: string) => t(`no_hood_view.${level}.${name}`);
  const add = say('add_hood_button');

  const save = async ({ value, id }: ChosenAddress) => {
    const journey = { currentlyLiveIn: value, currentlyLiveInId: id };
    await dispatch(updateProfile({ userId, delta: { user: { journey } } }));
  };
  const search = () => {
    dispatch(initSearchAddress({ isNeighborhoods: true }));
    navigationService.navigate(screenNames.SearchAddress, { onAddressChosen: save });
  };

  return (
    <View style={styles.screen}>
      <HeaderStatusBar barStyle="light-content" />
      <Image source={images.neighborhood.no_hood} style={styles.picture} />
      <View style={styles.middle}>
        <Text bold center size={42} lineHeight={50} role="heading" color={vardumColors.white}>
          {say('title')}
        </Text>
        <Text bold center size={18} lineHeight={24} color={vardumColors.white}>
          {say('subtitle')}
        </Text>
        <Touchable onPress={search} style={styles.add} testID="addHoodButton">
          <TurningRow text={add} style={styles.addRow}>
            <VardumIcon name="location" size={17} color={vardumColors.white} />
            <Text bold size={18} lineHeight={24} color={vardumColors.white}>
              {add}
            </Text>
          </TurningRow>
        </Touchable>
      </View>
      <View style={styles.bottom}>
        <IconButton
          name="close"
          iconColor="white"
          aria-label={t('common.buttons.close')}
          onPress={leave}
          style={styles.close}
        />
        <Text center size={16} color={vardumColors.white} onPress={leave} style={styles.cancel}>
          {say('cancel')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: vardumColors.skyBlue },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  middle: { gap: 15, alignItems: 'center', paddingHorizontal: 30, paddingBottom: 60 },
  add: {
    marginTop: 15,
    paddingHorizontal: 30,
    paddingVertical: 15,
    borderRadius: 60,
    backgroundColor: vardumColors.green,
    ...commonStyles.greenBtnShadow,
  },
  addRow: { gap: 8 },
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 30 + uiConstants.FOOTER_MARGIN_BOTTOM,
    gap: 8,
    alignItems: 'center',
  },
  close: { width: 50, height: 50, borderRadius: 50, backgroundColor: vardumColors.lightWhite },
  cancel: { opacity: 0.7 },
});
