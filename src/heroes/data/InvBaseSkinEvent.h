// Everything that can be done to a skin. The replies are alike, and SkinDataManager applies them.
#pragma once

#include "heroes/data/ServerSkinData.h"
#include "net/requests/ZVSnsEvent.h"

// Held through shared_ptr only, so a declaration is enough here; the .cpp includes the full types
// because it makes the call.
class ScriptFunction;
class ScriptTable;

namespace QuvData {

// Common part of the skin requests. It carries the operation's name and reads the reply, so a
// subclass has to supply just a name and a SetData for its fields.
class InvBaseSkinEvent : public ZVSnsEvent {
 public:
  // Used as it stands, the base class asks for the list of skins.
  std::string api_name = "skin.getSkinList";  // the operation

  InvBaseSkinEvent() = default;
  explicit InvBaseSkinEvent(std::string name) : api_name(std::move(name)) {}
  std::shared_ptr<ServerSkinData> BaseData();
  // The reply as it came, beside the typed form of BaseData(). SkinDataManager passes it on to
  // script observers.
  const std::shared_ptr<JsonMap>& ReplyMap() { return RecvData(); }
  void encode() override;
  DESCRIBED(InvBaseSkinEvent)
};

// Sends the complete records of the moved skins, not just their guids.
class InvMoveSkinsEvent : public InvBaseSkinEvent {
 public:
  InvMoveSkinsEvent() : InvBaseSkinEvent("skin.moveItems") {}
  void SetData(const SkinList& items);
  DESCRIBED(InvMoveSkinsEvent)
};

// Like a move, but with the hero's id beside the records.
class InvEquipSkinEvent : public InvBaseSkinEvent {
 public:
  InvEquipSkinEvent() : InvBaseSkinEvent("skin.moveEquipItem") {}
  void SetData(int hero_id, const SkinList& items);
  DESCRIBED(InvEquipSkinEvent)
};

class InvDeleteSkinEvent : public InvBaseSkinEvent {
 public:
  InvDeleteSkinEvent() : InvBaseSkinEvent("skin.deleteItem") {}
  void SetData(const std::string& item_guid);
  DESCRIBED(InvDeleteSkinEvent)
};

class InvExchangeSkinEvent : public InvBaseSkinEvent {
 public:
  InvExchangeSkinEvent() : InvBaseSkinEvent("skin.exchangeSkin") {}
  void SetData(const std::string& skin_id);
  DESCRIBED(InvExchangeSkinEvent)
};

// Uses up exactly one other item, named by its guid.
class InvEnhanceLevelSkinEvent : public InvBaseSkinEvent {
 public:
  InvEnhanceLevelSkinEvent() : InvBaseSkinEvent("skin.enhanceLevel") {}
  void SetData(const std::string& item_guid, const std::string& used_item_guid);
  DESCRIBED(InvEnhanceLevelSkinEvent)
};

// Names one item to improve and any number of guids to use up for it.
class InvSacrificeSkinEvent : public InvBaseSkinEvent {
 public:
  InvSacrificeSkinEvent() : InvBaseSkinEvent("skin.enhanceExp") {}
  void SetData(const std::string& item_guid, const std::vector<std::string>& used_item_guids);
  DESCRIBED(InvSacrificeSkinEvent)
};

// Names the wanted skin by skin_id, since it is no item yet, and the book and the used item by
// their guids.
class InvIntegrateSkinEvent : public InvBaseSkinEvent {
 public:
  InvIntegrateSkinEvent() : InvBaseSkinEvent("skin.composeSkin") {}
  void SetData(const std::string& skin_id, const std::string& book_item_guid,
               const std::string& used_item_guid);
  DESCRIBED(InvIntegrateSkinEvent)
};

class InvRefineSkinEvent : public InvBaseSkinEvent {
 public:
  InvRefineSkinEvent() : InvBaseSkinEvent("skin.refineSkin") {}
  void SetData(const std::string& refine_item_guid, const std::string& used_item_guid);
  DESCRIBED(InvRefineSkinEvent)
};

// Takes several guids in one request, unlike InvDeleteSkinEvent with its single one.
class InvDecomposeSkinsEvent : public InvBaseSkinEvent {
 public:
  InvDecomposeSkinsEvent() : InvBaseSkinEvent("skin.decomposeSkin") {}
  void SetData(const std::vector<std::string>& item_guids);
  DESCRIBED(InvDecomposeSkinsEvent)
};

// An operation that the scripts name.
class InvLuaSkinEvent : public InvBaseSkinEvent {
 public:
  // Call it before the request is encoded: this class passes no name to its base, so until then it
  // stands for "skin.getSkinList".
  void SetData(const std::string& apiName, const std::shared_ptr<ScriptFunction>& function,
               const std::shared_ptr<ScriptTable>& table);
  void NotifyLuaEvent();  // hands the reply to the function

 private:
  // May be empty; NotifyLuaEvent then does nothing.
  std::shared_ptr<ScriptFunction> mLuaFunc;
  std::shared_ptr<ScriptTable> mLuaTable;  // its first argument, if there is one
  DESCRIBED(InvLuaSkinEvent)
};

}  // namespace QuvData
