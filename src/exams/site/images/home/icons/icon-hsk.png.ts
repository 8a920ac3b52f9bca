import icon from 'icon:fluent-emoji-flat/memo';
import { Resvg } from '@resvg/resvg-js';

const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${icon.size} ${icon.size}">${icon.body}</svg>`;

export default new Resvg(drawing, { fitTo: { mode: 'width', value: 160 } }).render().asPng();
