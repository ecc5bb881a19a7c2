export type AppleAccount = {
  userId: string;
  identityToken: string;
  /** Given by the service at the first sign-in only. */
  givenName: string | null;
  familyName: string | null;
};

export interface AppleSignIn {
  init(settings: { standInUrl?: string }): void;
  isSupported(): boolean;
  /** null when the member closes the sheet. */
  logIn(): Promise<AppleAccount | null>;
}
