export const searchResult = { empty_state: "We couldn't find anything for {{query}}." };
