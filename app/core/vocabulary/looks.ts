export {
  type UiDefinition,
  uiDefinitions,
  uiColorDefinitions,
  postUiDefinitions,
  entityIconAndColorByEntityType,
  boardTypeColors,
  boardTypeBackground,
} from './content';
