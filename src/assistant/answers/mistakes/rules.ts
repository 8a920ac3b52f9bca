/**
 * What learners often get wrong and a comparison doesn't find, in the notation of `notation.ts`: where several words change, or
 * where the right sentence is no more usual. Each reason stands above the rules that it explains.
 */
export const reasons = `
# Combien de fois et combien de temps viennent après le verbe. | How often and how long come after the verb.
^ who 住 在 place lasting $ > 1 3 4 2 了 5
verb 过 thing|place 了 times > 1 2 3 5
verb object 每 天 times $ > 3 4 1 5 2
来|到|离开 place 了 lasting $ > 1 2 4 3
^ who time? 想|要? verb 了? place|thing 第一次 $ > 1 2 3 第一次 4 5 6
who lasting 住 在 place $ > 1 在 5 住了 2
who lasting lasts !number thing? 了? $ > 1 3 了 2 4
^ who 没|没有 verb 过? who|thing? 很久|lasting 了? $ > 1 6 2 3 4 5 了
已经 lasting lasts thing 了 $ > 1 3 了 2 4 了

# Ce que l’on fait chaque jour ne prend pas 了. | What one does every day takes no 了.
often 都? !忘 verb 了 thing|place|verb $ > 1 2 3 5
昨天|前天|去年 who? 很|非常 easy 了 $ > 1 2 3 4
上 个? 星期|周|月|周末 who? 很|非常 easy 了 $ > 1 2 3 4 5 6

# Avec 没, pas de 了. | There’s no 了 with 没.
从来 没|没有 verb 了 $ > 1 2 3 过
昨天|前天|昨晚 who? 没|没有 去? verb thing|place? 了 $ > 1 2 3 4 5 6
没|没有 看懂|听懂|看见|听见|找到|买到|看完|做完|写完|吃完 了 > 1 2
不 记得 了 thing|who $ > 1 2 4 3
听说 了 who > 1 3
从来 没|没有 喝|吃|去|看|见|听|学|坐|用 !过 thing|place|who $ > 1 2 3 过 4
没|没有 verb 了 who|thing $ > 1 2 4
还 不|没|没有 习惯|知道|会|明白|懂|清楚|吃饭|做完|写完 thing? 了 $ > 1 2 3 4
没|没有 决定 了 > 1 2

# Entre le verbe et la manière, il faut 得. | Between the verb and how it’s done stands 得.
who 不 说|写 language|汉字 好 $ > 1 4 3 得 2 5
说|写|打|踢|唱|弹|做 language|object 得 很|不|非常 > 1 2 1 3 4
玩|笑|跑|睡 了 很 !久|远 easy $ > 1 得 3 4
得 很 easy 地 $ > 1 2 3
下雨 得 > 雨下得
说 慢慢 $ > 2 1
说|写|唱|做|打 language|汉字|object 的 很|非常|不|不太 好|快|慢|流利|漂亮 $ > 2 1 得 4 5
说|写|唱|做|打 language|汉字|object 很|非常|不|不太 好 $ > 2 1 得 3 4
^ who 做饭|唱歌|跳舞|游泳|跑步|开车 很|非常|不 好 $ > 1 2 2a 得 3 4
下雨|刮风 了? 很 大 $ > 1b 1a 得很大
很 下雨 $ > 雨很大
跑|走|写|做|睡|唱|起|说 很|非常 快|慢|好|早|晚|漂亮|流利|清楚|认真 $ > 1 得 2 3
^ who 打|踢|弹|唱 object 很|不|非常 好 $ > 1 3 2 得 4 5
笑|玩 很|非常 高兴|开心 $ > 1 得 2 3
学习|学|说 language 更 好 $ > 把 2 1 得 3 4
闻|听|摸 很|非常 quality $ > 1 起来 2 3

# Ce verbe a déjà un objet : sa première syllabe seule prend 得 ou 了. | This verb holds its object already: only its first syllable takes 得 or 了.
下雨|下雪 了 lasting $ > 1a 2 3 1b
split 得 很|太|非常|不|真|更|特别|好|早|晚|快|慢 > 1a 2 3
split 了|过 lasting|times > 1a 2 3 1b
骑|看|学|学习|说|听|打|踢|做|写|喝|吃|坐|等|弹|开 thing 了 lasting $ > 1 3 4 2
骑|看|学|学习|说|听|打|踢|做|写|弹|等|坐 了 object lasting $ > 1 2 4 3
没 睡觉 好 $ > 1 睡好

# Ces mots viennent après le sujet. | These words come after the subject.
才 who 能 > 2 1 3
^ 已经|常常|经常|总是|先 who deed|到|去 > 2 1 3
^ 都|也 who deed|不|没|很|会|想|要 verb? thing? > 2 1 3 4 5
^ who 但是|可是|所以 > 2 1
^ 可以|能|会 你|您|我|我们|你们 deed|去|来|借|帮 > 2 1 3
^ 如果|要是|只要 * ， 就 person > 1 2 3 5 4
^ 还 person 没|没有|会|想|要|有 > 2 1 3
认识|喜欢 从小 $ > 2 1
^ 快要 person > 2 1
^ who 要|想|会 还 工作|学习|等|住|去|吃|看 > 1 3 2 4
喜欢 act 只 $ > 只 1 2

# 也 et 都 ont besoin d’un verbe ou d’un adjectif. | 也 and 都 need a verb or an adjective.
很|非常|太 easy 了? ， who 也 $ > 1 2 3 4 5 也很 2

# « Tous », « chaque », « même » et « rien » vont avec 都. | “All”, “every”, “even” and “nothing” go with 都.
连 act 没有|没|不 > 1 2 都 3
每 个 人 也 > 1 2 3 都
除了 who ， 他们|我们|大家|别人 !都|也|还 verb|去|来 > 1 2 3 4 都 5
每 个 人|学生|孩子|同学|朋友|同事 喜欢|知道|认识|会|想|很|去|来 > 1 2 3 都 4
每 次 * ， 我|他|她|我们|他们 吃|喝|买|去|看|给|带 > 1 2 3 4 5 都 6
连 who|thing 会|能|不|没|没有|知道 > 1 2 都 3
每 个|件|条|本|次 object|food 很|不 quality > 1 2 3 都 4 5
^ 我|他|她 都 喜欢 thing 和 thing $ > 4 5 6 1 2 3

# 只有 va avec 才, 一 avec 就, 先 avec 然后. | 只有 goes with 才, 一 with 就, 先 with 然后.
不但 * ， 但是 > 1 2 3 而且
^ 只有 deed * ， who? 就 > 1 2 3 4 5 才
一 回|到 家|place ， who !就|都 verb > 1 2 3 就 6
一边 act 和 act $ > 1 2 一边 4
先 * ， 才 去|看|吃|做|写|睡觉|买|回家 place|thing? $ > 1 2 3 再 5 6
^ 只要 * ， who? 才能 > 1 2 3 4 就能
^ 如果|要是 * ， who? 才 不 去|来 act? $ > 1 2 3 4 就 6 7 8
越 easy ， who? 越来越 > 1 2 3 4 越
不管 who|thing|date easy ， > 1 2 3 不 3 4

# « Si » dans une question indirecte : 能不能. | “Whether” is said by 能不能.
不 知道|确定|清楚 如果 who? time? 能|会|想|要 > 1 2 4 5 6 不 6
问 who 如果 who? time? 能|会|想|要 > 1 2 5 6 不 6
知道|确定|清楚 如果 who? time? 有 空|时间|钱|课|人|thing $ > 1 3 4 有没有 6

# À qui l’on parle vient avant le verbe. | Whom one speaks to comes before the verb.
写|发|寄 了? number measure object 到|对 person $ > 给 7 1 2 3 4 5
写|买|做 了? thing 为|对 who $ > 给 5 1 2 3
act 一起 mine $ > 跟 3 2 1
解释|打电话|写信|写邮件|发邮件|发短信 who 吗? $ > 给 2 1 3
介绍 了? person number measure human|object > 给 3 1 2 4 5 6
还|送 person 给 which? object $ > 把 4 5 1 给 2
给 person 等 $ > 3 2
对 person 问 > 问 2
问 number measure 问题 person $ > 1 5 2 3 4

# Ce verbe ne prend pas cet objet. | This verb doesn’t take that object.
结婚 了 which? spot? human $ > 跟 3 4 5 1 2
把 who 告诉 了 > 3 2 4
见面 了? who !的 > 跟 3 1 2
聊天|玩|玩儿|吵架|离婚|分手 了? mine $ > 跟 3 1 2
帮忙 了? who > 帮 2 3
生气 who $ > 生 2 的气
它 下雨|下雪|刮风 > 2
花 了? lasting 为 deed > 1 2 3 5

# Il faut ici un autre verbe. | Another verb is needed here.
拿 公共汽车|公交车|地铁|火车|飞机|出租车 > 坐 2
吃 !酸奶|汤 drink $ > 喝 2
问 who 帮 who > 请 2 3 4
知道 who 很久|lasting 了 > 认识 2 3 4
看 音乐 > 听 2
玩|踢 篮球|网球|羽毛球|乒乓球|排球 > 打 2
玩|打 钢琴|吉他 > 弹 2
去 了? 医生 $ > 1 看 2 3
失去 了? 钥匙|手机|钱包|护照|手表|书包|包|票|伞|雨伞 > 丢 2 3
做|打|拿 了? which? 照片 $ > 拍 2 3 4
做|作 公共汽车|公交车|地铁|火车|飞机|出租车|汽车 !销售|公司 > 坐 2
穿 着? which? own? 眼镜|帽子|手表 > 戴 2 3 4 5
这里|这儿 会 抽烟|拍照|停车 > 1 能 3
不 能 language $ > 1 会 3
想|要 变|变成 医生|老师|演员|护士|律师|作家|工程师|歌手 $ > 1 当 3
很|非常 错过 who > 1 想 3
认识 who|place|thing 在 哪儿|哪里 > 知道 2 3 4
换 到|在 人民币|美元|欧元 > 1 成 3
觉得 喝|吃|去|买 number? measure? thing|place ， > 想 2 3 4 5 6
拿 person 的 孩子|儿子|女儿 $ > 接 2 3 4
听出来 很|非常 > 听起来 2
担心|讨论|喜欢 关于 > 1
^ who 想 number measure drink|food $ > 1 想要 3 4 5
^ who 工作 human $ > 1 是 3
^ who 觉得 去 睡觉|吃饭|休息|place $ > 1 想 3 4
拿 person 去|到 place > 带 2 3 4
丢 了 火车|飞机|公共汽车 !票 > 没赶上 3
别的一个 $ > 另一个
看见 number measure 电影 > 看了 2 3 4

# Le lieu se met au milieu : 回中国去. | The place goes in the middle: 回中国去.
去 家 吧? $ > 回 2 3
上去|下去 楼 > 1a 2 去
忘|忘记 了? which? own? object 在 家|公司|学校 $ > 把 3 4 5 忘在 7 了
!马 进去|出去|回去|上去|下去|进来|回来|上来 place 了? $ > 1a 2 1b 3
进去|出去|回去 了 place $ > 1a 了 3
在 place 去 $ > 3 2
^ 旁边|后面|前面|附近|对面 who? 家|学校|公司|商店|超市|银行|车站 有|是 > 2 3 1 4
去 回家 $ > 2
^ who? 在 去 place 了 > 1 3 4 5
坐|住|站 后面|旁边|前面|对面 who $ > 1 在 3 2
在 spot 法国|中国|英国|美国|比利时|瑞士|加拿大 $ > 1 3 2

# Quand vient avant le verbe. | When comes before the verb.
^ who 可以|能|想|要 来|去 person? place date 吗 $ > 1 6 2 3 4 5 7
^ who 给 who number measure object 昨天|前天 $ > 1 7 2 了 3 4 5 6

# Avec 比, l’adjectif vient à la fin, et la différence après lui. | With 比 the adjective comes last, and the difference after it.
没有 who|thing|place 一样 easy $ > 1 2 4
没有 time 很 easy $ > 1 2 4
没有 who|thing 更|很|非常 quality $ > 1 2 4
比 * 非常|真|太 easy $ > 1 2 4 多了
比 * 很 easy $ > 1 2 4
比 who|thing|time 不 easy $ > 没有 2 4

# « Aussi … que » se dit 跟…一样. | “As … as” is 跟…一样.
和|跟 who 一样 easy 的 $ > 1 2 3 4
比 * 一样 easy > 跟 2 3 4
^ who|thing 一样 who 的? $ > 1 跟 3 4 2

# Un seul adverbe de degré suffit. | One word for “very” is enough.
越来越|最|更|比较|特别|太|非常|真|很 很|非常|太 quality|喜欢|想 > 1 3
又 easy 又 很|非常 easy > 1 2 3 5
number measure 真 quality 的 > 1 2 很 4 5

# « Beaucoup » vient devant un tel verbe : 很想. | “A lot” comes before such a verb: 很想.
应该|要|决定|需要|得 喝|吃|运动|休息|睡觉|学习|练习|说|听|看|走路|锻炼 多 $ > 1 多 2
有 object|human 很多 $ > 1 3 2
有 多 !quality object|human $ > 1 很 2 3
^ who 想|喜欢|爱 who|thing 很多 $ > 1 很 2 3
谢谢 你|您|你们 很多|非常|很 $ > 非常 1 2
很多|非常|很 谢谢 $ > 非常感谢
把 thing|who 很 喜欢 $ > 3 4 2
很|非常 哭 $ > 2 了

# Un peu + adjectif se dit 有点儿 ; après un verbe, 一下 ou 一点儿. | “A bit” is 有点儿 before an adjective, 一下 or 一点儿 after a verb.
会 说|写 language|汉字 一点儿|一点 $ > 1 2 4 3
介绍|解释|试|用 thing 一下 $ > 1 3 2
说 更 慢|快 $ > 1 3 一点儿

# Après un nombre, il faut un spécificatif, mais pas devant 年 et 天. | A number needs a measure word, but not before 年 and 天.
number 个 language 书 > 1 本 3 4
number 个 半 年 > 1 年半
这个|那个 number measure human|object > 1a 2 3 4
现在 是 number 小时 十分 $ > 1 2 3 点 4
number 只|条|张|本|件 汽车|车|自行车|出租车 !票 > 1 辆 3
俩 个 > 1

# Les mots pour les dates : 明年, 去年, 明天. | The words for dates: 明年, 去年, 明天.
^ 在 星期 number|天 who|thing > 2 3 4
上 个 年 > 去年
number 点 number 分钟 > 1 2 3 分
星期 七 !天|个 > 星期天
点 半 点 > 1 2

# Ainsi se disent les nombres. | This is how numbers are said.
一百|二百|三百|四百|五百 和 number > 1 3
十千 > 一万
二十千 > 两万
两十 > 二十
!第|星期 二 个|只|本|张|杯|件|块|次|天|斤|瓶|口|条|辆|位|年|点 !number > 两 2

# Seules les personnes prennent 们. | Only people take 们.
number measure human 们 > 1 2 3
很多|一些|不少 的? human 们 > 1 3
human 们 number 个 > 3 4 1
很多? furniture|food|vehicle|drink|书|衣服|电影|窗户 们 > 1 2

# Entre le spécificatif et le nom, pas de 的 ; après 很 + adjectif, il en faut un. | There’s no 的 between a measure word and its noun, but one after 很 + adjective.
^ this|这|那 是 谁 object|human $ > 1 2 3 的 4
number 本 书|词典|小说|杂志 language $ > 1 2 4 3
person 的 human 法国|英国|美国|中国|德国|日本|加拿大|意大利|西班牙 $ > 1 2 4 3
^ who 很 喜欢 的 place|who $ > 1 2 3 5
看|吃|喝|买|听|有 object easy|有意思 的 $ > 1 3 4 2
有|买|买了|穿 which? object colour $ > 1 2 4 的 3
的 的 > 1
!钱|超过 number 本|杯|只|条|张|件|碗|瓶|斤|双 的 !钱 object > 1 2 4
是|有 which? 很|非常 quality object|human $ > 1 2 3 4 的 5
verb|给|送 who? which object easy $ > 1 2 3 5 的 4
最好 朋友|老师|同学|同事 > 1 的 2

# Une couleur seule se dit avec 色的. | A colour by itself takes 色的.
是 红|白|黑|蓝|绿|黄|紫 $ > 1 2 色的
要|需要|买|想要|有 number 个|件|条|双|本|辆 新|旧|大|小|便宜 $ > 1 2 3 4 的
object 是 新|旧 $ > 1 2 3 的
^ 这个|那个 杯子|手机|书包|包|房间|电脑|座位|本子|自行车 是 我|你|他|她|我们 $ > 1 2 3 4 的

# Pour la distance, on dit 离. | For distances one says 离.
从 place|who 很|不|太 远|近 > 离 2 3 4
从 who? 家|place 离 > 2 3 4

# On nie 是, 喜欢 et 知道 par 不, 有 et le passé par 没. | 是, 喜欢 and 知道 are negated with 不, 有 and the past with 没.
^ who|thing|place 没|没有 大|小|贵|远|难|漂亮|好吃 $ > 1 不 3
^ 你|您|请? 不 忘|忘记|忘了 > 1 别 3
请 不 说|来|去|吃|喝|看|走 > 1 不要 3
没|没有 听|看 得 懂|见|到 $ > 1 2 4
昨天|前天 who? 上午|下午|晚上|早上? 不 去|来|吃|喝|买|看 !了 > 1 2 3 没 5
没|没有 会|喜欢|知道|认识 verb|thing|who > 不 2 3
不 去|来|吃|看|听|学|喝|做 过 > 没 2 3
昨天|前天 上午|下午|晚上|早上 who? 不 吃饭|睡觉|吃|喝|去|来|上班|上课|工作 !了 > 1 2 3 没 5
昨天|前天 * ， 但是|可是|所以|因为 ，? who? 不 去|来|上班|上课 !了 > 1 2 3 4 5 6 没 8
^ 明天|后天 who? 没|没有 去|来|上班|上课 > 1 2 不 4
^ who 明天|后天 没|没有 去|来|上班|上课 > 1 2 不 4
不 吃|喝|去|看|买|做|写 了 thing|place $ > 没 2 4
一点儿|一点 都|也 easy $ > 1 2 不 3
^ who 从来 吃|喝|看|去|抽烟|迟到|喜欢 > 1 2 不 3
不 比 who 那么|这么 easy > 没有 3 4 5

# « Pas … » a besoin de son verbe. | “Not …” needs its verb.
喝|吃|喜欢 thing 不 object $ > 1 2 ，不 1 4
要|喝|喜欢 thing ， 不 drink|food $ > 1 2 3 不 1 5

# Ce que l’on ne peut pas : 听不懂, 吃不完. | What one can’t do: 听不懂, 吃不完.
不能 吃|做|喝|看|走 得了 $ > 2 不了
^ who 不能|不可以 找到|听见|看见|听到|看到|听懂|看懂 > 1 3a 不 3b
看见|听见 不 thing > 1a 2 1b 3
买|找 不 到 了 thing > 没 1 3 5
听 who 不 懂 > 1 3 4
吃|喝|做|看|写|用 完 不 了 $ > 1 3 2
走|跑 不 能 了? $ > 1 2 动 4
喝酒 了 ， 不 会 开车|骑车 > 1 2 3 4 能 6
疼 ， 不 会 > 1 2 3 能

# Ce qui va se répéter prend 再, ce qui s’est répété 又. | What will happen again takes 再, what has happened again 又.
昨天|前天 who? 再 verb 了 > 1 2 又 4 5
能|可以|请 又 说|写|读|来 > 1 再 3
明天|后天|下次 who? 又 去|来|看|说|吃 > 1 2 再 4
不 喜欢|会|吃|喝|想 thing|verb ， 我 又 不 喜欢|会|吃|喝|想 > 1 2 3 4 5 也 7 8

# Être malade se dit sans 是. | Being ill takes no 是.
有 头疼|肚子疼|牙疼 > 2
who 是 病|生病 $ > 1 3 了

# Ce qui est déjà fait prend 了. | What is done already takes 了.
^ who 迷路|迟到|生病 $ > 1 2 了
!会|可能|要|没|没有|不|别|怕|能|常常|经常|总是 被 who? 偷|拿|吃|喝|打|骂|开|骑|借 $ > 1 2 3 了
昨天|前天 who? 买|看|吃|喝|写|做 number measure object $ > 1 2 3 了 4 5 6
上 个 星期|周末|月 who? 买|看|吃|喝|写|做 number measure object $ > 1 2 3 4 5 了 6 7 8
^ who 已经 吃饭|起床|睡觉|下班|下课|毕业|结婚 $ > 1 2 3 了
^ 昨天|前天 who 去|来|看|吃|买 place|thing 吗 $ > 1 2 3 4 了 5
手机|电脑|电话|车|自行车|电视 坏 $ > 1 2 了

# Après 把, le verbe a besoin d’un résultat. | After 把 the verb needs a result.
把 门|窗户|灯 开 $ > 1 2 打开
把 thing 放 furniture $ > 1 2 3 在 4 上
把 thing 做|吃|喝|写|看 $ > 1 2 3 完了
把 thing 丢|忘|卖|洗|打扫 $ > 1 2 3 了
!这|那|哪|几|number 把 thing 没|没有|不 > 3 1 2
洗|打扫|收拾|擦 了 thing|place 干净 了? $ > 把 3 1 4 了
把 杯子|碗|盘子 打 $ > 1 2 3 碎了
把 thing 翻译 language > 1 2 3 成 4
不小心 把 thing 打破|弄坏|弄丢|打碎 $ > 1 2 3 4 了

# Devant un adjectif, on dit 很, pas 是. | Before an adjective you say 很, not 是.
who 工作 是 human > 1 的 2 3 4
^ 在? 桌子|椅子|床|书包 上|里|下面 是 number measure object $ > 2 3 有 5 6 7
!的 who|time|this 是 很|非常? easy $ > 1 很 4
!不 是 太|很 quality verb? $ > 2 3 4
who|thing 不 是 easy $ > 1 2 4
今天|昨天|现在|天气|因为|外面 是 下雨|下雪 > 1 3
^ 你|您|你们 是 好|怎么样 吗? $ > 1 3 4
看起来|听起来 像 很|非常|有点儿 easy > 1 3 4

# « Pour nous » se dit 对我们来说, avant l’adjectif. | “For us” is 对我们来说, before the adjective.
是? 太 quality 为|对 who $ > 对 5 来说太 3 了

# S’intéresser à se dit 对…感兴趣. | To be interested in is 对…感兴趣.
对 thing|place 很 有意思 $ > 1 2 3 感兴趣
对 thing|who 很|非常|真? 兴趣 $ > 1 2 3 感 4
很? 感兴趣 thing|place $ > 对 3 1 2
感兴趣 很 大 $ > 很 1

# Ainsi se pose cette question. | This is how one asks.
^ 哪里|哪儿 person 住 $ > 2 3 在 1
谁 的 是 this $ > 4 3 1 2
哪 水果|菜|颜色|电影 > 什么 2
多久 时间 > 多长时间
^ 谁 是 他|她 $ > 3 2 1
怎么 说|写|读|念 它 $ > 1 2
^ who 是 什么 名字 > 1 叫 3 4
^ 什么 是 你 的 名字 > 你叫什么名字
^ 在 哪儿|哪里 是 thing|place|who $ > 4 1 2
^ who 是 从 哪儿|哪里 $ > 1 2 3 4 来的
几 大|高|长|重 > 多 2
^ 你|您|你们 想|要|喜欢|是|喝|吃|去 * 或者 act|thing ？ > 1 2 3 还是 5 6
^ 你|您|你们 吗 $ > 1 呢
哪国家人 > 哪国人

# Devant un nom, on dit 是, pas 很. | Before a noun you say 是, not 很.
^ who 很 human $ > 1 是 3

# Une fois suffit. | Once is enough.
也 也 > 1
很 很 > 1
都 都 > 1

# 想 demande un verbe : 想喝茶. | 想 needs a verb: 想喝茶.
^ who 想 drink $ > 1 2 喝 3
^ who 想 food $ > 1 2 吃 3

# On dit 没有, jamais 不有. | One says 没有, never 不有.
^ 不 有 $ > 没有

# 吗 se met tout à la fin. | 吗 goes at the very end.
^ who 喜欢|爱|有|是|在|去|想|要|会|吃|喝|学|看|住 吗 thing|place|language|verb $ > 1 2 4 3
^ who 喜欢|爱|想|要|会 吗 verb thing|place|object $ > 1 2 4 5 3

# Avec un mot interrogatif, la question n’a pas besoin de 吗. | With a question word, a question needs no 吗.
^ time who choice * 吗 $ > 1 2 3 4
^ who 住 在 哪儿|哪里 吗 $ > 1 2 3 4
了 没有 吗 > 1 2
^ who|this time? 叫|是|做|在|去|来|住|学|喜欢 什么|谁|哪儿|哪里|哪|几|多少 * 吗 $ > 1 2 3 4 5
^ who time? 什么时候|怎么|几点 * 吗 $ > 1 2 3 4
^ who choice * 吗 $ > 1 2 3
^ who? 为什么 * 吗 $ > 1 2 3
^ who|thing|这个|现在|今天? 多少|几|怎么样 钱|点|岁? 吗 $ > 1 2 3
^ who time choice act 吗 $ > 1 2 3 4
^ 我 不 知道 who * 吗 $ > 1 2 3 4 5

# L’âge se dit sans verbe : 我二十岁. | Age needs no verb: 我二十岁.
^ 我|他|她 number 年 $ > 1 2 岁
是? number 岁 老 $ > 2 3
^ who 是|有 number 年 $ > 1 3 岁
who time? 会? 有|是 number 岁 $ > 1 2 5 6

# On est 法国人 et l’on parle 法语. | One is 法国人 and speaks 法语.
^ who 都|也? 是 法国|英国|美国|中国|德国|加拿大|日本|意大利|西班牙|比利时|瑞士 $ > 1 2 3 4 人
^ who 是 从 法国人|中国人|英国人|美国人 $ > 1 2 4

# D’où et de quand l’on est se dit avec 是…的. | Where and when something was done takes 是…的.
出生 了 number 年 在 place $ > 3 4 5 6 1
是 跟 who 来 $ > 1 2 3 4 的
^ who 是 怎么 来|去|学|做 $ > 1 2 3 4 的
^ who time? 是 坐 vehicle 来|去 了? $ > 1 2 3 4 5 6 的
^ who 是 time 来|去|到 place? $ > 1 2 3 4 5 的
从来 place $ > 从 2 来
^ who 是? 从 place $ > 1 是 3 4 来的
^ this|thing 是 who 在 place 买|做|写|画|拍 $ > 1 2 3 4 5 6 的
^ who 是 time 来|去|到 place? 了 $ > 1 2 3 4 5 的

# 和 relie des noms, pas des verbes ni des phrases. | 和 joins nouns, neither verbs nor sentences.
有 number measure human 和 他|她 是|有|在|很|喜欢|叫|住 > 1 2 3 4 ， 6 7
^ who 除了 language|thing 会|喜欢 > 2 3 ， 1 还 4
了 thing 和 deed 了 > 1 2 ，还 4 5

# Ce qui va arriver prend 了 à la fin, ce qui est en train de se faire n’en prend pas. | What is about to happen takes 了 at the end, what is going on doesn’t.
火车|飞机|电影 要 来|开|开始 $ > 1 2 3 了
正在 place? verb thing? 了 $ > 1 2 3 4 呢
明天 会 deed 了 > 1 2 3
^ 快|快要|就要 下雨|下雪|到|放假|考试|开始|毕业|结束|上课|下课 $ > 1 2 了

# Entre deux noms, il faut 是. | Between two nouns stands 是.
喜欢 的 运动|颜色|菜 !很|很多 verb|colour|object $ > 1 2 3 是 4

# « Quand … » se dit …的时候, avant le reste. | “When …” is …的时候, before the rest.
^ who act 当 who act $ > 4 5 的时候， 1 2
^ 当 who 是? 小 ， > 2 小时候，

# 叫 est déjà le verbe. | 叫 is the verb already.
我 叫 是 > 1 2
是 叫 > 2

# Cela s’écrit autrement. | This is written otherwise.
已 为 > 以为
觉 的 > 觉得
因 该 > 应该
名子 > 名字

# « À demain » se dit 明天见. | “See you tomorrow” is 明天见.
希望|祝 你|您 开心|快乐 的 生日 $ > 祝 2 生日快乐

# Avec 被, celui qui agit vient avant le verbe. | With 被, whoever does it comes before the verb.
被 吃|喝|偷|拿|打|借 了 who $ > 1 4 2 3
^ person 的 手机|钱包|自行车|包|护照 time? 偷 了 $ > 1 2 3 4 被 5 6
被 坏 了 > 2 3

# Ce que l’on préfère : 跟秋天比，我更喜欢春天. | What one prefers: 跟秋天比，我更喜欢春天.
^ who 很? 喜欢 thing|date 比 thing|date $ > 跟 6 比， 1 更 3 4

# Comment l’on y va vient avant 去. | How one goes there comes before 去.
去 !机场|火车站|车站|地铁站 place|工作|上班|上学|上课|学习 坐|在|用 在? vehicle $ > 坐 5 1 2
`;
