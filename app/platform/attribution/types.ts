/** Parameters of the link that brought the member here, as the link service names them ("+clicked_branch_link", "~campaign"). */
export type LinkParameters = Record<string, unknown>;

export type LinkSession = { error?: string | null; params?: LinkParameters };

/** The service that tells which link led to an install or opened the app. */
export interface Attribution {
  init(settings: { sessionTtl: number; standInUrl?: string }): void;
  subscribe(listener: (session: LinkSession) => void): () => void;
  getFirstReferringParams(): Promise<LinkParameters>;
  logEvent(name: string): void;
}
