import { formValidators } from '@/components/shared/forms/formValidators';
import { compact } from '@/core/collections';
import type { DealData } from '@/core/records/deal';
import { dealRedeemTypes } from '@/core/vocabulary/deals';

import type {
  ChoicesEditorProps,
  MediaEditorProps,
  PostEditorForm,
  RouteEditorProps,
  TypeEditorProps,
} from '../contract';
import { isWritten } from '../types/useSubmitRule';

export type DealEditorProps = TypeEditorProps & MediaEditorProps & ChoicesEditorProps & RouteEditorProps;

export type DealStep = 'redeem' | 'customize' | 'preview';

export type DealField =
  | 'publishAs'
  | 'pageId'
  | 'redeemType'
  | 'offer'
  | 'title'
  | 'text'
  | 'tags'
  | 'location'
  | 'website'
  | 'mediaGallery'
  | 'startTime'
  | 'endTime';

export type DealStepProps = DealEditorProps & {
  /** The fields to be shown in red. */
  errors: readonly DealField[];
  setFieldValid: (field: DealField, isValid?: boolean) => void;
};

type Written = Pick<DealEditorProps, 'publishAs' | 'form' | 'attachedMedia'>;

export const readDeal = ({ templateData }: PostEditorForm): DealData => templateData;

/** What can be redeemed in a store has an address. */
export const isAddressRequired = ({ redeemType }: DealData) =>
  redeemType === dealRedeemTypes.STORE || redeemType === dealRedeemTypes.ONLINE_AND_STORE;

const isWebAddress = formValidators.url();

/** The fields of each step that keep the member from going on. */
const mandatory: Record<DealStep, (written: Written) => (DealField | false)[]> = {
  redeem: ({ publishAs, form }) => [
    !publishAs?.id && 'publishAs',
    !form.pageId && 'pageId',
    !readDeal(form).redeemType && 'redeemType',
  ],
  customize: ({ form, attachedMedia }) => {
    const deal = readDeal(form);
    return [
      !deal.offer?.type && 'offer',
      !isWritten(form.title) && 'title',
      !isWritten(form.text) && 'text',
      !form.tags?.length && 'tags',
      isAddressRequired(deal) && !isWritten(form.location?.value) && 'location',
      !isWebAddress(deal.website?.trim() ?? '').isValid && 'website',
      // What couldn't be uploaded isn't sent.
      attachedMedia.every(({ err }) => err) && 'mediaGallery',
    ];
  },
  preview: ({ form }) => {
    const { startTime, endTime } = readDeal(form);
    return [!startTime && 'startTime', !endTime && 'endTime'];
  },
};

export const findErrors = (step: DealStep, written: Written): DealField[] => compact(mandatory[step](written));
