/** Records how a member uses the app. Nothing happens before `begin`. */
export interface SessionRecording {
  begin(settings: { token: string; standInUrl?: string }): void;
  pause(): void;
  resume(): void;
  /** For as long as a password stands on the screen nothing is recorded; what it answers ends that. */
  hideScreen(): () => void;
  setUserId(id: string): void;
  setAttribute(name: string, value: string): void;
}
