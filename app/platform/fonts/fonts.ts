import { type FontSource, loadAsync } from 'expo-font';

/** Makes font files known by family name. Nothing waits for them: a glyph shows as soon as its font has come. */
export function addFonts(files: Record<string, FontSource>): void {
  // expo-font gives up watching after some seconds; the browser goes on loading.
  loadAsync(files).catch(() => {});
}
