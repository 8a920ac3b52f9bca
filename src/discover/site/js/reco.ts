import { recommendations } from '@/discover/reco/block';
import { whenReady } from '@/lib/ready';

window.KorvaReco = recommendations;
whenReady(recommendations.render);
