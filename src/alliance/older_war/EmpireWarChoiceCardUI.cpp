/*
 * Shows how the older war stands by switching between four roots, and opens the war window on a
 * click. The card also owns the lifetime of the war record: onWake creates it and onDestroy drops
 * it. Enabling the card shows the loading root and sends a status request, and the OnResponse
 * handlers then fill in the matching root. While no war runs, onFrame keeps the shield countdown
 * fresh.
 */
#include "alliance/older_war/EmpireWarChoiceCardUI.h"

#include "alliance/guild/GuildInfoData.h"
#include "alliance/older_war/EWarEvent.h"
#include "alliance/older_war/EmpireWarUI.h"
#include "alliance/older_war/RequestBaseStatus.h"
#include "alliance/war/EWarTexts.h"
#include "battle_session/hud/BattleChooseUI.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"

using Conf::LangMappingKeys;
using EWar::EWarTexts;

DESCRIBE(EmpireWarChoiceCardUI, Component) {
  PARTS(m_HasEmpireParams, m_WarStartedParams, m_RootLoading, m_RootNoEmpire, m_RootHasEmpire,
        m_RootWarStarted, m_EmpireWarUI);
  HANDLERS(OnResponseWarStarted, OnResponseNotStart, OnResponseNoEmpire);
}

static bool isOn() { return Conf::GameSettingsConfManager::Instance()->EmpireWar(); }

static const GuildInfoData& alliance() { return *player().GuildInfo; }

void EmpireWarChoiceCardUI::onWake() {
  // With the feature off no record is made, so code that asks for it finds null.
  if (!isOn()) return node().active(false);
  EWarEvent::Data::sInstance(std::make_shared<EWarEvent::Data>());
}

void EmpireWarChoiceCardUI::onDestroy() { EWarEvent::Data::sInstance(nullptr); }

void EmpireWarChoiceCardUI::onEnable() {
  const auto& war = EWarEvent::Data::sInstance();
  const auto now = static_cast<float>(Clock::realNow());
  if (!isOn() || !war) return;
  // Within 30 seconds of the last request nothing is sent, unless the war's state has changed.
  // Since mLastRequestTime starts at -30, a first call at time 0 gives 0 + 30 = 30 and passes.
  if (now - mLastRequestTime < kRequestInterval && !war->IsDirty()) return;
  mLastRequestTime = now;
  Show(State::Loading);
  CommonSnsEvent::Send<EWarEvent::RequestBaseStatus>(this);
}

void EmpireWarChoiceCardUI::onFrame() {
  const auto now = static_cast<float>(Clock::now());
  // The countdown needs no request, only the stored shield time, so it is redrawn every 5 seconds
  // and just in this state.
  if (mStatus != State::HasEmpire || now - mLastUpdateTime < kUpdateInterval) return;
  mLastUpdateTime = now;
  SetShieldCountdown();
}

void EmpireWarChoiceCardUI::Show(State status) {
  // Kept in step with the roots, because OnClickEmpireWar decides by mStatus what a click does.
  mStatus = status;
  m_RootLoading->active(status == State::Loading);
  m_RootNoEmpire->active(status == State::NoEmpire);
  m_RootHasEmpire->active(status == State::HasEmpire);
  m_RootWarStarted->active(status == State::WarStarted);
}

void EmpireWarChoiceCardUI::SetShieldCountdown() {
  const int left = EWarEvent::Data::sInstance()->mShieldTime - serverNow();
  // Once the shield has run out, the whole panel is drawn again with the tip for starting a war.
  // At exactly 0 left the countdown still shows.
  if (left < 0) return OnResponseNotStart();
  m_HasEmpireParams.m_Tip->text(
      text::format(LangMappingKeys::EWAR_BC_SHIELD_CD(), {QELUtility::ConvertToStringShort(left)}));
}

void EmpireWarChoiceCardUI::OnResponseWarStarted() {
  const EWarEvent::Data& war = *EWarEvent::Data::sInstance();
  Show(State::WarStarted);
  const auto show = [](const WarStartedParams& side, const std::string& name, int flag, int stars) {
    EWarTexts::ShowFlag(*side.m_Banner, flag);
    side.m_Banner->naturalSize();
    // Turned off before the text is set, so that characters in a name are not read as markup.
    side.m_Name->markup = false;
    side.m_Name->text(name);
    side.m_Star->text(std::to_string(stars));
  };
  // Entry 0 is the own alliance, whose name and flag come from the player's guild data; the war
  // record holds only its stars.
  show(m_WarStartedParams[0], alliance().GuildName, alliance().BannerId, war.mOurStar);
  show(m_WarStartedParams[1], war.mTheirName, war.mTheirBanner, war.mTheirStar);
}

void EmpireWarChoiceCardUI::OnResponseNotStart() {
  Show(State::HasEmpire);
  EWarTexts::ShowFlag(*m_HasEmpireParams.m_Banner, alliance().BannerId);
  m_HasEmpireParams.m_Banner->naturalSize();
  m_HasEmpireParams.m_Name->markup = false;
  m_HasEmpireParams.m_Name->text(alliance().GuildName);
  const int shield = EWarEvent::Data::sInstance()->mShieldTime;
  // Has to match the test in SetShieldCountdown, as the two methods call each other. Past the
  // shield time this one returns here, which ends the round.
  if (serverNow() > shield) {
    return m_HasEmpireParams.m_Tip->text(LangMappingKeys::EWAR_BC_STARTWAR_TIP());
  }
  SetShieldCountdown();
  // The text is new, so the next redraw waits a full interval.
  mLastUpdateTime = static_cast<float>(Clock::now());
}

void EmpireWarChoiceCardUI::OnResponseNoEmpire() { Show(State::NoEmpire); }

void EmpireWarChoiceCardUI::OnClickEmpireWar(BattleChooseUI* /*battleChooseUI*/) {
  const int job = alliance().Job;
  switch (mStatus) {
    case State::Loading:
      // A click before the reply does nothing, since the page to open is not known yet.
      return;
    case State::NoEmpire:
      return showRedTip(LangMappingKeys::EWAR_BC_WARN_NO_EMPIRE());
    case State::WarStarted:
      return m_EmpireWarUI->Init(EmpireWarUI::Page::Statistics);
    case State::HasEmpire:
      // Only these two jobs may open the page for starting a war, while the statistics of a
      // running one open for any job.
      if (job != PlayerManager::cJobPraetor && job != PlayerManager::cJobCaesar) {
        return showRedTip(LangMappingKeys::EWAR_BC_WARN_BE_CAESER());
      }
      return m_EmpireWarUI->Init(EmpireWarUI::Page::StartWar);
  }
}

DESCRIBE_ENUM(EmpireWarChoiceCardUI::State) { MEMBERS(Loading, NoEmpire, HasEmpire, WarStarted); }

DESCRIBE(EmpireWarChoiceCardUI::HasEmpireParams) { FIELDS(m_Banner, m_Name, m_Tip); }

DESCRIBE(EmpireWarChoiceCardUI::WarStartedParams) { FIELDS(m_Banner, m_Name, m_Star); }
