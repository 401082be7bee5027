/*
 * Describes the championship uploads and holds what they add to the common ones: the battle time
 * read from the reply at the end, and the start time sent on entering.
 */
#include "modes/championship/ChampionshipBattleCmdCallsEvent.h"

#include "modes/championship_screens/UIChampionshipResult.h"

namespace Championship {

DESCRIBE(ChampionshipBattleCmdCallsEvent, NewBattleCmdCallsEvent) {}

DESCRIBE(ChampionshipChangeStatusEvent, ChangeStatusEvent) {}

void ChampionshipChangeStatusEvent::decode() {
  ChangeStatusEvent::decode();
  // Without the field, the time that was set before stays.
  if (!RecvData() || !RecvData()->contains("time_used")) return;
  int seconds = 0;
  text::parse(jsEmptyToString(RecvData()->get("time_used")), seconds);
  UIChampionshipResult::SetBattleTime(seconds);
}

DESCRIBE(ChampionshipSaveBattleMapEvent, SaveBattleMapEvent) {}

void ChampionshipSaveBattleMapEvent::SetStartTime(int start) { addJsonData("start_time", start); }

}  // namespace Championship
