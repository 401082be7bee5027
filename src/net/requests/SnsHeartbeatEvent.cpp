/*
 * Resets the request after each sending, so that one object can serve again.
 */
#include "net/requests/SnsHeartbeatEvent.h"

DESCRIBE(SnsHeartbeatEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SnsHeartbeatEvent::OnSent() {
  ZVSnsEvent::OnSent();
  Reset();
}
