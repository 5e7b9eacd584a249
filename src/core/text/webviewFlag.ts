/** Tells the site that the page opens inside the app: "…/ayuda" becomes "…/ayuda?webview". */
export function appendWebviewFlag(url: string): string {
  if (url === '') return ''
  const [, address = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(url) ?? []
  const flag = /([?&])webview(?:-ios)?(?=&|$)/g
  if (flag.test(address)) return address.replace(flag, '$1webview') + fragment
  return `${address}${address.includes('?') ? '&' : '?'}webview${fragment}`
}
