/*
 * Shows one achievement with its progress and reward, and handles the claim. Init and Refresh fill
 * the card from mPreData and mData. OnClaimClick moves the player's index on and sends the mission
 * data. The answer arrives in OnMissionReceived, which takes the next row and enables the
 * component, or in OnClaimRefused, which takes the step back. onFrame runs the shrinking and
 * growing, and switches itself off at the end.
 */
#include "tutorial/RecAchievementCardUI.h"

#include "alliance/window/EmpireAndRankUI.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/player/PlayerManager.h"
#include "game/player/QELAchievementData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"
#include "tutorial/RecAchArrowRoot.h"
#include "tutorial/RecAchPopBubbleUI.h"
#include "ui/hud/BuildUI.h"

using Conf::LangMappingKeys;

DESCRIBE(RecAchievementCardUI, InboxCardUI) {
  PARTS(m_Title, m_Description, m_ProgressRoot, m_Progress, m_ProgressDesc, m_BtnClaimRoot, m_BtnGo,
        rewardGoldIcon, rewardFoodIcon, rewardResourceNum, rewardGemNum, m_PopBubble, m_PopCurve,
        m_PopDuration);
  HANDLERS(OnClaimClick, OnGoClick, OnMissionReceived);
}

void RecAchievementCardUI::Init(EmpireAndRankUI* root,
                                const std::shared_ptr<Conf::RecAchievementConf>& preData,
                                const std::shared_ptr<QELAchievementData>& data) {
  mMessageReceiver = root;
  mPreData = preData;
  mData = data ? data : std::make_shared<QELAchievementData>();
  // The component is enabled only for the pop animation, so onFrame does not run until a claim has
  // been answered.
  enabled(false);
  Refresh();
}

void RecAchievementCardUI::Refresh() {
  const int target = mPreData->completeValue, current = mData->CurrentValue;
  m_Description->text(text::format(LangMappingKeys::GetString(mPreData->description), {target}));
  // For a reward of another kind both icons keep the state they had.
  if (mPreData->rewardResource == RESOURCE_Gold || mPreData->rewardResource == RESOURCE_Food) {
    rewardGoldIcon->active(mPreData->rewardResource == RESOURCE_Gold);
    rewardFoodIcon->active(mPreData->rewardResource == RESOURCE_Food);
  }
  rewardResourceNum->text(fmt::format("x{}", mPreData->rewardCount));
  rewardGemNum->text(fmt::format("x{}", mPreData->rewardGem));
  // A target of 0 or less counts as reached, which also avoids the division. With 3 of 5 the bar
  // is filled to 0.6 and there is nothing to claim yet.
  m_Progress->fill(target > 0 ? float(current) / float(target) : 1);
  m_ProgressDesc->text(fmt::format("{}/{}", current, target));
  const bool claimable = current >= target && mData->CompletedStep == 0;
  m_BtnClaimRoot->active(claimable);
  m_BtnGo->active(!claimable && RecAchArrowRoot::CheckGuild(mPreData->id));
}

void RecAchievementCardUI::OnClaimClick() {
  // The claim is entered before the answer comes, and OnClaimRefused undoes the index and
  // CompletedStep. Hiding the button keeps a second tap from raising the index twice.
  ++PlayerManager::instance()->curRecAchieveIndex;
  mData->CompletedStep = 1;
  mData->isDirty = true;
  m_BtnClaimRoot->active(false);
  SnsGameManager::instance()->SendMissionData({this, &RecAchievementCardUI::OnMissionReceived},
                                              {this, &RecAchievementCardUI::OnClaimRefused});
}

void RecAchievementCardUI::OnClaimRefused() {
  --PlayerManager::instance()->curRecAchieveIndex;
  mData->CompletedStep = 0;
  Refresh();
}

void RecAchievementCardUI::OnGoClick() {
  RecAchArrowRoot::StartTutorialsV2(std::to_string(mPreData->id));
  if (mMessageReceiver) mMessageReceiver->OnCloseClick();
}

void RecAchievementCardUI::OnMissionReceived() {
  // This has to come before mPreData is replaced below, because it reports the reward of the
  // achievement just claimed.
  if (Conf::GameSettingsConfManager::Instance()->HasCheckGoldFood()) {
    SnsGlobal::instance()->NoviceTaskGot(mPreData->id, mPreData->rewardResource,
                                         mPreData->rewardCount);
  }
  const PlayerManager& player = *PlayerManager::instance();
  const auto& rows = Conf::AchievementConfManager::Instance()->cnf_recachievement_cnfs;
  // After the last row there is no next achievement: the card keeps the claimed one and does not
  // pop.
  if (player.curRecAchieveIndex >= 0 && player.curRecAchieveIndex < std::ssize(rows)) {
    mPreData = rows[player.curRecAchieveIndex];
    const auto* const held = player.recAchievements.find(mPreData->id);
    mData = held && *held ? *held : std::make_shared<QELAchievementData>();
    mTime = 0;
    enabled(true);
  }
  const Ref<BuildUI> hud = QuvGameManager::instance()->buildUI;
  const Ref<RecAchPopBubbleUIBounce> bounce =
      hud && hud->recAchPopup ? hud->recAchPopup->BounceObject() : nullptr;
  if (bounce) bounce->OnRecAchClaimed();
}

void RecAchievementCardUI::onFrame() {
  const float before = mTime;
  mTime += Clock::frameTime();
  const auto resize = [this](float size) { m_PopBubble->localScale({size, size, 1}); };
  // The time before this frame decides, so the frame that crosses the border still ends the
  // shrinking and swaps the content once, at the smallest size. With a duration of 0.5, the curve
  // is read at 0.6 after 0.2 seconds, Refresh comes at 0.5, and the card is fully grown at 1.0.
  if (before < m_PopDuration) {
    const float left = std::max(1 - mTime / m_PopDuration, 0.0f);
    resize(std::max(m_PopCurve.at(left), 0.01f));
    if (mTime >= m_PopDuration) Refresh();
    return;
  }
  // With a duration of 0 the shrinking is left out: the size is 1, Refresh follows below, and the
  // component is disabled in the same frame.
  const float grown = m_PopDuration > 0 ? mTime / m_PopDuration - 1 : 1;
  resize(grown >= 1 ? 1 : std::max(m_PopCurve.at(grown), 0.01f));
  if (m_PopDuration <= 0) Refresh();
  if (grown >= 1) enabled(false);
}
