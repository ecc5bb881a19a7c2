/** What deals are shown and edited with. */
export { DealCreatedAnnotationModal } from './DealCreatedAnnotationModal';
export { DealEndTimeIndicator } from './DealEndTimeIndicator';
export { DealModal } from './DealModal';
export { DealPostPage } from './DealPostPage';
export { DealPostPageCTA } from './DealPostPageCTA';
export { DealsIntroModal } from './DealsIntroModal';
export { DealsSelectionField } from './DealsSelectionField';
export { ExclusiveOfferIndicator } from './ExclusiveOfferIndicator';
export { GetCouponCodeModal } from './GetCouponCodeModal';
export { Ribbon } from '@/components/shared/entity/deals/Ribbon';
