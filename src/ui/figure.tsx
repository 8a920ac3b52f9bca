type Props = { id: string; name: string; value: string | number };

/** A number with its name, for a <dl class="figures">. */
export const Figure = ({ id, name, value }: Props) => (
  <div>
    <dt>{name}</dt>
    <dd id={id}>{value}</dd>
  </div>
);
