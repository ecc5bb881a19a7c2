import { StyleSheet } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { isolateName } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { useTexts } from '@/i18n/useTexts';

import { kindOf, openActor, type Actor } from './actors';
import { usePostTime } from './texts/usePostTime';

type Props = {
  post: {
    actor?: Actor | null;
    eventTime?: string;
    scheduledDate?: string | null;
    postType?: string;
    payload?: { postType?: string };
  };
  /** In place of the post's. */
  actor?: Actor | null;
  textColor?: string;
  showPrefix?: boolean;
  /** A press on the name opens the member or page. */
  isWithNavigation?: boolean;
  withoutCreationTime?: boolean;
  isEllipsis?: boolean;
  isFlex?: boolean;
  alignLocale?: boolean;
  forceLTR?: boolean;
};

/** Who wrote a post, and when, in one line. */
export function ActorBar({
  post,
  actor = post.actor,
  textColor = vardumColors.b70,
  showPrefix = true,
  isWithNavigation = true,
  withoutCreationTime = false,
  isEllipsis = false,
  isFlex = false,
  alignLocale,
  forceLTR,
}: Props) {
  const { t } = useTexts();
  const postTime = usePostTime(post);
  const { eventTime, payload } = post;
  const isDeal = (payload?.postType ?? post.postType) === postTypes.DEAL;
  const isPage = actor && kindOf(actor) === entityTypes.PAGE;

  const prefix = showPrefix && !(isDeal && isPage) ? `${t('common.by')} ` : '';
  const author = actor?.name ? prefix + isolateName(actor.name, t('common.by')) : '';
  const time = !withoutCreationTime && payload?.postType && eventTime ? postTime : '';

  const look = { size: 13, lineHeight: 18, color: textColor };
  return (
    <Text
      {...look}
      alignLocale={alignLocale}
      forceLTR={forceLTR}
      numberOfLines={isEllipsis ? 1 : undefined}
      style={isFlex && styles.flex}>
      <Text {...look} bold={isDeal} onPress={isWithNavigation && actor ? () => openActor(actor) : undefined}>
        {author}
      </Text>
      {author && time && ' · '}
      {time}
    </Text>
  );
}

const styles = StyleSheet.create({ flex: { flex: 1 } });
