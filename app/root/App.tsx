import { useLayoutEffect, useState, type ComponentType } from 'react';

import { i18n } from '@/i18n/i18n';
import { FirstPicture } from '@/onboarding/Welcome/FirstPicture';
import { deviceScreen } from '@/platform/screen/screen';
import { firstScreen } from '@/root/navigators/firstScreen';
import { readStoredStart } from '@/root/navigators/storedStart';

i18n.init();

/** A browser's store has answered before the first frame is drawn, a phone's answers a little later. */
let isKnownVisitor = false;
const storedStart = readStoredStart().then(
  ({ isVisitor }) => {
    isKnownVisitor = isVisitor;
  },
  () => {}, // the start-up gate reads again, and deals with a store that fails
);

/** Settles when what has just been drawn is on show. */
const nextFrame = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)));

/** Visitors see the first picture at once, and the rest of the app loads beneath it. Members go straight to the app. */
export function App() {
  const [isVisitor, setIsVisitor] = useState(isKnownVisitor);
  const [isReplaced, setIsReplaced] = useState(false);
  const [MainApp, setMainApp] = useState<ComponentType>();

  useLayoutEffect(() => {
    const start = async () => {
      await storedStart;
      setIsVisitor(isKnownVisitor);
      if (isKnownVisitor) {
        await nextFrame();
        deviceScreen.hideSplash();
      }
      const loaded = await import('./MainApp');
      setMainApp(() => loaded.MainApp);
      await firstScreen;
      await nextFrame();
      setIsReplaced(true);
    };
    void start();
  }, []);

  return (
    <>
      {MainApp && <MainApp />}
      {isVisitor && <FirstPicture isReplaced={isReplaced} />}
    </>
  );
}
