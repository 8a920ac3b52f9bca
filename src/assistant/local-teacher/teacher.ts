/*
 * Answers a learner by rules and keeps the level, the counts and the last turns in the store it is
 * given. A reply counts the day, notes the learner's words, chooses a text and notes that as well.
 * The text comes from the last rule that fits, with a line for the level, or else from a prompt of
 * the topic. The teacher holds no learner data in memory: its methods go to the store each time,
 * so two teachers on one store share one learner.
 */
import { type Dice, pick } from '@/lib/chance';
import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readJson, readText, safeStore, writeJson, writeText } from '@/lib/device/storage';
import { checkGrammar } from './grammar';
import { scorePronunciation } from './pronunciation';
import { emptyReply, type LevelId, levelLines, opening, type ReplyRuleRecord, RULES } from './replies';
import { localSpeech } from './speech';
import { FOLLOWUPS, LEVELS, SCENES, TOPICS } from './tables';

export type TeacherStatsRecord = { days: number; chats: number; pron: number; lastDay: string } & Record<
  string,
  number | string
>;
export type TeacherTurnRecord = { role: 'user' | 'ai'; text: string };

declare global {
  interface Window {
    AITeacher?: ReturnType<typeof localTeacher>;
  }
}

const keys = {
  level: 'korv_ai_level' as LearnerKey<'later'>,
  stats: 'korv_ai_stats' as LearnerKey<'sum'>,
  history: 'korv_ai_history' as LearnerKey<'laterLast'>,
};
const keptTurns = 10;

/**
 * hasOwn keeps inherited names such as 'toString' from passing as a level. A missing value becomes
 * the text 'null' and fails too.
 */
const isLevel = (id: unknown): id is LevelId => Object.hasOwn(LEVELS, String(id));

/**
 * A string keyword may stand anywhere in the text; a pattern can be stricter, for example about
 * where the sentence ends.
 */
const fits = (text: string) => (rule: ReplyRuleRecord) =>
  rule.k.some((keyword) => (typeof keyword === 'string' ? text.includes(keyword) : keyword.test(text)));

/** A teacher that works without the cloud: it answers by rules and keeps what it knows of the learner on the device. */
export function localTeacher(store = safeStore(), speech = localSpeech(), dice: Dice = Math.random) {
  function getLevel(): LevelId {
    const kept = readText(store, keys.level);
    return isLevel(kept) ? kept : 'a2';
  }

  function setLevel(id: string): void {
    if (isLevel(id)) writeText(store, keys.level, id);
  }

  function getLevelInfo() {
    const id = getLevel();
    const { icon, name, desc, style } = LEVELS[id];
    return { id, icon, name, desc, style };
  }

  /** Every reading counts the day. */
  function getStats(): TeacherStatsRecord {
    const kept = readJson(store, keys.stats);
    // Kept values are spread last and so win over the defaults. Older or partial records gain the
    // missing fields, and anything that isn't a record is dropped.
    const stats = {
      days: 0,
      chats: 0,
      pron: 0,
      lastDay: '',
      ...(isRecord(kept) && kept),
    } as TeacherStatsRecord;
    const today = new Date().toDateString();
    // The date is the local one, and any other date than the kept one counts as a new day, even an
    // earlier one.
    if (stats.lastDay === today) return stats;
    stats.lastDay = today;
    stats.days = (Number(stats.days) || 0) + 1;
    writeJson(store, keys.stats, stats);
    return stats;
  }

  function addStat(name: string): TeacherStatsRecord {
    const stats = getStats();
    // Only counters belong here: a name such as 'lastDay' would have its text replaced by 1.
    stats[name] = (Number(stats[name]) || 0) + 1;
    writeJson(store, keys.stats, stats);
    return stats;
  }

  function getHistory(): TeacherTurnRecord[] {
    const kept = readJson(store, keys.history);
    return Array.isArray(kept) ? kept : [];
  }

  const pushHistory = (role: TeacherTurnRecord['role'], text: string): void => {
    // The limit counts turns of both sides, so ten turns are five exchanges.
    writeJson(store, keys.history, [...getHistory(), { role, text }].slice(-keptTurns));
  };

  function answerTo(text: string, { starter, topicId }: { starter?: string; topicId?: string }): string {
    if (!text) return starter || emptyReply;
    // Several rules may fit one text and the last in RULES wins, so the order of that list is part
    // of the behaviour: special rules go after general ones.
    const rule = RULES.findLast(fits(text));
    if (rule) return [rule.r, rule.follow, levelLines[getLevel()]].filter(Boolean).join(' ');
    const topic = TOPICS.find(({ id }) => id === topicId) ?? TOPICS[0]!;
    return opening + pick(topic.prompts, dice);
  }

  function reply(message?: string, context: { starter?: string; topicId?: string } = {}) {
    const said = (message ?? '').trim();
    // Called for its effect alone: it counts the day even if nobody looks at the stats. The chat
    // counter isn't raised here.
    getStats();
    pushHistory('user', said);
    // The default covers only a context left out; this also covers null from an untyped caller.
    const text = answerTo(said, context ?? {});
    pushHistory('ai', text);
    return { text, speak: true as const };
  }

  /** Three answers give at most four points, so nobody is called fluent by them. */
  function selfTest({
    name,
    sentence,
    length,
  }: {
    name?: string;
    sentence?: string;
    length?: string;
  }): LevelId {
    // This length counts UTF-16 units after trimming, so punctuation counts like a character.
    const written = (sentence ?? '').trim().length;
    const points =
      ((name ?? '').trim().length >= 2 ? 1 : 0) +
      (written >= 10 ? 2 : written >= 4 ? 1 : 0) +
      (length === '10+' ? 1 : 0);
    const level = points >= 4 ? 'b1' : points >= 2 ? 'a2' : 'a1';
    setLevel(level);
    return level;
  }

  return {
    LEVELS,
    TOPICS,
    FOLLOWUPS,
    SCENES,
    getLevel,
    getLevelInfo,
    setLevel,
    selfTest,
    getStats,
    addStat,
    getHistory,
    pushHistory,
    ...speech,
    reply,
    checkGrammar,
    scorePronunciation,
  };
}
