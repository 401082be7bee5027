/*
 * Merges server replies into a record that lives on between them. Nested parts go through merge(),
 * which keeps the known object and overwrites its contents, while lists are swapped as a whole. A
 * null part of a reply means "unchanged". Watchers hang on a proxy inside the summary, which
 * merging doesn't touch.
 */
#include "modes/hero_war/MimicSummaryData.h"

#include "modes/hero_war/MimicWarManager.h"

namespace MimicWar {

// What a reply tells is added to what is known.
template <class T>
static void merge(std::shared_ptr<T>& known, const std::shared_ptr<T>& told) {
  // With nothing known yet, the record adopts the reply's own object and shares it from then on.
  if (!known) {
    known = told;
  } else if (told) {
    known->CopyProperties(*told);
  }
}

DESCRIBE(MimicPlayerStatus) {
  FIELDS(avatar, avatar_frame, level, star, score, awards, last_war_end_time, remain_times,
         nickname);
}

void MimicPlayerStatus::CopyProperties(const MimicPlayerStatus& dt) { *this = dt; }

DESCRIBE(MimicAvatar) { FIELDS(currentX, hp, avatar, side, road); }

DESCRIBE(MimicBattleStatus) {
  FIELDS(last_war_end_time, remain_times, buy_price_type, buy_price, search_price_type,
         search_price, search_times, buy_remain_times, change_buffer_price_type,
         change_buffer_price);
}

void MimicBattleStatus::CopyProperties(const MimicBattleStatus& dt) { *this = dt; }

DESCRIBE(MimicPlayerData) { FIELDS(code, status, attack_hero_list); }

void MimicPlayerData::CopyProperties(const MimicPlayerData& dt) {
  // An empty list isn't null, so it does replace the known one.
  if (dt.attack_hero_list) attack_hero_list = dt.attack_hero_list;
  merge(status, dt.status);
}

DESCRIBE(MimicBuffer) { FIELDS(id, level); }

std::string MimicBuffer::SpriteName() const {
  const std::string name = MimicWarManager::Instance()->GetBufferName(*this);
  // The script's name comes first; without one, id 3 gives "buff_3" whatever its level.
  return name.empty() ? "buff_" + std::to_string(id) : name;
}

DESCRIBE(MimicWarBuffers) { FIELDS(player, oppo); }

void MimicWarBuffers::CopyProperties(const MimicWarBuffers& dt) {
  if (dt.player) player = dt.player;
  if (dt.oppo) oppo = dt.oppo;
}

DESCRIBE(MimicSummaryData) { FIELDS(code, player, oppo, battle_status, buffs, res, msg, recv); }

// Leaves out code, res, msg and recv, which belong to a single reply;
// MimicWarManager::SetSummaryData takes what it needs of them from the reply itself.
void MimicSummaryData::CopyProperties(const MimicSummaryData& dt) {
  merge(player, dt.player);
  merge(oppo, dt.oppo);
  merge(battle_status, dt.battle_status);
  merge(buffs, dt.buffs);
}

const std::shared_ptr<Gof::QelObserverProxy>& MimicSummaryData::Observer() {
  // Made at first use, so Notify() also works before anyone watches.
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void MimicSummaryData::Notify() { Observer()->OnDataChanged(); }

DESCRIBE(MimicReadyData) { FIELDS(code, res, battle_id); }

}  // namespace MimicWar
