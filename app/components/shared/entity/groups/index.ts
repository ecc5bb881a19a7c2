export { GroupHighlightsEmptyState } from './GroupHighlightsEmptyState';
export { GroupRulesModal } from './GroupRulesModal';
export { HighlightEntityGuideModal } from './HighlightEntityGuideModal';
