import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useAnimation } from '@/components/kit/hooks/useAnimation';
import { useSubmit } from '@/components/kit/hooks/useSubmit';
import { useUser } from '@/components/kit/hooks/useUser';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { Image } from '@/components/media/Image';
import { DeleteModal } from '@/components/shared/modals/DeleteModal';
import type { ListItemRecord, ListRecord } from '@/core/records/community';
import { isSuperAdmin } from '@/core/roles';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { listViewTypes } from '@/core/vocabulary/lists';
import { useTexts } from '@/i18n/useTexts';
import { navigationService } from '@/shell/navigation/navigationService';
import { deleteListItem, toggleListItemVote } from '@/store/actions/listActions';
import { useAppDispatch } from '@/store/hooks';
import { pluralTranslateWithZero } from '@/store/normalisation/pluralTranslateWithZero';

type Props = {
  item: ListItemRecord;
  list: Pick<ListRecord, 'id' | 'name' | 'totalVotes'>;
  /** Its share grows a moment after the row has come. */
  animateEnter?: boolean;
  isLast?: boolean;
};

const ENTRANCE = 1000;

const getPercentage = ({ totalVotes = 0 }: ListItemRecord, list: Props['list']) =>
  list.totalVotes ? (100 * totalVotes) / list.totalVotes : 0;

/** One answer of a poll, with its share of the votes. A long press offers to delete it to who may. */
export function ListPollItem({ item, list, animateEnter = false, isLast = false }: Props) {
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const [isDeleting, setIsDeleting] = useState(false);
  const { id: listItemId, title, totalVotes = 0, media, creator, pageId, googlePlaceId } = item;
  const { id: listId } = list;
  const votersPercentage = getPercentage(item, list);
  // All rows of a list turn alike.
  const isRightToLeft = isRTL(list.name);
  const aligned = { textAlign: isRightToLeft ? 'right' : 'left' } as const;
  const thumbnail = media?.[0]?.thumbnail;
  const mayDelete = Boolean(user && (creator?.id === user.id || isSuperAdmin(user)));

  const remove = async () => {
    await dispatch(deleteListItem({ listId, listItemId }));
    setIsDeleting(false);
  };

  return (
    <Pressable
      accessible={false}
      onLongPress={mayDelete ? () => setIsDeleting(true) : undefined}
      style={[turnedRow(isRightToLeft), styles.row, !isLast && styles.apart]}
      testID={pageId || googlePlaceId ? 'listPollItem' : 'customListPollItem'}>
      {thumbnail ? (
        <Image source={{ uri: thumbnail }} style={styles.picture} />
      ) : (
        <View style={[styles.picture, styles.placeholder]}>
          <AwesomeIcon name="image" weight="solid" size={40} color={vardumColors.white} />
        </View>
      )}
      <View style={styles.answer}>
        <Share {...{ votersPercentage, animateEnter, isRightToLeft }} />
        <Text bold size={16} lineHeight={20} numberOfLines={1} color={vardumColors.b30} style={aligned}>
          {title}
        </Text>
        <Text size={14} lineHeight={16} numberOfLines={1} color={vardumColors.b60} style={aligned}>
          {pluralTranslateWithZero(totalVotes, 'posts.list_poll.voters', texts)}
        </Text>
      </View>
      <VoteButton {...{ item, listId, votersPercentage }} />
      <DeleteModal
        show={isDeleting}
        headerText={texts.t('list.item.view.delete_confirmation')}
        onCancel={() => setIsDeleting(false)}
        onDelete={remove}
      />
    </Pressable>
  );
}

type ShareProps = { votersPercentage: number; animateEnter: boolean; isRightToLeft: boolean };

/** Fills the row as far as the votes go. */
function Share({ votersPercentage, animateEnter, isRightToLeft }: ShareProps) {
  const [hasEntered, setHasEntered] = useState(!animateEnter);
  useEffect(() => {
    if (hasEntered) return;
    const timer = setTimeout(() => setHasEntered(true), ENTRANCE);
    return () => clearTimeout(timer);
  }, [hasEntered]);

  const share = useAnimation({
    initialValue: hasEntered ? votersPercentage : 0,
    value: hasEntered ? votersPercentage : 0,
    duration: 500,
    useNativeDriver: false,
  });
  const width = share.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'], extrapolate: 'clamp' });
  return (
    <Animated.View
      style={[
        styles.share,
        isRightToLeft ? styles.fromRight : styles.fromLeft,
        votersPercentage > 97 && (isRightToLeft ? styles.roundLeft : styles.roundRight),
        { width },
      ]}
    />
  );
}

type VoteProps = { item: ListItemRecord; listId: string; votersPercentage: number };

function VoteButton({ item, listId, votersPercentage }: VoteProps) {
  const { t } = useTexts();
  const dispatch = useAppDispatch();
  const user = useUser();
  const { id: listItemId, voted: wasVoted = false } = item;
  const [wish, setWish] = useState(wasVoted);

  const vote = async () => {
    if (!user) return;
    setWish(!wasVoted);
    const screenName = navigationService.getCurrentRouteName();
    const placement = { screenName, listViewType: listViewTypes.POLL, sortByVotes: false };
    await dispatch(toggleListItemVote({ ...placement, listId, listItemId, voteAction: !wasVoted, voter: user }));
  };
  const { submit, isBusy } = useSubmit(vote);
  // Voted already, as the member sees it; a failure takes it back.
  const voted = isBusy ? wish : wasVoted;

  const share = `${Math.round(votersPercentage)}%`;
  return (
    <Touchable
      aria-label={[t('list.display_component.vote_btn'), item.title, share].join(', ')}
      aria-pressed={voted}
      disabled={isBusy}
      onPress={() => void submit()}
      style={[styles.vote, voted && styles.voted]}
      testID="pollVoteButton">
      {voted ? (
        <AwesomeIcon name="check" weight="solid" size={14} color={vardumColors.white} />
      ) : (
        <AwesomeIcon name="caret-up" weight="solid" size={22} color={vardumColors.azure} style={styles.caret} />
      )}
      <Text size={13} lineHeight={16} color={voted ? vardumColors.white : vardumColors.b30}>
        {share}
      </Text>
    </Touchable>
  );
}

const HEIGHT = 70;

const styles = StyleSheet.create({
  row: {
    height: HEIGHT,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: vardumColors.b90,
    backgroundColor: vardumColors.white,
  },
  apart: { marginBottom: 15 },
  picture: { width: 68, height: 68 },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: vardumColors.b90 },
  answer: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', gap: 2, paddingHorizontal: 10 },
  share: { position: 'absolute', top: 0, bottom: 0, backgroundColor: vardumColors.b95 },
  fromLeft: { left: 0 },
  fromRight: { right: 0 },
  roundRight: { borderTopRightRadius: 10, borderBottomRightRadius: 10 },
  roundLeft: { borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  vote: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    width: 50,
    height: 50,
    marginHorizontal: 10,
    borderRadius: 10,
    backgroundColor: vardumColors.paleGreyTwo,
  },
  voted: { backgroundColor: vardumColors.azure },
  caret: { lineHeight: 18 },
});
