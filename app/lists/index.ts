export { ListSummary } from '@/posts/content/ListSummary';

export { ListItem } from './items/ListItem';
export { ListItemsLoadingState, ListViewLoadingState } from './ListView/loadingStates';
export { ListTransferMoneyHeader } from './transfer/ListTransferMoneyHeader';
export { TransferMoney } from './transfer/TransferMoney';
