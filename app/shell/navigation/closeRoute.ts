import { getHolders, type TopNavigator } from './openNavigators';

/**
 * Closes an open route and all above it; with the first card of a stack, the whole stack goes. Tells whether the
 * navigators know the route.
 */
export function closeRoute(top: TopNavigator, key: string) {
  const holders = getHolders(top.getRootState(), key);
  let closing = key;
  for (const state of holders) {
    const index = state.routes.findIndex(route => route.key === closing || route.state?.key === closing);
    if (state.type === 'stack' && index > 0) {
      top.dispatch({ type: 'POP', payload: { count: state.routes.length - index }, target: state.key });
      break;
    }
    closing = state.key;
  }
  return holders.length > 0;
}
