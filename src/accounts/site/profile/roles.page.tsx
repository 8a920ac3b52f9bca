/*
 * Lays out the role page: a card for each role and, hidden below, the form to apply as a partner.
 * The markup holds only the fixed texts; which role is active, the state badges and the button
 * texts are filled in by the role script. It finds its places through `data-role-card`,
 * `data-role-state`, `data-switch-role` and the ids, which have to match on both sides.
 */
import handshake from 'icon:fluent-emoji-flat/handshake';
import lantern from 'icon:fluent-emoji-flat/red-paper-lantern';
import seedling from 'icon:fluent-emoji-flat/seedling';
import { Page } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import { Field } from '@/ui/field';
import { Icon } from '@/ui/icon';

/**
 * `as const` keeps each role a literal, so that text keys built from it, such as
 * `accountRoles.partnerText`, can be checked as types.
 */
const roles = [
  ['member', seedling],
  ['partner', handshake],
  ['team', lantern],
] as const;
/**
 * Each entry is the value stored in an application and also part of a text key, so a new one needs
 * a text under `accountRoles.services`.
 */
const services = ['translation', 'sourcing', 'company', 'teaching'] as const;

/**
 * Both buttons start hidden and without text until the script has drawn them, and stay so when
 * nobody is signed in. The partner button has no `data-switch-role` here, as the script adds it
 * once the role is held. `services` is preceded by an empty option, which `applicationFrom` turns
 * down, so a service has to be chosen on purpose.
 */
export default () => (
  <Page
    title="accountRoles.page"
    lang="fr"
    rail="profile"
    class="role-center-page"
    css={['/css/accounts.css']}
    texts={['accountRoles', 'roles']}
    scripts={['common', '/js/role-center.js', { src: '/js/rail-contact.js', defer: true }]}
  >
    <main class="wrap wrap-narrow stack">
      <header>
        <h1 data-i18n="accountRoles.title" />
        <p class="soft" data-i18n="accountRoles.lead" />
      </header>
      <div class="stack">
        {roles.map(([role, picture]) => (
          <section key={role} class="card role-card" data-role-card={role}>
            <Icon of={picture} size={40} />
            <div>
              <h2>
                <span data-i18n={`accountRoles.${role}`} /> <span class="badge" data-role-state={role} />
              </h2>
              <p data-i18n={`accountRoles.${role}Text`} />
            </div>
            {role === 'member' && (
              <button type="button" class="btn btn-secondary" data-switch-role="member" hidden />
            )}
            {role === 'partner' && <button type="button" class="btn" id="openPartnerApplication" hidden />}
          </section>
        ))}
      </div>
      <section id="partnerApplication" class="card" hidden>
        <form id="partnerApplicationForm" class="stack" noValidate>
          <h2 data-i18n="accountRoles.formTitle" />
          <Field id="partnerService" label="accountRoles.service">
            <select id="partnerService">
              <option value="" data-i18n="accountRoles.choose" />
              {services.map((service) => (
                <option
                  key={service}
                  value={service}
                  data-i18n={`accountRoles.services.${service}` as TextKey}
                />
              ))}
            </select>
          </Field>
          <Field id="partnerOrganisation" label="accountRoles.organisation">
            <input id="partnerOrganisation" autocomplete="organization" />
          </Field>
          <Field id="partnerNote" label="accountRoles.note">
            <textarea id="partnerNote" rows={3} />
          </Field>
          <div class="row">
            <button type="submit" class="btn" data-i18n="accountRoles.send" />
            <button
              type="button"
              class="btn btn-quiet"
              id="closePartnerApplication"
              data-i18n="accountRoles.close"
            />
          </div>
        </form>
      </section>
    </main>
  </Page>
);
