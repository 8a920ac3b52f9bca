/*
 * Draws a choice of one as a fieldset, whose legend is in the markup but hidden from view. A
 * single picture among the options gives them all the layout for pictures.
 */
import { Chinese } from './chinese';
import { OneOf } from './one-of';
import { say } from './texts';
import type { ViewProps } from './view';

/** One option of several. */
export function Choice(props: ViewProps) {
  // The empty `alt` below lets screen readers pass over a picture, so they don't tell what it
  // shows.
  const { options } = props.question;
  return (
    <fieldset class={options.some((option) => option.image) ? 'uqr-pictures' : 'uqr-options'}>
      <legend class="visually-hidden">{say('one')}</legend>
      {options.map(({ key, content, image }) => (
        <OneOf key={key} {...props} option={key} class="uqr-opt">
          {image && <img src={image} alt="" width="480" height="360" />}
          <span class="uqr-key">{key}</span>
          {content !== key && <Chinese of={content} />}
        </OneOf>
      ))}
    </fieldset>
  );
}
