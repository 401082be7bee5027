/*
 * Shows one logged defence as a card in the inbox and acts on its buttons. Init keeps the log
 * entry and fills the labels, stars and army from it; the handlers read the same entry later, so
 * they need Init first. A replay waits for the clouds to close before it changes the scene, while
 * a revenge first checks the shield and the army. Popups and closing go through the window that
 * window() finds, if it is still there.
 */
#include "battle_session/replay/BattleLogCardUI.h"

#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/EmpirePopupUI.h"
#include "base/scene/BuildSceneManager.h"
#include "base_ui/army/SoldierCard_Camp.h"
#include "battle/units/ArmyData.h"
#include "battle_session/replay/BattleData.h"
#include "battle_session/replay/BattleLogData.h"
#include "config/units/AvatarConf.h"
#include "config/units/AvatarConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/OwnCity.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "ui/dialogs/CloudFadeUI.h"

using Conf::LangMappingKeys;

DESCRIBE(BattleLogCardUI, InboxCardUI) {
  PARTS(m_EnemyLevel, m_EnemyName, m_EnemyEmpireName, m_EnemyEP, m_EnemyGotGold, m_EnemyGotFood,
        m_BattleResult, m_BattleTimeAgo, m_EPDelta, m_EnemyEmpireBanner, m_BattleResultBackground,
        m_sprEPIcon, m_sprEPIconLarge, m_sprWorldEPIcon, m_sprWorldEPIconLarge, m_MenuIcon,
        m_BtnReplay, m_BtnRevenge, m_SoldierCardGrid, m_SoldierCardTemplate, mBattleStars);
  HANDLERS(OnReplayClick, OnRevengeClick, OnClick, OnDrag);
}

// That has made the card.
Ref<EmpireAndRankUI> BattleLogCardUI::window() const {
  // Null if the receiver is gone or has no such window, so the callers check it.
  return mMessageReceiver ? mMessageReceiver->get<EmpireAndRankUI>() : nullptr;
}

void BattleLogCardUI::Init(Node* messageReceiver, const std::shared_ptr<BattleLogData>& data) {
  mMessageReceiver = messageReceiver;
  mData = data;
  height = Size().y;
  // Names are shown as they are, even if they contain what would otherwise be read as markup.
  for (const Ref<Label>& name : {m_EnemyName, m_EnemyEmpireName}) name->markup = false;
  m_EnemyLevel->text(std::to_string(QELUtility::PlayerExp2Level(data->EnemyExp)));
  m_EnemyName->text(data->EnemyName);
  m_EnemyEmpireName->text(data->EnemyGuildId ? data->EnemyGuildName : "");
  m_EnemyEmpireBanner->node().active(data->EnemyGuildId.has_value());
  m_EnemyEmpireBanner->picture("ES" + std::to_string(data->EnemyGuildBannerId));
  const bool isWorld = data->IsWorldBattle != 0;
  for (const Ref<Image>& icon : {m_sprWorldEPIcon, m_sprWorldEPIconLarge}) {
    icon->node().active(isWorld);
  }
  for (const Ref<Image>& icon : {m_sprEPIcon, m_sprEPIconLarge}) icon->node().active(!isWorld);
  const Vec3 menu = m_MenuIcon->localPosition();
  // Uses the printed width, so the name must be set before. A name at 40 that is 120 wide puts the
  // icon at 170.
  const float end = m_EnemyName->node().localPosition().x + m_EnemyName->printedSize().x + 10;
  m_MenuIcon->localPosition({end, menu.y, menu.z});
  m_EnemyEP->text(std::to_string(data->EnemyReputationPoint));
  m_EnemyGotGold->text(std::to_string(data->EnemyGotGold));
  m_EnemyGotFood->text(std::to_string(data->EnemyGotFood));
  // The card takes the defender's view: without a single star for the attacker, the defence was
  // won.
  const bool held = data->collect_star < 1;
  m_BattleResult->text(
      LangMappingKeys::GetString(held ? "IET_DEFENSERESULTWIN" : "IET_DEFENSERESULTDEFEAT"));
  m_BattleResultBackground->color = held ? sWinColor() : sDefeatColor();
  for (int i = 0; i < std::ssize(mBattleStars); ++i) {
    // With 2 stars the first two are coloured and the others grey.
    mBattleStars[i]->grey = i < data->collect_star ? 0 : 1;
  }
  const int ago = serverNow() - data->TimeStamp;
  m_BattleTimeAgo->text(
      text::format(LangMappingKeys::IET_BATTLETIMEAGO(), {QELUtility::ConvertToString(ago)}));
  m_EPDelta->text(std::to_string(data->ReputationPointDelta));
  m_BtnReplay->node().active(data->is_replay_available > 0);
  // A battle can be avenged from its card only while it is not marked as revenged.
  m_BtnRevenge->node().active(!data->IsRevenged);
  FillArmy();
}

