/** 一个书 should be 一本书. */
import { cut } from '@/syllabus/base/cut';
import type { Correction } from './index';

const nouns: Record<string, string> = {
  本: '书 词典 课本 小说',
  只: '猫 狗 鸟 小猫 小狗 小鸟 鸡 羊 大熊猫',
  条: '鱼 裤子 裙子 河 街 路',
  件: '衣服 大衣 衬衫 上衣 毛衣',
  张: '票 桌子 床 照片 纸 地图 机票 门票 车票',
  杯: '茶 咖啡 水 牛奶 果汁 红茶 绿茶 奶茶',
  辆: '车 汽车 自行车 出租车 公交车',
  把: '伞 雨伞',
  双: '鞋 筷子',
  个: '孩子 朋友 哥哥 姐姐 弟弟 妹妹 苹果 学生 同学',
};
const measureOf = new Map(
  Object.entries(nouns).flatMap(([measure, list]) => list.split(' ').map((noun) => [noun, measure] as const)),
);

export function wrongMeasure(text: string): Correction | undefined {
  const pieces = cut(text, 6);
  for (const [i, { text: noun }] of pieces.entries()) {
    const measure = measureOf.get(noun);
    const counted = pieces[i - 1];
    if (!measure || !counted || counted.text.endsWith(measure)) continue;
    const isBare = /^[一两二三四五六七八九十几]$/.test(counted.text);
    if (!isBare && !/^[一两几\d]?个$/.test(counted.text)) continue;
    // 一个茶杯: the noun only begins a longer one.
    if (/^[名量形]/.test(pieces[i + 1]?.word?.classes ?? '')) continue;
    const all = pieces.map((piece) => piece.text);
    all[i - 1] = isBare ? counted.text.replace('二', '两') + measure : counted.text.replace('个', measure);
    return {
      text: all.join(''),
      why: {
        fr: `Le spécificatif de ${noun} est ${measure}.`,
        en: `The measure word for ${noun} is ${measure}.`,
      },
    };
  }
  return undefined;
}
