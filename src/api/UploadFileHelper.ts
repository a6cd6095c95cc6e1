import { type ChosenFile, filePart } from '#/platform/files/chooseFiles'
import { AppConstants } from '#/utils/constants'

type Fields = Record<string, string | number | ChosenFile>

const MEGABYTE = 1_000_000

/** Uploads files. `uploadFile` can't retry a failed upload: the user must choose the file again. */
export class UploadFileHelper<Details extends unknown[], Answer> {
  private readonly uploadQueue = new Map<string, Promise<Answer>>()

  /** `fields` returns the fields of the upload request, including the file, in the order they are sent. */
  constructor(
    private readonly send: (form: FormData) => Promise<Answer>,
    private readonly fields: (file: ChosenFile, ...details: Details) => Fields,
  ) {}

  async createFormData(file: ChosenFile, ...details: Details) {
    const form = new FormData()
    for (const [name, value] of Object.entries(this.fields(file, ...details))) {
      form.append(name, typeof value === 'object' ? await filePart(value) : String(value))
    }
    return form
  }

  /** Accepts PDFs and all image types. */
  checkFileFormat({ type }: ChosenFile) {
    return AppConstants.FILE_TYPE.PDF.some(pdf => pdf === type) || type.includes('image')
  }

  /** Whether the files together are smaller than `limit` megabytes. False if a size is unknown. */
  checkFilesSize(files: ChosenFile[], limit = 8) {
    return files.reduce((sum, { size = Number.NaN }) => sum + size, 0) < limit * MEGABYTE
  }

  /** Returns the files that are larger than `limit` megabytes. */
  checkLimitFilesSize(files: ChosenFile[], limit = 5) {
    return files.filter(({ size = 0 }) => size > limit * MEGABYTE)
  }

  /**
   * Returns an error message if a file is too large, or if there would be more than `most` files. `held` is
   * the number of files already uploaded.
   */
  limitError(files: ChosenFile[], held: number, most: number) {
    const large = this.checkLimitFilesSize(files)
    if (large.length > 0)
      return `File vượt quá dung lượng 5MB: ${large.map(({ name }) => `${name}\n`).join()}`
    if (held + files.length > most) {
      return `Tổng các file upload vượt quá số lượng cho phép (${most} file).\n Vui lòng kiểm tra lại!`
    }
  }

  isActiveQueue(file: ChosenFile) {
    return this.uploadQueue.has(keyOf(file))
  }

  async uploadFile(file: ChosenFile, ...details: Details): Promise<Answer> {
    const key = keyOf(file)
    const upload =
      this.uploadQueue.get(key) ?? this.createFormData(file, ...details).then(form => this.send(form))
    this.uploadQueue.set(key, upload)
    const answer = await upload
    this.uploadQueue.delete(key)
    return answer
  }
}

const keyOf = ({ uri, id }: ChosenFile) => `${uri}_${id}`
