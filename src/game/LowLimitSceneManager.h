// The scene managers of all modes without a battle: the home base, visits, the layout editor, the
// wonder map. They select objects, and count what the player can take into a battle.
#pragma once

#include "game/SceneManager.h"

class Node;
class QELObject;
enum QELObjectID : int;

class LowLimitSceneManager : public SceneManager {
 public:
  using ArmyCounts = Dictionary<QELObjectID, int>;

  void AttachStateMachine(QELObject* object) override;
  virtual void UpdateBuildingOperate() = 0;  // the buttons for what is selected

  void Select(Node* object);
  void UnSelect();
  ArmyCounts GetMilitary();
  void AddCampMilitary(ArmyCounts& counts);
  ArmyCounts GetMilitaryForBattle(const std::vector<QELObjectID>& kinds);  // none allows all
  bool HasArmy();
  bool HasHero();
  DESCRIBED(LowLimitSceneManager)
};
