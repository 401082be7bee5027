// One blessing. The store and all views share the record.
#pragma once

struct BlessingItemData {
  std::string item_guid;
  std::string item_code;
  int place = -1;     // BlessingItemManager::ItemPlace
  int position = -1;  // slot of its target, or space in the bag
  int level = 0;
  int quality = 0;
  int exp = 0;
  std::string target_id;  // who has it: an object id, or the unique id of a building
  DESCRIBED(BlessingItemData)
};
