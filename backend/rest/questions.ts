/*
 * Offers the kinds of question and stores what members send in. A submitted question is first
 * compared with the same person's earlier ones, then stored, and a report goes on to
 * `hideIfOftenReported`. The help route stores its question directly and answers null.
 */
import { Hono } from 'hono';
import { notices, type Question } from '../../src/api/endpoints/notices';
import { answer, answerMember } from '../answer';
import { now, world } from '../world';
import { hideIfOftenReported, isReport, subjectOf } from '../world/reported';

export const questionRoutes = new Hono();

/**
 * A question that is no report counts as a repeat only if all of these fields are equal; one
 * changed letter in `desc` makes it new.
 */
const matter = ['type', 'title', 'desc', 'id1', 'id2'] as const;

/** The app asks for a phone number with the second and the ninth. */
const types = {
  D: '서비스 이용 문의',
  C: '파트너 문의',
  A: '개선 제안',
  B: '크리에이터 채널 문의',
  E: '이벤트 문의',
  M: '친구 초대 문의',
  N: '계정 문의',
  O: '오류 신고',
  P: '광고·제휴 문의',
};

answer(questionRoutes, notices.getQuestionType, () => ({
  result: true,
  response: Object.entries(types).map(([C00, C01]) => ({ C00, C01 })),
}));

/** A thing is reported once, whatever the reason. */
const isSame = (asked: Question, sent: Question) =>
  isReport(sent)
    ? asked.type === sent.type && subjectOf(asked) === subjectOf(sent)
    : matter.every((field) => asked[field] === sent[field]);

/** `C01` and "-1" of -1: the person has asked this before. */
answerMember(questionRoutes, notices.submitQuestion, (sent, { id: userId }) => {
  if (world.questions.where('userId', userId).some((asked) => isSame(asked, sent)))
    return { result: true, response: [{ C00: 0, C01: -1, '-1': -1 }] };
  const question = world.questions.add({ ...sent, id: world.questions.nextId(), userId, at: now() });
  // Runs after the question is stored, so the new report is already among `world.questions`.
  if (isReport(question)) hideIfOftenReported(question);
  return { result: true, response: [{ C00: 0, C01: question.id }] };
});

answerMember(questionRoutes, notices.submitQuestionHelp, (sent, { id: userId }) => {
  world.questions.add({ ...sent, id: world.questions.nextId(), userId, at: now() });
  return null;
});
