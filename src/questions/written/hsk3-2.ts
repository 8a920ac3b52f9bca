/*
 * Supplies one practice paper as a constant object: seven sections of ten Chinese items, four
 * built on lines in `say` and three on a text in `read`. Nothing is computed here; an item carries
 * its prompt, its key (`picture`, `fits` or `answer`) and its explanations side by side. `meaning`
 * translates the prompt into French and English, with question, claim or reply joined on by a
 * dash, while `why` argues for the key in French, English and Chinese. The import is type-only, so
 * it vanishes at run time and serves just to check the object's shape.
 */
import type { Hsk3Paper } from '../paper-format';

/**
 * `satisfies` checks the shape at compile time but not whether an item agrees with itself, so a
 * changed fact must be carried through prompt, key, `meaning` and `why`. Apples at ten yuan for
 * three jin against four yuan a jin give 10 versus 3 × 4 = 12, hence `fits: false`; at three yuan
 * a jin the total would be 9 and the key would flip. In the two sections pairing `say` with
 * `wrong`, the last line spoken is the question, whereas reading items keep it in `ask`. `wrong`
 * holds two options and excludes the answer; matching and cloze items have none, and `____` marks
 * where a cloze `answer` goes.
 */
export default {
  audio_dialogue_image_choice: [
    {
      say: ['他们认识才半年，怎么这么快？', '遇到对的人，还等什么？你看他们今天多开心！'],
      picture: 'wedding',
      meaning: {
        fr: 'Ils ne se connaissent que depuis six mois ; pourquoi si vite ? – Quand on a rencontré la bonne personne, qu’attendre de plus ? Regarde comme ils sont heureux aujourd’hui !',
        en: 'They’ve only known each other for half a year. Why so soon? – When you’ve met the right person, what is there to wait for? Look how happy they are today!',
      },
      why: {
        fr: '« 遇到对的人 » (yùdào duì de rén), avoir rencontré la bonne personne : deux amoureux sont heureux aujourd’hui, parce qu’ils se marient, 结婚 (jiéhūn).',
        en: '遇到对的人 (yùdào duì de rén), “to have met the right person”: a couple is happy today because they are getting married, 结婚 (jiéhūn).',
        zh: '认识半年，遇到了对的人，今天特别开心，说的是他们结婚。',
      },
    },
    {
      say: ['还有多远啊？我的腿都不想动了。', '再走二十分钟。到了上面，下边的城市看起来特别小。'],
      picture: 'climb_mountain',
      meaning: {
        fr: 'C’est encore loin ? Mes jambes n’en peuvent plus. – Encore vingt minutes de marche. De là-haut, la ville paraît toute petite.',
        en: 'How much further is it? My legs don’t want to move any more. – Another twenty minutes’ walk. From up there the city below looks tiny.',
      },
      why: {
        fr: 'On marche vers le haut, 上面 (shàngmiàn), d’où la ville paraît petite : c’est une montagne que l’on monte, 爬山 (pá shān).',
        en: 'They are walking to a place high up, 上面 (shàngmiàn), from where the city looks small: they are climbing a mountain, 爬山 (pá shān).',
        zh: '走到上面，城市看起来很小，所以他们在爬山。',
      },
    },
    {
      say: ['太晚了，我想睡觉，明天早上再刷行吗？', '不行，你刚吃完糖，会坏的。'],
      picture: 'brush_teeth',
      meaning: {
        fr: 'Il est trop tard, j’ai envie de dormir ; je peux les brosser demain matin ? – Non, tu viens de manger des bonbons, elles vont s’abîmer.',
        en: 'It’s so late and I want to sleep. Can I brush them tomorrow morning? – No. You’ve just eaten sweets, and they’ll go bad.',
      },
      why: {
        fr: '« 刷 » (shuā), c’est brosser. Avant de dormir, et après des bonbons qui les abîment, ce sont les dents, 牙 (yá).',
        en: '刷 (shuā) is “to brush”. Before sleeping, and after sweets that make them go bad, it is one’s teeth, 牙 (yá).',
        zh: '睡觉前要刷的、吃了糖会坏的，是牙。',
      },
    },
    {
      say: ['我怎么找不到咱们的城市？', '再往右一点儿，离海很近，你看，这个小小的点就是。'],
      picture: 'map',
      meaning: {
        fr: 'Pourquoi est-ce que je ne trouve pas notre ville ? – Un peu plus à droite, tout près de la mer ; regarde, c’est ce tout petit point.',
        en: 'Why can’t I find our city? – A bit further to the right, close to the sea. Look, it’s this tiny little dot.',
      },
      why: {
        fr: 'La ville est un petit point, 小小的点 (xiǎoxiǎo de diǎn), près de la mer : on la cherche sur une carte, 地图 (dìtú).',
        en: 'The city is a tiny dot, 小小的点 (xiǎoxiǎo de diǎn), near the sea: they are looking for it on a map, 地图 (dìtú).',
        zh: '城市只是一个小点，旁边是海，他们看的是地图。',
      },
    },
    {
      say: ['你的头发怎么了？', '别笑。外面的树都快站不住了，我的伞也飞走了。'],
      picture: 'wind',
      meaning: {
        fr: 'Qu’est-il arrivé à tes cheveux ? – Ne ris pas. Dehors, même les arbres tiennent à peine debout, et mon parapluie s’est envolé.',
        en: 'What happened to your hair? – Don’t laugh. Even the trees outside can hardly stand up, and my umbrella flew away.',
      },
      why: {
        fr: 'Un parapluie qui s’envole, 飞走 (fēi zǒu), des arbres qui plient, des cheveux en désordre : il y a du vent, 刮风 (guā fēng).',
        en: 'An umbrella that flies away, 飞走 (fēi zǒu), bending trees, untidy hair: the wind is blowing, 刮风 (guā fēng).',
        zh: '伞飞走了，树站不住，头发也不好看了，因为外面在刮大风。',
      },
    },
    {
      say: ['你怎么吃得这么快？', '天这么热，吃慢了就只能喝了。'],
      picture: 'ice_cream',
      meaning: {
        fr: 'Pourquoi manges-tu si vite ? – Avec cette chaleur, si on mange lentement, il n’y a plus qu’à boire.',
        en: 'Why are you eating so fast? – In this heat, if you eat slowly you can only drink it.',
      },
      why: {
        fr: '« 吃慢了就只能喝了 » (chī màn le jiù zhǐ néng hē le) : mangée lentement, elle fond au soleil et se boit. C’est une glace, 冰激凌 (bīngjīlíng).',
        en: '吃慢了就只能喝了 (chī màn le jiù zhǐ néng hē le): eaten slowly, it melts and can only be drunk. That is ice cream, 冰激凌 (bīngjīlíng).',
        zh: '天热的时候，冰激凌很快会变成水，所以要快点儿吃。',
      },
    },
    {
      say: ['到了就给我打电话，别忘了。', '得等五个小时呢，在上面手机要关机。'],
      picture: 'take_plane',
      meaning: {
        fr: 'Téléphone-moi dès que tu es arrivé, n’oublie pas. – Il faudra attendre cinq heures ; là-haut, le téléphone doit être éteint.',
        en: 'Ring me as soon as you get there, don’t forget. – You’ll have to wait five hours. Phones have to be off up there.',
      },
      why: {
        fr: '« 关机 » (guānjī), éteindre son téléphone, et « 在上面 », « là-haut » : cinq heures en avion, 飞机 (fēijī).',
        en: '关机 (guānjī), “to switch one’s phone off”, and 在上面, “up there”: five hours on a plane, 飞机 (fēijī).',
        zh: '“在上面”手机要关机，说的是坐飞机。',
      },
    },
    {
      say: ['报纸上的字怎么都看不清楚？它去哪儿了？', '爷爷，它就在你头上呢！'],
      picture: 'glasses',
      meaning: {
        fr: 'Pourquoi est-ce que je ne vois pas bien les lettres du journal ? Où sont-elles passées ? – Grand-père, elles sont sur ta tête !',
        en: 'Why can’t I see the words in the newspaper clearly? Where have they gone? – Grandpa, they’re on your head!',
      },
      why: {
        fr: '« 看不清楚 » (kàn bu qīngchu), ne pas voir clairement : le grand-père cherche ses lunettes, 眼镜 (yǎnjìng), qu’il a sur la tête.',
        en: '看不清楚 (kàn bu qīngchu), “can’t see clearly”: Grandfather is looking for his glasses, 眼镜 (yǎnjìng), which are on his head.',
        zh: '看不清楚报纸，要找的东西又在头上，那就是眼镜。',
      },
    },
    {
      say: ['沙发先别动，等小李来了再说。', '没想到住了三年，东西这么多。以后上班就近了。'],
      picture: 'move_house',
      meaning: {
        fr: 'Ne touchons pas encore au canapé, attendons que Xiao Li arrive. – Je ne pensais pas qu’en trois ans on accumulait tant de choses. Désormais, le bureau sera tout près.',
        en: 'Leave the sofa for now, until Xiao Li gets here. – I didn’t expect so many things after living here for three years. Work will be close from now on.',
      },
      why: {
        fr: 'Après trois ans, 住了三年 (zhù le sān nián), on emporte le canapé et tout le reste plus près du travail : c’est un déménagement, 搬家 (bānjiā).',
        en: 'After three years, 住了三年 (zhù le sān nián), the sofa and all the rest are taken to a place closer to work: they are moving house, 搬家 (bānjiā).',
        zh: '住了三年，现在要把沙发和别的东西搬到离公司近的地方，这是搬家。',
      },
    },
    {
      say: ['你又大了一岁，最想要什么？', '什么都不要，大家能来，我就特别开心。'],
      picture: 'birthday',
      meaning: {
        fr: 'Te voilà avec un an de plus ; de quoi as-tu le plus envie ? – De rien du tout ; que tout le monde ait pu venir, cela me rend si heureux.',
        en: 'You’re another year older. What would you like most? – Nothing at all. I’m so happy that everybody could come.',
      },
      why: {
        fr: '« 大了一岁 » (dà le yí suì), avoir un an de plus : c’est un anniversaire, 生日 (shēngrì).',
        en: '大了一岁 (dà le yí suì), “a year older”: it is somebody’s birthday, 生日 (shēngrì).',
        zh: '“又大了一岁”就是过生日。',
      },
    },
  ],
  audio_true_false: [
    {
      say: '小杨会说四种语言，可是他几乎没离开过自己的城市，都是在网上跟外国朋友聊天儿学会的。',
      claim: '小杨是在国外学的外语。',
      fits: false,
      meaning: {
        fr: 'Xiao Yang parle quatre langues ; pourtant il n’a presque jamais quitté sa ville : il a tout appris en bavardant en ligne avec des amis étrangers. – Xiao Yang a appris les langues à l’étranger.',
        en: 'Xiao Yang speaks four languages, yet he has hardly ever left his own city. He learned them all by chatting with foreign friends online. – Xiao Yang learned foreign languages abroad.',
      },
      why: {
        fr: '« 几乎没离开过 » (jīhū méi líkāi guo) : il n’a presque jamais quitté sa ville. Ce sont ses amis qui sont à l’étranger, 外国 (wàiguó).',
        en: '几乎没离开过 (jīhū méi líkāi guo): he has hardly ever left his city. It is his friends who are foreign, 外国 (wàiguó).',
        zh: '他没离开过自己的城市，是在网上学会的。',
      },
    },
    {
      say: '为了让女儿多吃点儿饭，他用米饭做了一只小猫。女儿高兴极了，可是怎么也不愿意吃，她说小猫会疼的。',
      claim: '女儿一口米饭也没吃。',
      fits: true,
      meaning: {
        fr: 'Pour que sa fille mange davantage, il a fait un petit chat avec le riz. Elle était ravie, mais impossible de la faire manger : elle disait que le petit chat aurait mal. – La fille n’a pas mangé une bouchée de riz.',
        en: 'To get his daughter to eat more, he made a little cat out of rice. She was delighted, but nothing could make her eat it. She said it would hurt the little cat. – The daughter didn’t eat a single mouthful of rice.',
      },
      why: {
        fr: '« 怎么也不愿意吃 » (zěnme yě bú yuànyì chī) : rien à faire, elle ne mange pas, de peur que le chat ait mal. Être ravie, 高兴极了 (gāoxìng jí le), ne la fait pas manger.',
        en: '怎么也不愿意吃 (zěnme yě bú yuànyì chī): nothing can make her eat, for fear of hurting the cat. Being delighted, 高兴极了 (gāoxìng jí le), doesn’t make her eat.',
        zh: '女儿怕小猫疼，怎么也不愿意吃，所以一口也没吃。',
      },
    },
    {
      say: '楼上住着一位老画家。他每天早上五点起床，先去公园锻炼，再回家画画。他说，身体不好，笔就不听他的。',
      claim: '老画家觉得，想画得好，先要身体好。',
      fits: true,
      meaning: {
        fr: 'Au-dessus habite un vieux peintre. Il se lève tous les matins à cinq heures, va d’abord faire de l’exercice au parc, puis rentre peindre. Il dit que quand on n’est pas en forme, le pinceau n’en fait qu’à sa tête. – Le vieux peintre pense qu’il faut être en forme pour bien peindre.',
        en: 'An old painter lives upstairs. He gets up at five every morning, first goes to the park to exercise, and then comes home to paint. He says that if he isn’t fit, the brush won’t listen to him. – The old painter thinks that one has to be fit to paint well.',
      },
      why: {
        fr: 'Sans un corps en forme, 身体 (shēntǐ), le pinceau n’obéit pas : 不听他的 (bù tīng tā de). C’est pourquoi il fait de l’exercice avant de peindre.',
        en: 'Unless the body, 身体 (shēntǐ), is fit, the brush won’t do as he wants: 不听他的 (bù tīng tā de). That is why he exercises before painting.',
        zh: '“笔不听他的”就是画不好。他觉得身体不好就画不好，所以先锻炼。',
      },
    },
    {
      say: '今天的汉语课特别有意思。老师没让我们打开书，她带我们去了超市，每个人要用汉语买一种没吃过的水果。',
      claim: '今天的汉语课是在教室里上的。',
      fits: false,
      meaning: {
        fr: 'Le cours de chinois d’aujourd’hui était passionnant. La professeure ne nous a pas fait ouvrir nos livres : elle nous a emmenés au supermarché, et chacun devait acheter, en chinois, un fruit qu’il n’avait jamais mangé. – Le cours de chinois d’aujourd’hui a eu lieu en classe.',
        en: 'Today’s Chinese lesson was great fun. The teacher didn’t have us open our books. She took us to a supermarket, and each of us had to buy, in Chinese, a kind of fruit we’d never eaten. – Today’s Chinese lesson took place in the classroom.',
      },
      why: {
        fr: '« 带我们去了超市 » (dài wǒmen qù le chāoshì) : le cours a eu lieu au supermarché.',
        en: '带我们去了超市 (dài wǒmen qù le chāoshì): the lesson took place at a supermarket.',
        zh: '老师带学生去超市上课，不在教室里。',
      },
    },
    {
      say: '手机坏了三天，一开始我很着急。后来我看完了两本书，还认识了楼下的邻居。现在手机好了，我有点儿想那三天了。',
      claim: '没有手机的三天他过得不错。',
      fits: true,
      meaning: {
        fr: 'Mon téléphone a été en panne trois jours. Au début, j’étais très inquiet. Ensuite, j’ai fini deux livres, et j’ai même fait connaissance avec mes voisins du dessous. Maintenant, le téléphone remarche, et ces trois jours me manquent un peu. – Il a passé trois bons jours sans téléphone.',
        en: 'My phone was broken for three days. At first I was very worried. Then I finished two books and even got to know my neighbours downstairs. Now the phone is working again, and I rather miss those three days. – He had a good three days without a phone.',
      },
      why: {
        fr: '« 想那三天 » (xiǎng nà sān tiān) : ces jours lui manquent, donc ils étaient agréables. L’inquiétude, 着急 (zháojí), n’a duré qu’au début.',
        en: '想那三天 (xiǎng nà sān tiān): he misses those days, so they were good. Being worried, 着急 (zháojí), was only at first.',
        zh: '“想那三天”说明那三天过得很好。着急只是一开始的事。',
      },
    },
    {
      say: '超市的苹果十块钱三斤，门口老奶奶卖的一斤就要四块。可是我总去买老奶奶的，因为那是她自己种的。',
      claim: '老奶奶的苹果比超市便宜。',
      fits: false,
      meaning: {
        fr: 'Au supermarché, les pommes sont à dix yuans les trois livres ; celles de la vieille dame devant la porte coûtent quatre yuans la livre. Pourtant, j’achète toujours les siennes, parce qu’elle les cultive elle-même. – Les pommes de la vieille dame sont moins chères qu’au supermarché.',
        en: 'Apples at the supermarket are ten yuan for three jin; the old lady by the gate sells hers at four yuan a jin. But I always buy hers, because she grows them herself. – The old lady’s apples are cheaper than the supermarket’s.',
      },
      why: {
        fr: 'Au supermarché, trois livres, 三斤 (sān jīn), coûtent dix yuans ; chez la vieille dame, douze. On les choisit parce qu’elle les cultive, 种 (zhòng), elle-même.',
        en: 'Three jin, 三斤 (sān jīn), cost ten yuan at the supermarket, but twelve from the old lady. They are chosen because she grows, 种 (zhòng), them herself.',
        zh: '超市三斤十块，老奶奶的三斤要十二块，所以老奶奶的更贵。',
      },
    },
    {
      say: '经理说，今天的会议三点开始，四点就能结束。现在已经五点十分了，他还在讲第一个问题。',
      claim: '会议四点就结束了。',
      fits: false,
      meaning: {
        fr: 'Le directeur a dit que la réunion d’aujourd’hui commencerait à trois heures et serait finie dès quatre heures. Il est déjà cinq heures dix, et il en est encore au premier point. – La réunion s’est terminée à quatre heures.',
        en: 'The manager said that today’s meeting would start at three and be over by four. It’s already ten past five, and he’s still talking about the first item. – The meeting was over at four.',
      },
      why: {
        fr: '« 还在讲 » (hái zài jiǎng) : à cinq heures dix, il parle encore. Quatre heures n’était que l’heure annoncée.',
        en: '还在讲 (hái zài jiǎng): at ten past five he is still talking. Four was only what he had announced.',
        zh: '五点十分经理还在讲，会议没有结束。四点只是他说的时间。',
      },
    },
    {
      say: '小赵从小就怕狗。可是他女朋友家养了三只大狗，现在每天早上，都是他带它们去公园跑步。',
      claim: '小赵不像以前那样怕狗了。',
      fits: true,
      meaning: {
        fr: 'Xiao Zhao a peur des chiens depuis l’enfance. Mais sa petite amie a trois grands chiens chez elle, et maintenant, c’est lui qui les emmène courir au parc tous les matins. – Xiao Zhao n’a plus peur des chiens comme avant.',
        en: 'Xiao Zhao has been afraid of dogs since he was little. But his girlfriend’s family keeps three big ones, and now it’s he who takes them running in the park every morning. – Xiao Zhao isn’t as afraid of dogs as he used to be.',
      },
      why: {
        fr: '« 带它们去公园 » (dài tāmen qù gōngyuán) : il sort lui-même les trois chiens chaque jour. La peur, 怕 (pà), date de l’enfance, 从小 (cóngxiǎo).',
        en: '带它们去公园 (dài tāmen qù gōngyuán): he takes the three dogs out himself every day. Being afraid, 怕 (pà), goes back to his childhood, 从小 (cóngxiǎo).',
        zh: '他现在每天带三只大狗去跑步，说明没有以前那么怕了。',
      },
    },
    {
      say: '妹妹在一个小城市教音乐，班里只有十二个学生。有人请她去大城市工作，钱比现在多得多，可是她说她离不开那些孩子。',
      claim: '妹妹要去大城市工作了。',
      fits: false,
      meaning: {
        fr: 'Ma petite sœur enseigne la musique dans une petite ville ; sa classe n’a que douze élèves. On lui a proposé de travailler dans une grande ville, pour bien plus d’argent, mais elle a dit qu’elle ne pouvait pas quitter ces enfants. – La petite sœur va travailler dans une grande ville.',
        en: 'My younger sister teaches music in a small city, and there are only twelve pupils in her class. She was offered work in a big city for much more money, but she said she couldn’t leave those children. – The younger sister is going to work in a big city.',
      },
      why: {
        fr: '« 离不开 » (lí bu kāi) : elle ne peut pas quitter ses élèves ; elle reste donc dans la petite ville, malgré l’argent.',
        en: '离不开 (lí bu kāi): she can’t leave her pupils, so she stays in the small city in spite of the money.',
        zh: '“离不开那些孩子”就是不想走，她还在小城市教音乐。',
      },
    },
    {
      say: '这件大衣姐姐穿了五年，后来给了我，我又穿了三年。虽然旧了，可是这么好的衣服现在买不到。',
      claim: '这件大衣穿了八年了。',
      fits: true,
      meaning: {
        fr: 'Ma grande sœur a porté ce manteau cinq ans, puis elle me l’a donné, et je l’ai encore porté trois ans. Il est usé, c’est vrai, mais un vêtement aussi bien fait ne se trouve plus aujourd’hui. – Ce manteau est porté depuis huit ans.',
        en: 'My older sister wore this coat for five years, then she gave it to me, and I’ve worn it for another three. It’s old, but you can’t buy clothes this good any more. – This coat has been worn for eight years.',
      },
      why: {
        fr: 'Cinq ans pour la sœur, puis encore trois, 又穿了三年 (yòu chuān le sān nián) : cela fait huit ans.',
        en: 'Five years for the sister, then another three, 又穿了三年 (yòu chuān le sān nián): that makes eight.',
        zh: '姐姐穿了五年，“我”又穿了三年，一共八年。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: ['新来的校长怎么样？', '才来一个月，学生的名字他都能叫出来了。', '说话的人觉得校长怎么样？'],
      answer: '关心学生',
      wrong: ['非常年轻', '不太认真'],
      meaning: {
        fr: 'Comment est le nouveau directeur de l’école ? – Il n’est là que depuis un mois, et il peut déjà appeler tous les élèves par leur nom. – Que pense-t-on du directeur ?',
        en: 'What’s the new head teacher like? – He’s only been here for a month, and he can already call all the pupils by name. – What does the speaker think of the head teacher?',
      },
      why: {
        fr: 'En un mois, il sait le nom, 名字 (míngzi), de chaque élève : il s’intéresse à eux, 关心 (guānxīn). De son âge, on ne dit rien.',
        en: 'Within a month he knows every pupil’s name, 名字 (míngzi): he cares about them, 关心 (guānxīn). Nothing is said about his age.',
        zh: '一个月就记住了学生的名字，说明他关心学生。',
      },
    },
    {
      say: ['您把脚放进去，站起来走一走，舒服吗？', '有点儿小，有没有大一号的？', '他们最可能在哪儿？'],
      answer: '鞋店',
      wrong: ['医院', '家里'],
      meaning: {
        fr: 'Mettez votre pied dedans, levez-vous et marchez un peu ; c’est confortable ? – Un peu petit ; vous avez une taille au-dessus ? – Où sont-ils probablement ?',
        en: 'Put your foot in, stand up and walk about a little. Is it comfortable? – It’s a bit small. Do you have a size larger? – Where are they most likely to be?',
      },
      why: {
        fr: '« 大一号 » (dà yí hào), une taille au-dessus, se demande en essayant ; on y met le pied, 脚 (jiǎo) : ce sont des chaussures, 鞋 (xié).',
        en: '大一号 (dà yí hào), “a size larger”, is what one asks when trying things on; a foot, 脚 (jiǎo), goes in: these are shoes, 鞋 (xié).',
        zh: '脚放进去试大小，还要大一号的，所以是在买鞋。',
      },
    },
    {
      say: ['大明的生日是不是已经过了？', '还有三天呢。他的生日是二十号，那天是星期天。', '今天几号？'],
      answer: '十七号',
      wrong: ['二十号', '二十三号'],
      meaning: {
        fr: 'L’anniversaire de Daming est déjà passé, non ? – Non, c’est dans trois jours. Son anniversaire est le vingt, un dimanche. – Le combien sommes-nous aujourd’hui ?',
        en: 'Daming’s birthday has already passed, hasn’t it? – No, it’s in three days. His birthday is on the twentieth, which is a Sunday. – What is today’s date?',
      },
      why: {
        fr: 'Il reste trois jours, 还有三天 (hái yǒu sān tiān), avant le vingt : nous sommes le dix-sept.',
        en: 'There are still three days, 还有三天 (hái yǒu sān tiān), until the twentieth, so today is the seventeenth.',
        zh: '生日是二十号，还有三天，所以今天是十七号。',
      },
    },
    {
      say: [
        '小孙，你怎么买了两张一样的票？',
        '我奶奶年轻的时候，最喜欢听这个人唱歌。',
        '小孙为什么买了两张票？',
      ],
      answer: '想带奶奶去',
      wrong: ['想多听一次', '第一张丢了'],
      meaning: {
        fr: 'Xiao Sun, pourquoi as-tu acheté deux billets identiques ? – Quand ma grand-mère était jeune, c’était son chanteur préféré. – Pourquoi Xiao Sun a-t-il acheté deux billets ?',
        en: 'Xiao Sun, why did you buy two tickets for the same thing? – When my grandma was young, this was her favourite singer. – Why did Xiao Sun buy two tickets?',
      },
      why: {
        fr: 'La réponse parle de la grand-mère, 奶奶 (nǎinai), qui aimait ce chanteur : le second billet est pour elle.',
        en: 'The reply is about Grandma, 奶奶 (nǎinai), who loved this singer: the second ticket is for her.',
        zh: '奶奶最喜欢这个人唱的歌，所以另一张票是给奶奶的。',
      },
    },
    {
      say: ['徐老师，我的词典不见了。', '你不是借给安娜了吗？她刚跟马克出去。', '词典最可能在谁那儿？'],
      answer: '安娜',
      wrong: ['马克', '徐老师'],
      meaning: {
        fr: 'Professeur Xu, mon dictionnaire a disparu. – Ne l’as-tu pas prêté à Anna ? Elle vient de sortir avec Mark. – Qui a probablement le dictionnaire ?',
        en: 'Teacher Xu, my dictionary’s gone. – Didn’t you lend it to Anna? She’s just gone out with Mark. – Who is most likely to have the dictionary?',
      },
      why: {
        fr: '« 借给安娜 » (jiè gěi Ānnà) : prêté à Anna. Mark l’accompagne seulement. « 不是……吗 » (bú shì… ma) rappelle ce que l’autre devrait savoir.',
        en: '借给安娜 (jiè gěi Ānnà): lent to Anna. Mark has only gone out with her. 不是……吗 (bú shì… ma) reminds somebody of what he should know.',
        zh: '词典借给了安娜，马克只是跟她一起出去。',
      },
    },
    {
      say: ['这种本子两块一个，买十个一共十五块。', '那给我拿十个吧。', '买十个，可以少花多少钱？'],
      answer: '五块',
      wrong: ['两块', '十块'],
      meaning: {
        fr: 'Ces cahiers coûtent deux yuans pièce, mais les dix font quinze yuans en tout. – Alors donnez-m’en dix. – En en achetant dix, combien économise-t-on ?',
        en: 'These notebooks are two yuan each, but ten are fifteen yuan altogether. – I’ll take ten, then. – How much does one save by buying ten?',
      },
      why: {
        fr: 'Dix cahiers à deux yuans feraient vingt ; on en paie quinze en tout, 一共十五块 (yígòng shíwǔ kuài) : cinq de moins.',
        en: 'Ten notebooks at two yuan would be twenty; one pays fifteen altogether, 一共十五块 (yígòng shíwǔ kuài): five less.',
        zh: '两块一个，十个是二十块；现在一共十五块，少花五块。',
      },
    },
    {
      say: [
        '前面红绿灯往左，看见银行就到了。',
        '好的，那儿不能久等，您下车的时候快一点儿。',
        '他们最可能是什么关系？',
      ],
      answer: '司机和客人',
      wrong: ['丈夫和妻子', '老师和学生'],
      meaning: {
        fr: 'Au feu là-bas, à gauche ; quand on voit la banque, on y est. – D’accord. On ne peut pas y rester longtemps, descendez vite, s’il vous plaît. – Quel est probablement le lien entre les deux personnes ?',
        en: 'Left at the traffic lights ahead, and when you see the bank, we’re there. – All right. I can’t wait there long, so please be quick when you get out. – What is the speakers’ relationship most likely to be?',
      },
      why: {
        fr: 'L’un indique la route, l’autre conduit et dit « 您 » (nín) à qui va descendre, 下车 (xià chē) : un chauffeur, 司机 (sījī), et son client.',
        en: 'One tells the way, the other drives and says 您 (nín) to somebody about to get out, 下车 (xià chē): a driver, 司机 (sījī), and a customer.',
        zh: '一个人说往哪儿走，一个人开车，还说“您”，所以是客人和司机。',
      },
    },
    {
      say: [
        '小朱，客人都到饭店了，你到哪儿了？',
        '对不起，我把时间记错了，现在马上出门。',
        '小朱现在在哪儿？',
      ],
      answer: '家里',
      wrong: ['路上', '饭店'],
      meaning: {
        fr: 'Xiao Zhu, les invités sont tous au restaurant ; où en es-tu ? – Excuse-moi, je me suis trompé d’heure ; je sors de chez moi tout de suite. – Où est Xiao Zhu en ce moment ?',
        en: 'Xiao Zhu, the guests are all at the restaurant. Where have you got to? – Sorry, I got the time wrong. I’m leaving home right now. – Where is Xiao Zhu now?',
      },
      why: {
        fr: '« 马上出门 » (mǎshàng chūmén) : il va sortir, donc il est encore chez lui, et pas en route, 路上 (lùshang).',
        en: '马上出门 (mǎshàng chūmén): he is about to leave, so he is still at home and not yet on the way, 路上 (lùshang).',
        zh: '“马上出门”就是还没出门，所以小朱还在家里。',
      },
    },
    {
      say: [
        '经理，您的鞋怎么一只黑、一只蓝？',
        '早上出门的时候，孩子还在睡觉，我就没开灯。',
        '经理为什么穿错了鞋？',
      ],
      answer: '看不清楚',
      wrong: ['起得太晚', '鞋太旧了'],
      meaning: {
        fr: 'Monsieur le directeur, pourquoi avez-vous une chaussure noire et une bleue ? – Ce matin, quand je suis parti, mon enfant dormait encore, alors je n’ai pas allumé. – Pourquoi le directeur s’est-il trompé de chaussures ?',
        en: 'Sir, why is one of your shoes black and the other blue? – My child was still asleep when I left this morning, so I didn’t turn on the light. – Why did the manager put on the wrong shoes?',
      },
      why: {
        fr: '« 没开灯 » (méi kāi dēng) : sans lumière, il n’a pas vu les couleurs. Qu’il se soit levé tard, il ne le dit pas.',
        en: '没开灯 (méi kāi dēng): with the light off, he couldn’t see the colours. He doesn’t say that he got up late.',
        zh: '经理没开灯，看不清楚鞋的颜色，所以穿错了。',
      },
    },
    {
      say: [
        '李月，地铁里怎么这么多人？今天不是周末吗？',
        '体育馆晚上有篮球比赛，大家都往那边去。',
        '地铁里为什么人多？',
      ],
      answer: '都去看球',
      wrong: ['刚刚下班', '地铁坏了'],
      meaning: {
        fr: 'Li Yue, pourquoi y a-t-il autant de monde dans le métro ? Ce n’est pas le week-end ? – Il y a un match de basket ce soir au palais des sports, tout le monde y va. – Pourquoi y a-t-il du monde dans le métro ?',
        en: 'Li Yue, why is the underground so crowded? Isn’t it the weekend? – There’s a basketball game at the sports hall tonight, and everybody’s going there. – Why is the underground crowded?',
      },
      why: {
        fr: 'Il y a un match, 比赛 (bǐsài), et tout le monde s’y rend. Ce n’est pas la sortie des bureaux, 下班 (xiàbān), puisque c’est le week-end, 周末 (zhōumò).',
        en: 'There is a game, 比赛 (bǐsài), and everybody is on the way to it. People aren’t coming from work, 下班 (xiàbān), since it is the weekend, 周末 (zhōumò).',
        zh: '大家都去体育馆看篮球比赛。今天是周末，不是因为下班。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '你以前在饭馆工作过吗？',
        '工作过两年，洗碗、买菜都做过。',
        '那为什么不做了？',
        '那家饭馆搬到别的城市了，我得照顾妈妈，不能离开这儿。',
        '他以前的工作为什么不做了？',
      ],
      answer: '饭馆搬走了',
      wrong: ['他妈妈不同意', '洗碗太累了'],
      meaning: {
        fr: 'As-tu déjà travaillé dans un restaurant ? – Deux ans ; j’ai fait la vaisselle, les courses, tout. – Alors, pourquoi as-tu arrêté ? – Ce restaurant a déménagé dans une autre ville, et comme je dois m’occuper de ma mère, je ne peux pas partir d’ici. – Pourquoi n’a-t-il plus son ancien travail ?',
        en: 'Have you worked in a restaurant before? – For two years. I washed dishes, bought vegetables, everything. – Then why did you stop? – The restaurant moved to another city. I have to look after my mother, so I can’t leave here. – Why doesn’t he have his old job any more?',
      },
      why: {
        fr: '« 搬到别的城市 » (bān dào biéde chéngshì) : le restaurant est parti ailleurs. Il reste pour s’occuper de sa mère ; elle ne lui a rien interdit.',
        en: '搬到别的城市 (bān dào biéde chéngshì): the restaurant moved elsewhere. He stays to look after his mother; she hasn’t forbidden anything.',
        zh: '饭馆搬到了别的城市，他要照顾妈妈，不能跟着去。',
      },
    },
    {
      say: [
        '妈妈，大熊猫怎么一直在睡觉？',
        '它早上吃得太饱了。',
        '我们再等等吧。',
        '都等了一个小时了，你不饿吗？',
        '饿，可是我怕我们一走，它就起来了。',
        '孩子为什么不想走？',
      ],
      answer: '怕看不到大熊猫玩儿',
      wrong: ['一点儿也不觉得饿', '想和大熊猫照相'],
      meaning: {
        fr: 'Maman, pourquoi le panda dort-il tout le temps ? – Il a trop mangé ce matin. – Attendons encore un peu. – Cela fait déjà une heure qu’on attend ; tu n’as pas faim ? – Si, mais j’ai peur qu’il se lève dès qu’on sera partis. – Pourquoi l’enfant ne veut-il pas partir ?',
        en: 'Mum, why does the panda keep sleeping? – It ate too much this morning. – Let’s wait a bit longer. – We’ve already waited for an hour. Aren’t you hungry? – I am, but I’m afraid it’ll get up as soon as we leave. – Why doesn’t the child want to leave?',
      },
      why: {
        fr: '« 一走，它就起来了 » (yì zǒu, tā jiù qǐlái le) : l’enfant craint de manquer le moment où le panda se lèvera. Il a bien faim, 饿 (è).',
        en: '一走，它就起来了 (yì zǒu, tā jiù qǐlái le): the child is afraid of missing the moment when the panda gets up. He is hungry, 饿 (è), all right.',
        zh: '孩子怕他们一走大熊猫就起来，那就看不到了。他其实饿了。',
      },
    },
    {
      say: [
        '小郑，下周末的晚会你来吗？',
        '十五号我有考试，考完就没事了。',
        '那太好了，晚会是十六号。',
        '需要我准备什么吗？',
        '你唱得那么好，还用问吗？',
        '小郑在晚会上可能会做什么？',
      ],
      answer: '表演节目',
      wrong: ['参加考试', '帮忙搬东西'],
      meaning: {
        fr: 'Xiao Zheng, viens-tu à la soirée du week-end prochain ? – Le quinze, j’ai un examen ; après, je suis libre. – Ça tombe bien, la soirée est le seize. – Faut-il que je prépare quelque chose ? – Tu chantes si bien, tu as besoin de demander ? – Que fera sans doute Xiao Zheng à la soirée ?',
        en: 'Xiao Zheng, are you coming to the party next weekend? – I have an exam on the fifteenth. After that I’m free. – Perfect, the party’s on the sixteenth. – Do you need me to prepare anything? – You sing so well, do you need to ask? – What is Xiao Zheng likely to do at the party?',
      },
      why: {
        fr: '« 唱得那么好 » (chàng de nàme hǎo) : on attend de Xiao Zheng une chanson, donc un numéro, 节目 (jiémù). L’examen, 考试 (kǎoshì), a lieu la veille.',
        en: '唱得那么好 (chàng de nàme hǎo): Xiao Zheng is expected to sing, and so to perform, 表演节目 (biǎoyǎn jiémù). The exam, 考试 (kǎoshì), is the day before.',
        zh: '小郑唱歌唱得好，大家想让小郑在晚会上唱歌。考试是前一天的事。',
      },
    },
    {
      say: [
        '你好，骑马多少钱？',
        '大人六十，孩子四十。',
        '我们两个大人，带一个三岁的孩子。',
        '五岁以下的孩子跟大人一起骑，不用花钱。',
        '他们一共要花多少钱？',
      ],
      answer: '一百二十块',
      wrong: ['一百六十块', '一百块'],
      meaning: {
        fr: 'Bonjour, combien coûte une promenade à cheval ? – Soixante yuans pour les adultes, quarante pour les enfants. – Nous sommes deux adultes, avec un enfant de trois ans. – Les enfants de moins de cinq ans montent avec un adulte, gratuitement. – Combien paieront-ils en tout ?',
        en: 'Hello, how much is it to ride a horse? – Sixty for adults, forty for children. – We’re two adults with a child of three. – Children under five ride with an adult for free. – How much will they pay altogether?',
      },
      why: {
        fr: 'L’enfant a trois ans et ne paie pas, 不用花钱 (búyòng huā qián) : deux fois soixante font cent vingt. Cent soixante compterait aussi l’enfant.',
        en: 'The child is three and rides free, 不用花钱 (búyòng huā qián): twice sixty is a hundred and twenty. A hundred and sixty would count the child too.',
        zh: '两个大人一百二十块，三岁的孩子不用花钱。',
      },
    },
    {
      say: [
        '你是……刘大明？',
        '对，你是谁？',
        '小胡啊！我以前坐你后面，总用铅笔在你的衣服上画小鸟。',
        '是你！那时候我妈妈天天都得洗我的衬衫。',
        '他们以前最可能是什么关系？',
      ],
      answer: '同学',
      wrong: ['同事', '姐妹'],
      meaning: {
        fr: 'Tu es… Liu Daming ? – Oui, et toi, qui es-tu ? – C’est Xiao Hu ! J’étais assis derrière toi, et je dessinais toujours des petits oiseaux au crayon sur tes vêtements. – C’est toi ! À l’époque, ma mère devait laver ma chemise tous les jours. – Quel était probablement leur lien autrefois ?',
        en: 'Are you… Liu Daming? – Yes, and who are you? – It’s Xiao Hu! I used to sit behind you and was always drawing little birds on your clothes in pencil. – It’s you! My mother had to wash my shirt every single day back then. – What was their relationship most likely to be?',
      },
      why: {
        fr: 'Être assis derrière l’autre, 坐你后面 (zuò nǐ hòumiàn), dessiner sur sa chemise, que la mère lave : ce sont des souvenirs de camarades de classe, 同学 (tóngxué).',
        en: 'Sitting behind the other, 坐你后面 (zuò nǐ hòumiàn), and drawing on a shirt that Mother washed: these are memories of classmates, 同学 (tóngxué).',
        zh: '一个坐前面，一个坐后面，衣服还要妈妈洗，说的是上学时候的事。',
      },
    },
    {
      say: [
        '新闻说明天有雨，我们还去爬山吗？',
        '去吧，下午三点以后才下。',
        '那得早点儿出发。',
        '六点走怎么样？中午就能下来，回家吃午饭。',
        '他们为什么要早点儿出发？',
      ],
      answer: '怕遇到下雨',
      wrong: ['怕路上人多', '中午要开会'],
      meaning: {
        fr: 'Aux informations, ils annoncent de la pluie pour demain ; on va quand même en montagne ? – Oui, elle ne tombera qu’après trois heures de l’après-midi. – Alors il faut partir tôt. – Six heures, ça te va ? On sera redescendus à midi, et on déjeunera à la maison. – Pourquoi veulent-ils partir tôt ?',
        en: 'The news says it’ll rain tomorrow. Are we still going up the mountain? – Yes, it won’t rain until after three in the afternoon. – Then we’ll have to set off early. – How about six? We’ll be down by noon and have lunch at home. – Why do they want to set off early?',
      },
      why: {
        fr: '« 那 » (nà), « alors », relie les deux : la pluie vient à trois heures, donc ils partent tôt pour l’éviter. Le déjeuner à la maison n’est qu’un avantage.',
        en: '那 (nà), “then”, links the two: the rain comes after three, so they leave early to avoid it. Lunch at home is only a bonus.',
        zh: '下午三点以后下雨，所以他们早点儿去，早点儿下来。',
      },
    },
    {
      say: [
        '腿好一些了吗？',
        '好多了，能自己走到花园了。',
        '那周五可以出院了吧？',
        '我想多住几天。这儿有人做饭，有人洗碗，多好啊！',
        '那你的妻子怎么办？',
        '他为什么想多住几天？',
      ],
      answer: '不用做家里的事',
      wrong: ['腿还是不能走路', '喜欢医院的花园'],
      meaning: {
        fr: 'Ta jambe va mieux ? – Beaucoup mieux, je peux aller tout seul jusqu’au jardin. – Alors tu peux sortir de l’hôpital vendredi ? – J’aimerais rester quelques jours de plus. Ici, il y a quelqu’un pour faire la cuisine et quelqu’un pour la vaisselle, quel bonheur ! – Et ta femme, alors ? – Pourquoi veut-il rester quelques jours de plus ?',
        en: 'Is your leg any better? – Much better. I can walk to the garden by myself. – Then you can leave hospital on Friday, can’t you? – I’d like to stay a few more days. Somebody does the cooking here, and somebody washes the dishes. It’s lovely! – And what about your wife? – Why does he want to stay a few more days?',
      },
      why: {
        fr: '« 有人做饭，有人洗碗 » (yǒu rén zuò fàn, yǒu rén xǐ wǎn) : d’autres font tout pour lui. Sa jambe, 腿 (tuǐ), le porte déjà jusqu’au jardin.',
        en: '有人做饭，有人洗碗 (yǒu rén zuò fàn, yǒu rén xǐ wǎn): others do everything for him. His leg, 腿 (tuǐ), already carries him to the garden.',
        zh: '在医院有人做饭、有人洗碗，他什么都不用做。他的腿已经好多了。',
      },
    },
    {
      say: [
        '楼下是谁在唱歌？唱了一个晚上了。',
        '新邻居，他下个月要参加比赛。',
        '每天都这样吗？',
        '每天。一开始真难听，你没发现今天好多了吗？',
        '新邻居唱得怎么样？',
      ],
      answer: '越来越好',
      wrong: ['一直很好', '还是很难听'],
      meaning: {
        fr: 'Qui chante, en bas ? Ça dure depuis le début de la soirée. – Le nouveau voisin ; il participe à un concours le mois prochain. – C’est tous les jours comme ça ? – Tous les jours. Au début, c’était affreux ; tu n’as pas remarqué que c’était bien mieux aujourd’hui ? – Comment chante le nouveau voisin ?',
        en: 'Who’s that singing downstairs? It’s been going on all evening. – The new neighbour. He’s taking part in a competition next month. – Is it like this every day? – Every day. At first it was awful. Haven’t you noticed how much better it is today? – How does the new neighbour sing?',
      },
      why: {
        fr: 'Affreux au début, 难听 (nántīng), bien mieux aujourd’hui, 好多了 (hǎo duō le) : il chante de mieux en mieux, 越来越好 (yuèláiyuè hǎo).',
        en: 'Awful at first, 难听 (nántīng), much better today, 好多了 (hǎo duō le): he sings better and better, 越来越好 (yuèláiyuè hǎo).',
        zh: '一开始难听，今天好多了，说明他越唱越好。',
      },
    },
    {
      say: [
        '您好，我的手机忘在你们的出租车上了。',
        '您记得车的号码吗？',
        '不记得。司机姓曹，一路上都在讲他女儿考上大学的事。',
        '我知道是谁了！我马上给他打电话。',
        '关于那位司机，可以知道什么？',
      ],
      answer: '女儿要上大学',
      wrong: ['手机找不到了', '换了一辆新车'],
      meaning: {
        fr: 'Bonjour, j’ai oublié mon téléphone dans un de vos taxis. – Vous souvenez-vous du numéro de la voiture ? – Non. Le chauffeur s’appelle Cao, et pendant tout le trajet, il a raconté que sa fille était reçue à l’université. – Je sais qui c’est ! Je lui téléphone tout de suite. – Que sait-on de ce chauffeur ?',
        en: 'Hello, I left my phone in one of your taxis. – Do you remember the number of the car? – No. The driver’s name is Cao, and the whole way he was talking about his daughter getting into university. – I know who that is! I’ll ring him right away. – What do we know about that driver?',
      },
      why: {
        fr: '« 考上大学 » (kǎo shàng dàxué), c’est être reçu à l’université : sa fille va y entrer. Le téléphone oublié est celui du client.',
        en: '考上大学 (kǎo shàng dàxué) is to get into university: his daughter is going there. The forgotten phone is the customer’s.',
        zh: '司机的女儿考上了大学。手机是客人的，不是司机的。',
      },
    },
    {
      say: [
        '这张画真好看，是你姐姐画的吧？',
        '她只会画马。',
        '那是你妈妈？',
        '她不喜欢画画。我们家四口人，我也不会画，你再想想。',
        '这张画是谁画的？',
      ],
      answer: '爸爸',
      wrong: ['妈妈', '姐姐'],
      meaning: {
        fr: 'Ce tableau est vraiment beau ; c’est ta grande sœur qui l’a peint, non ? – Elle ne sait peindre que des chevaux. – Ta mère, alors ? – Elle n’aime pas peindre. Nous sommes quatre dans la famille, et je ne sais pas peindre non plus ; réfléchis encore. – Qui a peint ce tableau ?',
        en: 'This picture is really beautiful. Your older sister painted it, didn’t she? – She can only paint horses. – Your mother, then? – She doesn’t like painting. There are four of us in the family, and I can’t paint either. Think again. – Who painted the picture?',
      },
      why: {
        fr: 'Ils sont quatre, 四口人 (sì kǒu rén), et ce n’est ni la sœur, ni la mère, ni l’enfant qui parle : reste le père, 爸爸 (bàba).',
        en: 'There are four of them, 四口人 (sì kǒu rén), and it wasn’t the sister, the mother or the one who is speaking: that leaves Father, 爸爸 (bàba).',
        zh: '家里有四口人，不是姐姐，不是妈妈，也不是说话的人，那就是爸爸。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '这碗面里怎么没有肉？',
      answer: '对不起，给您拿错了，我去换。',
      meaning: {
        fr: 'Pourquoi n’y a-t-il pas de viande dans ce bol de nouilles ? – Excusez-moi, je me suis trompé, je vais vous le changer.',
        en: 'Why is there no meat in this bowl of noodles? – I’m sorry, I brought you the wrong one. I’ll go and change it.',
      },
      why: {
        fr: 'Le client réclame ; le serveur s’excuse, 对不起 (duìbuqǐ), et va changer le plat, 换 (huàn).',
        en: 'The customer complains; the waiter apologises, 对不起 (duìbuqǐ), and goes to change, 换 (huàn), the dish.',
        zh: '客人要的面里应该有肉，服务员拿错了，所以要换。',
      },
    },
    {
      read: '咱们今天结婚十年了，你没忘吧？',
      answer: '怎么会呢？花和礼物都在车里。',
      meaning: {
        fr: 'Cela fait dix ans aujourd’hui que nous sommes mariés ; tu n’as pas oublié ? – Comment le pourrais-je ? Les fleurs et le cadeau sont dans la voiture.',
        en: 'We’ve been married for ten years today. You haven’t forgotten, have you? – How could I? The flowers and the present are in the car.',
      },
      why: {
        fr: '« 怎么会呢 » (zěnme huì ne), « comment serait-ce possible », rassure : les fleurs et le cadeau, 礼物 (lǐwù), sont prêts.',
        en: '怎么会呢 (zěnme huì ne), “how could that be”, reassures: the flowers and the present, 礼物 (lǐwù), are ready.',
        zh: '“怎么会呢”的意思是“不会忘”，花和礼物就是为今天买的。',
      },
    },
    {
      read: '昨天晚上的足球比赛，你看完了吗？',
      answer: '一半都不到，我就睡着了。',
      meaning: {
        fr: 'As-tu regardé le match de football d’hier soir jusqu’au bout ? – Même pas la moitié : je me suis endormi avant.',
        en: 'Did you watch the whole football match last night? – Not even half of it. I fell asleep.',
      },
      why: {
        fr: '« 看完 » (kàn wán), c’est regarder jusqu’au bout ; la réponse : moins de la moitié, 一半 (yíbàn).',
        en: '看完 (kàn wán) is “to watch to the end”; the reply is: less than half, 一半 (yíbàn).',
        zh: '“看完”问看了多少，“一半都不到”就是没看完。',
      },
    },
    {
      read: '爷爷出院以后，我们要注意什么？',
      answer: '让他少喝酒，下个月再来检查一次。',
      meaning: {
        fr: 'Quand grand-père sera sorti de l’hôpital, à quoi devrons-nous faire attention ? – Qu’il boive moins d’alcool, et qu’il revienne passer un examen le mois prochain.',
        en: 'Once Grandpa is out of hospital, what should we watch out for? – Have him drink less, and come back for a check-up next month.',
      },
      why: {
        fr: '« 注意 » (zhùyì), faire attention, demande des conseils ; le médecin en donne deux : moins d’alcool et un nouvel examen, 检查 (jiǎnchá).',
        en: '注意 (zhùyì), “to pay attention”, asks for advice; the doctor gives two pieces: less alcohol, and another check-up, 检查 (jiǎnchá).',
        zh: '出院的时候问要注意什么，医生就说少喝酒、再来检查。',
      },
    },
    {
      read: '这条小狗是谁家的？',
      answer: '不清楚，已经在楼下坐了一上午了。',
      meaning: {
        fr: 'À qui est ce petit chien ? – Aucune idée, il est assis en bas depuis ce matin.',
        en: 'Whose little dog is this? – No idea. It’s been sitting downstairs all morning.',
      },
      why: {
        fr: '« 不清楚 » (bù qīngchu) veut dire ici que l’on ne sait pas. Le chien attend en bas, 楼下 (lóuxià), depuis des heures.',
        en: '不清楚 (bù qīngchu) means here that one doesn’t know. The dog has been waiting downstairs, 楼下 (lóuxià), for hours.',
        zh: '“不清楚”就是不知道是谁家的狗，只知道它坐了一上午。',
      },
    },
    {
      read: '机场里的东西比外面贵得多。',
      answer: '所以我总是自己带吃的。',
      meaning: {
        fr: 'À l’aéroport, tout est bien plus cher qu’ailleurs. – C’est pourquoi j’emporte toujours de quoi manger.',
        en: 'Things at the airport are much dearer than outside. – So I always bring my own food.',
      },
      why: {
        fr: '« 所以 » (suǒyǐ), « c’est pourquoi », tire la conséquence : ce qui est cher, on l’apporte soi-même, 自己带 (zìjǐ dài).',
        en: '所以 (suǒyǐ), “so”, draws the consequence: what is dear one brings oneself, 自己带 (zìjǐ dài).',
        zh: '机场的东西贵，不想在那儿买，所以自己带。',
      },
    },
    {
      read: '这个字我写了二十遍，还是记不住。',
      answer: '你把它想成一张画，就容易多了。',
      meaning: {
        fr: 'J’ai écrit ce caractère vingt fois, et je n’arrive toujours pas à le retenir. – Imagine-le comme un dessin, ce sera bien plus facile.',
        en: 'I’ve written this character twenty times and still can’t remember it. – Think of it as a picture. That makes it much easier.',
      },
      why: {
        fr: '« 记不住 » (jì bu zhù), ne pas arriver à retenir, appelle un conseil : y voir un dessin, 画 (huà), rend la chose plus facile, 容易 (róngyì).',
        en: '记不住 (jì bu zhù), “can’t remember”, calls for advice: seeing a picture, 画 (huà), in it makes it easier, 容易 (róngyì).',
        zh: '“它”就是那个字，把字想成画，容易记住。',
      },
    },
    {
      read: '春天到了，公园里都是人。',
      answer: '有的在跑步，有的坐着听音乐。',
      meaning: {
        fr: 'Le printemps est là, le parc est plein de monde. – Les uns courent, les autres écoutent de la musique, assis.',
        en: 'Spring has come, and the park is full of people. – Some are running, others are sitting and listening to music.',
      },
      why: {
        fr: '« 有的……有的…… » (yǒude… yǒude…), « les uns… les autres… », décrit ceux qui sont au parc.',
        en: '有的……有的…… (yǒude… yǒude…), “some… others…”, describes the people in the park.',
        zh: '“有的……有的……”说的是公园里的人在做什么。',
      },
    },
    {
      read: '我叔叔开了三十年火车。',
      answer: '可是放假的时候，他最喜欢坐船。',
      meaning: {
        fr: 'Mon oncle a conduit des trains pendant trente ans. – Mais en vacances, ce qu’il préfère, c’est prendre le bateau.',
        en: 'My uncle drove trains for thirty years. – But on holiday, what he likes best is going by boat.',
      },
      why: {
        fr: '« 可是 » (kěshì), « mais », oppose le métier et les vacances ; « 他 », c’est l’oncle, 叔叔 (shūshu).',
        en: '可是 (kěshì), “but”, sets the holidays against the job; 他 is the uncle, 叔叔 (shūshu).',
        zh: '“他”就是叔叔，工作的时候开火车，放假的时候坐船。',
      },
    },
    {
      read: '飞机晚点了六个小时。',
      answer: '我们到宾馆，天已经亮了。',
      meaning: {
        fr: 'L’avion a eu six heures de retard. – Quand nous sommes arrivés à l’hôtel, il faisait déjà jour.',
        en: 'The plane was six hours late. – When we got to the hotel, it was already light.',
      },
      why: {
        fr: '« 晚点 » (wǎndiǎn), avoir du retard : on n’est arrivé à l’hôtel qu’au matin, 天已经亮了 (tiān yǐjīng liàng le).',
        en: '晚点 (wǎndiǎn) is “to be delayed”: they only got to the hotel in the morning, 天已经亮了 (tiān yǐjīng liàng le).',
        zh: '飞机晚了六个小时，所以到宾馆的时候已经是早上了。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '我们班____有三十二个学生。',
      answer: '一共',
      meaning: {
        fr: 'Notre classe compte en tout trente-deux élèves.',
        en: 'There are thirty-two students in our class altogether.',
      },
      why: {
        fr: '« 一共 » (yígòng), « en tout », se place avant le verbe et annonce un total.',
        en: '一共 (yígòng), “altogether”, stands before the verb and announces a total.',
        zh: '说全部有多少，用“一共”。',
      },
    },
    {
      read: '周一早上路上车多，小林几乎每次都____。',
      answer: '迟到',
      meaning: {
        fr: 'Le lundi matin, il y a beaucoup de circulation, et Xiao Lin arrive presque chaque fois en retard.',
        en: 'On Monday mornings there’s a lot of traffic, and Xiao Lin is late almost every time.',
      },
      why: {
        fr: '« 迟到 » (chídào), c’est arriver en retard, et la circulation en est la cause.',
        en: '迟到 (chídào) is “to be late”, and the traffic is the reason.',
        zh: '路上车多，到得晚，就是迟到。',
      },
    },
    {
      read: '打开箱子，我才____妈妈在里面放了十个苹果。',
      answer: '发现',
      meaning: {
        fr: 'Ce n’est qu’en ouvrant la valise que j’ai découvert que maman y avait mis dix pommes.',
        en: 'Only when I opened the suitcase did I find that Mum had put ten apples in it.',
      },
      why: {
        fr: '« 发现 » (fāxiàn), c’est découvrir ; « 才 » dit que cela n’arrive qu’une fois la valise ouverte.',
        en: '发现 (fāxiàn) is “to discover”; 才 says that it happens only once the suitcase is open.',
        zh: '以前不知道，打开以后才看到，就是发现。',
      },
    },
    {
      read: '卫生间不在这一____，你得再往上走。',
      answer: '层',
      meaning: {
        fr: 'Les toilettes ne sont pas à cet étage, il faut encore monter.',
        en: 'The toilets aren’t on this floor. You have to go further up.',
      },
      why: {
        fr: '« 层 » (céng) compte les étages : 这一层 (zhè yì céng), cet étage.',
        en: '层 (céng) counts floors: 这一层 (zhè yì céng), “this floor”.',
        zh: '楼有很多层，“再往上走”就是去上面一层。',
      },
    },
    {
      read: '弟弟的白衬衫，早上穿出去，中午就不____了。',
      answer: '干净',
      meaning: {
        fr: 'La chemise blanche que mon petit frère met le matin n’est déjà plus propre à midi.',
        en: 'The white shirt my younger brother goes out in every morning is no longer clean by noon.',
      },
      why: {
        fr: '« 干净 » (gānjìng), c’est propre ; une chemise blanche ne le reste pas longtemps.',
        en: '干净 (gānjìng) is “clean”; a white shirt doesn’t stay so for long.',
        zh: '白衬衫穿了半天就脏了，就是不干净了。',
      },
    },
    {
      read: 'A：你想出国工作，家里人怎么说？ B：妈妈____了，爸爸说他再想想。',
      answer: '同意',
      meaning: {
        fr: 'Tu veux travailler à l’étranger ; qu’en dit ta famille ? – Maman est d’accord, papa dit qu’il va encore y réfléchir.',
        en: 'You want to work abroad. What does your family say? – Mum has agreed, Dad says he’ll think about it some more.',
      },
      why: {
        fr: '« 同意 » (tóngyì), c’est être d’accord, à la différence du père, qui réfléchit encore.',
        en: '同意 (tóngyì) is “to agree”, unlike the father, who is still thinking about it.',
        zh: '爸爸还在想，妈妈已经说可以了，就是同意了。',
      },
    },
    {
      read: 'A：晚饭喝什么？ B：冰箱里还有两____啤酒。',
      answer: '瓶',
      meaning: {
        fr: 'Que boit-on au dîner ? – Il reste deux bouteilles de bière au frigo.',
        en: 'What shall we drink with dinner? – There are still two bottles of beer in the fridge.',
      },
      why: {
        fr: '« 瓶 » (píng) compte ce qui est en bouteille : 两瓶啤酒 (liǎng píng píjiǔ), deux bouteilles de bière.',
        en: '瓶 (píng) counts what comes in bottles: 两瓶啤酒 (liǎng píng píjiǔ), “two bottles of beer”.',
        zh: '啤酒放在瓶子里，所以说“两瓶啤酒”。',
      },
    },
    {
      read: 'A：____谁给你打电话？ B：我奶奶，她问我几点回家。',
      answer: '刚才',
      meaning: {
        fr: 'Qui t’a appelé à l’instant ? – Ma grand-mère, elle voulait savoir à quelle heure je rentrais.',
        en: 'Who rang you just now? – My grandma. She was asking what time I’m coming home.',
      },
      why: {
        fr: '« 刚才 » (gāngcái), « à l’instant », est un moment et peut se placer en tête de phrase.',
        en: '刚才 (gāngcái), “just now”, is a time and can stand at the beginning of a sentence.',
        zh: '“刚才”是很短时间以前，可以放在句子最前面。',
      },
    },
    {
      read: 'A：晚会几点____？ B：九点半，那时候还有地铁。',
      answer: '结束',
      meaning: {
        fr: 'À quelle heure se termine la soirée ? – À neuf heures et demie ; il y aura encore des métros.',
        en: 'What time does the party end? – Half past nine. The underground will still be running.',
      },
      why: {
        fr: '« 结束 » (jiéshù), c’est se terminer : on pense déjà au métro du retour.',
        en: '结束 (jiéshù) is “to end”: they are already thinking of the underground home.',
        zh: '还有地铁可以回家，说的是晚会什么时候完。',
      },
    },
    {
      read: 'A：你怎么又要回去？ B：我要____一下，灯可能没关。',
      answer: '检查',
      meaning: {
        fr: 'Pourquoi y retournes-tu ? – Je veux vérifier, la lumière est peut-être restée allumée.',
        en: 'Why are you going back? – I want to check. Maybe I didn’t turn the light off.',
      },
      why: {
        fr: '« 检查 » (jiǎnchá), c’est vérifier : il n’est pas sûr d’avoir éteint.',
        en: '检查 (jiǎnchá) is “to check”: he isn’t sure that he turned the light off.',
        zh: '不知道灯关了没有，要回去看看，就是检查。',
      },
    },
  ],
  reading_comprehension: [
    {
      read: '我上班坐的那路公交车，司机每到一站都要讲一个关于那里的小故事。有的人早就该下车了，可是他们还坐着听。',
      ask: '有的人为什么不下车？',
      answer: '司机的故事好听',
      wrong: ['没听见到站了', '不知道自己在哪儿'],
      meaning: {
        fr: 'Dans le bus que je prends pour aller travailler, le chauffeur raconte à chaque arrêt une petite histoire sur l’endroit. Certains auraient dû descendre depuis longtemps, mais ils restent assis à écouter. – Pourquoi certains ne descendent-ils pas ?',
        en: 'On the bus I take to work, the driver tells a little story about each stop when we get there. Some people should have got off long ago, but they stay in their seats and listen. – Why do some people not get off?',
      },
      why: {
        fr: 'À chaque arrêt, le chauffeur raconte une histoire, 故事 (gùshi) : on reste pour la suivante. « 早就该下车了 » (zǎo jiù gāi xià chē le) : ils savent bien qu’ils devraient descendre.',
        en: 'At each stop the driver tells a story, 故事 (gùshi), and people stay for the next one. 早就该下车了 (zǎo jiù gāi xià chē le): they know that they should have got off.',
        zh: '司机每一站都讲故事，有的人想接着听，所以不下车。',
      },
    },
    {
      read: '老师让我们用“打算”写一个句子。弟弟写的是：“我打算明天开始认真做作业。”老师说，这个句子他上个月也写过。',
      ask: '根据这段话，弟弟：',
      answer: '不太爱做作业',
      wrong: ['不明白“打算”', '学习越来越好'],
      meaning: {
        fr: 'Le professeur nous a demandé d’écrire une phrase avec « avoir l’intention ». Mon petit frère a écrit : « J’ai l’intention de faire sérieusement mes devoirs à partir de demain. » Le professeur a dit qu’il avait déjà écrit cette phrase le mois dernier. – D’après ce texte, le petit frère…',
        en: 'The teacher asked us to write a sentence with “to plan”. My younger brother wrote: “I plan to start doing my homework properly tomorrow.” The teacher said he’d written that sentence last month too. – According to this text, the younger brother…',
      },
      why: {
        fr: 'Il promettait déjà la même chose le mois dernier, 上个月 (shàng ge yuè) : il n’a donc toujours pas commencé. Sa phrase avec « 打算 » (dǎsuàn) est pourtant correcte.',
        en: 'He promised the same last month, 上个月 (shàng ge yuè), so he still hasn’t started. His sentence with 打算 (dǎsuàn) is correct, though.',
        zh: '他上个月就说要开始认真做作业，现在还没开始，说明他不爱做。“打算”他用对了。',
      },
    },
    {
      read: '吴经理：您好！我感冒发烧了，明天上午的会议参加不了。开会要用的照片，我已经发到您的邮箱了。李月',
      ask: '李月为什么写这封邮件？',
      answer: '想请一天假',
      wrong: ['想看看照片', '想换一个会议室'],
      meaning: {
        fr: 'Monsieur Wu, bonjour. J’ai pris froid et j’ai de la fièvre ; je ne pourrai pas assister à la réunion de demain matin. Je vous ai déjà envoyé par e-mail les photos dont on a besoin. Li Yue – Pourquoi Li Yue écrit-elle cet e-mail ?',
        en: 'Dear Manager Wu, I have a cold and a fever, and can’t attend tomorrow morning’s meeting. I’ve already sent the photos for the meeting to your mailbox. Li Yue – Why is Li Yue writing this email?',
      },
      why: {
        fr: '« 参加不了 » (cānjiā bu liǎo), ne pas pouvoir participer : malade, elle prévient de son absence, 请假 (qǐngjià). Les photos sont déjà envoyées.',
        en: '参加不了 (cānjiā bu liǎo), “can’t take part”: she is ill and tells the manager that she won’t come, 请假 (qǐngjià). The photos have already been sent.',
        zh: '李月发烧了，不能去开会，所以写邮件请假。',
      },
    },
    {
      read: '客人一进门，奶奶就问：“吃饭了没有？”如果客人说吃了，她就拿水果；如果说没吃，她就去做面条儿。没有一个客人是饿着离开的。',
      ask: '根据这段话，奶奶：',
      answer: '对客人很热情',
      wrong: ['不太喜欢做饭', '常常去做客'],
      meaning: {
        fr: 'Dès qu’un invité entre, grand-mère demande : « Avez-vous mangé ? » S’il dit que oui, elle apporte des fruits ; s’il dit que non, elle va préparer des nouilles. Aucun invité n’est jamais reparti le ventre vide. – D’après ce texte, la grand-mère…',
        en: 'As soon as a guest comes in, Grandma asks, “Have you eaten?” If the guest says yes, she brings fruit; if no, she goes and makes noodles. Not one guest has ever left hungry. – According to this text, Grandma…',
      },
      why: {
        fr: '« 没有一个客人是饿着离开的 » (méiyǒu yí ge kèrén shì è zhe líkāi de) : aucun invité ne repart affamé. Elle reçoit les gens chaleureusement, 热情 (rèqíng).',
        en: '没有一个客人是饿着离开的 (méiyǒu yí ge kèrén shì è zhe líkāi de): no guest ever leaves hungry. She receives people warmly, 热情 (rèqíng).',
        zh: '奶奶总给客人吃的，不让客人饿着走，说明她很热情。',
      },
    },
    {
      read: '哥哥在沈阳上学，妹妹在海南工作。放假了，哥哥想看海，没告诉妹妹就上了飞机；妹妹想看雪，也没告诉哥哥，就去了他那儿。最后他们谁也没见到谁。',
      ask: '放假的时候，妹妹去了哪儿？',
      answer: '沈阳',
      wrong: ['海南', '哈尔滨'],
      meaning: {
        fr: 'Le frère aîné étudie à Shenyang, la petite sœur travaille à Hainan. Quand les vacances sont arrivées, le frère, qui voulait voir la mer, a pris l’avion sans prévenir sa sœur ; la sœur, qui voulait voir la neige, est partie chez lui sans le prévenir non plus. Finalement, ils ne se sont pas vus. – Où la sœur est-elle allée pendant les vacances ?',
        en: 'The older brother studies in Shenyang, and his younger sister works in Hainan. When the holidays came, the brother wanted to see the sea and got on a plane without telling his sister. The sister wanted to see snow, and went to where he lives without telling him either. In the end they didn’t see each other at all. – Where did the sister go in the holidays?',
      },
      why: {
        fr: '« 去了他那儿 » (qù le tā nàr), elle est allée là où vit son frère : à Shenyang. C’est lui qui était à Hainan.',
        en: '去了他那儿 (qù le tā nàr), she went to where her brother lives: Shenyang. It was he who was in Hainan.',
        zh: '“他那儿”是哥哥上学的沈阳；哥哥去了海南，所以他们没见到。',
      },
    },
    {
      read: '楼下的书店晚上没有服务员。想买书的人，自己把钱放进桌子上的瓶子里。开店的张先生说，一年了，每天晚上卖了几本书，瓶子里就有几本书的钱。',
      ask: '从张先生的话可以知道：',
      answer: '客人都给钱了',
      wrong: ['书卖得太便宜', '晚上没人买书'],
      meaning: {
        fr: 'À la librairie d’en bas, il n’y a pas d’employé le soir. Ceux qui veulent acheter un livre mettent eux-mêmes l’argent dans la bouteille posée sur la table. M. Zhang, le libraire, dit que depuis un an, autant de livres vendus le soir, autant de livres payés dans la bouteille. – Des paroles de M. Zhang, on comprend que…',
        en: 'The bookshop downstairs has no assistant in the evening. People who want to buy a book put the money into the bottle on the table themselves. Mr Zhang, who runs the shop, says that for a year now, however many books are sold in an evening, the money for that many books is in the bottle. – From what Mr Zhang says, we know that…',
      },
      why: {
        fr: '« 卖了几本……就有几本…… » (mài le jǐ běn… jiù yǒu jǐ běn…), autant de livres vendus, autant de payés : chacun a donc mis son argent dans la bouteille.',
        en: '卖了几本……就有几本…… (mài le jǐ běn… jiù yǒu jǐ běn…), as many paid for as are sold: so everybody puts the money into the bottle.',
        zh: '卖了几本书就有几本书的钱，说明买书的人都给钱了。',
      },
    },
    {
      read: '第一次去中国朋友家吃饭，我吃完一碗，朋友的妈妈马上又给我一碗。我一共吃了四碗，站都站不起来了。后来我才知道，吃饱了应该说“我吃好了”。',
      ask: '他那天为什么吃了四碗？',
      answer: '不知道该怎么说',
      wrong: ['一天没吃东西了', '怕朋友不高兴'],
      meaning: {
        fr: 'La première fois que j’ai mangé chez un ami chinois, dès que j’avais fini un bol, sa mère m’en donnait aussitôt un autre. J’en ai mangé quatre en tout, et je ne pouvais même plus me lever. J’ai appris plus tard que, quand on n’a plus faim, il faut dire « J’ai bien mangé ». – Pourquoi a-t-il mangé quatre bols ce jour-là ?',
        en: 'The first time I ate at a Chinese friend’s home, as soon as I’d finished one bowl, my friend’s mother gave me another. I ate four bowls altogether and couldn’t even stand up. Only later did I learn that when you’re full, you should say “I’ve eaten well”. – Why did he eat four bowls that day?',
      },
      why: {
        fr: '« 后来我才知道 » (hòulái wǒ cái zhīdào) : il n’a appris qu’après la phrase qui arrête les bols, « 我吃好了 » (wǒ chī hǎo le).',
        en: '后来我才知道 (hòulái wǒ cái zhīdào): only later did he learn the words that stop the bowls, 我吃好了 (wǒ chī hǎo le).',
        zh: '吃饱了应该说“我吃好了”，那时候他还不知道，所以吃了四碗。',
      },
    },
    {
      read: '城北的公园以前没有几个人去。去年有人在那儿种了很多花，还放了椅子和桌子。现在周末想找个地方坐下，得早上八点以前到。',
      ask: '现在那个公园怎么样？',
      answer: '去的人很多',
      wrong: ['早上不开门', '椅子太旧了'],
      meaning: {
        fr: 'Avant, presque personne n’allait au parc du nord de la ville. L’an dernier, on y a planté beaucoup de fleurs et installé des chaises et des tables. Maintenant, le week-end, pour trouver une place assise, il faut arriver avant huit heures du matin. – Comment est ce parc maintenant ?',
        en: 'Hardly anybody used to go to the park in the north of the city. Last year somebody planted lots of flowers there and put out chairs and tables. Now, if you want to find somewhere to sit at the weekend, you have to be there before eight in the morning. – What is that park like now?',
      },
      why: {
        fr: 'Il faut arriver avant huit heures, 八点以前 (bā diǎn yǐqián), pour avoir une chaise : il y a donc foule. Les chaises ne datent que de l’an dernier, 去年 (qùnián).',
        en: 'One has to be there before eight, 八点以前 (bā diǎn yǐqián), to get a chair, so it is crowded. The chairs are only a year old: 去年 (qùnián).',
        zh: '要早上八点以前到才有地方坐，说明去的人多。椅子是去年才放的。',
      },
    },
    {
      read: '女儿问我小时候没有手机怎么玩儿。我说，在外面爬树、踢球，天黑了妈妈叫我才回家。她想了想，说：“可是她也没有手机啊，怎么叫你？”',
      ask: '女儿不明白什么？',
      answer: '没有手机怎么叫人',
      wrong: ['为什么天黑才回家', '爬树有什么意思'],
      meaning: {
        fr: 'Ma fille m’a demandé comment je jouais, enfant, sans téléphone portable. J’ai répondu que je grimpais aux arbres et jouais au ballon dehors, et que je ne rentrais qu’à la nuit, quand ma mère m’appelait. Elle a réfléchi, puis elle a dit : « Mais elle n’avait pas de portable non plus, comment t’appelait-elle ? » – Qu’est-ce que la fille ne comprend pas ?',
        en: 'My daughter asked me how I played as a child without a mobile phone. I said I climbed trees and kicked a ball about outside, and didn’t go home until it was dark and my mother called me. She thought for a moment and said, “But she didn’t have a mobile either. How did she call you?” – What doesn’t the daughter understand?',
      },
      why: {
        fr: '« 怎么叫你 » (zěnme jiào nǐ), « comment t’appelait-elle » : la petite n’imagine pas qu’on appelle, 叫 (jiào), quelqu’un simplement en criant par la fenêtre.',
        en: '怎么叫你 (zěnme jiào nǐ), “how did she call you”: it doesn’t occur to the girl that one can call, 叫 (jiào), somebody simply by shouting.',
        zh: '女儿以为叫人一定要用手机，不知道可以大声叫。',
      },
    },
    {
      read: '医生说我每天应该走一万步，我就买了一块会记步数的手表。昨天它告诉我走了一万两千步，其实我一直在沙发上，表借给儿子了。',
      ask: '昨天谁走了很多路？',
      answer: '他的儿子',
      wrong: ['他的医生', '他自己'],
      meaning: {
        fr: 'Le médecin m’a dit de faire dix mille pas par jour, alors j’ai acheté une montre qui compte les pas. Hier, elle m’a annoncé douze mille pas ; en fait, j’étais resté sur le canapé, et j’avais prêté la montre à mon fils. – Qui a beaucoup marché hier ?',
        en: 'The doctor said I should walk ten thousand steps a day, so I bought a watch that counts steps. Yesterday it told me I’d walked twelve thousand. Actually I’d been on the sofa all along, and the watch was lent to my son. – Who walked a lot yesterday?',
      },
      why: {
        fr: '« 借给儿子 » (jiè gěi érzi) : la montre était prêtée au fils, et ce sont ses pas qu’elle a comptés.',
        en: '借给儿子 (jiè gěi érzi): the watch was lent to the son, and it counted his steps.',
        zh: '昨天手表在儿子那儿，所以走路的是儿子。',
      },
    },
  ],
} satisfies Hsk3Paper;
