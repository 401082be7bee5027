#include "battle/units/Athena.h"

DESCRIBE(Athena, Hero) {}

void Athena::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Cleopatra, Hero) {}

void Cleopatra::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Crassus, Hero) {}

void Crassus::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Crixus, Hero) {}

void Crixus::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }

DESCRIBE(Xiaoqiao, Hero) {}

void Xiaoqiao::Init(const std::shared_ptr<ObjectData>& /*data*/) { NOT_BUILT(); }
