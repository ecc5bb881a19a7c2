import { hasNotch, isIOS } from '@/core/device';
import { device } from '@/platform/device/device';

const isNotched = hasNotch();

/** An iPhone's bar is higher than its notch. The newer cameras, which stand free, reach further down. */
const iPhoneNotchHeight = Math.max(15, device.getStatusBarHeight() - 32);

/** How much higher the system's bar is than on a phone without a notch. */
const notchHeight = isNotched ? (isIOS ? iPhoneNotchHeight : device.getStatusBarHeight() - 20) : 0;

const translucentBarHeight = 20 + notchHeight;

/** The app ends above Android's own bar, but reaches under the line at an iPhone's lower edge. */
const footerNotchMargin = isIOS && isNotched ? 20 : 0;

const onEachSide = (points: number) => ({ left: points, top: points, right: points, bottom: points });

/** Sizes that the screens share. They are taken once, at start, and don't follow a turn of the phone. */
export const uiConstants = {
  STATUS_BAR_HEIGHT: 30 + notchHeight + (isNotched && !isIOS ? 10 : 0),
  NAVBAR_HEIGHT: 82 + notchHeight,
  NAVBAR_TOP_MARGIN: notchHeight,
  PHONE_BAR_HEIGHT: isIOS ? translucentBarHeight : notchHeight,
  PHONE_BAR_HEIGHT_TRANSLUCENT: translucentBarHeight,
  HEADER_BUTTONS_TOP: translucentBarHeight + 10,
  SUBMIT_BTN_HEIGHT: 60,
  HEADER_HEIGHT: 60,
  BOTTOM_TAB_BAR_HEIGHT: 55,
  WIDE_SCREEN_DEVICE_WIDTH: 375,
  NORMAL_DEVICE_HEIGHT: 568,
  SMALL_DEVICE_HEIGHT: 480,
  WRITTEN_LINE_HEIGHT: 25,
  ROOM_TO_WRITE: 100,
  BTN_HITSLOP: onEachSide(5),
  BTN_HITSLOP_15: onEachSide(15),
  FOOTER_MARGIN_BOTTOM: footerNotchMargin,
  FOOTER_MARGIN_BOTTOM_ONBOARDING: footerNotchMargin + 15,
  FOOTER_MARGIN_BOTTOM_TAB_BAR: footerNotchMargin + 10,
} as const;
