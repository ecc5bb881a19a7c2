import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The photo that a member has chosen from a stock-photo source. */
export type StockPhoto = { thumbnailUri: string; mediaUrl: string; extraInfo?: object };

export type StockPhotoPicker = {
  source: string;
  onMediaSelect: (photo: StockPhoto) => void;
  entityType?: string;
};

export type AnnotationBannerContent = {
  title?: string;
  text?: string;
  /** On the button that closes the coach mark. */
  cta?: string;
  ctaStyles?: StyleProp<ViewStyle>;
  bannerStyles?: StyleProp<ViewStyle>;
  /** Above the component, or below it. */
  type?: 'top' | 'bottom';
  hideTriangle?: boolean;
  onClose?: () => void;
  delay?: number;
};

/** A coach mark draws a copy of what it explains, at the same height, over the dimmed screen. */
export type AnnotationContent = {
  renderComponent?: () => ReactNode;
  /** In the window. */
  componentTop?: number;
  componentBottom?: number;
  marginHorizontal?: number;
  bannerProps?: AnnotationBannerContent;
  overlayProps?: { withAnimation?: boolean; delay?: number };
};
