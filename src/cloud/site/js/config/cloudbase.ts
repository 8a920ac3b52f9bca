import { korvaCloud } from '@/cloud/cloudbase';

window.KorvaCloud = korvaCloud();
