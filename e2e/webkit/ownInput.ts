import type { Line, Untyped } from './Line'

const keys: Record<string, string> = {
  Enter: 'Return',
  Alt: 'Alternate',
  ArrowLeft: 'LeftArrow',
  ArrowRight: 'RightArrow',
  ArrowUp: 'UpArrow',
  ArrowDown: 'DownArrow',
  ' ': 'Space',
}
const buttons: Record<string, string> = { left: 'Left', middle: 'Middle', right: 'Right' }

/** The browser's own clicks, keys and turns of the wheel instead of events that a script makes up. */
export function ownInput({ delegate }: Untyped, line: Line, handle: string) {
  const held = new Set<string>()
  const keyboard = () => {
    const letter = [...held].find((key) => [...key].length === 1)
    const pressedVirtualKeys = [...held].filter((key) => key !== letter)
    return { sourceId: 'Keyboard', pressedVirtualKeys, ...(letter && { pressedCharKey: letter }) }
  }
  // Playwright presses and lets go at once; here each has to wait for the one before.
  let last: Promise<unknown> = Promise.resolve()
  const act = (...states: { sourceId: string; [detail: string]: unknown }[]) => {
    const next = () =>
      line.ask('performInteractionSequence', {
        handle,
        frameHandle: '',
        inputSources: states.map(({ sourceId }) => ({ sourceId, sourceType: sourceId })),
        steps: [{ states }],
      })
    last = last.then(next, next)
    return last
  }
  const at = (x: number, y: number) => ({
    origin: 'Viewport',
    location: { x: Math.round(x), y: Math.round(y) },
  })
  /** The browser wants to know how far the wheel has turned in all. */
  const turned = { width: 0, height: 0 }
  const mouse =
    (mouseInteraction: string) =>
    (_: unknown, x: number, y: number, button: string, pressed: Set<string>) => {
      const pressedButton = buttons[mouseInteraction === 'Down' ? button : [...pressed][0]!]
      return act(keyboard(), {
        sourceId: 'Mouse',
        mouseInteraction,
        ...at(x, y),
        ...(pressedButton && { pressedButton }),
      })
    }
  Object.assign(delegate.rawMouse, {
    move: mouse('Move'),
    down: mouse('Down'),
    up: mouse('Up'),
    wheel: (
      _: unknown,
      x: number,
      y: number,
      _buttons: unknown,
      _keys: unknown,
      right: number,
      down: number,
    ) => {
      turned.width += right
      turned.height += down
      return act({ sourceId: 'Wheel', ...at(x, y), delta: { ...turned } })
    },
  })
  // This browser takes fingers for a mouse too. At the same spot, the second of two clicks would select a word.
  const clicksApart = 6
  let lastTap = { x: -clicksApart, y: -clicksApart }
  delegate.rawTouchscreen.tap = async (_: unknown, x: number, y: number) => {
    const none = new Set<string>()
    const isSameSpot = Math.hypot(x - lastTap.x, y - lastTap.y) < clicksApart
    lastTap = { x: isSameSpot ? x + clicksApart : x, y }
    void mouse('Move')(_, lastTap.x, y, 'none', none)
    void mouse('Down')(_, lastTap.x, y, 'left', none)
    await mouse('Up')(_, lastTap.x, y, 'left', none)
  }
  const nameOf = ({ key, text }: { key: string; text?: string }) => keys[key] ?? (text || key)
  Object.assign(delegate.rawKeyboard, {
    sendText: async (progress: unknown, text: string) => {
      const frame = await delegate.deepestFocusedFrame(progress)
      await (await frame.mainContext()).evaluate(
        (it: string) => document.execCommand('insertText', false, it),
        text,
      )
    },
    keydown: (_: unknown, _modifiers: unknown, _name: string, key: { key: string }) => {
      held.add(nameOf(key))
      return act(keyboard())
    },
    keyup: (_: unknown, _modifiers: unknown, _name: string, key: { key: string }) => {
      held.delete(nameOf(key))
      return act(keyboard())
    },
  })
}
