/** The first two parts of an address: a street with its town, without what all results share. */
export const removeAddressSuffix = (address = '') => address.split(',').slice(0, 2).join(',');
