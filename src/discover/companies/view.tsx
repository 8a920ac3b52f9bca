/*
 * Draws one merchant as a card: name, place and standing, certificates, an introduction and a few
 * products. MerchantCard passes each product on to Product, and both take their fixed words
 * through word, which looks them up while rendering, so a new render picks up a new language.
 * Typed texts are not translated; the name, the introduction and the product names get a lang
 * attribute from languageOf instead. Preact inserts them as text, so typed tags show up as plain
 * characters.
 */
import type { TextBelow } from '@/lib/text-key';
import type { MerchantProduct } from '@/requests/merchants/records';
import type { Merchant } from '@/requests/merchants/standing';
import { Emoji } from '../emoji';
import { tt } from '../tt';
import { languageOf } from '../words';

/**
 * Callers give only the last part of the key: word('moq', 'MOQ') asks for
 * discover.companies.joined.moq. The TextBelow type limits them to names that exist below that
 * prefix.
 */
const word = (name: TextBelow<'discover.companies.joined'>, chinese: string) =>
  tt(`discover.companies.joined.${name}`, chinese);

/** What a profile is not yet, in brackets. Others see it only once it is approved. */
const standing = (status = '') =>
  status === 'pending'
    ? word('pending', '（待审核）')
    : status === 'rejected'
      ? word('rejected', '（未通过审核）')
      : '';

/**
 * The emoji has the same 96 as the picture's height, so rows with and without a picture line up.
 * An empty price or moq is filtered out before joining, so no lone dot remains: price 12 and moq
 * 100 give "¥12 · MOQ 100", price 12 alone gives "¥12".
 */
const Product = ({ name, price, moq, img }: MerchantProduct) => (
  <li>
    {img ? <img src={img} alt="" height={96} loading="lazy" /> : <Emoji of="📦" size={96} />}
    <strong lang={languageOf(name)}>{name || word('noName', '未命名产品')}</strong>
    <span class="soft small">
      {[price && `¥${price}`, moq && `${word('moq', 'MOQ')} ${moq}`].filter(Boolean).join(' · ')}
    </span>
  </li>
);

/** A company with its first four products. All of it is what somebody has typed. */
export function MerchantCard({ profile, products }: Merchant) {
  // The status may be absent; standing then falls back to an empty string and adds no bracket,
  // just as for any status other than pending and rejected. The certificate names serve as keys
  // below, so they need to differ within one profile.
  const { companyName, region, category, certs, intro, mainProducts, status } = profile;
  // One value feeds both the text and its lang attribute, so the language is judged from what is
  // really shown. An empty intro gives way to mainProducts, and only when both are empty does 暂无简介
  // appear.
  const about = intro || mainProducts;
  return (
    <article class="card merchant">
      <h3 lang={languageOf(companyName)}>{companyName}</h3>
      <p class="soft small">
        {[region, category].filter(Boolean).join(' · ')}
        {standing(status)}
      </p>
      {certs.length > 0 && (
        <p class="row">
          {certs.map((name) => (
            <span key={name} class="badge">
              {name}
            </span>
          ))}
        </p>
      )}
      <p lang={languageOf(about)}>{about || word('noIntro', '暂无简介')}</p>
      <ul class="products">
        {products.slice(0, 4).map((product) => (
          <Product key={product.id} {...product} />
        ))}
      </ul>
    </article>
  );
}
