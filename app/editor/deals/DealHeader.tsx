import { SimpleHeader } from '@/components/shared/headers/SimpleHeader';
import { vardumColors } from '@/core/tokens';

import type { HeaderState, TypeEditorProps } from '../contract';

type Props = Pick<TypeEditorProps, 'renderHeader'> &
  Pick<HeaderState, 'headerTitle' | 'submitButtonText' | 'onSubmit'> & {
    isSubmitEnabled?: boolean;
    /** Without it the arrow leaves the editor. */
    onBack?: () => void;
  };

/** The editor's header as each step of a deal has it: an arrow back, the step's name and the way on. */
export const DealHeader = ({ renderHeader, isSubmitEnabled = true, onBack, ...step }: Props) =>
  renderHeader({
    ...step,
    isSubmitEnabled,
    renderCancelButton: onClose => SimpleHeader.renderBackButton({ onPress: onBack ?? onClose }),
    themeColor: vardumColors.lightIndigo,
    isMiddleSectionHidden: true,
    onPostTypePress: undefined,
    forceLTR: true,
  });
