/*
 * Builds the list of scholarships by handing entriesOf their kind, the prefix of their texts, the
 * Chinese texts and one object for each scholarship.
 */
import chinese from 'chinese:discover.sch';
import { entriesOf } from '../opportunity/entries';
import { scholarship } from '../opportunity/kinds';

/**
 * The objects carry looks, and for the last one also steps and a button, but no name. Only their
 * place tells which scholarship is meant, so keep the order when adding or moving one.
 */
export const scholarships = entriesOf(scholarship, 'discover.sch', chinese, [
  // jizqo.online/2025/06/2025-chinese-government-scholarship.html, ages: usacsa.org/scholarship-to-china (2019)
  { emoji: '🏛️', bg: 'linear-gradient(150deg, #c9c6fb, #ffe9df)' },
  // Ages and sums of Jiangsu: eng.cczu.edu.cn/11352/list.htm, en.jsnu.edu.cn/wiangsuwwasminewwcholarship/list.htm; of
  // Shanghai: scholarshipsandaid.org/2025/12/29/fully-funded-shanghai-government-scholarships-2026
  { emoji: '🏙️', bg: 'linear-gradient(150deg, #bfeae2, #ffedcd)' },
  // english.beijing.gov.cn/studyinginbeijing/youmayneed/scholarshipapplication (2024), ies.chd.edu.cn/en/2025/0221 (2025),
  // gilo-ft.com/international/info/1266/2568.htm (2024)
  { emoji: '📚', bg: 'linear-gradient(150deg, #a9cdf0, #fff3df)' },
  {
    // ming7.cn/a/201804/21/WS5ada2206a3105cdcf6519a2b.html (2018)
    emoji: '🤝',
    bg: 'linear-gradient(150deg, #ffd08a, #fff0cf)',
    steps: ['', '② 准备成绩单和老师的推荐信', '③ 参加面试，等结果'],
    button: '查看企业项目',
  },
]);
