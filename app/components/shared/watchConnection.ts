import { appConfig } from '@/core/config/appConfig';
import { isIOS } from '@/core/device';
import { deviceNetwork } from '@/platform/network/network';
import type { NetworkState } from '@/platform/network/types';

const isServerReached = () =>
  fetch(appConfig.healthCheckUrl).then(
    ({ status }) => status === 200,
    () => false,
  );

/**
 * Tells when the device goes offline or comes back; `isOnline` is what the caller takes it for. iPhones report changes
 * that are none, so there the server has to confirm all but the first state.
 */
export function watchConnection(isOnline: boolean, onChange: (isOnline: boolean) => void): () => void {
  let known = isOnline;
  let isFirst = true;
  let latest: NetworkState | undefined;
  let stop: (() => void) | undefined;
  let isOver = false;

  const onState = async (state: NetworkState) => {
    if (state.type === 'unknown') return;
    const needsProof = isIOS && !isFirst;
    isFirst = false;
    latest = state;
    const online = state.type !== 'none';
    if (online === known) return;
    if (needsProof && (await isServerReached()) !== online) return;
    // The server's answer has no time limit: a newer state may have come before it.
    if (latest !== state || isOver) return;
    known = online;
    onChange(online);
  };

  void deviceNetwork.getState().then(state => {
    if (isOver) return;
    void onState(state);
    stop = deviceNetwork.onChange(next => void onState(next));
  });
  return () => {
    isOver = true;
    stop?.();
  };
}
