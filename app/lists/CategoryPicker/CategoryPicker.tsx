import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { pressWithSpace } from '@/components/kit/buttons/pressWithSpace';
import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Checkbox } from '@/components/kit/inputs/Checkbox';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { getTopicName } from '@/components/shared/themes/themeLooks';
import { uiConstants, vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { textOf, type ScreenProps } from '@/shell/navigation/screenProps';
import { useCallbackParam } from '@/shell/navigation/useNeededParam';
import { useAppSelector } from '@/store/hooks';
import { selectTopics } from '@/store/selectors/member';

/** The first tag is the category's own. */
type Category = { name?: string; tags?: readonly string[] };

export type CategoryPickerParams = {
  /** In place of the app's topics. */
  options?: readonly Category[];
  isWithOtherOption?: boolean;
  /** Only the first one counts. */
  selectedTags?: readonly string[];
  themeColor?: string;
  updateFunc?: (change: { tags: string[] }) => void;
};

/** The topics, or other categories, one of which is chosen for something that is being written. */
export function CategoryPicker({ route }: ScreenProps<'CategoryPicker'>) {
  const { key, params } = route;
  const texts = useTexts();
  const { t } = texts;
  const topics = useAppSelector(selectTopics) ?? [];
  const updateFunc = useCallbackParam(params?.updateFunc, route);
  const [chosenTag, setChosenTag] = useState(() => listOf(params?.selectedTags)?.[0]);
  const isChosen = useRef(false);
  if (!updateFunc) return null;

  const choose = (tag: string) => {
    // The screen takes presses while it leaves.
    if (tag === chosenTag || isChosen.current) return;
    isChosen.current = true;
    setChosenTag(tag);
    updateFunc({ tags: [tag] });
    navigationService.goBack({ key });
  };
  const offered: readonly Category[] =
    listOf(params.options) ?? topics.map(topic => ({ ...topic, name: getTopicName(topic, texts) }));
  const categories = params.isWithOtherOption ? [...offered, { name: t('themes.other'), tags: ['other'] }] : offered;
  return (
    <View style={styles.screen}>
      <SimpleHeader hasBackBtn title={t('category_selector_header')} />
      <ScrollView style={styles.list}>
        {categories.map(({ name, tags: [tag = ''] = [] }, index) => (
          <CategoryRow
            key={`${tag} ${index}`}
            name={name}
            isFirst={index === 0}
            isTicked={tag === chosenTag}
            color={textOf(params.themeColor)}
            onPress={() => choose(tag)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/** A link gives texts where lists are expected. */
const listOf = <Item,>(value: readonly Item[] | undefined) => (Array.isArray(value) ? value : undefined);

type RowProps = { name?: string; isFirst: boolean; isTicked: boolean; color?: string; onPress: () => void };

function CategoryRow({ name, isFirst, isTicked, color, onPress }: RowProps) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <Touchable
      {...pressWithSpace(onPress)}
      role="radio"
      aria-checked={isTicked}
      hitSlop={0}
      activeOpacity={0.5}
      onPress={onPress}
      style={[turnedRow(isRightToLeft), styles.row, !isFirst && styles.line]}>
      <Checkbox size="small" value={isTicked} selectedBackgroundColor={color} />
      <Text
        size={16}
        lineHeight={19}
        color={vardumColors.b30}
        style={[styles.name, isRightToLeft && styles.right]}
        testID="mainTag">
        {name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: vardumColors.white },
  list: { marginBottom: 10 + uiConstants.FOOTER_MARGIN_BOTTOM },
  row: { gap: 15, marginHorizontal: 15, paddingVertical: 20 },
  line: { borderTopWidth: 1, borderTopColor: vardumColors.b90 },
  name: { flex: 1 },
  right: { textAlign: 'right' },
});
