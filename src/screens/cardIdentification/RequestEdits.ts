import { oneAtATime } from '#/api/oneAtATime'
import { upgradeCardApi } from './upgradeCardApi'
import type { CardAccountRow, CardIdentificationRequest } from './upgradeCardTypes'

/**
 * Sends the edits of a card-linking request to the server one after the other, so that the newest edit wins.
 */
export class RequestEdits {
  private readonly runInSequence = oneAtATime()
  /** The newest edit. Undefined once the server has saved it. */
  private unsaved?: CardIdentificationRequest
  /** Maps the `position` of each saved bank card to the card's id on the server. */
  private readonly ids = new Map<CardAccountRow['position'], CardAccountRow['id']>()

  save(request: CardIdentificationRequest) {
    this.unsaved = request
    return this.runInSequence(() => this.send(request))
  }

  isSaved() {
    return !this.unsaved
  }

  /** Resolves once the server has saved the newest edit. Tries again if an earlier attempt failed. */
  waitUntilSaved() {
    return this.runInSequence(async () => {
      if (this.unsaved) await this.send(this.unsaved)
    })
  }

  private async send(request: CardIdentificationRequest) {
    const accountDTOS = request.accountDTOS?.map(card =>
      this.ids.has(card.position) ? { ...card, id: this.ids.get(card.position) } : card,
    )
    const { accounts: saved } = await upgradeCardApi.editIdentification({ ...request, accountDTOS })
    if (saved) {
      for (const { position, cardSerial } of accountDTOS ?? [])
        this.ids.set(position, saved.find(card => card.cardSerial === cardSerial)?.id)
    }
    if (this.unsaved === request) this.unsaved = undefined
  }
}
