/*
 * Starts the city screen as soon as the script runs.
 */
import { cityScreen } from '@/discover/city/screen';

cityScreen();
