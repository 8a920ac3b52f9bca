/*
 * Holds the questions of one exam paper as plain data, grouped under the kind of task, and exports
 * them as a single object. The written-out entries keep the Chinese that is heard or read together
 * with what is right, what is wrong where the task has such choices, a translation and a reason.
 * The picture questions with true or false are taken from the full paper instead, so a change
 * there reaches this paper too. `satisfies` holds the whole object to `PaperSource` when types are
 * checked and does nothing at run time.
 */
import type { PaperSource } from '../paper-format';
import full from './hsk2-full';

/**
 * `slice` copies the list but not its questions: a question put before the first two in the full
 * paper changes which ones stand here, and a list shorter than two gives fewer without an error.
 * In the written entries `meaning` covers every line, in `audio_choice` also the third, which asks
 * about the dialogue, so a new wording needs both translations and `why` changed with it. Wrong
 * answers are built on likely slips: the film starts at 7:30 in twenty minutes, so it is 7:10,
 * while 7:50 comes from adding the twenty minutes and 7:30 from repeating what was heard.
 */
export default {
  // Both papers have these questions under the same ids.
  audio_true_false_with_image: full.audio_true_false_with_image.slice(0, 2),
  audio_dialogue_image_choice: [
    {
      say: ['你想喝什么？', '我不喝茶，给我一杯咖啡吧。'],
      picture: 'coffee',
      others: ['tea', 'water'],
      meaning: {
        fr: 'Que veux-tu boire ? – Pas de thé ; donne-moi plutôt un café.',
        en: 'What would you like to drink? – I don’t drink tea. A coffee for me, please.',
      },
      why: {
        fr: 'La réponse refuse le thé (茶) et demande un café : 咖啡 (kāfēi).',
        en: 'The reply turns down tea (茶) and asks for coffee: 咖啡 (kāfēi).',
        zh: '回答说不喝茶，要一杯咖啡。',
      },
    },
    {
      say: ['我们怎么去机场？', '地铁站太远，我们打车吧。'],
      picture: 'taxi',
      others: ['bus', 'bicycle'],
      meaning: {
        fr: 'Comment allons-nous à l’aéroport ? – La station de métro est trop loin, prenons un taxi.',
        en: 'How shall we get to the airport? – The underground station is too far away. Let’s take a taxi.',
      },
      why: {
        fr: '« 打车 » (dǎchē), c’est prendre un taxi, ici parce que la station de métro, 地铁站 (dìtiězhàn), est trop loin.',
        en: '打车 (dǎchē) is to take a taxi, here because the underground station, 地铁站 (dìtiězhàn), is too far away.',
        zh: '“打车”就是坐出租车，因为地铁站太远。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['你怎么没去上班？', '我身体不舒服，想休息一天。', '他为什么没去上班？'],
      answer: { zh: '他生病了', fr: 'Il est malade', en: 'He is ill' },
      wrong: [
        { zh: '他去旅游了', fr: 'Il est en voyage', en: 'He is travelling' },
        { zh: '他起床晚了', fr: 'Il s’est levé trop tard', en: 'He got up too late' },
      ],
      meaning: {
        fr: 'Pourquoi n’es-tu pas allé travailler ? – Je ne me sens pas bien, je voudrais me reposer une journée. – Pourquoi n’est-il pas allé travailler ?',
        en: 'Why didn’t you go to work? – I’m not feeling well. I’d like to rest for a day. – Why didn’t he go to work?',
      },
      why: {
        fr: '« 身体不舒服 » (shēntǐ bù shūfu), ne pas se sentir bien, veut dire ici être malade.',
        en: '身体不舒服 (shēntǐ bù shūfu), not feeling well, here means being ill.',
        zh: '“身体不舒服”的意思是生病了。',
      },
    },
    {
      say: ['电影几点开始？', '七点半，还有二十分钟。', '现在几点？'],
      answer: { zh: '七点十分', fr: '19 h 10', en: 'ten past seven' },
      wrong: [
        { zh: '七点半', fr: '19 h 30', en: 'half past seven' },
        { zh: '七点五十分', fr: '19 h 50', en: 'ten to eight' },
      ],
      meaning: {
        fr: 'À quelle heure commence le film ? – À sept heures et demie, dans vingt minutes. – Quelle heure est-il ?',
        en: 'What time does the film start? – Half past seven, in twenty minutes. – What time is it now?',
      },
      why: {
        fr: 'Le film commence à 7 h 30 (七点半, qī diǎn bàn) et il reste vingt minutes, 二十分钟 : il est donc 7 h 10.',
        en: 'The film starts at half past seven (七点半, qī diǎn bàn) and there are twenty minutes left, 二十分钟, so it is ten past seven.',
        zh: '电影七点半开始，还有二十分钟，所以现在是七点十分。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '他很喜欢游泳，每个星期都去两次。',
      picture: 'swim',
      others: ['run', 'play_football'],
      meaning: {
        fr: 'Il adore nager ; il y va deux fois par semaine.',
        en: 'He loves swimming; he goes twice a week.',
      },
      why: {
        fr: '« 游泳 » (yóuyǒng), c’est nager. Les deux caractères portent à gauche la clé de l’eau, 氵.',
        en: '游泳 (yóuyǒng) is “to swim”. Both characters have 氵, the sign for water, on the left.',
        zh: '“游泳”两个字都有“氵”，是在水里的运动。',
      },
    },
    {
      read: '生日快乐！看看里面是什么吧。',
      picture: 'gift',
      others: ['ticket', 'watch'],
      meaning: {
        fr: 'Joyeux anniversaire ! Regarde ce qu’il y a dedans.',
        en: 'Happy birthday! Have a look at what’s inside.',
      },
      why: {
        fr: '« 里面 » (lǐmiàn), c’est « dedans » : le cadeau d’anniversaire, 生日 (shēngrì), est encore emballé.',
        en: '里面 (lǐmiàn) is “inside”: the birthday, 生日 (shēngrì), present is still wrapped.',
        zh: '生日礼物还没打开，所以不知道里面是什么。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '妹妹比我____两岁。',
      answer: { zh: '小', fr: '小 xiǎo — plus jeune', en: '小 xiǎo — younger' },
      wrong: [
        { zh: '慢', fr: '慢 màn — plus lente', en: '慢 màn — slower' },
        { zh: '近', fr: '近 jìn — plus proche', en: '近 jìn — nearer' },
      ],
      meaning: {
        fr: 'Ma petite sœur a deux ans de moins que moi.',
        en: 'My younger sister is two years younger than me.',
      },
      why: {
        fr: 'Avec « 比 » (bǐ) et un âge (两岁), on compare l’âge : 小 (xiǎo), plus jeune.',
        en: 'With 比 (bǐ) and an age (两岁) one compares ages: 小 (xiǎo), younger.',
        zh: '“两岁”说的是年龄，所以用“小”。',
      },
    },
    {
      read: '因为下雨，____我们没去踢足球。',
      answer: { zh: '所以', fr: '所以 suǒyǐ — donc', en: '所以 suǒyǐ — so' },
      wrong: [
        { zh: '虽然', fr: '虽然 suīrán — bien que', en: '虽然 suīrán — although' },
        { zh: '还是', fr: '还是 háishi — ou bien', en: '还是 háishi — or' },
      ],
      meaning: {
        fr: 'Comme il pleuvait, nous ne sommes pas allés jouer au football.',
        en: 'Because it was raining, we didn’t go and play football.',
      },
      why: {
        fr: '« 因为 » (yīnwèi, parce que) appelle « 所以 » (suǒyǐ, donc) dans la deuxième partie.',
        en: '因为 (yīnwèi, because) calls for 所以 (suǒyǐ, so) in the second half.',
        zh: '“因为”和“所以”一起用，说原因和结果。',
      },
    },
  ],
  sentence_meaning_match: [
    {
      read: '我家离学校很近，走路五分钟就到。',
      means: {
        zh: '他从家到学校不用很多时间。',
        fr: 'Il met peu de temps pour aller à l’école.',
        en: 'It doesn’t take him long to get to school.',
      },
      not: {
        zh: '他坐车去学校。',
        fr: 'Il va à l’école en voiture.',
        en: 'He goes to school by car.',
      },
      first: 'means',
      meaning: {
        fr: 'J’habite tout près de l’école ; à pied, j’y suis en cinq minutes.',
        en: 'I live very near the school; it’s only five minutes on foot.',
      },
      why: {
        fr: '« 走路五分钟就到 » (zǒulù wǔ fēnzhōng jiù dào) : à pied, il y est en cinq minutes, et n’a pas besoin de voiture.',
        en: '走路五分钟就到 (zǒulù wǔ fēnzhōng jiù dào): on foot he is there in five minutes, so he needs no car.',
        zh: '走路五分钟就到，所以不用很多时间，也不用坐车。',
      },
    },
    {
      read: '这条裤子很好看，但是太贵了，我没买。',
      means: {
        zh: '他觉得裤子很贵。',
        fr: 'Il trouve le pantalon trop cher.',
        en: 'He finds the trousers too expensive.',
      },
      not: {
        zh: '他觉得裤子不好看。',
        fr: 'Le pantalon ne lui plaît pas.',
        en: 'He doesn’t like the trousers.',
      },
      first: 'not',
      meaning: {
        fr: 'Ce pantalon est très beau, mais il est trop cher ; je ne l’ai pas acheté.',
        en: 'These trousers are very nice, but they’re too expensive, so I didn’t buy them.',
      },
      why: {
        fr: 'Le pantalon lui plaît, 很好看 ; après « 但是 » (dànshì), mais, vient la vraie raison : 太贵了 (tài guì le), trop cher.',
        en: 'He likes the trousers, 很好看; the real reason follows 但是 (dànshì), “but”: 太贵了 (tài guì le), “too expensive”.',
        zh: '“但是”后面才是没买的原因：太贵了。',
      },
    },
  ],
  sentence_pair_match: [
    {
      pairs: [
        ['你找什么呢？', '我的手表，你看见了吗？'],
        ['这个药怎么吃？', '一天三次，每次一个。'],
        ['你为什么这么高兴？', '因为考试考得很好。'],
      ],
      meaning: {
        fr: 'Que cherches-tu ? – Ma montre, tu l’as vue ? Comment prend-on ce médicament ? – Trois fois par jour, un à la fois. Pourquoi es-tu si content ? – Parce que j’ai bien réussi l’examen.',
        en: 'What are you looking for? – My watch. Have you seen it? How do I take this medicine? – Three times a day, one each time. Why are you so happy? – Because I did well in the exam.',
      },
      why: {
        fr: '« 什么 » (shénme) demande une chose, ici une montre ; « 怎么 » (zěnme) une manière, trois fois par jour ; « 为什么 » (wèishénme) une raison, avec 因为, parce que.',
        en: '什么 (shénme) asks for a thing, here a watch; 怎么 (zěnme) for a way, three times a day; 为什么 (wèishénme) for a reason, with 因为, “because”.',
        zh: '“什么”问东西，“怎么”问方法，“为什么”问原因。',
      },
    },
  ],
} satisfies PaperSource;
