/*
 * Exercises the teacher, its grammar check, its pronunciation score and its speech without a
 * browser or a real device store. The teachers here get a fake store, a mute voice and a dice that
 * yields 0, so the same words get the same answer. Time and the global speech class are replaced
 * inside single tests and put back after each one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { fakeStore } from '@/lib/device/fake-store';
import { checkGrammar } from './grammar';
import { scorePronunciation } from './pronunciation';
import { localSpeech } from './speech';
import { TOPICS } from './tables';
import { localTeacher } from './teacher';

const silent = { speak: () => false } as never;
/**
 * With a dice of 0 the pick is the first prompt, which the expected texts below rely on.
 */
const teacher = (store = fakeStore()) => localTeacher(store, silent, () => 0);

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('the last rule that fits answers, with a line for the level', () => {
  const { reply, setLevel, getHistory } = teacher();
  expect(reply('你好吗').text).toMatch(/^这个问题问得很好！.* （这句话越来越顺了！）$/);
  setLevel('b1');
  // 'c1' is no key of LEVELS, so this call changes nothing and b1 stays for the next replies.
  setLevel('c1');
  expect(reply('我叫').text).toMatch(/学中文呢？ 可以聊聊你学中文的原因吗？$/);
  expect(reply('我是法国人').text).toContain('听起来很远');
  // The full stop keeps the rule of the line before from fitting. No other rule fits either, so
  // the answer is the opening plus the first prompt of the first topic.
  expect(reply('我是法国人。').text).toBe('说得很好！我已经记下来啦。那我们继续——你叫什么名字？');
  expect(reply('嗯', { topicId: 'shop' }).text).toContain(TOPICS[3]!.prompts[0]);
  expect(reply(' ', { starter: '开始吧' })).toEqual({ text: '开始吧', speak: true });
  // Six replies make twelve turns, of which the last ten are kept.
  expect(getHistory()).toHaveLength(10);
  expect(getHistory().slice(-2)).toEqual([
    { role: 'user', text: '' },
    { role: 'ai', text: '开始吧' },
  ]);
});

test('a day counts once, and three answers tell the level', () => {
  vi.useFakeTimers({ now: new Date(2027, 0, 1, 12) });
  // Neither kept value is usable: 'b3' is no level, and 'broken' is no JSON. The teacher falls
  // back to a2 and to empty counts.
  const store = fakeStore({ korv_ai_level: 'b3', korv_ai_stats: 'broken' });
  const { getStats, addStat, selfTest, getLevel } = teacher(store);
  expect(getLevel()).toBe('a2');
  // The very first reading already raises days from 0 to 1.
  expect(getStats()).toEqual({ days: 1, chats: 0, pron: 0, lastDay: 'Fri Jan 01 2027' });
  addStat('chats');
  // A name without a default starts at 0, so 'songs' becomes 1, while days stays 1 on the same
  // date.
  expect(addStat('songs')).toMatchObject({ days: 1, chats: 1, songs: 1 });
  vi.setSystemTime(new Date(2027, 0, 2));
  expect(getStats().days).toBe(2);
  // The name gives 1 point, seven characters give 1 and the length gives 1: 3 points are a2. The
  // ten characters of the next sentence give 2, and 4 points are b1.
  expect(selfTest({ name: 'Al', sentence: '我喜欢学习中文', length: '10+' })).toBe('a2');
  expect(selfTest({ name: 'Al', sentence: '我喜欢学习中文和汉字', length: '10+' })).toBe('b1');
  expect(getLevel()).toBe('b1');
});

test('mistakes are found and right thanks are left alone', () => {
  for (const [text, found] of [
    ['吃饭吃饭', '吃饭吃饭'],
    ['谢谢你感谢你', '谢谢你感谢你'],
    ['你好你好', '你好你好'],
    ['我很累吗？', '我很累吗'],
    ['我来了，我看了，我走了', '我来了，我看了，我'],
    ['我来了。我看了。我走了。', undefined],
    ['谢谢你', undefined],
  ])
    expect(checkGrammar(text)!.errors[0]?.found).toBe(found);
  expect(checkGrammar('我们去吃饭')!.parts).toEqual({ subject: '我', verb: '吃', object: '饭' });
  expect(checkGrammar(' ')).toBeNull();
});

test('a sentence is scored by the characters that were heard', () => {
  expect(scorePronunciation('你好', '好你').score).toBe(100);
  // Two of eight characters were heard, which is 25 percent; the punctuation isn't counted. 你
  // stands twice in the sentence but was heard once, so it hits once.
  expect(scorePronunciation('你好，很高兴认识你。', '你好')).toMatchObject({ score: 25, hit: 2, total: 8 });
  expect(scorePronunciation('Nǐ hǎo', 'nǐ HǍO').score).toBe(100);
  // A sentence without any character to score gives 0, while silence on a real one still gives 10.
  expect([scorePronunciation('。', '你'), scorePronunciation('你', '')].map(({ score }) => score)).toEqual([
    0, 10,
  ]);
});

test('a long text is spoken in pieces, in the language of the page or the one that is asked for', () => {
  type Said = {
    text: string;
    lang: string;
    voice: { name: string } | null;
    onend?(): void;
    onerror?(): void;
  };
  const said: Said[] = [];
  vi.stubGlobal(
    'SpeechSynthesisUtterance',
    class {
      constructor(public text: string) {}
    },
  );
  const voice = (name: string, lang: string, localService = false) => ({ name, lang, localService });
  const page = {
    document: { documentElement: { lang: 'en' } },
    speechSynthesis: {
      getVoices: () => [
        voice('Xiaoxiao', 'zh-CN', true),
        voice('Microsoft HiuMaan', 'zh-HK'),
        voice('Google 普通话', 'zh-CN'),
        voice('Thomas', 'fr-FR'),
      ],
      cancel: () => {
        const last = said.at(-1);
        // The error arrives in a microtask, after the code that called cancel has run to its end,
        // not inside the call.
        queueMicrotask(() => last?.onerror?.());
      },
      speak: (utterance: Said) => said.push(utterance),
    },
  };
  const { speak, startListen } = localSpeech(page as never, fakeStore({ korv_ui_locale_v1: 'fr' }));
  const onend = vi.fn();
  expect(speak('好'.repeat(400), { onend, lang: 'zh-CN' })).toBe(true);
  for (let i = 0; i < 3; i++) said[i]!.onend!();
  expect(said.map(({ text }) => text.length)).toEqual([150, 150, 100]);
  // Two voices speak zh-CN; the Google one wins although the local one comes first in the list.
  expect(said[0]).toMatchObject({ lang: 'zh-CN', voice: { name: 'Google 普通话' } });
  expect(onend).toHaveBeenCalledTimes(1);
  speak('你好');
  // Without a lang option the kept locale 'fr' decides, ahead of the 'en' of the document.
  expect(said[3]).toMatchObject({ lang: 'fr-FR', voice: { name: 'Thomas' } });
  const onError = vi.fn();
  expect(startListen({ onError })).toBe(false);
  expect(onError).toHaveBeenCalledWith(expect.stringContaining('不支持语音识别'));
});
