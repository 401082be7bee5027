/*
 * Writes the title and the privilege list of one VIP level into two labels. SetVipConfig collects
 * the lines in a fixed order: the row's own privileges through lineOf, then period gifts,
 * blessings, the hero and the ship. The last four come from other tables and are left out where
 * their condition fails.
 */
#include "shop/vip/PrivilegeCard.h"

#include "base/buildings/QELVipShip.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/items/ItemConfManager.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/shop/VipConf.h"
#include "config/shop/VipConfManager.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "l10n/LangMappingKeys.h"

using Conf::LangMappingKeys;

static Conf::VipConfManager& table() { return *Conf::VipConfManager::Instance(); }

// The text key is built from the enum's name, so renaming a member of the type also changes which
// text is looked up.
static std::string lineOf(const Conf::PrivilegeConf& privilege, int level) {
  using Type = Conf::PrivilegeType;
  const std::string words = LangMappingKeys::GetString("VIP_" + enumText(privilege.type));
  if (privilege.type == Type::HeroAnthony) return words;
  // The iron depends on the level and comes from its own table; the number in the privilege is
  // ignored for it.
  const int number = privilege.type == Type::GetIron ? table().GetIronNum(level) : privilege.number;
  const std::string line = text::format(words, {number});
  // With no text for PetRaid the bare number stands in, such as "+5" for 5.
  if (privilege.type == Type::PetRaid && line.empty()) return fmt::format("+{}", number);
  const bool twice = privilege.type == Type::ArenaCount || privilege.type == Type::PetRaid;
  return twice ? text::format(line, {number}) : line;
}

DESCRIBE(PrivilegeCard, Component) { PARTS(txtVipTitle, txtPrevilege); }

void PrivilegeCard::SetVipConfig(const std::shared_ptr<Conf::VipConf>& row) {
  vCfg = row;
  // A null row is remembered in vCfg, but the labels keep what they last showed.
  if (!row) return;
  txtVipTitle->text(text::format(LangMappingKeys::VIP_ChargeInfo(), {row->level}));
  std::string lines;
  for (const auto& privilege : row->privileges) lines += lineOf(*privilege, row->level) + "\n";
  if (const auto gifts = table().GetPeriodConfig(row->level)) {
    for (const auto& gift : gifts->privileges) {
      const int exp =
          Conf::ItemConfManager::Instance()->GetBenefitValue(gift->item_code, EConfig::Attrs::exp);
      lines += text::format(LangMappingKeys::VIP_ItemBenefitInfo(),
                            {QELUtility::GetItemName(gift->item_code), exp, gift->stack}) +
               "\n";
    }
  }
  if (BlessingItemManager::Instance()->IsOpenOfConfig()) {
    lines += text::format(LangMappingKeys::GetString("VIP_Bless"),
                          {Conf::BleesingConfigManager::Instance()->GetVipTimes(row->level)}) +
             "\n";
  }
  const auto hero = table().GetHeroConfig(row->level);
  // Only the type of the first hero privilege is named.
  if (hero && !hero->privileges.empty()) {
    lines += LangMappingKeys::GetString("VIP_" + enumText(hero->privileges[0]->type)) + "\n";
  }
  const auto ship =
      Conf::GameSettingsConfManager::Instance()->GetConfig<QELVipShip::VipshipLimitedConf>();
  // Without the settings entry the line starts at level 11: level 10 does not get it, 11 does.
  if (row->level >= (ship ? ship->vipship_limit_vip_lv : 11)) {
    lines += "\n" + LangMappingKeys::VIP_VipShop();
  }
  txtPrevilege->text(lines);
}
