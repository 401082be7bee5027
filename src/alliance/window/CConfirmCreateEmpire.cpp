/*
 * Carries out what the player has agreed to pay for in the alliance window: founding an alliance,
 * more challenges, or the next level. Each type holds what its prompt was opened with, reports its
 * price through payDiamondCount and acts in Confirm. Founding takes the gems in a callback, while
 * the other purchases only send a request and change nothing on the player here.
 */
#include "alliance/window/CConfirmCreateEmpire.h"

#include "alliance/guild/GuildDetailData.h"
#include "alliance/guild/GuildManager.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/Levelup.h"
#include "core/json/PayByServerInterfaceAttribute.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/Purse.h"
#include "game/player/StatisticsLog.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(EmpireAndRankUI_CConfirmCreateEmpire, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(mCost, mCreateEmpireName, mCreateEmpireDescription, mCreateEmpireSelectedBanner,
         mCurrRequirement);
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

// Takes the gems from the local player, records the spending in both logs and then asks for a
// save.
static void pay(int gems) {
  player().AddGem(-gems);
  StatisticsLog::instance()->payDiamond(StatisticsLog::PAY_DIAMOND_WHERE_LIST::CreateEmpire, "",
                                        gems);
  Purse::logExchange(gems, {RESOURCE_Diamond, gems},
                     {.action = StatisticsLog::USE_RESOURCE_WHERE_LIST::CreateEmpire});
  SnsGameManager::instance()->NeedSaveMapData();  // it stands already
}

// A refused alliance costs nothing.
void EmpireAndRankUI_CConfirmCreateEmpire::Confirm() {
  // The price is captured by value, so the callback reads nothing from this object when it runs
  // later.
  Create({Owner::always(), [gems = mCost] { pay(gems); }});
}

// Charges nothing by itself: payment is up to the action passed in, and the default is none. The
// name is checked for banned words before it is constrained, while the description is only
// checked.
void EmpireAndRankUI_CConfirmCreateEmpire::Create(const Action& created) const {
  const SnsGlobal& global = *SnsGlobal::instance();
  GuildManager::instance()->CreateGuild(
      global.ConstrainPlayerName(global.CheckBanString(mCreateEmpireName)),
      global.CheckBanString(mCreateEmpireDescription), BannerId(mCreateEmpireSelectedBanner),
      QuvUIUtility::ConvertJoinEmpireRequirement(mCurrRequirement), created);
}

// "ES12" gives 12. The first two characters are dropped without being compared, and a string of
// two characters or fewer gives 0.
int EmpireAndRankUI_CConfirmCreateEmpire::BannerId(const std::string& banner) {
  int id = 0;
  if (banner.size() > 2) text::parse(banner.substr(2), id);
  return id;
}

DESCRIBE(EmpireAndRankUI_CConfirmDonate, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(mOutgoCount, mDonated);
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void EmpireAndRankUI_CConfirmDonate::Confirm() {
  const GuildInfoData& alliance = *player().GuildInfo;
  if (!alliance.HasGuild) return showTip(LangMappingKeys::GetString("HM_JOINGUILDTIP"));
  // The price was worked out for mDonated. If the prompt opened at 2 donations and the alliance
  // now stands at 3, that price is out of date, so the player gets a tip and nothing is sent.
  if (alliance.EmpireChallengeDonateCount != mDonated) {
    return showTip(LangMappingKeys::GetString("IET_EMPIRECHALL_DONATEFAIL"));
  }
  askBackendForAnyAnswer(std::make_shared<EmpireChallengeEvents::PurchaseChallenge>(mOutgoCount));
  // The window is closed as soon as the request is handed over; it may not exist at all.
  if (const auto& hub = QuvGameManager::instance()->empireAndRankUI) hub->OnCloseClick();
}

DESCRIBE(EmpireAndRankUI_CConfirmLevelUp, GemPromptBox_IConfirmUseDiamond) {
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

// Shared by both ways of paying for a level. The request carries the present level, not the price
// or the resource.
static void raiseLevel() {
  const int level = player().GuildInfo->Level;
  askBackendForAnyAnswer(std::make_shared<EmpireEvents::Levelup>(level));
}

void EmpireAndRankUI_CConfirmLevelUp::Confirm() { raiseLevel(); }

// The price is the star count from the alliance details, or 0 while these are not loaded.
int EmpireAndRankUI_CConfirmLevelUp::payDiamondCount() const {
  const auto& detail = PlayerManager::instance()->guildDetail;
  return detail ? detail->LevelUpStars : 0;
}

DESCRIBE(EmpireAndRankUI_CConfirmLevelUpByRes, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(m_res, m_price);
  CLASS_MARK(CustomAttributes::PayByServerInterfaceAttribute{});
}

void EmpireAndRankUI_CConfirmLevelUpByRes::Confirm() { raiseLevel(); }
