/** What learners ask for about their own lives, and no level lists: their jobs, their meals, what they do at weekends. */
import { readEntries } from './set-phrases';

/**
 * Each row has its columns in one order, parted by a bar with blanks around it: characters, pinyin
 * with tone marks, French, English. Commas part the ways to say one thing, so no single way can
 * hold a comma. Feminine, plural and verb forms are written out beside the plain one, as in
 * “boulanger, boulangère”, “pet, pets” and “tricoter, tricot”. A fifth column stands only where
 * the row ends in 形, as with 害羞; the other rows stop after the English. The list is one template
 * literal, so a backtick or a dollar sign with a brace in a row would break it. It is read once,
 * when the module loads.
 */
export const moreWords = readEntries(`
面包师 | miànbāoshī | boulanger, boulangère | baker
理发师 | lǐfàshī | coiffeur, coiffeuse | hairdresser
程序员 | chéngxùyuán | informaticien, informaticienne, développeur, développeuse | programmer, software developer
消防员 | xiāofángyuán | pompier | firefighter, fireman
水管工 | shuǐguǎngōng | plombier | plumber
电工 | diàngōng | électricien, électricienne | electrician
修车师傅 | xiū chē shīfu | mécanicien, garagiste | mechanic
建筑工人 | jiànzhù gōngrén | maçon | builder, construction worker
建筑师 | jiànzhùshī | architecte | architect
翻译 | fānyì | traducteur, traductrice, interprète | translator, interpreter
音乐家 | yīnyuèjiā | musicien, musicienne | musician
摄影师 | shèyǐngshī | photographe | photographer
舞蹈演员 | wǔdǎo yǎnyuán | danseur, danseuse | dancer
药剂师 | yàojìshī | pharmacien, pharmacienne | pharmacist
牙医 | yáyī | dentiste | dentist
兽医 | shòuyī | vétérinaire | vet, veterinarian
心理医生 | xīnlǐ yīshēng | psychologue | psychologist, therapist
理疗师 | lǐliáoshī | kiné, kinésithérapeute | physiotherapist, physio
收银员 | shōuyínyuán | caissier, caissière | cashier
图书管理员 | túshū guǎnlǐyuán | bibliothécaire | librarian
书店老板 | shūdiàn lǎobǎn | libraire | bookseller
肉店老板 | ròu diàn lǎobǎn | boucher, bouchère | butcher
面包店老板 | miànbāodiàn lǎobǎn | pâtissier, pâtissière | pastry chef
邮递员 | yóudìyuán | facteur, factrice | postman, postwoman, mailman
售货员 | shòuhuòyuán | vendeur, vendeuse | salesman, saleswoman, shop assistant
警察 | jǐngchá | policier, policière | policeman, policewoman, police officer
社工 | shègōng | assistant social, assistante sociale, éducateur | social worker
保姆 | bǎomǔ | nounou, assistante maternelle | nanny, childminder
实习生 | shíxíshēng | stagiaire | intern, trainee
退休的人 | tuìxiū de rén | retraité, retraitée | retiree, pensioner
护士专业的学生 | hùshi zhuānyè de xuéshēng | étudiant infirmier, étudiante infirmière, élève infirmier | nursing student, student nurse
面包店 | miànbāodiàn | boulangerie | bakery
牛角面包 | niújiǎo miànbāo | croissant | croissant
长棍面包 | chánggùn miànbāo | baguette | baguette
黄油 | huángyóu | beurre | butter
果酱 | guǒjiàng | confiture | jam
酸奶 | suānnǎi | yaourt | yoghurt, yogurt
奶酪 | nǎilào | fromage | cheese
草莓 | cǎoméi | fraise | strawberry
樱桃 | yīngtáo | cerise | cherry
柠檬 | níngméng | citron | lemon
胡萝卜 | húluóbo | carotte | carrot
洋葱 | yángcōng | oignon | onion
沙拉 | shālā | salade | salad
薯条 | shǔtiáo | frites | fries, French fries
意大利面 | Yìdàlìmiàn | pâtes, spaghetti | pasta, spaghetti
比萨 | bǐsà | pizza | pizza
可丽饼 | kělìbǐng | crêpe | crêpe
汉堡 | hànbǎo | hamburger, burger | hamburger, burger
三明治 | sānmíngzhì | sandwich | sandwich
虾 | xiā | crevette | shrimp, prawn
火鸡 | huǒjī | dinde | turkey
春卷 | chūnjuǎn | nem, rouleau de printemps | spring roll
豆腐 | dòufu | tofu | tofu
城堡 | chéngbǎo | château, château fort | castle
宠物 | chǒngwù | animal de compagnie, animaux de compagnie, animal domestique | pet, pets
仓鼠 | cāngshǔ | hamster | hamster
刺猬 | cìwei | hérisson | hedgehog
侄女 | zhínǚ | nièce | niece
侄子 | zhízi | neveu | nephew
表哥 | biǎogē | cousin | cousin
表姐 | biǎojiě | cousine | female cousin
岳母 | yuèmǔ | mère de ma femme | wife’s mother
婆婆 | pópo | mère de mon mari | husband’s mother
双胞胎 | shuāngbāotāi | jumeaux, jumelles, jumeau, jumelle | twins, twin
前夫 | qiánfū | ex-mari | ex-husband
前妻 | qiánqī | ex-femme | ex-wife
室友 | shìyǒu | colocataire, coloc | roommate, flatmate, housemate
宝宝 | bǎobao | bébé, bébés | baby, babies
织毛衣 | zhī máoyī | tricoter, tricot | knitting, knit
钩毛衣 | gōu máoyī | crochet, faire du crochet | crochet
缝衣服 | féng yīfu | couture, coudre | sewing, sew
种花 | zhòng huā | jardinage, jardiner | gardening
徒步 | túbù | randonnée, faire de la randonnée | hiking, hike
冲浪 | chōnglàng | surf, faire du surf | surfing, surf
攀岩 | pānyán | escalade, faire de l’escalade | climbing, rock climbing
滑板 | huábǎn | skateboard, skate | skateboard, skateboarding
国际象棋 | guójì xiàngqí | échecs, jouer aux échecs | chess
拼图 | pīntú | puzzle | jigsaw puzzle, puzzle
桌游 | zhuōyóu | jeu de société, jeux de société | board game, board games
喜剧 | xǐjù | comédie | comedy
合唱团 | héchàngtuán | chorale | choir
弹吉他 | tán jítā | jouer de la guitare | play the guitar, playing the guitar
弹钢琴 | tán gāngqín | jouer du piano | play the piano, playing the piano
做瑜伽 | zuò yújiā | faire du yoga | do yoga, yoga
露营 | lùyíng | camping, camper | camping
钓鱼 | diàoyú | pêcher, aller à la pêche | fishing, go fishing
骑马 | qí mǎ | équitation, faire du cheval | horse riding
害羞 | hàixiū | timide | shy | 形
紧张 | jǐnzhāng | stressé, nerveux, nerveuse | stressed, nervous | 形
贪吃 | tānchī | gourmand, gourmande | greedy | 形
嫉妒 | jídù | jaloux, jalouse | jealous | 形
善良 | shànliáng | gentil, gentille | kind-hearted | 形
亲切 | qīnqiè | sympa, sympathique | friendly | 形
吵 | chǎo | bruyant, bruyante | noisy, loud | 形
调皮 | tiáopí | coquin, turbulent | naughty | 形
想家 | xiǎng jiā | avoir le mal du pays, mal du pays | homesick, be homesick | 形
失业 | shīyè | chômage, au chômage | unemployed, unemployment
怀孕 | huáiyùn | enceinte, être enceinte | pregnant, be pregnant
下午 | xiàwǔ | après-midi | pm, p.m.
上午 | shàngwǔ | matinée | am, a.m.
夜班 | yèbān | travail de nuit, service de nuit | night shift
倒班 | dǎobān | travailler en équipe | work shifts, shift work
堵车 | dǔchē | embouteillage, bouchons | traffic jam
电动车 | diàndòngchē | voiture électrique | electric car, scooter
`);
