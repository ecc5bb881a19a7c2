import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/components/kit/texts/Text';
import { Slider, type SlideInputs } from '@/components/shared/Slider/Slider';
import { vardumColors } from '@/core/tokens';

import type { Examples } from '../examples';

const colors = [vardumColors.azure, vardumColors.green, vardumColors.apricot, vardumColors.lightIndigo];

const drawSlides =
  (text: string) =>
  ({ width, marginRight, currentSlide }: SlideInputs) =>
    colors.map((backgroundColor, index) => (
      <View key={backgroundColor} style={[styles.slide, { width, marginRight, backgroundColor }]}>
        <Text center bold={index === currentSlide} color={vardumColors.white} numberOfLines={2}>
          {text}
        </Text>
      </View>
    ));

export const examples: Examples = {
  'Slider, going on by itself': function Welcome({ title }) {
    const { width } = useWindowDimensions();
    return (
      <Slider autoPlay showBullets numberOfSlides={4} sliderWidth={width} style={styles.wide}>
        {drawSlides(title)}
      </Slider>
    );
  },
  'Slider, cards with gaps': ({ title }) => (
    <Slider numberOfSlides={4} sliderWidth={210} slidePadding={15} initialSlide={1}>
      {drawSlides(title)}
    </Slider>
  ),
};

const styles = StyleSheet.create({
  wide: { marginHorizontal: -15 },
  slide: { height: 120, justifyContent: 'center', padding: 20 },
});
