import { testScreensOn } from './openScreens';

testScreensOn('android');
