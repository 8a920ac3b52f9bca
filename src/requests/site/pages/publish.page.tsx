/*
 * Lays out the page where a request is talked through, checked as a brief and sent, with a list of
 * requests below. `Conversation` is step panel 1 and `Brief` is panel 2. Both are in the page from
 * the start, the second one hidden, so changing steps needs no new elements and what was typed
 * stays in place. The small tables at the top become buttons and fields, and scripts find those by
 * the ids and data attributes made from them.
 */
import plus from 'icon:lucide/plus';
import send from 'icon:lucide/send-horizontal';
import speaker from 'icon:lucide/volume-2';
import { Page } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import { categories, categoryIcons } from '@/requests/records/categories';
import { Icon } from '@/ui/icon';

/**
 * Each pair becomes a button of the attach menu: `image` ends up in `data-file-kind`, and the text
 * key gives the words on it. These buttons have no id, so the kind is what tells them apart.
 */
const attachments: [string, TextKey][] = [
  ['image', 'service.attachImage'],
  ['video', 'service.attachVideo'],
  ['audio', 'service.attachAudio'],
  ['file', 'service.attachFile'],
];

/**
 * Each pair becomes a row of the brief: `briefBudget` is the id of an empty `dd`, and the text key
 * labels the `dt` beside it. The ids must stay unique in the page. Description and attachments
 * have sections of their own in `Brief` and don't belong here.
 */
const briefFields: [string, TextKey][] = [
  ['briefType', 'service.briefTypeLabel'],
  ['briefDestination', 'service.briefDestinationLabel'],
  ['briefTiming', 'service.briefTimingLabel'],
  ['briefServices', 'service.briefServicesLabel'],
  ['briefQuantity', 'service.briefQuantityLabel'],
  ['briefBudget', 'service.briefBudgetLabel'],
  ['briefDestinationDetail', 'service.briefDestinationDetailLabel'],
  ['briefSpecialRequirement', 'service.briefSpecialRequirementLabel'],
];

/**
 * The first step. No category is pressed at the start, and both the send button and the one that
 * leads to the brief are disabled until a script enables them. The text key of a category is put
 * together from its code, and the cast hides it from the type check: a new category without a text
 * goes unnoticed by the compiler. The icon is hidden from screen readers, which then read just the
 * label. `tabIndex={-1}` lets a script move the focus to the panel without making it a stop for
 * the Tab key.
 */
const Conversation = () => (
  <div data-step-panel="1" class="stack" tabIndex={-1}>
    <fieldset class="stack">
      <legend class="field-label" data-i18n="service.chooseCategory" />
      <div class="tabs chat-categories">
        {categories.map((code) => (
          <button
            key={code}
            type="button"
            class="tab chat-category"
            data-type={code}
            data-icon={categoryIcons[code]}
            aria-pressed="false"
          >
            <span aria-hidden="true">{categoryIcons[code]}</span>
            <span data-i18n={`service.category.${code}` as TextKey} />
          </button>
        ))}
      </div>
    </fieldset>

    <section class="talk card" data-i18n-aria-label="service.conversation">
      <div id="chatLog" class="talk-log" role="log" data-i18n-aria-label="service.conversation" />
      <div id="attachmentList" />
      <p id="voiceNote" class="small soft" role="status" />
      <div class="talk-bar">
        <textarea
          id="chatInput"
          class="input"
          rows={1}
          data-no-voice
          data-i18n-placeholder="service.inputPlaceholder"
          data-i18n-aria-label="service.inputPlaceholder"
        />
        <div class="talk-attach">
          <button
            type="button"
            id="filePickerBtn"
            class="btn btn-icon btn-quiet"
            aria-expanded="false"
            data-i18n-aria-label="service.attach"
          >
            <Icon of={plus} />
          </button>
          <div id="chatAttachMenu" class="menu" hidden>
            <p class="small" data-i18n="service.attachHint" />
            {attachments.map(([kind, text]) => (
              <button key={kind} type="button" data-file-kind={kind} data-i18n={text} />
            ))}
            <div class="talk-link">
              <input
                id="linkInput"
                class="input"
                type="url"
                data-no-voice
                placeholder="https://"
                data-i18n-aria-label="service.linkLabel"
              />
              <button
                type="button"
                id="addLinkBtn"
                class="btn btn-secondary btn-small"
                data-i18n="service.addLink"
              />
            </div>
          </div>
        </div>
        <button
          type="button"
          id="voiceRecordBtn"
          class="btn btn-icon btn-quiet"
          data-i18n-aria-label="service.recordVoice"
        >
          <span id="voiceRecordLabel" aria-hidden="true">
            🎙️
          </span>
        </button>
        <button
          type="button"
          id="speakPrompt"
          class="btn btn-icon btn-quiet"
          data-i18n-aria-label="service.readAloud"
          data-i18n-title="service.readAloud"
        >
          <Icon of={speaker} size={22} />
        </button>
        <button type="button" id="chatSend" class="btn btn-icon" disabled data-i18n-aria-label="service.send">
          <Icon of={send} size={20} />
        </button>
        <input type="file" id="filePicker" multiple hidden />
      </div>
    </section>

    <button type="button" id="goStep3" class="btn btn-wide" disabled data-i18n="service.generateBrief" />
  </div>
);

