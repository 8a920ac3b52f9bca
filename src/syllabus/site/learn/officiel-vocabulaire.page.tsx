/*
 * The page of the word list, which is `ListPage` with the view `vocab`.
 */
import { ListPage } from '@/syllabus/list/page';

export default () => <ListPage view="vocab" />;
