export type Drawing = { body: string; size: number };

/**
 * An icon or picture: `import search from 'icon:lucide/search'`, then `<Icon of={search} />`.
 * It is decoration unless it gets a label.
 */
export function Icon({ of, size = 24, label, class: name }: IconProps) {
  return (
    <svg
      class={name ? `icon ${name}` : 'icon'}
      width={size}
      height={size}
      viewBox={`0 0 ${of.size} ${of.size}`}
      {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': 'true', focusable: 'false' })}
      // The markup comes from the installed picture set, never from a person.
      dangerouslySetInnerHTML={{ __html: of.body }}
    />
  );
}

type IconProps = { of: Drawing; size?: number; label?: string; class?: string };
