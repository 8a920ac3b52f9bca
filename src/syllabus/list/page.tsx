/*
 * Builds the frame of the word, character and grammar lists, which showList then fills. Totals
 * known from the imports are written at once; a figure given as a string is only a place, which
 * drawCounts finds by its data-stat. The ids in the markup are those that the screen code looks
 * up, so both have to change together.
 */
import read from 'count:characters-read';
import write from 'count:characters-write';
import grammar from 'count:grammar';
import vocab from 'count:words';
import search from 'icon:lucide/search';
import { french } from '@/lib/french';
import type { TextKey } from '@/lib/text-key';
import { asTyped } from '@/ui/as-typed';
import { Icon } from '@/ui/icon';
import { levelKeys } from '../levels';
import { Loading, Source, SyllabusPage, type View } from '../screen/page';

/**
 * The match is empty and lies before the last three digits, so nothing is replaced and a blank
 * goes in: 11000 becomes "11 000" before french gets it.
 */
const grouped = (n: number) => french(String(n).replace(/(?=\d{3}$)/, ' '));

/** Words and points count themselves, then the chosen level; characters count both of their lists first. */
const figures = {
  vocab: [vocab, 'level', levelKeys.length],
  chars: [read, write, 'level'],
  grammar: [grammar, 'level', 'cats'],
} as const;

const chinese = { vocab: '词汇', chars: '汉字', grammar: '语法' };

/** One of the three lists. Its rows, tabs and counts are drawn when the syllabus has come. */
export function ListPage({ view }: { view: View }) {
  const header = (name: 'title' | 'first' | 'other'): TextKey => `syllabus.list.header.${view}.${name}`;
  const [first, other] = [header('first'), header('other')];
  // Runs parallel to the figures of the view. The undefined entry stands under 'level', whose
  // label changes with the chosen level and is written by drawCounts; for characters that is the
  // third place, past the end of the array.
  const labels = view === 'chars' ? [first, other] : [first, undefined, other];
  // As "all" is none of levelKeys, showList starts without a chosen level. The data-n and data-m
  // of the hero text are the values that drawTexts puts into its sentence. The subSwitch row
  // exists for characters only, and drawTabs returns before looking for it in the other views.
  return (
    <SyllabusPage
      title={`syllabus.docTitle.${view}`}
      name={`syllabus.common.nav.${view}`}
      area={view}
      back="/pages/learn.html"
      scripts={['/js/hsk-reference.js']}
      data-view={view}
      data-level="all"
    >
      <main class="ref-list">
        <header class="ref-head">
          <p class="hero-kicker">
            HSK 2025 · <span lang="zh-CN">{chinese[view]}大纲</span>
          </p>
          <h1 class="hero-title">
            <span data-i18n={header('title')} />{' '}
            <span class="hero-zh" lang="zh-CN">
              {chinese[view]}
            </span>
          </h1>
          <p class="hero-text" data-n={grouped(figures[view][0])} data-m={grouped(write)} />
          <div class="stats">
            {figures[view].map((figure, i) => (
              <p key={figure} class="stat">
                <b data-stat={typeof figure === 'string' ? figure : undefined}>
                  {typeof figure === 'string' ? '…' : grouped(figure)}
                </b>
                <span class="l" data-i18n={labels[i]} data-stat={labels[i] ? undefined : 'levelLabel'} />
              </p>
            ))}
          </div>
        </header>
        {view === 'chars' && <div id="subSwitch" class="tabs" role="tablist" />}
        <div class="ref-find">
          <label class="ref-search">
            <Icon of={search} size={20} />
            <input
              id="search"
              class="input"
              type="search"
              data-i18n-placeholder={`syllabus.list.search.${view}`}
              {...asTyped}
            />
          </label>
          <div id="levels" class="tabs" role="tablist" />
        </div>
        <section class="ref-rows">
          <p id="countLine" class="small soft" role="status" />
          <div id="list">
            <Loading />
          </div>
          <p id="more" class="feed" />
        </section>
        <Source />
      </main>
    </SyllabusPage>
  );
}
