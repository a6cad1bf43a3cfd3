/**
 * NEVER CHANGE THESE THREE TEXTS. Every backup that anybody has ever saved was made with them: with another letter
 * here, no file, no pasted text and no copy in a browser opens any more, whatever code its owner has on paper.
 */
export const KEY_SALT = "vesperlantium-vault-v1";
export const BACKUP_ID_PREFIX = "vesperlantium-backup:";
export const ENVELOPE_DOMAIN = "vesperlantium-envelope:";
