/**
 * A piece of the web among the app's own. `text` is HTML that somebody pasted; `page` is a page of the newspaper's site;
 * `foreign` belongs to others, and nobody can look into it from a browser.
 */
export type Embed =
  | { readonly kind: 'text'; readonly html: string }
  | { readonly kind: 'page' | 'foreign'; readonly address: string }
