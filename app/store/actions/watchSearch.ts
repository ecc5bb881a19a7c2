/**
 * Remembers a search's state as the start of a request has left it. Whatever starts, clears or closes the search later
 * puts another object in its place, so the function that this gives tells whether the answer is still waited for.
 */
export function watchSearch(getSearch: () => object | undefined) {
  const asked = getSearch();
  return () => getSearch() === asked;
}
