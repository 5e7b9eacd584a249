import type { Network, Post } from '../content/posts'
import type { Press } from './Press'

/** A post's address at its network. */
export const postAddress: Record<Network, (post: Post) => string> = {
  twitter: ({ handle, id }) => `https://twitter.com/${handle}/status/${id}`,
  facebook: ({ handle, id }) => `https://www.facebook.com/${handle}/posts/${id}`,
  instagram: ({ id }) => `https://www.instagram.com/p/${id}/`,
  tiktok: ({ handle, id }) => `https://www.tiktok.com/@${handle}/video/${id}`,
  spotify: ({ id }) => `https://open.spotify.com/episode/${id}`,
}

/**
 * The code that each network hands out to whoever wants to show a post: readable by itself, whole with the network's
 * script. Ours come from the stand-ins.
 */
export function postEmbed(post: Post, { edition, addresses: { outside } }: Press): string {
  const { network, id, text, author } = post
  const address = postAddress[network](post)
  const day = new Date(edition.published(post) * 1000).toLocaleDateString('es-CO', {
    timeZone: 'America/Bogota',
    dateStyle: 'long',
  })
  const service = `${outside}/redes/${network}`
  switch (network) {
    case 'twitter':
      return `<blockquote class="twitter-tweet"><p lang="es" dir="ltr">${text}</p>&mdash; ${author} <a href="${address}">${day}</a></blockquote><script async src="${service}/widgets.js" charset="utf-8"></script>`
    case 'facebook':
      return `<div class="fb-post" data-href="${address}" data-width="500"><blockquote cite="${address}" class="fb-xfbml-parse-ignore"><p>${text}</p>${author}</blockquote></div><script async defer src="${service}/sdk.js"></script>`
    case 'instagram':
      return `<blockquote class="instagram-media" data-instgrm-permalink="${address}"><p>${text}</p><a href="${address}">${author}</a></blockquote><script async src="${service}/embed.js"></script>`
    case 'tiktok':
      return `<blockquote class="tiktok-embed" cite="${address}" data-video-id="${id}"><p>${text}</p><a href="${address}">${author}</a></blockquote><script async src="${service}/embed.js"></script>`
    case 'spotify':
      return `<iframe src="${service}/embed/episode/${id}" width="100%" height="250" frameborder="0" allow="autoplay; encrypted-media" title="${text}"></iframe>`
  }
}
