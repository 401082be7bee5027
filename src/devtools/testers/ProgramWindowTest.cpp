#include "devtools/testers/ProgramWindowTest.h"

#include "engine/object/Node.h"
#include "scripting/SkrelManager.h"

namespace QuvUI {

DESCRIBE(ProgramWindowTest, Component) { FUNCTIONS(Instance, Open, ChangeTitle, ChangeICON); }

static Static<Ref<ProgramWindowTest>> live;

Ref<ProgramWindowTest> ProgramWindowTest::Instance() { return *live; }

void ProgramWindowTest::Open() {
  if (!*live) *live = SkrelFramework::SkrelManager::Instance()->add<ProgramWindowTest>();
}

}  // namespace QuvUI
