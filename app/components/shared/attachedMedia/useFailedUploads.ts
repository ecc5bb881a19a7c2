import { useState } from 'react';

import type { AttachedMedia } from '@/components/media/useMediaUpload';
import { mediaTypes, uploadStateTypes } from '@/core/vocabulary/media';

/** What couldn't be uploaded. The notice of it comes with each new failure, and once more when it is asked for. */
export function useFailedUploads(media: readonly AttachedMedia[]) {
  const failed = media.filter(({ err }) => err === uploadStateTypes.FAILED);
  const [known, setKnown] = useState(failed);
  return {
    notice: {
      errorsCount: failed.length,
      hasVideoFailed: failed.some(({ type }) => type === mediaTypes.VIDEO),
      isShowToast: failed.some(item => !known.includes(item)),
      hideToast: () => setKnown(failed),
    },
    showToast: () => setKnown([]),
  };
}
