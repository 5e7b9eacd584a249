const placeholderFragments = [
  '/404.jpg',
  '/404.png',
  '/images/404',
  '/images/default',
  '/default.jpg',
  '/default.png',
  '/sin-foto',
  '/sin_foto',
  '/no-foto',
  '/no_foto',
  '/noimage',
  '/no-image',
  '/placeholder',
  '/image_placeholder',
  '/bundles/davavuduv/images',
]

/** Whether the address is one of the grey stand-ins that the newsroom's system sends for a missing picture. */
export function isPlaceholderImageUrl(url: string): boolean {
  const text = url.trim().toLowerCase()
  return text !== '' && placeholderFragments.some((fragment) => text.includes(fragment))
}
