import { ScrollView, StyleSheet } from 'react-native';

import { AwesomeIcon, Icon } from '@/components/kit/icons';
import { Chip } from '@/components/kit/inputs/Chip';
import { sideways } from '@/components/kit/layout/sideways';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { getThemeUI } from '@/components/shared/themes/themeLooks';
import { addSpaceOnCapitalsAndCapitalize } from '@/core/text/casing';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { groupType } from '@/core/vocabulary/groups';
import { uiColorDefinitions, uiDefinitions, type UiDefinition } from '@/core/vocabulary/looks';
import { screenNames } from '@/core/vocabulary/routes';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { useAppSelector } from '@/store/hooks';
import { selectTopics } from '@/store/selectors/member';

import type { PostMeta } from './postMeta';

type Props = {
  meta: PostMeta;
  /** A type of post or of entity. */
  type?: string;
  originType?: string;
};

/** Where a post belongs: its kind, the kind's own tags, and the topics of the others. Each leads there. */
export function PostBreadcrumbs({ meta, type = '', originType }: Props) {
  const { t } = useTexts();
  const topics = useAppSelector(selectTopics) ?? [];
  const { mainTag, subTags = [], additionalTags = [], open, openAll = open } = meta;
  if (!mainTag) return null;

  const nameOf = (tag: string) => t(`shared.tags.${tag}`, { defaultValue: addSpaceOnCapitalsAndCapitalize(tag) });
  const color = uiColorDefinitions[type];
  return (
    <ScrollView {...sideways} contentContainerStyle={[turnedRow(isRTL(mainTag)), styles.row]}>
      <Crumb text={mainTag} color={color} icon={uiDefinitions[type]} onPress={openAll} />
      {subTags.map(tag => (
        <Crumb key={tag} text={nameOf(tag)} color={color} onPress={open} />
      ))}
      {additionalTags.map(tag => {
        const topic = topics.find(({ tags, subTags: others }) => tags?.includes(tag) || others?.includes(tag));
        if (!topic) return null;
        const openTopic = () =>
          navigationService.navigate(screenNames.GroupView, {
            entityId: topic.id,
            originType,
            groupType: groupType.TOPIC,
          });
        const { backgroundColor } = getThemeUI(topic.tags?.[0]);
        return <Crumb key={tag} text={nameOf(tag)} color={backgroundColor} onPress={openTopic} />;
      })}
    </ScrollView>
  );
}

type CrumbProps = { text: string; color?: string; icon?: UiDefinition; onPress?: () => void };

const Crumb = ({ text, color, icon, onPress }: CrumbProps) => (
  <Chip
    active
    color={color}
    onPress={onPress}
    textStyle={styles.text}
    beforeTextComponent={
      icon && (
        <Icon
          name={icon.name}
          isAwesomeIcon={!icon.isVardumIcon}
          weight="solid"
          size={icon.postBreadcrumbIconSize ?? 11}
          color={vardumColors.white}
        />
      )
    }
    afterTextComponent={
      <AwesomeIcon name={isRTL(text) ? 'angle-left' : 'angle-right'} size={14} color={vardumColors.white} />
    }>
    {text}
  </Chip>
);

const styles = StyleSheet.create({ row: { flexGrow: 1 }, text: { fontSize: 11, lineHeight: 13 } });
