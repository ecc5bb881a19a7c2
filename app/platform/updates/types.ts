type Deployment = { deploymentKey: string };

/** New app code over the air. Nothing is looked for until one of these is called. */
export interface Updates {
  /**
   * Installs a mandatory update at once, another one when the app next returns after `minimumBackgroundSeconds`. Either
   * waits for a later return while the member is writing, or `isBusy` otherwise.
   */
  sync(settings: Deployment & { minimumBackgroundSeconds: number; isBusy: () => boolean }): Promise<void>;
  /** Whether there is an update. */
  check(settings: Deployment): Promise<boolean>;
  /** Downloads what there is and starts the app anew with it. */
  install(settings: Deployment): Promise<void>;
}
