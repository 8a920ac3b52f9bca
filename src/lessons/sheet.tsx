import x from 'icon:lucide/x';
import { Icon } from '@/ui/icon';

/** More about one word or character, over the lesson. The page's script fills it. */
export const Sheet = () => (
  <div id="lcSheetBg" class="sheet-back" hidden>
    <div id="lcSheet" class="sheet" role="dialog" aria-modal="true" aria-labelledby="lcSheetT">
      <div class="sheet-head">
        <h2 id="lcSheetT" />
        <button id="lcClose" class="btn btn-quiet btn-icon" type="button" aria-label="Fermer">
          <Icon of={x} />
        </button>
      </div>
      <div id="lcFiche" />
    </div>
  </div>
);
