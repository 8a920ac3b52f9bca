import compass from 'icon:lucide/compass';
import mic from 'icon:lucide/mic';
import plus from 'icon:lucide/paperclip';
import send from 'icon:lucide/send-horizontal';
import { Page } from '@/frame/page';
import { Icon } from '@/ui/icon';

/** The script of the page writes its texts. */
export default () => (
  <Page
    title="assistant.docTitle"
    lang="fr"
    class="assistant"
    rail="ask"
    css={['/css/learning.css', '/css/assistant.css']}
    scripts={[
      '/js/korva-ai.js',
      '/js/i18n.js',
      'common',
      'cloud',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="ai-screen">
      <header class="ai-head person">
        <span class="person-face ai-face">
          <Icon of={compass} size={26} />
        </span>
        <div>
          <strong id="aiTitle" role="heading" aria-level={1} />
          <span id="aiStatus" />
        </div>
      </header>

      <div class="ai-thread" id="aiThread" role="log" aria-labelledby="aiTitle">
        <section class="ai-welcome" id="aiWelcome">
          <h2 id="aiHello" />
          <p id="aiIntro" />
          <div class="ai-chips" id="aiChips">
            {['q1', 'q2', 'q3', 'q4'].map((key) => (
              <button key={key} type="button" class="option ai-chip" data-q={key} />
            ))}
          </div>
          <p class="soft" id="aiHint" />
          <ul class="ai-feats" id="aiFeats">
            {['f1', 'f2', 'f3'].map((key) => (
              <li key={key} class="badge badge-quiet" data-f={key} />
            ))}
          </ul>
        </section>
      </div>

      <div class="ai-composer">
        <div id="aiAttachBar" hidden>
          <ul id="aiAttachList" />
        </div>
        <p id="aiDict" role="status" hidden />
        <div class="ai-bar">
          <button type="button" class="btn btn-icon btn-quiet" id="aiPlus">
            <Icon of={plus} size={22} />
          </button>
          <input type="file" id="aiFile" multiple hidden />
          <textarea id="aiInput" rows={1} enterkeyhint="send" data-no-voice />
          <button type="button" class="btn btn-icon btn-quiet" id="aiMic" hidden>
            <Icon of={mic} size={22} />
          </button>
          <button type="button" class="btn btn-icon" id="aiSend" disabled>
            <Icon of={send} size={20} />
          </button>
        </div>
        <p class="soft" id="aiNote" />
      </div>
    </main>
  </Page>
);
