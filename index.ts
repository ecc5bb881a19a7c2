import 'expo'; // installs globalThis.expo before any module asks for it

import { AppRegistry, LogBox, Platform } from 'react-native';

import '@/platform/randomValues/randomValues';
import { AboveNavigationBar } from '@/platform/screen/AboveNavigationBar';
import { deviceScreen } from '@/platform/screen/screen';
import { App } from '@/root/App';

const APP_KEY = 'VardumMobile';

LogBox.ignoreAllLogs();
deviceScreen.keepSplash();
AppRegistry.setWrapperComponentProvider(() => AboveNavigationBar);
AppRegistry.registerComponent(APP_KEY, () => App);

if (Platform.OS === 'web') {
  AppRegistry.runApplication(APP_KEY, { rootTag: document.getElementById('root') });
  // The first picture doesn't wait for it.
  const firstPaint = new PerformanceObserver(() => {
    firstPaint.disconnect();
    void import('@/platform/fonts/phoneFont');
  });
  firstPaint.observe({ type: 'paint', buffered: true });
}
