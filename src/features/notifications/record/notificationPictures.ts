import { isJsonObject, trimmedText } from '@/core/text/json'
import type { PushNotification } from '@/platform/push/PushService'
import type { NotificationData } from './NotificationItem'

/** Under which names newsroom and push services have sent a picture, the best first. */
const pictureKeys = [
  'image',
  'imageUrl',
  'image_url',
  'image-app',
  'imageApp',
  'image_app',
  'imageMobile',
  'image_mobile',
  'imageDesktop',
  'image_desktop',
  'imageUrlMobile',
  'imageUrlDesktop',
  'image_home',
  'imageHome',
  'imageSquare',
  'imagen',
  'imagen_app',
  'imagenApp',
  'imagen_baja',
  'thumbnail',
  'thumb',
  'picture',
  'big_picture',
  'large_icon',
  'largeIcon',
  'photo',
  'cover',
  'coverImage',
  'cover_image',
  'attachments',
  'iosAttachments',
  'ios_attachments',
  'att',
  'ct_mediaUrl',
  'wzrk_bp',
  'pt_big_img',
  'pt_img1',
] as const

/** Where an object names its address. */
const addressKeys = [
  'url',
  'id',
  'mobile',
  'desktop',
  'image',
  'imageUrl',
  'src',
  'source',
  'uri',
  'mediaUrl',
]

export function extractNotificationImageUrl(data: NotificationData): string | undefined {
  const { images, iosAttachments } = data
  const candidates = [
    ...pictureKeys.map((key) => data[key]),
    ...(Array.isArray(images) ? images : []),
    ...(isJsonObject(iosAttachments) ? Object.values(iosAttachments) : []),
  ]
  for (const candidate of candidates) {
    const url = imageUrlCandidate(candidate)
    if (url) return url
  }
  return undefined
}

function imageUrlCandidate(value: unknown): string | undefined {
  const texts = isJsonObject(value) ? addressKeys.map((key) => value[key]) : [value]
  return texts.map((text) => (typeof text === 'string' ? text.trim() : '')).find(Boolean)
}

/** The data with every picture that the message names elsewhere. What the data says itself wins. */
export function withPictureHints(
  data: NotificationData,
  pictures: PushNotification['pictures'],
): NotificationData {
  const hinted: Record<string, unknown> = { ...data }
  const { bigPicture, largeIcon, attachments, payload = {} } = pictures ?? {}
  for (const key of ['big_picture', 'image', 'imageUrl']) hint(hinted, key, textOnly(bigPicture))
  hint(hinted, 'large_icon', textOnly(largeIcon))
  hint(hinted, 'iosAttachments', objectOnly(attachments))
  for (const key of pictureKeys) hint(hinted, key, payload[key])
  const attached = ['iosAttachments', 'ios_attachments', 'attachments', 'att'].find(
    (key) => payload[key] != null,
  )
  if (attached) hint(hinted, 'iosAttachments', objectOnly(payload[attached]))
  if (Array.isArray(payload.images)) hint(hinted, 'images', payload.images)
  return hinted
}

function hint(data: Record<string, unknown>, key: string, value: unknown) {
  const known = data[key]
  if (typeof value === 'string') {
    if (value.trim() && !(typeof known === 'string' && known.trim())) data[key] = value.trim()
  } else if (Array.isArray(value)) {
    if (value.length > 0 && !(Array.isArray(known) && known.length > 0)) data[key] = [...value]
  } else if (isJsonObject(value) && Object.keys(value).length > 0) {
    data[key] = isJsonObject(known) ? { ...value, ...known } : { ...value }
  }
}

const textOnly = (value: unknown) => (typeof value === 'string' ? trimmedText(value) : undefined)
const objectOnly = (value: unknown) => (isJsonObject(value) ? value : undefined)
