/** Little scenes to play with the teacher, one line at a time. */
import type { Line } from '../talk';

/**
 * One line of the other one's, and what may answer it. The pairs in `hear` are tried from the top
 * and the first that fits wins, so a denying or narrower pattern stands before a wider one: 我不要热的
 * holds 热, and gets 好，冷的！ only because the pattern with 不 and 热 comes first. The pairs needn't
 * foresee everything, since a second answer that fits none takes the scene on anyway. A pair may
 * also leave out the reply: 我想喝茶。 is understood, and leads straight to 热的还是冷的？
 */
export type Step = {
  /**
   * Chinese, French and English, in this order. It is sent in the same message as the reply to the
   * step before, right after it: 好，热的！ and then 你想吃点儿什么？ So it has to read well after each reply
   * of that step, and also with none ahead of it, when an answer was missed twice. It is said
   * again, word for word, whenever the learner is helped or asks the price, and so it can't take
   * for granted that it is heard for the first time.
   */
  ask: Line;
  /**
   * An answer that works, shown as it stands in 你可以说：「…」 and also handed over with the question
   * itself. It has to fit a pattern of its own step, or whoever follows the help isn't understood;
   * each hint below does. It has to reach the right pair, too. 有点儿大，有小一点儿的吗？ in the clothes scene
   * holds both 大 and 小, and the smaller size is brought only because the pair with 大 comes before
   * the one with 小. Whoever changes a hint or the order of the pairs should try the two together.
   */
  hint: string;
  /** What answers it, each with what the other one says to that. */
  hear: [RegExp, Line?][];
};
/**
 * A scene is plain data and keeps nothing of how far a learner has come. The talk remembers only
 * the id and the number of the step, and looks both up here again with every message. If either is
 * gone from the list by then, `hear` returns undefined and the scene ends without its closing
 * line. `about` is tested on a whole message, so it needs only the words that name the scene, not
 * a full sentence: 点菜 anywhere in it is enough for the tea house.
 */
export type Scene = {
  /**
   * Has to be unique, as the lookup takes the first scene with this id, and a second one would be
   * opened with its own first question and then continued with the steps of the other. It also
   * goes out in `seen` when the scene opens, which records that the learner has had it. Renaming
   * an id therefore breaks off a scene that is being played under the old one, and loses what was
   * recorded about it.
   */
  id: string;
  /**
   * Counts only when the message names no scene: 练习租房 opens the flat for a beginner, too.
   * Otherwise the choice is among the learner's own level and the one below. Level 2 has seven
   * scenes to choose from, three of level 1 and four of level 2; level 3 has six, those four and
   * the clothes and the hotel. Level 5 still finds the two of level 4. From level 6 on nothing is
   * near, and the last two of the list are taken instead.
   */
  level: number;
  /** What somebody who wants to practise just this would say. */
  about: RegExp;
  /**
   * Said once, between 好！ and the first question, and not repeated with the help, so the parts
   * have to be clear from it at once. Here the teacher still speaks as herself and says tu; inside
   * the scene the French follows the part, with vous at the tea house or the doctor's and tu among
   * classmates and friends. She plays as a woman, which French shows: la serveuse, ton amie, and
   * later Enchantée and Désolée. A new scene has to agree with that.
   */
  setting: Line;
  /**
   * In the order of play, and never empty, because `begin` reads the first one without a check.
   * There are no branches: whichever pair fits, the next step is the one after, so it has to suit
   * every reply before it. In the fruit shop 还要什么吗？ follows both for those who have bargained and
   * for those who have paid at once. The length is also what `clear` is measured by: with four
   * steps all four must be understood at the first try for 你说的我都听懂了！ A step put in between shifts
   * the place of whoever is in the middle of the scene.
   */
  steps: Step[];
};

/**
 * Answers a number, in the fruit shop for 您要几个？ and in the hotel for 您要住几天？ The patterns there
 * take nearly any number, so the reply mustn't name one: 我要五个。 and 我要八个。 both get it. Several
 * steps hold the very same array, here and with the two below, so it mustn't be changed in place
 * for one of them.
 */
