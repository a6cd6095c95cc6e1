// Must be the first import, because it adds missing features to the JavaScript engine.
import 'expo'
import { App } from '#/app/App'
import { emptyCache } from '#/platform/files/cache'
import { start } from '#/platform/runtime/start'
import { NotificationHelper } from '#/screens/notifications/NotificationHelper'

// If Android has killed the app during a session, the cache still contains that session's files.
emptyCache()

// Don't move this call into a component, because a push message can start the app without its user interface.
NotificationHelper.handleBackgroundMessage()

start('RurezavODOVU', App)
