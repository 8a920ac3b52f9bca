import { french } from '@/lib/french';
import { pinyinOf } from '@/syllabus/at-build/pinyin';

/** A unit of the textbook: its title, and its sentences in Chinese, French and English. Each builds on the ones before it. */
type Unit = {
  key: string;
  title: { 'zh-CN': string; fr: string; en: string };
  sentences: [zh: string, fr: string, en: string][];
  draft?: true;
};

const hsk1: Unit[] = [
  {
    key: 'hsk1-bonjour',
    title: { 'zh-CN': '你好', fr: 'Se saluer', en: 'Saying hello' },
    sentences: [
      ['你好！', 'Bonjour !', 'Hello!'],
      ['老师好！', 'Bonjour, professeur !', 'Hello, teacher!'],
      ['你好吗？', 'Comment vas-tu ?', 'How are you?'],
      ['我很好，谢谢。', 'Je vais bien, merci.', 'I’m fine, thank you.'],
      ['你呢？', 'Et toi ?', 'And you?'],
      ['我也很好。', 'Je vais bien aussi.', 'I’m fine too.'],
      ['对不起！', 'Pardon !', 'Sorry!'],
      ['没关系。', 'Ce n’est pas grave.', 'That’s all right.'],
      ['明天见！', 'À demain !', 'See you tomorrow!'],
      ['再见！', 'Au revoir !', 'Goodbye!'],
    ],
  },
  {
    key: 'hsk1-nom',
    title: { 'zh-CN': '我的名字', fr: 'Se présenter', en: 'Introducing yourself' },
    sentences: [
      ['你叫什么名字？', 'Comment t’appelles-tu ?', 'What’s your name?'],
      ['我叫李月。', 'Je m’appelle Li Yue.', 'My name is Li Yue.'],
      ['认识你很高兴。', 'C’est un plaisir de te connaître.', 'Nice to meet you.'],
      ['你是哪国人？', 'De quel pays viens-tu ?', 'What country are you from?'],
      ['我是中国人。', 'Je viens de Chine.', 'I’m Chinese.'],
      ['他是谁？', 'Et lui, qui est-ce ?', 'Who is he?'],
      ['他是我的朋友。', 'C’est mon ami.', 'He’s my friend.'],
      ['他是学生吗？', 'Est-il étudiant ?', 'Is he a student?'],
      [
        '他不是学生，他是老师。',
        'Il n’est pas étudiant, il est professeur.',
        'He isn’t a student, he’s a teacher.',
      ],
    ],
  },
  {
    key: 'hsk1-famille',
    title: { 'zh-CN': '我的家人', fr: 'Parler de sa famille', en: 'Talking about your family' },
    sentences: [
      ['这是我的家人。', 'Voici ma famille.', 'This is my family.'],
      ['我家有四口人。', 'Nous sommes quatre dans la famille.', 'There are four people in my family.'],
      [
        '爸爸、妈妈、弟弟和我。',
        'Papa, maman, mon petit frère et moi.',
        'Dad, Mum, my little brother and me.',
      ],
      ['你有哥哥吗？', 'As-tu un grand frère ?', 'Do you have an older brother?'],
      [
        '我没有哥哥，有一个弟弟。',
        'Je n’ai pas de grand frère, j’ai un petit frère.',
        'I don’t have an older brother, I have a younger one.',
      ],
      ['你弟弟几岁？', 'Quel âge a ton petit frère ?', 'How old is your little brother?'],
      ['他今年八岁。', 'Il a huit ans cette année.', 'He’s eight this year.'],
      ['我妈妈是医生。', 'Ma mère est médecin.', 'My mother is a doctor.'],
      ['她在医院工作。', 'Elle travaille à l’hôpital.', 'She works in a hospital.'],
      ['我爱我的家人。', 'J’aime ma famille.', 'I love my family.'],
    ],
  },
  {
    key: 'hsk1-repas',
    title: { 'zh-CN': '你想吃什么？', fr: 'Manger, boire, acheter', en: 'Eating, drinking, buying' },
    sentences: [
      ['你想吃什么？', 'Qu’as-tu envie de manger ?', 'What would you like to eat?'],
      ['我想吃米饭。', 'J’ai envie de manger du riz.', 'I’d like to eat some rice.'],
      ['这个菜很好吃。', 'Ce plat est très bon.', 'This dish is delicious.'],
      ['你喝茶吗？', 'Bois-tu du thé ?', 'Do you drink tea?'],
      ['我不喝茶，我喝水。', 'Je ne bois pas de thé, je bois de l’eau.', 'I don’t drink tea, I drink water.'],
      ['我想买苹果。', 'Je voudrais acheter des pommes.', 'I’d like to buy some apples.'],
      ['多少钱？', 'C’est combien ?', 'How much is it?'],
      ['五块钱。', 'Cinq yuans.', 'Five yuan.'],
      ['太贵了！', 'C’est trop cher !', 'That’s too expensive!'],
    ],
  },
  {
    key: 'hsk1-heure',
    title: { 'zh-CN': '现在几点？', fr: 'Dire la date et l’heure', en: 'Telling the date and the time' },
    sentences: [
      ['今天几月几号？', 'Quelle est la date d’aujourd’hui ?', 'What’s the date today?'],
      ['今天五月八号。', 'Aujourd’hui, c’est le 8 mai.', 'Today is the 8th of May.'],
      ['明天星期几？', 'Quel jour de la semaine est-ce, demain ?', 'What day of the week is it tomorrow?'],
      ['明天星期五。', 'Demain, c’est vendredi.', 'Tomorrow is Friday.'],
      ['现在几点？', 'Quelle heure est-il ?', 'What time is it?'],
      ['现在九点。', 'Il est neuf heures.', 'It’s nine o’clock.'],
      ['你几点去学校？', 'À quelle heure vas-tu à l’école ?', 'What time do you go to school?'],
      [
        '我上午十点去学校。',
        'Je vais à l’école à dix heures du matin.',
        'I go to school at ten in the morning.',
      ],
      ['你什么时候回家？', 'Quand rentres-tu à la maison ?', 'When do you go home?'],
      ['我下午五点回家。', 'Je rentre à cinq heures de l’après-midi.', 'I go home at five in the afternoon.'],
    ],
  },
  {
    key: 'hsk1-marche',
    title: { 'zh-CN': '买水果', fr: 'Acheter des fruits', en: 'Buying fruit' },
    sentences: [
      ['苹果多少钱？', 'Combien coûtent les pommes ?', 'How much are the apples?'],
      ['我买三个。', 'J’en prends trois.', 'I’ll take three.'],
      ['谢谢，再见！', 'Merci, au revoir !', 'Thank you, goodbye!'],
    ],
    draft: true,
  },
];

/** The rows of the textbook, by table. */
export const rows: [table: string, rows: Record<string, unknown>[]][] = [
  [
    'lesson',
    hsk1.map(({ key, title, draft }, index) => ({
      stable_key: key,
      hsk_level: '1',
      title,
      sort_order: index + 1,
      is_published: !draft,
    })),
  ],
  [
    'lesson_sentence',
    hsk1.flatMap((unit) =>
      unit.sentences.map(([sentence, fr, en], index) => ({
        lesson_key: unit.key,
        sort_order: index + 1,
        sentence,
        pinyin: pinyinOf(sentence, 1),
        meaning: { fr: french(fr), en },
      })),
    ),
  ],
];
