/*
 * Gives two heroes, Guanyu and Liubei, method bodies that consist of NOT_BUILT alone, so none of
 * them uses its arguments or passes the call on to Hero.
 */
#include "battle/units/Guanyu.h"

DESCRIBE(Guanyu, Hero) {}

void Guanyu::Clear() { NOT_BUILT(); }

void Guanyu::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Guanyu::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Guanyu::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void Guanyu::StateAttack() { NOT_BUILT(); }

DESCRIBE(Liubei, Hero) {}

void Liubei::Clear() { NOT_BUILT(); }

void Liubei::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Liubei::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Liubei::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void Liubei::StateAttack() { NOT_BUILT(); }

void Liubei::StateSkill() { NOT_BUILT(); }
