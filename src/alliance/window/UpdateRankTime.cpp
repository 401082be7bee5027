/*
 * Refreshes a countdown label about once a second. onStart finds the label on the same node, and
 * onFrame adds up frame times until more than a second has passed, then picks the award time by
 * rankType.
 */
#include "alliance/window/UpdateRankTime.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/player/PlayerManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGameManager.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(UpdateRankTime, Component) { PARTS(rankType); }

void UpdateRankTime::onStart() { txtTime = get<Label>(); }

void UpdateRankTime::onFrame() {
  time += Clock::frameTime();
  // With frames of 0.4 seconds the sum passes 1 at the third, 1.2; the rest is dropped.
  if (time <= 1) return;
  time = 0;
  if (!txtTime) return;
  const PlayerManager& manager = *PlayerManager::instance();
  const int awards = rankType == RankType::EmpireRank   ? manager.EmpireRankAwardTime
                     : rankType == RankType::PlayerRank ? manager.PlayerRankAwardTime
                     : rankType == RankType::CaesarRank ? manager.CaesarRankAwardTime
                                                        : -1;
  const int now = num::round(SnsGlobal::instance()->GetServerTime());
  if (awards == -1) return txtTime->text(Conf::LangMappingKeys::WM_EVENTNOTSTART());
  // Once the time has passed, new ones are requested at each refresh and the old text stays. With
  // awards at 1000 and now at 940, 60 is shown.
  if (awards < now) return SnsGameManager::instance()->NeedUpdateAwardTime();
  txtTime->text(QELUtility::ConvertToString(awards - now));
}

DESCRIBE_ENUM(UpdateRankTime::RankType) { MEMBERS(EmpireRank, PlayerRank, CaesarRank); }
