/** What to say, and when. */
import type { Topics } from '.';

/**
 * Supplies phrases for everyday situations, as data keyed by situation, with a page id and three
 * parallel texts. French and English give the characters, usually with pinyin and a gloss, while
 * the Chinese text drops the pinyin because its reader can already read the phrase. Examples are
 * fitted to the reader, so don't copy one language over another: the bill in serveCustomers is
 * 二十欧元 in French, 二十英镑 in English and left open in Chinese. In hotelDesk, 二楼 becomes the first
 * floor because 一楼 is the ground floor, which makes 三楼 the second. Entries on pain and dosage
 * point to the health page instead of lessons.
 */
export const say: Topics = {
  addressing: {
    page: 'lessons',
    fr: 'La mère d’un ami ou de votre copine : 阿姨 (āyí) ; le père : 叔叔 (shūshu). Dites 阿姨好 en entrant. Une fois mariés, on dit 妈 et 爸, comme le conjoint. Avec une inconnue plus âgée, au marché par exemple, 阿姨 convient aussi, ou 大姐 (dàjiě) si elle est un peu plus âgée que vous.',
    en: 'The mother of a friend or girlfriend is 阿姨 (āyí), the father 叔叔 (shūshu): say 阿姨好 as you come in. Once you’re married, people say 妈 and 爸, like their husband or wife. For an older woman you don’t know, at the market for example, 阿姨 is fine too, or 大姐 (dàjiě) if she’s only a little older.',
    zh: '朋友的妈妈叫「阿姨」，爸爸叫「叔叔」，进门说「阿姨好」。结婚以后就跟着叫爸爸、妈妈。市场上年纪大的女人也可以叫「阿姨」，比你大一点儿的叫「大姐」。',
  },
  thanksReply: {
    page: 'lessons',
    fr: 'Répondez 不客气 (bú kèqi) ou 不用谢 (bú yòng xiè), « de rien ». Beaucoup disent seulement 不用 (bú yòng), « pas besoin » de remercier : c’est aimable, vous n’avez rien fait de mal.',
    en: 'Answer 不客气 (bú kèqi) or 不用谢 (bú yòng xiè), “you’re welcome”. Many just say 不用 (bú yòng), “no need” to thank: it’s friendly, and you did nothing wrong.',
    zh: '可以说「不客气」或者「不用谢」。很多人只说「不用」，也是很客气的意思。',
  },
  xinku: {
    page: 'lessons',
    fr: '辛苦了 (xīnkǔ le) veut dire « vous avez bien travaillé, merci ». Répondez 不辛苦 (bù xīnkǔ, « ce n’était rien ») ou 应该的 (yīnggāi de, « c’est normal »). Vous pouvez le dire vous aussi à un collègue ou à un livreur.',
    en: '辛苦了 (xīnkǔ le) means “you’ve worked hard, thank you”. Answer 不辛苦 (bù xīnkǔ, “not at all”) or 应该的 (yīnggāi de, “it’s only natural”). You can say it yourself, to a colleague or a courier.',
    zh: '「辛苦了」是说你工作很努力，谢谢你。可以回答「不辛苦」或者「应该的」。你也可以对同事、快递员说。',
  },
  courage: {
    page: 'characters',
    fr: '« Courage » s’écrit 勇气 (yǒngqì), ou 勇 (yǒng) seul, sur un mur comme en tatouage. Autres choix : 力 (lì, force), 爱 (ài, amour), 福 (fú, bonheur). Avant de tatouer, faites relire le dessin par quelqu’un qui lit le chinois : un trait de travers se voit toute la vie.',
    en: '“Courage” is 勇气 (yǒngqì), or 勇 (yǒng) alone, on a wall as in a tattoo. Other choices: 力 (lì, strength), 爱 (ài, love), 福 (fú, good fortune). Before a tattoo, have somebody who reads Chinese check the drawing: a wrong stroke stays for life.',
    zh: '「勇气」，也可以只写「勇」。别的选择：力、爱、福。要纹身的话，先请会中文的人看看字写得对不对。',
  },
  birthdayWish: {
    page: 'lessons',
    fr: '生日快乐 (shēngrì kuàilè) : joyeux anniversaire. À une personne âgée : 祝您生日快乐，身体健康 (zhù nín shēngrì kuàilè, shēntǐ jiànkāng), « et une bonne santé ». Sur un gâteau pour mamie : 奶奶生日快乐 si c’est la mère du père, 外婆生日快乐 si c’est celle de la mère.',
    en: '生日快乐 (shēngrì kuàilè): happy birthday. To an older person: 祝您生日快乐，身体健康 (zhù nín shēngrì kuàilè, shēntǐ jiànkāng), “and good health”. On a cake for grandma: 奶奶生日快乐 for the father’s mother, 外婆生日快乐 for the mother’s.',
    zh: '「生日快乐！」对老人说「祝您生日快乐，身体健康」。蛋糕上可以写「奶奶生日快乐」或者「外婆生日快乐」。',
  },
  whereHurts: {
    page: 'health',
    fr: 'Demandez 哪里疼？ (nǎlǐ téng, « où avez-vous mal ? »), puis touchez doucement : 这里疼吗？ (zhèlǐ téng ma, « ici ? »). 发烧吗？ (fāshāo ma) : de la fièvre ? 别担心 (bié dānxīn) : ne vous inquiétez pas. Pour tout ce qui engage un soin, faites venir un interprète, au besoin par téléphone.',
    en: 'Ask 哪里疼？ (nǎlǐ téng, “where does it hurt?”), then touch gently: 这里疼吗？ (zhèlǐ téng ma, “here?”). 发烧吗？ (fāshāo ma): any fever? 别担心 (bié dānxīn): don’t worry. For anything that decides on treatment, get an interpreter, by phone if need be.',
    zh: '可以问「哪里疼？」「这里疼吗？」「发烧吗？」，也可以说「别担心」。要决定怎么治疗，就请翻译，打电话也行。',
  },
  dosage: {
    page: 'health',
    fr: '一天三次，饭后吃 (yì tiān sān cì, fànhòu chī) : trois fois par jour, après le repas. 饭前 (fànqián) : avant le repas. 一次一片 (yí cì yí piàn) : un comprimé à la fois. Prenez les chiffres de l’ordonnance, écrivez-les sur la boîte, et montrez-les.',
    en: '一天三次，饭后吃 (yì tiān sān cì, fànhòu chī): three times a day, after meals. 饭前 (fànqián): before meals. 一次一片 (yí cì yí piàn): one tablet at a time. Take the figures from the prescription, write them on the box, and point to them.',
    zh: '「一天三次，饭后吃。」「饭前吃。」「一次一片。」次数和片数要看处方，最好写在药盒上。',
  },
  askAgain: {
    page: 'lessons',
    fr: '请再说一遍 (qǐng zài shuō yí biàn) : répétez, s’il vous plaît. 请说慢一点儿 (qǐng shuō màn yìdiǎnr) : plus lentement, s’il vous plaît. 我听不懂 (wǒ tīng bu dǒng) : je ne comprends pas. 可以写下来吗？ (kěyǐ xiě xiàlái ma) : pouvez-vous l’écrire ?',
    en: '请再说一遍 (qǐng zài shuō yí biàn): please say it again. 请说慢一点儿 (qǐng shuō màn yìdiǎnr): a little slower, please. 我听不懂 (wǒ tīng bu dǒng): I don’t understand. 可以写下来吗？ (kěyǐ xiě xiàlái ma): could you write it down?',
    zh: '「请再说一遍。」「请说慢一点儿。」「我听不懂。」「可以写下来吗？」',
  },
  tooExpensive: {
    page: 'lessons',
    fr: '太贵了 (tài guì le) : c’est trop cher. Plus doux : 有点儿贵，便宜一点儿可以吗？ (yǒudiǎnr guì, piányi yìdiǎnr kěyǐ ma), « c’est un peu cher, pouvez-vous baisser un peu ? ». Pour une quantité : 我买两百个 (wǒ mǎi liǎngbǎi gè), « j’en prends 200 ». Souriez, c’est la moitié du travail.',
    en: '太贵了 (tài guì le): it’s too expensive. More gently: 有点儿贵，便宜一点儿可以吗？ (yǒudiǎnr guì, piányi yìdiǎnr kěyǐ ma), “it’s a bit dear, could it be a little cheaper?”. For a quantity: 我买两百个 (wǒ mǎi liǎngbǎi gè), “I’ll take 200”. A smile does half the work.',
    zh: '「太贵了。」客气一点儿：「有点儿贵，便宜一点儿可以吗？」买得多就说「我买两百个」。',
  },
  justLooking: {
    page: 'lessons',
    fr: '我只是看看，谢谢 (wǒ zhǐshì kànkan, xièxie) : je regarde seulement, merci. Si le vendeur répond 没有 (méiyǒu), il n’en a pas.',
    en: '我只是看看，谢谢 (wǒ zhǐshì kànkan, xièxie): I’m just looking, thanks. If the seller answers 没有 (méiyǒu), they haven’t got it.',
    zh: '「我只是看看，谢谢。」',
  },
  siteWords: {
    page: 'characters',
    fr: 'D’abord ceux qui protègent : 危险 (wēixiǎn, danger), 小心 (xiǎoxīn, attention), 停 (tíng, stop), 禁止 (jìnzhǐ, interdit), 出口 (chūkǒu, sortie), 安全帽 (ānquánmào, casque), 有电 (yǒu diàn, sous tension). Puis 上 (haut), 下 (bas), 开 (marche) et 关 (arrêt).',
    en: 'First those that protect you: 危险 (wēixiǎn, danger), 小心 (xiǎoxīn, careful), 停 (tíng, stop), 禁止 (jìnzhǐ, forbidden), 出口 (chūkǒu, exit), 安全帽 (ānquánmào, helmet), 有电 (yǒu diàn, live wires). Then 上 (up), 下 (down), 开 (on) and 关 (off).',
    zh: '先学安全的词：危险、小心、停、禁止、出口、安全帽、有电。再学上、下、开、关。',
  },
  serveCustomers: {
    page: 'lessons',
    fr: '欢迎光临 (huānyíng guānglín) : bienvenue. 您有预订吗？ (nín yǒu yùdìng ma) : avez-vous réservé ? 请稍等 (qǐng shāo děng) : un instant. 对不起，客满了 (duìbuqǐ, kèmǎn le) : désolé, c’est complet. 一共二十欧元 (yígòng èrshí ōuyuán) : vingt euros en tout. 慢走 (màn zǒu) : au revoir. En taxi : 您去哪儿？ (nín qù nǎr), où allez-vous ?',
    en: '欢迎光临 (huānyíng guānglín): welcome. 您有预订吗？ (nín yǒu yùdìng ma): have you booked? 请稍等 (qǐng shāo děng): one moment. 对不起，客满了 (duìbuqǐ, kèmǎn le): sorry, we’re full. 一共二十英镑 (yígòng èrshí yīngbàng): twenty pounds in all. 慢走 (màn zǒu): goodbye. In a taxi: 您去哪儿？ (nín qù nǎr), where to?',
    zh: '「欢迎光临。」「您有预订吗？」「请稍等。」「对不起，客满了。」「一共……」「您慢走。」开出租车可以问「您去哪儿？」。',
  },
  hotelDesk: {
    page: 'lessons',
    fr: '早餐七点到十点 (zǎocān qī diǎn dào shí diǎn) : petit déjeuner de 7 h à 10 h. 您的房间在二楼 (nín de fángjiān zài èr lóu) : votre chambre est au 1er étage ; en Chine, le rez-de-chaussée est 一楼, le 2e étage français est donc 三楼. 请出示护照 (qǐng chūshì hùzhào) : votre passeport, s’il vous plaît.',
    en: '早餐七点到十点 (zǎocān qī diǎn dào shí diǎn): breakfast is from 7 to 10. 您的房间在二楼 (nín de fángjiān zài èr lóu): your room is on the first floor; in China the ground floor is 一楼, so the British second floor is 三楼. 请出示护照 (qǐng chūshì hùzhào): your passport, please.',
    zh: '「早餐七点到十点。」「您的房间在二楼。」「请出示护照。」',
  },
  stopHere: {
    page: 'lessons',
    fr: '请在这儿停 (qǐng zài zhèr tíng) : arrêtez-vous ici, s’il vous plaît. 前面停 (qiánmiàn tíng) : juste devant. 左转 (zuǒ zhuǎn), à gauche ; 右转 (yòu zhuǎn), à droite.',
    en: '请在这儿停 (qǐng zài zhèr tíng): please stop here. 前面停 (qiánmiàn tíng): just ahead. 左转 (zuǒ zhuǎn) is left, 右转 (yòu zhuǎn) right.',
    zh: '「请在这儿停。」「前面停。」「左转」「右转」。',
  },
  sorryLate: {
    page: 'lessons',
    fr: '不好意思，我来晚了 (bù hǎoyìsi, wǒ lái wǎn le) : excusez-moi, je suis en retard. Plus appuyé, à un chef ou un client : 很抱歉，让您久等了 (hěn bàoqiàn, ràng nín jiǔ děng le), « je suis navré de vous avoir fait attendre ».',
    en: '不好意思，我来晚了 (bù hǎoyìsi, wǒ lái wǎn le): sorry I’m late. More formally, to a boss or a customer: 很抱歉，让您久等了 (hěn bàoqiàn, ràng nín jiǔ děng le), “I’m very sorry to have kept you waiting”.',
    zh: '「不好意思，我来晚了。」对老板或者客人说「很抱歉，让您久等了」。',
  },
  thankTeacher: {
    page: 'lessons',
    fr: 'Par exemple : 老师，谢谢您！孩子很喜欢上您的课。 (Lǎoshī, xièxie nín! Háizi hěn xǐhuan shàng nín de kè.) « Merci, maître ou maîtresse ! Notre enfant aime beaucoup votre classe. »',
    en: 'For example: 老师，谢谢您！孩子很喜欢上您的课。 (Lǎoshī, xièxie nín! Háizi hěn xǐhuan shàng nín de kè.) “Thank you! Our child loves your lessons.”',
    zh: '可以写：「老师，谢谢您！孩子很喜欢上您的课。」',
  },
  whereToilet: {
    page: 'lessons',
    fr: '洗手间在哪儿？ (xǐshǒujiān zài nǎr) : où sont les toilettes ? 男 (nán) : hommes ; 女 (nǚ) : femmes.',
    en: '洗手间在哪儿？ (xǐshǒujiān zài nǎr): where are the toilets? 男 (nán) is for men, 女 (nǚ) for women.',
    zh: '「请问，洗手间在哪儿？」男、女要看清楚。',
  },
  noPork: {
    page: 'lessons',
    fr: '我不吃猪肉 (wǒ bù chī zhūròu) : je ne mange pas de porc. Pour la viande en général : 我不吃肉 (wǒ bù chī ròu). Demandez aussi 里面有猪肉吗？ (lǐmiàn yǒu zhūròu ma), « y a-t-il du porc dedans ? ».',
    en: '我不吃猪肉 (wǒ bù chī zhūròu): I don’t eat pork. For meat in general: 我不吃肉 (wǒ bù chī ròu). Ask, too: 里面有猪肉吗？ (lǐmiàn yǒu zhūròu ma), “is there pork in it?”.',
    zh: '「我不吃猪肉。」「里面有猪肉吗？」',
  },
  niceToMeet: {
    page: 'lessons',
    fr: '认识你很高兴 (rènshi nǐ hěn gāoxìng) : enchanté. À une personne âgée ou à un client : 认识您很高兴. On répond 我也很高兴 (wǒ yě hěn gāoxìng), « moi aussi ».',
    en: '认识你很高兴 (rènshi nǐ hěn gāoxìng): nice to meet you. To an older person or a customer: 认识您很高兴. The answer is 我也很高兴 (wǒ yě hěn gāoxìng), “me too”.',
    zh: '「认识你很高兴。」对老人和客人说「您」。可以回答「我也很高兴」。',
  },
  mealThanks: {
    page: 'lessons',
    fr: '谢谢，很好吃！ (xièxie, hěn hǎochī) : merci, c’était très bon ! À l’hôte : 谢谢您的招待 (xièxie nín de zhāodài), « merci pour votre accueil ». Avant de manger, rien n’est obligatoire ; on peut dire 大家慢慢吃 (dàjiā mànmàn chī).',
    en: '谢谢，很好吃！ (xièxie, hěn hǎochī): thank you, it was delicious! To your host: 谢谢您的招待 (xièxie nín de zhāodài), “thank you for having me”. Before eating nothing has to be said; people may say 大家慢慢吃 (dàjiā mànmàn chī), “enjoy”.',
    zh: '「谢谢，很好吃！」对主人说「谢谢您的招待」。吃饭以前可以说「大家慢慢吃」。',
  },
  askName: {
    page: 'lessons',
    fr: '您贵姓？ (nín guì xìng), « quel est votre nom de famille ? », est la forme polie. Entre jeunes ou avec un enfant : 你叫什么名字？ (nǐ jiào shénme míngzi), « comment t’appelles-tu ? ».',
    en: '您贵姓？ (nín guì xìng), “may I ask your surname?”, is the polite form. Among young people or to a child: 你叫什么名字？ (nǐ jiào shénme míngzi), “what’s your name?”.',
    zh: '客气地问「您贵姓？」，对年轻人和孩子问「你叫什么名字？」。',
  },
};
