/** Where the app has more, by the names of its pages. */
import hubTexts from '@/discover/texts/hub.json' with { type: 'json' };
import sharedTexts from '@/discover/texts/shared.json' with { type: 'json' };
import { type Screen, screens } from '@/frame/screens';
import en from '@/frame/texts/en.json' with { type: 'json' };
import fr from '@/frame/texts/fr.json' with { type: 'json' };
import zh from '@/frame/texts/zh-CN.json' with { type: 'json' };
import { type Language, localeOfLanguage } from '@/lib/locale';

const { topics } = sharedTexts.discover;
const { hub } = hubTexts.discover;
const titles = { fr: fr.screens, en: en.screens, zh: zh.screens };

type Topic = keyof typeof topics;
/** Pages of Discover China that are no topic. */
type Further = 'agriculture' | 'projects' | 'health' | 'news' | 'community' | 'companies';

export type PageName = Screen | Topic | Further;

const isScreen = (name: PageName): name is Screen => name in screens;

/** The last line of an answer. The screen of the assistant shows it as a link. */
export function linkTo(name: PageName, reader: Language): string {
  if (isScreen(name)) return `→ ${titles[reader][name].title} ${screens[name]}`;
  const title = name in topics ? topics[name as Topic].title : hub[name as Further];
  return `→ ${title[localeOfLanguage(reader)]} /discover/${name}.html`;
}
