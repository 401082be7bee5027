// What belongs to no scene: the extra data of the player's base, of the opponent's, and of the
// player's side in a replay; whether a replay runs; the tombstones of the player's base.
#pragma once

#include "core/patterns/Singleton.h"

namespace QuvData {

struct MapExtraData;
struct TombstoneData;

class ZVGlobalDataManager : public Gof::Singleton<ZVGlobalDataManager> {
 public:
  using ExtraDataPtr = std::shared_ptr<MapExtraData>;

  static constexpr int cMaxBattleStar = 3;
  static constexpr const char* cAllTimeFormat = "yyyy-MM-dd HH:mm";

  bool InTheHome() const;
  bool InReplay() const { return mInReplay; }
  void SetReplay(bool inReplay) { mInReplay = inReplay; }

  const std::shared_ptr<TombstoneData>& TsData() const { return mTsData; }
  void SetTombstone(const std::shared_ptr<TombstoneData>& data) { mTsData = data; }
  void ClearTombstone();

  // For the opponent it does not matter whether this is a replay.
  const ExtraDataPtr& GetExtraData(bool isPlayer, bool isReplay) const;
  void SetExtraData(const ExtraDataPtr& data, bool isPlayer, bool isReplay);
  MapExtraData& ExtraToChange(bool isPlayer);  // makes it for a base that has had none

  static bool IsCorvuNull(const Value& object);  // none, or destroyed
  // Local time of seconds since 1970.
  static std::string GetDateTimeString(std::int64_t unixTime,
                                       const std::string& format = cAllTimeFormat);

 private:
  bool mInReplay = false;
  std::shared_ptr<TombstoneData> mTsData;
  ExtraDataPtr mPlayerData, mOppoData, mLogData;
  DESCRIBED(ZVGlobalDataManager)
};

}  // namespace QuvData
