/** Levels, topics, sentences and scenes that the teacher without a cloud offers to a screen. */
import type { LevelId } from './replies';

/**
 * getLevelInfo picks these fields by name, so a new one reaches its callers only when it is added
 * there too.
 */
export type TeacherLevelRecord = { name: string; icon: string; desc: string; style: string };
/**
 * A reply looks a topic up by its id, and an id that matches none falls back to the first topic.
 */
export type TeacherTopicRecord = {
  id: string;
  name: string;
  icon: string;
  /**
   * answerTo doesn't read this field. An empty message is answered with the starter that the
   * caller puts into the context, so passing a topicId alone gives the general empty reply.
   */
  starter: string;
  /**
   * When no rule fits, a dice picks one of these to keep the talk going. The tuple type makes the
   * compiler refuse a topic with two or four prompts.
   */
  prompts: [string, string, string];
};
/**
 * One sentence in three forms: characters, pinyin with tone marks, and English. Nothing checks
 * that they agree, so change them together.
 */
export type FollowReadRecord = { cn: string; py: string; en: string };
/**
 * The keys are words that belong to the scene in q. Some have a single character, such as 买 or 等,
 * so a plain substring search also finds them inside longer words.
 */
export type PictureSceneRecord = { emoji: string; name: string; q: string; keys: string[] };

/**
 * The own keys of this object are also the list of valid levels: isLevel tests against them, so
 * 'b1' can be stored and 'c1' is ignored. The self test reaches b1 at most, which leaves b2 to an
 * explicit setLevel.
 */
export const LEVELS: Record<LevelId, TeacherLevelRecord> = {
  a1: {
    name: '零基础',
    icon: '🌱',
    desc: '刚接触拼音和常用词',
    style: '我用很短的句子，语速放慢，不认识的词都会给你拼音和解释。',
  },
  a2: {
    name: '初级',
    icon: '🌿',
    desc: '能进行简单日常对话',
    style: '我主要用短句，偶尔加上拼音提示，多鼓励你开口。',
  },
  b1: {
    name: '中级',
    icon: '🌳',
    desc: '能描述事情、表达观点',
    style: '我们可以聊更深入的话题，我会及时纠正表达习惯。',
  },
  b2: {
    name: '高级',
    icon: '🌲',
    desc: '接近流利，追求地道',
    style: '我会用更地道的表达，顺便讲讲文化背景和成语。',
  },
};

/** The first one is where a talk begins. */
export const TOPICS: TeacherTopicRecord[] = [
  {
    id: 'self',
    name: '自我介绍',
    icon: '👋',
    starter: '你好！我是岚溪老师。今天就从自我介绍开始吧——你叫什么名字？从哪里来？',
    prompts: ['你叫什么名字？', '你是做什么工作的？', '你的家乡有什么好吃的？'],
  },
  {
    id: 'order',
    name: '点餐吃饭',
    icon: '🍜',
    starter: '你在一家中国饭馆，服务员拿着菜单走过来了：您好，请问您想吃点儿什么？',
    prompts: ['你想吃什么？', '你能吃辣的吗？', '你要喝点儿什么吗？'],
  },
  {
    id: 'ask',
    name: '问路出行',
    icon: '🗺️',
    starter: '你从地铁站出来，找不到银行了。前面正好有一个人，你怎么问他？',
    prompts: ['请问，银行怎么走？', '去那儿要坐几路公交车？', '银行离这儿远吗？'],
  },
  {
    id: 'shop',
    name: '购物砍价',
    icon: '🛍️',
    starter: '你在一家服装店，看上了一件大衣。先问问多少钱，再跟店员砍砍价吧！',
    prompts: ['这件大衣多少钱？', '能便宜一点儿吗？', '还有别的颜色吗？'],
  },
  {
    id: 'weather',
    name: '天气闲聊',
    icon: '⛅',
    starter: '我们聊聊天气吧。你那儿今天天气怎么样？你最喜欢哪个季节？',
    prompts: ['今天天气怎么样？', '你喜欢下雨天吗？', '你们那儿冬天冷不冷？'],
  },
  {
    id: 'hobby',
    name: '爱好运动',
    icon: '⚽',
    starter: '下了班、放了学，你喜欢做什么？你最喜欢的运动是什么？',
    prompts: ['你有空的时候做什么？', '你喜欢足球还是篮球？', '你多长时间运动一次？'],
  },
  {
    id: 'travel',
    name: '旅行计划',
    icon: '✈️',
    starter: '好消息：你可以免费去中国旅行一次！你想去哪个城市？为什么？',
    prompts: ['你想去哪儿？', '你打算玩儿几天？', '你想带什么特产回家？'],
  },
  {
    id: 'work',
    name: '工作商务',
    icon: '💼',
    starter: '说说你的工作吧。你在哪个行业？跟中国人做生意以前，你想先问他们什么？',
    prompts: ['你是做什么工作的？', '你们公司主要做什么？', '和中国人合作要注意什么？'],
  },
];

