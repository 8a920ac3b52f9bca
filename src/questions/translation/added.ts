/** Finds what a French or English translation adds: who reads 水里有一只狗 and writes “The dog drinks water” made it up. */
import { inLetters } from './apart';
import type { Said } from './said';

/** What nobody adds by chance: all Chinese that may say it, then its French and its English, written as in `wordsApart`. */
const additions = `
喝/茶/咖啡/酒/饮 boire/bois/boit/boivent/bu drink/drank
写/字/作/记/信 écri* writ*/wrote
卖/售/店 vend* sell*/sold
买/购/订 achet* buy*/bought
丢/输/失/没/迷/忘/掉/不见 perd* lose/losing/lost
吃/饭/餐/菜/食/早点/饺/肉 mang* eat/ate/eating
看/读/念/阅/认 lire/lis/lisent/lisons/lu read/reading
看/瞧/观/盯/望/视 regard* watch(?!_out)/watching/watched/watches
忘/记/带/落 oubli* forg*
找/寻/查/搜/招/接/借/取/拿/去 cherch* looking_for/look_for/looked_for/looks_for
找/发现/觉得/认为/以为/看/见/捡 (?:ai|as|a|ont|avons|avez)_trouv* find*/found
开/张/营业 ouvr* open*
等/待/排队/打车 attend* wait*
回/答/复/接 répond* answer*/repl*
唱/歌/叫 chant* sing/sang/singing/song
住/活/生/家/待/呆 habite/habiter/habitent/habitons/habité live/lived/living
睡/床/觉/住/困/夜/宿 dormir/dors/dort/dorment/dormi* sleep*/slept
工/班/业/作/当/任/干/做/活/坏/修/忙 travail* work/working/worked
死/去世/逝/亡/故/丧/没了/走了 mort/morte/mourir/meurt/meurent dead/die/died/dying
开/驾/司机/车 condui* drive/drove/driving/driver
舞 danse/danser/dansent danc*
朋/友/同学/伴 ami/amie/copain/copine friend
妈/母/奶/姥/外婆 maman/mère mum/mom/mummy/mother
爸/父/爷/姥/外公 papa/père dad/daddy/father
师/教 professeur/prof/enseignant* teacher
医/大夫/看病 médecin/docteur doctor
孩/子女/小/童/儿/女儿/班 enfant/gamin kid/child/children
年轻/小/青/童/少 jeune young/younger
重/要紧/宝贵/珍贵/关键/主要/关系 important* important*
周/星期/礼拜 semaine week
火车/高铁/动车/列车/站/训/练 train(?!_de) train
近/边/旁/周围/跟前/隔壁/邻/亲 près/proche near/nearby
打/踢/玩/演/弹/拉/游/戏/赛/棋/球/员 joue/jouer/jouent/jouons/joué play*
说/讲/谈/话/语/文/聊/通 parl* speak*/spoke/talk*
听 écout* listen*
付/钱/交/费/贵/买/花/刷 paye/payer/payé pay/paid/paying
昨 hier yesterday
不/没/少/便宜/低/差/慢/小/短/轻/近/容易/矮 moins less/fewer
已/了/过/早/都/曾 déjà already
远/离 loin far
想/要/愿/希/打算/请/吧/喜 veut(?!_dire)/veux/veulent/voul* want*
`
  .trim()
  .split('\n')
  .map((line) => {
    const [zh = '', fr = '', en = ''] = line.split(' ');
    return {
      zh: new RegExp(zh.replace(/\//g, '|')),
      fr: new RegExp(inLetters(fr)),
      en: new RegExp(inLetters(en)),
    };
  });

/**
 * True when one row is found in the answer and in none of `given`. With 水里有一只狗 given, “The dog
 * drinks water” matches `drink`, and neither 喝 nor another sign of that row is there, so it adds.
 * With 狗在喝水 it doesn't. Chinese answers are let through, and with nothing given any listed word
 * counts as added.
 */
export const addsSomething = (answer: Said, given: Said[]): boolean =>
  answer.language !== 'zh' &&
  additions.some((one) => {
    // Each text is tested against the column of its own language, so a Chinese original can
    // account for an English word. The expressions have no `g` flag, so they can be used again and
    // again without keeping a position.
    const isIn = ({ text, language }: Said) => one[language].test(text);
    return isIn(answer) && !given.some(isIn);
  });
