/*
 * Runs the tour's rows for visitors, with nobody signed in beforehand.
 */
import { tourAs } from './tour';

tourAs('visitor');
