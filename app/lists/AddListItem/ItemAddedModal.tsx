import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { ImageBottomRound } from '@/components/kit/pictures/ImageBottomRound';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { DialogWindow } from '@/components/shared/modals/DialogWindow';
import { DialogButton, DialogCard } from '@/components/shared/modals/parts/DialogCard';
import { getFirstName } from '@/core/text/names';
import { vardumColors } from '@/core/tokens';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

type Props = { show: boolean; mediaUrl?: string | null; listId: string; itemId?: string; pageId?: string };

const PORTRAIT = 89;

/** Thanks a member who was asked in the feed for something to add. */
export function ItemAddedModal({ show, mediaUrl, listId, itemId, pageId }: Props) {
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const user = useUser();
  const portrait = user?.media?.profile;

  const openList = () => {
    navigationService.goBack();
    navigationService.navigate(screenNames.ListView, {
      entityId: listId,
      initialFocusedItem: itemId,
      initialFocusedPage: pageId,
    });
  };
  return (
    <DialogWindow show={show} style={styles.window}>
      <DialogCard style={styles.card}>
        <ImageBottomRound mediaUrl={mediaUrl ?? undefined} />
        {portrait && (
          <Image source={{ uri: portrait }} style={[styles.portrait, { left: (width - PORTRAIT - 30) / 2 }]} />
        )}
        <View style={[styles.texts, portrait !== undefined && styles.belowPortrait]}>
          <Text bold center size={20} lineHeight={26} role="heading">
            {t('add_list_item.added_modal.title', { name: getFirstName(user?.name) })}
          </Text>
          <Text center size={20} lineHeight={26}>
            {t('add_list_item.added_modal.text')}
          </Text>
          <DialogButton color={vardumColors.azure} onPress={openList} testID="viewListButton">
            {t('add_list_item.added_modal.view_list_button')}
          </DialogButton>
          <Touchable onPress={() => navigationService.resetToHomePage(true)} style={styles.later}>
            <Text center size={16} color={vardumColors.azure}>
              {t('add_list_item.added_modal.dismiss_button')}
            </Text>
          </Touchable>
        </View>
      </DialogCard>
    </DialogWindow>
  );
}

const styles = StyleSheet.create({
  window: { paddingHorizontal: 15 },
  card: { padding: 0, borderRadius: 15 },
  portrait: {
    position: 'absolute',
    top: 163,
    width: PORTRAIT,
    height: PORTRAIT,
    borderWidth: 3,
    borderRadius: PORTRAIT,
    borderColor: vardumColors.white,
  },
  texts: { gap: 12, padding: 20 },
  belowPortrait: { marginTop: 45 },
  later: { alignSelf: 'center', padding: 5 },
});
