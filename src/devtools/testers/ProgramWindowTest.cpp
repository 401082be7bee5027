/*
 * Keeps one window component on the script host, reachable through Instance() once Open() has run.
 */
#include "devtools/testers/ProgramWindowTest.h"

#include "engine/object/Node.h"
#include "scripting/SkrelManager.h"

namespace QuvUI {

DESCRIBE(ProgramWindowTest, Component) { FUNCTIONS(Instance, Open, ChangeTitle, ChangeICON); }

Ref<ProgramWindowTest> ProgramWindowTest::Instance() { return *live<ProgramWindowTest>; }

void ProgramWindowTest::Open() {
  // Adds the component only while the live slot is empty, so repeated calls change nothing.
  if (!*live<ProgramWindowTest>)
    *live<ProgramWindowTest> = SkrelFramework::SkrelManager::Instance()->add<ProgramWindowTest>();
}

}  // namespace QuvUI
