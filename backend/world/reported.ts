import { world } from './index';
import type { Question } from './questions';

/** The question types that report something. */
const reportTypes = { comment: 'I', review: 'K', post: 'L', person: 'U' } as const;
type Kind = keyof typeof reportTypes;

/** So many people's reports take a thing away for everybody. */
export const REPORTS_TO_HIDE = 3;

export const isReport = ({ type }: Pick<Question, 'type'>) =>
  Object.values<string>(reportTypes).includes(type);

/** A comment is named after its board's category. */
export const subjectOf = ({ type, id1, id2 }: Pick<Question, 'type' | 'id1' | 'id2'>) =>
  Number(type === reportTypes.comment ? id2 : id1);

const reportsOf = (type: string, id: number) =>
  world.questions.where('type', type).filter((report) => subjectOf(report) === id);

/** Who reports a thing is spared it at once. */
export const hasReported = (userId: number, kind: Kind, id: number) =>
  reportsOf(reportTypes[kind], id).some((report) => report.userId === userId);

/** The report's text begins with the letter of its reason. Comments are hidden by their claims. */
export function hideIfOftenReported(report: Question) {
  const id = subjectOf(report);
  if (reportsOf(report.type, id).length < REPORTS_TO_HIDE) return;
  const reason = /^[A-GO](?=-)/.exec(report.desc)?.[0] ?? 'X';
  if (report.type === reportTypes.post) world.posts.update(id, { useYn: reason });
  if (report.type === reportTypes.review) world.reviews.update(id, { useYn: 'X', reportType: reason });
}
