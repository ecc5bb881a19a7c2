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
}

/**
 * A browser tells nothing of a keyboard, so it counts as shown while a text field has the focus. A press that takes the
 * focus away ends first: a screen that changes with the keyboard would move the button from under the finger.
 */
export const keyboard: Keyboard = {
  onShown: listener => {
    const onFocus = ({ target, relatedTarget }: FocusEvent) => {
      if (isTextField(target) && !isTextField(relatedTarget)) listener({ height: 0 });
    };
    document.addEventListener('focusin', onFocus);
    return () => document.removeEventListener('focusin', onFocus);
  },
  onHidden: listener => {
    const settle = () =>
      void setTimeout(() => {
        if (!isTextField(document.activeElement)) listener();
      });
    const onBlur = ({ target, relatedTarget }: FocusEvent) => {
      if (!isTextField(target) || isTextField(relatedTarget)) return;
      if (isPressing) document.addEventListener('pointerup', settle, { once: true });
      else settle();
    };
    document.addEventListener('focusout', onBlur);
    return () => document.removeEventListener('focusout', onBlur);
  },
  dismiss: () => {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
};
