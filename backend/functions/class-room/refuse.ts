/*
 * Builds the answer to a request that is turned down: a reason for code to test and a message for
 * people to read.
 */
import type { Reason, Refused } from '../../../src/live/class-room.ts';

/** In all three languages, because the door of the room shows them as they come, whatever its reader speaks. */
const messages: Record<Reason, string> = {
  unknown: 'Cours introuvable · Lesson not found · 找不到课程',
  code: 'Numéro ou code incorrect · Wrong number or code · 课程编号或口令不正确',
  locked:
    'Trop de codes incorrects : passez par votre lien · Too many wrong codes: use your own link · 口令错误次数过多，请使用你的链接',
  early:
    'La salle ouvre 20 minutes avant le cours · The room opens 20 minutes before the lesson · 教室在上课前 20 分钟开启',
  closed: 'La salle est fermée · The room is closed · 教室已关闭',
  cancelled: 'Ce cours est annulé · This lesson is cancelled · 本节课已取消',
  guardian:
    'L’accord parental a été retiré · The guardian’s agreement was withdrawn · 家长或监护人已撤回同意',
  taken: 'Cette heure vient d’être prise · This time has just been taken · 该时间刚刚被预约',
  begun: 'Le cours a déjà commencé · The lesson has already begun · 课程已经开始',
  enough: 'Vous avez déjà assez de cours · You have enough lessons already · 你已预约了足够多的课程',
  'too-many':
    'Trop de demandes, réessayez plus tard · Too many requests, try again later · 请求过多，请稍后再试',
  'bad-request': 'Demande incomplète · Incomplete request · 请求不完整',
};

/**
 * Returns the refusal and doesn't throw it, so a handler has to return it to stop there. For
 * 'taken' the answer is ok: false, that reason, and the message that the time has just been taken.
 * The Record type of the messages keeps a new Reason from compiling until it has one.
 */
export const refuse = (reason: Reason): Refused => ({ ok: false, reason, message: messages[reason] });
