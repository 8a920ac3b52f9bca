/*
 * Makes a script that maps what a picture shows to its address; if two show the same, the later
 * one stays.
 */
import { pictures } from '@/questions/pictures';

const addresses = Object.entries(pictures).map(([name, [shows]]) => [
  shows,
  `/images/learn/hsk1/${name}.jpg`,
]);

export default `window.KorvaQuestionPictures = ${JSON.stringify(Object.fromEntries(addresses))};\n`;
