import { AndroidConfig, type ConfigPlugin, withMainApplication } from 'expo/config-plugins'

const { addImports, appendContentsInsideDeclarationBlock } = AndroidConfig.CodeMod

const imports = ['com.facebook.react.modules.network.NetworkingModule', 'java.util.concurrent.TimeUnit']
// Half a second more than the app's own time limit, so that the user sees the app's error message.
const setReadTimeout =
  '  NetworkingModule.setCustomClientBuilder { it.readTimeout(100_500, TimeUnit.MILLISECONDS) }\n  '

/**
 * Ends requests that get no response. Without a time limit, Android keeps sending new requests over a
 * connection that was lost when the network changed.
 */
export const withReadTimeout: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const contents = addImports(project.modResults.contents, imports, false)
    project.modResults.contents = appendContentsInsideDeclarationBlock(contents, 'onCreate', setReadTimeout)
    return project
  })
