import { Dimensions } from 'react-native';

// The window as the app finds it: layouts don't change their kind when the phone is turned, nor if it starts that way.
const window = Dimensions.get('window');
const height = Math.max(window.height, window.width);

export const isHighDevice = height >= 800;
export const isShortDevice = height <= 568;
