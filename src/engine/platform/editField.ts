import type { EditField } from './Platform';

/** Lays the browser's own input field over the game, so that phones bring their keyboard. */
export function openField(field: EditField): () => void {
  const input = document.createElement('input');
  input.type = field.password ? 'password' : 'text';
  input.value = field.text;
  if (field.max > 0) input.maxLength = field.max;
  // Names and codes: phones would begin them with a capital, and mend them.
  for (const help of ['autocapitalize', 'autocorrect', 'autocomplete']) input.setAttribute(help, 'off');
  input.spellcheck = false;
  Object.assign(input.style, {
    position: 'fixed',
    fontFamily: field.fontFamily,
    color: field.color,
    textAlign: field.align,
    border: '0',
    padding: '0',
    margin: '0',
    background: 'transparent',
    outline: 'none',
  });
  let open = true;
  /** A keyboard shrinks the page, a phone is turned, a window still grows: the field stays where the game draws it. */
  const follow = (): void => {
    if (!open) return;
    const { x, y, width, height, fontSize } = field.place();
    const lengths = { left: x, top: y, width, height, fontSize };
    for (const [name, value] of Object.entries(lengths)) Reflect.set(input.style, name, `${value}px`);
    requestAnimationFrame(follow);
  };
  const close = (): void => {
    if (!open) return;
    open = false;
    input.remove();
    field.onDone();
  };
  input.addEventListener('input', () => {
    const kept = field.onChange(input.value);
    if (kept !== input.value) input.value = kept;
  });
  input.addEventListener('blur', close);
  input.addEventListener('keydown', (event) => {
    event.stopPropagation();
    if (event.key === 'Enter' && !event.isComposing) close();
  });
  follow();
  document.body.append(input);
  input.focus();
  return close;
}
