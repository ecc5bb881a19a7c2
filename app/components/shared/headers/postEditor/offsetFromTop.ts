import { uiConstants } from '@/core/tokens';

/** The first row of the header: what stands in it, and what keeps it from the phone's bar and from the row below. */
export const firstRow = { paddingTop: 30 + uiConstants.NAVBAR_TOP_MARGIN, height: 38, paddingBottom: 7, border: 1 };

/** Where the list of post types begins, which lies over all but the header's first row. */
export const offsetFromTop = firstRow.paddingTop + firstRow.height + firstRow.paddingBottom + firstRow.border;
