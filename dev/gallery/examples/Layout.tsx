import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/components/kit/buttons/TextButton';
import { DashedBorder } from '@/components/kit/layout/DashedBorder';
import { FloatingHeader } from '@/components/kit/layout/FloatingHeader';
import { Separator } from '@/components/kit/layout/Separator';
import { Triangle, type TriangleDirection } from '@/components/kit/layout/Triangle';
import { ImageBottomRound } from '@/components/kit/pictures/ImageBottomRound';
import { ImagePlaceholder } from '@/components/kit/pictures/ImagePlaceholder';
import { MapImage } from '@/components/kit/pictures/MapImage';
import { LoadingBackground } from '@/components/kit/states/LoadingBackground';
import { PlaceholderRectangle } from '@/components/kit/states/PlaceholderRectangle';
import { ProgressBar } from '@/components/kit/states/ProgressBar';
import { Spinner } from '@/components/kit/states/Spinner';
import { Toast } from '@/components/kit/states/Toast';
import { Text } from '@/components/kit/texts/Text';
import images from '@/core/images';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';
import { addressOf } from '../pictures';

const directions: TriangleDirection[] = [
  'up',
  'right',
  'down',
  'left',
  'up-right',
  'up-left',
  'down-right',
  'down-left',
];

const placeholderSizes = [
  { type: 'square', size: 'medium' },
  { type: 'square', size: 'small' },
  { type: 'square', size: 'tiny' },
  { type: 'circle', size: 'medium' },
] as const;

function MovingProgress() {
  const [progress, setProgress] = useState(0.3);
  return (
    <View style={styles.column}>
      <ProgressBar progress={progress} />
      <ProgressBar progress={0.7} initialProgress={0.5} color={vardumColors.green} />
      <TextButton onPress={() => setProgress((progress + 0.4) % 1)}>Go on</TextButton>
    </View>
  );
}

function PressedToast({ text }: { text: string }) {
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={styles.stage}>
      <Toast showToast={isShown} toastTopPosition={-40} toastBottomPosition={40} onComplete={() => setIsShown(false)}>
        <Text color={vardumColors.white} numberOfLines={1}>
          {text}
        </Text>
      </Toast>
      <TextButton style={styles.below} onPress={() => setIsShown(true)}>
        Show
      </TextButton>
    </View>
  );
}

function PressedHeader({ text }: { text: string }) {
  const [isShown, setIsShown] = useState(true);
  return (
    <View style={styles.stage}>
      <FloatingHeader showFloatingHeader={isShown} height={45}>
        <Text bold numberOfLines={1}>
          {text}
        </Text>
      </FloatingHeader>
      <TextButton style={styles.below} onPress={() => setIsShown(!isShown)}>
        Scroll
      </TextButton>
    </View>
  );
}

export const examples: Examples = {
  Spinner: () => <Spinner />,
  'Separator, DashedBorder': () => (
    <View style={styles.column}>
      <Separator />
      <Separator height={0} />
      <DashedBorder />
    </View>
  ),
  Triangle: () => (
    <View style={styles.row}>
      {directions.map(direction => (
        <Triangle key={direction} direction={direction} width={24} height={16} color={vardumColors.azure} />
      ))}
    </View>
  ),
  'PlaceholderRectangle, LoadingBackground': () => (
    <>
      <PlaceholderRectangle width="80%" />
      <PlaceholderRectangle width="55%" />
      <LoadingBackground height={150} borderRadius={10} />
    </>
  ),
  ImagePlaceholder: ({ word }) => (
    <View style={styles.column}>
      <ImagePlaceholder iconName="camera" text={word} size="small" onPress={() => {}} />
      <View style={styles.row}>
        {placeholderSizes.map(({ type, size }) => (
          <ImagePlaceholder
            key={type + size}
            type={type}
            size={size}
            iconName="image"
            isAwesomeIcon
            iconSize={24}
            text={size === 'tiny' ? undefined : word}
          />
        ))}
      </View>
    </View>
  ),
  MapImage: () => <MapImage mapUrl={addressOf(images.neighborhood.hood_default)} title="Berlin" />,
  ImageBottomRound: () => <ImageBottomRound source={images.introduction.introductionBg} height={150} />,
  ProgressBar: MovingProgress,
  Toast: ({ sentence }) => <PressedToast text={sentence} />,
  FloatingHeader: ({ title }) => <PressedHeader text={title} />,
};

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  stage: { height: 90, overflow: 'hidden', backgroundColor: vardumColors.paleGreyTwo },
  below: { marginTop: 55, marginLeft: 10 },
});
