import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { SlidingSheet } from '@/components/kit/sheets/SlidingSheet';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { PageRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';
import { getOwnedPages } from '@/store/actions/pageActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { slotPath } from '@/store/slots/paths';

type Props = {
  /** Of a page; without one the conversations of all pages show. */
  value?: string;
  onChange: (pageId?: string) => void;
};

/** Limits the conversations to those with one of the member's pages. */
export function PageFilter({ value, onChange }: Props) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const userId = useUser()?.id ?? '';
  const pages = useAppSelector(state => state.pages.owned.data);
  const [isOpen, setIsOpen] = useState(false);
  const direction = turnedRow(useIsRightToLeft());

  useEffect(() => {
    // Without the pages there is nothing to choose; the request layer has reported the failure.
    dispatch(getOwnedPages({ userId })).catch(() => {});
  }, [dispatch, userId]);

  if (!pages?.length) return null;
  const chosen = pages.find(({ id }) => id === value);
  const all = { name: t('chat.page_filter.all') };
  return (
    <View style={[direction, styles.bar]}>
      <Touchable onPress={() => setIsOpen(true)} style={[direction, styles.button]} testID="pageFilterBtn">
        <Text size={14} numberOfLines={1} color={vardumColors.b30} style={styles.label}>
          {chosen?.name ?? all.name}
        </Text>
        <AwesomeIcon name="caret-down" weight="solid" size={14} color={vardumColors.green} />
      </Touchable>
      {isOpen && (
        <SlidingSheet onClose={() => setIsOpen(false)}>
          {close => {
            const choose = (id?: string) => {
              onChange(id);
              close();
            };
            return (
              <View style={styles.sheet}>
                <InfiniteScroll
                  reducerStatePath={slotPath('pages', 'owned')}
                  apiQuery={{ domain: 'pages', key: 'getOwned', params: { userId } }}
                  ListHeaderComponent={<Choice page={all} isChosen={!chosen} onChoose={choose} />}
                  ListItemComponent={PageRow}
                  listItemProps={{ value, onChoose: choose }}
                />
              </View>
            );
          }}
        </SlidingSheet>
      )}
    </View>
  );
}

type RowProps = { data: PageRecord; index: number; value?: string; onChoose: (pageId?: string) => void };

const PageRow = ({ data: page, value, onChoose }: RowProps) => (
  <Choice page={page} isChosen={page.id === value} onChoose={onChoose} />
);

type ChoiceProps = Pick<RowProps, 'onChoose'> & { page: Partial<PageRecord>; isChosen: boolean };

function Choice({ page: { id, name, media }, isChosen, onChoose }: ChoiceProps) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <Touchable
      activeOpacity={0.7}
      hitSlop={0}
      onPress={() => onChoose(id)}
      style={[turnedRow(isRightToLeft), styles.choice]}
      testID="pageFilterRow">
      {id !== undefined && (
        <Avatar
          size="medium1"
          linkable={false}
          entityType={entityTypes.PAGE}
          name={name}
          thumbnail={media?.thumbnail}
        />
      )}
      <Text
        size={16}
        numberOfLines={1}
        color={isChosen ? vardumColors.green : vardumColors.b30}
        style={[styles.name, isRightToLeft && styles.right]}>
        {name}
      </Text>
      {isChosen && <AwesomeIcon name="check-circle" weight="solid" size={20} color={vardumColors.green} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 15, backgroundColor: vardumColors.white },
  button: {
    gap: 6,
    height: 35,
    maxWidth: '100%',
    paddingHorizontal: 15,
    borderRadius: 18,
    backgroundColor: vardumColors.b95,
  },
  label: { flexShrink: 1 },
  sheet: { height: 400, paddingTop: 10 },
  choice: {
    gap: 12,
    height: 70,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b95,
  },
  name: { flex: 1 },
  right: { textAlign: 'right' },
});
