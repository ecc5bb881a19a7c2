import { useState, type ComponentProps } from 'react';

import { LoadingBackground } from '@/components/kit/states/LoadingBackground';

import { Image } from './Image';

type Props = Omit<ComponentProps<typeof Image>, 'source' | 'onLoad'> & { uri?: string };

/** A picture of members, with a spinner over its parent until it has come. */
export function LoadingImage({ uri, ...imageProps }: Props) {
  // By address, since lists draw one picture after another in the same place.
  const [ended, setEnded] = useState<string>();
  return (
    <>
      {ended !== uri && <LoadingBackground />}
      <Image
        // Else an iPhone keeps every picture of a long list in its full size.
        enforceEarlyResizing
        {...imageProps}
        source={{ uri }}
        onLoad={() => setEnded(uri)}
        onError={error => {
          setEnded(uri);
          imageProps.onError?.(error);
        }}
      />
    </>
  );
}
