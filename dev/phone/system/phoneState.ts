/** "blocked": only the system's settings can change it. */
type Permission = 'granted' | 'denied' | 'blocked';

type Answers = Record<string, unknown>;

/** What a phone is like. `startPhone` takes other values, which may also change while the app runs. */
export const createPhoneState = () => ({
  /** What the phone keeps. Handed on to another start, the app begins where it was. */
  texts: new Map<string, string>(),
  secrets: new Map<string, string>(),
  /** Its files' contents, by address. */
  files: new Map<string, Buffer & { lastModified?: number }>(),

  /** By the system's name: "android.permission.CAMERA", "notifications" ... `permission` is for all others. */
  permissions: {} as Record<string, Permission>,
  permission: 'granted' as Permission,

  locales: ['en-US'],
  /** What the phone says of itself: brand, model, deviceId ... */
  model: {} as Answers,

  /** What starts the app: an address, a push's data, or a session of the link service. */
  link: null as string | null,
  push: null as object | null,
  linkSession: null as { params: object } | null,

  /** Takes the place of what native modules answer, by their names: `{ Pushwoosh: { getPushToken: answer => answer('x') } }`. */
  answers: {} as Record<string, Answers>,
});

export type PhoneState = ReturnType<typeof createPhoneState>;

/** An error as native code tells it. */
export const failure = (code: string, message = code) => Object.assign(new Error(message), { code });
