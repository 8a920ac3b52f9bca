/*
 * Turns blocks of plain text, one for each level, into the grammar points that the catalogue's
 * types describe. The text stays in `levels` as template strings, and nothing is parsed until
 * grammarPoints is called, which hands each block to `read`. `read` cuts a block into lines and a
 * line into its three columns. Nothing checks the text on the way, so the form of the lines is the
 * whole contract: a name, a sentence and its pinyin, in this order, with a bar between them that
 * has a space on either side.
 */
import type { GrammarPoint } from './catalogue';

/** A point of grammar, a sentence with it, and how the sentence is read. One point a line. */
const levels = {
  hsk1: `
吗 | 你是中国人吗？ | Nǐ shì Zhōngguó rén ma?
呢 | 我很好，你呢？ | Wǒ hěn hǎo, nǐ ne?
的 | 这是我的书。 | Zhè shì wǒ de shū.
了 | 他去学校了。 | Tā qù xuéxiào le.
在 | 妈妈在家做饭。 | Māma zài jiā zuòfàn.
想 | 我想喝茶。 | Wǒ xiǎng hē chá.
会 | 她会说汉语。 | Tā huì shuō Hànyǔ.
几 | 你家有几口人？ | Nǐ jiā yǒu jǐ kǒu rén?
也 | 我也喜欢看书。 | Wǒ yě xǐhuan kànshū.
都 | 我们都是学生。 | Wǒmen dōu shì xuéshēng.
`,
  hsk2: `
过 | 我去过北京。 | Wǒ qù guò Běijīng.
着 | 门开着，请进。 | Mén kāizhe, qǐng jìn.
比 | 今天比昨天冷。 | Jīntiān bǐ zuótiān lěng.
得 | 他汉字写得很好。 | Tā Hànzì xiě de hěn hǎo.
别 | 别说话，老师来了。 | Bié shuōhuà, lǎoshī lái le.
要……了 | 火车要开了。 | Huǒchē yào kāi le.
一……就…… | 我一到家就睡觉。 | Wǒ yí dào jiā jiù shuìjiào.
因为……所以…… | 因为下雨，所以我没去。 | Yīnwèi xiàyǔ, suǒyǐ wǒ méi qù.
虽然……但是…… | 虽然很累，但是我很高兴。 | Suīrán hěn lèi, dànshì wǒ hěn gāoxìng.
从……到…… | 从我家到学校要十分钟。 | Cóng wǒ jiā dào xuéxiào yào shí fēnzhōng.
`,
  hsk3: `
把 | 请把门关上。 | Qǐng bǎ mén guānshàng.
被 | 我的自行车被弟弟骑走了。 | Wǒ de zìxíngchē bèi dìdi qí zǒu le.
越来越 | 天气越来越热了。 | Tiānqì yuèláiyuè rè le.
除了……还…… | 除了英语，她还会说法语。 | Chúle Yīngyǔ, tā hái huì shuō Fǎyǔ.
只要……就…… | 只要努力，就能学好。 | Zhǐyào nǔlì, jiù néng xuéhǎo.
一边……一边…… | 他一边走路，一边听音乐。 | Tā yìbiān zǒulù, yìbiān tīng yínyuè.
先……然后…… | 我们先吃饭，然后去看电影。 | Wǒmen xiān chīfàn, ránhòu qù kàn diànyǐng.
如果……就…… | 如果你有时间，就来我家玩儿吧。 | Rúguǒ nǐ yǒu shíjiān, jiù lái wǒ jiā wánr ba.
为了 | 为了身体健康，他每天跑步。 | Wèile shēntǐ jiànkāng, tā měitiān pǎobù.
跟……一样 | 这件衣服跟那件一样贵。 | Zhè jiàn yīfu gēn nà jiàn yíyàng guì.
`,
  hsk4: `
即使……也…… | 即使下雪，他也去上班。 | Jíshǐ xiàxuě, tā yě qù shàngbān.
不管……都…… | 不管多忙，她都给妈妈打电话。 | Bùguǎn duō máng, tā dōu gěi māma dǎ diànhuà.
既……又…… | 这家饭馆既便宜又好吃。 | Zhè jiā fànguǎn jì piányi yòu hǎochī.
不是……而是…… | 我不是不想去，而是没有时间。 | Wǒ bú shì bù xiǎng qù, érshì méiyǒu shíjiān.
尽管……但是…… | 尽管很难，但是他没有放弃。 | Jǐnguǎn hěn nán, dànshì tā méiyǒu fàngqì.
难道 | 难道你忘了今天是什么日子吗？ | Nándào nǐ wàng le jīntiān shì shénme rìzi ma?
竟然 | 他竟然一个人走完了全程。 | Tā jìngrán yí ge rén zǒuwán le quánchéng.
甚至 | 他忙得甚至没有时间吃饭。 | Tā máng de shènzhì méiyǒu shíjiān chīfàn.
随着 | 随着年龄的增长，他越来越有耐心。 | Suízhe niánlíng de zēngzhǎng, tā yuèláiyuè yǒu nàixīn.
既然……就…… | 既然来了，就多住几天吧。 | Jìrán lái le, jiù duō zhù jǐ tiān ba.
`,
  hsk5: `
哪怕……也…… | 哪怕只有一点儿希望，我也要试试。 | Nǎpà zhǐyǒu yìdiǎnr xīwàng, wǒ yě yào shìshi.
一旦 | 一旦决定了，就不要后悔。 | Yídàn juédìng le, jiù búyào hòuhuǐ.
简直 | 这里的风景简直像一幅画。 | Zhèlǐ de fēngjǐng jiǎnzhí xiàng yì fú huà.
毕竟 | 他毕竟还是个孩子。 | Tā bìjìng háishi ge háizi.
万一 | 万一迷路了，就给我打电话。 | Wànyī mílù le, jiù gěi wǒ dǎ diànhuà.
与其……不如…… | 与其在家等，不如出去找他。 | Yǔqí zài jiā děng, bùrú chūqù zhǎo tā.
从而 | 他们改变了方法，从而提高了效率。 | Tāmen gǎibiàn le fāngfǎ, cóng’ér tígāo le xiàolǜ.
凭 | 请凭票入场。 | Qǐng píng piào rùchǎng.
自从 | 自从搬家以后，我们很少见面。 | Zìcóng bānjiā yǐhòu, wǒmen hěn shǎo jiànmiàn.
反而 | 他不但没生气，反而笑了。 | Tā búdàn méi shēngqì, fǎn’ér xiào le.
`,
  hsk6: `
除非……才…… | 除非你亲自去请，他才会来。 | Chúfēi nǐ qīnzì qù qǐng, tā cái huì lái.
就算……也…… | 就算失败了，也没有关系。 | Jiùsuàn shībài le, yě méiyǒu guānxi.
凡是 | 凡是认识她的人，都很喜欢她。 | Fánshì rènshi tā de rén, dōu hěn xǐhuan tā.
要么……要么…… | 要么今天去，要么明天去。 | Yàome jīntiān qù, yàome míngtiān qù.
不料 | 我正要出门，不料下起了大雨。 | Wǒ zhèngyào chūmén, búliào xià qǐ le dàyǔ.
未必 | 有钱的人未必幸福。 | Yǒuqián de rén wèibì xìngfú.
总算 | 考试总算结束了。 | Kǎoshì zǒngsuàn jiéshù le.
明明 | 我明明把钥匙放在桌子上了。 | Wǒ míngmíng bǎ yàoshi fàng zài zhuōzi shang le.
以便 | 请留下电话，以便我们跟您联系。 | Qǐng liúxià diànhuà, yǐbiàn wǒmen gēn nín liánxì.
一再 | 医生一再提醒他按时吃药。 | Yīshēng yízài tíxǐng tā ànshí chīyào.
`,
  hsk79: `
巴不得 | 他巴不得明天就放假。 | Tā bābudé míngtiān jiù fàngjià.
并非 | 成功并非一天就能得到的。 | Chénggōng bìngfēi yì tiān jiù néng dédào de.
除外 | 周一除外，博物馆每天都开门。 | Zhōuyī chúwài, bówùguǎn měitiān dōu kāimén.
犯不着 | 为这点儿小事，犯不着生气。 | Wèi zhè diǎnr xiǎoshì, fànbuzháo shēngqì.
犯得着 | 几块钱的事，犯得着跟他吵吗？ | Jǐ kuài qián de shì, fàndezháo gēn tā chǎo ma?
恨不得 | 我恨不得马上飞回家。 | Wǒ hènbude mǎshàng fēi huíjiā.
可否 | 可否请您再说明一下？ | Kěfǒu qǐng nín zài shuōmíng yíxià?
可谓 | 这场比赛可谓十分精彩。 | Zhè chǎng bǐsài kěwèi shífēn jīngcǎi.
免不了 | 刚开始学，免不了会出错。 | Gāng kāishǐ xué, miǎnbuliǎo huì chūcuò.
所谓 | 所谓朋友，就是愿意听你说话的人。 | Suǒwèi péngyou, jiùshì yuànyì tīng nǐ shuōhuà de rén.
有所 | 他的汉语水平有所提高。 | Tā de Hànyǔ shuǐpíng yǒusuǒ tígāo.
予以 | 对有困难的学生，学校将予以帮助。 | Duì yǒu kùnnan de xuéshēng, xuéxiào jiāng yǔyǐ bāngzhù.
这么着 | 这么着吧，你先去，我随后就到。 | Zhèmezhe ba, nǐ xiān qù, wǒ suíhòu jiù dào.
何 | 你有何打算？ | Nǐ yǒu hé dǎsuàn?
截 | 这截绳子太短，不够用。 | Zhè jié shéngzi tài duǎn, búgòu yòng.
缕 | 一缕阳光照进了屋里。 | Yì lǚ yángguāng zhàojìn le wū li.
则 | 我在报上看到一则有趣的消息。 | Wǒ zài bào shang kàndào yì zé yǒuqù de xiāoxi.
幢 | 河边新盖了一幢楼。 | Hébiān xīn gài le yí zhuàng lóu.
大为 | 听了这个消息，大家大为吃惊。 | Tīng le zhège xiāoxi, dàjiā dàwéi chījīng.
分外 | 雨后的天空分外蓝。 | Yǔ hòu de tiānkōng fènwài lán.
何等 | 这是何等重要的决定！ | Zhè shì héděng zhòngyào de juédìng!
极度 | 长时间工作使他极度疲劳。 | Cháng shíjiān gōngzuò shǐ tā jídù píláo.
极力 | 父母极力反对他辞职。 | Fùmǔ jílì fǎnduì tā cízhí.
略微 | 今天比昨天略微凉快一点儿。 | Jīntiān bǐ zuótiān lüèwēi liángkuai yìdiǎnr.
颇 | 他对中国历史颇有研究。 | Tā duì Zhōngguó lìshǐ pō yǒu yánjiū.
稍稍 | 请稍稍往后站一点儿。 | Qǐng shāoshāo wǎng hòu zhàn yìdiǎnr.
万分 | 收到您的来信，我万分高兴。 | Shōudào nín de láixìn, wǒ wànfēn gāoxìng.
尤为 | 在这里，安全尤为重要。 | Zài zhèlǐ, ānquán yóuwéi zhòngyào.
愈加 | 离考试越近，他愈加紧张。 | Lí kǎoshì yuè jìn, tā yùjiā jǐnzhāng.
越发 | 搬到海边以后，她越发喜欢散步了。 | Bān dào hǎibiān yǐhòu, tā yuèfā xǐhuan sànbù le.
大体 | 两个人的看法大体相同。 | Liǎng ge rén de kànfǎ dàtǐ xiāngtóng.
均 | 所有商品均可退换。 | Suǒyǒu shāngpǐn jūn kě tuìhuàn.
通通 | 旧衣服我通通送人了。 | Jiù yīfu wǒ tōngtōng sòng rén le.
统统 | 他把秘密统统说了出来。 | Tā bǎ mìmì tǒngtǒng shuō le chūlai.
唯独 | 大家都到了，唯独小王没来。 | Dàjiā dōu dào le, wéidú Xiǎo Wáng méi lái.
唯有 | 唯有坚持，才能学好一门语言。 | Wéiyǒu jiānchí, cáinéng xuéhǎo yì mén yǔyán.
无非 | 他来找你，无非是想借钱。 | Tā lái zhǎo nǐ, wúfēi shì xiǎng jièqián.
一概 | 过去的事，他一概不记得了。 | Guòqù de shì, tā yígài bú jìde le.
姑且 | 我们姑且相信他一次。 | Wǒmen gūqiě xiāngxìn tā yí cì.
即时 | 消息会即时发到你的手机上。 | Xiāoxi huì jíshí fā dào nǐ de shǒujī shang.
届时 | 晚会七点开始，届时请准时参加。 | Wǎnhuì qī diǎn kāishǐ, jièshí qǐng zhǔnshí cānjiā.
尽早 | 身体不舒服，应该尽早去医院。 | Shēntǐ bù shūfu, yīnggāi jǐnzǎo qù yīyuàn.
就此 | 两个人的合作就此结束。 | Liǎng ge rén de hézuò jiùcǐ jiéshù.
历来 | 这座城市历来重视教育。 | Zhè zuò chéngshì lìlái zhòngshì jiàoyù.
尚 | 具体时间尚未确定。 | Jùtǐ shíjiān shàng wèi quèdìng.
随即 | 他看了一眼手机，随即离开了会场。 | Tā kàn le yì yǎn shǒujī, suíjí líkāi le huìchǎng.
向来 | 她向来不喝咖啡。 | Tā xiànglái bù hē kāfēi.
一经 | 一经发现问题，我们会马上解决。 | Yìjīng fāxiàn wèntí, wǒmen huì mǎshàng jiějué.
暂且 | 这个问题暂且放一放。 | Zhège wèntí zànqiě fàng yi fàng.
早日 | 祝您早日恢复健康！ | Zhù nín zǎorì huīfù jiànkāng!
连连 | 听了他的话，老师连连点头。 | Tīng le tā de huà, lǎoshī liánlián diǎntóu.
屡次 | 他屡次打破全国纪录。 | Tā lǚcì dǎpò quánguó jìlù.
屡屡 | 这个路口屡屡发生事故。 | Zhège lùkǒu lǚlǚ fāshēng shìgù.
时而 | 天气时而晴，时而阴。 | Tiānqì shí’ér qíng, shí’ér yīn.
时时 | 她时时想起小时候的事。 | Tā shíshí xiǎngqǐ xiǎoshíhou de shì.
相继 | 朋友们相继找到了工作。 | Péngyoumen xiāngjì zhǎodào le gōngzuò.
一个劲儿 | 孩子一个劲儿地哭，谁也劝不住。 | Háizi yí gejìnr de kū, shéi yě quàn bu zhù.
一连 | 一连下了三天雨。 | Yìlián xià le sān tiān yǔ.
再度 | 十年后，他们再度见面。 | Shí nián hòu, tāmen zàidù jiànmiàn.
按理 | 按理，他现在该到家了。 | Ànlǐ, tā xiànzài gāi dào jiā le.
按说 | 按说春天来了，怎么还这么冷？ | Ànshuō chūntiān lái le, zěnme hái zhème lěng?
百般 | 不管别人怎样百般劝说，他都不改变主意。 | Bùguǎn biérén zěnyàng bǎibān quànshuō, tā dōu bù gǎibiàn zhǔyi.
不由得 | 看到老照片，我不由得笑了。 | Kàndào lǎo zhàopiàn, wǒ bùyóude xiào le.
趁机 | 雨停了，我们趁机出去走了走。 | Yǔ tíng le, wǒmen chènjī chūqù zǒu le zǒu.
趁早 | 想买票就趁早，晚了就没有了。 | Xiǎng mǎi piào jiù chènzǎo, wǎn le jiù méiyǒu le.
大肆 | 这家公司大肆宣传自己的新产品。 | Zhè jiā gōngsī dàsì xuānchuán zìjǐ de xīn chǎnpǐn.
断然 | 她断然拒绝了对方的要求。 | Tā duànrán jùjué le duìfāng de yāoqiú.
公然 | 他公然违反规定，大家都很生气。 | Tā gōngrán wéifǎn guīdìng, dàjiā dōu hěn shēngqì.
火速 | 救护车火速赶到了现场。 | Jiùhùchē huǒsù gǎndào le xiànchǎng.
截然 | 姐妹俩的性格截然不同。 | Jiěmèi liǎ de xìnggé jiérán bùtóng.
竭力 | 医生竭力抢救受伤的人。 | Yīshēng jiélì qiǎngjiù shòushāng de rén.
尽情 | 假期里，孩子们可以尽情地玩儿。 | Jiàqī li, háizimen kěyǐ jìnqíng de wánr.
就近 | 中午我们就近找一家饭馆吧。 | Zhōngwǔ wǒmen jiùjìn zhǎo yì jiā fànguǎn ba.
刻意 | 他说话很自然，没有刻意表现自己。 | Tā shuōhuà hěn zìrán, méiyǒu kèyì biǎoxiàn zìjǐ.
拼命 | 为了赶上火车，他拼命地跑。 | Wèile gǎnshàng huǒchē, tā pīnmìng de pǎo.
强行 | 别人不愿意，就不要强行要求。 | Biérén bú yuànyì, jiù búyào qiángxíng yāoqiú.
任意 | 你可以从中任意选一个。 | Nǐ kěyǐ cóngzhōng rènyì xuǎn yí ge.
日趋 | 两国的关系日趋紧密。 | Liǎng guó de guānxì rìqū jǐnmì.
如期 | 运动会将如期举行。 | Yùndònghuì jiāng rúqī jǔxíng.
擅自 | 没有经过同意，不能擅自离开。 | Méiyǒu jīngguò tóngyì, bùnéng shànzì líkāi.
私自 | 他私自打开了别人的信。 | Tā sīzì dǎkāi le biérén de xìn.
特此 | 会议改到周五，特此通知。 | Huìyì gǎi dào Zhōuwǔ, tècǐ tōngzhī.
瞎 | 你别瞎猜，他不是那样的人。 | Nǐ bié xiā cāi, tā bú shì nàyàng de rén.
一并 | 请把护照和照片一并交给我。 | Qǐng bǎ hùzhào hé zhàopiàn yíbìng jiāogěi wǒ.
一举 | 她一举拿下了三块金牌。 | Tā yìjǔ náxià le sān kuài jīnpái.
一手 | 这个孩子是奶奶一手带大的。 | Zhège háizi shì nǎinai yìshǒu dàidà de.
毅然 | 毕业后，他毅然回到了家乡。 | Bìyè hòu, tā yìrán huídào le jiāxiāng.
有意 | 他有意把话题转开了。 | Tā yǒuyì bǎ huàtí zhuǎn kāi le.
照常 | 节日期间，商店照常营业。 | Jiérì qījiān, shāngdiàn zhàocháng yíngyè.
照例 | 吃完晚饭，爷爷照例去公园散步。 | Chīwán wǎnfàn, yéye zhàolì qù gōngyuán sànbù.
照样 | 没有你，我照样能做好。 | Méiyǒu nǐ, wǒ zhàoyàng néng zuòhǎo.
执意 | 我说不用送，他执意要送我到车站。 | Wǒ shuō búyòng sòng, tā zhíyì yào sòng wǒ dào chēzhàn.
骤然 | 夜里气温骤然下降。 | Yèli qìwēn zhòurán xiàjiàng.
逐一 | 老师逐一回答了学生的问题。 | Lǎoshī zhúyī huídá le xuéshēng de wèntí.
专程 | 她专程从上海赶来参加婚礼。 | Tā zhuānchéng cóng Shànghǎi gǎnlái cānjiā hūnlǐ.
不见得 | 贵的东西不见得就好。 | Guì de dōngxi bújiàndé jiù hǎo.
绝不 | 我答应你，绝不告诉别人。 | Wǒ dāying nǐ, juébù gàosu biérén.
无从 | 事情太复杂，让人无从说起。 | Shìqing tài fùzá, ràng rén wúcóng shuōqǐ.
无须 | 您无须担心，一切都准备好了。 | Nín wúxū dānxīn, yíqiè dōu zhǔnbèi hǎo le.
勿 | 公共场所，请勿吸烟。 | Gōnggòng chǎngsuǒ, qǐng wù xīyān.
必将 | 努力必将得到回报。 | Nǔlì bìjiāng dédào huíbào.
不妨 | 你不妨试试这个办法。 | Nǐ bùfáng shìshi zhège bànfǎ.
不免 | 第一次上台，不免有点儿紧张。 | Dì-yī cì shàngtái, bùmiǎn yǒudiǎnr jǐnzhāng.
反倒 | 吃了药，他反倒更不舒服了。 | Chī le yào, tā fǎndào gèng bù shūfu le.
分明 | 你分明知道，为什么不说？ | Nǐ fēnmíng zhīdào, wèishénme bù shuō?
怪不得 | 怪不得他汉语这么好，原来他在北京住过。 | Guàibude tā Hànyǔ zhème hǎo, yuánlái tā zài Běijīng zhùguo.
果真 | 天气预报说有雪，第二天果真下雪了。 | Tiānqì yùbào shuō yǒu xuě, dì’èrtiān guǒzhēn xiàxuě le.
好在 | 钱包丢了，好在里面没有多少钱。 | Qiánbāo diū le, hǎozài lǐmiàn méiyǒu duōshao qián.
何必 | 离得这么近，何必坐车呢？ | Lí de zhème jìn, hébì zuòchē ne?
莫非 | 他没接电话，莫非还在睡觉？ | Tā méi jiē diànhuà, mòfēi hái zài shuìjiào?
难怪 | 外面下雪了，难怪这么冷。 | Wàimiàn xiàxuě le, nánguài zhème lěng.
宁可 | 我宁可走路，也不想等车。 | Wǒ nìngkě zǒulù, yě bù xiǎng děng chē.
碰巧 | 我去找她，她碰巧不在家。 | Wǒ qù zhǎo tā, tā pèngqiǎo bú zài jiā.
偏偏 | 我没带伞，偏偏下起了雨。 | Wǒ méi dài sǎn, piānpiān xiàqǐ le yǔ.
恰巧 | 我们恰巧坐同一趟火车。 | Wǒmen qiàqiǎo zuò tóng yí tàng huǒchē.
势必 | 不休息，势必会影响健康。 | Bù xiūxi, shìbì huì yǐngxiǎng jiànkāng.
索性 | 太晚了，索性明天再走吧。 | Tài wǎn le, suǒxìng míngtiān zài zǒu ba.
万万 | 我万万没想到会在这里遇见你。 | Wǒ wànwàn méi xiǎngdào huì zài zhèlǐ yùjiàn nǐ.
未免 | 这件衣服未免太贵了。 | Zhè jiàn yīfu wèimiǎn tài guì le.
务必 | 明天的会很重要，请务必参加。 | Míngtiān de huì hěn zhòngyào, qǐng wùbì cānjiā.
幸好 | 幸好你提醒我，不然我就忘了。 | Xìnghǎo nǐ tíxǐng wǒ, bùrán wǒ jiù wàng le.
幸亏 | 幸亏走得早，我们才没迟到。 | Xìngkuī zǒu de zǎo, wǒmen cái méi chídào.
终究 | 孩子终究会长大。 | Háizi zhōngjiū huì zhǎngdà.
何不 | 既然喜欢，何不买下来？ | Jìrán xǐhuan, hébù mǎi xiàlai?
何尝 | 我何尝不想休息，可是工作太多了。 | Wǒ hécháng bù xiǎng xiūxi, kěshì gōngzuò tài duō le.
何苦 | 他不会听的，你何苦再说呢？ | Tā bú huì tīng de, nǐ hékǔ zài shuō ne?
本着 | 本着互相尊重的原则，双方开始了谈话。 | Běnzhe hùxiāng zūnzhòng de yuánzé, shuāngfāng kāishǐ le tánhuà.
基于 | 基于以上原因，我们决定推迟出发。 | Jīyú yǐshàng yuányīn, wǒmen juédìng tuīchí chūfā.
鉴于 | 鉴于天气不好，比赛改期举行。 | Jiànyú tiānqì bù hǎo, bǐsài gǎiqī jǔxíng.
依 | 依我看，这个计划可以接受。 | Yī wǒ kàn, zhège jìhuà kěyǐ jiēshòu.
况且 | 路太远，况且天也黑了，明天再去吧。 | Lù tài yuǎn, kuàngqiě tiān yě hēi le, míngtiān zài qù ba.
免得 | 多穿点儿衣服，免得感冒。 | Duō chuān diǎnr yīfu, miǎnde gǎnmào.
若 | 若有问题，请随时与我们联系。 | Ruò yǒu wèntí, qǐng suíshí yǔ wǒmen liánxì.
倘若 | 倘若明天下雨，我们就待在家里。 | Tǎngruò míngtiān xiàyǔ, wǒmen jiù dài zài jiā li.
以防 | 带上雨伞，以防下雨。 | Dàishàng yǔsǎn, yǐfáng xiàyǔ.
加之 | 他很聪明，加之非常努力，所以进步很快。 | Tā hěn cōngmíng, jiāzhī fēicháng nǔlì, suǒyǐ jìnbù hěn kuài.
乃至 | 这个消息影响了全国乃至全世界。 | Zhège xiāoxi yǐngxiǎng le quánguó nǎizhì quánshìjiè.
且 | 这家饭馆的菜便宜且好吃。 | Zhè jiā fànguǎn de cài piányi qiě hǎochī.
罢了 | 我只是开个玩笑罢了。 | Wǒ zhǐshì kāi ge wánxiào bàle.
也罢 | 也罢，这次就听你的。 | Yěbà, zhè cì jiù tīng nǐ de.
这般 | 我从没见过这般美丽的景色。 | Wǒ cóng méi jiànguo zhèbān měilì de jǐngsè.
一味 | 学习不能一味地背，还要多用。 | Xuéxí bùnéng yíwèi de bèi, hái yào duōyòng.
不无 | 他的担心不无道理。 | Tā de dānxīn bùwú dàolǐ.
不失为 | 坐地铁去不失为一个好办法。 | Zuò dìtiě qù bùshīwéi yí ge hǎo bànfǎ.
无异于 | 不复习就去考试，无异于浪费时间。 | Bú fùxí jiù qù kǎoshì, wúyìyú làngfèi shíjiān.
取决于 | 结果取决于我们的准备。 | Jiéguǒ qǔjuéyú wǒmen de zhǔnbèi.
有待 | 这个问题有待进一步研究。 | Zhège wèntí yǒudài jìnyíbù yánjiū.
不至于 | 这么简单的题，你不至于不会吧？ | Zhème jiǎndān de tí, nǐ búzhìyú bú huì ba?
`,
};

