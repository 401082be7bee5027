/*
 * Fills one challenge card and starts a fight or a sweep from it. Each Init keeps either the
 * built-in record or the table row, sets the other to null and normally ends in Show, which checks
 * the limits and returns the sort text. The click handlers branch on which of the two is set, ask
 * CanFight or CanSweep, and pass the challenge to SnsGameManager or SweepUI. A fight then runs
 * through Begin: the clouds close, CloudFadeInEnd asks the server, and the answer decides whether
 * the battle starts.
 */
#include "modes/alliance_challenges/EmpireChallengeCard.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/window/EmpireAndRankUI.h"
#include "base/scene/BuildSceneManager.h"
#include "config/modes/ChallengeMapData.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "heroes/data/HeroData.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/alliance_challenges/GetChallengeData.h"
#include "modes/campaign/RequestAllData.h"
#include "modes/campaign/SweepUI.h"
#include "net/requests/AskBackend.h"
#include "net/session/SnsGameManager.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;
using Privilege = VipAssets_PrivilegeType;

DESCRIBE(EmpireChallengeCard, UIDisabled2) {
  PARTS(m_Title, m_ResourceIcon, m_ResourceCount);
  HANDLERS(OnChallengeClick, OnNewChallengeClick, OnSweepClick, OnNewSweepClick,
           OnSingleMapDataReceived);
}

std::string EmpireChallengeCard::Init(EmpireAndRankUI* root,
                                      const std::shared_ptr<LevelSaveData_Challenge>& data,
                                      int index, bool canChallenge) {
  mMessageReceiver = root;
  mData = data;
  mNewData = nullptr;
  // A list with fewer than two limits reads as 0 for the missing ones, and a limit of 0 holds back
  // no positive level.
  const auto limit = [&](int i) { return i < std::ssize(data->m_Limits) ? data->m_Limits[i] : 0; };
  // The card has room for one reward, so the first is shown. With an empty list the icon and the
  // count stay as they were.
  if (!data->m_Rewards.empty()) ShowReward(data->m_Rewards[0].m_Res, data->m_Rewards[0].m_Value);
  return Show(limit(0), limit(1), "ECN_" + data->m_MapId, index, canChallenge);
}

std::string EmpireChallengeCard::Init(EmpireAndRankUI* root,
                                      const std::shared_ptr<Conf::ChallengeConf>& data, int index,
                                      bool canChallenge) {
  mMessageReceiver = root;
  mData = nullptr;
  mNewData = data;
  ShowReward(data->reward_type, data->reward_num);
  const auto stage = Conf::DungeonConfManager::Instance()->GetConfByChallengeId(data->challenge_id);
  if (stage && stage->unlock_hero != ID_None) {
    const auto hero = player().GetHeroData(stage->unlock_hero);
    // A hero record alone is not enough: extra_slot must also be above 0. Otherwise the card is
    // hidden and sorted into group C without reaching Show.
    if (!hero || hero->extra_slot <= 0) {
      Disable(text::format(LangMappingKeys::GetStringEx("please unlock {0} first!"),
                           {QuvUIUtility::GetHeroName(stage->unlock_hero)}));
      node().active(false);
      return fmt::format("C-{}", index);
    }
  }
  return Show(data->townLimit, data->levelLimit, "ECN_" + data->challenge_id, index, canChallenge);
}

void EmpireChallengeCard::ShowReward(Resource resource, int count) {
  m_ResourceIcon->picture(QuvUIUtility::ConvertResourceType2Constant(resource));
  m_ResourceCount->text(std::to_string(count));
}

std::string EmpireChallengeCard::Show(int townLimit, int allianceLimit, const std::string& name,
                                      int index, bool canChallenge) {
  const PlayerData& player = ::player();
  // The reason replaces the title, and CanFight and CanSweep later show that same title as the tip
  // when a closed card is clicked.
  const auto close = [&](const char* key, int limit, char group) {
    Disable(text::format(LangMappingKeys::GetString(key), {limit}));
    return fmt::format("{}-{}", group, index);
  };
  // The first check that fails decides the text, so a low town level hides a low alliance level.
  // GuildInfo must be set before this runs.
  if (player.GetTownCenterLevel() < townLimit) return close("IST_LEVELLIMIT", townLimit, 'C');
  if (player.GuildInfo->Level < allianceLimit) return close("IET_LEVELLIMIT", allianceLimit, 'C');
  if (!canChallenge) return close("IET_EMPIRECHALL_NOCOUNT", 0, 'B');
  m_Title->text(LangMappingKeys::GetString(name));
  Enable();
  // Open cards get group A, ahead of B and C in text order. Subtracting reverses the index: 1
  // gives A-2147483646 and 2 gives A-2147483645, so the higher index comes first. The numbers keep
  // ten digits for ordinary indexes, so comparing them as text agrees with comparing their values.
  return fmt::format("A-{}", INT_MAX - index);
}

