// The player's bag: reading it, and moving, wearing and dropping what is in it.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace Inv {
struct Item;
}

class InvGetItemsEvent : public ZVSnsEvent {
 public:
  // Must be set before the sending, because encode copies it into the request as "uid".
  std::string playerUID;

  // Gives the same "uid" parameter as a map of its own, without an event; playerUID plays no part
  // in it.
  static std::shared_ptr<JsonMap> NewGetItemsData(const std::string& uid);
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }

  void encode() override;

 private:
  static constexpr const char* api_name = "item.getItems";
  DESCRIBED(InvGetItemsEvent)
};

class InvMoveItemsEvent : public ZVSnsEvent {
 public:
  // Clears the pending change of each item, so call it only for a request that will be sent.
  void setMovedItems(const std::vector<std::shared_ptr<Inv::Item>>& items);

 private:
  static constexpr const char* api_name = "item.moveItems";
  DESCRIBED(InvMoveItemsEvent)
};

class InvMoveEquipItemEvent : public ZVSnsEvent {
 public:
  // Sends the target's number along with the complete items, not just their GUIDs.
  void setTargetAndItems(int target, const std::vector<std::shared_ptr<Inv::Item>>& items);
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }

 private:
  static constexpr const char* api_name = "item.moveEquipItem";
  DESCRIBED(InvMoveEquipItemEvent)
};

class InvSmashItemEvent : public ZVSnsEvent {
 public:
  // A new member must also be added to the DESCRIBE_ENUM in the source file, which lists them by
  // name.
  enum class ToWhat : int { None = 0, Hero = 1, Building = 2 };

  // Names a single item; smashing several takes a request for each.
  void setSmashGuid(const std::string& item_guid);
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }

 private:
  static constexpr const char* api_name = "item.deleteItem";
  DESCRIBED(InvSmashItemEvent)
};

// These two are for testing with items.
class InvDropItemsEvent : public ZVSnsEvent {
 public:
  // Always asks for one piece of this code.
  void setItemCode(const std::string& item_code);
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }

 private:
  static constexpr const char* api_name = "item.dropItems";
  DESCRIBED(InvDropItemsEvent)
};

class InvClearItemsEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }

 private:
  static constexpr const char* api_name = "item.clearItems";
  DESCRIBED(InvClearItemsEvent)
};
