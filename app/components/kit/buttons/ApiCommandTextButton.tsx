import { useAppSelector } from '@/store/hooks';
import type { CommandName } from '@/store/requests/apiCommand';

import { TextButton, type TextButtonProps } from './TextButton';

type Props = TextButtonProps & { command: CommandName };

/** Busy while the command runs, whoever sent it. */
export function ApiCommandTextButton({ command, busy = false, ...buttonProps }: Props) {
  const isRunning = useAppSelector(state => state.apiCommands[command] === 'processing');
  return <TextButton {...buttonProps} busy={busy || isRunning} />;
}
