import { useState } from 'react'
import { apiClient } from '#/api/apiClient'
import { config } from '#/api/config'
import { handleException } from '#/api/createAppError'
import { useDialog } from '#/components/dialogs/AppDialogProvider'
import { translate } from '#/i18n/translate'
import { downloadFile, isDownloaded, mayDownload, openDownloaded } from '#/platform/files/download'
import { useGetState } from '#/store/hooks'
import { isApplication, isArchiveOrApplication, kindOfFile } from './fileKinds'

type ServerFile = {
  /** The file's path after the server's base URL. If undefined, the download fails. */
  path: string | undefined
  fileName: string
  headers?: Record<string, string>
  /** Title and message of a dialog that is shown before the file is opened. */
  question?: { title: string; message: string }
  /** If true, the user can install a downloaded APK file. */
  installs?: boolean
}

/** Downloads a file from the server to the download folder, then opens it. */
export function useDownloadAndOpen({ path, fileName, headers, question, installs }: ServerFile) {
  const { showDialog } = useDialog()
  const getState = useGetState()
  const [isDownloading, setIsDownloading] = useState(false)
  const name = fileName.replace(/.*[/\\]/s, '')
  const { type } = kindOfFile(name)
  const mayOpen = installs || !isApplication(name)
  const file = { address: `${config.BASE_URL}${path}`, fileName: name, type }
  const arrived = `File ${name} của bạn đã tải về thành công.`
  const confirmOpening = `Bạn đã tải xuống thành công tệp: ${name} \n Xác nhận mở tệp?`

  const open = () => openDownloaded(file).catch(handleException)

  const announce = (message: string) =>
    showDialog({
      dialogType: 'info',
      title: translate('message'),
      message,
      ...question,
      buttonAccept: mayOpen ? { label: translate('confirm'), onPress: open } : undefined,
      buttonCancel: { label: translate('close') },
    })

  /** Opens the file. If the browser blocks the new tab, shows a button to open the file with a click. */
  const openOrAsk = async () => {
    if (!(await openDownloaded(file))) announce(confirmOpening)
  }

  const download = async () => {
    const user = getState().userSlice.basicUserInfo
    const fetchFile = async () =>
      downloadFile({ ...file, headers: { ...(await apiClient.getDownloadHeaders()), ...headers } })
    const hasArrived =
      path !== undefined &&
      (await fetchFile().then(
        () => true,
        () => false,
      ))
    // The download continues after a logout. Don't show its result to the next user.
    if (getState().userSlice.basicUserInfo !== user) return
    if (!hasArrived) {
      showDialog({
        dialogType: 'error',
        title: translate('message'),
        message: translate('download_failed'),
        buttonAccept: { label: translate('retry'), onPress: () => run(download) },
        buttonCancel: { label: translate('close') },
      })
    } else if (isArchiveOrApplication(name) || question) {
      announce(arrived)
    } else {
      openOrAsk().catch(handleException)
    }
  }

  const openOrDownload = async () => {
    if (!(await mayDownload())) return
    if (!(await isDownloaded(file))) return download()
    announce(mayOpen ? confirmOpening : arrived)
  }

  const run = (steps: () => Promise<void>) => {
    if (isDownloading) return
    setIsDownloading(true)
    steps()
      .catch(handleException)
      .finally(() => setIsDownloading(false))
  }

  return { isDownloading, downloadAndOpen: () => run(openOrDownload) }
}
