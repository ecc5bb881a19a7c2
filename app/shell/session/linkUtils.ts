import { appConfig } from '@/core/config/appConfig';
import { isIOS } from '@/core/device';
import { appendQueryParam } from '@/core/values';
import { sharing } from '@/platform/sharing/sharing';
import { socialNetwork } from '@/platform/socialNetwork/socialNetwork';
import { systemLinks } from '@/platform/systemLinks/systemLinks';
import { getStore } from '@/store/publishedStore';
import { Logger } from '@/telemetry/log/Logger';

export { getQueryStringParams } from '@/core/text/urls';

type LinkedEntity = {
  entityId?: string;
  entityType?: string;
  /** Its path at the web site. */
  urlSlug?: string | null;
};

/** The entity's public address. Without a slug it is the community's, and without a community the web site's. */
export function getVardumWebLink({ entityId, entityType, urlSlug }: LinkedEntity): string {
  const { url } = appConfig.web;
  if (urlSlug) return `${url}/${urlSlug}`;

  Logger.error({ message: 'Entity dosent have a urlSlug attached to it', entityId, entityType });
  const slug = getStore().getState().auth.user?.community?.slug;
  if (slug && entityType) return `${url}/${slug}/${entityType.toLowerCase()}s/${entityId}`;

  Logger.error({ message: "Couldn't get entity link, using default web url as fallback", entityId, entityType });
  return url;
}

export const setClipboardVardumWebLink = (entity: LinkedEntity) => sharing.copy(getVardumWebLink(entity));

/** Hands an address to the app that it is for. Resolves with whether there is one. */
async function openInOtherApp(url: string) {
  try {
    if (await systemLinks.canOpen(url)) {
      await systemLinks.open(url);
      return true;
    }
    Logger.error(`This url is no supported: ${url}`);
  } catch (error) {
    // The system fails this way when the member decides not to call.
    if (!url.includes('telprompt')) Logger.error(`Linking.openUrl failed; url: ${url}, error: ${error}`);
  }
  return false;
}

export function mailto(recipient = '', subject = '', body = '') {
  const withSubject = appendQueryParam(
    `mailto:${encodeURIComponent(recipient)}`,
    'subject',
    encodeURIComponent(subject),
  );
  return openInOtherApp(appendQueryParam(withSubject, 'body', encodeURIComponent(body)));
}

export function call(phoneNumber: string) {
  const dialled = phoneNumber.replace(/[^\d+*#]/g, '').replaceAll('#', '%23');
  return openInOtherApp(`${isIOS ? 'telprompt' : 'tel'}:${dialled}`);
}

export const sendWhatsappLink = (text: string) => openInOtherApp(`whatsapp://send?text=${encodeURIComponent(text)}`);

export const sendSMSLink = (text: string) => openInOtherApp(`sms:${isIOS ? '&' : '?'}body=${encodeURIComponent(text)}`);

export async function sendFacebookLink({ link }: { link: string }) {
  try {
    if (await socialNetwork.canShareLink(link)) await socialNetwork.shareLink(link);
  } catch {
    Logger.error(`Can't share to facebook link - ${link}`);
  }
}

const appStorePage = /^https?:\/\/(itunes|apps)\.apple\.com(\/|$)/i;

/** Such a page opens in the store itself. */
export const isIosAndItunesLink = (url?: string | null) => isIOS && appStorePage.test(url ?? '');
