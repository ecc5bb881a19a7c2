/** What any route may be told beside its own params. */
export type CommonParams = {
  /** Where the member came from, for statistics. */
  origin?: string;
  /** How a screen over the tabs arrives. */
  transition?: { slideRight?: boolean; fade?: boolean };
  fromAppMenu?: boolean;
};

export type NoParams = object;

/** The page of one entity. */
export type EntityParams = {
  entityId?: string;
  /** What the caller knows of it, on show until the rest has come. */
  data?: { name?: string | null; thumbnail?: string | null; themeColor?: string | null };
  originType?: string;
  /** What statistics tell beside. */
  extraData?: object;
};

/**
 * What each route is opened with. Here are the navigators' own; each feature adds those of its screens in its
 * `screens.ts`, and `navigate`, the screens' props and the links take their types from here.
 */
export interface RouteParams {
  authentication: NoParams;
  SignedIn: NoParams;
  ResetPage: NoParams;
  Tabs: NoParams;
  HomeTab: NoParams;
  PeopleTab: NoParams;
  DealsTab: NoParams;
}

export type RouteName = keyof RouteParams;

/** The params of all routes. */
export type ParamName =
  | { [Name in RouteName]: keyof RouteParams[Name] }[RouteName]
  | keyof CommonParams
  | 'previousScreenName'
  | 'previousScreenParams';

/** The keys of params that are neither texts nor numbers or flags, which a text can stand for. */
type RecordKeys<Params> = {
  [Key in keyof Params]-?: Extract<Params[Key], string | number | boolean> extends never ? Key : never;
}[keyof Params];

/** Lists, records and functions among a route's params. */
export type RecordParam<Name extends RouteName> = RecordKeys<RouteParams[Name]>;
