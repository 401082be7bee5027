/*
 * Reads pictures, frames and titles out of one text into a single holder and finds entries in them
 * by id. The list getters and, through them, the lookups go by way of Held, so none of them has to
 * deal with a missing table. They start no load themselves, so the table has to be loaded before
 * they are of use.
 */
#include "config/shop/CnfPlayerAvatarManager.h"

#include "config/core/TableFile.h"

namespace Conf {

DESCRIBE(PlayerAvatarData) { FIELDS(id, image_rec); }

DESCRIBE(PlayerAvatarFrameData) { FIELDS(id, image_rec, desc, unlock_desc, enable, param1); }

DESCRIBE(PlayerAvatarTitleData) { FIELDS(id, type, image_rec, desc, info, obtain, title_color); }

DESCRIBE(CnfPlayerAvatar) { FIELDS(cnf_avatar, cnf_avatar_frame, cnf_avatar_title); }

DESCRIBE(CnfPlayerAvatarManager, Conf::AConf) {}

void CnfPlayerAvatarManager::ParseServerConf(const std::string& bts) {
  cnf = ReadLists<CnfPlayerAvatar>(DecodeTables(bts));
}

// The held table, or an empty one.
const CnfPlayerAvatar& CnfPlayerAvatarManager::Held() const {
  // Static because the getters return references into it; a local would be gone before the caller
  // reads the list.
  static const CnfPlayerAvatar none;
  return cnf ? *cnf : none;
}

// The reference points into the held table. A later parse or Clear may destroy that table, unless
// the caller keeps a copy of the pointer from GetConfig.
const Rows<PlayerAvatarData>& CnfPlayerAvatarManager::GetCnfAvatars() { return Held().cnf_avatar; }

const Rows<PlayerAvatarFrameData>& CnfPlayerAvatarManager::GetCnfAvatarFrames() {
  return Held().cnf_avatar_frame;
}

const Rows<PlayerAvatarTitleData>& CnfPlayerAvatarManager::GetCnfAvatarTitles() {
  return Held().cnf_avatar_title;
}

std::shared_ptr<PlayerAvatarData> CnfPlayerAvatarManager::GetAvatarData(int id) {
  return Find<&PlayerAvatarData::id>(GetCnfAvatars(), id);
}

std::shared_ptr<PlayerAvatarFrameData> CnfPlayerAvatarManager::GetAvatarFrameData(int id) {
  return Find<&PlayerAvatarFrameData::id>(GetCnfAvatarFrames(), id);
}

std::shared_ptr<PlayerAvatarTitleData> CnfPlayerAvatarManager::GetAvatarTitleData(int id) {
  return Find<&PlayerAvatarTitleData::id>(GetCnfAvatarTitles(), id);
}

}  // namespace Conf
