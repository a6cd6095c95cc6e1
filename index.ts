import { registerRootComponent } from 'expo'
import { App } from '#/app/App'
import { NotificationHelper } from '#/screens/notifications/NotificationHelper'

// Here and not in a component: a message may start the application without any screen.
NotificationHelper.handleBackgroundMessage()

registerRootComponent(App)
