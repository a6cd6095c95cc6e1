import { test } from 'vitest'
import { visit } from './checkLayout'
import { reachedRoutes } from './places'

test.each(reachedRoutes)('$route can be used', place => visit(place))
