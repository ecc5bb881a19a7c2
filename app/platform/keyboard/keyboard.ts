import type { Keyboard } from './types';

const typedInto =
  'textarea, [contenteditable=true], input:not([type=checkbox], [type=radio], [type=range], [type=file])';

const isTextField = (target: EventTarget | null) => target instanceof Element && target.matches(typedInto);

let isPressing = false;

if (typeof document !== 'undefined') {
  const watch = (name: string, value: boolean) => document.addEventListener(name, () => (isPressing = value), true);
  watch('pointerdown', true);
  watch('pointerup', false);
  watch('pointercancel', false);

  // As Android's back button, Escape closes the keyboard first.
  const closeFirst = (event: KeyboardEvent) => {
    const field = document.activeElement;
    if (event.key !== 'Escape' || !isTextField(field) || field?.closest('dialog')) return;
    event.stopPropagation();
    keyboard.dismiss();
  };
  document.addEventListener('keydown', closeFirst, true);
}

/**
 * A browser tells nothing of a keyboard, so it counts as shown while a text field has the focus, and while the Tab key
 * leads on from there: the buttons that come with a keyboard stay in reach. A press that takes the focus away ends first:
 * a screen that changes with the keyboard would move the button from under the finger.
 */
export const keyboard: Keyboard = {
  onShown: listener => {
    const onFocus = ({ target, relatedTarget }: FocusEvent) => {
      if (isTextField(target) && !isTextField(relatedTarget)) listener({ height: 0 });
    };
    document.addEventListener('focusin', onFocus);
    // A field that has the focus from the start took it before its screen could listen.
    const catchUp = setTimeout(() => isTextField(document.activeElement) && listener({ height: 0 }));
    return () => {
      clearTimeout(catchUp);
      document.removeEventListener('focusin', onFocus);
    };
  },
  onHidden: listener => {
    let isShown = isTextField(document.activeElement);
    const onFocus = ({ target }: FocusEvent) => {
      isShown ||= isTextField(target);
    };
    const settle = () =>
      void setTimeout(() => {
        if (!isShown || isTextField(document.activeElement)) return;
        isShown = false;
        listener();
      });
    const onBlur = ({ relatedTarget }: FocusEvent) => {
      if (isPressing) document.addEventListener('pointerup', settle, { once: true });
      else if (!relatedTarget) settle();
    };
    document.addEventListener('focusin', onFocus);
    document.addEventListener('focusout', onBlur);
    return () => {
      document.removeEventListener('focusin', onFocus);
      document.removeEventListener('focusout', onBlur);
    };
  },
  dismiss: () => {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
  // It would take every scroll for a drag, the app's own ones too, and letters would get lost.
  dismissMode: 'none',
  letsWriteBefore: true,
};
