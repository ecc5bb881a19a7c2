type Draft = {
  email?: string;
  password?: string;
  firstName?: string;
  lastName?: string;
  /** The form has asked for more than the address. */
  isEmailVerified?: boolean;
};

let draft: Draft = {};

/** What a newcomer has typed waits, for as long as the app runs, until somebody has entered an account. */
export const signUpDraft = {
  read: () => draft,
  keep: (next: Draft) => void (draft = next),
  forget: () => void (draft = {}),
};
