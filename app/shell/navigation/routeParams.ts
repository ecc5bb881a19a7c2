/** What any route may be told beside its own params. Nothing of it says what the screen shows. */
export type CommonParams = {
  previousScreenName?: string;
  previousScreenParams?: object;
  /** Where the member came from, for statistics, and what these tell beside. */
  origin?: string;
  originType?: string;
  extraData?: object;
  fromAppMenu?: boolean;
  /** How a screen over the tabs arrives. */
  transition?: { slideRight?: boolean; fade?: boolean };
  /** A screen sets these for the bars around it: a button in the header once it is scrolled down, and no tabs. */
  showButton?: boolean;
  hideCustomTabBar?: boolean;
};

export type NoParams = object;

/** The page of one entity. */
export type EntityParams = {
  entityId?: string;
  /** What the caller knows of it, on show until the rest has come. */
  data?: { name?: string | null; thumbnail?: string | null; themeColor?: string | null };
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
export type ParamName = { [Name in RouteName]: keyof RouteParams[Name] }[RouteName] | keyof CommonParams;

/** The keys of params that are neither texts nor numbers or flags, which a text can stand for. */
type RecordKeys<Params> = {
  [Key in keyof Params]-?: Extract<Params[Key], string | number | boolean> extends never ? Key : never;
}[keyof Params];

/** Lists, records and functions among a route's params. */
export type RecordParam<Name extends RouteName> = RecordKeys<RouteParams[Name]>;

/** Which of those that any route may be told are such records. */
export const commonParams: { [Name in keyof CommonParams]-?: Name extends RecordKeys<CommonParams> ? true : false } = {
  previousScreenName: false,
  previousScreenParams: true,
  origin: false,
  originType: false,
  extraData: true,
  fromAppMenu: false,
  transition: true,
  showButton: false,
  hideCustomTabBar: false,
};
