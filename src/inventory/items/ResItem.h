// Small amounts of things: so much of a resource, so many of an item; and the reply of whatever
// turns items into others.
#pragma once

#include "game/player/Resource.h"
#include "game/player/ServerResData.h"

namespace Inv {

struct Item;

struct ResItem {
  Resource res_type = RESOURCE_Diamond;
  int res_num = 0;

  int CurNum() const;  // what the player has
  bool HasEnough() const { return CurNum() >= res_num; }
  DESCRIBED(ResItem)
};

struct CodeInfo {
  std::string item_code;
  int num = 0;
  DESCRIBED(CodeInfo)
};

struct ServerConvertItemData {
  int code = 0;
  std::vector<std::shared_ptr<CodeInfo>> ItemsCodes;
  std::vector<std::shared_ptr<Item>> UsedItems;  // as they are now
  std::vector<std::shared_ptr<Item>> GainItems;
  ServerResData svRes;
  DESCRIBED(ServerConvertItemData)
};

}  // namespace Inv
