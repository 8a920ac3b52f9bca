import type { AskedRecord } from '@/learner/wrong-answers';
import { Chinese } from './chinese';
import { pictureLabel } from './in-words';
import type { MaterialItem } from './record';

type Props = {
  id?: string;
  /** Missing in records of earlier releases, which keep the text alone. */
  asked?: AskedRecord;
  text: string;
};

/** A question that was answered before: the task, then the Chinese and the pictures to work on. */
export function PastQuestion({ id, asked, text }: Props) {
  return (
    <div id={id} class="past-question">
      {asked ? (
        <>
          <p class="soft small">{asked.title}</p>
          {asked.items.map((item, i) => (
            <Material key={i} item={item} />
          ))}
        </>
      ) : (
        <p>{text}</p>
      )}
    </div>
  );
}

function Material({ item }: { item: MaterialItem }) {
  if (item.kind !== 'image') {
    const lines = item.kind === 'text' ? item.text : `🔊 ${item.label}`;
    return lines.split('\n').map((line, i) => (
      <p key={i}>
        <Chinese of={line} />
      </p>
    ));
  }
  const { key, shows } = pictureLabel(item);
  return (
    <figure>
      {key && <figcaption>{key}</figcaption>}
      <img src={item.src} alt={shows} lang="zh-CN" width="480" height="360" />
    </figure>
  );
}
