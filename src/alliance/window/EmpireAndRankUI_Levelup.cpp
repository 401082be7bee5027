/*
 * Handles raising the alliance's level from the edit page. An upgrade is paid either with stars or
 * with a resource, as isUpgradeByStar tells, and both the display and the click follow that
 * choice. RefrushEmpireDetail shows the cost and colours the button, while OnLevelupClick checks
 * again and asks for confirmation. If stars are missing, it asks for their price, and
 * ShowBuyEmpireStar opens the purchase window with the price held by GuildManager.
 */
#include "alliance/window/EmpireAndRankUI.h"

#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/window/BuyResUpgradeEmpireUI.h"
#include "alliance/window/CConfirmCreateEmpire.h"
#include "base/scene/BuildSceneManager.h"
#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/OwnCity.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ResItem.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/GemPromptBox.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

void EmpireAndRankUI::RefrushEmpireDetail() {
  const auto& detail = PlayerManager::instance()->guildDetail;
  // The edit page can open before any details have come; the labels then stay as they are.
  if (!detail) return;
  m_EditEmpireStars->text(std::to_string(detail->Stars));
  m_EditEmpireMembers->text(
      fmt::format("{}/{}", detail->guildMemberDetail.size(), detail->MaxCount));
  m_EditEmpireLevel->text(std::to_string(detail->Level));
  bool enough = false;
  if (detail->isUpgradeByStar()) {
    m_Lbl_PrefixUpgrade->text(LangMappingKeys::IET_Star());
    enough = detail->Stars >= detail->LevelUpStars;
  } else {
    m_Lbl_PrefixUpgrade->text(
        text::format(LangMappingKeys::IET_Upgrade_Empire_Need(),
                     {QuvUIUtility::ConvertResourceType(detail->upgradeResType)}));
    Inv::ResItem cost;
    cost.res_type = detail->upgradeResType;
    cost.res_num = detail->upgradeCost;
    enough = cost.HasEnough();
  }
  m_Lbl_UpgradeNum->text(std::to_string(detail->upgradeCost));
  // Red is only a hint and does not block the click; OnLevelupClick deals with a shortage itself.
  m_EditBtnEmpireLevelup->picture(enough ? "BtnGreen" : "BtnRed");
  const auto settings =
      Conf::GameplayConfManager::Instance()->GetConfig<Conf::GameplayConfManager::NormalConfig>();
  // At the top level there is nothing to buy: with a maximum of 10 the button shows at 9 and is
  // gone at 10. It is hidden without settings too.
  m_EditBtnLevelup->active(settings && detail->Level < settings->unionMaxLevel);
}

void EmpireAndRankUI::OnLevelupClick() {
  const auto& detail = PlayerManager::instance()->guildDetail;
  if (mCurrPage != Page::EditEmpire || !detail) return;
  const Ref<GemPromptBox> prompt = QuvGameManager::instance()->gemPrompUI;
  if (detail->isUpgradeByStar()) {
    // With 50 needed and 30 owned, the price of 20 stars is requested. At 0 or below there are
    // enough, and the player is asked to confirm.
    const int missing = detail->LevelUpStars - detail->Stars;
    if (missing > 0) {
      GuildManager::instance()->GetStarPrice(missing);
    } else {
      prompt->ConfirmUseStar(
          std::make_shared<CConfirmLevelUp>(),
          text::format(LangMappingKeys::IET_DLG_LEVELUP(), {std::to_string(detail->LevelUpStars)}));
    }
    return;
  }
  const Resource resource = detail->upgradeResType;
  const int cost = detail->upgradeCost;
  const Ref<BuildSceneManager> home = ownCity();
  // A shortage, or no city scene, ends the attempt before any confirmation is shown.
  if (!home || !home->HasEnoughResource({resource, cost})) return;
  prompt->ConfirmUseRes(
      std::make_shared<CConfirmLevelUpByRes>(resource, cost),
      text::format(LangMappingKeys::IET_DLG_LEVELUP_BYRES(),
                   {QuvUIUtility::ConvertResourceType(resource), std::to_string(cost)}),
      resource);
}

void EmpireAndRankUI::ShowBuyEmpireStar() {
  const auto& detail = PlayerManager::instance()->guildDetail;
  const Ref<GuildManager> guilds = GuildManager::instance();
  const Ref<BuyResUpgradeEmpireUI> window = SnsGlobal::instance()->buyResUpEmpireUI;
  if (!detail || !window) return;
  // The shortfall is computed afresh from the current details, so the price in GuildManager must
  // already be the one for this number of stars.
  window->Init(detail->LevelUpStars - detail->Stars, guilds->buyStarRes, guilds->buyStarPrice);
}
