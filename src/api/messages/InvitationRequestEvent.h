// Players who bring others into the game are rewarded for each stage that those reach.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// The code of the player who brought this one.
class InvitationInputEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& code);
  void getData();
  int getResult();
  int getGem();

 private:
  static constexpr const char* api_name = "invite.checkInviteCode";
  DESCRIBED(InvitationInputEvent)
};

// This player's own code, and whom it has brought.
class InvitationRequestEvent : public ZVSnsEvent {
 public:
  void setData() {}  // no parameters
  void getData();

 private:
  static constexpr const char* api_name = "invite.getInviteInfo";
  DESCRIBED(InvitationRequestEvent)
};

class InvitationRewardEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& id, int stage);
  int getResult();
  int getGem();

 private:
  static constexpr const char* api_name = "invite.getInviteAward";
  DESCRIBED(InvitationRewardEvent)
};
