export { SearchAddress } from './SearchAddress';
export { SearchAddressScreen } from './SearchAddressScreen';
