import type { Openings } from './types';

const picture = { type: 'image', url: 'tea.jpg', thumbnail: 'tea.jpg', ratio: 1.5 } as const;

export const mediaOpenings: Openings = {
  Medias: [{ medias: [picture], totalMediaItems: 1 }],
  MediaModal: [{ mediaUri: picture.url, mediaRatio: picture.ratio }],
  MediaGalleryModal: [{ medias: [picture, picture], initialSlide: 1 }],
  PostVideoModal: [{ media: { type: 'video', url: 'tea.mp4', ratio: 1.5 } }],
};
