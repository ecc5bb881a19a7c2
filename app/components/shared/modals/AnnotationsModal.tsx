import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ModalWindow } from '@/components/kit/sheets/ModalWindow';
import { closeAnnotationsModal } from '@/store/actions/generalActions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { AnnotationBanner } from './AnnotationBanner';
import { Overlay } from './parts/Overlay';

/** The coach mark: dims the screen but for a copy of one part of it, which lies where that part is, and explains it. */
export function AnnotationsModal() {
  const isShown = useAppSelector(({ general }) => general.showAnnotationsModal);
  const content = useAppSelector(({ general }) => general.annotationsModalProps);
  const dispatch = useAppDispatch();

  const { height } = useWindowDimensions();

  const { renderComponent, componentTop = 0, componentBottom = 0, marginHorizontal = 0, bannerProps } = content ?? {};
  // On a low window its button would lie below the edge.
  const isBelow = bannerProps?.type === 'bottom' && height - componentBottom > componentTop;
  const place = isBelow ? { top: componentBottom } : [styles.above, { top: 0, height: componentTop }];
  return (
    <ModalWindow isOpen={isShown && renderComponent !== undefined}>
      <Overlay {...content?.overlayProps}>
        {bannerProps && (
          <View style={[styles.layer, place]}>
            <AnnotationBanner
              {...bannerProps}
              type={isBelow ? 'bottom' : 'top'}
              closeModal={() => dispatch(closeAnnotationsModal())}
            />
          </View>
        )}
        <View aria-hidden style={[styles.layer, styles.copy, { top: componentTop, marginHorizontal }]}>
          {renderComponent?.()}
        </View>
      </Overlay>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0 },
  above: { justifyContent: 'flex-end' },
  copy: { pointerEvents: 'none' },
});
