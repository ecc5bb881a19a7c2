import { Dimensions } from 'react-native';

// The window as the app finds it: layouts don't change their kind when the phone is turned.
const { height } = Dimensions.get('window');

export const isHighDevice = height >= 800;
export const isShortDevice = height <= 568;
