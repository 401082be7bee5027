// The skins of one player, and what every request about skins answers.
#pragma once

#include "game/player/ServerResData.h"
#include "net/requests/BaseServerData.h"

namespace Inv {
struct Item;
struct SkinData;
}  // namespace Inv

namespace QuvData {

using SkinList = std::vector<std::shared_ptr<Inv::SkinData>>;

struct PlayerSkinData {
  SkinList skin_list;

  std::shared_ptr<Inv::SkinData> FindSkinData(const std::string& guid) const;
  // Takes over what the server says of a skin; one whose number is 0 leaves. True when anything
  // changed.
  bool CheckChangedSkin(const std::shared_ptr<Inv::SkinData>& skin);
  bool RemovedByPos(int cell);  // from the bag, as the next one
  std::shared_ptr<Inv::SkinData> RemovedByUid(const std::string& guid);
  DESCRIBED(PlayerSkinData)
};

struct ServerSkinData : Sns::BaseServerData {
  SkinList skin_list;  // those that changed; when the client itself tells of a change, all
  std::vector<std::shared_ptr<Inv::Item>> use_items;
  ServerResData res;
  SkinList new_skin_list;
  std::shared_ptr<Inv::Item> item;  // of the ordinary bag
  std::shared_ptr<Inv::SkinData> usedSkin;
  SkinList gain_items;
  DESCRIBED(ServerSkinData)
};

}  // namespace QuvData
