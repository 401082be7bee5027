#include "devtools/testers/ProgramWindowTest.h"

namespace QuvUI {

DESCRIBE(ProgramWindowTest, Component) {}

Ref<ProgramWindowTest> ProgramWindowTest::Instance() { NOT_BUILT(); }

void ProgramWindowTest::Open() { NOT_BUILT(); }

void ProgramWindowTest::ChangeTitle(const std::string& /*title*/) { NOT_BUILT(); }

void ProgramWindowTest::ChangeICON(const std::string& /*icon*/) { NOT_BUILT(); }

void ProgramWindowTest::onDestroy() { NOT_BUILT(); }

}  // namespace QuvUI
