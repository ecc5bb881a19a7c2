import { writeFonts } from './fonts/writeFonts';
import { writePictures } from './writePictures';

writeFonts();
void writePictures();
