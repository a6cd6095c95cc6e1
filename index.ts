// First, for it completes the engine.
import 'expo'
import { App } from '#/app/App'
import { emptyCache } from '#/platform/files/cache'
import { start } from '#/platform/runtime/start'
import { NotificationHelper } from '#/screens/notifications/NotificationHelper'

// A session that the system has killed had no end at which to do so.
emptyCache()

// Here and not in a component: a message may start the application without any screen.
NotificationHelper.handleBackgroundMessage()

start('RurezavODOVU', App)
