import { pick } from '@/core/collections';
import { isIOS } from '@/core/device';
import { plural } from '@/core/text/casing';
import { vardumColors } from '@/core/tokens';
import { delayInMilliseconds } from '@/core/values';
import { numericShareTypes, shareTypes, type ShareType } from '@/core/vocabulary/sharing';
import { i18n } from '@/i18n/i18n';
import { sharing } from '@/platform/sharing/sharing';
import {
  getVardumWebLink,
  mailto,
  sendFacebookLink,
  sendSMSLink,
  sendWhatsappLink,
  setClipboardVardumWebLink,
} from '@/shell/session/linkUtils';
import type { ActionSheet, ActionSheetOption } from '@/store/actionSheet';
import { analytics } from '@/telemetry/analytics';
import { Logger } from '@/telemetry/log/Logger';

import type { ShareData } from './shareData';

type Link = Pick<ShareData, 'entityId' | 'entityType' | 'urlSlug'>;

/** Another app opens only when the sheet has gone. */
const afterClosing = (open: () => Promise<unknown>) => async () => {
  await delayInMilliseconds(500);
  await open();
};

/** A phone may lack the app or refuse the clipboard. */
async function attempt(share: () => unknown) {
  try {
    await share();
  } catch (err) {
    Logger.error({ message: 'Failed to share', err });
  }
}

const shareOutside = (link: Link) =>
  afterClosing(() => {
    const address = getVardumWebLink(link);
    const content = { title: '', message: address, url: isIOS ? address : undefined };
    return sharing.share(content, { dialogTitle: i18n.t('common.share.dialog_title') });
  });

const describedFields = [
  'actorId',
  'actorName',
  'screenCollection',
  'componentName',
  'entityType',
  'entitySubType',
  'entityId',
  'entityName',
  'creatorName',
  'creatorId',
  'themes',
] as const;

type Icon = Pick<ActionSheetOption, 'iconName' | 'awesomeIconName' | 'awesomeIconWeight' | 'iconSize'>;

type Shared = ShareData & {
  /** Writes a post that shares the entity. */
  navigateToPostEditor?: () => void;
};

/** The ways of sharing an entity. Each is told before it is gone. */
export function shareActionSheetDefinition({ navigateToPostEditor, ...data }: Shared): ActionSheet {
  const row = (shareType: ShareType, text: string, color: string, icon: Icon, share: () => unknown) => ({
    id: shareType,
    text: i18n.t(`common.share.${text}`),
    ...icon,
    iconStyle: { color },
    iconWrapperStyle: { borderColor: color },
    shouldClose: true,
    action: () => {
      analytics.actionEvents.shareAction({ ...pick(data, describedFields), shareType }).dispatch();
      if (shareType !== shareTypes.VARDUM) {
        const numeric = { entityId: data.entityId, shareType: numericShareTypes[shareType] };
        analytics.actionEvents.share({ entityType: plural(data.entityType), ...numeric }).dispatch();
      }
      void attempt(share);
    },
  });
  const link = () => getVardumWebLink(data);
  const { VARDUM, WHATSAPP, EMAIL, LINK, SMS, FACEBOOK, MORE } = shareTypes;

  return {
    options: [
      ...(navigateToPostEditor
        ? [row(VARDUM, 'vardum', vardumColors.green, { iconName: 'vardum-symbol', iconSize: 20 }, navigateToPostEditor)]
        : []),
      row(
        WHATSAPP,
        'whatsApp',
        '#25d366',
        { awesomeIconName: 'whatsapp', awesomeIconWeight: 'brands', iconSize: 16 },
        afterClosing(() => sendWhatsappLink(link())),
      ),
      row(EMAIL, 'email', '#e91e63', { awesomeIconName: 'envelope', iconSize: 15 }, () => mailto('', '', link())),
      row(LINK, 'link', '#ffc107', { awesomeIconName: 'link', iconSize: 14 }, () => setClipboardVardumWebLink(data)),
      row(SMS, 'sms', '#14cc79', { awesomeIconName: 'comments', iconSize: 15 }, () => sendSMSLink(link())),
      row(
        FACEBOOK,
        'facebook',
        vardumColors.facebookDarkBlue,
        { awesomeIconName: 'facebook-f', awesomeIconWeight: 'brands', iconSize: 15 },
        afterClosing(() => sendFacebookLink({ link: link() })),
      ),
      row(
        MORE,
        'more',
        vardumColors.b30,
        { awesomeIconName: 'ellipsis-h', awesomeIconWeight: 'solid', iconSize: 16 },
        shareOutside(data),
      ),
    ],
    hasCancelButton: true,
  };
}

/** One row of another sheet, for the system's own ways of sharing. */
export const shareExternallyActionDefinition = (link: Link): ActionSheetOption => ({
  id: 'shareExternally',
  text: i18n.t('common.share.share_externally'),
  awesomeIconName: 'share-alt',
  iconSize: 16,
  shouldClose: true,
  action: () => void attempt(shareOutside(link)),
});
