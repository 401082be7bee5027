/*
 * Shows a challenge as a card and leads the player from the click to a battle or a sweep. Either
 * Init leaves exactly one of mChallenge and mNewData set, and the later steps branch on mNewData
 * to tell the two kinds apart. OnClick checks the lock, the army and the bag, then offers the
 * choice that ends in Enter or Sweep. Enter puts the challenge into the session, lets the clouds
 * close and then asks for the energy data. Table challenges first fetch their map, unless the
 * configuration already holds it.
 */
#include "modes/campaign/SinglePlayChallengeCard.h"

#include "base/buildings/Shrine.h"
#include "base/scene/BuildSceneManager.h"
#include "battle/units/Hero.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "config/modes/ChallengeConfManager.h"
#include "config/modes/DungeonConfManager.h"
#include "config/modes/StageConf.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/layouts/LevelSaveData.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "modes/campaign/RequestAllData.h"
#include "modes/campaign/SinglePlayData.h"
#include "modes/campaign/SweepUI.h"
#include "net/requests/AskBackend.h"
#include "net/requests/CommonSnsEvent.h"
#include "net/session/SnsGameManager.h"
#include "scripting/QelCsProxy.h"
#include "shop/vip/VipAssets.h"
#include "shop/vip/VipData.h"
#include "ui/dialogs/CloudFadeUI.h"
#include "ui/dialogs/CustomDialogUI.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(SinglePlayChallengeCard, Component) {
  PARTS(m_SprBgMedal, m_SprId, m_Stars, txtName);
  HANDLERS(OnClick, OnPlayChallengedConfirm, OnPlayNewChallengedConfirm, OnSingleMapDataReceived);
}

using Conf::LangMappingKeys;
using Difficulty = LevelSaveData_Difficulty;

namespace {

SnsGameManager& session() { return *SnsGameManager::instance(); }

const std::shared_ptr<SinglePlayData>& campaign() { return PlayerManager::instance()->singleData; }

void tip(const char* key, bool red = false) {
  const std::string text = LangMappingKeys::GetString(key);
  red ? showRedTip(text) : showTip(text);
}

// The delegate is set before the fade begins, so that the end of the fade finds it. The battle
// type is in the session by then as well.
void coverWithClouds(const Action& then) {
  session().battleType = SnsGameManager::BattleType::LocalBattle;
  const auto clouds = CloudFadeUI::instance();
  clouds->animEndDelegate = then;
  clouds->FadeIn();
}

// Without VIP data there are no sweeps, so Sweep refuses.
int sweepsLeft() {
  const auto& vip = player().vip;
  return vip ? vip->GetNumber(VipAssets_PrivilegeType::Dungeons) : 0;
}

}  // namespace

// Reads mNewData and mIsEnable, so both Init methods set these first. The index becomes part of
// the picture's name: the fourth Elite card, with index 4, shows "Sliver4". The flag for extra
// challenges matters for the Hero difficulty alone.
void SinglePlayChallengeCard::Show(Difficulty difficulty, bool extra, int index, int stars) {
  const auto pictures = [&](const char* medal, const char* number) {
    m_SprBgMedal->picture(medal);
    if (m_SprId) m_SprId->picture(number + std::to_string(index));
  };
  if (difficulty == Difficulty::Normal) pictures("SingleBattleBronze", "Cop");
  if (difficulty == Difficulty::Elite) pictures("SingleBattleSliver", "Sliver");
  if (difficulty == Difficulty::Boss) pictures("SingleBattleGold", "Gold");
  if (difficulty == Difficulty::Hero) {
    pictures(extra ? "SingleBattleGold02" : "SingleBattleGold", "Gold");
  }
  // With 2 stars, the nodes at 0 and 1 are lit and the one at 2 is not.
  for (std::size_t i = 0; i < m_Stars.size(); ++i) {
    m_Stars[i]->active(static_cast<int>(i) < stars);
  }
  if (txtName) txtName->text(std::to_string(index));
  if (mIsEnable) return;
  // A locked card of the table turns grey as a whole. The other kind greys just its medal and
  // number.
  if (mNewData) return QuvUIUtility::SetSpriteGray(&node(), 1, true);
  m_SprBgMedal->grey = 1;
  if (m_SprId) m_SprId->grey = 1;
}

void SinglePlayChallengeCard::Init(
    const std::shared_ptr<LevelSaveData_Challenge>& data, int index,
    const std::shared_ptr<LevelSaveData_Challenge>& previousChallenge) {
  mChallenge = data;
  mNewData = nullptr;
  // One star in the challenge before is enough here, while the table asks for three. The first
  // card has none before it and is open.
  mIsEnable = !previousChallenge || previousChallenge->mStar > 0;
  Show(data->m_Difficulty, false, index, data->mStar);
}

// Three stars in the challenge that it names open it, and the stage that unlocks it. Without such a
// name only the challenge before it counts.
void SinglePlayChallengeCard::Init(const std::shared_ptr<Conf::ChallengeConf>& data, int index,
                                   const std::shared_ptr<Conf::ChallengeConf>& preCfg) {
  constexpr int allStars = 3;
  mNewData = data;
  mChallenge = nullptr;
  auto& table = *Conf::DungeonConfManager::Instance();
  const auto before =
      data->pre_challenge_id.empty() ? preCfg : table.GetChallengeConf(data->pre_challenge_id);
  // The unlocking stage counts only together with a named challenge. When pre_challenge_id is
  // empty, unlock_stage is ignored and this is true.
  mIsPreStageComplete = data->pre_challenge_id.empty() || data->unlock_stage.empty() ||
                        table.IsStageComplete(data->unlock_stage);
  // Two stars in the challenge before keep this one shut, since 2 is below 3. With no challenge
  // before it, this condition counts as met.
  const bool won = !before || campaign()->GetStar(before->challenge_id) >= allStars;
  mIsEnable = won && mIsPreStageComplete;
  if (Node* const lock = node().find("IconLock"); lock && !mIsPreStageComplete) lock->active(true);
  Show(data->difficulty, data->is_extra > 0, index, campaign()->GetStar(data->challenge_id));
}