bool EmpireChallengeCard::HasRoom() {
  if (!ItemDataManager::Instance()->IsFull()) return true;
  tellPlayer(LangMappingKeys::ITEM_BagFullHint());
  return false;
}

bool EmpireChallengeCard::CanFight() const {
  if (!mEnable) {
    showTip(m_Title->text());
    return false;
  }
  // Outside the player's own city there may be no manager; that counts as having no army. Room in
  // the bag is tested last, so one message appears at a time.
  const Ref<BuildSceneManager> home = ownCity();
  if (home && home->HasArmy()) return HasRoom();
  showRedTip(LangMappingKeys::SCM_NOARMY());
  return false;
}

bool EmpireChallengeCard::CanSweep() const {
  if (!mEnable) {
    showTip(m_Title->text());
    return false;
  }
  const auto& vip = player().vip;
  if (vip && vip->GetNumber(Privilege::EmpireOfRaids) >= 1) {
    // A true result implies that SweepUI exists, which is why the sweep handlers use sInstance()
    // without testing it again.
    if (!SweepUI::sInstance()) Log::error("Nothing can be swept: the scene has no SweepUI");
    return SweepUI::sInstance() && HasRoom();
  }
  showRedTip(LangMappingKeys::VIP_RunOut());
  return false;
}

// The challenge must already be stored in SnsGameManager. The delegate is set before FadeIn, so
// the end of the fade finds it.
void EmpireChallengeCard::Begin() {
  SnsGameManager::instance()->battleType = SnsGameManager::BattleType::LocalBattle;
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  clouds->animEndDelegate = {this, &EmpireChallengeCard::CloudFadeInEnd};
  clouds->FadeIn();
  if (mMessageReceiver) mMessageReceiver->OnCloseClick();
}

// mEnable follows the state of the base class, so that CanFight and CanSweep can read it. Enabling
// or disabling must go through these overrides to keep the two in step.
void EmpireChallengeCard::Enable() {
  UIDisabled2::Enable();
  mEnable = true;
}

void EmpireChallengeCard::Disable() {
  UIDisabled2::Disable();
  mEnable = false;
}

void EmpireChallengeCard::Disable(const std::string& txt) {
  m_Title->text(txt);
  Disable();
}

void EmpireChallengeCard::OnChallengeClick() {
  if (mNewData) return OnNewChallengeClick();
  if (!CanFight()) return;
  SnsGameManager& session = *SnsGameManager::instance();
  // Clears the table challenge of an earlier fight, so that the session holds just the built-in
  // one.
  session.nChallengeCfg = nullptr;
  session.challenge = mData;
  Begin();
}

void EmpireChallengeCard::OnNewChallengeClick() {
  if (!CanFight()) return;
  // The base of a table challenge is fetched once. If the row already holds it, the fight starts
  // without a request.
  if (mNewData->Data()) return EnterSingleBattle();
  const auto evt = std::make_shared<SinglePlayEvents::GetSingleMapEvents>();
  evt->SetData(mNewData->challenge_id);
  askBackendFor(evt, {this, &EmpireChallengeCard::OnSingleMapDataReceived});
}

void EmpireChallengeCard::OnSweepClick() {
  if (mNewData) return OnNewSweepClick();
  if (CanSweep()) SweepUI::sInstance()->DoSweep(Privilege::EmpireOfRaids, mData->UniqueId());
}

void EmpireChallengeCard::OnNewSweepClick() {
  if (!CanSweep()) return;
  SweepUI::sInstance()->DoSweepV2(Privilege::EmpireOfRaids, mNewData->challenge_id);
}

void EmpireChallengeCard::EnterSingleBattle() {
  SnsGameManager::instance()->nChallengeCfg = mNewData;
  Begin();
}

// Stores the base in the shared table row, so a later click on the same challenge finds it there
// and goes straight to EnterSingleBattle.
void EmpireChallengeCard::OnSingleMapDataReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  mNewData->Data(std::static_pointer_cast<SinglePlayEvents::GetSingleMapEvents>(evt)->Data());
  EnterSingleBattle();
}

void EmpireChallengeCard::CloudFadeInEnd() {
  // The true asks for the check: the reply then either begins the battle or lifts the clouds again
  // with a refusal.
  CommonSnsEvent::Send<EmpireChallengeEvents::GetChallengeData>(true);
}
