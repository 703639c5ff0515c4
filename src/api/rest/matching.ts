import { matching } from '../endpoints/matching';
import { call, done } from './client';

/** Creators whom the selfie of a matching resembles, of the newest one without a number. */
export const loadMatchResult = (userId: number, chasu?: number) =>
  call(matching.loadMatchResult, { userId, chasu });
export const loadMatchHistory = (page: number, size: number, userId: number) =>
  call(matching.loadMatchHistory, { page, size, userId });
export const deleteMatchHistory = (userId: number, chasu: number) =>
  done(matching.deleteMatchHistory, { userId, chasu });
export const checkSelfieEventBanner = (userId: number) => call(matching.checkSelfieEventBanner, { userId });
