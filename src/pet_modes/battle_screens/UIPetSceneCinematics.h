// A scene over a pet battle: step after step, the game waiting meanwhile if the scene says so.
#pragma once

#include "engine/object/Component.h"
#include "pet_modes/battle_screens/UIPetCinematicsStep.h"

class Routine;

namespace QelPet {

class UIPetSceneCinematics : public Component, public ICinematicsMaster {
 public:
  Ref<Node> uiRoot;
  Ref<Node> goCk;  // takes the clicks
  std::vector<Ref<UIPetCinematicsStep>> steps;
  bool mStopTime = false;
  float delay = 0;

  static Ref<UIPetSceneCinematics> Open(const std::string& uiResName, const Action& callback);
  static void Close();
  static bool InTutorial();
  static void SendCinematicsEvent(int sk);

  void Enter();
  void Exit();
  void OnCinematicsEndClick();
  void OnEntranceClick();
  void AddCinematicsObserver(ICinematicsObserver* observer) override;
  void RemoveCinematicsObserver(ICinematicsObserver* observer) override;
  void onDestroy() override;

 private:
  Routine Begin();
  void NextStep();
  void RestoreTime();

  int mCurStep = 0;
  float mStartTimeScale = -1;  // not changed yet
  Action mFinishDlg;
  std::vector<ICinematicsObserver*> mObservers;
  DESCRIBED(UIPetSceneCinematics)
};

}  // namespace QelPet
