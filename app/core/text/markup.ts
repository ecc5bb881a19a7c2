const tags = /<[^>]+(>|$)/g;

export const noHTMLtags = (text?: string | null) => text?.replace(tags, '').trim() ?? '';

// A run that a parser could take for an opening tag; one-letter tags without attributes are left alone.
const tagLikeRuns = /<[^/][\w\s?="/.':;#-/]?[^>]|<[^/]?[^>]?$/g;

export const findAndEncodeUnclosedHtmlTags = (text: string) => text.replace(tagLikeRuns, run => `&#60;${run.slice(1)}`);
