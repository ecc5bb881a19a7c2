import { Text } from '@/components/kit/texts/Text';
import { GenericConfirmationModal } from '@/components/shared/modals/GenericConfirmationModal';
import { vardumColors } from '@/core/tokens';
import { editModes, type EditMode } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';

/** Whether to lose what is written, and whether a post shall no longer wait for its date. */
export type Question = 'discard' | 'publishNow';

type Props = { question?: Question; mode: EditMode; onConfirm: () => void; onCancel: () => void };

const words = {
  create: { group: 'discard_modal', confirm: 'delete_button', cancel: 'cancel_button', body: 'delete_explanation' },
  edit: { group: 'discard_modal', confirm: 'discard_button', cancel: 'keep_button', body: 'discard_explanation' },
  publishNow: {
    group: 'publish_now_modal',
    confirm: 'proceed_button',
    cancel: 'cancel_button',
    body: 'proceed_explanation',
  },
};

/** What the editor asks before it does something that can't be taken back. */
export function EditorQuestion({ question, mode, onConfirm, onCancel }: Props) {
  const { t } = useTexts();
  const { group, ...keys } =
    words[question === 'publishNow' ? 'publishNow' : mode === editModes.EDIT ? 'edit' : 'create'];
  const say = (key: string) => t(`post_editor.${group}.${key}`);
  return (
    <GenericConfirmationModal
      show={question !== undefined}
      headerText={say('header')}
      confirmText={say(keys.confirm)}
      cancelText={say(keys.cancel)}
      onConfirm={onConfirm}
      onCancel={onCancel}>
      <Text center size={15} lineHeight={20} color={vardumColors.buttonGrey}>
        {say(keys.body)}
      </Text>
    </GenericConfirmationModal>
  );
}
