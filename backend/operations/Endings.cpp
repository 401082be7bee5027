#include "backend/operations/Endings.h"

// What cannot be settled keeps nobody from his mail.
void settleEndings(Call& call) {
  const auto tell = [](std::string_view why) { Log::error("an ending is not settled: {}", why); };
  for (const auto settle : {settleAllianceWars, settleOlderWars, settleRaids, settleWeek}) {
    try {
      settle(call);
    } catch (const Refusal& refusal) {
      tell(refusal.why);
    } catch (const std::exception& error) {
      tell(error.what());
    }
  }
}