/**
 * Each block opens with a line break after the backtick and closes with one before it. `trim`
 * takes both away; without it, the split would give an empty first and last line, and each would
 * become a point with an empty name and no sentence. Only the ends of the block are trimmed, so an
 * empty line in the middle would still become such a point, and a space at the end of an inner
 * line would stay in its pinyin. The points keep the order of the lines, and a name that occurs
 * twice gives two points.
 */
const read = (lines: string): GrammarPoint[] =>
  lines
    .trim()
    .split('\n')
    .map((line) => {
      // The separator is the bar with its two spaces, so the parts come out without spaces around
      // them, and a bar without spaces does not split. The line for 吗 gives the name 吗, the
      // sentence 你是中国人吗？ and the pinyin Nǐ shì Zhōngguó rén ma? A name such as 因为……所以…… stays
      // whole, since its dots are ordinary characters here. A fourth column would be dropped
      // without a word, and with a column too few, `pinyin` would be undefined.
      const [name, sentence, pinyin] = line.split(' | ');
      // `exs` is a list of pairs, hence the double brackets: the outer one is the list, the inner
      // one the sentence with its pinyin. A line holds one sentence, so the list has one pair
      // here, while the type allows more. A second sentence for the same point would need another
      // form of line, or a step that joins points of the same name. The exclamation marks only
      // satisfy the compiler and check nothing at run time, so a line that is too short passes
      // here and shows up later, where the pair is read.
      return { name: name!, exs: [[sentence!, pinyin!]] };
    });

/**
 * Gives the points by level, under the same keys as the blocks. These have the form that keyOf in
 * the catalogue makes for HSK, from `hsk1` to `hsk79`, so a level's key also finds its grammar; a
 * renamed block would no longer be found by it. `hsk1`, for example, holds ten points, the first
 * of them 吗. The text is parsed again on every call and the result is new each time, so a caller
 * may change what it gets without touching that of another, and one that needs it often should
 * keep it.
 */
export const grammarPoints = (): Record<string, GrammarPoint[]> =>
  Object.fromEntries(Object.entries(levels).map(([level, lines]) => [level, read(lines)]));
