import { hasNotch } from '@/core/device';

/** The room above the headers of the solutions' screens. */
export const HEADER_PADDING = hasNotch() ? 25 : 0;
