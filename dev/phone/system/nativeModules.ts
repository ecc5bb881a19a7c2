import type { Engine } from '../engine';

type Module = Record<string, unknown>;

/** What phones lack in a build for members, or in all that run our version. */
const absent =
  /^(Native(Performance|PerformanceObserver|IntersectionObserver|MutationObserver|Fantom)Cxx|DevSettings|EXDevLauncher|ExpoDevMenu|NativeUnimoduleProxy|FrameRateLogger)$/;

const isFunction = (value: unknown): value is (...args: unknown[]) => unknown => typeof value === 'function';

type Options = {
  modules: Record<string, Module>;
  /** What a test has them answer instead. */
  answers: Record<string, Module>;
  engine: Engine;
  note: (name: string, args: unknown[]) => void;
  /** Runs what the app has handed over. */
  callApp: (run: () => unknown) => void;
};

/** Hands out native modules by name. They note each call, and answer with a promise of nothing where nobody says more. */
export function createModuleRegistry({ modules, answers, engine: { bringIn }, note, callApp }: Options) {
  const takeCallback = (value: unknown) =>
    isFunction(value) ? (...answers: unknown[]) => callApp(() => value(...answers.map(bringIn))) : value;

  function open(name: string) {
    const own = modules[name] ?? {};
    const constants = Object.fromEntries(Object.entries(own).filter(([, value]) => !isFunction(value)));
    return new Proxy(own, {
      get(_, key) {
        if (typeof key !== 'string' || key === 'then') return undefined;
        if (key === 'getConstants') return () => bringIn(constants);
        const value = answers[name]?.[key] ?? own[key];
        if (value !== undefined && !isFunction(value)) return bringIn(value);
        return (...args: unknown[]) => {
          note(`${name}.${key}`, args);
          return bringIn(value ? value(...args.map(takeCallback)) : Promise.resolve(null));
        };
      },
    });
  }

  const opened = new Map<string, object>();
  return (name: string) => {
    if (absent.test(name)) return null;
    if (name === 'NativeReactNativeFeatureFlagsCxx') return {}; // each flag keeps its default
    if (!opened.has(name)) opened.set(name, open(name));
    return opened.get(name);
  };
}
