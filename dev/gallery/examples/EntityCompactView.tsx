import { StyleSheet, View } from 'react-native';

import { EntityCompactView } from '@/components/shared/entity/compact/EntityCompactView';
import type { CompactEntity } from '@/components/shared/entity/compact/types';
import { providePostFooter } from '@/components/shared/entity/PostFooter';
import { vardumColors } from '@/core/tokens';
import { PostFooter } from '@/posts/footer/PostFooter';

import { getPicture, getPortrait } from '../../backend/world/pictures';
import type { Examples } from '../examples';
import { SignedIn } from '../SignedIn';
import type { Words } from '../words';

// As the app does when it starts.
providePostFooter(PostFooter);

const eventTime = new Date(Date.now() - 3 * 24 * 60 * 60 * 1000).toISOString();
const location = { fullAddress: 'Kantstr. 1, Berlin, Germany', coordinates: [13.3, 52.5] as [number, number] };

const author = (name: string) => ({
  id: 'dana',
  type: 'user',
  name,
  themeColor: '7d85f4',
  media: { thumbnail: getPortrait('Dana Levy') },
});

type Payload = CompactEntity['payload'];

const post = ({ name, title, paragraph }: Words, payload: Payload, more?: Partial<CompactEntity>): CompactEntity => ({
  id: 'p',
  eventTime,
  actor: author(name),
  payload: { postType: 'job', title, text: paragraph, ...payload },
  ...more,
});

const berlin = {
  id: 'c',
  name: 'Berlin',
  cityName: 'Berlin',
  destinationPartitionLevel: 'neighbourhood' as const,
  destinationPricing: { currencyCode: 'EUR' },
};
const mitte = { id: 'n', name: 'Mitte' };

const Cards = ({ children }: { children: React.ReactNode }) => (
  <SignedIn
    as={{
      community: berlin,
      nationalityGroup: { id: 'g', name: 'Israelis in Germany', destinationCountryName: 'Germany' },
      journey: { neighborhood: mitte },
    }}>
    <View style={styles.page}>{children}</View>
  </SignedIn>
);

export const examples: Examples = {
  'Board posts': words => (
    <Cards>
      <EntityCompactView
        index={0}
        entityType="post"
        postType="job"
        data={post(words, {
          postSubType: 'offering',
          location,
          templateData: { company: 'Lichtung', workFromHome: true },
        })}
      />
      <EntityCompactView
        shouldShowInYourHood
        entityType="post"
        postType="realEstate"
        data={post(
          words,
          {
            location,
            mediaGallery: [{ url: getPicture('home').url }],
            totalMediaItems: 4,
            templateData: { price: 980, size: '62', rooms: 2, startDate: '2026-07-01', endDate: '2026-09-30' },
          },
          { inHood: [{ neighborhoodId: 'n', numOfItems: 1 }] },
        )}
      />
    </Cards>
  ),
  'With the author under the title': words => (
    <Cards>
      <EntityCompactView
        alignLocale
        isWithActorBar
        entityType="post"
        postType="job"
        data={post(words, { postSubType: 'seeking' })}
      />
      <EntityCompactView
        alignLocale
        isWithActorBar
        entityType="post"
        postType="deal"
        data={post(words, { templateData: { price: 100, offer: { type: 'fixedPrice', value: 79.5 } } })}
      />
    </Cards>
  ),
  'A guide, and an inactive one without a picture': words => (
    <Cards>
      <EntityCompactView
        entityType="post"
        postType="guide"
        data={post(words, { mediaGallery: [{ url: getPicture('law').url }] }, { saved: true })}
      />
      <EntityCompactView entityType="post" postType="guide" data={post(words, { active: false })} />
    </Cards>
  ),
  'Groups, public and private': ({ title, paragraph }) => (
    <Cards>
      <EntityCompactView
        entityType="group"
        data={{ id: 'g', name: title, description: paragraph, memberType: '4', media: { url: getPicture('meal').url } }}
      />
      <EntityCompactView
        entityType="group"
        data={{ id: 'g', name: title, privacyType: '1', nationalityGroupId: 'n', memberType: '2' }}
      />
    </Cards>
  ),
  'An event online, and one somewhere': ({ name, title, sentence }) => (
    <Cards>
      {['online', 'physical'].map(hostType => (
        <EntityCompactView
          key={hostType}
          entityType="event"
          data={{
            id: 'e',
            name: title,
            hostType,
            description: sentence,
            startTime: '2026-08-01T18:00:00Z',
            hosts: [author(name)],
            userRSVP: 4,
            ...(hostType === 'physical' && { address: location, media: { url: getPicture('park').url } }),
          }}
        />
      ))}
    </Cards>
  ),
  'Lists; one fills in the place': ({ name, title, sentence }) => (
    <Cards>
      <EntityCompactView
        entityType="list"
        data={{ id: 'l', name: title, description: sentence, totalItems: 12, creator: author(name) }}
      />
      <EntityCompactView
        isWithActorBar
        entityType="list"
        data={{ id: 'l', name: 'Breakfast in {{polygon}}', totalItems: 1, creator: author(name) }}
      />
    </Cards>
  ),
  'Pages: of a business, of an expert among others, and one recommended': ({ name, title, sentence, paragraph }) => {
    const page = {
      id: 'p',
      name: title,
      about: paragraph,
      address: location,
      media: { url: getPicture('coffee').url },
    };
    return (
      <Cards>
        <EntityCompactView entityType="page" data={page} />
        <EntityCompactView
          entityType="page"
          originType="Experts Lobby"
          data={{ ...page, roles: ['expert'], tags: ['legal'], followed: true }}
        />
        <EntityCompactView
          isThemePage
          entityType="page"
          data={page}
          context={{ entityType: 'post', entity: { actor: author(name), payload: { text: sentence } } }}
        />
      </Cards>
    );
  },
};

const styles = StyleSheet.create({ page: { marginHorizontal: -15, backgroundColor: vardumColors.paleGreyTwo } });
