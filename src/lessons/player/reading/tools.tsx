/** What stands above a text or a song: what is shown of it, and the guided modes. Below it the panel of these. */
import brain from 'icon:lucide/brain';
import mic from 'icon:lucide/mic';
import x from 'icon:lucide/x';
import { Icon } from '@/ui/icon';

/**
 * The first of each pair serves twice, as the button's `data-tgl` and as the end of a class on the
 * body: `py` goes with `lm-nopy`. It must also be a key of the shell's `layers`, or `toggle` finds
 * no storage key.
 */
const layers = [
  ['py', 'Pinyin'],
  ['fr', 'Traduction'],
] as const;
const modes = [
  ['read', 'À voix haute', mic],
  ['mem', 'De mémoire', brain],
] as const;

/**
 * Pressed means that the hiding class is absent when this is drawn. Later clicks change the
 * attribute on the buttons directly.
 */
export const Tools = () => (
  <>
    <div class="lm-tools">
      <div class="lm-layers" role="group" aria-label="Afficher">
        {layers.map(([layer, label]) => (
          <button
            key={layer}
            type="button"
            class="tab"
            data-tgl={layer}
            aria-pressed={!document.body.classList.contains(`lm-no${layer}`)}
          >
            {label}
          </button>
        ))}
      </div>
      <div class="lm-modes" role="group" aria-label="S’entraîner">
        {modes.map(([mode, label, icon]) => (
          <button key={mode} type="button" class="tab" data-mode={mode} aria-pressed={false}>
            <Icon of={icon} size={18} />
            <Icon of={x} size={18} class="lm-close" />
            {label}
          </button>
        ))}
      </div>
    </div>
    <div id="lmGuideBar" class="lm-guide" hidden />
  </>
);
