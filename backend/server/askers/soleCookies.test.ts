import { expect, test } from 'vitest'
import { soleCookies } from './soleCookies'

test.each([
  ['each has a name of its own', 'a=1; b=2=', 'a=1; b=2='],
  ['two have the same', 'a=1; b=2; a=3', 'b=2'],
  ['one hides behind a space', 'a =1; b=2;a=3', 'b=2'],
  ['both say the same', 'a=1; b=2; a=1', 'a=1; b=2'],
  ['one is empty', 'a=; a=1', 'a=1'],
  [
    'they say that the reader has left',
    'kovarelo_left=; kovarelo_left=2; kovarelo_left=1',
    'kovarelo_left=2; kovarelo_left=1',
  ],
])('what counts when %s', (_, cookies, left) => expect(soleCookies(cookies)).toBe(left))
