/** The page's own message, for when the game can't speak for itself: before its first scene and after its end. */
export function showNotice(text: string, way?: { label: string; go: () => void }): void {
  const notice = document.getElementById('notice')!;
  const link = notice.querySelector('a')!;
  notice.querySelector('p')!.textContent = text;
  notice.hidden = false;
  link.hidden = !way;
  link.textContent = way?.label ?? '';
  // The tap that ended the game is followed by a click, which must not land on a link that appears under it.
  link.style.pointerEvents = 'none';
  setTimeout(() => link.style.pointerEvents = '', 400);
  link.onclick = (event) => {
    event.preventDefault();
    way?.go();
  };
}

/** A ring that turns over the last frame of a scene, if the next one is long in coming. */
export function showWaiting(isWaiting: boolean): void {
  document.querySelector('main')!.classList.toggle('waiting', isWaiting);
}

export function hideNotice(): void {
  document.getElementById('notice')!.hidden = true;
}