const good: Line = ['好的。', 'Très bien.', 'All right.'];
/**
 * The landlady's reply to somebody without a pet. Its pattern, 没 or 不, has to stay ahead of the
 * one with 有 and 养, because 没有 holds 有: 没有，我一个人住。 would otherwise be told that an animal is fine
 * as long as it is quiet at night.
 */
const sure: Line = ['没问题。', 'Pas de problème.', 'No problem.'];
/**
 * For answers whose content the patterns don't grasp: since when one has been ill, who one is, why
 * one wants the job. It says no more than that the answer was followed, and so it fits 从昨天晚上开始的。
 * as well as 因为我想用中文工作。 The patterns in front of it are wide, too; for the introduction 我 alone is
 * enough, whatever comes after it.
 */
const told: Line = ['明白了。', 'Je comprends.', 'I see.'];
/**
 * Two characters side by side, each of them Chinese or a digit, anywhere in the answer. 包子 and 12
 * fit; 好 alone, a word in Latin letters, or two characters with a comma between them don't. It has
 * to be the last pair of a step, since it leaves next to nothing for those below: put first at
 * 你想吃点儿什么？, it would take 不要 for an order and answer 请等一下. The `u` is needed for \p{Script=Han}.
 * There is no `g`, here or in the patterns below, because `test` would then remember its place
 * from one message to the next.
 */
const anything = /[\p{Script=Han}\d]{2}/u;

/**
 * The order matters at the end, where the last two scenes serve learners beyond all the levels, so
 * the hardest belong there. The `about` patterns may overlap: 买东西 fits both the fruit and the
 * clothes, and `fresh` is given the two to choose from. They also work while a scene is played. At
 * the doctor's first question 我想买东西 fits no answer, but does fit another scene, and so a new one
 * begins. In the tea house 我要买东西 stays in the scene, as 要 already answers the first question
 * there.
 */
