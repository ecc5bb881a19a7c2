import { CreatedModal } from '@/components/shared/modals/CreatedModal';
import images from '@/core/images';
import { useTexts } from '@/i18n/useTexts';

type Props = { show: boolean; onClose: () => void };

/** Cheers whoever has just made a page. */
export function PageCreatedModal(props: Props) {
  const { t } = useTexts();
  return (
    <CreatedModal
      {...props}
      emoji={images.emoji.clap}
      header={t('page.view.modals.page_created.header')}
      text={t('page.view.modals.page_created.body')}
      buttonText={t('page.view.modals.page_created.button')}
      testID="closePageCreated"
    />
  );
}
