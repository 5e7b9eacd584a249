import { type Benefit, clubCategories } from '../../content/club/types'
import { type Addresses, slug } from '../../edition/Addresses'

/** The club's discounts hold from the beginning of the year to the end of the season after this one. */
function validity(now: Date) {
  const date = (year: number, month: number, day: number) =>
    `${new Date(Date.UTC(year, month, day)).toISOString().slice(0, 10)}T00:00:00`
  return {
    fechainicio: date(now.getFullYear(), now.getMonth() - 3, 1),
    fechafinal: date(now.getFullYear(), now.getMonth() + 4, 0),
  }
}

const pictures = ({ id, ally }: Benefit) => ({
  imageBenefit: { original: `img/${id}.jpg` },
  imageLogo: { original: `img/aliado-${ally.id}.png` },
})

/** As it stands in a list. */
export function listed(benefit: Benefit, now: Date) {
  const { id, ally, title, lead, discount, about, tier } = benefit
  return {
    alliedId: ally.id,
    alliedName: ally.name,
    benefitId: id,
    title,
    lead,
    discount,
    content: `<p>${about}</p>`,
    ...pictures(benefit),
    imageHome: { original: `img/${id}.jpg` },
    categoryId: ally.category,
    categoryName: clubCategories[ally.category],
    segmentId: tier,
    titleseo: slug(`${ally.name} ${title}`),
    externalLink: '',
    ...validity(now),
  }
}

/** All about it. */
export function detailed(benefit: Benefit, now: Date, addresses: Addresses) {
  const { id, ally, title, lead, discount, about, tier, code, days, channels } = benefit
  const isAtTill = channels.includes('Presencial')
  return {
    dataCount: id,
    alliedName: ally.name,
    title,
    lead,
    discount,
    content: `<p>${about}</p><p>${isAtTill ? 'Pide el descuento <strong>antes de pagar</strong>.' : 'El descuento se aplica al terminar la compra.'}</p>`,
    tyc: `<p>Válido una vez al día por socio. No se acumula con otras promociones ni se cambia por dinero.</p><ul><li>Presenta tu documento si te lo piden.</li><li>Sujeto a disponibilidad.</li><li>${ally.name} responde por la calidad de sus productos y servicios.</li></ul>`,
    ...pictures(benefit),
    urlToShare: addresses.benefit(id),
    alliedUrl: `https://${slug(ally.name)}.example/club`,
    codigoDescuento: code,
    comoRedBeneficio: code
      ? 'Muestra o escribe el código de descuento y, si te lo piden, tu documento de identidad.'
      : 'Di que eres socio del Club Brisala y presenta tu documento de identidad.',
    categoryId: ally.category,
    segmentId: tier,
    titleSeo: slug(`${ally.name} ${title}`),
    diasSemana: days,
    canal: channels,
    ...validity(now),
  }
}