/**
 * localTeacher hands out this very array, not a copy, so a caller that sorts or changes it does so
 * for everyone.
 */
export const FOLLOWUPS: FollowReadRecord[] = [
  {
    cn: '你好，很高兴认识你。',
    py: 'Nǐ hǎo, hěn gāoxìng rènshi nǐ.',
    en: 'Hello, nice to meet you.',
  },
  {
    cn: '我每天早上七点起床。',
    py: 'Wǒ měi tiān zǎoshang qī diǎn qǐchuáng.',
    en: 'I get up at seven every morning.',
  },
  {
    cn: '今天天气真好，不冷也不热。',
    py: 'Jīntiān tiānqì zhēn hǎo, bù lěng yě bú rè.',
    en: 'The weather’s lovely today, neither cold nor hot.',
  },
  {
    cn: '请问，去火车站怎么走？',
    py: 'Qǐngwèn, qù huǒchēzhàn zěnme zǒu?',
    en: 'Excuse me, how do I get to the railway station?',
  },
  {
    cn: '多少钱？能便宜一点儿吗？',
    py: 'Duōshao qián? Néng piányi yìdiǎnr ma?',
    en: 'How much is it? Could it be a little cheaper?',
  },
  { cn: '我很喜欢吃中国菜。', py: 'Wǒ hěn xǐhuan chī Zhōngguó cài.', en: 'I like Chinese food very much.' },
  { cn: '我现在正在学习中文。', py: 'Wǒ xiànzài zhèngzài xuéxí Zhōngwén.', en: 'I’m learning Chinese now.' },
  {
    cn: '周末我和朋友去看电影。',
    py: 'Zhōumò wǒ hé péngyou qù kàn diànyǐng.',
    en: 'I’m going to see a film with friends at the weekend.',
  },
];

/**
 * A scene has no id. Callers can tell scenes apart by name or position only, so a new order
 * changes what a remembered index points to.
 */
export const SCENES: PictureSceneRecord[] = [
  {
    emoji: '☕',
    name: '咖啡店',
    q: '图里是一家中式咖啡店。你点了一杯拿铁坐在窗边。用中文告诉我：你看到了什么？',
    keys: ['咖啡', '杯子', '窗', '店员', '朋友', '甜点', '味道', '好喝', '安静'],
  },
  {
    emoji: '🚗',
    name: '十字路口',
    q: '图里是一个热闹的十字路口，红灯亮了，车都停了下来。你站在路边等着过马路。你看到了什么？',
    keys: ['路口', '红灯', '绿灯', '汽车', '公交车', '自行车', '马路', '行人', '司机', '等'],
  },
  {
    emoji: '🏮',
    name: '春节集市',
    q: '图里是春节前的集市，到处挂着红灯笼。你想买一点儿年货带给朋友。你看到了什么？会买什么？',
    keys: ['灯笼', '红色', '春节', '年货', '买', '热闹', '糖', '人', '新年快乐'],
  },
  {
    emoji: '🍲',
    name: '火锅店',
    q: '图里是一家火锅店，锅里冒着热气。你和三个朋友坐在桌边，服务员来了。你会对他说什么？',
    keys: ['火锅', '辣', '牛肉', '羊肉', '蔬菜', '豆腐', '饮料', '服务员', '好吃'],
  },
  {
    emoji: '🏔️',
    name: '雪山日出',
    q: '图里是雪山，太阳刚刚出来，天空变成了金色。你很早就起床爬上来了。你看到了什么？心情怎么样？',
    keys: ['雪', '山', '太阳', '天空', '金色', '漂亮', '冷', '早上', '照片'],
  },
  {
    emoji: '📦',
    name: '快递站',
    q: '图里是小区门口的快递站，架子上放满了包裹。你来取快递，可是找不到你的那一个。你会怎么说？',
    keys: ['快递', '包裹', '取', '号码', '手机', '名字', '找', '谢谢'],
  },
];
