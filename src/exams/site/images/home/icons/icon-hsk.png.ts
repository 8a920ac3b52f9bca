/*
 * Wraps the memo icon in an SVG with the icon's own size as its viewBox and exports it as a PNG.
 */
import icon from 'icon:fluent-emoji-flat/memo';
import { png } from '@/ui/at-build/png';

export default await png(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${icon.size} ${icon.size}">${icon.body}</svg>`,
  160,
);
