import { StyleSheet, View } from 'react-native';

import { useIsRightToLeft } from '@/components/kit/hooks/useIsRightToLeft';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import { isAndroid } from '@/core/device';
import type { UserRecord } from '@/core/records/member';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { useTexts } from '@/i18n/useTexts';

import { ActorBar } from '../ActorBar';
import type { Actor } from '../actors';
import { CompactPicture } from './CompactPicture';
import { CompactSubHeader } from './CompactSubHeader';
import { InHoodLine, type HoodLineProps } from './InHoodLine';
import type { CompactEntity } from './types';
import { usePostTime } from '../texts/usePostTime';

type Props = {
  entity: CompactEntity;
  entityType: string;
  contentType: string;
  title?: string | null;
  actor?: Actor | null;
  user?: UserRecord | null;
  originType?: string;
  testIdPrefix: string;
  isWithActorBar: boolean;
  alignLocale: boolean;
  hood: HoodLineProps;
  hasPicture: boolean;
  open?: () => void;
};

const boardTypes: string[] = [postTypes.GIVE_TAKE, postTypes.REAL_ESTATE, postTypes.JOB];

/** The first picture of a post; who offers something without one shows their own. */
function getPicture({ payload, media }: CompactEntity, contentType: string, actor?: Actor | null) {
  if (!payload) return media;
  const picture = payload.mediaGallery?.[0];
  return boardTypes.includes(contentType) && !picture?.thumbnail && !picture?.url ? actor?.media : picture;
}

/** Picture, title and, under it, what one sees at a glance. */
export function CompactHeader({ title, alignLocale, hasPicture, hood, ...props }: Props) {
  const { entity, entityType, contentType, actor, isWithActorBar, open } = props;
  const isInterfaceRightToLeft = useIsRightToLeft();
  const shownTitle = (title ?? '').trim();
  const isTitleRightToLeft = isRTL(shownTitle);
  const isRightToLeft = isInterfaceRightToLeft || (alignLocale && isTitleRightToLeft);

  return (
    <View style={[turnedRow(isRightToLeft), styles.row]}>
      {hasPicture && (
        <CompactPicture
          entityId={entity.id}
          entityType={entityType}
          picture={getPicture(entity, contentType, actor)}
          actor={actor}
          count={entity.payload?.totalMediaItems}
        />
      )}
      <View style={styles.column}>
        {Boolean(shownTitle) && (
          <Text
            bold
            accessible={!isAndroid} // there the card itself is read and pressed
            role={open && 'link'}
            onPress={open}
            size={isWithActorBar || isTitleRightToLeft ? 18 : 16}
            lineHeight={isWithActorBar ? 24 : 21}
            numberOfLines={isWithActorBar ? 1 : 2}
            color={vardumColors.b30}
            style={isRightToLeft ? styles.right : styles.left}>
            {shownTitle}
          </Text>
        )}
        {isWithActorBar ? <Authorship {...props} isRightToLeft={isRightToLeft} /> : <Kind {...props} hood={hood} />}
      </View>
    </View>
  );
}

type AuthorshipProps = Omit<Props, 'title' | 'alignLocale' | 'hasPicture' | 'hood'> & { isRightToLeft: boolean };

function Authorship({ entity, entityType, contentType, actor, isRightToLeft }: AuthorshipProps) {
  const { t, p } = useTexts();
  const author = actor ?? entity.creator;
  const subType = entity.payload?.postSubType;
  const jobColor = uiColorDefinitions[postTypes.JOB];
  return (
    <>
      {contentType === postTypes.JOB && subType && (
        <View style={[turnedRow(isRightToLeft), styles.subType]}>
          <AwesomeIcon name="briefcase" weight="solid" size={12} color={jobColor} />
          <Text size={13} lineHeight={21} color={jobColor}>
            {t(`postTypes.job.${subType}`)}
          </Text>
        </View>
      )}
      <View style={turnedRow(isRightToLeft)}>
        <ActorBar
          isEllipsis
          post={entity}
          actor={author}
          alignLocale={isRightToLeft}
          textColor={contentType === postTypes.DEAL ? vardumColors.lightIndigo : undefined}
        />
        {entityType === entityTypes.LIST && (
          <Text size={13} lineHeight={18} numberOfLines={1} color={vardumColors.b70} style={styles.count}>
            {author?.name && '\u00A0·\u00A0'}
            {p(entity.totalItems ?? 0, 'search.result.num_of_items')}
          </Text>
        )}
      </View>
    </>
  );
}

function Kind({ hood, ...props }: Omit<Props, 'title' | 'alignLocale' | 'hasPicture'>) {
  const isRightToLeft = useIsRightToLeft();
  const { entity, entityType } = props;
  const time = usePostTime({ eventTime: entity.eventTime });
  return (
    <View>
      {entityType === entityTypes.POST && entity.eventTime && (
        <Text
          size={13}
          lineHeight={15}
          color={vardumColors.b60}
          style={[styles.time, isRightToLeft ? styles.right : styles.left]}>
          {time}
        </Text>
      )}
      <CompactSubHeader {...props} />
      <InHoodLine isSubHeader withCount={entityType === entityTypes.LIST} entity={entity} {...hood} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: 15, marginBottom: 5 },
  column: { flex: 1, gap: 5 },
  left: { textAlign: 'left' },
  right: { textAlign: 'right' },
  subType: { gap: 6 },
  count: { flexShrink: 0 },
  time: { marginBottom: 4 },
});
