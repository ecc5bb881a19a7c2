import { StyleSheet, View } from 'react-native';

import { useUser } from '@/components/kit/hooks/useUser';
import { EntityImageHeader } from '@/components/shared/entity/lists/EntityImageHeader';
import { EntityMediaHeader } from '@/components/shared/entity/lists/EntityMediaHeader';
import { findImage } from '@/core/images';
import { uiConstants } from '@/core/tokens';
import { postTypes } from '@/core/vocabulary/content';
import { uiColorDefinitions } from '@/core/vocabulary/looks';
import { ActivationCtaArea } from '@/feed/activation/ActivationCtaArea';
import { useTexts } from '@/i18n/useTexts';
import type { ParamsOf } from '@/shell/navigation/screenProps';

import { hasBoardHeader } from './boardHeader';
import { isBoard } from './boardKinds';

type Props = {
  type: string;
  params: ParamsOf<'CityResults'>;
  /** How many posts there are, once it is known. */
  count?: number;
  /** The member has answered the activation of the board. */
  onAnswer: () => void;
};

/** What a board is about. */
export function BoardHead({ type, params, count, onAnswer }: Props) {
  const { t } = useTexts();
  const user = useUser();
  const { activationId, data, originType, screenContextType, screenContextId, isJourneyActivation } = params;
  const hasAnswered = user?.activations?.some(answered => answered.activationId === activationId);
  if (data && !hasAnswered) {
    return (
      <ActivationCtaArea
        {...{ originType, screenContextType, screenContextId, isJourneyActivation }}
        data={{ ...data, id: data.id ?? activationId ?? '' }}
        onCreated={onAnswer}
        actionStyles={styles.invitation}
      />
    );
  }

  const image = findImage(`city.${type}`);
  if (!image) return hasBoardHeader(type) ? null : <View style={styles.room} />;
  const title = t(`city.page_headers.${type}`);
  if (!isBoard(type)) {
    const subTitle = t(`city.page_headers.${type}_subheader`, { defaultValue: '' });
    return <EntityImageHeader title={title} subTitle={subTitle} image={image} color={uiColorDefinitions[type]} />;
  }
  const isDeals = type === postTypes.DEAL;
  const total = count || (isDeals && user?.nationalityGroup?.totals?.[type]) || 0;
  // The list says it when there are none.
  const subtitle = isDeals || total > 0 ? t(`city.page_sub_headers.${type}`, { count: total }) : undefined;
  return <EntityMediaHeader title={title} subtitle={subtitle} image={image} />;
}

const styles = StyleSheet.create({
  // As far from the edges as the answers below it.
  invitation: { marginTop: 15, marginHorizontal: 10 },
  // Of the screen's header, which without a picture is there from the start.
  room: { height: uiConstants.NAVBAR_HEIGHT },
});
