/*
 * Picks a joke that suits the learner and keeps the exchange open, so that a yes brings another
 * one and a no or a laugh leads back to ordinary talk. Both the first request and each later yes
 * run through tell, which narrows the list by level and, in a call, by length before fresh
 * chooses. The id goes back with the reply so that the memory of the talk holds what was told. The
 * state of true is what brings the next message to hear; a message that hear doesn't understand
 * yields undefined and is left to the rest of the talk.
 */
import { no, yes } from './reading/short';
import { fresh, type Line, type Reply, subject, type Talk } from './talk';

/**
 * The id is what memory keeps of a joke, so two jokes with the same id couldn't be told apart
 * there. The line holds Chinese, French and English in this order, and the length limit for calls
 * looks at the Chinese alone.
 */
type Joke = { id: string; level: number; line: Line };

/**
 * At least one joke of level 2 or lower with a short Chinese line has to stay in here: a beginner
 * in a call is offered nothing else, and tell reads id and line straight from what is chosen.
 */
export const jokes: Joke[] = [
  {
    id: 'fish',
    level: 2,
    line: [
      '小明问：「妈妈，鱼为什么不说话？」妈妈说：「你去水里说说看！」',
      'Xiaoming demande : « Maman, pourquoi les poissons ne parlent-ils pas ? » Maman répond : « Va donc essayer de parler dans l’eau ! »',
      'Xiaoming asks, “Mum, why don’t fish talk?” Mum says, “You try talking under water!”',
    ],
  },
  {
    id: 'midnight',
    level: 1,
    line: [
      '「我昨天学习到十二点！」「你几点开始的？」「十一点五十。」',
      '« Hier, j’ai étudié jusqu’à minuit ! » « Tu as commencé à quelle heure ? » « À 23 h 50. »',
      '“I studied until midnight yesterday!” “When did you start?” “At ten to twelve.”',
    ],
  },
  {
    id: 'swim',
    level: 2,
    line: [
      '「你会游泳吗？」「会。」「在哪儿学的？」「在水里。」',
      '« Tu sais nager ? » « Oui. » « Où as-tu appris ? » « Dans l’eau. »',
      '“Can you swim?” “Yes.” “Where did you learn?” “In the water.”',
    ],
  },
  {
    id: 'phone',
    level: 2,
    line: [
      '爷爷买了新手机。他问我：「它能看见我吗？」我说：「能。」爷爷说：「等一下，我去穿件好衣服。」',
      'Grand-père a acheté un nouveau téléphone. Il me demande : « Est-ce qu’il me voit ? » Je dis : « Oui. » Il dit : « Attends, je vais mettre un beau vêtement. »',
      'Grandpa has bought a new phone. He asks me, “Can it see me?” I say, “Yes.” Grandpa says, “Wait, I’ll go and put on something nice.”',
    ],
  },
  {
    id: 'homework',
    level: 3,
    line: [
      '「老师，我没做的事，您会生气吗？」「当然不会。」「太好了！我没做作业。」',
      '« Professeur, est-ce que vous vous fâchez pour une chose que je n’ai pas faite ? » « Bien sûr que non. » « Parfait ! Je n’ai pas fait mes devoirs. »',
      '“Teacher, would you be angry about something I didn’t do?” “Of course not.” “Great! I didn’t do my homework.”',
    ],
  },
  {
    id: 'things',
    level: 3,
    line: [
      '朋友问我：「为什么大家去买东西，不去买南北？」我说：「南北太远了。」（「东」和「西」也是方向。）',
      'Un ami me demande : « Pourquoi achète-t-on des “est-ouest” et jamais des “nord-sud” ? » Je réponds : « Le nord et le sud sont trop loin. » (东西, « choses », s’écrit avec est et ouest.)',
      'A friend asks me, “Why do people buy ‘east-wests’ and never ‘north-souths’?” I say, “North and south are too far.” (东西, “things”, is written with east and west.)',
    ],
  },
  {
    id: 'apple',
    level: 2,
    line: [
      '医生说：「每天吃一个苹果，就不用来看我。」我说：「可是我不喜欢苹果，我喜欢您！」',
      'Le médecin dit : « Une pomme par jour, et vous n’aurez plus besoin de venir me voir. » Je réponds : « Mais je n’aime pas les pommes, c’est vous que j’aime bien ! »',
      'The doctor says, “Eat an apple a day and you won’t need to see me.” I say, “But I don’t like apples. I like you!”',
    ],
  },
  {
    id: 'dog',
    level: 2,
    line: [
      '「你的狗会看家吗？」「会。我看书，它看家。我看电视，它也看电视。」（「看家」是在家等着，不让坏人进来。）',
      '« Ton chien sait garder la maison ? » « Oui. Je lis, il garde la maison. Je regarde la télé, il la regarde aussi. » (看家 : garder la maison ; 看 veut aussi dire regarder.)',
      '“Can your dog guard the house?” “Yes. I read, he guards the house. I watch television, he watches it too.” (看家 is to guard the house; 看 is also to watch.)',
    ],
  },
  {
    id: 'maths',
    level: 3,
    line: [
      '「数学书为什么总是不开心？」「因为它的问题太多了。」',
      '« Pourquoi le livre de maths est-il toujours triste ? » « Parce qu’il a trop de problèmes. »',
      '“Why’s the maths book always unhappy?” “Because it has too many problems.”',
    ],
  },
  {
    id: 'noodles',
    level: 3,
    line: [
      '「服务员，牛肉面里怎么没有牛肉？」「先生，小狗饼干里也没有小狗。」',
      '« Garçon, pourquoi n’y a-t-il pas de bœuf dans les nouilles au bœuf ? » « Monsieur, il n’y a pas de chien non plus dans les biscuits pour chiens. »',
      '“Waiter, why’s there no beef in the beef noodles?” “Sir, there’s no dog in dog biscuits either.”',
    ],
  },
  {
    id: 'hundred',
    level: 1,
    line: [
      '「妈妈，我今天考了一百分！」「真的吗？」「真的。汉语五十，英语五十。」',
      '« Maman, j’ai eu cent points aujourd’hui ! » « C’est vrai ? » « Oui : cinquante en chinois et cinquante en anglais. »',
      '“Mum, I got a hundred points today!” “Really?” “Yes. Fifty in Chinese and fifty in English.”',
    ],
  },
  {
    id: 'light',
    level: 3,
    line: [
      '「爸爸，你能关着灯写名字吗？」「能啊。」「太好了，请写在这张考试卷子上。」',
      '« Papa, tu sais écrire ton nom dans le noir ? » « Bien sûr. » « Parfait, écris-le sur cette copie d’examen, s’il te plaît. »',
      '“Dad, can you write your name in the dark?” “Of course.” “Great. Write it on this exam paper, please.”',
    ],
  },
];

