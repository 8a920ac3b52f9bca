import { Action, type ActionProps } from './action';

type Props = ActionProps & {
  /** Another action before it, in a quieter dress. */
  other?: ActionProps;
};

/** The one main action of a screen, below whatever scrolls. */
export function Dock({ other, ...main }: Props) {
  return (
    <div class="dock">
      {other && <Action class="btn btn-secondary" {...other} />}
      <Action class="btn" {...main} />
    </div>
  );
}
