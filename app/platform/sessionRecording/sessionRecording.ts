import { createPauses } from './pauses';
import type { SessionRecording } from './types';
import { createStandIn } from '../standIn/standIn';

const standIn = createStandIn('sessionRecording');

const { begin, ...pauses } = createPauses({
  pause: () => standIn.tell('pause'),
  resume: () => standIn.tell('resume'),
});

export const sessionRecording: SessionRecording = {
  ...pauses,
  begin: ({ standInUrl, ...settings }) => {
    standIn.connect(standInUrl);
    standIn.tell('begin', settings);
    begin();
  },
  setUserId: id => standIn.tell('setUserId', id),
  setAttribute: (name, value) => standIn.tell('setAttribute', name, value),
};
