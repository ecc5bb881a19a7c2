import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/kit/buttons/Touchable';
import { Spinner } from '@/components/kit/states/Spinner';
import { vardumColors } from '@/core/tokens';
import { i18n } from '@/i18n/i18n';
import { openActionSheet } from '@/store/actions/generalActions';
import { clearScraping } from '@/store/actions/linkPreviewActions';
import type { ActionSheet } from '@/store/actionSheet';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { LinkPreviewCard } from './LinkPreviewCard';

export const previewDeleteActionSheetDefinition = ({ onDelete }: { onDelete: () => void }): ActionSheet => ({
  options: [
    {
      id: 'delete',
      text: i18n.t('post_editor.preview_section.action_sheets.delete_preview'),
      iconName: 'delete',
      shouldClose: true,
      action: onDelete,
    },
  ],
  hasCancelButton: true,
});

/** Where the link in the text leads, which the post will show. */
export function WrittenLink() {
  const dispatch = useAppDispatch();
  const { scraping, data } = useAppSelector(({ urlScraping }) => urlScraping);
  if (!scraping && !data) return null;

  const offerDeletion = () =>
    dispatch(openActionSheet(previewDeleteActionSheetDefinition({ onDelete: () => dispatch(clearScraping()) })));
  return (
    <View style={styles.line}>
      {scraping || !data ? (
        <Spinner size="large" color={vardumColors.green} />
      ) : (
        <Touchable activeOpacity={1} onPress={offerDeletion} testID="linkPreview">
          <LinkPreviewCard
            title={data.title}
            subtitle={data.description}
            detailsText={data.url}
            imageUrl={data.media?.url ?? data.image?.url}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ line: { borderTopWidth: 1, borderTopColor: vardumColors.b90 } });
