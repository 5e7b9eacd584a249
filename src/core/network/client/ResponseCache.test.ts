import { describe, expect, it } from 'vitest'
import { ApiResponse } from './ApiResponse'
import { ResponseCache } from './ResponseCache'

const answer = (text: string) => new ApiResponse(200, new Headers(), text, text.length)

describe('ResponseCache', () => {
  it('makes room by number, dropping what nobody asked for longest', () => {
    const cache = new ResponseCache(() => 0, { entries: 2, characters: 100 })
    cache.set('a', answer('a'), 10)
    cache.set('b', answer('b'), 10)
    cache.get('a')
    cache.set('c', answer('c'), 10)
    expect(['a', 'b', 'c'].map((key) => cache.get(key)?.text)).toEqual(['a', undefined, 'c'])
  })

  it('makes room by size, and never for an answer that would not fit at all', () => {
    const cache = new ResponseCache(() => 0, { entries: 10, characters: 10 })
    cache.set('a', answer('12345'), 10)
    cache.set('huge', answer('12345678901'), 10)
    expect(cache.get('a')?.text).toBe('12345')
    cache.set('b', answer('123456'), 10)
    expect(cache.get('a')).toBeUndefined()
    expect(cache.get('b')?.text).toBe('123456')
  })

  it('tells requests apart by method, address with query, and headers', () => {
    const keys = [
      ResponseCache.keyOf('GET', 'https://x/a', {}),
      ResponseCache.keyOf('GET', 'https://x/a?p=1', {}),
      ResponseCache.keyOf('GET', 'https://x/a', { Accept: 'a' }),
      ResponseCache.keyOf('POST', 'https://x/a', {}),
    ]
    expect(new Set(keys).size).toBe(4)
    expect(keys[2]).toBe('GET:https://x/a:Accept=a')
  })
})
