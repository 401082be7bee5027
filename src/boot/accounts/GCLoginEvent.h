// Ties the game of this device to an account of a social network or game service. The reply says
// what both sides are bound to already:
//   1 neither to anything    2 to each other
//   3 this device to another account    4 both, to others    5 the account to another game
#pragma once

#include "net/requests/ZVSnsEvent.h"

class GCLoginEvent : public ZVSnsEvent {
 public:
  std::string sns_uid, device_token_id;
  bool isloginSuccessd = false;
  std::string sns_bind_uid;      // the player to whom the account belongs, when it is another one
  std::string server_device_id;  // of the account's game

  void setData();
  void getData();
  int GetSnsIdStatus() const { return SnsIdStatus; }

 private:
  static constexpr const char* api_name = "api.loginSocial";

  int SnsIdStatus = 0;
  DESCRIBED(GCLoginEvent)
};

struct GCLoginAdvEvent_RetData {
  int state = 0;  // as above
  std::string bind_device_id;
  DESCRIBED(GCLoginAdvEvent_RetData)
};

class GCLoginAdvEvent : public ZVSnsEvent {
 public:
  using RetData = GCLoginAdvEvent_RetData;

  std::string sns_uid, device_token_id;

  void SetData();
  const std::shared_ptr<RetData>& Data();

 private:
  static constexpr const char* api_name = "api.loginGameCenter";

  std::shared_ptr<RetData> mData;
  DESCRIBED(GCLoginAdvEvent)
};

// Binds the account to a new game, which this device plays from then on.
class CreateNewGameEvent : public ZVSnsEvent {
 public:
  std::string sns_uid, device_token_id;

  void setData();

 private:
  static constexpr const char* api_name = "api.loginSocial";
  DESCRIBED(CreateNewGameEvent)
};
