import { useState } from 'react'

/** Browsers leave every row of a list in the page, with all that its reader has done there. */
export const useRowState = <State>(_name: string | undefined, initial: State | (() => State)) =>
  useState(initial)
