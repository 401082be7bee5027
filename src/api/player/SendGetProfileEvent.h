// The player's profile and name.
#pragma once

#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

// Declares the request for a player's profile and two requests that send a name. The profile has
// no parameters, while the name requests need theirs set before they are sent. Their replies build
// on BaseServerData and add the name that the backend gives back.
struct SendGetProfileEvent_GetProfileData {
  int code = 0;
  int avatar = 0;
  int avatar_frame = 0;
  int avatar_title = 0;
  int is_name_changed = 0;
  std::string title;
  DESCRIBED(SendGetProfileEvent_GetProfileData)
};

class SendGetProfileEvent : public ZVSnsEvent {
 public:
  using GetProfileData = SendGetProfileEvent_GetProfileData;

  std::shared_ptr<GetProfileData> Data();

 private:
  static constexpr const char* api_name = "api.getProfile";
  DESCRIBED(SendGetProfileEvent)
};

class SendChangeNameEvent : public ZVSnsEvent {
 public:
  // Take the name from here and not from the request, since this is the one that counts.
  struct ChangeNameData : QuvData::BaseServerData {
    std::string nickname;     // in use now
    int is_name_changed = 0;  // the player has changed it before
    DESCRIBED(ChangeNameData)
  };

  void SetRequestData(const std::string& name);
  std::shared_ptr<ChangeNameData> Data();

 private:
  static constexpr const char* api_name = "player.changeName";
  DESCRIBED(SendChangeNameEvent)
};

namespace QuvData {

struct ServerNickNameData : BaseServerData {
  std::string nickname;
  DESCRIBED(ServerNickNameData)
};

// The first name, which the player chooses in the tutorial.
class SendCheckNameEvent : public ZVSnsEvent {
 public:
  // Uses the same key, "nickname", as a change of name; the api name tells the two apart.
  void SetData(const std::string& nname);
  std::shared_ptr<ServerNickNameData> Data();

 private:
  static constexpr const char* api_name = "player.checkNickNameFromTutorial";
  DESCRIBED(SendCheckNameEvent)
};

}  // namespace QuvData
