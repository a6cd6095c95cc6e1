import { test } from 'vitest'
import { visit } from './checkLayout'
import { directRoutes } from './places'

test.each(directRoutes)('$route can be used', place => visit(place))
