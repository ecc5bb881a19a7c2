import type { PostRecord } from '@/core/records/post';

import { featureComponent } from '../featureComponent';

type Props = { post: PostRecord; originType?: string; componentName?: string };

/** Counters and buttons under a post. Posts provide it. */
export const { Component: PostFooter, provide: providePostFooter } = featureComponent<Props>(() => null);
