export {
  chatTabTypes,
  type ChatTabType,
  chatStatuses,
  type ChatStatus,
  chatMessageStatuses,
  type ChatMessageStatus,
  internalConversationTypes,
  interactionTypes,
  type InteractionType,
  type ChatInteractionDefinition,
  chatInteractionDefinitions,
} from './interactions';
