// Sends many requests, one after another, through the chosen transport and counts the answers.
#pragma once

#include "engine/object/Component.h"
#include "net/requests/ZVSnsEvent.h"

// Keeps the typed text apart from the numbers of the run: typing changes nothing until StartTest
// parses it.
class AutoNewApiTest : public Component {
 public:
  struct CustomTestApi : ZVSnsEvent {
    void decode() override;

   private:
    static constexpr const char* api_name = "api.postHeartBeat";
    DESCRIBED(CustomTestApi)
  };

  static Ref<AutoNewApiTest> Instance();
  void onWake() override;
  void onStart() override;
  void onFrame() override;
  // Keeps only the latest message, while the count goes up with each call.
  void SetErrCnt(const std::string& text);

 private:
  std::string mUseApi = "0", mInputCnt = "1000";
  // Starts equal to the number in mInputCnt, so that the panel agrees with its field before the
  // first test.
  int totalCount = 1000, mCurCnt = 0, mErrCnt = 0;
  std::string mErrMsg;

  void StartTest();
  void SendEvent();
  void OnCustomTestReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  DESCRIBED(AutoNewApiTest)
};
