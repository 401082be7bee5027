// What is known of an item before anybody owns one: a row of an item table. Each kind of item has a
// row class, which names the class that an item of this kind becomes in the bag.
#pragma once

#include "config/core/EConfig.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"

namespace Inv {
struct Item_Benefit;
}

struct ItemConfig {
  std::string name;  // a text key, like desc
  std::string background;
  std::string sprite;
  std::string item_code;
  std::string desc;
  int marquee = 0;
  EConfig::QType quality = EConfig::QType::gray;
  int max_stack = 1;

  virtual ~ItemConfig() = default;
  virtual const Type* ItemType() const;  // a class below Inv::Item
  virtual std::vector<Inv::Item_Benefit> CalculateBenefits(int level) const;
  virtual EConfig::Parts EquipParts() const;  // the slot; none for what cannot be worn

 protected:
  // For columns that hold a list as JSON text.
  template <class T>
  static std::vector<T> ParsedCustomJsonArray(const std::string& jstr) {
    const JsonValue list = VqJson::RuntimeJSON::jsonDecode(jstr);
    if (!list.list()) return {};
    return VqJson::JsonDataReflector::Instance()->getCustomGenericObjectFromArray<std::vector<T>>(
        list);
  }
  DESCRIBED(ItemConfig)
};

// An item that remains when another one is taken apart.
struct Item_BreakdownConfig {
  std::string name;
  std::string item_code;
  int number = 0;
  DESCRIBED(Item_BreakdownConfig)
};
