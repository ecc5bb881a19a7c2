/** In a window over the app, Android hears gestures only below a root of their own. */
export { GestureHandlerRootView as GestureArea } from 'react-native-gesture-handler';
