export { ConnectionHeader } from '../ConnectionHeader';
export { Header } from './Header';
export { HeaderCreateButton } from './HeaderCreateButton';
export { HeaderRoundButton } from './HeaderRoundButton';
export { HeaderSearchInput } from './HeaderSearchInput';
export { SimpleHeader } from './SimpleHeader';
