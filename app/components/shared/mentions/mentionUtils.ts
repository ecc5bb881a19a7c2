/** All that turns mentions from one form into another; posts publish it as one group. */
export * from './mentionRanges';
export { enrichText, enrichTextWithQuillMentions, removeMentions } from './mentionTokens';
