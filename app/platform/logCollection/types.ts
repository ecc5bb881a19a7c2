/** Takes one record a call, sends it in its own time and never fails its caller. */
export interface LogCollection {
  init(settings: { token: string; standInUrl?: string }): void;
  send(record: Record<string, unknown>): void;
}
