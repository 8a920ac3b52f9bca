/** Starts the texts of a page that does without the common page script. */
void window.KorvaI18n?.init().catch(() => {});
