export {
  dealRedeemTypes,
  type DealRedeemType,
  dealOfferTypes,
  type DealOfferType,
  dealDurationTypes,
  type DealDurationType,
  dealsVisibleToType,
  type DealsVisibleTo,
} from './content';
