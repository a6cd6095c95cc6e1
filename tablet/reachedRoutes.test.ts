import { test } from 'vitest'
import { reachedRoutes } from './places'
import { visit } from './visit'

test.each(reachedRoutes)('$route can be used', place => visit(place))
