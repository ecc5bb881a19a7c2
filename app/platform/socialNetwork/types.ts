export type LoginPermission =
  'public_profile' | 'email' | 'user_friends' | 'user_hometown' | 'user_location' | 'user_gender' | 'user_photos';

/** The social network's kit: login, app events and its dialog for sharing a link. */
export interface SocialNetwork {
  /** The browser build signs in through the stand-in's own page. */
  init(settings: { standInUrl?: string }): void;
  logIn(permissions: LoginPermission[]): Promise<{ isCancelled: boolean }>;
  logOut(): void;
  getAccessToken(): Promise<string | null>;
  logEvent(name: string, valueToSum?: number, parameters?: Record<string, string | number>): void;
  canShareLink(url: string): Promise<boolean>;
  shareLink(url: string): Promise<{ isCancelled: boolean }>;
}
