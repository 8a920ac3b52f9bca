/** What learners often get wrong, in the notation of `notation.ts`. Each reason stands above the rules that it explains. */
export const reasons = `
# Combien de fois vient après le verbe, sans 了 entre les deux. | How often comes after the verb, without 了 between them.
verb 过 thing|place 了 times > 1 2 3 5
who times verb 过 thing|place > 1 3 4 2 5
看|吃|踢|打|做|喝|学|买|听|写|洗 object times $ > 1 3 2

# La durée vient après le verbe. | How long comes after the verb.
who lasting lasts !number thing? 了? $ > 1 3 了 2 4
who lasting split $ > 1 3a 了 2
^ who 工作|学习|练习|休息|运动 often number 个? 小时|分钟 $ > 1 3 2 4 5 6
who lasting 住 在 place $ > 1 在 5 住了 2
^ who 学习|学|工作|练习|玩 thing? 在 place lasting 了? $ > 1 4 5 2 3 6 7
在 place lasting lasts 了? $ > 1 2 4 了 3

# Ce que l’on fait chaque jour ne prend pas 了. | What one does every day takes no 了.
often 都? !忘 verb 了 thing|place|verb $ > 1 2 3 5
^ who often 都? verb thing? 去|来|回 place 了 $ > 1 2 3 4 5 6 7
^ who 常常|经常|总是 verb 了 $ > 1 2 3

# Avec 没, pas de 了. | There’s no 了 with 没.
^ who 昨天|今天? 没|没有 verb 了 $ > 1 2 3 4
没|没有 verb 了 who|thing $ > 1 2 4
^ who 昨天|今天 没|没有 verb thing 了 $ > 1 2 3 4 5
还没|还没有 verb thing? 了 $ > 1 2 3
没|没有 verb 过 了 > 1 2 3
从来|从来都 没|没有 吃|喝|去|看|见|听|学|做|坐|到|说 了? !过 thing|place|who > 1 2 3 过 5

# Ce que l’on a déjà vécu se dit avec 过, sans 有. | What one has been through takes 过, without 有.
who 有 verb 过 > 1 3 4

# Entre le verbe et la manière, il faut 得. | Between the verb and how it’s done stands 得.
verb 的 很|太|非常|不 快|慢|早|晚|流利|努力|认真 $ > 1 得 3 4
跑|走|写|做|睡|唱|起|说 很|非常 快|慢|好|早|晚|漂亮|流利|清楚|认真 $ > 1 得 2 3
说 language 很|非常|不|不太 好|快|慢|流利 $ > 2 1 得 3 4
会|能 verb thing 很|非常|不|不太 quality $ > 3 2 得 4 5
^ who 打|踢|弹|唱 object 很|不|非常 好 $ > 1 3 2 得 4 5
split 唱|跳|游|跑|做|开|睡|走|说 的 很|非常|不 quality > 1 2 得 4 5
split 唱|跳|游|跑|开|睡|走|说 很|非常 quality $ > 1 2 得 3 4
deed 得 是 很|非常|太 quality > 1 2 4 5

# Ce verbe a déjà un objet : sa première syllabe seule prend 得 ou 了. | This verb holds its object already: only its first syllable takes 得 or 了.
split 得 > 1a 2
split 了|过 lasting|times > 1a 2 3 1b
骑|看|学|学习|说|听|打|踢|做|写|喝|吃|坐|等|弹|开 thing 了 lasting $ > 1 3 4 2
骑|看|学|学习|说|听|打|踢|做|写|弹|等|坐 了 object lasting $ > 1 2 4 3

# Ces mots viennent avant le verbe. | These words come before the verb.
^ who deed 也|都|常常|经常|总是|已经 thing|place $ > 1 3 2 4
verb 过|完 已经 $ > 已经 1 2 了
^ 都|也 who deed|不|没|很|会|想|要 verb? thing? > 2 1 3 4 5
^ 再 who verb > 2 1 3

# Avec qui vient avant le verbe. | With whom comes before the verb.
^ who choice 去? verb thing? 和|跟 person $ > 1 2 跟 7 3 4 5
^ who often|想|喜欢? 去? verb thing? 和|跟 person 的 object $ > 1 2 跟 7 8 9 3 4 5

# 一起 vient juste avant ce que l’on fait ensemble. | 一起 comes right before what one does together.
who 去|来 一起 verb > 1 3 2 4
一起 都 > 2 1
一起 跟|和 who verb > 2 3 1 4

# Où vient avant le verbe. | Where comes before the verb.
去 旅行|旅游|学习|工作|玩 在 place $ > 1 4 2
去 旅行|旅游 place $ > 1 3 2
等 who 一下|一下儿|一会儿 在 place $ > 4 5 1 2 3
who 在|正在 verb thing? 在 place $ > 1 5 6 3 4
在 住 place $ > 2 1 3
来 从 place $ > 2 3 1

# À qui l’on s’adresse vient avant le verbe, avec 给. | Whom one does it for comes before the verb, with 给.
给 打电话 who $ > 1 3 2
打电话 who $ > 给 2 1
送给|给|送 which object who $ > 1 4 2 3
写|买|做 thing 为|对 who $ > 给 4 1 2
给 who 问 > 3 2

# Le lieu se met au milieu : 回中国去. | The place goes in the middle: 回中国去.
!马 进去|出去|回去|上去|下去|进来|回来|上来 place 了? $ > 1a 2 1b 3

# Avec 比, la différence vient après l’adjectif. | With 比 the difference comes after the adjective.
比 who number measure|岁 quality > 1 2 5 3 4
比 who quality 很|非常|太 $ > 1 2 3 多了

# Avec 比, l’adjectif vient à la fin : A 比 B + adjectif. | With 比 the adjective comes last: A 比 B + adjective.
^ who|place|thing date? 很|是? quality 比 who|place|thing $ > 1 2 5 6 4

# Après 比, l’adjectif est seul, sans 很. | After 比 the adjective stands alone, without 很.
比 who|place|thing|time 很|非常|太|真 quality $ > 1 2 4

# On dit 跟…一样 + adjectif. | One says 跟…一样 + adjective.
一样 的 quality $ > 1 3
是 一样 quality > 2 3
一样 quality 跟|和 who|thing $ > 3 4 1 2

# Un seul adverbe de degré suffit. | One word for “very” is enough.
越来越|最|更|比较|特别|太|非常|真|很 很|非常|太 quality|喜欢|想 > 1 3
没有 who|thing 更|很|非常 quality $ > 1 2 4
^ who 比 who|thing 不 quality $ > 1 没有 3 5
比 who|thing 更 quality 很多|得多|多了 > 1 2 4 5
比 who|place|thing 更 很 quality > 1 2 3 5

# Ce que l’on préfère : 跟秋天比，我更喜欢春天. | What one prefers: 跟秋天比，我更喜欢春天.
^ who 很? 喜欢 thing|date 比 thing|date $ > 跟 6 比， 1 更 3 4

# Ce que l’on boit se compte avec 杯. | What one drinks is counted with 杯.
number 个? 杯子 drink > 1 杯 4

# Après un nombre, il faut un spécificatif, mais pas devant 年 et 天. | A number needs a measure word, but not before 年 and 天.
number|每 个 年|天|分钟|岁 > 1 3
这个|那个 number measure human|object > 1a 2 3 4
lasts thing? number 月 了? $ > 1 2 3 个 4 5

# La demie vient avant l’unité : 一个半小时. | The half comes before the unit: 一个半小时.
number 个? 小时|星期|月 半 > 1 个半 3

# On va du grand au petit : le mois, puis le jour ; le matin, puis l’heure. | From large to small: the month, then the day; the morning, then the hour.
number 号 number 月 > 3 4 1 2
clock 早上|上午|中午|下午|晚上 > 2 1
^ who? clock 了 睡觉|起床|上班|上课|verb > 1 2 4

# Après 很多 ou un nombre, pas de 们. | There’s no 们 after 很多 or a number.
很多|一些|不少 human 们 > 1 2
number measure human 们 > 1 2 3

# Seules les personnes prennent 们. | Only people take 们.
很多? furniture|food|vehicle|drink|书|衣服|电影|窗户 们 > 1 2

# Un pantalon se compte avec 条, des lunettes avec 副. | Trousers are counted with 条, glasses with 副.
number 双 裤子|短裤|牛仔裤 > 1 条 3
number 双 眼镜 > 1 副 3

# Une lettre se compte avec 封. | A letter is counted with 封.
number 个 信 $ > 1 封 3

# Un repas se compte avec 顿. | A meal is counted with 顿.
吃|请 who? 了? 一 个 饭 > 1 2 3 一顿饭

# Entre le spécificatif et le nom, pas de 的. | There’s no 的 between a measure word and its noun.
number 本|杯|只|条|张|件 的 object > 1 2 4
number 个|位 的 human > 1 2 4
^ * verb 一些 的 object > 1 2 3 5

# Beaucoup de se dit 很多. | “Many” before a noun is 很多.
有 多 !quality object|human $ > 1 很 2 3

# Entre 很 + adjectif et un nom, il faut 的. | Between 很 + adjective and a noun stands 的.
很|非常 quality !人 human $ > 1 2 的 3
是|有 which? 很|非常 quality object $ > 1 2 3 4 的 5
做菜 很|非常 好吃 $ > 做的菜 2 3
最好 朋友 > 1 的 2
最 喜欢 object 是 > 1 2 的 3 4

# Pour la distance, on dit 离. | For distances one says 离.
从 place|who 很|不|太 远|近 > 离 2 3 4
离 很|不|太 远|近 place $ > 1 4 2 3
家 很 近|远 place $ > 1 离 4 2 3
家|学校|公司 是 离 place 很|不|太 远|近 > 1 3 4 5 6
家|学校|公司 是 离 > 1 3

# Dans une question, « ou » se dit 还是. | In a question, “or” is 还是.
^ 你|您|你们 * 或者 act|thing ？ > 1 2 还是 4 5

# On nie 是 par 不. | 是 is negated with 不.
没|没有 是 > 不 2
是 不 human $ > 不是 3
^ who 吃|喝|喜欢 不 !完|下|下去|惯|起|到|了 act|thing $ > 1 不 2 4

# Le résultat se nie au milieu, 听不懂, ou avec 没. | A result is negated in the middle, 听不懂, or with 没.
^ who 不|不能 听|看 懂 > 1 3 不 4
^ who 不能 找|看|听|买 到|见 > 1 3 不 4
^ who 不 找|看|听|买 到|见 thing|who? $ !， > 1 没 3 4 5

# « As-tu déjà… ? » se demande avec 吃没吃过. | “Have you ever…?” is asked with 吃没吃过.
verb 过 不 verb 过 > 1 没 4 5

# Ce qui va se répéter prend 再, ce qui s’est répété 又. | What will happen again takes 再, what has happened again 又.
明天|后天|下次 又 来|去|说|看|吃|做 > 1 再 3
昨天|前天 who? 再 verb 了 > 1 2 又 4 5

# On boit ce qui est liquide, on mange le reste. | What is liquid is drunk, the rest is eaten.
吃 drink $ > 喝 2
喝 food $ > 吃 2

# Lunettes, chapeau et montre se portent avec 戴. | Glasses, hats and watches take 戴.
穿 着? which? own? 眼镜|帽子|手表 > 戴 2 3 4 5

# On conduit une voiture, 开, et l’on monte sur un vélo, 骑. | One drives a car, 开, and rides a bicycle, 骑.
开|坐 自行车|摩托车 > 骑 2
骑 汽车|出租车|公交车|地铁|火车 > 坐 2

# La musique s’écoute, avec 听. | Music is listened to, with 听.
看 音乐|歌 $ > 听 2

# Jouer a son verbe pour chaque chose : 踢足球, 打篮球, 弹钢琴. | “Play” has a verb for each thing: 踢足球, 打篮球, 弹钢琴.
玩|打 足球 > 踢 2
玩|踢 篮球|网球|羽毛球|乒乓球|排球 > 打 2
玩|打 钢琴|吉他 > 弹 2

# S’intéresser à se dit 对…感兴趣. | To be interested in is 对…感兴趣.
很? 感兴趣 thing|place $ > 对 3 1 2
有|没|没有 兴趣 thing|place $ > 对 3 1 2

# Ce qui est intéressant est 有意思. | What is interesting is 有意思.
^ told? this 很|非常|真 有 兴趣 $ > 1 2 3 有意思

# Être malade se dit sans 是 ni 有. | Being ill takes neither 是 nor 有.
who 是 病|生病 了 > 1 3 4
who 是 病|生病 $ > 1 3 了
who 是 退休 $ > 1 3 了
who 有 感冒|发烧 $ > 1 3 了

# On connaît quelqu’un, 认识 ; on sait quelque chose, 知道. | One knows people, 认识, and facts, 知道.
认识 怎么|为什么 > 知道 2
知道 who 很久|lasting 了 > 认识 2 3 4
^ who 不? 知道 who $ > 1 2 认识 4

# 叫 est déjà le verbe. | 叫 is the verb already.
是 叫 > 2
我 叫 是 > 1 2

# 对不起 se dit seul. | 对不起 is said by itself.
^ 我 对不起 $ > 2

# Ce qui appartient à quelqu’un prend 的. | What belongs to somebody takes 的.
^ 这|那 本|件|辆|张|条|双|把|杯|台 object 是 person $ > 1 2 3 4 5 的

# Avec 是 et un moment passé, la phrase finit par 的. | With 是 and a time in the past, the sentence ends in 的.
^ who 是 昨天|前天|去年 deed thing|place? $ > 1 2 3 4 5 的

# Ce qui va arriver prend 了 à la fin. | What is about to happen takes 了 at the end.
快要 verb thing? $ > 1 2 3 了

# Ce qui est en train de se faire prend 呢, pas 了. | What is going on takes 呢, not 了.
正在 place? verb thing? 了 $ > 1 2 3 4 呢

# Ce qui est déjà fait prend 了. | What is done already takes 了.
^ who 已经 吃 饭 $ > 1 2 3 4 了
^ who 已经 吃|看|做|买|写 thing $ > 1 2 3 了 4
^ who 已经 起床|睡觉|下班|下课|毕业|结婚 $ > 1 2 3 了

# Ce verbe ne prend pas d’objet. | This verb takes no object.
高兴 见面 who $ > 1 见到 3
见面 了? who !的 > 跟 3 1 2
聊天 who $ > 跟 2 1
结婚 who 了? $ > 跟 2 1 3
结婚 了 which? spot? human $ > 跟 3 4 5 1 2
结婚 which? human 了? $ > 跟 2 3 1 4
毕业 place 了? $ > 2 1 3
帮忙 who > 帮 2

# Demander à quelqu’un de faire quelque chose, c’est 请. | To ask somebody to do something is 请.
问 who 帮 who > 请 2 3 4

# « À la fois … et … » se dit 又…又…. | “Both … and …” is 又…又….
很 quality 和 很? quality $ > 又 2 又 5
是 easy 和 easy $ > 又 2 又 4

# Sur un meuble, il faut 上. | On a piece of furniture needs 上.
把 thing 放 furniture $ > 1 2 3 在 4 上
放 person 的 object 在 furniture 上 $ > 把 2 3 4 1 5 6 7
在 furniture $ > 1 2 上

# Devant un adjectif, on dit 很, pas 是. | Before an adjective you say 很, not 是.
!的 who|time|this 是 很|非常? easy $ > 1 很 4
person 的 object 是 很|非常 easy $ > 1 2 3 5 6
!不 是 太|很 quality verb? $ > 2 3 4

# « Pour nous » se dit 对我们来说, avant l’adjectif. | “For us” is 对我们来说, before the adjective.
是? 太 quality 为|对 who $ > 对 5 来说太 3 了
是 easy 为|对 who $ > 对 4 来说很 2
有 很 easy $ > 2 3
this 是? easy 太 $ > 1 太 3 了
this|who 是? easy 很|非常 $ > 1 4 3

# Ce qui se trouve quelque part se dit avec 有. | What there is somewhere takes 有.
^ 在? 桌子|椅子|床|书包 上|里|下面 是 number measure object $ > 2 3 有 5 6 7
who 是 不 舒服|高兴|忙|累 $ > 1 3 4
今天|昨天|现在|天气|因为|外面 是 下雨|下雪 > 1 3
who|thing 不 是 easy $ > 1 2 4

# Devant un verbe, 是 est de trop. | There’s no 是 before a verb.
who 是 很|非常|也|都 喜欢|爱|想 > 1 3 4
^ who 是 喜欢 > 1 3
who 工作 是 human > 1 3 4
who 也|都? 是 喜欢|学习|想|吃|喝|去|有 thing|place? $ > 1 2 4 5
^ who 是 住 在 > 1 3 4
^ who 是 工作 在 place $ > 1 4 5 3
^ who 是 怕 object $ > 1 3 4

# Le but se dit avec 是为了. | What one does it for takes 是为了.
^ who act 为了 verb thing? > 1 2 是 3 4 5

# La négation de 有 est toujours 没有. | The negative of 有 is always 没有.
不 有 > 没 2

# Devant un spécificatif, deux se dit 两. | Before a measure word, two is 两.
!第|星期 二 个|只|本|张|杯|件|块|次|天|斤|瓶|口|条|辆|位|年|点 !number > 两 2

# Un prix se demande avec 多少. | A price is asked with 多少.
几 钱 > 多少 2

# Avec un mot interrogatif, la question n’a pas besoin de 吗. | With a question word, a question needs no 吗.
^ who|thing|这个? time? 叫|是|做|在|去 什么|谁|哪儿|哪里 名字|了? 吗 $ > 1 2 3 4 5
^ who|thing|这个|现在|今天? 多少|几|怎么样 钱|点|岁? 吗 $ > 1 2 3
^ who choice * 吗 $ > 1 2 3
^ 你|你们 喜欢 什么 object 吗 $ > 1 2 3 4

# 吗 termine la question. | 吗 ends the question.
^ who 可以|能 act 吗 verb thing|place? $ > 1 2 3 5 6 吗
^ who? 为什么 * 吗 $ > 1 2 3
^ 去 place 怎么 走|去 吗 $ > 1 2 3 4
^ this 是? 多少 钱 吗 $ > 1 3 4

# Sur un fait passé, on demande avec 是…的. | About something past one asks with 是…的.
^ who 什么时候|怎么 来|去|到 了 place $ > 1 是 2 3 5 的
^ 我 不|想 知道 * 谁|什么|哪儿|哪里|怎么 * 吗 $ > 1 2 3 4 5 6
^ who|this? 怎么 verb 吗 $ > 1 2 3

# Devant un jour ou une heure, on ne met pas 在. | There’s no 在 before a day or a time.
^ who? 在 clock|明天|昨天|今天 who? verb thing|place? $ > 1 3 4 5 6

# L’âge se dit sans verbe : 我二十岁. | Age needs no verb: 我二十岁.
^ who 是|有 number 年 $ > 1 3 岁
who time? 会? 有|是 number 岁 $ > 1 2 5 6

# Un peu + adjectif se dit 有点儿. 一点儿 vient après. | “A bit” before an adjective is 有点儿. 一点儿 comes after it.
^ who|thing|time 一点|一点儿 quality $ > 1 有点儿 3

# « Il y a trop de monde » se dit sans 有 : 人太多. | “There are too many people” needs no 有: 人太多.
有 object|human 太多 $ > 2 3

# Une fois suffit. | Once is enough.
慢慢 一点|一点儿 > 慢 2
的 的 > 1
很 很 > 1

# 喜欢 est suivi directement du verbe. | 喜欢 is followed directly by the verb.
喜欢 的 吃|喝|看|听|买|学|去 thing|place $ > 1 3 4

# Il manque un verbe : 我是学生. | A verb is missing: 我是学生.
^ 我|你|他|她 学生|大学生|医生 $ > 1 是 2

# D’où l’on vient se dit avec un verbe : 从 + lieu + 来. | Where one comes from needs a verb: 从 + place + 来.
^ who 是? 从 place $ > 1 是 3 4 来的
^ who 是 从 place 来 $ > 1 2 3 4 来的

# Ce qui n’a pas eu lieu se nie avec 没. | What didn’t happen takes 没.
昨天|前天 who? 上午|下午|晚上|早上? 不 去|来|吃|喝|买|看 !了 > 1 2 3 没 5
没|没有 会|喜欢|知道|认识 verb|thing|who > 不 2 3
不 去|来|吃|看|听|学|喝|做 过 > 没 2 3

# On visite un lieu avec 参观, une personne avec 看. | You 参观 a place, and 看 a person.
参观 who > 看 2

# Dans quelle langue ? 用 vient avant le verbe. | In which language? 用 comes before the verb.
聊天|说话|说|写|唱歌|介绍|回答 用 language $ > 2 3 1

# Le moyen de transport vient d’abord : 坐飞机去. | How you travel comes first: 坐飞机去.
去 !机场|火车站|车站|地铁站 place|工作|上班|上学|上课|学习 坐|在|用 在? vehicle $ > 坐 5 1 2
去 place|工作|上班|上学|上课 骑|开 vehicle $ > 3 4 1 2
坐 在 vehicle 去|来|回 > 1 3 4

# 喜欢 prend un objet direct, sans 对, et « beaucoup » se met devant : 很喜欢. | 喜欢 takes its object directly, without 对, and “a lot” comes before it: 很喜欢.
who 对 thing|place|who 很|非常? 喜欢 > 1 很 5 3
who 喜欢 !的 act|thing|place 很 多 $ > 1 很 2 3
很 多 喜欢|爱|想 > 1 3

# Après 去, le lieu suit directement. | The place follows 去 directly.
去|到 了? 在 place > 1 2 4

# Un peu vient avant le nom : 一点儿中文. | “A little” comes before the noun: 一点儿中文.
说|学 language 一点|一点儿 $ > 1 一点儿 2
!quality 一点|一点儿 的 language|food|drink > 1 3
一点|一点儿 了 language $ > 1 3 了

# 和 relie des noms, pas des verbes. | 和 joins nouns, not verbs.
去|回 place 和 verb > 1 2 4

# Après 把, le verbe a besoin d’un résultat : 做完. | After 把 the verb needs a result: 做完.
把 thing 做|吃|喝|写|看 $ > 1 2 3 完了
把 thing 丢|忘|卖 $ > 1 2 3 了
忘记 在 > 忘 2

# Depuis combien de temps ? La durée suit le verbe : 住了五年. | For how long comes after the verb: 住了五年.
住 在 place 从? lasting $ > 在 3 住了 5
学|学习 language lasting $ > 学了 3 2
认识 who lasting $ > 1 2 3 了
^ who 认识 了 lasting $ > 1 2 4 了

# Aller faire quelque chose : 了 vient après la seconde action. | When you go and do something, 了 comes after the second action.
去 place? 了 买|吃|看|喝|学|玩|见|睡觉 thing|who? $ > 1 2 4 5 了

# Le nombre et son spécificatif viennent avant le nom. | The number and its measure word come before the noun.
吃|喝|买|要|有 quality? !deed object number 个|杯|本|只|条|张|件|瓶|碗|斤 $ > 1 4 5 2 3
给 who object number 个|杯|本|只|条|张|件|瓶|碗|斤 $ > 1 2 4 5 3
verb 了? object 很多 $ > 1 2 很多 3

# Le résultat suit le verbe : 做完作业. | The result follows the verb: 做完作业.
做|看|吃|写|喝 thing 完 了 $ > 1 完 2 4
split|吃饭 完 > 1a 2 1b

# Ce qui décrit une chose vient avant elle, avec 的. | What describes a thing comes before it, with 的.
verb|给|送 who? which object 新|大|小|好|旧 $ > 1 2 3 5 4
verb|给|送 who? which object easy $ > 1 2 3 5 的 4

# La couleur vient avant le nom, avec 的. | The colour comes before the noun, with 的.
有|买|买了|穿 which? object colour $ > 1 2 4 的 3

# La première fois vient avant le verbe. | The first time comes before the verb.
who time? verb 了? place|thing 第一次 $ > 1 2 第一次 3 4 5

# « Tard » se dit 很晚才, « tôt » 很早就, devant le verbe. | “Late” is 很晚才 and “early” 很早就, before the verb.
回家|起床|睡觉|到家 了 很晚 $ > 很晚才 1
回家|起床|睡觉|到家 了 很早 $ > 很早就 1 了
很晚 回家|起床|睡觉|到家 了 $ > 1 才 2

# Parler une langue se dit 说. | To speak a language is 说.
说话 language > 说 2

# Une panne se dit 坏了. | What is broken is 坏了.
手机|电脑|电视|汽车|自行车|车|空调|冰箱 坏 $ > 1 坏了

# L’objet vient après le verbe. | The object comes after the verb.
^ who drink 喝 $ > 1 3 2
^ who food 吃 $ > 1 3 2

# De … à … vient avant le verbe. | From … to … comes before the verb.
verb 到 clock 从 clock $ > 从 5 1 到 3

# Le moment vient avant le verbe. | The time comes before the verb.
去|来|回|吃|看|买|喝|做 time thing|place $ > 2 1 3
读|说|唱 thing 大声|小声 $ > 3 1 2
^ who 没有|有 object time $ > 1 4 2 3
^ who 没|没有 verb 过 who|thing|place 以前 $ > 1 6 2 3 4 5
^ object 很|是 easy time $ > 4 1 2 3
^ who 觉得 很|太? easy time $ > 1 2 5 3 4
`;
