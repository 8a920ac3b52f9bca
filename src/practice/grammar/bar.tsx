import arrow from 'icon:lucide/arrow-left';
import { LanguageMenu } from '@/i18n/language-menu-view';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

type Props = { title: TextKey; titleId?: string; back: string; backLabel: TextKey; menu: string };

/** Above a page of study: the way back, its title, and the languages. */
export const StudyBar = ({ title, titleId, back, backLabel, menu }: Props) => (
  <header class="st-bar">
    <div>
      <a class="btn btn-quiet btn-icon" href={back} data-i18n-aria-label={backLabel}>
        <Icon of={arrow} />
      </a>
      <h1 id={titleId} data-i18n={title} />
    </div>
    <LanguageMenu id={menu} />
  </header>
);
