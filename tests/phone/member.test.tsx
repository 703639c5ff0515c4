/*
 * Runs the shared tour of the app as the long-time member.
 */
import { tourAs } from './tour';

tourAs('long-time member');
