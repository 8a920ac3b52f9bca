/*
 * Puts together the topic of cities, with nearly all its words looked up under
 * discover.citiesPage. The rows open articles, and the related cards use the shared texts of their
 * topics unchanged.
 */
import type { Row, Topic } from '../../topic';
import { texts } from '../../words';
import type { ArticleTitle } from '../articles/titles';
import { toTopic } from './neighbours';
import { toRead } from './rows';

const text = texts('discover.citiesPage');

/**
 * The number picks the texts and the title picks the article: 3 reads art3Desc, art3Tag and
 * art3Title. These replace the article's own tag and title on show, while opens keeps the original
 * title.
 */
const article = (n: number, title: ArticleTitle): Row =>
  toRead(title, text(`art${n}Desc`), { tag: text(`art${n}Tag`), title: text(`art${n}Title`) });

export const cities: Topic = {
  lead: text('introLead'),
  figures: [
    ['21', text('stat21')],
    ['19', text('stat19')],
    ['300+', text('stat300')],
  ],
  rows: [
    article(1, '第一次去中国：签证、手机和钱'),
    article(2, '海南，一个不一样的岛'),
    article(3, '一个周末看荆州'),
    article(4, '深圳，一座很年轻的城市'),
    article(5, '早上广州，中午深圳，晚上香港'),
  ],
  facts: [
    { emoji: '🗺️', title: text('info1Title'), text: text('info1Text') },
    { emoji: '🛂', title: text('info2Title'), text: text('info2Text') },
    { emoji: '🧳', title: text('info3Title'), text: text('info3Text') },
    { emoji: '❓', title: { key: 'discover.discoverShared.infoFAQ' }, text: text('info4Text') },
  ],
  related: [toTopic('cooperation'), toTopic('technology'), toTopic('culture'), toTopic('universities')],
};
