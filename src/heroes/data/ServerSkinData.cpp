#include "heroes/data/ServerSkinData.h"

namespace QuvData {

DESCRIBE(PlayerSkinData) { FIELDS(skin_list); }

std::shared_ptr<Inv::SkinData> PlayerSkinData::FindSkinData(const std::string& /*guid*/) const {
  NOT_BUILT();
}

bool PlayerSkinData::CheckChangedSkin(const std::shared_ptr<Inv::SkinData>& /*skin*/) {
  NOT_BUILT();
}

bool PlayerSkinData::RemovedByPos(int /*cell*/) { NOT_BUILT(); }

std::shared_ptr<Inv::SkinData> PlayerSkinData::RemovedByUid(const std::string& /*guid*/) {
  NOT_BUILT();
}

DESCRIBE(ServerSkinData, Sns::BaseServerData) {
  FIELDS(skin_list, use_items, res, new_skin_list, item, usedSkin, gain_items);
}

}  // namespace QuvData
