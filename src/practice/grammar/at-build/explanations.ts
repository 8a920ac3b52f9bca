import { grammarBank } from '../fill-in/bank';

/** What points are about, in Chinese, for readers who have come that far. */
export const chineseExplanations = new Map(
  Object.values(grammarBank).map(({ name, explanation }) => [name.replace(/^\d+\. /, ''), explanation]),
);

/** Everyday words of the examples that the official list of the level leaves out. */
export const everydayMeanings: Record<string, [fr: string, en: string]> = {
  里边: ['à l’intérieur', 'inside'],
  前边: ['devant', 'in front'],
  后边: ['derrière', 'behind'],
  杯: ['verre, tasse', 'glass, cup'],
  英语: ['anglais', 'English'],
  法语: ['français', 'French'],
  英国: ['Royaume-Uni', 'United Kingdom'],
  法国: ['France', 'France'],
  北京: ['Pékin', 'Beijing'],
  上海: ['Shanghai', 'Shanghai'],
  巴黎: ['Paris', 'Paris'],
};
