/*
 * Turns an icon into a complete SVG text for each sample teacher. The default export maps the keys
 * of `portraits` to these texts; only the `body` of an icon is used, inside a new 32 by 32 frame.
 */
import manLight from 'icon:fluent-emoji-flat/man-light';
import officeWorker from 'icon:fluent-emoji-flat/man-office-worker-light';
import womanLight from 'icon:fluent-emoji-flat/woman-light';
import teacher from 'icon:fluent-emoji-flat/woman-office-worker-light';
import older from 'icon:fluent-emoji-flat/woman-white-hair-light';

const portraits = {
  'lin-yue': womanLight,
  'zhou-ming': manLight,
  'chen-jing': teacher,
  'wu-hao': officeWorker,
  'su-lan': older,
};

/** Faces of the sample teachers. */
export default Object.fromEntries(
  Object.entries(portraits).map(([name, { body }]) => [
    name,
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${body}</svg>`,
  ]),
);