/** A line of a call is cut off after twelve seconds. */
const longestInCall = 45;

function tell(talk: Talk): Reply<true> {
  const { memory, brief } = talk;
  // Level 1 gives max(2, 2) = 2, so beginners choose among levels 1 and 2; level 2 gives 3, which
  // already admits the whole list. The length counts characters with their punctuation.
  const fitting = jokes.filter(
    ({ level, line }) =>
      level <= Math.max(2, memory.level + 1) && (!brief || line[0].length <= longestInCall),
  );
  const { id, line } = fresh(fitting, talk);
  const more: Line = ['还想听一个吗？', 'Tu en veux une autre ?', 'Would you like another one?'];
  // A call leaves out the offer of another joke, yet the state stays true, so a yes still gets
  // one. Without a state the pending subject would be cleared. Whoever only repeats the hint isn't
  // counted as having written something of their own.
  return { lines: [line, ...(brief ? [] : [more])], hint: '想，再讲一个！', state: true, seen: [id] };
}

/**
 * 请给我讲一个笑话 passes by 请, 给我, 讲 and then up to four characters before 笑话. In the other languages a
 * verb must stand near the joke or story, and the lookahead keeps out sentences with “no” or « pas
 * »; a short “a joke please” needs no verb.
 */
export const jokeSubject = subject<true>({
  asked:
    /^(?:老师[，,]?)?(?:请|你|再|能不能|可以|给我|我?想|我?要)*(?:讲|说|听|来).{0,4}(?:笑话|故事)|^(?:笑话|再讲一个)/,
  askedAbroad:
    /^(?!.*\b(?:no|not|pas|plus)\b).*\b(?:tell|know|another|more|got|any|some|give|hear|raconte\w*|connais|encore|autre|fais|dis)\b.{0,16}\b(?:blagues?|jokes?|stor(?:y|ies)|histoires?)\b|^\W*(?:(?:a|une?) )?(?:joke|blague)\b.{0,8}$/,
  open: tell,
  hear(talk) {
    if (yes.test(talk.heard.zh)) return tell(talk);
    // A laugh or praise closes the round just as a no does. Anything else returns undefined, and
    // the message goes on to the lone words and the chat.
    if (!no.test(talk.heard.zh) && !/哈|好笑|有意思/.test(talk.heard.zh)) return undefined;
    // goOn has a question of the chat added after this line, and that question's state takes the
    // place of this subject's.
    return {
      lines: [
        [
          '好，我们聊别的。',
          'D’accord, parlons d’autre chose.',
          'All right, let’s talk about something else.',
        ],
      ],
      goOn: true,
    };
  },
});
