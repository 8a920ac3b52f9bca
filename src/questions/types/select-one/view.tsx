/*
 * Draws each option as its key with a picture, a text or both. One picture is enough to give them
 * all the layout for pictures, and a content equal to the key isn't drawn twice.
 */
import { Chinese } from '../../chinese';
import { OneOf } from '../one-of';
import type { ViewProps } from '../type';

export function Choice(props: ViewProps<string>) {
  const { options } = props.question;
  return (
    <div class={options.some((option) => option.image) ? 'uqr-pictures' : 'uqr-options'}>
      {options.map(({ key, content, image, seen = '' }) => (
        <OneOf key={key} {...props} option={key} class="uqr-opt">
          {image && <img src={image} alt={seen} width="480" height="360" />}
          <span class="uqr-key">{key}</span>
          {content !== key && <Chinese of={content} />}
        </OneOf>
      ))}
    </div>
  );
}
