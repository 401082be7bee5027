#include "devtools/panels/AutoNewApiTest.h"

DESCRIBE(AutoNewApiTest, Component) {}

Ref<AutoNewApiTest> AutoNewApiTest::Instance() { NOT_BUILT(); }

void AutoNewApiTest::onWake() { NOT_BUILT(); }

void AutoNewApiTest::onStart() { NOT_BUILT(); }

void AutoNewApiTest::onFrame() { NOT_BUILT(); }

void AutoNewApiTest::SetErrCnt(const std::string& /*text*/) { NOT_BUILT(); }

void AutoNewApiTest::SendEvent() { NOT_BUILT(); }

void AutoNewApiTest::OnCustomTestReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

DESCRIBE(AutoNewApiTest::CustomTestApi, ZVSnsEvent) { CONSTANTS(api_name); }

void AutoNewApiTest::CustomTestApi::decode() { NOT_BUILT(); }
