/*
 * Fills the section of joined merchants once the page's merchant service is there. The service's
 * rows go through joined, which turns them into pairs of a profile and its products or falls back
 * to what the device keeps, and startJoined hands the pairs to MerchantCard. The source travels
 * with the list, because it decides both the title and whether reachMerchants is shown. The list
 * is fetched once; a change of language only draws it again.
 */
import { render } from 'preact';
import type { RowOf } from '@/cloud/sdk';
import { byId } from '@/lib/page/by-id';
import type { MerchantService } from '@/requests/merchants/merchant-service';
import { readProducts, readProfile } from '@/requests/merchants/records';
import { productsOfRows, profileOfRow } from '@/requests/merchants/rows';
import type { Merchant } from '@/requests/merchants/standing';
import { tt } from '../tt';
import { MerchantCard } from './view';

/**
 * The source names where the merchants really came from after the fallback, which is not always
 * what the service answered.
 */
type Joined = { source: 'cloud' | 'local'; merchants: Merchant[] };

/** Those who have joined; where there are none, what this device keeps of the reader's own company. */
async function joined(service: Readonly<MerchantService>): Promise<Joined> {
  // Merchants and products arrive as two flat lists, linked only by user_id.
  const { source, merchants, products } = await service.listPublic();
  // An empty cloud list also falls through to the device, and the result is then marked local
  // although the service said cloud.
  if (source === 'cloud' && merchants.length) {
    // The casts check nothing at run time. They rest on the cloud source delivering rows of these
    // two tables.
    const rows = products as RowOf<'merchant_product'>[];
    // Both ids are made strings before they are compared, so a user_id of 7 in one table matches
    // '7' in the other. A merchant without products gets an empty list and still has a card.
    return {
      source,
      merchants: (merchants as RowOf<'merchant'>[]).map((row) => ({
        profile: profileOfRow(row),
        products: productsOfRows(rows.filter(({ user_id }) => String(user_id) === String(row.user_id))),
      })),
    };
  }
  // The spread comes first, so pending replaces whatever status the device has stored, and the
  // card shows （待审核） for it.
  const profile = { ...readProfile(), status: 'pending' };
  // Without a company name the list is empty, which makes startJoined leave the section hidden.
  // Otherwise it holds exactly one merchant.
  return {
    source: 'local',
    merchants: profile.companyName ? [{ profile, products: readProducts() }] : [],
  };
}

/** Shows the merchants who have joined, in a section that stays hidden without any. */
export async function startJoined(): Promise<void> {
  // Without the service on window nothing is touched, and the section keeps its hidden state.
  if (!window.KorvaMerchantService) return;
  const { source, merchants } = await joined(window.KorvaMerchantService);
  // This comes before the first change to the page, so an empty result leaves title, grid and
  // section as they were.
  if (!merchants.length) return;
  const title = byId('joinedTitle');
  // From here on draw owns the title. It chooses between two texts by source, which one fixed key
  // in the attribute could not express.
  title.removeAttribute('data-i18n');

  // Runs at the start and again on each change of locale. It calls tt anew each time and renders
  // into the same grid, so Preact updates the cards in place. The index can serve as key because
  // the list never changes after loading.
  function draw(): void {
    title.textContent =
      source === 'cloud'
        ? tt('discover.companies.joined.cloud', '🏪 已入驻商家')
        : tt('discover.companies.joined.local', '🏪 本机已保存的入驻资料');
    render(
      merchants.map((merchant, i) => <MerchantCard key={i} {...merchant} />),
      byId('joinedShopsGrid'),
    );
  }
  // The grid is filled and reachMerchants settled before the section is revealed, so it does not
  // appear empty.
  draw();
  document.addEventListener('korva:locale-changed', draw);
  byId('reachMerchants').hidden = source === 'local';
  byId('joinedShops').hidden = false;
}
