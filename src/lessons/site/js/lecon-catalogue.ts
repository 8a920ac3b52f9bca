/*
 * Starts the catalogue as soon as the script runs, without awaiting it.
 */
import { showCatalogue } from '@/lessons/catalogue/screen';

void showCatalogue();
