/** Carousels of suggestions, and their cards for the carousels of others. */
export { ActivationCarouselItem } from './ActivationCarouselItem';
export { CarouselItem } from './CarouselItem';
export { RecommendationCarouselItem } from './RecommendationCarouselItem';
export { SuggestedItemLoadingState } from './SuggestedItemLoadingState';
export { SuggestedItems } from './SuggestedItems';
export { SuggestedItemsRender } from './SuggestedItemsRender';
