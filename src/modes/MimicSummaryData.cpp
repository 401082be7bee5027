/*
 * Describes the data used around a mimic war: MimicSummaryData gathers both players, the battle
 * status and the buffs, and MimicReadyData carries the battle_id. CopyProperties takes its source
 * as const, so only the receiving object can change. MimicSummaryData also has an observer proxy
 * and a Notify method for telling others about changes.
 */
#include "modes/MimicSummaryData.h"

namespace MimicWar {

DESCRIBE(MimicPlayerStatus) {
  FIELDS(avatar, avatar_frame, level, star, score, awards, last_war_end_time, remain_times,
         nickname);
}

void MimicPlayerStatus::CopyProperties(const MimicPlayerStatus& /*dt*/) { NOT_BUILT(); }

DESCRIBE(MimicAvatar) { FIELDS(currentX, hp, avatar, side, road); }

// Read each price together with its type: buy_price with buy_price_type, search_price with
// search_price_type, change_buffer_price with change_buffer_price_type. The names
// last_war_end_time and remain_times also occur in MimicPlayerStatus, so check which object they
// are read from.
DESCRIBE(MimicBattleStatus) {
  FIELDS(last_war_end_time, remain_times, buy_price_type, buy_price, search_price_type,
         search_price, search_times, buy_remain_times, change_buffer_price_type,
         change_buffer_price);
}

void MimicBattleStatus::CopyProperties(const MimicBattleStatus& /*dt*/) { NOT_BUILT(); }

DESCRIBE(MimicPlayerData) { FIELDS(code, status, attack_hero_list); }

void MimicPlayerData::CopyProperties(const MimicPlayerData& /*dt*/) { NOT_BUILT(); }

DESCRIBE(MimicBuffer) { FIELDS(id, level); }

std::string MimicBuffer::SpriteName() const { NOT_BUILT(); }

DESCRIBE(MimicWarBuffers) { FIELDS(player, oppo); }

void MimicWarBuffers::CopyProperties(const MimicWarBuffers& /*dt*/) { NOT_BUILT(); }

DESCRIBE(MimicSummaryData) { FIELDS(code, player, oppo, battle_status, buffs, res, msg, recv); }

void MimicSummaryData::CopyProperties(const MimicSummaryData& /*dt*/) { NOT_BUILT(); }

// Returns a reference to the shared pointer, so that pointer has to outlive the call and cannot be
// a local. A caller that must keep the proxy alive has to copy the pointer.
const std::shared_ptr<Gof::QelObserverProxy>& MimicSummaryData::Observer() { NOT_BUILT(); }

void MimicSummaryData::Notify() { NOT_BUILT(); }

DESCRIBE(MimicReadyData) { FIELDS(code, res, battle_id); }

}  // namespace MimicWar
