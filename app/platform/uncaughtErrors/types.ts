export type UncaughtErrorHandler = (error: unknown, isFatal: boolean) => void;

export interface UncaughtErrors {
  /** The handler in force before, to be called after one's own. */
  getHandler(): UncaughtErrorHandler | undefined;
  setHandler(handler: UncaughtErrorHandler): void;
}
