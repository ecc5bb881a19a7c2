import { ScrollView, StyleSheet, View } from 'react-native';

import { sideways } from '@/components/kit/layout/sideways';
import { ActorBar } from '@/components/shared/entity/ActorBar';
import { InteractionIcon } from '@/components/shared/entity/conversations/InteractionIcon';
import { InteractionsBar } from '@/components/shared/entity/conversations/InteractionsBar';
import { EntityRecommendedBy } from '@/components/shared/entity/rows/EntityRecommendedBy';
import { EntityShareButtons } from '@/components/shared/entity/rows/EntityShareButtons';
import { UserRelatedEntityCard } from '@/components/shared/entity/rows/UserRelatedEntityCard';
import { compact } from '@/core/collections';
import { vardumColors } from '@/core/tokens';
import { chatInteractionDefinitions } from '@/core/vocabulary/chat';

import { getPicture, getPortrait } from '../../backend/world/pictures';
import type { Examples } from '../examples';

const anHourAgo = new Date(Date.now() - 60 * 60 * 1000).toISOString();
const aWeekAgo = new Date(Date.now() - 9 * 24 * 60 * 60 * 1000).toISOString();
const post = (postType: string, eventTime = aWeekAgo) => ({ eventTime, payload: { postType } });

const actor = (name: string, type = 'user') => ({
  id: 'ann',
  type,
  name,
  themeColor: '7d85f4',
  media: { thumbnail: getPortrait('Dana Levy') },
});

export const examples: Examples = {
  'Who wrote it and when; a deal by a page; without "By"; the name alone': ({ name, title }) => (
    <View style={styles.column}>
      <ActorBar post={post('guide')} actor={actor(name)} isEllipsis />
      <ActorBar post={post('deal', anHourAgo)} actor={actor(title, 'page')} textColor={vardumColors.lightIndigo} />
      <ActorBar post={post('guide', anHourAgo)} actor={actor(name)} showPrefix={false} isEllipsis />
      <ActorBar post={post('guide')} actor={actor(name)} withoutCreationTime />
    </View>
  ),
  'Proposals to another member': ({ name }) => (
    <View style={styles.column}>
      <InteractionsBar user={actor(name)} iconSize={17} buttonSize={40} />
      <InteractionsBar user={actor(name)} isFlatIcons withSeparators iconSize={21} />
    </View>
  ),
  'What a conversation was opened for': () => (
    <View style={styles.row}>
      {compact(Object.values(chatInteractionDefinitions)).map(({ name, ...definition }) => (
        <InteractionIcon key={name} {...definition} buttonSize={50} withShadow withBorder />
      ))}
    </View>
  ),
  'Recommended in a post': ({ name, paragraph }) => (
    <EntityRecommendedBy data={{ entityType: 'post', entity: { actor: actor(name), payload: { text: paragraph } } }} />
  ),
  'Recommended in a list': ({ name, title, sentence }) => (
    <EntityRecommendedBy
      data={{
        entityType: 'listitem',
        entity: { creator: actor(name), listId: 'l', listName: title, description: sentence },
      }}
    />
  ),
  'Ways of sharing': ({ name, title }) => {
    const entity = { id: 'l', entityType: 'list', name: title, urlSlug: 'list', creator: actor(name) };
    return (
      <View style={styles.column}>
        <EntityShareButtons entity={entity} />
        <EntityShareButtons entity={entity} isAlternateMore />
      </View>
    );
  },
  'Friends, groups and pages in a row': ({ name, title }) => (
    <ScrollView {...sideways} contentContainerStyle={styles.strip}>
      <UserRelatedEntityCard isUserEntity text={name} imageSrc={getPortrait('Dana Levy')} />
      <UserRelatedEntityCard isUserEntity text={name} themeColor="7d85f4" />
      <UserRelatedEntityCard text={title} showItemBadge />
      <UserRelatedEntityCard text={title} imageSrc={{ uri: getPicture('meal').url }} showItemBadge />
      {UserRelatedEntityCard.renderPlaceholder()}
    </ScrollView>
  ),
  'The same, flat': ({ name, title }) => (
    <ScrollView {...sideways} contentContainerStyle={styles.strip}>
      <UserRelatedEntityCard isSecondary text={title} imageSrc={{ uri: getPicture('meal').url }} showItemBadge />
      <UserRelatedEntityCard isSecondary isUserEntity text={name} themeColor="7d85f4" />
      <UserRelatedEntityCard isSecondary text={title} />
      {UserRelatedEntityCard.renderPlaceholder({ isSecondary: true })}
    </ScrollView>
  ),
};

const styles = StyleSheet.create({
  column: { gap: 15 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  strip: { padding: 10 },
});
