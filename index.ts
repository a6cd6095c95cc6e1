// First, for it completes the engine.
import 'expo'
import { App } from '#/app/App'
import { start } from '#/platform/start'
import { NotificationHelper } from '#/screens/notifications/NotificationHelper'

// Here and not in a component: a message may start the application without any screen.
NotificationHelper.handleBackgroundMessage()

start('RurezavODOVU', App)
