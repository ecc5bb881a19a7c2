import { createElement, type ComponentType } from 'react';

/**
 * A component of a feature that shared components draw, though features stand above them. The feature provides it when
 * the app starts; until it is built, its stand-in shows.
 */
export function featureComponent<Props extends object>(StandIn: ComponentType<Props>) {
  const place = { component: StandIn };

  return {
    Component: (props: Props) => createElement(place.component, props),
    provide: (component: ComponentType<Props>) => {
      place.component = component;
    },
  };
}
