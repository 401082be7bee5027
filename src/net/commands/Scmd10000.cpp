/*
 * Lists the fields of commands that come from the server and builds the texts of two item notices.
 * Scmd31002::Message() and Scmd31004::Message() look up each item code through NamedItem, which
 * yields a name and a color, and put these into a translated template. The lookups go through the
 * singletons ItemConfManager and ItemAssets.
 */
#include "net/commands/Scmd10000.h"

#include "config/items/CompoundsConf.h"
#include "config/items/EquipmentConfig.h"
#include "config/items/ItemConfManager.h"
#include "config/items/SkinConf.h"
#include "game/QELUtility.h"
#include "inventory/items/ItemAssets.h"
#include "l10n/LangMappingKeys.h"

using Conf::LangMappingKeys;

namespace protocol::s2c {

namespace {

// An item as notices name it. One that the tables of this program do not hold shows its code.
struct NamedItem {
  // A code without a config also gets a color, FFFFFF, so the templates always have one to fill
  // in.
  explicit NamedItem(const std::string& code)
      : config(Conf::ItemConfManager::Instance()->getItemConfig(code)),
        name(config ? QELUtility::GetItemName(config.get()) : code),
        color(config ? ItemAssets::Instance()->getQualityColor(*config).hex() : "FFFFFF") {}

  // Must stay declared before name and color: members are initialized in the order of declaration,
  // and both read config.
  std::shared_ptr<ItemConfig> config;
  std::string name, color;
};

// What a recipe or a book about a skin makes; empty for other items.
std::string madeOf(const std::shared_ptr<ItemConfig>& item) {
  // The skin_type that counts as a book; a skin of another type yields an empty string.
  constexpr int book = 3;
  // A null item needs no check of its own: dynamic_cast of a null pointer gives null, so all three
  // casts fail and the result is empty.
  if (const auto* recipe = dynamic_cast<const Conf::CompoundsConf*>(item.get())) {
    return recipe->target_item_code;
  }
  // A different class from Conf::CompoundsConf above, so recipes of either kind are covered.
  if (const auto* recipe = dynamic_cast<const CompoundsConfig*>(item.get())) {
    return recipe->target_item_code;
  }
  const auto* skin = dynamic_cast<const Conf::SkinConf*>(item.get());
  return skin && skin->skin_type == book ? skin->tgt_item_code : "";
}

}  // namespace

DESCRIBE(ServerList) { FIELDS(a_code, b_ip, c_port, d_state, e_online_num); }

DESCRIBE(Scmd10000, ZVMessage) { FIELDS(code); }

DESCRIBE(Scmd10001, ZVMessage) { FIELDS(serverList); }

DESCRIBE(Scmd10004, ZVMessage) { FIELDS(code); }

DESCRIBE(Scmd10006, ZVMessage) {}

DESCRIBE(Scmd10007, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd10008, ZVMessage) { FIELDS(a_restTime); }

DESCRIBE(Scmd10011, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd10040, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd10051, ZVMessage) { FIELDS(a_NickName, b_AchievePoint); }

DESCRIBE(Scmd10101, ZVMessage) { FIELDS(a_serverList); }

DESCRIBE(Scmd11001, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd11100, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd11110, ZVMessage) { FIELDS(a_code); }

DESCRIBE(Scmd11112, ZVMessage) { FIELDS(a_from, b_army, c_level); }

DESCRIBE(Scmd11114, ZVMessage) { FIELDS(a_current, b_total); }

DESCRIBE(Scmd11120, ZVMessage) { FIELDS(code); }

DESCRIBE(Scmd11200, ZVMessage) { FIELDS(a_guild_id, b_guild_name, c_inviter_id, d_inviter_name); }

DESCRIBE(Scmd20000, ZVMessage) { FIELDS(a_currentGold, b_currentFood); }

DESCRIBE(Scmd30001, ZVMessage) { FIELDS(a_type, b0_remain, b1_code); }

DESCRIBE(Scmd30666, ZVMessage) { FIELDS(a_api_name, b_json_args); }

// The digits keep i0_guild_flag, i1_rank and i2_sendTime in this order between h_guild_name and
// j_message.
DESCRIBE(Scmd31001, ZVMessage) {
  FIELDS(a_type, b_exp, c_vip, d_uid, e_name, f_color_id, g_guild_id, h_guild_name, i0_guild_flag,
         i1_rank, i2_sendTime, j_message, k_message_id);
}

DESCRIBE(Scmd30020, ZVMessage) { FIELDS(world_messages); }

DESCRIBE(Scmd31002, ZVMessage) { FIELDS(a_type, b_item_level, c_item_code, d_nickname); }

// Gives the text of the notice, or an empty string for a type without one, which callers must
// expect.
std::string Scmd31002::Message() const {
  NamedItem item(c_item_code);
  // Adds the product in brackets: a recipe named Plan that makes Sword becomes Plan(Sword). If the
  // product has no config, its code stands there instead.
  if (const std::string made = madeOf(item.config); !made.empty()) {
    item.name += "(" + NamedItem(made).name + ")";
  }
  switch (EType{a_type}) {
    case EType::Loot:
      return text::format(LangMappingKeys::ITEM_LootHint(), {d_nickname, item.color, item.name});
    case EType::Compound:
      // Takes the level as a fourth argument, which the loot text does without.
      return text::format(LangMappingKeys::ITEM_CompoundHint(),
                          {d_nickname, item.color, item.name, b_item_level});
    case EType::Enhance:
      return text::format(LangMappingKeys::ITEM_EnhanceHint(),
                          {d_nickname, item.color, item.name, b_item_level});
    // Gift ends here too, as does a number from the server that matches no member.
    default:
      return "";
  }
}

DESCRIBE_ENUM(Scmd31002::EType) { MEMBERS(Loot, Compound, Enhance, Gift); }

DESCRIBE(Scmd31003, ZVMessage) { FIELDS(a_last, b_gm_message); }

DESCRIBE(Scmd31004, ZVMessage) {
  FIELDS(a_type, b_item_level, c_gift_code, d_item_code, e_nickname);
}

// Names both the gift and the item that came out of it, each in its own color.
std::string Scmd31004::Message() const {
  const NamedItem gift(c_gift_code), item(d_item_code);
  // The colors go in with their square brackets, such as [FFFFFF], while Scmd31002 passes them
  // bare. The templates of the two must differ accordingly.
  return text::format(
      LangMappingKeys::ITEM_GiftHint(),
      {e_nickname, "[" + gift.color + "]", gift.name, "[" + item.color + "]", item.name});
}

DESCRIBE(Scmd31005, ZVMessage) { FIELDS(a_type, b_gm_message); }

DESCRIBE(Scmd31006, ZVMessage) { FIELDS(a_type, b_gm_message); }

DESCRIBE(Scmd31007, ZVMessage) { FIELDS(a_type, b_gm_message); }

DESCRIBE(Scmd31111, ZVMessage) { FIELDS(a_type, b_did); }

DESCRIBE(Scmd32001, ZVMessage) { FIELDS(a_flag, b_expire, c_logUrl); }

}  // namespace protocol::s2c
