/** A phone has one app. */
export function onOtherTab(_: string, _listener: () => void) {}
