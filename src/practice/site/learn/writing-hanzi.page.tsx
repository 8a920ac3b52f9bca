/*
 * Renders the common practice page under the name `writing-hanzi`.
 */
import { PracticePage } from '@/practice/page';

export default () => <PracticePage name="writing-hanzi" />;
