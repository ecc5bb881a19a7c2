import { Children, cloneElement, isValidElement, type ReactNode } from 'react';

export { capitalizeFirstLetter as capitalizeWithoutFormattingRestOfText } from './text/casing';

/** Appends as it stands: a value that may hold reserved characters comes percent-encoded. */
export const appendQueryParam = (url: string, name: string, value?: string | number | boolean | null) =>
  value ? `${url}${url.includes('?') ? '&' : '?'}${name}=${value}` : url;

/** Whether a layout that depends on scrolling must change, and to what; null while it stays as it is. */
export function getNewScrollState({
  contentYOffset,
  breakpoint,
  state,
}: {
  contentYOffset: number;
  breakpoint: number;
  state?: boolean | null;
}): boolean | null {
  if (contentYOffset > breakpoint && !state) return true;
  if (contentYOffset < breakpoint && state) return false;
  return null;
}

/** 2.50 reads 2.5, also where the server sends it as a text; there is nothing to show for 0. */
export const zerolessToFixed = (number?: number | string | null, digits = 0) =>
  Number(number) ? Number(Number(number).toFixed(digits)) : null;

/** Navigation parameters that came through an address hold these values as words. */
export const isNilWithStrings = (value: unknown) => value == null || value === 'undefined' || value === 'null';

const byteOrderMarks = /\uFEFF/g;

export function safeJsonParse(text?: string | null): Record<string, unknown> {
  if (!text) return {};
  try {
    return JSON.parse(text.replace(byteOrderMarks, '')) ?? {};
  } catch {
    return {};
  }
}

/** The form in which uploads take a file of the device. */
export const getFilePathFromLocalUri = (uri: string) => uri.replace('file:///', '');

export const delayInMilliseconds = (milliseconds: number) =>
  new Promise<void>(resolve => setTimeout(resolve, milliseconds));

/** Settles as the work does, or with nothing when the time is over; the work then goes on by itself. */
export function waitAtMost<Answer>(milliseconds: number, work: Promise<Answer>): Promise<Answer | undefined> {
  let timer: ReturnType<typeof setTimeout>;
  const timeOver = new Promise<undefined>(resolve => {
    timer = setTimeout(() => resolve(undefined), milliseconds);
  });
  return Promise.race([work, timeOver]).finally(() => clearTimeout(timer));
}

/** A child that is drawn twice would otherwise be found twice under one test identifier. */
export const dropTestIdFromChildren = (children: ReactNode) =>
  Children.map(children, child =>
    isValidElement<{ testID?: string }>(child) && child.props.testID
      ? cloneElement(child, { testID: String(Math.random()) })
      : child,
  );
