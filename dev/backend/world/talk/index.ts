/*
 * Collects the separate sets of posts and comments into one array; a new set counts only once
 * `talks` lists it.
 */
import { london, munich, neighbors, newYork } from './abroad';
import { boards } from './boards';
import { everyday } from './everyday';
import { groupTalk } from './groupTalk';
import { occasions } from './occasions';
import { places } from './places';
import { questions } from './questions';

export const talks = [everyday, questions, boards, places, occasions, groupTalk, munich, newYork, london, neighbors];