export const scenes: Scene[] = [
  {
    id: 'scene:tea',
    level: 1,
    about: /茶馆|点餐|点菜|咖啡|饭馆|饭店|餐厅/,
    setting: [
      '你在茶馆，我是服务员。',
      'Tu es dans un salon de thé, je suis la serveuse.',
      'You’re in a tea house, and I’m the waitress.',
    ],
    steps: [
      {
        ask: [
          '你好！你想喝什么？',
          'Bonjour ! Que voulez-vous boire ?',
          'Hello! What would you like to drink?',
        ],
        hint: '我想喝茶。',
        hear: [
          [/茶|咖啡|水|奶|酒|果汁/, undefined],
          [/喝|要/, undefined],
        ],
      },
      {
        ask: ['热的还是冷的？', 'Chaud ou froid ?', 'Hot or cold?'],
        hint: '我想喝热的。',
        hear: [
          [/不(?:要|想喝)?热|冷|冰/, ['好，冷的！', 'Très bien, froid !', 'Right, cold!']],
          [/热/, ['好，热的！', 'Très bien, chaud !', 'Right, hot!']],
        ],
      },
      {
        ask: ['你想吃点儿什么？', 'Voulez-vous manger quelque chose ?', 'Would you like something to eat?'],
        hint: '我要两个包子。',
        hear: [
          [/不|没/, ['好，只喝不吃。', 'D’accord, juste à boire.', 'All right, just the drink.']],
          [anything, ['好，请等一下。', 'Très bien, un instant.', 'All right, just a moment.']],
        ],
      },
      {
        ask: ['二十块钱。', 'Cela fait vingt yuans.', 'That’s twenty yuan.'],
        hint: '给你二十块，谢谢！',
        hear: [
          [
            /贵/,
            [
              '不贵，我们的茶很好喝！',
              'Mais non, notre thé est délicieux !',
              'It’s not dear, our tea is very good!',
            ],
          ],
          [/给|谢|好|钱|块|再见/, ['谢谢，再见！', 'Merci, au revoir !', 'Thank you, goodbye!']],
        ],
      },
    ],
  },
  {
    id: 'scene:classmate',
    level: 1,
    about: /认识|介绍|同学/,
    setting: [
      '你在学校，我是新同学李月。',
      'Tu es à l’école, je suis Li Yue, une nouvelle.',
      'You’re at school, and I’m Li Yue, a new classmate.',
    ],
    steps: [
      {
        ask: [
          '你好！我叫李月。你叫什么名字？',
          'Bonjour ! Je m’appelle Li Yue. Et toi ?',
          'Hello! My name’s Li Yue. What’s yours?',
        ],
        hint: '你好！我叫马克。',
        hear: [[/叫|我是|名字|^[\p{L}]{1,10}$/u, ['认识你很高兴！', 'Enchantée !', 'Nice to meet you!']]],
      },
      {
        ask: ['你是哪国人？', 'De quel pays es-tu ?', 'What country are you from?'],
        hint: '我是法国人。',
        hear: [
          [
            /人|国|来/,
            [
              '我是中国人，我家在北京。',
              'Moi, je suis chinoise, ma famille est à Pékin.',
              'I’m Chinese, my home’s in Beijing.',
            ],
          ],
        ],
      },
      {
        ask: ['我们现在有课吗？', 'Avons-nous cours maintenant ?', 'Do we have a class now?'],
        hint: '有，我们有汉语课。',
        hear: [
          [/没/, ['太好了！', 'Super !', 'Great!']],
          [/有|是|课|点/, ['好，我们去上课吧。', 'Bien, allons-y.', 'All right, let’s go.']],
        ],
      },
      {
        ask: ['中午我们去吃饭，好吗？', 'On déjeune ensemble à midi ?', 'Shall we have lunch together?'],
        hint: '好，我们去吃饺子吧！',
        hear: [
          [
            /不|没|对不起/,
            ['没关系，明天吧。', 'Ce n’est pas grave, demain alors.', 'Never mind, tomorrow then.'],
          ],
          [/好|行|可以|去|吃/, ['太好了，中午见！', 'Super, à midi !', 'Great, see you at noon!']],
        ],
      },
    ],
  },
  {
    id: 'scene:fruit',
    level: 1,
    about: /水果|买东西|砍价|购物|超市/,
    setting: [
      '你在水果店，我卖水果。',
      'Tu es chez un marchand de fruits, c’est moi qui vends.',
      'You’re in a fruit shop, and I’m selling.',
    ],
    steps: [
      {
        ask: ['您好！您想买什么？', 'Bonjour ! Que désirez-vous ?', 'Hello! What would you like?'],
        hint: '我想买苹果。',
        hear: [
          [
            /苹果|水果|香蕉|西瓜|橙子|葡萄|梨|草莓/,
            ['今天的很好吃！', 'Ils sont très bons aujourd’hui !', 'They’re very good today!'],
          ],
          [
            /买|要|看/,
            [
              '对不起，我只有水果。苹果怎么样？',
              'Désolée, je n’ai que des fruits. Des pommes ?',
              'Sorry, I only have fruit. How about apples?',
            ],
          ],
        ],
      },
      {
        ask: ['您要几个？', 'Combien en voulez-vous ?', 'How many would you like?'],
        hint: '我要五个。',
        hear: [[/[一二两三四五六七八九十半\d]/, good]],
      },
      {
        ask: ['三十块钱。', 'Trente yuans.', 'Thirty yuan.'],
        hint: '太贵了！二十五块，可以吗？',
        hear: [
          [
            /贵|便宜|少|可以吗|行吗|好吗/,
            ['好吧，二十五块！', 'Bon, vingt-cinq yuans !', 'All right, twenty-five yuan!'],
          ],
          [/给|好|谢|钱|块/, ['谢谢您！', 'Merci !', 'Thank you!']],
        ],
      },
      {
        ask: ['还要什么吗？', 'Autre chose ?', 'Anything else?'],
        hint: '不要了，谢谢！',
        hear: [
          [/不|没|好|谢/, ['好，再见！', 'Bien, au revoir !', 'All right, goodbye!']],
          [
            anything,
            [
              '对不起，那个今天没有。再见！',
              'Désolée, il n’y en a pas aujourd’hui. Au revoir !',
              'Sorry, there’s none today. Goodbye!',
            ],
          ],
        ],
      },
    ],
  },
  {
    id: 'scene:taxi',
    level: 2,
    about: /打车|出租车|坐车/,
    setting: [
      '你在北京坐出租车，我开车。',
      'Tu prends un taxi à Pékin, je conduis.',
      'You’re taking a taxi in Beijing, and I’m driving.',
    ],
    steps: [
      {
        ask: ['您好！您去哪儿？', 'Bonjour ! Où allez-vous ?', 'Hello! Where to?'],
        hint: '我去火车站。',
        hear: [
          [
            /去|到|站|机场|酒店|饭店|大学|医院|路/,
            ['好，那儿不远。', 'Bien, ce n’est pas loin.', 'Right, it’s not far.'],
          ],
        ],
      },
      {
        ask: [
          '您是第一次来北京吗？',
          'C’est votre première fois à Pékin ?',
          'Is this your first time in Beijing?',
        ],
        hint: '是，我第一次来。',
        hear: [
          [
            /不是|不|第[二三四]|来过/,
            ['那您认识路！', 'Alors vous connaissez le chemin !', 'Then you know the way!'],
          ],
          [
            /是|对|第一/,
            [
              '北京很大，慢慢看吧。',
              'Pékin est grand, prenez votre temps.',
              'Beijing is big, take your time.',
            ],
          ],
        ],
      },
      {
        ask: ['您在哪儿学的中文？', 'Où avez-vous appris le chinois ?', 'Where did you learn Chinese?'],
        hint: '我在网上学的。',
        hear: [[anything, ['哦，是这样啊。', 'Ah, d’accord.', 'Oh, I see.']]],
      },
      {
        ask: ['到了！三十五块。', 'Nous y sommes ! Trente-cinq yuans.', 'Here we are! Thirty-five yuan.'],
        hint: '给您钱，谢谢！',
        hear: [
          [
            /贵/,
            [
              '路上车多，对不起。再见！',
              'Il y avait du monde sur la route, désolée. Au revoir !',
              'There was a lot of traffic, sorry. Goodbye!',
            ],
          ],
          [/给|谢|好|钱|块|手机|再见/, ['谢谢，再见！', 'Merci, au revoir !', 'Thank you, goodbye!']],
        ],
      },
    ],
  },
  {
    id: 'scene:way',
    level: 2,
    about: /问路|路怎么走|地铁/,
    setting: [
      '你在路上，想去地铁站。我家就在旁边。',
      'Tu es dans la rue et tu cherches le métro. J’habite à côté.',
      'You’re in the street, looking for the metro. I live nearby.',
    ],
    steps: [
      {
        ask: ['你好，有什么事吗？', 'Bonjour, je peux vous aider ?', 'Hello, can I help you?'],
        hint: '请问，地铁站怎么走？',
        hear: [
          [
            /怎么走|怎么去|在哪|哪[里儿]|站/,
            [
              '往前走，到了路口往右。',
              'Tout droit, puis à droite au carrefour.',
              'Straight on, then right at the crossing.',
            ],
          ],
        ],
      },
      {
        ask: ['你走路去还是坐车去？', 'Vous y allez à pied ou en bus ?', 'Are you walking or taking a bus?'],
        hint: '我走路去，远吗？',
        hear: [
          [
            /车/,
            [
              '坐三路公交车，两站就到。',
              'Prenez le bus 3, c’est à deux arrêts.',
              'Take bus number 3, it’s two stops.',
            ],
          ],
          [
            /走|远/,
            [
              '不远，走路十分钟。',
              'Ce n’est pas loin, dix minutes à pied.',
              'It’s not far, ten minutes on foot.',
            ],
          ],
        ],
      },
      {
        ask: ['记住了吗？先往哪儿走？', 'Vous avez retenu ? D’abord par où ?', 'Got it? Which way first?'],
        hint: '先往前走，再往右。',
        hear: [
          [/前.*右/, ['对！', 'C’est ça !', 'That’s right!']],
          [
            /前|右|左|不/,
            [
              '先往前走，到了路口再往右。',
              'D’abord tout droit, puis à droite au carrefour.',
              'First straight on, then right at the crossing.',
            ],
          ],
        ],
      },
      {
        ask: ['好，路上小心！', 'Bon, faites attention en route !', 'All right, take care!'],
        hint: '谢谢您，再见！',
        hear: [[/谢|再见|好/, ['不客气！', 'De rien !', 'You’re welcome!']]],
      },
    ],
  },
  {
    id: 'scene:doctor',
    level: 2,
    about: /看病|医生|医院/,
    setting: ['你生病了，我是医生。', 'Tu es malade, je suis le médecin.', 'You’re ill, and I’m the doctor.'],
    steps: [
      {
        ask: ['请坐。你哪儿不舒服？', 'Asseyez-vous. Où avez-vous mal ?', 'Have a seat. What’s the matter?'],
        hint: '我头疼。',
        hear: [
          [/疼|不舒服|病|累|发烧|感冒|咳/, ['哦，我看看。', 'Ah, je vais voir.', 'Oh, let me have a look.']],
        ],
      },
      {
        ask: ['从什么时候开始的？', 'Depuis quand ?', 'Since when?'],
        hint: '从昨天晚上开始的。',
        hear: [[/天|晚|早|上|星期|小时|月|点/, told]],
      },
      {
        ask: ['你吃药了吗？', 'Avez-vous pris un médicament ?', 'Have you taken any medicine?'],
        hint: '没有，我没吃药。',
        hear: [
          [/没/, ['好，我给你一点儿药。', 'Bien, je vous en donne un.', 'All right, I’ll give you some.']],
          [
            /吃|有/,
            ['好，再吃三天。', 'Bien, continuez trois jours.', 'All right, take it for three more days.'],
          ],
        ],
      },
      {
        ask: [
          '多喝水，多休息，好吗？',
          'Buvez beaucoup et reposez-vous, d’accord ?',
          'Drink plenty of water and rest, all right?',
        ],
        hint: '好的，谢谢医生！',
        hear: [
          [/不|可是/, ['身体最重要！', 'La santé d’abord !', 'Your health comes first!']],
          [
            /好|谢|知道/,
            ['不客气，快点儿好！', 'De rien, bon rétablissement !', 'You’re welcome, get well soon!'],
          ],
        ],
      },
    ],
  },
  {
    id: 'scene:cinema',
    level: 2,
    about: /打电话|电影|约/,
    setting: [
      '我是你的朋友，我给你打电话。',
      'Je suis ton amie et je t’appelle.',
      'I’m your friend, and I’m calling you.',
    ],
    steps: [
      {
        ask: [
          '喂，你好！你在做什么呢？',
          'Allô, salut ! Qu’est-ce que tu fais ?',
          'Hello, it’s me! What are you doing?',
        ],
        hint: '我在看书呢。',
        hear: [
          [
            /在|看|做|吃|学|休息|没/,
            ['哦，那我说快一点儿。', 'Ah, alors je fais vite.', 'Oh, I’ll be quick then.'],
          ],
        ],
      },
      {
        ask: [
          '星期六你有时间吗？我们去看电影吧！',
          'Es-tu libre samedi ? Allons au cinéma !',
          'Are you free on Saturday? Let’s go and see a film!',
        ],
        hint: '有时间，我们几点去？',
        hear: [
          [
            /没有?时间|不|忙/,
            [
              '那星期天呢？星期天一定可以！',
              'Et dimanche ? Dimanche, ça ira !',
              'How about Sunday? Sunday will be fine!',
            ],
          ],
          [/有|好|可以|去|行|几点/, ['太好了！', 'Super !', 'Great!']],
        ],
      },
      {
        ask: [
          '两点有一个，七点有一个。你想看几点的？',
          'Il y a une séance à deux heures et une à sept heures. Laquelle veux-tu ?',
          'There’s one at two and one at seven. Which would you like?',
        ],
        hint: '我想看七点的。',
        hear: [
          [
            /两点|二点|2|下午/,
            [
              '好，两点的，看完去吃饭。',
              'D’accord, celle de deux heures, et on mange après.',
              'All right, the two o’clock one, and then we’ll eat.',
            ],
          ],
          [
            /七|7|晚上/,
            ['好，七点的。', 'D’accord, celle de sept heures.', 'All right, the seven o’clock one.'],
          ],
        ],
      },
      {
        ask: ['我们在哪儿见？', 'Où se retrouve-t-on ?', 'Where shall we meet?'],
        hint: '在电影院门口见。',
        hear: [
          [
            /在|门口|家|站|电影院|学校/,
            ['好，到时候见！', 'D’accord, à samedi !', 'All right, see you there!'],
          ],
        ],
      },
    ],
  },
  {
    id: 'scene:clothes',
    level: 3,
    about: /衣服|购物|砍价|买东西|商场/,
    setting: [
      '你在商场买衣服，我是店员。',
      'Tu achètes des vêtements, je suis la vendeuse.',
      'You’re buying clothes, and I’m the shop assistant.',
    ],
    steps: [
      {
        ask: ['您好！您想看看什么？', 'Bonjour ! Que cherchez-vous ?', 'Hello! What are you looking for?'],
        hint: '我想买一件衬衫。',
        hear: [
          [
            /衣|衬衫|裤|裙|鞋|帽|买|看/,
            ['这边请，都是新的。', 'Par ici, tout est nouveau.', 'This way, it’s all new.'],
          ],
        ],
      },
      {
        ask: ['您喜欢什么颜色？', 'Quelle couleur aimez-vous ?', 'What colour do you like?'],
        hint: '我喜欢蓝色的。',
        hear: [
          [
            /色|白|黑|红|蓝|绿|黄|灰/,
            ['有！您穿上试试。', 'Nous l’avons ! Essayez-le.', 'We have it! Try it on.'],
          ],
          [/都|随便/, ['那试试蓝色的吧。', 'Alors essayez le bleu.', 'Then try the blue one.']],
        ],
      },
      {
        ask: ['怎么样？大小合适吗？', 'Alors ? C’est la bonne taille ?', 'Well? Does it fit?'],
        hint: '有点儿大，有小一点儿的吗？',
        hear: [
          [
            /大|长|肥/,
            [
              '好，我给您拿小一点儿的。',
              'Bien, je vous apporte plus petit.',
              'All right, I’ll get you a smaller one.',
            ],
          ],
          [
            /小|短|紧/,
            [
              '好，我给您拿大一点儿的。',
              'Bien, je vous apporte plus grand.',
              'All right, I’ll get you a bigger one.',
            ],
          ],
          [/合适|好|可以|行|喜欢/, ['那就好。', 'Parfait.', 'That’s good.']],
        ],
      },
      {
        ask: ['这件三百块。', 'Celui-ci coûte trois cents yuans.', 'This one is three hundred yuan.'],
        hint: '太贵了，能便宜一点儿吗？',
        hear: [
          [
            /贵|便宜|打折|少/,
            [
              '好吧，两百六。再少就不行了！',
              'Bon, deux cent soixante. Je ne peux pas faire moins !',
              'All right, two hundred and sixty. That’s my last price!',
            ],
          ],
          [
            /不(?:要|买)/,
            ['没关系，欢迎再来。', 'Ce n’est pas grave, revenez nous voir.', 'Never mind, do come again.'],
          ],
          [
            /好|买|要|给|可以/,
            ['谢谢，欢迎再来！', 'Merci, revenez nous voir !', 'Thank you, do come again!'],
          ],
        ],
      },
    ],
  },
  {
    id: 'scene:hotel',
    level: 3,
    about: /酒店|宾馆|旅行|旅游/,
    setting: [
      '你到了宾馆，我在那儿工作。',
      'Tu arrives à l’hôtel, j’y travaille.',
      'You’ve arrived at a hotel, and I work there.',
    ],
    steps: [
      {
        ask: [
          '您好，欢迎！您要住几天？',
          'Bonjour et bienvenue ! Combien de jours restez-vous ?',
          'Hello and welcome! How many days are you staying?',
        ],
        hint: '我要住三天。',
        hear: [[/[一二两三四五六七八九十\d]|星期|周/, good]],
      },
      {
        ask: [
          '您需要一个人的房间还是两个人的？',
          'Une chambre pour une ou deux personnes ?',
          'A room for one or for two?',
        ],
        hint: '我一个人住。',
        hear: [
          [
            /[一二两1-4]|单|双|人/,
            [
              '有，在五层，很安静。',
              'Oui, au quatrième étage, très calme.',
              'Yes, on the fourth floor, very quiet.',
            ],
          ],
        ],
      },
      {
        ask: ['请给我看一下您的护照。', 'Puis-je voir votre passeport ?', 'May I see your passport?'],
        hint: '好的，给您。',
        hear: [
          [
            /没|忘|丢/,
            [
              '没有护照不能住，请您再找找。',
              'Sans passeport, c’est impossible. Cherchez encore.',
              'I can’t check you in without it. Please have another look.',
            ],
          ],
          [
            /好|给|这|护照|等/,
            [
              '谢谢，这是您的房卡。',
              'Merci, voici la carte de votre chambre.',
              'Thank you, here’s your room card.',
            ],
          ],
        ],
      },
      {
        ask: ['您还有什么问题吗？', 'Avez-vous d’autres questions ?', 'Do you have any other questions?'],
        hint: '请问，早饭几点开始？',
        hear: [
          [
            /早[饭餐]|几点|吃/,
            [
              '早饭七点开始，在二层。',
              'Le petit déjeuner est à sept heures, au premier étage.',
              'Breakfast starts at seven, on the first floor.',
            ],
          ],
          [
            /网|密码|wifi/i,
            [
              '房间里可以上网，密码在桌子上。',
              'Il y a Internet dans la chambre, le mot de passe est sur la table.',
              'There’s internet in your room, the password is on the table.',
            ],
          ],
          [/没|不/, ['好，祝您住得开心！', 'Bien, bon séjour !', 'All right, enjoy your stay!']],
          [
            /[？?吗]|哪/,
            [
              '我帮您问一下，请等一会儿。',
              'Je me renseigne, un instant.',
              'I’ll find out for you, just a moment.',
            ],
          ],
        ],
      },
    ],
  },
  {
    id: 'scene:interview',
    level: 4,
    about: /面试|工作/,
    setting: [
      '你来我们公司面试，我是经理。',
      'Tu viens passer un entretien, je suis la directrice.',
      'You’ve come for a job interview, and I’m the manager.',
    ],
    steps: [
      {
        ask: ['请先介绍一下自己。', 'Présentez-vous d’abord.', 'Please introduce yourself first.'],
        hint: '我叫马克，大学学的是经济。',
        hear: [[/我/, told]],
      },
      {
        ask: ['你以前做过什么工作？', 'Quels emplois avez-vous déjà eus ?', 'What jobs have you had?'],
        hint: '我在银行工作过两年。',
        hear: [
          [
            /没/,
            ['没有经验也可以学。', 'On peut apprendre sans expérience.', 'You can learn without experience.'],
          ],
          [
            anything,
            ['嗯，这些经验有用。', 'Oui, cette expérience est utile.', 'Yes, that experience is useful.'],
          ],
        ],
      },
      {
        ask: [
          '你为什么想来我们公司？',
          'Pourquoi voulez-vous travailler chez nous ?',
          'Why do you want to work for us?',
        ],
        hint: '因为我想用中文工作。',
        hear: [[/因为|想|希望|喜欢|可以|觉得/, told]],
      },
      {
        ask: [
          '你有什么问题要问我吗？',
          'Avez-vous des questions à me poser ?',
          'Do you have any questions for me?',
        ],
        hint: '请问，每天几点上班？',
        hear: [
          [
            /几点|时间|加班/,
            [
              '九点到六点，很少加班。',
              'De neuf heures à dix-huit heures, rarement plus.',
              'Nine to six, seldom longer.',
            ],
          ],
          [
            /工资|钱|多少/,
            [
              '工资我们下次谈。',
              'Nous parlerons du salaire la prochaine fois.',
              'We’ll talk about pay next time.',
            ],
          ],
          [
            /没/,
            [
              '好，下周给你打电话。',
              'Bien, je vous appelle la semaine prochaine.',
              'All right, I’ll call you next week.',
            ],
          ],
          [
            /[？?吗]|什么|怎么/,
            [
              '这个我问一下，再告诉你。',
              'Je me renseigne et je vous le dirai.',
              'I’ll find out and let you know.',
            ],
          ],
        ],
      },
    ],
  },
  {
    id: 'scene:flat',
    level: 4,
    about: /租房|房子/,
    setting: [
      '你想租房，我是房东。',
      'Tu cherches un logement, je suis la propriétaire.',
      'You want to rent a flat, and I’m the landlady.',
    ],
    steps: [
      {
        ask: [
          '你好！你想租多大的房子？',
          'Bonjour ! Quelle surface cherchez-vous ?',
          'Hello! How big a flat are you looking for?',
        ],
        hint: '我想租一个有两个房间的。',
        hear: [
          [
            /大|小|[一二两三\d]|房间|厅/,
            ['正好，这套很合适。', 'Tant mieux, celui-ci convient.', 'This one’s just right, then.'],
          ],
        ],
      },
      {
        ask: [
          '离地铁站五分钟，一个月四千。怎么样？',
          'Le métro est à cinq minutes, le loyer est de quatre mille par mois. Cela vous va ?',
          'Five minutes from the metro, four thousand a month. How’s that?',
        ],
        hint: '有点儿贵，能不能便宜一些？',
        hear: [
          [
            /贵|便宜|少/,
            [
              '你住一年的话，三千八。',
              'Pour un an, trois mille huit cents.',
              'If you stay a year, three thousand eight hundred.',
            ],
          ],
          [/好|可以|行|不错|满意/, ['那太好了。', 'Parfait.', 'That’s great.']],
        ],
      },
      {
        ask: ['你养宠物吗？', 'Avez-vous un animal ?', 'Do you have any pets?'],
        hint: '没有，我一个人住。',
        hear: [
          [/没|不/, sure],
          [
            /有|养|猫|狗/,
            [
              '可以养，晚上别让它叫。',
              'Un animal, c’est possible, s’il ne fait pas de bruit la nuit.',
              'That’s fine, as long as it’s quiet at night.',
            ],
          ],
        ],
      },
      {
        ask: ['你打算什么时候搬进来？', 'Quand pensez-vous emménager ?', 'When are you planning to move in?'],
        hint: '下个月一号。',
        hear: [
          [
            /月|号|天|周|星期|马上|现在/,
            [
              '好，到时候我把钥匙给你。',
              'Bien, je vous donnerai la clé ce jour-là.',
              'All right, I’ll give you the key then.',
            ],
          ],
        ],
      },
    ],
  },
];
