#include "battle/units/Anthony.h"

DESCRIBE(Anthony, Hero) {}

void Anthony::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Anthony::StateAttack() { NOT_BUILT(); }

DESCRIBE(Mercenary, Hero) {}

void Mercenary::Clear() { NOT_BUILT(); }

void Mercenary::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Mercenary::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Mercenary::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void Mercenary::StateAttack() { NOT_BUILT(); }
