/*
 * Renders each drawing's Scene to an SVG string under its name, in a shared frame of 1200 by 800
 * units.
 */
import { h } from 'preact';
import { renderToString } from 'preact-render-to-string';
import { drawings } from '@/discover/at-build/pictures/drawings';

const picture = { xmlns: 'http://www.w3.org/2000/svg', viewBox: '0 0 1200 800' };

export default Object.fromEntries(
  Object.entries(drawings).map(([name, { Scene }]) => [
    name,
    renderToString(h('svg', picture, h(Scene, {}))),
  ]),
);
