/** A photo as the stock-photo provider describes it. */
export type StockPhotoRecord = {
  id: string;
  urls: { thumb: string; regular: string; full: string; raw: string };
  user: { name: string; links: { html: string } };
  links: { html: string; download_location: string };
};
