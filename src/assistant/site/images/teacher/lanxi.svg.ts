/*
 * Wraps the icon's body in an SVG as large as the icon.
 */
import face from 'icon:fluent-emoji-flat/woman-teacher-light';

export default `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${face.size} ${face.size}">${face.body}</svg>`;
