import { writeFonts } from './fonts/writeFonts';

writeFonts();
