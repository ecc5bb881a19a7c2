import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { openActor } from '@/components/shared/entity/actors';
import type { PostRecord } from '@/core/records/post';
import { closeTurns } from '@/core/text/direction';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import { openContext, openNeighborhood, openShared, type Placement } from './placement';

type Props = { post: PostRecord; placement: Placement };

/** Who has posted, or who has shared what. */
export function TitleLine({ post, placement }: Props) {
  const { actor, payload } = post;
  const isShare = payload?.postType === postTypes.SHARE;
  return (
    <Text forceLTR {...look} numberOfLines={isShare ? undefined : 2}>
      <Text bold {...look} onPress={actor && (() => openActor(actor))}>
        {closeTurns(actor?.name ?? '')}
      </Text>
      {isShare && !payload?.templateData?.entityCreation && <SharePhrase post={post} placement={placement} />}
    </Text>
  );
}

/** " shared a list in Kreuzberg" */
function SharePhrase({ post, placement: { context, neighborhood } }: Props) {
  const { t, locale } = useTexts();
  const { sharedEntity } = post;
  const contextName = () => {
    const name = t(`entity_type_to_name.${context?.type}`);
    // German writes its nouns with a capital everywhere.
    return locale === 'de' ? name : name.toLowerCase();
  };
  return (
    <>
      {t('posts.header.shared.shared')}
      {sharedEntity?.entity && <SharedThing post={post} />}
      {neighborhood && (
        <>
          {t('posts.header.shared.in')}
          <Text bold {...look} onPress={() => openNeighborhood(neighborhood)}>
            {neighborhood.name}
          </Text>
        </>
      )}
      {context && (
        <>
          {t('posts.header.shared.to_entity', { entityType: contextName() })}
          <Text bold {...look} onPress={() => openContext(context)}>
            {context.name}
          </Text>
        </>
      )}
    </>
  );
}

/** " a group"; of a post also whose it is. */
function SharedThing({ post }: { post: PostRecord }) {
  const { t } = useTexts();
  const { sharedEntity } = post;
  const open = () => openShared(post);
  if (sharedEntity?.entityType !== entityTypes.POST) {
    return (
      <Text bold {...look} onPress={open}>
        {t(`posts.header.shared.${sharedEntity?.entityType}`)}
      </Text>
    );
  }
  const { actor, payload } = sharedEntity.entity?.post ?? {};
  const kind = payload?.postType === postTypes.GUIDE ? 'guide' : 'post';
  const author = { text: actor?.name ?? '', bold: true, onPress: actor && (() => openActor(actor)) };
  return (
    <TranslatedText {...look} onPress={open} map={[author]}>
      {t(`posts.header.shared.${kind}`, { name: '%0%' })}
    </TranslatedText>
  );
}

const look = { size: 15, lineHeight: 20 };
