import { noteTap } from '@/platform/secondTap/guardTap'

/** Where a page in a frame was touched. */
export type Touch = Pick<PointerEvent, 'clientX' | 'clientY'>

/** Frames keep their touches to themselves: what opens at one may come to lie under a second one. */
export function noteTouch(frame: Element, { clientX, clientY }: Touch) {
  const { left, top } = frame.getBoundingClientRect()
  const place = { clientX: left + clientX, clientY: top + clientY }
  // A page may say anything.
  if (Number.isFinite(place.clientX) && Number.isFinite(place.clientY)) noteTap(place, frame)
}
