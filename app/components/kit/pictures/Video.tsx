import type { VideoHandle, VideoProps } from '@/platform/video/types';
import { Video as DeviceVideo } from '@/platform/video/video';

type Props = Omit<VideoProps, 'source'> & {
  source?: VideoProps['source'] | { uri?: string };
  /** Receives the player, with which its owner seeks. */
  onRef?: (player: VideoHandle | null) => void;
};

const hasAddress = (source: Props['source']): source is VideoProps['source'] =>
  typeof source === 'object' ? Boolean(source.uri?.trim()) : Boolean(source);

export function Video({ source, onRef, ...videoProps }: Props) {
  return hasAddress(source) ? <DeviceVideo {...videoProps} ref={onRef} source={source} /> : null;
}
