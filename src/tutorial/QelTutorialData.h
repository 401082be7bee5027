// The player's missions and the rules by which they advance. Progress is counted here, from what
// the player does, and uploaded with the player's state; the backend gives the rewards.
#pragma once

#include "core/patterns/QelObserverProxy.h"

namespace QelTut {

struct QelTutorialConf;

struct QelMissionData {
  std::string id;  // of its row
  int progress = 0;
  int is_picked = 0;  // above 0: the rewards were claimed, and it never changes again

  std::shared_ptr<QelTutorialConf> Conf() const;  // none when the table has no such row
  bool IsCompleted() const;
  bool IsDirty() const { return mDirty; }  // changed since the last upload
  void IsDirty(bool dirty) { mDirty = dirty; }
  int Weight() const { return mWeight; }  // by which the list is sorted
  void Weight(int weight) { mWeight = weight; }
  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();

 private:
  mutable std::shared_ptr<QelTutorialConf> mConf;
  bool mDirty = false;
  int mWeight = 0;
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  DESCRIBED(QelMissionData)
};

struct IMissionDataObserver {
  virtual ~IMissionDataObserver() = default;
  virtual void OnMissionDataChanged(const std::shared_ptr<QelMissionData>& dt) = 0;
  DESCRIBED(IMissionDataObserver)
};

struct QelTutorialData {
  using Mission = std::shared_ptr<QelMissionData>;

  std::vector<Mission> missions;  // all that are known

  // The one place where a mission changes.
  Mission SetMission(const std::string& id, int progress, int picked);
  Mission SetPickMission(const std::string& id);  // its rewards were claimed
  Mission FindMission(const std::string& id);     // or none
  Mission FindAndNewMission(const std::string& id);

  // Those on which the player works, in the order shown.
  const std::vector<Mission>& ActiveMissions();
  void SetActiveMissions();
  std::vector<Mission> uploadMissions();  // changed since the last upload
  bool IsPreMissionsPicked(const QelMissionData& mission);
  bool IsPreMissionsPicked(const QelTutorialConf& row);

  void CheckBuildOrUpgradeMisssion(const Mission& dt);
  void CheckTrainMission(const Mission& dt);
  void SetBuildingMission(int bid, int lv);
  void SetTrainMission(int space);                   // housing space in use
  void SetTutBattleMission(const std::string& btl);  // a TutCategory
  void SetPveMission(const std::string& challengeId);
  void SetPvpMission(int score);
  void SetResearchMission(int aid, int slv);

  const std::shared_ptr<Gof::QelObserverProxy>& Observer();
  void Notify();
  void AddMissionDataObserver(IMissionDataObserver* obv);  // once
  void RemoveMissionDataObserver(IMissionDataObserver* obv);

 private:
  void OnMissionDataChanged(const Mission& mission);
  void CheckActiveMissions(const std::vector<Mission>& list);
  void SortActionMission(std::vector<Mission>& list);

  std::shared_ptr<std::vector<Mission>> mActMissions;  // none until they are first asked for
  std::shared_ptr<Gof::QelObserverProxy> mObserver;
  std::vector<Ref<IMissionDataObserver>> mDataObservers;
  DESCRIBED(QelTutorialData)
};

}  // namespace QelTut
