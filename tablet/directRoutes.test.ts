/*
 * Opens each place on a newly started tablet and checks all its tabs.
 */
import { test } from 'vitest'
import { checkLayout } from './checkLayout'
import { directRoutes } from './places'

test.each(directRoutes)('$route has no layout problems', place => checkLayout(place))
