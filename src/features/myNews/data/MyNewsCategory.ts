import { isJsonObject } from '@/core/text/json'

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

/** Every topic once, each section before its parts. What has no id is left out, with all below it. */
export function mapCategories(list: readonly unknown[], parentId?: string): MyNewsCategory[] {
  const found = list.filter(isJsonObject).flatMap((json) => {
    const category = categoryFromJson(json, parentId)
    const parts = partKeys.map((key) => json[key]).find(Array.isArray) ?? []
    return category.id === '' ? [] : [category, ...mapCategories(parts, category.id)]
  })
  return found.filter(({ id }, index) => found.findIndex((other) => other.id === id) === index)
}

function categoryFromJson(json: Record<string, unknown>, parentId?: string): MyNewsCategory {
  const { _id, name = '', mobileConf } = json
  if (typeof (name ?? '') !== 'string') throw new TypeError('The name of a topic must be a text')
  const img = isJsonObject(mobileConf) ? String(mobileConf.img ?? '') : ''
  return { id: String(_id ?? ''), name: (name ?? '') as string, img, ...(parentId && { parentId }) }
}
