import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { LinkPreviewCard, type LinkPreviewCardProps } from '@/components/shared/attachedMedia/LinkPreviewCard';
import { parseNamePlaceholder } from '@/components/shared/entity/texts/parseNamePlaceholder';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { dateAndTimeFormats } from '@/core/vocabulary/dates';
import { groupPrivacyType } from '@/core/vocabulary/groups';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { mediaTypes } from '@/core/vocabulary/media';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectList } from '@/store/selectors/entities';

import type { RouteEditorProps, SharedRecord } from '../contract';

type Describe = (shared: SharedRecord, texts: ReturnType<typeof useTexts>) => LinkPreviewCardProps | undefined;

const typesWithFace: (string | undefined)[] = [postTypes.STATUS_UPDATE, postTypes.NEWS];

/** Its first picture or video; else the author's face, or the colour of its type. */
function getPostPicture({ payload, actor }: SharedRecord): Partial<LinkPreviewCardProps> {
  const { postType = '', mediaGallery: [first] = [] } = payload ?? {};
  if (first?.type === mediaTypes.VIDEO) return { imageUrl: first.thumbnail, videoPreview: true };
  if (first) return { imageUrl: first.url };
  if (!typesWithFace.includes(postType)) return { themeColor: uiColorDefinitions[postType] };
  return { imageUrl: actor?.media?.thumbnail, name: actor?.name, themeColor: actor?.themeColor };
}

const describePost: Describe = (shared, { t }) => {
  const { link, payload, actor, mentions: subtitleMentions } = shared;
  if (link && !payload?.page) {
    const { title, description: subtitle, image: imageUrl } = link.info ?? {};
    return { title, subtitle, subtitleMentions, detailsText: link.host, imageUrl };
  }
  return {
    title: t(`postTypes.titles.${payload?.postType}`),
    subtitle: payload?.text ?? undefined,
    subtitleMentions,
    detailsText: actor?.name,
    ...getPostPicture(shared),
  };
};

const describeGroup: Describe = ({ name: title, description, privacyType, membersCount = 0, media }, { t, p }) => {
  const privacy = privacyType === groupPrivacyType.PRIVATE ? 'private_group' : 'public_group';
  const facts = [
    t(`post_editor.preview_section.shared.${privacy}`),
    p(membersCount, 'post_editor.preview_section.shared.group_members'),
  ];
  return { title, subtitle: description || facts.join(' · '), longSubtitle: true, imageUrl: media?.thumbnail };
};

const descriptions: Partial<Record<string, Describe>> = {
  [entityTypes.POST]: describePost,
  [entityTypes.PAGE]: ({ name: title, about: subtitle, media }) => ({
    title,
    subtitle,
    longSubtitle: true,
    imageUrl: media?.thumbnail,
  }),
  [entityTypes.GROUP]: describeGroup,
  [entityTypes.EVENT]: ({ name: title, startTime, address, media }, { dates }) => ({
    title,
    subtitle: dates.getFormattedDateAndTime(startTime, dateAndTimeFormats.dateTime),
    detailsText: address?.fullAddress,
    imageUrl: media?.thumbnail,
  }),
};

/** What the post shares, in small. */
export function SharedEntityPreview({
  sharedEntity,
  sharedEntityType = '',
}: Pick<RouteEditorProps, 'sharedEntity' | 'sharedEntityType'>) {
  const texts = useTexts();
  const user = useUser();
  const list = useAppSelector(state =>
    sharedEntityType === entityTypes.LIST ? selectList(state, sharedEntity?.id) : undefined,
  );
  const shown: LinkPreviewCardProps | undefined = list
    ? {
        title: parseNamePlaceholder(list, user),
        detailsText: texts.t('post_editor.preview_section.shared.list', { name: list.creator?.name }),
        imageUrl: list.media?.thumbnail,
      }
    : sharedEntity && descriptions[sharedEntityType]?.(sharedEntity, texts);
  if (!shown) return null;
  return (
    <View style={styles.section}>
      <View style={styles.line} />
      <LinkPreviewCard {...shown} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingBottom: 40 },
  line: { height: 1, marginHorizontal: 15, backgroundColor: vardumColors.b90 },
});
