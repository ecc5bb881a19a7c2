import { Component, createRef } from 'react';
import { View, type ViewProps } from 'react-native';

const GLIDE = { duration: 300, easing: 'ease-in-out', composite: 'add' } as const;

/**
 * Glides to its new place when something beside it comes, goes or grows, unless the member wants less motion. With a
 * background it covers what has come until it is out of the way. Not for the rows of long lists: such a row is used
 * again for another entry.
 *
 * A browser moves it only when it is drawn anew with that change. Reanimated would go by the place on the screen there,
 * and so by scrolling too, and stretch what changes its size.
 */
export class Gliding extends Component<ViewProps> {
  private readonly view = createRef<View>();

  private getPlace() {
    const element: unknown = this.view.current;
    return element instanceof HTMLElement ? { element, x: element.offsetLeft, y: element.offsetTop } : null;
  }

  getSnapshotBeforeUpdate() {
    return this.getPlace();
  }

  componentDidUpdate(_props: ViewProps, _state: unknown, before: ReturnType<Gliding['getPlace']>) {
    const now = this.getPlace();
    if (!before || !now || (before.x === now.x && before.y === now.y)) return;
    if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const start = `translate(${before.x - now.x}px, ${before.y - now.y}px)`;
    now.element.animate({ transform: [start, 'none'] }, GLIDE);
  }

  render() {
    return <View ref={this.view} {...this.props} />;
  }
}
