import { StyleSheet, View } from 'react-native';

import { ItemErrorBoundary } from '@/components/kit/states/ItemErrorBoundary';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import { SuggestionItem, type PageSuggestion } from '@/components/shared/entity/pages/SuggestionItem';
import type { PageEditorType } from '@/components/shared/PageEditor';
import type { PageRecord } from '@/core/records/community';
import { vardumColors } from '@/core/tokens';
import { useTexts } from '@/i18n/useTexts';
import { useAppSelector } from '@/store/hooks';
import { selectMemberId } from '@/store/selectors/member';
import { slotPath } from '@/store/slots/paths';

type RowProps = {
  themeColor: string;
  onSelectionPress: (choice: { item: PageSuggestion }) => void;
};

const reducerStatePath = slotPath('pages', 'owned');

/** The member's own pages, before anything is searched for. */
export function OwnPagesList({ type, ...rowProps }: RowProps & { type: PageEditorType }) {
  const { t } = useTexts();
  const userId = useAppSelector(selectMemberId) ?? '';
  return (
    <View style={styles.list}>
      <InfiniteScroll
        reducerStatePath={reducerStatePath}
        apiQuery={{ domain: 'pages', key: 'getOwned', params: { userId } }}
        ListHeaderComponent={
          <Text bold alignLocale size={16} lineHeight={20} role="heading" style={styles.heading}>
            {t(`page.create.part1.${type}.ownPages`)}
          </Text>
        }
        ListItemComponent={OwnPage}
        listItemProps={rowProps}
      />
    </View>
  );
}

const OwnPage = ({ data: { id, name, media, address }, ...props }: RowProps & { data: PageRecord }) => (
  <ItemErrorBoundary boundaryName="ListItemEntitySuggestedItem">
    <SuggestionItem
      themeColor={props.themeColor}
      item={{ pageId: id, title: name, mediaUrl: media?.thumbnail, location: address?.fullAddress }}
      onPressItem={props.onSelectionPress}
    />
  </ItemErrorBoundary>
);

const styles = StyleSheet.create({
  list: { flex: 1, borderTopWidth: 1, borderTopColor: vardumColors.b90 },
  heading: { padding: 15 },
});
