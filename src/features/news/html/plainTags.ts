const frame = (address: string) => `<iframe src="https://${address}"></iframe>`

/** Tags of the site's pages for slow phones, and of players that no browser has any more, with those that do the same. */
const others: readonly (readonly [RegExp, string])[] = [
  [/<(\/?)amp-(img|iframe|video|audio)\b/gi, '<$1$2'],
  [/<amp-youtube\b[^>]{0,300}?\sdata-videoid="([\w-]+)"[^>]{0,300}>/gi, frame('www.youtube.com/embed/$1')],
  [
    /<amp-instagram\b[^>]{0,300}?\sdata-shortcode="([\w-]+)"[^>]{0,300}>/gi,
    frame('www.instagram.com/p/$1/embed'),
  ],
  [
    /<amp-twitter\b[^>]{0,300}?\sdata-tweetid="(\d+)"[^>]{0,300}>/gi,
    '<blockquote class="twitter-tweet"><a href="https://twitter.com/i/status/$1"></a></blockquote>',
  ],
  [/<amp-facebook\b([^>]{0,500})>/gi, '<div class="fb-post"$1></div>'],
  [/<\/?(?:object|param)\b[^>]{0,500}>/gi, ''],
  [/<embed\b[^>]{0,300}?youtube\.com\/v\/([\w-]{11})[^>]{0,500}>/gi, frame('www.youtube.com/embed/$1')],
]

export function plainTags(html: string): string {
  if (!/<(?:amp-|object|embed)/i.test(html)) return html
  return others.reduce((code, [tag, plain]) => code.replace(tag, plain), html)
}
