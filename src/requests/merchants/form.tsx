/*
 * Draws the fields for a merchant's profile and for each of its products. The caller holds the
 * records: a field shows the value it is given and reports each edit through `change` as a partial
 * record, such as `{ phone: '12' }`. The caller has to merge that and render again. `kind` picks
 * wording and suggested categories, while the fields stay the same for both.
 */
import type { ComponentChildren } from 'preact';
import { t } from '@/i18n/t';
import { shrinkImage } from '@/lib/page/shrink-image';
import type { TextKey } from '@/lib/text-key';
import type { MerchantProduct, MerchantProfile } from './records';

export type Kind = 'company' | 'school';

/** A text that differs between companies and schools. */
export const say = (kind: Kind, name: string): string => t(`merchant.${kind}.${name}` as TextKey);

/**
 * The fields that `TextInput` can show as they are. A field of the profile that isn't plain text
 * has to be excluded here, or `profile[name]` no longer fits `value`.
 */
type TextField = Exclude<
  keyof MerchantProfile,
  'certs' | 'status' | 'submitted' | 'updatedAt' | 'cloudUserId'
>;

type FieldProps = {
  id: string;
  label: string;
  value: string;
  change(value: string): void;
  /** Why it can't stay as it is. */
  problem?: string;
  /**
   * Draws a text area, which takes no `type`, `autocomplete` or link to the suggestions.
   */
  long?: boolean;
  suggestions?: string[];
  type?: 'tel' | 'email';
  autocomplete?: string;
};

/**
 * Label, problem and suggestions are tied to the input by ids made from `id`: 'region' gives
 * 'regionProblem' and 'regionSuggestions'. It must therefore be unique on the page.
 */
function TextInput(props: FieldProps) {
  const { id, label, value, change, problem, long, suggestions, type, autocomplete } = props;
  // What both kinds of input need. The description is named only while there is a problem, because
  // its paragraph exists only then.
  const shared = {
    id,
    value,
    'aria-invalid': !!problem,
    'aria-describedby': problem && `${id}Problem`,
    onInput: (event: Event) => change((event.currentTarget as HTMLInputElement).value),
  };
  return (
    <div class="field">
      <label for={id}>{label}</label>
      {long ? (
        <textarea rows={3} {...shared} />
      ) : (
        <input
          {...shared}
          type={type}
          autocomplete={autocomplete}
          list={suggestions && `${id}Suggestions`}
          data-no-voice
        />
      )}
      {problem && (
        <p id={`${id}Problem`} class="field-hint merchant-problem">
          {problem}
        </p>
      )}
      {suggestions && (
        <datalist id={`${id}Suggestions`}>
          {suggestions.map((suggestion) => (
            <option key={suggestion} value={suggestion} />
          ))}
        </datalist>
      )}
    </div>
  );
}

/**
 * Takes apart suggestions that are kept in one translated text: 'Food | Tea' gives ['Food',
 * 'Tea']. Each also serves as a key, so none should occur twice.
 */
const listOf = (text: string): string[] => text.split('|').map((part) => part.trim());

type CompanyProps = {
  kind: Kind;
  profile: MerchantProfile;
  /**
   * By name of the field. One without an entry counts as fine, and `certs` shows none.
   */
  problems: Partial<Record<string, string>>;
  change(changes: Partial<MerchantProfile>): void;
};

