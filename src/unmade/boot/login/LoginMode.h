// LoginModeEx does this now.
// The older login scene: the same login, as a fixed sequence of requests.
#pragma once

#include "boot/login/LoginScene.h"

class LoginTask;
class ZVSnsEvent;

class LoginMode : public LoginScene {
 public:
  // From LoginGetItems to LoginWaitSinglePlayData the states come in pairs, a Get state with an
  // odd value and its Wait state with the next even one, as LoginGetMapData at 15 and
  // LoginWaitGetMapData at 16. No state has the value 5, so adding one to LoginWaiting would not
  // reach LoginWaitSocket.
  enum class LoginStatus : int {
    LoginNone = 0,
    LoginSelectServer = 1,
    LoginInit = 2,
    LoginWaitGD = 3,
    LoginWaiting = 4,
    LoginWaitSocket = 6,
    LoginGetItems = 7,
    LoginWaitGetItems = 8,
    LoginGetUserData = 9,
    LoginWaitGetUserData = 10,
    LoginGetAccelerateItems = 11,
    LoginWaitAccelerateItems = 12,
    LoginGetUpwardsConfig = 13,
    LoginWaitGetUpwardsConfig = 14,
    LoginGetMapData = 15,
    LoginWaitGetMapData = 16,
    LoginGetMissionData = 17,
    LoginWaitMissionData = 18,
    LoginGetNewerMissionData = 19,
    LoginWaitNewerMissionData = 20,
    LoginGetSinglePlayData = 21,
    LoginWaitSinglePlayData = 22,
    LoginComplete = 23,
    LoginError = 24
  };

  void CheckUser();
  void LoginOver();
  void SelectServer();
  void StartLogin();
  void checkBinding();
  void setVersion(bool checked);
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);
  void onLoadItemComplete(int result);
  void LoadAccelerateItems(int result);

  void onStart() override;
  void onFrame() override;
  void onDestroy() override;

 private:
  void RunState();
  void OnReply(ZVSnsEvent& evt);
  void OnDeviceLogin(DTLoginEvent& evt);
  void LoadTables();
  void OnTablesLoaded(const std::shared_ptr<LoginTask>& task);
  void Enter();  // the home base

  // Starts at LoginNone, the lowest value; the two ends of the sequence, LoginComplete and
  // LoginError, have the highest ones.
  LoginStatus loginStatus = LoginStatus::LoginNone;
  DESCRIBED(LoginMode)
};
