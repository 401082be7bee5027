#include "battle/units/NPC.h"

DESCRIBE(NPC, QELAvatar) {}

void NPC::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void NPC::StateWork() { NOT_BUILT(); }

DESCRIBE(Worker, NPC) {}

void Worker::FindTarget() { NOT_BUILT(); }

void Worker::ArriveAtDestination() { NOT_BUILT(); }

void Worker::hut(Hut* /*hut*/) { NOT_BUILT(); }

DESCRIBE(Farmer, NPC) {}

void Farmer::FindTarget() { NOT_BUILT(); }

void Farmer::ArriveAtDestination() { NOT_BUILT(); }
