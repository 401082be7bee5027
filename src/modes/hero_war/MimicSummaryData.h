// How the player stands in the mimic war: his heroes on their roads, his opponent, the buffs of
// both, prices and counts. Screens share one record and watch it; replies are merged into it.
#pragma once

#include "core/json/JsonValue.h"
#include "core/patterns/QelObserverProxy.h"
#include "game/player/Resource.h"
#include "game/player/ServerResData.h"

namespace MimicWar {

struct MimicPlayerStatus {
  int avatar = 0, avatar_frame = 0;
  int level = 0;
  int star = 0;
  int score = 0;
  int awards = 0;
  int last_war_end_time = 0;  // server time
  int remain_times = 0;
  std::string nickname;

  void CopyProperties(const MimicPlayerStatus& dt);
  DESCRIBED(MimicPlayerStatus)
};

struct MimicAvatar {
  float currentX = 0;  // along its road
  int hp = 0;
  int avatar = 0;    // object id of the hero
  std::string side;  // "player" or "oppo"
  int road = 0;      // below 0: on none
  DESCRIBED(MimicAvatar)
};

struct MimicBattleStatus {
  int last_war_end_time = 0;  // server time
  int remain_times = 0;       // battles
  Resource buy_price_type = RESOURCE_Gold;
  int buy_price = 0;  // of another battle
  Resource search_price_type = RESOURCE_Gold;
  int search_price = 0;
  int search_times = 0;
  int buy_remain_times = 0;
  Resource change_buffer_price_type = RESOURCE_Gold;
  int change_buffer_price = 0;

  void CopyProperties(const MimicBattleStatus& dt);
  DESCRIBED(MimicBattleStatus)
};

struct MimicPlayerData {
  using AvatarList = std::vector<std::shared_ptr<MimicAvatar>>;

  int code = 0;
  std::shared_ptr<MimicPlayerStatus> status;
  std::shared_ptr<AvatarList> attack_hero_list;  // none in a reply that leaves it as it is

  void CopyProperties(const MimicPlayerData& dt);
  DESCRIBED(MimicPlayerData)
};

struct MimicBuffer {
  int id = 0;
  int level = 0;

  std::string SpriteName() const;  // also its text
  DESCRIBED(MimicBuffer)
};

struct MimicWarBuffers {
  using BufferList = std::vector<std::shared_ptr<MimicBuffer>>;

  std::shared_ptr<BufferList> player, oppo;  // none in a reply that leaves them as they are

  void CopyProperties(const MimicWarBuffers& dt);
  DESCRIBED(MimicWarBuffers)
};

struct MimicSummaryData {
  int code = 0;
  std::shared_ptr<MimicPlayerData> player;
  std::shared_ptr<MimicPlayerData> oppo;  // none until one is found
  std::shared_ptr<MimicBattleStatus> battle_status;
  std::shared_ptr<MimicWarBuffers> buffs;
  std::shared_ptr<ServerResData> res;
  std::string msg;
  std::shared_ptr<JsonMap> recv;  // the whole reply, for scripts

  void CopyProperties(const MimicSummaryData& dt);
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();

 private:
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(MimicSummaryData)
};

// A battle that the server has fought.
struct MimicReadyData {
  int code = 0;
  std::shared_ptr<ServerResData> res;
  std::string battle_id;
  DESCRIBED(MimicReadyData)
};

}  // namespace MimicWar
