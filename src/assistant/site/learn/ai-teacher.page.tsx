/*
 * Lays out the teacher's chat page: a head bar, the conversation with its greeting, the prompts,
 * the field to type in and the bottom menu. The markup does nothing by itself; the two inline
 * teacher scripts find its parts by id and class and bring them to life. `chatArea` receives the
 * new rows, `inputBox` and its form send typed messages, and the buttons made from `voiceButtons`
 * get their recording and calling from the ids given there. Renaming an id or class here therefore
 * means changing the scripts that look it up, and some of the styles set by `fitBar`.
 */
import arrowLeft from 'icon:lucide/arrow-left';
import send from 'icon:lucide/send-horizontal';
import settingsIcon from 'icon:lucide/settings';
import { Page } from '@/frame/page';
import { settings } from '@/lib/settings';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { greeting, prompts, voiceButtons } from '../../teacher/markup';
import { TeachersFace } from '../../teacher/row';

/** The bottom bar of this page: icon, address and name of each entry. */
const entries: [string, string, TextKey][] = [
  ['🏠', '/index.html', 'nav.mobileHome'],
  ['📖', '/pages/learn.html', 'nav.mobileLearn'],
  ['🌏', '/pages/discover.html', 'nav.mobileDiscover'],
  ['🤝', '/pages/publish.html', 'home.index.navAsk'],
  ['👤', '/pages/profile.html', 'nav.mobileProfile'],
];

/**
 * Several details here are relied on by the scripts. Whatever is left of a prompt after icon, name
 * and meaning is spread onto its button, so `data-say` or `data-exercise` reaches the click
 * handler in `startChat`. Only the send button has the type `submit`; the voice buttons stand in
 * the same form and would send the field if they lacked `type="button"`. The greeting is plain
 * markup and not a call of `addMessage`, so it is neither spoken nor searched for a level. In the
 * bottom menu the entry named `nav.mobileLearn` is marked as the active one.
 */
export default () => (
  <Page
    title="learn.aiTeacher.docTitle"
    lang="zh-CN"
    class="teacher"
    rail
    frame={false}
    css={['/css/learning.css', '/css/ai-teacher.css']}
    scripts={[
      settings.sdkUrl as `/${string}`,
      '/js/config/cloudbase.js',
      '/js/services/ai-service.js',
      { inline: 'src/assistant/teacher/chat.inline.ts' },
      { src: '/js/voice-input.js', defer: true },
      '/js/i18n.js',
      { inline: 'src/i18n/start-texts.inline.ts' },
      { inline: 'src/assistant/teacher/exercises.inline.ts' },
      { src: '/js/services/kn-track.js', defer: true },
    ]}
  >
    <header class="chat-bar">
      <a
        class="btn btn-icon btn-quiet"
        href="/learn/training.html"
        data-i18n-aria-label="learn.aiTeacher.back"
      >
        <Icon of={arrowLeft} />
      </a>
      <div class="person" lang="zh-CN">
        <span class="person-face">
          <TeachersFace size={38} />
        </span>
        <div>
          <strong>岚溪老师</strong>
          <span class="online">
            在线<span> · 像朋友一样陪你练</span>
          </span>
        </div>
      </div>
      <button type="button" class="btn btn-icon btn-quiet" lang="zh-CN" aria-label="设置" disabled>
        <Icon of={settingsIcon} size={22} />
      </button>
    </header>

    <main>
      <div id="chatArea" aria-live="polite">
        <h1 class="visually-hidden" data-i18n="learn.aiTeacher.docTitle" />
        <div class="message-row ai">
          <span class="message-face" aria-hidden="true">
            <TeachersFace size={32} />
          </span>
          <p class="bubble" lang="zh-CN">
            {greeting}
          </p>
        </div>
        <p class="teacher-aid small soft" data-i18n="learn.aiTeacher.welcome" />
      </div>

      <div class="quick-questions" lang="zh-CN">
        {prompts.map(({ icon, name, meaning, ...data }) => (
          <button
            key={name}
            type="button"
            class="tab"
            data-i18n-title={`learn.aiTeacher.prompts.${meaning}`}
            {...data}
          >
            <span aria-hidden="true">{icon}</span> {name}
          </button>
        ))}
      </div>
      <form class="input-bar" lang="zh-CN">
        {voiceButtons.map(({ id, face, title }) => (
          <button key={id} id={id} type="button" class="korv-vbtn" title={title} aria-label={title}>
            {face}
          </button>
        ))}
        <input
          id="inputBox"
          class="input"
          placeholder="说点什么吧..."
          aria-label="说点什么吧"
          data-i18n-title="learn.aiTeacher.write"
          autocomplete="off"
          enterkeyhint="send"
        />
        <button type="submit" class="btn btn-icon" aria-label="发送">
          <Icon of={send} size={20} />
        </button>
      </form>
    </main>

    <nav class="kn-bnav" data-i18n-aria-label="nav.bottomNavigation">
      {entries.map(([icon, href, name]) => (
        <a key={href} href={href} class={name === 'nav.mobileLearn' ? 'active' : undefined}>
          <span aria-hidden="true">{icon}</span>
          <span data-i18n={name} />
        </a>
      ))}
    </nav>
  </Page>
);
