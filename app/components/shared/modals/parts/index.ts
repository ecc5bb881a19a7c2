export { ModalHeader } from './ModalHeader';
export { Overlay } from './Overlay';
