type ScreenProps = { navigation?: unknown; route?: { params?: object } };

/** For components that are drawn both as a screen and inside one: a screen's params become plain props. */
export const delegateNavigationStateParamsToProps = <Props extends ScreenProps>(props: Props) => ({
  ...props,
  ...props.route?.params,
  isScreen: Boolean(props.navigation),
});
