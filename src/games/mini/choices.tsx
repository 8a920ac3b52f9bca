export type Choice<Value> = {
  value: Value;
  text: string;
  /** A small figure behind it. */
  count?: number;
};
type Props<Value> = {
  /** What is chosen. Each button carries its value under this name. */
  name: string;
  of: Choice<Value>[];
  chosen: Value;
  choose(value: Value): void;
};

/** A row of settings: buttons of which one is chosen. */
export const Choices = <Value,>({ name, of, chosen, choose }: Props<Value>) =>
  of.map(({ value, text, count }) => {
    const isOn = value === chosen;
    return (
      <button
        key={String(value)}
        type="button"
        class={isOn ? 'tab on' : 'tab'}
        aria-pressed={isOn}
        onClick={() => isOn || choose(value)}
        {...{ [`data-${name}`]: String(value) }}
      >
        {text}
        {count ? <small>{count}</small> : null}
      </button>
    );
  });
