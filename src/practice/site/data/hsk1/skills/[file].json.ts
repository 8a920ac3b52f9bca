/*
 * Calls `skillFiles` on import and exports the result as this path's data.
 */
import { skillFiles } from '@/practice/skills/at-build/files';

export default skillFiles();
