import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { useUser } from '@/components/kit/hooks/useUser';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import type { SearchHit, SearchOfType } from '@/core/records/search';
import { vardumColors } from '@/core/tokens';
import { entityTypes } from '@/core/vocabulary/content';
import { SearchResultsList, type SearchResultProps } from '@/search/results/SearchResultsList';

type Props = {
  search?: SearchOfType;
  onSelect: (member: SearchHit) => void;
  onNextPage: (query: string, page: number) => void;
};

/** Whom a search has found to write to. */
export function FoundMembers({ search, onSelect, onNextPage }: Props) {
  const memberId = useUser()?.id;
  if (!search?.query) return null;
  return (
    <SearchResultsList
      {...search}
      results={search.results?.filter(({ objectID }) => objectID !== memberId) ?? search.results}
      querySearch={onNextPage}
      onSearchResultPress={onSelect}
      customResultComponent={MemberRow}
    />
  );
}

function MemberRow({ searchResult: member, onPress }: SearchResultProps) {
  const isRightToLeft = useIsRightToLeft();
  return (
    <Touchable
      activeOpacity={0.5}
      hitSlop={0}
      onPress={() => onPress(member)}
      style={[turnedRow(isRightToLeft), styles.row]}>
      <Avatar
        size="small"
        linkable={false}
        entityId={member.id ?? member.objectID}
        entityType={entityTypes.USER}
        name={member.name}
        thumbnail={member.thumbnail}
        themeColor={member.themeColor}
      />
      <Text
        bold
        size={16}
        numberOfLines={1}
        color={vardumColors.realBlack}
        style={[styles.name, isRightToLeft && styles.right]}>
        {member.name}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 12,
    height: 61,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: vardumColors.b95,
    backgroundColor: vardumColors.white,
  },
  name: { flex: 1, textAlign: 'left' },
  right: { textAlign: 'right' },
});
