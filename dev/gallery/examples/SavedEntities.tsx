import { StyleSheet, View } from 'react-native';

import { EmptyState } from '@/components/shared/entity/saved/EmptyState';
import { SavedEntityItem } from '@/components/shared/entity/saved/SavedEntityItem';
import { ThemeEntityItem } from '@/components/shared/entity/saved/ThemeEntityItem';
import images from '@/core/images';
import type { ItemEntry } from '@/core/records/common';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import { SignedIn } from '../SignedIn';
import type { Words } from '../words';

const url = addressOf(images.neighborhood.hood_default);
const media = { type: 'image', url, thumbnail: url };

const entry = (entityType: string, entity: object): ItemEntry => ({
  entityType,
  entityId: JSON.stringify(entity).slice(0, 200),
  entity: { id: entityType, ...entity },
});

const post = (postType: string, payload: object) => entry('post', { payload: { postType, active: true, ...payload } });

const getEntries = ({ title }: Words) => [
  entry('page', { name: title, media, tags: ['eatDrink'] }),
  entry('group', { name: title, media, membersCount: 1234, tags: ['family'] }),
  entry('list', { name: title, media, totalItems: 1, tags: ['travel'] }),
  entry('list', { name: title }),
  entry('event', { name: title }),
  post('guide', { title, media }),
  post('job', { title }),
  post('deal', {
    title,
    media,
    templateData: { price: 28, offer: { type: 'fixedPrice', value: 19 }, daysLeft: 3 },
  }),
  post('deal', { title, active: false, templateData: { offer: { type: 'inPercentage', value: 20 }, daysLeft: 0 } }),
];

const berlin = { id: 'c', name: 'Berlin', cityName: 'Berlin', destinationPricing: { currencyCode: 'EUR' } };

const Rows = ({ children }: { children: React.ReactNode }) => (
  <SignedIn as={{ community: berlin }}>
    <View style={styles.page}>{children}</View>
  </SignedIn>
);

export const examples: Examples = {
  SavedEntityItem: words => (
    <Rows>
      {getEntries(words).map((data, index) => (
        <SavedEntityItem key={index} data={data} />
      ))}
    </Rows>
  ),
  'ThemeEntityItem, the second about a page': words => (
    <Rows>
      <ThemeEntityItem index={0} data={entry('group', { name: words.title, media, privacyType: '0' })} />
      <ThemeEntityItem
        index={1}
        data={entry('post', {
          actor: { id: 'dana', type: 'user', name: words.name },
          payload: { postType: 'recommendation', text: words.sentence, page: { id: 'p', name: words.title, media } },
        })}
      />
    </Rows>
  ),
  EmptyState: () => (
    <Rows>
      <EmptyState />
    </Rows>
  ),
};

const styles = StyleSheet.create({
  page: { marginHorizontal: -15, paddingBottom: 15, backgroundColor: vardumColors.paleGreyTwo },
});
