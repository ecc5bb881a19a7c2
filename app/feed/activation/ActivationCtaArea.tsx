import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { CallToActionArea } from '@/components/kit/buttons/CallToActionArea';
import { isEmpty } from '@/core/collections';
import type { ActivationRecord, PostRecord } from '@/core/records/post';
import { commonStyles, vardumColors, vardumFontWeights } from '@/core/tokens';
import type { ScreenContext } from '@/posts/cardProps';
import { getActivation } from '@/store/actions/activationActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectActivation } from '@/store/selectors/entities';
import { selectMemberId } from '@/store/selectors/member';

import { openAnswerEditor } from './openAnswerEditor';

type Props = ScreenContext & {
  /** An activation, or a post that answers one. */
  data: ActivationRecord & Pick<PostRecord, 'payload'>;
  /** After the member has answered with a post. */
  onCreated?: () => void;
  originType?: string;
  /** Among the activations of a profile. */
  isJourneyActivation?: boolean;
  actionStyles?: StyleProp<ViewStyle>;
};

/** The words that invite to answer an activation. A tap opens the editor for the answer. */
export function ActivationCtaArea({ data, isJourneyActivation = false, actionStyles, ...place }: Props) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectMemberId);
  const activationId = data.payload?.templateData?.activationId;
  const loaded = useAppSelector(state => selectActivation(state, activationId));
  const activation = loaded ?? data;

  const load = useEffectEvent(() => {
    // Without it there is nothing to invite to; the failure has been reported.
    if (activationId && isEmpty(activation.fields)) dispatch(getActivation({ activationId })).catch(() => {});
  });
  useEffect(() => load(), []);

  const cta = activation.fields?.cta;
  if (!cta) return null;
  return (
    <CallToActionArea
      text={cta}
      textColor={vardumColors.azure}
      borderColor={vardumColors.azure}
      backgroundColor={vardumColors.paleGreyTwo}
      onPress={() => openAnswerEditor(activation, { ...place, userId })}
      style={[styles.area, isJourneyActivation ? styles.inJourney : styles.inFeed, actionStyles]}
      textStyle={[styles.text, isJourneyActivation && styles.smallText]}
      testID="activationCta"
    />
  );
}

const styles = StyleSheet.create({
  area: { paddingHorizontal: 10, ...commonStyles.smallShadow },
  inFeed: { minHeight: 60, paddingVertical: 15 },
  inJourney: { height: 100 },
  text: { fontSize: 18, lineHeight: 22, fontWeight: vardumFontWeights.bold, textAlign: 'center' },
  smallText: { fontSize: 16 },
});
