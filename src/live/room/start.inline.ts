/*
 * Opens the classroom's door when the page runs its script.
 */
import { showDoor } from './screen';

showDoor();
