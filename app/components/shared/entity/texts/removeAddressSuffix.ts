/** Street and town of an address that goes on with region and country. */
export const removeAddressSuffix = (address: string) => address.split(',', 2).join(',');
