/** Words that are read in several ways, and what around them decides. */
import type { Piece } from './cut';

export type Around = { earlier?: Piece; before?: Piece; after?: Piece };
/** Tried on the sentence with `_` in the place of the word, or on its neighbours. */
type Test = RegExp | ((around: Around) => boolean);

export const counting = /^(这|那|哪|每|几|各|多|两|半|第|[一二三四五六七八九十百千万]+)$/;
export const acts = (piece?: Piece) => /动|形/.test(piece?.word?.classes ?? '');
const isNoun = ({ word }: Piece) => /名/.test(word?.classes ?? '') && !/动|形|副/.test(word!.classes);
const counted = ({ before }: Around) => counting.test(before?.text ?? '');

/** The usual reading, then others with what asks for them. Where nothing is usual, the writer has to say it. */
export const readings: Record<string, [usual: string, ...others: [string, Test][]]> = {
  还: [
    'hái',
    ['huán', /_($|[。？！，]|给|了|钱|清|[我你他她您])/],
    ['huán', ({ after }) => !!after && isNoun(after)],
  ],
  得: [
    'de',
    ['dé', /._(了|到|过|第|病|奖|分|感冒)/],
    ['de', /…_[很真太更]/],
    ['děi', ({ before }) => !acts(before) || /^(还|就|也|都|又|总|可|必|非)$/.test(before!.text)],
  ],
  长: ['cháng', ['zhǎng', /_(得|大|高|出|成|在|满|着|胖|了很多)/]],
  着: ['zhe', ['zháo', /([睡猜够见]|[找买点]不?|[不得])_(?!急)/]],
  地: ['de', ['dì', /^_|_([上下里面，。]|$)/]],
  了: ['le', ['liǎo', ({ earlier, before }) => /^[不得]$/.test(before?.text ?? '') && acts(earlier)]],
  只: [
    'zhǐ',
    ['zhī', counted],
    // 像只小猫, but 不是只学汉语
    [
      'zhī',
      ({ before, after }) =>
        /[有像是了万整]$/.test(before?.text ?? '') && !!after && (after.text === '小' || isNoun(after)),
    ],
  ],
  种: ['zhòng', ['zhòng', /多_树($|。)/], ['zhǒng', counted], ['zhǒng', /同一_/]],
  空: ['kōng', ['kòng', /([有没抽]|没有)_(?![床房瓶])/]],
  数: ['shù', ['shǔ', /_(一|数|清|到|了|过|不)|数[一了]_/]],
  重: ['zhòng', ['chóng', /_(说|写|做|新|来|看|听|读|考|学|建|选|试)/]],
  过: ['guò', ['guò', /喜欢_/], ['guo', ({ before }) => acts(before)]],
  为: [
    'wèi',
    ['wèi', /正_/],
    ['wéi', /以.*_/],
    [
      'wéi',
      ({ before, after }) =>
        acts(before) && before?.text !== '在' && !/^[我你您他她]/.test(after?.text ?? ''),
    ],
  ],
  假: ['jiǎ', ['jià', /(放|请|休|度)[^，。]{0,4}_(?!话)|[病事产婚亲]_/]],
  干: ['gàn', ['gān', /([很太不真没洗擦吹晒拧]|没有|又.又)_/]],
  // 一行字, but 那行吗？
  行: [
    'xíng',
    ['háng', (around) => counted(around) && !/^(?:吗|吧|了|不|啊)/.test(around.after?.text ?? '')],
  ],
  倒: [
    '',
    ['dào', /垃圾.*_/],
    ['dǎo', /[摔跌推打撞吹晕病滑绊累拉压]_|_(了?[，。！？]|下|在[地床沙])/],
    ['dào', /_(了?[一两半三]?杯?[茶水酒汤油垃车咖牛果]|[是也不没想挺很给满进出掉])/],
  ],
  调: ['tiáo', ['diào', /_[来去走]|[声跑]_|跑[了着]_/]],
  背: ['bèi', ['bēi', /_(着|了?[一个]*书?包|起|孩)/]],
  量: ['liàng', ['liáng', /_(一下|一?量|体温|血压|身高|了|着)|量一_/]],
  转: ['zhuǎn', ['zhuàn', /_了?.?圈|_来_?|转[来去]_|[围绕]着.*_/]],
  当: ['dāng', ['dàng', /把.*_|就_没/]],
  担: ['dān', ['dàn', /[一两几]_/]],
  划: ['huà', ['huá', /_(船|伤|破|了)/]],
  结: ['jié', ['jiē', /_(出|满|了.*果)/]],
  处: ['chù', ['chǔ', /_[得在于]/]],
  扇: ['shàn', ['shān', /_(扇子|风|了)/]],
  // What happens: 一场雨, not 一场比赛.
  场: ['chǎng', ['cháng', /_(?!.?[赛演球戏]|电影).{0,5}[雨雪火病风灾难疫战梦]/]],
  炸: ['zhà', ['zhá', /_(鸡|鱼|薯|酱|东西|好)|油_/]],
  系: ['xì', ['jì', /_(上|好|着|紧|领带|鞋带|安全带|围巾)/]],
  中: ['zhōng', ['zhòng', /[看打猜选考]_|_(奖|了|计)/]],
  卡: ['kǎ', ['qiǎ', /_[住在]/]],
  看: ['kàn', ['kān', /[帮替].*_(着|一下|一会儿)?(孩子|行李|家|门|东西)/]],
  待: ['dāi', ['dài', /等_|_人/]],
  挨: ['āi', ['ái', /_(了|过)?(打|骂|饿|批评)/]],
  吐: ['tù', ['tǔ', /_(痰|舌头|口水|核|字|出)/]],
  拧: ['níng', ['nǐng', /_[开紧上下]/]],
  缝: ['féng', ['fèng', /[门窗墙]_|_里/]],
  觉: ['jiào'],
  // Many, but in 好多了 much better.
  好多: ['hǎoduō', ['hǎo duō', /_了/]],
  // The list gives their full tones; in a sentence they are light.
  个: ['ge'],
  谁: ['shéi'],
};
