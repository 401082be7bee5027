// Turns messages into what a hero does in battle.
#pragma once

#include "game/objects/QELStateMachine.h"

class Hero;
struct QELMessage;
enum QELStateID : int;

class HeroStateMachine : public QELStateMachine {
 public:
  bool Process(QELStateID state, QELMessage* message) override;
  void SetHero(const Ref<Hero>& hero) { mHero = hero; }
  void onWake() override;

 private:
  Ref<Hero> mHero;
  DESCRIBED(HeroStateMachine)
};
