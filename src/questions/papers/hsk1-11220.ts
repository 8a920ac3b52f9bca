/*
 * Holds an exercise set about meeting, calling and visiting friends, as a constant object whose
 * sections run from listening to reading. An item goes from a Chinese prompt to its solution, then
 * to a French and English translation in `meaning`, and last to the reasoning in `why`, which adds
 * Chinese. The image-text true/false items have no `meaning`, so there the `why` text alone
 * conveys what the word means. In two-part prompts `say` is an array in speaking order, and
 * `meaning` joins both parts in that same order with a dash. Picture values are string keys, and
 * the explanations describe details of the image, so a key and its `why` have to change together.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * In `audio_choice` the second string of `say` is the question on the first, and `answer` must
 * follow from it: leaving at 七点半 plus 一个小时 gives 八点半, and two people in front plus two behind
 * gives 四个. With `fits: false`, `picture` deliberately shows something else, and `why` names what
 * is really there, as 电视 for the prompt 电影. In `cloze_choice` the four underscores mark the gap,
 * and `answer` holds just the missing characters: 多 goes before the printed 少 to form 多少, so
 * putting the whole word in `answer` would double 少.
 */
export default {
  theme: { fr: 'Entre amis', en: 'Among friends', zh: '和朋友们' },
  audio_true_false_with_image: [
    {
      say: '八点见',
      picture: 'eight_oclock',
      fits: true,
      meaning: { fr: 'on se voit à huit heures', en: 'see you at eight' },
      why: {
        fr: '« 八点 » (bā diǎn), c’est huit heures, comme sur l’horloge, et « 见 » (jiàn), se voir.',
        en: '八点 (bā diǎn) is eight o’clock, as on the clock, and 见 (jiàn) is to meet.',
        zh: '钟上是八点，朋友们八点见。',
      },
    },
    {
      say: '听歌',
      picture: 'sing',
      fits: false,
      meaning: { fr: 'écouter des chansons', en: 'to listen to songs' },
      why: {
        fr: '« 听 » (tīng), c’est écouter. La femme au micro chante elle-même : 唱歌 (chàng gē).',
        en: '听 (tīng) is to listen. The woman with the microphone is singing herself: 唱歌 (chàng gē).',
        zh: '图片上的人在“唱”歌，不是在“听”歌。',
      },
    },
    {
      say: '写名字',
      picture: 'read',
      fits: false,
      meaning: { fr: 'écrire un nom', en: 'to write a name' },
      why: {
        fr: '« 写 » (xiě), c’est écrire. Sur l’image, la femme lit un livre : 看书 (kàn shū).',
        en: '写 (xiě) is to write. The woman in the picture is reading a book: 看书 (kàn shū).',
        zh: '图片上的人在看书，没有写字。',
      },
    },
    {
      say: '认识新朋友',
      picture: 'meet',
      fits: true,
      meaning: { fr: 'se faire de nouveaux amis', en: 'to make new friends' },
      why: {
        fr: '« 认识 » (rènshi), c’est faire connaissance ; les deux mains qui se serrent le disent bien.',
        en: '认识 (rènshi) is to get to know somebody; the two hands that shake say so.',
        zh: '第一次见面，两个人握手，就“认识”了。',
      },
    },
    {
      say: '吃饺子',
      picture: 'eat_dumplings',
      fits: true,
      meaning: { fr: 'manger des raviolis', en: 'to eat dumplings' },
      why: {
        fr: '« 饺子 » (jiǎozi), ce sont les raviolis en demi-lune. « 包子 » (bāozi) serait un petit pain farci, rond.',
        en: '饺子 (jiǎozi) are the half-moon dumplings. 包子 (bāozi) would be a round bun.',
        zh: '图片上的是饺子，不是包子。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '喂，我在家做饭呢，你什么时候到？',
      picture: 'cook',
      others: ['eat_rice', 'buy_fruit'],
      meaning: {
        fr: 'Allô, je suis à la maison en train de faire la cuisine ; tu arrives quand ?',
        en: 'Hello, I’m at home cooking. When will you get here?',
      },
      why: {
        fr: '« 做饭 » (zuò fàn), c’est préparer le repas. « 吃饭 » (chī fàn), manger, vient après.',
        en: '做饭 (zuò fàn) is to make the meal. 吃饭 (chī fàn), to eat it, comes later.',
        zh: '他在“做饭”，朋友还没到，所以没有吃饭。',
      },
    },
    {
      say: '王明家有一只小猫，我们星期天去看它。',
      picture: 'cat',
      others: ['two_cats', 'dog'],
      meaning: {
        fr: 'Il y a un petit chat chez Wang Ming ; nous irons le voir dimanche.',
        en: 'Wang Ming has a kitten at home. We’re going to see it on Sunday.',
      },
      why: {
        fr: '« 一只小猫 » (yì zhī xiǎo māo) : un seul chat. Pour deux, on dirait « 两只 » (liǎng zhī) et « 它们 ».',
        en: '一只小猫 (yì zhī xiǎo māo) is one kitten. Two would be 两只 (liǎng zhī) and 它们.',
        zh: '“一只”和“它”说的都是一只猫。',
      },
    },
    {
      say: '你的手机在我这儿，我下午给你。',
      picture: 'phone',
      others: ['telephone', 'computer'],
      meaning: {
        fr: 'J’ai ton portable, je te le donne cet après-midi.',
        en: 'I’ve got your mobile. I’ll give it to you this afternoon.',
      },
      why: {
        fr: '« 手机 » (shǒujī), « l’appareil de main », est le portable. Le téléphone fixe se dit « 电话 » (diànhuà).',
        en: '手机 (shǒujī), the “hand machine”, is a mobile. The telephone on a desk is a 电话 (diànhuà).',
        zh: '“手机”可以拿在手里，桌子上的是“电话”。',
      },
    },
    {
      say: '同学们都在书店外边，你怎么还没来？',
      picture: 'bookshop',
      others: ['restaurant', 'supermarket'],
      meaning: {
        fr: 'Tous nos camarades sont devant la librairie ; pourquoi n’es-tu pas encore là ?',
        en: 'All our classmates are outside the bookshop. Why aren’t you here yet?',
      },
      why: {
        fr: '« 书店 » (shūdiàn), c’est le magasin de livres. Avec « 饭 » devant « 店 », ce serait le restaurant, 饭店 (fàndiàn).',
        en: '书店 (shūdiàn) is a shop for books. With 饭 before 店 it would be a restaurant, 饭店 (fàndiàn).',
        zh: '卖书的店是“书店”，大家在那儿见。',
      },
    },
    {
      say: '对不起，我在外边和狗玩，没听见电话。',
      picture: 'play_with_dog',
      others: ['phone_call', 'listen_music'],
      meaning: {
        fr: 'Désolé, je jouais dehors avec le chien, je n’ai pas entendu le téléphone.',
        en: 'Sorry, I was outside playing with the dog. I didn’t hear the phone.',
      },
      why: {
        fr: '« 没听见电话 » (méi tīngjiàn diànhuà) : l’appel n’a pas été entendu, donc personne ne téléphone. Il jouait avec le chien, 狗 (gǒu).',
        en: '没听见电话 (méi tīngjiàn diànhuà): the call wasn’t heard, so nobody is on the phone. He was playing with the dog, 狗 (gǒu).',
        zh: '他“没听见电话”，所以没打电话，他在和狗玩。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['喂，我们怎么没看见你？', '我还在车上，九点能到。'],
      picture: 'nine_oclock',
      meaning: {
        fr: 'Allô, comment se fait-il qu’on ne te voie pas ? – Je suis encore en voiture, je peux être là à neuf heures.',
        en: 'Hello, why can’t we see you? – I’m still in the car. I can be there at nine.',
      },
      why: {
        fr: '« 九点 » (jiǔ diǎn), neuf heures, est ce que montre l’horloge ; la voiture ne dit que la raison du retard.',
        en: '九点 (jiǔ diǎn), nine o’clock, is what the clock says; the car only tells why somebody is late.',
        zh: '他九点到，钟上也是九点。',
      },
    },
    {
      say: ['星期六大家都来我家玩，你能来吗？', '能来！我买一些水果吧。'],
      picture: 'fruit',
      meaning: {
        fr: 'Samedi, tout le monde vient s’amuser chez moi ; tu peux venir ? – Oui ! J’achèterai des fruits.',
        en: 'Everyone’s coming round to my place on Saturday. Can you come? – Yes! I’ll buy some fruit.',
      },
      why: {
        fr: 'L’invité propose d’acheter des « 水果 » (shuǐguǒ), des fruits : on ne vient pas les mains vides.',
        en: 'The guest offers to buy 水果 (shuǐguǒ), fruit: one doesn’t come with empty hands.',
        zh: '去朋友家，可以买一些水果。',
      },
    },
    {
      say: ['小张今天怎么没来？', '他妈妈病了，他去看她了。'],
      picture: 'hospital',
      meaning: {
        fr: 'Pourquoi Xiao Zhang n’est-il pas venu aujourd’hui ? – Sa mère est malade, il est allé la voir.',
        en: 'Why didn’t Xiao Zhang come today? – His mum’s ill. He’s gone to see her.',
      },
      why: {
        fr: '« 病了 » (bìng le), être malade : c’est à l’hôpital, 医院 (yīyuàn), qu’on va voir quelqu’un de malade.',
        en: '病了 (bìng le) is to be ill, and a hospital, 医院 (yīyuàn), is where one visits somebody who is.',
        zh: '他妈妈病了，在医院里，小张去医院看她。',
      },
    },
    {
      say: ['今天晚上和我去吃饭吧。', '对不起，我没时间，公司的事太多了。'],
      picture: 'company',
      meaning: {
        fr: 'Viens dîner avec moi ce soir. – Désolé, je n’ai pas le temps, il y a trop à faire au bureau.',
        en: 'Come and have dinner with me tonight. – Sorry, I haven’t got time. There’s too much to do at the office.',
      },
      why: {
        fr: '« 公司 » (gōngsī), l’entreprise, est l’endroit où il reste travailler. On ne va donc pas manger.',
        en: '公司 (gōngsī), the company, is where he stays to work. So there is no dinner out.',
        zh: '他晚上在公司工作，不能去吃饭。',
      },
    },
    {
      say: ['你听，那是谁？真好听！', '是我朋友安娜，她会很多中文歌。'],
      picture: 'sing',
      meaning: {
        fr: 'Écoute, c’est qui ? C’est vraiment beau ! – C’est mon amie Anna, elle connaît beaucoup de chansons en chinois.',
        en: 'Listen, who’s that? It sounds lovely! – It’s my friend Anna. She knows lots of Chinese songs.',
      },
      why: {
        fr: '« 好听 » (hǎotīng) se dit de ce qui est agréable à écouter, et « 歌 » (gē) est une chanson : Anna chante.',
        en: '好听 (hǎotīng) is said of what is nice to listen to, and 歌 (gē) is a song: Anna is singing.',
        zh: '他们听见了歌，安娜在唱歌。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['小李，我在饭店，没有钱了，你能来一下吗？', '他有什么问题？'],
      answer: '没有钱',
      wrong: ['没有车', '没有时间'],
      meaning: {
        fr: 'Xiao Li, je suis au restaurant et je n’ai plus d’argent, tu peux venir un instant ? – Quel est son problème ?',
        en: 'Xiao Li, I’m at a restaurant and I’ve run out of money. Can you come over for a moment? – What’s his problem?',
      },
      why: {
        fr: '« 没有钱了 » (méiyǒu qián le) : il n’a plus d’argent pour payer le repas, et c’est pour cela qu’il appelle un ami.',
        en: '没有钱了 (méiyǒu qián le): he has no money left for the meal, which is why he calls a friend.',
        zh: '他吃了饭，可是“没有钱了”。',
      },
    },
    {
      say: ['我七点半下班，去你家要一个小时，你们吃吧。', '他几点能到朋友家？'],
      answer: '八点半',
      wrong: ['七点半', '六点半'],
      meaning: {
        fr: 'Je finis le travail à sept heures et demie, et il faut une heure pour aller chez toi ; mangez sans moi. – À quelle heure peut-il être chez son ami ?',
        en: 'I finish work at half past seven, and it takes an hour to get to your place. You go ahead and eat. – What time can he get to his friend’s home?',
      },
      why: {
        fr: 'Sept heures et demie, plus une heure, 一个小时 (yí ge xiǎoshí), font huit heures et demie. À sept heures et demie, il quitte seulement le travail, 下班.',
        en: 'Half past seven and an hour, 一个小时 (yí ge xiǎoshí), make half past eight. At half past seven he only leaves work, 下班.',
        zh: '七点半下班，再过一个小时是八点半。',
      },
    },
    {
      say: ['喂，您好，我是安娜的同学马克，请问她在家吗？', '谁打了这个电话？'],
      answer: '马克',
      wrong: ['安娜', '老师'],
      meaning: {
        fr: 'Allô, bonjour, je suis Mark, un camarade d’Anna ; est-elle à la maison, s’il vous plaît ? – Qui a passé cet appel ?',
        en: 'Hello, I’m Mark, Anna’s classmate. Is she at home, please? – Who made this call?',
      },
      why: {
        fr: '« 安娜的同学 » (Ānnà de tóngxué), c’est le camarade d’Anna, et il s’appelle Mark. Anna est celle qu’il demande.',
        en: '安娜的同学 (Ānnà de tóngxué) is Anna’s classmate, and his name is Mark. Anna is the one he asks for.',
        zh: '打电话的人是安娜的同学，他叫马克。',
      },
    },
    {
      say: ['星期天我有事，星期六上午也有课，我们星期六三点见吧。', '他们什么时候见？'],
      answer: '星期六下午',
      wrong: ['星期六上午', '星期天下午'],
      meaning: {
        fr: 'Dimanche, je suis pris, et samedi matin, j’ai cours ; voyons-nous samedi à trois heures. – Quand se voient-ils ?',
        en: 'I’m busy on Sunday, and on Saturday morning I have class. Let’s meet at three on Saturday. – When are they meeting?',
      },
      why: {
        fr: 'Samedi à trois heures, « 三点 » (sān diǎn), c’est l’après-midi : 下午 (xiàwǔ). Le matin, il a cours.',
        en: 'Three o’clock, 三点 (sān diǎn), on Saturday is in the afternoon: 下午 (xiàwǔ). In the morning he has class.',
        zh: '星期六上午有课，三点是下午。',
      },
    },
    {
      say: ['王明和他妹妹也想去，你和我坐前边，他们坐后边。', '车上有几个人？'],
      answer: '四个',
      wrong: ['三个', '两个'],
      meaning: {
        fr: 'Wang Ming et sa petite sœur veulent venir aussi ; toi et moi, on se met devant, et eux derrière. – Combien y a-t-il de personnes dans la voiture ?',
        en: 'Wang Ming and his younger sister want to come too. You and I will sit in front, and they’ll sit in the back. – How many people are in the car?',
      },
      why: {
        fr: 'Deux devant, « 你和我 » (nǐ hé wǒ), et deux derrière, Wang Ming et sa sœur : quatre.',
        en: 'Two in front, 你和我 (nǐ hé wǒ), and two in the back, Wang Ming and his sister: four.',
        zh: '前边两个人，后边两个人，车上有四个人。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '电影',
      picture: 'television',
      fits: false,
      why: {
        fr: '« 电影 » (diànyǐng), c’est un film. L’appareil de l’image est une télévision : 电视 (diànshì).',
        en: '电影 (diànyǐng) is a film. The thing in the picture is a television: 电视 (diànshì).',
        zh: '图片上是电视。看电影可以去电影院。',
      },
    },
    {
      read: '生病',
      picture: 'ill',
      fits: true,
      why: {
        fr: '« 生病 » (shēngbìng), c’est tomber malade ; le thermomètre le montre.',
        en: '生病 (shēngbìng) is to fall ill; the thermometer shows it.',
        zh: '图片上的人生病了，在量体温。',
      },
    },
    {
      read: '医院',
      picture: 'school',
      fits: false,
      why: {
        fr: '« 医院 » (yīyuàn), c’est l’hôpital, où travaillent les médecins, 医生. L’image montre une école : 学校 (xuéxiào).',
        en: '医院 (yīyuàn) is a hospital, where doctors, 医生, work. The picture shows a school: 学校 (xuéxiào).',
        zh: '医生在“医院”工作，图片上是学校。',
      },
    },
    {
      read: '坐飞机',
      picture: 'take_plane',
      fits: true,
      why: {
        fr: '« 飞机 » (fēijī), « la machine qui vole », est l’avion, et « 坐 » (zuò) se dit de tout ce qu’on prend assis.',
        en: '飞机 (fēijī), the “flying machine”, is a plane, and 坐 (zuò) is said of anything one rides sitting.',
        zh: '图片上的人要坐飞机。',
      },
    },
    {
      read: '吃面条儿',
      picture: 'eat_noodles',
      fits: true,
      why: {
        fr: '« 面条儿 » (miàntiáor), ce sont les nouilles, ici dans un bol fumant. « 面包 » (miànbāo) serait du pain.',
        en: '面条儿 (miàntiáor) are noodles, here in a steaming bowl. 面包 (miànbāo) would be bread.',
        zh: '图片上的女孩子在吃面条儿。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '李月，认识一下，这是我男朋友。',
      picture: 'couple',
      meaning: {
        fr: 'Li Yue, je te présente mon petit ami.',
        en: 'Li Yue, this is my boyfriend. I’d like you two to meet.',
      },
      why: {
        fr: '« 男朋友 » (nánpéngyou), c’est le petit ami : on cherche donc un couple.',
        en: '男朋友 (nánpéngyou) is a boyfriend, so it is the picture of a couple.',
        zh: '图片上的两个人是男女朋友。',
      },
    },
    {
      read: '安娜明天回国，大家都有点儿不高兴。',
      picture: 'sad',
      meaning: {
        fr: 'Anna rentre demain dans son pays ; tout le monde est un peu triste.',
        en: 'Anna’s going back to her country tomorrow. Everyone’s a bit sad.',
      },
      why: {
        fr: '« 回国 » (huí guó), c’est rentrer dans son pays. Ses amis en sont « 不高兴 » (bù gāoxìng), pas contents.',
        en: '回国 (huí guó) is to go back to one’s country. It makes her friends 不高兴 (bù gāoxìng), not happy.',
        zh: '朋友要回国了，所以大家不高兴。',
      },
    },
    {
      read: '我在开车，不能打电话，晚上再说吧。',
      picture: 'driver',
      meaning: {
        fr: 'Je conduis, je ne peux pas téléphoner ; parlons-en ce soir.',
        en: 'I’m driving, so I can’t talk on the phone. Let’s talk this evening.',
      },
      why: {
        fr: '« 在开车 » (zài kāichē) : être en train de conduire. « 再说 » (zài shuō), c’est en reparler plus tard.',
        en: '在开车 (zài kāichē) is to be driving. 再说 (zài shuō) is to talk about it later.',
        zh: '开车的人不能打电话，所以晚上再说。',
      },
    },
    {
      read: '这是我朋友的女儿，她还不会说话。',
      picture: 'baby',
      meaning: {
        fr: 'C’est la fille de mon amie ; elle ne sait pas encore parler.',
        en: 'This is my friend’s daughter. She can’t talk yet.',
      },
      why: {
        fr: '« 还不会说话 » (hái bú huì shuōhuà) : elle ne sait pas encore parler, c’est donc un bébé.',
        en: '还不会说话 (hái bú huì shuōhuà): she can’t talk yet, so she is a baby.',
        zh: '“还不会说话”的孩子很小。',
      },
    },
    {
      read: '两点了，我们上课吧，请大家不要玩手机。',
      picture: 'teacher',
      meaning: {
        fr: 'Il est deux heures, commençons le cours ; que tout le monde laisse son téléphone, s’il vous plaît.',
        en: 'It’s two o’clock, so let’s start the class. Please don’t play on your phones, everyone.',
      },
      why: {
        fr: '« 上课 » (shàngkè), c’est avoir cours ; celle qui le dit à toute la classe, « 大家 » (dàjiā), est le professeur.',
        en: '上课 (shàngkè) is to have class; whoever says this to everyone, 大家 (dàjiā), is the teacher.',
        zh: '对学生们说“上课”的人是老师。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '喂，你现在能说话吗？',
      answer: '我在上课，中午再打吧。',
      meaning: {
        fr: 'Allô, tu peux parler maintenant ? – Je suis en cours, rappelle à midi.',
        en: 'Hello, can you talk now? – I’m in class. Call again at noon.',
      },
      why: {
        fr: '« 再打 » (zài dǎ), c’est rappeler : le mot « 电话 » est sous-entendu.',
        en: '再打 (zài dǎ) is to call again: the word 电话 is left out.',
        zh: '“再打”就是再打电话，他现在上课，不能说话。',
      },
    },
    {
      read: '小王，你的车在哪儿？',
      answer: '电影院外边。',
      meaning: {
        fr: 'Xiao Wang, où est ta voiture ? – Devant le cinéma.',
        en: 'Xiao Wang, where’s your car? – Outside the cinema.',
      },
      why: {
        fr: '« 哪儿 » (nǎr) demande un endroit : devant le cinéma, 电影院 (diànyǐngyuàn).',
        en: '哪儿 (nǎr) asks for a place: outside the cinema, 电影院 (diànyǐngyuàn).',
        zh: '“哪儿”问地方，“电影院外边”是地方。',
      },
    },
    {
      read: '马克的汉语怎么样？',
      answer: '非常好，他女朋友是北京人。',
      meaning: {
        fr: 'Comment est le chinois de Mark ? – Très bon, sa petite amie est de Pékin.',
        en: 'How’s Mark’s Chinese? – Very good. His girlfriend’s from Beijing.',
      },
      why: {
        fr: '« 怎么样 » (zěnmeyàng) demande un avis : 非常好 (fēicháng hǎo), très bon. La petite amie explique pourquoi.',
        en: '怎么样 (zěnmeyàng) asks how something is: 非常好 (fēicháng hǎo), very good. The girlfriend explains why.',
        zh: '“怎么样”问好不好，“非常好”是回答。',
      },
    },
    {
      read: '对不起，我今天不能去你家了。',
      answer: '没关系，你忙吧。',
      meaning: {
        fr: 'Désolé, je ne peux plus aller chez toi aujourd’hui. – Ce n’est pas grave, je te laisse à tes affaires.',
        en: 'Sorry, I can’t come to your place today after all. – It doesn’t matter. I know you’re busy.',
      },
      why: {
        fr: 'À « 对不起 » (duìbuqǐ), pardon, on répond « 没关系 » (méi guānxi), « ce n’est pas grave ».',
        en: 'The reply to 对不起 (duìbuqǐ), “sorry”, is 没关系 (méi guānxi), “it doesn’t matter”.',
        zh: '别人说“对不起”，可以回答“没关系”。',
      },
    },
    {
      read: '谁想吃包子？',
      answer: '我！给我两个，谢谢。',
      meaning: {
        fr: 'Qui veut des petits pains farcis ? – Moi ! Donne-m’en deux, merci.',
        en: 'Who wants some steamed buns? – Me! Give me two, please.',
      },
      why: {
        fr: '« 谁 » (shéi) demande qui : 我 (wǒ), moi. « 两个 », ce sont deux petits pains farcis.',
        en: '谁 (shéi) asks who: 我 (wǒ), me. 两个 are two buns.',
        zh: '“谁”问人，回答“我”；“两个”是两个包子。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '____，你好，王老师在学校吗？',
      answer: '喂',
      meaning: {
        fr: 'Allô, bonjour, est-ce que le professeur Wang est à l’école ?',
        en: 'Hello, is Teacher Wang at school?',
      },
      why: {
        fr: '« 喂 » (wèi), allô, ouvre un appel téléphonique, avant même « 你好 ».',
        en: '喂 (wèi), “hello”, opens a phone call, even before 你好.',
        zh: '打电话的时候，先说“喂”。',
      },
    },
    {
      read: '我们下午三点在医院外边____，好吗？',
      answer: '见',
      meaning: {
        fr: 'On se retrouve à trois heures de l’après-midi devant l’hôpital, d’accord ?',
        en: 'Let’s meet outside the hospital at three in the afternoon, OK?',
      },
      why: {
        fr: 'Une heure et un lieu : on convient de se voir, 见 (jiàn). Dans une phrase, le verbe vient après l’heure et le lieu.',
        en: 'A time and a place: they agree to meet, 见 (jiàn). The verb comes after the time and the place.',
        zh: '说了时间和地方，最后说“见”。',
      },
    },
    {
      read: '星期六上午你有____吗？我们去买东西吧。',
      answer: '时间',
      meaning: {
        fr: 'Tu as le temps samedi matin ? Allons faire des courses.',
        en: 'Do you have time on Saturday morning? Let’s go shopping.',
      },
      why: {
        fr: 'Après « 有 », il manque un nom : 有时间 (yǒu shíjiān), avoir le temps.',
        en: 'After 有 a noun is missing: 有时间 (yǒu shíjiān), to have time.',
        zh: '问朋友能不能来，可以说“有时间吗”。',
      },
    },
    {
      read: '你看，小猫正在____小狗说话呢！',
      answer: '和',
      meaning: {
        fr: 'Regarde, le petit chat parle avec le petit chien !',
        en: 'Look, the kitten’s talking to the little dog!',
      },
      why: {
        fr: '« 和 » (hé), avec, se place devant le verbe : 和小狗说话 (hé xiǎo gǒu shuōhuà), parler avec le petit chien.',
        en: '和 (hé), “with”, stands before the verb: 和小狗说话 (hé xiǎo gǒu shuōhuà), to talk with the little dog.',
        zh: '说话要有两个：小猫“和”小狗说话。',
      },
    },
    {
      read: '你在上海认识____少人？',
      answer: '多',
      meaning: {
        fr: 'Combien de personnes connais-tu à Shanghai ?',
        en: 'How many people do you know in Shanghai?',
      },
      why: {
        fr: '« 多少 » (duōshao), « beaucoup-peu », demande combien.',
        en: '多少 (duōshao), “many-few”, asks how many.',
        zh: '问数字用“多少”。',
      },
    },
  ],
} satisfies Hsk1Paper;
