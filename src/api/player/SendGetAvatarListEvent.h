// The avatars, frames and titles that the player owns, and the choice of one of each.
#pragma once

#include "net/requests/ZVSnsEvent.h"

// Declares three requests that list what a player owns and three that choose one of it. Each list
// event has a record for one entry and a record for the whole reply, and each set event has a
// record that tells what is in use afterwards. Data gives that record once the reply is there. The
// kinds are kept apart, each with its own api name and keys, so a change to one usually has to be
// repeated in the others.
class SendGetAvatarListEvent : public ZVSnsEvent {
 public:
  struct AvatarData {
    int id = 0;
    int expiration = -1;  // seconds since 1970; -1 for never
    DESCRIBED(AvatarData)
  };
  // The code starts at 0, so a reply without one looks like success with whatever entries it
  // brought.
  struct GetAvatarData {
    int code = 0;
    std::vector<AvatarData> avatar_list;
    DESCRIBED(GetAvatarData)
  };

  std::shared_ptr<GetAvatarData> Data();

 private:
  static constexpr const char* api_name = "api.getAvatarList";
  DESCRIBED(SendGetAvatarListEvent)
};

class SendGetFrameListEvent : public ZVSnsEvent {
 public:
  struct AvatarFrameData {
    int id = 0;
    // Starts at -1, as for avatars, so an entry without a time does not look expired.
    int expiration = -1;
    DESCRIBED(AvatarFrameData)
  };
  struct GetAvatarFrameData {
    int code = 0;
    std::vector<AvatarFrameData> avatar_frame_list;
    DESCRIBED(GetAvatarFrameData)
  };

  std::shared_ptr<GetAvatarFrameData> Data();

 private:
  static constexpr const char* api_name = "api.getAvatarFrameList";
  DESCRIBED(SendGetFrameListEvent)
};

class SendGetTitleListEvent : public ZVSnsEvent {
 public:
  struct AvatarTitleData {
    int id = 0;
    int expiration = -1;
    // The text of the title, which comes from the backend with the entry.
    std::string title;
    DESCRIBED(AvatarTitleData)
  };
  struct GetAvatarTitleData {
    int code = 0;
    std::vector<AvatarTitleData> avatar_title_list;
    DESCRIBED(GetAvatarTitleData)
  };

  std::shared_ptr<GetAvatarTitleData> Data();

 private:
  static constexpr const char* api_name = "api.getAvatarTitleList";
  DESCRIBED(SendGetTitleListEvent)
};

class SendSetAvatarEvent : public ZVSnsEvent {
 public:
  struct SetAvatarData {
    int code = 0;
    // Stays -1 when the reply names no avatar, so check the code and this value before applying
    // it.
    int avatar = -1;  // in use now
    DESCRIBED(SetAvatarData)
  };

  void SetRequestData(int id);
  std::shared_ptr<SetAvatarData> Data();

 private:
  static constexpr const char* api_name = "api.setAvatar";
  DESCRIBED(SendSetAvatarEvent)
};

class SendSetFrameEvent : public ZVSnsEvent {
 public:
  struct SetAvatarFrameData {
    int code = 0;
    // As with avatars, -1 means that the reply named no frame.
    int avatar_frame = -1;
    DESCRIBED(SetAvatarFrameData)
  };

  void SetRequestData(int id);
  std::shared_ptr<SetAvatarFrameData> Data();

 private:
  static constexpr const char* api_name = "api.setAvatarFrame";
  DESCRIBED(SendSetFrameEvent)
};

class SendSetTitleEvent : public ZVSnsEvent {
 public:
  struct SetAvatarTitleData {
    int code = 0;
    int avatar_title = -1;
    std::string title;
    DESCRIBED(SetAvatarTitleData)
  };

  // Has to be called before sending, as the request has no id otherwise.
  void SetRequestData(int id);
  std::shared_ptr<SetAvatarTitleData> Data();

 private:
  static constexpr const char* api_name = "api.setAvatarTitle";
  DESCRIBED(SendSetTitleEvent)
};
