/*
 * Answers a wish for a break with a friendly yes, one idea for the pause and a way to come back.
 * fresh picks an idea whose id isn't in memory.seen, or else the one seen longest ago, and open
 * reports its id in seen.
 */
import { fresh, type Line, subject } from './talk';

const ways: { id: string; line: Line }[] = [
  {
    id: 'rest:water',
    line: [
      '喝点儿水，看看外边。',
      'Bois un peu d’eau et regarde dehors.',
      'Have some water and look outside.',
    ],
  },
  {
    id: 'rest:eyes',
    line: [
      '先不看手机，休息十分钟。',
      'Pose le téléphone, dix minutes de pause.',
      'Put the phone away and rest for ten minutes.',
    ],
  },
  {
    id: 'rest:song',
    line: ['听听你喜欢的歌吧。', 'Écoute une chanson que tu aimes.', 'Listen to a song you like.'],
  },
  {
    id: 'rest:walk',
    line: ['出去走走，再回来。', 'Va marcher un peu, puis reviens.', 'Go for a short walk, then come back.'],
  },
];

export const rest = subject({
  asked: /^(?:我(?:有点儿?|很|太)?累了?[，,。]?)?我?(?:想|要|们)*休息(?:一下|一会儿|休息)?[吧了。！]*$/,
  askedAbroad: /\b(?:a|have a) break\b|\bune pause\b/,
  open(talk) {
    // No state is returned, as no answer is awaited.
    const { id, line } = fresh(ways, talk);
    return {
      lines: [
        ['好，休息一下吧！', 'D’accord, repose-toi !', 'All right, have a rest!'],
        line,
        ['回来的时候，跟我说「你好」。', 'À ton retour, dis-moi 你好.', 'When you’re back, say 你好 to me.'],
      ],
      hint: '谢谢老师，再见！',
      seen: [id],
    };
  },
});
