import type { Addresses } from '../../../edition/Addresses'
import type { Block } from '../../../edition/articleBlocks'
import { escapeHtml } from '../../../server/layout'
import { embedHtml, postHtml } from './embedHtml'

type Fields = Record<string, unknown>

const image = ({ image, description, author }: Fields) =>
  `<figure style="margin:0 0 20px"><img src="${escapeHtml(String(image))}" alt="${escapeHtml(String(description ?? ''))}" loading="lazy"><figcaption class="soft">${escapeHtml(`${description ?? ''}${author ? ` / ${author}` : ''}`)}</figcaption></figure>`

const titled = ({ title, text }: Fields) =>
  `<div class="note"><h3>${escapeHtml(String(title))}</h3>${escapeHtml(String(text))}</div>`

const links = (items: { href: string; text: string }[]) =>
  `<ul>${items.map(({ href, text }) => `<li><a href="${escapeHtml(href)}">${escapeHtml(text)}</a></li>`).join('')}</ul>`

const film = (address: string, title = 'Video') => {
  const id = /(?:v=|embed\/|youtu\.be\/|shorts\/)([\w-]+)/.exec(address)?.[1] ?? ''
  return `<iframe src="/embed/${id}?playsinline=1&enablejsapi=1" title="${escapeHtml(title)}" loading="lazy" allow="autoplay; fullscreen" allowfullscreen style="width:100%;aspect-ratio:16/9;border:0;background:#000;margin-bottom:20px"></iframe>`
}

/** What a text may be made of. Of other tags only the words between them remain. */
const harmlessTag =
  /^<(?:\/?(?:p|b|i|em|strong|sub|sup|br|ul|ol|li|h[2-4]|blockquote)|a href="(?:https?:|mailto:|\/)[^"]*"|\/a)>$/i

const markup = (html: string) => html.replace(/<[^>]*>?/g, (tag) => (harmlessTag.test(tag) ? tag : ''))

/** One writer for each kind of block; an article's texts are HTML where the feed says so, and plain words elsewhere. */
const writers: Record<string, (content: never, addresses: Addresses) => string> = {
  title: (text: string) => `<h1>${escapeHtml(text)}</h1>`,
  subtitle: (text: string) => `<p class="lead">${escapeHtml(text)}</p>`,
  'subtitle-h2': (text: string) => `<h2>${escapeHtml(text)}</h2>`,
  'extra-subtitle': (text: string) => `<p class="soft">${escapeHtml(text)}</p>`,
  text: (text: string) => `<p>${escapeHtml(text)}</p>`,
  description: (text: string) => `<p class="soft">${escapeHtml(text)}</p>`,
  paragraph: markup,
  trust_tag: ({ text, description }: Fields) =>
    `<p class="soft"><b title="${escapeHtml(String(description))}">${escapeHtml(String(text))}</b></p>`,
  main_image: image,
  image,
  vertical_image: image,
  carousel: (pictures: Fields[]) => pictures.map(image).join(''),
  phrase: ({ text, author, cargo }: Fields) =>
    `<blockquote>${escapeHtml(String(text))}<footer class="soft">${escapeHtml([author, cargo].filter(Boolean).join(', '))}</footer></blockquote>`,
  html: embedHtml,
  scribd: embedHtml,
  twitter: postHtml('twitter'),
  facebook: postHtml('facebook'),
  instagram: postHtml('instagram'),
  tiktok: postHtml('tiktok'),
  spotify: postHtml('spotify'),
  iframe: embedHtml,
  youtube: (address: string) => film(address),
  video: ({ video, description }: { video: { url: string; title: string }; description: string }) =>
    `${film(video.url, video.title)}<p class="soft">${escapeHtml(description)}</p>`,
  audio: ({ audio }: Fields) =>
    `<p><audio controls preload="none" style="width:100%" src="${escapeHtml(String(audio))}"></audio></p>`,
  glossary: ({ keyword, description }: Fields) =>
    `<p class="note"><b>${escapeHtml(String(keyword))}</b> ${escapeHtml(String(description))}</p>`,
  commercial: ({ title, subtitle }: Fields) => `<p class="soft">${escapeHtml(`${title} ${subtitle}`)}</p>`,
  related_links: (items: { text: string; link: { href: string } }[]) =>
    links(items.map(({ text, link }) => ({ text, href: link.href }))),
  related_article: ({ text, links: items }: { text: string; links: { title: string; url: string }[] }) =>
    `<h2>${escapeHtml(text)}</h2>${links(items.map(({ title, url }) => ({ text: title, href: url })))}`,
  video_carousel: (items: { link: { title: string; href: string } }[]) =>
    links(items.map(({ link }) => ({ text: link.title, href: link.href }))),
  mam: (entries: { date: string; title: string; body: Block[] }[], addresses) =>
    entries
      .map(
        ({ date, title, body }) =>
          `<section style="border-left:3px solid var(--blue);padding-left:16px"><span class="soft">${escapeHtml(date)}</span><h3>${escapeHtml(title)}</h3>${body.map((block) => blockHtml(block, addresses)).join('')}</section>`,
      )
      .join(''),
  file: ({ title, description, url }: Fields) =>
    `<p class="note">${escapeHtml(String(description))} <a href="${escapeHtml(String(url))}">${escapeHtml(String(title))}</a></p>`,
  corrections: titled,
  methods: titled,
  references: ({ title, references }: { title: string; references: { text: string }[] }) =>
    `<h3>${escapeHtml(title)}</h3><ul>${references.map(({ text }) => `<li>${escapeHtml(text)}</li>`).join('')}</ul>`,
}

export function blockHtml({ type, content }: Block, addresses: Addresses): string {
  return Object.hasOwn(writers, type) ? writers[type]!(content as never, addresses) : ''
}
