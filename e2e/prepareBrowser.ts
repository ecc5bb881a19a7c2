import { findBrowser } from './browser';

/** Before any suite starts: all of them would unpack the browser at once. */
export default () => void findBrowser();
