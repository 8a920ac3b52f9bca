import type { ComponentChildren } from 'preact';
import type { TextKey } from '@/lib/text-key';

type FieldProps = { id: string; label: TextKey; hint?: TextKey; children: ComponentChildren };

/** A control of that id with its label and, if need be, a hint. */
export function Field({ id, label, hint, children }: FieldProps) {
  return (
    <div class="field">
      <label for={id}>
        <span data-i18n={label} />
      </label>
      {children}
      {hint && <p class="field-hint" data-i18n={hint} />}
    </div>
  );
}
