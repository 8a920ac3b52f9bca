import { type ProjectMessage, plainFiles, userDescription } from '../records/messages';
import type { RequirementPayload } from '../services/requirement-service';

/** What a request should tell, in the order in which it is asked for. */
export const dimensions = ['quantity', 'spec', 'destination', 'budget'] as const;
export type Dimension = (typeof dimensions)[number];

const told: Record<Dimension, RegExp> = {
  quantity: /\d\s*(?:个|件|只|箱|吨|台|套|支|批|柜|货柜)|数量|多少|采购量/,
  spec: /规格|尺寸|材质|不锈钢|食品级|ml|毫升|容量|颜色|包装|印刷/,
  destination:
    /目的地|到|发往|港|尼日利亚|拉各斯|加纳|特马|肯尼亚|内罗毕|喀麦隆|坦桑尼亚|埃及|开罗|沙特|迪拜|伊朗|法国|非洲|欧洲|美国|中国/,
  budget: /预算|报价|价格|元|¥|€|\$/,
};

/** What to ask for next; nothing once all is told or was asked for. */
export function nextDimension(
  messages: ProjectMessage[],
  asked: ReadonlySet<Dimension>,
): Dimension | undefined {
  const text = userDescription(messages).toLowerCase();
  return dimensions.find((dimension) => !asked.has(dimension) && !told[dimension].test(text));
}

/** The summary looks for more than the questions do: it also knows French and English words, and where in China people go. */
const named: Record<Dimension, RegExp> = {
  quantity: /\d/,
  destination:
    /法国|非洲|欧洲|中国|美国|尼日利亚|拉各斯|加纳|特马|肯尼亚|内罗毕|喀麦隆|坦桑尼亚|埃及|开罗|沙特|迪拜|伊朗|印度|目的地|港|france|afrique|europe|america|china|cameroon|cameroun|iran|nigeria|lagos|ghana|kenya|tanzania|egypt|saudi|dubai|destination|\bchine\b|北京|上海|广州|深圳|武汉|荆州|义乌|杭州|成都|重庆|西安|南京|天津|beijing|p[ée]kin|shanghai|guangzhou|canton|shenzhen|wuhan|jingzhou|yiwu|hangzhou|chengdu|chongqing|xi['’]?an\b|nanjing|nankin|tianjin|hong ?kong/,
  budget: /预算|报价|价格|¥|€|\$|price|budget|prix|devis|yuan|\brmb\b|\beuros?\b|dollar|\bf?cfa\b/,
  spec: /规格|尺寸|品牌|logo|质量|标准|材质|验货|不锈钢|316|304|食品级|保温|包装|印刷|颜色|容量|毫升|ml|specification|size|brand|quality|material|spécification|dimension|marque|qualité/,
};

const unsure =
  /\b(?:i (?:do not|don['’]?t) (?:really )?know|(?:i['’]?m |i am )?not (?:yet )?(?:sure|decided)|(?:i have )?no idea|to be (?:decided|defined)|later|j(?:e |['’])(?:ne |n['’])?(?:sais|ai) pas(?: (?:encore )?d[ée]cid[ée])?|aucune id[ée]e|(?:je (?:ne )?suis )?pas (?:encore )?(?:s[ûu]re?|d[ée]cid[ée])|plus tard|a (?:voir|d[ée]finir|d[ée]terminer))(?!\p{L})|à (?:voir|d[ée]finir|d[ée]terminer)(?!\p{L})|不(?:太)?(?:知道|清楚|确定)|没(?:有)?(?:想好|决定|定)|以后再说/giu;
/** What goes with it and tells nothing: “I don’t know the budget yet”. */
const beside =
  /(?:^|\P{L})(?:yet|still|now|exactly|the|my|our|about|for|it|that|sorry|encore|pour|le|la|mon|notre|de|du|exactement|d[ée]sol[ée]e?|budget|price|quantity|amount|prix|quantit[ée]|destination)(?!\p{L})|[我们还现在暂时呢了的这个]|预算|价格|数量|目的地|规格/giu;

/** Whether a message says only that its writer can’t tell. */
export const tellsNothing = (text: string): boolean =>
  text.search(unsure) >= 0 && !/[\p{L}\p{N}]/u.test(text.replace(unsure, '').replace(beside, ''));

export type Brief = { description: string; missing: Dimension[]; score: number };

/**
 * What a conversation tells, and what it doesn't seem to. An answer to a question tells what was asked for, in whatever words,
 * but for “I don’t know yet”: `askedBy` knows the assistant's questions.
 */
export function briefOf(
  messages: ProjectMessage[],
  askedBy: (line: string) => Dimension | undefined = () => undefined,
): Brief {
  const answered = messages.flatMap(({ role, text }, place) => {
    const answer = messages.slice(place + 1).find((later) => later.role === 'user');
    return role === 'ai' && answer && !tellsNothing(answer.text) ? askedBy(text) : [];
  });
  const description = userDescription(messages);
  const text = userDescription(messages.filter((message) => !tellsNothing(message.text))).toLowerCase();
  const missing = (['quantity', 'destination', 'budget', 'spec'] as const).filter(
    (dimension) => !named[dimension].test(text) && !answered.includes(dimension),
  );
  return { description, missing, score: Math.round(((8 - missing.length) / 8) * 100) };
}

/** The conversation as the account keeps it. */
export function payloadOf(messages: ProjectMessage[], category: string, title: string): RequirementPayload {
  return {
    title,
    category: category || null,
    requirement_type: category || 'product',
    description: userDescription(messages),
    status: 'draft',
    visibility: 'private',
    metadata: {
      source: 'publish-chat-v2',
      message_count: messages.length,
      attachment_count: messages.flatMap(({ files }) => files).length,
      messages: messages
        .filter(({ role }) => role === 'user')
        .map(({ id, text, files }) => ({ id, text, files: plainFiles(files) })),
    },
  };
}

/** The number of a request: what people call it by. */
export const requestNumber = (now: number): string => `KN-${String(now).padStart(8, '0').slice(-8)}`;

/** The name of a link: where it leads, without what may be personal in it. Nothing for what is no address. */
export function linkName(address: string): string | undefined {
  try {
    const { hostname, pathname } = new URL(address);
    return hostname ? hostname + pathname : undefined;
  } catch {
    return undefined;
  }
}

/** The language in which a line is read out. */
export function voiceOf(line: string): 'zh-CN' | 'fr-FR' | 'en-US' {
  if (/[\u3400-\u9fff]/.test(line)) return 'zh-CN';
  const words = /(?:^|\P{L})(?:bonjour|merci|besoin|projet|français|francais|avec|pour)(?!\p{L})/iu;
  return words.test(line) ? 'fr-FR' : 'en-US';
}
