import { trimEnd } from '@/core/collections';
import { localBackendUrl } from '@/core/config/settings';

type Part = string | number | null | undefined;

export type Stats = {
  /** `timestamp`: when the member saw the post. */
  postsViews(posts: readonly { id: string; timestamp: number }[]): void;
  /** `entityType` in the plural; `shareType`, the channel's number. */
  share(share: { entityType?: Part; entityId?: Part; shareType?: Part }): void;
};

/** Values of one path segment: "id:time:channel". */
const segment = (...parts: Part[]) => parts.map(part => encodeURIComponent(part ?? '')).join(':');

/** The app's own stats host: what it is told travels in the address, and its answers are not read. */
export function createStats({ url, getToken }: { url: string; getToken: () => string | null | undefined }): Stats {
  // The member's token crosses the network in the clear only to reach the local backend.
  const isAllowed = url.startsWith('https://') || url.startsWith(`${localBackendUrl}/`);

  async function get(path: string) {
    if (!isAllowed) return;
    try {
      const token = getToken();
      await fetch(`${trimEnd(url, '/')}/${path}`, { headers: token ? { Authorization: `Bearer ${token}` } : {} });
    } catch {
      // A count that gets lost is nobody's concern.
    }
  }

  return {
    postsViews: posts => void get(`posts/views/${posts.map(({ id, timestamp }) => segment(id, timestamp)).join(',')}`),
    share: ({ entityType, entityId, shareType }) =>
      void get(`${segment(entityType)}/shares/${segment(entityId, Date.now(), shareType)}`),
  };
}
