/** Street and town of an address that goes on with region and country. */
export const removeAddressSuffix = (address = '') => address.split(',', 2).join(',');
