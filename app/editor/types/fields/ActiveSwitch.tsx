import { SwitchWithText } from '@/components/kit/inputs/SwitchWithText';
import { editModes } from '@/core/vocabulary/interface';
import { useTexts } from '@/i18n/useTexts';

import type { TypeEditorProps } from '../../contract';

type Props = Pick<TypeEditorProps, 'mode' | 'form' | 'postData' | 'updateForm' | 'hidePicker'>;

/** Closes a post that is published, and opens it again. */
export function ActiveSwitch({ mode, form, postData, updateForm, hidePicker }: Props) {
  const { t } = useTexts();
  if (mode !== editModes.EDIT || postData.scheduledDate) return null;
  return (
    <SwitchWithText
      header={t('post_editor.active_switch.header')}
      subHeader={t('post_editor.active_switch.sub_header')}
      active={form.active}
      onChange={active => updateForm({ active })}
      onPress={hidePicker}
    />
  );
}
