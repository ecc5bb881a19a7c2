import type { ViewStyle } from 'react-native';

/** A view as React hands it to the phone: never changed, but replaced by a newer one with the same tag. */
export type View = {
  tag: number;
  /** The native component, such as "RCTText" or "RNSScreen". */
  name: string;
  props: ViewStyle & ViewProps;
  children: View[];
  /** What React knows it by when it hears of touches. */
  handle: object;
};

type ViewProps = {
  testID?: string;
  /** What a text says, and what a field holds. */
  text?: string;
  accessibilityLabel?: string;
  accessibilityRole?: string;
  fontSize?: number;
  lineHeight?: number;
  numberOfLines?: number;
  onLayout?: boolean;
  /** Of a window. */
  visible?: boolean;
  /** Of a screen: 2 where no other one covers it. */
  activityState?: number;
  [name: string]: unknown;
};

/** Where a view lies, reckoned from the corner of the screen. */
export type Box = { x: number; y: number; width: number; height: number };

export const nowhere: Box = { x: 0, y: 0, width: 0, height: 0 };

/** A text as a whole; those within it are parts of its words. */
export const isText = (view?: View) => view?.name === 'RCTText' || view?.name === 'Paragraph';

export const isField = ({ name }: View) => name.includes('TextInput');

export const isWindow = ({ name }: View) => name.includes('ModalHostView');

/** What tells it from others: role, name and #test-id. */
export const nameOf = ({ props: { accessibilityRole, role = accessibilityRole, accessibilityLabel, testID } }: View) =>
  [role, accessibilityLabel && `"${accessibilityLabel}"`, testID && `#${testID}`].filter(Boolean);

type Component = { type?: { name?: string }; return?: Component };

/** The components that draw it, by which it is found in the source, the innermost first. */
export function drawersOf({ handle }: View) {
  const names: string[] = [];
  for (let component: Component | undefined = handle; component && names.length < 8; component = component.return) {
    if (component.type?.name) names.push(component.type.name);
  }
  return names;
}

export const isOnShow = ({ props }: View) =>
  props.display !== 'none' && props.visible !== false && (props.activityState ?? 2) >= 2;

/** A view and all below it that is on show, each with the view that holds it, in the order of drawing. */
export function* walk(view: View, parent?: View): Generator<[view: View, parent: View | undefined]> {
  if (!isOnShow(view)) return;
  yield [view, parent];
  for (const child of view.children) yield* walk(child, view);
}
