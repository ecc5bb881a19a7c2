/** On phones a hidden screen keeps its measures, and so does its list. */
export { Fragment as AtRest } from 'react';