void BattleLogCardUI::OnReplayClick() {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  // Set before the fade starts, so that its end cannot be missed.
  clouds->animEndDelegate = {this, &BattleLogCardUI::CloudFadeInEnd};
  clouds->FadeIn();
}

void BattleLogCardUI::OnRevengeClick() {
  SnsGameManager::instance()->SendMissionData(nullptr);
  // Once the shield has run out there is nothing to lose, so the attack starts without a question.
  if (serverNow() >= player().GetRealShieldTime()) {
    return Revenge();
  }
  const Ref<BattleLogCardUI> self = this;
  askPlayer({this,
             [self](bool yes) {
               // The card may be gone by the time the player answers, so it is checked before use.
               if (self && yes) self->Revenge();
             }},
            LangMappingKeys::GetString("WM_LOSTSHIELD"),
            LangMappingKeys::GetString("WM_SHIELDACTIVE"), LangMappingKeys::DC_YES(),
            LangMappingKeys::DC_NO());
}

// The position is stored before the popup is asked for, and the window is given the log entry to
// show.
void BattleLogCardUI::OnClick() {
  *EmpirePopupUI::sClickPosition = node().position();
  const Ref<EmpireAndRankUI> hub = window();
  if (hub) hub->OnShowPopup(mData);
}

void BattleLogCardUI::OnDrag() {
  if (const Ref<EmpireAndRankUI> hub = window()) hub->HidePopup();
}

void BattleLogCardUI::CloudFadeInEnd() {
  PlayerManager& manager = *PlayerManager::instance();
  // The id goes into the shared record before BuildToReplay starts the change to the replay.
  manager.battleData->BattleID = mData->BattleId;
  QuvGameManager& game = *QuvGameManager::instance();
  game.SetHomeMap();  // also after a visit in a war
  game.BuildToReplay();
  manager.Opponent->InitNickName(mData->EnemyName);
  // Closed last, when the clouds already cover the screen.
  if (const Ref<EmpireAndRankUI> hub = window()) hub->OnCloseClick();
}

// Without a home scene or an army the player only sees a tip, and no attack is requested.
void BattleLogCardUI::Revenge() {
  const Ref<BuildSceneManager> home = ownCity();
  if (!home || !home->HasArmy()) {
    return showRedTip(LangMappingKeys::SCM_NOARMY());
  }
  SnsGameManager& session = *SnsGameManager::instance();
  // The revenge is of the same kind as the logged battle. The flag matters beyond the request:
  // ResourceRobComponent reads it to decide whether the defender gets a part back.
  session.isWorldBattle = mData->IsWorldBattle != 0;
  session.AttackPlayerWithID(mData->EnemyId, mData->BattleId, session.isWorldBattle);
}

void BattleLogCardUI::FillArmy() {
  constexpr int most = 14, castle = 99;
  for (Node* const old : m_SoldierCardGrid->node().children()) {
    // The template is itself a child of the grid and must survive, as the new cards are copied
    // from it.
    if (old != &m_SoldierCardTemplate->node()) old->destroyNow();  // the card may be used again
  }
  // At most 14 kinds are shown; any further entries of the army are left out.
  for (int i = 0; i < std::min<int>(std::ssize(mData->EnemyArmy), most); ++i) {
    const ArmyData& army = *mData->EnemyArmy[i];
    const int id = army.avatar_id;
    const std::string name = enumText(static_cast<QELObjectID>(id));
    auto* const card = Node::instantiate(m_SoldierCardTemplate.get(), &m_SoldierCardGrid->node());
    card->node().active(true);
    if (id == castle) {  // of an alliance, whose banner stands for the level
      card->Init(nullptr, id, army.num(), 0, "ES" + std::to_string(army.level));
    } else if (isHero(id)) {
      // The card gets the bare name without its prefix, and 0 as the level.
      card->Init(nullptr, id, army.num(), 0, text::replace(name, "HID_", ""));
    } else if (isSpell(id)) {
      // A spell recorded with level 0 is shown with level 1.
      card->Init(nullptr, id, army.num(), std::max(army.level, 1),
                 text::replace(name, "TMID_", ""));
    } else {
      const auto troop = Conf::AvatarConfManager::Instance()->GetConf(static_cast<QELObjectID>(id));
      // A troop without a configuration still gets its card, only with an empty name.
      card->Init(nullptr, id, army.num(), army.level, troop ? troop->name : "");
    }
  }
  // Arranged once at the end, when the old cards are gone and the new ones are in place.
  m_SoldierCardGrid->layout();
}
