// Where the rest of the game tells what the player has done, for the missions. Nothing happens
// before the login has brought them, nor while the game's settings have none.
#pragma once

#include "core/patterns/Singleton.h"

class ScriptFunction;

namespace QelTut {

class QelGetTutorialDataEvent;
class QelPickMissionEvent;
struct QelMissionData;
struct QelTutorialData;

class QelTutorialManager : public Gof::Singleton<QelTutorialManager> {
 public:
  using DataDlg = Delegate<void(const std::shared_ptr<QelTutorialData>& data)>;

  static constexpr const char* cTutKey = "tutorial_data";  // in the login's reply and the upload
  static constexpr int cMixedNum = 2;  // a mission with that many categories is mixed

  const std::shared_ptr<QelTutorialData>& Data() const { return mData; }  // may be none
  bool IsReleased() const;                                                // they are in use
  void LoadTutorialData(const std::shared_ptr<QelTutorialData>& dt, const DataDlg& dlg);
  void LuaLoadTutorialData(const std::shared_ptr<ScriptFunction>& func);

  void SetActiveMissions();
  void InitTutorials();
  void InitArmyLevels();
  void InitArmyLevel(int aid);
  void InitChallenges();
  // Of a mixed mission "Build" until there are enough buildings, then "Upgrade".
  std::string GetTutorialCategory(const std::string& id);
  int GetBuildCount(int bid);
  int GetBuildLevelCount(int bid, int lv);  // of that level or above

  void SetBuildingMission(int bid, int lv);
  void SetTrainMission(int space);  // housing space in use
  void SetTutPveMission();
  void SetPveMission(const std::string& challengeId);
  void SetTutPvpMission();
  void SetPvpMission(int score);
  void SetResearchMission(int aid, int slv);
  void PickMision(const std::shared_ptr<QelMissionData>& dt);  // claims its rewards
  void OnTutorialDataReceived(QelGetTutorialDataEvent& answered);

 private:
  static constexpr const char* CReleasedKey = "HasNewTutorial";

  void OnPickMissionReceived(QelPickMissionEvent& answered);

  std::shared_ptr<QelTutorialData> mData;
  DataDlg mDlg;
  std::shared_ptr<ScriptFunction> mFunc;  // told as mDlg is
  DESCRIBED(QelTutorialManager)
};

}  // namespace QelTut
