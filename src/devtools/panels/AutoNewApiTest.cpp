/*
 * Draws a small panel that sends a chosen number of test requests in a chain. StartTest takes over
 * the typed mode and count and sends the first request; each answer then reaches
 * OnCustomTestReceived, which sends the next until the count is reached. onFrame shows the
 * counters as they change.
 */
#include "devtools/panels/AutoNewApiTest.h"

#include "engine/object/Scene.h"
#include "engine/widgets/DebugGui.h"
#include "game/AtHand.h"
#include "net/requests/AskBackend.h"
#include "net/requests/ZVSnsConfig.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGameManager.h"

DESCRIBE(AutoNewApiTest, Component) {}

Ref<AutoNewApiTest> AutoNewApiTest::Instance() { return *live<AutoNewApiTest>; }

void AutoNewApiTest::onWake() { *live<AutoNewApiTest> = this; }

void AutoNewApiTest::onStart() { mUseApi = std::to_string(ZVSnsConfig::Instance()->useNewApi); }

void AutoNewApiTest::onFrame() {
  DebugGui::panel(*this, [this] {
    DebugGui::space(50);
    // The field returns the text as edited, which is kept in the member so that it is still there
    // in the next frame.
    mUseApi = DebugGui::textField(mUseApi, 100);
    mInputCnt = DebugGui::textField(mInputCnt, 100);
    DebugGui::label(fmt::format("CurCnt={},totalCount={}", mCurCnt, totalCount));
    if (const auto* session = Scene::first<SnsGameManager>())
      DebugGui::label("LeftTime=" + text::shown(session->LeftCmdTime()));
    DebugGui::label(fmt::format("Error Cnt={},msg={}", mErrCnt, mErrMsg));
    if (DebugGui::button("Test")) StartTest();
  });
}

// What is no number counts as 0; one request is sent all the same.
void AutoNewApiTest::StartTest() {
  int mode = 0;
  text::parse(mUseApi, mode);
  ZVSnsProxy::Instance()->SetSnsNewApiMode(mode);
  // Shows the mode read back from the configuration, not the typed text, so the tip tells what is
  // in force.
  showTip("UseApi=" + std::to_string(ZVSnsConfig::Instance()->useNewApi));
  if (!text::parse(mInputCnt, totalCount)) totalCount = 0;
  mCurCnt = mErrCnt = 0;
  SendEvent();
}

void AutoNewApiTest::SetErrCnt(const std::string& text) {
  mErrMsg = text;
  ++mErrCnt;
}

void AutoNewApiTest::SendEvent() {
  askInBackgroundFor(std::make_shared<CustomTestApi>(),
                     {this, &AutoNewApiTest::OnCustomTestReceived});
}

void AutoNewApiTest::OnCustomTestReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  // With a count of 3, the first two answers each send another request and the third ends the
  // chain.
  if (++mCurCnt < totalCount) SendEvent();
}

DESCRIBE(AutoNewApiTest::CustomTestApi, ZVSnsEvent) { CONSTANTS(api_name); }

void AutoNewApiTest::CustomTestApi::decode() {
  ZVSnsEvent::decode();
  showTip("recvpostUpdate");
}
