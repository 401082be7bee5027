#include "devtools/self_checks/NetworkTest.h"

#include "engine/time/Routine.h"

namespace SkrelFramework {

DESCRIBE(NetworkTest) {}

void NetworkTest::Test() { NOT_BUILT(); }

Routine NetworkTest::LaterOpenWeb(std::string /*url*/) { NOT_BUILT(); }

}  // namespace SkrelFramework
