/** What people want to say on all sorts of occasions, and no list of words has. */
import { once } from '@/lib/once';
import { plain } from '@/lib/text';

/** Chinese, French and English, with a `;` between two ways to put it. */
const lines = `
看情况。 | ça dépend; tout dépend | it depends; that depends
加油！ | bon courage; courage; allez, courage; tu vas y arriver; bonne chance pour ton examen | good luck with your exam; you can do it; hang in there; come on; keep it up; go for it
祝你好运！ | bonne chance; je te souhaite bonne chance | good luck; best of luck; fingers crossed
辛苦了！ | merci pour votre peine; merci pour ton travail | thanks for your hard work; you’ve worked hard
我想你。 | tu me manques; vous me manquez | I miss you; I am missing you; miss you
我很想你。 | tu me manques beaucoup; tu me manques tellement | I miss you so much; I miss you a lot; I really miss you
我喜欢你。 | je t’aime bien; tu me plais; j’ai un faible pour toi | I like you; I have a crush on you; I fancy you
我也爱你。 | moi aussi je t’aime; je t’aime aussi | I love you too
做我女朋友好吗？ | veux-tu être ma copine; veux-tu sortir avec moi | will you be my girlfriend
做我男朋友好吗？ | veux-tu être mon copain | will you be my boyfriend
你愿意嫁给我吗？ | veux-tu m’épouser | will you marry me
你真漂亮。 | tu es belle; tu es très belle; tu es magnifique | you are beautiful; you’re beautiful; you look beautiful
你真帅。 | tu es beau; tu es très beau | you are handsome; you’re handsome
买单！ | l’addition; on peut payer; je voudrais payer | the bill; the check; can I have the bill; could we have the bill; can we pay
慢慢吃！ | bon appétit; bon app | enjoy your meal; bon appetit
假期愉快！ | bonnes vacances; passe de bonnes vacances; passez de bonnes vacances | have a good holiday; enjoy your holiday; happy holidays
我中文说得不好。 | je ne parle pas bien chinois; je parle mal chinois; je ne parle pas bien le chinois | I don’t speak Chinese well; my Chinese isn’t good; I don’t speak good Chinese
谢谢你的礼物。 | merci pour le cadeau; merci pour ton cadeau; merci pour votre cadeau | thank you for the gift; thanks for the gift; thank you for the present; thanks for the present
我在学中文，请慢一点儿说。 | j’apprends le chinois, parlez lentement | I’m learning Chinese, please be patient with me; I’m learning Chinese, please speak slowly
干杯！ | santé; à la vôtre; à ta santé; tchin-tchin | cheers; bottoms up
我吃饱了。 | je n’ai plus faim; j’ai bien mangé; je suis rassasié; je suis rassasiée; j’ai assez mangé | I’m full; I am full; I’ve had enough; I’ve eaten enough
真好吃！ | c’est délicieux; c’est très bon; c’était délicieux | it’s delicious; this is delicious; delicious; it was delicious; it tastes great
不要辣。 | pas épicé; sans piment; pas de piment | not spicy; no chilli; no spice; without chilli
少放点儿盐。 | pas trop salé; moins de sel | less salt; not too salty
不要冰。 | sans glaçons; pas de glaçons | no ice; without ice
我吃素。 | je suis végétarien; je suis végétarienne; je ne mange pas de viande | I’m vegetarian; I am a vegetarian; I’m a vegetarian; I don’t eat meat
我不吃猪肉。 | je ne mange pas de porc | I don’t eat pork
我不喝酒。 | je ne bois pas d’alcool | I don’t drink; I don’t drink alcohol
打包。 | à emporter; je peux emporter les restes | to take away; can I take this home; takeaway; doggy bag
好久不见！ | ça fait longtemps; ça fait une éternité | long time no see; it’s been a while; it has been a long time
最近怎么样？ | quoi de neuf; comment ça va ces temps-ci | what’s up; how have you been; what’s new
早日康复！ | bon rétablissement; remets-toi vite; soigne-toi bien | get well soon; get better soon; feel better soon
恭喜！ | félicitations; bravo; toutes mes félicitations | congratulations; congrats; well done
新婚快乐！ | félicitations pour votre mariage; tous mes vœux de bonheur | congratulations on your wedding; happy wedding day
一路平安！ | bon voyage; bonne route | have a safe trip; have a good trip; bon voyage; safe travels; safe journey
玩得开心！ | amuse-toi bien; amusez-vous bien | have fun; enjoy yourself; have a good time
周末愉快！ | bon week-end | have a nice weekend; have a good weekend
祝你今天愉快！ | bonne journée; passez une bonne journée | have a nice day; have a good day
早点儿休息。 | repose-toi bien; repose-toi | get some rest; have a good rest; rest well
节日快乐！ | bonnes fêtes; bonne fête | happy holidays; happy holiday
圣诞快乐！ | joyeux Noël | merry Christmas; happy Christmas
春节快乐！ | bon Nouvel An chinois; joyeux Nouvel An chinois | happy Chinese New Year; happy lunar new year
节哀。 | toutes mes condoléances; mes condoléances; je suis désolé pour votre perte | my condolences; I’m sorry for your loss; sorry for your loss
对不起，我迟到了。 | désolé pour le retard; désolée pour le retard; je suis en retard | sorry I’m late; I’m late; sorry for being late
我晚十分钟到。 | je serai en retard de dix minutes; j’arrive dans dix minutes; j’aurai dix minutes de retard | I’ll be ten minutes late; I’m running ten minutes late; I will be ten minutes late
等一下。 | attends; attendez; une minute; un instant; un moment | wait; wait a minute; just a moment; one moment; hold on; wait a second
快点儿！ | dépêche-toi; vite; plus vite | hurry up; quick; faster
没关系。 | ce n’est pas grave; pas grave; ça ne fait rien; ce n’est rien | it’s ok; never mind; no problem; it doesn’t matter; no worries
没问题。 | pas de problème; pas de souci; aucun problème | no problem at all; sure, no problem
别担心。 | ne t’inquiète pas; ne vous inquiétez pas; t’inquiète | don’t worry
别怕。 | n’aie pas peur; n’ayez pas peur | don’t be afraid; don’t be scared
小心！ | attention; fais attention | be careful; watch out; careful
真的吗？ | c’est vrai; vraiment; sérieusement | really; is that true; seriously
我同意。 | je suis d’accord; tout à fait d’accord | I agree; I totally agree
我不同意。 | je ne suis pas d’accord | I disagree; I don’t agree
我不确定。 | je ne suis pas sûr; je ne suis pas sûre | I’m not sure; I am not sure
我忘了。 | j’ai oublié | I forgot; I’ve forgotten
我听不懂。 | je n’ai pas compris; je ne comprends rien | I didn’t understand; I can’t understand
请说慢一点儿。 | parlez plus lentement; parle plus lentement; pouvez-vous parler plus lentement; moins vite | speak slower; speak more slowly; please speak slowly; slow down please; could you speak slower; can you speak more slowly
请再说一遍。 | répétez; pouvez-vous répéter; tu peux répéter | say it again; please say that again; can you repeat that; could you repeat that; repeat; please repeat
你会说英语吗？ | parlez-vous anglais; tu parles anglais | do you speak English; can you speak English
你会说法语吗？ | parlez-vous français; tu parles français | do you speak French; can you speak French
我在学中文。 | j’apprends le chinois; je suis en train d’apprendre le chinois | I’m learning Chinese; I am learning Chinese; I’m studying Chinese
我会说一点儿中文。 | je parle un peu chinois; je parle un peu le chinois | I speak a little Chinese; I speak a bit of Chinese
我只是看看。 | je regarde seulement; je ne fais que regarder | I’m just looking; just looking
便宜一点儿可以吗？ | faites-moi un prix; vous pouvez baisser le prix; moins cher | can you make it cheaper; could it be cheaper; can you lower the price; give me a discount; a better price
太贵了，便宜一点儿可以吗？ | c’est trop cher, faites-moi un prix; c’est trop cher, vous pouvez baisser | too expensive, can you make it cheaper; it’s too expensive, give me a discount
我要这个。 | je voudrais ça; je prends celui-ci; je veux ça; celui-ci | I want this one; I’ll take this one; I’d like this; this one please
有大一点儿的吗？ | vous avez plus grand; avez-vous une taille au-dessus | do you have a bigger one; do you have a larger size; a bigger size
可以刷卡吗？ | je peux payer par carte; vous prenez la carte | can I pay by card; do you take cards
可以拍照吗？ | je peux prendre une photo; puis-je prendre une photo | can I take a photo; may I take a picture
可以帮我拍张照片吗？ | vous pouvez me prendre en photo; pouvez-vous prendre une photo de nous | can you take a photo of me; can you take a picture of us; could you take our picture
Wi-Fi密码是多少？ | quel est le mot de passe du wifi; le mot de passe wifi | what’s the wifi password; wifi password
可以加你微信吗？ | je peux t’ajouter sur WeChat; on s’ajoute sur WeChat | can I add you on WeChat; what’s your WeChat
请在这儿停车。 | arrêtez-vous ici; arrêtez ici | stop here; please stop here
我要去机场。 | je vais à l’aéroport; à l’aéroport s’il vous plaît | I’m going to the airport; to the airport please; take me to the airport
我赶时间。 | je suis pressé; je suis pressée | I’m in a hurry
我不舒服。 | je ne me sens pas bien; je me sens mal | I don’t feel well; I feel unwell; I’m not feeling well; I feel sick
我需要看医生。 | j’ai besoin d’un médecin; je dois voir un médecin | I need a doctor; I need to see a doctor
请叫救护车！ | appelez une ambulance | call an ambulance; please call an ambulance
我怀孕了。 | je suis enceinte | I’m pregnant; I am pregnant
我有糖尿病。 | je suis diabétique; j’ai du diabète | I’m diabetic; I have diabetes; I am diabetic
你哪儿不舒服？ | où avez-vous mal; où as-tu mal | where does it hurt; what’s wrong
我的手机没电了。 | je n’ai plus de batterie; mon téléphone n’a plus de batterie | my phone is dead; my battery is dead; my phone is out of battery
我钱包丢了。 | j’ai perdu mon portefeuille | I lost my wallet; I’ve lost my wallet
我护照丢了。 | j’ai perdu mon passeport | I lost my passport; I’ve lost my passport
我结婚了。 | je suis marié; je suis mariée | I’m married; I am married
我单身。 | je suis célibataire | I’m single; I am single
我有两个孩子。 | j’ai deux enfants | I have two children; I have two kids
我为你骄傲。 | je suis fier de toi; je suis fière de toi | I’m proud of you; I am proud of you
你做得很好！ | tu as très bien travaillé; bien joué; bon travail | good job; great job; you did well
欢迎来我家！ | bienvenue chez moi; bienvenue à la maison | welcome to my home; welcome to our home; welcome to my house
欢迎！ | bienvenue; soyez les bienvenus | welcome; you are welcome here
请进。 | entrez | come in
请坐。 | asseyez-vous; assieds-toi | sit down; please sit down; have a seat
请跟我来。 | suivez-moi | follow me; please follow me; come with me
让我来帮你。 | je vais t’aider; laissez-moi vous aider | let me help you; I’ll help you; can I help you
我来付。 | c’est moi qui paie; je t’invite; c’est pour moi | it’s on me; my treat; I’ll pay; let me pay
算了。 | laisse tomber; tant pis | forget it; let it go; too bad
当然！ | bien sûr; évidemment | of course; certainly
可能吧。 | peut-être; c’est possible | maybe; perhaps; possibly
我也是。 | moi aussi | me too; so am I; same here
我准备好了。 | je suis prêt; je suis prête | I’m ready; I am ready
走吧！ | on y va; allons-y; c’est parti | let’s go
随便。 | comme tu veux; n’importe; ça m’est égal | whatever; up to you; as you like; anything is fine
真可惜。 | quel dommage; c’est dommage | what a pity; what a shame; that’s a shame
好可爱！ | trop mignon; c’est mignon; tu es mignonne | so cute; how cute; cute; you’re cute
别生气。 | ne te fâche pas; ne sois pas fâché | don’t be angry; don’t be mad
对不起，是我的错。 | c’est ma faute; désolé, c’est ma faute | it’s my fault; sorry, my fault; my bad
请安静！ | silence; taisez-vous; moins de bruit | be quiet; quiet please; silence
别碰！ | ne touche pas; ne touchez pas | don’t touch; don’t touch it
慢慢来。 | prends ton temps; prenez votre temps | take your time
我没有时间。 | je n’ai pas le temps | I don’t have time; I have no time
下周见！ | à la semaine prochaine | see you next week
一会儿见！ | à tout à l’heure; à tout de suite | see you later; see you soon; see you in a bit
周一见！ | à lundi | see you on Monday; see you Monday
我在减肥。 | je suis au régime; je fais un régime | I’m on a diet; I am on a diet
我不抽烟。 | je ne fume pas | I don’t smoke
我害怕。 | j’ai peur | I’m scared; I’m afraid
我很无聊。 | je m’ennuie | I’m bored
我很紧张。 | je stresse; je suis stressé; je suis nerveux; je suis nerveuse | I’m nervous; I’m stressed
我迷路了。 | je suis perdu; je suis perdue; je me suis perdu | I’m lost; I am lost
我很冷。 | j’ai froid | I’m cold; I am cold
我很热。 | j’ai chaud | I’m hot; I am hot
我困了。 | j’ai sommeil | I’m sleepy
你能帮我吗？ | peux-tu m’aider; pouvez-vous m’aider | can you help me; could you help me
我叫…… | je m’appelle; mon nom est | my name is; I am called
这是什么？ | qu’est-ce que c’est; c’est quoi | what is this; what’s this; what is that
我可以试试吗？ | je peux essayer; je peux l’essayer | can I try it; can I try it on
几点开门？ | à quelle heure ouvrez-vous; ça ouvre à quelle heure | what time do you open; when do you open
附近有药店吗？ | y a-t-il une pharmacie près d’ici | is there a pharmacy nearby; is there a pharmacy near here
我来中国旅游。 | je suis en vacances en Chine; je suis touriste | I’m here on holiday; I’m a tourist
我第一次来中国。 | c’est la première fois que je viens en Chine | this is my first time in China; it’s my first time in China
我回头告诉你。 | je te dirai plus tard; je vous tiens au courant | I’ll let you know; I’ll tell you later
`;

const key = (text: string) =>
  plain(text)
    .replace(/[‘’´`]/g, "'")
    .replace(/[^\p{L}' ]+/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(/ (?:svp|stp|s'il (?:vous|te) plait|please)$/, '');

const sayings = once(
  () =>
    new Map(
      lines
        .trim()
        .split('\n')
        .flatMap((line) => {
          const [chinese = '', ...foreign] = line.split(' | ');
          return foreign.flatMap((ways) => ways.split(';').map((way) => [key(way), chinese] as const));
        }),
    ),
);

/** What goes with a saying tells when it is said: “tu me manques à mon copain, il est de Shanghai”. */
const occasion = /^(?: (?:a|au|aux|to|for|pour|chez|in|en|at|sans|without|politely|poliment|svp|stp)\b|$)/;

/** The Chinese for a whole saying, whatever is told of its occasion. */
export function sayingIn(text: string): string | undefined {
  const asked = key(text);
  const words = asked.split(' ');
  for (let count = words.length; count > 0; count--) {
    const part = words.slice(0, count).join(' ');
    const chinese = sayings().get(part);
    if (chinese && (count === words.length || (count > 1 && occasion.test(asked.slice(part.length)))))
      return chinese;
  }
  return undefined;
}
