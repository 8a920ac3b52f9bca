/** How the characters, words and names sound that the lists leave out, or know only by a rare reading. */
const lines = `
埃āi 愛ài 氨ān 鹌ān 桉ān 鞍ān 澳ào 笆bā 粑bā 镑bàng 鲍bào 呗bei 甭béng 泵bèng 蝙biān 镖biāo 瘪biě 槟bīn 殡bìn 炳bǐng 菠bō 钵bō 蚕cán
噌cēng 婵chán 嫦cháng 陳chén 宸chén 雏chú 搐chù 搋chuāi 鹑chún 鹚cí 祠cí 茨cí 蹴cù 崔cuī 锉cuò 傣dǎi 黛dài 殆dài 铛dāng 狄dí 癫diān
滇diān 踮diǎn 碘diǎn 貂diāo 碉diāo 鸫dōng 侗dòng 蚪dǒu 痘dòu 嘟dū 犊dú 椴duàn 缎duàn 娥é 俄é 峨é 蛾é 腭è 洱ěr 筏fá 梵fàn 菲fēi 妃fēi
鲱fēi 狒fèi 酚fēn 枫fēng 麸fū 弗fú 蝠fú 芙fú 甫fǔ 阜fù 橄gǎn 擀gǎn 秆gǎn 冈gāng 羔gāo 咯gē 嗝gé 梗gěng 蚣gōng 篝gōu 枸gǒu 垢gòu 箍gū
钴gǔ 褂guà 鳏guān 莞guǎn 鹳guàn 胱guāng 晷guǐ 鳜guì 辊gǔn 蛤gé 嗨hāi 翰hàn 焊hàn 杭háng 蚝háo 嚎háo 褐hè 亨hēng 鸿hóng 侯hóu 篌hóu
葫hú 鹕hú 瑚hú 槲hú 浒hǔ 桦huà 踝huái 獾huān 嬛huán 浣huàn 黃huáng 簧huáng 茴huí 荟huì 烩huì 彗huì 馄hún 矶jī 姬jī 箕jī 叽jī 蓟jì 伽jiā
戛jiá 胛jiǎ 贾jiǎ 茧jiǎn 腱jiàn 毽jiàn 缰jiāng 鹪jiāo 秸jiē 睫jié 羯jié 芥jiè 堇jǐn 瑾jǐn 囧jiǒng 韭jiǔ 鹫jiù 厩jiù 焗jú 榉jǔ 锯jù
飓jù 鹃juān 爵jué 蕨jué 郡jùn 喀kā 炕kàng 铐kào 柯kē 蝌kē 瞌kē 铿kēng 箜kōng 骷kū 胯kuà 髋kuān 盔kuī 葵kuí 腊là 莱lái 癞lài 岚lán 阑lán
榄lǎn 螂láng 琅láng 痨láo 崂láo 咾lǎo 嫘léi 肋lèi 漓lí 喱lí 篱lí 蜊lí 藜lí 犁lí 锂lǐ 荔lì 栗lì 猁lì 蛎lì 镰lián 椋liáng 粱liáng 撩liāo
辽liáo 鹩liáo 鬣liè 琳lín 鳞lín 玲líng 〇líng 羚líng 棂líng 劉liú 榴liú 琉liú 龍lóng 喽lou 髅lóu 噜lū 卢lú 芦lú 鸬lú 鲈lú 鹭lù 漉lù
仑lún 骡luó 锣luó 洛luò 骆luò 驴lǘ 榈lǘ 蟆má 玛mǎ 犸mǎ 霾mái 鳗mán 螨mǎn 曼màn 蟒mǎng 牦máo 锚máo 茅máo 莓méi 焖mèn 檬méng 虻méng
孟mèng 咪mī 猕mí 糜mí 汨mì 娩miǎn 喵miāo 抿mǐn 闽mǐn 闵mǐn 冥míng 缪miù 摹mó 馍mó 穆mù 娜nà 囔nāng 妮nī 尼ní 碾niǎn 镊niè 柠níng 糯nuò
疟nüè 鸥ōu 藕ǒu 葩pā 琶pá 耙pá 杷pá 狍páo 呸pēi 鹏péng 坯pī 琵pí 蜱pí 枇pí 郫pí 瓢piáo 珀pò 蒲pú 仆pú 溥pǔ 浦pǔ 蹼pǔ 埔pǔ 淇qí 脐qí 鳍qí
杞qǐ 钳qián 锵qiāng 蔷qiáng 锹qiāo 橇qiāo 乔qiáo 荞qiáo 茄qié 秦qín 芹qín 蜻qīng 鲭qīng 琼qióng 蚯qiū 邱qiū 犰qiú 鹊què 纫rèn 蓉róng
蝾róng 茸róng 戎róng 儒rú 闰rùn 仨sā 萨sà 腮sāi 瑟sè 莎shā 砂shā 啥shá 珊shān 杉shān 栅zhà 陕shǎn 缮shàn 汕shàn 猞shē 昇shēng 笙shēng
虱shī 轼shì 狩shòu 蟀shuài 吮shǔn 朔shuò 斯sī 蛳sī 嵩sōng 凇sōng 悚sǒng 馊sōu 飕sōu 穗suì 笋sǔn 隼sǔn 唢suǒ 獭tǎ 挞tà 苔tái 跆tái
螳táng 溏táng 棠táng 缇tí 鹈tí 蹄tí 醍tí 汀tīng 蜓tíng 桐tóng 瞳tóng 骰tóu 褪tuì 饨tún 屯tún 驼tuó 陀tuó 鸵tuó 洼wā 崴wǎi 豌wān 薇wēi
韦wéi 桅wéi 潍wéi 涠wéi 苇wěi 猬wèi 蜗wō 挝wō 渥wò 巫wū 吾wú 蜈wú 梧wú 吳wú 鹉wǔ 婺wù 嘻xī 蜥xī 蟋xī 兮xī 囍xǐ 禧xǐ 酰xiān 暹xiān 痫xián
舷xián 藓xiǎn 腺xiàn 湘xiāng 哮xiào 蝎xiē 偕xié 擤xǐng 杏xìng 匈xiōng 嘘xū 鳕xuě 薰xūn 醺xūn 荨xún 蚜yá 琊yá 娅yà 腌yān 鼹yǎn 谚yàn
砚yàn 堰yàn 鸯yāng 楊yáng 幺yāo 尧yáo 鳐yáo 耶yē 噎yē 腋yè 葉yè 掖yè 伊yī 胰yí 颐yí 贻yí 彝yí 蜴yì 羿yì 龈yín 蚓yǐn 樱yīng 鹦yīng 莺yīng
萤yíng 哟yō 俑yǒng 咏yǒng 呦yōu 鱿yóu 柚yòu 鼬yòu 釉yòu 瘀yū 瑜yú 榆yú 虞yú 狳yú 芋yù 峪yù 聿yù 鸢yuān 鸳yuān 螈yuán 猿yuán 粤yuè 糌zān
奘zàng 蚤zǎo 吒zhā 楂zhā 乍zhà 蚱zhà 斋zhāi 詹zhān 栈zhàn 張zhāng 蟑zhāng 樟zhāng 蜇zhē 浙zhè 榛zhēn 砧zhēn 甄zhēn 疹zhěn 圳zhèn
鄭zhèng 蜘zhī 趾zhǐ 痣zhì 蛭zhì 肘zhǒu 咒zhòu 蛛zhū 竺zhú 锥zhuī 啄zhuó 镯zhuó 淄zī 孜zī 渍zì 鬃zōng 鳟zūn 佐zuǒ

瑜伽yújiā 蜘蛛zhīzhū 鹦鹉yīngwǔ 橄榄gǎnlǎn 柠檬níngméng 蝙蝠biānfú 枸杞gǒuqǐ 鸳鸯yuānyāng 蟑螂zhāngláng 蟋蟀xīshuài 珊瑚shānhú 芦荟lúhuì
蜥蜴xīyì 梧桐wútóng 蜻蜓qīngtíng 螳螂tángláng 蝌蚪kēdǒu 蚯蚓qiūyǐn 蔷薇qiángwēi 芦苇lúwěi 癫痫diānxián 蛤蜊gélí 蛤蟆háma 馄饨húntun
骆驼luòtuo 葫芦húlu 糖葫芦tánghúlu 西葫芦xīhúlu 篱笆líba 簸箕bòji 琵琶pípa 枇杷pípa 刺猬cìwei 跳蚤tiàozao 呼噜hūlu 荨麻qiánmá 荨麻疹xúnmázhěn
海蜇hǎizhé 蚂蚱màzha 膀胱pángguāng 高粱gāoliang 铃铛língdang 咖喱gālí 栅栏zhàlan 嘟囔dūnang 石榴shíliu 芋头yùtou 芥末jièmo 薄荷bòhe
人参rénshēn 海参hǎishēn 牛仔niúzǎi 模具mújù 鸡爪jīzhuǎ 凤爪fèngzhuǎ 旅舍lǚshè

丹麦Dānmài 挪威Nuówēi 瑞典Ruìdiǎn 芬兰Fēnlán 英格兰Yīnggélán 苏格兰Sūgélán 威尔士Wēi’ěrshì 奥地利Àodìlì 匈牙利Xiōngyálì 希腊Xīlà
梵蒂冈Fàndìgāng 罗马尼亚Luómǎníyà 乌克兰Wūkèlán 哈萨克斯坦Hāsàkèsītǎn 蒙古Měnggǔ 朝鲜Cháoxiǎn 老挝Lǎowō 柬埔寨Jiǎnpǔzhài 古巴Gǔbā 秘鲁Bìlǔ
智利Zhìlì 阿根廷Āgēntíng 留尼汪Liúníwāng 魁北克Kuíběikè 加州Jiāzhōu 加利福尼亚Jiālìfúníyà 得克萨斯Dékèsàsī 佛罗里达Fóluólǐdá 夏威夷Xiàwēiyí
布列塔尼Bùliètǎní 诺曼底Nuòmàndǐ 普罗旺斯Pǔluówàngsī 阿尔萨斯Ā’ěrsàsī 科西嘉Kēxījiā
地中海Dìzhōnghǎi 大西洋Dàxīyáng 太平洋Tàipíngyáng 印度洋Yìndùyáng 阿尔卑斯Ā’ěrbēisī 塞纳河Sàinà Hé 尼罗河Níluó Hé 埃菲尔Āifēi’ěr
迪士尼Díshìní
图卢兹Túlúzī 波尔多Bō’ěrduō 斯特拉斯堡Sītèlāsībǎo 里尔Lǐ’ěr 南特Nántè 南锡Nánxī 尼斯Nísī 雷恩Léi’ēn 戛纳Gānà 蒙彼利埃Méngbǐlì’āi 列日Lièrì
都柏林Dūbólín 爱丁堡Àidīngbǎo 格拉斯哥Gélāsīgē 利物浦Lìwùpǔ 曼彻斯特Mànchèsītè 利兹Lìzī 伯明翰Bómínghàn 诺丁汉Nuòdīnghàn 约克Yuēkè 巴斯Bāsī
波士顿Bōshìdùn 华盛顿Huáshèngdùn 旧金山Jiùjīnshān 洛杉矶Luòshānjī 芝加哥Zhījiāgē 西雅图Xīyǎtú 休斯敦Xiūsīdūn 多伦多Duōlúnduō 温哥华Wēngēhuá
蒙特利尔Méngtèlì’ěr 渥太华Wòtàihuá 悉尼Xīní 墨尔本Mò’ěrběn 堪培拉Kānpéilā 珀斯Pòsī 米兰Mǐlán 威尼斯Wēinísī 维也纳Wéiyěnà 慕尼黑Mùníhēi
苏黎世Sūlíshì 里斯本Lǐsīběn 巴塞罗那Bāsàiluónà 阿姆斯特丹Āmǔsītèdān 布拉格Bùlāgé 莫斯科Mòsīkē 伊斯坦布尔Yīsītǎnbù’ěr 迪拜Díbài 开罗Kāiluó
达喀尔Dákā’ěr 阿比让Ābǐràng 内罗毕Nèiluóbì 拉各斯Lāgèsī 京都Jīngdū
东莞Dōngguǎn 淄博Zībó 汕头Shàntóu 潍坊Wéifāng 张掖Zhāngyè 曲阜Qūfù 婺源Wùyuán 义乌Yìwū 景德镇Jǐngdézhèn 张家界Zhāngjiājiè
九寨沟Jiǔzhàigōu 都江堰Dūjiāngyàn 三里屯Sānlǐtún 云冈Yúngāng 大理Dàlǐ 三亚Sānyà 平遥Píngyáo 珠海Zhūhǎi 佛山Fóshān 无锡Wúxī 宁波Níngbō
温州Wēnzhōu 福州Fúzhōu 合肥Héféi 南昌Nánchāng 太原Tàiyuán 济南Jǐnán 长春Chángchūn 兰州Lánzhōu 银川Yínchuān 西宁Xīníng 南宁Nánníng
贵阳Guìyáng 海口Hǎikǒu 台北Táiběi 乌鲁木齐Wūlǔmùqí 喀什Kāshí 呼和浩特Hūhéhàotè 黄山Huáng Shān 华山Huà Shān 嵩山Sōng Shān 崂山Láo Shān
峨眉山Éméi Shān 普陀山Pǔtuó Shān 漓江Lí Jiāng
溥仪Pǔyí 慈禧Cíxǐ 嫦娥Cháng’é 后羿Hòu Yì 哪吒Nézhā 玄奘Xuánzàng 甄嬛Zhēn Huán 苏轼Sū Shì 鲁迅Lǔ Xùn 孟子Mèngzǐ 庄子Zhuāngzǐ 拿破仑Nápòlún
莎士比亚Shāshìbǐyà 穆斯林mùsīlín 伊斯兰Yīsīlán 茅台Máotái 普洱Pǔ’ěr 普洱茶pǔ’ěrchá 水浒传Shuǐhǔzhuàn
彝族Yízú 侗族Dòngzú 傣族Dǎizú 维吾尔族Wéiwú’ěrzú 维吾尔语Wéiwú’ěryǔ 藏语Zàngyǔ 闽南话Mǐnnánhuà 泰语Tàiyǔ 越南语Yuènányǔ 荷兰语Hélányǔ
希腊语Xīlàyǔ 土耳其语Tǔ’ěrqíyǔ 匈牙利语Xiōngyálìyǔ 波兰语Bōlányǔ 沃洛夫语Wòluòfūyǔ 斯瓦希里语Sīwǎxīlǐyǔ
`;

/**
 * Each entry is a run of Han signs and the run of other signs after it, so no separator is needed:
 * a sound ends where the next Han sign begins. That lets a sound hold spaces and apostrophes, as
 * in 塞纳河Sàinà Hé, which gives 塞纳河 the sound "Sàinà Hé". The space, line break or blank line before
 * the next entry falls into the same run, and `trim` takes it off. A text written without its
 * sound would be stored with an empty one, and of two entries for the same text the later would
 * win. The defaults only satisfy the types, since a match fills both groups.
 */
export const unlisted = new Map(
  [...lines.matchAll(/(\p{Script=Han}+)(\P{Script=Han}+)/gu)].map(([, text = '', sound = '']) => [
    text,
    sound.trim(),
  ]),
);
