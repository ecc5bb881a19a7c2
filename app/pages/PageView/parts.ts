/** What a page is drawn with, for screens that show some of it. */
export { Details } from '@/components/shared/entity/pages/details/Details';

export { ActionButtons } from './ActionButtons';
export { CoverImage } from './CoverImage';
export { DealsCarousel } from './deals/DealsCarousel';
export { Description } from './Description';
export { FeedPlaceholderOwner, FeedPlaceholderVisitor } from './FeedPlaceholders';
export { SaversAndFollowersSummary } from './SaversAndFollowersSummary';
export { OwnNonTextReview } from '../reviews/OwnNonTextReview';
export { ReviewCTA } from '../reviews/ReviewCTA';
export { ReviewItem } from '../reviews/ReviewItem';
export { ReviewItemHeader } from '../reviews/ReviewItemHeader';
export { ReviewsTabHeader } from '../reviews/ReviewsTabHeader';
