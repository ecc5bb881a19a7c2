/** New app code over the air. Nothing is looked for until `sync` is called. */
export interface Updates {
  /** Installs a mandatory update at once, another one when the app next returns after `minimumBackgroundSeconds`. */
  sync(settings: { deploymentKey: string; minimumBackgroundSeconds: number }): Promise<void>;
}
