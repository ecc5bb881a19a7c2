import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SearchInput } from '@/components/kit/inputs/SearchInput';
import { TurningRow } from '@/components/kit/layout/TurningRow';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { EmptyList } from '@/components/kit/states/emptyStates/EmptyList';
import { ErrorDefault } from '@/components/kit/states/errorScreens';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import type { MemberRecord } from '@/core/records/member';
import { vardumColors } from '@/core/tokens';
import { delayInMilliseconds } from '@/core/values';
import { slotPath } from '@/store/slots/paths';

import type { Examples } from '../examples';
import { useWords } from '../words';

const colors = ['7d85f4', '40c9a2', 'ff633d', '17bebb'];

function Entry({ data: { name, themeColor }, index }: ListItemProps<MemberRecord>) {
  const { paragraph } = useWords();
  return (
    <TurningRow text={name} style={styles.entry}>
      <Avatar size="medium" linkable={false} name={name} themeColor={themeColor} />
      <View style={styles.texts}>
        <Text bold alignLocale>
          {name}
        </Text>
        <Text alignLocale>{paragraph.slice(0, 40 + ((index * 37) % 200))}</Text>
      </View>
    </TurningRow>
  );
}

type Answer = { total: number; delay?: number; failing?: number };

/** Answers as a server would: in pages, late, or not at all. */
function createSource({ total, delay = 300, failing = 0 }: Answer, name: string) {
  let failures = 0;
  return async ({ page, perPage }: { page: number; perPage: number }) => {
    await delayInMilliseconds(delay);
    if (failures < failing) {
      failures += 1;
      throw new Error('Network Error');
    }
    const start = (page - 1) * perPage;
    const data = Array.from({ length: Math.min(perPage, Math.max(0, total - start)) }, (_, index) => ({
      id: String(start + index),
      name: `${name} ${start + index + 1}`,
      themeColor: colors[index % colors.length],
    }));
    return { data: { data, totalCount: total } };
  };
}

type ListProps = Answer & { name: string; sentence: string; perPage?: number; withHeader?: boolean };

function List({ name, sentence, perPage = 20, withHeader, ...answer }: ListProps) {
  const [customFetchAction] = useState(() => createSource(answer, name));
  const [text, setText] = useState<string | null>('');
  return (
    <View style={styles.frame}>
      <InfiniteScroll
        reducerStatePath={slotPath('users', 'around', JSON.stringify(answer))}
        apiQuery={{ params: { perPage } }}
        customFetchAction={customFetchAction}
        ListItemComponent={Entry}
        ListEmptyComponent={<EmptyList title={sentence} iconName="search-big" iconSize={50} style={styles.empty} />}
        ListErrorComponent={ErrorDefault}
        ListHeaderComponent={withHeader && <Text style={styles.header}>{sentence}</Text>}
        stickyHeader={
          withHeader && (
            <SearchInput
              value={text}
              placeholderText={name}
              onChange={setText}
              onCancel={() => setText('')}
              containerStyle={styles.field}
            />
          )
        }
      />
    </View>
  );
}

const Card = ({ data: { name, themeColor } }: ListItemProps<MemberRecord>) => (
  <View style={styles.card}>
    <Avatar size="large" linkable={false} name={name} themeColor={themeColor} />
    <Text center numberOfLines={2}>
      {name}
    </Text>
  </View>
);

function Strip({ name }: { name: string }) {
  const [customFetchAction] = useState(() => createSource({ total: 50 }, name));
  return (
    <View style={styles.strip}>
      <InfiniteScroll
        horizontal
        reducerStatePath={slotPath('users', 'around', 'strip')}
        apiQuery={{ params: {} }}
        customFetchAction={customFetchAction}
        ListItemComponent={Card}
      />
    </View>
  );
}

export const examples: Examples = {
  'a strip': Strip,
  'a thousand entries under a sticky field': words => <List {...words} total={1000} withHeader />,
  'a slow answer': words => <List {...words} total={30} delay={5000} />,
  'two failures, then an answer': words => <List {...words} total={30} failing={2} />,
  empty: words => <List {...words} total={0} />,
};

const styles = StyleSheet.create({
  frame: { height: 600, marginHorizontal: -15, borderWidth: 1, borderColor: vardumColors.b90 },
  entry: { gap: 10, padding: 15, borderBottomWidth: 1, borderBottomColor: vardumColors.b90 },
  texts: { flex: 1 },
  header: { padding: 15 },
  field: { backgroundColor: vardumColors.white },
  strip: { height: 120, marginHorizontal: -15 },
  card: { width: 90, margin: 5, alignItems: 'center' },
  empty: { paddingTop: 0, paddingBottom: 0 },
});
