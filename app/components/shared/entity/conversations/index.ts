export { InteractionIcon } from './InteractionIcon';
export { InteractionsBar } from './InteractionsBar';
