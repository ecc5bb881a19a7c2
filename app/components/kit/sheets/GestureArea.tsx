/** Browsers hear gestures everywhere. */
export { View as GestureArea } from 'react-native';
