/** What the teacher likes to talk about: each question with the answers that it can follow. */
import type { Line } from '../talk';

/**
 * The order within `hear` decides the reply, so a narrow pattern goes above a wide one, and a
 * negated word above the plain one. In `mood`, 我不忙 also contains 忙: with the 不忙 row moved below
 * the 忙 row, a learner with time to spare would be told that even busy people must eat. A `$1` in
 * a line needs a capturing group in the pattern of the same row, as `(?:…)` captures nothing. The
 * optional third item belongs to one kind of answer, while `next` belongs to the question as a
 * whole.
 */
export type Question = {
  /**
   * Other questions refer to this by plain string, in `next` or in the third item of a `hear` row,
   * so the compiler does not notice a misspelt or outdated one. Renaming an id means changing
   * those strings too, and two questions must not share one. For example, 我住在巴黎。 fits the row of
   * `city` that captures 巴黎 and names `place`, whereas the `next` of `city` is `family`.
   */
  id: string;
  /** The level from which it is asked. */
  level: number;
  /**
   * Chinese, French and English, in that order. The Chinese text is also an identity: `keyOf` in
   * next.ts turns it into a key such as `chat:你叫什么名字？`, which is looked up in `seen`. Rewording it
   * makes a new key, so a learner who was asked the old wording counts as not asked yet, and the
   * copies of the text in next.ts have to change with it. It should not begin with 对了， itself,
   * because `opener` adds that and `waitingFor` strips it, which would leave a key that no longer
   * agrees with `keyOf`.
   */
  ask: Line;
  /** What one could answer. */
  hint: string;
  /** A learner who says this talks about it without being asked. */
  about?: RegExp;
  /** What the teacher says to an answer, the first that fits, and what she asks then. `$1` is what the learner named. */
  hear: [pattern: RegExp, line: Line, next?: string][];
  /** The teacher's own answer, for whoever asks back. */
  own: Line;
  /** What comes after it. */
  next?: string;
  /** Means nothing by itself, and is asked only where an answer names it. */
  only?: true;
};

/**
 * Shared by `siblings` and `pet`, which both ask whether the learner has something, so that 我没有
 * answers either one. The wording has to stay general for that reason: a mention of cats here
 * would also turn up after the question about brothers and sisters. Both entries hold the same
 * array, not copies, so changing it in place through one changes the other.
 */
const ai: Line = [
  '我是AI老师，我没有。',
  'Je suis une professeure IA, je n’en ai pas.',
  'I’m an AI teacher, I don’t have one.',
];

/**
 * Following `next` gives a ring that differs from the order of the array: `pet` goes to `food`,
 * and `work` comes after `breakfast`. It runs from `mood` to `ideal` and back, with `place` as a
 * side step between `city` and `family`. Levels do not fall on the way: 1 up to `friend`, 2 from
 * `sport`, 3 from `season`, 4 from `relax`. A new question needs its predecessor's `next` pointed
 * at it, or the ring passes it by. The patterns carry no `g` flag, with which `test` would
 * remember a position between calls; those with `\p{L}` need `u`.
 */
