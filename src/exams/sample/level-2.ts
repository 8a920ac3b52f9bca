/*
 * Holds one set of Chinese listening and reading exercises as plain data, with no logic of its
 * own. Both halves are lists of four parts, and a question has no identifier, so its place in the
 * nested arrays is all that tells it apart. The first part of each half asks whether a sentence
 * matches a named picture; the others pair one right answer with two wrong ones. Every question
 * carries its own French and English translation, plus an explanation in French, English and
 * Chinese, so changing the Chinese text means revising these with it. The import is type-only and
 * leaves nothing at run time.
 */
import type { SampleSource } from './paper-source';

/**
 * Because `answer` stands apart from `wrong`, no index needs updating when options change, but the
 * right text must not also appear in `wrong`. Where `ask` exists, `meaning` translates the
 * question too, after the last dash. Dialogues use an array in `say`, one speaker per entry;
 * written texts use `\n` inside `read`, and `____` marks the gap. Numbers must agree across
 * fields: buses from 6:00 every 20 minutes put the second at 6:20, and one hour's ride gives 七点二十,
 * while the wrong options are 6:20 and 7:00. `satisfies` checks the shape at compile time yet
 * keeps the inferred type.
 */
export default {
  listening: [
    [
      {
        say: '这条裤子有点儿长，有没有小一点儿的？',
        picture: 'dress',
        fits: false,
        meaning: {
          fr: 'Ce pantalon est un peu long, il y en a un plus petit ?',
          en: 'These trousers are a bit long. Are there any smaller ones?',
        },
        why: {
          fr: '« 裤子 » (kùzi), c’est un pantalon, compté avec « 条 » (tiáo). L’image montre une robe.',
          en: '裤子 (kùzi) are trousers, counted with 条 (tiáo). The picture shows a dress.',
          zh: '图片上是一条裙子，不是裤子。',
        },
      },
      {
        say: '外面的雪真大，孩子们都跑出去玩了。',
        picture: 'play_in_snow',
        fits: true,
        meaning: {
          fr: 'Il neige vraiment beaucoup dehors, et les enfants ont tous couru jouer.',
          en: 'It’s snowing hard outside, and the children have all run out to play.',
        },
        why: {
          fr: 'L’enfant de l’image joue dans la neige, 雪 (xuě). « 跑出去 » (pǎo chūqu), c’est sortir en courant.',
          en: 'The child in the picture is playing in the snow, 雪 (xuě). 跑出去 (pǎo chūqu) is to run outside.',
          zh: '图片上有雪人，孩子正在雪里玩。',
        },
      },
      {
        say: '请问，洗手间是在左边还是右边？',
        picture: 'toilets',
        fits: true,
        meaning: {
          fr: 'Excusez-moi, les toilettes sont à gauche ou à droite ?',
          en: 'Excuse me, are the toilets on the left or on the right?',
        },
        why: {
          fr: '« 洗手间 » (xǐshǒujiān), « la pièce où l’on se lave les mains », est le mot poli pour les toilettes.',
          en: '洗手间 (xǐshǒujiān), “the room for washing hands”, is the polite word for toilets.',
          zh: '图片上是洗手间门口的牌子。',
        },
      },
      {
        say: '请开快一点儿，我的飞机就要飞了！',
        picture: 'take_train',
        fits: false,
        meaning: {
          fr: 'Roulez un peu plus vite, s’il vous plaît, mon avion va décoller !',
          en: 'Please drive a bit faster, my plane is about to take off!',
        },
        why: {
          fr: '« 飞机 » (fēijī), c’est l’avion ; « 就要……了 » (jiù yào… le) annonce ce qui est tout proche. La femme de l’image prend le train, 火车 (huǒchē).',
          en: '飞机 (fēijī) is a plane, and 就要……了 (jiù yào… le) says that something is about to happen. The woman in the picture takes a train, 火车 (huǒchē).',
          zh: '说话的人要坐飞机，图片上的人坐的是火车。',
        },
      },
      {
        say: '快来洗手，今天的饺子是奶奶做的！',
        picture: 'eat_noodles',
        fits: false,
        meaning: {
          fr: 'Viens vite te laver les mains, aujourd’hui, c’est grand-mère qui a fait les raviolis !',
          en: 'Quick, come and wash your hands. Grandma made the dumplings today!',
        },
        why: {
          fr: 'Il y a des raviolis, 饺子 (jiǎozi). La fille de l’image mange des nouilles : 面条儿 (miàntiáor).',
          en: 'There are dumplings, 饺子 (jiǎozi). The girl in the picture is eating noodles: 面条儿 (miàntiáor).',
          zh: '今天吃的是饺子，图片上的女孩儿在吃面条儿。',
        },
      },
      {
        say: '那个穿红衣服的女孩儿跳舞跳得真好。',
        picture: 'dance',
        fits: true,
        meaning: {
          fr: 'La fille habillée en rouge danse vraiment bien.',
          en: 'The girl dressed in red dances really well.',
        },
        why: {
          fr: 'On entend « 跳舞 » (tiàowǔ), danser. Après « 得 » (de), on dit comment : 跳得真好, elle danse vraiment bien.',
          en: '跳舞 (tiàowǔ) is “to dance”. 得 (de) introduces how well: 跳得真好, she dances really well.',
          zh: '图片上的人穿着红衣服，正在跳舞。',
        },
      },
      {
        say: '弟弟一下课就去打篮球。',
        picture: 'play_football',
        fits: false,
        meaning: {
          fr: 'Dès que ses cours sont finis, mon petit frère va jouer au basket.',
          en: 'As soon as his classes are over, my little brother goes to play basketball.',
        },
        why: {
          fr: '« 篮球 » (lánqiú), c’est le basket, la balle « au panier ». Le garçon de l’image joue au football : 踢足球 (tī zúqiú).',
          en: '篮球 (lánqiú) is basketball, literally “basket ball”. The boy in the picture plays football: 踢足球 (tī zúqiú).',
          zh: '篮球用手打，图片上的男孩儿在踢足球。',
        },
      },
      {
        say: '门口站着一位先生，他说是来找你的。',
        picture: 'man_at_door',
        fits: true,
        meaning: {
          fr: 'Il y a un monsieur à la porte, il dit qu’il vient te voir.',
          en: 'There’s a gentleman standing at the door. He says he has come to see you.',
        },
        why: {
          fr: '« 门口 » (ménkǒu), c’est l’entrée ; « 站着 » (zhàn zhe) dit que quelqu’un s’y tient debout : l’homme à côté de la porte.',
          en: '门口 (ménkǒu) is the doorway, and 站着 (zhàn zhe) says that somebody is standing there: the man beside the door.',
          zh: '图片上有一个门，门旁边站着一个男人。',
        },
      },
      {
        say: '妈妈，这个药不好吃，我可以不吃吗？',
        picture: 'medicine',
        fits: true,
        meaning: {
          fr: 'Maman, ce médicament n’est pas bon, je peux ne pas le prendre ?',
          en: 'Mum, this medicine doesn’t taste nice. Can I not take it?',
        },
        why: {
          fr: '« 药 » (yào), c’est un médicament. En chinois, on le « mange » : 吃药 (chī yào).',
          en: '药 (yào) is medicine. In Chinese one “eats” it: 吃药 (chī yào).',
          zh: '图片上有药和一杯水。孩子觉得药不好吃。',
        },
      },
      {
        say: '他个子不高，但是跑得非常快。',
        picture: 'walk',
        fits: false,
        meaning: {
          fr: 'Il n’est pas grand, mais il court très vite.',
          en: 'He isn’t tall, but he runs very fast.',
        },
        why: {
          fr: '« 跑 » (pǎo), c’est courir. L’homme de l’image marche tranquillement : 走路 (zǒulù).',
          en: '跑 (pǎo) is “to run”. The man in the picture is just walking: 走路 (zǒulù).',
          zh: '图片上的人在走路，没有跑。',
        },
      },
    ],
    [
      {
        say: '我家离公司很近，但是我每天都起得很晚，所以要跑着去上班。',
        ask: '他每天怎么去公司？',
        answer: '跑步',
        wrong: ['走路', '打车'],
        meaning: {
          fr: 'J’habite tout près du bureau, mais je me lève tard tous les jours, alors je dois y aller en courant. – Comment va-t-il au bureau chaque jour ?',
          en: 'I live very close to the office, but I get up late every day, so I have to run to work. – How does he get to the office every day?',
        },
        why: {
          fr: '« 跑着去 » (pǎo zhe qù), y aller en courant. Comme c’est près, 近 (jìn), il pourrait marcher, mais il se lève trop tard.',
          en: '跑着去 (pǎo zhe qù) is to go there running. As it is near, 近 (jìn), he could walk, but he gets up too late.',
          zh: '公司很近，走路也可以，但是他起得太晚，只能跑着去。',
        },
      },
      {
        say: '我们班有二十五个学生，十个是外国人。',
        ask: '他们班有多少个中国学生？',
        answer: '十五个',
        wrong: ['二十五个', '十个'],
        meaning: {
          fr: 'Dans notre classe, il y a vingt-cinq élèves, dont dix sont étrangers. – Combien d’élèves chinois y a-t-il dans leur classe ?',
          en: 'There are twenty-five students in our class, and ten are foreigners. – How many Chinese students are there in their class?',
        },
        why: {
          fr: '« 外国人 » (wàiguórén), ce sont les étrangers : dix sur vingt-cinq. Les quinze autres sont chinois.',
          en: '外国人 (wàiguórén) are foreigners: ten of the twenty-five. The other fifteen are Chinese.',
          zh: '二十五个学生里有十个外国人，所以中国学生有十五个。',
        },
      },
      {
        say: '喂，你好！我中午在你们那儿吃面条儿，出来的时候忘了拿书包。',
        ask: '他的书包可能在哪儿？',
        answer: '饭馆里',
        wrong: ['教室里', '商场里'],
        meaning: {
          fr: 'Allô, bonjour ! J’ai mangé des nouilles chez vous à midi, et j’ai oublié mon sac en sortant. – Où est sans doute son sac ?',
          en: 'Hello! I had noodles at your place at noon and forgot my bag when I left. – Where is his bag likely to be?',
        },
        why: {
          fr: 'Là où l’on mange des nouilles, 吃面条儿 (chī miàntiáor) : dans un restaurant. « 忘了拿 » (wàng le ná), il a oublié de le prendre.',
          en: 'Where one has noodles, 吃面条儿 (chī miàntiáor): in a restaurant. 忘了拿 (wàng le ná) says that he forgot to take it.',
          zh: '他中午在那儿吃面条儿，所以书包在饭馆里。',
        },
      },
      {
        say: '儿子，你的生日是星期三，但是那天爸爸还没回国呢，我们星期日给你过生日，好吗？',
        ask: '他们为什么不在星期三过生日？',
        answer: '爸爸在国外',
        wrong: ['妈妈要上班', '儿子要上课'],
        meaning: {
          fr: 'Mon fils, ton anniversaire tombe mercredi, mais papa ne sera pas encore rentré au pays. Et si on le fêtait dimanche ? – Pourquoi ne fêtent-ils pas l’anniversaire mercredi ?',
          en: 'Son, your birthday is on Wednesday, but Dad won’t be back in the country yet. Shall we celebrate it on Sunday? – Why don’t they celebrate the birthday on Wednesday?',
        },
        why: {
          fr: '« 还没回国 » (hái méi huíguó), pas encore rentré au pays : ce jour-là, le père sera à l’étranger, 国外 (guówài).',
          en: '还没回国 (hái méi huíguó) is “not back in the country yet”: on that day, the father will be abroad, 国外 (guówài).',
          zh: '“还没回国”就是人还在国外，所以他们等爸爸回来。',
        },
      },
      {
        say: '昨天的电影不长，一个小时，但是我看了十分钟就睡着了。',
        ask: '他觉得那个电影怎么样？',
        answer: '没意思',
        wrong: ['太长了', '很好看'],
        meaning: {
          fr: 'Le film d’hier n’était pas long, une heure, mais au bout de dix minutes, je dormais. – Comment a-t-il trouvé ce film ?',
          en: 'Yesterday’s film wasn’t long, just an hour, but I was asleep after ten minutes. – What did he think of the film?',
        },
        why: {
          fr: 'Qui s’endort, 睡着了 (shuìzháo le), au bout de dix minutes s’ennuie : « 没意思 » (méi yìsi), sans intérêt. Le film n’est pas trop long : « 不长 ».',
          en: 'Whoever falls asleep, 睡着了 (shuìzháo le), after ten minutes is bored: 没意思 (méi yìsi), “dull”. The film isn’t too long: 不长.',
          zh: '他看了十分钟就睡着了，因为电影没意思。电影只有一个小时，不长。',
        },
      },
    ],
    [
      {
        say: ['女：你怎么买了这么多面包？', '男：今天买两个送一个，明天就没有了。'],
        ask: '男的为什么买很多面包？',
        answer: '今天便宜',
        wrong: ['他最爱吃', '家里人多'],
        meaning: {
          fr: 'Pourquoi as-tu acheté autant de pain ? – Aujourd’hui, pour deux achetés, le troisième est offert ; demain, ce sera fini. – Pourquoi l’homme a-t-il acheté beaucoup de pain ?',
          en: 'Why have you bought so much bread? – Today, if you buy two, you get one free. Tomorrow that’s over. – Why did the man buy a lot of bread?',
        },
        why: {
          fr: '« 送 » (sòng), c’est offrir : « 买两个送一个 », deux achetés, un offert. C’est donc moins cher, 便宜 (piányi).',
          en: '送 (sòng) is “to give”: 买两个送一个, buy two, get one free. So it is cheaper, 便宜 (piányi).',
          zh: '“买两个送一个”就是用两个的钱拿三个，所以今天便宜。',
        },
      },
      {
        say: ['男：小朋友，还头疼吗？', '女：不疼了，医生，我明天能去踢球吗？'],
        ask: '女孩儿现在怎么样？',
        answer: '快好了',
        wrong: ['很不好', '非常累'],
        meaning: {
          fr: 'Alors, ma petite, tu as encore mal à la tête ? – Non, docteur. Je pourrai aller jouer au foot demain ? – Comment va la fille maintenant ?',
          en: 'Well, little one, does your head still hurt? – No, doctor. Can I go and play football tomorrow? – How is the girl now?',
        },
        why: {
          fr: '« 不疼了 » (bù téng le) : elle n’a plus mal, et pense déjà au football. Elle est donc presque guérie : « 快好了 » (kuài hǎo le).',
          en: '不疼了 (bù téng le): it doesn’t hurt any more, and she is already thinking of football. So she is nearly well again: 快好了 (kuài hǎo le).',
          zh: '头不疼了，还想去踢球，她的病快好了。',
        },
      },
      {
        say: ['女：这只猫是你儿子画的？画得真好！', '男：谢谢，但是他画的是我们家的狗。'],
        ask: '儿子画的是什么？',
        answer: '狗',
        wrong: ['猫', '鸟'],
        meaning: {
          fr: 'C’est ton fils qui a dessiné ce chat ? C’est très réussi ! – Merci, mais ce qu’il a dessiné, c’est notre chien. – Qu’a dessiné le fils ?',
          en: 'Did your son draw this cat? It’s really good! – Thank you, but what he drew is our dog. – What did the son draw?',
        },
        why: {
          fr: 'Le père sait ce que c’est : « 我们家的狗 » (wǒmen jiā de gǒu), le chien de la maison. Le chat, 猫 (māo), est ce que la femme croit voir.',
          en: 'The father knows what it is: 我们家的狗 (wǒmen jiā de gǒu), the family dog. The cat, 猫 (māo), is what the woman thinks she sees.',
          zh: '女的看错了，爸爸说儿子画的是狗。',
        },
      },
      {
        say: ['男：你好，这条裤子有黑色的吗？', '女：黑色的卖完了，白色和绿色的还有。'],
        ask: '男的想要什么颜色的裤子？',
        answer: '黑色',
        wrong: ['白色', '绿色'],
        meaning: {
          fr: 'Bonjour, vous avez ce pantalon en noir ? – Le noir est épuisé, il reste du blanc et du vert. – De quelle couleur l’homme veut-il le pantalon ?',
          en: 'Hello, do you have these trousers in black? – Black is sold out. We still have white and green. – What colour does the man want the trousers in?',
        },
        why: {
          fr: 'Il demande du noir, 黑色 (hēisè). « 卖完了 » (mài wán le), tout est vendu : il n’en reste plus, mais c’est bien ce qu’il veut.',
          en: 'He asks for black, 黑色 (hēisè). 卖完了 (mài wán le) says that it is sold out, but it is still what he wants.',
          zh: '男的问有没有黑色的。白色和绿色是店里还有的颜色。',
        },
      },
      {
        say: ['女：不好意思，我在公交车上，还有三站就到。', '男：慢慢来，我也在路上呢。'],
        ask: '男的是什么意思？',
        answer: '他还没到',
        wrong: ['他不想去了', '他等了很长时间'],
        meaning: {
          fr: 'Désolée, je suis dans le bus, j’arrive dans trois arrêts. – Prends ton temps, je suis en chemin moi aussi. – Que veut dire l’homme ?',
          en: 'Sorry, I’m on the bus. I’ll be there in three stops. – Take your time, I’m on my way too. – What does the man mean?',
        },
        why: {
          fr: '« 在路上 » (zài lùshang), en chemin : lui non plus n’est pas encore arrivé. « 慢慢来 » (mànmàn lái) veut dire « prends ton temps ».',
          en: '在路上 (zài lùshang) is “on the way”: he hasn’t arrived either. 慢慢来 (mànmàn lái) means “take your time”.',
          zh: '“在路上”就是还没到，所以他让女的慢慢来。',
        },
      },
      {
        say: ['男：你怎么站着？这儿有椅子，坐吧。', '女：谢谢，我坐了一天的车，想站一会儿。'],
        ask: '女的为什么想站着？',
        answer: '坐得太累了',
        wrong: ['椅子坏了', '她就要走了'],
        meaning: {
          fr: 'Pourquoi restes-tu debout ? Il y a une chaise ici, assieds-toi. – Merci, j’ai passé la journée en voiture, j’ai envie de rester un peu debout. – Pourquoi la femme veut-elle rester debout ?',
          en: 'Why are you standing? There’s a chair here, sit down. – Thanks, I’ve been sitting in a car all day and would like to stand for a while. – Why does the woman want to stand?',
        },
        why: {
          fr: '« 坐了一天的车 » (zuò le yì tiān de chē) : toute une journée assise en voiture, elle en est fatiguée, 累 (lèi).',
          en: '坐了一天的车 (zuò le yì tiān de chē): she has sat in a car all day and is tired of it, 累 (lèi).',
          zh: '她坐了一天的车，坐累了，所以想站一会儿。',
        },
      },
      {
        say: ['女：今天考得怎么样？', '男：题都会做，也做完了，但是我忘了写自己的名字！'],
        ask: '考试的时候，男的怎么了？',
        answer: '没写名字',
        wrong: ['没做完题', '没有时间'],
        meaning: {
          fr: 'Comment s’est passé l’examen aujourd’hui ? – J’ai su faire tous les exercices, et je les ai finis, mais j’ai oublié d’écrire mon nom ! – Qu’est-il arrivé à l’homme pendant l’examen ?',
          en: 'How did the exam go today? – I could do all the questions, and I finished them, but I forgot to write my own name! – What happened to the man in the exam?',
        },
        why: {
          fr: '« 忘了写 » (wàng le xiě), il a oublié d’écrire son nom. Les exercices, eux, sont finis : « 做完了 » (zuò wán le).',
          en: '忘了写 (wàng le xiě): he forgot to write his name. The questions themselves are done: 做完了 (zuò wán le).',
          zh: '题都做完了，但是他忘了写名字。',
        },
      },
      {
        say: ['男：你好，门票多少钱？', '女：一个人八十块，小孩儿一半。'],
        ask: '小孩儿的门票多少钱？',
        answer: '四十块',
        wrong: ['八十块', '六十块'],
        meaning: {
          fr: 'Bonjour, combien coûte l’entrée ? – Quatre-vingts yuans par personne, la moitié pour les enfants. – Combien coûte l’entrée pour un enfant ?',
          en: 'Hello, how much are the tickets? – Eighty yuan each, half price for children. – How much is a ticket for a child?',
        },
        why: {
          fr: '« 一半 » (yíbàn), la moitié : un enfant paie la moitié de quatre-vingts, donc quarante yuans.',
          en: '一半 (yíbàn) is “half”: a child pays half of eighty, so forty yuan.',
          zh: '八十块的一半是四十块。',
        },
      },
      {
        say: ['男：妈，我出去踢球了！', '女：你看看外面，想在雨里游泳吗？'],
        ask: '妈妈为什么不想让儿子出去？',
        answer: '下雨了',
        wrong: ['天晚了', '太冷了'],
        meaning: {
          fr: 'Maman, je sors jouer au foot ! – Regarde un peu dehors, tu veux nager sous la pluie ? – Pourquoi la mère ne veut-elle pas que son fils sorte ?',
          en: 'Mum, I’m going out to play football! – Have a look outside. Do you want to go swimming in the rain? – Why doesn’t the mother want her son to go out?',
        },
        why: {
          fr: '« 在雨里 » (zài yǔ li), sous la pluie. La mère plaisante : il pleut tant qu’il faudrait nager, 游泳 (yóuyǒng).',
          en: '在雨里 (zài yǔ li) is “in the rain”. The mother is joking: it is raining so hard that one would have to swim, 游泳 (yóuyǒng).',
          zh: '妈妈说“在雨里游泳”，意思是外面的雨太大了。',
        },
      },
      {
        say: ['女：先生，您的红茶。', '男：谢谢。请问，我们几点能飞到北京？'],
        ask: '他们可能在哪儿？',
        answer: '飞机上',
        wrong: ['火车上', '饭馆里'],
        meaning: {
          fr: 'Monsieur, votre thé noir. – Merci. À quelle heure arriverons-nous à Pékin, s’il vous plaît ? – Où sont-ils probablement ?',
          en: 'Your black tea, sir. – Thank you. What time do we land in Beijing, please? – Where are they likely to be?',
        },
        why: {
          fr: '« 飞到北京 » (fēi dào Běijīng), arriver à Pékin en volant : ils sont dans un avion. On sert aussi du thé ailleurs, mais rien d’autre ne vole.',
          en: '飞到北京 (fēi dào Běijīng) is to get to Beijing by flying, so they are on a plane. Tea is served elsewhere too, but nothing else flies.',
          zh: '“飞到北京”说明他们坐的是飞机，不是火车。',
        },
      },
    ],
    [
      {
        say: [
          '男：喂，你下飞机了吗？我在门口等你。',
          '女：下了，正往外走呢。你穿什么颜色的衣服？',
          '男：黑色的，手里拿着花。',
          '女：这儿有很多人都拿着花！你笑一笑。',
        ],
        ask: '女的为什么让男的笑一笑？',
        answer: '她在找他',
        wrong: ['他不高兴', '花很漂亮'],
        meaning: {
          fr: 'Allô, tu es descendue de l’avion ? Je t’attends à la sortie. – Oui, je suis en train de sortir. De quelle couleur es-tu habillé ? – En noir, et j’ai des fleurs à la main. – Il y a plein de gens avec des fleurs, ici ! Souris un peu. – Pourquoi la femme demande-t-elle à l’homme de sourire ?',
          en: 'Hello, are you off the plane? I’m waiting for you at the exit. – Yes, I’m on my way out. What colour are you wearing? – Black, and I’m holding flowers. – There are lots of people here with flowers! Give me a smile. – Why does the woman ask the man to smile?',
        },
        why: {
          fr: '« 很多人都拿着花 » (hěn duō rén dōu ná zhe huā), beaucoup de gens tiennent des fleurs : elle ne sait pas encore lequel est le sien. Un sourire l’aidera à le trouver, 找 (zhǎo).',
          en: '很多人都拿着花 (hěn duō rén dōu ná zhe huā): many people are holding flowers, so she can’t tell yet which one is him. A smile will help her to find him, 找 (zhǎo).',
          zh: '拿着花的人很多，她不知道哪个是他，所以让他笑一笑。',
        },
      },
      {
        say: [
          '女：你好，我想住两天，还有房间吗？',
          '男：有。三楼的三百块，八楼的四百。',
          '女：八楼的房间大一些吗？',
          '男：不大，但是从那儿能看见西湖。',
        ],
        ask: '八楼的房间为什么贵？',
        answer: '外面很好看',
        wrong: ['房间非常大', '床很舒服'],
        meaning: {
          fr: 'Bonjour, je voudrais rester deux jours, vous avez encore une chambre ? – Oui. Au troisième, c’est trois cents yuans, au huitième, quatre cents. – Celles du huitième sont plus grandes ? – Non, mais de là-haut, on voit le lac de l’Ouest. – Pourquoi la chambre du huitième est-elle chère ?',
          en: 'Hello, I’d like to stay for two days. Do you still have a room? – Yes. On floor three it’s three hundred yuan, on floor eight four hundred. – Are the rooms on floor eight bigger? – No, but you can see West Lake from there. – Why is the room on floor eight expensive?',
        },
        why: {
          fr: 'De là-haut, « 能看见西湖 » (néng kànjiàn Xī Hú), on voit le lac de l’Ouest, celui de Hangzhou : on paie la vue. La chambre elle-même n’est pas plus grande, « 不大 ».',
          en: '能看见西湖 (néng kànjiàn Xī Hú): one can see West Lake, in Hangzhou, so one pays for the view. The room itself isn’t bigger: 不大.',
          zh: '房间不大，但是能看见西湖，外面很漂亮，所以贵一百块。',
        },
      },
      {
        say: [
          '男：妈，我的篮球呢？',
          '女：弟弟拿去玩了。',
          '男：他还那么小，会打球吗？',
          '女：不会，他正坐在球上看电视呢。',
        ],
        ask: '弟弟正在做什么？',
        answer: '看电视',
        wrong: ['打篮球', '踢足球'],
        meaning: {
          fr: 'Maman, où est mon ballon de basket ? – Ton petit frère l’a pris pour jouer. – Il est encore si petit, il sait jouer au ballon ? – Non, il est assis dessus et regarde la télé. – Que fait le petit frère en ce moment ?',
          en: 'Mum, where’s my basketball? – Your little brother has taken it to play with. – He’s still so small. Can he play ball? – No, he’s sitting on it and watching TV. – What is the little brother doing right now?',
        },
        why: {
          fr: 'Le ballon lui sert de siège : « 坐在球上看电视 » (zuò zài qiú shang kàn diànshì). À la question s’il sait jouer, la mère répond « 不会 ».',
          en: 'The ball is his chair: 坐在球上看电视 (zuò zài qiú shang kàn diànshì). Asked whether he can play, the mother says 不会.',
          zh: '弟弟不会打篮球，他坐在篮球上看电视。',
        },
      },
      {
        say: [
          '女：您身体真好！今年快七十岁了吧？',
          '男：七十？我儿子都七十了！',
          '女：真的吗？您每天都运动吗？',
          '男：早上游泳，晚上和朋友们跳舞。',
        ],
        ask: '男的可能多大了？',
        answer: '九十多岁',
        wrong: ['七十多岁', '六十九岁'],
        meaning: {
          fr: 'Vous êtes en pleine forme ! Vous avez bientôt soixante-dix ans, non ? – Soixante-dix ? C’est mon fils qui les a ! – Vraiment ? Vous faites du sport tous les jours ? – Le matin je nage, le soir je danse avec des amis. – Quel âge l’homme a-t-il probablement ?',
          en: 'You’re in such good shape! You must be nearly seventy, aren’t you? – Seventy? My son is seventy! – Really? Do you exercise every day? – I swim in the morning and dance with friends in the evening. – How old is the man likely to be?',
        },
        why: {
          fr: '« 都七十了 » (dōu qīshí le), son fils a déjà soixante-dix ans : le père en a donc une vingtaine de plus.',
          en: '都七十了 (dōu qīshí le): his son is already seventy, so the father must be some twenty years older.',
          zh: '他儿子已经七十岁了，所以他可能九十多岁。',
        },
      },
      {
        say: [
          '男：你为什么学汉语？',
          '女：我丈夫一家都是中国人，我想听懂他们说什么。',
          '男：现在听懂了吗？',
          '女：听懂了，他们说我做的菜不好吃。',
        ],
        ask: '丈夫的家人觉得她怎么样？',
        answer: '不太会做饭',
        wrong: ['汉语说得慢', '经常不在家'],
        meaning: {
          fr: 'Pourquoi apprends-tu le chinois ? – Toute la famille de mon mari est chinoise, je veux comprendre ce qu’ils disent. – Et maintenant, tu comprends ? – Oui : ils disent que ma cuisine n’est pas bonne. – Que pense d’elle la famille de son mari ?',
          en: 'Why are you learning Chinese? – My husband’s whole family is Chinese, and I want to understand what they say. – Do you understand them now? – Yes. They say that my cooking isn’t good. – What does her husband’s family think of her?',
        },
        why: {
          fr: '« 我做的菜不好吃 » (wǒ zuò de cài bù hǎochī), ce que je cuisine n’est pas bon : pour eux, elle ne sait pas très bien cuisiner. Son chinois n’est pas en cause, puisqu’elle les comprend.',
          en: '我做的菜不好吃 (wǒ zuò de cài bù hǎochī), “what I cook doesn’t taste good”: to them, she isn’t much of a cook. Nobody complains about her Chinese; she understands them.',
          zh: '他们说她做的菜不好吃，就是觉得她不太会做饭。',
        },
      },
    ],
  ],
  reading: [
    [
      {
        read: '电脑坏了，今天不能上网了。',
        picture: 'television',
        fits: false,
        meaning: {
          fr: 'L’ordinateur est en panne, impossible d’aller sur Internet aujourd’hui.',
          en: 'The computer has broken down, so there’s no going online today.',
        },
        why: {
          fr: '« 电脑 » (diànnǎo), « cerveau électrique », c’est l’ordinateur. L’image montre une télévision : 电视 (diànshì).',
          en: '电脑 (diànnǎo), “electric brain”, is a computer. The picture shows a television: 电视 (diànshì).',
          zh: '图片上是电视，不是电脑。',
        },
      },
      {
        read: '爷爷不喝咖啡，他最爱喝绿茶。',
        picture: 'drink_tea',
        fits: true,
        meaning: {
          fr: 'Grand-père ne boit pas de café ; ce qu’il préfère, c’est le thé vert.',
          en: 'Grandpa doesn’t drink coffee. What he likes best is green tea.',
        },
        why: {
          fr: '« 绿茶 » (lǜchá), c’est le thé vert : le vieil homme de l’image a une théière et une tasse.',
          en: '绿茶 (lǜchá) is green tea: the old man in the picture has a teapot and a cup.',
          zh: '图片上有一位爷爷，还有茶。',
        },
      },
      {
        read: '她家离公司不远，每天都走路去上班。',
        picture: 'take_taxi',
        fits: false,
        meaning: {
          fr: 'Elle n’habite pas loin du bureau et va travailler à pied tous les jours.',
          en: 'She lives not far from the office and walks to work every day.',
        },
        why: {
          fr: '« 走路 » (zǒulù), c’est aller à pied. La femme de l’image va en taxi : 打车 (dǎchē).',
          en: '走路 (zǒulù) is to go on foot. The woman in the picture takes a taxi: 打车 (dǎchē).',
          zh: '她走路去上班，图片上的人坐出租车。',
        },
      },
      {
        read: '那位女医生正在给一个孩子看病。',
        picture: 'child_sees_doctor',
        fits: true,
        meaning: {
          fr: 'Cette médecin est en train d’examiner un enfant.',
          en: 'That doctor is examining a child.',
        },
        why: {
          fr: '« 给……看病 » (gěi… kànbìng), c’est soigner quelqu’un : l’image montre un enfant et une médecin. « 位 » (wèi) compte les personnes avec politesse.',
          en: '给……看病 (gěi… kànbìng) is to treat a patient: the picture shows a child and a doctor. 位 (wèi) is the polite way to count people.',
          zh: '图片上有一个孩子和一位女医生。',
        },
      },
      {
        read: '外面很冷，出门要多穿一些。',
        picture: 'warm_clothes',
        fits: true,
        meaning: {
          fr: 'Il fait froid dehors, il faut bien se couvrir pour sortir.',
          en: 'It’s cold outside. Wrap up well when going out.',
        },
        why: {
          fr: '« 多穿 » (duō chuān), mettre davantage de vêtements : l’image montre un manteau, une écharpe et des gants.',
          en: '多穿 (duō chuān) is to put on more clothes: the picture shows a coat, a scarf and gloves.',
          zh: '图片上是天冷的时候穿的衣服。',
        },
      },
    ],
    [
      {
        read: '你家____学校远吗？',
        answer: '离',
        wrong: ['从', '往'],
        meaning: { fr: 'Ta maison est loin de l’école ?', en: 'Is your home far from school?' },
        why: {
          fr: '« 离 » (lí) dit la distance entre deux lieux : A 离 B 远. « 从 » (cóng) marque un point de départ et demande un mouvement.',
          en: '离 (lí) gives the distance between two places: A 离 B 远. 从 (cóng) marks where a movement starts.',
          zh: '说两个地方远不远，用“离”。',
        },
      },
      {
        read: '今天____昨天热，我们去游泳吧。',
        answer: '比',
        wrong: ['跟', '对'],
        meaning: {
          fr: 'Il fait plus chaud qu’hier, allons nager.',
          en: 'It’s hotter than yesterday. Let’s go swimming.',
        },
        why: {
          fr: '« 比 » (bǐ) compare : A 比 B 热, A est plus chaud que B. « 跟 » (gēn), avec, ne suffit pas pour comparer.',
          en: '比 (bǐ) compares: A 比 B 热, A is hotter than B. 跟 (gēn), “with”, can’t do that by itself.',
          zh: '“今天比昨天热”就是昨天没有今天热。',
        },
      },
      {
        read: '你写汉字写____真漂亮！',
        answer: '得',
        wrong: ['的', '地'],
        meaning: {
          fr: 'Comme tu écris bien les caractères !',
          en: 'How beautifully you write Chinese characters!',
        },
        why: {
          fr: 'Après un verbe, « 得 » annonce comment l’action est faite : 写得漂亮 (xiě de piàoliang). « 地 » se place avant le verbe, « 的 » avant un nom ; les trois se prononcent de la même façon.',
          en: 'After a verb, 得 tells how something is done: 写得漂亮 (xiě de piàoliang). 地 stands before a verb and 的 before a noun; all three sound the same.',
          zh: '动词后面用“得”：写得漂亮。三个字都读“de”。',
        },
      },
      {
        read: '那____穿白衣服的先生是我们的新老师。',
        answer: '位',
        wrong: ['条', '间'],
        meaning: {
          fr: 'Le monsieur habillé en blanc est notre nouveau professeur.',
          en: 'The gentleman in white is our new teacher.',
        },
        why: {
          fr: '« 位 » (wèi) compte les personnes que l’on respecte. « 条 » (tiáo) compte ce qui est long, « 间 » (jiān) les pièces.',
          en: '位 (wèi) counts people one respects. 条 (tiáo) counts long things, 间 (jiān) rooms.',
          zh: '说老师、医生、先生，用“位”更客气。“间”说的是房间。',
        },
      },
      {
        read: '____晚上喝了三杯咖啡，我到两点还没睡着。',
        answer: '因为',
        wrong: ['虽然', '还是'],
        meaning: {
          fr: 'Comme j’avais bu trois cafés le soir, à deux heures je ne dormais toujours pas.',
          en: 'Because I had drunk three cups of coffee in the evening, I still wasn’t asleep at two o’clock.',
        },
        why: {
          fr: 'Le café est la cause : « 因为 » (yīnwèi), parce que. « 虽然 » (suīrán), bien que, annoncerait le contraire : avoir bien dormi malgré le café.',
          en: 'The coffee is the reason: 因为 (yīnwèi), “because”. 虽然 (suīrán), “although”, would lead to the opposite: sleeping well all the same.',
          zh: '喝了咖啡，所以睡不着。原因用“因为”来说。',
        },
      },
      {
        read: '您的房间在六楼____七楼？',
        answer: '还是',
        wrong: ['但是', '所以'],
        meaning: {
          fr: 'Votre chambre est au sixième ou au septième ?',
          en: 'Is your room on floor six or on floor seven?',
        },
        why: {
          fr: 'Dans une question, « 还是 » (háishi) donne le choix entre deux choses. « 但是 » (dànshì), c’est « mais ».',
          en: 'In a question, 还是 (háishi) offers a choice between two things. 但是 (dànshì) is “but”.',
          zh: '问的是两个里面的哪一个，用“还是”。',
        },
      },
      {
        read: '不好意思，我____了您的名字，请再说一次，好吗？',
        answer: '忘',
        wrong: ['懂', '送'],
        meaning: {
          fr: 'Pardon, j’ai oublié votre nom. Vous voulez bien me le redire ?',
          en: 'Sorry, I’ve forgotten your name. Could you say it again, please?',
        },
        why: {
          fr: 'Qui demande de répéter, « 再说一次 » (zài shuō yí cì), a oublié : 忘 (wàng). « 懂 » (dǒng), c’est comprendre.',
          en: 'Whoever asks to hear it again, 再说一次 (zài shuō yí cì), has forgotten it: 忘 (wàng). 懂 (dǒng) is “to understand”.',
          zh: '请人再说一次，是因为忘了。',
        },
      },
      {
        read: '这个____我不会做，你能教教我吗？',
        answer: '题',
        wrong: ['话', '歌'],
        meaning: {
          fr: 'Je ne sais pas faire cet exercice, tu peux m’expliquer ?',
          en: 'I can’t do this question. Can you show me how?',
        },
        why: {
          fr: 'Avec « 做 » (zuò), faire, va « 题 » (tí), un exercice ou une question d’examen. Une chanson, 歌 (gē), se chante : 唱.',
          en: 'What one can 做 (zuò), “do”, is a 题 (tí), an exercise or exam question. A song, 歌 (gē), is sung: 唱.',
          zh: '题可以“做”，歌要“唱”，话要“说”。',
        },
      },
      {
        read: '小时候，爷爷每天早上____我去上学。',
        answer: '送',
        wrong: ['画', '懂'],
        meaning: {
          fr: 'Quand j’étais petit, grand-père m’emmenait à l’école tous les matins.',
          en: 'When I was little, Grandpa took me to school every morning.',
        },
        why: {
          fr: '« 送 » (sòng), c’est offrir, mais aussi accompagner quelqu’un là où il va.',
          en: '送 (sòng) is to give a present, but also to take somebody where they are going.',
          zh: '“送我去上学”就是跟我一起走到学校。',
        },
      },
      {
        read: '我没去____西安，你能给我介绍介绍吗？',
        answer: '过',
        wrong: ['着', '完'],
        meaning: {
          fr: 'Je ne suis jamais allé à Xi’an, tu peux m’en parler un peu ?',
          en: 'I’ve never been to Xi’an. Can you tell me a bit about it?',
        },
        why: {
          fr: 'Après le verbe, « 过 » parle de ce que l’on a déjà vécu : 没去过 (méi qù guo), n’y être jamais allé. « 着 » (zhe) dit qu’un état dure.',
          en: 'After a verb, 过 speaks of what one has experienced: 没去过 (méi qù guo), “have never been”. 着 (zhe) says that a state lasts.',
          zh: '说以前有没有去，用“过”：去过、没去过。',
        },
      },
    ],
    [
      {
        read: '对不起，你等了很长时间吧？',
        answer: '没事，我在看书呢。',
        wrong: ['不好看，这条太长了。', '好的，三点见。'],
        meaning: {
          fr: 'Désolé, tu as attendu longtemps, non ? – Ce n’est rien, je lisais.',
          en: 'Sorry, you’ve been waiting a long time, haven’t you? – It’s all right, I was reading.',
        },
        why: {
          fr: 'Aux excuses, 对不起 (duìbuqǐ), on répond « 没事 » (méi shì), ce n’est rien. « 这条太长了 » parle d’un pantalon, pas du temps.',
          en: 'An apology, 对不起 (duìbuqǐ), is answered with 没事 (méi shì), “it’s all right”. 这条太长了 is about trousers, not about time.',
          zh: '别人说“对不起”，可以回答“没事”。“这条太长了”说的是裤子。',
        },
      },
      {
        read: '你怎么不坐地铁上班？',
        answer: '车站离我家太远了。',
        wrong: ['我坐地铁去公司。', '我九点开始上班。'],
        meaning: {
          fr: 'Pourquoi ne vas-tu pas travailler en métro ? – La station est trop loin de chez moi.',
          en: 'Why don’t you take the underground to work? – The station is too far from my home.',
        },
        why: {
          fr: '« 怎么不 » (zěnme bù) demande une raison : la station est loin, 远 (yuǎn). Dire que l’on prend le métro contredirait la question.',
          en: '怎么不 (zěnme bù) asks for a reason: the station is far away, 远 (yuǎn). To say that one does take the underground would contradict the question.',
          zh: '“怎么不”问的是为什么。车站太远，所以不坐地铁。',
        },
      },
      {
        read: '这是您的药，一天吃三次。',
        answer: '好的，要吃几天？',
        wrong: ['我吃过三次面条儿。', '不吃了，我要回家吃饭。'],
        meaning: {
          fr: 'Voici votre médicament, à prendre trois fois par jour. – D’accord, pendant combien de jours ?',
          en: 'Here’s your medicine. Take it three times a day. – All right, for how many days?',
        },
        why: {
          fr: '« 一天吃三次 » (yì tiān chī sān cì), trois fois par jour. Il reste à savoir combien de jours : « 几天 » (jǐ tiān).',
          en: '一天吃三次 (yì tiān chī sān cì) is “three times a day”. What remains to be asked is for how many days: 几天 (jǐ tiān).',
          zh: '知道了一天吃几次，还要问吃几天。',
        },
      },
      {
        read: '你哥哥有多高？',
        answer: '比我高一点儿。',
        wrong: ['他二十三岁了。', '他正在上高中。'],
        meaning: {
          fr: 'Ton grand frère mesure combien ? – Il est un peu plus grand que moi.',
          en: 'How tall is your older brother? – A bit taller than me.',
        },
        why: {
          fr: '« 多高 » (duō gāo) demande la taille ; « 比我高 » (bǐ wǒ gāo) la donne en comparant. « 高中 » (gāozhōng), c’est le lycée.',
          en: '多高 (duō gāo) asks how tall; 比我高 (bǐ wǒ gāo) answers by comparing. 高中 (gāozhōng) is a secondary school.',
          zh: '“多高”问的是个子。“高中”是学校，跟个子没有关系。',
        },
      },
      {
        read: '你去过上海吗？',
        answer: '没有，但是很想去。',
        wrong: ['没有，我是打车去的。', '上海离北京不近。'],
        meaning: {
          fr: 'Tu es déjà allé à Shanghai ? – Non, mais j’aimerais beaucoup.',
          en: 'Have you ever been to Shanghai? – No, but I’d love to go.',
        },
        why: {
          fr: '« 去过……吗 » (qù guo… ma) demande si l’on y est déjà allé. Après « 没有 », raconter comment on y est allé n’a pas de sens.',
          en: '去过……吗 (qù guo… ma) asks whether somebody has been there. After 没有, telling how one got there makes no sense.',
          zh: '没去过，所以不能说“我是打车去的”。',
        },
      },
    ],
    [
      {
        read: '小张：李月，我到了，你怎么不开门？\n李月：我就站在门口呢。你在几楼？\n小张：六楼。\n李月：我家在七楼！',
        ask: '小张怎么了？',
        answer: '找错了门',
        wrong: ['来得太晚了', '忘了拿东西'],
        meaning: {
          fr: 'Xiao Zhang : Li Yue, je suis arrivé, pourquoi n’ouvres-tu pas ? Li Yue : Je suis justement à la porte. Tu es à quel étage ? Xiao Zhang : Au sixième. Li Yue : J’habite au septième ! – Qu’est-il arrivé à Xiao Zhang ?',
          en: 'Xiao Zhang: Li Yue, I’m here. Why aren’t you opening the door? Li Yue: I’m standing right at the door. Which floor are you on? Xiao Zhang: Floor six. Li Yue: I live on floor seven! – What has happened to Xiao Zhang?',
        },
        why: {
          fr: 'Li Yue attend au septième, Xiao Zhang est au sixième, devant la porte de quelqu’un d’autre : « 找错 » (zhǎo cuò), se tromper en cherchant.',
          en: 'Li Yue is waiting on floor seven, but Xiao Zhang is on floor six, at somebody else’s door: 找错 (zhǎo cuò) is to get the wrong one.',
          zh: '李月家在七楼，小张在六楼，所以他找错了门。',
        },
      },
      {
        read: '中午我在三楼的教室里看见一块白色的手表，不知道是谁的。请来二班找我。\n王明',
        ask: '王明为什么写这些？',
        answer: '有人忘了拿手表',
        wrong: ['他忘了拿手表', '他想买一块新手表'],
        meaning: {
          fr: 'À midi, dans la salle de classe du troisième étage, j’ai vu une montre blanche, je ne sais pas à qui elle est. Venez me voir en classe 2. Wang Ming – Pourquoi Wang Ming écrit-il cela ?',
          en: 'At noon I saw a white watch in the classroom on floor three. I don’t know whose it is. Please come and see me in Class 2. Wang Ming – Why does Wang Ming write this?',
        },
        why: {
          fr: '« 不知道是谁的 » (bù zhīdào shì shéi de) : la montre n’est pas à lui. Quelqu’un l’a oubliée, et il voudrait la lui rendre.',
          en: '不知道是谁的 (bù zhīdào shì shéi de): the watch isn’t his. Somebody left it behind, and he would like to give it back.',
          zh: '手表不是王明的，是别人忘在教室里的。',
        },
      },
      {
        read: '今天我第一次自己做饭。肉做得很好，我和丈夫都吃完了。面条儿做得不太好，但是我家的狗很高兴！',
        ask: '狗可能吃了什么？',
        answer: '面条儿',
        wrong: ['肉', '鱼和米饭'],
        meaning: {
          fr: 'Aujourd’hui, j’ai cuisiné toute seule pour la première fois. La viande était très réussie, mon mari et moi avons tout mangé. Les nouilles étaient moins réussies, mais notre chien était ravi ! – Qu’a sans doute mangé le chien ?',
          en: 'Today I cooked by myself for the first time. The meat turned out very well, and my husband and I ate it all. The noodles weren’t so good, but our dog was very happy! – What did the dog probably eat?',
        },
        why: {
          fr: 'La viande, 肉 (ròu), est finie : « 吃完了 » (chī wán le). Il ne restait que les nouilles, et le chien en était content.',
          en: 'The meat, 肉 (ròu), is all gone: 吃完了 (chī wán le). Only the noodles were left, and they made the dog happy.',
          zh: '肉吃完了，面条儿没吃完，所以狗吃的是面条儿。',
        },
      },
      {
        read: '去机场的公交车\n早上六点开始，二十分钟一班\n到机场要一个小时',
        ask: '坐第二班车，几点能到机场？',
        answer: '七点二十',
        wrong: ['六点二十', '七点'],
        meaning: {
          fr: 'Bus pour l’aéroport. À partir de six heures du matin, toutes les vingt minutes. Une heure de trajet jusqu’à l’aéroport. – À quelle heure arrive-t-on à l’aéroport avec le deuxième bus ?',
          en: 'Bus to the airport. From six in the morning, every twenty minutes. The ride takes one hour. – When does one get to the airport on the second bus?',
        },
        why: {
          fr: '« 二十分钟一班 » (èrshí fēnzhōng yì bān), un bus toutes les vingt minutes : le deuxième part à six heures vingt et arrive une heure plus tard.',
          en: '二十分钟一班 (èrshí fēnzhōng yì bān), a bus every twenty minutes: the second one leaves at twenty past six and arrives an hour later.',
          zh: '第二班车六点二十开，路上要一个小时，所以七点二十到。',
        },
      },
      {
        read: '我教孩子游泳\n我教游泳已经十多年了。星期六、星期日上午上课，六岁到十二岁的孩子都可以来。',
        ask: '谁可以去学？',
        answer: '八岁的小学生',
        wrong: ['五岁的小孩儿', '二十岁的大学生'],
        meaning: {
          fr: 'J’apprends aux enfants à nager. J’enseigne la natation depuis plus de dix ans. Les cours ont lieu le samedi et le dimanche matin, et les enfants de six à douze ans peuvent tous venir. – Qui peut aller y apprendre ?',
          en: 'I teach children to swim. I’ve been teaching swimming for more than ten years. Classes are on Saturday and Sunday mornings, and all children from six to twelve can come. – Who can go and learn?',
        },
        why: {
          fr: '« 六岁到十二岁 » (liù suì dào shí’èr suì), de six à douze ans : un écolier de huit ans convient, un enfant de cinq ans est trop petit.',
          en: '六岁到十二岁 (liù suì dào shí’èr suì), from six to twelve: a pupil of eight can go, a child of five is too young.',
          zh: '八岁在六岁和十二岁中间，五岁太小，二十岁太大。',
        },
      },
      {
        read: '我爷爷八十岁了，每天都去书店看书。昨天他说，他在那儿认识了一个新朋友，也很爱看书。我问他那个朋友多大了，爷爷笑着说：“他明年上小学。”',
        ask: '爷爷的新朋友是谁？',
        answer: '一个小孩儿',
        wrong: ['一位小学老师', '一个大学生'],
        meaning: {
          fr: 'Mon grand-père a quatre-vingts ans et va tous les jours lire à la librairie. Hier, il m’a dit qu’il y avait rencontré un nouvel ami qui adore lire, lui aussi. Je lui ai demandé l’âge de cet ami, et il a répondu en riant : « Il entre à l’école primaire l’année prochaine. » – Qui est le nouvel ami du grand-père ?',
          en: 'My grandpa is eighty and goes to the bookshop to read every day. Yesterday he said that he had met a new friend there who loves reading too. I asked how old that friend was, and Grandpa said with a smile, “He starts primary school next year.” – Who is Grandpa’s new friend?',
        },
        why: {
          fr: '« 明年上小学 » (míngnián shàng xiǎoxué), il entre à l’école primaire l’an prochain : c’est un petit enfant, pas un enseignant.',
          en: '明年上小学 (míngnián shàng xiǎoxué), starting primary school next year: he is a small child, not a teacher.',
          zh: '明年才上小学，所以他还是一个小孩儿。',
        },
      },
      {
        read: '安娜：明天一起去游泳吗？\n马克：明天我要帮奶奶做事，星期日怎么样？\n安娜：星期一有汉语考试，星期日我想在家看书。',
        ask: '安娜星期日要做什么？',
        answer: '准备考试',
        wrong: ['去游泳', '帮奶奶做事'],
        meaning: {
          fr: 'Anna : On va nager ensemble demain ? Mark : Demain je dois aider ma grand-mère, dimanche, ça te va ? Anna : Lundi, il y a l’examen de chinois ; dimanche, je veux étudier à la maison. – Que fera Anna dimanche ?',
          en: 'Anna: Shall we go swimming together tomorrow? Mark: Tomorrow I have to help my grandma. How about Sunday? Anna: The Chinese exam is on Monday. On Sunday I want to study at home. – What will Anna do on Sunday?',
        },
        why: {
          fr: 'L’examen, 考试 (kǎoshì), a lieu lundi : si elle veut lire ses livres la veille, c’est pour le préparer, 准备 (zhǔnbèi).',
          en: 'The exam, 考试 (kǎoshì), is on Monday: if she wants to read her books the day before, it is to prepare for it, 准备 (zhǔnbèi).',
          zh: '星期一考试，所以星期日看书是为了准备考试。',
        },
      },
      {
        read: '爸爸妈妈们：\n明天孩子们出去画画，请给他们准备本子、笔和水。午饭学校准备。\n陈老师',
        ask: '学校给孩子们准备什么？',
        answer: '吃的',
        wrong: ['喝的', '画画的本子'],
        meaning: {
          fr: 'Chers parents, demain, les enfants sortent dessiner. Merci de leur préparer un cahier, des crayons et de l’eau. L’école s’occupe du déjeuner. Mme Chen – Que prépare l’école pour les enfants ?',
          en: 'Dear parents, tomorrow the children are going out to draw. Please get a notebook, pens and water ready for them. The school is preparing lunch. Ms Chen – What does the school prepare for the children?',
        },
        why: {
          fr: '« 午饭学校准备 » (wǔfàn xuéxiào zhǔnbèi) : le déjeuner, donc de quoi manger. L’eau et le cahier viennent de la maison.',
          en: '午饭学校准备 (wǔfàn xuéxiào zhǔnbèi): lunch, so something to eat. The water and the notebook come from home.',
          zh: '学校准备午饭，就是吃的。本子、笔和水，爸爸妈妈准备。',
        },
      },
      {
        read: '张老师，您好！我到巴黎两个月了，找到了工作。公司里的人都说我法语说得很好，谢谢您！\n您的学生 王明',
        ask: '张老师教过王明什么？',
        answer: '法语',
        wrong: ['汉语', '画画'],
        meaning: {
          fr: 'Bonjour, professeur Zhang ! Cela fait deux mois que je suis à Paris, et j’ai trouvé du travail. Au bureau, tout le monde dit que je parle très bien français. Merci ! Votre élève, Wang Ming – Qu’est-ce que le professeur Zhang a enseigné à Wang Ming ?',
          en: 'Hello, Teacher Zhang! I’ve been in Paris for two months and have found a job. Everybody at the office says that I speak French very well. Thank you! Your student, Wang Ming – What did Teacher Zhang teach Wang Ming?',
        },
        why: {
          fr: '« 教 » (jiāo), c’est enseigner. Wang Ming remercie son professeur parce qu’on trouve son français très bon : c’est donc avec lui qu’il l’a appris.',
          en: '教 (jiāo) is “to teach”. Wang Ming thanks his teacher because people find his French very good, so this is who taught him.',
          zh: '王明的法语说得好，他谢谢张老师，因为法语是张老师教的。',
        },
      },
      {
        read: '有人说，学汉语太慢了。我觉得慢一点儿也很好：一天学五个词，一年就能学一千八百多个！',
        ask: '他觉得怎么学汉语好？',
        answer: '每天学一点儿',
        wrong: ['一天学很多词', '跟朋友一起学'],
        meaning: {
          fr: 'Certains disent qu’apprendre le chinois est trop lent. Moi, je trouve qu’aller un peu lentement est très bien : avec cinq mots par jour, on en apprend plus de mille huit cents par an ! – Selon lui, comment bien apprendre le chinois ?',
          en: 'Some say that learning Chinese is too slow. I think that going a bit slowly is fine: with five words a day, you can learn more than 1,800 in a year! – What does he think is a good way to learn Chinese?',
        },
        why: {
          fr: 'Cinq mots par jour, « 一天学五个词 » (yì tiān xué wǔ ge cí), c’est peu, mais cela fait beaucoup au bout d’un an.',
          en: 'Five words a day, 一天学五个词 (yì tiān xué wǔ ge cí), is little, but it adds up to a lot in a year.',
          zh: '一天学五个词不多，但是每天都学，一年就能学很多。',
        },
      },
    ],
  ],
} satisfies SampleSource;
