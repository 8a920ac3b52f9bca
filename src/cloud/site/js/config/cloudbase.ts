/*
 * Settles whose records are open before providing the cloud, unless one exists already.
 */
import { korvaCloud } from '@/cloud/cloudbase';
import { meetLearner } from '@/cloud/visit';

meetLearner();
window.KorvaCloud ??= korvaCloud();
