export {
  webDomainRoutes,
  type WebDomainRoute,
  screenNamesByUniversalLinks,
  entityTypeBySlug,
  postTypeBySlug,
  screenNamesAliases,
  screenNamesAliasesParams,
  downloadLinks,
  userInviteMethods,
  type UserInviteMethod,
  webRoutes,
  webOriginTypes,
} from './routes';
