import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Icon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { getTranslatedName } from '@/core/countries/countries';
import type { UserRecord } from '@/core/records/member';
import { isolateName } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { groupPrivacyType } from '@/core/vocabulary/groups';
import { uiColorDefinitions, uiDefinitions, type UiDefinition } from '@/core/vocabulary/looks';
import { communityRoleTypes } from '@/core/vocabulary/members';
import { useTexts, type Texts } from '@/i18n/useTexts';

import type { Actor } from '../actors';
import { DetailLine } from './DetailLine';
import { LocationLine } from './LocationLine';
import type { CompactEntity } from './types';
import { getPostTypeName } from '../texts/postTexts';

type Props = {
  entity: CompactEntity;
  entityType: string;
  /** The type of the post, else of the entity. */
  contentType: string;
  actor?: Actor | null;
  user?: UserRecord | null;
  originType?: string;
  testIdPrefix: string;
};

/** What kind of thing it is and whose, under its title. */
export function CompactSubHeader(props: Props) {
  const { entity, entityType, originType } = props;
  if (entityType === entityTypes.GROUP) return <GroupLines {...props} />;
  if (entityType !== entityTypes.PAGE) return <KindAndAuthor {...props} />;
  if (entity.roles?.length && originType === originTypes.EXPERTS_LOBBY) return <ExpertLine {...props} />;
  return (
    <>
      <KindAndAuthor {...props} />
      <LocationLine isSubHeader location={entity.address} title={entity.name} />
    </>
  );
}

function GroupLines({ entity, user }: Props) {
  const { t, locale } = useTexts();
  const { nationalityGroup, community } = user ?? {};
  const countryName = nationalityGroup?.destinationCountryName;
  const nationality = getTranslatedName({ countryName, language: locale }) || countryName || nationalityGroup?.name;
  const place = entity.nationalityGroupId ? t('posts.group.nationality.all', { nationality }) : community?.cityName;
  const isPrivate = entity.privacyType === groupPrivacyType.PRIVATE;
  return (
    <>
      {place && (
        <DetailLine isSubHeader iconName="map-marker-alt" iconSize={13} lineHeight={20} color={vardumColors.azure}>
          {place}
        </DetailLine>
      )}
      <DetailLine isSubHeader iconName={isPrivate ? 'lock-alt' : 'users'} lineHeight={20} color={vardumColors.b70}>
        {t(isPrivate ? 'posts.group.private_group' : 'posts.group.public_group')}
      </DetailLine>
    </>
  );
}

/** "Job", "3 Items" and the like: what stands before the author's name. */
function describeKind({ entityType, contentType, entity }: Props, texts: Texts) {
  const kind =
    entityType === entityTypes.POST
      ? getPostTypeName(contentType, texts)
      : texts.t(`carousels.entity_type_names.${contentType}`);
  const total =
    entityType === entityTypes.LIST ? texts.p(entity.totalItems ?? 0, 'search.result.num_of_items') : undefined;
  return { kind, total };
}

/** Types of posts without a look of their own are drawn as what they resemble most. */
const anyPost = postTypes.STATUS_UPDATE;

function KindAndAuthor(props: Props) {
  const texts = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const { entity, entityType, contentType, actor, testIdPrefix } = props;
  const type = contentType in uiDefinitions ? contentType : anyPost;
  const color = uiColorDefinitions[type];
  const definition: UiDefinition = uiDefinitions[type] ?? uiDefinitions[anyPost];
  const author = entityType === entityTypes.LIST ? entity.creator : actor;
  const by = texts.t('feed.suggested_post.by');
  const { kind, total } = describeKind(props, texts);
  const authorship = entityType !== entityTypes.PAGE && author?.name && `${by} ${isolateName(author.name, by)}`;
  const details = [total, authorship].filter(Boolean);

  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      <Icon
        name={definition.name}
        isAwesomeIcon={!definition.isVardumIcon}
        weight="solid"
        size={definition.breadcrumbIconSize ?? 12}
        color={color}
        style={[styles.glyph, { lineHeight: definition.breadcrumbLineHeight ?? 14 }]}
        testID={`${testIdPrefix}${definition.name}_icon`}
      />
      <Text size={13} lineHeight={15} numberOfLines={1} color={vardumColors.b30} style={styles.text}>
        <Text size={13} lineHeight={15} color={color}>
          {kind}
        </Text>
        {details.map(detail => ` · ${detail}`).join('')}
      </Text>
    </View>
  );
}

function ExpertLine({ entity }: Props) {
  const { t } = useTexts();
  const isRightToLeft = useIsRightToLeft();
  const [role] = entity.roles ?? [];
  const [tag] = entity.tags ?? [];
  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      <Icon
        isAwesomeIcon
        name="badge-check"
        weight="solid"
        size={12}
        color={vardumColors.lightIndigo}
        style={styles.glyph}
      />
      {role === communityRoleTypes.EXPERT && (
        <Text size={13} lineHeight={15} numberOfLines={1} color={vardumColors.lightIndigo} style={styles.text}>
          {t('badges.expert.title', { tag: tag && t(`shared.tags.${tag}`) })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 6 },
  glyph: { width: 15, textAlign: 'center' },
  text: { flexShrink: 1 },
});
