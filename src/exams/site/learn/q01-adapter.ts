/*
 * Publishes the row adapter as window.Q01Adapter for scripts that don't import it.
 */
import { rowAdapter } from '@/exams/registry/row-adapter';

window.Q01Adapter = rowAdapter;
