/*
 * Builds the requests about skins and reads their answers. A caller fills in the fields through
 * SetData, encode() adds the operation's name when the request is written out, and BaseData()
 * later turns the reply into a ServerSkinData. The subclasses differ in their payload and name
 * only, except the script one, which also hands its reply back to a script function.
 */
#include "heroes/data/InvBaseSkinEvent.h"

#include "core/json/RuntimeJSON.h"
#include "engine/script/ScriptFunction.h"
#include "engine/script/ScriptTable.h"
#include "inventory/items/Equipment.h"
#include "net/requests/Reply.h"

namespace QuvData {

// Turns whole skin records into a JSON list, for the operations that send more than a guid.
static JsonList recordsOf(const SkinList& skins) {
  return VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(skins);
}

DESCRIBE(InvBaseSkinEvent, ZVSnsEvent) { FIELDS(api_name); }

std::shared_ptr<ServerSkinData> InvBaseSkinEvent::BaseData() {
  auto data = recordOf<ServerSkinData>(RecvData());
  // A nonzero CodeErr() overrides the code in the body: 3 over a body with 0 gives 3, while 0 over
  // a body with 7 leaves 7. Callers thus need to look at data->code alone.
  if (CodeErr() != 0) data->code = CodeErr();
  return data;
}

// The name is added here and not in the constructor, so a name that SetData of the script event
// puts in later is still the one sent.
void InvBaseSkinEvent::encode() {
  ZVSnsEvent::encode();
  addJsonData("api_name", api_name);
}

DESCRIBE(InvMoveSkinsEvent, InvBaseSkinEvent) {}

void InvMoveSkinsEvent::SetData(const SkinList& items) { addJsonData("items", recordsOf(items)); }

DESCRIBE(InvEquipSkinEvent, InvBaseSkinEvent) {}

void InvEquipSkinEvent::SetData(int hero_id, const SkinList& items) {
  addJsonData("hero_id", hero_id);
  addJsonData("items", recordsOf(items));
}

DESCRIBE(InvDeleteSkinEvent, InvBaseSkinEvent) {}

void InvDeleteSkinEvent::SetData(const std::string& item_guid) {
  addJsonData("item_guid", item_guid);
}

DESCRIBE(InvExchangeSkinEvent, InvBaseSkinEvent) {}

void InvExchangeSkinEvent::SetData(const std::string& skin_id) { addJsonData("skin_id", skin_id); }

DESCRIBE(InvEnhanceLevelSkinEvent, InvBaseSkinEvent) {}

void InvEnhanceLevelSkinEvent::SetData(const std::string& item_guid,
                                       const std::string& used_item_guid) {
  addJsonData("item_guid", item_guid);
  // The field is a list even for a single item, the same form that InvSacrificeSkinEvent sends for
  // several.
  addJsonData("used_item_guids", JsonList{used_item_guid});
}

DESCRIBE(InvSacrificeSkinEvent, InvBaseSkinEvent) {}

void InvSacrificeSkinEvent::SetData(const std::string& item_guid,
                                    const std::vector<std::string>& used_item_guids) {
  addJsonData("item_guid", item_guid);
  addJsonData("used_item_guids", JsonList(used_item_guids.begin(), used_item_guids.end()));
}

DESCRIBE(InvIntegrateSkinEvent, InvBaseSkinEvent) {}

void InvIntegrateSkinEvent::SetData(const std::string& skin_id, const std::string& book_item_guid,
                                    const std::string& used_item_guid) {
  addJsonData("skin_id", skin_id);
  addJsonData("book_item_guid", book_item_guid);
  addJsonData("used_item_guid", used_item_guid);
}

DESCRIBE(InvRefineSkinEvent, InvBaseSkinEvent) {}

void InvRefineSkinEvent::SetData(const std::string& refine_item_guid,
                                 const std::string& used_item_guid) {
  addJsonData("refine_item_guid", refine_item_guid);
  addJsonData("used_item_guid", used_item_guid);
}

DESCRIBE(InvDecomposeSkinsEvent, InvBaseSkinEvent) {}

void InvDecomposeSkinsEvent::SetData(const std::vector<std::string>& item_guids) {
  addJsonData("item_guids", JsonList(item_guids.begin(), item_guids.end()));
}

DESCRIBE(InvLuaSkinEvent, InvBaseSkinEvent) {}

// Sets only the name and the receivers and adds no payload; any other fields have to be added to
// the request separately.
void InvLuaSkinEvent::SetData(const std::string& apiName,
                              const std::shared_ptr<ScriptFunction>& function,
                              const std::shared_ptr<ScriptTable>& table) {
  api_name = apiName;
  mLuaFunc = function;
  mLuaTable = table;
}

void InvLuaSkinEvent::NotifyLuaEvent() {
  if (!mLuaFunc) return;
  // The reply goes over as JSON text, after the error code.
  ValueList arguments = {CodeErr(), VqJson::RuntimeJSON::jsonEncode(RecvData())};
  // The table goes in front, as a script method expects its self: the call gets table, code, text
  // with a table and code, text without one.
  if (mLuaTable) arguments.insert(arguments.begin(), Value::from(mLuaTable));
  mLuaFunc->call(arguments);
}

}  // namespace QuvData
