/** Expressions that mean more than their words, and stand in no list of words. */
import type { Entry } from './dictionary';

/** The last column tells the kind of word where it's no noun. */
export const readEntries = (lines: string): Entry[] =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      // Columns are parted by a bar with a blank on either side. Missing ones become empty
      // strings, except the fifth, which falls back to 名; a row with four columns is thus taken
      // for a noun.
      const [text = '', pinyin = '', fr = '', en = '', classes = '名'] = line.split(' | ');
      // The rows have no column for level or sentences, so every entry gets 0 and an empty list of
      // its own.
      return { text, pinyin, fr, en, level: 0, classes, sentences: [] };
    });

/**
 * Read once, when the module loads. The line breaks at both ends are trimmed, but an empty line
 * between two rows would become an entry without text. Several meanings in one column, as for 对了,
 * stay one string with its semicolon.
 */
export const setPhrases = readEntries(`
岚溪 | Lánxī | la brume des montagnes et un ruisseau | mountain mist and a little stream
好久不见 | hǎojiǔ bú jiàn | ça fait longtemps | long time no see
马马虎虎 | mǎma hūhū | comme ci comme ça | so-so
哪里哪里 | nǎli nǎli | vous êtes trop aimable | you’re too kind
辛苦了 | xīnkǔ le | merci pour votre peine | thank you for your hard work
恭喜发财 | gōngxǐ fācái | bonheur et prospérité (au Nouvel An) | wishing you prosperity (at New Year)
新年快乐 | xīnnián kuàilè | bonne année | happy new year
生日快乐 | shēngrì kuàilè | joyeux anniversaire | happy birthday
一路平安 | yílù píng’ān | bon voyage | have a safe journey
对了 | duì le | au fait ; c’est ça | by the way; that’s right
慢走 | màn zǒu | rentrez bien | take care (on your way)
慢慢来 | mànmàn lái | prenez votre temps | take your time
没办法 | méi bànfǎ | on n’y peut rien | it can’t be helped
怎么了 | zěnme le | qu’est-ce qui se passe ? | what’s the matter?
太好了 | tài hǎo le | super | great
早上好 | zǎoshang hǎo | bonjour (le matin) | good morning
晚上好 | wǎnshang hǎo | bonsoir | good evening
晚安 | wǎn’ān | bonne nuit | good night
你好吗 | nǐ hǎo ma | comment vas-tu ? | how are you?
我爱你 | wǒ ài nǐ | je t’aime | I love you
中国人 | Zhōngguórén | un Chinois, une Chinoise | a Chinese person
火车站 | huǒchēzhàn | gare | railway station
人山人海 | rén shān rén hǎi | noir de monde | a sea of people
`);
