import { dialogs } from '@/frame/dialogs';
import { showWord } from '@/syllabus/word/screen';

// The voice says there why nothing can be heard.
window.showToast ??= dialogs().showToast;
showWord();
