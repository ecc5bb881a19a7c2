import { View } from 'react-native';

import images from '@/core/images';
import type { SearchHit } from '@/core/records/search';
import { entityTypes, postSubTypes, postTypes } from '@/core/vocabulary/content';
import { groupType } from '@/core/vocabulary/groups';
import { EntitySearchResultRow } from '@/search/results/EntitySearchResultRow';
import { PeopleSearchPlaceholder } from '@/search/results/PeopleSearchPlaceholder';
import { PeopleSearchResultRow } from '@/search/results/PeopleSearchResultRow';
import { SearchResultsList } from '@/search/results/SearchResultsList';
import { TopicSearchResultRow } from '@/search/results/TopicSearchResultRow';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import type { Words } from '../words';

const thumbnail = addressOf(images.neighborhood.hood_default);
const createdAt = Date.now() - 3 * 24 * 60 * 60 * 1000;
const startTime = Date.UTC(2031, 4, 1);
const { OFFERING } = postSubTypes;

const post = (postType: string, { title, name, paragraph }: Words, fields: Partial<SearchHit> = {}): SearchHit => ({
  objectID: postType,
  entityType: entityTypes.POST,
  postType,
  name: title,
  description: paragraph,
  createdAt,
  actor: { name },
  ...fields,
});

const entity = (entityType: string, { title }: Words, fields: Partial<SearchHit> = {}): SearchHit => ({
  objectID: entityType,
  entityType,
  name: title,
  ...fields,
});

const getHits = (words: Words): SearchHit[] => [
  entity(entityTypes.GROUP, words, { thumbnail, membersCount: 1234, tags: ['family'] }),
  entity(entityTypes.PAGE, words, { followers: 1, tags: ['eatDrink'] }),
  entity(entityTypes.EVENT, words, { startTime }),
  entity(entityTypes.NEIGHBORHOOD, words),
  post(postTypes.TIP_REQUEST, words),
  post(postTypes.DEAL, words, { templateData: { price: 28, offer: { type: 'fixedPrice', value: 19 } } }),
  post(postTypes.REAL_ESTATE, words, { postSubType: OFFERING, tags: ['sublet'], templateData: { price: 980 } }),
  post(postTypes.JOB, words, {
    postSubType: OFFERING,
    location: { company: words.title, fullAddress: 'Torstr. 1, Berlin' },
  }),
  post(postTypes.STATUS_UPDATE, words),
];

const people = ({ name }: Words): SearchHit[] => [
  { objectID: '1', entityType: entityTypes.USER, name, thumbnail, roles: ['expert'] },
  { objectID: '2', entityType: entityTypes.USER, name, themeColor: '92a6fc' },
  { objectID: '3', entityType: entityTypes.USER, name, thumbnail },
  { objectID: '4', entityType: entityTypes.USER, name, thumbnail },
];

const nothing = () => {};

export const examples: Examples = {
  EntitySearchResultRow: words => (
    <View>
      {getHits(words).map(hit => (
        <EntitySearchResultRow key={hit.objectID} searchResult={hit} onPress={nothing} />
      ))}
    </View>
  ),
  'EntitySearchResultRow, on its board': words => (
    <EntitySearchResultRow
      searchResult={entity(entityTypes.EVENT, words, { startTime })}
      boardType={entityTypes.EVENT}
      onPress={nothing}
    />
  ),
  TopicSearchResultRow: words => (
    <TopicSearchResultRow
      searchResult={entity(entityTypes.GROUP, words, { groupType: groupType.TOPIC, tags: ['family'], membersCount: 8 })}
      onPress={nothing}
    />
  ),
  PeopleSearchResultRow: words => (
    <SearchResultsList
      isHorizontal
      results={people(words)}
      querySearch={nothing}
      onSearchResultPress={nothing}
      customResultComponent={PeopleSearchResultRow}
    />
  ),
  PeopleSearchPlaceholder,
};
