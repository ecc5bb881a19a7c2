import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { Avatar } from '@/components/kit/pictures/Avatar';
import { TruncatedMultiLineName } from '@/components/kit/texts/TruncatedMultiLineName';
import { Image } from '@/components/media/Image';
import images from '@/core/images';
import type { SearchHit } from '@/core/records/search';
import { getTopUserRole } from '@/core/roles';
import { increaseQuality } from '@/core/text/urls';
import { commonStyles, vardumColors } from '@/core/tokens';

import { personCard } from './personCard';

type Props = { searchResult: SearchHit; index: number; onPress: (hit: SearchHit) => void };

/** A member that the search has found, in a row of such. */
export function PeopleSearchResultRow({ searchResult, index, onPress }: Props) {
  const isRightToLeft = useIsRightToLeft();
  const { objectID, entityType, name, themeColor, thumbnail, roles } = searchResult;
  const margins = { [isRightToLeft ? 'marginRight' : 'marginLeft']: index === 0 ? 15 : 10 };
  return (
    <Touchable
      activeOpacity={0.8}
      aria-label={name}
      onPress={() => onPress(searchResult)}
      style={[personCard.card, commonStyles.smallShadow, margins]}>
      <Avatar
        size="extraLarge"
        linkable={false}
        entityId={objectID}
        {...{ entityType, name, themeColor }}
        thumbnail={thumbnail && increaseQuality({ thumbnail, width: 400, height: 400 })}
        imageStyle={styles.picture}
        showBadge={getTopUserRole(roles) !== null}
        badgeColor={vardumColors.orange}
        isAwesomeIcon
        iconName="crown"
        iconColor={vardumColors.white}
        badgeWrapperStyle={styles.badge}
        badgeStyle={styles.crown}
      />
      {Boolean(thumbnail) && (
        <Image source={images.stories.background_gradient} resizeMode="stretch" style={styles.shade} />
      )}
      <TruncatedMultiLineName
        bold
        size={14}
        lineHeight={16}
        color={vardumColors.white}
        name={name}
        style={[personCard.texts, isRightToLeft ? styles.right : styles.left]}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { width: 100, height: 120, borderWidth: 0 },
  badge: { top: 5, right: 25, width: 25, height: 25, borderRadius: 13 },
  crown: { width: 25, height: 25, borderRadius: 13 },
  shade: { position: 'absolute', width: 100, height: 120, borderRadius: 10 },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
