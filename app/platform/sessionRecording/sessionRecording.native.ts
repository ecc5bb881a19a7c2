import type TestFairy from 'react-native-testfairy';

import { createPauses } from './pauses';
import type { SessionRecording } from './types';

const withRecorder = (use: (recorder: typeof TestFairy) => void) =>
  void import('react-native-testfairy').then(({ default: recorder }) => use(recorder)).catch(() => {});

const { begin, ...pauses } = createPauses({
  pause: () => withRecorder(recorder => recorder.pause()),
  resume: () => withRecorder(recorder => recorder.resume()),
});

export const sessionRecording: SessionRecording = {
  ...pauses,
  begin: ({ token }) => {
    withRecorder(recorder => recorder.begin(token));
    begin();
  },
  setUserId: id => withRecorder(recorder => recorder.setUserId(id)),
  setAttribute: (name, value) => withRecorder(recorder => recorder.setAttribute(name, value)),
};
