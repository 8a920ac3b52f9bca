/*
 * Supplies a complete set of level-three Chinese exercises as one static object, with no logic of
 * its own. The object splits into listening, reading and writing; each section is a list of parts,
 * and each part is a list of items of one exercise kind. An item pairs a Chinese prompt with its
 * solution, a French and English translation, and an explanation in French, English and Chinese.
 * The type import is erased at compile time and serves only the check at the end of the object, so
 * loading this module pulls in no other code.
 */
import type { SampleSource } from './paper-source';

/**
 * Items carry no kind field, so position and shape identify the exercise. Picture items hold a
 * boolean `fits`; the others keep `answer` apart from exactly two `wrong` choices. `say` is an
 * array for dialogues, one 男：/女： turn per entry, and a plain string for monologues. `____` marks
 * the gap `answer` fills; ` / ` separates fragments that `answer` must use up. Edit prompt,
 * answer, `meaning` and `why` together: 四点半 plus 四十分钟 gives 五点十分, and the explanations repeat that
 * sum. `satisfies` checks the shape against `SampleSource` yet keeps the inferred type, which an
 * annotation would replace.
 */
export default {
  listening: [
    [
      {
        say: '大家都看我这儿，一、二、三！啊，有人没看，再来一张。',
        picture: 'take_photo',
        fits: true,
        meaning: {
          fr: 'Regardez tous par ici. Un, deux, trois ! Ah, quelqu’un ne regardait pas, on en refait une.',
          en: 'Everybody, look over here. One, two, three! Oh, somebody wasn’t looking. Let’s take another one.',
        },
        why: {
          fr: 'Compter jusqu’à trois et en refaire une, « 再来一张 » (zài lái yì zhāng) : c’est ce que dit qui prend une photo. Le mot 拍照 n’est pas prononcé.',
          en: 'Counting to three and taking another one, 再来一张 (zài lái yì zhāng), is what a photographer does. The word 拍照 isn’t said.',
          zh: '照相的时候，常常说“一、二、三”，照得不好就再来一张。图片上的人正在拍照。',
        },
      },
      {
        say: '叔叔是公交车司机，这条路他已经开了二十年。',
        picture: 'taxi_driver',
        fits: false,
        meaning: {
          fr: 'Mon oncle est chauffeur de bus, il fait ce trajet depuis vingt ans.',
          en: 'My uncle is a bus driver. He has been driving this route for twenty years.',
        },
        why: {
          fr: '« 司机 » (sījī), c’est un chauffeur, ici de bus : 公交车 (gōngjiāochē). Celui de l’image a un taxi.',
          en: '司机 (sījī) is a driver, here of a bus: 公交车 (gōngjiāochē). The one in the picture has a taxi.',
          zh: '叔叔开的是公交车，图片上的人开出租车。',
        },
      },
      {
        say: '小狗丢了，妹妹哭了一个晚上。',
        picture: 'sad',
        fits: true,
        meaning: {
          fr: 'Le petit chien s’est perdu, et ma petite sœur a pleuré toute la soirée.',
          en: 'The little dog got lost, and my younger sister cried all evening.',
        },
        why: {
          fr: '« 哭 » (kū), c’est pleurer : le visage de l’image a une larme. « 丢了 » (diū le) dit que le chien s’est perdu.',
          en: '哭 (kū) is “to cry”: the face in the picture has a tear. 丢了 (diū le) says that the dog is lost.',
          zh: '图片上的脸在哭。小狗不见了，妹妹很难过。',
        },
      },
      {
        say: '坐这个虽然比飞机慢得多，可是路上可以一直看海。',
        picture: 'ship',
        fits: true,
        meaning: {
          fr: 'Avec ça, on va bien moins vite qu’en avion, mais on voit la mer pendant tout le trajet.',
          en: 'This is much slower than a plane, but you can see the sea all the way.',
        },
        why: {
          fr: 'On voit la mer, 海 (hǎi), pendant tout le trajet : il s’agit d’un bateau, 船 (chuán). L’avion ne sert que de comparaison.',
          en: 'One sees the sea, 海 (hǎi), all the way: this is a ship, 船 (chuán). The plane is only there to compare.',
          zh: '路上可以一直看海，说的是坐船。飞机只是用来比较的。',
        },
      },
      {
        say: '她洗完澡，头发还没干就睡着了。',
        picture: 'haircut',
        fits: false,
        meaning: {
          fr: 'Après sa douche, elle s’est endormie avant que ses cheveux soient secs.',
          en: 'After her shower she fell asleep before her hair was dry.',
        },
        why: {
          fr: 'Ses cheveux, 头发 (tóufa), sont encore mouillés : « 没干 » (méi gān), pas secs. Sur l’image, on les coupe.',
          en: 'Her hair, 头发 (tóufa), is still wet: 没干 (méi gān), “not dry”. In the picture it is being cut.',
          zh: '句子说的是洗澡、睡觉，图片上的人在理发。',
        },
      },
      {
        say: '刚才还有太阳呢，怎么突然刮起大风来了？',
        picture: 'rain',
        fits: false,
        meaning: {
          fr: 'Il y avait du soleil il y a un instant, pourquoi un grand vent s’est-il levé tout à coup ?',
          en: 'The sun was out a moment ago. Why is there suddenly such a strong wind?',
        },
        why: {
          fr: '« 刮风 » (guā fēng), c’est le vent qui souffle. L’image montre la pluie : 下雨 (xiàyǔ).',
          en: '刮风 (guā fēng) is said of wind that blows. The picture shows rain: 下雨 (xiàyǔ).',
          zh: '句子说的是刮风，图片上在下雨。',
        },
      },
      {
        say: '一到这个节日，家家门口都有红色的灯。',
        picture: 'new_year',
        fits: true,
        meaning: {
          fr: 'Dès qu’arrive cette fête, il y a des lanternes rouges à toutes les portes.',
          en: 'When this festival comes, there are red lanterns at every door.',
        },
        why: {
          fr: 'Des lanternes, 灯 (dēng), rouges à chaque porte : c’est le Nouvel An chinois, avec les pétards de l’image.',
          en: 'Red lanterns, 灯 (dēng), at every door: this is Chinese New Year, with the firecrackers of the picture.',
          zh: '过年的时候，很多人家门口有红灯笼。图片上还有鞭炮。',
        },
      },
      {
        say: '姐姐第一次穿裙子，都不知道怎么走路了。',
        picture: 'trousers',
        fits: false,
        meaning: {
          fr: 'C’est la première fois que ma grande sœur met une jupe, elle ne sait même plus comment marcher.',
          en: 'My older sister is wearing a skirt for the first time and doesn’t know how to walk in it.',
        },
        why: {
          fr: '« 裙子 » (qúnzi), c’est une jupe ou une robe. L’image montre un pantalon : 裤子 (kùzi). Les deux se comptent avec « 条 ».',
          en: '裙子 (qúnzi) is a skirt or a dress. The picture shows trousers: 裤子 (kùzi). Both are counted with 条.',
          zh: '图片上是裤子，不是裙子。',
        },
      },
      {
        say: '他发烧了，医生让他在家休息两天。',
        picture: 'ill_in_bed',
        fits: true,
        meaning: {
          fr: 'Il a de la fièvre, et le médecin lui a dit de se reposer deux jours à la maison.',
          en: 'He has a fever, and the doctor has told him to rest at home for two days.',
        },
        why: {
          fr: '« 发烧 » (fāshāo), avoir de la fièvre : l’image montre un thermomètre et quelqu’un au lit.',
          en: '发烧 (fāshāo) is to have a fever: the picture shows a thermometer and somebody in bed.',
          zh: '图片上有一个生病的人，还有一个人在床上休息。',
        },
      },
      {
        say: '弟弟饿坏了，两大碗面条儿一会儿就吃完了。',
        picture: 'eat_rice',
        fits: false,
        meaning: {
          fr: 'Mon petit frère mourait de faim, il a fini deux grands bols de nouilles en un instant.',
          en: 'My younger brother was starving and finished two big bowls of noodles in no time.',
        },
        why: {
          fr: 'Les bols sont pleins de nouilles, 面条儿 (miàntiáor) ; le garçon de l’image a du riz, 米饭 (mǐfàn). « 饿坏了 » (è huài le) : mort de faim.',
          en: 'The bowls are full of noodles, 面条儿 (miàntiáor); the boy in the picture has rice, 米饭 (mǐfàn). 饿坏了 (è huài le) is “starving”.',
          zh: '弟弟吃的是面条儿，图片上的孩子在吃米饭。',
        },
      },
    ],
    [
      {
        say: ['男：这是你第一次做蛋糕吧？', '女：第一次？前面那五个都做坏了。'],
        ask: '女的做过几个蛋糕？',
        answer: '六个',
        wrong: ['五个', '一个'],
        meaning: {
          fr: 'C’est la première fois que tu fais un gâteau, non ? – La première fois ? J’ai raté les cinq d’avant. – Combien de gâteaux la femme a-t-elle faits ?',
          en: 'This is the first time you’ve made a cake, isn’t it? – The first time? The five before it all went wrong. – How many cakes has the woman made?',
        },
        why: {
          fr: 'Cinq gâteaux ratés, « 都做坏了 » (dōu zuò huài le), et celui qu’ils ont devant eux : six.',
          en: 'Five cakes that went wrong, 都做坏了 (dōu zuò huài le), and the one in front of them make six.',
          zh: '前面做坏了五个，加上这一个，一共六个。',
        },
      },
      {
        say: ['女：邻居家的狗怎么一见你就跑过来？', '男：我每天下班回来，都会给它带一块肉。'],
        ask: '狗为什么喜欢男的？',
        answer: '他给狗吃的',
        wrong: ['他养过这只狗', '他常和狗玩'],
        meaning: {
          fr: 'Pourquoi le chien des voisins accourt-il dès qu’il te voit ? – Tous les jours, en rentrant du travail, je lui apporte un morceau de viande. – Pourquoi le chien aime-t-il l’homme ?',
          en: 'Why does the neighbours’ dog come running as soon as it sees you? – Every day when I come home from work, I bring it a piece of meat. – Why does the dog like the man?',
        },
        why: {
          fr: 'Il lui apporte de la viande, « 一块肉 » (yí kuài ròu), donc à manger. Le chien est aux voisins, 邻居 (línjū).',
          en: 'He brings it a piece of meat, 一块肉 (yí kuài ròu), so something to eat. The dog belongs to the neighbours, 邻居 (línjū).',
          zh: '男的每天带肉给狗吃，所以狗喜欢他。',
        },
      },
      {
        say: ['男：我的黑伞呢？我刚才还看见它在门口。', '女：经理拿走了，他以为是自己的。'],
        ask: '伞为什么不见了？',
        answer: '经理拿错了',
        wrong: ['男的忘了带', '女的借走了'],
        meaning: {
          fr: 'Où est mon parapluie noir ? Je l’ai encore vu à l’entrée tout à l’heure. – Le directeur l’a pris, il croyait que c’était le sien. – Pourquoi le parapluie a-t-il disparu ?',
          en: 'Where’s my black umbrella? I saw it by the door just now. – The manager took it. He thought it was his own. – Why has the umbrella disappeared?',
        },
        why: {
          fr: '« 以为 » (yǐwéi), c’est croire à tort : le directeur pensait que le parapluie était à lui, mais il s’est trompé.',
          en: '以为 (yǐwéi) is to think something that isn’t so: the manager took the umbrella for his own.',
          zh: '“以为”说的是想错了：经理觉得伞是自己的，其实不是。',
        },
      },
      {
        say: ['男：医生，我的脚什么时候能踢球？', '女：您都六十八了，还是先练习走路吧。'],
        ask: '医生是什么意思？',
        answer: '现在不能踢球',
        wrong: ['很快就能踢球', '以后要少走路'],
        meaning: {
          fr: 'Docteur, quand est-ce que mon pied me permettra de jouer au football ? – Vous avez soixante-huit ans, commencez donc par vous exercer à marcher. – Que veut dire la médecin ?',
          en: 'Doctor, when will my foot be ready for football? – You’re sixty-eight. Better practise walking first. – What does the doctor mean?',
        },
        why: {
          fr: '« 先练习走路 » (xiān liànxí zǒulù), d’abord s’exercer à marcher : le football attendra.',
          en: '先练习走路 (xiān liànxí zǒulù), practise walking first: football will have to wait.',
          zh: '医生让他先练习走路，就是说现在还不能踢球。',
        },
      },
      {
        say: ['女：咱们去体育馆，是打车还是坐地铁？', '男：你看看外面，那些车还没有走路的人快呢。'],
        ask: '他们最可能怎么去？',
        answer: '坐地铁',
        wrong: ['打车', '自己开车'],
        meaning: {
          fr: 'Pour aller au gymnase, on prend un taxi ou le métro ? – Regarde dehors, les voitures vont moins vite que les piétons. – Comment vont-ils très probablement y aller ?',
          en: 'Shall we take a taxi or the underground to the sports centre? – Look outside. Those cars are slower than the people on foot. – How will they most likely get there?',
        },
        why: {
          fr: 'Les voitures n’avancent pas : « 没有走路的人快 » (méiyǒu zǒulù de rén kuài), moins vite que les piétons. Des deux idées de la femme, il reste le métro.',
          en: 'The cars hardly move: 没有走路的人快 (méiyǒu zǒulù de rén kuài), not as fast as people on foot. Of the woman’s two ideas, the underground is left.',
          zh: '路上的车走得太慢，打车不合适，所以他们很可能坐地铁。',
        },
      },
      {
        say: ['女：会议快结束了吧？', '男：经理刚才说“最后讲一句”，我看大概还要半个小时。'],
        ask: '会议现在怎么样？',
        answer: '还在开',
        wrong: ['刚开始', '已经开完'],
        meaning: {
          fr: 'La réunion est bientôt finie, non ? – Le directeur vient d’annoncer « un dernier mot » ; à mon avis, il y en a encore pour une demi-heure. – Où en est la réunion ?',
          en: 'The meeting is nearly over, isn’t it? – The manager has just said “one last word”. I’d say it’ll take another half an hour. – How is the meeting going?',
        },
        why: {
          fr: '« 还要半个小时 » (hái yào bàn ge xiǎoshí) : malgré le « dernier mot » du directeur, elle continue.',
          en: '还要半个小时 (hái yào bàn ge xiǎoshí), another half an hour: in spite of the manager’s “last word”, it goes on.',
          zh: '男的觉得还要半个小时，所以会议还没结束。',
        },
      },
      {
        say: ['男：这房子太旧了，咱们搬家吧。', '女：旧是旧，可是出门就有公园和学校，地铁站也不远。'],
        ask: '女的为什么不想搬家？',
        answer: '附近很方便',
        wrong: ['房子还很新', '邻居很热情'],
        meaning: {
          fr: 'Cette maison est trop vieille, déménageons. – Vieille, oui, mais il y a un parc et une école juste devant la porte, et le métro n’est pas loin. – Pourquoi la femme ne veut-elle pas déménager ?',
          en: 'This house is too old. Let’s move. – Old, yes, but there’s a park and a school on the doorstep, and the underground isn’t far. – Why doesn’t the woman want to move?',
        },
        why: {
          fr: 'Tout est à deux pas : le quartier est pratique, 方便 (fāngbiàn). « 旧是旧，可是…… » (jiù shì jiù, kěshì…) admet que la maison est vieille avant de la défendre.',
          en: 'Everything is close by, so it is convenient, 方便 (fāngbiàn). 旧是旧，可是…… (jiù shì jiù, kěshì…) admits that the house is old before defending it.',
          zh: '公园、学校、地铁站都在附近，生活很方便。“旧是旧”说明她也觉得房子旧。',
        },
      },
      {
        say: ['女：你的中文名字怎么叫“笑笑”？', '男：老师说我上课的时候总是在笑，这个名字最合适。'],
        ask: '关于男的，可以知道什么？',
        answer: '他很爱笑',
        wrong: ['他是老师', '他不想上课'],
        meaning: {
          fr: 'Pourquoi ton nom chinois est-il « Xiaoxiao » ? – Mon professeur dit que je ris tout le temps en cours et que c’est le nom qui me va le mieux. – Que sait-on de l’homme ?',
          en: 'Why is your Chinese name “Xiaoxiao”? – My teacher says that I’m always laughing in class, and that this name suits me best. – What do we know about the man?',
        },
        why: {
          fr: '« 总是在笑 » (zǒngshì zài xiào), il rit tout le temps, et son nom le dit aussi : 笑笑. Le professeur, 老师 (lǎoshī), c’est quelqu’un d’autre.',
          en: '总是在笑 (zǒngshì zài xiào): he is always laughing, and his name says so too, 笑笑. The teacher, 老师 (lǎoshī), is somebody else.',
          zh: '“总是在笑”就是很爱笑，所以他叫“笑笑”。老师是给他名字的人。',
        },
      },
      {
        say: ['男：喂，我在电影院门口，你怎么还没来？', '女：我也在门口啊！等等，你在北京路还是南京路？'],
        ask: '他们为什么没见到？',
        answer: '有人走错了地方',
        wrong: ['电影院还没开门', '他们记错了时间'],
        meaning: {
          fr: 'Allô, je suis devant le cinéma, pourquoi n’es-tu pas encore là ? – Mais moi aussi, je suis devant ! Attends, tu es rue de Pékin ou rue de Nankin ? – Pourquoi ne se sont-ils pas vus ?',
          en: 'Hello, I’m outside the cinema. Why aren’t you here yet? – But I’m outside it too! Wait, are you in Beijing Road or in Nanjing Road? – Why haven’t they met?',
        },
        why: {
          fr: 'Chacun attend devant un cinéma, mais pas dans la même rue, 路 (lù) : l’un des deux s’est trompé d’endroit.',
          en: 'Each is waiting outside a cinema, but not in the same road, 路 (lù): one of the two has gone to the wrong place.',
          zh: '两个人都在电影院门口，可是一个在北京路，一个在南京路。',
        },
      },
      {
        say: ['女：这张照片上，你怎么比哥哥高这么多？', '男：那时候我才五岁，是站在椅子上照的。'],
        ask: '那时候，两个人谁高？',
        answer: '哥哥',
        wrong: ['男的', '一样高'],
        meaning: {
          fr: 'Sur cette photo, comment se fait-il que tu sois tellement plus grand que ton frère aîné ? – Je n’avais que cinq ans, on m’avait mis debout sur une chaise. – À l’époque, lequel des deux était le plus grand ?',
          en: 'How come you’re so much taller than your older brother in this photo? – I was only five then, and I was standing on a chair. – Which of the two was taller at that time?',
        },
        why: {
          fr: '« 站在椅子上 » (zhàn zài yǐzi shang), debout sur une chaise : il n’est plus grand que sur la photo. À cinq ans, il était plus petit que son aîné.',
          en: '站在椅子上 (zhàn zài yǐzi shang), standing on a chair: he is taller only in the photo. At five he was smaller than his older brother.',
          zh: '男的站在椅子上，所以照片里看起来高，其实那时候哥哥更高。',
        },
      },
    ],
    [
      {
        say: [
          '女：你好，这条裙子能换一条大的吗？',
          '男：您买的时候没试吗？',
          '女：试了，正合适。可是后来放了十天假，我天天在家吃。',
          '男：没关系，我去给您拿一条。',
        ],
        ask: '女的为什么要换裙子？',
        answer: '她变胖了',
        wrong: ['她买错了', '裙子坏了'],
        meaning: {
          fr: 'Bonjour, je peux échanger cette jupe contre une plus grande ? – Vous ne l’aviez pas essayée en l’achetant ? – Si, elle m’allait très bien. Mais ensuite, j’ai eu dix jours de congé, et je n’ai fait que manger à la maison. – Ce n’est rien, je vais vous en chercher une. – Pourquoi la femme veut-elle échanger la jupe ?',
          en: 'Hello, can I change this skirt for a bigger one? – Didn’t you try it on when you bought it? – I did, and it fitted perfectly. But then I had ten days off and spent them at home eating. – That’s all right, I’ll go and get you one. – Why does the woman want to change the skirt?',
        },
        why: {
          fr: 'La jupe lui allait, « 正合适 » (zhèng héshì), mais elle a passé ses congés à manger : elle a grossi, 变胖了 (biàn pàng le).',
          en: 'The skirt fitted, 正合适 (zhèng héshì), but she spent her days off eating: she has put on weight, 变胖了 (biàn pàng le).',
          zh: '买的时候正合适，放假的时候天天吃，人变胖了，裙子就小了。',
        },
      },
      {
        say: [
          '男：您好，去哪儿？',
          '女：去高铁站，我的车五点开。',
          '男：现在都四点半了，到那儿要四十分钟。',
          '女：啊？那我先在手机上换一张晚一点儿的票。',
        ],
        ask: '女的大概几点能到高铁站？',
        answer: '五点十分',
        wrong: ['四点四十', '五点'],
        meaning: {
          fr: 'Bonjour, où allez-vous ? – À la gare TGV, mon train part à cinq heures. – Il est déjà quatre heures et demie, et il faut quarante minutes pour y aller. – Ah bon ? Alors je vais d’abord prendre un billet pour plus tard sur mon téléphone. – Vers quelle heure la femme arrivera-t-elle à la gare ?',
          en: 'Hello, where to? – To the high-speed railway station. My train leaves at five. – It’s already half past four, and it takes forty minutes to get there. – Oh? Then I’d better change my ticket for a later one on my phone first. – At about what time will the woman get to the station?',
        },
        why: {
          fr: 'Quatre heures et demie, 四点半 (sì diǎn bàn), plus quarante minutes : cinq heures dix. Son train sera parti depuis dix minutes.',
          en: 'Half past four, 四点半 (sì diǎn bàn), plus forty minutes makes ten past five. By then her train will have been gone for ten minutes.',
          zh: '四点半加上四十分钟是五点十分，那时候车已经开了。',
        },
      },
      {
        say: [
          '女：先生，我们超市还有十分钟关门。',
          '男：不好意思，我马上走。',
          '女：您每天晚上都来，可是什么也不买。',
          '男：我家空调坏了，还是你们这儿凉快。',
        ],
        ask: '男的为什么常来超市？',
        answer: '家里太热了',
        wrong: ['东西很新鲜', '他想买空调'],
        meaning: {
          fr: 'Monsieur, notre supermarché ferme dans dix minutes. – Excusez-moi, je m’en vais tout de suite. – Vous venez tous les soirs, mais vous n’achetez rien. – Ma climatisation est en panne, il fait meilleur chez vous. – Pourquoi l’homme vient-il souvent au supermarché ?',
          en: 'Sir, our supermarket closes in ten minutes. – Sorry, I’ll be off right away. – You come every evening, but you never buy anything. – My air conditioning has broken down. It’s nice and cool in here. – Why does the man often come to the supermarket?',
        },
        why: {
          fr: '« 凉快 » (liángkuai) se dit d’une fraîcheur agréable. Sans climatisation, 空调 (kōngtiáo), il fait trop chaud chez lui.',
          en: '凉快 (liángkuai) is said of a pleasant coolness. Without air conditioning, 空调 (kōngtiáo), it is too hot in his home.',
          zh: '他家的空调坏了，太热，所以到超市来凉快凉快。',
        },
      },
      {
        say: [
          '男：您好，我想借这三本书。',
          '女：对不起，您的卡上还有两本没还。',
          '男：不会吧？我上个月就都还了。',
          '女：等等，这张卡上的照片是一位女士。',
        ],
        ask: '男的怎么了？',
        answer: '拿了别人的卡',
        wrong: ['书借得太多了', '没有带照片'],
        meaning: {
          fr: 'Bonjour, je voudrais emprunter ces trois livres. – Désolée, il en reste deux à rendre sur votre carte. – Ce n’est pas possible, j’ai tout rendu le mois dernier. – Attendez, sur la photo de cette carte, il y a une dame. – Qu’est-il arrivé à l’homme ?',
          en: 'Hello, I’d like to borrow these three books. – Sorry, there are still two books on your card to be returned. – Surely not? I returned them all last month. – Wait, the photo on this card shows a lady. – What has happened to the man?',
        },
        why: {
          fr: 'La photo montre une dame, « 一位女士 » (yí wèi nǚshì) : la carte n’est pas à lui, et les deux livres non plus.',
          en: 'The photo shows a lady, 一位女士 (yí wèi nǚshì): the card isn’t his, and neither are the two books.',
          zh: '卡上的照片是一位女士，所以这不是男的的卡。',
        },
      },
      {
        say: [
          '女：你为什么想来我们宾馆？',
          '男：我喜欢跟人聊天儿，还会说三种外语。',
          '女：周末和节日也不能休息，可以吗？',
          '男：没问题，我这个人就怕没有事情做。',
        ],
        ask: '男的在做什么？',
        answer: '找工作',
        wrong: ['学外语', '选宾馆'],
        meaning: {
          fr: 'Pourquoi voulez-vous venir dans notre hôtel ? – J’aime parler avec les gens, et je connais trois langues étrangères. – On n’a pas congé non plus le week-end et les jours de fête, cela vous va ? – Pas de problème, ce que je crains, c’est de n’avoir rien à faire. – Que fait l’homme ?',
          en: 'Why would you like to come to our hotel? – I like chatting with people, and I speak three foreign languages. – There’s no time off at weekends or on holidays either. Is that all right? – No problem. What I’m afraid of is having nothing to do. – What is the man doing?',
        },
        why: {
          fr: 'On lui demande s’il accepte de ne pas avoir congé, « 不能休息 » (bù néng xiūxi) : il veut travailler à l’hôtel, pas y dormir.',
          en: 'He is asked whether he minds having no time off, 不能休息 (bù néng xiūxi): he wants to work at the hotel, not to stay there.',
          zh: '女的问他周末不休息行不行，他说自己会什么，他是来找工作的。',
        },
      },
      {
        say: '我搬来三年了，一个邻居也不认识。上个月电梯坏了，大家都走楼梯，走累了就坐下来聊一会儿。现在电梯好了，可我还是常常走楼梯。',
        ask: '他现在为什么还走楼梯？',
        answer: '想见见邻居',
        wrong: ['怕电梯坏了', '想锻炼身体'],
        meaning: {
          fr: 'J’ai emménagé il y a trois ans, et je ne connaissais aucun voisin. Le mois dernier, l’ascenseur est tombé en panne, tout le monde a pris l’escalier, et, une fois fatigués, on s’asseyait pour bavarder un peu. Maintenant, l’ascenseur remarche, mais je prends encore souvent l’escalier. – Pourquoi prend-il encore l’escalier ?',
          en: 'I moved here three years ago and didn’t know a single neighbour. Last month the lift broke down. Everybody took the stairs, and when we got tired, we sat down for a chat. Now the lift is working again, but I still often take the stairs. – Why does he still take the stairs?',
        },
        why: {
          fr: 'C’est dans l’escalier, 楼梯 (lóutī), qu’il a enfin rencontré ses voisins et bavardé, 聊 (liáo), avec eux. Il ne parle pas de sport.',
          en: 'It was on the stairs, 楼梯 (lóutī), that he at last met his neighbours and chatted, 聊 (liáo), with them. He doesn’t mention exercise.',
          zh: '以前他不认识邻居，走楼梯的时候才聊上天，所以他还想在那儿见到大家。',
        },
      },
      {
        say: '游客朋友们，大熊猫正在睡觉，请大家不要大声说话，也不要对着它照相。想看它吃饭的话，请下午四点再来。',
        ask: '游客现在应该怎么做？',
        answer: '安静一点儿',
        wrong: ['先去给它买吃的', '快点儿给它照相'],
        meaning: {
          fr: 'Chers visiteurs, le panda dort ; merci de ne pas parler fort et de ne pas le prendre en photo. Si vous voulez le voir manger, revenez à quatre heures de l’après-midi. – Que doivent faire les visiteurs maintenant ?',
          en: 'Dear visitors, the panda is asleep. Please don’t talk loudly, and don’t take photos of it. If you’d like to see it eat, please come back at four in the afternoon. – What should the visitors do now?',
        },
        why: {
          fr: '« 不要大声说话 » (búyào dàshēng shuōhuà), ne pas parler fort : il faut donc être plus calme, 安静 (ānjìng). Les photos sont interdites aussi.',
          en: '不要大声说话 (búyào dàshēng shuōhuà), “don’t talk loudly”, so they should be quieter, 安静 (ānjìng). Photos aren’t allowed either.',
          zh: '大熊猫在睡觉，所以游客要安静，也不能照相。',
        },
      },
      {
        say: '小李，我是王经理。明天的会换到后天上午九点，因为客人的飞机晚点了。请你告诉大家，地点不变，还在五层。',
        ask: '会议为什么换时间？',
        answer: '客人要晚到',
        wrong: ['经理生病了', '地点有变化'],
        meaning: {
          fr: 'Xiao Li, c’est le directeur Wang. La réunion de demain est reportée à après-demain, neuf heures du matin, parce que l’avion des clients a du retard. Préviens tout le monde, s’il te plaît : le lieu ne change pas, c’est toujours au cinquième. – Pourquoi faut-il changer l’heure de la réunion ?',
          en: 'Xiao Li, this is Manager Wang. Tomorrow’s meeting is moved to the day after tomorrow at nine in the morning, because our guests’ plane is late. Please tell everybody that the place stays the same, on floor five. – Why does the time of the meeting have to be changed?',
        },
        why: {
          fr: '« 晚点 » (wǎndiǎn) se dit d’un avion ou d’un train en retard. Le lieu, 地点 (dìdiǎn), ne change pas : « 不变 ».',
          en: '晚点 (wǎndiǎn) is said of planes and trains that are late. The place, 地点 (dìdiǎn), stays the same: 不变.',
          zh: '客人的飞机晚点了，所以会议换了时间。“地点不变”就是还在五层。',
        },
      },
      {
        say: '同学们，这次考试，做错第五题的人最多。不是因为它难，是因为很多人只读了一半就开始写了。',
        ask: '大家为什么做错了第五题？',
        answer: '没把题读完',
        wrong: ['觉得题太难', '写字写得太慢'],
        meaning: {
          fr: 'Les enfants, à cet examen, c’est la cinquième question que le plus d’élèves ont ratée. Non parce qu’elle était difficile, mais parce que beaucoup n’en avaient lu que la moitié quand ils ont commencé à écrire. – Pourquoi beaucoup ont-ils raté la cinquième question ?',
          en: 'Class, in this exam, question five is the one that most of you got wrong. Not because it was hard, but because many had read only half of it when they began to write. – Why did many get question five wrong?',
        },
        why: {
          fr: '« 只读了一半 » (zhǐ dú le yíbàn), ils n’en ont lu que la moitié. La difficulté, 难 (nán), est écartée par « 不是因为 ».',
          en: '只读了一半 (zhǐ dú le yíbàn): they read only half of it. That it was hard, 难 (nán), is ruled out by 不是因为.',
          zh: '老师说“只读了一半就开始写了”，就是没把题读完。题并不难。',
        },
      },
      {
        say: '我跑步跑得特别慢，慢得可以跟旁边走路的人聊天儿。可是我已经跑了十年，那些跑得比我快的朋友，现在都不跑了。',
        ask: '他觉得跑步的时候，什么最重要？',
        answer: '一直坚持',
        wrong: ['越跑越快', '有人聊天儿'],
        meaning: {
          fr: 'Je cours très lentement, si lentement que je peux bavarder avec les gens qui marchent à côté. Mais je cours depuis dix ans, alors que les amis qui couraient plus vite que moi ont tous arrêté. – Qu’est-ce qui compte le plus pour lui quand on court ?',
          en: 'I run very slowly, so slowly that I can chat with people walking beside me. But I’ve been running for ten years, and the friends who ran faster than I did have all stopped. – What does he think matters most in running?',
        },
        why: {
          fr: 'Il court depuis dix ans, « 已经跑了十年 » (yǐjīng pǎo le shí nián), et les plus rapides ont arrêté : l’important est de tenir, 坚持 (jiānchí). Bavarder montre seulement combien il est lent.',
          en: 'He has been running for ten years, 已经跑了十年 (yǐjīng pǎo le shí nián), and the faster ones have stopped: what matters is to keep going, 坚持 (jiānchí). The chatting only shows how slow he is.',
          zh: '他跑得慢，可是跑了十年；朋友们跑得快，可是都不跑了。所以坚持最重要。',
        },
      },
    ],
  ],
  reading: [
    [
      {
        read: '请____门关上，外面的声音太大了。',
        answer: '把',
        wrong: ['被', '跟'],
        meaning: {
          fr: 'Ferme la porte, s’il te plaît, il y a trop de bruit dehors.',
          en: 'Please close the door, it’s too noisy outside.',
        },
        why: {
          fr: '« 把 » (bǎ) place avant le verbe la chose à laquelle on fait quelque chose : 把门关上. « 被 » (bèi) dirait que la porte ferme quelqu’un.',
          en: '把 (bǎ) puts before the verb what something is done to: 把门关上. 被 (bèi) would say that the door closes somebody.',
          zh: '“把”后面是门，门是要关的东西。',
        },
      },
      {
        read: '那本词典____同学借走了，你先用我的吧。',
        answer: '被',
        wrong: ['为', '跟'],
        meaning: {
          fr: 'Ce dictionnaire a été emprunté par un camarade, prends le mien en attendant.',
          en: 'That dictionary has been borrowed by a classmate. Use mine for now.',
        },
        why: {
          fr: 'Le dictionnaire n’emprunte rien : on l’emprunte. « 被 » (bèi) introduit qui fait l’action.',
          en: 'The dictionary doesn’t borrow anything, it is borrowed. 被 (bèi) introduces the one who does it.',
          zh: '借词典的人是同学，“被”后面是做这件事的人。',
        },
      },
      {
        read: '你只要每天练习十分钟，____会有变化。',
        answer: '就',
        wrong: ['才', '又'],
        meaning: {
          fr: 'Il suffit de t’exercer dix minutes par jour pour voir un changement.',
          en: 'You only need to practise for ten minutes a day, and there’ll be a change.',
        },
        why: {
          fr: '« 只要……就…… » (zhǐyào… jiù…) : il suffit de… pour que… « 才 » (cái) va avec « 只有 », seulement si.',
          en: '只要……就…… (zhǐyào… jiù…) says that one thing is enough for another. 才 (cái) goes with 只有, “only if”.',
          zh: '“只要”和“就”一起用，“只有”和“才”一起用。',
        },
      },
      {
        read: '别____，医生说住两天院就能回家。',
        answer: '担心',
        wrong: ['放心', '小心'],
        meaning: {
          fr: 'Ne t’inquiète pas, le médecin dit qu’après deux jours à l’hôpital, il pourra rentrer.',
          en: 'Don’t worry. The doctor says it’s two days in hospital and then home.',
        },
        why: {
          fr: '« 别担心 » (bié dānxīn), ne pas s’inquiéter : la nouvelle est bonne. « 放心 » (fàngxīn), être tranquille, dit le contraire et irait sans « 别 ».',
          en: '别担心 (bié dānxīn) is “don’t worry”: the news is good. 放心 (fàngxīn), “to be at ease”, is the opposite and would stand without 别.',
          zh: '“别担心”就是“放心吧”。很快能回家，所以不用担心。',
        },
      },
      {
        read: '好久不见！你还____我吗？我是你的小学同学。',
        answer: '记得',
        wrong: ['懂得', '觉得'],
        meaning: {
          fr: 'Ça fait longtemps ! Tu te souviens encore de moi ? J’étais à l’école primaire avec toi.',
          en: 'Long time no see! Do you still remember me? I was at primary school with you.',
        },
        why: {
          fr: '« 记得 » (jìde), se souvenir, va avec une personne. « 觉得 » (juéde), trouver que, demande une opinion après lui.',
          en: '记得 (jìde), “to remember”, can be said of a person. 觉得 (juéde), “to think”, needs an opinion after it.',
          zh: '很长时间没见的人，可以问他“还记得我吗”。',
        },
      },
      {
        read: '外面来了一____出租车，是不是你叫的？',
        answer: '辆',
        wrong: ['双', '层'],
        meaning: {
          fr: 'Il y a un taxi dehors, c’est toi qui l’as appelé ?',
          en: 'There’s a taxi outside. Did you call it?',
        },
        why: {
          fr: 'Les véhicules se comptent avec « 辆 » (liàng). « 双 » (shuāng) compte les paires, « 层 » (céng) les étages.',
          en: 'Vehicles are counted with 辆 (liàng). 双 (shuāng) counts pairs, 层 (céng) storeys.',
          zh: '车的量词是“辆”；鞋和筷子用“双”，楼用“层”。',
        },
      },
      {
        read: '除了星期一，图书馆每天____开门。',
        answer: '都',
        wrong: ['才', '更'],
        meaning: {
          fr: 'La bibliothèque est ouverte tous les jours sauf le lundi.',
          en: 'The library is open every day except Monday.',
        },
        why: {
          fr: '« 除了……都…… » (chúle… dōu…) écarte une exception et dit que tout le reste est pareil.',
          en: '除了……都…… (chúle… dōu…) sets one exception apart and says that all the rest is alike.',
          zh: '“除了……都……”：只有星期一不开门，别的日子都开。',
        },
      },
      {
        read: '他____写完作业，笔还在手里呢，就睡着了。',
        answer: '刚',
        wrong: ['挺', '总'],
        meaning: {
          fr: 'Il venait de finir ses devoirs, il avait encore le stylo à la main, et il s’est endormi.',
          en: 'He had only just finished his homework, the pen still in his hand, when he fell asleep.',
        },
        why: {
          fr: 'Le stylo est encore dans sa main : il vient à peine de finir. C’est « 刚 » (gāng).',
          en: 'The pen is still in his hand, so he has only just finished: 刚 (gāng).',
          zh: '“刚”说的是很短时间以前，所以笔还在手里。',
        },
      },
      {
        read: '妹妹长得跟妈妈____，都是大眼睛。',
        answer: '一样',
        wrong: ['一直', '一定'],
        meaning: {
          fr: 'Ma petite sœur ressemble tout à fait à maman, elles ont toutes les deux de grands yeux.',
          en: 'My younger sister looks just like Mum. They both have big eyes.',
        },
        why: {
          fr: '« A 跟 B 一样 » (A gēn B yíyàng), A est comme B. « 一直 » (yìzhí), c’est « tout le temps », et « 一定 » (yídìng), « sûrement ».',
          en: 'A 跟 B 一样 (A gēn B yíyàng): A is like B. 一直 (yìzhí) is “all the time” and 一定 (yídìng) “certainly”.',
          zh: '两个人都是大眼睛，所以说“跟妈妈一样”。',
        },
      },
      {
        read: '陈老师讲得特别____，我一听就懂了。',
        answer: '清楚',
        wrong: ['安静', '着急'],
        meaning: {
          fr: 'Le professeur Chen explique si clairement que j’ai compris tout de suite.',
          en: 'Teacher Chen explains so clearly that I understood at once.',
        },
        why: {
          fr: '« 一听就懂 » (yì tīng jiù dǒng), comprendre dès que l’on entend : l’explication était donc claire, 清楚 (qīngchu).',
          en: '一听就懂 (yì tīng jiù dǒng) is to understand as soon as one hears it, so the explanation was clear: 清楚 (qīngchu).',
          zh: '讲得清楚，别人才容易听懂。',
        },
      },
    ],
    [
      {
        read: '冰箱里什么吃的都没有了。',
        answer: '那咱们叫外卖吧。',
        wrong: ['那请把它搬到这边来。', '谢谢，我已经吃饱了。'],
        meaning: {
          fr: 'Il n’y a plus rien à manger dans le frigo. – Alors faisons-nous livrer un repas.',
          en: 'There’s nothing to eat left in the fridge. – Then let’s order a takeaway.',
        },
        why: {
          fr: '« 外卖 » (wàimài), c’est un repas livré : la solution quand le frigo est vide. Déplacer le frigo, 搬 (bān), n’y changerait rien.',
          en: '外卖 (wàimài) is a meal that is delivered, the way out when the fridge is empty. Moving the fridge, 搬 (bān), wouldn’t help.',
          zh: '家里没有吃的，可以叫外卖。',
        },
      },
      {
        read: '你怎么看起来这么累？',
        answer: '昨天孩子发烧，我没怎么睡。',
        wrong: ['对，我最近睡得特别好。', '我看了，照片挺不错的。'],
        meaning: {
          fr: 'Pourquoi as-tu l’air si fatigué ? – Hier, mon enfant avait de la fièvre, je n’ai presque pas dormi.',
          en: 'Why do you look so tired? – My child had a fever yesterday, and I hardly slept.',
        },
        why: {
          fr: '« 没怎么睡 » (méi zěnme shuì), n’avoir presque pas dormi, explique la fatigue ; qui dort très bien n’a pas l’air si fatigué. « 看起来 », avoir l’air, n’a rien à voir avec des photos.',
          en: '没怎么睡 (méi zěnme shuì), “hardly slept”, is the reason for being tired; somebody who sleeps very well doesn’t look it. 看起来, “to look”, has nothing to do with photos.',
          zh: '问的是为什么累。“没怎么睡”就是睡得很少，所以很累。',
        },
      },
      {
        read: '北京的秋天特别舒服。',
        answer: '不冷也不热，出去玩最合适。',
        wrong: ['所以大家都在家里开着空调。', '那件衣服穿起来不太舒服。'],
        meaning: {
          fr: 'À Pékin, l’automne est particulièrement agréable. – Il ne fait ni froid ni chaud, c’est idéal pour sortir.',
          en: 'Autumn in Beijing is especially pleasant. – It’s neither cold nor hot, just right for going out.',
        },
        why: {
          fr: '« 不冷也不热 » (bù lěng yě bú rè), ni froid ni chaud, explique pourquoi l’automne est agréable. « 舒服 » se dit aussi d’un vêtement, mais il n’en est pas question ici.',
          en: '不冷也不热 (bù lěng yě bú rè), “neither cold nor hot”, tells why autumn is pleasant. 舒服 is also said of clothes, but they aren’t the subject here.',
          zh: '“不冷也不热”说明秋天为什么舒服。',
        },
      },
      {
        read: '叔叔，我的球飞到您家花园里了。',
        answer: '等一下，我去给你拿。',
        wrong: ['谢谢，这些花真漂亮。', '好，我们坐飞机去吧。'],
        meaning: {
          fr: 'Monsieur, mon ballon est tombé dans votre jardin. – Attends, je vais le chercher.',
          en: 'Excuse me, sir, my ball has landed in your garden. – Wait a moment, I’ll get it for you.',
        },
        why: {
          fr: 'L’enfant veut récupérer son ballon, et le voisin va le lui chercher : « 给你拿 » (gěi nǐ ná). « 叔叔 », oncle, se dit aussi aux hommes que l’on ne connaît pas.',
          en: 'The child wants the ball back, and the neighbour gets it: 给你拿 (gěi nǐ ná). Children call men they don’t know 叔叔, “uncle”, too.',
          zh: '孩子想要回自己的球，所以叔叔去帮他拿。',
        },
      },
      {
        read: '他说话总是很慢。',
        answer: '可是每一句都很清楚。',
        wrong: ['所以常常第一个说完。', '而且跑得比谁都快。'],
        meaning: {
          fr: 'Il parle toujours lentement. – Mais chaque phrase est très claire.',
          en: 'He always speaks slowly. – But every sentence is very clear.',
        },
        why: {
          fr: '« 可是 » (kěshì) oppose une qualité à la lenteur. « 所以 » (suǒyǐ) annoncerait une conséquence, et qui parle lentement ne finit pas le premier.',
          en: '可是 (kěshì) sets a good point against the slowness. 所以 (suǒyǐ) would give a consequence, but slow speakers don’t finish first.',
          zh: '说话慢，但是清楚，用“可是”连起来。',
        },
      },
      {
        read: '考试的时候不要着急。',
        answer: '先把会做的题做完。',
        wrong: ['成绩已经出来了。', '慢慢把题忘了吧。'],
        meaning: {
          fr: 'Pendant l’examen, pas de précipitation. – Commence par finir les questions que tu sais faire.',
          en: 'Take it easy in the exam. – Do the questions you can answer first.',
        },
        why: {
          fr: 'Les deux phrases sont des conseils pour l’examen : « 先 » (xiān), d’abord, ce que l’on sait faire. Les notes, 成绩 (chéngjì), viennent après.',
          en: 'Both sentences are advice for the exam: 先 (xiān), “first”, what one can do. Marks, 成绩 (chéngjì), come later.',
          zh: '两句话都在告诉别人考试的时候怎么做。',
        },
      },
      {
        read: '他住院的事，没有告诉妈妈。',
        answer: '他怕妈妈担心。',
        wrong: ['妈妈每天都去看他。', '她让他早点儿起床。'],
        meaning: {
          fr: 'Il n’a pas dit à sa mère qu’il était à l’hôpital. – Il a peur qu’elle s’inquiète.',
          en: 'He didn’t tell his mother that he was in hospital. – He is afraid that she would worry.',
        },
        why: {
          fr: '« 怕妈妈担心 » (pà māma dānxīn) donne la raison de son silence. Si elle ne sait rien, elle ne peut pas aller le voir.',
          en: '怕妈妈担心 (pà māma dānxīn) gives the reason why he keeps quiet. If she doesn’t know, she can’t go and see him.',
          zh: '不告诉妈妈，是因为不想让她担心。妈妈不知道，就不会去看他。',
        },
      },
      {
        read: '这家饭馆的菜单上只有字，没有照片。',
        answer: '我真不知道应该选什么。',
        wrong: ['照片上的菜看起来真好吃。', '服务员正在给我们照相。'],
        meaning: {
          fr: 'Sur la carte de ce restaurant, il n’y a que du texte, pas de photos. – Je ne sais vraiment pas quoi choisir.',
          en: 'This restaurant’s menu has only words and no photos. – I really don’t know what to choose.',
        },
        why: {
          fr: 'Sans photos, il est difficile de choisir, 选 (xuǎn). Des plats ne peuvent pas avoir l’air bons sur des photos qui n’existent pas.',
          en: 'Without photos it is hard to choose, 选 (xuǎn). Dishes can’t look good in photos that aren’t there.',
          zh: '菜单上没有照片，所以不容易选菜。',
        },
      },
      {
        read: '听说你换工作了？',
        answer: '是啊，新公司离家更近。',
        wrong: ['对，昨天换了一双新鞋。', '好，我帮你换一个吧。'],
        meaning: {
          fr: 'Il paraît que tu as changé de travail ? – Oui, la nouvelle entreprise est plus près de chez moi.',
          en: 'I hear you’ve changed jobs? – Yes, the new company is closer to home.',
        },
        why: {
          fr: '« 换工作 » (huàn gōngzuò), changer de travail : la suite parle de la nouvelle entreprise, 新公司 (xīn gōngsī). On « change » aussi de chaussures, mais ce n’est pas la question.',
          en: '换工作 (huàn gōngzuò) is to change jobs, so the reply is about the new company, 新公司 (xīn gōngsī). One can 换 shoes too, but nobody asked.',
          zh: '问的是工作，所以回答新公司怎么样。',
        },
      },
      {
        read: '这把椅子是爷爷自己做的。',
        answer: '坐了四十年，也没坏过。',
        wrong: ['所以他花了不少钱去买。', '他坐了四个小时的车。'],
        meaning: {
          fr: 'Cette chaise, c’est grand-père qui l’a faite. – On s’y assied depuis quarante ans, et elle ne s’est jamais cassée.',
          en: 'Grandpa made this chair himself. – We’ve been sitting on it for forty years, and it has never broken.',
        },
        why: {
          fr: '« 也没坏过 » (yě méi huài guo), jamais cassée, parle bien de la chaise. Ce que l’on a fait soi-même, on ne l’achète pas.',
          en: '也没坏过 (yě méi huài guo), “has never broken”, is about the chair. What one has made oneself one doesn’t buy.',
          zh: '第二句说的还是这把椅子。自己做的，就不用买了。',
        },
      },
    ],
    [
      {
        read: '中国很大，可是大家用的都是北京时间。冬天早上八点，北京的太阳已经出来了，新疆的城市还是黑的，所以那里的人一般十点才上班。',
        ask: '新疆人为什么十点才上班？',
        answer: '太阳出来得晚',
        wrong: ['那里有自己的时间', '冬天路不好走'],
        meaning: {
          fr: 'La Chine est grande, mais tout le monde vit à l’heure de Pékin. En hiver, à huit heures du matin, le soleil est déjà levé à Pékin, alors qu’il fait encore nuit dans les villes du Xinjiang ; là-bas, on ne commence donc généralement à travailler qu’à dix heures. – Pourquoi ne commence-t-on qu’à dix heures au Xinjiang ?',
          en: 'China is large, but everybody uses Beijing time. At eight on a winter morning, the sun is already up in Beijing, while the cities of Xinjiang are still dark. So people there don’t usually start work until ten. – Why don’t people in Xinjiang start work until ten?',
        },
        why: {
          fr: 'À huit heures, il y fait encore nuit : « 还是黑的 » (hái shì hēi de). Le Xinjiang est à l’ouest, mais ses horloges sont à l’heure de Pékin.',
          en: 'At eight it is still dark there: 还是黑的 (hái shì hēi de). Xinjiang lies in the west, but its clocks show Beijing time.',
          zh: '新疆在西边，太阳出来得晚，早上八点还是黑的。那里用的也是北京时间。',
        },
      },
      {
        read: '以前，中国人见面常常问：“吃了吗？”这不是想请你吃饭，也不是真的想知道你饿不饿。你只要说“吃了，您呢？”就可以了。',
        ask: '“吃了吗”跟哪句话差不多？',
        answer: '你好！',
        wrong: ['你想吃什么？', '来我家吧！'],
        meaning: {
          fr: 'Autrefois, quand les Chinois se rencontraient, ils se demandaient souvent : « Vous avez mangé ? » Ce n’était pas pour inviter à manger, ni pour savoir vraiment si l’autre avait faim. Il suffisait de répondre : « Oui, et vous ? » – À quelle phrase « 吃了吗 » ressemble-t-il ?',
          en: 'In the past, when Chinese people met, they often asked, “Have you eaten?” It wasn’t an invitation to a meal, nor did they really want to know whether the other was hungry. All one had to say was, “I have, and you?” – Which phrase is 吃了吗 similar to?',
        },
        why: {
          fr: 'On le disait « 见面 » (jiànmiàn), en se rencontrant, sans attendre de vraie réponse : c’est une salutation, comme « bonjour ». Le texte écarte l’invitation.',
          en: 'It was said 见面 (jiànmiàn), on meeting, and no real answer was expected: it is a greeting, like “hello”. The text rules out an invitation.',
          zh: '见面的时候说“吃了吗”，只是问好，不是请人吃饭。',
        },
      },
      {
        read: '在中国，有“八”的手机号码比较贵，有“四”的就便宜得多，因为不少人不喜欢“四”。我的号码里有三个“四”，又便宜又好记，我觉得特别合适。',
        ask: '他觉得自己的号码怎么样？',
        answer: '很不错',
        wrong: ['太贵了', '不好记'],
        meaning: {
          fr: 'En Chine, les numéros de portable qui contiennent un « huit » sont plutôt chers, ceux qui ont un « quatre » bien moins, car beaucoup de gens n’aiment pas le « quatre ». Le mien a trois « quatre » : il est bon marché et facile à retenir, je trouve qu’il me va très bien. – Que pense-t-il de son numéro ?',
          en: 'In China, mobile numbers with an “eight” are rather expensive, and those with a “four” are much cheaper, because quite a few people don’t like “four”. Mine has three “fours”. It’s cheap and easy to remember, and I find it just right. – What does he think of his number?',
        },
        why: {
          fr: '« 又便宜又好记 » (yòu piányi yòu hǎojì), bon marché et facile à retenir : il en est content, même si d’autres évitent le « 四 », qui sonne un peu comme « mort ».',
          en: '又便宜又好记 (yòu piányi yòu hǎojì), cheap and easy to remember: he is pleased with it, although others avoid 四, which sounds a little like “death”.',
          zh: '他觉得这个号码便宜、好记，所以很满意。不喜欢“四”的是别人。',
        },
      },
      {
        read: '王阿姨：\n我和爱人明天就搬到南方去了，可是新房子还没打扫好。这两个星期，能请您照顾一下小猫吗？等房子干净了，我就回来接它。\n邻居小陈',
        ask: '小猫以后会住在哪儿？',
        answer: '南方',
        wrong: ['王阿姨家', '宾馆'],
        meaning: {
          fr: 'Tante Wang, demain, mon mari et moi partons vivre dans le Sud, mais le nouvel appartement n’est pas encore nettoyé. Pourriez-vous garder le petit chat ces deux semaines ? Dès que tout sera propre, je reviendrai le chercher. Xiao Chen, votre voisine – Où le petit chat vivra-t-il ensuite ?',
          en: 'Aunt Wang, tomorrow my husband and I are moving to the south, but the new flat hasn’t been cleaned yet. Could you look after the kitten for these two weeks? As soon as the place is clean, I’ll come back for it. Xiao Chen from next door – Where will the kitten live later on?',
        },
        why: {
          fr: '« 回来接它 » (huílai jiē tā), revenir le chercher : Mme Wang ne le garde que deux semaines, puis il suivra ses maîtres dans le Sud, 南方 (nánfāng).',
          en: '回来接它 (huílai jiē tā) is to come back for it: Aunt Wang has it for two weeks only, then it joins its owners in the south, 南方 (nánfāng).',
          zh: '小猫在王阿姨家只住两个星期，小陈会接它去南方的新家。',
        },
      },
      {
        read: '看课文以前，先把后面的问题读一遍，然后带着这些问题去看。这样做，不但看得快，而且记得更清楚。',
        ask: '应该怎么看课文？',
        answer: '先看问题，再看课文',
        wrong: ['先看课文，再看问题', '把课文多看几遍'],
        meaning: {
          fr: 'Avant de lire un texte du manuel, lisez d’abord une fois les questions qui le suivent, puis lisez le texte en les gardant en tête. Ainsi, non seulement on lit vite, mais on retient mieux. – Comment faut-il lire un texte ?',
          en: 'Before reading a text in the textbook, first read the questions after it once, then read the text with these questions in mind. This way you not only read fast, you also remember it more clearly. – How should one read a text?',
        },
        why: {
          fr: '« 先……然后…… » (xiān… ránhòu…) donne l’ordre : d’abord les questions, ensuite le texte. Ce sont les questions qui se trouvent « derrière », 后面, dans le livre.',
          en: '先……然后…… (xiān… ránhòu…) gives the order: first the questions, then the text. It is only in the book that the questions come after, 后面.',
          zh: '“先……然后……”说的是做事的顺序：问题在前，课文在后。',
        },
      },
      {
        read: '儿子问我：“爷爷小时候没有手机，也没有电视，他玩什么呢？”我让他自己去问爷爷。一个小时以后，我看见他们两个都在树上。',
        ask: '爷爷小时候可能喜欢什么？',
        answer: '爬树',
        wrong: ['看书', '踢球'],
        meaning: {
          fr: 'Mon fils m’a demandé : « Quand grand-père était petit, il n’avait ni téléphone ni télévision, à quoi jouait-il ? » Je lui ai dit d’aller le demander à son grand-père. Une heure plus tard, je les ai vus tous les deux dans un arbre. – Qu’aimait sans doute le grand-père quand il était petit ?',
          en: 'My son asked me, “When Grandpa was little, he had no phone and no television. What did he play?” I told him to go and ask Grandpa himself. An hour later I saw the two of them up a tree. – What did Grandpa probably like when he was little?',
        },
        why: {
          fr: 'Au lieu de répondre, le grand-père a montré à quoi il jouait : ils sont tous les deux « 在树上 » (zài shù shang), dans un arbre.',
          en: 'Instead of answering, Grandpa showed what he used to play: both are 在树上 (zài shù shang), up a tree.',
          zh: '爷爷带着孩子爬到了树上，这就是他的回答。',
        },
      },
      {
        read: '西瓜里差不多都是水：十斤西瓜，水就有九斤多。所以夏天吃西瓜，就像喝一大杯甜水，只是喝完水不用洗脸。',
        ask: '十斤西瓜里，不是水的有多少？',
        answer: '不到一斤',
        wrong: ['九斤多', '两三斤'],
        meaning: {
          fr: 'La pastèque est presque entièrement faite d’eau : dans dix livres de pastèque, il y a plus de neuf livres d’eau. En manger en été, c’est donc comme boire un grand verre d’eau sucrée, sauf qu’après un verre d’eau, on n’a pas à se laver la figure. – Dans dix livres de pastèque, combien n’est pas de l’eau ?',
          en: 'A watermelon is nearly all water: in ten jin of watermelon, more than nine are water. So eating it in summer is like drinking a big glass of sweet water, except that after a glass of water there’s no need to wash one’s face. – How much of ten jin of watermelon isn’t water?',
        },
        why: {
          fr: 'Sur dix livres, l’eau en fait plus de neuf, « 九斤多 » (jiǔ jīn duō) : il reste moins d’une livre. « 斤 », la livre chinoise, fait cinq cents grammes.',
          en: 'Of ten jin, more than nine, 九斤多 (jiǔ jīn duō), are water, so less than one is left. A jin is half a kilogram.',
          zh: '水有九斤多，所以不是水的不到一斤。',
        },
      },
      {
        read: '找人一起学语言\n我是意大利人，想练习汉语。你想学意大利语，或者想学做意大利面，都可以找我，可是我不会说英语。每个星期六下午，我都在学校东门的咖啡馆。',
        ask: '谁找他最合适？',
        answer: '想学做饭的中国人',
        wrong: ['想练习英语的中国人', '星期六要上班的人'],
        meaning: {
          fr: 'Cherche partenaire de langue. Je suis italien et je veux pratiquer le chinois. Si tu veux apprendre l’italien, ou à faire des pâtes italiennes, contacte-moi, mais je ne parle pas anglais. Tous les samedis après-midi, je suis au café de la porte est de l’école. – Qui a intérêt à aller le voir ?',
          en: 'Language partner wanted. I’m Italian and want to practise Chinese. Whether you’d like to learn Italian or how to make Italian pasta, get in touch, but I don’t speak English. Every Saturday afternoon I’m in the café at the east gate of the school. – Who would suit him best?',
        },
        why: {
          fr: 'Il apprend à faire des pâtes, « 做意大利面 » (zuò Yìdàlì miàn), à qui parle chinois avec lui. Il ne parle pas anglais, et il n’est là que le samedi.',
          en: 'He teaches how to make pasta, 做意大利面 (zuò Yìdàlì miàn), to somebody who speaks Chinese with him. He doesn’t speak English, and he is there on Saturdays.',
          zh: '他想练习汉语，也能教人做意大利面。他不会说英语，星期六才在咖啡馆。',
        },
      },
      {
        read: '我每天坐一个小时的地铁去公司，同事都说太远了。可是在公司要开会，回到家要做饭，只有在地铁上，我才可以安静地看书。去年，我在路上看完了二十八本。',
        ask: '他为什么不觉得路远？',
        answer: '路上可以看书',
        wrong: ['地铁开得很快', '同事和他一起走'],
        meaning: {
          fr: 'Chaque jour, je vais au bureau en métro, une heure de trajet, et mes collègues disent tous que c’est trop loin. Mais au bureau, j’ai des réunions, à la maison, je dois cuisiner ; il n’y a que dans le métro que je peux lire au calme. L’an dernier, j’ai lu vingt-huit livres en route. – Pourquoi ne trouve-t-il pas le trajet long ?',
          en: 'Every day I take the underground to the office for an hour, and my colleagues all say that it’s too far. But at the office I have meetings, and at home I have to cook. Only on the underground can I read in peace. Last year I finished twenty-eight books on the way. – Why doesn’t he mind the long way?',
        },
        why: {
          fr: '« 只有……才…… » (zhǐyǒu… cái…), seulement là : le métro est le seul endroit où il lit tranquillement.',
          en: '只有……才…… (zhǐyǒu… cái…), “only there”: the underground is the one place where he can read in peace.',
          zh: '只有在地铁上，他才能安静地看书，所以他喜欢这段时间。',
        },
      },
      {
        read: '现在的地图，上面是北，左边是西。两千多年前，中国有些地图跟现在的不同，上面是南。',
        ask: '在那些老地图上，左边是哪儿？',
        answer: '东',
        wrong: ['西', '北'],
        meaning: {
          fr: 'Sur les cartes d’aujourd’hui, le nord est en haut et l’ouest à gauche. Il y a plus de deux mille ans, certaines cartes chinoises étaient différentes : le sud était en haut. – Sur ces vieilles cartes, qu’y avait-il à gauche ?',
          en: 'On today’s maps, north is at the top and west on the left. More than two thousand years ago, some Chinese maps were different: south was at the top. – What was on the left on those old maps?',
        },
        why: {
          fr: 'Avec le sud, 南 (nán), en haut, tout est à l’envers : l’ouest passe à droite, et l’est, 东 (dōng), à gauche.',
          en: 'With south, 南 (nán), at the top, all is upside down: west moves to the right, and east, 东 (dōng), to the left.',
          zh: '南和北换了地方，东和西也要换，所以左边是东。',
        },
      },
    ],
  ],
  writing: [
    [
      {
        read: '吃完了 / 我的蛋糕 / 弟弟 / 被',
        answer: '我的蛋糕被弟弟吃完了。',
        wrong: ['弟弟被我的蛋糕吃完了。', '我的蛋糕吃完了被弟弟。'],
        meaning: {
          fr: 'Mon gâteau a été mangé par mon petit frère.',
          en: 'My cake has been eaten by my younger brother.',
        },
        why: {
          fr: 'Avec « 被 » (bèi) viennent d’abord ce qui subit, puis 被, celui qui agit et le verbe. Un gâteau ne mange personne.',
          en: 'With 被 (bèi), what it happens to comes first, then 被, the one who does it, and the verb. A cake doesn’t eat anybody.',
          zh: '“被”前面是蛋糕，后面是吃蛋糕的人，最后是动词。',
        },
      },
      {
        read: '把 / 伞 / 请 / 放在门口',
        answer: '请把伞放在门口。',
        wrong: ['请伞把放在门口。', '请放在门口把伞。'],
        meaning: {
          fr: 'Laissez votre parapluie à l’entrée, s’il vous plaît.',
          en: 'Please leave your umbrella at the door.',
        },
        why: {
          fr: '« 把 » (bǎ) se place juste devant la chose, et le verbe vient après : 把伞放在…',
          en: '把 (bǎ) stands right before the thing, and the verb comes after it: 把伞放在…',
          zh: '“把”后面是东西，再后面是动词：把伞放在门口。',
        },
      },
      {
        read: '两岁 / 我 / 妻子 / 比 / 大',
        answer: '我比妻子大两岁。',
        wrong: ['我比妻子两岁大。', '我大两岁比妻子。'],
        meaning: { fr: 'J’ai deux ans de plus que ma femme.', en: 'I’m two years older than my wife.' },
        why: {
          fr: 'Dans une comparaison avec « 比 » (bǐ), la différence suit l’adjectif : 大两岁 (dà liǎng suì), plus âgé de deux ans.',
          en: 'In a comparison with 比 (bǐ), the difference follows the adjective: 大两岁 (dà liǎng suì), older by two years.',
          zh: '用“比”的句子里，“两岁”要放在“大”的后面。',
        },
      },
      {
        read: '汉字 / 写得 / 他 / 又快又好',
        answer: '他汉字写得又快又好。',
        wrong: ['他写得汉字又快又好。', '他又快又好写得汉字。'],
        meaning: {
          fr: 'Il écrit les caractères vite et bien.',
          en: 'He writes Chinese characters quickly and well.',
        },
        why: {
          fr: 'Rien ne sépare « 写得 » (xiě de) de la manière : l’objet, 汉字, passe donc avant le verbe.',
          en: 'Nothing comes between 写得 (xiě de) and how it is done, so the object, 汉字, moves before the verb.',
          zh: '“得”后面马上说怎么样，所以“汉字”放在“写”的前面。',
        },
      },
      {
        read: '了 / 冷 / 天气 / 越来越',
        answer: '天气越来越冷了。',
        wrong: ['越来越天气冷了。', '天气冷越来越了。'],
        meaning: { fr: 'Il fait de plus en plus froid.', en: 'The weather is getting colder and colder.' },
        why: {
          fr: '« 越来越 » (yuèláiyuè), de plus en plus, se place après le sujet et juste devant l’adjectif.',
          en: '越来越 (yuèláiyuè), “more and more”, stands after the subject and right before the adjective.',
          zh: '“越来越”在“天气”的后面、“冷”的前面。',
        },
      },
    ],
    [
      {
        read: '坐高____去上海，比坐飞机方便。',
        answer: '铁',
        wrong: ['钱', '错'],
        meaning: {
          fr: 'Pour aller à Shanghai, le TGV est plus pratique que l’avion.',
          en: 'For getting to Shanghai, the high-speed train is more convenient than a plane.',
        },
        why: {
          fr: 'Le TGV est le « fer » à grande vitesse : 高铁 (gāotiě). « 钱 », l’argent, et « 错 », faux, ont la même partie gauche, le métal : 钅.',
          en: 'A high-speed train is “high-speed iron”: 高铁 (gāotiě). 钱, money, and 错, wrong, share its left part, metal: 钅.',
          zh: '“高铁”的“铁”、“钱”和“错”左边都是“钅”，右边不一样。',
        },
      },
      {
        read: '这个游戏很____单，一学就会。',
        answer: '简',
        wrong: ['间', '见'],
        meaning: {
          fr: 'Ce jeu est très simple, on l’apprend tout de suite.',
          en: 'This game is very simple. You pick it up at once.',
        },
        why: {
          fr: '« 简单 » (jiǎndān), simple : « 简 » porte en haut le bambou, ⺮, car on écrivait jadis sur des lamelles de bambou. Sans lui, il reste « 间 » (jiān), la pièce.',
          en: '简单 (jiǎndān) is “simple”: 简 has bamboo, ⺮, at the top, as people once wrote on bamboo strips. Without it, 间 (jiān), a room, is left.',
          zh: '“简单”的“简”上面有“⺮”，没有的是“房间”的“间”。',
        },
      },
      {
        read: '爷爷八十多岁了，____体还特别好。',
        answer: '身',
        wrong: ['声', '生'],
        meaning: {
          fr: 'Grand-père a plus de quatre-vingts ans et il est encore en pleine forme.',
          en: 'Grandpa is over eighty and still in very good health.',
        },
        why: {
          fr: '« 身体 » (shēntǐ), le corps et la santé, s’écrit avec « 身 », le corps. « 声 » (shēng), la voix, et « 生 » (shēng), naître, ne font que lui ressembler à l’oreille.',
          en: '身体 (shēntǐ), the body and its health, is written with 身, “body”. 声 (shēng), voice, and 生 (shēng), to be born, only sound similar.',
          zh: '“身体”的“身”读 shēn，“声”和“生”读 shēng。',
        },
      },
      {
        read: '____问，附近有没有银行？',
        answer: '请',
        wrong: ['清', '晴'],
        meaning: {
          fr: 'Excusez-moi, y a-t-il une banque près d’ici ?',
          en: 'Excuse me, is there a bank nearby?',
        },
        why: {
          fr: 'Demander poliment passe par la parole, 讠 : « 请问 » (qǐngwèn). L’eau, 氵, fait « 清 », clair, et le soleil, 日, « 晴 », ensoleillé.',
          en: 'Asking politely takes words, 讠: 请问 (qǐngwèn). With water, 氵, it is 清, clear, and with the sun, 日, 晴, sunny.',
          zh: '“请问”是说的话，所以左边是“讠”。“清”有水，“晴”有太阳。',
        },
      },
      {
        read: '我的手____没电了，用一下你的，行吗？',
        answer: '机',
        wrong: ['几', '极'],
        meaning: {
          fr: 'Mon portable n’a plus de batterie, je peux utiliser le tien ?',
          en: 'My phone is out of battery. Can I use yours?',
        },
        why: {
          fr: '« 手机 » (shǒujī), « machine pour la main », c’est le portable. Sans le bois, 木, il reste « 几 » (jǐ), combien ; « 极 » (jí) veut dire « extrêmement ».',
          en: '手机 (shǒujī), “hand machine”, is a mobile phone. Without the wood, 木, 几 (jǐ), “how many”, is left; 极 (jí) means “extremely”.',
          zh: '“手机”“飞机”“司机”都用这个“机”。“几”没有“木”。',
        },
      },
    ],
  ],
} satisfies SampleSource;