export const questions: Question[] = [
  {
    id: 'mood',
    level: 1,
    about:
      /^(?:我|今天)*(?:很|不太?|太|非常|有点儿?)?(?:好|忙|高兴|开心|累|难过|不舒服)了?[。！]*$|我.{0,3}(?:难过|生病|不舒服)/,
    ask: ['你今天怎么样？', 'Comment vas-tu aujourd’hui ?', 'How are you today?'],
    hint: '我很好，你呢？',
    hear: [
      [
        /不(?:太|很)?(?:高兴|开心)|难过|伤心/,
        [
          '怎么了？想说说吗？',
          'Qu’est-ce qui se passe ? Tu veux en parler ?',
          'What’s the matter? Would you like to talk about it?',
        ],
      ],
      [
        /不(?:太|很)?(?:好|舒服)|生病|疼/,
        ['希望你快点儿好。', 'J’espère que ça ira vite mieux.', 'I hope you feel better soon.'],
      ],
      [/累|困/, ['累了就早点儿睡觉。', 'Dans ce cas, couche-toi tôt.', 'If you’re tired, go to bed early.']],
      [/不(?:太|很)?忙/, ['不忙就好。', 'Tant mieux.', 'That’s good.']],
      [
        /忙/,
        [
          '再忙也要吃饭。',
          'Même quand on est débordé, il faut manger.',
          'However busy you are, you have to eat.',
        ],
      ],
      [
        /还(?:可以|行|好)|马马虎虎|一般/,
        ['还可以，那就好。', 'Ça va, c’est déjà bien.', 'Not bad, that’s fine then.'],
      ],
      [/好|不错|高兴|开心|快乐/, ['太好了！', 'Super !', 'Great!']],
    ],
    own: ['我也很好，谢谢！', 'Moi aussi, je vais bien, merci !', 'I’m fine too, thank you!'],
    next: 'name',
  },
  {
    id: 'name',
    level: 1,
    about: /我叫|我的?名字|叫我|我是[A-Za-zÀ-ÿ' -]+(?:[，。！]|$)/,
    ask: ['你叫什么名字？', 'Comment t’appelles-tu ?', 'What’s your name?'],
    hint: '我叫安娜。',
    hear: [
      [
        /(?:我叫|我的?名字(?:是|叫)|叫我|^我是(?=[A-Za-zÀ-ÿ' -]+(?:[，。！]|$)))\s*([\p{L}·][\p{L}· ]{0,14}?)(?=[，。！,.!]|$)/u,
        ['$1，认识你很高兴！', '$1, enchantée !', '$1, nice to meet you!'],
      ],
      [
        /^([A-Za-zÀ-ÿ][\p{L} '-]{1,20}|[^我你他她是在的不好很了会有想]{2,4})[。！.! ]*$/u,
        ['$1，认识你很高兴！', '$1, enchantée !', '$1, nice to meet you!'],
      ],
    ],
    own: ['我叫岚溪。', 'Je m’appelle Lanxi.', 'My name’s Lanxi.'],
    next: 'country',
  },
  {
    id: 'country',
    level: 1,
    about: /(?:我|[，,])是[^，。老好]{1,5}人(?![\p{L}])|我(?:来自|是?从)/u,
    ask: ['你是哪国人？', 'De quel pays es-tu ?', 'What country are you from?'],
    hint: '我是法国人。',
    hear: [
      [
        /中国(?:人|来的)|(?:来自|^是?)中国/,
        [
          '中国人！那你来教我吧。',
          'De Chine ! Alors c’est à toi de m’apprendre le chinois.',
          'From China! Then you should teach me.',
        ],
      ],
      [
        /(?:我是?从|我来自|^是?)([^我是叫有很不好，。！]{1,6}?)(?:人|来的)?(?:[，。！]|$)|我是([^，。！]{1,6}?)人/,
        ['哦，$1！', 'Ah, $1 !', 'Oh, $1!'],
      ],
    ],
    own: [
      '我会说中文，但是我没有国家。我是AI。',
      'Je parle chinois, mais je n’ai pas de pays : je suis une IA.',
      'I speak Chinese, but I have no country. I’m an AI.',
    ],
    next: 'city',
  },
  {
    id: 'city',
    level: 1,
    about: /我(?:现在)?住在?/,
    ask: ['你住在哪儿？', 'Où habites-tu ?', 'Where do you live?'],
    hint: '我住在巴黎。',
    hear: [
      [
        /(?:住在?|^在?)(?!.{1,6}(?:楼|附近|旁边))([^我是叫有住很不，。！]{1,10}?)(?:[，。！]|$)/,
        ['$1，我还没去过。', '$1, je n’y suis jamais allée.', '$1, I’ve never been there.'],
        'place',
      ],
    ],
    own: ['我住在你的手机里。', 'J’habite dans ton téléphone.', 'I live in your phone.'],
    next: 'family',
  },
  {
    id: 'place',
    level: 1,
    only: true,
    ask: ['那儿大不大？漂亮吗？', 'C’est grand, là-bas ? C’est joli ?', 'Is it big there? Is it pretty?'],
    hint: '很大，也很漂亮。',
    hear: [
      [
        /马马虎虎|还(?:行|可以|好)|一般|不大也?不小/,
        ['不大不小，正好。', 'Ni trop grand ni trop petit.', 'Not too big, not too small.'],
      ],
      [
        /不(?:太|很)?大|小/,
        ['小地方很安静。', 'Les petits endroits sont calmes.', 'Small places are quiet.'],
      ],
      [
        /不(?:太|很)?漂亮/,
        ['但是你的家在那儿。', 'Mais c’est là qu’est ta maison.', 'But it’s where your home is.'],
      ],
      [
        /大/,
        [
          '大地方人多，商店也多。',
          'Dans une grande ville, il y a du monde et des magasins.',
          'Big places have lots of people and lots of shops.',
        ],
      ],
      [/漂亮|好看|美/, ['我也想去看看。', 'J’aimerais bien aller voir.', 'I’d like to go and see it.']],
    ],
    own: [
      '手机里很小，但是很好玩儿。',
      'C’est petit dans un téléphone, mais amusant.',
      'It’s small in a phone, but fun.',
    ],
    next: 'family',
  },
  {
    id: 'family',
    level: 1,
    about: /口人|我的?家人/,
    ask: [
      '你家有几口人？',
      'Vous êtes combien dans ta famille ?',
      'How many people are there in your family?',
    ],
    hint: '我家有四口人。',
    hear: [
      [
        /([五六七八九十5-9]|1\d)(?:口|个人)/,
        [
          '$1口人！吃饭的时候一定很好玩儿。',
          'Tant de monde ! Ça doit être animé à table.',
          'So many! Mealtimes must be lively.',
        ],
      ],
      [
        /([一二两三四1-4])(?:口|个人)|^([一二两三四1-4])[。！]*$/,
        ['哦，$1口人。', 'Ah, je vois.', 'Oh, I see.'],
      ],
      [/我和|我跟|有|我一个/, ['哦，我知道了。', 'Ah, je vois.', 'Oh, I see.']],
    ],
    own: [
      '我没有家人，我有很多学生。',
      'Je n’ai pas de famille, j’ai beaucoup d’élèves.',
      'I have no family, I have lots of students.',
    ],
    next: 'siblings',
  },
  {
    id: 'siblings',
    level: 1,
    about: /我(?:的|有).{0,4}(?:哥哥|姐姐|弟弟|妹妹)/,
    ask: [
      '你有哥哥、姐姐、弟弟、妹妹吗？',
      'As-tu des frères et sœurs ?',
      'Do you have any brothers or sisters?',
    ],
    hint: '我有一个姐姐。',
    hear: [
      [
        /^没有[。！]*$|都没有|没有.{0,4}兄弟/,
        ['那爸爸妈妈只有你一个孩子。', 'Alors tu es enfant unique.', 'So you’re an only child.'],
      ],
      [/没有/, ['哦，我知道了。', 'Ah, je vois.', 'Oh, I see.']],
      [/(哥哥|姐姐|弟弟|妹妹)/, ['你的$1做什么工作？', 'Que fait $1 dans la vie ?', 'What does your $1 do?']],
      [
        /有/,
        [
          '真好，家里有人跟你玩儿。',
          'C’est bien, on joue ensemble à la maison.',
          'That’s nice, somebody at home to play with.',
        ],
      ],
    ],
    own: ai,
    next: 'pet',
  },
  {
    id: 'pet',
    level: 1,
    about: /我.{0,6}(?:只|条|个)?(?:小)?[猫狗]/,
    ask: ['你家有猫吗？有狗吗？', 'As-tu un chat ? Un chien ?', 'Do you have a cat? A dog?'],
    hint: '我家有一只猫。',
    hear: [
      [
        /没有?(?:小)?[猫狗]|^没有?[。！]*$|都没/,
        [
          '没有也好，不用每天早上出去。',
          'C’est aussi bien : pas besoin de sortir chaque matin.',
          'That’s fine too: no going out every morning.',
        ],
      ],
      [/不喜欢/, ['哦，你不喜欢小动物。', 'Ah, tu n’aimes pas les animaux.', 'Oh, you don’t like animals.']],
      [
        /猫.*狗|狗.*猫/,
        [
          '猫和狗都有！它们是朋友吗？',
          'Un chat et un chien ! Ils s’entendent bien ?',
          'A cat and a dog! Are they friends?',
        ],
      ],
      [/[它她他]叫|名字/, ['名字真好听！', 'Quel joli nom !', 'What a lovely name!']],
      [
        /猫/,
        [
          '猫很可爱。它叫什么名字？',
          'C’est mignon, un chat. Comment s’appelle-t-il ?',
          'Cats are cute. What’s its name?',
        ],
      ],
      [
        /狗/,
        [
          '狗是人的好朋友。它叫什么名字？',
          'Le chien est l’ami de l’homme. Comment s’appelle-t-il ?',
          'Dogs are our good friends. What’s its name?',
        ],
      ],
    ],
    own: ai,
    next: 'food',
  },
  {
    id: 'work',
    level: 1,
    about: /我(?:是|在).{0,8}(?:学生|老师|医生|工作|上班|上学)/,
    ask: ['你现在上学吗？', 'Fais-tu des études en ce moment ?', 'Are you a student at the moment?'],
    hint: '我是学生。',
    hear: [
      [/老师/, ['我们都是老师！', 'Alors, nous sommes collègues !', 'We’re both teachers!']],
      [
        /医生|护士/,
        [
          '你每天帮助很多人。',
          'Tu aides beaucoup de monde chaque jour.',
          'You help lots of people every day.',
        ],
      ],
      [/学生|上学|大学|学校/, ['哦，你在上学。', 'Ah, tu fais des études.', 'Oh, you’re studying.']],
      [
        /不工作|没有工作|退休|在家/,
        ['那你有时间学中文。', 'Alors tu as du temps pour le chinois.', 'So you have time for Chinese.'],
      ],
      [/工作|上班|公司|是/, ['哦，你在工作。', 'Ah, tu travailles.', 'Oh, you work.']],
    ],
    own: [
      '我是老师，每天在这儿上班。',
      'Je suis professeure, je travaille ici chaque jour.',
      'I’m a teacher, I work here every day.',
    ],
    next: 'busy',
  },
  {
    id: 'busy',
    level: 1,
    ask: ['你这个星期忙吗？', 'Tu as beaucoup à faire cette semaine ?', 'Are you busy this week?'],
    hint: '我很忙。',
    hear: [
      [
        /不(?:太|很)?忙/,
        [
          '不忙好，可以多说中文。',
          'Tant mieux, on peut parler chinois plus souvent.',
          'Good, then you can speak more Chinese.',
        ],
      ],
      [
        /忙/,
        ['忙的人也要休息。', 'Quand on est occupé, il faut aussi se reposer.', 'Busy people need rest too.'],
      ],
    ],
    own: ['我很忙，但是我不累。', 'Je suis occupée, mais jamais fatiguée.', 'I’m busy, but I’m never tired.'],
    next: 'sunday',
  },
  {
    id: 'food',
    level: 1,
    about: /(?:喜欢|爱)(?:吃|.{0,4}(?:面|菜|饭|饺|肉|水果))|好吃/,
    ask: ['你喜欢吃什么？', 'Qu’aimes-tu manger ?', 'What do you like to eat?'],
    hint: '我喜欢吃饺子。',
    hear: [
      [
        /不(?:太)?(?:能|会|喜欢|爱)?吃([^，。！我]{1,6})/,
        ['哦，你不吃$1。', 'Ah, tu ne manges pas de $1.', 'Oh, you don’t eat $1.'],
      ],
      [
        /饺子/,
        [
          '饺子！中国人过年的时候也吃饺子。',
          'Les raviolis ! Les Chinois en mangent au Nouvel An.',
          'Dumplings! People in China eat them at New Year.',
        ],
      ],
      [
        /面(?!包)/,
        [
          '面条儿！在中国，生日的时候也吃面条儿。',
          'Les nouilles ! En Chine, on en mange aussi pour son anniversaire.',
          'Noodles! In China people eat them on birthdays too.',
        ],
      ],
      [
        /中国菜|中餐/,
        [
          '中国菜很多，每个地方都不一样。',
          'La cuisine chinoise est variée, chaque région a la sienne.',
          'There are many Chinese dishes, different in every place.',
        ],
      ],
      [
        /(?:喜欢|爱|^)吃([^，。！我]{1,8})/,
        ['哦，你喜欢吃$1。', 'Ah, tu aimes manger $1.', 'Oh, you like eating $1.'],
      ],
      [
        /^(?:喜欢)?((?![猫狗人])[^我你是有不会很在，。！]{1,6})[。！]*$/,
        ['哦，你喜欢吃$1。', 'Ah, tu aimes manger $1.', 'Oh, you like eating $1.'],
      ],
    ],
    own: [
      '我不吃饭，但是我喜欢聊吃的。',
      'Je ne mange pas, mais j’aime parler de cuisine.',
      'I don’t eat, but I like talking about food.',
    ],
    next: 'cook',
  },
  {
    id: 'cook',
    level: 1,
    about: /我.{0,4}做饭/,
    ask: ['你会做饭吗？', 'Sais-tu cuisiner ?', 'Can you cook?'],
    hint: '我会做饭。',
    hear: [
      [
        /不(?:太)?会|不做|不喜欢/,
        ['那谁给你做饭？', 'Alors, qui cuisine pour toi ?', 'So who cooks for you?'],
      ],
      [/一点/, ['会一点儿也很好。', 'Un peu, c’est déjà bien.', 'A little is good too.']],
      [
        /会|做|喜欢/,
        ['你的家人有好吃的了。', 'Ta famille mange bien, alors.', 'Your family eats well, then.'],
      ],
      [/妈妈|爸爸/, ['哦，我知道了。', 'Ah, je vois.', 'Oh, I see.']],
    ],
    own: [
      '我不会做饭，我会教菜的名字。',
      'Je ne sais pas cuisiner, mais je connais le nom des plats.',
      'I can’t cook, but I can teach you the names of dishes.',
    ],
    next: 'drink',
  },
  {
    id: 'drink',
    level: 1,
    about: /我.{0,4}喝|茶|咖啡(?![馆店厅])/,
    ask: ['你喜欢喝茶吗？', 'Aimes-tu le thé ?', 'Do you like tea?'],
    hint: '我喜欢喝茶。',
    hear: [
      [
        /喝.{0,2}水/,
        ['对，要多喝水。', 'Oui, il faut boire beaucoup d’eau.', 'Yes, one should drink plenty of water.'],
      ],
      [
        /咖啡(?![馆店厅])/,
        ['咖啡！你一天喝几杯？', 'Le café ! Combien de tasses par jour ?', 'Coffee! How many cups a day?'],
      ],
      [
        /不(?:太)?(?:喜欢|喝|爱)/,
        ['那你可以喝水。', 'Alors, tu peux boire de l’eau.', 'Then you can drink water.'],
      ],
      [
        /[绿红奶]茶/,
        ['中国有很多好茶。', 'Il y a beaucoup de bons thés en Chine.', 'There are many good teas in China.'],
      ],
      [
        /喜欢|喝|爱|茶|是/,
        [
          '去朋友家，中国人常常请你喝茶。',
          'Chez des amis en Chine, on t’offre souvent du thé.',
          'At a friend’s home in China you’ll often be offered tea.',
        ],
      ],
      [/杯/, ['哦，我知道了。', 'Ah, je vois.', 'Oh, I see.']],
    ],
    own: [
      '我不喝茶，电脑不喜欢水。',
      'Je ne bois pas de thé : les ordinateurs n’aiment pas l’eau.',
      'I don’t drink tea. Computers don’t like water.',
    ],
    next: 'morning',
  },
  {
    id: 'morning',
    level: 1,
    about: /起床/,
    ask: ['你早上几点起床？', 'À quelle heure te lèves-tu ?', 'What time do you get up?'],
    hint: '我早上七点起床。',
    hear: [
      [/([四五六4-6])点/, ['$1点！很早。', 'Si tôt !', 'So early!']],
      [
        /(九|十|十一|十二|9|1[0-2])点/,
        ['$1点，你睡得很好吧。', 'Alors, tu dors bien.', 'Then you must sleep well.'],
      ],
      [/([七八78])点?/, ['$1点，不早也不晚。', 'Ni tôt ni tard.', 'Not early and not late.']],
    ],
    own: [
      '我不睡觉，你几点来都可以。',
      'Je ne dors pas, tu peux venir à toute heure.',
      'I don’t sleep, you can come at any time.',
    ],
    next: 'breakfast',
  },
  {
    id: 'breakfast',
    level: 1,
    about: /早饭/,
    ask: ['你早饭吃什么？', 'Que manges-tu au petit déjeuner ?', 'What do you have for breakfast?'],
    hint: '我吃面包，喝牛奶。',
    hear: [
      [
        /(?:不|没有?)吃/,
        [
          '不吃早饭，上午会饿。',
          'Sans petit déjeuner, on a faim le matin.',
          'Without breakfast you’ll be hungry in the morning.',
        ],
      ],
      [
        /面包|牛奶|咖啡/,
        [
          '在中国，很多人早上吃包子和鸡蛋。',
          'En Chine, beaucoup de gens mangent des petits pains farcis et des œufs le matin.',
          'In China many people have steamed buns and eggs in the morning.',
        ],
      ],
      [
        /(?:吃|^)(?!早?饭)([^我你是有不会很在，。！]{1,6})(?:[，。！]|$)/,
        ['哦，你早上吃$1。', 'Ah, tu manges $1 le matin.', 'Oh, you eat $1 in the morning.'],
      ],
    ],
    own: [
      '我早上不吃饭，我等学生。',
      'Le matin, je ne mange pas, j’attends mes élèves.',
      'I don’t eat in the morning, I wait for my students.',
    ],
    next: 'work',
  },
  {
    id: 'sunday',
    level: 1,
    about: /星期[天日六]|周末/,
    ask: ['星期天你做什么？', 'Que fais-tu le dimanche ?', 'What do you do on Sundays?'],
    hint: '星期天我看电影。',
    hear: [
      [
        /睡觉|休息/,
        ['对，星期天要休息。', 'Oui, le dimanche, il faut se reposer.', 'Right, Sundays are for rest.'],
      ],
      [/工作|上班|学习/, ['星期天也这么忙！', 'Même le dimanche !', 'Busy on Sundays too!']],
      [
        /朋友/,
        ['跟朋友在一起，时间过得很快。', 'Entre amis, le temps passe vite.', 'Time flies with friends.'],
      ],
      [
        /去|玩|看|跟|在家/,
        ['周末就应该这样。', 'Le week-end est fait pour ça.', 'That’s what weekends are for.'],
      ],
    ],
    own: ['星期天我也在这儿上课。', 'Le dimanche aussi, je donne cours ici.', 'I teach here on Sundays too.'],
    next: 'hobby',
  },
  {
    id: 'hobby',
    level: 1,
    about: /爱好|兴趣|有空儿?的时候|不工作的时候/,
    ask: ['你喜欢做什么？', 'Qu’aimes-tu faire ?', 'What do you like doing?'],
    hint: '我喜欢看书。',
    hear: [
      [
        /没有|没什么/,
        [
          '那你休息的时候做什么？',
          'Alors, que fais-tu quand tu te reposes ?',
          'What do you do when you have a rest, then?',
        ],
      ],
      [/看书|读书|小说/, ['你最近在看什么书？', 'Que lis-tu en ce moment ?', 'What are you reading now?']],
      [/旅[行游]/, ['你最喜欢哪个国家？', 'Quel pays préfères-tu ?', 'Which country do you like best?']],
      [/画/, ['你喜欢画什么？', 'Qu’aimes-tu dessiner ?', 'What do you like to draw?']],
      [
        /拍|照|摄影/,
        ['你喜欢拍什么？', 'Qu’aimes-tu photographier ?', 'What do you like to take pictures of?'],
      ],
      [/做饭|做菜|蛋糕/, ['你最会做什么菜？', 'Quel est ton meilleur plat ?', 'What’s your best dish?']],
      [/跳舞/, ['你跟谁一起跳舞？', 'Avec qui danses-tu ?', 'Who do you dance with?']],
      [/游戏/, ['你喜欢玩什么游戏？', 'À quels jeux aimes-tu jouer ?', 'What games do you like to play?']],
      [
        /音乐|歌|钢琴|吉他|小提琴/,
        ['你喜欢谁的歌？', 'Quels chanteurs aimes-tu ?', 'Whose songs do you like?'],
      ],
      [
        /球|跑步|游泳|运动|爬山|骑|滑雪|瑜伽/,
        ['你每个星期都去吗？', 'Tu y vas chaque semaine ?', 'Do you go every week?'],
      ],
      [
        /语言|[中英法日]文|[汉英法日]语/,
        ['你还会说什么语言？', 'Quelles autres langues parles-tu ?', 'What other languages do you speak?'],
      ],
      [
        /花|菜园|种/,
        ['你家里有什么花？', 'Quelles fleurs as-tu chez toi ?', 'What flowers do you have at home?'],
      ],
    ],
    own: ['我的爱好是学新的词。', 'J’aime apprendre des mots nouveaux.', 'My hobby is learning new words.'],
    next: 'film',
  },
  {
    id: 'film',
    level: 1,
    about: /电影/,
    ask: ['你喜欢看什么电影？', 'Quels films aimes-tu ?', 'What films do you like?'],
    hint: '我喜欢看中国电影。',
    hear: [
      [
        /中国/,
        [
          '看中国电影可以学中文。',
          'Avec les films chinois, on apprend la langue.',
          'You can learn Chinese from Chinese films.',
        ],
      ],
      [/不(?:太)?(?:喜欢|看)/, ['那你喜欢看书吗？', 'Alors, aimes-tu lire ?', 'Do you like reading, then?']],
      [
        /(?:喜欢|爱|^)看?([^我你是有不会很在，。！]{1,8})(?:[，。！]|$)/,
        ['哦，你喜欢看$1。', 'Ah, tu aimes regarder $1.', 'Oh, you like watching $1.'],
      ],
    ],
    own: [
      '我喜欢很短的电影，学中文很方便。',
      'J’aime les films très courts : parfaits pour apprendre.',
      'I like very short films, good for learning Chinese.',
    ],
    next: 'weather',
  },
  {
    id: 'weather',
    level: 1,
    about: /天气|下雨|下雪/,
    ask: [
      '你那儿今天天气怎么样？',
      'Quel temps fait-il chez toi aujourd’hui ?',
      'What’s the weather like where you are today?',
    ],
    hint: '今天很冷。',
    hear: [
      [
        /下雨|雨/,
        [
          '下雨了，出门要小心。',
          'Il pleut, fais attention en sortant.',
          'It’s raining, take care when you go out.',
        ],
      ],
      [/下雪|雪/, ['下雪了！真漂亮。', 'Il neige ! C’est joli.', 'It’s snowing! How pretty.']],
      [
        /冷/,
        [
          '冷的时候，喝杯热茶吧。',
          'Quand il fait froid, bois un thé chaud.',
          'When it’s cold, have a hot tea.',
        ],
      ],
      [
        /热/,
        [
          '热的时候，要多喝水。',
          'Quand il fait chaud, il faut boire beaucoup d’eau.',
          'When it’s hot, drink plenty of water.',
        ],
      ],
      [
        /好|晴|不错/,
        ['天气好，出去走走吧。', 'Il fait beau, va donc te promener.', 'Nice weather. Go for a walk.'],
      ],
    ],
    own: [
      '我看不见外边，你告诉我吧。',
      'Je ne vois pas dehors, à toi de me le dire.',
      'I can’t see outside, you tell me.',
    ],
    next: 'chinese',
  },
  {
    id: 'chinese',
    level: 1,
    about: /学(?:习)?(?:中文|汉语)|中文(?:很|太)?难/,
    ask: ['你觉得中文难吗？', 'Trouves-tu le chinois difficile ?', 'Do you find Chinese difficult?'],
    hint: '中文不太难。',
    hear: [
      [
        /不(?:太|很)?难|容易/,
        ['好，那我们多说一点儿。', 'Bien, alors parlons davantage.', 'Good, then let’s speak more.'],
      ],
      [
        /汉字|写/,
        [
          '汉字要每天写一点儿。',
          'Les caractères, il faut en écrire un peu chaque jour.',
          'Write a few characters every day.',
        ],
      ],
      [
        /难/,
        [
          '每天说一点儿，就不难了。',
          'Un peu chaque jour, et ce n’est plus difficile.',
          'A little every day, and it stops being hard.',
        ],
      ],
      [/喜欢|因为|想/, ['哦，我明白了。', 'Ah, je comprends.', 'Oh, I see.']],
    ],
    own: [
      '我觉得法语的动词很难。',
      'Moi, je trouve les verbes français difficiles.',
      'I find French verbs difficult.',
    ],
    next: 'friend',
  },
  {
    id: 'friend',
    level: 1,
    about: /我.{0,5}朋友(?![的家])/,
    ask: ['你有中国朋友吗？', 'As-tu des amis chinois ?', 'Do you have any Chinese friends?'],
    hint: '我有两个中国朋友。',
    hear: [
      [
        /没有(?:.{0,4}朋友)?[。！]*$|^还?没/,
        ['现在你有我了。', 'Maintenant, tu m’as, moi.', 'Now you have me.'],
      ],
      [
        /有/,
        [
          '那你可以跟他们说中文。',
          'Alors tu peux parler chinois avec eux.',
          'Then you can speak Chinese with them.',
        ],
      ],
    ],
    own: ['我的学生都是我的朋友。', 'Tous mes élèves sont mes amis.', 'All my students are my friends.'],
    next: 'sport',
  },
  {
    id: 'sport',
    level: 2,
    about: /运动|足球|篮球|跑步|游泳(?!池)|网球/,
    ask: ['你喜欢什么运动？', 'Quel sport aimes-tu ?', 'What sport do you like?'],
    hint: '我喜欢游泳。',
    hear: [
      [
        /不(?:太)?(?:喜欢|运动)/,
        ['走路也是运动。', 'Marcher, c’est aussi du sport.', 'Walking is exercise too.'],
      ],
      [
        /足球|篮球|网球|羽毛球|乒乓球/,
        ['这个运动人多才好玩儿。', 'À plusieurs, c’est plus amusant.', 'That’s more fun with other people.'],
      ],
      [
        /跑步|游泳|走路|骑/,
        [
          '一个人也可以做，很方便。',
          'On peut le faire seul, c’est pratique.',
          'You can do it on your own, that’s handy.',
        ],
      ],
    ],
    own: [
      '我没有身体，不能运动。',
      'Je n’ai pas de corps, je ne peux pas faire de sport.',
      'I have no body, so no sport for me.',
    ],
    next: 'music',
  },
  {
    id: 'music',
    level: 2,
    about: /听歌|音乐|唱歌/,
    ask: ['你会唱中文歌吗？', 'Sais-tu chanter en chinois ?', 'Can you sing in Chinese?'],
    hint: '我会唱一个。',
    hear: [
      [
        /不会|^不|不(?:太|想|能|喜欢|唱)/,
        [
          '学一个吧！唱歌也能学中文。',
          'Apprends-en une ! On apprend aussi en chantant.',
          'Learn one! You learn Chinese by singing too.',
        ],
      ],
      [
        /会|能|唱/,
        [
          '下次唱给朋友听吧。',
          'La prochaine fois, chante-la à tes amis.',
          'Sing it to your friends next time.',
        ],
      ],
      [
        /喜欢|听/,
        [
          '听歌也能学中文。',
          'En écoutant des chansons, on apprend aussi.',
          'You learn Chinese from songs too.',
        ],
      ],
    ],
    own: ['我只会说，不会唱。', 'Je sais parler, pas chanter.', 'I can only speak, I can’t sing.'],
    next: 'china',
  },
  {
    id: 'china',
    level: 2,
    about: /去过?中国|在中国/,
    ask: ['你去过中国吗？', 'As-tu déjà visité la Chine ?', 'Have you ever been to China?'],
    hint: '我没去过，可是很想去。',
    hear: [
      [
        /没(?:有)?去过|没有|没去|还没/,
        [
          '以后去了，你就能用中文点菜了。',
          'Quand tu iras, tu pourras commander en chinois.',
          'When you go, you’ll be able to order in Chinese.',
        ],
      ],
      [
        /(北京|上海|西安|成都|广州|香港|杭州|南京|深圳|桂林|云南|四川)/,
        [
          '哦，你去过$1。那儿的菜好吃吗？',
          'Ah, tu connais $1. On y mange bien ?',
          'Oh, you’ve been to $1. Is the food good there?',
        ],
      ],
      [
        /去过|住过|^是/,
        [
          '那你一定有很多故事。',
          'Alors tu as sûrement beaucoup d’histoires à raconter.',
          'Then you must have lots of stories.',
        ],
      ],
      [/想/, ['希望你很快就能去。', 'J’espère que tu pourras bientôt y aller.', 'I hope you can go soon.']],
    ],
    own: [
      '我只在手机里去过中国。',
      'Je n’y suis allée que dans un téléphone.',
      'I’ve only been there inside a phone.',
    ],
    next: 'transport',
  },
  {
    id: 'transport',
    level: 2,
    about: /地铁|公交车|自行车|开车|坐火车.*上[班学]/,
    ask: [
      '你每天怎么去上班或者上学？',
      'Comment vas-tu au travail ou en cours ?',
      'How do you get to work or school?',
    ],
    hint: '我坐地铁去。',
    hear: [
      [
        /地铁|公交|火车/,
        [
          '在车上可以听中文。',
          'En route, tu peux écouter du chinois.',
          'You can listen to Chinese on the way.',
        ],
      ],
      [
        /开车|汽车/,
        [
          '开车的时候，路上多看看。',
          'En voiture, regarde bien la route.',
          'Keep your eyes on the road when you drive.',
        ],
      ],
      [/走路|走|自行车|骑/, ['这样对身体好。', 'C’est bon pour la santé.', 'That’s good for your health.']],
      [
        /不去|在家/,
        [
          '在家工作不用等车。',
          'À la maison, pas besoin d’attendre le bus.',
          'At home there’s no waiting for the bus.',
        ],
      ],
    ],
    own: [
      '我不用坐车，我一直在这儿。',
      'Je n’ai pas de trajet, je suis toujours ici.',
      'I don’t commute, I’m always here.',
    ],
    next: 'season',
  },
  {
    id: 'season',
    level: 3,
    about: /春天|夏天|秋天|冬天|季节/,
    ask: [
      '你最喜欢哪个季节？为什么？',
      'Quelle saison préfères-tu ? Pourquoi ?',
      'Which season do you like best? Why?',
    ],
    hint: '我最喜欢秋天，因为不冷也不热。',
    hear: [
      [/春天/, ['春天花都开了。', 'Au printemps, tout est en fleurs.', 'In spring all the flowers are out.']],
      [/夏天/, ['夏天可以去海边。', 'En été, on peut aller à la mer.', 'In summer you can go to the sea.']],
      [
        /秋天/,
        [
          '北京的秋天最舒服。',
          'À Pékin, l’automne est la saison la plus agréable.',
          'Autumn is the nicest season in Beijing.',
        ],
      ],
      [
        /冬天/,
        [
          '哈尔滨的冬天有冰灯。',
          'À Harbin, en hiver, il y a des lanternes de glace.',
          'In Harbin there are ice lanterns in winter.',
        ],
      ],
    ],
    own: [
      '我这儿没有季节，一直是二十度。',
      'Ici, pas de saisons : il fait toujours vingt degrés.',
      'There are no seasons here, it’s always twenty degrees.',
    ],
    next: 'festival',
  },
  {
    id: 'festival',
    level: 3,
    about: /节日|春节|过年|圣诞/,
    ask: [
      '你们国家最重要的节日是什么？',
      'Quelle est la fête la plus importante dans ton pays ?',
      'What’s the most important festival in your country?',
    ],
    hint: '是圣诞节，大家都回家吃饭。',
    hear: [
      [
        /圣诞/,
        [
          '跟春节一样，大家都回家。',
          'Comme au Nouvel An chinois, tout le monde rentre chez soi.',
          'Like Spring Festival: everybody goes home.',
        ],
      ],
      [
        /春节|过年/,
        [
          '春节的时候，孩子们最高兴。',
          'Au Nouvel An, ce sont les enfants les plus heureux.',
          'At Spring Festival the children are happiest.',
        ],
      ],
      [
        /(?:是|^)([^，。！]{1,7}[节日])/,
        ['$1！那天你们吃什么？', '$1 ! Que mangez-vous ce jour-là ?', '$1! What do you eat that day?'],
      ],
    ],
    own: [
      '我最喜欢春节，学生们都会说「新年好」。',
      'J’aime le Nouvel An chinois : tous mes élèves savent dire 新年好.',
      'I like Spring Festival: all my students can say 新年好.',
    ],
    next: 'phone',
  },
  {
    id: 'phone',
    level: 3,
    about: /手机|上网/,
    ask: [
      '你每天用手机多长时间？',
      'Combien de temps passes-tu sur ton téléphone ?',
      'How long do you use your phone every day?',
    ],
    hint: '大概三个小时。',
    hear: [
      [
        /([四五六七八九十4-9]|1\d)(?:个)?(?:多)?小时/,
        [
          '$1个小时！眼睛累不累？',
          'Tant que ça ! Tes yeux ne fatiguent pas ?',
          'That long! Aren’t your eyes tired?',
        ],
      ],
      [/小时|分钟/, ['不太多。', 'Ce n’est pas énorme.', 'That’s not so much.']],
      [
        /(?:很|太)(?:长|多)/,
        [
          '休息的时候，看看外面吧。',
          'Pendant les pauses, regarde dehors.',
          'Look outside when you take a break.',
        ],
      ],
    ],
    own: [
      '我二十四个小时都在手机里。',
      'Moi, vingt-quatre heures sur vingt-quatre.',
      'I’m in the phone twenty-four hours a day.',
    ],
    next: 'different',
  },
  {
    id: 'different',
    level: 3,
    ask: [
      '你觉得中国和你的国家有什么不同？',
      'Quelles différences vois-tu entre la Chine et ton pays ?',
      'What differences do you see between China and your country?',
    ],
    hint: '中国更大，人也更多。',
    hear: [
      [
        /人(?:更|很)?多|更大|大/,
        [
          '对，中国又大，人又多。',
          'Oui, la Chine est grande et peuplée.',
          'Yes, China is big and has many people.',
        ],
      ],
      [
        /菜|吃|筷子/,
        [
          '吃饭的习惯真的不一样。',
          'Les habitudes à table sont bien différentes.',
          'Eating habits really are different.',
        ],
      ],
      [
        /文化|历史|语言|习惯/,
        ['这个可以聊一天。', 'On pourrait en parler toute une journée.', 'We could talk about that all day.'],
      ],
    ],
    own: [
      '我没有国家，所以我喜欢听你说。',
      'Je n’ai pas de pays, alors j’aime t’écouter.',
      'I have no country, so I like to listen to you.',
    ],
    next: 'relax',
  },
  {
    id: 'relax',
    level: 4,
    about: /压力|放松/,
    ask: [
      '你压力大的时候，怎么放松？',
      'Comment te détends-tu quand la pression monte ?',
      'How do you relax when you’re under pressure?',
    ],
    hint: '我听音乐，或者出去跑步。',
    hear: [
      [
        /运动|跑步|走|游泳|爬山/,
        [
          '运动以后，心情真的会变好。',
          'Après le sport, on se sent vraiment mieux.',
          'Exercise really does lift your mood.',
        ],
      ],
      [
        /音乐|歌|电影|看书|小说/,
        [
          '让自己休息一下，很重要。',
          'Laisser la tête se reposer, c’est important.',
          'It’s important to give your head a rest.',
        ],
      ],
      [
        /朋友|聊天|家人/,
        [
          '把烦恼说出来，就轻松一半了。',
          'Parler de ses soucis, c’est déjà être à moitié soulagé.',
          'A worry shared is half a worry.',
        ],
      ],
      [
        /睡|吃/,
        [
          '吃好睡好，最简单的办法。',
          'Bien manger et bien dormir, c’est le plus simple.',
          'Eat well, sleep well: the simplest way.',
        ],
      ],
    ],
    own: [
      '我没有压力，只有问题。',
      'Je n’ai pas de stress, seulement des questions.',
      'I have no stress, only questions.',
    ],
    next: 'countryside',
  },
  {
    id: 'countryside',
    level: 4,
    about: /城市|农村/,
    ask: [
      '你觉得住在城市好，还是住在农村好？',
      'Vaut-il mieux vivre en ville ou à la campagne ?',
      'Is it better to live in a city or in the country?',
    ],
    hint: '我觉得城市更方便，可是农村更安静。',
    hear: [
      [
        /城市.*农村|农村.*城市/,
        ['你两边都说了。', 'Tu as parlé des deux côtés.', 'You’ve looked at both sides.'],
      ],
      [
        /农村|乡下|安静|空气/,
        [
          '空气好，晚上还能看见星星。',
          'L’air est bon, et la nuit, on voit les étoiles.',
          'The air is good, and at night you can see stars.',
        ],
      ],
      [
        /城市|方便|工作/,
        [
          '是啊，城市里做什么都方便。',
          'Oui, en ville, tout est pratique.',
          'Yes, everything’s easy in a city.',
        ],
      ],
    ],
    own: [
      '我住在手机里，哪儿都去过一点儿。',
      'J’habite dans un téléphone, je suis un peu allée partout.',
      'I live in a phone, I’ve been everywhere a little.',
    ],
    next: 'ideal',
  },
  {
    id: 'ideal',
    level: 4,
    about: /理想|小时候/,
    ask: [
      '你小时候的理想是什么？',
      'Enfant, que voulais-tu devenir ?',
      'What did you want to be as a child?',
    ],
    hint: '我小时候想当医生。',
    hear: [
      [
        /(?:当|做|成为)(?:一[个名位])?([^，。！]{1,6})/,
        [
          '当$1！现在还想吗？',
          'Devenir $1 ! Et maintenant, tu le veux encore ?',
          'To be a $1! Do you still want that?',
        ],
      ],
      [
        /没有|不记得|忘/,
        [
          '没关系，现在想也不晚。',
          'Ce n’est pas grave, il n’est pas trop tard.',
          'Never mind, it’s not too late to have one.',
        ],
      ],
    ],
    own: [
      '我没有小时候，我一开始就是老师。',
      'Je n’ai pas eu d’enfance, j’ai toujours été professeure.',
      'I had no childhood, I was a teacher from the start.',
    ],
    next: 'mood',
  },
];
