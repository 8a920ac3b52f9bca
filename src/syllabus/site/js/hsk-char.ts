import { dialogs } from '@/frame/dialogs';
import { showCharacter } from '@/syllabus/character/screen';

// The voice says there why nothing can be heard.
window.showToast ??= dialogs().showToast;
showCharacter();
