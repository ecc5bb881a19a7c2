export type NetworkState = { type: 'none' | 'unknown' | 'wifi' | 'cellular' | 'other'; isConnected: boolean };

export interface DeviceNetwork {
  getState(): Promise<NetworkState>;
  onChange(listener: (state: NetworkState) => void): () => void;
}
