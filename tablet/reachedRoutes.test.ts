/*
 * Runs `checkLayout` once per entry of `reachedRoutes`, each as its own test.
 */
import { test } from 'vitest'
import { checkLayout } from './checkLayout'
import { reachedRoutes } from './places'

test.each(reachedRoutes)('$route has no layout problems', place => checkLayout(place))
