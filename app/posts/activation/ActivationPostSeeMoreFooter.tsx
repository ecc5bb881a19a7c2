import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { AwesomeIcon } from '@/components/kit/icons';
import { turnedRow } from '@/components/kit/layout/TurningRow';
import { Text } from '@/components/kit/texts/Text';
import type { CountedContent, NationalityGroupRecord } from '@/core/records/member';
import type { ActivationRecord } from '@/core/records/post';
import { isRTL } from '@/core/text/direction';
import { vardumColors } from '@/core/tokens';
import { activationSubTypes, activationTypes } from '@/core/vocabulary/activations';
import { originTypes } from '@/core/vocabulary/analytics';
import { entityTypes, postTypes } from '@/core/vocabulary/content';
import { screenNames } from '@/core/vocabulary/routes';
import { lookupTable } from '@/core/vocabulary/tables';
import { useTexts } from '@/i18n/useTexts';
import { navigateToPostType } from '@/shell/navigation/navigateToPostType';
import { navigationService } from '@/shell/navigation/navigationService';

import { wantedPosts } from './wantedPosts';
import type { ScreenContext } from '../cardProps';

type Props = ScreenContext & {
  /** The activation, or an answer to it, which doesn't tell the activation's kind. */
  data?: Partial<ActivationRecord>;
  activationId?: string;
  /** How many have answered. */
  count?: number;
  /** The question. */
  title?: string;
  originType?: string;
  /** What an activation asks for counts in the whole nationality group. */
  totals?: NationalityGroupRecord['totals'];
  scrollToFeedTop?: () => void;
  isJourneyActivation?: boolean;
};

const { EVENT, INVITE_FRIENDS, LIST_ITEM } = activationSubTypes;

const totalsByKind = lookupTable<string, CountedContent>({
  [entityTypes.EVENT]: 'events',
  [postTypes.RECOMMENDATION]: 'recommendation',
  [postTypes.GUIDE]: 'guide',
  [entityTypes.LIST]: 'lists',
  [postTypes.GIVE_TAKE]: 'giveAndTake',
  [postTypes.JOB]: 'job',
  [postTypes.REAL_ESTATE]: 'realEstate',
});

/** What members have posted because of the activation, and how much of it there is. */
function countAnswers({ data, count, totals }: Props) {
  const subType = data?.activationSubType ?? '';
  const kind = subType === EVENT ? entityTypes.EVENT : (wantedPosts[subType]?.postType ?? '');
  const total = totalsByKind[kind];
  return totals && total ? { count: totals[total], kind } : { count };
}

function openAnswers({ data = {}, totals: _totals, title, count: _count, ...board }: Props, kind?: string) {
  const { id, type, activationType, activationSubType, fields } = data;
  const context = type === entityTypes.GROUP ? { contextId: id } : {};
  if (activationType === activationTypes.LIST || activationSubType === LIST_ITEM) {
    navigationService.navigate(screenNames.ListView, { entityId: fields?.listId, ...context });
  } else if (activationSubType === EVENT) {
    navigationService.navigate(screenNames.Events);
  } else if (activationType === activationTypes.ACTION) {
    if (kind) navigateToPostType(kind);
  } else {
    const answers = { postType: postTypes.ACTIVATION, headerTitle: title, sort: '-totalComments', data };
    navigationService.navigate(screenNames.CityResults, { ...board, ...answers, ...context });
  }
}

/** Leads to what others have answered, once there are some. */
export function ActivationPostSeeMoreFooter(props: Props) {
  const { t } = useTexts();
  const { data, originType } = props;
  const { count = 0, kind } = countAnswers(props);
  const isOnBoard = originType === originTypes.POST_RESULT;
  if (!data || count < 2 || isOnBoard || data.activationSubType === INVITE_FRIENDS) return null;

  const { activationType = activationTypes.QUESTION, activationSubType } = data;
  const isList = activationType === activationTypes.ACTION && activationSubType === LIST_ITEM;
  const text = t(`posts.activation.see_more.${isList ? activationTypes.LIST : activationType}`, {
    count,
    contextType: t(kind ? `posts.activation.entityTypes.${kind}` : 'posts.activation.items'),
  });
  const isRightToLeft = isRTL(text);
  return (
    <Touchable
      onPress={() => openAnswers(props, kind)}
      style={[turnedRow(isRightToLeft), styles.link]}
      testID="activationSeeMore">
      <Text center size={13} lineHeight={18} color={vardumColors.b60} style={styles.text}>
        {text}
      </Text>
      <AwesomeIcon
        name={isRightToLeft ? 'chevron-left' : 'chevron-right'}
        weight="solid"
        size={10}
        color={vardumColors.b60}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { justifyContent: 'center', gap: 5, paddingHorizontal: 15, paddingVertical: 12 },
  text: { flexShrink: 1 },
});
