import { writeFonts } from './fonts/writeFonts';
import { writeAnimations } from './writeAnimations';
import { writePictures } from './writePictures';

writeFonts();
writeAnimations();
void writePictures();
