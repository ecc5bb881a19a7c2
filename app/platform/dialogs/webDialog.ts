import type { AlertButton } from './types';

type WebDialog = {
  title: string;
  message?: string;
  /** Drawn between the text and the buttons. */
  content?: HTMLElement;
  /** While it answers false, only a cancelling button closes the dialog. */
  isReady?: () => boolean;
  buttons: AlertButton[];
  /** Escape or a press beside the dialog closes it. */
  cancelable?: boolean;
  onCancel?: () => void;
};

const looks = `
.app-dialog { width: min(320px, calc(100vw - 48px)); padding: 24px 24px 12px; border: 0; border-radius: 12px;
  box-sizing: border-box; font: 15px/1.45 Roboto, system-ui, sans-serif; color: #33363d; background: #fff;
  box-shadow: 0 12px 40px rgb(0 0 0 / .22); }
.app-dialog::backdrop { background: rgb(0 0 0 / .4); }
.app-dialog h2 { margin: 0 0 8px; font-size: 17px; font-weight: 600; line-height: 1.35; color: #16181d; }
.app-dialog p { margin: 0; white-space: pre-line; overflow-wrap: anywhere; }
.app-dialog input { width: 100%; margin-top: 12px; padding: 10px; box-sizing: border-box; font: inherit;
  border: 1px solid #ccd0d8; border-radius: 8px; }
.app-dialog footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 16px -12px 0; }
.app-dialog button { padding: 10px 12px; border: 0; border-radius: 8px; font: inherit; font-weight: 600;
  color: #1769d1; background: none; cursor: pointer; }
.app-dialog button[data-style=cancel] { font-weight: 400; }
.app-dialog button[data-style=destructive] { color: #cf2f36; }
.app-dialog button:hover, .app-dialog button:focus-visible { background: #eef2f8; outline: 0; }
`;

let hasLooks = false;

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, fields: Partial<HTMLElementTagNameMap[Name]>) {
  return Object.assign(document.createElement(name), fields);
}

/** The browser draws no system dialogs for an app, so this is theirs: above all else, modal, usable by keyboard. */
export function showWebDialog({
  title,
  message,
  content,
  isReady = () => true,
  buttons,
  cancelable = false,
  onCancel,
}: WebDialog) {
  if (!hasLooks) document.head.append(element('style', { textContent: looks }));
  hasLooks = true;

  const dialog = element('dialog', { className: 'app-dialog', dir: 'auto', ariaLabel: title });
  dialog.setAttribute('role', 'alertdialog');

  const close = (after?: () => void) => {
    dialog.close();
    dialog.remove();
    after?.();
  };

  const footer = element('footer', {});
  for (const { text, style = 'default', onPress } of buttons) {
    const press = () => {
      if (style === 'cancel' || isReady()) close(onPress);
    };
    const button = element('button', { type: 'button', textContent: text, onclick: press });
    button.dataset.style = style;
    footer.append(button);
  }

  dialog.append(element('h2', { textContent: title }));
  if (message) dialog.append(element('p', { textContent: message }));
  if (content) dialog.append(content);
  dialog.append(footer);

  dialog.addEventListener('keydown', event => {
    event.stopPropagation();
    if (event.key === 'Escape') event.preventDefault();
  });
  // Only now: a window beneath would take the key's release for its own.
  dialog.addEventListener('keyup', event => {
    event.stopPropagation();
    if (event.key === 'Escape' && cancelable) close(onCancel);
  });
  dialog.addEventListener('click', event => {
    if (cancelable && event.target === dialog) close(onCancel);
  });

  document.body.append(dialog);
  dialog.showModal();
}
