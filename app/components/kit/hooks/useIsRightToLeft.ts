import { isRTL } from '@/core/text/direction';
import { useTexts } from '@/i18n/useTexts';

/** Whether the texts of the interface read from right to left: so do the parts of a card around what members write. */
export const useIsRightToLeft = () => isRTL(useTexts().t('common.buttons.close'));
