// Goes on after the login to a social network or game service: it asks the backend what the account
// and this device are bound to, and offers to switch to the account's game.
#pragma once

#include "engine/object/Component.h"
#include "net/requests/ZVSnsEvent.h"

struct GCLoginAdvEvent_RetData;

class SnsLoginManager : public Component {
 public:
  static Ref<SnsLoginManager> instance();

  void OnClickSnsLoginOK(const std::string& snsId, int siteId);
  void OnCompleteLoginHandle(bool /*success*/) {}
  void LoginAdvWithGameCenterID();
  void LoginWithGameCenterID();
  void CreateNewGame();
  void UpdateDeviceToken();
  void RebindDeviceID();
  static void
  SaveBase();  // before another game takes its place; before the home scene there is none
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& evt);

  // Answers of the dialogs; false does nothing.
  void OnClickCreateNewGame(bool ret);
  void OnClickUseNewSnsIDGame(bool ret);
  void OnClickUseNewSnsIDGameNotBind(bool ret);
  void OnClickLostData(bool ret);

  void onWake() override;
  void onStart() override;
  void onDestroy() override;

 private:
  void OnLogin(const GCLoginAdvEvent_RetData& data);

  std::string mBoundDevice;  // of the game that the account belongs to, until the player decides
  std::string targetUID;
  DESCRIBED(SnsLoginManager)
};

// Values that a social network hands over as JSON. They are never sent.
class SnsPortLoginEvent : public ZVSnsEvent {
 public:
  static constexpr const char* KEY_UID = "uid";

  SnsPortLoginEvent() = default;
  explicit SnsPortLoginEvent(const std::string& json);

  std::string SnsUid;
  DESCRIBED(SnsPortLoginEvent)
};

class SnsPortFriendsEvent : public ZVSnsEvent {
 public:
  static constexpr const char* KEY_FRIENDS = "friends";

  SnsPortFriendsEvent() = default;
  explicit SnsPortFriendsEvent(const std::string& json);

  std::string SnsFriends;
  DESCRIBED(SnsPortFriendsEvent)
};
