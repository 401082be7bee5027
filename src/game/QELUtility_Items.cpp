// Names of items and resources, records of chat messages, and small files of this device.
#include "config/items/ItemConfManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemConfig.h"
#include "l10n/ConfigData.h"
#include "l10n/LangMappingKeys.h"
#include "net/commands/Scmd30010.h"

using Conf::LangMappingKeys;

namespace {

// Language key of an item's name; both the local and the Chinese lookup start from it.
std::string itemKey(const ItemConfig& item) { return "ITEM_Name_" + item.item_code; }

std::shared_ptr<ItemConfig> itemOf(const std::string& item_code) {
  return Conf::ItemConfManager::Instance()->getItemConfig(item_code);
}

std::string documents() { return Files::data() + "/Documents"; }

}  // namespace

// Tries three sources in turn: the key built from the item code, then the sprite, then the
// configured name. A null config gives an empty text, which the overloads below rely on.
std::string QELUtility::GetItemName(const ItemConfig* itCf) {
  if (!itCf) return "";
  const std::string key = itemKey(*itCf);
  std::string name = LangMappingKeys::GetString(key);
  // A lookup that hands back the key itself counts as no text, just like an empty one.
  if (name.empty() || name == key) name = LangMappingKeys::GetString(itCf->sprite);
  return name.empty() ? LangMappingKeys::GetString(itCf->name) : name;
}

// The item must not be null, but its config may be.
std::string QELUtility::GetItemName(const Inv::Item* it) { return GetItemName(it->ItCf().get()); }

// The shared pointer from itemOf lives until the end of the statement, so the raw pointer holds
// for the whole call. If no config is found, the name is empty.
std::string QELUtility::GetItemName(const std::string& item_code) {
  return GetItemName(itemOf(item_code).get());
}

// Shorter chain than in GetItemName: just an empty text leads on to the sprite, and the configured
// name is not tried.
std::string QELUtility::GetItemNameCN(const ItemConfig* itCf) {
  if (!itCf) return "";
  const std::string name = LangMappingKeys::GetString(itemKey(*itCf), LANGUAGE_CHINA);
  return name.empty() ? LangMappingKeys::GetString(itCf->sprite, LANGUAGE_CHINA) : name;
}

std::string QELUtility::GetItemNameCN(const std::string& item_code) {
  return GetItemNameCN(itemOf(item_code).get());
}

// Gold is the fallback, so a purchase type without a case of its own is charged in gold.
Resource QELUtility::ConvertPurchaseTypeToRes(QELPurchaseType type) {
  switch (type) {
    case QELPurchaseType::Gem:
      return RESOURCE_Diamond;
    case QELPurchaseType::Food:
      return RESOURCE_Food;
    case QELPurchaseType::Iron:
      return RESOURCE_Iron;
    case QELPurchaseType::Cash:
      return RESOURCE_Cash;
    default:
      return RESOURCE_Gold;
  }
}

// These spellings belong to the server's side and differ from the names here: food is "oil" and
// diamond is "gem". A resource without a case, such as cash, gives an empty text.
std::string QELUtility::ConvertServerResName(Resource r) {
  switch (r) {
    case RESOURCE_Gold:
      return "gold";
    case RESOURCE_Food:
      return "oil";
    case RESOURCE_Diamond:
      return "gem";
    case RESOURCE_Iron:
      return "iron";
    case RESOURCE_Arena_Coin:
      return "arena_coin";
    default:
      return "";
  }
}

std::string QELUtility::ConvertServerGiftName(int gid) {
  return gid == GID_PetCoin ? LangMappingKeys::RT_PetCoin() : "";
}

bool QELUtility::CheckEnoughResource(Resource res, int cost) { return Purse::canPay({res, cost}); }

// Copies plain values from source to target where both have a field of the same name and the same
// type, and tells whether anything was written. The two records may be of different types; fields
// without a partner stay as they are.
bool QELUtility::CloneSameProperties(const VqJson::AnyRecord& target,
                                     const VqJson::AnyRecord& source) {
  const Value::Instance &held = target.instance, &fresh = source.instance;
  // A record without a type has no field list to walk, so nothing is copied.
  if (!held.type || !fresh.type) return false;
  static constexpr Kind plain[] = {Kind::Int, Kind::Text, Kind::OptionalText, Kind::Bool,
                                   Kind::Float};
  bool changed = false;
  for (const Field& field : held.type->fields) {
    const Field* other = fresh.type->field(field.name);
    const bool isPlain = std::ranges::find(plain, field.type->kind) != std::end(plain);
    // Fields of other kinds, and those with address set, are left alone even when the names match.
    if (!isPlain || field.address || !other || other->type != field.type) continue;
    const Value before = field.get(held.pointer), after = other->get(fresh.pointer);
    // Equal values are skipped so that they do not count as a change: 5 over 5 leaves the result
    // false. A target that holds none is written in any case and does count.
    if (!before.isNone() && before == after) continue;
    field.set(held.pointer, after);
    changed = true;
  }
  return changed;
}

