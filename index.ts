// Must be the first import, because it adds missing features to the JavaScript engine.
import 'expo'
import { App } from '#/app/App'
import { emptyCache } from '#/platform/files/cache'
import { start } from '#/platform/runtime/start'
import { NotificationHelper } from '#/screens/notifications/NotificationHelper'

// If Android has killed the app during a session, the cache still contains that session's files.
emptyCache()

// Must be outside of React components: a push message can start the app without rendering any.
NotificationHelper.handleBackgroundMessage()

start('RurezavODOVU', App)
