/** Help with answers in Chinese, and the series that goes on where it was left. */
import { toast } from '@/ui/toast';
import { charPad } from './char-pad';
import type { PinyinMap } from './item';
import { buildPinyinMap, looksPinyin, normPinyin, pinyinMatch, pinyinOf, stripTone } from './pinyin';
import { clearSeries, loadSeries, saveSeries } from './series';

declare global {
  interface Window {
    KorvAssist?: typeof answerAssist;
    /** The pinyin of the sentences of this drill. */
    KORV_PY?: PinyinMap;
  }
}

export const answerAssist = {
  stripTone,
  normPinyin,
  looksPinyin,
  buildPinyinMap,
  pinyinMatch,
  pinyinOf,
  charPad,
  saveSeries,
  loadSeries,
  clearSeries,
  toast,
};
