import { accountEvents } from './accountEvents';
import { communityEvents } from './communityEvents';
import { creationEvents } from './creationEvents';
import { dealEvents } from './dealEvents';
import { discoveryEvents } from './discoveryEvents';
import { messageEvents } from './messageEvents';
import { onboardingEvents } from './onboardingEvents';
import { outreachEvents } from './outreachEvents';
import { reactionEvents } from './reactionEvents';
import { sharingEvents } from './sharingEvents';

/** What members do. */
export const actionEvents = {
  ...accountEvents,
  ...onboardingEvents,
  ...creationEvents,
  ...reactionEvents,
  ...sharingEvents,
  ...messageEvents,
  ...discoveryEvents,
  ...communityEvents,
  ...outreachEvents,
  ...dealEvents,
};
