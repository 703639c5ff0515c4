import { storage } from '../storage';
import type { Secrets } from './contract';

/** A browser has no safer place: each site's storage is its own. */
export const secrets: Secrets = storage;
