import { StyleSheet, View } from 'react-native';

import images from '@/core/images';
import type { ActivationRecord, PostPayload, PostRecord } from '@/core/records/post';
import { activationSubTypes, activationTypes } from '@/core/vocabulary/activations';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { solutionItemLayoutTypes, solutionSectionLayoutTypes, solutionTypes } from '@/core/vocabulary/solutions';
import { ActivationCtaPost } from '@/feed/activation/ActivationCtaPost';
import { SolutionSectionContainer } from '@/feed/solutions/SolutionSectionContainer';
import { CarouselItem } from '@/feed/suggestedItems/CarouselItem';
import { SuggestedItemLoadingState } from '@/feed/suggestedItems/SuggestedItemLoadingState';
import { SuggestedItemsRender } from '@/feed/suggestedItems/SuggestedItemsRender';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';
import { SignedIn } from '../SignedIn';
import type { Words } from '../words';

const city = { type: 'image' as const, url: addressOf(images.neighborhood.hood_default), ratio: 1.4 };
const media = { ...city, thumbnail: city.url };

const makePost = (postType: string, { name, title, sentence }: Words, payload: PostPayload = {}): PostRecord => ({
  id: postType,
  actor: { id: 'dana', name, type: 'user', themeColor: 'ec80b2' },
  comments: 3,
  likes: 5,
  views: 20,
  payload: { postType, title, text: sentence, mediaGallery: [media], ...payload },
});

const startTime = '2030-05-01T18:30:00Z';

const entities = (words: Words) => [
  { entityType: 'page', entityId: 'p', entity: { id: 'p', name: words.title, media, isOwner: true } },
  { entityType: 'group', entityId: 'g', entity: { id: 'g', name: words.title, memberType: null } },
  { entityType: 'event', entityId: 'e', entity: { id: 'e', name: words.title, media, startTime } },
  { entityType: 'list', entityId: 'l', entity: { id: 'l', name: words.title, media } },
];

const { REAL_ESTATE, JOB, RECOMMENDATION, ACTIVATION, DEAL, STATUS_UPDATE } = postTypes;

const posts = (words: Words) => [
  makePost(REAL_ESTATE, words, { templateData: { price: 2500 } }),
  makePost(JOB, words, { mediaGallery: [] }),
  makePost(RECOMMENDATION, words, {
    page: { id: 'p', name: words.title, media, rating: { avgRating: 4.5 }, tags: ['food'] },
  }),
  makePost(ACTIVATION, words),
  makePost(DEAL, words, { templateData: { offer: { type: 'inPercentage', value: 20 }, isVardumExclusive: true } }),
  makePost(STATUS_UPDATE, words, { title: undefined }),
];

const member = { community: { id: 'c', name: 'Berlin', destinationPricing: { currencyCode: 'USD' } } };

const activation = ({ title, sentence, word }: Words): ActivationRecord => ({
  id: 'activation',
  activationType: activationTypes.QUESTION,
  numOfSimilarAnswers: 8,
  fields: { header: title, body: sentence, cta: word, media },
});

const { BOXES, BLOCKS, TAGS } = solutionSectionLayoutTypes;

const solutions = ({ title, word, name }: Words, layout: string) => ({
  name: title,
  layout,
  isNewSolution: layout === BOXES,
  solutionType: solutionTypes.SECTION,
  solutionChildren: [title, word, name, word, title].map((child, index) => ({
    id: `${layout} ${index}`,
    name: child,
    solutionType: solutionTypes.TAG,
    layout: index % 2 ? solutionItemLayoutTypes.IMAGE : solutionItemLayoutTypes.ICON,
    iconName: 'home',
    themeColor: '#fc7ea4',
    media,
  })),
});

const nothing = () => {};

export const examples: Examples = {
  'Entities of all kinds': words => (
    <View style={styles.wide}>
      <SuggestedItemsRender isLoaded header={words.title} items={entities(words)} navigateToAll={nothing} />
    </View>
  ),
  Posts: words => (
    <SignedIn as={member}>
      <View style={styles.wide}>
        <SuggestedItemsRender isLoaded header={words.word} entityType={entityTypes.POST} items={posts(words)} />
      </View>
    </SignedIn>
  ),
  'Among deals alone, small, and without actions': words => (
    <SignedIn as={member}>
      <View style={styles.row}>
        <CarouselItem
          entityType={entityTypes.POST}
          originType={originTypes.DEALS_LOBBY}
          item={makePost(DEAL, words, { templateData: { offer: { type: 'free' } } })}
        />
        <CarouselItem size="small" entityType={entityTypes.EVENT} item={entities(words)[2]?.entity} />
        <CarouselItem size="smallActionless" entityType={entityTypes.GROUP} item={entities(words)[1]?.entity} />
      </View>
    </SignedIn>
  ),
  'While loading': () => (
    <View style={styles.column}>
      <SuggestedItemLoadingState />
      <SuggestedItemLoadingState size="smallActionless" />
      <SuggestedItemLoadingState size="bigActionless" />
    </View>
  ),
  'An activation, in a feed and on a profile': words => (
    <SignedIn as={{}}>
      <ActivationCtaPost data={activation(words)} />
      <ActivationCtaPost
        data={{
          ...activation(words),
          id: 'action',
          activationType: activationTypes.ACTION,
          activationSubType: activationSubTypes.SELL,
        }}
      />
      <ActivationCtaPost isJourneyActivation data={activation(words)} style={styles.journey} />
    </SignedIn>
  ),
  Solutions: words => (
    <View style={styles.wide}>
      {[BOXES, BLOCKS, TAGS].map(layout => (
        <SolutionSectionContainer key={layout} {...solutions(words, layout)} />
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  wide: { marginHorizontal: -15 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  column: { gap: 15, marginHorizontal: -15 },
  journey: { width: 220, height: 310 },
});
