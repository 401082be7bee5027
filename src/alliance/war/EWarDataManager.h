// The one place that knows the alliance war: its calendar, the two alliances, past wars and what
// the player has won. Its phases follow from the server's clock. It also leads out of the war's
// screens: to a member's base, and into a battle.
#pragma once

#include "alliance/war/EWarMemberData.h"
#include "core/patterns/Singleton.h"

class EWarGetMapDataEvent;
class UnionBattleChallengeEvent;
class ZVSnsEvent;
namespace EWarData {
struct BattleResultDetailData;
struct CalendarState;
struct EWarBattleData;
struct EWarNewMapData;
struct UnionBattleFreeData;
struct UnionBattleHistoryData;
struct UnionWarData;
}  // namespace EWarData

namespace EWar {

class EWarDataManager : public Gof::Singleton<EWarDataManager> {
 public:
  using StatisticsDlg = Delegate<void(const std::shared_ptr<EWarData::BattleResultDetailData>&)>;
  using FreeDlg = Delegate<void(const std::shared_ptr<EWarData::UnionBattleFreeData>&)>;
  using MapViewDlg = Delegate<void(const std::shared_ptr<EWarData::EWarNewMapData>&)>;

  const std::shared_ptr<EWarData::UnionWarData>& Data() const { return mData; }  // none at first
  void Data(const std::shared_ptr<EWarData::UnionWarData>& data) { mData = data; }
  std::shared_ptr<EWarData::CalendarState> ActiveCalendar() const;  // none before the first phase
  std::shared_ptr<EWarData::CalendarState> NextCalendar() const;    // the first follows the last
  int NextCalendarTime() const;                                     // seconds until then
  // The first phase of that name from the active one on.
  std::shared_ptr<EWarData::CalendarState> NextCalendarState(const std::string& state) const;
  const std::shared_ptr<EWarData::UnionBattleFreeData>& FreeData() const { return mFreeData; }
  const std::shared_ptr<EWarData::UnionBattleHistoryData>& HistoryData() const {
    return mHistoryData;
  }
  void SetSignIn();         // the alliance takes part
  static bool MaySignUp();  // the player, for the alliance
  void SignUp(const Action& answered);

  // All that the player has won in this war, and what the member offers who was attacked last.
  const std::shared_ptr<EWarData::EWarReward>& MyLastRewards() const { return mMyRewards; }
  void MyLastRewards(const std::shared_ptr<EWarData::EWarReward>& rewards) { mMyRewards = rewards; }
  const EWarData::EWarReward& LastBattleRewards() const { return mBattleRewards; }
  void LastBattleRewards(const EWarData::EWarReward& rewards) { mBattleRewards = rewards; }

  void LoadUsrEWarCalendarData(const Action& callback);  // the player does not wait for it
  void AskForCalendar(const Action& callback, const Action& refused = {});  // he does
  void LoadUnionHistoryData(const Action& callback, const std::string& union_id);
  void LoadEWarStatisticsData(const StatisticsDlg& callback, const std::string& page, int idx);
  void LoadEWarFreeData(const FreeDlg& callback);
  void LoadMapViewData(const std::string& tgtUid, const MapViewDlg& callback,
                       const Action& refused = {});
  // The callback runs when the battle begins.
  void LoadBattleData(const std::shared_ptr<EWarData::EWarMemberData>& dt, const Action& callback,
                      bool isFriend);  // from a visit to him

 private:
  int ActiveIndex() const;  // in the calendar; -1 before the first phase
  void Visit(EWarGetMapDataEvent& visit);
  void Attack(UnionBattleChallengeEvent& attack);

  std::shared_ptr<EWarData::UnionWarData> mData;
  std::shared_ptr<EWarData::UnionBattleHistoryData> mHistoryData;
  std::shared_ptr<EWarData::UnionBattleFreeData> mFreeData;
  std::shared_ptr<EWarData::EWarReward> mMyRewards;
  EWarData::EWarReward mBattleRewards;
  MapViewDlg mMapViewDlg;
  bool mFromFriend = false;
  Action mBattleDlg;
  DESCRIBED(EWarDataManager)
};

}  // namespace EWar