void SinglePlayChallengeCard::OnClick() {
  if (!mIsEnable) {
    // A hint is given only when the stage is what is missing, as it names that stage. If just the
    // stars are lacking, the click does nothing.
    if (!mNewData || mIsPreStageComplete) return;
    const std::string stage = LangMappingKeys::GetString("SSN_" + mNewData->unlock_stage);
    showTip(text::format(LangMappingKeys::SSD_HERO_WM_lock(), {stage}));
    return;
  }
  if (!ownCity()->HasArmy()) return tip("SCM_NOARMY", true);
  if (ItemDataManager::Instance()->IsFull()) {
    return tellPlayer(LangMappingKeys::ITEM_BagFullHint());
  }
  CustomDialogUI* const dialog = CustomDialogUI::sInstance();
  // Where no choice can be offered, the click goes straight to the battle and sweeping is not
  // reachable from here.
  if (!dialog || QuvLua::QelCsProxy::Instance()->InReview()) return Enter();
  const CustomDialogUI::ChoiceDlg answer{this, [this](int button) {
                                           if (button == 0) Enter();
                                           if (button == 1) Sweep();
                                         }};
  constexpr bool closeOthers = false;
  dialog->Choose(answer, LangMappingKeys::VIP_SingleTitle(), LangMappingKeys::VIP_SingleInfo(),
                 {LangMappingKeys::VIP_BtnEnter(), LangMappingKeys::VIP_BtnSweep()}, closeOthers);
}

// Takes the caption instead of the button's number, so it must match the localized text exactly.
// Other captions do nothing.
void SinglePlayChallengeCard::OnPlayChallengedConfirm(const std::string& bResult) {
  if (bResult == LangMappingKeys::VIP_BtnEnter()) return Enter();
  if (bResult == LangMappingKeys::VIP_BtnSweep()) Sweep();
}

void SinglePlayChallengeCard::OnPlayNewChallengedConfirm(const std::string& bResult) {
  OnPlayChallengedConfirm(bResult);
}

// Opens the offer to buy energy itself when there is none, so callers just stop. It takes nothing
// away: the energy is booked when the result of the battle comes back.
static bool hasEnergy() {
  if (campaign()->mCurrentEnergy >= 1) return true;
  QuvGameManager::instance()->battleChooseUI->PopupBuyEnergyDialog();
  return false;
}

void SinglePlayChallengeCard::Sweep() {
  if (!hasEnergy()) return;
  if (sweepsLeft() < 1) return tip("VIP_RunOut", true);
  // A sweep needs a challenge that was won before with at least one star. Table challenges keep
  // their stars in the player's record, the others in the challenge itself.
  const int stars = mNewData ? campaign()->GetStar(mNewData->challenge_id) : mChallenge->mStar;
  if (stars < 1) return tip("VIP_CantSweep");
  SweepUI* const sweeps = SweepUI::sInstance();
  if (!sweeps) return Log::error("No stage can be swept: the scene has no SweepUI");
  constexpr auto stages = VipAssets_PrivilegeType::Dungeons;
  mNewData ? sweeps->DoSweepV2(stages, mNewData->challenge_id)
           : sweeps->DoSweep(stages, mChallenge->UniqueId());
}

void SinglePlayChallengeCard::Enter() {
  if (!hasEnergy()) return;
  if (!mNewData) return onBagFullConfirm(true);
  const Ref<Shrine> shrine = ownCity()->shrine();
  const auto healthy = shrine ? shrine->HealthHeros() : Shrine::HeroList{};
  // A table challenge is fought with the hero that it prescribes, who must be among the healthy
  // ones. Without a shrine the list is empty, and the battle is refused in the same way.
  if (std::ranges::find(healthy, mNewData->AvailableHero()) == healthy.end())
    return tip("WM_Aft_SelectHero", true);
  if (mNewData->Data()) return EnterSingleBattle();
  const auto evt = std::make_shared<SinglePlayEvents::GetSingleMapEvents>();
  evt->SetData(mNewData->challenge_id);
  askBackendFor(evt, {this, &SinglePlayChallengeCard::OnSingleMapDataReceived});
}

void SinglePlayChallengeCard::OnSingleMapDataReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  // The map stays in the configuration, so the next Enter for this challenge needs no request. The
  // cast is unchecked and relies on this handler being given to GetSingleMapEvents alone.
  mNewData->Data(std::static_pointer_cast<SinglePlayEvents::GetSingleMapEvents>(evt)->Data());
  EnterSingleBattle();
}

void SinglePlayChallengeCard::EnterSingleBattle() {
  session().nChallengeCfg = mNewData;
  coverWithClouds({this, &SinglePlayChallengeCard::CloudFadeInEnd});
}

// Despite its name, this is the way into battle for challenges that come with the program; Enter
// calls it with true. It empties nChallengeCfg so that no table challenge from an earlier battle
// stays in the session.
void SinglePlayChallengeCard::onBagFullConfirm(bool bConfirm) {
  if (!bConfirm) return;
  session().nChallengeCfg = nullptr;
  session().challenge = mChallenge;
  coverWithClouds({this, &SinglePlayChallengeCard::CloudFadeInEnd});
}

void SinglePlayChallengeCard::CloudFadeInEnd() {
  CommonSnsEvent::Send<SinglePlayEvents::RequestEnergyData>();
}
