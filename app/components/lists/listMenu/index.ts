export { ListMenu } from './ListMenu';
export { ITEM_HEIGHT, ListMenuItem } from './ListMenuItem';
export { ListMenuModal } from './ListMenuModal';
export { defaultConverter } from './menuRecord';
