import { recommendations } from '@/discover/reco/block';

window.KorvaReco = recommendations;
if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', recommendations.render);
else recommendations.render();
