/** Parameters of the link that brought the member here, as the link service names them ("+clicked_branch_link", "~campaign"). */
export type LinkParameters = Record<string, unknown>;

export type LinkSession = { error?: string | null; params?: LinkParameters };

/** The service that tells which link led to an install or opened the app. */
export interface Attribution {
  init(settings: { sessionTtl: number; standInUrl?: string }): void;
  /** Reports a session at each start and for each link that the service opens. */
  subscribe(listener: (session: LinkSession) => void): () => void;
  /** What led to the install. */
  getFirstReferringParams(): Promise<LinkParameters>;
  /** Lets the service open one of its own links: a session follows. */
  openLink(url: string): void;
  logEvent(name: string): void;
}
