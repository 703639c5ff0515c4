/*
 * Runs the shared tour of the app as the fresh member.
 */
import { tourAs } from './tour';

tourAs('fresh member');
