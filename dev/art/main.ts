import { writeFonts } from './fonts/writeFonts';
import { writeAnimations } from './writeAnimations';
import { writePictures } from './writePictures';
import { writeSounds } from './writeSounds';

writeFonts();
void writeAnimations();
writeSounds();
void writePictures();
