/** Browsers have no reader for the printed edition but the site's own page. */
export async function callPressReader(): Promise<unknown> {
  return { ok: false, reason: 'missing_plugin_exception' }
}
