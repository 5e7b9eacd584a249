import { figureOf } from '@/core/text/figureOf'
import { isJsonObject, type JsonMap, listOf, textOf } from '@/core/text/json'
import { readData } from '@/core/text/readData'
import { readEach } from '@/core/text/readEach'
import { wordsOf } from '@/features/news/model/jsonValues'

/** A topic that readers can follow: a section of the newspaper, or a part of one. */
export interface MyNewsCategory {
  readonly id: string
  readonly name: string
  /** Address of its picture, or empty. */
  readonly img: string
  /** Of the section that it is a part of. */
  readonly parentId?: string
}

/** Newsrooms of several years have called them differently. */
const partKeys = ['subsections', 'subSections', 'subMenu', 'children', 'subSection', 'subSectionsMenu']

/** Every topic once, each section before its parts. */
export function categoriesFromJson(json: unknown): MyNewsCategory[] {
  const found = readData(json, (topic) => withParts(topic)).flat()
  return found.filter(({ id }, index) => found.findIndex((other) => other.id === id) === index)
}

/** What has no id is left out, with all below it. The parts of a section without a name stand for themselves. */
function withParts({ _id, name, mobileConf, ...json }: JsonMap, parentId?: string): MyNewsCategory[] {
  const category = {
    id: figureOf(_id).trim(),
    name: wordsOf(name),
    img: isJsonObject(mobileConf) ? textOf(mobileConf.img) : '',
    ...(parentId && { parentId }),
  }
  if (category.id === '') throw new TypeError('A topic needs an id')
  const shown = category.name === '' ? [] : [category]
  const parts = partKeys.map((key) => json[key]).find(listOf)
  return [...shown, ...readEach(parts, (part) => withParts(part, shown[0]?.id ?? parentId)).flat()]
}