// Picks the message class by the chat type, lets the reflector fill an object of it from the JSON,
// and returns it as the common base. Null means that the type has no entry in the table.
std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage> QELUtility::GetNewMsgFromJosnData(
    int type, const JsonValue& has) {
  using Command = protocol::s2c::Scmd30010;
  // Built once, at the first call. A new chat type needs an entry here, or its messages come back
  // as null. Both invite types share NewInviteMessage.
  static const std::unordered_map<ChatType, const Type*> classes{
      {ChatType::MESSAGE_TYPE_SOLIDER, &typeOf<Command::NewSendArmyMessage>()},
      {ChatType::MESSAGE_TYPE_NOTIFY, &typeOf<Command::NewGuildNotifyMessage>()},
      {ChatType::MESSAGE_TYPE_CHAT, &typeOf<Command::NewGuildMessage>()},
      {ChatType::MESSAGE_TYPE_REDPACK, &typeOf<Command::NewRedPackMessage>()},
      {ChatType::MESSAGE_TYPE_WORLD, &typeOf<Command::NewWorldMessage>()},
      {ChatType::MESSAGE_TYPE_SYSTEM, &typeOf<Command::NewSystemMessage>()},
      {ChatType::MESSAGE_TYPE_UNION_SYSTEM, &typeOf<Command::NewSystemUnionMessage>()},
      {ChatType::MESSAGE_TYPE_EWAR_SOLIDER, &typeOf<Command::NewEWarSendArmyMessage>()},
      {ChatType::MESSAGE_TYPE_Union_Help, &typeOf<Command::UnionHelpMessage>()},
      {ChatType::MESSAGE_TYPE_Union_AccBuild, &typeOf<Command::UnionAccBuildMessage>()},
      {ChatType::MESSAGE_TYPE_FIGHT_Data, &typeOf<Command::FightDataMessage>()},
      {ChatType::MESSAGE_TYPE_SYSTEM_Fight, &typeOf<Command::SystemFightMessage>()},
      {ChatType::MESSAGE_TYPE_UNION_INVITE, &typeOf<Command::NewInviteMessage>()},
      {ChatType::MESSAGE_TYPE_PLAYER_INVITE, &typeOf<Command::NewInviteMessage>()},
      {ChatType::MESSAGE_TYPE_Union_Invite_Notiy, &typeOf<Command::UnionInviteNotifyMessage>()},
      {ChatType::Msg_Type_Horn_Gift_Notiy, &typeOf<Command::HornGiftMessage>()},
      {ChatType::Msg_Type_Union_Recruit_Notiy, &typeOf<Command::UnionRecruitNotifyMessage>()},
  };
  // The number is cast without a range check; an unknown value is simply not found.
  const auto found = classes.find(ChatType{type});
  if (found == classes.end()) return nullptr;
  return VqJson::JsonDataReflector::Instance()
      ->getObjectFromJsonData(*found->second, has)
      .as<std::shared_ptr<Command::NewGeneralMessage>>();
}

// Asks for the folder to be made at each call before returning it. The path ends with a slash, so
// a file name can be appended directly.
std::string QELUtility::DocumentsDir() {
  const std::string folder = documents() + "/";
  Files::makeFolder(folder);
  ZVTools::ZVGdb::E("DocumentsDir=" + folder);
  return folder;
}

// Builds its path in the same way as ReadFromDocuments, so a file saved under a name is looked for
// in the same place.
void QELUtility::SaveToDocuments(const std::string& filename, const std::string& bts) {
  Files::write(Files::inside(documents(), filename), bts);
}

std::optional<std::string> QELUtility::ReadFromDocuments(const std::string& filename) {
  return Files::read(Files::inside(documents(), filename));
}

// XORs each byte with the low eight bits of the key, so keys 3 and 259 act alike: 'A' (65) becomes
// 'B' (66). The length stays the same, but the result may hold zero bytes and need not be readable
// text.
std::string QELUtility::EncryptoString(int keyInt, const std::string& srcStr) {
  std::string bytes = srcStr;
  for (char& byte : bytes) byte = static_cast<char>(byte ^ keyInt);
  return bytes;
}

// XOR with the same key undoes itself, so EncryptoString also serves for the way back; codec::utf8
// then takes the restored bytes.
std::string QELUtility::DecryptoString(int keyInt, const std::string& bts) {
  return codec::utf8(EncryptoString(keyInt, bts));
}
