/*
 * Lays out the frame for the page of one city. The button and the box are empty here, and
 * city-detail.js is loaded with them.
 */
import { DiscoverPage } from '@/discover/page';

export default () => (
  <DiscoverPage
    title="discover.cityDetail.docTitle"
    description="discover.cityDetail.pageDescription"
    class="city"
    css={['/css/city.css']}
    back={{ href: 'cities.html', text: 'discover.cityDetail.back' }}
    texts={['discover.cityDetail']}
    scripts={['/js/discover/city-detail.js']}
  >
    <button type="button" class="btn btn-secondary btn-small" id="btnFav" />
    <div id="city" />
  </DiscoverPage>
);
