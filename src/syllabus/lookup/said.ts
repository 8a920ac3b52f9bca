/**
 * What people want to say when they look for a word, where its meaning has other words for it. Drills are made from meanings,
 * so this stands apart. Chinese, French, English.
 */
const lines = `
是 | oui, c’est, suis, est | yes, is, am, are
对 | oui, exact, juste | yes, correct
不 | non, ne pas, pas | no, not
没（有） | non, pas de | no, none, have not
行 | ok, ça marche | okay, all right
你好 | salut, coucou, bonsoir | hi, hey, good morning, good afternoon
再见 | à bientôt, ciao, salut | bye, bye bye, see you
请 | s’il te plaît, svp, stp | please
谢谢 | merci beaucoup | thanks, thank you very much, thanks a lot
多少 | combien ça coûte, combien coûte, c’est combien, quel prix, ça coûte combien | how much is it, how much does it cost, how much is this, price
怎么样 | comment ça va, ça va | how are you, how is it going
洗手间 | toilettes, wc, aux toilettes | toilet, toilets, restroom, bathroom, loo
卫生间 | salle de bain, salle de bains | bathroom
车站 | gare, gare routière | train station, railway station, bus station
火车 | billet de train | train station, railway station, train ticket
网络 | wifi, internet | wifi, internet
妈妈 | mère, maman | mom, mommy, mother
叫 | je m’appelle, comment tu t’appelles | my name is, what is your name
认识 | enchanté, enchantée | nice to meet you
生日 | bon anniversaire, joyeux anniversaire | happy birthday
新年 | bonne année, nouvel an | happy new year, new year
好吃 | délicieux, c’est bon, miam | delicious, tasty, yummy
便宜 | pas cher, bon marché | cheap, not expensive
爱 | je t’aime, amour | i love you, love
坏 | mauvais | bad
结账 | addition | bill, check please
声调 | tons, ton | tones, tone
有 | avoir, il y a, j’ai | have, there is, there are
要 | je voudrais, vouloir | i would like, i want
能 | pouvoir | can
好 | bien, bon | good, well, fine
懂 | je ne comprends pas, comprendre | i don’t understand, understand
慢 | plus lentement, parlez lentement | slowly, speak slowly
救命 | au secours, aidez-moi | help, help me
`;

/** Further words for a Chinese one, parted by commas. */
export const said = new Map(
  lines
    .trim()
    .split('\n')
    .map((line) => {
      const [zh = '', fr = '', en = ''] = line.split(' | ');
      return [zh, { fr, en }] as const;
    }),
);
