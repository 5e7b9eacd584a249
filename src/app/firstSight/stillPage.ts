/** Services listen to the page that they live in. Nothing ever happens to this one, so it keeps no listeners. */
const nothing = () => {}
const deaf = { addEventListener: nothing, removeEventListener: nothing }
Object.assign(globalThis, { window: Object.assign(new EventTarget(), deaf), ...deaf })
