/*
 * Settles whatever has ended, one kind after another; a Refusal or a standard exception in one is
 * logged and goes no further, so the next kind still gets its turn.
 */
#include "backend/operations/Endings.h"

void settleApart(std::string_view what, const std::function<void()>& part) {
  const auto tell = [&](std::string_view why) { Log::error("{} is not settled: {}", what, why); };
  try {
    part();
  } catch (const Refusal& refusal) {
    tell(refusal.why);
  } catch (const std::exception& error) {
    tell(error.what());
  }
}

// What cannot be settled keeps nobody from his mail.
void settleEndings(Call& call) {
  for (const auto settle : {settleAllianceWars, settleOlderWars, settleRaids, settleWeek})
    settleApart("an ending", [&] { settle(call); });
}
