import { gameLocale } from './language';

// The games choose their language by a rule of their own, before anything shows.
document.documentElement.lang = gameLocale();
