/*
 * Gives the drawings one set of plain colour strings. The ones read from the app's tokens follow a
 * change there, while those written as hex values, such as the deep and pale shades, stay as they
 * are until changed here by hand.
 */
import { vardumColors } from '@/core/tokens/colors';

/** The app's colours by their part in a picture. */
export const ink: string = vardumColors.black;
export const white = '#ffffff';
export const green: string = vardumColors.green;
export const deepGreen = '#2b9f7e';
export const paleGreen = '#d9f4ec';
export const red: string = vardumColors.watermelon;
export const deepRed = '#d93248';
export const paleRed = '#ffe1e5';
export const blue: string = vardumColors.azure;
export const deepBlue = '#0f7fd6';
export const paleBlue = '#e0f1ff';
export const yellow: string = vardumColors.supernova;
export const deepYellow = '#f0a800';
export const paleYellow = '#fff3cc';
export const violet: string = vardumColors.lavenderBlue;
export const deepViolet = '#5f66d6';
export const paleViolet = '#e9eafd';
export const mist: string = vardumColors.veryLightBlue;
export const cloudGrey = '#d3dfe6';
export const slate = '#8fa3b3';

/**
 * A look takes one of these strings for face, neck and hands alike, so the parts of a body match.
 */
export const skin = { light: '#ffd3b4', tan: '#eeb088', brown: '#c4835a', dark: '#8d5a3e' };
export const hair = { black: '#2b2f3f', brown: '#6b4030', ginger: '#d9783d', blond: '#f2c063', grey: '#c3ccd4' };
