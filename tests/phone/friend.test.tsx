/*
 * Runs the shared tour of the app as the friend.
 */
import { tourAs } from './tour';

tourAs('friend');
