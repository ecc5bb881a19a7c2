/** A packaged file as the bundler hands it over (a number on phones, an address in the browser), or a file of the web. */
export type AssetSource = number | string | { uri: string };

/** The address of a file in the browser, where packaged files are files of the page. */
export const toAddress = (source: AssetSource): string => (typeof source === 'object' ? source.uri : String(source));
