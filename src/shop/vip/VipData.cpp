/*
 * Reads and changes the player's remaining privilege counts and derives his level from what he has
 * spent.
 */
#include "shop/vip/VipData.h"

#include "config/shop/VipConfManager.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "shop/vip/VipAssets.h"

DESCRIBE(PrivilegeData) { FIELDS(type, number); }

DESCRIBE(VipExtra) { FIELDS(level, expire_time); }

DESCRIBE(VipData) { FIELDS(cost, privileges, extra, challenge_times, total_challenge_times); }

int VipData::GetNumber(VipAssets_PrivilegeType type) const {
  for (const auto& privilege : privileges) {
    if (privilege->type == static_cast<int>(type)) return privilege->number;
  }
  return 0;
}

// Changes every entry of the type, while GetNumber reads the first. A type without an entry is not
// added, so GetNumber goes on giving 0 for it.
void VipData::SetNumber(VipAssets_PrivilegeType type, int number) {
  for (const auto& privilege : privileges) {
    if (privilege->type == static_cast<int>(type)) privilege->number = number;
  }
}

int VipData::PlayerLevel() {
  const std::shared_ptr<VipData>& vip = player().vip;
  // Before VIP data is there, the level is 0.
  return vip ? Conf::VipConfManager::Instance()->GetVipLevel(vip->cost) : 0;
}
