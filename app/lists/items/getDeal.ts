import type { ListItemRecord } from '@/core/records/community';

/** The live deal of an item's page. Where there is none, the server sends an empty record. */
export const getDeal = ({ deal }: ListItemRecord) => (deal && Object.keys(deal).length > 0 ? deal : undefined);
