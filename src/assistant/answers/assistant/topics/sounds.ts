/** How Chinese sounds: in the mouth, to the ear, and in the mouths of others. */
import type { Topics } from '.';

/**
 * Each entry pairs a page key with one answer in fr, en and zh, and the three are written for
 * their own readers, so they can't be translated line by line. French builds ü from the u of
 * “lune”, while English starts from “ee”. In namesAloud, Zhang is “djang” in French and “jahng” in
 * English, and the Chinese text lists the initials foreigners misread instead. The zh texts leave
 * out tone-marked pinyin, which their readers don't need. Keep the plain quotes around typeTones:
 * its texts contain a backtick, which would end a template literal early. Apostrophes inside the
 * French and English texts are typographic, so they need no escaping.
 */
export const sounds: Topics = {
  soundU: {
    page: 'lessons',
    fr: 'C’est le « u » français de « lune » : dites « i », gardez la langue où elle est, et arrondissez les lèvres comme pour siffler. Ainsi 女 (nǚ, femme), 绿 (lǜ, vert) et 去 (qù, aller), où le u se lit aussi ü. Avec « ou », 女 devient 努 : comparez les deux à voix haute.',
    en: 'Say “ee”, keep your tongue where it is, and round your lips as if to whistle: that’s ü. So 女 (nǚ, woman), 绿 (lǜ, green) and 去 (qù, to go), where the u is read ü, too. Hold the “ee” for a second before you close your lips, and your tongue stays in place.',
    zh: '先发“衣”，舌头不动，嘴唇变圆，就是 ü：女、绿。“去”的 u 也读 ü。',
  },
  soundSh: {
    page: 'aiTeacher',
    fr: 'Relevez la pointe de la langue vers le palais, juste derrière la bosse des gencives, et laissez passer l’air : c’est sh. Bloquez d’abord l’air, puis relâchez : c’est zh (sans souffle) ou ch (avec souffle). Dans shi, le i ne se dit pas « i » : on prolonge le son. Gardez le ton : 是 (shì) tombe ; avec le 3e ton, 屎 (shǐ) veut dire « crotte », d’où les sourires.',
    en: 'Curl the tip of your tongue up, just behind the ridge of your gums, and let the air through: sh. Starting from a stop, it’s zh (no puff of air) or ch (with a puff). The i in shi isn’t “ee”: just go on with the sound. Mind the tone: 是 (shì) falls; with the third tone, 屎 (shǐ) means “poo”, hence the smiles.',
    zh: '舌尖往上，靠近上牙后面的硬腭，让气出来就是 sh；先堵住再放开是 zh，气多的是 ch。shi 里的 i 不读“衣”。声调也要对：“是”是四声。',
  },
  soundR: {
    page: 'lessons',
    fr: 'Partez de sh, la langue relevée, et faites vibrer la voix : c’est le r de 人 (rén, personne), 热 (rè, chaud) et 日 (rì, jour). Il se situe entre le « j » de « je » et un r anglais, jamais dans la gorge. Alternez shì et rì : seule la voix change.',
    en: 'Start from sh, with the tongue curled up, and add your voice: that’s the r of 人 (rén, person), 热 (rè, hot) and 日 (rì, day). It lies between an English r and the “s” in pleasure, and the lips stay flat. Switch between shì and rì: only the voice changes.',
    zh: '先发 sh，舌头不动，再加上声音，就是 r：人、热、日。可以来回读“是、日”。',
  },
  namesAloud: {
    page: 'lessons',
    fr: 'À peu près : Xu « siu », Zhang « djang », Qiu « tchiou », Xi « si », Xiao « siao », Zhao « djao », Zhou « djo », Wang « ouang », Cai « tsaï », Guo « gouo ». Le nom de famille vient en premier. Demandez à chacun de le dire, répétez-le deux fois, et notez-le à votre façon : rien ne fait plus plaisir.',
    en: 'Roughly: Xu “shoo” with a French u, Zhang “jahng”, Qiu “chyoh”, Xi “shee”, Xiao “shyow”, Zhao “jow”, Zhou “joe”, Wang “wahng”, Cai “tsigh”, Guo “gwor”. The surname comes first. Ask each person to say it, repeat it twice, and note it your own way: nothing pleases more.',
    zh: '先请本人说一遍，跟着说两遍，再用自己的方法记下来。外国人最常读错的是 x、q、zh、c：许、邱、张、蔡。',
  },
  localAccent: {
    page: 'lessons',
    fr: 'C’est le dialecte, pas vous. Entre eux, beaucoup de gens parlent la langue de leur ville : à Chengdu le sichuanais, où les tons changent et où sh devient s. Demandez : 可以说普通话吗？ (kěyǐ shuō pǔtōnghuà ma, « pouvez-vous parler mandarin ? »). L’oreille s’y fait en quelques mois ; commencez par les chiffres, au marché.',
    en: 'It’s the dialect, not you. Among themselves many people speak the language of their town: in Chengdu that’s Sichuanese, where the tones differ and sh becomes s. Ask 可以说普通话吗？ (kěyǐ shuō pǔtōnghuà ma, “could you speak Mandarin?”). Your ear gets used to it within months; begin with numbers, at the market.',
    zh: '不是你的问题，是方言。很多人跟家人和邻居说当地话，比如四川话，声调不一样，sh 常常说成 s。可以问：“可以说普通话吗？”听几个月就习惯了。',
  },
  tooFast: {
    page: 'training',
    fr: 'Oui, c’est normal : la radio va deux fois plus vite qu’un manuel, avec des mots que vous n’avez jamais vus. Prenez une minute d’un sujet connu, la météo par exemple : écoutez-la trois fois, notez les mots attrapés, lisez le texte, réécoutez. Des dialogues et des séries pour enfants font le pont entre le manuel et la radio.',
    en: 'Yes, it’s normal: radio runs at twice the speed of a textbook, with words you’ve never met. Take one minute on something you know, such as the weather: listen three times, note the words you catch, read the text, listen again. Dialogues and children’s series are the bridge between the book and the radio.',
    zh: '很正常：广播比课本快得多，生词也多。选一分钟熟悉的内容，比如天气预报，听三遍，写下听懂的词，看看文字，再听一遍。先听对话和动画片，再听广播。',
  },
  typeTones: {
    page: 'lessons',
    fr: 'Sur un Mac, choisissez le clavier « ABC – étendu » : Option + a, e, v ou ` , puis la voyelle, donnent ā, á, ǎ, à. Sur beaucoup de téléphones, laissez le doigt sur la voyelle. Ailleurs, écrivez les tons en chiffres, ni3 hao3 : des convertisseurs en ligne en font nǐ hǎo. Pour écrire en caractères, les accents ne servent pas : tapez nihao.',
    en: 'On a Mac, choose the keyboard “ABC – Extended”: Option + a, e, v or `, then the vowel, give ā, á, ǎ, à. On many phones, keep your finger on the vowel. Elsewhere write the tones as numbers, ni3 hao3: online converters turn them into nǐ hǎo. To write in characters you need no accents: type nihao.',
    zh: 'Mac 上用“ABC 扩展”键盘：Option 加 a、e、v 或 `，再打元音。很多手机可以按住元音。也可以写数字：ni3 hao3，再用网上的工具转换。打汉字不用写声调。',
  },
  tonesAlone: {
    page: 'aiTeacher',
    fr: 'Seul, enregistrez-vous : écoutez un mot, dites-le, puis comparez les deux à la suite. Travaillez par paires, 你好, 谢谢, 老师, en traçant le ton de la main. Cinq minutes par jour suffisent. Les leçons ont une lecture guidée où l’on répète et se réécoute, et le professeur IA écoute ce que vous dites.',
    en: 'By yourself, use a recording: hear a word, say it, then play both one after the other. Practise in pairs, 你好, 谢谢, 老师, and draw the tone with your hand. Five minutes a day are enough. Lessons have a guided reading in which you repeat and hear yourself, and the AI teacher listens to what you say.',
    zh: '一个人可以录音：先听一个词，自己说，再把两个放在一起听。两个字两个字地练，一边说一边用手画声调，每天五分钟。',
  },
  neutralTone: {
    page: 'lessons',
    fr: 'C’est le ton neutre : la syllabe est courte et légère, sans accent, comme le second 谢 de 谢谢 (xièxie), 妈妈 (māma), ou les particules 吗, 的 et 了. Appuyez sur la première syllabe, et laissez retomber l’autre.',
    en: 'That’s the neutral tone: the syllable is short and light and has no mark, like the second 谢 in 谢谢 (xièxie), 妈妈 (māma), or the particles 吗, 的 and 了. Stress the first syllable, and let the other one drop.',
    zh: '那是轻声，读得又短又轻，不标声调：谢谢、妈妈，还有吗、的、了。',
  },
};
