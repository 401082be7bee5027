// Fights beside a hero.
#pragma once

class Hero;
class QELObject;

struct Hero_ISlave {
  virtual ~Hero_ISlave() = default;
  virtual void SetMaster(Hero* master) = 0;                               // none: it is on its own
  virtual void OnMasterChanged(bool canBeAttack, QELObject* target) = 0;  // what the master does
  DESCRIBED(Hero_ISlave)
};
