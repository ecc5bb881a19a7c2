export const fontFiles = {
  vardum: require('@/assets/fonts/vardum.ttf'),
  'FontAwesome5Pro-Light': require('@/assets/fonts/FontAwesome5Pro-Light.ttf'),
  'FontAwesome5Pro-Solid': require('@/assets/fonts/FontAwesome5Pro-Solid.ttf'),
  'FontAwesome5Brands-Regular': require('@/assets/fonts/FontAwesome5Brands-Regular.ttf'),
};
