export type IndexQuery = {
  query: string;
  /** From 0. */
  page?: number;
  hitsPerPage?: number;
  /** In the service's filter language. */
  filters?: string;
  typoTolerance?: boolean;
};

export type IndexAnswer<Hit> = { hits: Hit[]; nbPages: number; nbHits: number };

/** The hosted search service. */
export interface SearchIndex {
  search<Hit extends object>(indexName: string, query: IndexQuery): Promise<IndexAnswer<Hit>>;
}

export type ConnectSearchIndex = (settings: { appId: string; apiKey: string; standInUrl?: string }) => SearchIndex;
