import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import vm from 'node:vm';

/** The name by which the engine knows the app's code. */
const BUNDLE = 'bundle.js';

/** The bundle's own loader, and React at work: they stand between the places that tell something. */
const machinery = /\/metro-runtime\/|\/ReactFabric-prod\./;

type Frame = NodeJS.CallSite;

const missingFromIntl = ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'DisplayNames', 'Segmenter', 'Locale'];
const missing = ['WebAssembly', 'SharedArrayBuffer', 'Atomics'];

/** Tells where in the source a place of the bundle comes from. The map is large, so only a failure reads it. */
function createPlaceFinder(mapFile: string) {
  let map: SourceMap | undefined;
  return (frame: Frame) => {
    map ??= new SourceMap(JSON.parse(readFileSync(mapFile, 'utf8')));
    const [line, column] = [frame.getLineNumber() ?? 1, frame.getColumnNumber() ?? 1];
    const origin = map.findEntry(line - 1, column - 1);
    if (!('originalSource' in origin)) return `${BUNDLE}:${line}:${column}`;
    return `${origin.originalSource.replace(/^\//, '')}:${origin.originalLine + 1}:${origin.originalColumn + 1}`;
  };
}

/** An engine for the phone's JavaScript, which has what the phones' own has, and nothing else. */
export function createEngine(bundle: string, { isIOS }: { isIOS: boolean }) {
  const context = vm.createContext({});
  const own = vm.runInContext('({ Array, Error, Intl, Object, Promise })', context) as typeof globalThis;
  const findPlace = createPlaceFinder(`${bundle}.map`);
  own.Error.stackTraceLimit = 20;
  own.Error.prepareStackTrace = (error, frames) => {
    const places = frames
      .filter(frame => frame.getFileName() === BUNDLE)
      .map(frame => `    at ${frame.getFunctionName() ?? ''} (${findPlace(frame)})`);
    return [error, ...places.filter(place => !machinery.test(place))].join('\n');
  };
  vm.runInContext(
    `${JSON.stringify(missingFromIntl)}.forEach(name => delete Intl[name]);
    ${JSON.stringify(missing)}.forEach(name => delete globalThis[name]);`,
    context,
  );

  /** The phone's engine has classes of its own: an array made here is no `Array` there. What goes in is made anew. */
  function bringIn(value: unknown): unknown {
    if (value === null || typeof value !== 'object') return value;
    if (value instanceof Promise) {
      return new own.Promise((resolve, reject) => {
        value.then(
          it => resolve(bringIn(it)),
          error => reject(bringIn(error)),
        );
      });
    }
    if (value instanceof Error) return Object.assign(new own.Error(value.message), value);
    if (Array.isArray(value)) return own.Array.from(value, bringIn);
    if (Object.getPrototypeOf(value) !== Object.prototype) return value;
    return own.Object.fromEntries(Object.entries(value).map(([key, it]) => [key, bringIn(it)]));
  }

  // An iPhone cuts the name of a time zone, such as "GMT+5:30", at its sign.
  if (isIOS) {
    const { prototype } = own.Intl.DateTimeFormat;
    const { formatToParts } = prototype;
    prototype.formatToParts = function cutAtSigns(...date) {
      const parts = formatToParts
        .apply(this, date)
        .flatMap(({ type, value }) =>
          value.split(/(?=[+-])/).map((piece, index) => ({ type: index ? 'literal' : type, value: piece })),
        );
      return own.Array.from(parts, bringIn) as Intl.DateTimeFormatPart[];
    };
  }

  return {
    context,
    globalThis: vm.runInContext('globalThis', context) as unknown,
    bringIn,
    run: () => vm.runInContext(readFileSync(bundle, 'utf8'), context, { filename: BUNDLE }),
  };
}

export type Engine = ReturnType<typeof createEngine>;
