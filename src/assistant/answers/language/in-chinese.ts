/** What learners ask about the language in Chinese. */
import { noteOn } from './notes';
import type { Piece } from './pieces';
import type { Asked } from './question';

/**
 * The last alternative needs no quotation: 我说得对吗？ passes, with no pieces, and the sentence that is
 * meant must then be found around it.
 */
const rightInChinese =
  /^(?:我|这样)?(?:可以|能)(?:不能|不可以)?(?:这样)?说[「“"].+[」”"]吗?[？?]*$|[」”"](?:可以|行|好|对|可以说|能说)吗[？?]*$|可以说[「“].+[」”]吗[？?]*$|[「“"'‘].+[」”"'’][，,]?(?:这个[词字]|这样|用)*得?(?:对吗|对不对)[？?]*$|^(?:(?:我|这|这样|这个|这句话?|句子|我的)*(?:句子|句话|中文)?(?:刚才)?(?:说|写|讲)?得?(?:对吗|对不对|对了吗|正确吗|行吗))[？?]*$/;
const quotedInChinese = /[「“"‘']([^」”"’']+)[」”"’']/gu;
/** 为什么用了？ and 应该说会还是能？ */
const usedInChinese =
  /(?:为什么|什么时候|应该|要)(?:要|得)?(?:有|说|用|加)(\p{Script=Han}{1,3}?)(?:还是(?:说|用)?(\p{Script=Han}{1,3}))?[？?。]*$/u;
const aboutUse =
  /为什么|什么时候不?[用说]|放|用哪|哪个|是什么|什么意思|在哪[儿里]放|怎么用|还是|一样|不同|区别|需要|要不要|(?:可以|能)不[说用]|不用说/;
const tone = /第?几声|什么声调|声调是/;

const lostInChinese =
  /^(?:对不起，?)?我?(?:不太|没|不)?(?:不懂|没懂|看不懂|听不懂|没看懂|没听懂|不明白|懂)(?:你的?(?:话|意思|问题|句子|说什么)|你说的?(?:什么|话)?|这句话?|这个问题|你问什么)?[。！]*$/;
const answeringInChinese = /^(?:我|那)*(?:应该|要|可以|能)?怎么(?:回答|回)(?:你|这个问题)?(?:呢)?[？?]*$/;

/**
 * The first shape that fits decides, so the order of the tests matters. Undefined means that no
 * question about the language was recognised.
 */
export function askedInChinese(text: string): Asked | undefined {
  const quoted = [...text.matchAll(quotedInChinese)].map(([, zh]): Piece => ({ zh: zh!, written: zh! }));
  // 不对 and 错 are too common to count by themselves; they need a quoted sentence beside them.
  if (
    rightInChinese.test(text) ||
    (quoted.length && /(?:为什么.*不|不能)(?:这么|这样)?说|不对|错/.test(text)) ||
    /有(?:没有)?错误?吗|有没有错|哪[里儿](?:错|不对)/.test(text)
  )
    return { about: 'right', pieces: quoted };
  if (/^(?:这句话?|这个|你说的)(?:用|的)?(?:英语|英文|法语|法文)(?:怎么说|是什么)/.test(text))
    return { about: 'last', how: 'meaning' };
  const place = text.match(/^(?:第([一二三四])|最后一)个[字词](?:怎么[读念]|是?什么意思)/);
  // 第二个字怎么读 gives 1 with isSound true. 最后一个 gives -1, which at() counts from the end.
  if (place)
    return { about: 'place', at: place[1] ? '一二三四'.indexOf(place[1]) : -1, isSound: /[读念]/.test(text) };
  const [, shown] = text.match(/(?:改|检查|看看|纠正).*[：:]\s*(.+)$/) ?? [];
  if (shown) return { about: 'right', pieces: [{ zh: shown, written: shown }] };
  if (lostInChinese.test(text)) return { about: 'last', how: 'meaning' };
  if (answeringInChinese.test(text)) return { about: 'last', how: 'answer' };
  if (/^[这那]个(?:汉?字|词)(?:怎么[读念]|是?什么意思)[？?]*$/.test(text))
    return { about: /[读念]/.test(text) ? 'sound' : 'words', pieces: [] };
  // The capture is as short as possible, so that 猫是第几声 yields 猫 and leaves 是 outside.
  const [, before] =
    text.match(/^[「“"]?(\p{Script=Han}{1,4}?)[」”"]?(?:这个字)?(?:是|读|的)*(?:第?几声|什么声调)/u) ?? [];
  if (tone.test(text) && before) return { about: 'sound', pieces: [{ zh: before, written: before }] };
  if (quoted.length > 1 && /分不清/.test(text)) return { about: 'words', pieces: quoted };
  // Without a position the whole line is explained, word by word.
  if (/^(?:你)?(?:可以|能)?(?:再)?(?:给我)?解释(?:一下)?(?:吗)?[？?。]*$/.test(text))
    return { about: 'place' };
  if (quoted.length > 1 && /不说|不用/.test(text)) return { about: 'right', pieces: quoted };
  const both = text.match(
    /^[「“]?(\p{Script=Han}{1,4}?)[」”]?(?:和|跟|与)[「“]?(\p{Script=Han}{1,4}?)[」”]?(?:的)?(?:读音|发音|意思|用法|声调)?(?:是不是)?一样吗/u,
  );
  if (both) return { about: 'words', pieces: both.slice(1).map((zh) => ({ zh, written: zh })) };
  // Unquoted words count only if there is a note on them: 为什么用了？ offers 了. A second word that
  // wasn't named is undefined and drops out here.
  const named = quoted.length
    ? quoted
    : (text.match(usedInChinese)?.slice(1) ?? []).flatMap((zh) =>
        zh && noteOn(zh) ? { zh, written: zh } : [],
      );
  // A quotation alone is no question; the text must also ask about use or meaning.
  return named.length && aboutUse.test(text) ? { about: 'words', pieces: named } : undefined;
}