/**
 * The second step, hidden at first. `pathLength={100}` makes the dashes of the score ring count in
 * percent whatever its radius: `0 100` draws nothing, `75 100` would draw three quarters. The
 * radius of 15.5 around 18 leaves 2.5 units to the edge, so a stroke wider than 5 would be cut
 * off. `autocomplete="off"` keeps a browser from restoring the ticks after a reload, which would
 * not match the publish button, as that starts disabled again.
 */
const Brief = () => (
  <div data-step-panel="2" class="stack" tabIndex={-1} hidden>
    <button type="button" id="backStep2" class="btn btn-quiet back-link">
      ← <span data-i18n="service.backToChat" />
    </button>
    <article class="card stack">
      <h2 id="briefTitle" />
      <div class="brief-score">
        <svg viewBox="0 0 36 36" width="72" height="72" aria-hidden="true">
          <circle cx="18" cy="18" r="15.5" />
          <circle id="briefScoreRing" cx="18" cy="18" r="15.5" pathLength={100} stroke-dasharray="0 100" />
        </svg>
        <div>
          <p>
            <span data-i18n="service.completeness" /> <strong id="briefScore" />
          </p>
          <p id="briefScoreText" class="soft small" />
        </div>
      </div>
      <div id="briefMissing" class="note note-amber" hidden>
        <ul />
      </div>
      <section>
        <h3 data-i18n="service.briefDescriptionLabel" />
        <p id="briefDescription" class="brief-text" />
      </section>
      <dl class="brief-fields">
        {briefFields.map(([id, label]) => (
          <div key={id}>
            <dt data-i18n={label} />
            <dd id={id} />
          </div>
        ))}
      </dl>
      <section>
        <h3 data-i18n="service.briefAttachmentsLabel" />
        <div id="briefAttachments" class="row" />
      </section>
      <button
        type="button"
        id="refreshBrief"
        class="btn btn-quiet btn-small"
        data-i18n="service.refreshBrief"
      />
    </article>
    <label class="check">
      <input type="checkbox" id="confirmAccuracy" autocomplete="off" />
      <span data-i18n="service.confirmAccuracy" />
    </label>
    <label class="check">
      <input type="checkbox" id="confirmProcess" autocomplete="off" />
      <span data-i18n="service.confirmProcess" />
    </label>
    <p id="needsAccount" class="note" data-i18n="service.needsAccount" hidden />
    <button
      type="button"
      id="publishRequest"
      class="btn btn-wide"
      disabled
      data-i18n="service.submitRequest"
    />
  </div>
);

/**
 * request-intake.js starts only where it finds the class `request-page`, so the intake depends on
 * that name. The elements for success, waiting and a request to read stand outside `intakeTalk`,
 * so they can be shown while the whole talk is hidden. The list of requests begins with the text
 * for an empty list, which is therefore what people see until something is drawn there.
 */
export default () => (
  <Page
    title="service.pageTitle"
    lang="fr"
    rail
    class="request-page"
    css={['/css/learning.css', '/css/talk.css', '/css/request.css']}
    texts={['service.category', 'service.delivery', 'requirement.status']}
    scripts={[
      '/js/i18n.js',
      'common',
      'cloud',
      '/js/services/requirement-service.js',
      '/js/request-intake.js',
      '/js/remote-lists.js',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <div id="requestSuccess" tabIndex={-1} hidden />
      <div id="requestWaiting" hidden />
      <p id="intakeNote" class="note" hidden />
      <div id="requestToRead" hidden />
      <div id="intakeTalk" class="stack">
        <header class="page-head">
          <h1 data-i18n="service.pageTitle" />
          <p data-i18n="service.pageText" />
        </header>
        <Conversation />
        <Brief />
      </div>
      <section id="myRequests" class="stack">
        <h2 data-i18n="requirement.mine" />
        <div id="reqListPanel" class="stack">
          <p class="soft" data-i18n="requirement.none" />
        </div>
      </section>
    </main>
  </Page>
);
