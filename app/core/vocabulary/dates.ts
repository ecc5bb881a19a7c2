export { dateAndTimeFormats } from './interactions';
