import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useUser } from '@/components/kit/hooks/useUser';
import { VardumIcon } from '@/components/kit/icons';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { Triangle } from '@/components/kit/layout/Triangle';
import { TurningRow, mirrored, turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { isIOS } from '@/core/device';
import type { MentionRecord } from '@/core/records/comment';
import { isHebrewOrArabic, isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { HtmlTextWithLinks } from '../../richText/HtmlTextWithLinks';
import { kindOf, openActor, type Actor } from '../actors';
import { parseNamePlaceholder } from '../texts/parseNamePlaceholder';

export type Recommendation = {
  entityId?: string;
  /** "post" or "listitem" */
  entityType?: string;
  entity?: {
    actor?: Actor | null;
    creator?: Actor | null;
    payload?: { text?: string | null; mentions?: MentionRecord[] };
    mentions?: MentionRecord[];
    description?: string | null;
    listId?: string;
    listName?: string;
  } | null;
};

/** Who recommended a place, and in what words: those of a post, or of an item in a list. */
export function EntityRecommendedBy({ data: { entity, entityType } }: { data: Recommendation }) {
  const { t } = useTexts();
  const user = useUser();
  const actor = entity?.actor ?? entity?.creator ?? {};
  const isListItem = entityType === entityTypes.LIST_ITEM;
  const text = isListItem ? entity?.description : entity?.payload?.text;
  const title = t('entity_recommended_by.recommended_by');
  const isRightToLeft = isRTL(title);
  const pointer = [styles.pointer, isRightToLeft ? styles.pointerOnRight : styles.pointerOnLeft];

  return (
    <View style={styles.block}>
      <TurningRow text={title} style={styles.header}>
        <Avatar
          size="small1"
          entityId={actor.id}
          entityType={kindOf(actor)}
          name={actor.name}
          thumbnail={actor.media?.thumbnail}
          themeColor={actor.themeColor}
        />
        <Touchable role="link" style={styles.names} onPress={() => openActor(actor)}>
          <Text alignLocale size={11} lineHeight={13} color={vardumColors.b60}>
            {title}
          </Text>
          <Text bold size={13} lineHeight={16} color={vardumColors.realBlack} numberOfLines={1}>
            {actor.name}
          </Text>
        </Touchable>
      </TurningRow>
      <View style={styles.bubble}>
        {isListItem && (
          <ListLine
            id={entity?.listId}
            name={parseNamePlaceholder({ name: entity?.listName ?? '' }, user)}
            isRightToLeft={isRightToLeft}
          />
        )}
        <HtmlTextWithLinks
          text={text}
          mentions={isListItem ? undefined : (entity?.payload?.mentions ?? entity?.mentions)}
          lineHeight={isIOS ? 22 : 20}
          numberOfLines={3}
          textStyle={styles.text}
          ctaTextStyle={styles.more}
        />
        <Triangle direction="up" width={10} height={5} color={vardumColors.b90} style={[pointer, styles.edge]} />
        <Triangle direction="up" width={10} height={5} color={vardumColors.paleGreyTwo} style={pointer} />
      </View>
    </View>
  );
}

function ListLine({ id, name, isRightToLeft }: { id?: string; name: string; isRightToLeft: boolean }) {
  const { t } = useTexts();
  const isOther = isHebrewOrArabic(name);
  return (
    <>
      <Touchable
        role="link"
        style={[turnedRow(isRightToLeft), styles.listLine]}
        onPress={() => navigationService.navigate(screenNames.ListView, { entityId: id })}>
        <Text size={13} lineHeight={isOther ? 13 : 17} color={vardumColors.b30}>
          {t('entity_recommended_by.from_list')}
        </Text>
        <Text
          bold
          size={isOther ? 14 : 13}
          lineHeight={17}
          numberOfLines={1}
          color={vardumColors.pinkishRed}
          style={[styles.listName, isRightToLeft && styles.right]}>
          {name}
        </Text>
        <VardumIcon name="right-arrow" size={12} color={vardumColors.pinkishRed} style={mirrored(isRightToLeft)} />
      </Touchable>
      <DashedBorder style={styles.separator} />
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, marginTop: 10, marginBottom: 16 },
  header: { gap: 10 },
  names: { flexShrink: 1 },
  bubble: {
    paddingHorizontal: 15,
    paddingVertical: 11,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  pointer: { position: 'absolute', top: -5 },
  edge: { top: -6 },
  pointerOnLeft: { left: 9 },
  pointerOnRight: { right: 9 },
  text: { fontSize: 16, color: vardumColors.b30 },
  more: { backgroundColor: vardumColors.paleGreyTwo },
  listLine: { gap: 4 },
  listName: { flex: 1, textAlign: 'left' },
  right: { textAlign: 'right' },
  separator: { marginVertical: 10 },
});