export function Company({ kind, profile, problems, change }: CompanyProps) {
  // The field's name serves as its id, its key in `problems` and the key of the reported change.
  // `more` comes last and so overrides the rest.
  const field = (name: TextField, label: string, more: Partial<FieldProps> = {}) => (
    <TextInput
      id={name}
      label={label}
      value={profile[name]}
      problem={problems[name]}
      change={(value) => change({ [name]: value })}
      {...more}
    />
  );
  // The certificates are split at a comma, a full-width comma or an enumeration comma, and blanks
  // stay: 'ISO, CE' is reported as ['ISO', ' CE']. Once something is typed, a later change of
  // `profile.certs` no longer shows in that input.
  return (
    <>
      <Part title={say(kind, 'about')}>
        {field('companyName', say(kind, 'name'), { autocomplete: 'organization' })}
        <div class="merchant-pair">
          {field('region', t('merchant.region'), { suggestions: listOf(t('merchant.regions')) })}
          {field('category', t('merchant.category'), { suggestions: listOf(say(kind, 'categories')) })}
        </div>
        {field('mainProducts', say(kind, 'mainProducts'))}
        {field('intro', t('merchant.intro'), { long: true })}
        <div class="field">
          <label for="certs">{t('merchant.certs')}</label>
          {/* Written by its reader alone: a comma that is typed would come back with a blank. */}
          <input
            id="certs"
            defaultValue={profile.certs.join(', ')}
            data-no-voice
            onInput={({ currentTarget }) => change({ certs: currentTarget.value.split(/[,，、]/) })}
          />
          <p class="field-hint">{t('merchant.certsHint')}</p>
        </div>
      </Part>
      <Part title={t('merchant.contact')} lead={t('merchant.contactLead')}>
        {field('contactName', t('merchant.contactName'), { autocomplete: 'name' })}
        <div class="merchant-pair">
          {field('phone', t('merchant.phone'), { type: 'tel', autocomplete: 'tel' })}
          {field('email', t('merchant.email'), { type: 'email', autocomplete: 'email' })}
        </div>
      </Part>
    </>
  );
}

export const Part = ({
  title,
  lead,
  children,
}: {
  title: string;
  lead?: string;
  children: ComponentChildren;
}) => (
  <section class="card stack merchant-part">
    <h2>{title}</h2>
    {lead && <p class="soft">{lead}</p>}
    {children}
  </section>
);

type ProductProps = {
  kind: Kind;
  /**
   * Counted from 0. It keeps the ids of several products apart, as in 'price0' and 'price1', while
   * the spoken label counts from 1.
   */
  place: number;
  product: MerchantProduct;
  /**
   * A picture is reported after a wait, so the change has to be merged into the product as it is
   * then, not as it was when last drawn.
   */
  change(changes: Partial<MerchantProduct>): void;
  /** Not for what the team has already: it would stay there. */
  remove?(): void;
};

export function Product({ kind, place, product, change, remove }: ProductProps) {
  const field = (name: 'name' | 'price' | 'moq' | 'desc', label: string, long = false) => (
    <TextInput
      id={`${name}${place}`}
      label={label}
      value={product[name]}
      long={long}
      change={(value) => change({ [name]: value })}
    />
  );
  async function takePicture(event: Event): Promise<void> {
    // Read before the first `await`, as `currentTarget` is null once the event has been
    // dispatched.
    const picker = event.currentTarget as HTMLInputElement;
    const [file] = picker.files ?? [];
    // Without a chosen file the present picture stays.
    if (!file) return;
    // The address keeps the file in memory until it is revoked, which has to wait until
    // `shrinkImage` has finished with it.
    const address = URL.createObjectURL(file);
    const img = await shrinkImage(address, 640);
    URL.revokeObjectURL(address);
    // The same file can be chosen again.
    picker.value = '';
    // Without a usable result the product keeps the picture it had, and only a toast tells of it.
    if (img) change({ img });
    else window.showToast?.(t('merchant.noPicture'), 3600);
  }
  return (
    <article class="merchant-product stack" aria-label={`${say(kind, 'product')} ${place + 1}`}>
      {field('name', say(kind, 'productName'))}
      <div class="merchant-pair">
        {field('price', t('merchant.price'))}
        {field('moq', say(kind, 'moq'))}
      </div>
      {field('desc', t('merchant.desc'), true)}
      <div class="row">
        {product.img && <img src={product.img} alt={product.name} />}
        <label class="btn btn-secondary btn-small">
          {t(product.img ? 'merchant.otherPicture' : 'merchant.addPicture')}
          <input type="file" class="visually-hidden" accept="image/*" onChange={takePicture} />
        </label>
        {remove && (
          <button type="button" class="btn btn-quiet btn-small" onClick={remove}>
            {t('merchant.remove')}
          </button>
        )}
      </div>
    </article>
  );
}
