import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { Text } from '@/components/kit/texts/Text';
import { TranslatedText } from '@/components/kit/texts/TranslatedText';
import { Image } from '@/components/media/Image';
import { findImage } from '@/core/images';
import type { SearchHit } from '@/core/records/search';
import { stringToColor } from '@/core/text/colors';
import { increaseQuality } from '@/core/text/urls';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { boardTypeColors } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';

import { getCardDescription, getCardDetails, getCardType, getQuestion } from './describeCard';
import { SearchCard } from './SearchCard';

type Props = {
  searchResult: SearchHit;
  onPress: (hit: SearchHit) => void;
  /** The board that is searched: what all its posts are needs no saying. */
  boardType?: string;
};

const { DEAL, GIVE_TAKE, JOB, REAL_ESTATE, TIP_REQUEST } = postTypes;

/** Boards that colour what is said of their entries. */
const colorfulBoards: readonly string[] = [entityTypes.EVENT, GIVE_TAKE, REAL_ESTATE];

const DOT = '\u00A0\u00B7\u00A0';

const isQuestion = ({ postType }: SearchHit) => postType === TIP_REQUEST;

/** A post, page, group, list, event or neighborhood that the search has found. */
export function EntitySearchResultRow({ searchResult: hit, onPress, boardType = '' }: Props) {
  const texts = useTexts();
  const viewer = useUser();
  const { entityType = '', postType = '' } = hit;
  const hasType = !boardType || boardType === JOB;
  const typeColor = boardTypeColors[postType] ?? boardTypeColors[entityType] ?? vardumColors.green;
  const description = getCardDescription(texts, hit, viewer);
  const descriptionColor = postType === DEAL ? vardumColors.lightIndigo : vardumColors.b60;
  const details = getCardDetails(texts, hit, viewer);
  const detailsColor = (colorfulBoards.includes(boardType) && boardTypeColors[boardType]) || vardumColors.b60;
  return (
    <SearchCard onPress={() => onPress(hit)}>
      <View style={styles.row}>
        <HitPicture hit={hit} />
        <View style={styles.texts}>
          <Text bold size={16} lineHeight={20} numberOfLines={3} color={vardumColors.b30} style={styles.text}>
            {isQuestion(hit) ? hit.actor?.name : hit.name}
          </Text>
          {(hasType || Boolean(description)) && (
            <Text numberOfLines={1} size={13} lineHeight={18} color={descriptionColor} style={styles.text}>
              {hasType && (
                <Text size={13} lineHeight={18} color={typeColor}>
                  {getCardType(texts, hit)}
                </Text>
              )}
              {hasType && Boolean(description) && <Dot color={descriptionColor} />}
              <TranslatedText size={13} lineHeight={18} color={descriptionColor}>
                {description}
              </TranslatedText>
            </Text>
          )}
          {details.length > 0 && (
            <Text numberOfLines={1} size={13} lineHeight={18} color={detailsColor} style={styles.text}>
              {details[0]}
              {details.length > 1 && <Dot color={detailsColor} />}
              {details[1]}
            </Text>
          )}
        </View>
      </View>
      {isQuestion(hit) && Boolean(hit.description) && (
        <Text numberOfLines={3} color={vardumColors.b30} style={[styles.text, styles.question]}>
          {getQuestion(hit)}
        </Text>
      )}
    </SearchCard>
  );
}

const Dot = ({ color }: { color: string }) => (
  <Text bold color={color}>
    {DOT}
  </Text>
);

/** Of a question, its author; without a picture, what stands for the kind. */
function HitPicture({ hit }: { hit: SearchHit }) {
  const { id, objectID, entityType, postType, actor } = hit;
  const thumbnail = isQuestion(hit) ? actor?.thumbnail : hit.thumbnail;
  const standIn = thumbnail ? undefined : findImage(`search.${postType ?? entityType}`);
  if (standIn) return <Image source={standIn} resizeMode="contain" style={styles.picture} />;
  const author = {
    entityType: entityTypes.USER,
    name: actor?.name,
    themeColor: stringToColor(actor?.name).slice(1),
  };
  return (
    <Avatar
      size="bigRounded"
      linkable={false}
      entityId={id ?? objectID}
      {...(isQuestion(hit) ? author : { entityType })}
      thumbnail={thumbnail && increaseQuality({ thumbnail, width: 400, height: 400 })}
      initialsTextStyles={styles.initials}
      imageStyle={styles.picture}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  picture: { width: 70, height: 70, borderRadius: 10 },
  initials: { fontSize: 22, lineHeight: 28 },
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
  // Beside the picture, in whatever language.
  text: { textAlign: 'left' },
  question: { marginTop: 10 },
});
