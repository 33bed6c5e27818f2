import type { EditField } from './Platform';

/** Lays the browser's own input field over the game, so that phones bring their keyboard. */
export function openField(field: EditField): () => void {
  const input = document.createElement('input');
  input.type = field.password ? 'password' : 'text';
  input.value = field.text;
  if (field.max > 0) input.maxLength = field.max;
  Object.assign(input.style, {
    position: 'fixed',
    left: `${field.x}px`,
    top: `${field.y}px`,
    width: `${field.width}px`,
    height: `${field.height}px`,
    fontSize: `${field.fontSize}px`,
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
  document.body.append(input);
  input.focus();
  return close;
}
