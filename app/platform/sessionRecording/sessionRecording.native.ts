import type TestFairy from 'react-native-testfairy';

import type { SessionRecording } from './types';

const withRecorder = (use: (recorder: typeof TestFairy) => void) =>
  void import('react-native-testfairy').then(({ default: recorder }) => use(recorder));

export const sessionRecording: SessionRecording = {
  begin: ({ token }) => withRecorder(recorder => recorder.begin(token)),
  pause: () => withRecorder(recorder => recorder.pause()),
  resume: () => withRecorder(recorder => recorder.resume()),
  setUserId: id => withRecorder(recorder => recorder.setUserId(id)),
  setAttribute: (name, value) => withRecorder(recorder => recorder.setAttribute(name, value)),
};
