import type { MediaRecord } from '@/core/records/common';
import { mediaTypes, videoStatus } from '@/core/vocabulary/media';

import type { MediaExtraInfo } from './photoCredits';

/** A picture or a video, online or still on the device. */
export type MediaItem = MediaRecord & {
  extraInfo?: MediaExtraInfo | null;
  localUri?: string;
  /** Why it can't be shown. */
  err?: unknown;
};

export const isVideo = ({ type }: MediaItem) => type === mediaTypes.VIDEO;

/** The server still works on a new video; until it has finished, only who has sent it can play it. */
export const isPlayable = (media: MediaItem) =>
  Boolean(media.gifInfo || media.localUri) || media.videoStatus === videoStatus.ENCODING_COMPLETED;

export const getVideoAddress = ({ gifInfo, url, localUri }: MediaItem) => gifInfo?.video || url || localUri;

export const getStill = ({ gifInfo, thumbnail }: MediaItem) => (gifInfo ? gifInfo.thumbnail : thumbnail);

const statusesOfWork: (number | undefined)[] = [
  videoStatus.UPLOADED,
  videoStatus.ENCODING_STARTED,
  videoStatus.ENCODING_PROGRESS,
];

export const isBeingEncoded = (status?: number) => statusesOfWork.includes(status);
