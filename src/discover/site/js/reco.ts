/*
 * Publishes the recommendations on window, where hub-boot.js finds them, and renders them once the
 * page is ready.
 */
import { recommendations } from '@/discover/reco/block';
import { whenReady } from '@/lib/page/ready';

window.KorvaReco = recommendations;
whenReady(recommendations.render);
