/*
 * Keeps a player's list of skins in step with what the server reports, and finds or removes single
 * skins in it.
 */
#include "heroes/data/ServerSkinData.h"

#include "game/QELUtility.h"
#include "inventory/items/Equipment.h"

namespace QuvData {

// Only skins lying in the bag are considered, so a worn skin with the same position or guid stays.
// Null when nothing fits.
template <class Matches>
static std::shared_ptr<Inv::SkinData> takeFromBag(SkinList& skins, const Matches& matches) {
  const auto found = std::ranges::find_if(skins, [&](const auto& skin) {
    return skin->place == Inv::Item::InTheBag && matches(*skin);
  });
  if (found == skins.end()) return nullptr;
  const std::shared_ptr<Inv::SkinData> taken = *found;
  skins.erase(found);
  return taken;
}

DESCRIBE(PlayerSkinData) { FIELDS(skin_list); }

std::shared_ptr<Inv::SkinData> PlayerSkinData::FindSkinData(const std::string& guid) const {
  const auto found = std::ranges::find(skin_list, guid, &Inv::SkinData::item_guid);
  return found == skin_list.end() ? nullptr : *found;
}

bool PlayerSkinData::CheckChangedSkin(const std::shared_ptr<Inv::SkinData>& skin) {
  if (!skin) return false;
  const std::shared_ptr<Inv::SkinData> held = FindSkinData(skin->item_guid);
  if (!held) {
    // For a skin not held before, the whole stack counts as gained.
    skin->add_stack = skin->stack;
    skin_list.push_back(skin);
    return true;
  }
  // Read before the copy below overwrites it, as the difference depends on it.
  const int oldStack = held->stack;
  // The held object is updated in place, so others who point to it see the new values.
  bool changed = QELUtility::CloneSameProperties(held, skin);
  if (held->stack <= 0) changed |= std::erase(skin_list, held) > 0;
  // Going from 5 to 8 gives 3, from 5 to 3 gives -2. Both objects get it, since the reply's own
  // record may be what a listener reads.
  held->add_stack = skin->add_stack = skin->stack - oldStack;
  return changed;
}

bool PlayerSkinData::RemovedByPos(int cell) {
  return takeFromBag(skin_list, [&](const Inv::SkinData& skin) { return skin.position == cell; }) !=
         nullptr;
}

std::shared_ptr<Inv::SkinData> PlayerSkinData::RemovedByUid(const std::string& guid) {
  return takeFromBag(skin_list, [&](const Inv::SkinData& skin) { return skin.item_guid == guid; });
}

DESCRIBE(ServerSkinData, Sns::BaseServerData) {
  FIELDS(skin_list, use_items, res, new_skin_list, item, usedSkin, gain_items);
}

}  // namespace QuvData
