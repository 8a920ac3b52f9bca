/*
 * People: german.beijing.gov.cn (end of 2023), review.clateway.com (2023), yxiu.cn and gudianfeng.com (end of 2024),
 * news.youth.cn (end of 2022), baike.com (end of 2023).
 * GDP: c.460.net.cn and itbear.com.cn (2025), bkwk.cn (2024), jingchucn.com (2024).
 * Universities: youhuohao.com (2024), dignews.cc (2025), sneakeraddict.net (2021).
 * Cost of living: livingcost.org (undated, 900 and 650 dollars), and by its order alone foyerglobalhealth.com (about 2024);
 * Jingzhou is estimated.
 */
export const cityFigures = {
  北京: { pop: 21_860_000, gdp: 5.21e12, univ: 92 },
  上海: { pop: 24_870_000, gdp: 5.67e12, univ: 64 },
  广州: { pop: 18_978_000, gdp: 3.2e12, univ: 84 },
  深圳: { pop: 17_989_500, gdp: 3.87e12, univ: 17, cost: 6500 },
  武汉: { pop: 13_739_000, gdp: 2.1e12, univ: 83, cost: 4500 },
  荆州: { pop: 5_135_500, gdp: 3.5e11, univ: 7 },
};
