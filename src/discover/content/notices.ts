/*
 * Leads the exact Chinese title of an announcement to a short text name and the address of a page
 * that says more. The table is split by kind, so a title is found only under its own kind. Lists
 * take their titles from NoticeTitle at compile time, and noticeOf looks the same titles up at run
 * time.
 */
import chinese from 'chinese:discover.notices';
import { detailOf } from '../kept';
import type { OpportunityKind } from '../opportunity/kinds';
import { entry } from '../title';
import type { Text } from '../tt';
import { articleHref } from './articles/cards';

type TextName = keyof typeof import('../texts/notices.json')['discover']['notices'];

/**
 * Kept in constants because several titles share one target: startups serves a camp under
 * competition and another under event.
 */
const bigContest = detailOf('competition', '中国国际大学生创新大赛');
const startups = detailOf('competition', '中非青年创新创业大赛');
const stateScholarship = detailOf('scholarship', '中国政府奖学金（全额）');

/** Titles that lists lead to and that have no entry: each with its text, and the page that says more. */
const notices = {
  competition: {
    '国际大学生创新大赛：春天开始报名': ['innovation', bigContest],
    '中非青年创新创业营：60个名额': ['camp', startups],
    '中非青年创新创业大赛 2026': ['startup', detailOf('event', '中非青年创新创业大赛 2026')],
  },
  event: {
    // menafn.com/1109668457 (2025), brisecc.org.cn/Events/EventsView.aspx
    国际青少年科技创新大赛: ['science', bigContest],
    // m.jiusongjiankang.com/health/news/4349675.html (2025)
    '中国国际进口博览会（上海）': ['importExpo', articleHref('广交会和进博会，去哪一个？')],
    // en.chinaculture.org/a/202406/03/WS665d622aa31082fc043ca97c.html (2024), china.org.cn/china/2023-04/19/content_85238681.htm
    '中非青年交流营：开始招人': ['camp', startups],
    // tass.com/press-releases/971165
    '广交会：海外采购商报名': ['cantonFair', articleHref('第140届广交会海外采购商开始报名')],
    // globemigrant.com/chinese-government-scholarship (2021)
    '非洲学生专项奖学金（春季）': ['africa', stateScholarship],
  },
  scholarship: {
    '直接向大学申请：全额和半额奖学金': ['universities', articleHref('从申请到开学，一步一步来')],
    给非洲学生的奖学金: ['africa', stateScholarship],
    '怎么申请奖学金：材料和常见的错': ['papers', entry('community-post', '奖学金申请经验分享')],
  },
} satisfies Record<OpportunityKind['name'], Record<string, [text: TextName, href: string]>>;

/**
 * Works because satisfies checks the table without widening it; a Record annotation there would
 * turn these titles into plain string.
 */
export type NoticeTitle<K extends keyof typeof notices> = keyof (typeof notices)[K] & string;

export function noticeOf(kind: OpportunityKind['name'], title: string) {
  const known: Record<string, [text: TextName, href: string]> = notices[kind];
  // An own-property check, so an inherited name such as toString is no title. An unknown title
  // gives undefined, which callers must handle.
  if (!Object.hasOwn(known, title)) return;
  const [name, href] = known[title]!;
  const text: Text = { key: `discover.notices.${name}`, chinese: chinese[name]! };
  return { text, href };
}
