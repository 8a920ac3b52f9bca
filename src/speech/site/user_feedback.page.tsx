/*
 * Renders the feedback page: a form, a thank-you section that starts hidden, and the other
 * contacts found in the settings. It sends nothing by itself. The inline script finds the form,
 * its fields, `feedbackFailed` and `feedbackSent` by their ids and switches `hidden` on them, so
 * an id changed here has to change there too. The contacts are worked out once, when the module
 * loads.
 */
import { Page } from '@/frame/page';
import { settings } from '@/lib/settings';
import { Field } from '@/ui/field';

/**
 * An unset contact has to be an empty string, not undefined: `replace` runs on the WhatsApp number
 * before blanks are filtered out. It leaves digits only, so `+1 (555) 010` becomes `1555010`.
 */
const { contactPhone, contactEmail, contactWhatsapp, contactWechat } = settings;

/** The ways to reach the team that this deployment has. */
const contacts = [
  { sign: '📞', name: 'speech.support.phone', value: contactPhone, address: `tel:${contactPhone}` },
  { sign: '✉️', name: 'speech.support.email', value: contactEmail, address: `mailto:${contactEmail}` },
  {
    sign: '💬',
    name: 'speech.support.whatsapp',
    value: contactWhatsapp,
    address: `https://wa.me/${contactWhatsapp.replace(/\D/g, '')}`,
  },
  { sign: '💬', name: 'speech.support.wechat', value: contactWechat, address: undefined },
] as const;
/**
 * Drops contacts without a value, whose address would be a bare `tel:` or `mailto:`. If none is
 * left, the page omits the whole section.
 */
const known = contacts.filter(({ value }) => value);

/**
 * An entry without an `address`, as for WeChat, shows its value in bold instead of as a link.
 */
export default () => (
  <Page
    title="speech.support.docTitle"
    lang="fr"
    rail
    scripts={[
      '/js/i18n.js',
      'common',
      'cloud',
      { inline: 'src/speech/support/send.inline.ts' },
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap wrap-narrow stack">
      <header class="page-head">
        <h1 data-i18n="speech.support.title" />
        <p data-i18n="speech.support.lead" />
      </header>
      <form id="feedbackForm" class="card stack">
        <Field id="feedbackText" label="speech.support.message">
          <textarea id="feedbackText" rows={6} maxLength={5000} required />
        </Field>
        <Field id="feedbackEmail" label="speech.support.yourEmail">
          <input id="feedbackEmail" type="email" autocomplete="email" maxLength={254} required />
        </Field>
        <p
          id="feedbackFailed"
          class="note note-wrong"
          role="alert"
          data-i18n="speech.support.failed"
          hidden
        />
        <button class="btn" type="submit" data-i18n="speech.support.send" />
      </form>
      <section id="feedbackSent" class="app-state" role="status" hidden>
        <span class="app-state-icon" aria-hidden="true">
          💌
        </span>
        <div class="app-state-copy">
          <h2 data-i18n="speech.support.sent" />
          <p data-i18n="speech.support.sentText" />
        </div>
        <a class="btn btn-secondary" href="/index.html" data-i18n="speech.support.home" />
      </section>
      {known.length > 0 && (
        <section class="stack">
          <h2 data-i18n="speech.support.others" />
          <ul class="card stack">
            {known.map(({ sign, name, value, address }) => (
              <li key={name} class="row">
                <span aria-hidden="true">{sign}</span>
                <span data-i18n={name} />
                {address ? <a href={address}>{value}</a> : <strong>{value}</strong>}
              </li>
            ))}
          </ul>
        </section>
      )}
    </main>
  </Page>
);
