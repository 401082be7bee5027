// A bag for trying things out, kept in the settings of this device.
#pragma once

struct BagItemData;

struct ItemDataTester {
  static void saveData();
  static void loadData();
  static void checkProfile();  // loads it, or makes one
  static std::shared_ptr<BagItemData>& debugBagItemData();
  DESCRIBED(ItemDataTester)
};
