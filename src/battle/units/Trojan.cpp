#include "battle/units/Trojan.h"

DESCRIBE(Trojan, Army) {}

void Trojan::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Trojan::FindTarget() { NOT_BUILT(); }

void Trojan::StateDestory(int /*senderID*/) { NOT_BUILT(); }

void Trojan::StateReplayDestroy(QELMessage* /*message*/) { NOT_BUILT(); }

void Trojan::AttackDelegate() { NOT_BUILT(); }

Ref<Wall> Trojan::GetOptimizedClosestWallOnLine(const MapPos& /*startPos*/) { NOT_BUILT(); }

Ref<Wall> Trojan::GetClosestWallOnLine(const MapPos& /*startPos*/) { NOT_BUILT(); }

bool Trojan::SearchSurround(Direct /*direct*/, const MapPos& /*targetPos*/, int /*i*/,
                            Ref<QELObject>& /*target*/) const {
  NOT_BUILT();
}
