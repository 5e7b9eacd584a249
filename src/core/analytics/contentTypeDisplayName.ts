const names: Record<string, string> = {
  article: 'Artículo',
  articulo: 'Artículo',
  video: 'Video',
  video_detail: 'Video',
  play_video_detail: 'Video',
  gallery: 'Galería',
  galeria: 'Galería',
  premium: 'Premium',
  audio: 'Audio',
  file: 'Documento',
  document: 'Documento',
  documento: 'Documento',
  image: 'Imagen',
  imagen: 'Imagen',
  mam: 'Minuto a minuto',
  podcast: 'Podcast',
  opinion: 'Opinión',
  infografia: 'Infografía',
  infographic: 'Infografía',
  corrections: 'Corrección',
  correccion: 'Corrección',
  references: 'Referencia',
  referencia: 'Referencia',
}

/** What the analytics call a kind of content; kinds without a name keep their own. */
export function contentTypeDisplayName(type: string): string {
  return names[type.toLowerCase()] ?? type
}
