import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { vardumColors } from '@/core/tokens';

import { SearchMentionsResultsList } from './SearchMentionsResultsList';
import { ITEM_HEIGHT } from './SearchResultRow';

type Props = Pick<ComponentProps<typeof SearchMentionsResultsList>, 'onSelect'>;

/** Up to three rows of mentions, for above a text field. */
export const SearchMentionsResults = ({ onSelect }: Props) => (
  <View style={styles.box}>
    <SearchMentionsResultsList onSelect={onSelect} emptyComponentStyle={styles.empty} />
  </View>
);

const MAX_HEIGHT = 3 * ITEM_HEIGHT;

const styles = StyleSheet.create({
  box: {
    flexShrink: 1,
    maxHeight: MAX_HEIGHT,
    borderTopWidth: 1,
    borderTopColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  empty: { height: MAX_HEIGHT },
});
