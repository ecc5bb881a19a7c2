import { isEmpty } from '@/core/collections';
import { getDeviceModel, getDeviceType, getDeviceUUID } from '@/core/device';
import type { UserRecord } from '@/core/records/member';
import { misc } from '@/core/storage/storedItems';
import { extractBranchLinkData } from '@/shell/session/installReferrer';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

async function describeVisit({ id, name, nationalityGroup, community, settings }: UserRecord) {
  const linkData = await extractBranchLinkData();
  const referrer = linkData['~referring_link'] || linkData.referrer;
  return {
    userId: id,
    userName: name,
    country: nationalityGroup?.destinationCountryName,
    city: community?.cityName,
    language: settings?.language,
    referrer: referrer ? String(referrer) : undefined,
    mixpanelLibrary: getDeviceType(),
    device: getDeviceModel(),
    deviceId: getDeviceUUID(),
  };
}

/** The next time that the member comes home is the second one. */
export async function sendFirstView(user: UserRecord) {
  analytics.viewEvents.firstView(await describeVisit(user)).dispatch();
  await misc.updateHasFirstView(true);
}

export async function sendSecondView(user: UserRecord) {
  if (!(await misc.hasFirstView())) return;
  analytics.viewEvents.secondView(await describeVisit(user)).dispatch();
  await misc.updateHasFirstView(false);
}

const onboardingOver = { onboardingPersistentScreen: null, isNewUser: false, nationalityChoices: null, language: null };

/** Who is at home has no sign-up to go on with. */
export async function verifyOnboardingFlagOff() {
  let left: object | null = null;
  await misc.change(stored => {
    const isOver =
      !stored?.isNewUser &&
      !stored?.onboardingPersistentScreen &&
      isEmpty(stored?.nationalityChoices) &&
      !stored?.language;
    if (isOver) return null;
    left = stored;
    return { ...stored, ...onboardingOver };
  });
  if (left) {
    Logger.info({ domain: 'onboarding', message: 'User reached home tab with onboarding flags on', extraData: left });
  }
}
