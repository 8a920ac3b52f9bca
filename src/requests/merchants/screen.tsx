/*
 * Runs the form for joining the list, from the first reading of the device's copy to the answer of
 * the service. The state lives in the variables of one function, and draw renders the whole form
 * from them, so a change shows only once draw has run. Edits pass through keep, which stores and
 * then draws. Sending tidies and checks first, then hands copies to the service and turns its
 * answer into an outcome. What the team has arrives later and is joined with what is here by then.
 */
import { render } from 'preact';
import { isSignedIn } from '@/cloud/own-records';
import { followLocale, t } from '@/i18n/t';
import { nameWindow } from '@/i18n/window-title';
import { Company, type Kind, Part, Product, say } from './form';
import { ownMerchant } from './own';
import {
  type MerchantProduct,
  type MerchantProfile,
  readProducts,
  readProfile,
  requiredFields,
  writeMerchant,
} from './records';
import { joined, type Merchant, standingOf } from './standing';

type Outcome = 'sending' | 'sent' | 'productsLeft' | 'onlyHere' | 'notKept';

/**
 * Has no id, and makes a new object for each call, so that added products do not share one.
 */
const newProduct = (): MerchantProduct => ({ name: '', price: '', moq: '', desc: '', img: '' });

/** The form with which a company, or a school, asks to be listed. What is typed is kept at once. */
export function startMerchantForm(root: HTMLElement): void {
  // Any other type in the address, or none, gives the company form.
  const kind: Kind = new URLSearchParams(location.search).get('type') === 'school' ? 'school' : 'company';
  let profile = readProfile();
  let products = readProducts();
  // What the team has, as far as is known: undefined until load finds something or a sending
  // succeeds.
  let own: Merchant | undefined;
  let outcome: Outcome | undefined;
  let problems: Partial<Record<string, string>> = {};

  // Clearing the outcome lets the note on the standing show again in place of the last answer.
  function keep(): void {
    outcome = undefined;
    // Marks the profile as changed since it was handed in. standingOf then answers 'changed' if
    // the team has a copy, and joined prefers this device's version once it has a company name.
    profile.submitted = false;
    writeMerchant(profile, products);
    draw();
  }

  function change(changes: Partial<MerchantProfile>): void {
    profile = { ...profile, ...changes };
    for (const name in changes) delete problems[name];
    keep();
  }

  function changeProducts(changed: MerchantProduct[]): void {
    products = changed;
    keep();
  }

  // Works on the variables alone and stores nothing.
  function tidy(): void {
    for (const field of [...requiredFields, 'phone', 'email'] as const)
      profile[field] = profile[field].trim();
    profile.certs = profile.certs.map((cert) => cert.trim()).filter(Boolean);
    // A price or an order quantity alone does not keep a product: one with only price '5' is
    // dropped, like an untouched new one. One with an id stays even when its texts are empty.
    products = products.filter(({ id, name, desc, img }) => id || name.trim() || desc.trim() || img);
  }

  async function send(event?: Event): Promise<void> {
    // Without this the browser would submit the form itself and leave the page.
    event?.preventDefault();
    if (outcome === 'sending') return;
    tidy();
    problems = Object.fromEntries(
      requiredFields.filter((field) => !profile[field]).map((field) => [field, t('merchant.missing')]),
    );
    // Either of the two is enough. The message is filed under phone, so the focus goes there if
    // nothing before it is missing.
    if (!profile.phone && !profile.email) problems['phone'] = t('merchant.contactMissing');
    // Keys keep the order in which they were added, that of requiredFields and then phone. With
    // region and contactName empty, region comes first. The focus moves only if an element has
    // that name as its id.
    const [first] = Object.keys(problems);
    if (first) {
      draw();
      document.getElementById(first)?.focus();
      return;
    }
    outcome = 'sending';
    draw();
    // The earlier status is not sent along, so an 'approved' from before is not passed on as part
    // of the new request.
    const sent = {
      profile: { ...profile, status: undefined },
      products: products.map((product) => ({ ...product })),
    };
    // If the service is absent, the whole chain gives undefined, and so does a rejected promise.
    // Both end as 'notKept' below.
    const result = await window.KorvaMerchantService?.submit(sent.profile, sent.products).catch(
      () => undefined,
    );
    ({ profile, products } = sent);
    if (!result?.ok) outcome = 'notKept';
    else if (result.source === 'local') outcome = 'onlyHere';
    else {
      outcome = result.productError ? 'productsLeft' : 'sent';
      // Taken over without asking the team again. Where the products did not arrive the list is
      // empty, so they count as missing there and can still be removed from the form.
      own = { profile: { ...profile, status: 'pending' }, products: result.productError ? [] : products };
    }
    draw();
  }

  function draw(): void {
    const title = say(kind, 'title');
    // Worked out anew at each drawing, as it depends on both the form's state and the team's copy.
    const standing = standingOf({ profile, products }, own);
    nameWindow(`${title} — KorvaNest`);
    render(
      <form class="stack" noValidate onSubmit={send}>
        <header class="page-head">
          <h1>{title}</h1>
          <p>{say(kind, 'lead')}</p>
        </header>
        {!outcome && standing && (
          <p
            class={standing === 'onlyHere' || standing === 'changed' ? 'note note-amber' : 'note'}
            role="status"
          >
            {t(`merchant.state.${standing}`)}
          </p>
        )}
        {!isSignedIn() && (
          <p class="note">
            {t('merchant.signInFirst')}{' '}
            <a
              href={`/login.html?returnTo=${encodeURIComponent(`pages/merchant-join.html${location.search}`)}`}
            >
              {t('merchant.signIn')}
            </a>
          </p>
        )}
        <Company kind={kind} profile={profile} problems={problems} change={change} />
        <Part title={say(kind, 'products')} lead={t('merchant.productsLead')}>
          {products.map((product, place) => (
            <Product
              key={place}
              kind={kind}
              place={place}
              product={product}
              change={(changes) =>
                changeProducts(products.map((one, at) => (at === place ? { ...one, ...changes } : one)))
              }
              remove={
                own?.products.some(({ id }) => id === product.id)
                  ? undefined
                  : () => changeProducts(products.filter((_, at) => at !== place))
              }
            />
          ))}
          <button
            type="button"
            class="btn btn-secondary"
            onClick={() => changeProducts([...products, newProduct()])}
          >
            + {say(kind, 'addProduct')}
          </button>
        </Part>
        <p class="note">{t('merchant.isPublic')}</p>
        {outcome && outcome !== 'sending' && (
          <p
            class={outcome === 'sent' ? 'note' : 'note note-amber'}
            role={outcome === 'sent' ? 'status' : 'alert'}
          >
            {t(`merchant.outcome.${outcome}`)}
          </p>
        )}
        <button type="submit" class="btn btn-wide" disabled={outcome === 'sending'}>
          {t(
            outcome === 'sending'
              ? 'merchant.sending'
              : outcome === 'onlyHere' || outcome === 'productsLeft'
                ? 'merchant.again'
                : 'merchant.send',
          )}
        </button>
      </form>,
      root,
    );
  }

  async function load(): Promise<void> {
    own = await ownMerchant();
    if (!own) return;
    // Reads the variables after the wait, so edits made meanwhile take part. A named company
    // edited in that time has submitted false and therefore wins over the team's copy.
    ({ profile, products } = joined({ profile, products }, own));
    draw();
  }

  // Titles and labels are looked up inside draw, so a further call shows them in the current
  // language.
  followLocale(draw);
  void load();
}
