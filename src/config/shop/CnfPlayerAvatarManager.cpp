#include "config/shop/CnfPlayerAvatarManager.h"

namespace Conf {

DESCRIBE(PlayerAvatarData) { FIELDS(id, image_rec); }

DESCRIBE(PlayerAvatarFrameData) { FIELDS(id, image_rec, desc, unlock_desc, enable, param1); }

DESCRIBE(PlayerAvatarTitleData) { FIELDS(id, type, image_rec, desc, info, obtain, title_color); }

DESCRIBE(CnfPlayerAvatar) { FIELDS(cnf_avatar, cnf_avatar_frame, cnf_avatar_title); }

DESCRIBE(CnfPlayerAvatarManager, Conf::AConf) {}

void CnfPlayerAvatarManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

const Rows<PlayerAvatarData>& CnfPlayerAvatarManager::GetCnfAvatars() { NOT_BUILT(); }

const Rows<PlayerAvatarFrameData>& CnfPlayerAvatarManager::GetCnfAvatarFrames() { NOT_BUILT(); }

const Rows<PlayerAvatarTitleData>& CnfPlayerAvatarManager::GetCnfAvatarTitles() { NOT_BUILT(); }

std::shared_ptr<PlayerAvatarData> CnfPlayerAvatarManager::GetAvatarData(int /*id*/) { NOT_BUILT(); }

std::shared_ptr<PlayerAvatarFrameData> CnfPlayerAvatarManager::GetAvatarFrameData(int /*id*/) {
  NOT_BUILT();
}

std::shared_ptr<PlayerAvatarTitleData> CnfPlayerAvatarManager::GetAvatarTitleData(int /*id*/) {
  NOT_BUILT();
}

}  // namespace Conf
