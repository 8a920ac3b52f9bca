/*
 * Renders the common practice page under the name `translate-fr2cn`.
 */
import { PracticePage } from '@/practice/page';

export default () => <PracticePage name="translate-fr2cn" />;
