import type {} from '@/questions/components';

type Props = { id?: string; text: string };

/**
 * A question that was answered before, from the text that is kept of it. Two blanks or a line break stand between its parts.
 * Where there are several, the first ones say what to do and the rest is the Chinese to work on.
 */
export function PastQuestion({ id, text }: Props) {
  const parts = text.split(/ {2,}|\n/);
  const startsWithIcon = parts.length > 2 && /^\p{Extended_Pictographic}/u.test(parts[0]!);
  const task = parts.length > 1 ? parts.splice(0, startsWithIcon ? 2 : 1) : [];
  return (
    <div id={id} class="past-question">
      {task.length > 0 && <p class="soft small">{task.join(' ')}</p>}
      {parts.map((part, i) => (
        <Material key={i} text={part} />
      ))}
    </div>
  );
}

/** A picture is kept as what it shows, behind its sign and the letter of the option that it stands for. */
function Material({ text }: { text: string }) {
  const [, letter, shows = ''] = text.match(/^🖼\uFE0F? (?:([A-F]): )?(.+)/u) ?? [];
  const address = window.KorvaQuestionPictures?.[shows];
  if (!address) return <p>{text}</p>;
  return (
    <figure>
      {letter && <figcaption>{letter}</figcaption>}
      <img src={address} alt={shows} lang="zh-CN" width="480" height="360" />
    </figure>
  );
}
