/*
 * Downloads a file into a local copy and returns its URI together with the loading state.
 * `useLoad` calls `fetchForSession` and keeps the URI under a key that decides who owns the copy:
 * a picture is shared by all components with the same path, while any other file belongs to a
 * single component, which deletes it.
 */
import { useEffect, useId } from 'react'
import { translate } from '#/i18n/translate'
import { watchCache } from '#/platform/files/cache'
import { fetchFile } from '#/platform/files/fetchedFile'
import { deleteCopy } from '#/platform/files/files'
import { apiClient } from './apiClient'
import { config } from './config'
import { queryClient } from './queryClient'
import { useLoad } from './useLoad'

// The defaults apply to all keys that start with 'serverPicture'. Without them, React Query would
// drop the URI some time after the last component stopped using it.
queryClient.setQueryDefaults(['serverPicture'], { gcTime: Number.POSITIVE_INFINITY })

/**
 * Downloads a file from the server. Images are cached until the session ends, other files until the component
 * unmounts.
 */
export function useServerFile(path: string | undefined, type: string) {
  const owner = useId()
  const isPicture = type.startsWith('image/')
  // The owner in the key gives each component its own copy of a document, so that unmounting one
  // doesn't delete the file that another still shows.
  const { data: uri, ...load } = useLoad({
    key: isPicture ? ['serverPicture', path] : ['serverDocument', owner, path],
    load: () => fetchForSession(`${config.BASE_URL}${path}`, type),
    enabled: path !== undefined,
  })
  // The cleanup also runs when the URI changes, so a retry that yields a new URI deletes the
  // previous copy.
  useEffect(() => {
    if (uri && !isPicture) return () => deleteCopy(uri)
  }, [uri, isPicture])
  return { ...load, uri, errorString: load.errorString && translate('download_failed') }
}

async function fetchForSession(address: string, type: string) {
  // Must come before the first `await`, so that emptying the cache during the download is noticed.
  const cache = watchCache()
  const uri = await fetchFile(address, await apiClient.getDownloadHeaders(), type)
  if (cache.wasEmptied()) deleteCopy(uri)
  return uri
}
