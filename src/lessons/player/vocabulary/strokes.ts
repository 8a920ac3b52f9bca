/** Characters on squared paper, written stroke by stroke when they are touched. */
import type {} from '@/syllabus/site/js/hanzi-writer';
import { strokesOf } from '@/syllabus/strokes';

/**
 * Any failure, in loading the strokes or in creating the writer, ends in the catch, so the caller
 * needn't handle a rejection.
 */
async function write(box: HTMLButtonElement, character: string): Promise<void> {
  try {
    // The strokes are awaited before the writer exists, so missing data leads to the fallback
    // below instead of a half-made drawing.
    const strokes = await strokesOf(character);
    const writer = window.HanziWriter!.create(box, character, {
      width: 64,
      height: 64,
      padding: 3,
      showOutline: true,
      strokeColor: '#3B2216',
      outlineColor: '#F3D9C6',
      strokeAnimationSpeed: 1.2,
      delayBetweenStrokes: 200,
      charDataLoader: () => strokes,
    });
    box.addEventListener('click', () => void writer.animateCharacter());
  } catch {
    // The plain character takes the place of the drawing, and the button is disabled as there is
    // nothing to play.
    box.textContent = character;
    box.classList.add('nodata');
    box.disabled = true;
  }
}

/**
 * The host must already be in the document, as WordSheet renders it; without it or the library
 * nothing happens. Boxes are added to what the host holds.
 */
export function drawStrokes(text: string): void {
  const host = document.getElementById('lmWriters');
  if (!host || !window.HanziWriter) return;
  // Letters, punctuation and characters outside this range get no box, and a repeated character
  // gets one each time.
  for (const character of text.match(/[\u3400-\u9fff]/g) ?? []) {
    const box = document.createElement('button');
    box.type = 'button';
    box.className = 'copybook lm-writer';
    box.setAttribute('aria-label', `Voir l’ordre des traits de ${character}`);
    host.append(box);
    // The boxes are appended before any strokes arrive, so they keep the order of the text
    // whichever loads first.
    void write(box, character);
  }
}
