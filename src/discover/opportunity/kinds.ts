/*
 * Describes the three kinds of opportunity as plain data, so that one page, one screen and one
 * button serve them all. `entriesOf` reads texts in the order of a kind's fields, the page lays
 * out a place for each, and the screen fills those places by the same names. `showApplied` finds a
 * kind again by its name.
 */
import type { Locale } from '@/lib/locale';
import type { Text } from '../tt';

/** A kind of opportunity: what its entries tell, and how one applies. */
export type OpportunityKind = {
  /**
   * Also part of the page's script path and of the key under which applications are looked up, so
   * renaming a kind touches both.
   */
  name: 'competition' | 'event' | 'scholarship';
  /** The branch of the page's texts. */
  texts: `discover.${'competition' | 'event' | 'scholarship'}Detail`;
  /** The page that lists them. */
  list: `${string}.html`;
  /**
   * The first tag is the one the screen marks when an entry has ended.
   */
  tags: readonly [string, string];
  /**
   * Tags and facts are numbered in this order in the list of texts. For a competition that gives
   * nothing itself, the tags take 0 and 1, the facts 2 to 5, the description 6, conditions 7 to 9,
   * steps 10 to 12 and the button 13, so the next entry starts at 14. Reordering shifts texts into
   * wrong fields.
   */
  facts: readonly [string, string, string, string];
  /** Entries bring a label of their own for the button. */
  ownButton: boolean;
  buttonId: 'btnJoin' | 'btnApply';
  /**
   * Read directly by locale, without the dictionary, so every locale needs a label here.
   */
  applied: Record<Locale, string>;
  /** What the dialog and the message after it say where no dictionary has come. */
  apply: { title: string; ask: string; note: string; done: string };
  /** For a title without an entry. */
  empty: { fields: Record<string, Text>; back: Text };
};

const demo = '正式报名系统将在数据层接入后开放，当前为演示。';

export const competition: OpportunityKind = {
  name: 'competition',
  texts: 'discover.competitionDetail',
  list: 'competitions.html',
  tags: ['type', 'prize'],
  facts: ['amount', 'deadline', 'org', 'region'],
  ownButton: true,
  buttonId: 'btnJoin',
  applied: { en: '✅ Applied', fr: '✅ Inscrit', 'zh-CN': '✅ 已报名' },
  apply: {
    title: '📝 参赛确认',
    ask: '确定报名「{{title}}」吗？',
    note: demo,
    done: '🎉 报名意向已记录，请留意通知',
  },
  empty: {
    fields: {
      type: '内容整理中',
      desc: '该赛事的详细内容正在整理中，敬请期待。你可以先返回赛事列表浏览其他赛事，或收藏本页稍后再来。',
    },
    back: '返回赛事列表',
  },
};

/**
 * `status` comes first because `hasEnded` reads that field and the screen marks the first tag.
 * With no button label, an entry takes 13 texts instead of 14.
 */
export const event: OpportunityKind = {
  name: 'event',
  texts: 'discover.eventDetail',
  list: 'event-reminder.html',
  tags: ['status', 'type'],
  facts: ['deadline', 'place', 'org', 'contact'],
  ownButton: false,
  buttonId: 'btnApply',
  applied: { en: '✅ Applied', fr: '✅ Inscrit', 'zh-CN': '✅ 已提交报名' },
  apply: {
    title: '📝 报名确认',
    ask: '确定报名「{{title}}」吗？',
    note: '提交后组委会将在 3 个工作日内与您联系。',
    done: '🎉 报名信息已提交',
  },
  empty: {
    fields: {
      status: '整理中',
      type: { key: 'discover.evd.emptyType', chinese: '内容整理中' },
      desc: {
        key: 'discover.evd.emptyDesc',
        chinese:
          '该活动的详细内容正在整理中，敬请期待。你可以先返回活动列表浏览其他活动，或收藏本页稍后再来。',
      },
    },
    back: { key: 'discover.evd.backList', chinese: '返回活动列表' },
  },
};

export const scholarship: OpportunityKind = {
  name: 'scholarship',
  texts: 'discover.scholarshipDetail',
  list: 'scholarships.html',
  tags: ['type', 'cover'],
  facts: ['amount', 'level', 'deadline', 'region'],
  ownButton: true,
  buttonId: 'btnApply',
  applied: { en: '✅ 已申请', fr: '✅ 已申请', 'zh-CN': '✅ 已申请' },
  apply: {
    title: '📝 申请确认',
    ask: '「{{title}}」申请将进入材料准备流程。',
    note: '正式申请系统将在数据层接入后开放，当前为演示。',
    done: '🎉 申请流程已记录，请留意通知',
  },
  empty: {
    fields: {
      type: { key: 'discover.sch.emptyType', chinese: '内容整理中' },
      desc: {
        key: 'discover.sch.emptyDesc',
        chinese:
          '该奖学金的详细内容正在整理中，敬请期待。你可以先返回奖学金列表浏览其他机会，或收藏本页稍后再来。',
      },
    },
    back: { key: 'discover.sch.backList', chinese: '返回奖学金列表' },
  },
};

/**
 * A kind left out here is not recognised by `showApplied`, and its button would never turn to the
 * applied label.
 */
export const opportunityKinds = [competition, event, scholarship];
