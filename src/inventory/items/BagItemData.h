// All items of a player, wherever they are: in a cell, on a hero, in the wallet.
#pragma once

#include "core/json/JsonValue.h"

struct HeroData;

namespace Inv {
struct Item;
}  // namespace Inv

struct BagItemData {
  int capacity = 0;           // cells
  int next_decompose_ts = 0;  // until then nothing can be taken apart
  std::vector<std::shared_ptr<Inv::Item>> items;
  std::vector<std::shared_ptr<HeroData>> heros;  // with what they wear

  void AddItem(const std::shared_ptr<Inv::Item>& it);
  std::shared_ptr<Inv::Item> getItemByGuid(const std::string& item_guid) const;
  void removeItem(const Inv::Item& itRef);
  void removeItem(const std::string& item_guid);
  void AddHero(const std::shared_ptr<HeroData>& hero);
  void Clear();
  void deserializeBagItems(const JsonMap& hs);
  DESCRIBED(BagItemData)
};
