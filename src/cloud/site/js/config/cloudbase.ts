import { korvaCloud } from '@/cloud/cloudbase';
import { handOver } from '@/cloud/owner';

// Before any other script reads a record: the login may have ended or changed since the last page.
handOver();
window.KorvaCloud ??= korvaCloud();
