/** Records how a member uses the app. Password fields are never recorded. */
export interface SessionRecording {
  begin(settings: { token: string; standInUrl?: string }): void;
  pause(): void;
  resume(): void;
  setUserId(id: string): void;
  setAttribute(name: string, value: string): void;
}
