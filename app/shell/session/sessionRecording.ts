import { appConfig } from '@/core/config/appConfig';
import type { UserRecord } from '@/core/records/member';
import { sessionRecording } from '@/platform/sessionRecording/sessionRecording';

// The recording of how members use the app. A build that doesn't record sends the service nothing at all.
const { recordSessions, token } = appConfig.providers.testfairy;

const whenRecording =
  <Args extends unknown[]>(operation: (...args: Args) => void) =>
  (...args: Args) => {
    if (recordSessions) operation(...args);
  };

export const beginRecord = whenRecording(() => sessionRecording.begin({ token, standInUrl: appConfig.standInUrl }));
export const pauseRecord = whenRecording(() => sessionRecording.pause());
export const resumeRecord = whenRecording(() => sessionRecording.resume());

/** Names the member whose use is recorded. */
export const setTestFairyUserData = whenRecording(({ id, name = '', email = '', community }: UserRecord) => {
  sessionRecording.setUserId(email);
  const attributes = {
    'user id': id,
    name,
    email,
    ...(community && { 'community id': community.id, 'community name': community.name }),
  };
  for (const [attribute, value] of Object.entries(attributes)) sessionRecording.setAttribute(attribute, value);
});

/** What is recorded after a sign-out is nobody's. */
export const clearTestFairyUserData = whenRecording(() => {
  sessionRecording.setUserId('');
  for (const attribute of ['user id', 'name', 'email', 'community id', 'community name']) {
    sessionRecording.setAttribute(attribute, '');
  }
});
