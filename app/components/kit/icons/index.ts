import { addFonts } from '@/platform/fonts/fonts';

import { fontFiles } from './fontFiles';

export { AwesomeIcon, type AwesomeIconWeight } from './AwesomeIcon';
export { Icon } from './Icon';
export { VardumIcon } from './VardumIcon';

addFonts(fontFiles);
