#include "battle/units/Centurion.h"

DESCRIBE(Centurion, Hero) {}

void Centurion::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Centurion::StateDestory(int /*senderID*/) { NOT_BUILT(); }

DESCRIBE(Zhangfei, Hero) {}

void Zhangfei::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

void Zhangfei::StateDestory(int /*senderID*/) { NOT_BUILT(); }
