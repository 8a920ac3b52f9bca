/**
 * How people ask for each topic: its name, then a line in French, one in English and one in Chinese, with a `;` between two ways
 * to ask. A question is answered by the topic whose ways are most like it.
 *
 * To add a topic, write its answer in `topics/` and its four lines here. Short ways are best, in other words each time: “bring my
 * cat to China”, “can my dog come”. The first one is shown when the assistant isn't sure that it was meant. Where an answer misses
 * the question, add the way it was put, or a group of words to `synonyms.ts`.
 */
export const asked = `
greeting
  comment saluer quelqu’un; dire bonjour en chinois; que dire quand on rencontre quelqu’un; dire bonjour à une personne âgée; ni hao, est-ce poli; chi le ma, est-ce une salutation; bonjour professeur en chinois; dire bonjour à toute la classe; bonjour en chinois; salut en chinois; bonsoir en chinois; que veut dire ni hao; ça veut dire quoi ni hao; traduire bonjour; je dis quoi pour saluer en chinois
  how to greet somebody; say hello in Chinese; what do you say when you meet people; say hello to an older person; is ni hao polite; good morning in Chinese; is chi le ma a real greeting; good morning teacher in Chinese; say hello to the whole class; hello in Chinese; hi in Chinese; translate hello; what does ni hao mean; ni hao meaning; translate hello into Chinese; how do I greet someone in Chinese
  怎么打招呼; 怎么问好
goodbye
  dire au revoir en chinois; au revoir en chinois; à bientôt en chinois; à demain en chinois
  say goodbye in Chinese; goodbye in Chinese; how to say goodbye; see you later in Chinese; bye in Chinese
  再见怎么说
thanks
  dire merci en chinois; merci en chinois; merci beaucoup en chinois; comment on dit merci; que veut dire xie xie; ça veut dire quoi xie xie; traduire merci
  say thank you in Chinese; thank you in Chinese; thanks in Chinese; how to say thank you; thank you very much in Chinese; what does xie xie mean; xiexie meaning; what does xiexie mean
  谢谢怎么说
sorry
  dire pardon en chinois; pardon en chinois; désolé en chinois; s’excuser en chinois; excusez-moi en chinois
  say sorry in Chinese; sorry in Chinese; excuse me in Chinese; how do I apologise in Chinese; I’m sorry in Chinese
  怎么道歉; 对不起还是不好意思
howAreYou
  demander « comment ça va » en chinois; comment ça va en chinois; ça va en chinois; ni hao ma se dit-il vraiment; comment vas-tu en chinois
  ask “how are you” in Chinese; how are you in Chinese; do Chinese people really say ni hao ma to each other; is ni hao ma natural; how are you doing in Chinese
  中国人真的说你好吗吗; 怎么问最近好不好
noChinese
  dire que je ne parle pas chinois; je ne parle pas chinois; je ne parle pas chinois en chinois; dire je parle un peu chinois
  say that I don’t speak Chinese; I don’t speak Chinese; I don’t speak Chinese in Chinese; say I speak a little Chinese
  我不会说中文
afterHello
  que dire après ni hao; après bonjour je ne sais plus quoi dire; continuer la conversation en chinois; sujets pour bavarder; comment faire la conversation
  what to say after ni hao; I say hello and then nothing; keep a conversation going in Chinese; topics for small talk; how do I start a chat
  说完你好说什么; 怎么聊天
nationality
  dire que je suis belge en chinois; comment dire ma nationalité; dire d’où je viens; je viens de Lyon en chinois; dire le nom de mon pays; je suis français en chinois; je suis française en chinois; je suis belge en chinois
  say I’m Canadian in Chinese; how do I say my nationality; say where I come from; I come from Leeds in Chinese; say the name of my country; I’m English in Chinese; I’m American in Chinese; I am British in Chinese; how do I say I’m from England
  怎么说国籍; 我来自
start
  par où commencer pour apprendre le chinois; je débute de zéro; comment apprendre le chinois; première chose à apprendre; je suis débutant; quel est le meilleur moyen de se mettre au chinois; je veux apprendre le mandarin, que faire d’abord; j’ai acheté un livre mais je ne sais pas par où commencer; première leçon de chinois; j’ai 45 ans et je veux parler un peu avec ma voisine chinoise; apprendre le chinois tout seul, je commence par quoi; je ne connais pas un mot de chinois; les bases du chinois; comment s’y prendre pour apprendre le mandarin; conseils pour débutant; apprendre un peu de chinois pour parler avec mes fournisseurs; je voudrais me mettre au chinois à la retraite, que conseillez-vous; me mettre au chinois; comment apprendre le mandarin; apprendre le chinois; chinois pour débutants; vous pouvez m’aider à apprendre le chinois; aidez-moi à apprendre le chinois; débutant complet, je commence par quoi; je commence par quoi; salut, je débute, tu me conseilles quoi
  where do I start learning Chinese; complete beginner; how do I learn Chinese; the very first thing to learn; best way to begin Mandarin; what’s the very first thing you’d teach somebody like me; I’d like to learn Mandarin, what do I do first; total newbie here, any advice; where should a beginner begin; I bought a book but don’t know where to begin; my first Chinese lesson; what should I learn before anything else; I want to chat a little with my Chinese neighbour, what do I learn; learn Chinese by myself, what do I start with; I don’t know a word of Chinese; the basics of Chinese; how should a beginner go about learning Mandarin; tips for beginners; start learning Chinese for my job; learn a little Chinese to speak with my suppliers; I’d like to take up Chinese in my retirement, what do you advise; take up Mandarin; how to learn Mandarin; how to learn Chinese; Chinese for beginners; learn Chinese; learn Mandarin; can you help me learn Chinese; help me learn Chinese; complete beginner, what do I start with; hi, I’m totally new to this, where do I begin; I’ve always wanted to learn Chinese but I have no idea how to go about it
  怎么开始学中文; 零基础怎么学汉语
tones
  explique-moi les tons; combien de tons en chinois; comment marchent les quatre tons; à quoi servent les tons; le premier mot doit monter; les accents sur le pinyin, ça veut dire quoi; est-ce grave si je me trompe de ton; c’est quoi les quatre tons; c’est quoi les 4 tons; les tons du mandarin; pourquoi y a-t-il des accents sur les lettres
  explain the tones; how many tones are there; how do the four tones work; which tone is it; do tones matter; what are the little marks over the letters; does it matter if I get the tone wrong; will people understand me without tones; what are the four tones; what are the 4 tones; Mandarin tones; why are there accents on the letters
  什么是声调; 中文有几个声调
pinyin
  c’est quoi le pinyin; à quoi sert le pinyin; le pinyin est-il obligatoire avant les caractères; peut-on sauter le pinyin; que veulent dire les traits au-dessus des lettres; le pinyin, en a-t-on vraiment besoin; utilise-t-on le pinyin en Chine; les Chinois utilisent-ils le pinyin; le pinyin, c’est quoi exactement
  what is pinyin; what’s pinyin for; do I have to learn pinyin first; can I skip pinyin; do I really need pinyin; what is pinyin and is it needed; do Chinese people use pinyin; is pinyin used in China; what is pinyin exactly
  什么是拼音; 拼音有什么用
characters
  comment fonctionnent les caractères chinois; comment sont formés les caractères; combien y a-t-il de caractères; pourquoi pas des lettres; sont-ils des dessins; les caractères ont-ils tous une signification
  how do Chinese characters work; what are characters made of; how many characters are there; are they little pictures; why not letters; where do characters come from; does every character have a meaning
  汉字是怎么来的; 有多少汉字
childrenLearn
  à quel âge les enfants chinois apprennent-ils à lire; combien de caractères connaît un enfant chinois; comment les petits Chinois apprennent à écrire; l’écriture à l’école en Chine
  when do Chinese children learn to read; how many characters does a Chinese child know; how do kids in China learn to write; how many words does a six year old know
  中国孩子几岁学写字
penAndPaper
  quel stylo pour écrire les caractères; quel cahier acheter; du papier à carreaux pour le chinois; faut-il un pinceau
  which pen for writing characters; what notebook should I buy; squared paper for Chinese; do I need a brush
  写汉字用什么笔; 田字格
noCapitals
  y a-t-il des majuscules en chinois; la ponctuation chinoise; le point et la virgule en chinois
  are there capital letters in Chinese; Chinese punctuation; full stop and comma in Chinese
  中文有大写吗; 中文的标点
languageChanged
  la langue chinoise a-t-elle changé depuis les années 80; mon manuel de chinois est vieux; j’ai appris avec des cassettes; un livre de chinois d’occasion est-il encore bon
  has Chinese changed since the eighties; my Chinese textbook is old; I learnt with cassettes; is a second-hand Chinese book still any use; my course book is twenty years old
  旧课本还能用吗
hsk
  c’est quoi le HSK; comment se passe l’examen HSK; les niveaux du HSK; combien de niveaux a le HSK; à quoi sert le HSK; le HSK 2 est-il facile; le HSK, ça sert à quoi; quel diplôme de chinois passer; passer directement le HSK 4 sans les niveaux d’avant; faut-il passer tous les niveaux du HSK; quel examen prouve mon niveau à un employeur; le HSK c’est obligatoire; ça veut dire quoi HSK; que veut dire HSK
  what is HSK; what is the HSK exam like; levels of the HSK test; how many levels does HSK have; what is the HSK good for; which certificate proves my Chinese; is HSK 2 easy; how hard is HSK 3; what is HSK and do I need it; which Chinese exam should I take; can I take HSK 4 directly without the levels before; do I have to take every HSK level; an exam to prove my level to an employer; what does HSK stand for; what does HSK mean; what is the HSK and which level should I take
  什么是HSK; 汉语水平考试有几级
measures
  c’est quoi un spécificatif; pourquoi on met 个 partout; quel classificateur pour un chat; le mot de mesure pour les animaux; zhi ou ge; comment choisir le bon classificateur; compter des livres et des personnes; pourquoi dit-on 一本书 et pas 一个书; quel mot pour compter les livres; ben ou ge pour un livre
  what is a measure word; why is 个 everywhere; which measure word for a cat; classifier for chickens and cows; do I need to learn all measure words; zhi or ge; how do I choose the right measure word; count books and people; 个 or another one; why is it 一本书 and not 一个书; which word do I use for counting books; ben or ge for a book
  什么是量词; 猫用什么量词
grammar
  comment marche la grammaire chinoise; quel est l’ordre des mots; construire une phrase; la conjugaison en chinois; la place du verbe; y a-t-il des temps et des conjugaisons; les verbes sont-ils conjugués en chinois; le chinois a-t-il des verbes conjugués; en quoi la grammaire chinoise est-elle différente du français; la grammaire chinoise c’est compliqué
  how does Chinese grammar work; what is the word order; build a sentence; are verbs conjugated; where does the verb go; are there tenses; is there a lot of grammar; in what order do words go; does Chinese conjugate verbs; why do Chinese verbs never change; how is Chinese grammar different from English; is Chinese grammar easy
  中文语法难吗; 中文的语序
numbers
  compter de un à dix en chinois; les nombres en chinois; apprendre les chiffres; dire les prix; compter jusqu’à cent; les chiffres en chinois; les nombres de 1 à 10; les chiffres chinois; compter jusqu’à 100 en chinois; 100 en chinois; dire cent en chinois; apprends-moi à compter
  count from one to ten in Chinese; numbers in Chinese; learn to count; how do you count from 1 to 10 in chinese; say prices; count to a hundred; numbers above ten; numbers 1 to 10; Chinese numbers; numbers from 1 to 10 in Chinese; count to 100 in Chinese; 100 in Chinese; teach me the numbers
  怎么数数; 一到十怎么说
tens
  dire septante, octante, nonante en chinois; soixante-dix en chinois; vingt, trente, quarante; dire quatre-vingt-quinze
  say seventy in Chinese; twenty, thirty, forty; say ninety-five; how do the tens work
  七十怎么说
dialects
  différence entre mandarin et cantonais; est-ce la même langue; les dialectes chinois; parle-t-on la même langue partout en Chine; est ce que le mandarin et le cantonais c’est la meme chose; quelle langue parle-t-on à Shanghai ou Hong Kong; le mandarin suffit-il partout; combien de langues parle-t-on en Chine; mandarin ou cantonais; apprendre le mandarin ou le cantonais; c’est quoi le mandarin; le mandarin, c’est quoi
  difference between Mandarin and Cantonese; are they the same language; Chinese dialects; do all Chinese speak the same language; which languages are spoken in China; which language in Shanghai or Hong Kong; is Mandarin enough everywhere; most useful for business, Mandarin or Cantonese; how many languages are there in China; Mandarin or Cantonese; should I learn Mandarin or Cantonese; learn Mandarin or Cantonese; what is Mandarin; what’s Mandarin
  普通话和粤语有什么不同; 中国有哪些方言
dialectOrMandarin
  mes beaux-parents ne parlent que le dialecte, dois-je l’apprendre; dialecte ou mandarin avec ma belle-famille; apprendre le dialecte de sa ville
  his parents only speak dialect, should I learn that instead; dialect or Mandarin for my partner’s family; learn the dialect of her town
  学方言还是普通话
chineseWord
  différence entre 中文, 汉语 et 普通话; zhongwen ou hanyu; quel mot pour « langue chinoise »; le mandarin, est-ce la même chose que le chinois; différence entre mandarin et chinois
  difference between 中文, 汉语 and 普通话; zhongwen or hanyu; which word for the Chinese language; is Mandarin the same as Chinese; difference between Mandarin and Chinese
  中文、汉语、普通话有什么不同
taiwan
  les Taïwanais comprennent-ils le mandarin du continent; le chinois de Taïwan est-il le même; apprendre le mandarin pour vivre à Taipei; différence entre Taïwan et la Chine pour la langue
  do people in Taiwan understand mainland Mandarin; is Taiwanese Mandarin the same; learn Mandarin to live in Taipei; difference between Chinese in Taiwan and in China
  台湾人听得懂普通话吗
taiwanStatus
  Taïwan fait-elle partie de la Chine; Taïwan, c’est la Chine; Taïwan est-il un pays
  is Taiwan part of China; is Taiwan a country; does Taiwan belong to China
  台湾是中国的吗
howLong
  combien de temps pour apprendre le chinois; en combien de temps tenir une conversation; combien de mois pour se débrouiller; parler couramment; en un an est-ce que je parlerai; combien d’heures pour être bilingue; quand pourrai-je parler avec ma belle-famille; combien de temps avec 20 minutes par jour; parler en six mois; apprendre en trois mois avant un voyage; combien de temps pour apprendre le chinois si je n’ai que vingt minutes par jour; dans combien de mois je pourrai discuter avec les parents de ma femme; au bout de combien de temps on se débrouille; apprendre le mandarin prend-il longtemps; apprendre le chinois pour le plaisir, ça prend combien de temps; combien de temps il faut pour parler chinois; combien de temps faut-il pour parler chinois; parler chinois en combien de temps; combien de temps pour parler chinois; est-ce que je peux apprendre le chinois en 6 mois
  how long does it take to learn Chinese; how long until I can have a conversation; months to get by; become fluent; how quickly can I speak; how long does it take to be able to have a normal conversation in chinese; after how long could I read a newspaper; will I speak it in a year; how many hours to be fluent; when will I be able to chat with my in-laws; how long with half an hour a night; speak in six months; will I ever speak it; learn enough in three months for a trip; how long does it take to learn Chinese if I only have twenty minutes a day; how many months till I can talk with my wife’s parents; how long does Mandarin take; how soon can I chat a bit; how long to reach a usable level; learn Chinese for fun, how long does it take; how long does it take to speak Chinese; how long to speak Chinese; how long to learn Chinese; how fast can I learn to speak Mandarin; how many months to speak basic Chinese
  学中文要多长时间; 多久能说中文
fast
  apprendre le chinois rapidement; comment apprendre vite le chinois; le moyen le plus rapide d’apprendre le chinois; progresser vite en chinois; apprendre le mandarin vite; parler chinois rapidement
  learn Chinese fast; the fastest way to learn Chinese; how to learn Mandarin quickly; get better at Chinese quickly; learn Chinese quickly; I leave in two months, what’s the quickest way to learn some Chinese
  怎么快速学中文
hard
  le chinois est-il difficile; est-ce plus dur que l’anglais; la grammaire chinoise est-elle compliquée; plus facile que l’allemand; est-ce plus difficile que l’arabe ou le japonais; le plus difficile dans le chinois; le chinois, c’est dur; c’est dur le chinois; le chinois est dur; On m’a dit que c’était la langue la plus dure du monde, c’est vrai; c’est compliqué d’apprendre le chinois
  is Chinese hard to learn; is it harder than German; is Chinese grammar difficult; is Mandarin easy; is it harder than Arabic or Japanese; is Chinese harder than other languages; the hardest part of Chinese; what is hardest about Chinese; is Chinese hard; is Mandarin hard; Everyone says Chinese is impossible to learn, is that true
  中文难不难; 中文难学吗
tooLate
  suis-je trop vieux pour apprendre le chinois; j’ai 68 ans est-ce trop tard; apprendre une langue à la retraite; ma mémoire va-t-elle suivre; je n’ai jamais appris de langue; est-ce que ma mémoire va suivre pour le chinois; à mon âge peut-on encore apprendre; j’ai 70 ans et envie d’apprendre; ma mémoire flanche un peu, est-ce raisonnable de commencer à mon âge; à 65 ans c’est encore possible d’apprendre
  am I too old to learn Chinese; is it too late at 67; learning a language when retired; I’m a pensioner, can I still learn; my memory isn’t what it was; can somebody my age still learn; I’m 72 and want to try; is 50 too old to start; is it sensible to start at my age with a bad memory; I’m 60, can I still learn Chinese
  我年纪大了还能学中文吗; 老年人学中文
children
  à quel âge un enfant peut-il apprendre le chinois; ma fille de 7 ans veut apprendre le chinois; faut-il commencer par les caractères ou l’oral avec un enfant; mon fils de 6 ans peut-il utiliser l’application; faut-il lui apprendre les caractères tout de suite ou d’abord le pinyin; mon petit de 5 ans peut-il commencer; comment intéresser mes enfants au chinois; apprendre le chinois à mon bébé; cours pour enfants; le meilleur âge pour commencer le mandarin; ma fille s’ennuie pendant ses cours de chinois; mon fils a quatre ans, est-ce trop tôt; est-ce bien pour les enfants; l’application convient-elle aux enfants; mon enfant doit-il écrire les caractères ou juste parler d’abord
  at what age can a child learn Chinese; my daughter is 7 and wants to learn Chinese; characters or just talking for a child; can my six year old use the app; is the app for kids or adults; should she start with the characters or just with talking; can my five-year-old start; how do I get my kids interested in Chinese; Chinese for toddlers; teach my baby Chinese; lessons for children; is my child too young; the best age to start Mandarin; my daughter is bored with her Chinese lessons; my son is four, is that too early; is it good for children; can my kid use this app; should my daughter learn to write characters or just speak first; is the app suitable for a 5 year old; how do I teach my kids Chinese
  孩子几岁可以学中文; 我女儿想学中文
thirdLanguage
  ajouter le mandarin à six ans, est-ce trop; une troisième langue pour mon enfant; elle apprend déjà l’anglais à l’école, puis-je ajouter le chinois; trop de langues pour un petit; il ne lit pas encore bien, est-ce trop tôt pour les caractères
  is Mandarin too much for a six year old who already learns another language; a third language for my child; she’s in a French school already, can I add Chinese; too many languages for a little one; he can barely read yet, is it too early for characters
  孩子学第三种语言太多吗
comfortChild
  nous adoptons une petite fille qui parle mandarin, quels mots apprendre; rassurer un enfant en chinois; consoler un petit qui pleure; mots doux pour un enfant chinois; un élève chinois vient d’arriver dans ma classe et pleure
  we’re adopting a child who speaks Mandarin, which words first; comfort a child in Chinese; soothe a little one who cries; kind words for a Chinese child; a new pupil speaks only Chinese and is upset; foster a child from China
  安慰孩子的话
hearTones
  je n’entends pas la différence entre le 2e et le 3e ton; comment distinguer les tons; je confonds les tons; exercice pour les tons; shi et shí; mes tons sont plats, comment m’améliorer; je n’entends pas si ça monte ou ça descend; je n’arrive pas à entendre les tons; je n’entends pas les tons
  I can’t hear the difference between the 2nd and 3rd tone; how to tell tones apart; I mix up the tones; exercise for tones; is it normal that I can’t hear tones; remember which tone a word has; what’s a good way of remembering which tone goes with which word; is there an exercise for that; my tones are flat, how do I improve; I can’t tell if it goes up or down; learn to hear tones; I can’t hear the tones; I mix up the second and third tone all the time
  听不出二声和三声; 怎么分辨声调
sameSound
  pourquoi ma veut dire plusieurs choses; des mots qui se prononcent pareil; même son mais sens différent; comment distinguer 坐 et 做
  why does ma mean so many things; words that sound the same; same sound, different meaning; how do people tell 坐 and 做 apart; did I say kiss instead of ask; did I say "kiss" by mistake; 做 are both zuo, how do people tell them apart
  为什么很多字读音一样; 同音字怎么分
pinyinOrCharacters
  différence entre le pinyin et les caractères; pinyin ou caractères d’abord
  difference between pinyin and characters; should I learn pinyin or characters first
  拼音和汉字有什么不同; 先学拼音还是汉字
pronounce
  comment prononcer x et q; je n’arrive pas à dire zh; où mettre la langue; prononcer le r de rén; les sons difficiles du chinois; je confonds zh et j; où est-ce que je mets la langue; le x et le q en pinyin ça se lit comment; ma prononciation est mauvaise; différence entre sh et x; comment dire c et z; le son le plus difficile du chinois; comment se prononce le c de cai; la prononciation du c en pinyin
  how to pronounce x and q; I can’t say zh; where do I put my tongue; pronounce the r in rén; difficult sounds in Chinese; I mix up zh and j; pronunciation tips; my pronunciation is terrible; difference between sh and x; how do you say c and z in pinyin; is q like ch; the hardest sound in Chinese for English speakers; how is the c in cai pronounced; how do you say the letter c in pinyin
  x和q怎么发音; 怎么练发音
readPaper
  combien de caractères pour lire un journal; combien de caractères connaître pour lire un menu; pour lire une facture; pourrai-je un jour lire un roman en chinois; combien de caractères faut-il connaître; combien de caractères apprendre; combien de caractères chinois faut-il savoir
  how many characters to read a newspaper; how many characters before I can read a menu; characters I need to read; roughly how many characters before I can read a menu without pointing at the pictures; will I ever be able to read a Chinese novel; how many characters for a novel; how many characters do I need to know; how many Chinese characters should I learn; how many characters to be fluent
  看报纸要认识多少汉字; 认识多少字能看菜单
simplifiedOrTraditional
  caractères simplifiés ou traditionnels; pourquoi y a-t-il des caractères simplifiés et traditionnels; pourrai-je lire les anciens caractères; que leur répondre; les caractères de l’enseigne ne ressemblent pas à ceux de mes leçons; pourquoi ces caractères sont-ils plus compliqués; les caractères du restaurant sont différents des miens; d’abord les simplifiés puis les traditionnels; dans quel ordre apprendre les deux écritures
  simplified or traditional characters; why are there two kinds of characters; will I be able to read the old characters; which characters should I learn; the characters on the shop sign look different from my lessons; why are these characters more complicated; characters in my Chinatown aren’t like those in my book; simplified first and then traditional; which script should I learn first
  简体字还是繁体字; 应该学简体还是繁体; 为什么招牌上的字不一样
readTraditional
  lire les caractères traditionnels quand on connaît les simplifiés; mes cousins écrivent en traditionnel; puis-je lire un livre de Hong Kong; comprendre les messages en traditionnel
  read traditional characters if I learn simplified; my cousins write traditional characters, can I read their texts; could I read a book from Hong Kong; understand messages in traditional characters
  学了简体字能看懂繁体字吗
speakOnly
  apprendre à parler sans écrire; je veux seulement parler, pas écrire les caractères; peut-on apprendre sans les caractères; est-ce que c’est une bonne idée ou je vais le regretter; faut-il apprendre les caractères en même temps que l’oral; les caractères peuvent-ils attendre; apprendre seulement le pinyin, jamais les caractères; faut-il apprendre à lire ou à parler d’abord; lire ou parler d’abord; dois-je vraiment apprendre à écrire les caractères
  learn to speak without writing; I only want to speak, not write characters; can I learn without characters; do I need to learn characters at the same time as speaking; can characters wait; characters later, speaking first; is it ok to learn only pinyin and never the characters; should I learn characters or speaking first; reading or speaking first; Can I skip the characters; do I really have to learn to write the characters or can I just speak
  只学说话不学汉字可以吗
learnCharacters
  comment apprendre les caractères; une astuce pour retenir les caractères; mémoriser les idéogrammes; recopier les caractères; les caractères se ressemblent tous; je n’arrive pas à écrire les caractères; par quels caractères commencer; retenir 十 et 土; apprendre à lire; les caractères me font peur; comment retenir les caractères; retenir les caractères chinois; mémoriser les caractères
  how to learn characters; tips for remembering characters; memorise hanzi; best way to learn to write characters; all characters look the same to me; I can’t manage to write characters; is there a trick for learning hanzi; which characters first; learn to read Chinese; characters for beginners; characters scare me, any advice; I can read pinyin but not characters; how to remember characters; remember Chinese characters; memorise characters
  怎么学汉字; 怎么记汉字
commonCharacters
  les cent caractères les plus fréquents; quels caractères reviennent le plus; par quels caractères commencer; les mots les plus utilisés en chinois; les mots chinois les plus fréquents
  the hundred most common characters; which characters come up most; which characters first; the most common Chinese words; most used Chinese words
  最常用的汉字
lookalikes
  des caractères qui se ressemblent; je confonds des caractères presque pareils; distinguer 己 et 已; je confonds 大 et 太
  characters that look alike; I mix up similar characters; tell 己 and 已 apart; I confuse 大 and 太; Some characters look the same to me
  很像的汉字怎么分; 形近字
strokes
  dans quel ordre tracer les traits; ordre des traits d’un caractère; par quel trait on commence; dans quel ordre écrire ce caractère; combien de traits dans un caractère; où m’entraîner à écrire les caractères ici; tracer les caractères sur l’écran
  which stroke comes first; stroke order of a character; logic of stroke order; in what order do I write the strokes; what’s the stroke order of this character; how many strokes does a character have; where can I practise writing characters here; how do I practise writing characters in the app; draw characters on the screen
  汉字笔顺; 先写哪一笔
alphabet
  y a-t-il un alphabet chinois; combien de lettres en chinois
  is there a Chinese alphabet; how many letters does Chinese have
  中文有字母吗
keyboard
  comment taper des caractères chinois sur mon téléphone; installer un clavier chinois; écrire en chinois sur l’ordinateur; écrire en chinois dans WhatsApp; mettre le clavier chinois sur Android; mon clavier est en français, comment répondre en chinois dans l’exercice; clavier chinois; mettre le clavier chinois; comment écrire en chinois sur mon téléphone; écrire en chinois sur mon iPhone
  how do I type Chinese characters on my phone; install a Chinese keyboard; type Chinese on a computer; text in Chinese; Chinese keyboard on Android; how do Chinese people type; my keyboard is in English, how do I answer in Chinese; type Chinese on my phone; Chinese keyboard; add a Chinese keyboard; how do I write Chinese on my phone; How can I write Chinese characters on my laptop
  怎么用手机打中文; 中文键盘
howChineseType
  avec quoi les Chinois écrivent-ils leurs messages; les Chinois tapent-ils en pinyin; ont-ils un clavier géant; à quoi ressemble un clavier chinois
  do people in China write their messages in pinyin, too; what do Chinese people type with; do they have a huge keyboard; what does a Chinese keyboard look like
  中国人怎么打字
remember
  j’oublie les mots le lendemain; comment mémoriser le vocabulaire; je retiens trois mots sur dix; les cartes mémoire sont-elles utiles; combien de mots apprendre par jour; apprendre cinq mots par jour ou trente le dimanche; rien ne reste dans ma tête; comment retenir plus vite; les mots se mélangent; apprendre dix mots par jour sans oublier les anciens; mieux vaut un peu chaque jour ou beaucoup le dimanche; comment réviser efficacement; une astuce pour apprendre le vocabulaire; bien apprendre le vocabulaire; je ne retiens rien, vos conseils
  I forget the words by the next day; how to memorise vocabulary; words don’t stick; are flashcards worth it; write each word twenty times; how many words a day; by morning eight are gone; are flashcards worth it or is it better to write each word 20 times; what should I change; nothing sticks; how can I memorise faster; I keep forgetting what I learnt; any trick to remember vocabulary; learn new words without forgetting the old ones; a little each day or a lot on Sunday; best way to revise; a good way to learn vocabulary; how to learn vocabulary; nothing sticks, any advice
  怎么记单词; 学了就忘怎么办
wordsADay
  combien de mots par jour; combien de mots nouveaux est raisonnable; j’ai 70 ans, combien de mots apprendre chaque jour; nombre de caractères par jour; dix mots par jour est-ce trop; à mon âge, combien de mots par jour; ma mémoire flanche, combien de mots apprendre; deux caractères par jour, est-ce assez; j’ai 75 ans, ma mémoire baisse, combien de mots par jour me conseillez-vous; Combien de mots apprendre par jour
  how many words a day; how many new words are sensible; I’m 70, how many words should I learn each day; how many characters per day; is ten words a day too many; at my age, how many words a day; my memory is failing, how many words should I learn; two characters a day, is that pointless; How many words should I learn a day
  一天学几个词; 每天学多少生词
whileAsleep
  apprendre le chinois en dormant; écouter des mots la nuit
  learn Chinese while sleeping; listen to words at night
  睡觉的时候学中文
vocabularyBook
  comment tenir un cahier de vocabulaire; une bonne méthode pour noter les mots; organiser mes mots
  how to keep a vocabulary notebook; a good way to write down words; organise my words
  怎么做生词本
withoutCards
  retenir les caractères sans cartes; les flashcards m’ennuient; une autre façon de mémoriser; mémoriser sans recopier cent fois
  remember characters without flashcards; flashcards bore me, any other way; another way to memorise; memorise without copying a hundred times
  不用卡片怎么记汉字
cramming
  apprendre cinquante mots en quelques jours; contrôle de vocabulaire vendredi; beaucoup de mots très vite
  learn fifty words in a few days; vocabulary test on Friday; a lot of words very fast
  几天内背很多单词
daily
  combien de leçons par jour; combien de minutes par jour; j’ai seulement dix minutes par jour; est-ce que dix minutes suffisent; combien de temps étudier chaque jour; je travaille de nuit à l’hopital et j’ai que 10 minutes par jour, ça sert à quelque chose quand même; je travaille beaucoup, combien de temps faut-il chaque jour; est-ce que 15 minutes suffisent; j’ai peu de temps, comment avancer chaque semaine; étudier après le travail; une seule longue leçon par semaine suffit-elle; je ne suis libre que le dimanche
  how many lessons a day; how many minutes a day; I’ve only got ten minutes; is ten minutes a day enough; how long should I study each day; I work nights and have little time; what should I do with them; how many lessons a day do you recommend on this app; I’m very busy, how much time do I need; is a quarter of an hour enough; how often should I study; I have very little time, how do I get on; study after work; how long should a session be; is one long lesson a week enough; I’m only free on Sundays to study; How often should I practise
  每天学多长时间; 一天学几课
fifteenMinutes
  que faire en quinze minutes; j’ai un quart d’heure à midi, comment l’utiliser; dix minutes pendant la sieste du bébé; le bus est mon seul moment pour étudier; un petit moment par jour, que travailler; j’ai peu de temps, par quoi commencer chaque jour
  what should I do with fifteen minutes; I have a quarter of an hour at lunch, how do I use it; ten minutes while the baby sleeps; my only time is on the bus; 15 min a day, what would you do with them
  每天十五分钟怎么学
practiseSpeaking
  avec qui pratiquer l’oral; comment m’entraîner à parler; je comprends mais je n’ose pas parler; parler chinois avec quelqu’un; je n’ai personne avec qui parler; j’ai honte de parler; trouver un partenaire linguistique; avec qui je peux parler chinois; comment progresser à l’oral
  how can I practise speaking; who can I talk to in Chinese; I understand but answer in English; how do I start speaking; I freeze when I have to speak; I’ve nobody to talk to; I’m too shy to speak; find a language partner; practise conversation; I don’t have anyone to talk to in Chinese; how can I get better at speaking
  怎么练口语; 跟谁练习说中文
languageExchange
  faire un échange linguistique; trouver un partenaire chinois pour parler; tandem français-chinois; rencontrer des Chinois pour pratiquer; trouver un correspondant chinois pour échanger
  do a language exchange; find a Chinese language partner; tandem English and Chinese; meet Chinese people to practise with; find a Chinese speaker to practise with
  语言交换; 找语伴
firstBook
  quel livre acheter pour débuter en chinois; un bon manuel de chinois; quel manuel me conseillez-vous; livre pour apprendre le chinois; un livre pour apprendre le chinois; manuel de chinois
  which book should I buy to learn Chinese; a good Chinese textbook; recommend a textbook for beginners; book to learn Chinese; textbook for Chinese
  买什么课本; 推荐一本中文书
privateOrGroup
  cours particulier ou cours en groupe; vaut-il mieux un professeur pour soi ou une classe
  private tutor or group class; is one-to-one better than a class
  一对一好还是小班好
familyTalk
  parler de ma famille en chinois; préparer mon oral de chinois au bac; présenter ma famille à l’examen; oral de LV3 dans deux mois; décrire mes frères et sœurs
  talk about my family in Chinese; prepare for my GCSE speaking exam; introduce my family in an oral exam; my oral is in two months and I panic; describe my brothers and sisters
  介绍我的家人; 准备口语考试
schoolExam
  réviser le bac de chinois; mon fils passe le chinois au bac, comment l’aider; épreuve de chinois au lycée; préparer le chinois LV2
  revise for GCSE or A level Chinese; my son has a Chinese exam at school, how can I help; prepare for a school exam in Chinese
  学校的中文考试怎么准备
startAlone
  apprendre le chinois en secret pour surprendre un ami; surprendre ma copine en chinois; je suis ado et je veux apprendre en cachette; faire une surprise en parlant chinois
  learn Chinese secretly to surprise a friend; surprise my girlfriend by speaking Chinese; I’m a teenager and want to learn in secret; impress my Chinese friend with a few sentences
  偷偷学中文给朋友惊喜
listening
  je lis mais je ne comprends rien quand on parle; ils parlent trop vite; améliorer la compréhension orale; que écouter à mon niveau; je comprends pas les gens; quand je lis ça va, mais dès que quelqu’un parle je suis perdu, ils vont trop vite. Que faire; je ne reconnais pas les mots à l’oral; les gens parlent trop vite pour moi; je comprends quand je lis mais pas quand j’écoute
  I can read but understand nothing when people speak; they talk too fast; improve my listening; what should I listen to at my level; I can’t understand the telly; I don’t recognise words when people say them; native speakers are too fast for me; how do I train my ear
  听不懂怎么办; 怎么提高听力
freezing
  je bloque quand on me parle; je lis bien mais je reste muet à l’oral; je perds mes moyens quand le serveur me parle; j’ai peur de parler; je n’ose pas parler chinois; timide, je panique en conversation; j’écris mais rien ne sort; je panique quand on me répond
  I freeze when somebody talks to me; I can read but go blank when the waiter speaks; my mind goes blank in conversation; I’m too shy to speak Chinese; scared of speaking; I panic when people answer me; I know the words but can’t get them out; I can read menus but freeze when the waiter talks; I freeze when people talk to me, how do I fix that
  不敢说中文; 别人跟我说话我就说不出来
reading
  que lire en chinois; des textes faciles à lire; où trouver des articles en chinois; apprendre à lire plus rapidement en chinois; que lire quand on débute en chinois
  what can I read in Chinese; easy texts to read; where do I find texts in Chinese; read Chinese faster; what can I read in Chinese as a beginner
  看什么中文书; 有没有简单的文章
films
  un film ou une série facile pour un débutant; apprendre avec des dessins animés; quelle série chinoise regarder; regarder des séries pour apprendre; première série à regarder pour un débutant; apprendre avec des sous-titres; un film chinois pour un débutant; conseillez-moi un film pour apprendre le chinois
  an easy Chinese movie or series for a beginner; learn with cartoons; which Chinese series should I watch; watch series to learn; something easy to watch; a good first TV show for a beginner; what to watch as a total beginner; learn with subtitles on Netflix; a good Chinese movie for a beginner; recommend a Chinese movie for a beginner; a film to learn Chinese with
  看什么中文电影; 适合初学者的电视剧
tvDramas
  une série chinoise à regarder; feuilleton historique chinois; série comme Downton Abbey mais chinoise; une bonne série chinoise pour le soir; série chinoise sur Netflix; série chinoise pour débutants sur Netflix; feuilleton chinois à conseiller; je veux une série en mandarin pour l’hiver; drama chinois romantique; série chinoise; un drama chinois
  recommend a Chinese TV drama; Chinese historical series; what Chinese show should I watch; a good Chinese series to binge; Chinese show on Netflix; suggest a Chinese series on Netflix for beginners; Mandarin series to watch this winter; romantic C-drama; what’s a good Chinese soap; Chinese drama; Chinese series; Chinese TV shows
  推荐一部电视剧
childVideos
  regarder des vidéos pour enfants pour apprendre; les dessins animés chinois sont-ils utiles aux adultes
  watch videos for children to learn Chinese; are Chinese cartoons useful for adults
  看动画片学中文
classroom
  une activité sur la Chine avec ma classe; que faire avec mes élèves sur la Chine; idée d’atelier pour des enfants; je suis institutrice; je suis institutrice et je voudrais faire une activité sur la Chine avec mes CM1, auriez-vous une idée; exposé sur la Chine; journée de la Chine à l’école; bricolage chinois; animer une journée chinoise à l’école; décorer la classe pour le nouvel an chinois; expliquer le nouvel an chinois à des enfants de 6 ans; une semaine sur la Chine avec mes élèves; activités faciles sur la Chine pour des CE2; un objet de Chine à présenter en classe; exposé de ma fille sur la Chine, quoi apporter
  an activity about China for my class; what can I do with my pupils about China; idea for a school workshop; I’m a teacher and want to do something on China; school project about China; China day at school; Chinese crafts for children; decorate my classroom for Chinese New Year; explain Chinese New Year to small children; a week on China with my pupils; easy activities about China for year 4; something from China for show and tell; what can my child bring to school for China day; I need an idea for a lesson about China for 8 year olds
  给学生做什么中国文化活动
introduce
  comment se présenter en chinois; une phrase pour me présenter; dire je m’appelle et je viens du Cameroun; me présenter à l’équipe; comment on se présente en chinois quand on vient du Cameroun; je commence lundi comme chef d’atelier à Wuxi. Aidez-moi à me présenter à l’équipe en deux phrases; me présenter à mes nouveaux collègues chinois; dire mon âge et mon métier; comment me présenter au chef; je m’appelle et je suis infirmière, comment je me présente; se présenter en chinois quand on est infirmier; comment on se présente en chinois; se présenter en chinois; je m’appelle et j’ai 15 ans en chinois; me présenter en chinois
  how to introduce myself in Chinese; a sentence to introduce myself; say my name is and I’m from Ghana; say hello, I’m your new colleague; could you give me a simple sentence to introduce myself; introduce myself to new colleagues; say my age and my job; tell people where I come from; how do I introduce myself to my boss; I’m a nurse, how do I introduce myself in Chinese; how do you introduce yourself in Chinese; introduce yourself in Chinese; introducing myself; say my name and my age
  怎么自我介绍; 怎么介绍自己
ageWords
  dire mon âge en chinois; demander l’âge de quelqu’un; j’ai trente ans en chinois; demander son âge à quelqu’un poliment; comment dire j’ai 20 ans en chinois
  say my age in Chinese; ask somebody’s age; how do I say I’m thirty; how do I ask somebody their age politely; how do I say how old I am
  怎么问年龄
sayMyJob
  dire mon métier en chinois; je suis plombier, comment le dire; parler de son travail; demander à quelqu’un ce qu’il fait; comment dire je suis prof en chinois
  say my job in Chinese; I’m a plumber, how do I say it; talk about my work; ask somebody what they do; how do I say I’m a nurse in Chinese
  怎么说自己的工作
gender
  y a-t-il le masculin et le féminin; le pluriel en chinois; comment dire le la les; les articles en chinois; il et elle
  is there gender in Chinese; do Chinese words have a plural; word for the in Chinese; articles; he and she; whats the word for "the" in chinese
  中文有复数吗; 他和她
noArticle
  y a-t-il un mot pour « le » ou « la » en chinois; les articles en chinois; comment dire un ou une; le chinois a-t-il des articles; un mot chinois pour « le »; je cherche le mot « le » en chinois
  is there a word for “the” in Chinese; articles in Chinese; how do I say a or an; does Chinese have articles; I can’t find “the”; does Chinese have a word for the; a Chinese word for “the”; I keep looking for the word “the”; is there a word for “the”
  中文有冠词吗
yesNo
  comment dire oui et non; je ne trouve pas le mot oui; comment répondre oui; oui en chinois; non en chinois; comment dit-on oui; comment dit-on non en chinois
  how to say yes and no; what is the word for yes; how do I answer yes; yes in Chinese; no in Chinese; how do you say yes; how do you say no in Chinese
  怎么说是和不是
dates
  les jours de la semaine; les mois; dire mon anniversaire; lundi mardi mercredi en chinois
  days of the week; months; see you Monday; say my birthday; Monday Tuesday Wednesday in Chinese
  星期几怎么说
writeDate
  écrire la date en chinois; le jour ou l’année en premier; dire le 14 mars; ma date de naissance en chinois; format de date en Chine; dire l’année 1998; lire une année en chinois; dire la date en chinois; écrire la date, jour ou année d’abord; dire une année en chinois
  write the date in Chinese; day first or year first; say the 14th of March; my date of birth in Chinese; date format in China; how do I say the date; say the year 1998; read a year in Chinese; say the date in Chinese; write the date, day first or year first; today’s date in Chinese; how do I say a year in Chinese
  怎么写日期; 日期先写年还是日; 日期怎么说
idioms
  c’est quoi un chengyu; proverbes chinois; expressions idiomatiques
  what is a chengyu; Chinese proverbs; idioms
  什么是成语
horseTiger
  pourquoi des chevaux et des tigres dans mama huhu; l’origine de 马马虎虎; que veut dire mamahuhu
  why are there horses and tigers in mama huhu; the origin of 马马虎虎; what does mamahuhu mean
  马马虎虎的故事
useful
  à quoi sert d’apprendre le chinois; est-ce utile; pourquoi apprendre le mandarin; ça vaut le coup; pourquoi apprendre le chinois alors qu’il y a des traducteurs; à quoi bon, le téléphone traduit tout; pourquoi apprendre le chinois; de bonnes raisons d’apprendre le chinois
  why learn Chinese; is Chinese useful; is it worth learning Mandarin; why learn Chinese when there are translation apps; what’s the point if my phone translates; good reasons to learn Chinese
  为什么学中文; 学中文有用吗
goodForBrain
  apprendre le chinois est-il bon pour le cerveau; le chinois contre la perte de mémoire; bienfaits du chinois pour la mémoire
  is learning Chinese good for the brain; does Chinese keep the mind young; benefits of Chinese for memory
  学中文对大脑好吗
japanese
  chinois ou japonais; différence entre chinois et japonais; quelle langue est plus facile; les mots qui se ressemblent entre le japonais et le chinois; mots qui se ressemblent en japonais et en chinois; le chinois est-il plus difficile que le japonais; chinois ou japonais, lequel est plus dur; J’hésite entre chinois et japonais
  Chinese or Japanese; difference between Chinese and Japanese; is Chinese harder than Japanese; do Japanese and Chinese share words; is Japanese easier than Chinese
  中文和日语有什么不同
ownWay
  apprendre le chinois tout seul; ai-je besoin d’un professeur; apprendre sans prof; apprendre seulement avec KorvaNest ou faut-il aussi un professeur; apprendre seul le chinois; peut-on apprendre le chinois seul
  learn Chinese on my own; do I need a teacher; teach myself Chinese; can I learn with just this app or do I need a teacher too; can I learn Chinese by myself; can I teach myself Chinese; self-study Chinese
  可以自学中文吗; 要不要老师
noTeacherNear
  pas de professeur de chinois près de chez moi; apprendre à la campagne; aucun cours dans ma ville; j’habite loin de tout
  no Chinese teacher near me; learn in the countryside; no classes in my town; I live far from any school
  附近没有中文老师
nativeTeacher
  professeur natif ou français; vaut-il mieux un prof chinois; apprendre avec quelqu’un de mon pays
  native teacher or one from my country; is a Chinese teacher better; learn from a non-native speaker
  找中国老师还是本国老师
dictionary
  quel dictionnaire utiliser; traduire un texte; où chercher un mot; une bonne application de dictionnaire; un dictionnaire gratuit hors ligne; quelle application de dictionnaire; traduire une phrase; traduisez cette phrase; peux-tu traduire; traduis cette phrase pour moi
  which dictionary should I use; translate a text; where do I look up a word; a good dictionary app; a free dictionary that works offline; which dictionary app; translate a sentence; translate this sentence for me; can you translate; translate please, the meeting is on Thursday
  用什么词典; 怎么查词
searchWord
  chercher un mot dans l’application; où est la recherche de mots
  look up a word in the app; where do I search for a word
  在应用里查词
machineTranslation
  pourquoi la traduction automatique donne un chinois bizarre; peut-on se fier à un traducteur; vérifier une phrase traduite par une machine
  why does machine translation give me odd Chinese; can I trust a translator app; check a sentence that an app translated; is Google Translate good for Chinese
  翻译软件准吗
offlineDictionary
  un dictionnaire chinois hors connexion; dictionnaire gratuit sans internet; quel dictionnaire installer sur mon téléphone; traduire sans réseau; quel dictionnaire chinois sur téléphone; un bon dictionnaire de chinois pour mon téléphone; meilleur dictionnaire chinois français
  a Chinese dictionary that works without internet; free offline dictionary; which dictionary should I install on my phone; translate without a connection; which Chinese dictionary for my phone; best Chinese dictionary app; recommend a Chinese dictionary
  离线词典; 不用网的词典
register
  comment s’inscrire au HSK; où passer le HSK; dates du HSK; combien coûte l’examen HSK; je veux passer le HSK, où m’adresser; centre d’examen près de chez moi; prix de l’inscription; y a-t-il un centre HSK dans mon pays; à quelle fréquence a lieu le HSK; combien coûte le HSK et où le passer
  how do I register for HSK; where can I take the HSK; HSK dates; how much is the HSK exam; I want to sit the HSK, where do I go; test centre near me; fee for the exam; is there a HSK test centre in my country; how often is the HSK held; how much does the HSK cost and where do I sit it; how do I sign up for the HSK exam
  怎么报名HSK; HSK在哪儿考
hskResults
  quand arrivent les résultats du HSK; où voir mes résultats du HSK; note du HSK, combien de temps attendre
  when do HSK results come out; how do I get my HSK results; where do I see my HSK score
  HSK成绩什么时候出来
prepare
  comment préparer le HSK; réviser pour l’examen HSK; où sont les examens blancs; sujets d’entraînement HSK; comment réussir le HSK 2; je passe le HSK dans un mois; s’entraîner pour l’examen; voir la correction de l’examen blanc; combien d’heures par semaine pour le HSK 2; l’examen blanc est-il chronométré; je passe le HSK 3 dans deux mois, comment m’organiser; un plan de révision pour le HSK; préparez-vous au HSK 4; il me reste deux mois avant l’examen; réussir le HSK 4; comment réussir le HSK; préparer le HSK 4
  how to prepare for HSK; revise for the HSK exam; where are the mock exams; HSK practice papers; how do I pass HSK 2; my HSK is in a month; practise for the exam; past papers; see the answers of the mock exam; how many hours a week for HSK 2; is the mock exam timed; where do I start the mock exam; I sit HSK 3 in two months, how do I organise myself; a revision plan for HSK; do you prepare for HSK 4; two months left before the exam; how to pass HSK 4; how do I pass the HSK; pass HSK 3; how should I study for the HSK
  怎么准备HSK; 模拟考试
mockExam
  un examen blanc du HSK; examen blanc HSK; sujets d’examen HSK; s’entraîner avec de vrais sujets; je peux m’entraîner au HSK ici
  a HSK mock exam; HSK mock exam; HSK practice test; HSK sample papers; past papers
  HSK模拟题
pass
  combien de points pour réussir le HSK; j’ai eu 172 au HSK 3, est-ce réussi; note minimale; mon certificat HSK est-il encore valable; HSK réussi avec combien; faut-il réussir chaque partie
  how many points to pass HSK; got 172 at HSK 3, did I pass; pass mark; is my HSK certificate still valid after three years; how long is HSK valid; how many marks for HSK 4; do I need to pass each part; what score do I need to pass the HSK
  HSK多少分及格; HSK证书有效期
hskValid
  le HSK est-il valable combien de temps; mon HSK date de 2021, compte-t-il encore; durée de validité du certificat; le HSK expire-t-il; un vieux résultat du HSK
  how long is HSK valid; my HSK is from 2021, does it still count; does the HSK certificate expire; is the certificate valid forever; an old HSK result
  HSK证书有效期; HSK成绩多久有效
speakingExam
  dois-je passer l’oral du HSK aussi; HSKK ou passer directement au niveau suivant; l’épreuve orale est-elle obligatoire; j’ai réussi l’écrit, faut-il l’oral
  should I take the speaking test too; HSKK or go straight to the next level; is the oral exam required; I passed the written part, do I need the spoken one
  要不要考HSKK
examListening
  je rate toujours l’écoute au HSK; améliorer la partie écoute de l’examen; perdre des points en compréhension orale; conseils pour l’écoute du HSK 4; l’enregistrement va trop vite à l’examen
  I keep failing the listening part of HSK; improve my score in HSK listening; losing points in listening; tips for HSK 4 listening; the recording is too fast in the exam
  HSK听力不好怎么办
equivalent
  HSK 4 correspond à quel niveau européen; équivalence HSK et B1
  what is HSK 4 in European levels; HSK compared with B1 and A2
  HSK四级相当于欧洲什么水平
phrases
  les phrases utiles pour voyager; quelles phrases apprendre en premier; les mots indispensables; trois choses à dire à ma belle-mère chinoise; que savoir dire avant de partir; dix phrases pour le voyage; apprendre cent mots utiles avant mon voyage; le plus vite possible avant de partir, quoi apprendre; phrases de base en chinois; mots de base en chinois; premiers mots à apprendre; phrases chinoises
  useful phrases for travelling; which sentences should I learn first; essential words; give me a few things to say to her; give me three things to say to her at breakfast; what should I be able to say before I go; ten sentences for a trip; survival Chinese; words for the market; quickest way to learn useful words before my trip; what to learn before I fly; basic Chinese phrases; basic Chinese words; first words to learn; common Chinese phrases; Chinese phrases; I’m going to China on Friday, what should I learn to say
  旅行常用句子; 最有用的中文句子
twentyWords
  vingt mots avant de partir; les mots indispensables pour un voyage dans trois semaines; le minimum à savoir pour Pékin; quels vingt mots pour Pékin; Je pars la semaine prochaine, quels mots apprendre
  twenty words before I go; the essential words for a trip in three weeks; the bare minimum for Beijing; which words for my holiday; which 20 words for Beijing
  旅行前学二十个词
callWaiter
  appeler le serveur; dire excusez-moi pour attirer l’attention; pardon quand on bouscule quelqu’un; comment interpeller quelqu’un
  call the waiter; say excuse me to get attention; sorry when I bump into somebody; get past people in the metro
  怎么叫服务员
refusing
  comment refuser poliment; dire non sans vexer; décliner une invitation
  how to refuse politely; say no without offending; turn down an invitation
  怎么礼貌地拒绝
streetSeller
  dire non à un vendeur de rue; les vendeurs me suivent; refuser un colporteur poliment; on veut me vendre des souvenirs
  say no to a street seller; vendors follow me; turn down a pushy seller; they keep trying to sell me souvenirs
  怎么拒绝小贩
wordsNeeded
  combien de mots pour parler; combien de mots connaître pour se débrouiller
  how many words do I need to get by; how many words to have a conversation
  要会多少词才能聊天
newsLevel
  quel niveau pour suivre les informations; regarder le journal télévisé chinois; à partir de quand comprendre les nouvelles; à partir de quel niveau comprendre un film sans sous-titres
  which level to follow the news; watch Chinese television news; when will I understand the news; which level do I need to watch films without subtitles
  什么水平能看新闻
examWriting
  faut-il écrire les caractères au HSK; écrit-on à la main au HSK; l’examen HSK sur ordinateur
  do I have to write characters in HSK; is HSK written by hand; HSK on a computer
  HSK要写汉字吗
hskk
  l’oral du HSK; c’est quoi le HSKK; examen oral de chinois
  speaking exam for HSK; what is HSKK; oral Chinese test
  HSKK是什么; 口语考试
retake
  j’ai raté le HSK, puis-je le repasser; quand aurai-je les résultats du HSK; j’ai raté mon HSK de quelques points, que faire maintenant; échec au HSK
  I failed HSK, can I take it again; when do I get my HSK results; I failed my HSK by a few points, what now; missed the pass mark
  HSK没通过可以再考吗; 什么时候出成绩
pinyinNumbers
  que veulent dire les chiffres après le pinyin; ni3 hao3
  what do the numbers after pinyin mean; ni3 hao3
  拼音后面的数字是什么意思
phoneNumber
  dire mon numéro de téléphone en chinois; les chiffres un par un; quand le un se lit-il yao; yi ou yao
  say my phone number in Chinese; digit by digit; when is one read yao; yi or yao
  电话号码怎么说
study
  comment étudier en Chine; s’inscrire dans une université chinoise; ma fille veut étudier en Chine, par où commencer; faire ses études là-bas; mon fils veut partir étudier là-bas, quelles démarches; comment être admis dans une université; où déposer ma candidature; conditions d’admission; étapes pour étudier en Chine; je veux étudier en Chine; comment m’inscrire dans une université chinoise; démarches pour étudier en Chine; partir étudier là-bas; aider un élève à partir étudier en Chine; au lycée, préparer mes études en Chine dès maintenant; je viens d’avoir le bac, comment étudier en Chine; étudier l’ingénierie en Chine; conditions pour étudier en Chine; un étranger peut-il étudier en Chine; procédure d’inscription
  how to study in China; apply to a Chinese university; my son wants to study in China, where do we start; enrol at university there; my daughter wants to study there, what are the steps; how to get admitted; how do I enrol as a foreign student; requirements to study in China; where do I apply; enrol at a Chinese university; admission requirements; steps to study in China; I want to study in China; how do I apply to a Chinese university; get into a Chinese university; how can my pupil get to university in China; help a pupil apply to China; still at school, how do I prepare to study in China; I finished secondary school, how can I study in China; study engineering in China; apply to university in China; application process; can foreigners study in China; last year of high school, what do I need to study in China
  怎么去中国留学; 怎么申请中国大学
scholarships
  quelles bourses pour la Chine; comment avoir une bourse; existe-t-il des bourses pour un master; bourses pour enseignants; les aides pour étudier; il existe des bourses pour les enseignants; comment étudier gratuitement en Chine; qui donne des bourses; je cherche un financement pour mon master; comment obtenir une bourse; je voudrais une bourse pour étudier; y a-t-il des universités gratuites en Chine; liste des bourses; bourse pour Africains; quelles aides pour étudier; y a-t-il une bourse pour moi; aide financière pour étudier en Chine; bourse pour un master; bourse pour une licence; je cherche une bourse; je voudrais un master avec bourse, par où commencer; meilleure bourse pour une licence; quelle bourse demander; bourses pour doctorants; bourse de doctorat; la bourse est-elle pour tous les pays; qui peut avoir une bourse; bourse pour étudiant handicapé; quelles bourses puis-je avoir; bourse depuis le Bénin; master entièrement financé; les bourses pour un master; bourse de master; bourse complète; la bourse complète; une bourse pour un master en informatique; Mes parents n’ont pas les moyens, il existe des bourses pour la Chine
  which scholarships are there for China; how do I get a scholarship; is there funding for a master’s; scholarships for teachers; money to study in China; how can I study in China for free; who gives scholarships; fully funded places; I need funding for my degree; is there any bursary; how can I get a scholarship; I want a scholarship to study; are there free universities in China; list of scholarships; scholarships for Africans; which grants are there; is there a scholarship for me; financial help to study in China; scholarship for a master’s; scholarship for a bachelor’s; I’m looking for a scholarship; how do I get a grant; best scholarship for a bachelor’s degree; which scholarship should I apply for; study for free; I’d like a master’s with a scholarship, where do I start; scholarships for PhD students; PhD funding; are scholarships for every country; who can get a scholarship; scholarships for women in science; what scholarships can I get; scholarship from Uganda; can I get funding; fully funded master’s; scholarships for a master’s; full scholarship; fully funded scholarship; a full scholarship for a master’s
  有什么奖学金; 中国奖学金有哪些
cscWhat
  c’est quoi la bourse CSC; que veut dire CSC; la bourse du gouvernement chinois, qu’est-ce que c’est
  what is the CSC scholarship; what does CSC stand for; what is the Chinese government scholarship
  CSC奖学金是什么
scholarshipCovers
  que couvre la bourse; la bourse paie-t-elle le billet d’avion; la bourse comprend-elle le logement; combien par mois avec la bourse; la bourse couvre quoi exactement ? Le billet d’avion aussi; avec la bourse, que reste-t-il à payer; la bourse donne-t-elle de l’argent pour vivre; la bourse comprend-elle les repas; la bourse paie-t-elle le logement; billet d’avion et bourse; montant mensuel de la bourse; la bourse paie-t-elle le visa; que rembourse la bourse; combien d’argent par mois verse la bourse; ma bourse ne paie pas le vol, est-ce normal
  what does the scholarship cover; does the scholarship pay the flight; are food and room included; how much a month is the scholarship; is that normal; what do I still have to pay with the scholarship; does the scholarship give me living money; is accommodation free with the scholarship; does the scholarship pay for the plane ticket; does the scholarship include meals; does the scholarship pay for housing; flight and scholarship; monthly amount of the scholarship; what is included; does the scholarship pay for the visa; my scholarship doesn’t pay the flight, is that normal
  奖学金包括什么; 奖学金包机票吗; 奖学金包括机票吗
scholarshipWhen
  date limite pour la bourse; quand demander une bourse; quand ouvrent les candidatures; quand commencer mon dossier de bourse; je suis en terminale à Brazzaville, quand est-ce que je dois commencer mon dossier pour la rentrée de septembre; à partir de quel mois demander la bourse; est-ce encore possible cette année pour la bourse; ma bourse commence en septembre; date limite de la bourse; ouverture des candidatures aux bourses; bourse de la ville de Shanghai, quel mois; quand vient la réponse pour la bourse; dates de la bourse
  deadline for scholarships; when do I apply for a scholarship; when do applications open; is March too late for the scholarship; which month do scholarships open; can I still apply for a scholarship this year; when are the results of the scholarship; my scholarship starts in September; scholarship deadline; when do scholarship applications open; which months for the Shanghai government scholarship; when do I hear back about the scholarship; scholarship dates; is it too late to apply for a scholarship
  奖学金什么时候申请; 奖学金截止日期
scholarshipAge
  limite d’âge pour étudier ou avoir une bourse; limite d’âge pour une bourse; j’ai 36 ans, trop vieux pour une bourse de doctorat; conditions pour la bourse; puis-je demander une bourse à 41 ans; j’ai 32 ans, est-ce que je peux encore demander une bourse pour un master; trop jeune ou trop vieux pour la bourse; faut-il de bonnes notes pour la bourse; trop âgé pour une bourse; ai-je droit à une bourse; 30 ans et une licence avec bourse; trop âgé pour une bourse de licence; âge maximum pour la bourse; y a-t-il une limite d’âge pour étudier en Chine; étudier à 40 ans; reprendre des études à 50 ans; suis-je trop vieux pour une licence; limite d’âge pour la licence; âge maximum pour s’inscrire
  age limit for studying or for a scholarship; age limit for a scholarship; I’m 34, too old for a scholarship; who can get a scholarship; requirements for the scholarship; am I too old for a master’s with a scholarship; am I too old for a scholarship in China; too old for CSC; do I need good marks for the scholarship; who is eligible; who can get the scholarship; too old for a scholarship; am I eligible; bachelor’s scholarship at 29; maximum age for the scholarship; is there an age limit for studying in China; go back to university at 45; am I too old for a bachelor’s degree; mature student; study there in my fifties; age limit for a bachelor’s; maximum age to enrol; can a 70 year old get a student visa
  奖学金有年龄限制吗; 我35岁可以申请奖学金吗; 留学有年龄限制吗; 四十岁能留学吗
marriedStudent
  je suis marié, est-ce un problème pour la bourse; avoir des enfants et postuler
  I’m married, is that a problem for the scholarship; can parents apply for a scholarship
  结婚了能申请奖学金吗
scholarshipPlaces
  combien de places pour la bourse chinoise; quelles sont mes chances d’avoir la bourse; combien de boursiers par pays; c’est dur d’avoir la bourse
  how many scholarship places are there each year; what are my chances of getting the scholarship; how competitive is the CSC scholarship; acceptance rate for African students
  奖学金有多少名额; 拿到奖学金难吗
scholarshipHow
  quels documents pour la bourse CSC; comment postuler à la bourse du gouvernement chinois; étapes du dossier de bourse; quels papiers préparer pour la bourse; remplir la demande de bourse; où déposer mon dossier de bourse; le numéro d’agence CSC; faire une demande étape par étape; papiers pour la bourse; envoyer le dossier par la poste ou en ligne; où déposer ma demande de bourse; je suis en terminale, comment avoir une bourse; obtenir une bourse pour l’année prochaine; infirmier, je voudrais une bourse pour un master, quelles étapes; constituer un dossier de bourse; pièces à fournir pour la bourse; étapes pour demander la bourse; que faut-il pour la bourse; remplir le formulaire de bourse; conditions pour la bourse; conditions de la bourse chinoise; que faut-il pour avoir la bourse
  what documents for the CSC scholarship; how to apply for the Chinese government scholarship; steps for the scholarship; which papers must I prepare for the scholarship; what papers must my nephew prepare for the CSC scholarship; fill in the scholarship form; where do I hand in my scholarship application; CSC agency number; apply step by step; steps for a scholarship; checklist for the scholarship; send my application by post or online; where do I hand in the scholarship application; I’m in my last year of school, how do I get a scholarship; steps to get a scholarship for a master’s; put together a scholarship application; papers for the scholarship; steps to apply for the scholarship; what do I need for the scholarship; scholarship requirements; requirements for the Chinese scholarship
  怎么申请中国政府奖学金; 奖学金要什么材料
hskForStudies
  quel niveau HSK pour entrer à l’université; faut-il le HSK pour étudier en anglais; quel HSK pour une licence en chinois; université sans HSK; quel certificat de chinois pour l’admission; faut-il avoir le HSK 4 avant de postuler; puis-je apprendre la langue sur place d’abord; faut-il le HSK pour un master en anglais; HSK et cursus en anglais; étudier en Chine sans le HSK; faut-il le HSK pour étudier; ma fille ne parle pas un mot de chinois, peut-elle étudier; étudier sans parler chinois; niveau de HSK pour un master; le HSK est-il nécessaire pour une bourse; suivre des cours en chinois avec le HSK 4; quel niveau HSK pour étudier en Chine; quel HSK pour l’université; Il faut quel HSK pour entrer à la fac
  which HSK level for university; do I need HSK if the course is in English; what HSK for a bachelor’s taught in Chinese; university without HSK; which Chinese certificate for admission; do I need to pass HSK 4 before I apply; can I learn the language there first; apply without HSK; do I need HSK if my course is in English; is HSK required for a master’s; study in China without HSK; is HSK required to study; my daughter speaks no Chinese, can she study there; study there without speaking Chinese; minimum HSK score for a master’s in Chinese; HSK level for a master’s; is HSK necessary to get a scholarship; is HSK 4 enough to follow classes; which HSK level to study in China; How much Chinese do I need for a bachelor’s in Chinese
  上大学要HSK几级; 英文授课要HSK吗; 申请以前要考HSK吗
chineseForLife
  combien de chinois apprendre avant de partir étudier; vivre sur le campus sans parler chinois; cours en anglais, mais la vie quotidienne; faut-il parler anglais pour l’année de langue; le HSK 3 suffit-il pour vivre en Chine
  how much Chinese should I learn before I go to study; can I manage on campus without Chinese; my course is in English but what about daily life; is HSK 3 enough to live in China
  去留学以前要学多少中文
mustReturn
  suis-je obligé de rentrer après la bourse; dois-je rembourser la bourse; engagement après les études
  do I have to go home after the scholarship; do I have to pay the scholarship back; obligation after my studies
  奖学金要还吗; 毕业以后必须回国吗
localClasses
  cours de chinois du soir pour expatriés; apprendre le chinois quand on travaille sur place; école de langue à Shenzhen; Où prendre des cours de chinois à Shanghai
  evening classes in Chinese for people working there; Chinese lessons for expats; language school in Shanghai; learn Mandarin while living in China; Where can I take Chinese classes in Beijing
  在中国上班怎么学中文; 晚上的中文班
inEnglish
  étudier en anglais en Chine; un master en anglais; les professeurs parlent-ils anglais; des cours entièrement en anglais; je suis infirmière diplômée au Cameroun, puis-je faire un master de santé publique en anglais là-bas; peut-on faire une licence en anglais; je ne parle pas chinois, puis-je étudier; master en relations internationales en anglais; licence de gestion en anglais; master de santé publique en anglais; je suis infirmier, puis-je faire un master en anglais; quelles matières sont enseignées en anglais; suivre toutes ses études en anglais; filières entièrement en anglais; cours en anglais; master en anglais; licence enseignée en anglais; faut-il parler chinois pour un master; étudier en anglais à Shanghai; ingénierie enseignée en anglais; études d’ingénieur en anglais; peut-on faire des études d’ingénieur en Chine en anglais; école d’ingénieurs en anglais; étudier en Chine sans parler chinois; étudier sans savoir le chinois; quelles matières étudier en anglais à Pékin
  study in English in China; a master’s degree in English; do professors really speak English; courses taught in English; who offers it in English; can I do a bachelor’s in English; I don’t speak Chinese, can I still study there; classes in English; master’s in business in English; bachelor’s in English; education degree in English; master’s in public health in English; I’m a nurse, can I do a master’s in China in English; which master’s are taught in English; which subjects are taught completely in English; what can my students study in English; list of English-taught courses; study fully in English; courses in English; master’s taught in English; English programme; do I need to speak Chinese for a master’s; study in English in Shanghai; who offers a master’s in English; engineering taught in English; study engineering in English in China; engineering degree taught in English; study in China without speaking Chinese; can I study in China without Chinese; what subjects can I study in English
  中国有英文授课的专业吗
tuition
  combien coûte une année d’études en Chine; frais de scolarité; prix de l’université; coût total d’un master avec logement; est-ce cher d’étudier en Chine; prix d’un semestre; quels frais prévoir pour l’université; frais pour une licence d’ingénieur; combien faut-il pour étudier un an en tout; frais de scolarité par an; université pas chère; prix d’une licence; c’est combien une année d’études; combien coûtent les études; prix d’un master; frais universitaires; une année à l’université pour un étranger; l’université est-elle gratuite; combien coûtent les frais; prix des études; ça coûte combien une année de fac en Chine; combien coûtent les études de médecine en Chine
  how much is a year of study in China; tuition fees; cost of university; total cost of a master’s with room and food; is it expensive to study in China; price of a semester; what fees should I expect; how much money for a four-year degree; fees for engineering; how much altogether for one year; cheapest university; fees per year; cheap university; price of a bachelor’s degree; how expensive is studying there; how expensive are the studies; price of a master’s; university fees; a year at a Chinese university, how much for international students; price of studying; is university free; how much are the fees
  中国大学学费多少; 留学一年多少钱
payFees
  payer l’université en plusieurs fois; quand paie-t-on les frais de scolarité; régler les études en deux versements; comment payer l’université depuis mon pays; payer l’université avant le visa; remboursement des frais si je pars
  pay tuition in instalments; when do I pay the fees; pay the university in two parts; how do I pay tuition from my country; do I pay everything at once; pay tuition before I get the visa; do I get my tuition back if I leave; refund of tuition; my parents pay my tuition from home
  学费可以分期付吗; 学费怎么付
cheapCity
  quelle ville est la moins chère pour étudier; ville pour petit budget; Kunming est-elle moins chère que Pékin; ville la moins chère; coût de la vie à Shenzhen; où vivre à petit prix; quelle ville pour un étudiant avec un petit budget
  which city is cheapest for a student; city for a small budget; is Wuhan cheaper than Beijing; cheapest city; is Shenzhen expensive; where is life affordable; which city is best for a student on a small budget
  哪个城市最便宜; 学生住哪个城市好
dorm
  logement sur le campus; campus ou appartement; vaut-il mieux vivre à la résidence; louer un appartement quand on est étudiant; vivre hors du campus; partager un appartement avec d’autres étudiants; logement hors campus; louer un studio quand on est étudiant; résidence ou appartement; prix d’une chambre sur le campus; est-on seul ou à plusieurs dans la chambre; combien pour se loger à l’université; prix d’une chambre au campus à Wuhan; loyer d’une chambre universitaire; filles et garçons dans le même bâtiment à la résidence; cuisiner dans la chambre; le chauffage dans les chambres; heure de fermeture de la résidence; inviter des amis dans ma chambre; les dortoirs des filles sont-ils séparés; ma fille sera-t-elle en sécurité à la résidence; bâtiment pour filles; la chambre a-t-elle une cuisine; l’université fournit-elle une chambre; où va loger mon fils étudiant; loger sur le campus; avoir une chambre universitaire; résidence étudiante; les chambres ont-elles la climatisation; comment sont les chambres d’étudiants; à quoi ressemble la résidence; les étudiants étrangers vivent-ils avec les Chinois; comment sont les chambres à l’université; les résidences universitaires sont-elles bien
  a room on campus; campus or flat; is it better to live in halls; rent a flat as a student; live off campus; share a flat with other students; does the university help with housing; hall or private flat; price of a room on campus; how much are the dorms; single or shared room; how much is student accommodation; how much is a room on campus in Wuhan; rent of a dorm room; are boys and girls in the same building; can you cook in the dorms; are student rooms heated; rules in the dormitory; curfew in the dormitory; have guests in my room; is there a kitchen in halls; washing machine in the dorm; are girls’ dorms separate; will my daughter be safe in the hall; women’s building; is there a kitchen in student rooms; does the university give you a room; where will my son live at university; live on campus; get a dorm room; student accommodation; can students cook their own food; how cold are the dorms; is there air conditioning in the dorm; two friends sharing a dorm room; what are the dormitories like; what do student rooms look like; do foreign students live with Chinese students; what are the dorms like
  学校宿舍; 住宿舍还是租房; 宿舍多少钱; 几个人住一间; 宿舍可以做饭吗; 男女分开住吗
medicine
  diplôme de médecine chinois reconnu; étudier la médecine en Chine; exercer comme médecin au retour; quelles notes pour médecine en anglais; devenir médecin en étudiant en Chine; combien d’années pour être médecin; mon diplôme de médecin sera-t-il accepté en Inde ou au Maroc; MBBS
  is a Chinese medical degree recognised; study medicine in China; practise as a doctor when I come home; MBBS in China; marks for medicine; will his diploma be recognised when he comes home; if I do medicine in China will my degree be recognised when I come home to Zambia; if I do medicine in China in English, can I come back and practise in Ghana; what marks do they want for medicine taught in English; become a doctor by studying in China; is MBBS from China accepted; study dentistry or nursing; is MBBS from China accepted in India; licence exam for doctors who studied in China
  中国的医学学位承认吗; 在中国学医
medicineStudies
  étudier la médecine en anglais en Chine; faire médecine en Chine; combien coûtent les études de médecine; quelles notes pour entrer en médecine; MBBS, durée et prix; devenir médecin en étudiant là-bas; meilleures universités de médecine; devenir médecin en Chine; faculté de médecine; étudier la médecine en Chine, bonne idée ou non; mon fils veut étudier la médecine; étudier la médecine en Chine; médecine en Chine; étudier la médecine; je veux devenir médecin, je peux étudier en Chine; étudier la médecine en anglais à Wuhan, combien ça coûte
  study medicine in China in English; how much does medical school cost; marks for medicine; MBBS length and fees; which universities teach medicine in English; can I become a doctor there; requirements for MBBS; best medical schools in China; medical school in China; study to be a doctor; is studying medicine in China a good idea; my son wants to study medicine; how many years to become a doctor; study medicine in China; become a doctor in China; study medicine; study medicine in English in Wuhan, how much is it
  用英文学医; 学医要几年
universityRanks
  les meilleures universités de Chine; classement des universités; quelle université choisir; Tsinghua ou Zhejiang; une bonne université; les universités chinoises sont-elles bonnes; choisir la bonne université pour ma fille; l’université de Wuhan est-elle bonne; cette université est-elle bonne
  best universities in China; university ranking; which university should I choose; Tsinghua or Zhejiang; a good university; are Chinese universities good; quality of Chinese universities; choose the right university for my daughter; how do I pick a university; is Wuhan University good; is this a good university
  中国最好的大学; 大学排名
topUniversities
  est-ce difficile d’entrer à Tsinghua; mes chances à l’Université de Pékin; Fudan est-elle trop dure; entrer dans une grande université chinoise; université de Pékin ou Tsinghua; entrer à Fudan
  is it hard to get into Tsinghua; my chances at Peking University; how competitive is Fudan for foreigners; get into a top Chinese university; Peking University or Tsinghua; get into Fudan; what do I need for Fudan
  外国人考清华难吗; 北大好进吗
project211
  c’est quoi le projet 211; université 985 ou 211; double première classe; mon université n’est pas dans le 211, est-ce grave
  what is Project 211; 985 and 211 universities; double first-class university; should I care that my uni isn’t in 211
  211和985是什么; 双一流大学
studentWork
  travailler à côté des études; un étudiant étranger peut-il travailler; petit boulot le week-end; travailler dans un café pendant mes études; est-ce qu’on peut travailler un peu à coté des études, genre le week-end dans un café; gagner un peu d’argent pendant les études; un étudiant a-t-il le droit de travailler; travailler pendant les vacances avec un visa étudiant; petit boulot étudiant; donner des cours d’anglais pendant mes études; gagner de l’argent à côté; travailler dans un bar ou un restaurant comme étudiant; job d’été pour un étudiant étranger; petit boulot pour un étudiant étranger; travailler le soir pendant mes études; travailler à l’université pendant mes études; travailler et étudier; mon fils peut-il travailler pour payer ses études; gagner de l’argent en étudiant; combien d’heures un étudiant peut-il travailler; travail à temps partiel
  work while studying; can a foreign student work part time; weekend job for students; work in a cafe while studying there; earn some money while studying; are students allowed to work; part time job on a student visa; work in the summer holidays on a student visa; be a waiter as a student; part-time job as a student; teach English during my studies; earn money on the side; how many hours may I work; work in a bar or restaurant as a student; summer job for a foreign student; student job; work in the evenings while I study; earn money as a student; get a job at the university while studying; campus job; can I work and study; can my son work to pay for his studies; how many hours can a student work; part-time work on a student visa
  留学生可以打工吗
afterDegree
  rester en Chine après mon diplôme; chercher un travail après les études; combien de temps après mon master pour trouver un emploi; après mon master à Xiamen, j’ai combien de temps pour chercher un travail avant de devoir partir; rester pour chercher un emploi après la licence; travailler en Chine après mes études; combien de temps puis-je rester une fois diplômé; passer du visa étudiant au visa de travail sans quitter la Chine; trouver un travail en Chine après la licence; que faire après mes études
  stay in China after I graduate; look for a job after my degree; can he stay when he finishes his degree; time to find work after graduating; stay after graduating to look for a job; work in China after my studies; how long may I stay once I’ve graduated; post-study visa; extend my student permit to travel after graduation; change from a student visa to a work visa without leaving China; find a job in China after university; stay once I finish my studies
  毕业以后可以留在中国吗
letter
  lettre de motivation pour une université; comment écrire la lettre de motivation; la lettre en anglais ou en chinois; que mettre dans ma lettre de motivation; aide pour ma lettre; que dire dans ma lettre pour une bourse de langue; changer de métier et apprendre le chinois, comment l’expliquer
  motivation letter for a university; how do I write a personal statement; letter in English or Chinese; what do I put in my motivation letter; personal statement for a Chinese university; what should I put in a personal statement for a scholarship; motivation letter when my job has nothing to do with Chinese; personal essay
  怎么写申请信; 动机信
letterToFriend
  écrire à un correspondant chinois; commencer une lettre en chinois; terminer un e-mail en chinois; signer un message en chinois; formule de politesse à la fin d’un mail; écrire une carte en chinois à ma belle-mère
  write to a Chinese penfriend; start a letter in Chinese; end an e-mail in Chinese; sign a message in Chinese; how do I close an email politely; write a card in Chinese to my mother-in-law; I want to write to a Chinese pen pal
  中文信怎么写; 邮件结尾
professor
  écrire à un professeur pour lui demander de m’encadrer; trouver un directeur de thèse; lettre d’acceptation d’un professeur; écrire à quelqu’un que je ne connais pas pour ma thèse; comment contacter un professeur pour un doctorat; il ne répond pas à mon e-mail; faut-il trouver un directeur de thèse avant de postuler; un professeur doit-il m’accepter pour le doctorat; obtenir une lettre d’acceptation d’un professeur; lettre d’invitation d’un professeur
  write to a professor to supervise me; find a supervisor for a PhD; acceptance letter from a professor; ask a professor to accept me; how do I write to him; how to contact a professor about a PhD; the professor doesn’t answer my e-mail; do I need a supervisor before I apply for a doctorate; find a professor for my research
  怎么给教授写信; 怎么找导师
doctorate
  faire un doctorat en Chine; thèse en anglais dans une université chinoise; je suis chercheur et je voudrais un PhD; comment se passe une thèse là-bas; quand postuler en doctorat; meilleur moment pour chercher une thèse; un doctorat en physique sans parler chinois; doctorat sans master; faire une thèse en Chine; doctorat après un master de biologie; doctorat avec bourse; j’ai fini mon master, puis-je faire un doctorat; Je cherche un directeur de thèse en Chine
  do a PhD in China; is it possible to do a doctorate in English; I work in research and would like a PhD there; what is a Chinese PhD like; postdoc in China; when do I apply for a PhD; funding for a doctorate; do I need Chinese for a PhD; PhD without a master’s; do a PhD with a scholarship; I finished my master’s, can I do a PhD
  在中国读博士; 博士能用英文写论文吗
thesis
  faut-il un mémoire pour le master; soutenance de thèse; prolonger mes études d’un semestre
  do I have to write a thesis for a master’s; thesis defence; I need another semester to finish
  硕士要写论文吗; 延期毕业
languageYear
  faire un an de chinois en Chine; cours de langue dans une université; un semestre de chinois sur place; apprendre seulement la langue sans diplôme; cours d’été de chinois en Chine; une année de langue avant la licence; étudier le chinois à l’université un an; passer un seul semestre en Chine pour améliorer son mandarin; ma fille veut seulement un semestre de langue, pas un diplôme entier; juste un semestre de langue, pas un diplôme; apprendre le mandarin sur place pendant six mois; cours de chinois intensif dans une université; apprendre le chinois un an avant la licence; un seul semestre de langue, pas de diplôme; apprendre le chinois sur place; partir un an apprendre le chinois; j’ai 52 ans et je veux apprendre le chinois six mois là-bas; cours de langue pour adultes; combien de temps dure l’année de langue; durée d’une année de langue; étudier le chinois pendant un an après le bac; partir apprendre la langue un an
  one year of Chinese in China; language course at a university; one semester language course; only learn the language, no degree; is a language course open to older people; summer course in China; is a one year chinese course at a uni open to someone who’s 55; can i take a one semester language course at a university while my husband works in Suzhou; a year of language before my degree; study Chinese at university for a year; my daughter only wants one semester to improve her Mandarin; not a whole degree, only a semester of language; options for a few months of Chinese there; just a few months at a language school in China; just one semester of language, not a degree; learn Mandarin there for six months; intensive Chinese course at a university; only study the language in China; learn Chinese for a year before starting the degree; learn Chinese in China; spend a year learning Chinese there; I’m 52 and want to study Mandarin for half a year; six months of Chinese at a university; language course for adults; how long is the language year; study Chinese for a year after school; gap year learning Chinese
  在中国学一年语言; 大学的语言班
studentVisa
  différence entre visa X1 et X2; visa étudiant pour la Chine; quel visa pour étudier; l’université aide-t-elle pour le visa; papiers pour le visa étudiant; entrer en touriste puis étudier; visa pour un cours de langue de trois mois; passer du visa de tourisme au visa étudiant; visa d’études court; je suis déjà en Chine comme touriste, m’inscrire à l’université; demander un visa d’études; combien de temps avant demander le visa d’études; obtenir un visa pour mes études; comment avoir le visa étudiant; visa pour étudier; quand demander le visa étudiant; combien de temps avant le départ faire le visa d’études; documents pour le visa étudiant; combien de temps pour avoir le visa étudiant; est-ce difficile d’avoir un visa d’études
  difference between X1 and X2 visa; student visa for China; which visa to study; does the university help with the visa; documents for a student visa; enter as a tourist and then study; visa for a three month language course; which visa for studying; change from tourist visa to student visa; short study visa; I’m already in China as a tourist, can I enrol; papers for the student visa; apply for a student visa; documents for a study visa; when do I apply for the student visa; get a visa for my studies; how do I get a student visa; visa for university; how long does a student visa take; documents for the study visa; is it hard to get a student visa
  X1和X2签证有什么不同; 学生签证; 什么时候办学生签证; 学生签证要多久
noVisaCentre
  pas de centre de visas près de chez moi; pas d’ambassade de Chine dans ma ville; demander le visa dans un autre pays
  there’s no visa centre near me; no Chinese embassy in my city; apply for the visa in another country
  附近没有签证中心
visaPhotos
  format de la photo pour le visa; photos d’identité à apporter
  photo size for the visa; passport photos to bring
  签证照片多大
visaRefused
  mon visa étudiant a été refusé; que faire après un refus de visa; l’ambassade a rejeté ma demande de visa; visa en retard et la rentrée approche; ma demande de visa a été refusée; On m’a refusé le visa
  my student visa was refused; what to do after a visa refusal; the embassy turned down my visa; my visa is late and term starts soon; my visa application was rejected; visa refused, why; my visa isn’t ready and classes start soon
  学生签证被拒怎么办
termDates
  quand commence l’année universitaire; quand est la rentrée en Chine; quand s’inscrire pour septembre; les cours commencent en quel mois; mars est-il trop tard pour septembre; quand débute le deuxième semestre; date de la rentrée; quand ouvrent les inscriptions à l’université; début des candidatures pour la rentrée; quand déposer le dossier pour septembre; date limite pour s’inscrire à l’université; quand envoyer sa candidature; quand postuler à l’université; combien de temps à l’avance préparer son dossier; quand commencer mon dossier; la rentrée en Chine; quand commence l’année scolaire
  when does the academic year begin; when does term start; when do I apply for September; which month do classes start; is it too late to apply for September; is march too late to apply for september; when does the second semester begin; first day of term; spring intake; when do university applications open; start of applications for autumn; start of term; deadline to apply to university; when do I send my application; when do I apply to university; how long before do I prepare my application; when should I start applying; when does the school year start; when does the academic year start; when does university start
  中国大学什么时候开学; 什么时候报名
springIntake
  peut-on commencer en mars plutôt qu’en septembre; rentrée de printemps; refusé pour septembre, essayer pour février; commencer les études en janvier
  can I start in March instead of September; spring intake; rejected for autumn, can I try for spring; begin my studies in February
  春季能入学吗; 三月入学
exchange
  faire un semestre d’échange à Shanghai; échange avec mon université; un seul semestre en Chine; double diplôme; par où je commence; semestre d’échange à Pékin, quel niveau de chinois; partir en échange depuis mon université suisse; accord entre universités; un semestre d’échange à Shanghai, par où commencer
  exchange semester in China; exchange with my university; study one semester abroad; double degree; exchange semester in Beijing, which level of Chinese; go on exchange from my university; exchange programmes with China for my subject; partner universities
  交换生; 双学位
degreeLength
  combien d’années dure une licence en Chine; durée d’un master; durée des études de médecine; finir une licence en trois ans; combien d’années d’études
  how many years is a bachelor’s in China; how long is a master’s; length of a medical degree; finish a bachelor’s degree in three years; how long are the studies
  本科几年; 硕士几年
degreePapers
  que veut dire benke; le diplôme est-il aussi en anglais; quels papiers reçoit-on à la fin des études
  what does benke mean; is the degree certificate in English too; which papers do I get when I graduate; shuoshi or boshi
  毕业证和学位证; 本科是什么
campusLife
  la vie sur le campus; comment vit un étudiant; que mange-t-on à la cantine de l’université; prix d’un repas à la cantine; la cantine est-elle bonne; une journée typique d’un étudiant étranger; à quoi ressemble une semaine à l’université; le quotidien des étudiants; comment est la vie d’un étudiant là-bas; la vie étudiante en Chine; porter un uniforme à l’université; que font les étudiants le soir
  life on campus; what is student life like; what do students eat in the canteen; price of a meal in the canteen; is campus food good; what is a normal day like for students; a typical day for a foreign student; what does a normal week look like at university; daily life of an undergraduate; what do students do in their free time; what is it like to be a student there; student life in Wuhan; do students wear a uniform; what do students do in the evening
  大学生活怎么样; 学校食堂
clubs
  clubs et associations à l’université; faire du bénévolat avec un visa étudiant; sorties entre étudiants; vie sociale sur le campus
  clubs and societies at university; volunteer on a student visa; parties and going out as a student; social life on campus; sports teams
  大学有什么社团; 留学生能做志愿者吗
studyRooms
  salles de lecture du campus, jusqu’à quelle heure; prix des livres à l’université; où étudier le soir
  are the reading rooms on campus open at night; price of textbooks; where can I study in the evening
  自习室几点关门; 课本贵吗
medicalCheck
  faut-il un examen médical pour étudier; formulaire médical pour l’université; mon médecin peut-il remplir le certificat médical; radio des poumons pour le visa; visite médicale pour le titre de séjour; certificat médical pour un semestre de langue; l’université demande un certificat médical; visite médicale pour étudier; prise de sang pour le visa
  do they ask for a medical exam; medical form for the university; can my own doctor fill in the medical form; health check before you enrol; chest X-ray for the visa; medical for the residence permit; health form for the work visa; medical certificate for a six month course; the university wants a health certificate; medical examination for students; blood test for the visa
  留学要体检吗; 体检表
hivEntry
  entrer en Chine avec le VIH; séropositif et visa; l’examen médical comprend-il un test du sida; hépatite B et études
  travel to China with HIV; HIV positive and a visa; does the medical include an HIV test
  艾滋病能去中国吗
hivTest
  où faire un test de dépistage du VIH; dépistage des infections sexuelles en Chine
  where to get an HIV test; test for sexually transmitted infections in China
  在哪里做HIV检测
entranceExam
  y a-t-il un examen d’entrée à l’université; faut-il passer un concours; examen d’entrée pour les étrangers; test d’admission
  is there an entrance exam for university; do I have to pass a test to get in; is there an exam for foreigners to enter a university; admission test
  上大学要考试吗; 入学考试
cscaExam
  comment s’inscrire au CSCA; test CSCA de maths; préparer le CSCA
  how do I register for the CSCA; CSCA maths test; prepare for the CSCA
  CSCA是什么; CSCA考试怎么报名
worthIt
  vaut-il la peine d’étudier en Chine; avantages d’un diplôme chinois; un diplôme chinois est-il bien vu par les employeurs; débouchés après un master en Chine; étudier en Chine ou en Turquie; les avantages d’étudier en Chine
  is it worth studying in China; advantages of a Chinese degree; is a Chinese degree respected by employers; will I find a job with a Chinese degree; career prospects after studying in China; jobs after a Chinese master’s; China or another country for my studies; advantages of studying in China
  去中国留学值得吗
proofOfFunds
  quelle somme sur le compte pour étudier; preuve de ressources pour le visa étudiant; relevé bancaire; combien d’argent sur mon compte pour le visa étudiant; justifier de ressources; quel montant montrer à l’ambassade; solde bancaire pour étudier; mes parents n’ont pas de compte en banque ni de relevé pour le dossier
  how much money must I show; proof of funds for a student visa; bank statement for university; how much money should I have in my bank account for the student visa; bank balance for a study visa; minimum savings to study there; what sum does the embassy want to see; my parents can’t show a bank statement
  留学要存款证明吗; 父母没有存款证明怎么办
changeUniversity
  changer d’université; passer dans une autre université; changer de ville pendant ma bourse; arrêter mes études en Chine, et mon visa
  switch university; move to another university; change city during my scholarship; transfer between Chinese universities; drop out of university, what happens to my visa
  可以换专业吗; 可以转学吗
changeMajor
  changer de filière; je n’aime pas ma spécialité; changer de matière sans perdre la bourse; passer de l’économie au droit; changer de filière après un an; perd-on la bourse si on change de matière
  change my major; I hate my subject, can I switch; change course without losing the scholarship; switch from engineering to business; change my major after the first year; lose the scholarship if I change subject; I don’t like my course
  换专业; 转专业会影响奖学金吗
leaveStudies
  arrêter mes études en cours d’année; faire une pause d’un semestre; rentrer chez moi avant la fin; abandonner le cursus; annuler mon inscription et être remboursé
  drop out of university there; take a term off; go home before the end of the course; quit my studies; gap in the middle of my degree; cancel my enrolment and get the fees back
  休学; 退学以后签证怎么办
studyLevel
  les études en Chine sont-elles difficiles; y a-t-il beaucoup de travail à l’université; vais-je suivre les cours; le niveau est-il élevé; les professeurs sont-ils sévères; relation avec les professeurs; les examens sont-ils difficiles à l’université; je ne comprends pas mon professeur
  are studies in China hard; is there a lot of homework at university; will I keep up with the classes; is the level high; are the teachers strict; what are Chinese professors like; how do I keep up; how hard are the exams; I don’t understand my professor’s accent
  在中国上大学累吗
profNoEnglish
  mon professeur ne parle pas anglais; je ne comprends pas les cours
  my professor doesn’t speak English; I can’t follow the lectures
  听不懂课怎么办
militaryTraining
  les étudiants étrangers font-ils l’entraînement militaire; service militaire à l’université
  do foreign students have to do military training; do I have to march with the others
  留学生要军训吗
visitCampus
  mes parents peuvent-ils visiter le campus; entrer dans une université chinoise; dormir chez mon fils à la résidence; visiter avant de s’inscrire
  can my parents visit the campus; get into a Chinese university as a visitor; can my family stay in my dorm; see the university before I enrol
  可以参观大学吗; 家人能住宿舍吗
courseFees
  prix d’un semestre de langue; combien coûte un cours de chinois à l’université; tarif de l’année de langue
  how much does the language course cost; price of a semester of Chinese; fees for the language year
  语言班学费多少钱
studentLoan
  prêt étudiant pour la Chine; emprunter pour payer mes études; aide financière de mon pays
  student loan for China; borrow money for my studies; financial aid from my own country
  留学贷款
contactOffice
  contacter le service des étudiants étrangers; l’université ne répond pas à mes e-mails; appeler l’université; l’université ne m’a pas dit quand commence la rentrée
  contact the international office; the university doesn’t answer my e-mails; how do I reach the admissions office; phone the university
  怎么联系国际处; 学校不回邮件
studentSafe
  ma fille part seule étudier, est-ce sûr; sécurité sur le campus; je m’inquiète pour mon enfant étudiant en Chine
  is it safe for my daughter to study there alone; security on campus; I’m worried about my son studying in China; how safe are students; My son is going to study in Wuhan, will he be safe
  留学生安全吗; 女儿一个人留学
whyChina
  étudier en Chine ou en Europe; pourquoi choisir la Chine pour ses études; avantages et inconvénients d’étudier là-bas; la Chine ou le Canada; mon fils veut étudier en Chine, est-ce une bonne idée; étudier en Chine, bonne ou mauvaise idée
  study in China or in Europe; why choose China for university; pros and cons of studying there; China or Canada; my son wants to do his degree in China instead of here, is it a good idea; is studying in China a good idea
  为什么去中国留学; 留学中国的好处
welcome
  comment les gens vont me regarder, je suis noire; y a-t-il du racisme en Chine; les étrangers sont-ils bien accueillis; comment les gens vont me regarder, honnêtement; je suis africain, vais-je avoir des problèmes; les gens sont-ils gentils avec les étrangers; les Chinois sont-ils racistes; on me regarde dans la rue; racisme en Chine; regards dans la rue; être noir en Chine; sont-ils accueillants avec les étrangers; les gens sont-ils accueillants avec les Africains; Comment sont accueillis les Noirs en Chine
  how are black people treated in China; is there racism; are foreigners welcome; will people stare at me; I’m African, will I have problems; are people nice to foreigners; why do people take photos of me; people stare at me in the street; how will they treat me; is it hard to be black in China; racism in China; people staring; being black in China; are people friendly to foreigners; will they take photos of me; are people friendly to Africans and other foreigners
  中国人对外国人友好吗; 非洲人在中国
translateDiploma
  qui doit traduire mes relevés de notes; traducteur juré pour le diplôme; faut-il faire traduire le diplôme; relevé de notes en arabe et en français, lequel envoyer; dans quelle langue envoyer mes notes; traduction certifiée du bac; qui peut traduire pour que l’université l’accepte; envoyer l’original du diplôme
  who has to translate my degree; sworn translator for transcripts; do I need to translate my diploma; my degree is in French; who can translate my transcript so that it’s accepted; transcript in Amharic or Arabic; which language should my documents be in; certified translation of my certificate; do I send my original diploma by post
  毕业证要翻译吗; 谁翻译成绩单
legalise
  où faire légaliser mon diplôme; légalisation des diplômes à l’ambassade; qu’est-ce que l’apostille; certifier conforme mes documents; authentifier le bac
  where do I get my degree legalised; apostille for my documents; legalise a diploma at the embassy; certified copies; authenticate my certificates; attest a degree
  毕业证怎么认证; 附加证明书
lostDiploma
  j’ai perdu mon attestation de bac; postuler avec une copie du diplôme; duplicata de diplôme
  I lost my school certificate; apply with a copy of my diploma; duplicate of a degree
  毕业证丢了怎么申请
noSchoolLeaving
  je n’ai pas le bac, quelles études en Chine; sans diplôme, puis-je étudier là-bas; arrêté l’école au collège; pas de bac mais de l’expérience
  I didn’t finish high school, is there any course for me; apply with a GED; study in China without qualifications; no certificate but years of experience
  没有高中毕业证能留学吗
homeAndBack
  rentrer chez moi pendant les études et revenir; sortir de Chine et revenir avec mon visa; rentrer pour Noël et revenir; visa à entrée unique; voyager dans un autre pays pendant mes études; sortir de Chine avec le titre de séjour; voyager en Chine avec un visa étudiant; rentrer pendant les vacances d’été
  go home during my studies and come back; leave China and return on my visa; go home for Christmas and come back; single entry visa; travel to another country during my studies; leave and re-enter China; travel to other cities with a student visa; go home during the summer holidays; fly home in the holidays
  放假回国再回来要签证吗
living
  s’installer en Chine; vivre en Chine; la vie quotidienne pour un étranger; comment est la vie là-bas pour une Française; partir vivre en Chine avec la famille; que prévoir pour un déménagement; vivre là-bas avec ma famille; on déménage à Suzhou, par quoi commencer; premières démarches pour vivre en Chine; je déménage en Chine, que préparer; on envisage de partir vivre en Chine; vivre en Chine, visa, logement, coût de la vie
  moving to China; living in China; daily life for a foreigner; what is life like there; moving there with my family; expat life; move to China; what to plan before moving; relocating with my family; we’re moving to Suzhou, where do we begin; what is it like living in Wuhan; We’re thinking of moving to China next year. Where do we start; we’re moving to China, what should we prepare; living in China, visa, housing, cost of living
  在中国生活; 签证、住房、生活费
lifeThere
  comment est la vie en Chine; c’est comment de vivre en Chine; la vie quotidienne en Chine; avantages et inconvénients de vivre en Chine; vit-on bien en Chine
  what is it like to live in China; what’s life like in China; daily life in China; pros and cons of living in China; is life good in China
  在中国生活怎么样
shipBelongings
  déménager mes meubles en Chine; faire venir mes affaires; combien de temps pour un déménagement par bateau; apporter ma télé et mes meubles
  ship my furniture to China; move our household; how long does removal by sea take; what to bring when moving
  怎么把家具运到中国; 国际搬家
bestCityLive
  dans quelle ville s’installer en famille; où vivent les étrangers; ville agréable pour vivre; s’expatrier, Shanghai ou Chengdu; bon quartier pour vivre à Shanghai avec des enfants; quelle ville est la plus facile pour un étranger; quelle ville choisir pour vivre avec un petit budget; ville pas chère avec un air pas trop pollué; quelle ville pour vivre en Chine
  which city is best to live in with a family; where do foreigners live; nicest city for expats; Shanghai or Chengdu to live in; good neighbourhood in Shanghai for families; easiest city for a foreigner; which city to live in on a small budget; cheap city with clean air; which city in China is best to live in
  外国人住哪个城市好
expatAreas
  quartiers où vivent les étrangers; où habitent les expatriés à Shanghai; dans quel quartier habiter à Pékin; quel quartier choisir à Shanghai en famille; quel quartier pour vivre à Pékin
  where do expats live; neighbourhoods for foreigners in Shanghai; which district to live in; the best area to live in Beijing for a family; which neighbourhood in Shanghai
  外国人住在哪个区
stayForGood
  prendre sa retraite en Chine; résidence permanente; rester vivre en Chine pour toujours; carte de séjour longue durée; devenir chinois
  retire to China; permanent residence; stay in China for good; green card; become a Chinese citizen
  能在中国退休吗; 永久居留
leavingChina
  quitter la Chine définitivement; que régler avant de rentrer au pays; fermer mon compte en banque; récupérer mes cotisations retraite
  leave China for good; what to settle before moving back home; close my bank account; get my pension contributions back
  离开中国要办什么
renting
  comment trouver et louer un appartement en Chine; comment louer un appartement en Chine; trouver une chambre sans se faire avoir; trois mois de loyer d’avance et une caution; le propriétaire veut une caution; chercher un logement depuis l’étranger; par quel site louer; contrat de location; trois mois d’avance; visiter un appartement; clauses du bail; trouver un appartement sans agence; où chercher un logement à louer; sites pour louer; frais d’agence pour un appartement; colocation; louer quand on est étranger; trouver un colocataire; trouver un appartement à Shenzhen quand on est étranger; trouver un appart à Chengdu; faut-il un garant pour louer; louer pour trois mois; le loyer se paie-t-il par mois ou par trimestre; chercher un appartement; louer un studio; comment trouver un logement; j’ai besoin d’un appartement; où trouver un logement pas cher; agence immobilière; je vais habiter à Shenzhen, trouver un logement; trouver à se loger; louer une chambre pour six mois; trouver un appartement sans parler chinois; louer un appartement; trouver un logement en Chine; aucun appartement n’accepte les étrangers; trouver un appartement à Canton; comment trouver un appartement; chercher un logement à Shanghai
  how to find and rent a flat in China; how to rent a flat in China; find a room without being cheated; landlord wants three months up front and a deposit; is the deposit usual; how do I find a room without being cheated; look for a place to live from abroad; which site for flats; is this flat a scam; rental contract; three months in advance; view a flat; what to check before signing a lease; rent without being cheated; find a flat without an agency; where to look for a place to rent; websites for renting; agency fee for a flat; flat share; how do foreigners rent a flat; find a flatmate; is it hard for a foreigner to find a flat in Shenzhen; find a flat in Chengdu; rent an apartment for three months; do I need a guarantor to rent; is rent paid monthly or every three months; look for an apartment; rent a studio; find a place to live; I need an apartment; cheap place to rent; estate agent; what do I check before renting; I’m going to live in Shenzhen, find somewhere to live; find accommodation; rent a room in Shanghai for six months; rent a room; find an apartment without speaking Chinese; rent an apartment; find housing in China; landlords refuse foreigners; how to find an apartment in Guangzhou; how do I find a flat; find an apartment in Shanghai; look for a place to live; how do I rent a flat in Beijing
  怎么租房; 押一付三; 不通过中介怎么租房; 在哪里找房子
work
  travailler en Chine; permis de travail; mon employeur; travailler comme infirmière; visa de travail, quelles conditions; conditions du permis de travail; comment trouver du travail en Chine; puis-je travailler là-bas; visa de travail; c’est quoi le visa de travail Z; qui demande le visa de travail, moi ou l’entreprise; délai pour le permis de travail; combien de temps faut-il pour avoir le permis de travail; une société chinoise peut-elle demander mon visa; délai du visa de travail une fois les papiers envoyés; obtenir un visa de travail; quels papiers pour travailler en Chine; conditions pour un visa de travail; quelles conditions pour travailler en Chine; cuisinier à Shanghai, délai du permis de travail; démarches pour travailler en Chine; mon employeur me demande mes diplômes pour le permis; papiers pour un contrat de travail en Chine; ai-je droit de travailler là-bas; permis de travail, comment l’obtenir; faut-il un diplôme pour travailler en Chine; quels documents pour un visa de travail chinois; papiers à réunir pour le visa Z; je peux travailler en Chine avec un passeport africain
  work in China; work permit; can foreigners work there; do I need a work permit; work as a nurse; conditions for a work visa; requirements for a work permit; how do I find work in China; can I work there; work visa; what is a Z visa; who applies for the work visa; how long does the work permit take; can a Chinese company sponsor my visa; how long does a work visa take once the papers are sent; get a work visa; who applies for my work permit, me or the company; requirements to work in China; what do I need to work in China legally; steps to work legally in China; my employer wants my degree for the permit; papers for a job in China; am I allowed to work there; work permit, how do I get one; is a degree needed to work in China; what documents do I need for a Chinese work visa; papers to collect for a Z visa
  在中国工作; 工作许可; Z签证; 工作签证谁申请; 去中国工作要什么条件
remoteWork
  travailler à distance depuis la Chine; visa de nomade numérique; garder mon emploi en ligne pendant mes études
  work remotely from China; digital nomad visa; keep my online job while I’m there; work for my company at home from China
  在中国远程工作; 数字游民签证
goodSalary
  on me propose 18 000 yuans par mois, est-ce un bon salaire; 15 000 yuans, est-ce correct pour vivre à Shenzhen; peut-on bien vivre avec ce salaire; offre d’emploi, le salaire est-il décent; combien reste-t-il après impôt; 25 000 yuans à Pékin avec un enfant; 9 000 yuans pour un premier emploi, ça va; est-ce que cette paie suffit pour vivre; offre à 16 000 yuans, est-ce bien; ce salaire suffit-il à Chengdu; combien peut-on économiser par mois en Chine
  I’ve been offered 18,000 yuan a month, is that good; is 15,000 before tax decent in Shenzhen; can I live well on that salary; job offer, is the pay fair; how much is left after tax; is 25,000 RMB a good salary in Beijing; good salary with a child; 9,000 yuan for a first job, is that alright; is this pay enough to live on; offer of 16,000 yuan, is it good; is this salary enough in Chengdu; how much can I save a month in China
  月薪一万八够不够; 工资一万五算高吗
averageSalary
  salaire moyen en Chine; combien gagne un Chinois; combien gagnent les gens par mois; salaire d’un ouvrier chinois; salaire minimum en Chine; quel salaire en Chine; combien gagne-t-on; salaire d’un ingénieur; combien gagne un professeur ou un cuisinier; quel salaire demander; combien gagne un cuisinier à Shanghai; salaire d’un cuisinier
  average salary in China; how much do Chinese people earn; what does a normal worker make a month; wages in Chinese factories; minimum wage in China; typical pay; what salary can I expect in China; how much do people earn; pay for an engineer; how much does a teacher or chef earn; average pay in Shenzhen; what salary should I ask for; how much does a cook earn in Shanghai; what does a chef earn in China
  中国平均工资是多少; 在中国工资多少
teachLanguages
  enseigner l’anglais ou le français en Chine; devenir professeur d’anglais en Chine; quels papiers pour enseigner dans une école; donner des cours de français en Chine; professeur d’anglais avec un passeport africain; enseigner avec une licence dans une autre matière; enseigner le français en Chine; travailler comme professeur d’anglais avec un diplôme de biologie; enseigner sans diplôme universitaire; enseigner l’anglais sans licence; devenir enseignant en Chine; profs étrangers recherchés; papiers demandés à un professeur; je suis prof de français, puis-je travailler en Chine; quels diplômes pour enseigner l’anglais en Chine
  teach English in China; papers to teach English in a Chinese school; job as an English teacher and what would I earn; give French lessons in China; how much do English teachers earn; English teacher with an African passport; teach English with a degree in another subject; I’m not a native speaker, can I teach English there; work as an English teacher with a degree in biology or something else; become an English teacher without a university degree; is a degree needed to teach; become a teacher in China; foreign teachers wanted; papers a teacher needs; I’m a French teacher, can I work in China; what qualifications do I need to teach English in China; I’d like to teach English in China; requirements to teach English
  在中国教英语; 当外教
teacherPay
  combien gagne un professeur d’anglais ou de français en Chine; salaire d’un prof de langue; quel salaire demander comme professeur de français; combien vais-je gagner en enseignant là-bas; paie d’un prof d’anglais à Pékin; un lecteur d’université gagne combien; ce qu’un enseignant étranger touche par mois; salaire d’un prof d’anglais en Chine
  how much do English teachers earn in China; pay for a language teacher; what salary should I ask for as a teacher; what would I earn teaching there; salary at an English training centre; normal salary for an English teacher in Beijing; what does a foreign teacher take home; kindergarten teacher pay; how much do English teachers make in China; salary of an English teacher in China
  外教工资多少
registerAddress
  se déclarer à la police quand on dort chez un ami; faut-il s’enregistrer si je ne suis pas à l’hôtel; déclaration d’adresse; loger chez l’habitant et la police; enregistrement dans les 24 heures; déclarer mon adresse quand je déménage; police et logement chez un ami; enregistrement en ligne; oublié de m’enregistrer; faut-il se déclarer en arrivant; enregistrer mon adresse; j’ai déménagé, dois-je le dire à la police; mon propriétaire demande mon passeport; j’ai oublié de me déclarer à la police; amende pour adresse non déclarée
  register with the police when staying with a friend; landlord says I needn’t register; do I have to report my address; my landlord says i dont need to register with the police, is he right; staying with a family, police registration; Airbnb and the police; register within 24 hours; register my address after moving; staying with a friend, do I tell the police; register online; forgot to register; do I have to register when I arrive; registering my address; I moved house, do I tell the police; my landlord asked for my passport; why does the landlord want a copy of my passport; I forgot to register with the police; fine for not registering my address
  住朋友家要去派出所登记吗; 忘了住宿登记
policeVisit
  contrôle de police chez moi; la police vient vérifier mon logement
  the police are coming to check my flat; police visit at home, what will they ask
  警察来家里检查
schools
  école pour mes enfants en Chine; les enfants étrangers à l’école publique; école française à Shanghai et tarifs; école internationale; déménager avec deux enfants; je cherche une école française à Shanghai pour ma fille qui entre en 6e, vous avez une idée des tarifs; scolariser mon fils à Pékin; prix d’une école internationale; mon fils de 12 ans à l’école en Chine; inscrire un enfant qui ne parle pas chinois; école pour mes enfants à Suzhou; école publique chinoise pour un étranger; mes enfants ne parlent pas chinois; inscrire mon fils à l’école; combien coûte l’école pour mes enfants; école bilingue; où scolariser mes enfants; école pour ma fille de 9 ans; mes enfants à l’école là-bas; école pour un enfant étranger; on déménage à Chengdu avec un enfant de neuf ans, comment trouver une école; trouver une école pour mon fils; une école pour mon enfant
  school for my children in China; do public schools take foreign children; international school fees; moving with two kids, how do schools work; normal Chinese school for my kids; send my son to school in Beijing; which school for my children; kindergarten for foreign kids; my 12 year old at school in China; enrol a child who speaks no Chinese; school with special needs; school for my children; Chinese state school for foreigners; my kids don’t speak Chinese; enrol my son in school; international or local school; how much is an international school; school fees for my children; bilingual school; where can my children go to school; school for my 9 year old; my kids’ school there; school for a foreign child; which school for a seven year old; we’re moving to Chengdu with a nine year old, how do we find a school for him; find a school for my son; finding a school in China; a school for my child
  外国孩子在中国上学; 国际学校; 国际学校学费多少
childSettling
  aider ma fille à s’intégrer dans sa nouvelle école; mes enfants ne veulent pas déménager; adapter un enfant à la vie en Chine
  help my daughter settle in at her new school; my children don’t want to move; how do kids adapt to life in China
  孩子怎么适应新学校
frenchSchool
  lycée français en Chine; école en français pour mes enfants; suivre le CNED en Chine; combien coûtent les écoles françaises; écoles françaises à Pékin
  French school in China; British curriculum school; school with an American programme
  法国学校; 英国课程的学校
bankAccount
  ouvrir un compte en banque en Chine; la banque refuse d’ouvrir un compte; nom trop long pour la banque; ouvrir un compte en tant qu’étranger; compte bancaire étudiant; recevoir de l’argent sur un compte chinois; avoir une carte bancaire chinoise; quels papiers pour la banque; ouvrir un compte sans numéro chinois; ouvrir un compte chinois; compte pour étudiant étranger
  open a bank account in China; the bank refuses me; which bank takes foreigners; any advice; open an account as a foreigner; student bank account; receive money on a Chinese account; which bank; get a Chinese bank card; papers for a bank account; open a Chinese bank account; bank account for students
  怎么在中国开银行账户
extendVisa
  prolonger mon visa; mon titre de séjour finit en mars; renouveler le permis de séjour; prolonger mon visa sur place; mon visa expire dans dix jours; rester plus longtemps; prolongation de séjour; mon titre de séjour se termine dans trois semaines; renouveler mon titre de séjour; renouveler mon visa étudiant pour la deuxième année; prolonger le titre de séjour étudiant; rester plus longtemps que prévu; mon visa expire bientôt
  extend my visa; my residence permit ends in March; renew the permit; what do I do first; extend my visa while I’m in China; my visa expires in ten days; renew my residence permit; stay longer than planned; visa extension; my residence permit runs out soon; renew my student visa for the second year; extend my student permit; my visa expires soon; can I leave China while my permit is renewed; My visa runs out next week, can I stay longer
  签证怎么延期; 居留许可到期
passportFull
  mon passeport est plein et mon titre de séjour expire; renouveler le passeport ou le titre de séjour d’abord; nouveau passeport, que faire du titre de séjour
  my passport is full and my residence permit expires; which do I renew first, passport or permit; new passport while living in China; transfer my permit to a new passport
  护照满了先换哪个; 换护照 居留许可
friends
  se faire des amis en Chine; je me sens seule, où rencontrer des gens; rencontrer des Chinois; rencontrer d’autres étrangers; je ne connais personne dans la ville; trouver des gens qui parlent français; sortir le soir; se faire des amis à Dalian; rencontrer des gens; je ne connais personne là-bas; clubs pour étrangers; je ne connais personne dans ma nouvelle ville; je me sens seule ici; se faire des amis chinois; combien de temps pour s’habituer à la vie là-bas; se faire des amis
  make friends in China; I feel lonely, where can I meet people; meet Chinese people; where can I meet people; meet other expats; I don’t know anybody in the city; join a club; find people who speak English; go out in the evening; feeling isolated; make friends in a new city; meet people; I know nobody there; expat groups; lonely in China; I know nobody in my new town, how do people make friends; clubs for foreigners; I feel lonely here; make Chinese friends; make friends; meet locals; I don’t know anyone in Shanghai, how do I meet people
  怎么在中国交朋友
pets
  emmener mon chat en Chine; voyager avec un chien; animaux de compagnie; déménager avec mon chat; papiers pour mon chien; mon chat peut-il venir; emménager en Chine avec un chien; emmener mon chien en Chine; puis-je emmener mon chat
  bring my cat to China; can my dog come; moving with a pet; can she come; can i bring my dog; moving to China with my cat; can my dog come when we move; papers for my dog; can my cat come with me; move to China with a dog; can I take my dog to China; take my cat to China
  可以带猫狗去中国吗
dogInCity
  vivre avec un chien en ville; trouver un vétérinaire; appartement qui accepte les animaux; races de chien interdites
  live with a dog in the city; find a vet; flat that allows pets; are large dogs allowed
  在城市养狗; 宠物医院
petNames
  un nom chinois pour mon chien; appeler mon chat en chinois; prénom chinois pour un animal
  a Chinese name for my dog; name my cat in Chinese; Chinese pet name for an animal
  给宠物起中文名
pollution
  l’air est-il pollué; qualité de l’air avec de l’asthme; masque pollution; saignement de nez à Pékin, est-ce l’air; quels mois a-t-on le meilleur air; partir avec un inhalateur; mon fils est asthmatique; bébé et pollution; qualité de l’air; l’air est-il mauvais
  how bad is the air; air pollution with asthma; weak lungs and bad air in winter; nosebleeds in Beijing, is it the air; dry air; which months have the best air in Beijing; going with an inhaler; is the air bad for asthma; my baby and the pollution; air quality; is the air bad
  空气污染严重吗
drySkin
  peau très sèche à Pékin; je perds mes cheveux depuis que je vis ici; eczéma et climat; eau calcaire
  very dry skin since I moved; losing my hair since I came; eczema and the climate; hard water; itchy skin
  皮肤很干怎么办; 掉头发
rentPrice
  combien coûte un studio à Wuhan; loyer par mois à Chengdu; prix d’un appartement; loyer pour une famille; se loger à Shanghai, quel budget; prix d’une chambre en colocation; combien coûte la vie à Pékin; coût de la vie pour un couple; loyer d’un studio; prix d’un deux-pièces; combien pour un logement à Canton; combien coûte un loyer pour une famille; prix d’un loyer; combien pour un appartement à Pékin; loyer moyen; combien coûte un loyer; prix d’une chambre en ville; louer un studio, combien; combien coûte un appartement; loyers à Canton; loyer à Shanghai; loyer Shanghai; loyer Pékin
  how much is a one bedroom flat; rent per month in Shenzhen; price of an apartment; what does a flat cost; how much to live in Shanghai; price of a room in a shared flat; is housing expensive; cost of living in Beijing; living costs for a couple; how expensive is Shanghai; rent of a studio; price of a two-bedroom flat; how much is housing in Guangzhou; average rent; price of an apartment in Beijing; monthly rent; how much is rent; price of a room in the city; cost of a studio; how much does an apartment cost; rents in Guangzhou; rent in Shanghai; rent in Beijing
  房租多少钱; 租房多少钱一个月
familyComes
  ma femme peut-elle venir avec moi pendant mon master; emmener ma femme et mes enfants avec une bourse; suivre mon mari muté en Chine; travailler avec un visa de famille; vivre sur le campus avec mon bébé; est-ce que je peux emmener ma femme et ma petite avec une bourse de doctorat; mes enfants peuvent-ils m’accompagner pendant mes études; visa pour mon épouse; une doctorante peut-elle emmener sa famille; étudier avec mari et enfants; emmener mes enfants pendant mes études; la bourse paie-t-elle pour ma famille; visa pour ma femme et mes enfants; emmener ma famille; papiers pour faire venir ma femme et mon bébé; faire venir mes enfants; ma famille peut-elle me rejoindre; regroupement familial; mon mari travaille en Chine, puis-je le rejoindre; faire vivre mes parents avec moi; emmener mon mari si je trouve un emploi en Chine; ma famille peut-elle venir si j’ai une bourse de doctorat; venir avec mon bébé et mon mari pendant le doctorat
  can my wife come with me during my master’s; bring my family on a scholarship; follow my husband to China; work on a family visa; can my wife and baby live with me on campus; is that allowed on a family visa; can my kids come along while I study; visa for my spouse; bring my husband with me; can my brother come with me on my scholarship; can a PhD student bring her family; study with a husband and children; take my kids with me during my studies; dependants of a student; visa for my wife and children; bring my family; papers for my wife and baby to join me; can my family join me; bring my kids with me; dependants visa; my husband has a job in China, can I go with him; join my husband; can my parents come and live with me; bring my husband if I get a job in China; can my family come with me if I get a PhD scholarship; bring my husband and baby during my doctorate
  家人可以一起来吗; 家属签证
partnerWork
  ma femme peut-elle travailler avec un visa de famille; emploi pour le conjoint d’un expatrié; ma femme peut-elle travailler si elle me suit en Chine; Mon mari pourra travailler en Chine s’il vient avec moi
  can my husband work on a family visa; job for an expat’s partner; my wife wants to work too; can my wife work if she comes with me
  家属能工作吗
spouseVisa
  quel visa quand mon mari est chinois; ma femme est chinoise et nous voulons vivre en Chine; visa de conjoint de Chinois; visa Q1; visa familial; vivre à Xiamen avec mon mari chinois; visa après le mariage; ma femme est chinoise, quel visa pour quelques mois; rejoindre mon fiancé chinois; visa pour fiancée
  which visa if my husband is Chinese; my wife is Chinese and we want to live in China; spouse visa; Q1 visa; married to a Chinese citizen; live in China with my Chinese husband; visa after marriage; what does a Q1 visa mean; visa to join my Chinese fiancé
  中国人的配偶办什么签证; Q1签证
inviteFamily
  faire venir ma famille en Chine pour une visite; inviter ma mère à venir me voir; lettre d’invitation pour le visa de mes parents; j’habite en Chine et ma famille veut me rendre visite; que lui envoyer pour le visa; visa pour que ma mère vienne me voir; rendre visite à ma fille qui étudie en Chine, combien de temps puis-je rester; mes parents peuvent-ils me rendre visite pendant mes études; rendre visite à ma fille étudiante; combien de temps puis-je rester chez mon fils; mes parents veulent m’accompagner pour la rentrée; écrire une lettre d’invitation pour un visa; un ami peut-il m’inviter; mes parents veulent me rendre visite; ma sœur vient me voir
  have my family visit me in China; I live in China and want my mum to visit; invitation letter for my parents’ visa; what do I send my family for their visa; invite a friend to stay with me; visa for my mother to visit me in China; visit my son who studies in China, how long can I stay; can my parents visit me while I study there; visit my daughter who studies there; how long can I stay with my son; my parents want to come with me at the start of term; write an invitation letter for a visa; invitation from a friend; my sister is coming to see me; my parents want to come and see me
  请家人来中国; 邀请信怎么写; 去看在中国留学的孩子
buyHome
  acheter un appartement en Chine; un étranger peut-il acheter une maison
  buy a flat in China; can a foreigner buy property
  外国人可以买房吗
grandparents
  la place de la famille en Chine; les grands-parents vivent-ils avec les enfants; mon fiancé veut vivre avec ses parents; qui garde les petits-enfants; les grands-parents élèvent-ils les enfants; vit-on avec les grands-parents en Chine; la famille en Chine; respect des anciens; qui garde les enfants; à quoi ressemble une famille chinoise; les liens de famille en Chine
  role of the family in China; do grandparents live with their children; do grandparents live with the family; my fiancé wants us to live with his parents; who looks after the grandchildren; do grandparents raise the children; family in China; respect for the old; who minds the children; what is a typical Chinese family like; family ties in China
  中国人的家庭; 爷爷奶奶
liveInLaws
  dois-je vivre avec mes beaux-parents après le mariage; mes beaux-parents chinois veulent habiter chez nous; mes beaux-parents veulent habiter avec nous; vivre sous le même toit que la famille de mon mari chinois
  do I have to live with my in-laws after the wedding; my Chinese in-laws want to move in with us; share a home with my husband’s Chinese parents; his mum wants to live with us
  结婚以后要跟公婆一起住吗
familySize
  combien de personnes dans une famille chinoise; une famille chinoise typique; les Chinois ont-ils beaucoup d’enfants; nombre d’enfants par famille en Chine; une famille chinoise aujourd’hui
  how many people live in a Chinese family; a typical Chinese family; do Chinese families have many children; average number of people in a Chinese household; what is a Chinese family like today
  中国家庭有几口人
oneChild
  la politique de l’enfant unique existe-t-elle encore; combien d’enfants peut-on avoir en Chine; peut-on avoir plusieurs enfants maintenant; a-t-on droit à plusieurs enfants en Chine; la règle de l’enfant unique, c’est fini
  does the one-child policy still exist; how many children may people have in China; are families allowed a second child now; why do so many Chinese people have no brothers or sisters; can you have two or three kids in China now; is there still a limit on children; Can people in China have more than one child
  独生子女政策
itinerary
  itinéraire pour un premier voyage en Chine; dix jours en Chine, que visiter; quelles villes voir; que faire en deux semaines; conseils pour un premier séjour; circuit avec mes parents; quelles villes voir en huit jours; premier voyage, où aller; itinéraire de deux semaines; trois semaines en Chine; que voir en une semaine; circuit de quinze jours; quelle ville pour un premier voyage de quelques jours; première fois en Chine, où aller; un long week-end; que voir en huit jours avec des adolescents; pandas et Grande Muraille en une semaine; combien de jours prévoir; Pékin et Shanghai en huit jours; que visiter en Chine; où aller en Chine; quel circuit; conseils pour un premier voyage; quelles villes faut-il voir absolument; incontournables en Chine; combien de jours pour voir Pékin et Xi’an; on a dix jours, on ne connaît rien à la Chine; aidez-moi à préparer mon voyage en Chine; quel parcours pour découvrir la Chine; où aller en Chine la première fois; voyage en Chine, par où passer; circuit de trois semaines; premières vacances en Chine; que voir en Chine; les endroits à voir en Chine; dix jours en Chine, est-ce assez; une semaine en Chine, est-ce assez; combien de jours pour la Chine; fais-moi un programme de voyage en Chine; C’est notre premier voyage en Chine, vous nous proposez quoi
  itinerary for a first trip to China; ten days in China, what to see; which cities should I visit; what to do in two weeks; tips for a first visit; places you recommend; tour with my parents; which cities should we see in eight days; first trip, where do we go; two week itinerary; three weeks in China; what to see in one week; fourteen day trip; plan my holiday; which city for a first trip of a few days; first time in China, where should I go; long weekend; pandas and the Great Wall in one week; see both Shanghai and Beijing in eight days; what should I visit in China; where to go in China; which route; which cities to see; tips for a first trip; must-see cities; highlights of China; how many days for Beijing and Xi’an; we have ten days and know nothing about China; help me plan my trip to China; best route to discover China; where should we go in China; must-see places in China; China trip, which route; three week tour; first holiday in China; what to see in China; what to visit in China; places to see in China; things to do in China; is 10 days enough for China; is a week enough for China; how many days do I need in China; It’s our first trip to China, what would you suggest
  去中国旅行去哪儿; 十天怎么安排; 两个星期怎么玩; 一个星期去哪里; 第一次去中国去哪里; 在中国玩10天，去哪些城市
familyTour
  circuit en Chine en famille; deux semaines en Chine avec des enfants; itinéraire avec des enfants de 8 et 12 ans; quelles villes avec des adolescents; Pékin et un endroit de nature avec des enfants; dix jours en famille, ville et nature; vacances en Chine avec les enfants, où aller; on part à cinq, trois enfants, quel parcours; la Chine en famille cet été; deux semaines pendant les vacances d’été avec des enfants de 10 et 13 ans; grand voyage en famille; nos enfants ont 8 et 11 ans, quel circuit; neuf jours à Pâques en famille, où aller en Chine; famille de quatre, quelles villes; Pékin et Shanghai en une semaine avec des enfants; on part en famille deux semaines, quelles villes nous conseillez-vous; quelles villes visiter avec deux enfants; deux semaines en Chine avec deux enfants; voyage en famille cet été; la Chine avec des enfants; voyager en Chine avec des enfants
  family tour of China; two weeks in China with children; itinerary with kids of 8 and 12; which cities with teenagers; Beijing plus somewhere with nature, with children; ten days with three kids, city and nature; holiday in China with the kids, where to go; family of five, which route; China as a family this summer; how to plan a China trip with kids; grandparents and grandchildren travelling together; two weeks in the summer holidays with a 10 and a 13 year old; big family trip; our kids are 8 and 11, which tour; nine days at Easter as a family, where should we go in China; family of four, which cities; Beijing and Shanghai in one week with children; two weeks with two children, which cities do you recommend; which cities to visit as a family; two weeks in China with the kids; family trip this summer; China with kids; travel to China with children
  全家去中国怎么安排; 带孩子去中国两个星期
familyDay
  budget par jour pour une famille en vacances en Chine; combien coûte une journée à Pékin pour quatre; budget de deux semaines en Chine en famille
  daily budget for a family on holiday in China; how much is a day in Beijing for a family of four; budget for two weeks in China as a family
  一家人旅行一天多少钱
guideForDay
  trouver un guide pour la journée; louer une voiture avec chauffeur; voyage organisé ou seul; guide qui parle français; visite guidée en français
  find a guide for the day; hire a car with a driver; organised tour or on our own; English-speaking guide; travel agency; guided tour in English
  怎么找导游; 包车
tourOrAlone
  circuit organisé ou voyager par soi-même; voyager seul en Chine; partir avec une agence ou sans; la Chine en solo; voyage organisé ou tout seul
  organised tour or on my own; travel alone in China; should I book a tour or do it myself; solo traveller in China; do I need a tour guide in China
  跟团还是自己去; 一个人旅行
visa
  faut-il un visa pour la Chine; visa chinois; les règles de visa; combien de temps à l’avance demander le visa; puis-je entrer avec un passeport sénégalais; les Français ont-ils besoin d’un visa; entrer sans visa; exemption de visa; est-ce qu’il faut un visa pour aller en Chine quand on est français; faut-il un visa avec un passeport européen; rester 15 jours sans visa; passeport suisse, visa pour des vacances; combien de temps sans visa; les Belges ont-ils besoin d’un visa; deux semaines de tourisme, visa ou pas; les Belges, les Suisses, les Canadiens ont-ils besoin d’un visa en 2027; visa en 2027; dix jours de vacances, faut-il un visa; mon passeport est belge; puis-je partir sans visa; formalités d’entrée; quels documents pour voyager en Chine; papiers pour entrer en Chine; visa pour visiter la Chine; comment avoir un visa de tourisme; les Marocains ont-ils besoin d’un visa; visa pour touriste; ai-je besoin d’un visa; entrer en Chine comme touriste; visa Chine; visa pour la Chine
  do I need a visa for China; Chinese visa; visa rules; can I enter on a Ghanaian passport; tourist visa for China; do French people need a visa; do British citizens need a visa; visa free entry; do Europeans need a visa; stay two weeks without a visa; how long can I stay without a visa; do I need a visa for a two week holiday; visa for EU passports; do the Swiss need a visa; do Belgians need a visa in 2027; do Australians need a visa; visa rules in 2027; is China still visa free; ten days of holiday, do I need a visa; I have a European passport; can I go without a visa; entry requirements; what documents do I need to travel to China; papers to enter China; do Canadians need a visa to visit China; visa to visit China; how do I get a tourist visa; I’m from Nigeria, visa for a holiday; visa for tourists; do I need a visa; entering China as a tourist; visa for China; China visa
  去中国要签证吗; 法国人去中国要签证吗; 免签
touristStay
  combien de temps peut-on rester avec un visa touristique; durée du séjour et validité du visa; visa de 90 jours; entrer deux fois avec le même visa; visa à entrées multiples; validité d’un visa une fois délivré; on peut rester combien de temps en Chine
  how long can I stay on a tourist visa; duration of stay and expiry date; 90 day visa; multiple entry visa; enter twice on the same visa; how long is a visa valid once issued
  旅游签证能住多久
food
  que mange-t-on en Chine; spécialités chinoises; la cuisine chinoise; que goûter en Chine; le plat le plus connu; plats à ne pas manquer; manger quand on est difficile; que manger si on n’aime pas le riz; plats à goûter; quoi manger là-bas; plats typiques; comment est la cuisine; spécialités à goûter; la vraie cuisine chinoise; un plat typique; nourriture chinoise
  what do people eat in China; Chinese dishes to try; Chinese food; what should I try; most famous dish; is Chinese food different there; dishes not to miss; what if I’m a picky eater; what to eat if I don’t like rice; dishes to try; what should I eat there; typical dishes; what is the food like; specialities to taste; real Chinese food; a typical dish; Chinese cuisine
  中国有什么好吃的
pekingDuck
  c’est quoi le canard laqué; comment mange-t-on le canard de Pékin; où et comment manger du canard laqué; canard de Pékin, avec quoi ça se mange; les crêpes et la sauce du canard
  what is Peking duck; how do you eat Peking duck; roast duck, how is it served; crispy duck with pancakes; what goes with roast duck in Beijing
  北京烤鸭怎么吃
money
  comment payer en Chine; comment payer en Chine sans compte chinois; ma carte Visa marche-t-elle; Alipay pour un touriste; payer dans les petites boutiques; on paye comment là-bas si on a pas de compte chinois; faut-il emporter du liquide; payer avec mon téléphone; utiliser ma carte bleue; les magasins acceptent-ils la carte; comment payer sur place; moyens de paiement pour touristes; payer avec une carte Visa dans les magasins; ma carte bancaire est-elle acceptée dans les magasins; moyens de paiement; comment régler mes achats; payer sans compte chinois; paiement par téléphone; payer au supermarché avec ma carte; faut-il une application pour payer; payer au restaurant; ma carte sera-t-elle acceptée; ma carte marche-t-elle partout; peut-on payer par carte bancaire en Chine; paiement par carte; comment payer là-bas; carte de crédit en Chine; payer sans WeChat; payer avec une carte étrangère; espèces ou carte en Chine
  how to pay in China; how to pay in China without a Chinese account; does my bank card work over there; Alipay for tourists; do small shops take my visa card or do I need Alipay; does my Monzo card work over there or is everything on the phone; do I need cash; pay with my phone; is it all by phone; use my credit card; can I pay by card; do they take cash; WeChat Pay for foreigners; how do tourists pay; ways to pay; pay with my Visa card in shops; card or phone; are credit cards accepted in shops; how do I pay for things; paying without a Chinese bank account; does everybody pay by phone; use my debit card at the supermarket; do I need an app to pay; is my card accepted; pay in a restaurant; can I pay with my bank card in shops; can you pay by bank card in China; card payments; do shops accept euros or dollars; how do I pay there; credit card in China; pay without WeChat; pay with a foreign card; cash or card in China; cash or card
  在中国怎么付钱; 外国银行卡能用吗; 外国人怎么用支付宝
phoneDead
  mon téléphone est déchargé, comment payer; WeChat Pay ne marche plus et je n’ai pas d’espèces; louer une batterie; plus de batterie pour payer
  how do I pay when my phone dies; WeChat Pay stopped working and I have no cash; rent a power bank; phone battery empty; phone battery died, can’t pay
  手机没电怎么付钱; 租充电宝
changeMoney
  où changer de l’argent; changer des euros; changer des francs CFA en yuans; taux de change à l’aéroport; euros ou dollars à emporter; vaut-il mieux changer de l’argent avant de partir; acheter des yuans chez moi; changer des euros à Pékin; bureau de change; où avoir des yuans
  where do I change money; exchange money; change naira or cedis into yuan; exchange rate at the airport; should I bring euros or dollars; is it better to exchange money before I go; buy yuan at home; change euros in Beijing; currency exchange; where do I get yuan; exchange dollars
  在哪里换钱; 换钱; 怎么换人民币
fakeNotes
  on a refusé mon billet de 100 yuans; reconnaître un faux billet; billet abîmé
  a shop refused my 100 yuan note; spot a fake note; torn banknote
  商店不收我的一百元; 假钱
taxRefund
  se faire rembourser la TVA; détaxe pour touristes; achats hors taxes
  tax refund for tourists; get VAT back on shopping; duty free refund
  怎么退税; 购物退税
trains
  prendre le train en Chine; les trains à grande vitesse; comment voyager d’une ville à l’autre; aller de Wuhan à Jingzhou; y a-t-il un bus entre deux villes; train de nuit ou de jour; voyager en bus; prendre le TGV chinois; voyager en train d’une ville à l’autre; combien coûte le train de Pékin à Shanghai; prix du train rapide; prendre le train de Shanghai à Pékin; comment marchent les trains; comment se déplacer en Chine; se déplacer entre les villes; le moyen le moins cher de voyager en Chine; comment sont les trains en Chine
  travel by train in China; high speed trains; how to travel between cities; get around the country; is there a bus or train from Wuhan to Jingzhou; get from one city to another; travel by bus; how do I get from Beijing to Chengdu; take the bullet train; travel between cities; getting around China; how much is the train from Beijing to Shanghai; price of the fast train; take the train in China; train from Shanghai to Beijing; how do trains work; how to get around China; the cheapest way to travel around China
  在中国坐火车; 高铁
internet
  WhatsApp marche-t-il en Chine; accès à Google et internet; mon WhatsApp à Shanghai; réseaux sociaux bloqués; puis-je utiliser Instagram et Gmail là-bas; mon VPN en Chine; WhatsApp marche-t-il là-bas; appeler ma mère sur WhatsApp; quels sites sont bloqués; Gmail, Facebook, Instagram en Chine; écrire à ma famille; internet est-il censuré; aurai-je WhatsApp; Facebook marche-t-il; accéder à Google; YouTube en Chine; Facebook est-il bloqué; puis-je utiliser Instagram; réseaux sociaux en Chine
  does WhatsApp work in China; access to Google and internet; is Facebook blocked; VPN; can I use Instagram and Gmail there; will my apps work in China; is YouTube blocked; will WhatsApp work there; blocked websites; can I use Instagram and Gmail; which sites are blocked; Gmail, Facebook, Instagram in China; message my family; is the internet censored; will I have WhatsApp; does Facebook work; access Google; YouTube in China; will Gmail open; can I use Instagram; social media in China
  在中国能用WhatsApp吗; 在中国上网
vpnThere
  faut-il un VPN; un VPN est-il légal; accéder à Instagram et Facebook; quel VPN prendre; faut-il installer un VPN; quel VPN pour la Chine; le VPN est-il interdit
  do I need a VPN; is a VPN legal in China; how do I get onto Instagram and Facebook; which VPN works; can I watch Netflix; should I install a VPN; which VPN for China; are VPNs illegal
  要用VPN吗; 怎么上Instagram
smsCodes
  recevoir les codes SMS de ma banque; garder mon numéro en Chine; code de confirmation par texto à l’étranger
  how do I get text codes from my bank; keep my number while I’m in China; verification code by SMS abroad
  怎么收银行验证码
wechatFriend
  WeChat demande qu’un ami vérifie mon compte; impossible de créer un compte WeChat; qui peut scanner le code WeChat; compte WeChat bloqué
  WeChat says I need a friend to verify my account; I can’t sign up for WeChat; who can scan the WeChat code; my WeChat is blocked
  微信要朋友验证; 微信注册不了
season
  meilleure saison pour visiter la Chine; quand partir en Chine; partir en avril ou en octobre; quel mois pour les rizières du Yunnan; vaut-il mieux partir en avril ou en octobre; quel mois pour voir les rizières en terrasses du Yunnan; il pleut quand; quel mois éviter; voir des rizières, où et quand; quel mois pour visiter; printemps ou automne; meilleure période; quel mois choisir; je ne supporte pas la chaleur, quel mois choisir; mois le moins chaud; meilleur mois pour la Chine; quand voyager; meilleure période pour partir avec des enfants; meilleur mois pour Pékin; c’est quand le meilleur moment pour aller en Chine; la Chine en octobre, bonne idée
  best season to visit China; when should I go; April or October; which month is best; when is the rainy season; which month to avoid; best time of year; see rice terraces, where and when; which month to visit; spring or autumn; when should I go to China; I can’t stand the heat, which month; month with good weather; best month for China; when to travel; best time to go to China with children; best month to visit Beijing; is August a good time to visit China
  什么时候去中国最好; 最好的季节
goldenWeek
  la fête nationale d’octobre, mauvaise période pour visiter; semaine d’or; voyager pendant le Nouvel An chinois; y a-t-il trop de monde début octobre; quand éviter la foule; partir une semaine en octobre; partir la première semaine d’octobre; voyager pendant le 1er mai; éviter la foule en Chine; quand y a-t-il trop de monde
  is the October national holiday a bad time to visit; Golden Week crowds; travel during Chinese New Year; is it too crowded in early October; when are the crowds worst; a week in October, is it a good time; travelling in the first week of October; is early October too crowded; visiting over the May holiday; avoid the crowds in China; when is it too crowded
  国庆节去旅游好吗; 黄金周人多吗
winterSport
  faire du ski en Chine; station de ski près de Pékin; sports d’hiver; voir la neige; faire du ski près de Pékin avec les enfants; stations de ski chinoises
  skiing in China; ski resort near Beijing; snowboarding; where to see snow; ski trip near Beijing with the kids; Chinese ski slopes
  哪里滑雪; 北京附近滑雪
hiking
  randonnée en Chine; quelle montagne gravir; marcher plusieurs jours; monts sacrés; randonnée près de Pékin; randonnée avec des ados; randonnée en montagne; monter au mont Huang
  hiking in China; which mountain to climb; trekking for several days; sacred mountains; Yellow Mountain; hikes near Beijing; nature walks; hiking with teenagers; mountain walks; climb Mount Huang or Mount Hua; trek for a few days
  爬什么山好; 徒步
southCities
  que voir à Canton; visiter Xiamen; que faire à Shenzhen; le sud de la Chine en hiver; que faire à Canton en deux jours; deux jours à Canton, que faire; visiter Canton; Xiamen et la mer
  what to see in Guangzhou; visit Xiamen; things to do in Shenzhen; southern China in winter; two days in Guangzhou, what can we do; visit Guangzhou; Xiamen and the sea
  广州有什么好玩的; 厦门 鼓浪屿
southKids
  que faire à Canton avec des enfants; Shenzhen avec des enfants; Chimelong avec des petits; voyager en Chine en février avec des enfants, où fait-il doux; parcs aquatiques à Canton; zoo et safari près de Canton
  what to do in Guangzhou with kids; things to do in Shenzhen with kids; Chimelong with little ones; China in February with children, where is it warm; water parks in Guangzhou; zoo and safari near Guangzhou
  带孩子去广州玩什么; 长隆
hongKongDays
  que voir à Hong Kong en trois jours; visiter Hong Kong; Hong Kong en famille; trois jours à Hong Kong avec des enfants; Hong Kong ou Pékin pour un premier voyage en famille
  what to see in Hong Kong in three days; visit Hong Kong; Hong Kong with children; what to do in Hong Kong with kids; Hong Kong or Beijing for a first family trip
  香港三天怎么玩
chongqingTrip
  que voir à Chongqing; le métro qui traverse un immeuble; combien de jours à Chongqing; la ville à étages sur le Yangtsé; visiter Chongqing en famille; le métro dans l’immeuble
  things to do in Chongqing; the train that goes through a building; how many days in Chongqing; the vertical city on the Yangtze; Chongqing with kids; two days in Chongqing
  重庆有什么好玩的; 重庆玩几天
nanjingTrip
  visiter Nankin; que voir à Nankin; ancienne capitale des Ming; une journée à Nankin; Nankin vaut-elle le voyage; mausolée et muraille de Nankin
  visit Nanjing; what to see in Nanjing; the old Ming capital; a day in Nanjing; is Nanjing worth a trip; Nanjing from Shanghai
  南京有什么好玩的
countryside
  voir la campagne chinoise; beaux villages; rizières à voir; loin des grandes villes; voir la vraie Chine, loin des gratte-ciel; les plus belles rizières en terrasses, est-ce faisable avec des enfants; montrer la vraie campagne à nos enfants; villages près de Shanghai; dormir à la ferme; voir des rizières près d’une grande ville
  see the Chinese countryside; beautiful villages; rice fields to visit; away from the big cities; rural China; see the real China, not skyscrapers; villages away from the big cities; best rice terraces to visit, also with children; show our kids the real countryside; villages not far from Shanghai; farm stay in China; where do people still live the old way
  去哪里看农村; 漂亮的村子
newYearOpen
  les magasins sont-ils ouverts au Nouvel An chinois; visiter la Chine pendant la fête du printemps; tout est-il fermé
  is anything open at Chinese New Year; visit China during Spring Festival; is everything closed
  春节商店开门吗
christmasThere
  Noël en Chine; messe de minuit; fêter Noël loin de chez moi
  Christmas in China; midnight mass; is Christmas a holiday there
  中国人过圣诞节吗
hotSummer
  fait-il trop chaud en juillet; voyager en août; où aller en été pour avoir frais; canicule; température en été; quelles villes éviter en été; partir en août avec des enfants, est-ce une mauvaise idée; la Chine en plein été
  is it too hot in July; travel in August; where is it cool in summer; how hot does it get; summer holidays in China; cities to avoid in summer; is August a bad time to go with children; China in the school holidays; how hot is it in summer
  七月去中国热吗; 夏天去哪里凉快
rainyMonths
  saison des pluies; saison des typhons; quand pleut-il le plus; typhon pendant mon voyage
  rainy season; typhoon season; when does it rain most; a typhoon is coming, will my flight go
  什么时候下雨多; 台风季节
whatToWear
  comment s’habiller en avril; quels vêtements pour octobre; faut-il un manteau; acheter un manteau chaud sur place
  what clothes do I need in April; what to wear in October; do I need a coat; buy warm clothes when I arrive; what to wear in spring
  四月穿什么; 十月要带什么衣服
time
  décalage horaire avec la Chine; quelle heure est-il à Pékin; il y a combien d’heures de décalage entre Paris et la Chine; décalage horaire avec Paris; heure en Chine; quelle heure est-il en Chine; heure à Pékin
  time difference with China; what time is it in Beijing; time difference between London and Beijing; time difference with the UK; what’s the time difference with London; time in Beijing; time in China
  中国现在几点; 时差
westTime
  un autre fuseau horaire dans l’ouest; heure du Xinjiang; y a-t-il plusieurs fuseaux horaires
  different time zone in the west of China; Xinjiang time; how many time zones does China have
  新疆有时差吗; 中国有几个时区
safety
  la Chine est-elle un pays sûr; est-ce dangereux de voyager; ai-je raison d’avoir peur de voyager en Chine; y a-t-il beaucoup de vols; la Chine est-elle dangereuse; criminalité; est-ce risqué d’y aller en ce moment; serpents et animaux dangereux; risques pour un voyageur; peut-on se promener la nuit; est-ce dangereux en ce moment; la Chine est-elle sûre; y a-t-il du vol; se sentir en sécurité; sécurité en voyage; est-ce dangereux; c’est sûr la Chine
  is China safe; is it dangerous to travel there; should I be afraid to go; is there much crime; is China dangerous; crime; is it risky to go right now; are cities safe at night; snakes and dangerous animals; is it dangerous; any risks for travellers; can I walk around at night; is it safe right now; how safe is China; are there pickpockets; feel safe; travel safety
  中国安全吗
vaccines
  quels vaccins pour la Chine; vaccinations pour un séjour; vaccins avec des enfants; quelles vaccinations pour un séjour dans le Yunnan, on part en juillet avec mes parents; la fièvre jaune est-elle obligatoire; certificat de vaccination à l’entrée; vaccins quand on vient d’Afrique; se faire vacciner contre la grippe sur place; vaccins conseillés pour un mois; se faire vacciner avant le voyage; faut-il se faire vacciner; vaccins obligatoires
  which vaccines for China; do I need jabs; vaccinations for travelling with children; is yellow fever vaccination compulsory; yellow card for China; vaccines when coming from Africa; do I need a hepatitis jab; get a flu shot there; vaccinations you’d recommend for a month; jabs before the trip; do I need vaccinations; compulsory vaccines
  去中国要打疫苗吗
covidRules
  faut-il un test Covid; quarantaine à l’arrivée; le masque est-il obligatoire
  do I need a Covid test; quarantine on arrival; are masks compulsory; Covid rules
  去中国还要核酸吗; 要隔离吗
malaria
  y a-t-il du paludisme en Chine; traitement contre le palu; fièvre après mon arrivée d’Afrique; crise de paludisme sur place
  is there malaria in China; malaria tablets; fever after arriving from Africa; I think I have malaria
  中国有疟疾吗
english
  parle-t-on anglais en Chine; se débrouiller sans parler chinois; prendre le train sans parler chinois; s’en sortir sans parler chinois; voyager sans parler chinois; se faire comprendre en anglais à Shanghai; les chauffeurs de taxi parlent-ils anglais; parle-t-on anglais dans les magasins
  do people speak English in China; get by without Chinese; do I need to speak Chinese to travel; take the train without speaking Chinese; the hotel desk doesn’t speak English; get by without speaking Chinese; travel without any Chinese; is it hard without speaking Chinese; is my English enough in Shanghai; do people in shops speak English; do taxi drivers speak English; can I get by with English in China
  中国人会说英语吗
driving
  conduire en Chine avec mon permis; permis belge valable en Chine; traverser la Chine en camping-car; louer une voiture; rouler avec un permis belge; mon permis est-il valable en Chine; louer une voiture et conduire; louer une voiture à Hainan; permis de conduire international; avoir une voiture quand on est étudiant; conduire avec mon permis; louer une voiture sans chauffeur
  drive in China with my licence; is my Kenyan driving licence valid; rent a car; drive a camper van; is my licence valid in China; rent a car and drive myself; hire a car with a British licence; international driving permit; can tourists drive; rent a motorbike; drive with my own licence; hire a car
  外国驾照在中国能开车吗
chineseLicence
  échanger mon permis de conduire quand on vit en Chine; passer le code en Chine; permis chinois; scooter électrique; apprendre à conduire une moto
  exchange my driving licence when living in China; take the theory test; get a Chinese driving licence; ride an electric scooter; buy a car; is a Chinese driving licence worth it for one year
  外国驾照怎么换; 电动车要驾照吗
driveSide
  de quel côté roule-t-on; circulation et piétons; traverser la rue
  which side of the road do they drive on; crossing the road; traffic for pedestrians
  中国靠左还是靠右开车
emergency
  numéro pour appeler une ambulance; numéro d’urgence en Chine; appeler la police; qui appeler en cas de danger; numéro des pompiers; numéros à noter avant de partir; comment appeler une ambulance; combien coûte une ambulance; numéro de la police; numéros d’urgence; numéro de l’ambulance; appeler au secours en chinois; au secours en chinois
  number for an ambulance; emergency number in China; call the police; who do I call in danger; fire brigade number; what is the 999 of China; phone numbers to save before the trip; how do I call an ambulance; how much does an ambulance cost; police number; emergency numbers; ambulance number; call for help in Chinese; help in Chinese
  急救电话; 中国的报警电话
water
  peut-on boire l’eau du robinet; eau potable; se brosser les dents avec l’eau du robinet; on peut boire l’eau en Chine
  can I drink the tap water; safe drinking water; brush my teeth with tap water
  自来水能喝吗
plugs
  quel adaptateur de prise pour la Chine; quelle prise électrique; brancher mon sèche-cheveux; adaptateur pour chargeur; mon chargeur marchera-t-il; convertisseur pour un appareil médical; tension électrique; brancher mon rasoir; prise pour charger mon téléphone; faut-il un adaptateur; prises électriques
  which plug adapter for China; what plug do they use; voltage; do I need a plug for my hair dryer; charge my phone there; will my hairdryer work there; which adapter; do I need a converter; voltage in China; CPAP machine; socket for my phone charger; do I need an adapter; electric plugs
  中国的插座; 要转换插头吗
visaHow
  comment demander un visa; quels papiers pour le visa; combien coûte le visa; délai pour obtenir le visa; où faire ma demande de visa; mon visa a été refusé; demander le visa de tourisme en ligne ou au centre; documents pour un visa touristique; délai pour avoir le visa; prix du visa étudiant; combien de temps pour obtenir un visa; prix d’un visa chinois; un bébé a-t-il besoin d’un visa; ma mère de 80 ans peut-elle avoir un visa; rendez-vous au centre des visas, qu’apporter; délai de traitement du visa; combien de temps prend le visa en ce moment; faut-il une réservation d’hôtel pour le visa; comment avoir le visa pour la Chine; comment obtenir un visa chinois; avoir le visa depuis le Cameroun
  how do I apply for a visa; documents for the visa; how much is the visa; how long does the visa take; where do I apply for my visa; how far ahead do I apply for the visa; photo for the visa; apply for the tourist visa online or at the centre; papers for a tourist visa; cost of a student visa; how long does it take to get a visa; price of a Chinese visa; does a baby need a visa of its own; visa for an elderly parent; what to bring to the visa appointment; visa processing time; is the visa expensive; do I need a hotel booking for the visa; how do I get a Chinese visa; how to get a visa for China; get a Chinese visa from Nigeria
  怎么申请签证; 签证要多少钱
visaOnArrival
  visa à l’arrivée; obtenir le visa à l’aéroport; aller à Hainan sans visa
  visa on arrival; get a visa at the airport; go to Hainan without a visa; e-visa for China
  中国有落地签吗; 海南免签
twoPassports
  j’ai deux passeports, lequel utiliser; double nationalité et voyage en Chine; mon passeport expire dans quatre mois, puis-je voyager
  I have two passports, which do I use; dual nationality and travel to China; my passport expires in four months, can I travel
  有两本护照用哪本; 双重国籍
oldPassportVisa
  visa chinois dans mon ancien passeport; mon visa est encore valable mais j’ai changé de passeport
  Chinese visa in my old passport; my visa is still valid but my passport is new
  签证在旧护照上
bornInChina
  né en Chine avec un passeport étranger, quel visa; adoptée en Chine, voyager là-bas; ancien citoyen chinois, demander un visa
  born in China with a foreign passport, which visa; adopted from China, travelling back; former Chinese citizen applying for a visa
  出生在中国的外国人办签证
buyTicket
  acheter un billet de train avec un passeport étranger; où acheter les billets de train; réserver un train; le site demande un numéro d’identité chinois; on achète où les billets de train Pékin - Xi’an; réserver des billets de train à l’avance; le guichet ou l’application; réserver un train depuis l’étranger; combien de jours avant acheter le billet; le passeport suffit-il pour le train; application 12306; réserver le train pour Xi’an; comment acheter un billet; place dans le train rapide; comment réserver mon train; acheter mes billets de TGV; combien de temps avant réserver; réserver les trains à l’avance pour l’été
  buy a train ticket with a foreign passport; where do I buy train tickets; book a train; it wants a Chinese ID number but I have a passport; book train tickets in advance; can I buy it online; ticket office or app; book a train from abroad; how many days ahead do I book; is my passport enough for the train; 12306 app; train ticket for my parents; book a seat on the fast train; how do I get a train ticket; reserve a train; how do I book my train; buy bullet train tickets; how far ahead do I book the train; book train tickets ahead for the summer holidays
  怎么买火车票; 用护照买票
ticketOnPhone
  je n’ai pas reçu de billet de train en papier; faut-il imprimer le billet; billet de train perdu
  I didn’t get a paper train ticket; do I have to print my ticket; where is my e-ticket; what if I lose my train ticket
  火车票要打印吗; 没有纸质车票
onTheTrain
  première ou deuxième classe dans le train; y a-t-il à manger dans le train; prises et toilettes à bord; quelle classe choisir pour un TGV chinois; wifi dans le train; emporter de la nourriture dans le train; recharger mon téléphone dans le train
  first or second class on the train; is there food on the train; sockets and toilets on board; which class should I book for high-speed trains; business class train; do trains have wifi; bring food on the train; charge my phone on the train; drink alcohol on the train
  一等座还是二等座; 高铁上有吃的吗
taxi
  prendre un taxi en Chine; comment appeler un taxi; DiDi; prix d’un taxi; le chauffeur ne comprend pas; quelle application pour commander un taxi; appeler une voiture avec le téléphone; l’appli des taxis; Uber existe-t-il; les chauffeurs parlent-ils anglais; payer un taxi en liquide; comment marche DiDi; commander une voiture; taxi en Chine; appeler un taxi; trouver un taxi
  take a taxi in China; how do I call a taxi if I can’t read the app; DiDi; price of a taxi; the driver doesn’t understand me; is DiDi safe; which app do I use to order a taxi; call a cab with my phone; is there Uber in China; ride app; do DiDi drivers speak English; do taxis take cash; do taxi drivers take cards; how does DiDi work; order a car; is there Uber; taxi in China; call a taxi; get a taxi
  怎么打车; 怎么叫出租车
taxiPrice
  prix d’un taxi depuis l’aéroport; combien coûte un taxi; négocier le prix d’un taxi; les taxis sont-ils chers; prix d’une course de taxi
  how much is a taxi from the airport to the centre; taxi fares; can I bargain with a taxi; are taxis expensive; cost of a taxi ride
  打车多少钱
taxiWords
  que dire au chauffeur de taxi; demander au chauffeur de ralentir; arrêtez-vous ici en chinois; dire au chauffeur de m’emmener à l’hôtel; le chauffeur m’appelle et je ne comprends rien; comment parler au taxi
  what do I say to a taxi driver; tell the driver to slow down; stop here in Chinese; turn left in Chinese; tell the driver to take me to my hotel; write the hotel address for the taxi driver; the driver calls me and I don’t understand
  跟出租车司机怎么说
bigTaxi
  taxi pour cinq ou six personnes; nous avons beaucoup de valises; minibus pour une famille
  taxi for a family of five with suitcases; do normal taxis fit us; minivan for six; lots of luggage, which car
  六个人怎么打车; 行李多坐什么车
flight
  prix d’un vol pour la Chine; durée du vol; quelle compagnie aérienne; prix du billet d’avion; vol direct pour Pékin; mois le moins cher pour le vol; combien d’heures de vol; heures de vol Paris Pékin; durée du vol Paris Pékin; durée du vol pour la Chine
  price of a flight to China; how long is the flight; which airline; how long is the flight to Guangzhou; price of a plane ticket; direct flight to Beijing; cheapest month to fly to China; how many hours is the flight; how long is the flight to China; how much is a flight to China
  飞机票多少钱; 飞多长时间
trainToChina
  aller en Chine en train; Transsibérien; peur de l’avion
  travel to China by train; Trans-Siberian; afraid of flying; scared of flying, is there a train from Europe
  坐火车去中国
packing
  que mettre dans ma valise; quoi emporter en Chine; que doit-il prendre pour l’internat; qu’est-ce qu’il doit mettre dans sa valise pour l’internat; que ne faut-il pas oublier pour le voyage; liste pour le voyage; que mettre dans la valise en novembre
  what should I pack; what to bring to China; what does he need to take for the dormitory; what should I not forget for the trip; what do I put in my suitcase; packing list; what to pack for China in November; what should I take with me to China
  带什么去中国; 行李带什么
cityWeather
  quel temps fait-il à Pékin; quel temps à Shanghai en décembre; température; quel temps fait-il à Chengdu au printemps; climat de Wuhan; météo à Pékin en octobre; température à Shanghai en avril; quel temps en décembre; température à Shanghai en février; faut-il un gros manteau à Shanghai en décembre; fait-il froid à Pékin en mars; comment s’habiller à Shanghai en janvier; quel temps à Pékin en avril; Quel temps fait-il à Shanghai en novembre
  weather in Beijing; weather in Shanghai in December; temperature; do I need a coat in Shanghai; weather in Chengdu in March; climate in Wuhan; weather in Beijing in October; temperature in Shanghai in April; what’s the weather like in December; temperature in Shanghai in February; is Beijing cold in March; what to wear in Shanghai in January; clothes for winter in Shanghai; what’s the weather in Beijing in April
  北京天气怎么样; 上海冬天冷吗
vegetarian
  manger végétarien en Chine; des plats sans viande; je ne mange pas de viande, que commander; restaurant sans viande; bouillon sans viande; vais-je trouver à manger sans viande; plats végétariens; sans viande au restaurant; végane pendant trois semaines; je suis végane; manger végétalien; que manger quand on est végétarien; plats sans viande; expliquer pas de viande ni de bouillon; végétarien strict; végane au restaurant; sans œuf, sans ail ni oignon; régime jaïn; comment dire que je suis végétarien
  vegetarian food in China; what can I order without meat; dishes for vegetarians in Sichuan; vegans; what do vegetarians eat in sichuan, everything seems to have mince in it; I don’t eat meat, what do I order; vegan restaurant; is there meat in the soup; tofu dishes; will I manage to eat as a vegetarian; enough to eat without meat; meat-free dishes; vegan food; no meat please; I’m vegan; vegan for three weeks; oat milk and vegan food; is there vegan stuff; what can a vegetarian eat; dishes without meat; explain no meat and no broth; strict vegetarian; vegan in a restaurant; no egg, no onion, no garlic; Jain food; will vegetarians starve; how do I say I’m vegetarian
  在中国吃素; 素食; 全素怎么说; 不吃葱蒜
tofu
  c’est quoi le tofu; comment cuisiner le tofu; le tofu a-t-il du goût; quoi faire d’un bloc de tofu; recette de tofu; cuisiner le tofu
  what is tofu; how do I cook tofu; does tofu taste of anything; what do I do with a block of tofu; tofu recipe; cook tofu
  豆腐是什么做的
vegDishes
  les principaux plats végétariens chinois; noms de plats sans viande; que commander quand on est végétarien
  the main Chinese vegetarian dishes; names of dishes without meat; what to order as a vegetarian
  有哪些素菜
cheese
  pourquoi les Chinois ne mangent-ils pas de fromage; mon gendre chinois ne mange jamais de fromage; les Chinois et le lait
  why don’t Chinese people eat cheese; my Chinese son-in-law never eats cheese; Chinese people and milk
  中国人为什么不吃奶酪
halal
  manger halal en Chine; nous sommes musulmans; y a-t-il des mosquées; viande halal à Canton; boucher musulman; où trouver de la viande halal; viande halal et mosquée dans ma ville; restaurant musulman; viande halal; sans porc; restaurant halal près de l’université; trouver une mosquée; manger halal; nourriture musulmane; où prier et manger halal
  halal food in China; we are Muslims; are there mosques; prayer rooms in stations; halal meat; Muslim butcher; eat during Ramadan; mosque near me; is it easy to find halal meat; Muslim restaurant; no pork; is the food halal; halal restaurant near the university; find a mosque; eat halal; Muslim food; is there halal meat
  清真餐厅; 穆斯林吃什么
allergy
  je suis allergique aux cacahuètes, comment le dire; expliquer une allergie au serveur; allergie aux arachides; mon fils est allergique aux œufs; allergie aux arachides au restaurant; sans lactose; stylo d’adrénaline; je ne peux pas manger de fruits de mer; dire au serveur que je suis allergique aux crustacés; mon enfant est allergique; prévenir le restaurant d’une allergie
  I’m allergic to peanuts, how do I say it; explain an allergy to a waiter; allergic to nuts; how would we explain that to a waiter in Chengdu; my son is allergic to eggs; nut allergy in restaurants; lactose intolerant; EpiPen; seafood allergy; tell the waiter I can’t eat shellfish; I can’t eat seafood; allergic to eggs, how do I say it; my child has an allergy; tell the restaurant about an allergy
  我对花生过敏; 过敏怎么说
spicy
  la cuisine est-elle épicée; demander sans piment; je ne supporte pas le piment, quelles régions éviter; où mange-t-on épicé; cuisine sans piment; demander un plat pas piquant; la nourriture est-elle toujours épicée
  is the food spicy; ask for no chilli; I can’t stand chilli, which regions should I avoid; where is the food mild; not too hot food; ask for not spicy; is all the food hot; mild dishes for children
  菜辣不辣; 不要辣
breakfast
  que mange-t-on au petit déjeuner; que mange une famille chinoise le soir; un repas ordinaire en Chine; que mange-t-on à midi en Chine; petit déjeuner en Chine; que mange-t-on le matin; les Chinois mangent quoi au petit déjeuner; petit dej chinois
  what do Chinese people eat for breakfast; what does a Chinese family eat in the evening; an ordinary meal in China; what do people have for lunch in China; typical Chinese dinner at home; breakfast in China; what do they eat in the morning; Chinese breakfast
  中国人早饭吃什么; 中国人平时吃什么
seeDoctor
  voir un médecin en Chine; j’ai de la fièvre, où aller; mon mari est malade à l’hôtel; hôpital ou médecin généraliste; un médecin qui parle français; est-ce qu’il est facile de trouver un médecin qui parle français à Shanghai; je suis malade et je ne parle pas chinois; trouver un hôpital; je me suis cassé le bras; je suis tombé et je saigne; je me suis coupé; que faire si je tombe malade en voyage; consulter sans parler chinois; voir un médecin sans parler chinois; hôpital où l’on parle anglais; un médecin français sur place; hôpital pour étrangers à Canton; urgences la nuit; médecin anglophone; je suis malade, que faire; aller chez le médecin; comment se faire soigner; consulter un médecin; les médecins parlent-ils anglais; j’ai beaucoup de fièvre; j’ai besoin d’un médecin; je me sens très mal; fièvre et frissons; trouver un médecin; j’ai de la fièvre et je tousse; médecin qui parle anglais ou français
  see a doctor in China; I have a fever, where do I go; hospital or GP; a doctor who speaks English; I’m ill; where should I go; I’m sick and don’t speak Chinese; find a hospital; my child is hurt; I feel awful, where do I go; I broke my arm; I fell and I’m bleeding; I cut myself; what if I get sick on the train; see a doctor without speaking Chinese; my husband is ill; rash; my eye is red; my ear hurts; fever since yesterday, where do I go; hospital with English-speaking doctors; find a GP; hospital for foreigners; emergency room at night; walk-in clinic; I feel ill, what do I do; I’m sick, what do I do; go to the doctor; get medical help; how does it work at the hospital; do doctors speak English in Wuhan; fever and shivering in a hostel; I have a high fever; I need a doctor; I feel terrible; find a doctor; I have a fever and cough; English-speaking doctor; where do I go if I’m ill
  我病了去哪儿看病; 发烧怎么办
infusion
  les hôpitaux chinois donnent-ils toujours une perfusion; refuser une perfusion
  do Chinese hospitals always give a drip; refuse an IV drip
  一定要输液吗
hospitalSteps
  comment se passe et combien coûte une visite à l’hôpital; faut-il payer avant de voir le médecin; comment se passe une visite à l’hôpital public; s’inscrire à l’hôpital; faut-il un rendez-vous pour consulter; dois-je payer d’avance; combien coûte une consultation à l’hôpital; prix d’un médecin en Chine; prix d’une consultation; combien coûte l’ambulance; une radio coûte combien; l’hôpital est-il cher; payer l’hôpital par carte bancaire; moyens de paiement à l’hôpital; temps d’attente à l’hôpital; prix d’une visite chez le médecin; faut-il payer tout de suite à l’hôpital; les soins sont-ils gratuits en Chine; prix d’une nuit à l’hôpital
  how a hospital visit goes and what it costs; do I pay before seeing the doctor; how does a visit to a public hospital work; register at the hospital; do I need an appointment to see a doctor; what happens at a Chinese hospital; how much does a doctor cost; hospital bill in China; price of a consultation; how much is an ambulance; what does an X-ray cost; is hospital expensive; do hospitals take credit cards; pay the hospital bill; how long do you wait at the hospital; do I pay for my hospital visit right away; how much is a hospital visit; price of seeing a doctor; is healthcare free in China; how much is a night in hospital
  看病先付钱吗; 怎么挂号; 看病要多少钱
whichDepartment
  quel spécialiste voir à l’hôpital; mal à l’oreille, quel médecin; boutons sur la peau, où consulter; gynécologue qui parle anglais; ophtalmologue; je me suis tordu la cheville; mon œil est rouge et me fait mal; mal aux oreilles après le vol
  which department do I go to at the hospital; earache, which doctor; skin rash, where do I go; gynaecologist who speaks English; eye doctor; sprained ankle; see a specialist; my eye hurts and is red; my ears hurt after the flight
  看病挂什么科; 耳朵疼挂什么科
sayIllness
  dire que j’ai de la tension en chinois; expliquer ma maladie au médecin; dire que je suis asthmatique ou épileptique
  say that I have high blood pressure in Chinese; explain my condition to a doctor; say I’m asthmatic or epileptic; How do I tell a doctor I have diabetes
  怎么说自己有什么病
checkUp
  faire une prise de sang; bilan de santé; analyses sans ordonnance
  get a blood test; health check-up; tests without a referral
  怎么做体检; 验血
childIll
  mon enfant a de la fièvre; bébé malade à l’hôtel; hôpital pour enfants; mon fils a des boutons et de la température; pédiatre; ma fille a 39 de fièvre; bébé malade; mon enfant est malade, où aller; mon enfant vomit depuis cette nuit; mon fils est malade, que faire
  my baby has a rash and a temperature; my child is ill, where do we go; children’s hospital; my daughter has a fever; paediatrician; my toddler is sick; my daughter has a fever of 39, where do we take her; my baby is ill; my child is sick in the hotel; my kid threw up all night; my child is vomiting; my son is sick, what do I do
  孩子发烧怎么办; 孩子一直吐; 儿童医院
infection
  mon colocataire a la tuberculose; j’ai été en contact avec un malade; maladie contagieuse
  my roommate has tuberculosis; I was in contact with somebody ill; chickenpox or measles; contagious disease
  室友得了肺结核
rash
  boutons partout sur le corps; ma peau gratte depuis hier; plaques rouges, que faire
  rash all over my body; itchy skin since yesterday; red spots, what do I do
  身上起红疹
swallowed
  mon enfant a avalé une pièce; avalé un produit ménager; mon fils s’étouffe; intoxication par des médicaments
  my child swallowed a coin; swallowed cleaning liquid; my son is choking; took the wrong pills; poison
  孩子吞了硬币
doctorOrPharmacy
  pharmacie ou hôpital; mal au ventre depuis hier, où aller; dois-je consulter ou attendre; est-ce assez grave pour un médecin; mal à la gorge et un peu de fièvre, faut-il aller à l’hôpital; un rhume, hôpital ou pas; j’ai mal au ventre, que faire; ai-je besoin d’un médecin
  pharmacy or hospital; stomach ache since yesterday, where do I go; should I see a doctor or wait; is it serious enough for hospital; can a pharmacy treat an infection; sore throat and a slight fever, do I need a hospital; is a cold worth a doctor; I have a stomach ache, what do I do; do I need a doctor
  去药店还是去医院; 肚子疼怎么办
medicines
  emporter mes médicaments en Chine; traitement pour la tension dans l’avion; médicaments pour le cœur à la douane; est-ce que je peux prendre mes médicaments pour le coeur dans l’avion, j’en ai pour 3 mois; puis-je emporter mes comprimés; mon traitement est-il autorisé; puis-je recevoir mes médicaments par la poste; médicaments interdits; emporter trois mois de comprimés; mon traitement pour la tension dans la valise; somnifères et douane; antidépresseurs en voyage; inhalateur dans l’avion; combien de boîtes de médicaments; emporter mon traitement; voyager avec mes médicaments; quels médicaments sont interdits; puis-je apporter mes pilules; trouver mon insuline en Chine; mes comprimés sous le même nom; trouver de l’insuline sur place; acheter mon traitement habituel en Chine; trouver mon médicament sur place; équivalent d’un médicament français; renouveler mon ordonnance
  bring my medicines to China; blood pressure pills on the plane; medication through customs; can I take my tablets with me; is my medication allowed; three months of pills in my suitcase; which medicines are forbidden; carry tablets on the plane; bring three months of tablets; carry my blood pressure pills; is my prescription medicine allowed; sleeping pills at customs; antidepressants on a trip; inhaler on the plane; how many boxes of medicine; painkillers with codeine; CBD or cannabis oil; travel with my tablets; take my prescription to China; which medicines are banned; can I bring my pills; are my blood pressure tablets sold under the same name; find my medicine there; buy insulin there; get my usual medicine in China; is my medicine available; Chinese equivalent of my tablets; refill a prescription; does my brand exist
  可以带药去中国吗; 能买到我的药吗; 胰岛素在哪儿买
insurance
  quelle assurance voyage; faut-il une assurance; que paie l’assurance; mon assurance est-elle valable en Chine; quelle assurance pour trois semaines de vacances; la sécurité sociale rembourse-t-elle en Chine; l’assurance couvre-t-elle une opération; faut-il une assurance pour voyager; assurance maladie en voyage; quelle assurance prendre; suis-je couvert en Chine; la carte Vitale sert-elle en Chine; la Sécurité sociale rembourse-t-elle; assurance de la carte bancaire
  which travel insurance; do I need insurance; what does travel insurance pay; is my insurance valid in China; am I covered by Medicare or the NHS there; insurance for a three week holiday; do I need travel insurance; does insurance cover an operation; do I need insurance for the trip; medical cover for travel; which insurance should I get; am I covered in China; medical insurance for tourists; does the NHS cover me in China; is Medicare valid there; my bank card’s travel insurance
  旅行保险; 要买保险吗; 外国医保在中国能用吗
olderTraveller
  assurance pour une personne de 80 ans; ma mère âgée vient me voir, quelle assurance; assurance voyage senior; assurance avec une maladie du cœur; assurance santé pour ma mère en visite; quelle assurance santé lui prendre
  insurance for somebody who is 80; my elderly mother is visiting, which insurance; travel insurance for over 75s; insurance with a heart condition; health insurance for my mother’s visit
  老人旅行保险; 80岁能买保险吗
travelIll
  voyager après un infarctus; maladie du cœur et voyage; partir en Chine après une opération; malaise cardiaque l’an dernier; cancer et voyage; voyager avec l’épilepsie; je suis épileptique, puis-je voyager
  travel after a heart attack; go to China with a heart condition; flying after an operation; my husband had a stroke last year, can he travel; travelling with cancer; travel with epilepsy; can I travel with a chronic illness
  有心脏病能去旅游吗; 手术以后能坐飞机吗
oxygenTravel
  voyager avec de l’oxygène; dialyse en voyage; appareil respiratoire; appareil pour l’apnée du sommeil
  travel with oxygen; dialysis on a trip; breathing machine; sleep apnoea machine on the trip
  带氧气旅行; 透析
memoryTravel
  voyager avec une mère qui a Alzheimer; démence et voyage; perte de mémoire
  travel with a parent who has Alzheimer’s; dementia and travelling; my father gets confused
  带老年痴呆的家人旅行
lostPassport
  j’ai perdu mon passeport; on m’a volé mon passeport, que faire; j’ai perdu mon passeport dans le métro de Shanghai ce matin, je fais quoi en premier; j’ai perdu mon passeport à Guangzhou, je fais quoi; passeport perdu, qui appeler; passeport volé dans le métro; j’ai perdu mon titre de séjour; plus de passeport; passeport volé; que faire sans passeport
  I lost my passport; my passport was stolen, what do I do; my passport is gone; passport stolen on the metro; I lost my residence permit; no passport any more; stolen passport; what do I do without my passport
  护照丢了怎么办
passportDamaged
  mon passeport est abîmé; passeport mouillé avant le retour
  my passport is damaged; my passport got wet; torn passport page
  护照湿了怎么办
consulateHelp
  l’ambassade peut-elle m’aider; que fait le consulat en cas d’ennuis; j’ai un problème avec la police; arrêté en Chine
  can my embassy help me if I’m in trouble; what does the consulate do; I have a problem with the police; arrested in China
  大使馆能帮什么忙
aloneWoman
  est-ce sûr pour une femme seule; ma fille de 18 ans seule en Chine; voyager seule; rentrer à pied le soir quand on est une femme; femme seule, est-ce dangereux; sortir seule la nuit; harcèlement dans la rue; fille seule à Pékin; femme seule en voyage, des conseils; je voyage seule
  is it safe for a woman alone; is it safe for a girl of 18 to study alone; travelling alone as a woman; walk back to the hotel at 11 pm; woman travelling alone at night; is it safe to go out by myself; solo female travel; harassment in the street; a girl alone in Beijing; woman travelling alone, any advice; solo female traveller
  女生一个人去中国安全吗
scams
  arnaques aux touristes; comment éviter les arnaques en voyage; arnaques à touristes; un inconnu m’invite à boire le thé; faux taxi; on m’a fait payer trop cher; invité à boire un thé, addition énorme; vendeur malhonnête
  tourist scams; how to avoid being ripped off on a trip; a stranger invites me for tea; fake taxi; am I being cheated; I was overcharged; invited for tea and got a huge bill; the driver won’t use the meter; What scams should I watch out for
  旅游骗局; 怎么不被骗
toilets
  y a-t-il du papier dans les toilettes publiques; les toilettes en Chine; dans les toilettes publiques il y a du papier ou il faut amener le sien; faut-il apporter son papier toilette; toilettes à la turque partout; toilettes et mal aux genoux; toilettes propres à la Grande Muraille; Comment sont les toilettes en Chine
  is there paper in public toilets; toilets in China; do I have to carry toilet paper; do I bring my own toilet paper; squat toilets everywhere, bad knees; are there western toilets; clean toilets at the sights
  公共厕所有纸吗
hotels
  les hôtels refusent-ils les étrangers; réserver un hôtel; hôtel pas cher; les hôtels pas chers refusent parfois les étrangers, c’est vrai ? Comment vérifier avant d’y aller; l’hôtel garde mon passeport, est-ce normal; caution à l’hôtel; l’hôtel demande mon passeport; petit déjeuner compris; combien de temps à l’avance réserver un hôtel; se faire rembourser un hôtel; l’hôtel ne veut pas de nous parce que nous sommes étrangers; tous les hôtels prennent-ils les étrangers; refusé dans un petit hôtel; l’hôtel n’accepte pas mon passeport; un hôtel qui accepte les étrangers; se loger en voyage; hôtel pas cher près du Bund; réserver un hôtel en Chine; trouver un hôtel
  do hotels refuse foreigners; book a hotel; cheap hotel; is it normal that the hotel keeps my passport; hotel deposit; the hotel asks for my passport; check-in time; is booking ahead necessary; how far ahead do I book a hotel; refund from a hotel; my hotel says they don’t take foreigners, what now; do hotels accept foreigners everywhere; turned away by a hotel in a small town; the hotel won’t take my passport; no room for foreigners; a hotel that takes foreigners; where do I book a room; affordable hotel in the centre; book a hotel in China; find a hotel
  外国人能住什么酒店; 订酒店; 酒店不接待外国人怎么办
hotelRoom
  y a-t-il un sèche-cheveux à l’hôtel; heure d’arrivée et de départ à l’hôtel; hôtel avec piscine; demander deux lits
  do hotels have irons and hairdryers; check-in and check-out times; hotel with a pool; ask for twin beds; family room
  酒店几点退房; 有泳池的酒店
earlyHotel
  mon vol arrive à l’aube, l’hôtel m’acceptera-t-il; arriver tôt le matin à l’hôtel; j’atterris à 6 h du matin, la chambre sera-t-elle prête; aller à l’hôtel tôt le matin
  my flight arrives at 5 am, will the hotel let me in; early check-in; late check-in at night; I land at 6 am, can I go straight to the hotel
  早上五点到能入住吗
airportSleep
  dormir à l’aéroport; passer la nuit à l’aéroport de Pékin; hôtel à l’aéroport pour quelques heures
  sleep at the airport; spend the night at Beijing airport; hotel at the airport for a few hours
  在机场过夜
whereToSleep
  quel quartier pour dormir à Pékin; où loger à Shanghai; hôtel bien placé; meilleur quartier pour un hôtel; un hôtel pour une famille à Pékin; où dormir à Shanghai avec des enfants; bon quartier pour un hôtel; quel quartier de Shanghai pour une famille en vacances; où dormir à Xi’an en famille
  which area should we stay in in Beijing; where to stay in Shanghai; well-placed hotel; best neighbourhood for a hotel; a hotel for a family in Beijing; where to stay in Shanghai with kids; good area for a hotel; recommend me a hotel; which neighbourhood in Shanghai for a family on holiday; where do tourists with kids stay; where to sleep in Xi’an with the family
  北京住哪里方便; 上海住哪个区
hostels
  auberge de jeunesse en Chine; dormir pas cher à Pékin; un lit en dortoir pour voyageurs; où dormir pas cher à Xi’an; hébergement bon marché
  youth hostel in China; cheap place to sleep in Beijing; a bed in a hostel; where can I stay cheaply; cheap hostels in Shanghai; cheap accommodation for travellers
  青年旅舍
airbnbThere
  Airbnb existe-t-il en Chine; louer un appartement pour les vacances; maison d’hôtes; logement pour deux semaines; louer un appartement pour un mois; hôtel ou appartement pour dix jours; louer un appartement de vacances
  is there Airbnb in China; rent a holiday flat; guest house; place to stay for two weeks; youth hostels; rent an apartment for one month; hotel or apartment for ten days; holiday flat
  中国有Airbnb吗; 民宿
bargain
  marchander au marché; peut-on négocier le prix dans un magasin
  can you haggle in a shop; bargain at the market
  可以讲价吗; 怎么砍价
phoneApps
  quelles applications installer pour la Chine; Google Maps marche-t-il; une carte pour se repérer; quelle appli pour traduire un menu; quelles applications télécharger avant le vol; est-on perdu sans WeChat
  which apps do I need in China; does Google Maps work; map app; translation app; which app translates a menu; app to read signs; which apps should I download before my flight; which apps do travellers need; can I do without WeChat
  去中国装什么软件; 谷歌地图能用吗
wechatWhat
  c’est quoi WeChat; à quoi sert WeChat; WeChat
  what is WeChat; what is WeChat for; WeChat
  微信是什么
translateApp
  meilleure application de traduction; traduire un menu avec le téléphone; comment me faire comprendre sans parler chinois; une bonne appli pour traduire le chinois
  best translation app; translate a menu with my phone; how do I make myself understood without Chinese
  用什么翻译软件
publicWifi
  wifi gratuit; demander le mot de passe du wifi; se connecter dans un café
  free wifi; ask for the wifi password; get online in a café
  哪里有免费wifi; wifi密码怎么问
mapsThere
  Google Maps marche-t-il là-bas; quelle carte utiliser à la place de Google; trouver son chemin avec le téléphone; faut-il un VPN pour les cartes; quelle appli GPS en Chine
  is Google Maps useless there; what do people use instead of Google Maps; do I need a VPN for maps; find my way with my phone; navigation app
  谷歌地图能用吗; 用什么地图
parcels
  envoyer un colis depuis la Chine; expédier un paquet à la maison; envoyer un colis chez moi; poster un paquet depuis la Chine
  send a parcel home from China; post a package; post a parcel home; post a package from China to my family
  怎么寄包裹回国
parcelFromHome
  recevoir un colis de ma famille en Chine; envoyer un paquet à mon fils à Pékin; colis bloqué à la douane; recevoir un colis de France quand on vit en Chine
  receive a parcel from home; send a package to my daughter in Beijing; my parcel is stuck at customs; receive a package from family while living in China
  国外寄包裹到中国; 包裹在海关
customsRules
  que peut-on apporter en Chine; combien d’argent liquide en entrant; interdit à la douane; que n’a-t-on pas le droit d’apporter; argent liquide à déclarer; apporter du saucisson ou du fromage; la douane a pris mon fromage; passer la douane avec un ordinateur
  what can I bring into China; how much cash can I bring; forbidden at customs; what am I not allowed to bring; how much cash can I carry; seeds or meat in my luggage; bring sausage or cheese into China; bring snacks; customs took my cheese; take my laptop and phone through customs
  能带什么进中国; 可以带多少现金
dutyFree
  combien d’alcool et de cigarettes puis-je apporter; apporter du fromage ou des épices; déclarer mon ordinateur à la douane; nourriture dans la valise
  how much alcohol and how many cigarettes can I bring; bring cheese or spices; declare my laptop and camera; food in my suitcase; bring food from home
  能带多少酒和烟; 能带吃的入境吗
takeHome
  que peut-on rapporter de Chine; ramener du thé et de l’alcool chez moi; sortir une antiquité de Chine
  what can I take home from China; bring tea and alcohol home; take an antique out of China
  从中国可以带什么回国
vaping
  cigarette électronique; vapoter en Chine; huile de CBD
  are e-cigarettes allowed; vaping in China; can I bring CBD oil
  能带电子烟吗
tibet
  visiter le Tibet; permis pour le Tibet; aller à Lhassa; train pour le Tibet
  visit Tibet; permit for Tibet; Tibet permit; go to Lhasa; train to Tibet
  去西藏要什么手续
hongKong
  aller à Hong Kong depuis la Chine; visa pour Hong Kong; Macao; passer de Shenzhen à Hong Kong; excursion à Macao; entrée unique et Hong Kong; train de Pékin à Hong Kong
  go to Hong Kong from mainland China; visa for Hong Kong; Macau; cross from Shenzhen to Hong Kong; day trip to Macau; single entry visa and Hong Kong; train from Beijing to Hong Kong
  去香港要签证吗
museums
  les musées en Chine; horaires et prix des musées; audioguide en français; quel musée à Pékin; visiter un musée gratuit; musées pour les enfants en Chine; un beau musée à voir en famille
  museums in China; are museums free; audio guide in English; which museum in Beijing; visit a free museum; museums for children in China; a nice museum to see with the family
  中国的博物馆; 博物馆要门票吗
bookSights
  faut-il réserver la Cité interdite; billets pour les monuments à l’avance; comment réserver un musée avec un passeport; entrée complète; quelles visites réserver avant le départ; réserver la Cité interdite pour une famille de cinq; combien de jours avant réserver; réserver à l’avance les visites; billets en ligne avec passeport; billets pour la Cité interdite; acheter des billets pour la Cité interdite
  do I need to book the Forbidden City in advance; tickets for sights ahead of time; book a museum with a passport; tickets sold out; which sights to book before we fly; book the Forbidden City for a family of five; how early should we book; book sights ahead; online tickets with a passport; tickets for the Forbidden City
  故宫要预约吗; 景点怎么订票
shows
  voir un spectacle d’acrobates; soirée à l’opéra de Pékin; spectacle de kung-fu; spectacle à voir le soir avec les enfants; acrobates à Shanghai; spectacle pour toute la famille à Pékin
  see an acrobat show; evening at the Peking opera; kung fu show; where can I watch a football match; concerts and nightlife; evening show with the kids; acrobats in Shanghai; a show for the whole family in Beijing
  在哪里看杂技; 看京剧
nightlife
  où sortir le soir; bars et boîtes de nuit; quartier animé la nuit
  where to go out at night; bars and clubs; lively area in the evening
  晚上去哪里玩; 酒吧
tipping
  laisser un pourboire; faut-il donner un pourboire au guide; donner quelque chose au porteur
  do I leave a tip; do I tip the guide; tip the taxi driver; tip the hotel porter; tip the driver or the guide; do waiters expect a tip
  要给小费吗
streetFood
  peut-on manger dans la rue sans risque; nourriture de rue; manger dans la rue sans tomber malade; glaçons et salades; peut-on manger du poisson cru; la nourriture va-t-elle me rendre malade; qu’est-ce qu’il faut éviter de manger; aliments à éviter; peut-on manger dans les petits restaurants
  is street food safe; eating at street stalls; eat from stalls without getting ill; ice cubes and salads; hygiene in restaurants; is raw fish or sushi safe; will the food make me ill; how do I know if a restaurant is clean; food to avoid; is it safe to eat at small restaurants
  街边小吃安全吗
travelBudget
  budget pour deux semaines en Chine; combien coûte un voyage en Chine; prix d’une nuit d’hôtel; combien coûte un voyage de deux semaines; budget pour des vacances; budget pour dix jours; combien d’argent pour mes vacances; prix d’un séjour en Chine; il faut prévoir combien pour deux semaines; combien d’argent emporter pour deux semaines
  budget for two weeks in China; how much does a trip to China cost; what’s a fair budget for two weeks, two adults, nothing fancy, Beijing then Guilin; how much is a decent hotel a night; cost of a two week trip; holiday budget; is China expensive for tourists; budget for ten days; how much spending money; how much money for my holiday; is China an expensive holiday; how much money should I bring for two weeks in Beijing
  去中国旅行要花多少钱
fromAirport
  aller de l’aéroport au centre-ville; j’arrive à minuit, comment aller en ville; taxi de l’aéroport avec des valises, prix; navette de l’aéroport; rejoindre le campus depuis l’aéroport avec des valises; aller de Pudong au centre; de l’aéroport au centre sans dépenser trop; de Daxing au centre de Pékin; quitter l’aéroport en métro; rejoindre mon hôtel depuis l’aéroport; je viens d’atterrir, comment aller en ville; aller de l’aéroport au centre; train depuis l’aéroport; de Pudong au Bund; mon vol atterrit à 5 heures, comment aller au centre; de l’aéroport à mon hôtel; de l’aéroport de Pudong au centre
  get from the airport into town; my plane lands at midnight, how do I get into town; taxi from the airport, price; airport shuttle; last metro from the airport; get from Pudong airport to my campus with suitcases; from the airport to the city centre; cheapest way from the airport; first time abroad, how do I leave the airport; from Daxing to central Beijing; reach my hotel from the airport; I just landed, how do I get downtown; taxi from the airport to the centre; from Pudong to the Bund; train from the airport; get to the city; my flight lands at 5 in the morning, how do I get to the centre; land early in the morning and get into town; from the airport to my hotel; Pudong airport to the centre
  怎么从机场去市区
nightArrival
  j’arrive à l’aéroport en pleine nuit; prendre un taxi à deux heures du matin; atterrir à une heure du matin, comment rejoindre l’hôtel; vol qui arrive tard; le métro roule-t-il la nuit; atterrir à une heure du matin, comment rejoindre mon hôtel; mon avion atterrit après minuit, comment rejoindre l’hôtel; arriver à Shanghai à une heure du matin, aller à l’hôtel
  we land at 2am, is a taxi safe; how do I get to my hotel in the middle of the night; landing at 1am; late flight arrival with a toddler; does the metro run at night; is it safe to take a taxi at that hour; landing at 1 am, how do I get to my hotel; my plane lands at 1 am; my plane lands after midnight, how do I get to the hotel; landing in Shanghai at 1am, get to my hotel
  半夜到机场怎么办; 晚上地铁几点停
lostPhone
  téléphone ou portefeuille perdu ou volé; j’ai perdu mon téléphone; on m’a volé mon portefeuille; je me suis fait voler mon sac; portefeuille volé dans le métro; on m’a volé mon sac; vol dans le bus; pickpocket; déclarer un vol; On m’a volé mon portable à Shanghai
  phone or wallet lost or stolen; I lost my phone; my wallet was stolen; my bag was stolen; pickpocket in the metro; robbed on the bus; pickpocket; report a theft; my phone was stolen; my bike was stolen; somebody stole my wallet; my purse was stolen
  手机丢了; 钱包被偷了
pregnant
  voyager en Chine enceinte; prendre l’avion enceinte; partir enceinte de sept mois
  travel to China while pregnant; fly when pregnant; fly when seven months pregnant
  怀孕可以去中国旅行吗
transit
  escale à Canton, puis-je sortir de l’aéroport; transit sans visa; escale de 20 heures, sortir de l’aéroport; visiter la ville entre deux vols; visa de transit; douze heures à Pékin entre deux vols, que voir; la règle des 240 heures; mon passeport donne-t-il droit au transit sans visa; quels pays ont droit au transit de 240 heures; escale de 10 heures avec un passeport européen, puis-je sortir; escale avec un passeport africain; transit avec un passeport sénégalais ou algérien; quels pays pour les 240 heures
  layover in Shanghai, may I leave the airport; transit without visa; 20 hours between two flights; 20 hour layover, can I leave the airport; see the city between two flights; transit visa; twelve hours in Beijing between flights, what can I see; what is the 240 hour rule; 144 or 240 hours without a visa; does my passport qualify for visa-free transit; which countries get the 240 hour transit; layover of 10 hours with a European passport, may I go out; layover with an African passport; transit with a Nigerian or Indian passport; which countries get 240 hours
  转机可以出机场吗; 过境免签; 哪些国家可以过境免签; 240小时过境
trainTimes
  combien de temps dure le train Pékin Xi’an; durée du trajet en train; aller à Guilin depuis Canton; combien d’heures de train entre deux villes; aller de Pékin à Xi’an, combien de temps; train Pékin Shanghai; durée du train de Pékin à Shanghai
  how long is the train from Beijing to Xi’an; train travel time; how do I get from Guangzhou to Guilin; hours by train between cities; Shanghai to Suzhou by train; how do I get from Beijing to Xi’an and how long does it take; train from Beijing to Shanghai; how long is the train from Beijing to Shanghai
  北京到西安坐火车要多久
ordering
  commander au restaurant; lire le menu; demander l’addition; commander à manger en chinois; commander au resto; qu’est-ce que je dis au restaurant
  order in a restaurant; read the menu; ask for the bill; order food in Chinese; how do I order food; order in a restaurant in Chinese; what do I say in a restaurant
  怎么点菜; 怎么买单
orderDrink
  demander de l’eau au restaurant; commander un café sans sucre; une bière s’il vous plaît en chinois; boisson froide sans glaçons; commander deux bières en chinois
  ask for water in a restaurant; order a coffee without sugar; a beer, please, in Chinese; cold drink without ice; order two beers in Chinese
  点饮料怎么说
menuReading
  apprendre à lire un menu chinois; les caractères utiles au restaurant; reconnaître la viande sur une carte
  learn to read a Chinese menu; useful characters in a restaurant; recognise meat on the menu
  怎么看懂菜单
alcohol
  peut-on boire de l’alcool en Chine; âge pour acheter de la bière
  can you drink alcohol in China; drinking age; What do Chinese people drink
  在中国可以喝酒吗
smoking
  où peut-on fumer en Chine; fumer dans les hôtels et les restaurants; cigarettes à l’aéroport; chambre non-fumeur; fumer en public
  where can I smoke in China; is smoking allowed in restaurants and hotels; cigarettes at the airport; non-smoking room; smoking in public
  哪里可以抽烟; 抽烟
baijiu
  c’est quoi le baijiu; l’alcool blanc chinois; comment boit-on le Moutai; l’alcool transparent qu’on sert aux repas; le Moutai
  what is baijiu; the white Chinese spirit; how do you drink Moutai; the clear spirit they serve at dinners; Moutai; strong Chinese liquor
  白酒是什么
askTheWay
  demander son chemin en chinois; comment dire à gauche et à droite; je suis perdu et je n’ai pas internet; comment dire où est la gare; demander où se trouve quelque chose; où est la gare en chinois
  ask the way in Chinese; left and right; I’m lost and have no internet; how do I say where is the station; ask where something is; how do I say where is the train station; where is the station in Chinese; how do I ask for directions in Chinese
  怎么问路
lostInTown
  je suis perdu dans la ville; je ne retrouve pas mon hôtel; perdu dans la rue sans parler chinois
  I’m lost in the city; can’t find my hotel; lost in the street and don’t speak Chinese
  我迷路了
business
  faire des affaires avec des Chinois; règles de politesse en affaires; c’est quoi le guanxi; comment travaillent les Chinois; gagner leur confiance; travailler avec une équipe chinoise; comment pensent les hommes d’affaires chinois; erreurs à éviter en affaires avec la Chine; comment se faire des relations en Chine; particularités culturelles avec un collègue ou un candidat chinois; travailler avec un patron chinois plutôt que français, quelles différences; différences de culture au travail; collaborer avec des Chinois; la mentalité chinoise en affaires
  doing business with Chinese people; business etiquette; what is guanxi; how do Chinese people do business; win their trust; working with a Chinese boss; how to build trust with Chinese partners; mistakes to avoid in business with China; business culture; how do I get guanxi; cultural things to know about a Chinese colleague or candidate; what’s different with a Chinese boss; cultural differences at work; work together with Chinese colleagues; Chinese way of doing business; my husband works for a Chinese company, what changes; what should I know before doing business in China
  跟中国人做生意; 关系是什么
businessNoChinese
  faut-il parler chinois pour faire des affaires; faire du commerce avec la Chine sans parler chinois; le chinois est-il nécessaire pour les affaires; négocier sans parler chinois
  do I need to speak Chinese to do business in China; do business in China without speaking Chinese; is Chinese necessary for business; do I need Chinese to do business there
  做生意一定要会中文吗
dinnerFirst
  pourquoi faut-il manger ensemble avant de signer; mes partenaires chinois veulent d’abord dîner; on parle toujours d’affaires après le repas; encore un dîner avant le contrat
  why do Chinese partners want dinner before signing; why is there always a meal before business; yet another dinner before the contract; why won’t they talk business before eating
  为什么先吃饭再谈生意
import
  importer de Chine; acheter en Chine pour revendre; je suis commerçant et je veux importer; je veux faire venir des marchandises de Chine; commencer dans l’import avec peu d’argent; importer des téléphones ou des motos; par où commencer pour acheter en Chine; acheter des pneus ou des pièces pour mon garage; je veux me lancer dans l’import; faire venir des produits de Chine pour mon magasin; débuter l’importation; commencer à acheter en Chine pour ma boutique de tissus; importer des vêtements et des chaussures, comment m’y prendre; est-ce rentable de commander en Chine pour ma quincaillerie; ça vaut le coup d’acheter en Chine pour mon magasin; acheter mes mèches en Chine sans revendeuse; me fournir directement en Chine; je revends au marché et je veux acheter à la source; créer un commerce de produits chinois; ramener de la marchandise de Chine; les étapes d’une importation; comment ça se passe pour faire venir un produit; acheter en Chine pour la première fois, comment faire; je veux vendre des produits chinois dans mon pays; monter un business avec la Chine; acheter un lot en Chine; acheter en Chine; commander en Chine; acheter des téléphones et accessoires en Chine, par où commencer; je suis commerçant et je veux acheter en Chine, par où commencer
  import from China; buy in China to sell at home; I’m a trader and want to import; I want to bring goods from China; start importing with little money; order products from China for my shop; import phones or motorbikes; buy tools from China; first import, where do I start; buy tyres or parts for my garage; I want to start an import business; get stock from China for my store; sourcing from China for beginners; how do I begin buying in China for my clothes shop; steps to import goods from China; is it worth ordering from China for my hardware shop; buy my stock in China without a reseller; cut out the middleman and buy from China; I sell at the market and want to buy at the source; how does importing work; bring goods over from China; the steps of importing; I want to resell Chinese products; buying from China for the first time, how does it work; sell Chinese products in my country; start a business with China; buy a batch of goods from China; buy from China; buy in China to resell; order from China; I have a shop and want to buy in China, where do I start; I want to buy things from China and sell them here
  从中国进口; 怎么进货; 第一次从中国进货怎么做
goOrOnline
  faut-il aller en Chine pour acheter; acheter sur internet ou sur place; vaut-il mieux Alibaba ou y aller soi-même; commander à distance ou faire le voyage; acheter en Chine sans voyager; vaut-il la peine d’aller en Chine pour mes achats; acheter sans bouger de chez moi
  do I have to travel to China to buy; buy online or go there; is it better to use Alibaba or go myself; order from home or make the trip; is it worth flying there to buy stock; buy from China without travelling; is the trip to China worth it for buying; can I do it all from home
  要不要去中国进货
localImporter
  acheter sur Alibaba ou chez un importateur local; passer par un grossiste de mon pays ou commander en Chine; est-ce plus avantageux d’acheter directement en Chine; grossiste d’ici ou usine de là-bas; commander soi-même ou passer par un revendeur local
  buy from Alibaba or a local importer; use a wholesaler at home or order from China; is it really cheaper to buy direct from China; wholesaler here or factory there; order myself or use a dealer at home
  直接从中国买还是找进口商
chinaOrElsewhere
  faire fabriquer en Chine ou au Vietnam; T-shirts, Chine ou Bangladesh; la Chine est-elle encore la moins chère; quel pays pour faire fabriquer mes vêtements; délocaliser au Vietnam ou en Chine
  have things made in China or Vietnam; T-shirts, China or Bangladesh; is China still the cheapest; which country to have my clothes made in; Turkey or China for manufacturing
  在中国生产还是越南
findSupplier
  trouver un fournisseur sérieux; trouver une usine; acheter directement à l’usine; je cherche un fabricant; comment trouver un fournisseur sérieux; où trouver des grossistes; je veux acheter en gros; je cherche un grossiste de chaussures; acheter des vêtements en gros; contact d’usine; où trouver un bon fabricant; commander directement chez le fabricant; trouver une usine de textile; trouver un fournisseur pour importer des téléphones; qui fabrique ce produit en Chine; contact direct d’un fabricant; où chercher un fabricant de savon ou de vaisselle; pouvez-vous me trouver un fournisseur; liste de fournisseurs chinois; pétrin pour ma boulangerie, où l’acheter en Chine; où trouver des fournisseurs de confiance; je cherche qui fabrique des sacs; recommander une usine sérieuse; je vends au marché, comment commander directement à l’usine; commander des chaussures directement à l’usine; trouver un fournisseur fiable; comment trouver un bon fournisseur
  find a reliable supplier; find a factory; buy directly from the factory; look for a manufacturer; where do I find wholesalers; I want to buy in bulk; who makes these products; wholesaler for shoes; buy clothes in bulk; contact of a factory; where do traders buy; where do I find a good manufacturer; deal directly with the maker; find a factory for clothes or toys; find a supplier so that I can import phones; who makes this product in China; get in touch with a manufacturer; can you find me a supplier; list of Chinese suppliers; where do I look for a maker of mugs or soap; I need a dough mixer for my bakery, who makes them; where to find trusted suppliers; I’m looking for somebody who makes bags; recommend a good factory; I sell at the market, how do I order directly from the factory; order shoes straight from the factory; how do I find a good supplier
  怎么找供应商; 怎么找工厂
factoryOrTrader
  différence entre une usine et une société de négoce; est-ce une vraie usine ou un intermédiaire; comment savoir si je parle au fabricant; société commerciale ou fabricant; est-ce le vrai fabricant; je crois que mon vendeur est un intermédiaire; société commerciale, c’est quoi; différence entre un fabricant et un grossiste
  difference between a trading company and a factory; is it a real factory or a middleman; how do I tell whether I’m talking to the maker; trader or manufacturer; is he the actual maker; I think my seller is just a reseller; what is a trading company; difference between a manufacturer and a wholesaler
  贸易公司和工厂有什么不同; 是工厂还是中间商
oemOdm
  différence entre OEM et ODM; que veut dire OEM; fabriquer sous ma marque; marque blanche
  difference between OEM and ODM; what does OEM mean; have products made under my own brand; private label; white label
  OEM和ODM有什么不同
ownLogo
  faire fabriquer des t-shirts avec mon logo; commander 500 t-shirts imprimés; des casquettes à ma marque; produits personnalisés avec mon logo
  have T-shirts made with my logo; I need 500 T-shirts with my logo; caps with my brand; custom products with my logo
  定做带标志的T恤
artwork
  l’usine me demande un fichier AI de mon logo; logo vectoriel, c’est quoi; quel fichier envoyer pour l’impression
  the factory asks for an AI file of my logo; what is a vector logo; which file do I send for printing
  矢量文件是什么
prototype
  faire fabriquer un prototype; j’ai une idée de produit, comment la faire réaliser en Chine; j’ai inventé un objet; prix d’un moule
  have a prototype made; I have an idea for a product, how do I get it made in China; I invented something; price of a mould
  怎么做样机; 我有一个产品的想法
payments
  conditions de paiement avec un fournisseur; quel acompte verser; payer un acompte sans risque; quand payer le solde; 30 % avant et 70 % après; combien payer avant la production; on me demande 30 % d’avance, est-ce normal; un acompte de 50 %, est-ce trop; quel pourcentage à la commande; le vendeur veut que je paie tout avant l’envoi; payer 100 % d’avance, est-ce normal; il veut l’argent avant de fabriquer; payer d’avance à un inconnu; le fournisseur veut la somme entière avant d’expédier; tout payer avant l’envoi; payer un fournisseur chinois sans western union; virement à un fournisseur; moyen de paiement le plus sûr pour un fournisseur; payer par PayPal ou par virement; lettre de crédit; mobile money vers la Chine; payer par PayPal ou carte bancaire sur Alibaba; le vendeur refuse la lettre de crédit; quand verser l’argent à l’usine; verser la moitié d’avance; sécuriser mon paiement en Chine; envoyer de l’argent à un fournisseur; est-ce normal de payer un acompte; comment régler ma commande; payer la facture de l’usine; virement ou carte pour payer; comment payer un fournisseur chinois; payer un fournisseur sans se faire arnaquer; comment payer un fournisseur chinois sans se faire arnaquer; payer une usine sans risque
  payment terms with a supplier; how much deposit do I pay; how do I pay a supplier deposit safely; when do I pay the balance; 30% upfront and 70% later; how much to pay before production; they ask for a 30% deposit, is that usual; a deposit of 50%, is that too much; what percentage do I pay when I order; supplier wants 100% payment before shipping; pay everything in advance, is that normal; they want the money before production; pay upfront to somebody I don’t know; supplier wants the full amount before he ships; pay the whole sum before delivery; should I worry about paying in full; how to pay a Chinese supplier; bank transfer or western union; safest way to pay a supplier; pay by PayPal or transfer; letter of credit; pay a factory with mobile money; pay by PayPal or card on Alibaba; the seller refuses a letter of credit; when do I send the money to the factory; half upfront, is that ok; make my payment safe; send money to a supplier in China; is it normal to pay a deposit; how do I pay for my order; pay the factory’s invoice; transfer or card for the payment; how to pay a Chinese supplier safely; pay a supplier without being scammed; how do I pay a factory; safe way to pay a supplier
  给供应商怎么付款; 定金多少; 供应商要先付全款; 怎么给供应商汇款
supplierCredit
  payer un fournisseur en plusieurs fois; obtenir un délai de paiement; acheter à crédit; payer l’usine plus tard; délai de paiement de 60 jours
  pay a supplier in instalments; get 60 days to pay; buy on credit; pay the factory later; payment terms of 60 days
  可以分期付款给供应商吗
sampleMoq
  c’est quoi MOQ; que veut dire MOQ 500 pcs; quantité minimum; la quantité minimale est trop grande pour moi; faire baisser le minimum de commande; le fournisseur m’écrit MOQ, c’est quoi; signification de MOQ; MOQ 500 pièces, faut-il vraiment en prendre autant; je ne veux pas en prendre 1 000; réduire la quantité exigée
  what is MOQ; supplier writes MOQ 500; minimum order; the minimum order is too high for me; get a lower minimum; the factory wants at least 500 pieces; the supplier keeps writing MOQ, what is it; MOQ meaning; meaning of MOQ 500 pcs; the factory says 500 pieces at least; I don’t want a thousand of them; lower the quantity they ask for; can I order just a few pieces
  MOQ是什么意思; 起订量
firstBudget
  combien d’argent faut-il pour commencer à importer; budget minimum pour un premier achat en Chine; avec quel capital me lancer dans l’import; peut-on commencer avec 500 euros; quelle somme pour débuter dans le commerce avec la Chine; j’ai 2 000 euros, que puis-je importer; minimum pour commencer à acheter en Chine; combien prévoir pour importer 200 paires de chaussures; exemple de calcul pour une importation; calculer le prix de revient d’un produit importé; me lancer dans l’import, combien faut-il; combien pour se lancer dans l’import
  how much money do I need to start importing; smallest budget for a first order from China; how much capital to start buying there; can I begin with 500 dollars; starting an import business with little money; I have 2,000 dollars, what can I import; start small with little capital; how much should I budget to import 200 pairs of shoes; example of import costs; work out the cost price of an imported product; how much money to start importing
  第一次进货要多少钱; 做进口要多少本钱
shipping
  combien de temps met un conteneur jusqu’à Dakar; délai de transport par bateau; livraison de Ningbo à Douala; combien de temps pour recevoir ma commande; livraison vers l’Afrique; transport d’une machine jusqu’à Cotonou; envoyer un conteneur; combien de semaines par bateau; en combien de temps arrive un conteneur; durée du trajet en mer; délai de livraison depuis la Chine; ma marchandise est sur le bateau, elle arrive quand; combien de temps en mer jusqu’au Havre ou à Pointe-Noire; envoi par bateau, durée; ma commande arrive quand; combien de temps en bateau depuis Shanghai; délai par la mer; quelle compagnie maritime choisir; trouver un transitaire; combien de temps prend la livraison depuis la Chine; combien de temps met un conteneur de Chine à Lagos
  how long does a container take to Mombasa; shipping time by sea; delivery from Ningbo; how long until my order arrives; delivery to Africa; how are goods shipped; ship a machine home; send a container; sea freight time; when will my goods arrive; how many weeks by ship; how long is the sea journey; days at sea for a container; delivery time from China; my goods are on the ship, when do they get here; how long at sea to Felixstowe or Durban; shipping by boat, how many days; when will my order get here; how long by ship from Shanghai; time at sea; which shipping company should I use; find a freight forwarder; how long is delivery from China; how long does shipping a container from China to Lagos take
  集装箱要多久; 海运多长时间
duties
  combien de droits de douane; calculer la douane pour des pièces de moto; taxes à l’importation; combien de taxes vais-je payer à l’arrivée; dédouaner ma marchandise; calculer les taxes; payer la TVA à l’importation; quelles taxes sur des marchandises chinoises; c’est quoi un code SH; droits de douane sur des téléphones; combien vais-je payer à la douane; la douane me coûtera combien; frais à l’arrivée du conteneur; pourcentage de douane sur des vêtements; je vais payer combien de taxes; douane pour dix téléphones; coût du dédouanement
  how much import duty; customs charges on goods; import tax; how much tax will I pay on arrival; clear my goods through customs; calculate import taxes; VAT on imports; customs for a car; tax on goods from China; what is an HS code; tariff on Chinese goods; customs duty on phones; what will customs cost me; how much will I pay at customs; charges when the container arrives; percentage of duty on clothes; how much tax will I pay on this; customs on ten phones; cost of clearing goods
  关税怎么算; 进口税
chineseVat
  récupérer la TVA chinoise; la TVA chinoise est-elle comprise dans le prix; récupérer la taxe chinoise; prix hors taxe ou TTC en Chine
  get Chinese VAT back; is Chinese VAT included in the price; claim back tax paid in China; price with or without Chinese tax
  退税
whoClears
  qui s’occupe du dédouanement, le vendeur ou moi; est-ce que le transporteur fait la douane; ai-je besoin d’un transitaire; qui paie la douane à l’arrivée; qui fait les papiers de douane; trouver un déclarant; combien de temps prend le dédouanement
  who deals with customs, me or the carrier; does the shipping company clear the goods; do I need a clearing agent; who pays customs on arrival; who does the customs paperwork; find a customs broker; how long does customs clearance take; Who takes care of customs
  谁负责报关; 要不要找报关行
blockedCustoms
  mon conteneur est bloqué à la douane; la douane retient ma marchandise; marchandise bloquée au port; ma cargaison est retenue; la douane demande des documents en plus; marchandise coincée depuis deux semaines; éviter que la douane bloque ma marchandise
  my container is stuck at customs; customs are holding my goods; my shipment is held at the port; my cargo is being held; customs ask for more documents; goods stuck for two weeks; keep my goods from getting stuck at customs
  货被海关扣了
portFees
  le transitaire réclame plus d’argent à l’arrivée; frais cachés au port; pourquoi payer encore après le CIF; on me demande des frais que je n’avais pas prévus au port; frais de port imprévus; le transitaire ajoute des frais; surestaries
  the forwarder wants more money on arrival; hidden charges at the port; why do I have to pay again after CIF; charges I didn’t expect when the goods arrived; the agent asks for extra money; unexpected port charges; the forwarder keeps adding fees; demurrage
  到港以后还要交费
cantonFair
  c’est quoi la foire de Canton; quand est la foire de Canton et comment s’inscrire; salon professionnel; visiter la foire en octobre; badge pour la foire; la foire de Guangzhou, dates et inscription; aller à la foire de Canton pour la première fois; faut-il une invitation pour la foire; quelle phase de la foire pour les meubles ou les vêtements; le grand salon de Canton; inscription à la foire de Canton; ça vaut le coup d’aller à la foire pour un petit commerçant; aller à la foire avec mon père; foire de Guangzhou en avril; salon pour trouver des fournisseurs
  what is the Canton Fair; when is the Canton Fair and how do I get in; do I need an invitation for the fair; trade fair; visit the fair in October; badge for the fair; is the fair free; dates of the Guangzhou fair and how to register; first time at the Canton Fair; is it worth going to the Canton Fair; which phase of the Canton Fair has furniture or clothes; next Canton Fair; the big trade show in Canton; registration for the Canton Fair; is the fair worth it for a small trader; take somebody along to the Canton Fair; how do I get a badge for the Canton Fair; Guangzhou fair in April; trade show to find suppliers
  广交会是什么时候; 怎么参加广交会
negotiate
  négocier le prix avec une usine; obtenir un meilleur prix d’un fournisseur; demander une remise au fournisseur; marchander avec un fabricant sans être impoli; faire baisser le prix d’une commande; le prix est trop haut, que dire à l’usine; obtenir une ristourne de l’usine; le devis est au-dessus de mon budget; faire un meilleur prix; parler du prix avec mon fournisseur; dire non à un fournisseur sans le perdre; refuser une offre poliment; garder de bonnes relations avec l’usine
  negotiate a price with a factory; get a better price from a supplier; ask a supplier for a discount; haggle with a manufacturer without being rude; bring down the price of an order; the quote is too high, what do I say; get the factory to drop its price; the quote is over my budget; get a better deal; talk about price with my supplier; how hard can I bargain with a factory; say no to a supplier and keep the relationship; turn down an offer politely; stay on good terms with the factory
  怎么跟工厂谈价格
fairPrice
  comment savoir si le prix d’une usine est bon; deux fournisseurs, deux prix très différents; ce prix est-il trop bas pour être vrai; est-ce trop cher, ce que demande l’usine; comparer des devis d’usines; le prix que me donne l’usine est-il correct
  how do I know whether a factory’s price is good; two suppliers, two very different prices; is this price too good to be true; is the factory charging me too much; compare quotes from factories; is the price the factory gives me fair
  怎么知道价格合不合理
firstMeeting
  première réunion avec un client chinois; que porter à un rendez-vous d’affaires; recevoir des clients chinois; rendez-vous avec un patron chinois; faut-il apporter un cadeau à un premier rendez-vous d’affaires; comment m’habiller pour voir des partenaires chinois; cadeau pour un partenaire commercial; un client chinois arrive demain, comment l’accueillir; cadeau pour un directeur d’usine; donner un cadeau au premier rendez-vous d’affaires; conseils pour une réunion avec une société partenaire à Shenzhen; mon patron m’envoie en Chine rencontrer un partenaire; rendez-vous avec une délégation chinoise; comment me tenir devant un directeur chinois; préparer la visite d’un client chinois
  first meeting with a Chinese business partner; what to wear and bring to a business meeting; receive Chinese clients; meeting with a Chinese boss; how do I greet business partners; do I bring a gift to a first business meeting; how to dress to meet Chinese partners; present for a business partner; a Chinese client arrives tomorrow, how do I greet him; gift for a factory owner; advice for a business trip to meet a partner company; gifts and manners at business meetings; my boss is sending me to China to meet a partner; a Chinese delegation is coming; how do I behave with a Chinese director; prepare for a Chinese customer’s visit; business trip to China, what should I know
  第一次见中国客户; 见面穿什么
hostSupplier
  recevoir un fournisseur chinois chez nous; des partenaires chinois nous rendent visite, que prévoir; une délégation chinoise vient dans notre entreprise; recevoir des Chinois dans notre entreprise; programme pour une visite de fournisseur
  my Chinese supplier is coming to visit us; what to plan for visitors from China; a Chinese delegation is visiting our company; show Chinese guests around; host people from China at our company; programme for a supplier’s visit
  接待中国客户
hostChinese
  les parents de ma belle-fille chinoise viennent chez nous; recevoir une famille chinoise à la maison; que cuisiner pour des invités chinois; accueillir des amis chinois
  my son’s girlfriend’s Chinese parents are visiting us; have a Chinese family to stay; what to cook for Chinese guests; welcome Chinese visitors at home
  怎么招待中国客人
thankSupplier
  remercier un fournisseur après une visite; message après un rendez-vous d’affaires; mot de remerciement à un partenaire chinois; remercier l’usine qui m’a reçu; petit mot après la visite
  thank a supplier after a visit; message after a business meeting; thank-you note to a Chinese partner; thank the factory that hosted me; a short note after the visit
  参观以后怎么感谢供应商
quality
  contrôler la qualité avant l’envoi; faire inspecter la marchandise; ma dernière commande était mauvaise; inspecter avant le départ du bateau; être sûr de la qualité; faire vérifier ma commande par quelqu’un sur place; société d’inspection; contrôler des produits à distance; vérifier les produits avant qu’ils quittent l’usine; quelqu’un pour contrôler mes produits avant l’envoi; contrôler la marchandise si je ne peux pas voyager; faire contrôler avant l’expédition; payer quelqu’un pour voir l’usine à ma place; je ne peux pas me déplacer, qui vérifie la marchandise; prix d’une inspection; éviter les mauvaises surprises à la livraison
  check quality before shipping; have goods inspected; my last order was bad; inspect before the ship leaves; make sure the quality is good; third-party inspection; somebody to check my order on the spot; inspection company; check goods when I can’t travel; check the products before they leave the factory; somebody to check my goods before they are shipped; pay somebody to see the factory for me; I can’t go there, who checks the goods; price of an inspection; avoid nasty surprises on delivery
  怎么检查质量; 验货
openCompany
  ouvrir une société en Chine; créer une entreprise en tant qu’étranger; ouvrir un restaurant ou une boutique en Chine; créer une société sans associé chinois; un étranger peut-il avoir une entreprise à cent pour cent; monter ma boîte à Guangzhou; ouvrir un salon de coiffure en Chine; ouvrir un bureau à Chengdu pour mon entreprise; quelle forme juridique pour s’installer en Chine; bureau de représentation; délai pour obtenir une licence commerciale en Chine; mon frère veut ouvrir un salon à Guangzhou; un étranger a-t-il le droit d’ouvrir un commerce; s’installer à son compte en Chine; monter une entreprise là-bas; ouvrir un commerce en Chine; devenir patron en Chine
  open a company in China; set up a business as a foreigner; how much money do I need to start a company; is it possible for a foreigner to open a small company in shenzhen, how much money do i need; open a restaurant or shop in China; register a business there; start a company without a Chinese partner; can a foreigner own a company alone; set up a firm in Guangzhou; open a hair salon in China; open an office in Chengdu for my company; which legal form for a company in China; representative office; how long does it take to get a business licence in China; is a foreigner allowed to open a shop there; my brother wants to open a barber shop in Guangzhou; be self-employed in China; start my own business over there; open a business in China; run my own firm in China
  外国人怎么开公司
openRestaurant
  quels papiers pour ouvrir un restaurant en Chine; ouvrir un café ou un petit resto à Guangzhou; licence pour vendre de la nourriture; ouvrir un salon de thé en tant qu’étranger; ouvrir un café ou une crêperie à Shanghai; licence pour un restaurant
  which papers to open a restaurant in China; open a café or small eatery in Guangzhou; licence to sell food; open a food place as a foreigner; open a café or pizzeria in Shanghai; licence for a restaurant
  在中国开饭馆要什么手续
sellToChina
  exporter vers la Chine; vendre mes produits aux Chinois; un petit producteur peut-il vendre en Chine; vendre notre fromage ou notre vin aux Chinois; mon entreprise veut exporter; y a-t-il un marché pour notre bière en Chine; vendre mon beurre de karité en Chine; qui achète de la vanille en Chine; vendre ma récolte sans intermédiaire; est-ce que ça peut se vendre en Chine; qui en achète en Chine; exporter du cacao, du café ou du sésame; vendre en ligne aux Chinois; les Chinois achètent-ils du miel africain; les Chinois boivent-ils du café, vendre mon café là-bas; la Chine achète-t-elle des avocats ou des mangues; trouver des acheteurs en Chine pour nos noix de cajou; pouvez-vous m’aider à trouver un acheteur pour mon sésame; vendre un savon artisanal ou une crème en Chine; trouver un acheteur chinois pour notre coopérative; un client chinois me demande 500 kilos de miel; un acheteur chinois veut mon produit, comment faire; exporter du bois ou des pierres en Chine; quelqu’un en Chine achèterait-il mes jouets en bois; les Chinois s’intéressent-ils à mon produit; mon fromage, mon vin, mon huile en Chine; trouver des clients chinois; placer mes produits sur le marché chinois; je produis du café et je veux le vendre en Chine, à qui parler; vendre mon café en Chine; vendre mes produits en Chine
  export to China; sell my products to Chinese customers; could a small producer sell in China; sell our cheese, wine or honey to China; my company wants to export there; is there a market for our beer in China; can I sell my cashews to China; sell shea butter or soap in China; sell my harvest without a middleman; can I sell them to China myself, without a middleman; export cocoa, coffee or sesame; sell online to Chinese buyers; find Chinese buyers for my products; do Chinese people buy African honey; does China buy avocados or mangoes; do Chinese people drink coffee, could I sell mine; how do growers find buyers in China; my family grows cashews; can you help me find a buyer for my sesame; sell handmade soap or cream in China; find a Chinese buyer for our cooperative; a Chinese customer wants 500 kilos of my honey; a Chinese buyer asked for my product, what now; export timber or stone to China; would anybody in China buy my wooden toys; are Chinese people interested in my product; sell handmade things to China; find customers in China; get my products onto the Chinese market; I’m a coffee farmer and want to sell my beans in China, who should I talk to; sell my coffee in China; sell my products in China
  怎么把产品卖到中国; 把我的农产品卖到中国
machines
  prix d’une petite machine agricole en Chine; petite machine agricole; où acheter une machine à décortiquer les arachides; machine pour une coopérative; ça existe à quel prix; où chercher en Chine; machine pour faire des briques ou de l’huile; prix d’une presse à huile; machine à farine; acheter une presse, un broyeur ou une batteuse; machine pour transformer le manioc; machine à jus de fruits, petit budget; machine pour petite transformation; machine à coudre industrielle; four et pétrin de boulangerie; machine à glaçons; machine à café; machine d’emballage; machine à parpaings; moteur hors-bord; moteur de pirogue; machine de menuiserie; trouver une petite machine pour le manioc; râpe à manioc; machine pour faire des briques; prix d’une presse à briques; combien coûte une décortiqueuse
  price of a small farm machine from China; small farm machine; where do I buy a machine to shell groundnuts; machine for a cooperative; looking for a small machine to shell groundnuts, about 200 kg an hour, where do i buy that in china; machine to make bricks or oil; price of an oil press; packaging machine; flour mill; buy a press, mill or thresher; machine to process cassava; small machines for farmers; machine to make fruit juice; small food machine on a low budget; industrial sewing machine; bakery oven and dough mixer; ice machine; machine to make blocks; packing machine; printing machine; outboard engine; boat engine; woodworking machine; cassava grater; find a small machine for cassava; brick making machine price
  农业机器多少钱; 脱壳机
riceMill
  décortiquer le riz sans électricité; moulin à riz diesel pour un village; machine à riz quand le courant est instable; petite décortiqueuse à moteur; je cherche une décortiqueuse à riz pour un village sans courant; prix d’une décortiqueuse à riz; petite machine à riz solide et pas trop chère; décortiqueuse pour une coopérative; machine pour décortiquer le riz, ça coûte combien; petite machine à décortiquer le riz pour une coopérative, à quel prix
  mill rice without electricity; diesel rice mill for a village; rice machine where the power keeps failing; small rice huller with an engine; looking for a rice machine for a village without power; price of a rice mill; sturdy little rice huller that isn’t too expensive; rice mill for a cooperative; how much is a machine to husk rice
  没有电怎么碾米; 柴油碾米机; 碾米机多少钱
ricePlanter
  machine pour repiquer le riz; repiqueuse ou semoir pour petites parcelles
  machine to plant rice; rice transplanter or seeder for small fields
  插秧机
machineVoltage
  une machine chinoise marche-t-elle sur mon courant; quelle tension ont les machines chinoises; 220 ou 380 volts, triphasé; moteur monophasé; la prise et la tension de la machine; 380 volts, ça ira chez moi
  will a Chinese machine work on my electricity; what voltage do Chinese machines use; 220 or 380 volts, three-phase; single-phase motor; plug and voltage of the machine; will 380 volts work here
  中国机器是多少伏
solar
  acheter des panneaux solaires en Chine; kit solaire pour une maison; éclairer mon village; quelle batterie pour un kit solaire; panneaux solaires pour une école; éclairage solaire; congélateur solaire; quelle lampe solaire pour une école; importer des panneaux solaires, par où commencer; combien de panneaux pour une maison; prix des panneaux solaires en Chine; combien coûtent des panneaux solaires chinois
  buy solar panels from China; solar kit for a house; light for my village; solar lamps; which battery for a solar kit; solar panels for a school or clinic; are Chinese solar panels good; solar freezer or fridge; which solar lamps for a school; import solar panels, where do I start; how many panels for a house; solar panels from China price; price of solar panels; how much are Chinese solar panels
  太阳能板; 买太阳能设备
generator
  quel groupe électrogène chinois choisir; quelle puissance de générateur pour mon commerce; groupe électrogène pour un restaurant; générateur contre les coupures
  which Chinese generator should I buy; what size of generator for my shop; generator against power cuts; genset for a restaurant
  买多大的发电机
waterPump
  pompe solaire pour un puits; pompe immergée pour forage de 60 mètres; quelle puissance de pompe pour mon champ; pomper l’eau avec des panneaux solaires; quelle pompe à eau pour un puits profond; puits et panneau solaire; pomper l’eau pour mes champs; prix d’une pompe solaire pour arroser des légumes; combien coûte une pompe solaire; pompe solaire pour arroser deux hectares
  solar pump for a well; borehole pump for 60 metres; what power of pump does my farm need; pump water with solar panels; which water pump for a deep well; well and solar panel; pump water for my fields; price of a solar pump for watering vegetables; how much is a solar pump; solar pump for two hectares
  太阳能水泵; 深井泵
smallBusiness
  idée de petite industrie; quelle petite entreprise lancer avec peu de machines; une activité à lancer avec des machines chinoises; petite fabrique au village; petite fabrique à lancer au village; idée d’entreprise avec peu de moyens
  idea for a small industry; what small business can I start with few machines; start making something in my village; small factory with Chinese machines; small workshop to start in my village; business idea with little money
  小生意做什么好; 小项目
trademark
  protéger ma marque en Chine; peur qu’on copie mon produit; enregistrer ma marque avant de faire fabriquer; déposer mon logo en Chine; éviter qu’une usine vole mon idée; empêcher mon fournisseur de vendre mon modèle à d’autres; protéger le nom de ma marque; on va me voler mon idée
  protect my brand in China; afraid my product will be copied; register my brand before having my products made; do I need a trademark in China; stop a factory from stealing my design; register my logo there; make sure my supplier doesn’t sell my design to competitors; protect my brand name; they’ll steal my idea
  怎么注册商标; 怕被抄
copied
  une usine a copié mon modèle et le vend; on m’a volé mon dessin; l’usine vend mon produit à d’autres; mon produit est copié; une usine vend mon modèle à d’autres
  a factory copied my design and sells it; somebody stole my idea; the factory sells my product to others; my product is being copied; a factory sells my model to others
  工厂抄了我的设计
interpreter
  trouver un interprète à Yiwu; qui peut traduire pour moi à l’usine; il me faut un guide qui parle français et chinois; faut-il un interprète à la foire de Canton; combien coûte un interprète par jour; prix d’un traducteur pour visiter des usines; tarif d’un interprète à Foshan; un interprète français-chinois, quel prix; il me faut quelqu’un qui parle chinois pour mes rendez-vous; louer les services d’un traducteur; traducteur pour un salon, prix par jour; accompagnateur bilingue à la foire; je cherche un traducteur en Chine
  find an interpreter; who can translate for me at the factory; I need a guide who speaks English and Chinese; do I need an interpreter at the Canton Fair; how much does an interpreter cost a day; price of a translator for factory visits; interpreter’s daily rate; how much do I pay an interpreter for two days; I need somebody who speaks Chinese for my meetings; hire a translator for factory visits; translator for a trade fair, price a day; bilingual helper at the fair
  怎么找翻译; 翻译一天多少钱; 请翻译一天多少钱
interpreterRate
  je suis interprète, combien demander par jour; quel tarif facturer comme traductrice débutante; fixer mes prix d’interprète; fixer mes tarifs d’interprète
  I’m an interpreter, how much should I charge; what rate can a beginner translator ask for; set my fees as an interpreter; set my rates as an interpreter
  我做翻译应该收多少钱
visitFactory
  visiter une usine en Chine; organiser une visite d’usine; aller voir l’usine avant de commander; puis-je visiter le fabricant; demander une vidéo de la marchandise ou de l’usine; faut-il un visa d’affaires pour visiter une usine; aller sur place voir le fabricant; organiser mon voyage d’affaires
  visit a factory in China; arrange a factory visit; go and see the factory before I order; can I visit the manufacturer; ask for a video of the goods or the workshop; do sellers mind showing the factory; do I need a business visa to visit a factory; go and see the maker in person; organise my business trip; I’d like to visit factories in Guangzhou
  怎么参观工厂
whatToSell
  quels produits chinois revendre; que vendre dans ma boutique; quels articles chinois se vendent bien; idées de produits à importer; produits chinois qui se vendent bien en Afrique; que revendre avec une bonne marge; articles qui partent vite; quoi acheter en Chine pour revendre; les meilleurs produits à importer de Chine; que revendre; quel produit rapporte le plus
  which Chinese products can I sell; what sells well in my shop; ideas for products to import; which goods from China have a good margin; Chinese products that sell well in Africa; what can I resell at a good margin; things that sell fast; best products to import from China; what to import from China; what to buy in China to resell; what can I import and sell
  卖什么中国产品好
dropshipping
  c’est quoi le dropshipping; vendre des produits chinois sans stock; vendre en ligne et faire livrer depuis la Chine; boutique en ligne sans stock; revendre sur internet des articles chinois
  what is dropshipping; sell Chinese products without stock; sell online and have it shipped straight from China; online shop without stock; sell Chinese goods on my website
  什么是一件代发
findPartner
  trouver un partenaire commercial; chercher un distributeur chinois; trouver un importateur chinois pour mes produits; chercher un associé en Chine; monter une usine avec une société chinoise dans mon pays; trouver un distributeur; cherche associé en Chine
  find a business partner; look for a Chinese distributor; find a Chinese importer for my products; look for a partner in China; open a factory at home with a Chinese company; find a distributor; looking for an associate in China
  怎么找合作伙伴
contract
  faut-il un contrat avec le fournisseur; que mettre dans un contrat avec une usine; signer un contrat avec un fabricant; un contrat est-il nécessaire pour une petite commande; écrire un accord avec l’usine; faut-il signer quelque chose avec le fournisseur; modèle de contrat d’achat
  do I need a contract with the supplier; what to put in a contract with a factory; written agreement with a manufacturer; is a contract needed for a small order; agreement with my factory; written agreement with the factory; do I have to sign something with the supplier; purchase contract, what goes in
  要签合同吗; 合同用什么语言
contractChinese
  mon contrat est seulement en chinois, puis-je le signer; on veut que je signe un contrat que je ne sais pas lire; contrat de travail en chinois uniquement; quelle langue compte dans un contrat; on me presse de signer; mon partenaire veut un contrat uniquement en chinois, dois-je accepter; on me donne un contrat que je ne peux pas lire; version anglaise ou chinoise du contrat
  my contract is only in Chinese, should I sign it; they want me to sign something I can’t read; employment contract in Chinese only; which language counts in a contract; they’re rushing me to sign; my partner wants the contract only in Chinese, should I accept; they gave me a contract I can’t read; English or Chinese version of the contract
  合同只有中文, 可以签吗
returnGoods
  renvoyer la marchandise en Chine; qui paie le retour des produits défectueux; puis-je renvoyer une commande à l’usine; renvoyer la marchandise à l’usine; le vendeur veut que je retourne tout
  send the goods back to China; who pays for returning faulty products; can I return an order to the factory; ship the goods back to the factory; the seller wants me to return everything
  退货运费谁付
cargoInsurance
  faut-il assurer mon conteneur; assurance transport de marchandises; combien coûte l’assurance d’une cargaison; qui assure la marchandise en mer; assurance transport; et si le bateau coule
  do I need to insure my container; cargo insurance; how much is insurance for a shipment; who insures the goods at sea; marine insurance; what if the ship sinks
  货物要不要买保险
alibaba1688
  différence entre Alibaba et 1688; acheter sur AliExpress; 1688, c’est quoi; Temu et Alibaba, quelle différence
  difference between Alibaba and 1688; buy on AliExpress; what is 1688; Temu, Alibaba or AliExpress
  阿里巴巴和1688有什么不同
offPlatform
  le vendeur veut continuer sur WhatsApp ou WeChat; payer en dehors d’Alibaba; quitter la plateforme pour avoir un rabais; parler aux fournisseurs sur WhatsApp; le vendeur veut continuer sur WhatsApp; payer en dehors du site
  the seller wants to move to WhatsApp or WeChat; pay outside Alibaba; discount if I leave the platform; can I use WhatsApp to talk to suppliers; the seller wants to carry on by WhatsApp; pay off the site
  卖家让我加微信付款
cars
  importer une voiture de Chine; acheter une voiture électrique chinoise; acheter un camion ou une moto en Chine; voiture chinoise, est-ce fiable; acheter une BYD et l’expédier; moto ou camion de Chine
  import a car from China; buy a Chinese electric car; buy a truck or van in China; are Chinese cars reliable; buy a BYD and ship it home; lorry from China
  从中国买车; 电动车
electricCars
  y a-t-il beaucoup de voitures électriques en Chine; pourquoi des plaques vertes; tout le monde a-t-il une voiture électrique là-bas; les voitures électriques en Chine; plaques vertes
  does everybody drive an electric car in China; why are number plates green; electric cars in China; green number plates
  中国电动车多吗
tricycle
  acheter un tricycle électrique pour des livraisons; moto-taxi ou tricycle chinois; tricycle cargo pour livrer des marchandises; triporteur électrique pour livrer; scooter de livraison
  buy an electric tricycle for deliveries; Chinese tricycles and motorbikes for work; cargo tricycle to carry goods; import an electric scooter or bike; electric cargo trike; delivery scooter
  买电动三轮车
tea
  les thés chinois; différentes sortes de thé; quel thé choisir; quel thé boire le matin; le meilleur thé chinois; thé au jasmin; goûter de vrais thés chinois; le pu’er; thé blanc ou thé noir; boire du thé chinois; connaître les thés
  Chinese teas; what kinds of tea are there; I only know green tea; which tea in the morning; best Chinese tea; what is pu’er; jasmine tea; tea ceremony; white tea or black tea; good tea for a beginner; which Chinese tea is the most famous; drinking Chinese tea; get to know teas
  中国有哪些茶
tapTable
  pourquoi tape-t-on la table avec deux doigts quand on sert le thé; frapper la table pour dire merci; mon collègue tapote la table au restaurant; frapper la table avec les doigts quand on sert
  why do people tap the table with two fingers when tea is poured; knock on the table to say thanks; my colleague taps the table at the restaurant; knock on the table when tea is poured
  倒茶为什么敲桌子
pourTea
  comment servir le thé à mes beaux-parents; à qui servir le thé en premier; servir le thé aux invités, dans quel ordre; servir le thé aux parents de ma femme; verser le thé correctement
  how do I pour tea for my father-in-law; who gets tea first; serve tea to guests, in what order; serve tea to my wife’s parents; pour tea the right way
  怎么给长辈倒茶
gifts
  quel cadeau offrir à un Chinois; cadeau à éviter; pourquoi ne pas offrir une horloge; un cadeau pour mon collègue chinois; que ne faut-il pas offrir; cadeau d’adieu; vin ou fleurs pour un Chinois; peut-on offrir une horloge ou un parapluie; cadeau pour des amis chinois; que rapporter de chez moi à un ami chinois; quel papier cadeau choisir; la couleur du paquet; un parapluie en cadeau, est-ce une mauvaise idée; que ne pas offrir pour un anniversaire; idée de cadeau pour une amie chinoise; je ne sais pas quoi offrir à un Chinois; petits cadeaux à emporter en Chine; cadeau de départ pour un collègue chinois; quoi offrir; idées cadeaux Chine; j’ai offert une horloge par erreur; qu’est-ce qu’on offre à un Chinois
  what gift for a Chinese person; presents to avoid; why never give a clock; is it true you shouldnt give a clock as a present; a present for my Chinese colleague; what should you never give; thank-you present; farewell present; wine or flowers for a Chinese friend; present from my country; can I give a clock or an umbrella; gift ideas for Chinese friends; something from home for a Chinese friend; what colour wrapping paper; how to wrap a Chinese gift; is an umbrella a bad present; what not to give for a birthday; present idea for a Chinese friend; I don’t know what to give a Chinese person; small gifts to take to China; leaving present for a Chinese colleague; what to give; gift ideas China; I gave a Chinese friend a clock by mistake; what’s a good present for Chinese people
  送什么礼物; 为什么不能送钟
clientGift
  que envoyer à nos clients chinois pour le nouvel an; petit cadeau pour une collègue chinoise; cadeau de fin d’année pour clients chinois
  what to send Chinese clients for New Year; small present for a Chinese colleague; end-of-year present for Chinese clients
  春节送客户什么
bigGift
  accepter un cadeau cher d’un fournisseur; le chef de l’usine m’offre une montre; cadeau ou corruption en affaires; un client chinois m’a donné quelque chose de cher
  accept an expensive gift from a supplier; the factory owner gave me a watch; gift or bribe in business; a Chinese client gave me something expensive
  供应商送贵的礼物能收吗
flowersGift
  quelles fleurs offrir à une Chinoise; bouquet pour une collègue chinoise; offrir des roses à ma copine chinoise; offrir un bouquet; des roses à une collègue chinoise
  which flowers to give a Chinese woman; bunch of flowers for a Chinese colleague; roses for my Chinese girlfriend; can I bring flowers; give a bouquet; roses for a Chinese colleague
  送什么花
politeness
  règles de politesse en Chine; les Chinois font-ils la bise; comment se saluer; les choses à ne pas faire en Chine; les bonnes manières; faut-il s’incliner; ce qui choque les Chinois; dire non poliment ou faire la bise; serrer la main ou s’incliner; serrer dans ses bras; faire la bise à une amie chinoise; comment me comporter là-bas; faire bonne impression en Chine; les gestes à éviter; usages à connaître avant de partir; se serrer la main en Chine; gestes malpolis; comment être poli en Chine
  manners in China; do Chinese people kiss or shake hands; what is rude in China; things you should not do in China; do I bow; customs I should know; how not to offend anybody; what offends Chinese people; is it ok to hug; is it rude to be late; personal space; shake hands, hug or bow; kiss a Chinese friend on the cheek; how do people greet each other; how should I behave there; make a good impression in China; gestures to avoid; customs to know before I go; dos and don’ts in China; shake hands in China; rude gestures; what are the rules of politeness in China
  中国人的礼貌; 见面握手吗
spitting
  pourquoi crache-t-on dans la rue en Chine; quelqu’un a craché par terre; cracher par terre
  why do people spit in the street in China; somebody spat on the ground; people spit on the pavement
  为什么有人随地吐痰
loudTalk
  pourquoi les gens parlent-ils si fort; se disputent-ils au restaurant; les Chinois crient-ils ou parlent-ils; les Chinois crient au restaurant; sont-ils fâchés
  why do people talk so loudly; are they arguing or just talking; are they shouting or is that how people talk; noisy restaurants; Chinese people shout in restaurants; are they angry
  为什么说话声音很大
foreignersSeen
  comment les Chinois voient-ils les étrangers; les Chinois sont-ils accueillants; racisme en Chine; pourquoi me regarde-t-on dans la rue; serai-je bien accueilli en tant que Noir; on me prend en photo dans la rue
  how do Chinese people feel about foreigners; are Chinese people friendly; is there racism in China; why do people stare at me; how will I be treated as a black person; people take pictures of me
  中国人怎么看外国人
queueing
  pourquoi les gens ne font-ils pas la queue; quelqu’un passe devant moi; les gens poussent dans le métro
  why don’t people queue in China; people push in front of me; people pushing in the metro; somebody jumped the queue
  为什么不排队; 有人插队
spring
  c’est quand le nouvel an chinois; date du nouvel an chinois; comment fête-t-on le nouvel an; quel animal cette année; que fait-on pour le nouvel an; fêter le nouvel an chinois à la maison avec des enfants; quand commence et finit le nouvel an chinois; le nouvel an chinois de l’année prochaine, quand tombe-t-il; que se passe-t-il le soir du Nouvel An en Chine; raconter le Nouvel An chinois en une page; le réveillon en famille; à quelle date tombe le nouvel an lunaire; fête du printemps; le nouvel an lunaire; traditions du nouvel an; comment les familles fêtent le nouvel an; quand est le nouvel an chinois
  when is Chinese New Year; date of Chinese New Year; how is Chinese New Year celebrated; which animal is this year; what do people do at New Year; celebrate Chinese New Year at home with children; when does Chinese New Year start and end; date of New Year in 2027 and 2028; what happens on Chinese New Year’s Eve; write a page about Chinese New Year; the family evening before New Year; what date is Lunar New Year; Spring Festival; Chinese New Year explained for school; Lunar New Year; New Year traditions; how do families celebrate New Year
  春节是哪一天; 怎么过春节
springLength
  combien de temps dure le Nouvel An chinois; quand les usines ferment-elles; les magasins sont-ils fermés pendant le Nouvel An; combien de jours de congé au Nouvel An; combien de jours fériés pour le nouvel an chinois; l’usine ferme combien de temps au nouvel an; quand reprend le travail après le nouvel an
  how long does Chinese New Year last; when do factories close; are shops shut over New Year; days off for New Year; how many days off for Chinese New Year; how long is the factory shut at New Year; when does work start again after New Year
  春节放几天假; 工厂什么时候放假
autumn
  pourquoi mange-t-on des gâteaux de lune; la fête de la lune; fête de la mi-automne; on m’a offert un gâteau de lune, que dire; quand est la fête de la lune cette année; que fait-on à la mi-automne; recette de gâteaux de lune; que contient un gâteau de lune; la fête des gâteaux ronds; fête de la pleine lune
  why do people eat mooncakes; story of mooncakes; Mid-Autumn Festival; moon festival; what’s the story with mooncakes; my colleague gave me a mooncake, what do I say; when is the moon festival this year; what do people do at Mid-Autumn; mooncake recipe; what is in a mooncake; the festival with round cakes; full moon festival
  中秋节是哪一天; 为什么吃月饼
dragonBoat
  la fête des bateaux-dragons; c’est quoi les zongzi; date de la fête des bateaux-dragons cette année; que mange-t-on à la fête des bateaux-dragons; pourquoi mange-t-on du riz dans des feuilles en juin; l’histoire de la fête des bateaux-dragons; qui était Qu Yuan; pourquoi des courses de bateaux-dragons; raconter la fête des bateaux-dragons à des enfants
  what happens at the dragon boat festival; what are zongzi; when is the dragon boat festival this year; what do people eat at the dragon boat festival; why do people eat sticky rice in leaves in June; the story behind the dragon boat festival; who was Qu Yuan; why do they race dragon boats; tell children about the dragon boat festival; the poet who drowned
  端午节做什么; 粽子; 屈原的故事; 为什么赛龙舟
lionDance
  différence entre la danse du lion et celle du dragon; la danse du lion; pourquoi un lion danse-t-il devant les magasins; les deux danseurs sous le costume; le lion qui mange la salade
  difference between lion dance and dragon dance; the lion dance; why does a lion dance in front of shops; two dancers in one costume; the lion that eats lettuce
  舞狮和舞龙
schoolDance
  une danse chinoise pour la fête de l’école; spectacle d’enfants sur la Chine; danse de l’éventail pour des enfants; spectacle de fin d’année sur la Chine; chorégraphie avec éventails
  a Chinese dance for the school show; children’s performance about China; fan dance for children; China number for the school concert; end-of-year show about China; dance with fans
  学校表演什么中国舞
zodiac
  quel est mon signe chinois; les animaux du zodiaque; je suis né en 1958 quel animal; je suis né en février 1988 c’est quel animal; c’est quoi mon signe chinois je suis né en mai 1958; avoir un bébé l’année de la chèvre; signe porte-bonheur; on est l’année de quoi en Chine; quelle année chinoise sommes-nous; l’année de quel animal
  what is my Chinese zodiac animal; animals of the zodiac; born in 1947 which animal; year of the horse; which animal is my baby; is it a good year for a baby; lucky and unlucky signs; what year is it in the Chinese zodiac; which animal is it this year; year of what in China
  我属什么; 十二生肖
signTraits
  caractère des signes chinois; que veut dire être du signe du tigre; quels signes chinois s’entendent bien; compatibilité des signes; je suis du signe du cheval; que signifient les douze animaux; qualités et défauts du cochon; je suis Buffle, et lui Tigre; ce que signifient les douze animaux chinois
  character of the Chinese signs; what does it mean to be a tiger; which Chinese signs go well together; what does my sign mean; what do the twelve animals mean; good and bad sides of the pig; I’m an ox and he’s a tiger; the meaning of the 12 Chinese animals
  属虎的人性格怎么样; 哪些生肖合得来
zodiacRace
  l’histoire des douze animaux du zodiaque; pourquoi le rat est-il le premier; pourquoi ces animaux-là; la course des animaux pour les enfants
  the story of the twelve zodiac animals; why is the rat first in the zodiac; why these animals; the animals’ race for children
  十二生肖的故事; 为什么老鼠第一
ownYear
  c’est l’année de mon signe, est-ce que ça porte malheur; porter du rouge l’année de son signe; c’est mon année, que dois-je faire
  it’s the year of my own animal, is that bad luck; wear red in your zodiac year; it’s my year, what should I do
  本命年
facts
  population de la Chine; capitale de la Chine; superficie; combien d’habitants en Chine; taille de la Chine; la géographie de la Chine pour un exposé; le plus long fleuve de Chine; quels pays touchent la Chine; la plus grande ville de Chine
  population of China; capital of China; how big is China; how many people live in China; how large is the country; geography of China for a school project; longest river in China; which countries border China; the largest city in China; highest mountain in China
  中国有多少人; 中国有多大; 中国最长的河; 中国最大的城市
funFacts
  faits étonnants sur la Chine; anecdotes sur la Chine pour un quiz; le saviez-vous sur la Chine; un fait amusant sur la Chine; une anecdote sur la Chine; dis-moi quelque chose de surprenant sur la Chine
  surprising facts about China; fun facts about China for a quiz; trivia about China; a fun fact about China; something surprising about China
  关于中国有意思的事
economy
  la Chine est-elle riche; niveau de vie en Chine; la Chine est-elle un pays pauvre
  how rich is China; is China a rich country; is China a poor country; standard of living in China
  中国有钱吗
ethnicGroups
  combien d’ethnies en Chine; les minorités chinoises; les musulmans de Chine, qui sont-ils; les Han, les Hui et les Miao; les peuples de Chine; qui sont les Tibétains et les Ouïghours; les Miao
  how many ethnic groups are there in China; minorities in China; who are the Muslims of China; who are the Han, Hui and Miao; other peoples in China; the peoples of China; who are the Tibetans and the Uyghurs; the Miao
  中国有多少个民族
thinkers
  qui était Confucius; Confucius expliqué simplement; Laozi et le taoïsme; qui était Confucius, en quelques mots simples pour mon petit-fils; Confucius pour un devoir d’école; que disait Confucius; le taoïsme en quelques mots; Confucius pour les enfants; les idées de Confucius; philosophe chinois; pourquoi Confucius est-il célèbre; Confucius
  who was Confucius; Confucius in two sentences; Laozi; Confucius for my son’s homework; what did Confucius teach; Taoism in a few words; Confucius for children; Confucius’ ideas; Chinese philosopher; what is Confucius famous for; Confucius; who is Confucius
  孔子是谁; 老子
confuciusQuotes
  une phrase célèbre de Confucius; citation de Confucius pour une carte; phrase chinoise sage pour une carte; citation chinoise
  a famous quote by Confucius; a saying of Confucius for a card; wise Chinese saying for a card; Chinese quotation
  孔子的名言
yinYang
  que veulent dire le yin et le yang; le symbole rond noir et blanc
  what do yin and yang mean; the round black and white symbol
  阴阳是什么
history
  l’histoire de la Chine; les dynasties chinoises; la Chine ancienne pour un exposé; quel âge a la civilisation chinoise; depuis quand la Chine existe-t-elle; les grandes périodes de la Chine; chronologie de la Chine; raconte-moi l’histoire de la Chine; résumer l’histoire de la Chine
  history of China; Chinese dynasties; ancient China for a school project; famous emperor; how old is Chinese civilisation; how long has China existed; the great periods of China; timeline of China; How old is China; can you summarise Chinese history
  中国历史; 有哪些朝代
mao
  qui était Mao; qui était Mao Zedong; la Révolution culturelle en quelques mots; la Longue Marche
  who was Mao; who was Mao Zedong; the Cultural Revolution in a few words; the Long March
  毛泽东是谁; 文化大革命是什么
government
  qui est le président de la Chine; qui dirige la Chine; la Chine est-elle communiste; le système politique chinois
  who is the president of China; who governs China; is China communist; the Chinese political system; how is China ruled
  中国的国家主席是谁; 中国的政治制度
forbiddenCity
  qui a construit la Cité interdite; pourquoi s’appelle-t-elle Cité interdite; l’histoire de la Cité interdite; visiter la Cité interdite; billet et horaires de la Cité interdite; combien de temps pour la Cité interdite; acheter les billets de la Cité interdite avant de partir; exposé sur la Cité interdite
  who built the Forbidden City; why is it called the Forbidden City; history of the Forbidden City; how old is the palace in Beijing; visit the Forbidden City; tickets and opening days of the Forbidden City; how long do you need in the Forbidden City; buy tickets for the Forbidden City before we fly; school project about the Forbidden City
  故宫是谁建的; 故宫怎么参观
siheyuan
  c’est quoi un siheyuan; la maison traditionnelle chinoise; à quoi ressemble une maison chinoise
  what is a siheyuan; traditional Chinese house; courtyard house in Beijing
  四合院是什么
firstEmperor
  qui fut le premier empereur de Chine; Qin Shi Huang; pourquoi le premier empereur est-il célèbre; l’empereur qui a unifié la Chine; Qin Shi Huang était-il cruel
  who was the first emperor of China; Qin Shi Huang; why is the first emperor famous; the emperor with the clay army; the emperor who united China; was Qin Shi Huang cruel
  秦始皇
lastEmperor
  qui était le dernier empereur de Chine; l’histoire de Puyi
  who was the last emperor of China; the story of Puyi
  中国最后一个皇帝是谁; 溥仪
terracottaWhy
  à quoi servaient les soldats de terre cuite; pour qui a été faite l’armée de terre cuite; l’armée de terre cuite pour un exposé; qui a fait les soldats de terre cuite; Pourquoi il y a une armée en terre cuite
  who were the terracotta soldiers made for; why was the terracotta army built; who built the terracotta army; the terracotta army for a school project
  兵马俑是为谁做的
number4
  pourquoi le chiffre 4 porte malheur; pas de 4e étage; chiffres porte-bonheur; pourquoi il n’y a pas de bouton 4 dans l’ascenseur; le chiffre 8; numéro de téléphone porte-bonheur; l’immeuble n’a pas d’étage 4, 14 ou 24; habiter au 14e étage porte malheur; un bon chiffre pour un mariage; pourquoi le 8 porte bonheur; les chiffres qui portent chance en Chine
  why is the number 4 unlucky; no 4th floor in my hotel; lucky numbers; why is there no button 4 in the lift; the number 8; lucky phone number; my building has no floor 4, 14 or 24; is the 14th floor unlucky; good numbers for a wedding; why is 8 lucky; which numbers are lucky in China
  为什么不喜欢四; 没有四楼
superstitions
  les Chinois sont-ils superstitieux; qu’est-ce qui porte malheur en Chine; superstitions chinoises; choses qui portent chance ou malheur; les Chinois croient-ils à l’horoscope
  are Chinese people superstitious; what brings bad luck in China; Chinese superstitions; things that bring good or bad luck; is it bad luck to do this; do Chinese people believe in horoscopes; does my zodiac sign matter for a job
  中国人迷信吗
dinnerGift
  invité à dîner chez des Chinois, qu’apporter; mes voisins chinois m’invitent à manger; quoi offrir à mes hôtes; qu’est-ce que je peux offrir; mes voisins chinois m’invitent à manger samedi, j’apporte quoi; première visite chez ma belle-famille chinoise; invité chez des Chinois, chocolat ou fruits; cadeau pour la famille qui m’invite; apporter du vin à un dîner chinois; on mange chez des amis chinois ce soir; premier repas chez mes voisins chinois; que ne pas faire quand on est invité; mon patron chinois m’invite chez lui; invité chez mon professeur chinois
  invited to dinner at a Chinese home, what to bring; what do I take when I’m invited to eat; first visit to my Chinese girlfriend’s parents; what to take to a dinner; invited by a Chinese family, chocolate or fruit; gift for the hosts; bring wine to a Chinese dinner; we’re eating at a Chinese friend’s tonight; first meal at my Chinese neighbours’; what not to do as a guest; my Chinese boss invited me to his home; invited by my Chinese teacher
  去中国人家吃饭带什么
chopsticks
  planter ses baguettes dans le riz; bonnes manières à table; les baguettes; que ne faut-il pas faire avec ses baguettes; comment se tenir à table; peut-on manger avec les mains; faire du bruit en mangeant; erreurs à éviter avec les baguettes; bonnes manières à un repas chinois; roter à table; manger des nouilles en soupe avec des baguettes; un repas de famille chinois, se sert-on soi-même; règles à table en Chine; comment manger poliment; bien se tenir au restaurant chinois; impair à table
  is it rude to stick chopsticks in rice; table manners; chopstick rules; what not to do with chopsticks; how to behave at a Chinese meal; can I eat with my hands; is slurping rude; who starts eating; mistakes with chopsticks; etiquette at a Chinese dinner table; burping at the table; eat noodle soup with chopsticks; family meals, do people serve themselves; rules at the table in China; how to eat politely; who serves whom at a Chinese table; behave well in a Chinese restaurant; faux pas at the table
  筷子有什么规矩; 餐桌礼仪
wedding
  comment se passe un mariage chinois; mariage traditionnel; invité à un mariage chinois, à quoi m’attendre; les traditions d’un mariage chinois; la cérémonie du thé au mariage; déroulement d’un mariage en Chine; à quelle heure finit un mariage chinois; mes amis chinois se marient
  what happens at a Chinese wedding; traditional wedding; invited to a Chinese wedding, what to expect; how long is a Chinese wedding; traditions at a Chinese wedding; tea ceremony at the wedding; how a Chinese wedding goes; my Chinese friends are getting married; wedding customs in China
  中国婚礼是什么样的
weddingFamilies
  ma fille épouse un Chinois, qu’attend sa famille; rencontre entre les deux familles avant le mariage; mon fils se marie avec une Chinoise, que devons-nous faire
  my daughter is marrying a Chinese man, what does his family expect; the parents meet before the wedding; my son is marrying a Chinese girl, what do we have to do
  孩子跟中国人结婚父母要做什么
weddingPresent
  cadeau pour un couple chinois qui vient de se marier; cadeau de mariage chinois; que mettre sur la liste de mariage d’amis chinois; Je suis invité à un mariage chinois, combien donner
  wedding present for a Chinese couple; present for newlyweds; gift for a Chinese bride and groom; How much money should I give at a Chinese wedding
  结婚送什么
brideDresses
  pourquoi la mariée change-t-elle de robe; la robe de mariée chinoise
  why does the bride change her dress; Chinese wedding dress
  新娘为什么换衣服
doubleHappiness
  que veut dire le signe de la double joie; le caractère rouge des mariages chinois; c’est quoi le double bonheur; 囍; le signe rouge collé aux fenêtres des mariés
  the double happiness sign; the red character at Chinese weddings; what is double happiness; 囍; red sign on the newlyweds’ windows
  双喜是什么意思
redEnvelope
  pourquoi offre-t-on des enveloppes rouges; c’est quoi un hongbao; faut-il ouvrir l’enveloppe rouge tout de suite; on m’a donné une enveloppe rouge; combien mettre dans l’enveloppe rouge pour un mariage; je suis invité au mariage d’un collègue chinois, je mets combien dans l’enveloppe rouge; combien d’argent offrir à un mariage chinois; quelle somme dans l’enveloppe; enveloppe rouge pour le mariage d’une collègue; mariage chinois en Europe, quelle somme; combien donner aux enfants au nouvel an; mon fils a reçu un hongbao à l’école; c’est quoi cette enveloppe avec de l’argent; enveloppe pour le nouvel an, combien
  why do people give red envelopes; what is a hongbao; money in red envelopes; do I open the red envelope right away; somebody gave me a red envelope; how much money do I put in the red envelope; colleague’s wedding; invited to a Chinese wedding, how much money goes in the red envelope; how much money to give at a wedding; red envelope for a coworker’s wedding; Chinese wedding in Europe or America, what sum; how much to give children at New Year; my son got a hongbao at school; what is this envelope with money in it; lucky money, how much
  为什么给红包; 红包给多少; 参加婚礼给多少钱
returnEnvelope
  mon enfant a reçu une enveloppe rouge, faut-il rendre la pareille; rendre de l’argent reçu au nouvel an; faut-il rendre l’argent d’une enveloppe
  my child got a red envelope, do I give the same back; return money received at New Year; must I give something back after a red envelope
  收了红包要还吗
festivals
  les fêtes chinoises; jours fériés en Chine; quelle fête en ce moment en Chine; que fête-t-on en octobre; prochaine fête chinoise; les jours fériés de l’année pour planifier mes commandes; quand sont les vacances en Chine; quelle est la fête la plus importante en Chine; calendrier des fêtes
  Chinese festivals; public holidays in China; what are the main festivals; which festival is coming up; Chinese holidays this year; what is celebrated in October; next Chinese festival; public holidays this year so that I can plan my orders; when is everybody on holiday in China; bank holidays in China; the most important festival in China; calendar of festivals
  中国有哪些节日
nationalDay
  que fait-on le jour de la fête nationale; pourquoi tout le monde est en vacances en octobre; la fête du 1er octobre; le défilé du 1er octobre; fête nationale chinoise
  what do people do on National Day; why is everybody on holiday in October; the holiday on 1 October; October week off; the parade on 1 October; China’s national holiday
  国庆节做什么
lantern
  la fête des lanternes, d’où vient-elle; origine de la fête des lanternes; je prépare un exposé de 6e sur la fête des lanternes, ça vient d’où; défilé de lanternes; devinettes et boules de riz
  where does the Lantern Festival come from; what is the Lantern Festival; lantern parade; riddles and rice balls
  元宵节是什么
solstice
  que mange-t-on au solstice d’hiver; la fête du Dongzhi; le jour le plus court en Chine
  what do people eat at the winter solstice; Dongzhi festival; the shortest day of the year in China
  冬至
qingming
  c’est quoi Qingming; la fête des morts en Chine; pourquoi va-t-on au cimetière en avril; balayer les tombes; fête des morts en Chine; nettoyer les tombes
  what is Qingming; tomb sweeping day; why do people go to the cemetery in April; cleaning the graves; Chinese day of the dead; sweep the graves
  清明节做什么
ghostFestival
  la fête des fantômes; le mois des fantômes; le Halloween chinois
  the Ghost Festival; ghost month; Chinese Halloween
  中元节是什么; 鬼节
kites
  pourquoi fait-on voler des cerfs-volants au printemps; le cerf-volant chinois; fabriquer un cerf-volant chinois; pourquoi tant de cerfs-volants
  why do people fly kites in spring; Chinese kites; history of kites in China; so many kites in the park
  放风筝
doubleNinth
  la fête du double neuf; la fête des personnes âgées en Chine
  Double Ninth Festival; festival of the elderly
  重阳节
greenTea
  différence entre thé vert et oolong; thé oolong ou thé vert, lequel; l’oolong, c’est quoi; thé vert ou thé noir; quelle différence entre les thés; différence entre le thé vert et le pu’er; c’est quoi le pu’er; thé pu-erh
  difference between green tea and oolong; green tea or oolong tea, what is the difference; what is oolong; green, oolong and black tea; green tea or black tea; how do the teas differ; difference between green tea and pu’er; what is pu’er tea; pu-erh tea
  绿茶和乌龙茶有什么不同
cafeTea
  quel thé chinois servir dans mon café; par quel thé commencer; servir du thé chinois dans un café, vert, oolong ou pu’er; un thé chinois pour qui ne boit que du Earl Grey
  which Chinese tea to serve in my café; which tea to start with; serve Chinese tea in a café, green, oolong or pu’er; a Chinese tea for somebody who only drinks Earl Grey
  咖啡馆卖什么茶
teaHistory
  qui a inventé le thé; d’où vient le thé; l’histoire du thé; depuis quand boit-on du thé en Chine; pourquoi le thé est-il si important en Chine
  who invented tea; where does tea come from; the history of tea; how long have people drunk tea in China; why is tea so important in China
  茶是谁发现的; 茶的历史
teaCoffee
  y a-t-il de la caféine dans le thé; remplacer le café par du thé; thé sans théine; quel thé boire le soir pour bien dormir; un thé pour bien dormir; boire du thé le soir
  is there caffeine in tea; replace coffee with tea; tea without caffeine; which tea to drink in the evening to sleep well; a tea to help me sleep; drinking tea in the evening
  茶有咖啡因吗
teaHealth
  le thé chinois est-il bon pour la santé; le thé vert fait-il maigrir
  is Chinese tea good for you; does green tea help you lose weight
  喝茶对身体好吗
chineseName
  trouver un prénom chinois; comment s’écrit Aminata en chinois; mon prénom en chinois; un nom chinois pour notre bébé; mon nom en caractères; traduire mon prénom; nom chinois pour ma fille; écrire mon prénom en caractères chinois; traduire mon nom en chinois; je cherche un prénom chinois; un prénom chinois proche du mien; un prénom chinois qui ressemble au mien; prénom chinois pour moi; je voudrais un prénom chinois, que donnerait le mien; mon prénom est Kevin, ça donne quoi en chinois; écrire mon nom en chinois; comment s’écrit mon nom en chinois; mon nom en chinois; tu peux me trouver un nom chinois
  how do I get a Chinese name; my name in Chinese; a Chinese name that doesn’t sound silly; Chinese name for our baby; any ideas; my name in characters; translate my first name; Chinese name for my daughter; how is Sophie written in Chinese; write my name in Chinese characters; I want to write my name in Chinese; I need a Chinese name that sounds like mine; my first name in Chinese; translate my name; I’m called Kofi, what would that be in Chinese; a Chinese name that sounds close to mine; what’s my name in Chinese; our baby girl needs a Chinese name too; ideas for a Chinese name; what would my Chinese name be; how to write my name in Chinese; write my name in Chinese; what is my name in Chinese; can you give me a Chinese name; what’s Michael in Chinese
  怎么起中文名; 我的名字中文怎么写
babyName
  mes beaux-parents chinois veulent choisir le prénom du bébé; qui choisit le nom d’un enfant chinois
  my Chinese in-laws want to choose the baby’s name; who names the baby
  谁给孩子起名
seal
  c’est quoi un sceau chinois; un tampon à mon nom en chinois; faire graver un tampon à mon nom
  what is a Chinese seal; get a stamp with my name; have a stamp carved with my name
  印章; 刻名字
surnames
  le nom de famille de mon grand-père chinois, comment se lit-il; mon nom s’écrit 陳, ça se prononce comment; nom de famille en caractères traditionnels 黃 張 劉; retrouver le nom chinois de mes ancêtres
  how is my Chinese grandfather’s surname read; our family name is written 陳, how do I say it; surname in traditional characters 黃 張 劉; find my ancestors’ Chinese surname
  陳怎么读; 姓氏的繁体字
faceAsk
  que veut dire perdre la face; c’est quoi le mianzi; mon collègue a perdu la face; j’ai critiqué quelqu’un en réunion; perdre la face; j’ai vexé quelqu’un en réunion
  what does losing face mean; what is mianzi; I embarrassed a colleague in a meeting; how to save face; lose face; I offended somebody in a meeting
  面子是什么意思; 为什么问我的年龄
eyeContact
  mon collègue chinois évite mon regard; regarder quelqu’un dans les yeux en Chine; les gens regardent ailleurs quand je parle
  my Chinese colleague doesn’t look me in the eye; eye contact in China; people look away when I talk to them
  中国人不看着我的眼睛
personalQuestions
  on me demande combien je gagne; pourquoi me demande-t-on si je suis marié; questions indiscrètes des Chinois; on veut savoir mon âge et mon salaire; pourquoi on me demande mon âge; peut-on demander son âge à une Chinoise; est-ce impoli de demander l’âge; questions indiscrètes; on veut savoir mon loyer et mon âge
  people ask how much I earn; why do they ask if I’m married; nosy questions from Chinese people; strangers want to know my age and pay; why do people ask my age; is it rude to ask a Chinese woman her age; indiscreet questions; they want to know my rent and age
  为什么问我工资和结婚
weightRemarks
  on me dit que j’ai grossi; pourquoi fait-on des remarques sur mon poids; remarques sur mon physique; elle m’a dit que j’avais grossi
  a Chinese friend said I’ve put on weight; why do people comment on my weight or looks; she told me I look fat
  为什么说我胖了
religion
  quelle religion en Chine; visiter un temple; les Chinois croient-ils en Dieu; comment se tenir dans un temple; bouddhisme en Chine; différence entre bouddhisme et taoïsme; les religions en Chine; sont-ils croyants; combien de musulmans en Chine
  religion in China; visiting a temple; do Chinese people believe in God; how to behave in a temple; Buddhism in China; difference between Buddhism and Taoism; religions in China; are they religious; how many Chinese people are Muslim
  中国人信什么教; 佛教和道教有什么不同
buddha
  qui est Bouddha pour les Chinois; le gros Bouddha qui rit; le bouddha rieur; statue de bouddha chez moi
  who is Buddha to Chinese people; the fat laughing Buddha; the laughing Buddha; Buddha statue at home
  弥勒佛; 佛是谁
gods
  qui est l’empereur de Jade; les dieux chinois; le dieu de la richesse; à qui prient les Chinois; à qui prie-t-on dans un temple; le dieu de l’argent
  who is the Jade Emperor; Chinese gods; god of wealth; whom do Chinese people pray to; who do people pray to in temples; the money god
  中国有哪些神; 玉皇大帝
incense
  comment brûler de l’encens dans un temple; se tenir dans un temple; short au temple; quoi faire en visitant un temple; que faire dans un temple chinois; puis-je prier au temple; que savoir avant d’entrer dans un temple
  how do I light incense in a temple; shorts in a temple; what do I do when visiting a temple; what to wear in a temple; what to do in a Chinese temple; may I pray in the temple; what should I know before visiting a temple
  怎么烧香
chineseMedicine
  la médecine traditionnelle chinoise; l’acupuncture, est-ce efficace; les ventouses; les plantes chinoises sont-elles sûres; soigner par les plantes; aiguilles contre le mal de dos; acupuncture; la médecine chinoise; l’acupuncture, est-ce que ça marche
  traditional Chinese medicine; does acupuncture work; cupping marks; are Chinese herbs safe; heal with herbs; needles for back pain; acupuncture; Chinese medicine
  中医是什么; 针灸
gingerTea
  le gingembre contre le rhume; remède chinois pour un rhume; que boire quand on a froid ou mal à la gorge en Chine
  ginger for a cold; Chinese home remedy for a cold; Chinese drink for a sore throat
  姜茶治感冒吗
herbsAndPills
  prendre de la médecine chinoise avec mon traitement; plantes chinoises et médicaments
  take Chinese medicine with my tablets; are Chinese herbs safe with my medication
  中药和西药能一起吃吗
martialArts
  apprendre le kung-fu à Shaolin; le tai-chi dans les parcs; mouvements lents du matin; différents styles de kung-fu; kung-fu pour mon enfant; suivre un cours d’arts martiaux en Chine; combien de fois par semaine faire du tai-chi
  learn kung fu at Shaolin; tai chi in the park; the slow movements old people do in the morning; styles of kung fu; kung fu for my child; martial arts course in China; how often should I practise tai chi
  学功夫; 公园里的太极
arts
  les arts traditionnels chinois; calligraphie et papier découpé; l’opéra de Pékin, c’est quoi; un art traditionnel à essayer; artisanat chinois; découvrir un art chinois
  traditional Chinese arts; calligraphy and paper cutting; what is Peking opera; a traditional art to try; Chinese handicrafts; discover a Chinese art
  京剧脸谱; 书法和剪纸
cultureBrief
  la culture chinoise en quelques mots; culture chinoise; les traditions chinoises; pour quoi la Chine est-elle connue; parle-moi de la Chine
  Chinese culture in a few words; Chinese culture; Chinese traditions; what is China famous for; what is China known for; tell me about China
  中国文化
operaMasks
  que signifient les couleurs des masques de l’opéra de Pékin; maquillage des acteurs d’opéra; visage rouge ou blanc; maquillage rouge, noir ou blanc au théâtre chinois
  what do the colours of Peking opera masks mean; painted faces in the opera; red face or white face; why are the actors’ faces painted; opera make-up; make-up of opera singers
  脸谱的颜色是什么意思
operaVoice
  pourquoi l’opéra chinois est-il si aigu; aller voir un opéra de Pékin
  why is Chinese opera so high-pitched; go and see Peking opera
  京剧为什么声音那么高
holdBrush
  comment tenir un pinceau de calligraphie; débuter la calligraphie à la maison; j’ai reçu un coffret de calligraphie; apprendre la calligraphie seul; quel matériel acheter pour la calligraphie; débuter la calligraphie; position de la main pour le pinceau
  how do I hold a calligraphy brush; start calligraphy at home; I was given a calligraphy set; teach myself calligraphy; where can I learn calligraphy; what do I buy to begin calligraphy; begin calligraphy; how to hold the brush in my hand
  怎么拿毛笔
calligraphyIdeas
  exposé sur la calligraphie chinoise; que dire aux élèves sur la calligraphie; présenter la calligraphie en classe; trois idées simples pour un exposé sur la calligraphie
  talk about Chinese calligraphy for school; what to tell pupils about calligraphy; present calligraphy in class; three simple ideas for a talk about calligraphy
  介绍书法
paperCut
  découper du papier avec des enfants, un motif facile; papier découpé chinois pour débutants; atelier de papier découpé; papier découpé pour la fenêtre, comment faire; découpage pour le nouvel an; découper une fleur dans du papier rouge
  easy paper cutting pattern for children; Chinese paper cuts for beginners; paper cutting lesson; how do I do paper cutting; red paper cuts for the window; cut-outs for New Year; cut a flower from red paper
  怎么剪纸; 剪窗花
chineseKnot
  comment faire un nœud chinois; le nœud rouge porte-bonheur
  how to tie a Chinese knot; the red lucky knot
  中国结怎么编
makeLantern
  fabriquer une lanterne en papier avec des enfants; bricolage pour le nouvel an chinois; activité manuelle chinoise avec des petits; bricoler une lanterne; bricolage chinois avec les petits; lampion rouge en papier
  make a paper lantern with kids; Chinese New Year craft for children; craft with small children for Chinese New Year; how to make a lantern; Chinese craft with little ones; red paper lampion
  怎么做纸灯笼
paperDragon
  fabriquer un dragon en papier; dragon chinois à bricoler avec des enfants
  make a paper dragon; Chinese dragon craft for kids
  怎么做纸龙
inventions
  les inventions chinoises; qui a inventé le papier et la poudre; les quatre grandes inventions; qu’est-ce que la Chine a apporté au monde; la poudre à canon; Les Chinois ont inventé quoi
  what did the Chinese invent; who invented paper and gunpowder; the four great inventions; what did China give the world; gunpowder and compass
  中国的四大发明
inventNoodles
  qui a inventé les pâtes, les Chinois ou les Italiens; Marco Polo et les nouilles
  who invented noodles, the Chinese or the Italians; Marco Polo and pasta
  面条是谁发明的
silkRoad
  c’est quoi la route de la soie; le trajet de la route de la soie; Marco Polo; d’où partait la route de la soie; marchands et caravanes vers la Chine
  what was the Silk Road; route of the Silk Road; Marco Polo; where did the Silk Road begin; merchants and caravans to China
  丝绸之路是什么
silk
  d’où vient la soie; comment fabrique-t-on la soie; le ver à soie expliqué aux enfants; la soie pour un exposé
  where does silk come from; how is silk made; silkworms explained for children; silk for a school project
  丝绸是怎么做的; 蚕宝宝
hotWater
  pourquoi les Chinois boivent de l’eau chaude; pourquoi les chinois boivent de l’eau chaude même en été; de l’eau chaude dans un thermos toute la journée; on me sert toujours de l’eau chaude
  why do Chinese people drink hot water; why do people drink hot water all the time lol; everybody carries a thermos of hot water; they always serve me hot water
  中国人为什么喝热水
christmas
  les Chinois fêtent-ils Noël; Noël en Chine; un sapin et des cadeaux là-bas; 25 décembre en Chine; sapins et cadeaux là-bas
  do they celebrate Christmas in China; Christmas in China; are there Christmas trees and presents; 25 December in China; trees and presents there
  中国人过圣诞节吗
western1January
  les Chinois fêtent-ils le 1er janvier; réveillon du 31 décembre en Chine
  do Chinese people celebrate the first of January; New Year’s Eve on 31 December in China
  中国人过元旦吗
otherFeasts
  fête-t-on l’Aïd, Pâques ou Diwali en Chine; Halloween en Chine; fêtes musulmanes et hindoues; Noël, Diwali ou l’Aïd là-bas
  do people celebrate Eid, Easter or Diwali in China; Halloween in China; Muslim and Hindu festivals; Christmas, Diwali or Eid over there
  中国人过开斋节吗; 复活节; 万圣节
dragon
  que symbolise le dragon; le dragon chinois est-il méchant; dragon chinois et dragon européen; pourquoi y a-t-il des dragons partout; pourquoi des dragons partout; que représente le dragon dans la culture chinoise; que veut dire le dragon; le dragon chinois
  what does the dragon stand for; is the Chinese dragon evil; Chinese and European dragons; why are there dragons everywhere; what does the dragon mean in Chinese culture; the Chinese dragon
  龙代表什么
luckyAnimals
  les animaux porte-bonheur chinois; animaux sacrés en Chine; que veulent dire la grue et la tortue; animal qui porte bonheur
  lucky animals in China; sacred animals; what do the crane and the phoenix mean; animal that brings luck
  中国的吉祥动物
symbols
  que symbolise le bambou; que veut dire la carpe koï; les symboles chinois; le dragon et le phénix sur un faire-part de mariage
  what does bamboo stand for; meaning of a koi fish; Chinese symbols and their meaning; dragon and phoenix on a wedding invitation
  竹子代表什么; 鲤鱼
luckyCat
  que veut dire le chat qui lève la patte; le chat porte-bonheur des boutiques; un chat doré qui bouge la patte
  what does the cat waving its paw mean; lucky cat in shops; golden cat with a moving arm
  招财猫
dogMeat
  les Chinois mangent-ils du chien; est-il vrai qu’on mange du chien; viande de chien; est-ce qu’ils mangent du chat
  do Chinese people eat dogs; is it true they eat dog; dog meat; do they eat cats
  中国人吃狗肉吗
oddFood
  les Chinois mangent-ils des serpents ou des insectes; plats bizarres en Chine; est-ce qu’ils mangent de tout; scorpions grillés; pattes de poulet
  do Chinese people eat snakes or insects; strange foods in China; century eggs; do they eat everything; grilled scorpions; chicken feet
  中国人吃虫子吗
musicNow
  quelle musique écoutent les Chinois; chanteurs chinois; une chanteuse chinoise à écouter; musique chinoise moderne; de la pop chinoise; chanson chinoise connue; artistes chinois du moment; musique chinoise; la musique chinoise; écouter de la musique chinoise
  what music do Chinese people listen to; Chinese singers; a Chinese singer to listen to; modern Chinese music; Chinese pop; well-known Chinese song; Chinese artists right now; Chinese music; listen to Chinese music; Chinese songs
  中国人听什么音乐
socialMedia
  quels réseaux sociaux utilisent les Chinois; Douyin et Weibo, c’est quoi; Facebook et Instagram, qu’est-ce qui les remplace; le TikTok chinois; TikTok existe-t-il en Chine; Instagram chinois
  which social media do Chinese people use; what are Douyin and Weibo; what do they have instead of Facebook and Instagram; the Chinese TikTok; is there TikTok in China; the Chinese Instagram
  中国人用什么社交软件
youngPeople
  que font les ados chinois pour s’amuser; le week-end des jeunes en Chine; les ados chinois; loisirs des jeunes; que font les enfants chinois pour s’amuser
  what do teenagers in China do for fun; weekend of young Chinese people; Chinese teenagers; hobbies of young people; what do Chinese kids do for fun
  中国年轻人周末做什么
bands
  groupes de rock chinois; rap ou hip-hop chinois; musique indé chinoise à écouter; musique chinoise pour des jeunes; punk et électro chinois; groupe de Pékin
  Chinese rock bands; Chinese rap or hip-hop; good indie music from China; modern Chinese music for teenagers; cool Chinese music that isn’t old songs; Chinese punk and electronic music; band from Beijing
  中国摇滚乐队; 说唱
gaokao
  le système scolaire chinois; c’est quoi le gaokao; à quel âge commence l’école en Chine; comment marche l’école en Chine; différences entre l’école chinoise et la nôtre; comment fonctionne l’école en Chine; à quel âge va-t-on à l’école en Chine; le système scolaire; le bac chinois; raconter l’école chinoise à mes enfants; comment vont à l’école les petits Chinois
  the Chinese school system; what is the gaokao; at what age does school start in China; how does school work in China; exam at the end of secondary school; how is school in China different from ours; at what age do children start school in China; the school system; the Chinese A-levels; tell my kids about school in China; how do Chinese children go to school; What is school like in China
  高考是什么; 中国的学校
shoes
  enlève-t-on ses chaussures chez les gens; dois-je ôter mes chaussures en entrant; chaussons chez les Chinois; chaussettes ou pieds nus chez eux
  do you take your shoes off at home; take off my shoes when I go in; slippers in Chinese homes; socks or bare feet in their home
  进门要脱鞋吗
birthdays
  comment fête-t-on un anniversaire en Chine; que mange-t-on pour un anniversaire en Chine; anniversaire de 60 ans; pourquoi mange-t-on des nouilles longues
  how do Chinese people celebrate birthdays; birthday noodles; 60th birthday of a Chinese friend; why do people eat long noodles
  中国人怎么过生日
familyDays
  fête-t-on la fête des mères en Chine; la fête des enfants, c’est quand; journée des femmes en Chine; quand fête-t-on les enfants et les mères; fête des mères en Chine; 8 mars
  is Mother’s Day celebrated in China; when is Children’s Day; Women’s Day in China; do they have Mother’s Day, Father’s Day or Children’s Day; Mother’s Day over there; 8 March
  中国过母亲节吗; 儿童节是几号
dumplings
  c’est quoi des raviolis chinois; comment manger les xiaolongbao; différence entre jiaozi et baozi; raviolis vapeur ou frits; baozi ou jiaozi; les raviolis à la soupe
  what are dumplings; how do you eat xiaolongbao; difference between jiaozi and baozi; steamed or fried dumplings; baozi or jiaozi; soup dumplings
  饺子怎么吃; 小笼包
dimSum
  c’est quoi les dim sum; que commander au restaurant de dim sum; petites bouchées à la vapeur; brunch cantonais
  what is dim sum; what do I order for dim sum; little steamed bites; Cantonese brunch
  什么是点心; 饮茶
fortuneCookies
  les biscuits porte-bonheur sont-ils chinois; plats que les Chinois ne connaissent pas; un biscuit avec un message dedans; la cuisine chinoise d’ici et la vraie, quelle différence
  are fortune cookies really Chinese; is Chinese takeaway real Chinese food; the biscuit with a message inside; how is real Chinese food different from the takeaway
  幸运饼干是中国的吗
dumplingSauce
  quelle sauce avec les raviolis; sauce pour tremper les jiaozi
  what sauce goes with dumplings; dip for jiaozi
  饺子蘸什么
wall
  visiter la Grande Muraille; quelle partie de la Muraille; voir la Muraille sans la foule; la Muraille en une journée; la Muraille sans touristes; meilleure saison pour la Grande Muraille; comment aller à la Grande Muraille depuis Pékin; train pour Badaling; bus pour Mutianyu; prix de la Grande Muraille; faut-il un guide pour la Muraille; taxi pour la Muraille; où voir la Grande Muraille; meilleur endroit pour la Muraille; la Grande Muraille en hiver; aller à la Muraille sans agence; aller seul à la Muraille; une poussette sur la Grande Muraille; la Muraille avec un bébé; meilleure façon de voir la Muraille avec un enfant de 4 ans; emmener les enfants sur la Muraille; quelle muraille pour des petits; une journée à la Muraille; excursion à la Grande Muraille; prix d’entrée de la Muraille; poussette sur la Muraille; la Grande Muraille; aller à la Grande Muraille; la Grande Muraille de Chine
  visit the Great Wall; which part of the Great Wall; see the Great Wall without crowds; day trip to the wall; tickets for the wall; see the wall without the crowd; is winter a bad time for the Great Wall; how to get to the Great Wall from Beijing; train to Badaling; bus to Mutianyu; Great Wall by public transport; how much is the Great Wall; do I need a guide for the wall; best place to see the Great Wall; where is the Great Wall; Great Wall in winter; get to the Great Wall without a tour; go to the wall by myself; a pushchair on the Great Wall; the Great Wall with a baby or toddler; best way to see the Great Wall with a 4 year old; take the kids to the Great Wall; which wall for small children; see the Great Wall, how and where; a day at the Wall; trip to the Great Wall; entrance fee for the Great Wall; take a stroller on the Great Wall; Great Wall of China; the Great Wall; go to the Great Wall
  去长城哪一段; 怎么去长城; 去八达岭坐什么车
wallHistory
  qui a construit la Grande Muraille; quelle est la longueur de la Muraille; pourquoi a-t-on construit la Muraille; l’histoire de la Grande Muraille; la Muraille se voit-elle de l’espace; exposé sur la Grande Muraille; la Grande Muraille expliquée aux enfants; à quoi servaient les tours de la Muraille
  who built the Great Wall; how long is the Great Wall; why was the Great Wall built; the story of the Great Wall; is the Great Wall visible from space; how old is the Great Wall; school project about the Great Wall; the Great Wall explained for children; what were the towers on the Wall for
  长城是谁修的; 长城有多长
beijing
  que voir à Pékin; visiter Pékin; que faire à Pékin en trois jours; combien de jours à Pékin; que voir à Pékin en deux jours; quatre jours à Pékin, quel programme; Pékin en trois ou quatre jours; trois jours à Pékin, est-ce trop court; on passe quelques jours à Pékin; les incontournables de Pékin; programme pour Pékin; première fois à Pékin; par quoi commencer à Pékin; la Muraille et la Cité interdite le même jour; visite de Pékin en quelques jours; que faire à Pékin; Pékin, l’essentiel; les sites à ne pas manquer à Pékin; combien de jours faut-il pour Pékin
  what to see in Beijing; visit Beijing; what to do in Beijing in three days; how many days in Beijing; two days in Beijing; four days in Beijing, what should we do; a plan for three or four days in Beijing; is three days in Beijing too short; we’re spending a few days in Beijing; highlights of Beijing; Beijing itinerary; first time in Beijing; what should we see first in Beijing; the Great Wall and the Forbidden City on the same day; visit Beijing in a few days; things to do in Beijing; Beijing in a nutshell; must-see sights in Beijing; how many days do I need for Beijing
  北京有什么好玩的
beijingKids
  Pékin avec de jeunes enfants, que faire; trois jours à Pékin en famille; la Cité interdite et la Muraille avec des enfants de 5 et 8 ans; Pékin en famille, quel programme; cinq jours à Pékin avec des enfants et leur grand-mère; Pékin avec des jumeaux de 7 ans; occuper les enfants à Pékin; que voir à Pékin avec mes enfants; sorties en famille à Pékin; Pékin est-elle adaptée aux enfants; on part à Pékin avec nos enfants, que nous conseillez-vous; Pékin en famille, vos conseils; Pékin avec deux enfants, quatre jours; Pékin en hiver avec un enfant de 3 ans; activités au chaud à Pékin avec un petit; Que faire à Pékin avec un enfant de 6 ans
  Beijing with young children, what to do; three days in Beijing as a family; the Forbidden City and the Wall with kids of 5 and 8; Beijing with a toddler; Beijing with children and their grandmother; five days in Beijing with primary school kids; keep the kids busy in Beijing; what to see in Beijing with my children; family outings in Beijing; is Beijing good for kids; we’re taking the grandchildren to Beijing; any advice for Beijing with our children; four days in Beijing with two kids; Beijing in winter with a 3 year old; indoor things to do in Beijing with a little one; what can you do in Beijing with kids
  带孩子在北京玩什么; 北京亲子游
shanghai
  que voir à Shanghai; visiter Shanghai; combien de jours à Shanghai; choses gratuites à Shanghai; que voir à Shanghai en deux jours; trois jours à Shanghai, quel programme; week-end à Shanghai; combien de jours pour Shanghai et Suzhou; les incontournables de Shanghai; programme pour Shanghai; monter en haut de la tour Shanghai; se promener sur le Bund; que faire à Shanghai; quartiers à voir à Shanghai; Shanghai en amoureux; les sites à ne pas manquer à Shanghai
  what to see in Shanghai; visit Shanghai; how many days in Shanghai; things to do in Shanghai; free things to do in Shanghai; two days in Shanghai; three days in Shanghai, what should we see; a weekend in Shanghai; how many days for Shanghai and Suzhou; highlights of Shanghai; Shanghai itinerary; go up Shanghai Tower; walk along the Bund; what to do in Shanghai; which parts of Shanghai to see; Shanghai for a couple; must-see sights in Shanghai
  上海有什么好玩的
shanghaiKids
  que faire à Shanghai avec des enfants; quatre jours à Shanghai avec deux jeunes enfants; Shanghai en famille; Shanghai avec des petits, quel programme; sorties à Shanghai pour un enfant; un week-end à Shanghai avec un tout-petit; une semaine à Shanghai avec notre fille de 3 ans; y a-t-il assez à faire à Shanghai pour un enfant; Shanghai un jour de pluie avec un garçon de 8 ans; occuper les enfants à Shanghai; deux jours à Shanghai avec un bébé; choses faciles à faire à Shanghai avec un bébé; Shanghai avec une poussette; Shanghai en famille sans trop dépenser; sorties gratuites à Shanghai avec des enfants; Shanghai avec un ado et une petite de 4 ans; le zoo de Shanghai
  what to do in Shanghai with children; four days in Shanghai with two small kids; Shanghai with a toddler; family days out in Shanghai; landing in Shanghai with little ones, what would you do; weekend in Shanghai with a toddler; a week in Shanghai with our 3 year old daughter; is there enough to do in Shanghai for a child; Shanghai on a rainy day with an 8 year old boy; keep the kids busy in Shanghai; is Shanghai good for families; two days in Shanghai with a baby; easy things to do in Shanghai with a baby; Shanghai with a pushchair; cheap things to do in Shanghai with a family; free things for kids in Shanghai; Shanghai with a teenager and a 4 year old; zoo in Shanghai
  带孩子在上海玩什么; 上海亲子游
beijingOrShanghai
  Pékin ou Shanghai; vaut-il mieux visiter Pékin ou Shanghai; Shanghai ou Pékin avec un bébé; Pékin ou Shanghai pour une famille avec de jeunes enfants; quelle ville choisir, Pékin ou Shanghai
  Beijing or Shanghai; is Beijing or Shanghai better to visit; Shanghai or Beijing with a baby; is Beijing or Shanghai better for a family with small kids; which city to choose, Beijing or Shanghai
  去北京好还是上海好
oneDay
  une journée à Pékin, que voir; dix heures d’escale à Shanghai, que faire; un seul jour à Shanghai; entre deux avions à Pékin; correspondance de douze heures
  one day in Beijing, what should I see; ten hour layover in Shanghai, what to do; a single day in Shanghai; stopover in Beijing, can I see the wall; between two planes in Beijing; twelve hours between flights
  上海一天怎么玩; 转机十个小时去哪儿玩
eveningOut
  que faire le soir à Shanghai en famille; soirée à Pékin avec des enfants; voir le Bund de nuit
  what to do in the evening in Shanghai with the family; evening in Beijing with children; see the Bund at night
  晚上去哪儿玩
wheelchairBeijing
  ma femme est en fauteuil roulant, que voir à Pékin; la Cité interdite en fauteuil roulant
  my wife is in a wheelchair, which sights in Beijing can she visit; the Forbidden City in a wheelchair
  坐轮椅在北京看什么
xian
  visiter Xi’an et l’armée de terre cuite; combien de jours à Xi’an; temps pour visiter Xi’an; aller à l’armée de terre cuite depuis Xi’an; bus pour les soldats en terre cuite; programme de quatre jours à Xi’an; Xi’an en famille sans musées; que faire à Xi’an après l’armée de terre cuite; que faire à Xi’an en deux jours; Xi’an, combien de jours; une journée à Xi’an entre deux trains; Xi’an avec un enfant de 4 ans; l’armée de terre cuite en une journée depuis Pékin; visiter les soldats en terre cuite; les guerriers de Xi’an; visiter Xi’an avec mes parents; que voir à Xi’an; l’armée de terre cuite avec de jeunes enfants, est-ce que ça vaut le coup; que faire à Xi’an
  visit Xi’an and the Terracotta Army; how many days in Xi’an; how to get to the Terracotta Army from Xi’an; bus to the warriors; way to the Terracotta Army from the city centre; how far is the Terracotta Army from town; plan four days in Xi’an; Xi’an with a family that hates museums; what to do in Xi’an besides the warriors; three days in Xi’an; what to see in Xi’an in two days; one day in Xi’an between trains; Xi’an with a small child; the Terracotta Army as a day trip from Beijing; see the terracotta soldiers; the warriors in Xi’an; visit Xi’an with my parents; what to see in Xi’an; Xi’an with grandparents; is the Terracotta Army worth it with small children
  西安兵马俑; 怎么去兵马俑; 西安四天怎么玩; 带孩子去西安
honeymoon
  voyage de noces en Chine; endroits romantiques; week-end en amoureux; escapade en amoureux; fêter notre anniversaire de mariage en Chine
  honeymoon in China; romantic places; trip for a couple; romantic getaway; celebrate our anniversary in China
  度蜜月去哪里
datongTrip
  visiter Datong et Pingyao; grottes bouddhiques; excursion de deux jours depuis Pékin
  visit Datong and Pingyao; Buddhist caves; two day trip from Beijing
  大同怎么玩; 平遥古城
cities
  les belles villes de Chine; Guilin, Hangzhou, Suzhou; paysages de Chine; où aller pour la nature; un endroit calme; montagnes et lacs; le plus bel endroit de Chine; le plus beau paysage de Chine; quel est le plus joli coin
  beautiful places in China; Guilin, Hangzhou, Suzhou; landscapes; where to go for nature; a quiet place; mountains and lakes; off the beaten track; the most beautiful place in China; the prettiest spot in China; best scenery in China
  中国哪些城市漂亮; 桂林
guilinTrip
  combien de jours pour Guilin; croisière sur la rivière Li; Yangshuo et ses pics; les rizières en terrasses; la plus belle saison pour Guilin; paysages de pics et de rivière; radeau de bambou à Yangshuo; Guilin, ça vaut le coup
  how many days for Guilin; boat on the Li River; is Yangshuo worth it; rice terraces; karst mountains; best season for Guilin; peaks and river scenery; bamboo raft in Yangshuo
  桂林玩几天; 漓江坐船
yunnanTrip
  visiter le Yunnan; meilleure période pour voir le Yunnan; Dali ou Lijiang; itinéraire à partir de Kunming; que voir à Kunming; Dali et Lijiang, combien de temps; un tour dans le Yunnan avec des enfants; le meilleur moment pour voir le Yunnan; meilleur moment pour voir le Yunnan
  visit Yunnan; best time to see Yunnan; Dali or Lijiang; itinerary from Kunming; things to do in Kunming; Dali and Lijiang, how long; a tour of Yunnan with children
  云南怎么玩; 昆明大理丽江
beaches
  plages pour des enfants; une plage pas loin de Shanghai; où se baigner en Chine; Hainan vaut-il le coup; vacances à la mer; une semaine au bord de la mer en août; se baigner en Chine; vacances à la mer à Sanya; plage près de Pékin
  nice beaches for children; beach near Shanghai; where can I swim in the sea; are the beaches in Hainan worth it; seaside holiday; Sanya; quiet place by the sea in August; swim in the sea in China; seaside holiday in Sanya; beach near Beijing
  哪里有海滩; 三亚好玩吗
qingdaoTrip
  que faire à Qingdao; Qingdao sous la pluie; la ville de la bière; visiter le mont Laoshan
  things to do in Qingdao; Qingdao when it rains; the beer city; visit Mount Laoshan
  青岛有什么好玩的; 青岛下雨去哪里
rainyDay
  que faire quand il pleut; sortie par mauvais temps; activités à l’intérieur; s’occuper un jour de pluie; sortie avec des enfants quand il pleut; il pleut, on fait quoi; activité en intérieur
  what to do when it rains; rainy day ideas; indoor activities; bad weather, where to go; things to do with children when it rains; it’s raining, what do we do; indoor activity
  下雨天去哪里玩
pandas
  voir les pandas; voir les pandas à Chengdu; comment aller voir les pandas; meilleur moment pour voir les pandas; où voir des pandas en Chine; peut-on porter un panda dans ses bras; à quelle heure voir les pandas; quand voir des bébés pandas; mon fils adore les pandas; aller jusqu’à Chengdu pour les pandas, est-ce que ça vaut le coup; les pandas du zoo de Pékin; voir un panda en vrai; horaires des pandas; la base des pandas est-elle loin du centre de Chengdu; porter un panda
  see the pandas; how do I get to the pandas; best time to see the pandas; where can I see pandas in China; can you hold a panda; what time are the pandas awake; when can we see baby pandas; my son is mad about pandas; is Chengdu worth it for the pandas; pandas at Beijing zoo; see a real panda; panda opening hours; how far is the panda base from the centre; hold a panda
  看大熊猫; 成都; 哪里能看大熊猫
chengduTrip
  que faire à Chengdu à part les pandas; combien de jours à Chengdu; excursion d’une journée depuis Chengdu; Chengdu vaut-elle le voyage; visiter Chengdu; Chengdu avec des enfants; trois jours à Chengdu en famille, quel programme; Chengdu, que voir; combien de temps à Chengdu; Chengdu est-elle bien pour les enfants
  what to do in Chengdu besides pandas; how many days in Chengdu; day trip from Chengdu; Leshan Buddha; is Chengdu worth a visit; how long should I stay in Chengdu; visit Chengdu; Chengdu with children; three days in Chengdu with a teenager, what’s the plan; Chengdu, what to see; how long in Chengdu; is Chengdu good for kids
  成都玩几天; 成都有什么好玩的
quietPandas
  voir des pandas sans la foule; base de pandas moins touristique; pandas sans trop de monde
  see pandas without the crowds; pandas that isn’t packed with tourists; quieter panda base; where else are there pandas
  哪里看熊猫人少
zhangjiajieTrip
  les montagnes d’Avatar; visiter Zhangjiajie; pont de verre; combien de jours à Zhangjiajie; le pont de verre; les piliers de pierre du film
  the Avatar mountains; visit Zhangjiajie; glass bridge; how many days in Zhangjiajie; mountains for hiking; the glass bridge; stone pillars from the film
  张家界玩几天; 玻璃桥
yangtzeCruise
  croisière sur le Yangtsé; les Trois Gorges en bateau; descendre le fleuve depuis Chongqing; faire une croisière, laquelle choisir; voir le Yangtsé avec mon père retraité; descendre le Yangtsé en bateau; les Trois Gorges
  Yangtze river cruise; Three Gorges by boat; cruise from Chongqing; which cruise should I choose; see the Yangtze with my retired father; boat down the Yangtze; see the Three Gorges; river cruise with my parents
  长江三峡坐船; 三峡游轮
iceFestival
  quand a lieu le festival de glace de Harbin; visiter le festival de glace avec des enfants; sculptures de glace en Chine
  when is the Harbin ice festival; visit the ice festival with children; ice sculptures in China
  哈尔滨冰雪节什么时候
hangzhouTrip
  excursion d’une journée depuis Shanghai; Suzhou ou Hangzhou; village sur l’eau; que voir à Hangzhou; que faire autour de Shanghai; visiter une plantation de thé; Hangzhou avec des enfants; cinq jours entre Shanghai et Hangzhou; combiner Shanghai, Suzhou et Hangzhou; village d’eau à voir près de Shanghai; Hangzhou en famille; une journée à Suzhou
  day trip from Shanghai; Suzhou or Hangzhou; water town; things to do in Hangzhou; what’s near Shanghai; visit a tea plantation; Hangzhou with children; see tea being picked; plan five days in Shanghai and Hangzhou; combine Shanghai, Suzhou and Hangzhou; which water town near Shanghai; Hangzhou for a family; a day in Suzhou
  上海附近去哪里玩; 苏州还是杭州
xinjiangTrip
  peut-on voyager au Xinjiang; Route de la soie; désert et grottes de Dunhuang; visiter Kachgar
  can I travel to Xinjiang; Silk Road trip; Dunhuang caves and desert; visit Kashgar
  外国人能去新疆吗; 丝绸之路 敦煌
themeParks
  parc d’attractions; Disneyland Shanghai; manèges pour les enfants; Universal Pékin; prix du billet Disneyland Shanghai; combien de jours à Disneyland; combien coûte Disneyland Shanghai; parc avec manèges; billets Disney pour quatre
  theme park; Disneyland in Shanghai; rides for kids; Universal Studios Beijing; water park; price of a ticket for Shanghai Disneyland; how many days at Disneyland; how much is Shanghai Disneyland; park with rides; Disney tickets for four
  上海迪士尼; 游乐园
trainFans
  musée du train en Chine; mon fils adore les trains; voir des trains à grande vitesse
  railway museum in China; my son loves trains; see high-speed trains
  火车博物馆; 孩子喜欢火车
trainKids
  occuper des enfants dans le train; long trajet en train avec des enfants
  keep children busy on the train; long train ride with kids
  带孩子坐火车做什么
desert
  voir un désert; dunes de sable; steppes de Mongolie intérieure; balade à chameau; dormir dans le désert; dunes et chameaux; steppe et yourtes
  see a desert in China; sand dunes; grasslands of Inner Mongolia; camel ride; sleep in the desert; dunes and camels; grassland and yurts
  去哪里看沙漠; 草原
beijingFigures
  population de Pékin; combien d’universités à Pékin
  population of Beijing; how many universities in Beijing
  北京有多少人
shanghaiFigures
  population de Shanghai; combien d’universités à Shanghai
  population of Shanghai; how many universities in Shanghai
  上海有多少人
guangzhouFigures
  population de Canton; combien d’universités à Canton
  population of Guangzhou; how many universities in Guangzhou
  广州有多少人
shenzhenFigures
  population de Shenzhen; combien d’universités à Shenzhen
  population of Shenzhen; how many universities in Shenzhen
  深圳有多少人
wuhanFigures
  population de Wuhan; combien d’universités à Wuhan
  population of Wuhan; how many universities in Wuhan
  武汉有多少人
jingzhouFigures
  population de Jingzhou; combien d’universités à Jingzhou
  population of Jingzhou; how many universities in Jingzhou
  荆州有多少人
price
  c’est gratuit ou payant; combien coûte l’application; faut-il payer pour parler à un professeur; est-ce que ça va devenir payant; y a-t-il un abonnement; l’essai est-il gratuit; faut-il une carte bancaire; version payante; c’est payant; est-ce payant; combien ça coûte; prix d’un cours avec un professeur; apprendre le chinois gratuitement; ça coûte quelque chose; c’est vraiment gratuit; les cours avec un prof sont gratuits
  is it free; how much does the app cost; will it ask for my card; do I pay for a teacher; will you start charging me; is there a subscription; free trial; do I have to pay anything; do you charge; paid version; costs after the trial; is this app free or will I have to pay later; is it paid; price of a live lesson; how much are the lessons; learn Chinese for free
  免费吗; 要付钱吗
whyFree
  pourquoi est-ce gratuit, où est le piège; qui paie pour cette application; comment gagnez-vous de l’argent; mes données de paiement sont-elles sûres
  why is it free, what’s the catch; who pays for this app; how do you make money; is my payment information safe
  为什么免费
interfaceLanguage
  mettre l’application en français; tout est passé en anglais; changer la langue de l’application; l’appli en anglais pour mon mari; tout est passé en anglais et je ne comprends plus rien, je veux remettre en français; je ne comprends pas la langue des menus; remettre l’appli dans ma langue; l’application s’est mise en chinois; les explications sont en anglais alors que je parle français; tout est en anglais; mettre en français; changer de langue
  change the app to English; everything turned French; everything is in Chinese, help; change the language of the app; i pressed something and now everything is in Chinese. Help; I can’t read the menus; put it back in my language; how do I get English; the app turned Chinese and I can’t read it; everything is in French and I speak English; change language; switch to English
  怎么换语言; 怎么换成法语
changeLevel
  changer de niveau dans l’application; je me suis trompé de niveau, c’est trop dur; j’ai mis débutant mais je connais déjà; revenir à un niveau plus facile; je peux revenir en arrière; les exercices sont trop faciles; passer au niveau suivant; je veux un niveau plus facile; passer de débutant à HSK 2; je veux passer au niveau 2
  change my level in the app; I picked beginner by accident; the level is too hard; it’s too easy for me; exercises are too easy; go up a level; I chose the wrong level; I want something easier; switch from beginner to HSK 2
  怎么换等级; 太难了想换等级
wrongLevel
  le test me met débutant alors que je connais déjà du chinois; le niveau trouvé est trop bas; le test s’est trompé de niveau; on me donne des exercices trop faciles; mon niveau est trop difficile
  the test put me in beginner but I’ve studied for years; the level it gave me is too low; the test got my level wrong; the exercises are too easy for me; my level is too hard
  测试的等级不对
tooEasy
  c’est trop facile, je m’ennuie; les leçons sont trop simples pour moi; passer à plus difficile; c’est trop facile pour moi
  it’s too easy, I’m bored; the lessons are too simple for me; give me something harder; it’s too easy for me
  太简单了
tooHardLesson
  je ne comprends rien à la leçon; la leçon est trop difficile; trop dur, aidez-moi
  I don’t understand anything in this lesson; the lesson is too difficult; too hard, help me
  这一课太难了
levelsTotal
  combien de niveaux en tout; il y a combien de niveaux dans l’application; jusqu’à quel niveau peut-on aller; à quel niveau peut-on tenir une conversation
  how many levels are there in total; how many levels does the app have; how far does the app go; which level lets me hold a conversation
  一共有几级
placement
  à quel niveau commencer; j’ai déjà fait deux ans de chinois; comment savoir mon niveau; dois-je recommencer au niveau 1; quel est mon niveau de chinois; un test pour savoir où j’en suis; je ne sais pas quel niveau choisir; j’ai appris un peu tout seul; je connais déjà 300 mots, comment sauter le début; passer les leçons pour débutants; les premières leçons sont trop faciles; j’ai déjà le HSK 2, puis-je sauter les premiers niveaux; éviter les leçons pour débutants; où est le test de niveau; faire le test de niveau; combien de questions dans le test de niveau; que veut dire mon résultat au test de niveau
  which level should I start at; I did two years of Mandarin at school; how do I find out my level; do I have to start at level 1; do I have to go through level 1 anyway; what level am I; a test to see where I stand; I already know some Chinese; I don’t know which level to choose; I learnt a bit by myself; am I a beginner; I already know about 300 words, how do I skip the beginner stuff; skip the beginner lessons; the first lessons are too easy for me; I already have HSK 2, can I skip the first levels; where is the level test; take the placement test; how many questions in the level test; what does my score on the level test mean
  我应该从几级开始; 水平测试; 前面的课太容易了
mistakes
  où voir mes erreurs; retrouver les mots que j’ai ratés; où sont mes fautes; où est-ce que je retrouve les mots que j’ai ratés hier; je trouve pas où sont les mots que j’ai ratés; revoir ce que j’ai raté; la liste de mes fautes; réviser mes erreurs; pourquoi ces mots reviennent; revoir les mots d’hier; revoir seulement les mots que j’ai ratés; revoir mes fautes de la semaine dernière; où je vois les erreurs que j’ai faites dans les exercices
  where can I see my mistakes; find the words I got wrong; see my errors again; where can I see the mistakes I made in my last exercises; go over what I got wrong; list of my mistakes; review my errors; where are the words I missed yesterday; practise my weak words; go over yesterday’s words; go over only the words I got wrong; look at last week’s mistakes; can I redo my mistakes
  我的错题在哪儿
lessonsWhere
  où sont les leçons; je ne trouve pas les leçons; comment ouvrir une leçon; combien de leçons me reste-t-il; je trouve pas où sont les leçons, je clique où; comment voir combien de leçons il me reste avant la fin du niveau; je suis un peu perdue, où sont les leçons; où cliquer pour apprendre; commencer la première leçon; ma leçon n’est plus là; liste des leçons; je ne retrouve plus la page de mes leçons; revenir à mes leçons; où est passée la page des leçons; cours de chinois; des cours de chinois; leçons de chinois; vous avez des cours en français; des leçons en français; voir mes leçons
  where are the lessons; I can’t find the lessons; how do I open a lesson; how many lessons are left; where do I click to learn; how do I start the first lesson; open the course; where did my lesson go; list of lessons; which lesson comes next; I can’t get back to the page with my lessons; get back to my lessons; I pressed something and lost my lessons; I closed something and my lessons disappeared; Chinese lessons; Chinese course; Chinese classes; do you have lessons; how do I see my lessons
  课程在哪儿; 怎么找到课; 怎么回到课程
lessonWords
  voir la liste des mots d’une leçon; où écouter la chanson de la leçon; les mots nouveaux d’une leçon
  see the words of a lesson as a list; where do I hear the lesson’s song; the new words of a lesson
  课程的生词表; 课程的歌在哪儿
onlyMandarin
  peut-on apprendre le cantonais ici; cours de cantonais dans l’application; apprenez-vous aussi le shanghaïen
  can I learn Cantonese here; Cantonese lessons in the app; do you teach Shanghainese too
  这里能学粤语吗
whatItDoes
  que peut-on faire avec l’application; je suis perdu, il y a trop de pages; à quoi sert KorvaNest; je ne comprends rien à ce site; par où commencer dans l’application; c’est quoi KorvaNest exactement; KorvaNest, qu’est-ce que c’est; quelle différence entre KorvaNest et les autres applis; comment ça marche cette application; comment marche l’application; comment fonctionne l’application; comment utiliser l’application; comment utiliser KorvaNest; comment ça marche; KorvaNest, c’est quoi; elle fait quoi cette appli
  what can I do with this app; I’m lost, there are so many pages; what is KorvaNest for; what can I actually do with this app; I don’t understand this site; how does the app work; where do I start in the app; what is KorvaNest exactly; what is this app about; what does KorvaNest do; how is KorvaNest different from other apps; how does this app work; how do I use the app; how do I use KorvaNest; how does it work; what is KorvaNest; what can I do here
  这个应用能做什么
firstSteps
  je viens de m’inscrire, que faire d’abord; trop de boutons, par où commencer dans l’application; premier pas dans l’appli; je découvre l’application; je suis nouveau ici, je commence où; je débarque sur l’appli, je clique où
  I just signed up, what do I do first; so many buttons, where do I begin in the app; first steps in the app; new here, where do I click; where do I start, I’m new here; I’m new to this app, what now; how should I use KorvaNest day to day
  刚注册，先做什么
notTechnical
  je suis nul en informatique, est-ce compliqué; est-ce facile pour une personne âgée; je ne suis pas doué avec les ordinateurs
  I’m not good with computers, is it complicated; is it easy for an older person; I’m hopeless with technology
  不太会用电脑，难不难
chatOrLessons
  différence entre les leçons et Korva AI; puis-je apprendre seulement en discutant avec toi; discuter avec vous suffit-il pour apprendre
  difference between the lessons and Korva AI; can I learn just by chatting with you; is talking to you enough to learn
  跟你聊天能学会中文吗
bookTeacher
  réserver un cours avec un professeur; prendre rendez-vous avec une prof; une vraie personne pour corriger ma prononciation; parler à un vrai professeur; comment je fais pour réserver une heure avec une prof; avoir un cours particulier; un professeur humain peut-il m’aider; cours en visio; trouver où demander un professeur; un cours samedi matin; combien de temps dure un cours avec un prof; réserver un cours pour ce soir; prendre un cours avec un prof; cours avec un professeur; avoir un prof; je voudrais un cours avec une vraie personne
  book a lesson with a teacher; where do I ask for a teacher; talk to a real teacher; a real person to correct my pronunciation; can I talk to a real teacher or is it only the computer; get a private lesson; can a human teacher help me; video lesson with a tutor; how do I get a tutor; can’t find where to ask for a teacher; lesson on Saturday morning; how long is a lesson with a teacher; learn with a real person; how do I book a class for tonight; take a lesson with a teacher; lesson with a teacher; get a teacher; book a teacher; can I have a lesson with a real person
  怎么约老师; 有真人老师吗
cancelLesson
  annuler un cours avec la professeure; déplacer mon cours, je ne peux plus; je ne pourrai pas venir à mon cours; le professeur a annulé mon cours; changer l’heure de mon cours avec le professeur; Je peux pas venir à mon cours demain
  cancel my lesson with the teacher; change the time of my booking; I have to work and can’t come; I can’t make my lesson; move my appointment; the teacher cancelled my lesson; can I change the time of my lesson with the teacher
  怎么取消课; 改时间
missedLesson
  j’ai raté mon cours avec le professeur; rattraper un cours manqué; j’ai oublié ma leçon d’hier soir; je n’ai pas pu me connecter à mon cours
  I missed my lesson with the teacher; make up a missed lesson; I forgot my class last night; I couldn’t join my lesson in time
  错过了老师的课
lessonZone
  l’heure du cours est-elle la mienne ou celle de Chine; fuseau horaire du cours avec le professeur; réserver un cours le soir à mon heure; mon cours est à 18 h, heure de Pékin ou la mienne
  is the lesson in my time or Chinese time; time zone of my lesson with the teacher; book an evening lesson in my own time; my class is at six, Beijing time or mine
  上课时间是北京时间吗
teacherSilent
  ma prof ne répond plus à mes messages; mon professeur ne m’écrit plus; pas de réponse du professeur; je n’ai plus de nouvelles de mon professeur
  my teacher doesn’t answer my messages; no reply from the teacher; my tutor stopped writing back; I haven’t heard from my teacher
  老师不回消息
realOrNot
  y a-t-il de vrais professeurs ou seulement des exercices; vrais profs ou machine; est-ce que ce sont des humains qui donnent les cours; peut-on parler à un vrai professeur
  are there real teachers or only exercises; real teachers or a machine; are the lessons given by humans; can I talk to a real teacher
  有没有真人老师
aiTeacher
  est-ce une vraie personne ou l’ordinateur; c’est quoi le professeur IA; le professeur IA est-il gratuit; parler avec l’IA; différence entre Korva AI et les professeurs; le professeur IA corrige-t-il la prononciation; puis-je parler au professeur IA à voix haute
  is the teacher a real person or a computer; what is the AI teacher; is the AI teacher free; who am I talking to; is there a limit for the AI; difference between Korva AI and the teachers; does the AI teacher correct my pronunciation; can I talk to the AI teacher out loud or only type
  AI老师是真人吗
practiseHere
  je veux parler chinois avec toi; donne-moi un exercice; interroge-moi; jouons un dialogue au restaurant; le mot du jour
  I want to speak Chinese with you; give me an exercise; quiz me; let’s practise a dialogue; word of the day; tell me a joke in Chinese
  跟我用中文聊天; 给我出题
teacherTooHard
  le professeur IA parle un chinois trop difficile; je ne comprends pas le professeur IA; qu’elle parle plus simplement
  the AI teacher’s Chinese is too hard for me; I don’t understand the AI teacher; make the AI teacher speak more simply
  AI老师说得太难
korvaAloud
  peux-tu me parler à voix haute; répondre avec la voix; peux-tu lire ta réponse
  can you speak to me out loud; answer with your voice; can you read your answer aloud
  你能说话吗
sendPhoto
  puis-je t’envoyer une photo d’un menu; lire une image pour moi; traduire une photo; joindre une capture d’écran
  can I send you a photo of a menu; read a picture for me; translate a photo; attach a screenshot
  可以发照片吗
createAccount
  créer un compte; faut-il un compte; comment m’inscrire sur l’application; s’inscrire; où me connecter; est-ce obligatoire d’avoir un compte; faut-il s’inscrire pour utiliser l’application; comment je m’inscris ici; se connecter
  create an account; do I need an account; how do I sign up for the app; sign up; where do I log in; do I have to register; do I have to make an account to use it; can I use it without an account; log in
  怎么注册账户; 要账户吗
emailTaken
  mon e-mail est déjà utilisé; impossible de créer un compte, adresse déjà prise
  it says my e-mail is already used; I can’t create an account, address taken
  邮箱已经注册了
password
  j’ai oublié mon mot de passe; mot de passe refusé; je ne peux plus me connecter; identifiant oublié; mon compte ne s’ouvre plus; je me souviens plus de mon mot de passe
  I forgot my password; it says wrong password; I can’t sign in; it says wrong password but im sure its right; can’t get into my account; reset my password; locked out; I can’t log in
  忘了密码怎么办; 登录不了
changePassword
  changer mon mot de passe; modifier le mot de passe; quelqu’un utilise mon compte; mon compte a été piraté
  change my password; somebody is using my account; my account was hacked; set a new password
  改密码; 账户被盗
signInName
  j’ai oublié mon identifiant; nom d’utilisateur oublié; avec quelle adresse me suis-je inscrit; je ne sais plus quel e-mail j’ai utilisé; je ne retrouve plus mon identifiant de connexion; identifiant oublié, pas le mot de passe
  I forgot my username; forgot my login name; which address did I sign up with; I don’t remember which email I used; I can’t remember my user name; forgot username; it’s my username I forgot
  忘了用户名
deleteAccount
  supprimer mon compte; effacer toutes mes données; je veux arrêter et qu’on efface mes infos; quitter l’application définitivement; comment me désinscrire
  delete my account; erase my data; close my account for good; do you keep my data after I leave; leave the app for good; remove my profile
  怎么删除账户; 注销
signOut
  me déconnecter; où est le bouton de déconnexion; ou est le bouton pour se deconnecter svp, je suis sur l’ordinateur du cyber
  how do I log out; sign out on my daughter’s tablet
  怎么退出登录
loggedOut
  je suis déconnecté tout le temps; session expirée; l’application me demande sans cesse de me connecter
  the app keeps logging me out; session expired; it asks me to sign in again and again
  总是要重新登录; 登录过期
newDevice
  j’ai changé de téléphone, vais-je perdre ma progression; retrouver mes leçons sur un nouveau téléphone; j’ai changé de téléphone, est-ce que je perds tout ce que j’ai fait; j’ai changé de téléphone hier, est-ce que je vais retrouver mes leçons; utiliser mon compte sur l’ordinateur et le téléphone; ma progression a disparu; retrouver mon compte sur une tablette; mes leçons faites sur la tablette n’apparaissent pas sur mon téléphone; ma progression n’est pas la même sur l’ordinateur et le téléphone; utiliser KorvaNest sur deux téléphones
  I changed my phone, do I lose my progress; get my lessons back on a new phone; my lessons are gone; use my account on computer and phone; my progress has disappeared; new tablet; same account on two devices; continue on my computer; the lessons I did on my tablet don’t show on my phone; sync my progress between phone and computer; use KorvaNest on two phones
  换手机进度会丢吗
sound
  le son ne marche pas quand je touche un mot; je n’entends rien dans les leçons; je n’entends rien dans les leçons, pourtant le son de mon téléphone marche; les mots ne se prononcent pas; pas d’audio; aucun son dans l’exercice d’écoute; il n’y a pas de son; je n’ai pas de son dans les leçons; pas de son; le son est coupé; le son ne sort pas; le son ne marche pas dans les dialogues; rien ne se fait entendre quand j’appuie sur un mot; aucun son sur le mot; le son ne marche pas; je n’entends rien
  the sound doesn’t play when I tap a word; no sound in the lessons; audio not working; words aren’t read aloud; there’s no audio; I can’t hear anything; no sound in the listening exercise; the word isn’t spoken; I have no sound in the lessons; no sound; the sound is gone; no audio in the dialogues; I can’t hear anything in the lessons; nothing plays when I press a word; the sound doesn’t work; I can’t hear the words
  没有声音怎么办; 课程没有声音
robotVoice
  la voix des leçons est-elle une vraie personne; la voix est bizarre, on dirait un robot; changer la voix qui lit les mots
  is the voice in the lessons a real person; the voice sounds like a robot, can I change it; choose another voice for the words
  声音像机器人; 换一个声音
microphone
  le micro ne marche pas; l’appli ne m’entend pas; le professeur IA ne m’entend pas; mon micro est pas reconnu
  the microphone doesn’t work; the app can’t hear me; the AI teacher can’t hear me
  麦克风不能用
heardWrong
  le micro dit que je prononce mal; l’application ne reconnaît pas ce que je dis; la reconnaissance vocale se trompe; est-ce mon accent ou mon téléphone
  the microphone says I’m wrong every time; the app doesn’t recognise what I say; speech recognition gets me wrong; is it my accent or my phone
  语音识别总说我错
offline
  est-ce que ça marche sans internet; utiliser l’application hors ligne; pas de réseau au champ; télécharger les leçons pour l’avion; je prends le métro, ça marche sans réseau; en bateau sans connexion; étudier dans l’avion; ma connexion est mauvaise, ça marche quand même; faut-il internet pour les jeux; sans internet; utiliser l’application sans internet; hors connexion
  does it work without internet; use the app offline; no network where I live; can I use this without internet on the bus; download lessons for the plane; I have no wifi at home; on a boat without a connection; no signal on my way to work; study on the plane; does it work offline; does it work with a bad connection; do I need the internet for the games; without internet; use the app without internet; offline; can I use it on the plane
  没有网络能用吗
dataUse
  l’application consomme-t-elle beaucoup de données; combien de mégas; je paie mon forfait à la journée; utiliser peu de data
  does the app use a lot of data; how many megabytes; I pay for data by the day; use less mobile data
  用多少流量
insideChina
  l’application marche-t-elle en Chine; pourrai-je ouvrir KorvaNest une fois à Pékin; l’appli est-elle bloquée en Chine
  does the app work in China; can I open KorvaNest once I’m in China; is the app blocked in China; will it still open when I move there
  在中国能用这个应用吗
install
  installer l’application; télécharger sur mon téléphone; existe-t-il une appli iPhone; avez-vous une application pour iPhone ou Android; je ne trouve pas l’appli dans le store; l’application existe-t-elle sur iPhone ou Android; télécharger l’application; télécharger KorvaNest; y a-t-il une application
  install the app; download it on my phone; is it in the app store; do you have an app for iPhone or Android; can’t find it in the app store; is there an iPhone or Android app; download the app; is there an app; app store; download KorvaNest
  怎么安装; 怎么下载
certificate
  un certificat à la fin du niveau; reçoit-on un diplôme de l’application; où est mon certificat; certificat; avoir un certificat; une attestation de KorvaNest; on a un diplôme à la fin
  do I get a certificate at the end of a level; a paper for my employer from the app; where is my certificate; certificate; get a certificate; do I get a diploma at the end
  有证书吗; 学完有证书吗
reminders
  recevoir un rappel pour étudier; notifications; fixer un objectif par jour; mon objectif du jour
  get a reminder to study; notifications; set a daily goal; change my daily goal
  有提醒吗
trouble
  la page ne s’ouvre pas; l’application est bloquée; un bug; l’application plante; la leçon ne s’affiche pas; écran blanc; la page est blanche sur mon téléphone; rien ne se passe quand je touche; signaler un problème; ça marche pas; ça ne marche pas; l’application ne marche pas; ça bugue; j’ai un problème avec l’appli
  the page doesn’t load; the app is stuck; a bug; the app crashes; the lesson won’t open; blank screen; it keeps loading; the page is all white on my phone; nothing happens when I tap; the exercise doesn’t load; the button doesn’t work; how do I report a problem; app not working; it doesn’t work; the app doesn’t work; something is broken
  页面打不开; 出错了
slowApp
  l’appli est lente; l’application vide ma batterie; ça rame sur mon vieux téléphone; l’application est lente et ça tourne en rond; le chargement dure trop longtemps
  the app is slow; your app drains my battery; it lags on my old phone; the app is slow and keeps spinning; loading takes ages
  应用很慢; 很费电
privacy
  que faites-vous de mes données; mes informations sont-elles privées; les informations de ma fille sont-elles en sécurité; vendez-vous mes données; mes données sont-elles revendues; mes données sont-elles protégées; protection des données
  what do you do with my data; is my information private; is my daughter’s information safe with you; do you sell my data; is my data sold; is my data safe; data protection
  我的数据安全吗; 隐私
whoSees
  les autres voient-ils mon nom et mes résultats; y a-t-il un classement; mon profil est-il public; qui peut voir mes notes; qui peut voir que je suis inscrit ici
  can others see my name and scores; is there a ranking or leaderboard; is my profile public; who can see my results; can people see that I’m signed up here
  别人能看到我的成绩吗
becomeTeacher
  devenir professeur sur KorvaNest; donner des cours sur l’application; je donne des cours de chinois, comment devenir prof chez vous; je suis professeur de chinois et je cherche des élèves; enseigner dans votre application; je suis prof de chinois, recrutez-vous; je suis professeur de mandarin et je voudrais enseigner chez vous; proposer mes cours sur votre plateforme; vous recrutez des enseignants
  become a teacher on KorvaNest; give lessons on your app, who do I ask; I teach Chinese, how can I teach with you; do you hire teachers; I’m a Chinese teacher looking for students; join your teachers; I teach Mandarin and would like to work for you; offer my lessons on your platform; are you hiring teachers
  怎么在这里当老师; 我是中文老师，可以在这里教课吗
ownCompany
  inscrire mon entreprise sur le site; présenter mon usine
  list my company on the site; present my factory
  怎么登记我的公司
projectHelp
  pouvez-vous m’aider pour mon projet en Chine; demander de l’aide à l’équipe pour un projet; m’aider pour un projet d’élevage ou de ferme; où envoyer mon idée de projet avec un partenaire chinois; aidez-vous aussi pour autre chose que la langue
  can you help with my project in China; ask your team for help with a project; help with my farm project; where do I send my idea for a project with a Chinese partner; do you help with more than languages
  你们能帮我做项目吗
playing
  où sont les jeux; apprendre en jouant; Il y a des jeux
  where are the games; learn by playing
  游戏在哪儿
twoPlayers
  y a-t-il des jeux à deux joueurs; jouer contre mon frère; faire un concours avec un ami dans l’application
  games for two players; play against my brother; compete with a friend in the app
  可以两个人玩吗; 跟朋友比赛
wordRain
  comment jouer à la pluie de mots; les règles du jeu de la pluie
  how do I play word rain; rules of the rain game; what is word rain
  词语雨怎么玩
gameMusic
  couper la musique des jeux; désactiver les bruits du jeu; jouer sans le son
  turn off the music in the games; mute the game sounds; play without sound
  关掉游戏音乐
exercises
  où trouver des exercices; m’entraîner avec des exercices; faire des exercices de vocabulaire; s’entraîner à lire
  where are the exercises; practise with exercises; vocabulary exercises; more practice
  练习在哪儿
wordsByTheme
  apprendre seulement le vocabulaire de la nourriture; les mots par thème; aller directement aux mots du voyage; vocabulaire du restaurant avant de partir; apprendre des mots de cuisine; le vocabulaire du restaurant; vocabulaire par thème
  learn only the vocabulary for food; words by theme; jump straight to travel words; restaurant vocabulary before my trip; learn cooking words; words about the kitchen; vocabulary by topic
  按主题学单词
savedWords
  enregistrer les mots difficiles; faire ma propre liste de mots; mettre un mot en favori; où sont mes mots à revoir; sauvegarder du vocabulaire
  save difficult words; make my own word list; mark a word as a favourite; where are my words to review; bookmark vocabulary
  收藏生词; 自己的生词表
contests
  concours de chinois; Pont vers le chinois
  Chinese language contest; Chinese Bridge competition
  汉语桥; 中文比赛
emailCode
  je ne reçois pas le code par e-mail; code de vérification; l’e-mail de confirmation n’arrive pas; je n’ai pas reçu le mail pour valider mon compte; je n’ai pas reçu le code pour m’inscrire; pas reçu le code; le code n’arrive pas
  I didn’t get the code by e-mail; verification code; the confirmation e-mail doesn’t arrive; I didn’t get the e-mail to confirm my account; no mail to activate my account; I didn’t get the code to sign up; no code arrived; I haven’t received the code; I never got the email with the code
  收不到验证码
ownName
  changer mon nom dans l’application; changer de pays; changer mon pseudo; modifier mon nom d’utilisateur; mon nom est mal écrit dans l’application; changer mon pays dans le profil
  change my name in the app; change my country; change my username; I picked a silly nickname; my name is spelt wrong in the app; change my country in the profile
  怎么改名字
sharedAccount
  partager un compte à deux; mes deux enfants sur le même compte; un compte pour ma femme et moi; est-ce que mes deux enfants peuvent apprendre sur le même compte sans se mélanger; un seul compte pour toute la famille; mes enfants et moi sur le même compte; partager un compte avec mon mari; mes enfants veulent apprendre aussi, un compte suffit-il; un compte pour trois
  share one account; can my two kids share my account; one account for my wife and me; one account for the whole family; my kids and I on the same account; share an account with my husband; my children want to learn too, is one account enough; one account for the three of us
  可以一起用一个账户吗
childAccount
  un compte pour ma petite-fille; offrir des cours à un enfant; mon enfant peut-il avoir son compte; créer un compte pour mon fils de 12 ans; offrir l’application en cadeau; quel âge faut-il pour créer un compte ici
  an account for my granddaughter; give lessons to a child as a present; can my child have an account; make an account for my 12 year old; buy the app as a gift; how old do I have to be to sign up for the app
  给孩子注册账户
languages
  l’application existe-t-elle en portugais; dans quelle langue est l’application; l’application est-elle en arabe ou en espagnol
  is the app in Portuguese; which languages does the app come in; can she use the app in her language; is the app available in Arabic or Spanish
  应用有别的语言吗
myProgress
  voir ma progression; combien de mots j’ai appris; combien de leçons ai-je faites; mes statistiques; combien de jours de suite ai-je étudié; comment savoir si je progresse; est-ce que j’avance; où voir mon score; mes progrès; ma progression; où en suis-je; Où je vois où j’en suis
  see my progress; how many words have I learnt; how many lessons have I done; my statistics; how far am I; how many days did I study; how do I know I’m making progress; am I getting better; where do I see my score; where are my points; my progress; how am I doing; where do I see my progress
  怎么看我的进度
stopMails
  ne plus recevoir vos e-mails; se désabonner; arrêtez de m’envoyer des mails
  stop the e-mails; unsubscribe; I keep getting emails every morning; i keep getting emails every morning, how do I stop them without losing my account; stop sending me emails
  不想收邮件
stopUsing
  résilier, je n’ai plus le temps; annuler mon abonnement; arrêter d’utiliser l’application; je veux me désinscrire
  cancel, I don’t have time any more; cancel my subscription; stop using the app; how do I unsubscribe from the course; quit the app for good
  取消订阅; 不想学了
stopReminders
  arrêter les notifications; désactiver les rappels; votre appli me réveille le matin; couper les alertes
  stop the notifications; turn off reminders; your app wakes me up in the morning; switch off the alerts; stop sending me notifications
  关掉通知; 关掉提醒
printing
  imprimer les leçons; leçons en PDF
  print the lessons; lessons as PDF
  可以打印吗
downloadAudio
  télécharger l’audio des dialogues; avoir les mp3; écouter les leçons hors de l’application
  download the audio of the dialogues; get the mp3 files; listen to the lessons outside the app
  下载音频
inClass
  utiliser l’application avec ma classe; KorvaNest pour mes élèves, est-ce permis; c’est permis; utiliser KorvaNest avec une classe de trente élèves; y a-t-il quelque chose pour les écoles; une version pour les établissements
  use the app with my class; can I use KorvaNest with my pupils; i teach 22 pupils in a village school, can I use KorvaNest with my class; use KorvaNest with a class of thirty; is there something for schools; a version for schools; Can I use this with my students
  可以在课堂上用吗
lessonsOrTraining
  différence entre leçons et entraînement
  difference between lessons and training
  课程和训练有什么不同
clearing
  si j’efface l’historique du navigateur, perdrai-je tout
  if I clear my browser, do I lose everything
  清除浏览器会丢吗
changeEmail
  changer l’adresse e-mail de mon compte; je me suis trompé d’adresse à l’inscription; je me suis inscrit avec une mauvaise adresse; corriger mon adresse mail; je n’ai plus accès à mon ancienne adresse
  change the email of my account; I typed my email address wrong when I signed up; I signed up with the wrong address; correct my e-mail address; I no longer have my old address
  怎么换邮箱
levelMap
  c’est quoi la carte des niveaux; les villages
  what is the level map; the villages
  等级地图是什么
startOver
  tout recommencer depuis le début; remettre à zéro
  start all over again; reset my lessons
  想从头开始; 重新学
buMei
  différence entre 不 et 没; quand met-on 不 et quand 没; la négation en chinois; je n’ai jamais mangé ça; bu ou mei; différence entre bu et mei; mettre une phrase au négatif; comment faire la négation en chinois
  difference between 不 and 没; when do I say 不 and when 没; how do you say not; bu or mei; difference between bu and mei; I didn’t do it, which “not” do I use; how do you make a sentence negative; say that I don’t do something
  不和没有什么不同
meiyouBushi
  différence entre 没有 et 不是; meiyou ou bu shi; dire non, je n’ai pas
  difference between 没有 and 不是; meiyou or bu shi; say no, I haven’t
  没有和不是
le
  à quoi sert 了 à la fin de la phrase; quand utiliser 了; je ne comprends pas le 了; le mot le à la fin d’une phrase
  what does 了 do at the end of a sentence; when do I use 了; why is 了 everywhere; I can’t see the rule for 了; what does the word le do at the end of a sentence
  了怎么用; 什么时候用了
canWords
  différence entre 会 et 能; 会, 能 et 可以, c’est tout pouvoir
  difference between 会 and 能; 会 or 能 or 可以; how to say can
  会和能有什么不同; 会、能、可以
twoWords
  différence entre 二 et 两; pourquoi 两个 et pas 二个; deux mots pour deux; pourquoi liang et pas er; liang ge ou er ge
  difference between 二 and 两; why two words for two; 两 or 二; why liang and not er; liang ge or er ge
  二和两有什么不同
deWords
  à quoi sert 的; trois de différents; 的 地 得; Quand est-ce qu’on met 的
  what is 的 for; three different de that sound the same; 的 地 得
  的地得怎么用
shiDe
  quand utiliser 是…的; la structure shi de; mettre en avant un détail du passé
  when do I use 是…的; the shi … de construction; stress when or how something happened
  是……的怎么用
beWords
  pourquoi ne dit-on pas 我是累; différence entre 是 et 在; 在 verbe ou préposition
  why not 我是累; I mix up 是 and 在; is 在 a verb or a preposition; which one is it
  是和在有什么不同; 为什么不说我是累
henAdjective
  pourquoi mettre 很 devant l’adjectif; hen veut-il toujours dire très; dire il est grand sans être; mes élèves disent 我是高, comment expliquer l’erreur; pourquoi pas 我是高; pourquoi on ne dit pas 他是高
  why is there 很 before adjectives; does hen always mean very; say he is tall without “to be”; my pupils say 我是高, how do I explain the mistake; why not 我是高; why is 他是高 wrong
  为什么形容词前面加很
ba
  comment faire une phrase avec 把; explique 把 avec un exemple
  explain 把 with an example; how do I make a sentence with 把
  把字句怎么用
maNe
  différence entre 吗 et 呢; quand met-on 吗 à la fin; poser une question en chinois; faire une question; quel mot pour demander; que veut dire « ne » à la fin des phrases; le ma à la fin d’une phrase
  difference between 吗 and 呢; when do I add 吗; how to ask a question in Chinese; make a question; word order in questions; turn a sentence into a question; what does ne mean at the end of a sentence; ma at the end of a sentence
  吗和呢有什么不同
askWithoutMa
  poser une question sans ma; une question sans 吗; différentes façons de poser une question; la forme qu bu qu; demander sans particule
  ask a question without ma; a question without 吗; different ways to ask a question; the verb-not-verb question; qu bu qu
  不用吗怎么提问
wantPolite
  wo yao ou wo xiang pour demander un café; demander poliment quelque chose; 要 ou 想; différence entre 想 et 要; je voudrais un café en chinois; dire je voudrais en chinois
  wo yao or wo xiang to ask for a coffee; ask for something without being rude; 要 or 想; difference between 想 and 要; I would like a coffee in Chinese; say I would like in Chinese
  要和想有什么不同
toneChanges
  le 3e ton devant un autre 3e ton; bu 2e ou 4e ton; changement de ton; nǐ hǎo se prononce ní hǎo; mon prof dit ní hǎo alors que le livre écrit nǐ hǎo; la prononciation ne suit pas le pinyin du manuel; deux troisièmes tons de suite
  third tone before another third tone; bu is sometimes second tone and sometimes fourth; tone change; my nǐ hǎo, should the first word go up; is he right; the book says nǐ hǎo but people say ní hǎo; why does the tone I hear differ from the one in the book; two third tones together
  变调; 三声变调; 不的声调
erhua
  pourquoi mon prof de Pékin met un r à la fin des mots; le r de Pékin; pourquoi certains mots ont 儿 à la fin; le petit 儿 après un mot; le er à la fin des mots, faut-il l’apprendre; parler avec le er de Pékin
  why does my teacher from Beijing put an r on the end of words; Beijing r; why do some words have 儿 at the end; that little 儿 after a word; do I have to say the r at the end; do I have to learn the er at the end of words; the r sound that Beijing people add
  儿化是什么; 为什么有的词后面有儿
umlaut
  comment taper le u avec deux points; taper nǚ femme au clavier; prononcer le ü dans lǜ; comment se lit le ü dans lǜ; comment prononcer ü; faire le son ü; quelle touche pour le ü; pourquoi lü et lv
  how do I type the u with two dots; type ü on my phone; pronounce ü; how do you make the ü sound; pronounce lü and nü; which key gives ü; why is it lü in my book and lv on the phone
  ü怎么打; 女怎么打
hai
  还 se lit hai ou huan
  is 还 read hai or huan
  还读hai还是huan
comparing
  dire plus grand que en chinois; comparer deux choses
  how do you say one thing is bigger than another; compare two things; 比
  比较怎么说; 比字句
timePlace
  où mettre l’heure dans la phrase; le temps au début ou à la fin de la phrase; où mettre hier ou demain dans la phrase; place du mot hier; l’ordre des mots avec un lieu et un transport
  where does the time go in a sentence; time at the start or the end of a sentence; where does the word yesterday go; where do I put tomorrow in a sentence; word order with time, place and transport
  时间放在句子哪里
past
  le passé en chinois; comment dire je suis allé hier; futur; dire ce que j’ai fait hier; parler du futur
  past tense in Chinese; how do I say I went yesterday; future tense; say what I did yesterday; talk about tomorrow; no tenses, how do people know when it happened; where does yesterday go in a sentence
  过去怎么说; 中文有过去时吗
possessive
  pourquoi wo mama et pas wo de mama; dire mon et ma
  why wo mama and not wo de mama; say my and your
  为什么说我妈妈
bigNumbers
  dire 35000 en chinois; les grands nombres; je bloque sur les grands nombres, 35000 ça se dit comment; dire un million en chinois; je me perds avec wan; compter en wan; lire des nombres comme 350 ou 12000; dire les centaines et les milliers
  how do I say 35000; big numbers in Chinese; hundred thousand and million; say a million in Chinese; I get lost with wan; train big numbers; read numbers like 350 or 12000; say hundreds and thousands
  大数字怎么说; 三万五
decimals
  dire 3,5 en chinois; dire un pourcentage; la moitié et le quart; les fractions
  say 3.5 in Chinese; say a percentage; half and a quarter; fractions and decimals
  小数和百分数怎么读
clock
  dire l’heure en chinois; et quart et demie; dire trois heures et demie; quelle heure est-il en chinois; lire l’heure en chinois; huit heures quarante-cinq; moins le quart; comment lire l’heure; lire 8 h 45; comment on donne l’heure en chinois; donner l’heure en chinois; l’heure en chinois
  say half past three; tell the time in Chinese; quarter past; what time is it in Chinese; say seven in the evening; quarter to eight in Chinese; read the clock; how do I read the time; read 8:45; how do you tell the time in Chinese; telling the time in Chinese; how do you say 3 o’clock in Chinese
  时间怎么说; 三点半
handNumbers
  compter sur une main comme les Chinois; compter avec les doigts; aider ma classe à retenir les nombres; compter jusqu’à dix avec une seule main, comment font-ils
  count to ten on one hand; how do sellers count with their fingers; how do you count to ten on one hand the way Chinese people do; help my class remember the numbers; count to 10 with one hand, how do they do it
  手势数字; 用手数数
fourTen
  au marché j’entends si ou shi, c’est 4 ou 10
  is it si or shi, four or ten; I can’t hear if the price is 4 or 10
  是四还是十
moneyWords
  différence entre kuai, yuan et renminbi; kuai ou yuan; compter l’argent en chinois; c’est quoi un mao ou un jiao; RMB ou CNY
  difference between kuai, yuan and renminbi; kuai or yuan; count money in Chinese; what is a mao or a jiao; RMB or CNY
  块和元有什么不同; 人民币和元
priceHeard
  demander le prix et comprendre la réponse; combien ça coûte en chinois; comprendre les prix au marché; le vendeur dit un prix et je ne comprends pas; comment demander combien ça coûte
  ask for the price and understand the answer; how much is it in Chinese; understand prices at the market; the seller says a price and I don’t get it; how do I ask how much something costs
  怎么问价钱; 听不懂价格
buySell
  je confonds 买 et 卖; mǎi acheter et mài vendre, une astuce
  I mix up 买 and 卖; buy and sell look the same
  买和卖怎么分
textNumbers
  que veut dire 88 dans un message; 520 et 666
  what does 88 mean in a text; what do 520 and 666 mean
  88是什么意思; 520
slang
  de l’argot chinois; comment dire cool en chinois; mots de jeunes; dire que c’est génial
  Chinese slang; how do I say cool; what young people say; say something is awesome
  网络流行语
familyWords
  un mot différent pour grand frère et petit frère; cousins et oncles en chinois; les mots de la famille; la famille en chinois; les membres de la famille en chinois; papa, maman, frère et sœur en chinois
  different words for older and younger brother; cousins in Chinese; words for family members; family members in Chinese; family in Chinese; mum, dad, brother and sister in Chinese; How do you say brother in Chinese
  哥哥弟弟; 家人怎么叫
grandparentWords
  comment dire grand-père et grand-mère en chinois; comment mon petit-fils chinois doit-il m’appeler
  how do you say grandfather and grandmother in Chinese; what should my Chinese grandchild call me
  爷爷奶奶怎么叫; 外公外婆和爷爷奶奶
youTwo
  你 ou 您 avec mon prof; tutoyer et vouvoyer; nin ou ni pour mon chef; dire nin à quelqu’un de mon âge, est-ce bizarre; vouvoyer en chinois; tutoyer ou vouvoyer; différence entre ni hao et nin hao; ni ou nin
  你 or 您 with my teacher; polite form of you; nin or ni for my boss; is it odd to say nin to someone my age; the polite you; difference between ni hao and nin hao; ni or nin
  你和您有什么不同
radicals
  c’est quoi une clé dans un caractère; faut-il apprendre les clés; c’est quoi un radical; les clés des caractères; combien y a-t-il de radicaux; faut-il apprendre les radicaux
  what is a radical; do I have to learn all radicals; radicals of characters; how many radicals are there; should I learn the radicals
  部首是什么; 什么是部首; 部首有多少
usefulRadicals
  quels radicaux apprendre en premier; les clés les plus fréquentes; liste de radicaux utiles; les clés à connaître absolument
  which radicals should I learn first; the most common radicals; list of useful radicals; radicals worth knowing
  最常用的部首; 先学哪些部首
unknownCharacter
  chercher un caractère sans savoir le prononcer; trouver dans le dictionnaire un caractère inconnu; une photo avec un caractère
  look up a character I can’t pronounce; photo of a character on a teapot, how do I look it up
  不认识的字怎么查
noSpaces
  y a-t-il des espaces entre les mots; comment savoir où coupe un mot
  are there spaces between words; how do I know where a word ends
  中文有空格吗; 怎么断词
toneMark
  sur quelle voyelle met-on l’accent en pinyin; le petit accent au dessus des lettres en pinyin, on le met sur quelle voyelle quand il y en a deux; les traits sur les lettres
  which vowel gets the tone mark; accent in pinyin; the lines above the letters
  拼音声调标在哪儿
soundU
  comment placer la bouche pour le ü; prononcer le u avec deux points; on me reprend sur le son ü; je n’arrive pas à dire nü ou lü; position des lèvres pour le ü
  how to pronounce ü; where do I put my lips for ü; my teacher corrects my ü; I can’t say nü and lü; mouth position for the u with dots; how does the ü sound
  ü怎么发音; ü的嘴型
ownAccent
  corriger mon accent français en chinois; perdre mon accent; améliorer ma prononciation; mon accent est affreux
  get rid of my English accent in Chinese; improve my pronunciation; my accent is awful; sound less foreign
  怎么改口音
linesByHeart
  dire une réplique en mandarin pour un film; apprendre deux phrases par cœur sans accent; un texte à réciter en chinois; un discours à apprendre
  say a line in Mandarin for a film; learn two sentences by heart without an accent; a text to recite in Chinese; memorise a speech
  背两句中文台词
soundSh
  ma prononciation de shi fait rire; comment placer la langue pour zh, ch et sh; je n’arrive pas à dire shi; il n’y a pas de zh dans ma langue; on se moque quand je dis shi; prononcer zhi chi shi; mon shi ne ressemble pas à celui de la vidéo; je confonds shì et sì; la différence entre sh et s
  my shi makes people laugh; where does the tongue go for zh, ch and sh; I can’t say shi; there’s no zh in my language; which of our ch sounds is closest to zh or ch; pronounce zhi chi shi; people giggle when I say shi; my shi never sounds like the recording; I mix up shi and si; difference between sh and s
  zh、ch、sh怎么发音; shi怎么读
soundR
  comment prononcer le r chinois; dire ren et re; le r de renmin; je dis mal ri et rou
  how to pronounce the Chinese r; say ren and re; is the r like in English; I can’t say ri or rou
  r怎么发音
namesAloud
  comment prononcer les noms de mes élèves chinois; dire correctement Xu, Zhang ou Qiu; prononcer un nom de famille chinois; mon collègue s’appelle Zhao, comment le dire; le nom du nouveau voisin est Xiao, je le prononce comment
  how do I pronounce my Chinese pupils’ names; say Xu, Zhang or Qiu correctly; pronounce a Chinese surname; my colleague is called Xi, how do I say it; new pupils are Chinese, how are their names pronounced; I don’t want to get her name wrong
  中国人的名字怎么读
localAccent
  je ne comprends pas les gens de mon quartier, est-ce le dialecte; à Chengdu je ne comprends rien, est-ce leur accent ou moi; mes voisins parlent un dialecte; les gens d’ici ne parlent pas comme mon manuel; les vieux du village parlent autrement
  I live in China and don’t understand my neighbours, is it the dialect; I can’t follow the locals, is it their accent or me; people here don’t speak like my textbook; old people in the village speak differently; taxi drivers in Sichuan are impossible to understand
  听不懂当地人说话; 邻居说方言
tooFast
  je comprends mon manuel mais rien à la radio; la radio chinoise va trop vite, est-ce normal; au bout d’un an je ne comprends toujours pas les infos; les Chinois parlent trop vite entre eux; comprendre un podcast ou les nouvelles
  I understand my textbook but nothing on the radio; is it normal that native speakers are too fast after a year; I can’t follow the news in Chinese; Chinese people talk too fast among themselves; understand podcasts and native speech
  听不懂中文广播; 中国人说得太快
typeTones
  taper les accents du pinyin au clavier; écrire ā á ǎ à sur un ordinateur; mettre les tons sur les voyelles; raccourci pour les accents du pinyin
  type pinyin with tone marks; how do I get the accents over the vowels on my laptop; write ā á ǎ à on a computer; shortcut for tone marks
  怎么打带声调的拼音
inAnswers
  comment écrire les tons dans la réponse; ma réponse est refusée à cause des accents; taper la réponse en pinyin
  how do I write the tones in the answer box; my answer is refused because of the accents; type my answer in pinyin
  答案要写声调吗
tonesAlone
  travailler les tons tout seul chez moi; m’entraîner aux tons sans partenaire; un exercice pour les tons; comment améliorer mes tons sans professeur; mes tons sont plats, comment les corriger; mon prof dit que mes tons sont faux; comment apprendre les tons; les tons me rendent fou, que faire
  practise tones alone at home; train my tones without a partner; an exercise for the tones; improve my tones by myself; drill the tones on my own; my tones are flat, how do I fix them; my tutor says my tones are wrong; how do I learn the tones; tones are killing me, help; tones drive me mad
  一个人怎么练声调
neutralTone
  pourquoi il n’y a pas d’accent sur le deuxième xie; c’est quoi le ton neutre; une syllabe sans ton; le cinquième ton
  why is there no mark on the second xie; what is the neutral tone; a syllable without a tone; the fifth tone
  什么是轻声
loanwords
  des mots français qui viennent du chinois
  English words that come from Chinese
  外来词
listenOnly
  apprendre seulement à l’oreille en conduisant; apprendre sans écran; apprendre le chinois en voiture
  learn Chinese just by listening; I drive a lorry and can’t look at a screen; can I learn Chinese just by listening, without a screen; learn Chinese in the car
  只听能学会中文吗; 开车学中文
podcasts
  un bon podcast de chinois; apprendre avec un podcast; écouter un podcast débutant
  a good Chinese podcast; learn with a podcast; podcast for beginners
  学中文的播客
comingBack
  j’ai arrêté deux ans et tout oublié, recommencer de zéro; reprendre le chinois après dix ans; j’ai appris au lycée il y a longtemps, par où recommencer; quelques mois de cours puis plus rien, reprendre au début ou continuer; je m’y remets, que faire en premier; mon chinois est rouillé
  I stopped for two years and forgot everything, start again from zero; take up Chinese again after ten years; learnt it at school long ago, where do I pick it up; a few months of classes then nothing, begin again or carry on; getting back into Chinese; my Chinese is rusty
  停了两年忘了怎么办
kanjiHelp
  j’ai fait du japonais, les kanji vont-ils m’aider; je lis les kanji, puis-je sauter le pinyin; mots communs au japonais et au chinois; j’ai fait du japonais avant; je parle japonais, est-ce que ce sera plus facile
  I know Japanese, will kanji help me; I read kanji, can I skip pinyin; words that Japanese and Chinese share; I studied Japanese before; I speak Japanese, will Chinese be easier
  会日语学中文容易吗
cantoneseFamily
  ma belle-famille parle cantonais, me comprendra-t-elle en mandarin; apprendre le cantonais pour Canton ou Hong Kong; la famille de ma copine parle cantonais, le mandarin m’aidera-t-il; cantonais ou mandarin pour travailler à Canton; quelle langue apprendre pour Guangzhou
  my in-laws speak Cantonese, will they understand Mandarin; husband’s family from Hong Kong; should I learn Cantonese for Guangzhou; my girlfriend’s parents speak Cantonese, will Mandarin lessons help me; Cantonese or Mandarin for a job in Guangzhou; which one to learn for Hong Kong
  说粤语的人听得懂普通话吗
dyslexia
  ma fille est dyslexique, le chinois sera-t-il plus dur; est-ce que le chinois serait plus dur pour elle, ou peut-être plus facile que l’anglais; mon fils dyslexique veut prendre chinois au collège; chinois et dyslexie, est-ce une bonne idée; troubles de l’attention et chinois
  my child is dyslexic, is Chinese harder; my dyslexic son wants to take Chinese at school; is Chinese a good idea with dyslexia; dyslexic adult learning Chinese
  有阅读障碍能学中文吗
typeOrWrite
  faut-il écrire à la main ou taper suffit; apprendre à écrire si je ne fais que taper; est-ce utile d’écrire à la main aujourd’hui; dois-je apprendre à écrire avec un pinceau; dois-je apprendre à écrire les caractères à la main; faut-il savoir écrire à la main
  is it worth writing by hand or can I just type; do I need handwriting for the office; should I learn to handwrite if I’m only ever going to type; is handwriting still useful nowadays; do I need to write with a brush; do I have to learn to write the characters by hand; do I need to write characters by hand
  要学手写吗; 会打字就行吗
strokeOrder
  tracer les traits dans le désordre, est-ce grave; je suis gaucher et l’ordre des traits; je suis gaucher, je dois quand même respecter l’ordre des traits; l’ordre des traits est-il vraiment important; faut-il respecter l’ordre des traits; l’ordre des traits, est-ce important
  does it matter if I write strokes in the wrong order; left handed and stroke order; my strokes come out backwards; does stroke order matter; is stroke order really important; do I have to follow the stroke order
  笔顺错了有关系吗; 左手写字
songs
  apprendre le chinois avec des chansons; les tons disparaissent-ils quand on chante; chanson chinoise à jouer à la guitare
  learn Chinese with songs; do tones matter when you sing; which song first; can one learn Chinese with songs, and which one first; Chinese song to play on the guitar
  唱歌学中文
rhymes
  une comptine chinoise facile pour un enfant; chanson à apprendre avec ma petite-fille; vous auriez une comptine chinoise facile pour lui; quelle comptine pourrais-je apprendre avec elle
  an easy Chinese nursery rhyme for a child; a song to learn with my grandson
  儿歌; 简单的儿歌
lullaby
  une berceuse chinoise; chanson pour endormir mon bébé; chanson douce chinoise pour dormir; une berceuse en mandarin pour notre fille adoptée; chanter une berceuse à mon bébé; une chanson chinoise pour endormir un enfant
  a Chinese lullaby; song to put my baby to sleep; soft Chinese song for bedtime; an easy lullaby to sing to our little girl; sing to my adopted daughter in Mandarin; do you know a Chinese lullaby; an easy lullaby or children’s song
  摇篮曲
helloSong
  une chanson pour dire bonjour en chinois à ma classe; petite chanson de salutation pour des élèves; chanter nihao avec des enfants; rituel du matin en chinois à l’école
  a song to say hello in Chinese with my class; short greeting song for pupils; sing ni hao with children; a good morning song in Chinese at school
  学生唱的问候歌
hearingLoss
  j’entends mal d’une oreille, puis-je apprendre les tons; malentendant et sons aigus; j’ai 71 ans et j’entends mal les sons aigus, est-ce que j’arriverai quand même à distinguer les tons; j’ai 67 ans et j’entends mal de l’oreille gauche, est-ce que je peux quand même apprendre les tons; je suis sourd d’une oreille, puis-je suivre les leçons
  I’m hard of hearing, can I learn the tones; deaf in one ear; deaf in one ear, can I follow the lessons; I’m a bit deaf, can I learn the tones
  耳朵不好能学声调吗
toneLanguage
  ma langue a déjà des tons, ça aide pour le chinois; ça va m’aider pour le chinois ou pas du tout; je parle bambara, baoulé, yoruba ou éwé, les tons seront-ils plus faciles; ma langue maternelle est à tons; je parle vietnamien ou thaï, est-ce un avantage; lingala et fon ont des tons
  my language already has tones, does it help with Chinese; I speak Yoruba, Igbo or Twi, will the tones be easier; my mother tongue has tones; I speak Vietnamese or Thai, is that an advantage; are Chinese tones harder than those of my language
  我的语言有声调有帮助吗
accentFine
  mon accent, va-t-on me comprendre quand même; chinois avec l’accent de Marseille; est-ce grave si je me trompe de ton, me comprendra-t-on; on me comprendra malgré mes tons
  will people understand my accent; will they still understand me if I mix up the tones; do people understand me with wrong tones
  我有口音别人听得懂吗
laughedAt
  les gens vont-ils rire de moi; les Chinois apprécient-ils qu’on parle leur langue; j’ai honte de mon accent; se moquent-ils des étrangers qui parlent chinois
  will people laugh at me; do Chinese people like it when foreigners speak Chinese; I’m ashamed of my accent; do they make fun of foreigners
  说中文会不会被笑
onlyTeacherUnderstands
  je comprends mon professeur mais personne d’autre; seul mon prof me comprend; je comprends une seule personne; je comprends ma prof mais pas les gens dans la rue
  I understand my teacher but nobody else; only my teacher understands me; why can I follow one person and not the others; I understand my teacher but not people in the street
  只听得懂老师说的
classGames
  idée de jeu pour apprendre les caractères en classe; mes élèves en ont assez de recopier
  a game for pupils who are tired of copying characters; games for my class
  课堂游戏; 汉字游戏
classPlan
  que enseigner dans les premières leçons à mes élèves; programme de chinois pour débutants en classe
  what should I teach in the first lessons; half an hour of Chinese a week with my pupils
  前五节中文课教什么
talkToClass
  faire un exposé en chinois; préparer une présentation orale en chinois; parler devant la classe en mandarin
  give a presentation in Chinese; prepare a talk in Mandarin; speak in front of my class in Chinese
  用中文做报告
twoLanguagesChild
  mon enfant mélange le chinois et le français, est-ce grave; elle mélange tout, c’est grave
  my child mixes two languages, is that bad
  孩子混着说两种语言
childRefuses
  mes enfants ne veulent pas parler chinois; notre fils répond toujours en français à son père chinois; transmettre le chinois à nos enfants; Mon fils refuse de parler chinois avec sa mère
  my children refuse to speak Chinese; our son always answers his Chinese father in English; pass Chinese on to our children; My kids don’t want to speak Chinese any more
  孩子不愿意说中文; 孩子总用外语回答
grandchildWords
  quelques mots pour parler avec mon petit-fils qui parle chinois; mamie veut dire quelques mots de mandarin; parler chinois avec mes petits-enfants; ma belle-fille parle chinois aux enfants, que puis-je apprendre
  a few words to share with my grandson who speaks Mandarin; grandma wants to say something in Chinese; talk Chinese with my grandchildren; the kids speak Chinese with their mum and I feel left out
  跟孙子说中文
readEasy
  que lire de facile avec HSK 1; premières lectures en chinois; à partir de quel niveau lire un vrai livre; un roman facile en chinois; premier livre à lire en chinois
  what can I read at HSK 1; easy books for beginners; graded readers; at what level can I read a real book; an easy novel in Chinese; first book to read in Chinese
  HSK一级能看什么书
addressing
  comment appeler la mère de ma copine; comment appeler ma belle-mère en chinois; appeler une vendeuse plus âgée; je l’appelle comment; comment appeler mon patron chinois; madame ou monsieur en chinois; ma belle-mère est chinoise, comment l’appeler; comment appeler les parents de mon ami chinois; dire oncle et tante aux parents d’un ami; appeler les parents par leur prénom; appeler mon professeur chinois par son prénom; Comment j’appelle la mère de mon copain chinois
  what do I call my girlfriend’s mother; polite way to call an older woman; how do I address my mother-in-law; what do I call my Chinese boss; Mr and Mrs in Chinese; how to address a doctor or teacher; my mother-in-law is Chinese, what do I call her; how do I address my friend’s parents; call a friend’s parents uncle and aunt; call her parents by their first names; call my Chinese teacher by her first name; What should I call my boyfriend’s mother
  怎么称呼女朋友的妈妈; 怎么称呼老人
thanksReply
  que répondre à xiexie; on me répond bu yong; dire de rien
  what do you answer when somebody says xiexie; people answer bu yong; you’re welcome; What do I answer when someone says xie xie
  别人说谢谢怎么回答
compliments
  que répondre à un compliment en chinois; on me dit que mon chinois est bon; que dire quand on me félicite pour mon chinois; répondre à un compliment; que veut dire nali nali; on me complimente sur mon chinois
  how do I answer a compliment in Chinese; people say my Chinese is good; what do I say when people praise my Chinese; reply to a compliment; what does nali nali mean; what to answer when somebody says my Chinese is good
  别人夸我怎么回答; 别人夸我中文好怎么回答; 哪里哪里
comfort
  consoler une amie chinoise; que dire à quelqu’un de triste en chinois; une amie chinoise a raté son examen, que lui dire; mon élève chinois a le mal du pays
  comfort a Chinese friend who is sad; what do I say in Chinese to cheer somebody up; my Chinese friend failed an exam, what do I say; my Chinese student is homesick
  怎么安慰朋友
xinku
  xinku le, que répondre; mon chef chinois me dit toujours "xinku le" quand je finis ma journée, je réponds quoi
  what does xinku le mean and what do I answer
  辛苦了怎么回答
cheerOn
  souhaiter bon courage en chinois; encourager un collègue; pourquoi les gens crient jiayou; que veut dire jiayou; encourager un coureur; souhaiter bonne chance avant un examen; que veut dire jia you
  wish somebody good luck; encourage a colleague; why do people shout jiayou; what does jiayou mean; cheer for a runner; good luck before an exam; what does jia you mean
  怎么鼓励别人
loveWords
  dire je t’aime en chinois sans être trop direct; dire à ma copine que je l’aime; mots doux pour mon amoureux; dire à quelqu’un qu’il me plaît; une phrase romantique; comment les Chinois disent l’amour; draguer en chinois; flirter en chinois; je t’aime en chinois; je t’aime en chinois ça s’écrit comment; comment écrire je t’aime en chinois; comment dit-on je t’aime; je t’aime; mon cœur en chinois
  say I love you in Chinese but not too directly; tell my girlfriend I love her; sweet words for my boyfriend; tell somebody I like them; a romantic sentence; how do Chinese people say they love somebody; how to flirt in Chinese; chat somebody up in Chinese; I love you in Chinese; how do you write I love you in Chinese; how to say I love you; I love you
  怎么表白; 说我爱你
likeOrLove
  différence entre 喜欢 et 爱; xihuan ou ai; dire que j’aime le thé
  difference between 喜欢 and 爱; xihuan or ai; say I like tea
  喜欢和爱有什么不同
weddingWish
  que souhaiter aux mariés en chinois; un vœu simple pour un mariage chinois; quelques mots à un mariage en mandarin; carte de mariage en chinois; discours de mariage; Que dire aux mariés en chinois
  what to wish the bride and groom in Chinese; a simple wish for a Chinese wedding; say a few words at a wedding in Mandarin; what to write on a Chinese wedding card; wedding speech or toast
  婚礼上说什么; 结婚祝福
noMoreFood
  refuser encore à manger sans vexer; ma belle-mère me ressert toujours; dire que je n’ai plus faim; comment arrêter qu’on me serve; on me force à manger
  say no to more food without being rude; my mother-in-law keeps serving me; say I’m full; how do I stop them from feeding me; they keep giving me more to eat
  怎么说吃饱了; 别人一直夹菜怎么办
manManChi
  que veut dire man man chi; ma belle-mère dit màn man chī, que répondre; man zou, ça veut dire quoi; on me dit « mange lentement »
  what does man man chi mean; she says màn man chī, what do I answer; what is man zou; they tell me to eat slowly
  慢慢吃怎么回答
goodChild
  que veut dire guai; elle dit guai à mon fils; la nounou l’appelle bao bao; mots affectueux pour un bébé
  what does guai mean; she says guai to my son; grandma calls him bao bao; pet names for a baby
  乖是什么意思
nage
  pourquoi les Chinois disent nèige tout le temps; que veut dire nage ou neige; le mot qui ressemble à une insulte
  why do Chinese people say neige all the time; what is nage or neige; the word that sounds like a slur; the word that sounds like the n-word
  那个为什么说那么多
laowai
  que veut dire laowai; laowai est-il une insulte; on m’appelle laowai dans la rue
  what does laowai mean; is laowai an insult; people call me laowai in the street
  老外是骂人吗
thanksToAll
  xiexie se dit-il à tout le monde; remercier un professeur ou un commerçant; une façon plus polie de dire merci; dire merci à un vieux monsieur
  is xiexie the same for everybody; thank a professor or a shopkeeper; a more polite way to say thank you; is there a formal thank you
  谢谢可以对谁说; 更客气的谢谢
courage
  écrire courage en chinois pour un tatouage; un mot chinois sur un mur; tatouage en chinois; écrire amour, paix ou force en chinois; un caractère pour un bijou
  Chinese word for courage on a wall; Chinese tattoo; which characters for a tattoo; which characters are right and not silly; write love, peace or strength in Chinese; a character for a necklace; Chinese word on my wall
  勇气怎么写; 中文纹身
birthdayWish
  souhaiter un joyeux anniversaire en chinois; bon anniversaire mamie sur un gâteau; bon anniversaire en chinois; joyeux anniversaire en chinois
  wish somebody a happy birthday in Mandarin; happy birthday for grandmother; happy birthday in Chinese
  生日快乐怎么说
whereHurts
  demander à un patient où il a mal; infirmière avec un patient chinois; comment lui demander où elle a mal; demander à un patient chinois où il a mal; infirmière et ouvriers chinois
  ask a patient where it hurts; nurse with a Chinese patient; ask a Chinese patient where it hurts
  问病人哪里疼
dosage
  dire trois fois par jour après le repas; expliquer comment prendre un médicament
  say three times a day after meals; explain how to take a medicine
  一天三次饭后吃
askAgain
  demander de répéter plus lentement; dire je ne comprends pas; demander poliment de répéter plus lentement
  ask somebody to say it again slower; please repeat; say I don’t understand; what’s a polite way of asking them to say it again slower; a polite way to ask someone to repeat more slowly; could you speak more slowly; politely ask somebody to speak slower
  请再说一遍
tooExpensive
  dire c’est trop cher; trop cher mais j’en prends 200 pièces; comment dire "c’est trop cher" gentiment au marché
  say too expensive; too expensive but I take 200 pieces
  太贵了怎么说
marketWords
  des phrases pour faire le marché; acheter des fruits en chinois; que dire au marché; demander le prix au kilo; dix phrases pour le marché
  sentences for the market; buy fruit in Chinese; what to say at a market stall; ask the price per kilo; ten sentences for the market
  在市场买菜说什么
justLooking
  dire je regarde seulement; que veut dire mei you dans les magasins
  how to say I’m just looking; what is mei you in shops; what is "mei you", they say it in every shop
  我只是看看
siteWords
  les mots de sécurité sur un chantier; danger, attention en chinois; quels mots de sécurité je dois connaître en premier
  safety words on a building site; up, down, danger on a machine; manual only in Chinese, which characters; which characters should I learn first? Up, down, danger
  安全用语; 工地用语
serveCustomers
  parler à des clients chinois dans mon restaurant; phrases pour un chauffeur de taxi avec des clients chinois; dire c’est complet; comment dire "vous avez réservé ?" et "c’est complet"; parler à des touristes chinois; accueillir des Chinois dans mon taxi ou ma boutique; je suis serveuse, des phrases pour les touristes chinois; phrases pour accueillir des touristes chinois; dire mon prix aux clients chinois
  talk to Chinese customers in my restaurant; phrases for a taxi driver with Chinese passengers; say we are full; talk to Chinese tourists; welcome Chinese guests in my taxi or shop; what do I say to Chinese customers; I’m a waitress, sentences for Chinese tourists; sentences for Chinese guests; tell my price to Chinese customers
  接待中国客人说什么
guideWelcome
  accueillir un groupe de touristes chinois; souhaiter la bienvenue à des visiteurs chinois; phrases pour un guide; je suis guide, que dire aux Chinois; discours de bienvenue à une délégation
  welcome a group of Chinese tourists; greet Chinese visitors; sentences for a tour guide; I’m a guide, what do I say to a Chinese group; welcome a delegation in Chinese
  导游欢迎词
taxiDriver
  je conduis un taxi et j’ai des clients chinois; phrases pour un chauffeur; que dire à un passager chinois; chauffeur à l’aéroport avec des Chinois
  I drive a taxi and get Chinese passengers; sentences for a driver; what do I say to a Chinese passenger; driver picking up Chinese people at the airport
  司机对乘客说的话
hotelDesk
  réceptionniste d’hôtel, dire que le petit déjeuner est servi; votre chambre est au deuxième étage; Je travaille dans un hôtel, des phrases pour les clients chinois
  hotel receptionist, say breakfast is served; your room is on the second floor
  酒店前台说什么
stopHere
  demander au taxi de s’arrêter ici
  ask the taxi to stop here
  请在这儿停
sorryLate
  s’excuser d’être en retard; donnez moi une phrase pour m’excuser d’être en retard au travail, pas trop familière; désolé, je suis en retard; je serai en retard en chinois
  apologise for being late; sorry I’m late; say I’ll be late in Chinese
  迟到了怎么道歉
thankTeacher
  un petit mot pour remercier la maîtresse de mon fils; remercier un professeur chinois à la fin de l’année; un message en chinois pour remercier ma prof; remercier ma prof de chinois
  a note to thank my son’s teacher; thank my Chinese teacher at the end of the year; a message in Chinese to thank my teacher; thank my Chinese teacher
  写给老师的感谢
thankYouCard
  que mettre sur une carte de remerciement; écrire merci à mon chef chinois; une carte pour remercier une famille
  what to write on a thank-you card; thank my Chinese boss in writing; a card to thank a family
  感谢卡写什么
mothersDay
  bonne fête maman en chinois; la fête des mères en Chine; souhaiter la fête des pères
  happy Mother’s Day in Chinese; Mother’s Day in China; say I love you mum; happy Father’s Day
  母亲节说什么
whereToilet
  demander où sont les toilettes; comment demander ou sont les toilettes; où sont les toilettes en chinois; les toilettes en chinois
  ask where the toilets are; where is the toilet in Chinese; where’s the bathroom in Chinese; toilet in Chinese
  洗手间在哪儿
noPork
  dire que je ne mange pas de porc; je ne mange pas de porc, que choisir
  say I can’t eat pork
  我不吃猪肉
studyPlan
  que mettre dans un plan d’études; projet d’études pour la bourse; longueur du plan d’étude; que mettre dans le plan d’études pour le CSC; mon plan d’études est trop court; rédiger un plan d’études pour un master; écrire un projet de recherche, par où commencer; exemple de projet d’études
  what do I put in a study plan; how long should the study plan be; help me start my study plan; can you help me start my study plan; what goes in the study plan for CSC; my study plan is only half a page; write a study plan for a master’s; research proposal, how do I start; example of a study plan; what do they want to read in my plan
  学习计划怎么写
recommenders
  à qui demander une lettre de recommandation; mon ancien professeur est décédé, qui peut me recommander; a qui demander une lettre de recommandation quand on a quitté la fac depuis 4 ans; mes professeurs sont à la retraite, qui peut écrire ma lettre de recommandation; qui peut signer ma lettre de recommandation; mon employeur peut-il me recommander; lettre de recommandation en français
  who can write my recommendation letter; ask for a recommendation years after university; my professors have retired, who can write my recommendation letter; who can sign my recommendation letter; can my boss recommend me; my professors have retired; is a recommendation letter in French accepted
  找谁写推荐信
writeRecommendation
  écrire une lettre de recommandation pour un élève
  my pupil asked me for a recommendation letter, what should be in it
  推荐信怎么写
jw202
  à quoi sert le papier JW202; JW201 ou JW202; l’université parle du JW202 dans son mail
  what is the JW202 form; JW201 or JW202, which one do I get
  JW202是什么
underEighteen
  ma fille a 17 ans, peut-elle entrer à l’université; faut-il avoir 18 ans; j’aurai 18 ans en novembre; s’inscrire à 17 ans; étudiant mineur; faut-il un tuteur en Chine pour mon fils
  my daughter is 17, can she start university; must she be 18; I turn 18 after term begins, can I enrol; enrol at 17; too young for university; student under 18; does my son need a guardian in China; guardian for a student under 18
  17岁可以上大学吗; 未成年留学
agencyScam
  une agence me demande de l’argent pour inscrire ma fille; on me demande 900 dollars pour une bourse; payer quelqu’un pour une bourse; est-ce que je peux faire les démarches moi-même; une agence demande de payer pour une bourse; payer pour garantir une bourse, est-ce normal; un intermédiaire promet l’admission contre de l’argent; on me réclame des frais pour la bourse; arnaque à la bourse; un e-mail dit que j’ai gagné une bourse sans rien demander; on me demande de l’argent pour garantir ma bourse; on m’a demandé 400 000 francs pour une bourse
  an agency wants money to enrol my daughter; a man asks me for 900 dollars to get a scholarship; pay somebody for a scholarship, is that normal; an agency wants money to get me a scholarship; is it normal to pay for a scholarship; someone guarantees my admission for a fee; scholarship scam; should I use an agent; an email says I won a scholarship I never applied for; somebody wants cash to guarantee a scholarship
  中介要钱办奖学金; 中介是不是骗子
agentPassport
  mon agent garde mon passeport; mon employeur a pris mon passeport; on retient mes diplômes
  my agent won’t send my passport back; my employer keeps my passport, is that legal; they’re holding my certificates
  中介扣护照; 老板拿走我的护照
applicationFee
  frais de dossier de 800 yuans, est-ce normal ou une arnaque; payer les frais de dossier sans carte bancaire; faut-il payer pour postuler; candidature payante à l’université
  application fee of 400 yuan, is that normal; pay the application fee without a bank card; do I have to pay to apply; is applying free
  申请费; 申请大学要交钱吗
admissionDeposit
  l’université demande un acompte pour garder ma place; caution demandée après l’admission
  the university asks for a deposit to hold my place; is an admission deposit standard
  大学要交占位费
realUniversity
  comment savoir si une université est vraie; vérifier qu’une université est reconnue; liste des universités ouvertes aux étrangers; fausse université; l’université veut être payée tout de suite, est-ce sérieux
  how do I know if a university is real; a university found me on facebook; check that a university is recognised; list of universities that take foreigners; is this university real; fake admission letter; the university wants the tuition by Friday, is this legit
  怎么知道大学是不是真的
conditionalOffer
  admission conditionnelle, à quelle condition
  the offer letter says conditional, conditional on what; conditional on what usually
  有条件录取是什么
universityWaitlist
  je suis sur liste d’attente à l’université; l’université m’a mis en réserve
  I’m on the waiting list for the university; waitlisted, what now
  大学候补名单
letterMistake
  faute dans mon nom sur la lettre d’admission; erreur de date de naissance sur le visa; nom mal orthographié sur le formulaire JW202; faute dans mon nom sur le visa
  spelling mistake in my name on the admission letter; typo in my date of birth on the visa; wrong name on the JW202; my name is wrong on the visa
  录取通知书名字写错了; 签证上有错
preAdmission
  qu’est-ce qu’une lettre de préadmission; obtenir une lettre d’acceptation avant la bourse; à quoi sert la pré-admission
  what is a pre-admission letter; how do I get a pre-admission letter; acceptance letter before the scholarship; invitation letter from a university
  预录取通知书是什么; 怎么拿预录取
fullPartial
  différence entre bourse complète et bourse partielle; bourse partielle, cela vaut-il la peine; accepter une bourse qui ne paie que les cours
  difference between full and partial scholarship; is a partial scholarship worth it; only tuition is covered, should I accept
  全额和部分奖学金有什么不同
missedDeadline
  j’ai raté la date limite de la bourse, que faire; j’ai raté la date limite de la bourse de trois jours, il reste d’autres solutions cette année; j’ai raté la date limite, quelles universités prennent encore des dossiers
  I missed the scholarship deadline, is there anything else this year; I missed the deadline, do any universities still take applications
  错过奖学金截止日期
averageMarks
  mes notes sont moyennes, ai-je une chance; bac avec 11 de moyenne; entrer à l’université avec 12 sur 20; est-ce que c’est assez pour demander une bourse en Chine; j’ai eu de mauvaises notes, puis-je étudier en Chine; quelle moyenne faut-il; avec 11 de moyenne, quelles universités; mes résultats au bac suffisent-ils; moyenne minimale pour entrer; quelles notes pour entrer dans une université chinoise; note minimale pour étudier en Chine; mes chances d’avoir une bourse; mention très bien, aurai-je une bourse; mes notes suffisent-elles; dossier moyen; ma moyenne suffit-elle; avec 12 de moyenne; j’ai 12 de moyenne, quelles universités peuvent me prendre
  my grades are average, do I have a chance; third class degree, will a university accept me; is my degree good enough for Fudan; is there any university in China that will still look at me; does a 2:2 from Sunderland count as a good enough grade for Fudan; I had bad grades, can I study in China; what GPA do I need; minimum marks for university; my exam results are Bs and Cs, which universities would take me; WASSCE grades for Chinese universities; are my A levels good enough; minimum grade to get in; would they consider me with low marks; West African exam with Bs and Cs, which universities; what marks to get into a Chinese university; my chances of getting a scholarship; first class degree, will I get a scholarship; do good marks guarantee a scholarship; are my marks good enough; weak grades; is my average enough; what average do I need; I got 78% in class 12, which universities could take me; which engineering universities would take me with my marks; I have 70 percent, which university in China
  成绩一般能申请吗
failedMarks
  j’ai des notes éliminatoires sur mon relevé; dois-je montrer mes mauvaises notes; redoublement et candidature
  I failed two subjects, do I have to show it; bad marks on my transcript; I repeated a year
  成绩单有不及格怎么办
schoolSubjects
  quelle série de bac pour étudier l’ingénierie; bac littéraire et études en Chine; j’ai un bac A, puis-je faire informatique; faut-il des maths pour cette filière; faut-il être bon en maths pour l’économie
  which school subjects do I need for engineering; I did arts at school, can I study computing; do I need maths to study there; my weakest subject is physics; do I need good maths for economics
  文科能读工科吗; 要学过哪些科目
studyPapers
  quels papiers pour s’inscrire à l’université; documents pour le dossier universitaire; faut-il l’original du diplôme; liste des pièces à fournir; ma licence est-elle acceptée; mon diplôme est-il valable là-bas; quel diplôme pour entrer en master; mon dossier est en français; quels papiers pour l’université; documents pour s’inscrire
  which documents for a university application; do they accept WAEC results or A levels; certificates for admission; do I need the original diploma; list of documents to send; what papers does the university want; is my degree accepted in China; will they accept my diploma; what degree do I need for a master’s; is my baccalaureate recognised in China; papers for university; what do I need to apply to university
  申请大学要什么材料
notYetGraduated
  postuler sans avoir encore le diplôme; attestation de réussite provisoire à la place du diplôme; mon diplôme ne sera prêt qu’en juillet; je suis en terminale, puis-je déjà déposer un dossier; le bac n’est pas encore passé; diplôme pas encore délivré
  apply before I have my degree; certificate not ready before the deadline; provisional certificate instead of the original; I graduate in July, what can I send instead; I’m still in my final year of school, can I apply; results not out yet; my real certificate takes a year
  还没毕业能申请吗; 毕业证还没发
policeRecord
  casier judiciaire pour l’université; où demander le casier judiciaire; casier judiciaire de combien de mois; certificat de bonne conduite; faut-il un casier judiciaire et un examen médical
  police certificate for the university; criminal record check; how old can the police certificate be; certificate of good conduct; do I need a police certificate and a medical check to apply
  无犯罪记录证明
applicationWait
  ma candidature est toujours en attente; quand aurai-je la réponse de l’université; l’université ne répond pas; combien de temps pour la réponse; ma candidature est toujours en cours; l’université ne m’a pas encore répondu; dossier en traitement; mon dossier est en cours d’examen depuis un mois; dossier CSC en cours d’examen; pas de réponse de l’université; quand aurai-je une réponse; pas de réponse pour ma bourse
  my application status still says submitted; when will I hear from the university; the university hasn’t answered; how long for a decision; still no news about my application; my application still says submitted; should I call the university or just wait; no answer from the university yet; when will the university answer; status in progress; when do results come out; application submitted weeks ago, should I email them; CSC application under review for a month; no answer from the university; when will I hear back; no answer about my scholarship
  申请什么时候有结果
inFrench
  étudier en français en Chine; écrire la thèse en français; je ne parle ni anglais ni chinois; j’ai quoi comme choix; est-ce qu’on peut faire un doctorat en Chine en français, ou au moins écrire la thèse en français; peut-on étudier en français là-bas ou seulement en chinois; les cours sont-ils en français ou en chinois; étudier l’agronomie en français; étudier la médecine en français; je ne parle ni anglais ni chinois, que puis-je étudier
  study in French in China; I speak neither English nor Chinese; are there courses in French or only in Chinese
  用法语上课; 不会英语也不会中文
guarantor
  qui peut être garant dans le dossier; mon oncle paie mes études, qui signe; faut-il un garant chinois; quelqu’un doit-il se porter garant
  who can be my guarantor; my uncle pays for my studies, who signs; do I need a Chinese guarantor; sponsor for my studies
  谁可以担保; 担保人
ieltsNeeded
  faut-il passer l’IELTS; un test d’anglais pour étudier; pas de TOEFL mais scolarité en anglais; mes cours étaient en anglais, est-ce suffisant; sans certificat d’anglais; prouver mon niveau d’anglais; score IELTS minimum pour un master; faut-il le TOEFL; mes cours étaient en anglais, mais je n’ai pas de certificat; quel niveau d’anglais pour un master; niveau d’anglais demandé
  do I need IELTS if my schooling was in English; English test for university; no IELTS but I studied in English; is my English schooling enough; apply without a language certificate; prove my English; minimum IELTS score; do I need TOEFL; which English test; Duolingo test accepted; what level of English for a master’s; English requirements
  要考雅思吗
severalApplications
  combien de candidatures puis-je envoyer; postuler à plusieurs universités en même temps; postuler à plusieurs universités; déposer deux dossiers en même temps
  how many universities can I apply to at once; several applications; apply to three universities at the same time; can I send more than one application; will they reject me if I apply elsewhere; how many universities can I choose
  可以申请几所大学
gapYears
  expliquer un trou dans mon parcours
  explain the gap in my application; I’ve been working for years since my degree
  申请里怎么解释空白
interview
  questions à l’entretien pour la bourse; faut-il passer un entretien et en quelle langue; questions posées pendant l’entretien vidéo; préparer l’entretien avec l’université
  what do they ask in the scholarship interview; interview for university; what do they ask in the interview for the scholarship, mine is on thursday; what do they ask in the university interview; prepare for a video interview with a professor
  奖学金面试问什么
hskWhere
  passer le HSK avant de partir ou là-bas; passer le HSK avant ou après l’arrivée
  take HSK before I go or over there; take HSK before or after I arrive
  出国以前考HSK还是到了再考
passportExpires
  mon passeport expire dans cinq mois, puis-je postuler; passeport qui expire bientôt et candidature; renouveler le passeport avant la bourse; passeport valable moins de six mois; postuler sans passeport; mon passeport expire dans quatre mois, puis-je partir
  my passport expires soon, can I still apply; passport expires soon and I’m applying; renew the passport before the scholarship; less than six months left on my passport; apply without a passport; my passport expires in four months, can I travel
  护照快到期能申请吗
creditTransfer
  entrer directement en 3e année avec un BTS; reprendre mes études, équivalence de crédits; on me prend directement en 3e année de licence ou je recommence de zéro; est-ce que je pourrais finir ma licence de gestion là-bas; continuer ma médecine en Chine sans tout recommencer; reprendre en deuxième année; valider mes années d’université; le cégep compte-t-il pour une année; mes années d’études comptent-elles là-bas; équivalence de crédits; transférer mon dossier depuis mon université
  enter directly in third year with my diploma; transfer credits; finish my degree there; continue my degree in China without starting over; join in the second year; do my credits count; transfer from my university to a Chinese one; will my first two years count; skip the first year; finish my master’s in China
  学分能转吗; 可以直接上三年级吗
needBachelor
  entrer en master avec un BTS; un DUT suffit-il pour un master; quel diplôme faut-il pour un master en Chine; master sans licence; bac+2 pour un master
  can I do a master’s with an HND; is a two-year diploma enough for a master’s; what degree do I need for a master’s in China; master’s without a bachelor’s
  大专能读硕士吗; 读硕士要什么学历
masterChoice
  quel master après une licence de biologie; quel master me conseillez-vous; choisir un master; quels masters avec une licence en comptabilité; ma licence me permet-elle un master; universités pour un master en comptabilité; licence en informatique, quelles options en Chine
  which master’s after a degree in biology; which master’s do you recommend; choose a master’s; which master’s can I do with a degree in accounting; change subject for my master’s; second class lower in accounting, which universities take me for a master’s; universities for a master’s in accounting; I have a bachelor’s in computing, what are my options in China
  读什么硕士好
masterHow
  faire un master en Chine; master en Chine; conditions pour un master en Chine; s’inscrire en master; j’ai une licence, je veux faire un master en Chine
  do a master’s in China; master’s in China; masters in China; requirements for a master’s in China; apply for a master’s degree; I have a degree, how do I do a master’s in China
  在中国读硕士
compareOffers
  choisir entre deux universités; mon fils a deux offres, que comparer; deux admissions, laquelle choisir; Harbin ou Xiamen pour étudier; acceptée dans deux universités, laquelle choisir
  my son got two offers, what should we compare; Xiamen or Jilin, which city is easier for him; what should we compare besides the fees; which city is easier for a boy who has never left Malawi; two offers, which one is better; Harbin or Xiamen to study; accepted at two universities, how do we choose
  两个大学怎么选
scholarshipCompare
  la bourse de l’université est-elle plus facile à avoir que celle du gouvernement; quelle bourse choisir; la plus facile des bourses; avoir deux bourses en même temps; différence entre la bourse du gouvernement, celle des provinces et celle de l’institut Confucius; quelle différence entre les bourses
  difference between the CSC scholarship and a provincial one; which scholarship is easier to get; which scholarship should I choose; easiest scholarship to win; two scholarships at the same time; difference between the government, provincial and Confucius Institute scholarships; how do the scholarships differ
  哪个奖学金容易拿到
cscTypes
  différence entre type A et type B pour la bourse CSC; c’est quoi l’agency number; passer par l’ambassade ou par l’université pour la bourse; bourse bilatérale ou programme universitaire
  difference between type A and type B of the CSC scholarship; what is the agency number; apply through the embassy or through the university; bilateral programme or university programme
  中国政府奖学金A类和B类有什么区别; 受理机构编号
portalDown
  le site de la bourse ne marche pas; impossible d’envoyer mon dossier en ligne; le portail bloque
  the scholarship website is down; can’t submit my application online; upload error on the portal; is there another way to apply
  奖学金网站打不开
subjects
  quelle université est bonne dans ma matière; choisir une université pour sa spécialité; classement des universités par matière; quelles universités pour mes études; choisir entre deux universités pour une matière
  which university is good for my subject; choose a university for my major; ranking of universities by subject; good schools for my subject; good university for my major; study aviation
  哪所大学的专业好; 专业排名
farmStudies
  bonne école d’agronomie en Chine; étudier l’élevage ou la culture du riz; doctorat en agriculture; master en agronomie; études vétérinaires; quelles universités sont bonnes pour l’agronomie; devenir vétérinaire, quelle université
  good university for agriculture; study rice breeding; PhD in farming; master’s in agronomy or livestock; soil science; study to be a vet; food science; which universities are good for agriculture; where to study rice research; I grew up on a farm and want to study agriculture
  学农业去哪所大学; 农学专业
buildStudies
  quelles universités pour le génie civil; étudier l’architecture en anglais; ingénieur en travaux publics; urbanisme; construction de ponts et de routes; étudier l’architecture à Tongji; université pour le génie civil; études d’ingénieur; choisir entre Tsinghua et Zhejiang pour le génie civil
  which universities for civil engineering; study architecture in English; strong in construction and bridges; urban planning degree; engineering school that isn’t expensive; universities for civil engineering; Tsinghua or Tongji for architecture; engineering schools
  土木工程哪所大学好; 学建筑去哪里
engineering
  quelle université pour devenir ingénieur; école d’ingénieurs en Chine; étudier l’ingénierie en Chine; génie mécanique ou électrique en Chine; je veux être ingénieur, je peux étudier en Chine
  which university for engineering; I want to be an engineer, which university; study engineering in China; mechanical or electrical engineering in China
  学工科哪所大学好
computerStudies
  étudier l’intelligence artificielle; meilleure université pour l’informatique; Shenzhen ou Hefei pour l’IA; cursus de programmation en anglais pas cher; cybersécurité et données; où étudier l’informatique; quelle université pour l’informatique; master en informatique en Chine, quelle ville; quelle ville pour un master d’informatique; faire mon master d’informatique en Chine; Tsinghua ou Zhejiang pour l’informatique; licence d’informatique et master en Chine, quelle ville me conseillez-vous; je suis en licence d’informatique et je veux faire un master en Chine
  study artificial intelligence; best university for computer science; Shenzhen or Hefei for AI; cheapest uni for computer science in English; data science or cybersecurity; software engineering; where to study computer science; which university for computer science; my son wants to study computer science; master’s in computer science in China, which city; which city for computer science; Tsinghua or Zhejiang for computer science; I have a computing degree and want a master’s in China, which city do you recommend
  学人工智能去哪里; 计算机专业哪所大学好
designStudies
  étudier la mode ou le stylisme; école de design en Chine; beaux-arts; échange pour étudiants en mode; graphisme et animation; cinéma; étudier la mode à Shanghai
  study fashion design; design school in China; fine art degree; exchange programme for fashion students; textile design; animation or film school
  学服装设计; 美术学院
musicStudies
  entrer au conservatoire de Shanghai; étudier le violon ou le piano en Chine; audition pour une école de musique; études de danse ou de chant
  get into a conservatory in Shanghai; study violin or piano in China; audition for a music school; study dance or singing
  考音乐学院; 学小提琴
businessStudies
  étudier le commerce international; école de commerce en Chine; MBA; licence de gestion; finance ou comptabilité; logistique et transport maritime; meilleure université pour la gestion; étudier le commerce ou la gestion en Chine
  study international trade; business school in China; MBA in Shanghai; degree in finance or accounting; logistics and shipping; marketing; economics; best university for business; study business in China
  学国际贸易; 商学院
tourismStudies
  étudier le tourisme en Chine; école hôtelière en Chine; licence d’hôtellerie
  study tourism in China; hotel management degree in China; hospitality studies
  学旅游和酒店管理
pharmacyStudies
  étudier la pharmacie en Chine; exercer comme pharmacien au retour; études d’infirmière; diplôme de dentiste; je suis infirmière, faire une spécialisation; sage-femme ou kinésithérapeute, continuer mes études; laboratoire et santé publique; étudier la pharmacie en anglais et exercer chez moi
  study pharmacy in China; practise as a pharmacist back home; nursing degree; dental school; physiotherapy; I’m a nurse, can I specialise there; midwife or lab technician, further studies; study pharmacy in English and practise at home
  学药学; 学护理
nursingStudies
  étudier les soins infirmiers en Chine; devenir infirmière en étudiant là-bas; école d’infirmiers en Chine
  study nursing in China; become a nurse by studying there; nursing degree in English
  学护理
healthMasters
  master de santé publique pour une infirmière; infirmier, étudier la santé publique en Chine; sage-femme, continuer mes études; bourse pour un master en santé publique
  master’s in public health for a nurse; nurse, study public health in China; midwife, go on studying in China; funding for a master’s in public health
  护士读公共卫生硕士
vocational
  école technique en Chine; apprendre un métier; formation en froid et climatisation; mécanique automobile; électricien, continuer ma formation; institut professionnel; mécanicien, étudier l’automobile en Chine; formation technique; formation de soudure ou mécanique sans le bac; apprendre la soudure en Chine; formation courte en mécanique
  technical college in China; learn a trade; train in refrigeration or electrics; car mechanic course; vocational school for foreigners; welding; mechanic, study car engineering in China; trade school; welding or mechanics course without a diploma; learn welding in China
  职业学院收外国人吗; 学技术
sportStudies
  bourse pour sportifs; je joue au basket en équipe régionale, puis-je avoir une bourse; étudier le sport en Chine; études d’arts martiaux
  scholarships for sport; I play basketball for my regional team, is there a scholarship; athletic scholarship; study sports science; football scholarship
  体育奖学金; 体育大学
lawStudies
  étudier le droit en Chine; école de journalisme; études de relations internationales; devenir enseignant, quelle université; sciences politiques; psychologie; communication
  study law in China as a foreigner; journalism school; international relations degree; education degree to become a teacher; politics; psychology; media studies
  学法律; 学新闻; 国际关系专业
energyStudies
  master en énergie solaire; génie électrique; génie mécanique; études de pétrole ou de mines; géologie; environnement et eau; chimie; génie pétrolier
  master’s in renewable energy; electrical engineering; mechanical engineering degree; petroleum or mining; geology; environmental science; chemistry or physics; automotive engineering; petroleum engineering, which schools
  学新能源; 机械工程; 石油专业
seaUniversities
  université au bord de la mer; le plus beau campus; biologie marine et pêche
  universities near the sea; the most beautiful campus; marine biology and fisheries
  海边的大学; 最美的大学
branchCampus
  campus d’une université étrangère en Chine; université anglaise à Ningbo; NYU Shanghai; diplôme étranger obtenu en Chine
  foreign university with a campus in China; British university in Ningbo; is NYU Shanghai worth it; get a Western degree in China
  中外合办大学; 宁波诺丁汉
hongKongStudy
  étudier à Hong Kong; Hong Kong ou la Chine continentale pour mes études; étudier à Taïwan ou Macao
  study in Hong Kong; Hong Kong or the mainland for university; study in Macau or Taiwan
  去香港读大学
studyCity
  dans quelle ville étudier; Chongqing est-elle bien pour étudier; Pékin ou Shanghai pour mes études; ville étudiante agréable; étudier à Chengdu ou Nankin; choisir sa ville d’études; Pékin ou Shanghai pour étudier; ville étudiante avec de la nature
  which city should I study in; is Chongqing a good place to study; Beijing or Shanghai for university; nice student city; study in Chengdu or Nanjing; which city to study in; choose a student city; Beijing or Shanghai for students; good city for a student who likes nature
  去哪个城市留学好
pilotStudies
  devenir pilote en Chine; école d’aviation; mécanicien d’avion; aéronautique
  become a pilot in China; flying school; aircraft maintenance; aerospace
  外国人学飞行
translationStudies
  université pour apprendre la traduction; devenir interprète de chinois; devenir professeur de chinois; devenir interprète, où étudier
  university to study translation; become a Chinese interpreter; train as a teacher of Chinese; my daughter wants to be an interpreter, which university
  学翻译去哪所大学
educationStudies
  étudier la pédagogie ou l’éducation en Chine; master en éducation pour un enseignant; sciences de l’éducation
  study education in China; master’s in education for a teacher; teacher training degree
  学教育
shortTraining
  formations courtes en Chine pour professionnels; formation de trois mois; me former sans le bac; stage pour mécanicien ou sage-femme; est-ce qu’il y a des formations courtes en Chine sur les voitures électriques; apprendre un métier en Chine en quelques mois; stage technique pour agriculteur; formation courte en Chine pour des professionnels; stage de formation pour enseignants; séminaire payé par la Chine; formation pour adultes qui travaillent; je suis professeur, existe-t-il une formation courte en été; cours de quelques semaines en juillet; cours d’été pour adultes dans une université; quatre semaines de chinois pendant mes congés; stage court quand on travaille; quatre semaines de cours en été quand on a un emploi; université d’été
  short courses in China for people with a job; training on fish farming; six months of textile design; training without a diploma; are there short courses on aquaculture in China for people like me; can I study textile design somewhere in China for six months; learn a trade in China in a few months; technical course for farmers; training for nurses; short training in China for professionals; course for teachers; seminar paid by China; training for somebody with a job; I’m a teacher, is there a short course in summer; a few weeks of classes in July; summer course for adults at a university; four weeks of Chinese during my holidays; short course when you have a job; summer school in China; attend university for the summer only; summer school at a university
  短期培训; 职业培训; 大人可以参加暑期班吗; 短期中文班
studyTcm
  étudier la médecine traditionnelle chinoise; se former à l’acupuncture; combien d’années pour la médecine chinoise; l’acupuncture est-elle obligatoire; médecine traditionnelle en anglais; peur des aiguilles; bourse pour apprendre la médecine chinoise; Comment étudier l’acupuncture en Chine
  study traditional Chinese medicine; train in acupuncture; how many years is Chinese medicine; is acupuncture a required course; traditional Chinese medicine taught in English; scared of needles; herbal medicine degree; scholarship to study Chinese medicine
  学中医要会中文吗
colourBlind
  je suis daltonien, puis-je faire médecine; problème de vue et études
  colour-blind and studying medicine; bad eyesight and admission
  色盲能学医吗
onlineDegree
  un diplôme chinois en ligne; faire la première année en ligne puis venir; étudier à distance; cours à distance d’une université chinoise
  do a Chinese degree online from home; do the first year online and then move; study remotely; distance learning from a Chinese university; start online
  网上读中国学位
summerCamp
  camp d’été en Chine pour lycéens; stages d’été pour professeurs; stage d’été en Chine; séjour linguistique pour ado; cours d’été en Chine pour une fille de 17 ans; cours d’été en juillet pour un lycéen
  summer camps in China for teenagers; summer programme in China; language trip for teenagers; summer courses in China for 17 year olds; summer course in July for a teenager; summer school in China at 17
  夏令营
groupTrip
  emmener une classe en Chine; organiser un voyage scolaire; séjour linguistique pour douze élèves; jumelage avec une école chinoise
  take a class to China; organise a school trip; language camp for twelve students; what to think of with a group of pupils; find a partner school; send twelve pupils to a language camp
  带学生去中国; 学校组团
twinSchool
  trouver une école partenaire en Chine; correspondants chinois pour ma classe; jumelage d’écoles
  find a Chinese partner school; pen pals for my class; our school wants a Chinese exchange partner
  找中国的友好学校; 给学生找笔友
degreeRecognised
  mon diplôme chinois sera-t-il reconnu dans mon pays; mon diplôme chinois sera-t-il reconnu au Sénégal pour passer un concours de la fonction publique; mon diplôme chinois sera-t-il valable chez moi; équivalence au retour; un diplôme chinois vaut-il quelque chose en Europe; mon diplôme sera-t-il accepté chez moi; équivalence d’un diplôme chinois; que vaut un diplôme chinois; diplôme chinois et concours; diplôme chinois valable en Côte d’Ivoire
  will my Chinese degree be recognised at home; will my Chinese degree count at home; is the degree accepted in Europe; equivalence of a Chinese degree; is a Chinese degree respected at home; will my degree be accepted at home; is a Chinese degree worth anything; Chinese degree accepted by employers; is the diploma valid in Kenya; is a Chinese diploma valid in my country
  中国学位在我的国家承认吗
payForStudies
  je gagne peu, comment payer des études en Chine à ma fille; mes parents ont peu de moyens, comment étudier en Chine; je viens d’avoir mon bac, par où commencer pour partir étudier; étudier sans argent; famille pauvre et études à l’étranger; étudier gratuitement; payer les études de ma fille avec un petit salaire; étudier en Chine le moins cher possible; étudier sans payer les frais; faire des études gratuites en Chine; je n’ai pas d’argent pour étudier; pas beaucoup d’argent, un master en Chine est-il possible
  we can’t pay anything, is there a scholarship that covers everything; poor family, how to pay for studies; my parents have little money, how can I study in China; I’ve just finished school, where do I begin to study there; study for free; poor family and studying abroad; cheapest way to study in China; study in China without paying fees; any chance to study for free; I have no money for university; not much money, can I still do a master’s there
  家里没钱怎么留学
reapply
  bourse ou candidature refusée, que faire; refusé à la bourse l’an dernier, puis-je redemander; ma candidature a été refusée; l’université m’a refusé, que faire; ma bourse est refusée pour la deuxième fois; dois-je abandonner après un refus
  my application was rejected, can I try again; rejected for the CSC scholarship, can I try again or am I blocked; my application was rejected; the university turned me down, what now; turned down for the scholarship twice; should I give up after a refusal
  奖学金被拒绝可以再申请吗; 申请被拒绝了怎么办; 奖学金两次没申请到
scholarshipLater
  avoir une bourse quand on étudie déjà en Chine à ses frais; bourse en cours d’études; bourse au mérite de l’université; admis sans bourse, en demander une plus tard
  get a scholarship after I’ve started; I already study there and pay myself, can I get a scholarship; merit scholarship for current students; admitted without a scholarship, can I get one later
  自费生能申请奖学金吗; 在校生奖学金
languageScholarship
  une bourse pour apprendre seulement la langue pendant un an; bourse Confucius, pour qui; que couvre la bourse de l’institut Confucius
  scholarship for one year of Chinese language only, no degree; is there a scholarship for that; is there a scholarship for only learning the language, one year; does the Confucius Institute scholarship cover living costs; who can get the Confucius scholarship; scholarship to learn Mandarin
  学语言的奖学金
curfew
  couvre-feu à la résidence universitaire; à quelle heure ferme le dortoir; peut-on rentrer tard la nuit; invités dans la chambre; y a-t-il un couvre-feu; recevoir des visites dans ma chambre
  do dorms have a curfew; what time does the hall close; can I come back late at night; dormitory rules about visitors and lights; is there a dormitory curfew; is the curfew real; visitors in my dorm; can friends come to my room
  宿舍几点关门; 宿舍有门禁吗
roommate
  partage-t-on la chambre à l’université; avoir une chambre seule; je ronfle; mon colocataire fait du bruit, puis-je changer; choisir avec qui on habite; ma fille a peur de partager sa chambre avec une inconnue
  do students share rooms; can I get a single room; I snore; my roommate is noisy, can I change; choose who I live with; sharing a room with a stranger; Will I have to share a room
  留学生几个人一个房间; 换室友
coupleRoom
  chambre de couple à l’université; vivre avec ma copine pendant les études; recevoir mon petit ami dans ma chambre
  do they give rooms for couples; live with my girlfriend while studying; can my boyfriend stay over
  情侣能住一间宿舍吗; 夫妻宿舍
noRoomLeft
  plus de place à la résidence; l’université n’a plus de chambre
  no room left in the hall; the dorm is full
  宿舍满了怎么办
canteen
  manger à la cantine de l’université; la cantine quand on est végétarien; cantine halal pour étudiants; prix d’un repas sur le campus; les étudiants musulmans à la cantine; cantine halal à l’université; prix de la cantine; la cantine est-elle chère
  food in the university canteen; vegetarian in a university canteen; halal canteen for students; price of a meal on campus; will I like the canteen; Muslim students; halal food at the university; price of the canteen
  大学食堂怎么样; 清真食堂
faithCampus
  garder mon foulard en cours; pratiquer ma religion à l’université; prier sur le campus; Je porte le voile, c’est un problème à l’université
  wear my hijab at university; practise my religion on campus; pray at university; headscarf in class
  上课能戴头巾吗; 在学校祈祷
studyBudget
  combien envoyer par mois à mon fils étudiant; argent de poche d’un étudiant; combien dois-je lui envoyer par mois pour qu’il vive correctement; la vie est-elle chère pour un étudiant; argent de poche par mois; combien envoyer à mon fils chaque mois; budget étudiant; la bourse suffit-elle pour vivre; vivre avec la bourse; combien économiser pour un semestre à Nankin; argent nécessaire pour un semestre; budget d’un étudiant à Shanghai; combien donner à mon enfant par mois; argent mensuel pour un étudiant; argent par mois pour un étudiant à Wuhan
  how much does a student need each month; pocket money for a student in a cheaper city; is life expensive for a student; pocket money per month; how much do I send my son each month; student living costs; is the scholarship enough to live on; how much to save for a semester in Nanjing; money for one semester; student budget in Shanghai; typical budget for a student; money my son needs every month; how much to send my child each month
  学生一个月要多少钱
keepScholarship
  perd-on la bourse si on rate un examen; que se passe-t-il si on échoue à un examen; conditions pour garder ma bourse l’année suivante; garder ma bourse l’année prochaine; la bourse est-elle renouvelée chaque année; bourse pour la deuxième année; peut-on perdre sa bourse
  what happens to the scholarship if you fail one exam; do they send you home if you fail; how do I keep my scholarship for the next year; scholarship renewal; renew my scholarship for the second year; does the scholarship continue each year; yearly review of the scholarship; can you lose your scholarship
  考试没过会没有奖学金吗; 奖学金每年要评审吗
scholarshipEnds
  la bourse se termine avant ma soutenance; prolonger la bourse de quelques mois
  my scholarship ends before my defence; extend the scholarship by a few months
  奖学金能延长吗
foundationYear
  c’est quoi l’année préparatoire; l’année de langue est-elle obligatoire
  what is the foundation year; is the preparatory language year compulsory
  预科是什么
attendance
  les cours sont-ils enregistrés; manquer un cours, l’assiduité; malade pendant les examens; manquer des cours; rater un examen pour raison de santé
  are classes recorded if you miss one; is attendance strict; ill during exams; miss classes; skip lectures; how many absences are allowed
  缺课怎么办; 出勤
tellAbsent
  dire à mon prof que je serai absent; prévenir d’une absence en chinois; certificat médical pour le travail
  tell my teacher I’ll be absent; say in Chinese that I can’t come to class; doctor’s note for work; call in sick
  怎么请假; 病假条
marks
  comment sont notés les examens; quelle est la note minimale pour valider; le système de notation à l’université; repasser un examen raté; Comment on est noté à l’université en Chine
  how are exams graded; is 60 a pass; the marking system at university; retake a failed exam; what is a good mark; GPA
  多少分及格; 考试怎么打分
studentInsurance
  assurance santé pour étudier en Chine; un étudiant est-il assuré s’il se casse la jambe; assurance pour un an d’études; tomber malade quand on est étudiant; faut-il une assurance pour étudier en Chine
  health insurance for students in China; do students get insurance if they break a leg; student health insurance; insurance for a year of study; what if I get sick as a student; do I need insurance to study in China
  留学生保险
campusDoctor
  y a-t-il un médecin sur le campus; infirmerie de l’université; tomber malade à l’université
  is there a doctor on campus; university clinic; ill at university, where do I go
  学校有医院吗; 校医院
localHealthCover
  couverture santé quand on s’installe en Chine; comment être assuré sur place; quelle mutuelle pour vivre là-bas
  how do I get health cover when I move to China; which health insurance for living there
  在中国怎么办医疗保险
chronicStudent
  l’assurance étudiante rembourse-t-elle l’insuline; étudier en Chine avec une maladie chronique; mon fils est diabétique et va étudier là-bas; asthme ou épilepsie pendant les études
  does student insurance cover insulin; study in China with a chronic illness; my son has diabetes and will study there; epilepsy at university; is a condition I already have covered; epilepsy and student insurance
  学生保险付慢性病吗; 有糖尿病能留学吗
disabledStudents
  universités qui accueillent une étudiante sourde; étudier avec un handicap; y a-t-il des universités chinoises qui l’accueilleraient; université et fauteuil roulant; étudiant malvoyant; aménagements pour un handicap; étudier en fauteuil roulant; université accessible; étudiant sourd; étudiant autiste; université et autisme
  universities for a deaf student; study with a disability; support for students in a wheelchair at university; blind student; campus accessible for disabled students; extra time in exams; study in a wheelchair; deaf student; is the campus accessible; student on the autism spectrum; autism or ADHD at university
  残疾学生; 听障学生
warmCities
  quelle ville pour étudier si on ne supporte pas le froid; villes étudiantes où il ne fait pas froid; je n’ai jamais vu la neige; étudier dans le sud; hiver doux
  which city is warm all year for a student; I can’t stand the cold; student cities with a mild winter; I’ve never seen snow; study somewhere warm; which university towns aren’t cold; hate the cold
  哪个城市冬天不冷
holidays
  quand sont les vacances des étudiants; les enfants chinois ont-ils des grandes vacances; rentrer chez moi à Noël, y a-t-il des vacances; quand les universités ferment-elles; dates des vacances universitaires; rentrer chez moi pour les fêtes; longues vacances des étudiants; rester à la résidence pendant l’été; durée des vacances d’été; les étudiants ont-ils congé au Nouvel An chinois; vacances des étudiants
  when are the university holidays; do Chinese children have long summer holidays; are there holidays at Christmas; when do students go home; when do universities have their long holidays; what time of year is the break; when can my daughter come home; university vacation dates; semester break; stay in the dorm over the summer; how long is the summer break; do students get time off for Chinese New Year; student holidays
  什么时候放假; 寒假
homesick
  ma fille étudie en Chine et pleure tous les soirs; étudiant déprimé, à qui parler; à qui peut-elle parler là-bas; ma fille pleure au téléphone; mal du pays; étudiant déprimé; ma fille veut rentrer après deux semaines; mon fils veut arrêter et rentrer; ma fille a le mal du pays; Je me sens seule à l’université en Chine
  my daughter studies in China and cries every night; homesick student, who can help; my daughter cries on the phone; homesick; unhappy at university; my daughter wants to come home after two weeks; my son is homesick and wants to quit; my daughter wants to come home
  孩子在中国很想家
lowMood
  psychologue qui parle anglais; mon fils va mal depuis notre arrivée; dépression loin de chez soi; trouver un thérapeute; je me sens très triste ici; ma fille étudiante souffre d’anxiété
  counsellors who speak English; my teenage son feels very low since we moved; find a therapist in China; depressed far from home; mental health support; anxiety; my daughter at university has anxiety, who can she see
  哪里有说英语的心理医生; 心情很不好
stipend
  la bourse est-elle versée chaque mois; la bourse du mois n’est pas tombée; sa bourse n’est pas encore tombée ce mois-ci, c’est fréquent les retards; combien reçoit un doctorant par mois; quand reçoit-on l’argent de la bourse; la bourse est en retard; La bourse donne combien par mois
  is the scholarship paid monthly; the allowance is late this month; how much does a PhD student get a month; monthly allowance; when is the scholarship money paid; my stipend is late; How much money does the scholarship give per month
  奖学金每月发吗; 奖学金没发
whoHelps
  qui s’occupe des étudiants étrangers s’il y a un problème la nuit; accompagnement des nouveaux étudiants; semaine d’accueil; mon fils étudiant ne répond plus à mes messages; je n’ai plus de nouvelles de ma fille qui étudie; ma nièce étudie là-bas et elle est malade, qui peut l’aider
  who looks after international students if something goes wrong at night; help for new students; orientation week; buddy for newcomers; my son who studies there doesn’t answer my messages; no news from my daughter at university; my niece studies there and is sick, who can help her
  留学生有事找谁
noNews
  mon fils étudiant ne répond plus; sans nouvelles de ma fille en Chine; qui appeler si mon enfant ne donne plus signe
  my son who studies there isn’t answering; no news from my daughter in China; who do I call if I can’t reach my child
  联系不到在中国留学的孩子
wheelchair
  voyager en fauteuil roulant en Chine; la Grande Muraille en fauteuil roulant; trains accessibles aux handicapés; c’est possible quelque part; les trains rapides sont accessibles; métro avec une poussette; ascenseur dans le métro; voyager avec un déambulateur; hôtel accessible
  travel in China in a wheelchair; is the metro accessible; Great Wall with a wheelchair; is the Beijing metro OK for me; metro with a pushchair; lifts in the metro; travel with a walker; accessible hotel; disabled traveller
  坐轮椅能去中国旅行吗
easyTravel
  voyager en Chine avec une personne âgée qui marche lentement; une ville calme sans escaliers; partie de la Muraille avec peu de marches; voyager avec des parents âgés; peu de marche et peu d’escaliers; ville pour quelqu’un qui ne marche pas longtemps; voyage avec une grand-mère de 78 ans; séjour tranquille pour des retraités; mon père se fatigue vite; arthrose et voyage; voyage avec mes parents de 75 ans; un week-end tranquille avec ma mère, quelle ville; ville calme pour des personnes âgées; voyage avec mes parents âgés; peu de marche
  travel with an old mother who walks slowly; quiet town with not many stairs; part of the Great Wall with few steps; high blood pressure; is Chengdu doable for her; a quiet town in the south with good food and not many stairs; travel with elderly parents; little walking; is it too tiring for a 79 year old; which city suits somebody who can’t walk far; trip with my 78 year old mother-in-law; gentle holiday for pensioners; slow travel; my father gets tired quickly; arthritis and travelling; cruise for older people; trip with my parents who are 75; quiet weekend with my mum, which city; a calm city for older people; trip with elderly parents; not much walking
  带老人旅行; 老人去哪儿好
withChildren
  Pékin ou Chengdu avec de jeunes enfants; que faire avec des petits; on part à quatre avec deux petits de 3 et 5 ans, plutôt Pékin ou Chengdu pour une première fois; voyage avec de jeunes enfants; activités pour des enfants de 6 ans; quelle ville avec des petits; mon fils s’ennuie dans les musées; je pars avec mes deux enfants, où aller en Chine; vacances en famille en Chine; la Chine est-elle faite pour les enfants; conseils pour un voyage en Chine avec des enfants; que mangent les enfants en voyage en Chine; partir en Chine avec un enfant de 3 ans; la Chine avec un bambin; est-ce une bonne idée d’emmener des petits en Chine; vacances en Chine avec bébé; voyager avec de jeunes enfants, conseils; à partir de quel âge un enfant profite-t-il d’un voyage en Chine; est-ce sûr de voyager avec des enfants; quelle ville est la plus agréable avec un bébé; la Chine en hiver avec des enfants
  Beijing or Chengdu with small children; travelling with kids, what to see; trip with small children; things to do with a 6 year old; which city with kids; is China child-friendly; my kids get bored in museums; family holiday in China; where to go in China with two children; tips for travelling in China with children; will my kids find something to eat in China; China with a 3 year old; going to China with a 3 year old; is it a good idea to take little ones to China; China with toddlers; kid-friendly places in China; holiday in China with a baby; travelling with small children, tips; at what age does a child enjoy a trip to China; is it safe to travel in China with kids; which Chinese city is nicest with a baby; China in winter with children
  带小孩去哪儿玩
playgrounds
  aires de jeux pour enfants; parc pour les petits; activités pour un enfant de trois ans; où faire jouer mon petit; aire de jeux couverte
  playgrounds for children; park for toddlers; indoor play area; where can my little one play; covered playground
  哪里有儿童乐园
teenagers
  Pékin avec des adolescents; des idées sans musée; cinq jours à Pékin avec des ados; que faire avec des ados à Shanghai; Pékin avec des ados qui détestent les musées; que faire en Chine avec des ados; mon fils de 15 ans s’ennuie vite, que voir; une semaine avec un ado, quelle ville; activités pour des ados à Shanghai; Shanghai avec des adolescents
  Beijing with teenagers who hate museums; ideas; five days in Beijing with teenagers; what do teenagers like in Shanghai; Beijing with teens who are bored by museums; what to do in China with teens; my 15 year old gets bored easily, what should we see; a week with a teenager, which city; things to do in Shanghai for teenagers
  带青少年去北京
afroHair
  où se faire tresser les cheveux à Canton; coiffeur afro en Chine; tresses; salon pour cheveux crépus; produits capillaires; trouver une coiffeuse afro; coiffeur africain
  where do people get their hair braided; African hairdresser in China; braids; barber for black hair; hair products for curls; dreadlocks; find an afro hairdresser
  哪里有非洲理发师
africanFood
  restaurants africains en Chine; trouver du manioc ou de l’attiéké; je dors chez mon cousin à Foshan, est ce qu’il y a des restaurants africains pas loin; manioc, attiéké ou gari; épicerie africaine; ingrédients africains; Où manger africain à Canton
  African restaurants in China; where to find cassava; cassava, plantain or gari; African grocery; ingredients for jollof; fufu
  非洲餐馆
bigSizes
  trouver de grandes pointures en Chine; grande taille de vêtements
  will I find size 12 shoes; large sizes of clothes
  大码鞋
overstay
  mon vol est un jour après la fin du visa; dépasser la durée du visa; mon visa finit avant mon vol; deux jours de trop sur le visa; rester trois jours après la fin du visa; mon vol est deux jours après la fin du visa
  my visa says 30 days but my flight is on day 31; overstay my visa by a day; my visa runs out before my flight; visa ends two days before I fly; three days too long; my visa has expired, what should I do; flight after the visa ends; my flight is two days after my visa ends
  签证过期一天
depositBack
  récupérer la caution du propriétaire; le propriétaire garde ma caution; récupérer mon dépôt de garantie; litige avec le bailleur; le propriétaire garde la caution; récupérer ma caution en fin de bail
  get my deposit back from the landlord; my landlord won’t give back my deposit; get my deposit back when I move out; landlord keeps the money; dispute with my landlord; landlord keeps the deposit; lease ends, get my deposit
  押金怎么拿回来
leaseEnds
  le propriétaire veut que je parte avant la fin du bail; partir avant la fin du contrat de location; expulsion; le propriétaire augmente le loyer
  landlord wants me out before the lease ends; leave my flat early; eviction; break my lease; my landlord wants to raise the rent
  房东让我提前搬走; 提前退租
repairs
  fuite dans l’appartement loué, qui paie; réparation à la charge du propriétaire; fuite d’eau; climatisation en panne; le propriétaire ne répare rien; mauvaises odeurs de canalisation; le chauffage de l’appartement est en panne; la douche ne marche pas, comment le dire au propriétaire
  the flat I rent has a leak, who pays; landlord won’t repair; water leak; air conditioner broken; no hot water; my flat smells of drains; the heating in my flat is broken; tell the landlord the shower is broken
  房子坏了谁修
pests
  cafards dans mon appartement; souris ou fourmis; punaises de lit à l’hôtel
  cockroaches in my flat; mice or ants in the kitchen; bed bugs in a hotel; get rid of insects
  家里有蟑螂
mould
  moisissure dans mon appartement; humidité à Canton; odeur de moisi
  mould in my apartment; damp walls; everything is humid in Guangzhou
  墙发霉怎么办; 回南天
pharmacyWords
  expliquer à la pharmacie que je tousse; demander un médicament pour le dos; crème pour la peau; sirop contre la toux; j’ai un rhume; mal à la gorge; j’ai attrapé froid; sirop pour la toux d’un enfant; nez bouché; que dire à la pharmacie; acheter un médicament contre la toux; rhume, que demander; dire que j’ai mal à la tête; j’ai mal à la tête en chinois; que dire au médecin quand je tousse
  what do I ask for at the pharmacy; my back hurts, what do I say at the chemist; explain a cough; something for a cold; cough syrup; cream for my skin; sore throat; caught a cold; blocked nose; cough medicine for a child; something for my throat; my back hurts, what do I ask for; my back hurts, what do I buy at the pharmacy; what to say at the pharmacy; buy cough medicine; say that I have a headache; say I have a cold
  去药店怎么说; 我咳嗽
nightPharmacy
  pharmacie ouverte la nuit; pharmacie de garde; livraison de médicaments
  pharmacy open at night; 24-hour chemist; medicine delivery; buy medicine at night
  晚上哪里买药; 24小时药店
firstAidKit
  acheter des pansements; mal des transports; poux, traitement à la pharmacie; petite brûlure ou coupure; désinfecter une plaie; trousse de secours; j’ai une allergie au soleil
  buy plasters; travel sick on buses; head lice treatment; small burn or cut; disinfect a wound; first aid kit; thermometer; hay fever tablets
  买创可贴; 晕车药
simCard
  téléphone et internet en Chine; acheter une carte SIM en Chine; ma carte SIM ne capte pas; mon forfait marche-t-il en Chine; internet sur mon téléphone pendant le voyage; carte SIM à l’aéroport ou eSIM; internet dès l’arrivée; acheter des données; avoir internet sur mon téléphone; acheter une puce; numéro de téléphone chinois; forfait pour le voyage; où acheter une carte SIM; carte SIM ou eSIM; avoir la 4G; internet mobile pour touristes; mon téléphone est bloqué opérateur; mon portable marchera-t-il en Chine; téléphone débloqué pour une carte SIM; un téléphone africain capte-t-il là-bas; désimlocker; utiliser mon téléphone français en Chine; mon portable marchera-t-il; prix d’un forfait de téléphone par mois; abonnement mobile chinois; avoir internet en Chine; téléphone en Chine; quelle eSIM
  mobile phone and internet in China; how does a tourist get a SIM card; my phone has no signal in China; will my phone plan work in China; data on my phone while travelling; get a Chinese phone number; SIM at the airport or eSIM before I go; internet as soon as I land; buy data; how do you get a Chinese SIM card; get mobile data in China; buy a phone number; eSIM for the trip; data plan; where do I buy a SIM card; SIM or eSIM; mobile internet for tourists; get online with my phone; will my phone work in China; my phone is locked to my operator; unlocked phone for a Chinese SIM; does an African phone get a signal there; will my android work; does my phone work in China; will an African phone work there; will my phone work there; will my African phone work there; will my Tecno work; use my own phone in China; will my mobile work; how much is a phone plan a month; monthly mobile contract; have internet in China; phone in China; which eSIM
  怎么买电话卡; 我的手机在中国能用吗; 手机有锁; 手机套餐一个月多少钱
noInternetNow
  je viens d’atterrir et je n’ai pas internet; mon eSIM ne marche pas; aucune connexion à l’arrivée
  I just landed and my phone has no internet; my eSIM isn’t working; no signal on arrival
  刚到机场没有网络
harbin
  température à Harbin en janvier, comment s’habiller; grand froid; vêtements pour moins vingt; le froid à Harbin; Harbin en hiver vaut-elle le voyage; climat de Harbin; quel froid à Harbin
  what should I pack for Harbin in January; how cold is Harbin; clothes for minus twenty; is Harbin worth it in winter; visit Harbin; weather in Harbin
  哈尔滨冬天多冷
southWinter
  quel temps à Canton en novembre, faut-il un manteau; se baigner à Sanya en décembre; j’arrive à Canton en janvier depuis Libreville, il faut un gros manteau ou un pull suffit; température dans le sud en janvier; où avoir chaud en hiver
  weather in Guangzhou in January; can you swim in Sanya in December; winter in the south; temperature in the south in January; where is it warm in winter; winter sun
  广州冬天冷吗; 三亚冬天能游泳吗
heatingHome
  y a-t-il du chauffage dans les appartements; il fait froid dans mon appartement; chauffage à Shanghai en hiver; les salles de cours sont-elles chauffées
  is there heating in flats; my flat is freezing; heating in Shanghai in winter; cold indoors; how cold are classrooms in winter; do apartments in Shanghai have heating
  南方有暖气吗; 房间很冷
church
  une messe en français à Pékin; église en Chine
  is there a church service in English; mass in Guangzhou
  哪里有教堂
prayFriday
  où prier le vendredi; trouver une mosquée; la prière du vendredi; faire le ramadan en Chine; Où prier à Canton
  where can I pray on Friday; find a mosque; Friday prayers; Ramadan in China; prayer room; Is there a mosque in Beijing
  星期五在哪里做礼拜; 清真寺在哪里
birth
  accoucher en Chine; suivi de grossesse à l’hôpital; papiers pour un bébé né en Chine; suivi de grossesse là-bas; accoucher à l’étranger; comment se passe un accouchement; accoucher à Suzhou; je suis enceinte et je vis en Chine, quel hôpital choisir; suivi de grossesse; maternité où l’on parle anglais; enceinte, mon mari est muté là-bas; accouchement pour des étrangers; déclarer la naissance au consulat; médecins qui parlent anglais pour une grossesse; accoucher là-bas; suivi de grossesse en Chine
  have a baby in a Chinese hospital; pregnant and living in Chengdu; pregnancy check-ups; our baby was born in Shenzhen, what papers; what do check-ups cost there and do we need an appointment; what papers do we need to take her home to Nigeria; antenatal care; give birth abroad; how does a delivery work for foreigners; what is giving birth there like; I’m pregnant and live in China, which hospital; antenatal check-ups; maternity ward with English; pregnant and moving there; find a midwife; have the baby in a public hospital; register my newborn with the embassy; hospital with English-speaking doctors for a pregnancy; give birth there; pregnancy check-ups in China
  在中国生孩子; 产检; 在中国怀孕去哪个医院
glasses
  refaire des lunettes en Chine; lentilles de contact, faut-il une ordonnance; lentilles de contact sur place ou en emporter; j’ai cassé mes lunettes; acheter des lunettes moins cher; examen de la vue
  broke my glasses, optician; contact lenses, do I need a prescription; get contact lenses there or pack a supply; broke my glasses; buy cheap glasses; eye test; contact lens solution; my prescription sunglasses broke
  配眼镜; 隐形眼镜
sendMoney
  envoyer de l’argent à mon fils en Chine; envoyer de l’argent de Chine à ma famille; comment on lui envoie de l’argent depuis Yaoundé sans trop de frais; envoyer de l’argent à ma famille au pays; recevoir de l’argent de mes parents; envoyer des euros à ma fille en Chine; recevoir de l’argent de ma famille; transférer de l’argent; virement vers la Chine; envoyer de l’argent en Chine; transférer de l’argent à mon fils
  send money to my son in China; send money home from China; send money home to my family; receive money from my parents; transfer my savings out of China; send dollars to my daughter in China; get money from my family; transfer money home; wire money to China; send money to China; transfer money to my son
  怎么汇钱; 寄钱回国
bikes
  louer un vélo en Chine; louer un vélo; vélos partagés; pédaler en ville; louer un scooter; se déplacer à vélo
  rent a bike in the street; rent a bike; shared bikes; cycle in the city; rent a scooter; cycle around Beijing
  怎么租自行车; 共享单车
insulin
  diabétique, prendre mes stylos d’insuline dans l’avion; passer la douane avec de l’insuline; insuline dans le train en Chine; voyager trois semaines avec un diabète; garder l’insuline au frais; seringues dans l’avion; diabète en voyage; trouver de l’insuline sur place
  diabetic, can I take insulin pens on the plane; carry my insulin on the train in China; diabetic and touring for three weeks; keep insulin cool; needles at station security; syringes on a plane; travelling with diabetes; needles at security; find insulin in China; buy insulin there
  糖尿病带胰岛素坐飞机; 糖尿病坐火车带胰岛素
diabeticFood
  que manger en Chine quand on est diabétique; plats sans sucre; régime sans sel
  what can I eat in China with diabetes; food without sugar; low salt diet; I’m diabetic, what can I eat in China
  糖尿病人在中国吃什么
pacemaker
  pacemaker et portiques de sécurité; stimulateur cardiaque à l’aéroport; prothèse en métal au contrôle
  pacemaker and security gates; metal hip at airport security; are metro scanners safe with a heart device
  有心脏起搏器能过安检吗
dentist
  mal de dent, trouver un dentiste; mal de dent terrible depuis hier, je suis à Shenzhen et je parle pas chinois; voir un dentiste sans rendez-vous; une dent cassée en voyage; j’ai perdu un plombage; prix d’un dentiste; une dent cassée; urgence dentaire; j’ai besoin d’un dentiste; rage de dents; dent cassée, combien; j’ai mal aux dents, où aller; rage de dents en Chine; dire j’ai mal aux dents
  toothache, where is a dentist; see a dentist without an appointment; I broke a tooth on holiday; I lost a filling; bad tooth, do I need an appointment; how much is a dentist; broken tooth; dental emergency; a filling fell out; I need a dentist; my tooth hurts; bad toothache; I have terrible toothache, how do I say it and where do I go; toothache in China; say I have toothache
  牙疼怎么办; 牙医
addresses
  lire une adresse chinoise
  how do I read a Chinese address
  中国地址怎么写
phoneRepair
  faire réparer mon téléphone en Chine; faire réparer ma valise ou mes chaussures
  where do people get their phone repaired; dropped my phone in water; dropped my phone in a puddle in chongqing, where do people get them repaired; get my suitcase or shoes repaired
  哪里修手机
dogBite
  mordu par un chien; un chien m’a mordu dans la rue; griffé par un chat
  bitten by a dog; cat scratch; do I need to do something; bitten by a stray dog; scratched by a cat; do I need a rabies shot
  被狗咬了
lostThings
  j’ai oublié mon sac dans un taxi; objet perdu dans le train; sac oublié dans un Didi; contacter le chauffeur; oublié mes lunettes dans un taxi; on m’a volé mon vélo; oublié au contrôle de l’aéroport; ordinateur oublié à la sécurité
  left my bag in a taxi; lost something in the train; left my bag in a didi; how do I contact the driver; forgot my phone in a cab; left my laptop at airport security
  东西忘在出租车上
lostOnTrain
  oublié ma veste dans le train; retrouver un objet perdu dans un TGV; j’ai laissé mon sac à la gare
  left my jacket on the high speed train; chance of getting back something I forgot on a train; I left my bag at the station; lost property railway
  东西忘在火车上了; 高铁失物
forgotInMetro
  j’ai oublié mon parapluie dans le métro; objet oublié au restaurant; laissé mon chargeur à l’hôtel
  left my umbrella on the metro; forgot something at a restaurant; left my charger at the hotel
  东西忘在地铁上了
lostSuitcase
  ma valise n’est pas arrivée; bagage perdu à l’aéroport; la compagnie a perdu mes bagages
  my suitcase didn’t arrive; luggage lost at the airport; the airline lost my bags
  行李没到怎么办
flightCancelled
  mon vol est annulé; bloqué à l’aéroport; correspondance ratée; vol reporté au lendemain
  my flight is cancelled; stuck at the airport; missed my connection; missed my flight; flight moved to tomorrow
  航班取消怎么办; 误机
unmarried
  couple non marié dans une chambre d’hôtel; peut-on prendre une seule chambre d’hôtel; deux hommes dans une chambre d’hôtel
  unmarried couple in one hotel room; can two men share a hotel room; two friends in one room
  没结婚能住一个房间吗
mosquitoes
  y a-t-il des moustiques; moustiques en été; répulsif; piqûres qui gonflent; dengue
  are there mosquitoes; mosquitoes in summer; insect repellent; swollen bites; dengue fever; cream for mosquito bites
  有蚊子吗
jellyfish
  piqué par une méduse; piqûre de guêpe ou d’abeille; oursin dans le pied
  stung by a jellyfish; wasp or bee sting; stepped on a sea urchin
  被海蜇蜇了
heatstroke
  coup de chaleur; malaise à cause de la chaleur; supporter l’été humide; coup de soleil; la tête me tourne avec la chaleur
  heatstroke; feeling faint in the heat; cope with the humid summer; sunburn; dizzy in the heat
  中暑怎么办
nosebleed
  saignement de nez qui ne s’arrête pas; je saigne du nez
  nosebleed that won’t stop; my nose keeps bleeding
  流鼻血怎么办
metro
  acheter un ticket de métro; payer le bus sans compte chinois; comment payer le bus quand on a pas de compte en banque chinois; prendre le bus sans parler chinois; une carte de transport; prendre le bus; carte de transport; le métro est-il facile; prix du métro; métro avec une poussette; à quelle heure ferme le métro; prendre le métro; comment marche le métro; payer le métro; ticket de bus
  how do I buy a metro ticket; pay on the bus; take the bus without speaking Chinese; travel card; how does the subway work; buy a metro ticket; take the bus; transport card; bank card on the metro; is the metro expensive; what time does the metro close; does the metro run at night; how does the metro work; pay for the subway; bus fare
  怎么买地铁票; 怎么坐公交车
rushHour
  heures de pointe dans le métro; la foule m’angoisse; y a-t-il toujours du monde partout
  rush hour on the metro; crowds make me panic; is it always crowded; claustrophobic on the subway
  地铁几点人多
socialInsurance
  les cinq assurances de mon employeur; sécurité sociale chinoise; assurance maladie quand on travaille; assurance maladie d’un salarié étranger, comment ça marche
  my employer pays five insurances, which one helps; which one helps if I break a leg; Chinese social security; health insurance when I work there; health insurance for foreign employees; do employees pay for health care
  五险是什么
childcare
  trouver une nounou en Chine; garde d’enfant; crèche pour un enfant de deux ans; école maternelle; y a-t-il des crèches
  find somebody to look after my two-year-old while I work; nanny; nursery for a two year old; kindergarten; childminder; are there nurseries for a baby
  怎么找阿姨; 托班
openingHours
  horaires des magasins en Chine
  what time do shops close; opening hours
  商店几点关门
trainLuggage
  bagages dans le train rapide; guitare dans le train; grosse valise dans le train; vélo dans le train; limite de bagages en train; combien de bagages dans le train à grande vitesse; le train avec une poussette et des valises
  luggage on the fast train; can I take my guitar; big suitcase on the train; luggage limit on trains; bike on a train; instrument on the train; taking the train with a pushchair and suitcases
  高铁行李
familyBudget
  combien coûte la vie en Chine par mois; vivre en famille avec 14 000 yuans par mois; 12 000 yuans par mois suffisent-ils pour un couple; combien pour vivre à deux; salaire suffisant pour vivre en famille; 12 000 yuans par mois suffisent-ils à un couple; combien par mois pour vivre à deux; combien par mois pour vivre à Canton; budget mensuel avec le loyer; vivre seul à Hangzhou, combien par mois; la vie est-elle chère en Chine; la vie à Shanghai est-elle chère; combien d’argent faut-il pour vivre; peut-on vivre avec 8 000 yuans; coût de la vie; mon salaire suffit-il; combien pour vivre correctement; coût de la vie à Chengdu pour un couple; coût mensuel; Shanghai est-elle chère; budget pour vivre en Chine; combien il faut par mois pour vivre à Shanghai; combien par mois pour vivre à Pékin; on vit avec combien en Chine
  cost of living in China per month; can a family of four live on 14,000 yuan a month; is 12,000 yuan a month enough for a couple; how much do two people need to live; cost of living for a family; is this salary enough for a family; can we live on this; enough for two people; how much a month for a couple to live on; how much money per month to live in Guangzhou; monthly budget with rent; is 6,000 yuan a month enough; living costs for one person; is life in China cheap; is Shanghai expensive to live in; how much do I need to live; can I live on 8,000 yuan; cost of living; is my salary enough; how much to live comfortably; cost of living in Chengdu for a couple; monthly cost of living; is Shanghai expensive; budget to live in China; how much a month do I need to live in Shanghai; how much per month to live in Beijing; can I live on 1000 euros a month in China
  一家人一个月多少钱; 在中国一个月生活费多少
foodBudget
  combien de yuans par jour pour manger; combien par jour pour manger sans se priver; budget nourriture à Kunming; dépenser pour les repas; où manger pas cher; manger pour pas cher à Pékin
  how much a day for simple meals; how much a day for food; eating budget; how much do I spend on meals; where to eat cheaply; cheap food in Beijing
  一天吃饭多少钱
squareDance
  danser le soir sur la place avec les autres; est-ce que je peux me joindre à elles; pourquoi les vieilles personnes dansent dehors le soir; danse de rue des retraités; Pourquoi les gens dansent dans la rue
  ladies dancing in the square in the evening, can I join; why do old people dance in the squares at night; older people dancing outside
  广场舞
parkLife
  que font les gens dans les parcs le matin; pourquoi promène-t-on des oiseaux en cage; à quoi s’occupent les retraités dans les parcs
  what do people do in Chinese parks; why do old men take their birds for a walk; what do retired people do in parks; what happens in parks in the morning
  为什么遛鸟; 公园里的老人
nightTrain
  prendre un train de nuit seule; dormir dans le train quand on est une femme seule; train de nuit, bonne idée; y a-t-il encore des trains de nuit
  is a night train safe for a girl alone; is the sleeper train a good idea; night train as a woman on her own; are there still night trains; is there a night train to Xi’an
  坐夜车安全吗
berths
  couchette du haut, du milieu ou du bas; quelle couchette choisir; couchette molle ou dure; première fois en train couchettes; train de nuit en famille de quatre
  top, middle or bottom bunk; which berth should I choose; soft sleeper or hard sleeper; first time on a sleeper train; sleeper train for a family of four
  上铺中铺下铺哪个好; 软卧和硬卧
homeVillage
  dormir chez l’habitant dans un village
  stay with a family in a village
  住农家; 民宿
altitude
  altitude de Shangri-La avec de l’asthme; mal des montagnes; altitude de Lhassa; médicament pour l’altitude; altitude avec de jeunes enfants; hypertension en montagne
  altitude sickness; how high is Shangri-La; how high is Lhasa; tablets for altitude; short of breath in the mountains; altitude with small children; high blood pressure in the mountains
  高原反应; 香格里拉海拔
trainOrPlane
  train ou avion entre Shanghai et Pékin; Pékin, Xi’an et Shanghai seulement en train
  Shanghai to Beijing, train or plane; Beijing, Xi’an and Shanghai by train only
  坐火车还是坐飞机
forgotMedicineAbroad
  je n’ai plus de médicaments en Chine; je n’ai plus de comprimés pour la thyroïde; à court de médicaments; j’ai oublié mon traitement; je n’ai plus de médicaments; plus d’antidépresseurs; je n’ai plus d’inhalateur; je n’ai plus de médicaments pour la tension, que dire au pharmacien; plus de médicaments, que dire à la pharmacie
  I ran out of my medicine in China; I ran out of my tablets; can I buy my thyroid medicine here; forgot my medication at home; lost my pills; I ran out of my antidepressants; no more tablets left; my inhaler is empty; can I buy my blood pressure medicine there; I’ve run out of my blood pressure pills, what do I tell the pharmacist; I ran out of my medicine
  药吃完了怎么办
incoterms
  différence entre FOB et CIF; que veut dire EXW; le transport est-il pour moi; c’est quoi FOB; que veut dire CIF sur un devis; FOB, CIF ou EXW, lequel choisir; EXW comprend-il le bateau; le prix comprend-il le transport; que veut dire DDP; DDP, est-ce une bonne idée
  difference between FOB and CIF; what does FOB mean on a quote; EXW; what is CIF; FOB, CIF or EXW, which should a beginner choose; what do the letters after the price mean; does EXW include the boat; does the price include shipping; the supplier asks if I want CIF or FOB; what does DDP mean; is DDP a good idea
  FOB和CIF有什么不同
smallOrder
  une usine accepte-t-elle une petite commande avec mon logo; commander seulement 200 pièces; petites quantités sans prendre un conteneur entier; acheter en petite quantité pour ma boutique; acheter juste trente sacs pour ma boutique; acheter une seule pièce directement à l’usine; commander peu pour commencer; 50 pièces seulement; l’usine refuse les petites quantités
  find a factory that accepts small orders; only a hundred pieces with my logo; would a factory bother with only a hundred; order only 200 pieces and not a whole container; how to order small quantities; small order for my market stall; I sell phone cases, can I order just a few; buy a single piece straight from the factory; order just a few to start; only 50 pieces; the factory refuses small orders
  小批量订货; 印我的标志; 只订两百个可以吗
packaging
  acheter des flacons ou des pots pour mes produits; emballages pour mon miel ou mon savon; boîtes et sachets personnalisés; boîtes à gâteaux ou bouteilles en petite quantité; sachets et étiquettes
  buy bottles or jars for my products; packaging for my honey or soap; printed boxes and bags; cake boxes or bottles in small numbers; bags and labels for my shop; where do I find packaging
  买瓶子和包装盒
airOrSea
  avion ou bateau pour 80 kilos de vêtements; le moins cher par mer ou par air; envoyer 80 kilos en avion ou en bateau; le plus rapide pour une petite cargaison; envoyer 20 kilos au moins cher; le moins cher pour 200 kilos; expédier quelques cartons; fret aérien, prix au kilo; avion ou bateau pour mes cartons; Avion ou bateau pour mes marchandises
  cheaper by sea or by air for 80 kilos; air or sea freight; send 80 kilos by plane or ship; quickest way for a small shipment; air freight or sea freight for hair; cheapest way to send 20 kilos of goods; post or freight for a small load; cheapest way to ship 200 kg; ship a few boxes; air freight price per kilo; plane or ship for my boxes
  空运还是海运
agent
  c’est quoi un agent à Yiwu et combien ça coûte; commission d’un agent d’achat; vaut-il mieux aller à Yiwu soi-même ou passer par un agent; ai-je besoin d’un agent; trouver un agent d’achat à Shenzhen; un agent qui achète des pièces pour moi; quelqu’un sur place pour acheter à ma place; prendre un agent ou non
  what is a buying agent; normal commission for an agent; go to Yiwu myself or use an agent; do I need an agent; find a buying agent in Shenzhen; somebody who buys parts for me in China; somebody there to buy for me; use an agent or not
  义乌代理; 代理费多少
severalSuppliers
  regrouper les achats de plusieurs fournisseurs; mettre les marchandises de trois vendeurs dans un conteneur; groupage de plusieurs usines; partager un conteneur avec d’autres commerçants
  put goods from several suppliers into one container; combine orders from three factories; consolidate my purchases; share a container with other traders; load goods of three friends together
  几家的货拼一个柜
samplePost
  faire venir un échantillon sans payer trop de port; combien de temps met un échantillon à arriver; envoyer mon propre tissu à l’usine; frais d’envoi d’un échantillon
  get a sample sent without paying too much for postage; how do I get a sample sent to Birmingham without paying more for the post than for the thing itself; how long does a sample take to arrive; send my own fabric to the factory; postage for a sample
  样品运费
whereMade
  quelle ville pour acheter des perruques en gros; où acheter des tissus ou des pagnes en Chine; ville connue pour les panneaux solaires; ville spécialisée en meubles ou en carrelage; où fabrique-t-on les chaussures; où sont les marchés de gros; matériel de coiffure en gros; où sont fabriqués les produits de beauté; où fabrique-t-on les pagnes wax; tissus en gros, à Yiwu ou à Guangzhou; acheter des jouets, des sacs ou des motos à la source; où acheter des meubles ou du carrelage en Chine; ville pour acheter des étagères et des mannequins de magasin; machines à coudre en gros; vaisselle et verres en gros; rideaux, matelas et linge de maison; instruments de musique; lunettes et montres; jouets en plastique; outils et quincaillerie; vélos et pièces; matériel de cuisine professionnelle; ballons et décorations de fête; balais, seaux et produits de nettoyage en gros; matériel de pêche; fournitures de bureau; vernis et faux ongles en gros; produits de beauté et cosmétiques en gros; matériel pour un salon de beauté; où acheter des vêtements en gros en Chine; vêtements en gros
  which city is best for buying solar panels; where do the good wigs come from; where to buy fabric; city for electronics; which city is best for buying solar panels, I have a shop in Kano; which city for furniture or tiles; where are shoes made; where are the wholesale markets; hairdressing equipment wholesale; where are beauty products made; where are wax prints made; buy cloth from the maker; wholesale fabric, Yiwu or Guangzhou; buy toys, bags or motorbikes at the source; where to buy furniture or tiles in China; city for shop shelves and mannequins; sewing machines wholesale; plates and glasses wholesale; curtains, mattresses and bed linen; musical instruments; glasses and watches; plastic toys; tools and hardware; bicycles and parts; kitchen equipment for restaurants; balloons and party decorations; brooms, buckets and cleaning goods wholesale; fishing gear; office supplies; nail polish and false nails wholesale; cosmetics wholesale; supplies for a beauty salon; wholesale clothes from China; where to buy clothes wholesale
  哪个城市买什么; 假发在哪儿买
phoneParts
  acheter des écrans de téléphone en petite quantité; pièces détachées de téléphones à Shenzhen; où trouver des batteries de smartphone pour mon atelier; le marché de Huaqiangbei; coques et chargeurs en gros; accessoires de téléphone pour ma boutique; où acheter des batteries de téléphone
  buy phone screens in small quantities; phone spare parts from Shenzhen; where do repair shops get batteries and screens; Huaqiangbei market; phone cases and chargers wholesale; phone accessories for my shop; where to buy phone batteries; Where can I buy phone parts in China
  哪里买手机屏幕; 华强北
usedElectronics
  importer des ordinateurs d’occasion; acheter des téléphones reconditionnés en gros
  import second-hand laptops; buy refurbished phones wholesale; used laptops from Shenzhen
  进口二手电脑
complain
  des téléphones reçus ne s’allument pas et le vendeur ne répond plus; réclamation auprès du fournisseur; la marchandise ne correspond pas à la commande; être remboursé par le fournisseur; mauvaise couleur, 500 pièces; il manque des pièces dans ma livraison; produits défectueux; l’échantillon était parfait mais la commande est mauvaise; la marchandise est différente de l’échantillon; écrire une réclamation polie mais ferme; un tiers des produits est cassé; produits de mauvaise qualité, que faire; j’ai payé 200 pièces et j’en ai reçu 150; qui paie si la marchandise arrive cassée; marchandises abîmées pendant le transport; le conteneur est arrivé mouillé; qui est responsable de la casse pendant le voyage; dire au fournisseur que la couleur n’est pas la bonne; j’ai reçu les mauvais articles; la moitié est inutilisable; le produit n’est pas conforme; on m’a envoyé autre chose; la marchandise est défectueuse; le produit reçu ne marche pas; demander un remboursement à l’usine; l’impression est de travers; la taille ne correspond pas; j’ai commandé 500 articles et il y a un défaut
  lamps arrived broken, what do I say to the supplier; the goods aren’t what I ordered; get my money back from a supplier; wrong items delivered; wrong colour, 500 pieces; pieces are missing; faulty goods; I want a refund from the factory; quality is not what they promised; the sample was perfect but the order is rubbish; the goods are different from the sample; write a polite but firm complaint; a third of the goods arrived broken; bad quality, what can I do now; I paid for 200 pieces and got only 150; fewer goods than I paid for; who pays if the goods arrive broken; goods damaged in transport; the container arrived wet; who is responsible for breakage on the way; tell the supplier that the colour is wrong; I got the wrong items; half of it is unusable; they sent me something else; the goods are faulty; what I received doesn’t work; ask the factory for a refund; the print is crooked; the size is wrong; I ordered 500 pieces and there’s a fault
  货有问题怎么跟卖家说; 货坏了谁负责
refuseBalance
  puis-je refuser de payer le solde; la moitié de la commande est mauvaise, dois-je payer le reste
  can I refuse to pay the balance; half of the order is wrong, do I pay the rest
  可以不付尾款吗
sellerSilent
  le fournisseur ne répond plus depuis que j’ai payé l’acompte; j’ai versé 30 % et plus de nouvelles; le vendeur a disparu avec mon argent; on m’a arnaqué sur une commande; plus de nouvelles de l’usine depuis le Nouvel An chinois; J’ai payé et le vendeur ne répond plus
  the supplier stopped answering after I paid the deposit; I paid 30% and haven’t heard from him since; the seller vanished with my money; I think the factory scammed me; no reply for a week after the transfer; my factory contact stopped replying after Chinese New Year; I paid and the seller disappeared
  付了定金卖家不回消息; 供应商不见了
proforma
  comment lire une facture proforma; que vérifier sur un devis d’usine; comprendre la facture du fournisseur; facture pro forma, dois-je la payer
  how do I read a proforma invoice; what to check on a factory’s quote; understand the supplier’s invoice; pro forma invoice, do I pay it
  形式发票怎么看
quoteTerms
  que veulent dire MOQ et FOB sur un devis; les sigles d’un devis chinois; abréviations sur l’offre du fournisseur
  what do MOQ and FOB mean on a quote; abbreviations on a supplier’s quote; what do all these letters on the offer mean
  报价单上的缩写是什么意思
importPapers
  quels documents le fournisseur doit-il envoyer pour mon conteneur; documents pour dédouaner un conteneur; le connaissement, c’est quoi; mon conteneur est arrivé au port, que faire maintenant; quels papiers pour dédouaner ma marchandise; c’est quoi une packing list; c’est quoi un connaissement; la facture commerciale, à quoi sert-elle
  which documents should the supplier send for my container; what documents should the supplier have sent me; papers to clear a container; what is a bill of lading; my container has arrived at the port, what now; what happens when the ship arrives; which papers do I need to clear my goods; what is a packing list; what is a commercial invoice for
  进口要什么文件
importerNumber
  faut-il une licence d’importation; c’est quoi un numéro EORI; le vendeur demande mon numéro d’importateur; faut-il une carte d’importateur; ai-je besoin d’une autorisation pour importer des scooters ou des drones; importer des trottinettes électriques
  do I need an import licence; what is an EORI number; the seller asks for my importer number; import permit; can I import as a private person; do I need a permit to import electric scooters or toys; am I allowed to import this
  进口商号码是什么
certificates
  quel certificat demander à l’usine; vérifier que le coton est bio; le produit est-il aux normes; certificat CE; tester un jouet; certificat pour importer des lampes solaires; vérifier qu’un certificat n’est pas un faux; le vendeur m’envoie la photo d’un certificat; normes CE pour des jouets; papiers de conformité
  which certificate should I ask the factory for; how can I tell if the cotton is organic; how can I tell if the cotton a factory sells me is really organic; does the product meet the standards; CE certificate; is this toy safe; certificate for importing solar lamps; check that a certificate isn’t fake; the seller sent me a photo of a certificate; CE mark for toys; safety certificate for my product
  要什么认证
importMedicines
  importer des médicaments pour les revendre; acheter du matériel médical en Chine
  import medicines to sell at home; buy medical equipment from China
  进口药品
usedMachine
  acheter une pelle mécanique d’occasion, que vérifier; qu’est-ce qu’on doit vérifier avant de payer; machine d’occasion; acheter un camion ou un tracteur d’occasion en Chine; matériel d’occasion venant de Chine; matériel médical d’occasion; échographe ou machine d’occasion pour une clinique; Je veux acheter une pelleteuse d’occasion en Chine
  buy a used machine from China, what to check; second-hand machine; buy a used excavator or tractor; used equipment from China; second-hand medical equipment; used ultrasound machine for a clinic
  买二手机器
machineQuality
  les machines chinoises sont-elles fiables; un tracteur chinois, est-ce solide; quelle garantie sur une machine chinoise; matériel chinois pour mon commerce, est-ce de la bonne qualité; machine à coudre chinoise pour mon atelier, est-elle assez bonne; le chinois, c’est de la mauvaise qualité; le matériel chinois tient-il la route; un petit tracteur chinois, est-ce solide; durée de vie des machines chinoises
  are Chinese machines reliable; are Chinese tractors any good; how long is the guarantee on a Chinese machine; is equipment from China good quality; is a Chinese sewing machine good enough for my workshop; is made in China bad quality; will it last; does Chinese equipment last; is a small Chinese tractor any good; how long do Chinese machines last
  中国机器质量好吗; 保修多长时间
tractorSize
  quel tracteur pour cinq hectares; motoculteur ou tracteur; acheter un tracteur chinois
  which tractor for five hectares; walking tractor or small tractor; buy a Chinese tractor
  五公顷地用什么拖拉机
firstEmail
  écrire un premier e-mail à une entreprise chinoise; écrire à un fournisseur pour la première fois; modèle de mail pour demander un prix; que dois-je écrire à une usine pour avoir un prix; ton d’un e-mail à un responsable chinois; formule de politesse
  write a first email to a Chinese company; write to a supplier for the first time; template e-mail asking for a price; what should I write to a factory to get a price; how formal should an e-mail to a Chinese manager be; how to begin and end a business e-mail
  怎么给中国公司写邮件
supplierLanguage
  mon fournisseur ne parle pas anglais ni français; comment communiquer avec une usine chinoise
  my supplier speaks no English; how do I communicate with a Chinese factory
  供应商不会英语怎么办
factoryHours
  à quelle heure appeler une usine en Chine; les usines travaillent-elles le samedi; horaires des fournisseurs; quand joindre mon fournisseur au téléphone; les usines travaillent-elles le dimanche
  what time can I call a factory in China; do factories work on Saturdays; suppliers’ office hours; when can I reach my supplier by phone; is the factory open on Sundays; do Chinese factories work on Sundays
  工厂几点上班; 星期六上班吗
askSample
  écrire un message pour demander un échantillon gratuit; modèle de mail à un fournisseur pour un échantillon; comment demander un échantillon poliment; demander un échantillon à une usine; demander un échantillon gratuit; avoir un échantillon sans payer; recevoir un exemplaire avant de commander; voir le produit d’abord
  write a message asking for a free sample; template e-mail to a supplier for a sample; how do I ask for a sample politely; ask a factory for a sample; ask for a free sample; get a sample without paying for it; get one piece before I order; see the product first
  怎么写邮件要样品
spareParts
  trouver les pièces et la notice d’un tracteur chinois; où trouver les pièces et le mode d’emploi; notice seulement en chinois; pièces détachées pour une machine achetée en Chine
  spare parts and manual for a Chinese tractor; the manual is only in Chinese; spare parts for a machine bought in China
  配件和说明书
farmDrones
  drones agricoles pour traiter les champs; combien coûte un drone agricole; prix d’un drone d’épandage; faut-il un permis pour un drone agricole
  drones for spraying crops; what drones do Chinese farmers use for spraying? I have 15 hectares of maize, would it make sense; how much does a farm drone cost; price of a spraying drone; do I need a licence for a spraying drone
  农业无人机
irrigation
  système d’arrosage goutte à goutte pour tomates; irrigation quand on manque d’eau; quel système d’arrosage chinois tient le coup et se répare facilement; kit de goutte à goutte chinois, est-ce solide; combien de temps dure un système goutte à goutte; arroser deux hectares de tomates
  drip irrigation for vegetables; watering system; are Chinese drip irrigation kits any good; how long does a drip system last; water two acres of tomatoes
  滴灌; 灌溉
checkCompany
  vérifier qu’un fournisseur existe vraiment; savoir si le fournisseur est sérieux; comment savoir si le fournisseur est sérieux; éviter les arnaques sur Alibaba; ce vendeur est-il fiable; est-ce une vraie entreprise; vérifier une licence commerciale; peur d’être arnaqué par un fournisseur; vérifier qu’une usine existe vraiment avant de passer commande; l’usine existe-t-elle; acheter directement à l’usine, comment savoir si elle est sérieuse; être sûr que l’usine n’est pas une arnaque; reconnaître un faux fournisseur; savoir si une boutique Alibaba est honnête; mon fournisseur est-il sérieux; j’ai peur de me faire avoir par une usine chinoise; ce fournisseur a l’air louche; comment être sûr de ne pas tomber sur un escroc; ma première commande, comment me protéger; est-ce risqué d’acheter sur Alibaba; Alibaba est-il fiable pour une première commande
  check that a factory really exists before I send money; find out if a Chinese company is real; avoid scams on Alibaba; is this seller trustworthy; how do I know they won’t cheat me; is this a real company; check a business licence; afraid of being cheated by a supplier; verify a supplier; does this factory really exist; check a factory before I place an order; be sure the factory isn’t a scam; spot a fake supplier; is this factory a scam; is my supplier on Alibaba serious or not; tell an honest seller from a crook; I’m scared of being ripped off by a Chinese seller; this supplier looks dodgy; how can I be sure it isn’t a crook; protect myself on a first order; is it risky to buy on Alibaba; is Alibaba safe for a first order; how do I know if a supplier is legit
  怎么查公司是不是真的; 工厂是不是真的
goldSupplier
  que vaut un badge doré sur Alibaba; « Verified Supplier », peut-on s’y fier
  does a gold badge on Alibaba mean anything; can I trust a verified supplier
  阿里巴巴金牌供应商可靠吗
payCurrency
  payer en dollars ou en yuans; quelle monnaie pour payer une usine; la facture est en yuans, est-ce mieux en dollars; un devis en dollars et un en yuans, lequel choisir
  pay in dollars or yuan; which currency to pay a factory in; the invoice is in yuan, would dollars be better; one quote in dollars and one in yuan, which one do I take
  付美元还是人民币
exportPapers
  quels documents demande un importateur chinois; papiers pour exporter des aliments vers la Chine; certificats pour vendre des noix ou des fruits en Chine; faut-il un certificat sanitaire; quels papiers un importateur chinois demande-t-il d’habitude à un producteur
  which documents does a Chinese importer ask for; papers to export food to China; certificates to sell nuts or fruit to China; do I need a health certificate for my product; which papers do importers in China usually ask growers for; we grow nuts, what documents do we need for China
  出口食品到中国要什么文件
sellOnline
  vendre mes bijoux faits main à des clients chinois sur internet; ouvrir une boutique en ligne pour la Chine; vendre mes créations sur Xiaohongshu ou Tmall; sur quel site vendre aux Chinois
  sell my handmade jewellery to Chinese customers online; open an online shop for China; sell my crafts on Xiaohongshu or Tmall; which website do Chinese people buy on
  在网上卖手工给中国人; 小红书开店
openShop
  ouvrir une boutique de thé chinois; vendre des produits chinois dans une petite boutique
  open a small shop selling Chinese tea; sell Chinese goods in a small shop at home
  开一家中国茶店
touristWork
  on me propose un travail avec un visa de tourisme; la société veut que je commence avec un visa d’affaires; travailler sans permis de travail; changer un visa touristique en visa de travail; travailler avec un visa touriste; on me fait venir sans visa de travail
  job offer but they tell me to come on a tourist visa; the company wants me to start on a business visa; begin work before I have the permit; work without a work permit; is it ok to work on a visitor visa; switch from a tourist visa to a work visa; work on a tourist visa; they want me to come without a work visa
  用旅游签证工作
modelJob
  mannequin à Shanghai, est-ce une arnaque; travailler comme figurante ou danseuse en Chine
  modelling job in Shanghai, is it a scam; work as a dancer or extra in China
  去中国当模特是骗局吗
workAge
  jusqu’à quel âge peut-on travailler en Chine; permis de travail à 62 ans; suis-je trop vieux pour travailler là-bas; limite d’âge pour un visa de travail; enseigner en Chine après la retraite; retraité, donner des cours de français un an en Chine
  until what age can I work in China; work permit at 62; am I too old to work there; age limit for a work visa; teach in China after retiring; I’m 66, could I teach there for a year
  多大年纪可以在中国工作
retirement
  à quel âge part-on à la retraite en Chine; que font les retraités chinois; l’âge de la retraite en Chine
  at what age do people retire in China; what do retired people do there; retirement age in China
  中国人多大退休
jobContract
  que vérifier dans un contrat de travail avec une société chinoise; relire mon contrat avant de signer; clauses importantes d’un contrat de travail; on m’a offert un poste, que vérifier avant de signer; une société chinoise me propose un contrat de deux ans, que demander; contrat sur un chantier en Chine, les questions à poser; offre d’emploi d’une clinique ou d’une école, que vérifier
  what should I check in the job contract before I sign; what to look for in an employment contract; important points before I sign for a job; I’ve been offered a job, what do I check before I sign; a Chinese company offers me a two-year contract, what should I ask; job on a building site in China, questions to ask; job offer from a clinic or school, what should I check
  签工作合同注意什么
keepPassport
  mon employeur veut garder mon passeport; l’école garde mon passeport, est-ce légal; l’école ou le patron demande de garder mon passeport
  my employer wants to keep my passport; the school took my passport, is that legal; the boss wants to hold on to my passport; they want to keep my passport
  老板要扣我的护照
probation
  combien de temps dure la période d’essai; période d’essai dans une entreprise chinoise; période d’essai en Chine
  how long is the probation period; trial period at a Chinese company; trial period at work in China
  试用期多长
resign
  comment démissionner en Chine; quel préavis pour quitter mon travail; quitter mon poste de professeur avant la fin; quitter mon emploi en Chine; démission; changer d’employeur en Chine
  how do I resign in China; how much notice to leave my job; quit my teaching job early; leave before the contract ends; quit my job in China; hand in my notice; change employer in China
  怎么辞职; 离职要提前多久
yearEndBonus
  la prime de fin d’année; le treizième mois en Chine; y a-t-il une prime au nouvel an
  the year-end bonus; a thirteenth month’s pay; do workers get a bonus at New Year
  年终奖
parentalLeave
  congé maternité en Chine; combien de semaines après la naissance pour une salariée; congé du père; je suis enceinte et je travaille en Chine; congé pour un père
  maternity leave in China; how many weeks off after a birth; paternity leave; I’m pregnant and work in China; I’m pregnant and working in China; leave for a new dad
  产假多少天
expatDeal
  que négocier avant une expatriation; mon entreprise m’envoie deux ans en Chine; contrat d’expatrié; ma boîte m’envoie à Shanghai pour deux ans, à quoi penser; mon entreprise m’envoie en Chine
  my company is sending me to China, what should I ask for; expat package; two year posting; negotiate my relocation; my company is sending me to China for two years, what should I think about
  公司派我去中国要谈什么
unpaidWages
  mon employeur ne me paie pas; salaire non versé; conflit avec mon patron en Chine; licencié sans raison
  my employer hasn’t paid me for two months; unpaid wages; dispute with my boss in China; fired without a reason
  公司不发工资怎么办; 劳动仲裁
lawyer
  trouver un avocat qui parle anglais; aide juridique; porter plainte contre quelqu’un
  find an English speaking lawyer; legal advice; take somebody to court
  找说英语的律师; 法律援助
workingHours
  travaille-t-on six jours par semaine en Chine; horaires de travail; le 996, c’est encore vrai; heures supplémentaires en Chine; rythme de travail; six jours par semaine dans le contrat, est-ce légal; combien d’heures par semaine travaille-t-on en Chine; est-ce qu’on travaille beaucoup en Chine; les Chinois travaillent-ils plus que nous
  do people work six days a week; working hours; is 996 still real; overtime in China; what are working days like; six days a week in my contract, is that legal; how many hours a week do people work; do people work a lot in China; do Chinese people work harder than us
  一周工作几天
paidLeave
  combien de jours de congés payés en Chine; vacances des salariés; combien de semaines de vacances par an au travail; jours fériés payés; à partir de quand a-t-on des congés; combien de semaines de vacances au travail; jours de vacances par an; puis-je rentrer à Noël
  how many days of paid leave do workers get in China; annual leave for employees; how many weeks off a year at work; days off in my job; how long do I have to work before I get holidays; how many weeks off at work; annual leave in China; days off a year; can I go home for Christmas
  一年有几天年假; 带薪休假
sickLeave
  suis-je payé quand je suis malade; arrêt maladie en Chine; je suis malade, dois-je aller au travail; malade au travail; arrêt de travail
  do I get sick pay in China; how does sick leave work there; I’m ill, do I have to go to work; call in sick; off sick; doctor’s note for work
  病假有工资吗
nightMessages
  mon chef m’écrit le soir sur WeChat; faut-il répondre aux messages du travail le week-end; groupe WeChat du bureau; mon patron m’appelle à 22 heures; messages du chef le dimanche
  my boss writes to me on WeChat at night; do I have to answer work messages at weekends; the office WeChat group; my boss calls me at 10pm; messages from the boss on Sunday
  老板晚上发微信要回吗
addBoss
  ajouter mon patron sur WeChat; accepter mes collègues sur WeChat; WeChat avec mes collègues
  should I add my boss on WeChat; my colleagues want my WeChat; WeChat with colleagues
  要不要加老板微信
skilledWorker
  soudeur sans diplôme, trouver du travail en Chine; sociétés chinoises qui recrutent dans mon pays; quelles sociétés chinoises recrutent dans mon pays; chauffeur ou conducteur d’engins; maçon, mécanicien ou soudeur, partir travailler en Chine; je n’ai pas le bac, puis-je travailler là-bas; comptable ou chauffeur, des sociétés chinoises recrutent-elles chez moi; coiffeur ou esthéticienne, puis-je travailler là-bas légalement; soudeur ou conducteur d’engins en Chine; ouvrier qualifié sans diplôme
  welder with experience, do Chinese companies hire foreigners; work in China without a degree; which Chinese companies are hiring in my country; driver, builder or mechanic looking for work; bricklayer, mechanic or welder, go and work in China; no degree but experience; accountant or driver, are Chinese companies hiring where I live; hairdresser or beautician, can I work there legally; welder or digger driver in China; skilled worker without a degree
  没有学历能在中国工作吗
roadBuilders
  quelles sociétés chinoises construisent des routes en Afrique; les grandes entreprises chinoises du bâtiment; Quelles entreprises chinoises recrutent en Afrique
  which Chinese companies build roads in Africa; large Chinese construction companies
  哪些中国公司在非洲修路
healthJobs
  infirmière ou médecin, travailler dans un hôpital en Chine; exercer la médecine en Chine avec mon diplôme; travailler comme dentiste, pharmacien ou infirmier en Chine; infirmière diplômée, travailler dans un hôpital là-bas; médecin étranger en Chine; je suis infirmière, puis-je travailler en Chine
  nurse or doctor looking for work in a Chinese hospital; practise medicine in China with my degree; work as a dentist, pharmacist or nurse in China; trained nurse, work in a hospital there; foreign doctor in China; I’m a nurse, can I work in China
  外国护士能在中国工作吗
cookJob
  boulanger ou pâtissier, trouver du travail en Chine; cuisinier à Shanghai; je suis chef, est-ce qu’on embauche des étrangers; coiffeur ou pâtissier avec de l’expérience; travailler dans un hôtel en Chine; chef cuisinier à l’étranger; pâtissier en Chine; je suis cuisinier, puis-je trouver du travail à Shanghai
  baker or pastry cook looking for a job in China; work as a chef in Shanghai; do hotels hire foreign cooks; experienced baker; work in a hotel in China; hotel management diploma, can I get a job there; chef job abroad in China; pastry chef in China; I’m a cook, could I find a job in Shanghai
  面包师在中国找工作; 厨师
jobsWithChinese
  quel travail trouver en parlant chinois; quel genre de travail je peux trouver avec ça à Kinshasa; parler chinois pour être embauché dans une usine chinoise; devenir interprète; le HSK 4 suffit-il pour un emploi; à quoi sert le chinois pour trouver un emploi; métiers avec le chinois; quel travail avec le HSK 4 dans mon pays; que faire avec mon HSK 4; métier où le chinois sert
  what jobs can I get with Chinese; I speak some Chinese, what work; do I need Chinese to work in a Chinese factory in my country; become an interpreter; jobs for Chinese speakers; is HSK 4 enough for a job; does Chinese help to find a job; careers with Mandarin; what job can I get with HSK 4 at home; what to do with my HSK 4; jobs where Chinese helps
  会中文能做什么工作
internships
  stage dans une entreprise chinoise; stage d’un mois dans une entreprise chinoise; stage de trois mois en Chine; stage en marketing pour un étudiant; trouver un stage à Shanghai; stage non payé à Shenzhen; faire un stage en Chine; stage en marketing à Pékin
  internship in a Chinese firm; are there internships in Chinese firms for someone doing a business degree in Douala; one month placement at a Chinese company; three-month internship in China; marketing placement for a student; find an internship in Shanghai; unpaid internship in Shenzhen; do an internship in China; marketing internship in Beijing
  在中国公司实习
babyGift
  cadeau pour un bébé chinois; couleur pour le bébé d’une amie chinoise; quelle couleur lui ferait plaisir; visite à une amie chinoise qui vient d’accoucher; cadeau de naissance; cadeau de naissance pour un partenaire chinois
  present for a Chinese neighbour who had a baby; colour for baby clothes; what would be a nice thing to bring, and what should I avoid; visit a Chinese friend with a newborn; baby shower present; present for a business partner’s new baby
  送宝宝什么礼物
neighbourGift
  ma voisine chinoise m’a apporté des raviolis, que lui offrir en retour; mon voisin m’a offert des gâteaux de lune, dois-je donner quelque chose; rendre un cadeau à un voisin; rendre le plat d’une voisine; rendre le plat de ma voisine chinoise
  my Chinese neighbour brought me dumplings, what do I give her back; my neighbour brought us mooncakes, do we give something back; return a gift to a neighbour; give back a neighbour’s dish; my neighbour brought me dumplings, what’s a nice thing to give her back; return my Chinese neighbour’s dish
  邻居送了我饺子
souvenirs
  quel cadeau rapporter de Chine à des collègues; souvenirs de Pékin; quel cadeau rapporter de Pékin à des collègues, pas trop lourd et moins de 10 euros; que rapporter de Chine; petit cadeau de voyage; souvenirs pour des enfants; cadeau de Chine pour une petite fille; que rapporter à un enfant; souvenir pas cher; rapporter quelque chose de Chine
  souvenirs to bring home from China; small presents for colleagues; what to bring back from China; typical Chinese present to take home; souvenirs for children; present from China for a little girl; what to bring back for a child; cheap souvenir; bring something back from China
  带什么纪念品回去
jade
  que signifie le jade; acheter un bracelet de jade sans se faire avoir; sa famille m’a offert un bracelet de jade; bracelet vert offert par ma belle-mère
  what does jade mean; buy a jade bracelet without being cheated; her family gave me a jade bracelet; green bracelet from my mother-in-law
  玉是什么意思; 买玉
realSilk
  comment reconnaître la vraie soie; acheter un foulard en soie en Chine
  how do I recognise real silk; buy a silk scarf in China
  怎么看是不是真丝
porcelain
  d’où vient la porcelaine chinoise; acheter un vase bleu et blanc; Jingdezhen
  where does Chinese porcelain come from; buy a blue and white vase; Jingdezhen
  瓷器; 景德镇
oldVase
  j’ai un vieux vase chinois, a-t-il de la valeur; savoir si un vase est ancien
  is my old Chinese vase worth anything; how do I know if a vase is antique
  怎么看花瓶是不是古董
teaGift
  quel thé offrir à un connaisseur; quel thé offrir à quelqu’un qui s’y connaît; du thé comme cadeau
  which tea to give to somebody who knows tea; tea as a present; good tea for my boss; Which tea should I buy as a gift
  送什么茶
makeTea
  comment préparer le thé oolong; préparer un bon thé chinois; infuser des feuilles de thé; temps d’infusion du thé chinois; préparer un bon thé; on m’a offert du thé chinois, comment le préparer
  how do you make oolong tea properly; brew tea; make good Chinese tea; how long do I steep the leaves; brewing time for Chinese tea; make a proper cup of Chinese tea; I was given Chinese tea, how do I make it
  怎么泡茶
teaNoPot
  faire du thé chinois sans théière; quelle température d’eau pour le thé vert; l’eau doit-elle bouillir pour le thé; boire le thé avec les feuilles; sans filtre
  make Chinese tea without a teapot; water temperature for green tea; how hot should the water be for tea; tea leaves in a mug; drink tea with the leaves in; without a strainer
  没有茶壶怎么泡茶
teaTasting
  organiser une dégustation de thé; cérémonie du thé chez moi avec des amis; thé en galette, comment le préparer; préparer du pu’er
  hold a tea tasting; tea ceremony at home with friends; tea pressed into a cake, how do I make it; brew pu’er
  请朋友来喝茶; 茶饼怎么泡
storeTea
  comment conserver le thé; combien de temps se garde le thé vert
  how do I store tea; how long does green tea keep
  茶叶怎么保存
mahjong
  comment joue-t-on au mahjong; les règles du mahjong en deux minutes; règles du mahjong; le jeu avec des tuiles; c’est quoi le mah-jong; à combien joue-t-on au mah-jong
  how do you play mahjong; could you explain how mahjong is played, in simple words; how do you play mahjong, my neighbours need a fourth player; rules of mahjong in two minutes; mahjong rules; the game with tiles; what is mahjong; how many players for mahjong
  麻将怎么玩
condolence
  un collègue chinois a perdu son père, que dire; présenter ses condoléances; le père de ma collègue est mort; fleurs blanches pour un deuil; que dire à quelqu’un en deuil; mon voisin chinois est mort, que faire pour sa femme; une voisine veuve, que lui apporter; la grand-mère de mon amie chinoise est morte; mots de soutien pour un deuil
  what do you say to a Chinese colleague whose father has died; condolences; my Chinese colleague’s father passed away; white flowers for a death; what to say to somebody in mourning; sympathy card; my Chinese neighbour has died, what do I do for his wife; my neighbour lost her husband, what do I bring; my Chinese friend’s grandmother died; words of sympathy
  同事的父亲去世了说什么
novels
  un roman chinois traduit en français; livre chinois pour un ado; un titre chinois traduit en français à lui offrir pour ses 15 ans; connaissez-vous un roman chinois pas trop long et traduit en français; roman chinois pour un club de lecture; quel livre chinois lire en premier; un auteur chinois à découvrir; un livre sur la Chine d’aujourd’hui; auteur chinois contemporain; roman pour mon voyage; un roman chinois à lire
  a Chinese novel in translation; book for my book club; which Chinese book to read first; a Chinese author to discover; short Chinese novel for a book club; a book about China today; contemporary Chinese author; a novel for my trip; recommend a Chinese novel; a good Chinese novel
  推荐中国小说
fourClassics
  les quatre grands romans chinois; les classiques de la littérature chinoise; le livre chinois le plus célèbre
  the four great Chinese novels; classics of Chinese literature; the most famous Chinese book
  四大名著
chinaBooks
  un livre pour comprendre la Chine d’aujourd’hui; que lire avant de partir en Chine; livre facile sur l’histoire de la Chine; un livre sur la Chine; conseillez-moi un livre sur la Chine
  a book to understand China today; what should I read before going to China; an easy book about Chinese history; a book about China; recommend a book about China
  了解中国看什么书
sunzi
  qui a écrit L’Art de la guerre; qui était Sun Tzu
  who wrote The Art of War; who was Sun Tzu
  孙子兵法是谁写的
shortPoem
  un poème chinois court et facile; poème de Li Bai à apprendre; poésie chinoise pour la classe; poème à réciter
  a short and easy Chinese poem; poem by Li Bai to learn by heart; Chinese poem for my class; a poem to recite
  一首短诗; 静夜思
poets
  qui est le plus grand poète chinois; Li Bai et Du Fu; poésie chinoise ancienne
  who is the most famous Chinese poet; Li Bai and Du Fu; old Chinese poetry
  最有名的诗人是谁
familyFilms
  un film chinois à regarder en famille; film pour ma mère, pas violent; film chinois pour des enfants; film chinois à voir avec mes parents
  a Chinese film a ten year old would enjoy; film to watch with my mum, nothing violent; Chinese film for children; Chinese film to see with my parents
  跟孩子看什么中国电影
cartoons
  dessins animés chinois pour un enfant de 4 ans; dessin animé chinois; petit dessin animé en mandarin pour ma fille
  Chinese cartoons for a 4 year old; Chinese cartoon; kids’ shows in Mandarin; little cartoon in Mandarin for my daughter
  适合小孩的中文动画片
surnameFirst
  pourquoi le nom de famille vient en premier; lequel est le prénom dans un nom chinois; ordre du nom et du prénom; est-ce que j’écris mon nom de famille en premier en chinois
  why do Chinese people put the family name first; which part of a Chinese name is the first name; order of names; do I write my surname first in Chinese
  为什么姓在前面
newYearFood
  que mange-t-on au nouvel an chinois; plats du nouvel an; on mange quoi au nouvel an chinois; plat porte-bonheur du nouvel an; menu du réveillon chinois; cuisiner quelque chose de simple pour le nouvel an chinois; une pièce de monnaie dans les raviolis du nouvel an; que met-on dans les raviolis du nouvel an; menu du nouvel an chinois; que cuisiner pour le réveillon chinois
  what do people eat at Chinese New Year; which food brings luck at New Year; menu for Chinese New Year’s Eve; what to cook for Chinese New Year; cook something simple for Chinese New Year; a coin in the New Year dumplings; what goes into New Year dumplings; Chinese New Year menu
  过年吃什么
oranges
  pourquoi offre-t-on des oranges ou des mandarines au nouvel an chinois; mandarines pour mes voisins chinois
  why do people give oranges or tangerines at Chinese New Year; tangerines for my Chinese neighbours
  过年为什么送橘子
easyDish
  une recette chinoise facile; cuisiner chinois ce soir avec peu d’ingrédients; plat chinois sans wok; cuisiner chinois ce soir; recette simple sans wok; plat chinois pour ma famille
  cook something Chinese, easy, no wok; simple Chinese recipe; cook a Chinese dinner with few ingredients; quick Chinese meal for tonight; cook Chinese tonight; simple recipe without a wok; Chinese dish for my family; give me a Chinese recipe
  简单的中国菜怎么做
kidsFood
  plats chinois que les enfants aiment; que commander pour un enfant au restaurant chinois; mon fils est difficile, que mangera-t-il en Chine; mon fils est difficile à table; que mangent les enfants en Chine; plats simples pour enfants; mes enfants ne mangent que des pizzas et des pâtes; repas d’enfant au restaurant; nourriture pas épicée pour les petits
  Chinese dishes that children like; what to order for a child in a Chinese restaurant; my son is a fussy eater, what will he eat in China; my son is a picky eater; what do children eat in China; plain food for kids; my kids only eat pizza and pasta; children’s meal in a restaurant; food that isn’t spicy for little ones
  孩子喜欢吃什么中国菜; 孩子挑食怎么办
dessert
  un dessert chinois facile; que servir en dessert après un repas chinois; gâteau chinois; finir le repas sur du sucré
  a simple Chinese dessert; what to serve after a Chinese meal; Chinese cake; something sweet to finish
  简单的中国甜品
chickenDish
  recette chinoise avec du poulet; poulet kung pao; cuisiner du poulet à la chinoise; que cuisiner avec du poulet; poulet à la chinoise; recette avec des blancs de poulet
  Chinese chicken recipe; kung pao chicken; cook chicken the Chinese way; what can I make with chicken; Chinese-style chicken; recipe with chicken breast
  宫保鸡丁怎么做
noodleRecipe
  recette de nouilles chinoises facile; nouilles sautées maison; plat de nouilles rapide; nouilles sautées; que faire avec des nouilles chinoises; nouilles sautées aux légumes
  an easy recipe for Chinese noodles; make noodles at home; quick noodle dish; fried noodles; what to do with Chinese noodles; fried noodles with vegetables; chow mein recipe
  怎么做面条
greens
  que faire avec du pak choï ou du chou chinois; cuire des légumes à la chinoise; recette chinoise avec des légumes; que cuisiner ce soir avec des légumes
  what can I cook with bok choy or Chinese cabbage; stir-fry vegetables the Chinese way; Chinese recipe with vegetables; what to cook tonight with vegetables
  怎么炒青菜
eggSoup
  recette de soupe chinoise simple; faire une soupe aux œufs; soupe chinoise rapide
  simple Chinese soup recipe; make egg drop soup; quick Chinese soup
  怎么做鸡蛋汤
friedRice
  recette du riz cantonais; faire du riz sauté; que faire avec du riz de la veille; riz cantonais; riz sauté comme au restaurant
  how do I make fried rice; egg fried rice recipe; what to do with leftover rice; fried rice like at the takeaway; fried rice like in the restaurant; what to do with cold rice
  怎么做炒饭
cookRice
  comment cuire le riz comme en Chine; riz blanc pour manger avec des baguettes
  how do I cook rice the Chinese way; plain rice for chopsticks
  怎么煮米饭
hotpot
  comment manger une fondue chinoise; faire un hotpot à la maison; fondue chinoise; le bouillon au milieu de la table
  how do you eat hotpot; make hotpot at home; Chinese fondue; the pot of broth in the middle
  怎么吃火锅
cuisines
  les grandes cuisines de Chine; différence entre la cuisine du Sichuan et celle de Canton; spécialités de chaque région; la cuisine du nord et celle du sud; les différentes cuisines régionales; chaque région a-t-elle sa cuisine; les différentes cuisines de Chine, qu’est-ce qui les distingue; cuisine piquante ou douce selon la région; différences entre nord et sud
  regional cuisines of China; difference between Sichuan and Cantonese food; specialities of each region; food in the north and in the south; which regional cuisines are famous; what is Chinese food like from region to region; does every region have its own cooking; spicy or mild food by region; north and south, how do they eat
  八大菜系; 中国各地的菜有什么不同
lanzhouNoodles
  c’est quoi les nouilles de Lanzhou; les nouilles tirées à la main
  what are Lanzhou noodles; hand-pulled noodles
  兰州拉面
weddingClothes
  s’habiller en blanc à un mariage chinois; quelle couleur ne pas porter; je peux venir en robe blanche; comment m’habiller pour un mariage chinois; comment s’habiller pour un mariage chinois; ma tenue pour les noces; tenue d’invitée
  what colour not to wear to a Chinese wedding; can I wear white; what to wear to a Chinese wedding; dress for a wedding in China; how to dress for a Chinese wedding; my outfit for the wedding; what should a guest wear
  参加婚礼穿什么
payingBill
  pourquoi se battent-ils pour payer l’addition; qui paie au restaurant; pourquoi les gens se battent pour payer l’addition au restaurant ? Je dois insister aussi; mon ami chinois paie toujours; partager l’addition; qui paie entre amis; mon ami a pris l’addition; partager la note entre amis; qui règle l’addition; mon ami refuse que je paie
  why do people fight over the bill; who pays at the restaurant; my Chinese friend always pays; split the bill; who pays among friends; my friend grabbed the bill; who settles the bill; my friend won’t let me pay
  谁买单; 抢着付钱
receipt
  demander une facture en Chine; c’est quoi un fapiao; il me faut un reçu pour mon employeur; dire gardez la monnaie
  ask for a receipt in China; what is a fapiao; I need an invoice for my employer; say keep the change
  怎么开发票
instruments
  les instruments de musique chinois; c’est quoi les instruments chinois qui ressemblent à la kora; le guzheng ou le pipa; quels instruments joue-t-on en Chine; le guzheng est-il difficile à apprendre; l’instrument posé à plat que l’on pince; musique traditionnelle; la harpe couchée; instruments chinois à montrer en classe
  Chinese musical instruments; guzheng or pipa; which instruments are played in China; is the guzheng hard to learn; the instrument that lies flat and is plucked; instruments for a music class; traditional music; the lying harp; Chinese instruments to show in class
  中国乐器
erhu
  l’instrument chinois qui ressemble à un violon; le violon chinois à deux cordes; ce son triste dans la musique chinoise; le nom du violon chinois
  the Chinese instrument that sounds like a violin; Chinese fiddle with two strings; the sad sound in old Chinese music; what is the Chinese violin called
  二胡
heroes
  un personnage de l’histoire chinoise pour se déguiser; une femme célèbre de l’histoire chinoise; personnage chinois célèbre; déguisement chinois pour l’école
  dress up as someone from Chinese history; famous Chinese woman; a famous person from Chinese history for a school costume; famous Chinese person; Chinese costume for school
  中国历史人物
mulan
  l’histoire de Mulan; Mulan a-t-elle existé
  the story of Mulan; was Mulan a real person
  花木兰的故事
fengshui
  c’est quoi le feng shui; le feng shui, ça consiste en quoi au juste; où placer mon lit selon le feng shui; le feng shui marche-t-il; mon bureau face à la porte, est-ce mauvais
  what is feng shui; where to put my bed in feng shui; does feng shui work; is my desk facing the door bad luck; arrange my flat the Chinese way
  风水是什么
lions
  les lions de pierre devant la porte; les lions de pierre devant les restaurants et les banques; que veulent dire les lions à l’entrée
  what do the stone lions mean; stone lions outside restaurants and banks; lions at the entrance
  石狮子
burningPaper
  pourquoi brûle-t-on du papier dans la rue; brûler du papier sur le trottoir en avril; faux billets brûlés sur le trottoir
  neighbours burning paper in the street, what is it for; people burning paper on the pavement in April; people burn fake money; fires on the pavement at night
  烧纸是什么
legends
  une légende chinoise à raconter aux enfants; quelle légende raconter à des enfants de 8 ans; conte chinois pour des petits; histoire du monstre Nian; histoire chinoise pour le coucher; pourquoi des pétards au nouvel an; la légende du nouvel an; conte chinois à lire le soir; histoire chinoise pour la maternelle; une légende chinoise simple à raconter à des CM1; raconte-moi une légende chinoise; une histoire chinoise pour endormir mes enfants; une légende à raconter en classe; un conte chinois; Raconte-moi une histoire chinoise
  a Chinese legend for children; Chinese tale for small children; story of the monster Nian; Chinese bedtime story; why are there firecrackers at New Year; the legend of New Year; Chinese story for nursery school; a simple Chinese legend to tell my class; tell me a Chinese legend; a Chinese bedtime story; a Chinese story for children; a Chinese fairy tale
  给孩子讲中国故事
joke
  une blague chinoise; raconte une blague; dis-moi une blague; une devinette chinoise; fais-moi rire
  a Chinese joke; tell me a joke; tell me something funny; a Chinese riddle; make me laugh
  讲个笑话
kidsGame
  un jeu chinois pour un anniversaire d’enfants; jeux traditionnels chinois pour enfants; jeux chinois avec mes petits-enfants; jouer comme les enfants chinois; jeu de cour de récréation
  a simple Chinese game for a children’s party; traditional Chinese games for kids; Chinese games to play with my grandchildren; games Chinese children play; playground game
  中国孩子玩什么游戏
chinaParty
  anniversaire d’enfant sur le thème de la Chine; fête à thème chinois; soirée chinoise à la maison
  birthday party with a China theme; Chinese themed party for children; a Chinese evening at home
  中国主题的生日会
monkeyKing
  qui est le roi des singes; Sun Wukong; l’histoire du Voyage en Occident; le singe avec un bâton; le singe avec le bâton; Voyage en Occident
  who is the Monkey King; Sun Wukong; the story of Journey to the West; the monkey with the staff; the Monkey King for children; the monkey with the stick; Journey to the West
  孙悟空是谁; 西游记
inkPainting
  expliquer la peinture à l’encre chinoise; peindre un bambou à l’encre; atelier de peinture chinoise
  Chinese ink painting for pupils; could you explain Chinese ink painting so that they can try it in an hour; paint bamboo in ink; Chinese painting workshop
  水墨画怎么画
painters
  un peintre chinois célèbre; tableaux chinois à montrer à des élèves
  a famous Chinese painter; Chinese paintings to show pupils
  有名的中国画家
schoolDay
  les enfants chinois ont-ils école jusqu’à 21 heures; combien d’heures d’école par jour en Chine; horaires de l’école chinoise; les devoirs des petits Chinois
  do kids in China have school until 9pm; how long is a school day in China; homework of Chinese children; school hours in China; homework for Chinese kids
  中国学生几点放学
schoolHolidays
  vacances scolaires en Chine; quand les écoliers chinois sont-ils en vacances
  school holidays in China; when do Chinese children have their summer holidays
  中国学生什么时候放假
redScarf
  pourquoi les écoliers chinois portent-ils un foulard rouge
  why do Chinese pupils wear red scarves
  红领巾是什么
studyPressure
  pourquoi les parents chinois poussent-ils leurs enfants à étudier; la pression scolaire en Chine
  why do Chinese parents push their children to study; school pressure in China
  为什么中国父母这么重视学习
noAlcohol
  refuser l’alcool sans vexer; gan bei, faut-il tout boire; trinquer; comment refuser de trinquer à un repas sans vexer personne; je ne bois pas, que faire au repas d’affaires; on me pousse à boire du baijiu; on remplit toujours mon verre, comment arrêter; refuser de boire à un mariage; mes collègues trinquent à chaque plat, dois-je suivre; les sociétés chinoises attendent-elles qu’on boive; signer un contrat sans boire d’alcool
  is it rude to refuse alcohol at a business dinner; does gan bei mean I must drink it all; I don’t drink, what do I do at a banquet; they keep making me drink baijiu; they keep filling my glass, how do I stop it; refuse to drink at a wedding; my colleagues toast with every dish, must I join in; do Chinese companies expect you to drink; get a deal without drinking alcohol
  不喝酒怎么说; 干杯要喝完吗
toasts
  porter un toast à un dîner d’affaires; dîner avec des clients chinois, comment trinquer; quand lever son verre et que dire; repas avec des partenaires chinois, quelques conseils; déjeuner d’affaires, ce qu’il faut faire et éviter; faut-il boire pour obtenir le contrat; dire santé en chinois, et les règles pour boire
  make a toast at a business dinner; dinner with Chinese clients, how do toasts work; when to raise my glass and what to say; tips for a banquet with Chinese partners; business lunch, dos and don’ts; lunch with people from a Chinese company; do I have to drink to get the contract; say cheers, and the drinking rules
  怎么敬酒; 跟客户吃饭
seating
  où s’asseoir à une table ronde; qui commence à manger; la place de l’hôte à un repas d’affaires; où s’asseoir au restaurant avec des Chinois; où m’asseoir au banquet; place d’honneur
  who sits where at a round table; who starts eating first; seating at a business dinner; where do I sit at a Chinese banquet; how do you behave at a business dinner; where do I sit at the banquet; seat of honour
  圆桌怎么坐; 谁先吃
fishHead
  pourquoi la tête du poisson est-elle tournée vers moi; le poisson entier à table
  why does the fish head point at me; whole fish on a Chinese table
  鱼头为什么对着我
teamDinner
  dois-je aller aux repas d’équipe avec mes collègues; refuser une sortie avec le bureau; quitter un dîner plus tôt poliment; repas d’équipe obligatoire
  do I have to go to dinners with my colleagues; skip the team dinner; leave a dinner early politely; excuse myself from the table; work dinner, is it compulsory
  要参加公司聚餐吗
thankTeam
  remercier mon équipe chinoise; fêter la fin d’un projet avec mes collègues
  thank my Chinese team; celebrate the end of a project with colleagues
  怎么感谢团队
thankHost
  remercier ma famille d’accueil chinoise; remercier des gens qui m’ont hébergé en Chine; un message en chinois pour ma famille d’accueil
  thank my Chinese host family; thank people who put me up in China; write a message in Chinese to my host family; a message in Chinese for my host family
  怎么感谢寄宿家庭
fitIn
  mes collègues chinois ne me parlent pas; comment m’intégrer au bureau; se faire des amis au travail; je me sens seul au travail; je mange seul à midi au bureau
  my Chinese colleagues don’t talk to me; how do I fit in at the office; make friends at work; I feel left out at work; get on with Chinese colleagues; I eat lunch alone at the office
  怎么跟中国同事熟起来
fork
  demander une fourchette; comment tenir les baguettes, ou puis-je demander une fourchette; les Chinois utilisent-ils des fourchettes; des couverts pour mes enfants
  can I ask for a fork; do Chinese people use forks; cutlery for my children
  筷子怎么拿; 可以用叉子吗
holdChopsticks
  comment tenir les baguettes; je ne sais pas manger avec des baguettes; apprendre à manger avec des baguettes; manger avec des baguettes; utiliser des baguettes; j’arrive pas à manger avec des baguettes
  how to hold chopsticks; I can’t use chopsticks; learn to use chopsticks; teach my child to use chopsticks; eat with chopsticks; use chopsticks
  怎么拿筷子
whyChopsticks
  pourquoi les Chinois mangent-ils avec des baguettes; qui a inventé les baguettes
  why do Chinese people eat with chopsticks; who invented chopsticks
  中国人为什么用筷子
leftHanded
  je suis gaucher, comment tenir les baguettes; manger ou écrire de la main gauche; gauchère et maladroite avec les baguettes
  I’m left-handed, how do I hold chopsticks; eat or write with the left hand; left-handed and clumsy with chopsticks
  左手拿筷子; 左撇子
fullBowl
  mes hôtes remplissent toujours mon bol; laisser de la nourriture; est-ce impoli de ne pas finir son assiette; laisser du riz dans le bol; ma famille d’accueil est triste quand je ne mange plus; faut-il finir son assiette en Chine
  is it rude to leave food in my bowl; hosts keep filling it up; is it rude not to finish my plate; leave rice in the bowl; my host mother is sad when I say I’m full; is it polite to finish everything on your plate
  吃不完怎么办
noseBlow
  se moucher à table; j’ai un rhume au restaurant
  is it rude to blow your nose at the table; I have a cold at dinner, can I blow my nose
  可以在饭桌上擤鼻涕吗
sneeze
  que dit-on quand quelqu’un éternue; à tes souhaits en chinois
  what do you say when somebody sneezes; bless you in Chinese
  别人打喷嚏说什么
newYearWish
  que dit-on au nouvel an chinois; souhaiter une bonne récolte; souhaiter la bonne année à des clients chinois; carte de vœux en chinois; dire bonne année en chinois à mes beaux-parents; bonne année en chinois
  what do you say to people at Chinese New Year; happy new year wishes; wish Chinese clients a happy New Year; New Year card in Chinese; say happy new year in Chinese to my in-laws; happy new year in Chinese
  过年说什么
karaoke
  une chanson chinoise pour le karaoké; quelle chanson chinoise tout le monde connaît; que chanter au karaoké avec des collègues chinois; chanson chinoise facile pour une chorale; une chanson que tous les Chinois connaissent
  an easy Chinese song for karaoke; what to sing with Chinese colleagues; easy Chinese song for a choir; a song every Chinese person knows
  唱什么歌; 卡拉OK
ktv
  comment se passe une soirée karaoké en Chine; on m’invite au KTV
  what happens at a karaoke night in China; I’m invited to a KTV
  KTV是什么样的
autumnClass
  activité sur la fête de la mi-automne avec mes élèves; vous auriez une idée d’activité; fête de la lune à l’école; parler de la fête de la lune à mes élèves
  Mid-Autumn Festival activity for my class; moon festival at school
  中秋节课堂活动
seeNo
  mon patron chinois dit on verra au lieu de non; que veut dire « nous allons étudier cela »; mon partenaire ne dit jamais non; il dit oui mais rien ne se passe; on va réfléchir, est-ce un refus; mon associé ne répond jamais clairement; une réponse vague, que veut-elle dire
  my boss never says no, he says we’ll see; what does “we will study it” mean; my partner never says no but nothing happens; they said they would consider it, is that a no; he says yes and does nothing; my partner never gives a clear answer; what does a vague answer mean
  老板说再说吧是什么意思
sayNoBoss
  comment refuser quelque chose à mon chef chinois; dire non à mon patron sans perdre ma place; mon chef me donne trop de travail; dire non dans une réunion en Chine; mon chef me demande de travailler le samedi
  how do I refuse something my Chinese boss asks; how do I say no to my boss; turn down extra work politely; say no in a meeting in China; my boss asks me to work on Saturday
  怎么拒绝老板
cardTwoHands
  donner sa carte de visite à deux mains; comment on donne sa carte de visite; je dois faire pareil; les cartes de visite servent-elles encore; imprimer ma carte de visite en chinois; carte de visite ou WeChat; comment donne-t-on sa carte de visite; tendre une carte de visite à deux mains
  give a business card with both hands; are business cards still used; print my business card in Chinese on one side; business card or WeChat; how do I hand over a business card
  怎么递名片
slowVoice
  ralentir la voix dans l’application; la voix parle trop vite; ralentir le son; l’audio est trop rapide; le professeur IA peut-il parler plus lentement; Ça parle trop vite
  the voice talks too fast, is there a slow button; slow down the audio; the audio is too fast; play it slower; can the AI teacher talk slower
  声音太快了可以慢一点吗
bigText
  agrandir les lettres dans l’application; les caractères sont trop petits pour mes yeux; je suis malvoyante, est-ce qu’on peut agrandir les caractères dans les leçons; l’écriture est trop petite; agrandir les caractères sur ma tablette; je vois mal, grossir les lettres; une version pour les malvoyants; ma mère ne lit pas les petites lettres
  the letters are too small for my eyes; make the text bigger; the writing is tiny; enlarge the characters on my tablet; I don’t see well, bigger letters; is there a version for people with poor sight; my elderly mother can’t read small letters in the app
  字太小了怎么变大
lessonDone
  la leçon est marquée comme pas finie; je n’arrive pas à valider ma leçon
  the lesson still says not finished; I can’t pass my lesson; why is the lesson not finished
  课程显示没完成
nearlyPassed
  j’ai eu 79 % et il faut 80; il me manque un point pour valider; laissez-moi passer la leçon
  I got 79% and need 80; one point short of passing; can you let me pass the lesson
  差一分没通过
moreStars
  obtenir plus d’étoiles; à quoi servent les étoiles; avoir trois étoiles dans une leçon
  get more stars; what are the stars for; three stars in a lesson
  怎么得三颗星
lockedLesson
  le niveau suivant est verrouillé; la leçon a un cadenas; pourquoi je ne peux pas ouvrir la leçon suivante; débloquer le niveau 2; j’ai fini toutes les leçons et la suite reste fermée; faire les leçons dans le désordre; choisir n’importe quelle leçon; Pourquoi la leçon suivante est bloquée
  the next level is locked; there’s a padlock on the lesson; why can’t I open the next lesson; unlock level 2; I’ve done every lesson and the next one stays locked; do the lessons in any order; can I pick any lesson
  下一课打不开; 课程锁着
retakeTest
  j’ai raté le test de niveau, puis-je le refaire; y a-t-il un test à la fin du HSK 1
  I failed the test at the end of the level, can I retake it; is there a test at the end of HSK 1
  测试没通过可以再做吗
testInterrupted
  fermer l’application au milieu du test; le test s’est arrêté avant la fin; puis-je sauter une question du test
  close the app in the middle of a test; the test stopped halfway; can I skip a question in the test
  测试做到一半关了
reportMistake
  ma réponse était juste et comptée fausse; signaler une erreur dans une leçon; l’exercice me compte faux alors que j’ai écrit pareil; faute dans une traduction; l’exercice me compte faux; j’ai répondu juste et l’application dit faux, à qui le signaler; signaler une erreur dans un exercice; ma bonne réponse est refusée; à qui dire qu’une bonne réponse est comptée fausse
  my answer was right but marked wrong; there’s a mistake in a lesson, who do I tell; i think it’s right, who do I tell; who do I tell; error in a translation; the app says I’m wrong but I’m right; something is incorrect in the lesson; tell you about a mistake; my answer is right but the app says wrong, how do I report it; report an error in an exercise; a Chinese friend says my answer is correct; the app marked my answer wrong but I think it’s right, who do I tell; the app marked a right sentence wrong, who do I tell; the app marked it wrong but I think it’s right
  我的答案是对的; 题目有错
teacherAbsent
  la prof n’est pas venue au rendez-vous; que faire; le professeur ne s’est pas connecté; le professeur n’est pas venu au cours; la prof ne s’est pas connectée; j’ai attendu et personne n’est venu au cours en visio
  the teacher didn’t turn up for my lesson; the teacher never came to our lesson; nobody was in the classroom; my teacher didn’t turn up for the lesson; the teacher isn’t in the classroom; I waited and nobody came to the video lesson
  老师没来上课; 等了半天老师不在
mergeAccounts
  réunir deux comptes; je me suis inscrit deux fois avec deux adresses
  I have two accounts by mistake, join them; I signed up twice with two addresses
  合并账户
longBreak
  je n’ai pas ouvert l’application depuis deux mois, ai-je tout perdu; pourrai-je revenir plus tard et retrouver mon niveau; est-ce que j’ai tout perdu; que se passe-t-il si je ne me connecte pas pendant un an; arrêter un mois puis reprendre, est-ce que je perds tout; faire une pause pendant le ramadan ou les vacances
  I haven’t opened the app for months, is everything lost; can I stop and come back later; what happens if I don’t log in for a year; stop for a month and come back, do I lose my progress; take a break for Ramadan or the holidays
  很久没用进度还在吗
streak
  j’ai perdu ma série de jours
  I lost my 40 day streak
  连续学习天数没了
childSafe
  est-ce sûr pour mon enfant d’utiliser l’application seul; puis-je voir ce que fait ma fille dans l’application; contrôle parental; est-ce adapté à un enfant de dix ans; L’appli est sans danger pour mon fils
  is it safe for my 9 year old to use this on her own; can strangers write to her; can I see what my daughter is doing in the app; parental controls; is it suitable for a ten year old
  孩子用安全吗
photo
  changer la photo de mon profil
  change my profile picture
  怎么换头像
inviteFriend
  inviter une amie sur l’appli
  invite a friend to the app; Can I invite a friend
  怎么邀请朋友
lessonLength
  combien de minutes dure une leçon; mettre une leçon en pause; combien de temps dure une leçon; durée moyenne d’une leçon; une leçon prend combien de minutes
  how many minutes is one lesson; pause a lesson; how long is one lesson; how long does a lesson take; average length of a lesson
  一课要多长时间
repeatLesson
  refaire une leçon terminée; revenir en arrière dans une leçon; refaire une leçon sans perdre mes points; revenir à la leçon d’avant parce que celle-ci est trop dure; revenir à la question précédente; réentendre les mots de la leçon; je peux refaire la leçon; refaire une leçon où j’ai fait des fautes; recommencer la leçon
  go back to a lesson I already finished; repeat a lesson; can I repeat a lesson I’ve finished; redo a lesson without losing my points; go back to the lesson before because this one is too hard; hear the words of the lesson again; can I do the lesson again; repeat a lesson after many mistakes; redo a lesson; Can I do a lesson twice
  可以再学一次吗
resume
  retrouver où je me suis arrêté dans ma leçon; j’ai fini une leçon, où aller ensuite; reprendre là où je m’étais arrêté; prochaine leçon; ma prochaine leçon; continuer ma leçon
  I can’t find where I stopped in my lesson; I finished one lesson, where do I go next; get back to where I left off; next lesson; my next lesson; continue my lesson
  怎么继续上次的课
lostPlace
  je suis revenu à la première leçon, ai-je tout perdu; mes leçons ont disparu; je ne retrouve plus la leçon d’hier; ma progression est à zéro
  I’m back at the first lesson, did I lose everything; I pressed something and my lessons are gone; my lessons have disappeared; I can’t find yesterday’s lesson; my progress shows zero; it reset me to the beginning
  我的进度不见了; 回到了第一课
chooseTeacher
  choisir une femme comme professeur; changer de prof; des professeurs disponibles le soir; les professeurs parlent-ils français; est-ce qu’il y a des professeurs disponibles après; je préfère une femme comme professeur; choisir une enseignante; mon professeur va trop vite, en changer
  can I choose a lady as my teacher; change teacher; are teachers free in the evening; do the teachers speak English; are the teachers Chinese, and do they speak English too; I’d prefer a woman as my teacher; my teacher is nice but too fast, can I change; pick my own teacher
  可以选老师吗; 换老师
teacherQualified
  les professeurs sont-ils diplômés; qui sont les professeurs; quelle formation ont les professeurs
  are the teachers qualified or certified; who are the teachers; what training do the teachers have
  老师有资格证吗
noCamera
  cours sans vidéo avec le professeur
  lesson with the teacher without video; I don’t like to be seen; can the teacher call me without video, i don’t like to be seen
  不开摄像头可以吗
refund
  j’ai payé deux fois, remboursement; puis-je être remboursé si ça ne me plaît pas
  I paid twice, how do I get a refund; how do I get one of them refunded; can I get my money back if I don’t like it
  怎么退款
classProgress
  suivre les progrès de mes élèves dans l’application; est-ce que je peux suivre leurs progrès dans l’appli; suivre tous mes élèves au même endroit; voir les résultats de mon groupe; tableau de bord pour enseignant; suivre les progrès d’un club
  see my pupils’ progress in the app; follow all my pupils in one place; see how my group is getting on; a dashboard for teachers; track the progress of a club
  怎么看学生的进度
whoReads
  qui lit les messages que j’écris ici; gardez-vous les questions que je pose; Korva AI garde-t-il ce que j’écris; mes conversations sont-elles lues; puis-je parler de ma santé ici; est-ce confidentiel; effacer l’historique de mes conversations avec Korva
  who reads what I write here; do you keep the questions I ask; are my chats read by anyone; does Korva AI store what I write; can I tell you about my health; is this chat confidential; clear the history of our conversation
  谁会看我写的消息
voiceKept
  gardez-vous ma voix quand je m’enregistre
  do you keep recordings of my voice
  你们保存我的录音吗
micOptional
  l’appli demande le micro, est-ce obligé
  do I have to allow the microphone
  一定要开麦克风吗
findPage
  où est la page des bourses; où voir la liste des villes; retrouver la page sur les machines agricoles; où est-ce qu’on voit les bourses dans l’application; je ne trouve plus la page des bourses; je suis venu pour les bourses et je ne vois que des leçons; où sont les universités; où sont les articles sur la culture
  where did the scholarships page go; where is the list of cities; where is the part about farming machines; i only wanted to see the list of cities, where is it; I can’t find the scholarships page any more; I came for the scholarships and only see lessons; where are the universities; where are the articles on Chinese culture
  奖学金页面在哪儿; 城市列表在哪儿
contact
  parler à une vraie personne de l’équipe; contacter KorvaNest; à qui écrire en cas de problème; votre numéro de téléphone; je voudrais de l’aide d’un humain; laisser un avis; parler à un humain; joindre quelqu’un de l’équipe; contacter le support; le service client; votre adresse e-mail; numéro de téléphone de KorvaNest; comment vous joindre; je veux parler à quelqu’un de l’équipe
  how do I reach a real person; contact support; who do I write to; your phone number or email; talk to somebody at KorvaNest; I need help from a human; give feedback; complain about the app; talk to a human; reach somebody from the team; customer service; your e-mail address; contact KorvaNest; KorvaNest phone number; how can I reach you; is there a phone number I can call; I want to talk to someone from your team
  怎么联系你们
suggestion
  j’ai une idée pour l’application; proposer une amélioration; je peux aider à traduire l’appli; faire un don; j’ai une suggestion; une suggestion
  I have a suggestion for the app; suggest an improvement; I could help translate the app; can I donate; I have a suggestion
  我有一个建议
noReplyYet
  j’ai écrit à l’équipe et pas de réponse; quand l’équipe répond-elle; mon message est resté sans réponse
  I wrote to the team and got no reply; when does the team answer; nobody answered my message
  团队没有回复
skipExercises
  sauter les exercices d’écriture
  can I skip the writing exercises
  可以跳过写字练习吗
lostLives
  j’ai fait des fautes et l’exercice est revenu au début
  the game went back to the start after my mistakes
  错了几次又从头开始
levelSteps
  différence entre le niveau 2 et le niveau 3; concrètement, que sait-on dire au HSK 1; à quoi correspond chaque niveau
  difference between level 2 and level 3; what can I actually say after HSK 1; what does each level let me do
  二级和三级有什么不同
whichPhone
  utiliser l’application sur un vieil ordinateur; est-ce qu’il peut suivre les leçons quand même; ça marche sur ordinateur portable; sur tablette ou seulement sur téléphone; ça marche avec Safari ou Firefox; l’application ne s’ouvre pas sur mon vieux téléphone; sur iPad; utiliser l’application sur une tablette
  use it on an old computer; does it work on a computer; does it work on a laptop; on a tablet or only on phones; does it work with Safari or Firefox; the app won’t open on my old phone; does it work on iPad; does it work on a tablet; does it work on my computer
  旧电脑能用吗
hidePinyin
  cacher le pinyin pour lire les caractères; Je peux enlever le pinyin
  hide the pinyin so I have to read the characters
  可以隐藏拼音吗
withoutPinyin
  quand arrêter le pinyin; lire sans pinyin; à partir de quand se passe-t-on du pinyin
  when can I stop using pinyin; read without pinyin; how long until I don’t need pinyin
  什么时候可以不看拼音
orWords
  différence entre 还是 et 或者; comment dire ou en chinois
  difference between 还是 and 或者; how to say or in Chinese
  还是和或者有什么不同
againWords
  différence entre 又 et 再; dire encore en chinois
  difference between 又 and 再; how to say again
  又和再有什么不同
howManyWords
  différence entre 几 et 多少
  difference between 几 and 多少
  几和多少有什么不同
aLittle
  différence entre 有点儿 et 一点儿; dire un peu
  difference between 有点儿 and 一点儿; say a little
  有点儿和一点儿有什么不同
progressive
  être en train de en chinois; à quoi sert 着
  how to say I am doing something right now; what is 着 for
  正在怎么用; 着怎么用
guo
  différence entre 过 et 了; dire j’ai déjà et je n’ai jamais
  difference between 过 and 了; say I have been and I have never
  过和了有什么不同
direction
  dans quel sens écrit-on le chinois; de droite à gauche ou de haut en bas
  which direction is Chinese written; right to left or top to bottom; Do you read Chinese from right to left
  中文从哪边开始写
speakers
  combien de personnes parlent chinois; où parle-t-on mandarin; Combien de gens parlent chinois dans le monde
  how many people speak Chinese; where is Mandarin spoken
  多少人说中文
newHsk
  le nouveau HSK à neuf niveaux; le HSK a-t-il changé
  new HSK with nine levels; has the HSK changed
  新HSK; HSK改革
examDay
  que faut-il apporter le jour du HSK; le jour de l’examen; combien de temps dure l’examen du HSK; qu’apporter à l’examen HSK; la durée de l’épreuve; peut-on utiliser un dictionnaire pendant le HSK
  what do I bring on the day of the exam; HSK exam day; how long is the HSK exam; what do I need to bring to the HSK exam; how many minutes does the test last; can I use a dictionary during the HSK
  考试那天带什么; HSK考试多长时间; 考试带什么
examEve
  j’ai le HSK demain, un conseil; je stresse avant l’examen; la veille de l’examen; derniers conseils pour le HSK; je panique avant mon HSK
  my HSK is tomorrow, any tips; I’m nervous about the exam; the night before the exam; last-minute advice for HSK; my HSK exam is next week and I’m panicking
  明天考HSK，有什么建议
hskAbroad
  le HSK est-il reconnu au Canada; le HSK est-il reconnu par les employeurs; le HSK est-il valable dans tous les pays
  is HSK recognised in Canada; do employers recognise HSK; is HSK valid in every country
  HSK在国外承认吗; 公司认HSK吗
examAtHome
  passer le HSK à la maison; HSK en ligne; passer l’examen depuis chez moi
  take HSK at home; HSK online; sit the exam from home
  在家考HSK
motivation
  je perds la motivation; j’ai envie d’abandonner le chinois; je n’avance plus; je ne comprends rien après un mois de cours, est-ce normal
  I’m losing motivation; I want to give up Chinese; I feel stuck and don’t improve; is it normal that I understand so little after a month of learning
  不想学了; 没有动力
plateau
  j’étudie tous les jours mais je ne progresse plus; j’ai l’impression de stagner; mon chinois n’avance pas
  I study every day but I’m not getting better; I feel stuck at the same level; my Chinese isn’t improving; I’ve been studying for two years and I’m stuck
  学了很久没有进步
wordsToSentences
  je connais des mots mais je n’arrive pas à faire des phrases; passer des mots aux phrases; construire mes propres phrases; allonger mes phrases en chinois
  I know words but can’t make sentences; get from words to sentences; make sentences of my own; make longer sentences in Chinese
  会单词不会造句
schedule
  un programme pour apprendre le chinois chaque semaine; organiser mes révisions; avancer un peu chaque semaine; un bon objectif pour le premier mois; Vous pouvez me faire un planning pour apprendre
  a weekly plan for learning Chinese; how do I organise my study; make a little progress each week; a good goal for my first month; Can you make me a study plan
  学习计划怎么安排
bestTime
  quel moment de la journée pour étudier; apprendre le matin ou le soir
  best time of day to study; learn in the morning or in the evening
  什么时间学习最好
otherApps
  peut-on apprendre le chinois seulement avec une application; apprendre avec des vidéos youtube ou des podcasts; cette autre application apprend-elle vraiment le chinois; combiner deux applications; la meilleure application pour apprendre le chinois; quelle application pour apprendre le chinois; meilleure appli de chinois; prendre un prof ou une appli; professeur ou application pour débuter; Duolingo c’est bien pour le chinois
  can I learn Chinese with just an app; learn from youtube videos or podcasts; is one app enough; does a language app really teach you Chinese; use two apps together; the best app to learn Chinese; which app to learn Chinese; best Chinese learning app; should I get a tutor or use an app; a tutor or an app; is Duolingo good for Chinese
  只用应用能学会中文吗; 看视频学中文
forWork
  apprendre le chinois pour mon travail; le chinois professionnel pour mon métier; vocabulaire médical en chinois; des leçons de chinois des affaires; des cours de chinois des affaires
  learn Chinese for my job; Chinese for work with customers; Chinese medical vocabulary; learn Chinese words for nurses; lessons about business Chinese; business Chinese lessons; My company wants me to learn Chinese
  为了工作学中文
tongueTwister
  un virelangue chinois
  a Chinese tongue twister
  绕口令
niceToMeet
  dire enchanté en chinois; ravi de vous rencontrer
  say nice to meet you; pleased to meet you
  认识你很高兴
mealThanks
  remercier pour un repas; dire bon appétit; dire que c’est délicieux; Comment dire que c’était bon
  thank somebody for a meal; say enjoy your meal; say it’s delicious
  谢谢招待怎么说; 很好吃
classHours
  combien d’heures de cours par semaine à l’université; à quelle heure commencent les cours le matin à l’université; cours le matin ou l’après-midi; horaires des cours
  how many hours of class a week at university; how busy is the timetable; what time do lectures start in the morning; classes in the morning or afternoon
  大学一周多少课
courseChoice
  s’inscrire aux cours du semestre; choisir ses matières; changer d’option
  how do you register for courses; choose my classes; drop or add a course; timetable
  怎么选课
arrival
  que faire en arrivant à l’université; quand arriver avant la rentrée; vient-on me chercher à l’aéroport; quand puis-je emménager à la résidence; arriver avant la rentrée; avoir une chambre dès l’arrivée la nuit; l’université vient-elle nous chercher à l’aéroport; premières démarches à l’arrivée; combien de jours avant la rentrée arriver; que se passe-t-il le premier jour à l’université; jour de l’inscription
  what to do when I arrive as a student; how early should I arrive before the semester starts; what to do first when I arrive at university; does the university pick me up at the airport; how early can I move into the dorm; arrive before term starts; do I get a room right away when I arrive at night; first steps on arrival; paperwork when I arrive; what happens on the first day at university; registration day; my daughter starts university, what happens first
  开学以前什么时候到; 学校接机吗
flightForTerm
  quand acheter le billet d’avion pour la rentrée; aller simple ou aller-retour pour étudier; tarif étudiant avec deux valises
  when should we book the flight for university; one way or return ticket for studying; student fare with extra luggage
  什么时候买去学校的机票
studentPermit
  obtenir le titre de séjour; obtenir le titre de séjour étudiant; démarches après l’arrivée à l’université; combien de temps pour le permis de séjour; qu’est-ce qu’un titre de séjour; dans quel délai demander le titre de séjour; carte de séjour pour étudiant; changer le visa X1 en titre de séjour; l’université garde mon passeport pour le titre de séjour
  how do I get the residence permit; how do I get the student residence permit; paperwork after arriving at university; how long does the residence permit take; what is a residence permit; deadline for the residence permit; turn my X1 visa into a residence permit; papers for the residence permit; the university takes my passport for the permit, is that normal
  学生居留许可怎么办
studentPacking
  que mettre dans ma valise pour mon premier semestre; quoi emporter pour un an d’études; quels papiers prendre avec moi à l’université; faut-il apporter des draps; qu’apporter pour ma chambre d’étudiant; valise pour partir étudier; quel ordinateur pour étudier
  what do I pack for my first semester; what to bring for a year at university; which documents do I take with me; should I bring bedding; my suitcase for studying; what to bring for my dorm room; things for my room at university; what should my daughter pack for her studies; packing for university
  留学带什么行李; 要带哪些材料去学校
afterLanguageYear
  passer de l’année de langue à la licence; après mon année de chinois, puis-je rester pour un master; continuer avec un diplôme après les cours de langue; changer d’université après l’année de langue
  move on from the language year to a degree; after my Chinese course can I stay for a master’s; from language student to degree student; switch university after the language year
  学完语言怎么读本科; 语言生转学历生
languageUniversity
  meilleure université pour apprendre la langue chinoise; quelle ville pour apprendre le mandarin sur place; quelle université pour apprendre le chinois; université de langue
  best university to learn Chinese; which city is best to learn Mandarin in; which university to learn Chinese
  学中文去哪所大学好
whatToStudy
  quelles études choisir en Chine pour avoir du travail; quel diplôme utile; étudier pour travailler dans le solaire ou au port; quel diplôme pour travailler au port; bac scientifique avec mention, quelles études; qu’est-ce qu’on peut étudier en Chine; que peut-on étudier en Chine
  what should I study in China to get a job; which degree is useful; what should she study to become a translator; my son did well in science at school, what should he study; what can I study in China; which subjects can I study in China
  在中国学什么专业好找工作
secondDegree
  avoir une bourse quand on a déjà un master; deuxième master avec bourse
  scholarship if I already have a master’s; second degree with a scholarship
  有硕士还能申请奖学金吗
highSchool
  faire une année de lycée en Chine; internat pour adolescent; échange scolaire; une année de lycée à 16 ans; ma nièce lycéenne veut partir un an; année scolaire à l’étranger
  a year of high school in China; boarding school for a teenager; school exchange; a year of high school at 16; secondary school exchange; boarding school in China; my niece wants to go to school there; do A levels in China; I’m 16 and want to go to school there
  高中去中国交流
hostFamily
  trouver une famille d’accueil en Chine
  find a host family in China; live with a Chinese family
  怎么找寄宿家庭
painkillers
  acheter du paracétamol sans ordonnance; médicament contre la douleur à la pharmacie; antibiotiques; antibiotiques sans ordonnance
  buy paracetamol without a prescription; painkillers at the chemist; antibiotics; do I need a prescription for antibiotics
  止痛药要处方吗; 布洛芬
readLeaflet
  notice de médicament en chinois; combien de comprimés prendre; lire l’ordonnance du médecin chinois; antibiotiques
  medicine leaflet in Chinese; how many tablets should I take; read a Chinese prescription; antibiotics
  药怎么吃; 一天吃几次
stomach
  j’ai la diarrhée; mal au ventre depuis le restaurant; intoxication alimentaire; demander un médicament contre la diarrhée; mon fils vomit; éviter la diarrhée; mal au ventre après le restaurant; J’ai mal au ventre depuis hier, je suis en Chine
  I have diarrhoea; upset stomach since the restaurant; food poisoning; medicine for diarrhoea at the pharmacy; upset stomach; my son is vomiting; avoid getting a stomach bug; diarrhoea after street food; upset stomach after a meal
  拉肚子怎么办; 食物中毒
urgentSigns
  urgence : quelqu’un va très mal; douleur dans la poitrine; mon mari ne respire pas bien; il a perdu connaissance; appeler une ambulance sans parler chinois; crise cardiaque; quelqu’un s’est évanoui; mon père fait un AVC; attaque cérébrale; ma fille ne respire plus; il est inconscient; convulsions; saignement pendant la grossesse; ma femme enceinte saigne; crise d’épilepsie; overdose
  somebody is seriously ill, what do I do; chest pain; can’t breathe; he fainted; my arm is numb; call an ambulance without Chinese; heart attack; somebody collapsed; stroke; my father is having a stroke; she stopped breathing; he is unconscious; seizure; bleeding while pregnant; my pregnant wife is bleeding; not breathing; overdose
  胸口疼; 呼吸困难; 晕倒
brokenBone
  ma fille s’est cassé le bras; fracture; chute dans l’escalier; accident à l’école, qui paie; mon père est tombé et sa hanche lui fait mal; ma femme est tombée et ne peut plus marcher; je me suis foulé la cheville; entorse
  my daughter broke her arm; I think my ankle is broken; fell down the stairs; accident at school, who pays; my elderly father fell and his hip hurts; my wife fell and can’t walk; I sprained my ankle
  骨折怎么办; 孩子在学校受伤
wound
  je me suis coupé, faut-il des points; soigner une coupure; plaie qui saigne
  I cut my finger, do I need stitches; treat a cut; a wound that bleeds
  手切伤了怎么办
bloodGroup
  groupe sanguin rare; drépanocytose et voyage en Chine; rhésus négatif
  rare blood group; sickle cell disease and travelling to China; rhesus negative
  稀有血型; Rh阴性
hospitalStay
  être hospitalisé en Chine; se faire opérer sur place ou rentrer; que se passe-t-il quand on reste à l’hôpital; se faire opérer en Chine ou rentrer
  stay in hospital in China; have an operation there or fly home; what happens if I’m admitted to hospital; surgery in China or fly home; my husband needs an operation
  住院要带什么; 在中国做手术
hospitalQuality
  les hôpitaux chinois sont-ils bons; quel hôpital choisir en Chine; peut-on faire confiance aux médecins chinois; y a-t-il de bons hôpitaux à Kunming
  are Chinese hospitals good; which hospital should I choose; can I trust Chinese doctors; are there good hospitals in Kunming
  哪个医院好
sickNote
  certificat médical pour mon employeur ou l’université; demander un arrêt de travail au médecin; justifier une absence pour maladie
  doctor’s note for my boss or university; ask a doctor for sick leave; proof that I was ill
  怎么开病假条
hospitalInvoice
  facture de l’hôpital pour mon assurance; se faire rembourser les soins; papiers à demander à l’hôpital
  hospital invoice for my insurance; claim back medical costs; papers to ask the hospital for
  医院发票和保险报销
jetLag
  fatigue du décalage horaire; mon bébé ne dort plus depuis le décalage horaire; se remettre d’un long vol
  how to get over jet lag; my baby can’t sleep since the flight; jet lag after a long flight
  倒时差
treatmentTrip
  se faire soigner en Chine; opération en Chine pour un malade venu d’Afrique; traitement du cancer là-bas; visa médical
  come to China for medical treatment; surgery in China for my father; cancer treatment there; medical visa; fertility treatment
  外国人去中国看病; 医疗签证
contraception
  acheter des préservatifs ou la pilule en Chine; contraception; pilule du lendemain; acheter des préservatifs; préservatif déchiré; test de grossesse; retard de règles; ordonnance pour la pilule
  buy condoms or the pill in China; morning-after pill; contraception; buy condoms; the condom broke; birth control pill; pregnancy test; my period is late
  避孕药在哪儿买
atm
  retirer de l’argent au distributeur; quelle carte bancaire emporter; combien de frais pour un retrait; distributeur qui accepte Visa; retirer de l’argent; frais de retrait; retirer de l’argent en Chine; retirer des yuans au distributeur; code PIN à quatre ou six chiffres
  withdraw cash from a machine; which bank card to take; fees for taking out cash; cash machine that takes Visa; withdraw money; withdrawal fees; get cash out; withdraw yuan; PIN for my card in China; four or six digit PIN
  怎么取钱
naturalRisks
  tremblements de terre et typhons en Chine; tremblement de terre; que faire pendant un typhon; inondations; typhon annoncé, mon vol est demain; que faire pendant un séisme; inondation
  earthquakes and typhoons in China; earthquake; what to do in a typhoon; floods; I’m scared of earthquakes; typhoon warning and my flight is tomorrow; what do I do in an earthquake; flood; should I worry about earthquakes
  中国有地震吗; 台风
carryPassport
  faut-il toujours avoir son passeport sur soi; contrôle de police sans passeport; garder le passeport sur soi; contrôle de police dans la rue; photocopie du passeport
  do I have to carry my passport; the police stopped me and my passport is at the hotel; do I carry my passport; police check in the street; is a copy of my passport enough
  要随身带护照吗
speakFreely
  peut-on parler de politique en Chine; critiquer le gouvernement sur internet; ce qu’il ne faut pas publier en Chine; sujets à éviter en ligne
  can I talk about politics in China; criticise the government online; what shouldn’t I post in China; topics to avoid online
  在中国可以谈政治吗
sports
  faire du sport en Chine; trouver une salle de sport ou une équipe de football; courir le matin dans la rue
  gym or football team in China; go running in the morning; do sport there
  在哪儿运动; 健身房
footballClub
  mon fils joue au football, un club chinois peut-il le recruter; devenir footballeur en Chine
  my son plays football, do Chinese clubs recruit; football trial in China
  中国足球俱乐部招外国人吗
nationalSport
  quel sport les Chinois aiment-ils le plus; le sport national en Chine; le sport préféré des Chinois; ping-pong; quel sport est le plus populaire en Chine
  what is the most popular sport in China; which sports do Chinese people play; favourite sport in China; table tennis; which sport is most popular in China
  中国人喜欢什么运动
swimThere
  tatouages à la piscine; sources chaudes; aller nager en ville; bonnet de bain obligatoire; J’ai des tatouages, c’est mal vu
  tattoos in swimming pools and hot springs; are tattoos ok in China; go swimming in town; do I need a swimming cap; spa
  有纹身能游泳吗; 泡温泉
callHome
  appeler la famille depuis la Chine; appeler en vidéo moins cher; appeler le Nigeria pour pas cher
  call home from China; cheapest way to phone my family; video call; cheapest way to call Nigeria
  怎么给家里打电话
refundTicket
  se faire rembourser un billet de train; j’ai raté mon train; changer mon billet; rembourser un billet de train réservé par erreur; changer l’heure de mon train
  refund of a train ticket; I missed my train; change my ticket; refund for a train ticket booked by mistake; change the time of my train; refund for a train ticket I booked by mistake
  火车票怎么退; 没赶上火车
soldOut
  plus de places dans le train; train complet, que faire; liste d’attente pour un billet
  the train is sold out; no seats left on the train; waiting list for a ticket
  火车票卖完了怎么办; 候补
childTicket
  billet de train pour un enfant; réduction pour les enfants; tarif senior dans les monuments; ma fille de 5 ans paie-t-elle le train; réduction avec la carte d’étudiant; les enfants paient-ils l’entrée à la Cité interdite; entrée gratuite pour les enfants
  train ticket for a child; do children pay; senior discount at sights; reduced price for over 65s; does my 5 year old need a ticket; student discount; do children pay for the Forbidden City; free entry for kids
  孩子坐火车要买票吗; 老人门票有优惠吗
stationEarly
  combien de temps à l’avance arriver à la gare; combien de temps avant arriver à la gare; contrôle des bagages à la gare; à quelle heure être à la gare; combien de temps avant le train arriver
  how early should I be at the station; luggage check at the station; what time should I be at the station; how long before the train
  提前多久到火车站
whichStation
  de quelle gare part le train; Pékin a plusieurs gares, laquelle; gare de Hongqiao; trouver la bonne gare
  which station does the train leave from; Beijing has several stations, which one; Hongqiao station; find the right railway station
  火车在哪个站; 北京南站还是北京西站
whichAirport
  quel aéroport pour Shanghai; Pudong ou Hongqiao; combien de temps avant être à l’aéroport; changer d’aéroport entre deux vols
  which airport in Shanghai; Pudong or Hongqiao; how early should I be at the airport; change airports between flights; Beijing Capital or Daxing; how early do I have to be at the airport
  浦东还是虹桥; 提前多久到机场
nameOnTicket
  mon nom est mal écrit sur le billet; erreur de passeport sur la réservation; faute dans mon prénom
  my name is spelt wrong on the ticket; wrong passport number on my booking; mistake in my name
  票上名字写错了
domesticFlight
  prendre un vol intérieur; bagages sur les vols chinois; batterie externe en avion; vol retardé; ma valise fait 30 kilos; combien de kilos en soute; poids des bagages
  take a domestic flight; luggage on Chinese flights; power bank on a plane; my flight is delayed; my suitcase weighs 30 kilos; luggage allowance on flights
  坐国内飞机能带多少行李; 充电宝能带上飞机吗
firstFlight
  peur de prendre l’avion seul pour la première fois; premier vol, comment ça se passe; prendre l’avion pour la première fois; mes parents doivent changer d’avion et ne parlent pas anglais; comment se passe une correspondance
  afraid of flying alone for the first time; first time on a plane, what happens; my first flight; how do I change planes; my parents change planes and speak no English
  第一次坐飞机
mealTimes
  à quelle heure mange-t-on en Chine; heure du dîner
  what time do people eat in China; dinner time
  中国人几点吃饭
nap
  les gens font-ils la sieste au travail; sieste après le déjeuner au bureau; mes collègues dorment à midi; dormir à l’école après manger; la sieste au bureau; ils dorment à midi
  do people nap at work; sleep after lunch at the office; my colleagues sleep at noon; nap time at school; sleeping at the office; they sleep at noon
  午休; 中午睡觉
westernFood
  trouver du pain et du fromage en Chine; nourriture occidentale; pain et fromage; supermarché étranger; mes enfants ne mangent pas chinois; acheter du fromage à Shanghai; aliments français introuvables en Chine
  bread and cheese in China; western food in supermarkets; bread and cheese; foreign supermarket; my children won’t eat Chinese food; pizza or burgers; cheddar and British food; buy cheese in Shanghai; food from home I can’t get in China
  哪里买面包和奶酪
coffeeThere
  trouver du bon café; boit-on du café en Chine; un vrai expresso
  can I get a proper coffee; do people drink coffee in China; is it only tea; espresso or latte; oat milk or decaf
  中国有好喝的咖啡吗; 咖啡馆
orderOnline
  commander à manger en ligne; faire livrer ses courses; acheter sur Taobao; application de livraison de repas; livraison de repas; commander à manger à l’hôtel; faire livrer mes courses
  order food online; get groceries delivered; buy on Taobao; food delivery app; takeaway; food delivery; is there Uber Eats; order a meal to my hotel
  怎么点外卖; 外国人怎么用淘宝
secondHand
  acheter un vélo d’occasion; meubles pas chers; revendre mes affaires
  buy a used bicycle; second-hand furniture; sell my things before I leave; buy cheap furniture; is there an IKEA
  哪里买二手自行车
hardToFind
  qu’est-ce qu’on ne trouve pas en Chine; trouve-t-on du déodorant; des tampons ou des serviettes hygiéniques; produits de beauté pour peau noire
  what can’t I buy in China; can I find deodorant; tampons or pads; cosmetics for dark skin; what should I bring because it’s hard to find; do supermarkets have tampons
  在中国买不到什么; 卫生棉条
utilities
  payer l’électricité et l’eau de l’appartement; les charges; payer l’électricité; facture de gaz; eau et charges
  pay electricity and water bills; utilities in my flat; pay my electricity bill; gas bill; water and bills
  怎么交水电费
rubbish
  tri des poubelles; où jeter les ordures à Shanghai; recyclage
  sorting rubbish in Shanghai; where do I put my bins; recycling
  怎么垃圾分类
homeInternet
  installer internet chez moi; avoir la fibre dans mon appartement; box internet
  get internet at home; set up broadband in my flat; wifi for my apartment
  怎么装宽带
takingPhotos
  a-t-on le droit de prendre des photos; photographier les gens; emmener un drone; photos dans les temples
  am I allowed to take photos; photograph people; bring my drone; photos in temples; fly a drone at the Great Wall; Can I take photos of people
  可以拍照吗; 带无人机
strangersBaby
  des inconnus touchent les cheveux de mon enfant; on veut porter mon bébé; tout le monde veut photographier ma fille; tout le monde veut toucher mes enfants blonds
  strangers touch my child’s hair; people want to hold my baby; everybody wants a photo with my daughter; everybody wants to touch my blond kids
  陌生人摸我孩子的头
lgbt
  voyager en couple gay en Chine; deux femmes en couple; couple gay en voyage; deux femmes dans une chambre; être trans en Chine; On est deux hommes en couple, pas de problème en Chine
  travel as a gay couple; is it safe for LGBT people; gay couple travelling; two women in one room; being trans in China
  同性恋在中国
roadAccident
  accident de voiture en Chine; une moto m’a renversé; on a percuté mon scooter; délit de fuite; accident de vélo électrique
  car accident in China; a scooter hit me; somebody hit my e-bike; hit and run; scooter accident
  出了车祸怎么办
dressCode
  comment s’habiller en Chine; peut-on porter un short; comment s’habiller quand on est une femme; shorts et débardeurs; comment s’habiller pour un temple
  how should I dress in China; can women wear shorts or a sleeveless top; is a headscarf fine; what should a woman wear; are shorts ok; headscarf in China; what to wear to visit a temple
  在中国穿什么
religionDress
  porter un turban ou un voile en Chine; foulard islamique à l’université; signes religieux; je suis sikh et je porte un turban
  wear a turban or headscarf in China; hijab at university; religious dress; I’m a Sikh and wear a turban
  在中国戴头巾
sunUmbrella
  pourquoi les femmes ont-elles un parapluie quand il fait beau; pourquoi ne bronze-t-on pas en Chine
  why do women carry umbrellas in the sun; why don’t Chinese people like to tan
  为什么晴天打伞
masks
  pourquoi les gens portent-ils des masques en Chine; le masque dans le métro
  why do people in China wear masks; masks on the metro
  为什么戴口罩
officeClothes
  comment s’habiller au bureau en Chine; jean au travail; tenue de travail en Chine; tenue pour mon premier jour de travail
  what to wear to the office in China; jeans at work; dress code at work; outfit for my first day at work
  上班穿什么
businessVisa
  quel visa pour un voyage d’affaires; lettre d’invitation pour le visa; visa pour aller à la foire de Canton; Quel visa pour aller voir des fournisseurs
  visa for a business trip; letter of invitation for a visa; visa for the Canton Fair
  商务签证; 邀请信
passportCopy
  donner une copie de mon passeport à une société chinoise; envoyer mon numéro de passeport pour une invitation; l’usine demande une photo de mon passeport
  give a Chinese company a copy of my passport; send my passport number for an invitation letter; the factory asks for a photo of my passport
  把护照复印件给公司安全吗
arrivalCard
  la carte d’arrivée à remplir; formulaire d’entrée en Chine; formulaire d’arrivée; papier à remplir dans l’avion; carte d’entrée en ligne; faut-il remplir un formulaire de santé à l’arrivée
  arrival card; form to fill in when entering China; arrival form; form to fill in on the plane; entry card online; what do they ask at immigration; do I have to fill in a health form on arrival
  入境卡怎么填
borderTime
  combien de temps pour passer le contrôle des passeports; que demande la police à l’arrivée; file à l’immigration; faut-il un billet de retour pour entrer en Chine; quels papiers montrer en atterrissant; contrôle des passeports à l’arrivée
  how long does the passport check take; what do they ask at the border; queue at immigration; do they take fingerprints; do I need a return ticket to enter; which documents do I show when I land; what happens at passport control; immigration at the airport
  入境要多久; 海关会问什么
landBorder
  entrer en Chine par la route; passer la frontière depuis le Vietnam ou le Laos; frontière terrestre
  enter China overland; cross the border from Vietnam or Laos; land border
  从陆路进中国
marryInChina
  épouser une Chinoise; se marier en Chine, quels papiers; papiers pour se marier; Comment se marier en Chine avec une Chinoise
  marry my Chinese girlfriend; getting married in China, which papers; marry a Chinese woman; papers for getting married
  跟中国人结婚要什么手续
childNationality
  mon enfant né en Chine est-il chinois; double nationalité; mon mari est chinois, quelle nationalité aura notre bébé
  is my child born in China Chinese; dual nationality; my husband is Chinese, which nationality will our baby have
  在中国出生的孩子是什么国籍
leaveLuggage
  où laisser mes valises quelques heures; consigne à bagages; laisser ma valise à la gare; garder mes bagages après l’hôtel; casiers à la gare
  where can I leave my luggage for a few hours; leave my suitcase at the station; luggage storage; keep my bags after checkout; lockers at the station
  行李寄存
coeliac
  manger sans gluten en Chine; je suis cœliaque; allergie au gluten; manger sans blé
  gluten free in China; I’m coeliac, food without wheat; gluten allergy; what can I eat without wheat
  不能吃面粉; 无麸质
bankChange
  mon fournisseur a changé de compte bancaire par e-mail; nouveau RIB du fournisseur, est-ce une fraude; nouveau RIB du fournisseur par mail
  my supplier changed his bank account by email, should I trust it; new bank details; new account number from my supplier, is it fraud; he wants the money in an account in Hong Kong; supplier’s new bank details by email
  供应商换了银行账户
containerPrice
  combien coûte un conteneur; que contient un conteneur de 20 pieds; prix du transport; combien de chaises dans un conteneur; quelle taille de conteneur choisir; envoyer une palette en Europe, quel prix; prix d’un conteneur de 20 pieds de Shanghai en Europe; ai-je besoin d’un conteneur entier; ma commande fait trois mètres cubes; partager un conteneur; groupage maritime; prix d’un conteneur pour Dakar
  how much is a container; size of a 20 foot container; cost of sending goods by train or ship; how many chairs fit into a container; which container size do I need; price of sending a pallet to Europe; cost of shipping a 20ft container from Shanghai; do I need a whole container; my order is three cubic metres; share a container; less than a container load; how much to ship a container to Lagos
  一个集装箱多少钱; 20尺柜多大
yiwu
  comment se passe un voyage d’achat à Yiwu; le marché de Yiwu; c’est quoi Yiwu; combien de jours rester à Yiwu; Yiwu vaut-il le voyage pour une boutique de cadeaux; le marché géant des petits articles; une semaine à Yiwu pour ma boutique; c’est où Yiwu; pourquoi tous les commerçants parlent de Yiwu; Yiwu, c’est quoi
  buying trip to Yiwu; how does the Yiwu market work; what is Yiwu; how many days do I need at Yiwu market; is Yiwu worth the trip for a gift shop; the giant small goods market; a trip to Yiwu for my shop; where is Yiwu; why do all traders talk about Yiwu; Yiwu market
  义乌市场怎么样
fakeBrands
  acheter des copies de marques pour les revendre; sacs contrefaits; la douane a saisi ma marchandise à cause d’un logo; la douane dit que ce sont des contrefaçons; montres ou sacs de marque pas chers
  buy copies of brands to sell; fake designer bags; customs seized my goods because of a logo; counterfeit goods; customs say the goods are counterfeit; cheap designer watches or bags
  买假名牌卖可以吗
lowerInvoice
  le fournisseur propose une facture plus basse pour la douane; écrire un faux prix sur la facture; payer moins de douane en déclarant moins; déclarer moins à la douane
  the supplier offers to write a lower value on the invoice; false price for customs; pay less duty by declaring less; declare less to customs
  发票少写金额
poorSoil
  améliorer une terre pauvre; engrais et compost; comment font les paysans chinois; faire pousser plus sur un petit terrain
  my soil is poor, what do Chinese farmers do; fertiliser and compost; grow more on a small plot; better harvest from tired soil
  土地不好怎么办; 堆肥
farming
  les techniques agricoles chinoises; comment les Chinois cultivent; mieux cultiver le riz; méthodes agricoles chinoises
  Chinese farming techniques; how do Chinese farmers grow rice; how to grow rice better; farming methods from China
  中国的农业技术
animalFeed
  nourrir des poulets moins cher; aliments pour bétail; élevage; engraisser des poissons ou des porcs à moindre coût; nourrir mes poules moins cher
  cheaper feed for chickens; feeding livestock or fish; feed fish or pigs for less money; feed my hens for less; livestock feed
  鸡饲料怎么省钱
pigFarm
  techniques chinoises pour élever des porcs; faire du biogaz avec le fumier
  Chinese methods for raising pigs; make biogas from manure
  怎么养猪; 沼气
hotChickens
  mes poules meurent de chaud; élever des poulets dans un pays chaud
  my chickens die in the heat; keep chickens in a hot country
  天热鸡死了怎么办
incubator
  quelle couveuse pour des œufs de poule; incubateur d’œufs; faire éclore des poussins
  which egg incubator should I buy; hatch chicks; incubator for hens’ eggs
  孵化器; 孵小鸡
fishPonds
  garder l’eau propre dans un étang de tilapias; élever des poissons comme en Chine; pisciculture, mes poissons meurent; conseils pour mes bassins de carpes ou de silures; aérateur pour étang; mes poissons meurent; pisciculture
  keep the water clean in a fish pond; raise tilapia the Chinese way; fish farming, my fish are dying; advice for my carp or catfish ponds; aerator for a pond; my fish are dying; fish farm
  怎么养鱼; 鱼塘的水怎么保持干净
mushrooms
  cultiver des champignons à la maison; pleurotes sur de la paille; la technique du juncao; culture de champignons avec peu de terre; pleurotes dans ma cave
  grow mushrooms at home; oyster mushrooms on straw; what is juncao; mushroom farming with little land; oyster mushrooms in my cellar
  怎么种蘑菇; 菌草技术
greenhouse
  construire une serre; serre chinoise
  build a greenhouse; Chinese greenhouse
  大棚怎么建
cv
  écrire un CV pour une entreprise chinoise; faut-il une photo sur le CV; CV en chinois; que mettre dans un CV pour la Chine; envoyer mon CV en Chine; modèle de CV
  write a CV for a Chinese company; photo on my CV; résumé in Chinese; what goes into a CV for China; send my CV to China; CV template
  简历怎么写
jobOffers
  trouver un emploi en Chine; où trouver des offres d’emploi en Chine; site pour chercher un emploi en Chine; cette offre d’emploi est-elle vraie; trouver un poste d’ingénieur; mon mari cherche du travail à Pékin; emploi pour mon conjoint; quels métiers pour les étrangers en Chine; chances de trouver un emploi comme développeur; travailler dans l’informatique à Shenzhen; recherche d’emploi comme graphiste ou comptable; comptable sans chinois, ai-je une chance là-bas; je cherche du boulot en Chine; quels métiers recrutent en Chine; envoyer ma candidature en Chine; partir travailler en Chine, est-ce réaliste; ce que les entreprises chinoises attendent d’un étranger; je veux m’expatrier en Chine pour travailler; postuler dans une entreprise chinoise; un étranger trouve-t-il facilement du travail en Chine; est-ce facile de trouver un emploi en Chine; trouver un travail en Chine; trouver du travail en Chine
  find a job in China; where do I find job offers in China; job websites; website to look for work in China; is this job offer real; find a job as an engineer; my husband is looking for work in Beijing; job for my partner; can you help me find work; which jobs can foreigners do in China; chances of a job as a web developer; work in computing in Shenzhen; job hunting as a designer or accountant; accountant without Chinese, do I stand a chance there; I’m looking for work in China; who is hiring foreigners in China; apply for jobs in China; go and work in China, is it realistic; which skills are in demand in China; what do Chinese companies look for in foreigners; I want to move to China for work; apply to a Chinese company; can foreigners get a job in China easily; is it easy to get a job in China; how easy is it for foreigners to find work; get a job in China
  在哪儿找工作; 程序员在中国好找工作吗; 外国人能做什么工作
jobAgency
  payer une agence pour trouver un emploi en Chine; on me demande des frais pour un poste; un recruteur me demande de l’argent; on me demande de l’argent pour un emploi
  pay an agency to get a job in China; they want a fee before they hire me; a recruiter asks me for money; they ask me for money for a job
  找工作要付中介费吗
qixi
  la Saint-Valentin chinoise; c’est quoi Qixi; la Saint-Valentin en Chine; le 14 février là-bas; Saint-Valentin en Chine; les étoiles amoureuses
  Chinese Valentine’s Day; what is Qixi; Valentine’s Day in China; 14 February there; Valentine’s in China; the star lovers
  七夕是什么
singlesDay
  c’est quoi le jour des célibataires; les soldes du 11 novembre en Chine; la grande journée de promotions
  what is Singles’ Day; the big sale on 11 November; double eleven sales
  双十一是什么
newYearClothes
  comment s’habiller pour le nouvel an chinois; porter du noir au nouvel an; que porter le soir du nouvel an chinois; quelle couleur porter au nouvel an chinois
  what to wear to a Chinese New Year dinner; can I wear black; what colour to wear at Chinese New Year
  过年穿什么
firstNewYear
  premier Nouvel An chinois dans ma belle-famille; fêter le Nouvel An chez des amis chinois, comment faire; invité pour le réveillon du Nouvel An chinois; invité pour le nouvel an chinois, que porter et qu’apporter; passer le nouvel an chez des amis chinois
  first Chinese New Year with my in-laws; spend New Year with a Chinese family, what do I do; invited for New Year’s Eve dinner; invited for Chinese New Year, what do I wear and bring; spend New Year with a Chinese family
  第一次去婆家过年
luckDoor
  pourquoi un caractère à l’envers sur la porte; les papiers rouges autour des portes; le caractère fu; le mot à l’envers sur les portes; pourquoi 福 est-il à l’envers; le caractère collé sur les portes; décorer la porte au nouvel an; que veut dire fu; décorer la maison pour le nouvel an chinois; que veut dire le caractère 福; un tatouage 福
  why is there an upside-down character on the door; red paper strips round the door; the fu character; the word upside down on the doors; why is 福 upside down; the character on people’s doors; decorate the door for New Year; what does fu mean; decorate my house for Chinese New Year; what does the character 福 mean; a 福 tattoo
  福字为什么倒着贴; 春联
callFriend
  appeler un ami chinois par son nom ou son prénom; Li Wei, je dis Li ou Wei; comment appeler une amie chinoise; utiliser le prénom
  do I call my Chinese friend by the first or last name; Li or Wei; what do I call a Chinese friend; use somebody’s first name
  怎么叫中国朋友的名字
callBoss
  comment appeler mon chef chinois; par quel nom m’adresser à mon patron; dire monsieur le directeur en chinois; appeler ses collègues; mon patron m’appelle Xiao Wang; que veut dire xiao devant mon nom; comment m’adresser à mon directeur chinois; s’adresser à des collègues chinois par mail; saluer mon nouveau chef chinois le premier jour
  what do I call my Chinese boss; how to address my manager; say director or manager with a name; what to call colleagues; my boss calls me Xiao Wang; what does xiao before my name mean; how to address my Chinese director; address Chinese colleagues in an email; greet my new Chinese manager on the first day; How should I address my Chinese boss
  怎么称呼老板
angryBoss
  mon chef chinois crie sur tout le monde; mon patron me critique devant les autres; mon patron est très dur avec l’équipe
  my Chinese boss shouts at everybody; my manager criticises me in front of others; my boss is very harsh with the team
  老板骂人怎么办
hospitalGift
  que dire et offrir à un malade chinois à l’hôpital; bon rétablissement; mon ami chinois est malade, que lui apporter; quelle soupe pour une voisine malade; visite à un collègue hospitalisé
  what to bring a sick Chinese friend in hospital; get well soon; my Chinese friend is ill, what do I take; visit somebody in hospital; what soup can I take to a sick neighbour; visit a colleague in hospital
  看病人送什么; 早日康复
childGift
  quel cadeau pour un enfant chinois; cadeau pour la fille de mes amis chinois; jouet pour l’enfant de mes amis chinois
  present for a Chinese child; present for my Chinese friends’ daughter; toy for my Chinese friends’ child
  送孩子什么礼物
goGame
  comment joue-t-on au go; les règles du go; le jeu avec des pierres noires et blanches; jeu de go pour débutants
  how do you play go; rules of go; the game with black and white stones; go for beginners
  围棋怎么玩
chineseChess
  règles des échecs chinois; à quoi jouent les vieux messieurs dans les parcs; échecs chinois; le jeu des messieurs dans le parc
  rules of Chinese chess; what board game do old men play in the parks; Chinese chess; the game the men play in the park
  象棋怎么下
hanfu
  les vêtements traditionnels chinois; hanfu et qipao; un étranger peut-il en porter; porter un qipao à une soirée sans être chinoise; louer un costume traditionnel; la longue robe rouge chinoise
  traditional Chinese clothes; hanfu and qipao; may a foreigner wear them; wear a qipao to a party if I’m not Chinese; is it offensive to wear Chinese dress; rent a costume; the long red Chinese dress
  汉服和旗袍
lunarCalendar
  comment marche le calendrier lunaire; pourquoi la date du nouvel an change; quelle année est-ce dans le calendrier chinois; pourquoi les dates des fêtes changent; calendrier chinois
  how does the lunar calendar work; why does the date of New Year change; what year is it in the Chinese calendar; moon calendar; why do festival dates move; Chinese calendar
  农历是什么; 为什么春节日期不一样
otherNewYears
  le Têt et le Nouvel An chinois, est-ce la même chose; Nouvel An chinois ou lunaire
  is Tet the same as Chinese New Year; Chinese New Year or Lunar New Year, which is right
  越南新年和春节一样吗
chinaJapan
  différence entre la culture chinoise et la culture japonaise; la Chine et le Japon, est-ce pareil; Chinois ou Japonais, comment distinguer
  difference between Chinese and Japanese culture; are China and Japan alike; how is China different from Japan
  中国文化和日本文化有什么不同
pandaFacts
  combien pèse un panda; que mangent les pandas; exposé sur le panda; où vivent les pandas; combien reste-t-il de pandas; ma fille prépare une présentation sur les pandas; pourquoi le panda est-il le symbole de la Chine
  what do pandas weigh; what do pandas eat; how many pandas are left; school project about pandas; where do pandas live; facts about pandas; my daughter has a presentation on pandas; why is the panda the symbol of China
  大熊猫多重; 熊猫吃什么
flag
  que signifie le drapeau chinois; les étoiles du drapeau
  meaning of the Chinese flag; stars on the flag
  中国国旗的意思
nationalFlower
  quelle est la fleur nationale de la Chine; que signifient le lotus et la pivoine
  what is China’s national flower; what do the lotus and the peony mean
  中国的国花是什么
learnCooking
  apprendre la cuisine chinoise sur place; école de cuisine pour étrangers; cours de raviolis avec des enfants; apprendre à faire des raviolis sur place
  cooking school in China for foreigners; learn Chinese cooking there; dumpling class with our kids; where can we try making dumplings
  去中国学做菜
myBooking
  voir l’heure de mon cours avec le professeur; comment entrer dans la salle de cours; retrouver le nom de mon professeur; combien de temps avant mon cours avec la prof; c’est quand mon prochain cours
  what time is my lesson with the teacher; how do I join the video lesson; find my teacher’s name again; who is my teacher; how long until my lesson with the teacher; when is my next lesson
  我的课几点; 怎么进教室
callTrouble
  je n’entends pas le professeur pendant le cours en vidéo; la vidéo du cours ne marche pas; la caméra ne marche pas pendant le cours
  I can’t hear the teacher in the video lesson; the video call doesn’t work; the teacher can’t see me; my camera doesn’t work in the lesson
  上课听不到老师; 视频不能用
lessonTool
  le cours avec le professeur est-il sur Zoom; faut-il une webcam; quel logiciel pour le cours en vidéo; de quoi ai-je besoin pour le cours en direct
  is the lesson with the teacher on Zoom; do I need a webcam; which software for the video lesson; what do I need for a live lesson; What do I need for the video lesson
  上课要用什么软件; 要摄像头吗
lessonLimit
  combien de cours par semaine avec un professeur; garder le même professeur chaque semaine; réserver plusieurs cours d’avance; limite de réservations
  how many lessons a week with a teacher; have the same teacher every week; book several lessons ahead; limit on bookings
  一个星期能约几节课
roomOpens
  je suis en retard pour mon cours, puis-je encore entrer; quand ouvre la salle du cours; entrer en avance dans la classe; je n’ai pas reçu le lien du cours
  I’m late for my lesson, can I still join; when does the classroom open; how early can I enter the room; I didn’t get the link to my lesson
  迟到了还能进教室吗
noNameNeeded
  dois-je donner mon vrai nom; le professeur voit-il mon numéro de téléphone; rester anonyme; quelles informations demandez-vous pour un cours
  do I have to give my real name; does the teacher see my phone number; stay anonymous; what details do you ask for to book
  要用真名吗
lessonForTwo
  un cours pour deux avec le professeur; prendre le cours avec ma femme; cours de groupe
  a lesson for two with the teacher; take the lesson together with my wife; group lesson
  两个人一起上课
teacherHelps
  le prof peut-il m’aider pour mes devoirs; le professeur prépare-t-il au HSK; que fait-on pendant le cours; le professeur donne-t-il des devoirs
  can the teacher help with my homework; does the teacher prepare me for HSK; what happens in a lesson with the teacher; does the teacher give homework
  老师可以帮我准备考试吗
explainExercise
  je ne comprends pas un exercice, qui peut m’expliquer; aide pour une leçon
  I don’t understand an exercise, who can explain it; help with a lesson
  不懂这道题谁能解释
beyondHsk3
  des leçons pour le HSK 4; que faire après le HSK 3 dans l’application; et après les leçons du HSK 3
  lessons for HSK 4; what is there after HSK 3 in the app; what comes after HSK 3 lessons
  有HSK四级的课吗
lessonsInEnglish
  les leçons sont-elles en anglais; pourquoi les leçons sont-elles en français
  are the lessons in English; why is the lesson in French; why are the lessons in French and not in English
  课程有英文的吗
fromEnglish
  apprendre le chinois à partir de l’anglais; avoir les explications en anglais; changer la langue des leçons; les leçons en anglais plutôt qu’en français; je préfère des explications en anglais, est-ce possible dans les réglages
  learn Chinese from French instead; explanations in another language; change the language of the lessons; have the lessons explained in English; I’d rather have explanations in French, can I set that
  用英语学中文
lessonRecorded
  mon cours avec le professeur est-il enregistré; revoir la vidéo du cours
  is my lesson with the teacher recorded; watch the lesson again
  跟老师的课会录下来吗
parentConsent
  ma fille mineure peut-elle prendre un cours avec un professeur; accord parental
  can my child have a lesson with a teacher; parental consent
  孩子跟老师上课要父母同意吗
noDarkMode
  y a-t-il un mode sombre
  is there a dark mode
  有深色模式吗
weWords
  deux façons de dire nous; différence entre 我们 et 咱们; pourquoi deux mots pour « nous »
  two ways to say we; difference between 我们 and 咱们; why are there two words for “we”
  我们和咱们有什么不同
badAtLanguages
  je suis nul en langues, puis-je apprendre le chinois; je n’ai pas de mémoire ni de don; faut-il avoir l’oreille musicale pour les tons; faut-il être doué pour apprendre le chinois; je chante faux, puis-je apprendre les tons
  can I learn Chinese if I’m bad at languages; I was never good at school; do I need a musical ear for tones; I’m tone deaf, can I learn Chinese; do you need talent to learn Chinese; I was terrible at languages at school, can I still do it
  我不会学语言能学中文吗
homeworkHelp
  aider mon enfant à faire ses devoirs de chinois sans parler chinois; ma fille a choisi le chinois au lycée, l’application peut-elle l’aider; Ma fille fait du chinois au collège, comment l’aider
  help my child with Chinese homework if I don’t speak it; my daughter takes Chinese at school, can the app help her
  怎么帮孩子做中文作业
speakNotRead
  je parle un peu chinois en famille mais je ne sais pas lire
  I speak some Chinese from my family but can’t read; heritage speaker
  会说中文但是不认字
otherChinese
  je parle cantonais à la maison, le mandarin sera-t-il plus facile; mes grands-parents parlaient hakka; ma famille parle teochew ou hokkien; du cantonais au mandarin; je comprends le shanghaïen, est-ce que ça aide
  I speak Cantonese at home, will Mandarin be easier; my grandparents spoke Hakka; my family speaks Teochew or Hokkien; from Cantonese to Mandarin; I grew up with Hokkien, will Mandarin feel familiar; does knowing Shanghainese help
  会说粤语学普通话快吗
withoutSight
  je suis aveugle, puis-je apprendre le chinois; malvoyant avec un lecteur d’écran; apprendre sans voir les caractères; le braille chinois; ma fille est aveugle et veut apprendre
  I’m blind, can I learn Chinese; learning Mandarin with a screen reader; visually impaired learner; learn without seeing the characters; Chinese braille; my daughter can’t see and wants to learn
  盲人可以学中文吗
dramas
  apprend-on vraiment en regardant des dramas; apprendre seulement avec des séries; les sous-titres aident-ils à apprendre; regarder des séries chinoises suffit-il; je ne fais que regarder des films chinois
  do I really learn from watching dramas; learn Mandarin only from series; do subtitles help me learn; is watching Chinese shows enough; can I pick up Chinese from TV; I just watch C-dramas, does that count
  看电视剧能学中文吗; 看剧学中文
whichLanguage
  espagnol ou chinois au lycée; quelle langue choisir pour mon fils; allemand ou mandarin en LV2; le chinois est-il plus utile que l’arabe; ma fille hésite entre deux langues
  Spanish or Chinese at school; which language should my son choose; German or Mandarin as a second language; is Chinese more useful than Spanish or French; my daughter can’t decide between two languages
  学西班牙语还是中文
mixingUp
  je mélange l’anglais et le chinois quand je parle; des mots d’une autre langue me viennent; apprendre deux langues en même temps; je confonds le japonais et le chinois en parlant
  I mix English and Chinese when I speak; words from another language come out; learning two languages at the same time; I mix up Korean and Chinese while talking
  同时学两种语言会混吗
noEnglishNeeded
  faut-il parler anglais pour apprendre le chinois; je ne parle pas anglais, puis-je apprendre le chinois
  do I need to speak another language to learn Chinese; I only speak English, can I learn Chinese
  学中文要会英语吗; 不会英语能学吗
firstWord
  quel est le mot le plus utile; un seul mot à apprendre
  most useful word in Chinese; if I only learn one word
  最有用的词是什么
campusInternet
  emporter mon ordinateur à l’université; le wifi du campus; quel ordinateur emporter pour les études; logiciels pour l’université; tablette ou portable; internet dans les chambres d’étudiants
  bring my laptop to university; is the university wifi ok; which laptop and software for my studies; can I use Google Drive for my coursework; internet in the dorm; internet in student rooms
  要带电脑吗; 校园网怎么样
africanStudents
  y a-t-il des étudiants africains; rencontrer des étudiants de mon pays; association d’étudiants de mon pays; quelles villes ont des étudiants de chez moi; la vie d’un étudiant africain; étudiants camerounais à Pékin
  are there African students at the university; meet students from my country; student association of my country; which cities have students from my country; Ghanaian students there; life for African students; what is it like to be an African student in China; are there Kenyan students in Beijing
  有非洲学生吗; 怎么找同国的学生
massage
  un massage chinois contre le mal de dos; Où se faire masser en Chine
  is a Chinese massage good for back pain
  背疼可以按摩吗
physio
  trouver un kinésithérapeute; tendinite; rééducation après une fracture; rééducation après une opération
  find a physiotherapist; tendonitis; rehab after a broken bone; sports injury; physiotherapy after a knee operation
  康复科; 肌腱炎
milk
  peut-on boire le lait; acheter du lait en Chine; lait sans lactose
  can I drink the milk in China; buy milk; lactose-free milk
  中国的牛奶可以喝吗
babyTravel
  voyager avec un bébé en Chine; voyager avec un bébé de quelques mois, est-ce prudent; voyager avec un bébé que j’allaite; long vol avec un nourrisson; poussette ou porte-bébé; peut-on voyager avec un bébé; partir en Chine avec un bébé; lait en poudre et couches pour bébé; voyager avec un bébé; je prends du lait en poudre dans la valise ou on en trouve du bon sur place; couches et lait en poudre; petits pots; lit pour bébé; avion avec un nourrisson; poussette ou écharpe
  travel to China with a baby; is it safe to take a baby of a few months; flying with a baby; travel while breastfeeding; long flight with an infant; pushchair or carrier; is it too early to travel with a baby; can I travel with a baby; China with a baby; milk powder and nappies; travelling with a baby; nappies and formula; baby food; where do I buy baby milk; flying with an infant; pushchair or sling
  带几个月的宝宝旅行安全吗; 奶粉和尿布
oneParent
  voyager seule avec mon enfant qui n’a pas mon nom; autorisation de l’autre parent; lettre du père pour le voyage; sortie de territoire pour un mineur
  travelling alone with my child, different surnames; do I need a letter from her dad; consent letter from the other parent; single parent travelling with a child
  一个人带孩子去中国; 父母同意书
minorAlone
  mon fils mineur peut-il prendre l’avion seul; adolescent qui voyage seul vers la Chine; enfant non accompagné; mon fils de 16 ans part seul, quelles autorisations; autorisation parentale pour un séjour linguistique
  can my 15 year old fly alone to China; unaccompanied minor; teenager travelling by himself; my son is 16 and travels alone, what permission does he need; parental consent for a language stay
  孩子能一个人坐飞机吗
cashForTrip
  faut-il emporter des espèces; combien d’argent liquide emporter pour une semaine; accepte-t-on encore les espèces; payer au marché sans WeChat; peut-on payer en liquide; payer sans téléphone
  do I need cash in China; how much cash should I take for a week; do they take cash anymore; pay at a market without WeChat; can I pay in cash; pay without a smartphone; is China cashless; Should I bring cash
  旅行带多少现金; 还能用现金吗; 没有微信怎么付钱
buyClothes
  où acheter des vêtements ou un manteau sur place
  where can I buy clothes or a warm coat there
  在哪儿买衣服
productionTime
  combien de temps pour fabriquer ma commande; délai de production; en combien de semaines l’usine livre-t-elle; la marchandise part dans 45 jours, est-ce long; délai pour fabriquer 500 sacs; l’usine annonce deux mois
  how long does production take; make 1000 T-shirts; how many weeks does the factory need; the goods will be ready in 45 days, is that long; time to make 500 bags; the factory says two months
  生产要多久; 交货时间
lateOrder
  ma commande est en retard, qu’écrire au fournisseur; la commande devait partir la semaine dernière; l’usine repousse toujours la date; mail pour relancer une usine en retard; Ma commande n’arrive pas
  the factory is late with my order, what do I write; my order is late; my order was supposed to ship last week; the factory keeps delaying; they keep saying tomorrow; chase a supplier about a delay
  工厂晚交货怎么写邮件; 货还没发
priceRaised
  le fournisseur augmente le prix après l’acompte; l’usine veut plus d’argent après la commande; le prix a changé après avoir payé
  supplier raises the price after the deposit; the factory wants more money after I ordered; the price went up after I paid
  付了定金又涨价
parcelCustoms
  payer la douane pour un petit colis de Chine; mon colis est bloqué en douane; frais de douane sur un achat en ligne; mon achat en ligne est bloqué à la douane; mon colis de Chine est bloqué à la douane; la poste me réclame des frais pour un paquet; colis AliExpress taxé; mon colis de Chine est bloqué depuis des semaines; que faire si la douane garde mon paquet venu de Chine
  how to pay customs for a small parcel from China; my parcel is stuck in customs; customs fee for something I bought online; my online order is held by customs; my package from China is stuck at customs; the post office wants a fee for my parcel; taxed on an AliExpress order; my parcel from China has been stuck for weeks; customs kept my package from China
  小包裹怎么交税
askSupplier
  quelles questions poser à un fournisseur; première discussion avec une usine, que demander; liste de questions pour une usine
  what questions should I ask a supplier; first call with a factory, what do I ask; checklist of questions for a factory
  问供应商什么问题
funeral
  que porter et faire à un enterrement chinois; aller à un enterrement chinois; que donner à la famille du défunt; comment se passe un enterrement en Chine
  what do I wear to a Chinese funeral; go to a Chinese funeral; what to give the family of somebody who died; what happens at a Chinese funeral
  参加葬礼穿什么
giftForElder
  cadeau pour mon beau-père chinois de 70 ans; offrir à une personne âgée; 80 ans de la grand-mère chinoise de mon mari; cadeau pour les 60 ans de ma belle-mère chinoise; cadeau pour les grands-parents chinois; rencontrer ma belle-mère chinoise, quoi offrir
  present for my Chinese father-in-law; gift for an old person; my Chinese grandmother-in-law turns 80; birthday present for an old man; gift for my Chinese mother-in-law’s 60th birthday; present for my husband’s Chinese mother; present for Chinese grandparents; meeting my Chinese mother-in-law, what to give
  送老人什么礼物
teacherGift
  cadeau pour la maîtresse chinoise de mon fils; la fête des professeurs; remercier le professeur de chinois de ma fille
  present for my son’s Chinese teacher; Teachers’ Day; thank my daughter’s Chinese teacher
  送老师什么礼物; 教师节
newHomeGift
  cadeau pour la nouvelle maison d’amis chinois; pendaison de crémaillère
  present for Chinese friends who moved house; housewarming
  搬家送什么
thanksCulture
  est-ce vrai que les Chinois disent peu merci; mes beaux-parents ne disent jamais merci; ma famille chinoise ne me remercie pas; dire trop souvent merci; elle ne dit jamais pardon ni merci; il ne dit jamais merci
  is it true that Chinese people don’t say thank you much; my in-laws never say thank you; my Chinese family doesn’t thank me; saying thank you too often; she never says sorry or thank you; he never says thank you
  中国人为什么不常说谢谢
newBabyParty
  comment fête-t-on une naissance en Chine; fête du premier mois d’un bébé; pourquoi offre-t-on des œufs rouges; œufs durs teints en rouge
  how do Chinese families celebrate a new baby; party for a baby that is one month old; the full moon party; why do people give red eggs; eggs dyed red
  满月怎么过
hundredDays
  la fête des cent jours d’un bébé; que dire et offrir pour les 100 jours; que mettre sur une carte de naissance; féliciter une collègue pour son bébé; invité au premier anniversaire d’un bébé chinois, qu’apporter
  a baby’s 100 day party; what to write on a card for a new baby; congratulate a colleague on her baby; invited to a Chinese baby’s first birthday, what to bring
  百日宴; 祝福宝宝
sittingMonth
  rester un mois à la maison après l’accouchement; ma belle-mère ne veut pas que je sorte après la naissance; ne pas se laver les cheveux après un bébé; le mois de repos de la jeune mère; ne pas se laver après l’accouchement; confinement après la naissance
  stay in for a month after giving birth; my mother-in-law won’t let me go out after the baby; not washing your hair after a birth; confinement month for new mothers; no washing after giving birth; confinement after birth
  坐月子
pregnancyFood
  ma femme est enceinte et ses parents lui interdisent des aliments; que manger enceinte selon les Chinois
  my Chinese in-laws forbid foods during pregnancy; what can’t pregnant women eat in China
  怀孕不能吃什么
whyRed
  pourquoi le rouge porte bonheur; la couleur rouge en Chine; écrire un nom en rouge porte malheur; pourquoi des lanternes rouges partout; la signification du rouge pour les Chinois; pourquoi le rouge compte tant en Chine; pourquoi la mariée chinoise est en rouge; pourquoi le rouge est-il si important
  why is red a lucky colour; red everywhere in China; write a name in red ink; why are there red lanterns everywhere; what does red mean to Chinese people; why does red matter so much in China; the importance of red; why do Chinese brides wear red
  为什么红色吉利
nextLevel
  j’ai fini le niveau 1, et maintenant; passer au niveau 2; passer à l’étape suivante; y a-t-il un examen à la fin du niveau 1
  I finished level 1, what next; go on to level 2; how do I get to the next stage; is there an exam at the end of level 1
  学完一级以后呢
writeTeacher
  écrire au professeur avant le cours
  write to my teacher before the lesson
  上课以前怎么联系老师
goHome
  revenir à la page d’accueil
  how do I get back to the home page
  怎么回首页
skipStep
  sauter la chanson ou une étape de la leçon
  can I skip the song or another part of the lesson
  可以跳过歌曲吗
lessonExam
  que se passe-t-il si je rate l’examen d’une leçon; combien faut-il pour valider une leçon; refaire l’examen de la leçon
  what happens if I fail the exam at the end of a lesson; what score do I need to pass a lesson; retake the lesson’s exam
  课后的考试没通过怎么办; 一课要多少分
syllabusFollowed
  vos leçons suivent-elles le programme officiel; l’application suit-elle le HSK
  do your lessons follow the official syllabus; is the app based on HSK
  按官方大纲吗; 课程和HSK一样吗
onlyListening
  m’entraîner seulement à l’écoute dans l’application
  practise only listening in the app; listening exercises
  只想练听力
askName
  demander poliment le nom de quelqu’un
  how do I ask someone’s name politely
  怎么问别人的名字
lateArrival
  arriver en retard pour l’inscription; reporter mes études d’un an; je rate le jour d’inscription; mon vol est retardé pour la rentrée; reporter mon admission d’un an; mon visa n’est pas prêt pour la rentrée
  what happens if I arrive late for registration; defer my place for a year; miss the registration day; arrive after term has begun; defer my admission for a year; my flight is late for registration; visa not ready before classes start
  报到晚了怎么办; 推迟入学
pregnantStudent
  enceinte pendant mes études, vais-je perdre la bourse; étudier avec un bébé; grossesse et université
  lose my scholarship if I get pregnant; study with a baby; pregnant at university; I have a one year old, can I take up my scholarship
  留学时怀孕奖学金怎么办
laundry
  laver son linge en voyage; y a-t-il des laveries
  where can I do my laundry
  在哪儿洗衣服
cardBlocked
  problème de carte ou de distributeur; ma carte bancaire est bloquée et je n’ai plus d’argent; j’ai perdu ma carte bancaire; ma carte a été avalée par le distributeur; plus d’argent en voyage; paiement refusé; le distributeur n’a pas donné les billets; compte débité sans recevoir l’argent; éviter que ma banque bloque ma carte
  my card is blocked or the machine kept it; my bank card is blocked and I have no money; I lost my bank card; the machine swallowed my card; out of money on my trip; my payment was declined; the ATM gave me no money but charged my account; stop my bank from blocking my card abroad
  银行卡不能用了没有钱怎么办
colours
  que signifient les couleurs en Chine; pourquoi ne pas offrir un chapeau vert; une couleur à éviter en Chine; couleur à ne pas porter; le blanc en Chine; pourquoi l’or et le rouge plaisent tant
  what do colours mean in Chinese culture; why no green hat; which colour should I avoid in China; colour not to wear; white in China; why do Chinese people love gold and red
  颜色在中国的意思
colourWords
  les couleurs en chinois; comment dit-on les couleurs; apprendre rouge, bleu et vert
  colours in Chinese; how do you say the colours; teach me the colours; red, blue and green
  颜色怎么说
animalWords
  les animaux en chinois; apprends-moi les animaux; noms d’animaux; chat en chinois; chien en chinois
  animals in Chinese; teach me the animals; names of animals; cat in Chinese; dog in Chinese
  动物怎么说
englishNames
  pourquoi les Chinois ont-ils un prénom anglais; les Chinois prennent-ils un prénom français en France; mon collègue chinois s’appelle Kevin; pourquoi s’appelle-t-elle Lucy si elle est chinoise
  why do Chinese people have English names; do Chinese people take a Western name abroad; my Chinese colleague is called Kevin, is that his real name; why is she called Lucy if she’s Chinese
  中国人为什么有英文名
nanny
  trouver une nounou ou une femme de ménage; comment trouver une ayi; femme de ménage; quelqu’un pour garder le bébé; baby-sitter pour une soirée
  find a nanny or cleaner; how do I hire an ayi; pay a nanny; cleaner for my flat; somebody to look after the baby; babysitter for one evening
  怎么找阿姨; 请保姆
admissionLetter
  j’ai reçu ma lettre d’admission, que faire maintenant; quand arrive la lettre d’admission; lettre d’admission reçue, prochaine étape; je suis admis, que faire maintenant; de l’admission au visa; accepté mais pas encore de visa; pas encore reçu la lettre d’admission en août; j’attends ma lettre d’admission; j’ai été accepté, et maintenant; suite après l’admission; ma fille est acceptée, quelles sont les étapes
  I got my admission letter, what next; when does the admission letter come; I’ve been accepted, what are the next steps; got the offer but no visa yet; from admission to visa; what happens after I’m admitted; my admission letter hasn’t come; when do admission letters arrive; waiting for my admission letter; I’ve been accepted, now what; next steps after admission; my daughter has been accepted, what are the next steps
  录取通知书什么时候到
uninstalling
  désinstaller l’application; enlever l’appli de mon téléphone; si je supprime l’appli, mon compte reste-t-il ouvert; effacer l’application ferme-t-il mon compte
  uninstall the app; remove the app from my phone; if I delete the app, does my account stay open; does removing the app close my account
  怎么卸载应用
makers
  qui a créé KorvaNest; qui êtes-vous derrière cette application; êtes-vous en Chine ou en France; KorvaNest est-elle une entreprise chinoise; qui a écrit les leçons; qui a fait cette appli; qui a fait cette application; qui est derrière KorvaNest
  who made KorvaNest; who is behind this app; are you in China or in Europe; is KorvaNest a Chinese company; who wrote the lessons; are the lessons made by Chinese people; who made this app
  谁做的这个应用
wishWords
  écrire patience en chinois; espoir, liberté ou famille en caractères chinois; un tatouage qui veut dire patience; le mot sérénité en chinois pour un tatouage; me faire tatouer le mot liberté en chinois; le caractère pour famille, pour un tatouage; écrire famille en chinois pour un tatouage; famille en caractère chinois
  write patience in Chinese characters; hope, freedom or family in Chinese characters; a tattoo that says patience; getting a tattoo of the word patience or calm; write hope in Chinese for a bracelet; the character for family for a tattoo; Chinese character for family; family tattoo in Chinese
  耐心怎么写; 希望和自由怎么写
eatenYet
  que répondre à « as-tu mangé » en chinois; on me demande si j’ai mangé, est-ce une vraie question; que répondre à 你吃了吗; pourquoi me demande-t-on toujours si j’ai mangé; ma collègue me demande toujours si j’ai mangé, est-ce une invitation
  what do you answer when someone says 你吃了吗; do they really want to know if I ate; why do Chinese people ask if I have eaten; have you eaten yet, what do I reply; my colleague keeps asking if I’ve eaten, is she inviting me
  你吃了吗怎么回答; 为什么问吃了吗
breathPairs
  mon enfant confond le b et le p; différence entre b et p en pinyin; je confonds d et t, g et k; b et p, j’entends la même chose; mon fils n’entend pas la différence entre d et t
  my child mixes up b and p; difference between b and p in pinyin; I confuse d and t, g and k; b and p sound the same to me; my son can’t hear the difference between d and t
  b和p有什么不同; 分不清d和t
sungTones
  comment comprend-on les paroles d’une chanson chinoise si les tons comptent; les Chinois comprennent-ils les paroles quand on chante; que deviennent les tons dans une chanson
  how do people understand the words of a Chinese song if tones matter; do Chinese people understand song lyrics without tones; what happens to tones in a song; tones in singing, I sing in a choir
  唱歌没有声调怎么听懂歌词
inLaws
  comment dit-on belle-mère en chinois; la mère de mon mari en chinois; beau-père, gendre et belle-fille en chinois; le mot pour les beaux-parents
  how do you say mother-in-law in Chinese; my husband’s mother in Chinese; father-in-law, son-in-law and daughter-in-law in Chinese; word for in-laws
  婆婆和岳母; 丈夫的妈妈叫什么
meetParents
  rencontrer les parents de ma copine chinoise, est-ce sérieux; ses parents veulent déjà me voir; que signifie être présenté aux parents; première rencontre avec les parents de mon copain; présentation aux parents de mon copain chinois; premier repas avec les parents de ma copine chinoise
  meet my Chinese girlfriend’s parents, is it serious; his parents want to meet me already; what does it mean to be introduced to the parents; first time meeting my boyfriend’s parents; introduced to my Chinese boyfriend’s parents; first meal with my Chinese girlfriend’s parents
  见女朋友的父母
fewHugs
  ses parents chinois ne m’embrassent jamais; les Chinois se font-ils la bise; mes beaux-parents chinois ne me prennent jamais dans leurs bras; ses parents ne m’aiment pas, ils ne m’embrassent pas pour dire au revoir; les Chinois se serrent-ils dans les bras; On se fait la bise en Chine
  his Chinese parents never hug me; do Chinese people hug or kiss; my Chinese in-laws never hug me, don’t they like me; is it normal that they don’t hug goodbye
  中国人为什么不拥抱
impressFather
  faire bonne impression sur le père de ma copine chinoise; plaire à mes futurs beaux-parents
  impress my Chinese girlfriend’s father; make a good impression on my future in-laws
  怎么让女朋友的爸爸喜欢我
dating
  sortir avec une Chinoise, quels usages; premier rendez-vous amoureux, qui paie; comment se passent les relations de couple en Chine; séduire une Chinoise; couple franco-chinois; sortir avec une Chinoise; rencontres amoureuses en Chine
  dating a Chinese man or woman; first date, who pays; how does dating work in China; how do I ask a Chinese girl out; relationship with a Chinese man; go out with a Chinese girl; romance in China
  跟中国人谈恋爱
marriageAge
  à quel âge se marie-t-on en Chine; vivre ensemble avant le mariage; pourquoi mes amies chinoises se marient-elles tard; se marie-t-on jeune en Chine
  at what age do people get married in China; do couples live together before marriage; when do Chinese women marry; do people marry young in China
  中国人几岁结婚
divorce
  le divorce est-il mal vu en Chine; divorcer en Chine
  is divorce frowned upon in China; how do people get divorced there
  离婚
bridePrice
  la dot en Chine; ses parents demandent de l’argent pour le mariage; le caili
  bride price in China; her parents ask for money before the wedding; what is caili
  彩礼
coParents
  comment appeler la mère de ma belle-fille; les parents de mon gendre en chinois; rencontrer les parents de la femme de mon fils; les parents de l’autre côté
  what do I call my daughter-in-law’s mother; my son-in-law’s parents in Chinese; meeting the parents of my son’s wife; the other set of parents
  亲家怎么称呼
measuresForThings
  quel spécificatif pour un pantalon; classificateur pour les vêtements, les chaussures ou les voitures; spécificatif de poisson, table ou chaise; quand utiliser 条, 张 ou 件
  measure word for trousers; classifier for clothes, shoes or cars; measure word for fish, tables or chairs; when to use 条, 张 or 件; measure word for a bottle, a shirt or a knife
  裤子用什么量词; 条和张有什么不同
countingRhyme
  une comptine chinoise pour compter avec ma classe; jeu pour apprendre à compter en chinois aux enfants; une petite comptine des nombres; jeu de nombres pour l’école primaire
  a short Chinese rhyme or counting game for my class; counting rhyme in Chinese; game to teach children the numbers; counting game for primary school pupils
  数数的儿歌; 数字游戏
manyThirdTones
  le 3e ton devient-il toujours un 2e devant un autre 3e ton; est-ce toujours vrai; trois troisièmes tons à la suite; exceptions au changement du troisième ton
  does the third tone always become a second before another third tone; is it always true; three third tones in a row; exceptions to the third tone rule
  三个三声怎么读; 三声总是变二声吗
firstYearMoney
  combien d’argent mettre de côté pour la première année d’études; quel budget si la bourse ne couvre que les frais de scolarité; combien d’économies avant de partir étudier; coût total d’une année d’étudiant; combien prévoir pour la première année de mon fils; combien prévoir pour les premiers mois
  how much money should I save for my first year of study; budget if the scholarship only covers tuition; savings before I leave to study; total cost of a year as a student; living costs with a tuition scholarship; how much should I save for my son’s first year; how much money for the first months
  第一年要准备多少钱; 奖学金只免学费够吗
cheaperForSubject
  quelles villes pour étudier l’architecture sans payer trop cher; bonne université d’ingénieurs dans une ville pas chère; étudier la médecine dans une ville abordable; une bonne école où la vie n’est pas chère
  which cities are good for studying architecture but not too expensive; good engineering university in a cheap city; study medicine in an affordable city; good school where living is cheap
  学建筑哪个城市便宜; 便宜又好的大学
babyVaccines
  où faire vacciner mon bébé en Chine; les vaccins de notre bébé sur place; carnet de vaccination de mon enfant; nous déménageons avec un bébé, où faire ses vaccins; trouver un pédiatre; vaccins demandés par l’école maternelle
  where can I get my baby vaccinated in China; baby’s jabs after we move; my child’s vaccination record; where do children get their vaccines there; find a paediatrician; where do expats vaccinate their kids; vaccines for kindergarten
  宝宝在哪儿打疫苗; 外国孩子打疫苗
wallEasy
  la Grande Muraille avec une canne; quel endroit de la Muraille est le plus facile; voir la Muraille quand on marche mal; la Muraille avec mes parents âgés; monter à la Muraille en téléphérique; la Grande Muraille quand on marche mal; mon mari marche avec une canne; la Muraille pour des retraités; ma mère marche mal, peut-elle voir la Muraille; la Muraille avec des personnes âgées; la Muraille avec un grand-père et un enfant; mon père de 80 ans peut-il voir la Muraille; la Muraille est-elle difficile pour des enfants
  the Great Wall with a cane; easiest part of the Great Wall; see the wall with bad knees; the Great Wall with elderly parents; is there a cable car to the wall; the wall with a pushchair; the Great Wall with bad knees; my husband walks with a stick; is the Wall too much for older people; my mum has a bad hip, can she see the Great Wall; Great Wall for older people; the Great Wall with a grandfather and a child; can my 80 year old dad see the Great Wall; is the Great Wall difficult to climb for children
  老人怎么去长城; 长城有缆车吗
linkCard
  installer Alipay ou WeChat Pay avec une carte étrangère; lier ma carte Visa à Alipay; ajouter une carte étrangère dans Alipay ou WeChat; Alipay refuse ma carte; relier ma carte bancaire avant de partir; comment inscrire ma carte dans l’application de paiement; j’ai une carte Visa, puis-je payer avec Alipay sans compte en banque chinois; ajouter ma carte sur Alipay; payer avec une carte africaine; carte American Express; installer Alipay quand on est étranger; s’inscrire sur WeChat Pay; relier ma carte à Alipay; installer Alipay avec ma carte; WeChat Pay ne marche pas avec ma carte; limite de paiement Alipay; Alipay ou WeChat; Alipay ou WeChat Pay, lequel choisir; comment utiliser Alipay; comment marche Alipay
  set up Alipay or WeChat Pay with a foreign card; link my Visa card to Alipay; add a foreign card to Alipay or WeChat; Alipay refuses my card; connect my bank card before I fly; Alipay says my card can’t be verified; I have a Visa card, can I pay with Alipay without a Chinese bank account; add my card to Alipay; Alipay won’t accept my card; pay with an African bank card; set up WeChat Pay; American Express card; install Alipay as a foreigner; link my card to Alipay; set up Alipay with my own card; WeChat Pay won’t take my card; Alipay limit reached; maximum payment with Alipay; Alipay or WeChat; Alipay or WeChat Pay, which one; how to use Alipay; how does Alipay work; set up Alipay
  支付宝怎么加外国卡; 支付宝绑定Visa
payApps
  Apple Pay fonctionne-t-il en Chine; payer sans contact; Google Pay ou Revolut
  does Apple Pay work in China; contactless payment; Google Pay or Revolut card
  能用Apple Pay吗
xianFood
  le quartier musulman de Xi’an; que manger à Xi’an; la Grande Mosquée de Xi’an; viande halal et mosquée à Xi’an
  the Muslim Quarter in Xi’an; what to eat in Xi’an; the Great Mosque of Xi’an; halal meat and a mosque in Xi’an
  西安清真; 西安回民街; 西安吃什么
depositUsual
  deux mois de caution, est-ce normal; le propriétaire demande deux mois de caution plus un mois d’avance; combien de mois de caution en Chine; caution trop élevée pour un appartement
  two months’ deposit, is that normal; landlord asks for two months deposit plus one month in advance; how many months’ deposit for a flat; is this deposit too high
  押二付一正常吗; 押金几个月
timeElsewhere
  décalage horaire entre Montréal et Pékin; combien d’heures de décalage avec New York ou Vancouver; décalage avec Dakar, Abidjan, Douala ou Kinshasa; quelle heure est-il en Chine quand il est midi à Montréal
  time difference between New York and Beijing; how many hours ahead of Toronto, Vancouver or Los Angeles; time difference with Accra, Lagos or Nairobi; what time is it in China when it’s noon in New York
  纽约和北京差几个小时; 蒙特利尔时差
personalAccount
  le fournisseur veut l’argent sur un compte personnel; payer sur le compte privé du vendeur; on me demande de payer d’avance sur un compte personnel; virement au nom d’une personne et pas de la société; il veut un virement sur son compte personnel; payer pour la première fois sur un compte privé, est-ce risqué; verser l’argent au nom du vendeur
  supplier wants the money in a personal account; pay into the seller’s private account; asked to pay in advance to a personal account; transfer to a person’s name instead of the company; send money to a person by money transfer for the factory; he wants a transfer to a personal account; first payment to a private account, is it safe; pay the salesman in his own name
  付到个人账户; 供应商要付个人账户
jobInterview
  entretien d’embauche avec une entreprise chinoise; entretien vidéo pour un emploi, comment me comporter; que dire à un recruteur chinois; préparer mon entretien de travail; entretien en ligne demain avec une société chinoise, des conseils; questions d’entretien en Chine; comment me présenter au recruteur
  job interview with a Chinese company; video interview with a company, how to behave; what to say to a Chinese recruiter; prepare for my job interview; interview for a job on Thursday, any advice; Zoom interview tomorrow with a company, any tips; what to wear for a job interview; interview questions in China; how to introduce myself to the recruiter
  中国公司面试; 工作面试怎么准备
workNoChinese
  travailler en Chine sans parler chinois; m’embaucherait-on sans parler chinois; emploi pour un électricien ou un plombier; quels métiers sans parler la langue; électricien de 45 ans, ai-je une chance en Chine; la Chine cherche-t-elle des plombiers ou des maçons; je ne parle pas chinois, qui m’embauchera; travailler en Chine comme chauffeur ou agent de sécurité
  work in China without speaking Chinese; would anybody hire me if I don’t speak Chinese; job for a qualified electrician or plumber; jobs without the language; electrician aged 45, any chance of a job in China; does China need plumbers or builders; tradesman looking for work in China; my cousin says they need plumbers in China; I don’t speak Chinese, who will hire me; work in China as a driver or security guard
  不会中文能在中国工作吗; 电工找工作
tradeJobs
  travailler dans la logistique en Chine, faut-il parler chinois; quel niveau de chinois pour travailler dans le commerce; bosser dans le transport ou l’import-export là-bas; import-export, faut-il le chinois
  work in logistics in China, do I have to speak Chinese; which level of Chinese for a job in trade; jobs in shipping or import-export there; do I need Chinese to work in import and export
  做物流要会中文吗
frenchJobs
  emplois pour francophones en Chine; quels métiers recherchent des gens qui parlent français; travailler avec le français en Chine; métiers qui recrutent des francophones; travail en Chine pour quelqu’un qui parle français
  jobs for French speakers in China; who hires people who speak French
  会法语在中国能做什么工作
refuseFirst
  pourquoi refuse-t-on d’abord un cadeau; mon voisin a refusé mon cadeau puis l’a accepté; elle a dit non deux fois avant de prendre le cadeau; dois-je insister quand on refuse; faut-il refuser avant d’accepter; il a posé mon cadeau sans l’ouvrir; faut-il ouvrir un cadeau devant la personne
  why do Chinese people refuse a gift at first; my neighbour refused my present and then took it; she said no twice before she took the gift; should I insist when they refuse; do I have to refuse before I accept; should I say no first when a friend offers me food; he put my present aside without opening it; they didn’t open my gift; do I open a present in front of them
  为什么先拒绝礼物; 推辞礼物
marriedName
  les femmes chinoises prennent-elles le nom du mari; nom de famille après le mariage; les enfants portent-ils le nom du père ou de la mère; changer de nom en se mariant
  do women in China take their husband’s surname; family name after marriage; do children get the father’s or mother’s surname; change my name when I marry; maiden name
  中国女人结婚改姓吗; 孩子跟谁姓
womenWork
  les femmes travaillent-elles après le mariage; la place des femmes en Chine; les femmes au travail en Chine; les femmes chinoises au travail
  do Chinese women work after they marry; the role of women in China; working women in China; Chinese women at work
  中国女人结婚以后工作吗
moonStory
  la légende des gâteaux de lune; l’histoire de Chang’e et de la lune; raconter l’histoire de la fête de la mi-automne; le lapin sur la lune; qui est Chang’e; qui vit sur la lune dans la légende; la femme dans la lune selon les Chinois
  the story behind mooncakes; the legend of Chang’e and the moon; tell the story of the Mid-Autumn Festival; the rabbit on the moon; who is Chang’e; what’s the story with mooncakes; the lady on the moon; who lives on the moon in the legend
  嫦娥的故事; 月饼的故事; 嫦娥是谁
whiteSnake
  la légende du serpent blanc; une histoire d’amour chinoise
  the legend of the white snake; a Chinese love story
  白蛇传
firstFilm
  un bon film chinois à voir; je n’ai jamais vu de film chinois, par lequel commencer; film chinois d’arts martiaux; quel film chinois pour une soirée entre amis; les grands films chinois; quel film chinois voir quand on n’y connaît rien; le film chinois à voir absolument; film pour mon ciné-club; film de guerre chinois; film chinois pour mon père; film chinois romantique; film chinois pour ce soir; chef-d’œuvre du cinéma chinois; Tu me conseilles un film chinois
  a good Chinese film to watch; I have never seen a Chinese film, which one first; Chinese martial arts film; Chinese film for somebody who only watched kung fu panda; Chinese movie for tonight; famous Chinese films; one Chinese film everybody should see; film for my film club; Chinese war film; Chinese movie for my dad; romantic Chinese film; Chinese film for tonight; masterpiece of Chinese cinema; Recommend a Chinese film
  好看的中国电影; 推荐一部中国电影
kungfuStars
  les acteurs de kung-fu célèbres; Bruce Lee ou Jackie Chan; qui est Jackie Chan; films de kung-fu classiques; acteur de film de kung-fu; Jackie Chan
  famous kung fu actors; Bruce Lee or Jackie Chan; who is Jackie Chan; classic kung fu movies; kung fu film actor; Jet Li
  功夫明星; 成龙是谁
wuxia
  c’est quoi le wuxia; films et romans de chevaliers chinois
  what is wuxia; Chinese stories about swordsmen
  武侠是什么
dubbedFilms
  un film chinois doublé en français; film chinois sans sous-titres; film pour des ados sans devoir lire les sous-titres
  a Chinese film dubbed into English; Chinese movie without subtitles; film for teenagers who hate subtitles
  有配音的中国电影
taichiOrigin
  d’où vient le tai-chi; origine du taï-chi; qui a inventé le tai-chi; histoire du tai-chi; que veut dire tai-chi; je fais du taï-chi au parc, d’où ça vient; le tai-chi, ça vient d’où exactement
  where does tai chi come from; origin of tai chi; who invented tai chi; history of tai chi; what does tai chi mean; I do tai chi in the park, where does it come from
  太极拳是从哪儿来的; 谁发明了太极拳
taichiQigong
  différence entre le tai-chi et le qi gong; qu’est-ce que le qi gong; qi gong pour seniors; qi gong pour débuter; gymnastique douce chinoise
  difference between tai chi and qigong; what is qigong; qigong for older people; qigong for beginners; gentle Chinese exercise
  太极和气功有什么不同; 八段锦
kungfuTaichi
  différence entre kung-fu et tai-chi; kung-fu ou tai-chi pour moi
  difference between kung fu and tai chi; kung fu or tai chi, which one suits me
  功夫和太极有什么不同
gentleTaichi
  j’ai mal aux genoux, puis-je faire du tai-chi; tai-chi et arthrose; tai-chi pour une personne âgée; tai-chi après une opération; tai-chi après 70 ans; tai-chi pour le dos; le tai-chi est-il bon pour les personnes âgées
  my knees hurt, is tai chi safe; tai chi with arthritis; tai chi for an older person; tai chi with a bad back; tai chi after 70; tai chi for my back; is tai chi good for old people
  膝盖疼能打太极吗
otherTeacher
  changer de professeur sans vexer; je voudrais un autre professeur, que lui dire; mon professeur ne me convient pas; arrêter avec ma professeure poliment
  change teacher without hurting her feelings; I’d like another teacher, what do I tell mine; my teacher doesn’t suit me; stop with my teacher politely; I don’t get on with my teacher
  想换老师怎么说; 不喜欢我的老师
lessonCount
  combien de leçons dans le premier niveau; combien y a-t-il de leçons en tout; nombre de leçons avant de finir le niveau 1; il y a combien de leçons au total
  how many lessons are there in the first level; how many lessons in total; number of lessons before I finish level 1; how long is level 1
  一级有多少课; 一共有多少课
phoneHello
  que dire quand on répond au téléphone en chinois; dire allô en chinois; téléphoner en chinois; appeler un client chinois, comment commencer l’appel; comment dire au revoir au téléphone en chinois; comment finir un appel
  what should I say when I answer the phone in Chinese; say hello on the phone; phone call in Chinese; I have to phone a Chinese customer, how do I start the call; how do Chinese people say goodbye on the phone; how do I end a phone call
  接电话怎么说
goodNight
  dire bonne nuit en chinois; bonsoir et fais de beaux rêves en chinois; souhaiter une bonne journée
  how do I say good night in Chinese; good evening and sweet dreams in Chinese; say good night to my girlfriend; wish somebody a nice day
  晚安怎么说
haircut
  se faire couper les cheveux en Chine; que dire au coiffeur; garder la longueur chez le coiffeur; seulement les pointes; juste les pointes chez la coiffeuse; aller chez le coiffeur; se faire teindre les cheveux
  get a haircut in China; what do I say at the hairdresser’s; barber; just a trim, what do I tell the barber; just a trim; go to the hairdresser; get my hair dyed
  怎么跟理发师说; 剪头发
tooNoisy
  mon voisin fait trop de bruit, comment le dire poliment; demander de parler moins fort; mon colocataire fait du bruit la nuit; les voisins du dessus sont bruyants
  my neighbour is too noisy, how do I say it politely; ask somebody to be quieter; my roommate is loud at night; my upstairs neighbour is so loud, what can I say
  太吵了怎么说
incomeTax
  payer des impôts sur mon salaire en Chine; impôt sur le revenu pour un étranger; déclaration d’impôts; payer des impôts pour quelques mois de travail; impôts pour un étranger en Chine; suis-je imposable là-bas
  do I pay tax on my salary in China; income tax for foreigners; tax return; tax if I work only a few months in China; taxes for a foreigner in China; am I taxed there; How much tax do I pay in China
  工资要交税吗; 个人所得税
paidCash
  être payé en liquide en Chine; travail au noir
  paid in cash for a job in China; work off the books
  工资给现金
jobLost
  si je perds mon emploi en Chine, puis-je rester; changer d’employeur en Chine; j’ai été licencié, et mon visa; je veux changer de travail, que devient mon visa; mon contrat se termine, combien de temps puis-je rester; j’ai perdu mon emploi, mon visa est-il valable
  if I lose my job in China, can I stay; change employer in China; I was fired, what about my visa; quit my job in China; I want to change jobs, what happens to my visa; my job contract ends in June, how long can I stay; how long can I stay after my contract ends
  失业了签证怎么办; 换工作
healthyFood
  la cuisine chinoise est-elle saine; manger léger en Chine; plats peu gras; la nourriture chinoise fait-elle grossir; la cuisine chinoise est-elle grasse
  is Chinese food healthy; light dishes without much oil; low salt food; does Chinese food make you fat; is Chinese food greasy
  中国菜健康吗
msg
  le glutamate est-il mauvais pour la santé; plats sans glutamate
  is MSG bad for me; food without MSG
  味精对身体不好吗
everydayPrices
  combien coûte un café en Chine; prix d’un repas ou d’une bouteille d’eau; la vie est-elle chère là-bas; combien coûte un repas dans la rue; prix d’un plat à Chengdu; la vie est-elle chère pour un touriste
  how much is a coffee in China; price of a meal or a bottle of water; is it expensive there; what does a beer cost; how much is a normal meal; price of street food; cost of a beer or a coffee
  中国的东西贵吗; 一杯咖啡多少钱
exchangeRate
  combien vaut le yuan; convertir des yuans en euros ou en francs CFA; taux de change du yuan; combien font 100 yuans chez moi; quelle monnaie; quelle est la monnaie de la Chine; quel argent utilise-t-on là-bas; 100 yuans en euros
  what is a yuan worth; convert yuan to dollars or pounds; exchange rate of the yuan; how much is 100 yuan in my money; yuan to naira or cedis; which currency; what currency do they use in China; what money do they use; 100 yuan in pounds; how much is the yuan
  一元人民币是多少美元; 汇率
makeDumplings
  faire des raviolis chinois à la maison; recette de raviolis; préparer des jiaozi; pâte et farce des raviolis; plier des raviolis; temps de cuisson des raviolis; raviolis maison pour ce soir; farce au porc
  make dumplings at home; dumpling recipe; how do you fold jiaozi; dough and filling for dumplings; wrap dumplings; how long do dumplings boil; home-made dumplings tonight; pork filling
  怎么包饺子
freezeDumplings
  préparer les raviolis la veille; congeler des raviolis; combien de raviolis par personne; raviolis pour douze invités, les plier la veille
  make dumplings the day before; freeze dumplings; how many dumplings per person; cooking dumplings for many people, can I fold them earlier; prepare dumplings the evening before a party
  饺子可以提前包吗; 冻饺子
meatlessDumplings
  recette de raviolis sans viande; farce sans porc; raviolis aux légumes ou au tofu
  dumpling recipe without meat; filling without pork; dumplings with vegetables or tofu
  素饺子怎么做
attention
  mon enfant a un trouble de l’attention, le chinois est-il trop dur; TDAH et chinois; il a du mal à se concentrer; mon fils est autiste, le chinois est-il une bonne idée
  my child has ADHD, would Chinese be too hard; she can’t concentrate for long; autism and learning Chinese; my son is autistic, is Chinese a good idea
  注意力不集中的孩子学中文
childStops
  mon enfant veut arrêter le chinois; faut-il le forcer à continuer; ma fille déteste ses cours de chinois; mon fils veut arrêter le chinois au collège
  my child wants to give up Chinese; should I make him go on; my daughter hates her Chinese class; my son wants to drop Chinese at school
  孩子不想学中文了
breastfeeding
  allaiter en public en Chine; où changer mon bébé; allaiter dans le train ou l’avion; peut-on allaiter en public dans le train
  breastfeed in public in China; where can I change my baby’s nappy; breastfeed on the train
  哪里有母婴室
adoptedRoots
  ma fille adoptée est née en Chine, comment parler de ses origines; retrouver mes parents biologiques en Chine; j’ai été adopté en Chine
  my adopted daughter was born in China, how do we talk about her roots; find my birth parents in China; I was adopted from China
  领养的孩子; 找亲生父母
`;
