/*
 * Renders the common practice page under the name `dialogue-practice`.
 */
import { PracticePage } from '@/practice/page';

export default () => <PracticePage name="dialogue-practice" />;
