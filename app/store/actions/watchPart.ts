/**
 * Remembers a part of the state as the start of a request has left it. Whatever starts, clears or closes it later puts
 * another object in its place, so the function that this gives tells whether the answer is still waited for.
 */
export function watchPart(getPart: () => object | undefined) {
  const asked = getPart();
  return () => getPart() === asked;
}
