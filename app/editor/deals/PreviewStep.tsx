import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { vardumColors } from '@/core/tokens';
import { originTypes } from '@/core/vocabulary/analytics';
import { postTypes } from '@/core/vocabulary/content';
import { dealDurationTypes } from '@/core/vocabulary/deals';
import { editModes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';
import { DealModal } from '@/posts/deals/DealModal';
import { Post } from '@/posts/Post';
import { useAppSelector } from '@/store/hooks';
import { selectIsAppAdmin } from '@/store/selectors/member';

import { ChosenFormInput } from './ChosenFormInput';
import { readDeal, type DealStepProps } from './dealSteps';
import { PublishIn } from './PublishIn';
import type { useDealPeriod } from './useDealPeriod';

type Props = DealStepProps & { period: ReturnType<typeof useDealPeriod> };

/** The deal as members will see it, and for how long and for whom it is. */
export function PreviewStep({ period, ...props }: Props) {
  const { mode, form, postData, errors, updateTemplateData } = props;
  const { t } = useTexts();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const isAdmin = useAppSelector(selectIsAppAdmin);
  const page = form.page ?? postData.page;
  const { isVardumExclusive = false } = readDeal(form);
  const duration = t('post_editor.deal.preview.duration');
  return (
    <View>
      <Card {...props} />
      <View style={styles.fields}>
        <ChosenFormInput
          label={duration}
          value={period.text}
          hasError={errors.includes('endTime')}
          icon={{ name: isSheetOpen ? 'sort-up' : 'sort-down', weight: 'solid' }}
          onPress={mode === editModes.EDIT ? period.openPicker : () => setIsSheetOpen(true)}
          testID="dealDuration"
        />
        <PublishIn {...props} />
        {(page?.ownedByYou || page?.isOwner || isAdmin) && (
          <SwitchWithText
            header={t('post_editor.deal.preview.is_vardum_exclusive.label')}
            subHeader={t('post_editor.deal.preview.is_vardum_exclusive.description')}
            active={isVardumExclusive}
            activeColor={vardumColors.lightIndigo}
            onChange={isOn => updateTemplateData({ isVardumExclusive: isOn })}
          />
        )}
      </View>
      {isSheetOpen && (
        <DealModal
          type="duration"
          headerText={duration}
          onFieldChange={({ type }) => {
            setIsSheetOpen(false);
            if (type === dealDurationTypes.ONE_MONTH || type === dealDurationTypes.TWO_MONTHS)
              period.choosePreset(type);
            else period.openPicker();
          }}
          onClose={() => setIsSheetOpen(false)}
        />
      )}
    </View>
  );
}

/** To look at only: there is nothing yet that could be opened or saved. */
function Card({ form, postData, publishAs, attachedMedia }: DealStepProps) {
  const { title, templateData } = form;
  const actor = publishAs?.id ? { ...publishAs, id: publishAs.id } : undefined;
  const mediaGallery = attachedMedia.map(media => ({ ...media, url: media.url ?? media.localUri }));
  const offerer = form.page ?? postData.page;
  const page = offerer?.id ? { ...offerer, id: offerer.id, name: offerer.name ?? '' } : undefined;
  return (
    <View style={styles.card}>
      <Post
        isDealsAlternatePreview
        withoutPostHeader
        withoutPostFooter
        originType={originTypes.POST_EDITOR}
        data={{ id: '', actor, payload: { postType: postTypes.DEAL, title, templateData, mediaGallery, page } }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { pointerEvents: 'none' },
  fields: { paddingHorizontal: 15 },
});
