export {
  originTypes,
  type OriginType,
  componentNamesForAnalytics,
  type ComponentNameForAnalytics,
  componentNameMapEntityType,
  clickToTypes,
  type ClickToType,
  rolesApplyOriginTypes,
  type RolesApplyOriginType,
} from './interactions';
