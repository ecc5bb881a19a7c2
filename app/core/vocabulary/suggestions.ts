export { suggestedItemTypes, type SuggestedItemType, featuredTypes, type FeaturedType } from './content';
export { carouselTargeting } from './interactions';
