#include "backend/operations/Endings.h"

void settleEndings(Call& call) {
  settleAllianceWars(call);
  settleOlderWars(call);
  settleRaids(call);
  settleWeek(call);
}
