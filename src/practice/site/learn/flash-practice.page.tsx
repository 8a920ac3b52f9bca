/*
 * Renders the common practice page under the name `flash-practice`.
 */
import { PracticePage } from '@/practice/page';

export default () => <PracticePage name="flash-practice" />;
