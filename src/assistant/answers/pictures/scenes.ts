/** The pictures to talk about: what there is to see, and what one could say about it. */
import type { Line } from '../talk';

/**
 * Everything a talk needs for one picture: `ask` and `hint` open it, the patterns in `seen` and
 * `more` test what the learner says, and each `model` is a full answer to show. Each Line runs
 * Chinese, French, English, so a new one must keep that order. The patterns look for Chinese
 * characters, with the digit 4 in the dinner scene as the one exception, so an answer in pinyin
 * has to be put into Chinese before it can match. None is anchored or has the g flag: each finds
 * its word anywhere in a sentence and starts afresh at each test.
 */
export type Scene = {
  /**
   * Must stay different for each scene, since it is the only short name that a scene has. The ids
   * share the beginning `picture:` and differ after it, as in `picture:rain` and `picture:cat`.
   * The type is a plain string, so the compiler accepts a copied scene that still has the id of
   * the old one. Renaming an id turns the scene into a new one for whatever has kept the old id.
   */
  id: string;
  /** Tells the picture by its description. */
  caption: RegExp;
  /**
   * Two questions in one line, so a full reply has two halves: 「他在哪儿？他在做什么？」 wants a place and a
   * deed. The hint below is Chinese only and is itself a possible reply: 「他在学校看书。」 gives both
   * halves. The kitten's hint is shorter and tells only where the kitten is, leaving what lies on
   * the desk to the learner. When the question changes, the hint and the words in `seen` have to
   * change with it, because nothing in the type ties them together.
   */
  ask: Line;
  hint: string;
  /** What there is to see, in the words that learners may use for it. */
  seen: [name: string, words: RegExp][];
  /** More to ask, each with what answers it and a whole answer. */
  more: { ask: Line; answer: RegExp; model: Line }[];
  /** The picture told in a few sentences. */
  model: Line;
};

/**
 * One word can meet two entries of `seen`: 看书 counts for 书 and 看书, 病人 for the boy and for 生病. So a
 * short hint goes far: 「她在超市买水果。」 meets 超市, 女士 (through 她), 买 and 水果, four of eight. A whole
 * `model` needn't meet them all: the one for dinner meets five of eight and names neither parents
 * nor child. Each `model` in `more` does match its own `answer`, which a new question should keep.
 * Questions about the learner's own taste accept 不 too, so that a dislike is an answer.
 */
