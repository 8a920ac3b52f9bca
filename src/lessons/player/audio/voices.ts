/** Who speaks with which voice. */
import { isMandarin } from '@/lib/speech/mandarin';

export type Gender = 'f' | 'm';

/** Parts of the names of Chinese voices that systems ship. The female ones come first: "female" holds "male". */
const voiceNames: [Gender, string[]][] = [
  [
    'f',
    'female woman girl xiaoxiao xiaoyi xiaomeng xiaomo xiaohan xiaorui yaoyao huihui tingting mei-jia sin-ji yunxia yunjie'.split(
      ' ',
    ),
  ],
  ['m', 'male man boy kangkang yunxi yunyang yunjian yunze yunfeng yunhao'.split(' ')],
];

/** The people of the lessons. */
const speakers: [Gender, string[]][] = [
  [
    'f',
    '小月 xiaoyue 安娜 anna 李月 liyue 小雪 xiaoxue 张老师 女 妈妈 奶奶 姐姐 妹妹 李老师 林医生'.split(' '),
  ],
  [
    'm',
    '大明 daming 王明 wangming 马克 mark 包子 男 爸爸 爷爷 哥哥 弟弟 先生 mr. 王老师 医生 小王 xiaowang'.split(
      ' ',
    ),
  ],
];

const genderIn = (table: [Gender, string[]][], name: string) =>
  table.find(([, parts]) => parts.some((part) => name.includes(part)))?.[0];

export const voiceGender = ({ name }: Pick<SpeechSynthesisVoice, 'name'>) =>
  genderIn(voiceNames, name.toLowerCase());

export function speakerGender(speaker = ''): Gender | undefined {
  const name = speaker.trim().toLowerCase();
  return name === '旁白' || /narration|narrator/.test(name) ? undefined : genderIn(speakers, name);
}

type Voice = Pick<SpeechSynthesisVoice, 'name' | 'lang' | 'localService'>;

/** Mandarin voices, those that the device has for itself first. */
export function mandarin<V extends Voice>(voices: readonly V[]): V[] {
  const rank = ({ lang, localService }: V) => (/^zh[-_]cn/i.test(lang) ? 0 : 2) + (localService ? 0 : 1);
  return voices.filter(isMandarin).sort((a, b) => rank(a) - rank(b));
}

/** The voice of a speaker: by gender where it is known, else by the order in which they first speak. */
export function speakerVoice<V extends Voice>(
  voices: readonly V[],
  speaker = '',
  role?: number,
): V | undefined {
  const gender = speakerGender(speaker);
  const fitting = gender && voices.find((voice) => voiceGender(voice) === gender);
  return fitting ?? voices[(role ?? 0) % (voices.length || 1)];
}
