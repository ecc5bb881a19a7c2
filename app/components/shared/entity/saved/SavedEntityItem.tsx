import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useDenormalizedData } from '@/components/kit/hooks/useDenormalizedData';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { Icon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { EntityImagePlaceholder } from '@/components/media/EntityImagePlaceholder';
import { Image } from '@/components/media/Image';
import { getCommunityCurrencyCode } from '@/core/communityFeatures';
import images from '@/core/images';
import type { ItemEntry, MediaRecord } from '@/core/records/common';
import { commonStyles, vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { groupType as groupTypes } from '@/core/vocabulary/groups';
import { uiColorDefinitions, uiDefinitions } from '@/core/vocabulary/looks';
import { useTexts, type Texts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';

import { HtmlTextWithLinks } from '../../richText/HtmlTextWithLinks';
import { getTopicName } from '../../themes/themeLooks';
import type { CompactEntity } from '../compact/types';
import { convertOfferToTranslatedString, getDaysLeftValues } from '../texts/dealTexts';
import { parseNamePlaceholder } from '../texts/parseNamePlaceholder';
import { getPostTypeName } from '../texts/postTexts';

type SavedEntity = CompactEntity & { payload?: { media?: MediaRecord | null } | null };
type Item = Partial<ItemEntry<SavedEntity>>;

function getPicture({ payload, media }: SavedEntity, entityType: string) {
  if (entityType === entityTypes.POST) return payload?.media?.url;
  return entityType === entityTypes.LIST ? media?.url : media?.thumbnail;
}

/** After the name of the kind: how much it holds, and what it is about. */
function describe(entity: CompactEntity, entityType: string, { t, p }: Texts) {
  const { totalItems, membersCount, tags } = entity;
  const isGroup = entityType === entityTypes.GROUP;
  const [tag] = tags ?? [];
  return [
    entityType === entityTypes.LIST && totalItems ? p(totalItems, 'search.result.num_of_items') : undefined,
    isGroup && membersCount ? p(membersCount, 'search.result.num_of_members') : undefined,
    !isGroup && tag ? t(`shared.tags.${tag}`) : undefined,
  ].filter(Boolean);
}

function getName(entity: CompactEntity, entityType: string, texts: Texts, user: ReturnType<typeof useUser>) {
  const { name, groupType } = entity;
  if (groupType === groupTypes.TOPIC) return getTopicName(entity, texts);
  return entityType === entityTypes.LIST ? parseNamePlaceholder({ ...entity, name: name ?? '' }, user) : name;
}

/** One of many things that somebody has saved, or that belong to one subject: a thin row. */
export function SavedEntityItem({ data }: Pick<ListItemProps<ItemEntry>, 'data'>) {
  const texts = useTexts();
  const user = useUser();
  const isRightToLeft = useIsRightToLeft();
  const { entity, entityType = '', entityId = '' } = useDenormalizedData<Item>(data);
  if (!entity) return null;

  const { payload, groupType } = entity;
  const postType = entityType === entityTypes.POST ? payload?.postType : undefined;
  const picture = getPicture(entity, entityType);
  const title = (payload?.title ?? getName(entity, entityType, texts, user))?.trim();
  const open = () =>
    navigationService.navigateToEntity({ entityType, contentType: postType, params: { entityId, groupType } });

  return (
    <Touchable activeOpacity={1} onPress={open} style={[commonStyles.shadow, turnedRow(isRightToLeft), styles.row]}>
      <View style={[styles.picture, isRightToLeft ? styles.roundOnRight : styles.roundOnLeft]}>
        {picture ? (
          <Image source={{ uri: picture }} style={styles.fill} />
        ) : (
          <Placeholder type={postType ?? entityType} />
        )}
      </View>
      <View style={styles.texts}>
        {postType === postTypes.DEAL ? (
          <DealLine deal={payload} currencyCode={getCommunityCurrencyCode(user)} />
        ) : (
          <Text size={13} lineHeight={16} numberOfLines={1} color={vardumColors.b60}>
            <Text size={13} lineHeight={16} color={vardumColors.green}>
              {postType ? getPostTypeName(postType, texts) : texts.t(`entity_type_to_name.${entityType}`)}
            </Text>
            {describe(entity, entityType, texts).map(detail => `\u00A0·\u00A0${detail}`)}
          </Text>
        )}
        {title ? (
          <Text bold size={16} lineHeight={20} numberOfLines={2} style={isRightToLeft ? styles.right : styles.left}>
            {title}
          </Text>
        ) : payload?.text ? (
          // Questions have no title.
          <HtmlTextWithLinks
            text={payload.text}
            mentions={entity.mentions}
            numberOfLines={2}
            showExpand={false}
            showTranslateButton={false}
            onLinkPress={false}
            lineHeight={20}
            textStyle={styles.text}
          />
        ) : null}
      </View>
    </Touchable>
  );
}

/** Some types have a picture for it, the others their glyph. */
function Placeholder({ type }: { type: string }) {
  if (Object.hasOwn(images.entityImagePlaceholders, type))
    return <EntityImagePlaceholder size="small" entityType={type} />;
  const { name, isVardumIcon } = uiDefinitions[type] ?? uiDefinitions.list;
  return (
    <View style={[styles.fill, styles.glyph]}>
      <Icon name={name} isAwesomeIcon={!isVardumIcon} weight="solid" size={28} color={uiColorDefinitions[type]} />
    </View>
  );
}

type DealProps = { deal: CompactEntity['payload']; currencyCode?: string };

function DealLine({ deal, currencyCode }: DealProps) {
  const texts = useTexts();
  const { price, offer, endTime, daysLeft } = deal?.templateData ?? {};
  const words = convertOfferToTranslatedString({ price, offer, currencyCode }, texts);
  const expiry = getDaysLeftValues({ dateTime: endTime, daysLeft, active: deal?.active }, texts).value;
  return (
    <Text size={13} lineHeight={16} numberOfLines={1}>
      <TranslatedText bold size={13} color={vardumColors.lightIndigo}>
        {words}
      </TranslatedText>
      {words && expiry && ' • '}
      <TranslatedText size={13}>{expiry}</TranslatedText>
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 80, marginHorizontal: 15, marginTop: 10, borderRadius: 10, backgroundColor: vardumColors.white },
  picture: { width: 80, height: 80, overflow: 'hidden' },
  roundOnLeft: { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  roundOnRight: { borderTopRightRadius: 10, borderBottomRightRadius: 10 },
  fill: { width: '100%', height: '100%' },
  glyph: { alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.paleGreyFour },
  texts: { flex: 1, gap: 4, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 12 },
  text: { fontSize: 16 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
});
