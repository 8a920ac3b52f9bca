import type { ActionProps } from '@/ui/action';
import { Dock } from '@/ui/dock';

type Props = { title: string; text?: string; next?: ActionProps; other?: ActionProps };

/** Where there is no question to show: why, and the way on. */
export const Notice = ({ title, text, next, other }: Props) => (
  <div class="run">
    <section class="run-body">
      <div class="app-state" role="status">
        <div class="app-state-copy">
          <h1>{title}</h1>
          {text && <p>{text}</p>}
        </div>
      </div>
    </section>
    {next && <Dock {...next} other={other} />}
  </div>
);
