import { byId } from '@/lib/page/by-id';
import { bindLanguages, paintTexts, textIn } from '../head';
import { languageHere } from '../language';
import { type RoomText, roomTexts } from './texts';

export type RoomPage = ReturnType<typeof roomPage>;

/** The texts of the page, in the language of its link or of a button, and its one line for what goes wrong. */
export function roomPage(redraw: () => void) {
  let language = languageHere();
  const say = (key: string) => textIn(roomTexts, language)(key);
  const paint = () => paintTexts(language, say);
  const trouble = byId('err');

  bindLanguages((chosen) => {
    language = chosen;
    paint();
    redraw();
  });

  return {
    say,
    paint,
    /** Gives an element a text that follows the language. */
    write(element: Element, key: RoomText): void {
      (element as HTMLElement).dataset['t'] = key;
      element.textContent = say(key);
    },
    complain(text: string): void {
      trouble.textContent = text;
      trouble.hidden = false;
      trouble.parentElement!.scrollIntoView({ block: 'end' });
    },
    hush(): void {
      trouble.hidden = true;
    },
  };
}
