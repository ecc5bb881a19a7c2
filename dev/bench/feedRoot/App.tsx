import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';

import { IconButton } from '@/components/kit/buttons/IconButton';
import { NewTextButton } from '@/components/kit/buttons/NewTextButton';
import { TextButton } from '@/components/kit/buttons/TextButton';
import { BreadCrumbs } from '@/components/kit/layout/BreadCrumbs';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { InsiderBadge } from '@/components/kit/pictures/InsiderBadge';
import { Text } from '@/components/kit/texts/Text';
import { InfiniteScroll } from '@/components/lists/InfiniteScroll/InfiniteScroll';
import type { ListItemProps } from '@/components/lists/InfiniteScroll/types';
import { Image } from '@/components/media/Image';
import { AvatarsList } from '@/components/shared/AvatarsList';
import { HtmlTextWithLinks } from '@/components/shared/richText/HtmlTextWithLinks';
import { vardumColors } from '@/core/tokens';
import { delayInMilliseconds } from '@/core/values';
import { makeStore } from '@/store/makeStore';
import { publishStore } from '@/store/publishedStore';
import { slotPath } from '@/store/slots/paths';

import { getPicture, getPortrait, scenes } from '../../backend/world/pictures';

const store = makeStore();
publishStore(store);

const names = ['Dana Levy', 'Noam Adler', 'Maya Stern', 'Itay Golan', 'Lior Katz', 'Tamar Weiss', 'דנה לוי'];
const colors = ['7d85f4', '40c9a2', 'ff633d', '17bebb', 'e9155f'];
const sentences = [
  'Where do you buy good bread here?',
  'We meet every second Thursday in a different kitchen, and newcomers are welcome.',
  'The forms are at <b>https://city.example/forms</b>: bring two copies of each.',
  'מישהו מכיר רופא שיניים טוב שמדבר עברית?',
];

const pick = <Item,>(items: readonly Item[], index: number) => items[index % items.length];

function createEntry(index: number) {
  const member = (step: number) => {
    const name = pick(names, index + step) ?? '';
    const hasPicture = (index + step) % 3 > 0;
    return {
      id: `m${index}.${step}`,
      name,
      themeColor: pick(colors, index + step),
      media: { thumbnail: hasPicture ? getPortrait(name) : undefined },
    };
  };
  const scene = pick(scenes, index);
  return {
    id: `p${index}`,
    author: member(0),
    isInsider: index % 5 === 0,
    text: Array.from({ length: 1 + (index % 6) }, (_, step) => pick(sentences, index + step)).join(' '),
    picture: scene && index % 2 ? getPicture(scene, index % 4) : undefined,
    tag: index % 4 === 0 ? 'eatAndDrink' : undefined,
    likers: Array.from({ length: index % 5 }, (_, step) => member(step + 1)),
  };
}

const COUNT = 1000;

/** The store's list holds ids, as in a feed of the app. */
const entries = new Map(Array.from({ length: COUNT }, (_, index) => [`p${index}`, createEntry(index)]));

async function getPage({ page, perPage }: { page: number; perPage: number }) {
  await delayInMilliseconds(20);
  const data = [...entries.keys()].slice((page - 1) * perPage, page * perPage);
  return { data: { data, totalCount: COUNT } };
}

const ignore = () => {};

/** What a post's card will be made of, until the feed has its own. */
function Card({ data: id }: ListItemProps) {
  const entry = entries.get(id);
  if (!entry) return null;
  const { author, isInsider, text, picture, tag, likers } = entry;
  return (
    <View style={styles.card} testID={id}>
      <View style={styles.row}>
        <Avatar
          size="big1"
          entityId={author.id}
          name={author.name}
          themeColor={author.themeColor}
          thumbnail={author.media.thumbnail}
        />
        <View style={styles.grow}>
          <Text bold size={16} numberOfLines={2}>
            {author.name}
          </Text>
          <Text size={13} color={vardumColors.b60}>
            Berlin · 2 days ago
          </Text>
        </View>
        {isInsider && <InsiderBadge type="regionalManager" align="right" breakText />}
        <IconButton name="more-horizontal" onPress={ignore} />
      </View>
      {tag && <BreadCrumbs postType="recommendation" mainTag="Recommendation" tags={[tag]} action={ignore} />}
      <HtmlTextWithLinks text={text} />
      {picture && <Image source={{ uri: picture.url }} style={styles.picture} />}
      <View style={styles.row}>
        <AvatarsList list={likers} size="extraTiny" />
        <Text size={13} color={vardumColors.b60} style={styles.grow}>
          {likers.length} thanks
        </Text>
        <TextButton secondary onPress={ignore}>
          Join
        </TextButton>
      </View>
      <View style={styles.row}>
        {['z-like', 'z-comment', 'share'].map(iconName => (
          <NewTextButton key={iconName} autoWidth iconName={iconName} style={styles.grow} onPress={ignore}>
            12
          </NewTextButton>
        ))}
      </View>
    </View>
  );
}

/** A feed of 1,000 mixed entries, drawn with the app's own components. */
export function App() {
  return (
    <Provider store={store}>
      <View style={styles.feed}>
        <InfiniteScroll
          testID="feed"
          reducerStatePath={slotPath('newsFeed')}
          apiQuery={{ params: {} }}
          customFetchAction={getPage}
          ListItemComponent={Card}
        />
      </View>
    </Provider>
  );
}

const styles = StyleSheet.create({
  feed: { flex: 1, backgroundColor: vardumColors.fillGrey },
  card: { gap: 10, marginBottom: 10, padding: 15, backgroundColor: vardumColors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  grow: { flex: 1 },
  picture: { width: '100%', height: 220, borderRadius: 10 },
});
