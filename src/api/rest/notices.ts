/*
 * Sends a user's questions, and reads announcements and notifications. A question carries the user
 * that the caller gives, while the notification calls take theirs from the session. A question
 * without a file goes through `change` and one with a file through `done`, so a caller can't swap
 * one for the other without looking at what comes back.
 */
import { getUserId } from '@/store/session';
import { notices } from '../endpoints/notices';
import type { Id } from '../endpoints/shapes';
import { call, change, done } from './client';

/**
 * `submitQuestionHelp` takes the same nine parameters in the same order and adds its two addresses
 * at the end; keep both lists in step.
 */
export const submitQuestion = (
  userId: number,
  name: string,
  email: string,
  type: string,
  title: string,
  desc: string,
  id1: Id = '',
  id2: Id = '',
  tel = '',
) => change(notices.submitQuestion, { userId, name, email, type, title, desc, id1, id2, tel });

/** A question with a picture or a video. */
export const submitQuestionHelp = (
  userId: number,
  name: string,
  email: string,
  type: string,
  title: string,
  desc: string,
  id1: Id = '',
  id2: Id = '',
  tel = '',
  fileUrl = '',
  mediaUrl = '',
) =>
  done(notices.submitQuestionHelp, {
    userId,
    name,
    email,
    type,
    title,
    desc,
    id1,
    id2,
    tel,
    fileUrl,
    mediaUrl,
  });

export const getQuestionType = () => call(notices.getQuestionType, {});

export const getNotificationPlainList = (page: number, size: number, alarmCode: string) =>
  call(notices.getNotificationPlainList, { userId: getUserId(), page, size, alarmCode });
export const markNotification = (id: Id) => done(notices.markNotification, { userId: getUserId(), id });

/** The announcements, or the one with the given number. */
export const loadAnnouncelist = (page: number, size: number, targetIndex?: Id) =>
  call(notices.loadAnnouncelist, { page, size, targetIndex });
