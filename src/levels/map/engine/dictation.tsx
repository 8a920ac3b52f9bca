import { asTyped } from '@/ui/as-typed';
import type { ItemOf, Kind } from './kind';

/** Blanks, capitals and tone marks that stand by themselves make no difference; everything else does. */
const plainly = (text = '') =>
  text
    .replace(/\s/g, '')
    .toLowerCase()
    .replace(/[\u02c8\u02ca\u02c4]/g, '');

const asked = '写下你听到的（拼音或汉字）';

export const dictation: Kind<ItemOf<'dictation'>, string> = {
  View: ({ item, hold }) => (
    <div class="le-dict-box">
      <input
        id="leDictInput"
        class="input le-dict-input"
        placeholder={asked}
        aria-label={asked}
        aria-describedby="leDictHint"
        lang="zh-CN"
        {...asTyped}
        data-no-voice
        onInput={({ currentTarget }) => hold(currentTarget.value)}
        onKeyDown={(event) => {
          // While Chinese is being typed, the key takes over what the keyboard offers.
          if (event.key === 'Enter' && !event.isComposing) event.preventDefault();
        }}
      />
      <p id="leDictHint" class="le-dict-hint">
        {item.hint}
      </p>
    </div>
  ),
  isRight(held, { answer, alt = [] }) {
    const typed = plainly(held ?? '');
    return typed !== '' && [answer, ...alt].some((one) => plainly(one) === typed);
  },
  isAnswered: (held) => held !== '',
  right: '写对了',
  wrong: ({ answer }) => `标准答案：${answer}`,
};
