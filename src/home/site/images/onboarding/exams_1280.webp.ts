/*
 * Draws the exam scene of the first visit as a picture.
 */
import { draw, Exam } from '@/home/first-visit/scenes';

export default await draw(Exam);