export const scenes: Scene[] = [
  {
    id: 'picture:dinner',
    caption: /饭桌/,
    ask: [
      '图片里有谁？他们在做什么？',
      'Qui vois-tu ? Que font-ils ?',
      'Who’s in the picture? What are they doing?',
    ],
    hint: '爸爸、妈妈和孩子在吃饭。',
    seen: [
      ['一家人', /一家|家人|四[个口]/],
      ['爸爸', /爸|父/],
      ['妈妈', /妈|母/],
      ['孩子', /孩子|儿子|女儿|哥哥|姐姐|弟弟|妹妹|男孩|女孩|小朋友/],
      ['吃饭', /吃|饭/],
      ['桌子', /桌/],
      ['水果', /水果|苹果|香蕉/],
      ['菜', /菜/],
    ],
    more: [
      {
        ask: ['桌子上有什么？', 'Qu’y a-t-il sur la table ?', 'What’s on the table?'],
        answer: /饭|菜|水果|苹果/,
        model: [
          '桌子上有米饭、菜和水果。',
          'Sur la table, il y a du riz, des légumes et des fruits.',
          'There’s rice, vegetables and fruit on the table.',
        ],
      },
      {
        ask: [
          '他们家有几口人？',
          'Combien sont-ils dans la famille ?',
          'How many people are there in the family?',
        ],
        answer: /四|4/,
        model: [
          '他们家有四口人。',
          'Ils sont quatre dans la famille.',
          'There are four people in the family.',
        ],
      },
    ],
    model: [
      '一家四口人在吃饭。桌子上有米饭、菜和水果。',
      'Une famille de quatre personnes est à table. Il y a du riz, des légumes et des fruits.',
      'A family of four is having a meal. There’s rice, vegetables and fruit on the table.',
    ],
  },
  {
    id: 'picture:classroom',
    caption: /教室/,
    ask: ['他在哪儿？他在做什么？', 'Où est-il ? Que fait-il ?', 'Where is he? What’s he doing?'],
    hint: '他在学校看书。',
    seen: [
      ['男孩儿', /男孩|男生|孩子|学生|小朋友|他/],
      ['教室', /教室|学校|上课/],
      ['书', /书/],
      ['看书', /看书|读/],
      ['桌子', /桌/],
      ['黑板', /黑板/],
    ],
    more: [
      {
        ask: ['他后边是什么？', 'Qu’y a-t-il derrière lui ?', 'What’s behind him?'],
        answer: /黑板/,
        model: ['他后边是黑板。', 'Derrière lui, il y a le tableau.', 'The blackboard is behind him.'],
      },
      {
        ask: [
          '你喜欢看书吗？喜欢看什么书？',
          'Aimes-tu lire ? Quels livres ?',
          'Do you like reading? What books?',
        ],
        answer: /喜欢|看|不/,
        model: ['我喜欢看故事书。', 'J’aime lire des histoires.', 'I like reading stories.'],
      },
    ],
    model: [
      '一个男孩儿在教室里看书。他后边有一块大黑板。',
      'Un garçon lit dans la salle de classe. Derrière lui, il y a un grand tableau.',
      'A boy is reading in the classroom. There’s a big blackboard behind him.',
    ],
  },
  {
    id: 'picture:hospital',
    caption: /医院|病房/,
    ask: ['这是哪儿？有谁？', 'Où est-ce ? Qui est là ?', 'Where is this? Who’s there?'],
    hint: '这是医院，有医生和一个孩子。',
    seen: [
      ['医院', /医院|病房/],
      ['医生', /医生|大夫/],
      ['男孩儿', /男孩|孩子|小朋友|病人/],
      ['生病', /病|不舒服/],
      ['床', /床/],
      ['眼镜', /眼镜/],
      ['笑', /笑/],
      ['说话', /说|聊/],
    ],
    more: [
      {
        ask: ['男孩儿怎么了？', 'Qu’a le garçon ?', 'What’s the matter with the boy?'],
        answer: /病|不舒服|疼|发烧|感冒/,
        model: [
          '男孩儿生病了，他在医院。',
          'Le garçon est malade, il est à l’hôpital.',
          'The boy is ill, he’s in hospital.',
        ],
      },
      {
        ask: ['医生会对他说什么？', 'Que lui dit le médecin ?', 'What does the doctor say to him?'],
        answer: /休息|水|药|好|怎么|哪|疼|吃|睡/,
        model: [
          '医生说：「多喝水，多休息。」',
          'Le médecin dit : « Bois beaucoup et repose-toi bien. »',
          'The doctor says, “Drink plenty of water and get some rest.”',
        ],
      },
    ],
    model: [
      '男孩儿生病了，坐在床上。医生笑着跟他说话。',
      'Le garçon est malade, il est assis sur son lit. Le médecin lui parle en souriant.',
      'The boy is ill and sitting in bed. The doctor is talking to him with a smile.',
    ],
  },
  {
    id: 'picture:market',
    caption: /超市/,
    ask: [
      '这位女士在哪儿？她在买什么？',
      'Où est cette dame ? Qu’achète-t-elle ?',
      'Where’s this lady? What’s she buying?',
    ],
    hint: '她在超市买水果。',
    seen: [
      ['超市', /超市|商店/],
      ['女士', /女士|女人|女的|妈妈|她|阿姨/],
      ['买', /买/],
      ['水果', /水果|苹果|香蕉|橙子|西瓜|葡萄/],
      ['菜', /菜/],
      ['包', /包/],
      ['店员', /店员|服务员|工作/],
      ['笑', /笑/],
    ],
    more: [
      {
        ask: ['她的包是什么颜色的？', 'De quelle couleur est son sac ?', 'What colour is her bag?'],
        answer: /黄/,
        model: ['她的包是黄色的。', 'Son sac est jaune.', 'Her bag is yellow.'],
      },
      {
        ask: ['你喜欢吃什么水果？', 'Quels fruits aimes-tu ?', 'What fruit do you like?'],
        answer: /我|喜欢|果|瓜|蕉|不/,
        model: ['我喜欢吃苹果。', 'J’aime les pommes.', 'I like apples.'],
      },
    ],
    model: [
      '一位女士在超市买水果。店员在笑。',
      'Une dame achète des fruits au supermarché. Le vendeur sourit.',
      'A lady is buying fruit in a supermarket. The shop assistant is smiling.',
    ],
  },
  {
    id: 'picture:rain',
    caption: /下雨/,
    ask: [
      '天气怎么样？孩子在做什么？',
      'Quel temps fait-il ? Que fait l’enfant ?',
      'What’s the weather like? What’s the child doing?',
    ],
    hint: '下雨了，孩子在外边走路。',
    seen: [
      ['下雨', /雨/],
      ['孩子', /孩子|孩儿|小朋友|他|她/],
      ['伞', /伞/],
      ['走路', /走|玩|路/],
      ['水', /水/],
      ['黄色', /黄/],
      ['红色', /红/],
    ],
    more: [
      {
        ask: [
          '他穿什么颜色的衣服？',
          'De quelle couleur sont ses vêtements ?',
          'What colour are his clothes?',
        ],
        answer: /黄|蓝|红/,
        model: [
          '他穿黄色的衣服和红色的鞋。',
          'Il porte un haut jaune et des bottes rouges.',
          'He’s wearing a yellow top and red boots.',
        ],
      },
      {
        ask: ['你喜欢下雨天吗？', 'Aimes-tu les jours de pluie ?', 'Do you like rainy days?'],
        answer: /喜欢|不|爱/,
        model: ['我不喜欢下雨天。', 'Je n’aime pas les jours de pluie.', 'I don’t like rainy days.'],
      },
    ],
    model: [
      '下雨了。一个孩子打着伞走路，他很高兴。',
      'Il pleut. Un enfant marche sous un parapluie, il est content.',
      'It’s raining. A child is walking with an umbrella, and he’s happy.',
    ],
  },
  {
    id: 'picture:cat',
    caption: /小猫/,
    ask: [
      '小猫在哪儿？桌子上有什么？',
      'Où est le chaton ? Qu’y a-t-il sur la table ?',
      'Where’s the kitten? What’s on the desk?',
    ],
    hint: '小猫在桌子下边。',
    seen: [
      ['猫', /猫/],
      ['桌子', /桌/],
      ['下边', /下[边面]|底下/],
      ['书', /书/],
      ['灯', /灯/],
      ['花', /花|草|植物/],
      ['照片', /照片|相/],
    ],
    more: [
      {
        ask: ['小猫是什么颜色的？', 'De quelle couleur est le chaton ?', 'What colour is the kitten?'],
        answer: /黄|橘|橙/,
        model: ['小猫是黄色的。', 'Le chaton est roux.', 'The kitten is ginger.'],
      },
      {
        ask: ['你喜欢猫还是喜欢狗？', 'Préfères-tu les chats ou les chiens ?', 'Do you like cats or dogs?'],
        answer: /猫|狗|都|不/,
        model: ['我喜欢猫。', 'J’aime les chats.', 'I like cats.'],
      },
    ],
    model: [
      '一只小猫坐在桌子下边。桌子上有一本书和一个灯。',
      'Un chaton est assis sous la table. Sur la table, il y a un livre et une lampe.',
      'A kitten is sitting under the desk. There’s a book and a lamp on the desk.',
    ],
  },
];
