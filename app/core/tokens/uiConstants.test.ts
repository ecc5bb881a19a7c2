import type { uiConstants } from './uiConstants';

type Phone = { isIOS: boolean; notch: boolean; punchHole?: boolean; statusBar?: number };

function constantsOf({ isIOS, notch, punchHole = false, statusBar = 0 }: Phone) {
  jest.resetModules();
  jest.doMock('@/core/device', () => ({
    isIOS,
    hasNotch: ({ calculatePunchHole = true } = {}) => notch || (calculatePunchHole && punchHole),
  }));
  jest.doMock('@/platform/device/device', () => ({ device: { getStatusBarHeight: () => statusBar } }));
  return jest.requireActual<{ uiConstants: typeof uiConstants }>('./uiConstants').uiConstants;
}

test.each<[string, Phone, number[]]>([
  ['an iPhone', { isIOS: true, notch: false }, [30, 82, 0, 20, 20, 30, 0]],
  ['an iPhone with a notch', { isIOS: true, notch: true }, [45, 97, 15, 35, 35, 45, 20]],
  ['an Android phone', { isIOS: false, notch: false, statusBar: 24 }, [30, 82, 0, 0, 20, 30, 0]],
  ['an Android phone with a notch', { isIOS: false, notch: true, statusBar: 24 }, [44, 86, 4, 4, 24, 34, 20]],
  ['a punch-hole phone', { isIOS: false, notch: false, punchHole: true, statusBar: 24 }, [44, 86, 4, 4, 24, 34, 0]],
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
