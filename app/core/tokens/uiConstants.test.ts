/*
 * Checks the bar heights that `uiConstants` derives from the device, for five kinds of phone. The
 * module computes them once, while it loads, so each case first mocks the device and then loads a
 * fresh copy. The import here is for the type alone; a real one would run the module before the
 * mocks exist.
 */
import type { uiConstants } from './uiConstants';

type Phone = { isIOS: boolean; notch: boolean; statusBar: number };

function constantsOf({ isIOS, notch, statusBar }: Phone) {
  // Without the reset, later cases would get the cached module with the first phone's sizes.
  jest.resetModules();
  // Unlike `jest.mock`, `doMock` is not hoisted, so its factory can use the arguments of this
  // call.
  jest.doMock('@/core/device', () => ({ isIOS, hasNotch: () => notch }));
  jest.doMock('@/platform/device/device', () => ({ device: { getStatusBarHeight: () => statusBar } }));
  return jest.requireActual<{ uiConstants: typeof uiConstants }>('./uiConstants').uiConstants;
}

// The numbers stand in the order of the list in `expect`. An iPhone with a bar of 47 adds max(15,
// 47 - 32) = 15, so 30 becomes 45 and 82 becomes 97. A notched Android phone with 24 adds 24 - 20
// = 4, and its first height 10 more: 30 + 4 + 10 = 44.
test.each<[string, Phone, number[]]>([
  ['an iPhone', { isIOS: true, notch: false, statusBar: 20 }, [30, 82, 0, 20, 20, 30, 0]],
  ['an iPhone with a notch', { isIOS: true, notch: true, statusBar: 47 }, [45, 97, 15, 35, 35, 45, 20]],
  ['an iPhone with a free camera', { isIOS: true, notch: true, statusBar: 59 }, [57, 109, 27, 47, 47, 57, 20]],
  ['an Android phone', { isIOS: false, notch: false, statusBar: 24 }, [30, 82, 0, 0, 20, 30, 0]],
  ['an Android phone with a notch', { isIOS: false, notch: true, statusBar: 24 }, [44, 86, 4, 4, 24, 34, 0]],
])('%s has its bar heights', (_name, phone, heights) => {
  const ui = constantsOf(phone);
  expect([
    ui.STATUS_BAR_HEIGHT,
    ui.NAVBAR_HEIGHT,
    ui.NAVBAR_TOP_MARGIN,
    ui.PHONE_BAR_HEIGHT,
    ui.PHONE_BAR_HEIGHT_TRANSLUCENT,
    ui.HEADER_BUTTONS_TOP,
    ui.FOOTER_MARGIN_BOTTOM,
  ]).toEqual(heights);
});
