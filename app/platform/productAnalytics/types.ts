export type Properties = Record<string, unknown>;

/** The product-analytics service. Calls made before `init` has finished are the caller's to hold back. */
export interface ProductAnalytics {
  init(settings: { token: string; standInUrl?: string }): Promise<void>;
  track(name: string, properties?: Properties): void;
  identify(id: string): Promise<void>;
  /** Links the id to what the device did before. It changes who is identified, so `identify` comes after its end. */
  alias(id: string): Promise<void>;
  registerSuperProperties(properties: Properties): void;
  setPeople(properties: Properties): void;
  setPeopleOnce(properties: Properties): void;
  incrementPeople(name: string, by: number): void;
  /** The member gets pushes on this device, until the token is taken back. */
  setPushToken(token: string): void;
  removePushToken(token: string): void;
  reset(): void;
}
