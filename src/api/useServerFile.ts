import { useEffect, useId } from 'react'
import { translate } from '#/i18n/translate'
import { dropFile, fetchFile } from '#/platform/fetchedFile'
import { uuid } from '#/platform/random'
import { apiClient } from './apiClient'
import { config } from './config'
import { useLoad } from './useLoad'

/** A file of the back end for a view that cannot send the token by itself; it goes when the view does. */
export function useServerFile(path: string | undefined, type: string) {
  const owner = useId()
  const { data: uri, ...load } = useLoad({
    key: ['serverFile', owner, path],
    load: () => {
      const headers = { Authorization: apiClient.getToken(), clientMessageId: uuid() }
      return fetchFile(`${config.BASE_URL}${path}`, headers, type)
    },
    enabled: path !== undefined,
  })
  useEffect(() => {
    if (uri) return () => dropFile(uri)
  }, [uri])
  return { ...load, uri, errorString: load.errorString && translate('download_failed') }
}
