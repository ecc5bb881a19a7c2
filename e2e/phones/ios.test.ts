import { testScreensOn } from './openScreens';

testScreensOn('ios');
