/**
 * What an adviser wrote and could not have saved, for when he opens its page again: he may leave it
 * before he hears of that.
 */
export class Unsaved<Text> {
  private readonly texts = new Map<string, Text>();

  /** `subject` names the adviser, too. */
  of(subject: string) {
    return this.texts.get(subject);
  }

  /** `save` answers null, or fails, when nothing was saved. */
  async keepUnless<Reply>(save: () => Promise<Reply | null>, subject: string, text: () => Text) {
    this.texts.delete(subject);
    let reply: Reply | null = null;
    try {
      reply = await save();
      return reply;
    } finally {
      if (!reply) this.texts.set(subject, text());
    }
  }
}
