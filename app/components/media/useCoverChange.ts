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

/** Lets the member give something another picture. */
export function useCoverChange({ entityType, save, remove, withFacebook }: Options) {
  const saving = useSubmit(save);
  const removing = useSubmit(() => remove?.());
  const { submit: changeCover } = useSubmit(() =>
    chooseOnlinePicture({
      entityType,
      withFacebook,
      onChosen: saving.submit,
      onDelete: remove && (() => void removing.submit()),
    }),
  );
  return { changeCover: () => void changeCover(), isSaving: saving.isBusy || removing.isBusy };
}
