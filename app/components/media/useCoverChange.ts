import { useSubmit } from '@/components/kit/hooks/useSubmit';

import { chooseOnlinePicture, type OnlinePicture } from './chooseOnlinePicture';

type Options = {
  /** What the picture is for. */
  entityType: string;
  /** Puts it into the form, or sends it. */
  save: (picture: OnlinePicture) => unknown;
  /** Adds a row that removes the present picture. */
  remove?: () => unknown;
  withFacebook?: boolean;
};

/**
 * Lets the member give something another picture. The old one stays until the new one is saved, and after a failure,
 * which the member is told of.
 */
export function useCoverChange({ entityType, save, remove, withFacebook }: Options) {
  const saving = useSubmit(save);
  const removing = useSubmit(() => remove?.());
  const isSaving = saving.isBusy || removing.isBusy;
  const { submit: change } = useSubmit(() =>
    chooseOnlinePicture({
      entityType,
      withFacebook,
      onChosen: saving.submit,
      onDelete: remove && (() => void removing.submit()),
    }),
  );
  return { changeCover: () => void (isSaving || change()), isSaving };
}
