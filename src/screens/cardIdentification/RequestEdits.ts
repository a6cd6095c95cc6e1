import { oneAtATime } from '#/api/oneAtATime'
import { upgradeCardApi } from './upgradeCardApi'
import type { CardAccountRow, CardIdentificationRequest } from './upgradeCardTypes'

/** Sends the edits of one request, each after the one before it, so that the newest is what stays. */
export class RequestEdits {
  private readonly inTurn = oneAtATime()
  /** The newest edit, until the server has it. */
  private unsaved?: CardIdentificationRequest
  /** What the server calls the cards, by their positions. */
  private readonly ids = new Map<CardAccountRow['position'], CardAccountRow['id']>()

  save(request: CardIdentificationRequest) {
    this.unsaved = request
    return this.inTurn(() => this.send(request))
  }

  isSettled() {
    return !this.unsaved
  }

  /** Resolves once the server has everything; what has failed is tried again. */
  settle() {
    return this.inTurn(async () => {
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
