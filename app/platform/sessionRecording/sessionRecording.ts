import type { SessionRecording } from './types';
import { createStandIn } from '../standIn/standIn';

const standIn = createStandIn('sessionRecording');

export const sessionRecording: SessionRecording = {
  begin: ({ standInUrl, ...settings }) => {
    standIn.connect(standInUrl);
    standIn.tell('begin', settings);
  },
  pause: () => standIn.tell('pause'),
  resume: () => standIn.tell('resume'),
  setUserId: id => standIn.tell('setUserId', id),
  setAttribute: (name, value) => standIn.tell('setAttribute', name, value),
};
