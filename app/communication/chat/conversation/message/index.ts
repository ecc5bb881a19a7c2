/** What a conversation's list draws. Each piece loads when it is first used. */
export { MessageIndicator } from '../composer/MessageIndicator';
export { DateSeparator } from './DateSeparator';
export { EmptyList } from './EmptyList';
export { Message } from './Message';
