/*
 * Runs the shared tour of the app as the newcomer.
 */
import { tourAs } from './tour';

tourAs('newcomer');
