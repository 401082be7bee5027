/*
 * Fills a window that sums up the attacks on the player's base. onWake makes the rows once and
 * hides them; onEnable then puts the PlayerManager's fastBattleLog into them, hides the spare ones
 * and adds up the points. onDisable takes the window off the session's popUis.
 */
#include "battle_session/replay/FastLog.h"

#include "battle_session/replay/BattleLogData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/session/SnsGameManager.h"

// Negative numbers bring their own sign and zero gets none: 5 gives +5, -5 stays -5.
static std::string signedText(int points) {
  return fmt::format("{}{}", points > 0 ? "+" : "", points);
}

DESCRIBE(FastLogInfo, Component) {
  PARTS(lblLevel, lblPlayerName, lblTime, lblResult, sprNormalIcon, sprWorldIcon);
}

void FastLogInfo::SetFastLogInfo(const FastBattleLogData& data) {
  lblLevel->text(std::to_string(QELUtility::PlayerExp2Level(data.Exp)));
  // Switched off before the text is set, so that a nickname chosen by a player is not read as
  // markup.
  lblPlayerName->markup = false;
  lblPlayerName->text(data.NickName);
  lblTime->text(QELUtility::ConvertToString(serverNow() - data.TimeStamp));
  lblResult->text(signedText(data.ReputationPoint));
  sprNormalIcon->node().active(data.isWorldBattle == 0);
  sprWorldIcon->node().active(data.isWorldBattle != 0);
}

DESCRIBE(FastLog, Component) {
  PARTS(LogNum, FastLogInfoTemplate, FastLogInfoParent, NormalPanel, WorldPanel, NormalTotalResult,
        WorldTotalResult, WorldTotalExploitResult);
  HANDLERS(OnClickClose);
}

void FastLog::OnClickClose() { node().active(false); }

// Also when the player goes on a visit from the chat beside it.
void FastLog::onDisable() {
  if (const Ref<SnsGameManager> session = SnsGameManager::instance())
    std::erase(session->popUis, SnsGameManager::PopSk::FastLog);
}

void FastLog::onWake() {
  constexpr float top = 50, height = 55;
  for (int i = 0; i < LogNum; ++i) {
    Node* const row = Node::instantiate(FastLogInfoTemplate, FastLogInfoParent.get());
    // Rows go down from 50 in steps of 55: 50, -5, -60.
    row->localPosition({0, top - height * static_cast<float>(i), 0});
    row->localScale(Vec3::one());
    row->active(false);
    mRows.emplace_back(row);
    mInfos.emplace_back(row->get<FastLogInfo>());
  }
}

void FastLog::onEnable() {
  const PlayerManager& manager = *PlayerManager::instance();
  const auto& attacks = manager.fastBattleLog;
  int normal = 0, world = 0;
  for (int i = 0; i < std::ssize(mRows); ++i) {
    const bool used = i < std::ssize(attacks);
    mRows[i]->active(used);
    // With 3 attacks, rows 3 and up stay hidden; attacks beyond the last row count in neither
    // total.
    if (!used) continue;
    mInfos[i]->SetFastLogInfo(*attacks[i]);
    (attacks[i]->isWorldBattle != 0 ? world : normal) += attacks[i]->ReputationPoint;
  }
  const bool knowsWorld =
      manager.Player->GetTownCenterLevel() >= manager.Player->UnlockWorldWarLevel();
  NormalPanel->active(!knowsWorld);
  WorldPanel->active(knowsWorld);
  NormalTotalResult->text(signedText(normal));
  // Both panels show the normal total; only the world panel adds the second sum.
  WorldTotalResult->text(signedText(normal));
  WorldTotalExploitResult->text(signedText(world));
}

void FastLog::onDestroy() {
  for (const Ref<Node>& row : mRows) {
    if (row) row->destroy();
  }
}
