export { postTypes } from '@/core/vocabulary/content';

export { apiDefaults } from './apiDefaults';
export { castShadow } from './castShadow';
export { vardumColors, type ColorName } from './colors';
export { commonStyles } from './commonStyles';
export { vardumFonts, vardumFontWeights, type FontWeightName } from './fonts';
export { POST_EDITOR_FIELD_HEIGHT, postEditorCommonStyles } from './postEditorCommonStyles';
export { uiConstants } from './uiConstants';
