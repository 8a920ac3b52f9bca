/*
 * Publishes the HSK 3.0 manifest as window.HSK30_MANIFEST for scripts that don't import it.
 */
import { hsk30Manifest } from '@/exams/registry/hsk30-manifest';

window.HSK30_MANIFEST = hsk30Manifest;
