/** Mouse, fingers and keyboard. */
import { distance, type Point, VIEW } from '../geometry.ts';
import type { TextEditing } from '../host.ts';
import { touch } from '../touch.ts';

/** Pixels of the page that a finger wobbles in a tap. Within them it has not moved. */
const WOBBLE = 7;

/** The `keyCode` of a key that went to the input method, such as the Enter that accepts a word. */
const TAKEN_BY_INPUT_METHOD = 229;

export function listenToPointer(canvas: HTMLCanvasElement): void {
  /** The finger that counts: the newest one, since another may just rest on the screen. */
  let finger: number | undefined;
  /** Its press, until it has really left its place, with the point of the game that it had. */
  let resting: { x: number; y: number; point: Point } | undefined;
  const pointOf = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, bottom, width, height } = canvas.getBoundingClientRect();
    return { x: (clientX - left) / width * VIEW.width, y: (bottom - clientY) / height * VIEW.height };
  };
  canvas.addEventListener('pointerdown', (event) => {
    // Without another finger on the screen, a drag that seems to go on has lost its end.
    if (event.button !== 0 || (touch.isDragging && !event.isPrimary)) return;
    finger = event.pointerId;
    canvas.setPointerCapture(finger);
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    resting = { x: event.x, y: event.y, point: pointOf(event) };
    touch.down(resting.point);
  });
  canvas.addEventListener('pointermove', (event) => {
    if (event.pointerId === finger) {
      if (resting && distance(resting, event) > WOBBLE) resting = undefined;
      if (!resting) touch.move(pointOf(event));
    }
    if (event.pointerType !== 'mouse' || event.buttons) return;
    canvas.style.cursor = touch.targetAt(pointOf(event))?.hasListener('touchend') ? 'pointer' : '';
  });
  canvas.addEventListener('pointerup', (event) => {
    // A keyboard that closes resizes the page, so where the finger rests may be another point of the game by now.
    if (event.pointerId === finger) touch.up(resting?.point ?? pointOf(event));
  });
  canvas.addEventListener('pointercancel', (event) => event.pointerId === finger && touch.cancel());
  // The mouse events that follow a tap would take the focus from an edit box that the tap has just opened.
  canvas.addEventListener('mousedown', (event) => event.preventDefault());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  canvas.addEventListener('wheel', (event) => {
    event.preventDefault();
    touch.wheel(pointOf(event), (event.deltaY || event.deltaX) * (event.deltaMode ? 60 : 1.5));
  }, { passive: false });
}

/** Lays a real input element over the edit box, so that input methods and the phone's keyboard work. */
export function editText(canvas: HTMLCanvasElement, editing: TextEditing): () => void {
  const { box, kind } = editing;
  const percent = (share: number) => `${share * 100}%`;
  const field: HTMLElement & { value: string } = Object.assign(
    document.createElement(kind === 'lines' ? 'textarea' : 'input'),
    { className: 'typing', value: editing.value, maxLength: editing.maxLength, spellcheck: false },
  );
  if (kind === 'number') field.inputMode = 'numeric';
  Object.assign(field.style, {
    left: percent(box.x / VIEW.width),
    bottom: percent(box.y / VIEW.height),
    width: percent(box.width / VIEW.width),
    height: percent(box.height / VIEW.height),
    fontSize: `calc(var(--width) * ${editing.size / VIEW.width})`,
    color: editing.colour,
    textAlign: editing.align,
  });
  let open = true;
  const end = () => {
    if (!open) return;
    open = false;
    field.remove();
    editing.onEnd();
  };
  field.addEventListener('input', () => editing.onChange(field.value));
  field.addEventListener('blur', end);
  field.addEventListener('keydown', ({ key, isComposing, keyCode }) => {
    // Safari ends a composition before it tells of the key that ended it, and marks that key by its code alone.
    const isTaken = isComposing || keyCode === TAKEN_BY_INPUT_METHOD;
    if (!isTaken && (key === 'Escape' || (key === 'Enter' && kind !== 'lines'))) end();
  });
  canvas.after(field);
  field.focus();
  return end;
}
