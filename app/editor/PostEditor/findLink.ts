/**
 * A web address at the beginning of a line, up to the next blank: "site.community/x" is no "site.com". The mark that
 * ends a sentence isn't part of it.
 */
const address =
  /^(?:https?:\/\/)?(?:www\.)?[a-z\d]+(?:[-.][a-z\d]+)*\.[a-z]{2,}(?::\d{1,5})?(?:[/?#]\S*)?(?=[.,;:!?)]*(?:\s|$))/im;

export const findLink = (text: string) => address.exec(text)?.[0];
