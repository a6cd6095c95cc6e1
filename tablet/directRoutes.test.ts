import { test } from 'vitest'
import { directRoutes } from './places'
import { visit } from './visit'

test.each(directRoutes)('$route can be used', place => visit(place))
