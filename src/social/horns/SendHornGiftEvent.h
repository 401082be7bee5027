// Horn gifts: to post one, to answer one, to see who answered, and to accept him.
#pragma once

#include "net/requests/BaseServerData.h"
#include "net/requests/ZVSnsEvent.h"

namespace EWarEvent {
struct Data;
}  // namespace EWarEvent

namespace Inv {
struct Item;
}  // namespace Inv

namespace QuvData {
struct HornGiftPlayerData;
}  // namespace QuvData

namespace QuvData {

// Not a BaseServerData, so it has no ShowMessage: SendHornManager shows msg itself, and only if it
// is not empty.
struct ServerUsedHornGiftData {
  int code = 0;
  // May be null, and is then not passed on to the inventory.
  std::shared_ptr<Inv::Item> used_item;  // the gift, as it is now
  std::string msg;
  DESCRIBED(ServerUsedHornGiftData)
};

// Offers a horn as a gift, with the level, the achievement points and the job asked of applicants.
class SendHornGiftEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& item_code, int player_level_required,
               int player_achieve_point_required, int job_type, const std::string& message);
  std::shared_ptr<ServerUsedHornGiftData> Data();

 private:
  static constexpr const char* api_name = "unionemploy.sendRequest";
  DESCRIBED(SendHornGiftEvent)
};

// Answers a gift; the id of its message is all that the backend is told here.
class ApplyHornGiftRequestEvent : public ZVSnsEvent {
 public:
  struct ServerApplyData : BaseServerData {
    DESCRIBED(ServerApplyData)
  };

  void SetData(const std::string& message_id);
  const std::string& MessageId() const { return mMessageId; }
  std::shared_ptr<ServerApplyData> Data();

 private:
  static constexpr const char* api_name = "unionemploy.applyRequest";
  std::string mMessageId;
  DESCRIBED(ApplyHornGiftRequestEvent)
};

class GetHornGiftPreviewEvent : public ZVSnsEvent {
 public:
  struct ServerApplyPreviewData : BaseServerData {
    // Shared pointers let this header do with the forward declaration of HornGiftPlayerData; code
    // that reads an entry must include its header.
    std::vector<std::shared_ptr<HornGiftPlayerData>> apply_list;
    DESCRIBED(ServerApplyPreviewData)
  };

  std::shared_ptr<ServerApplyPreviewData> Data();

 private:
  static constexpr const char* api_name = "unionemploy.showApplyList";
  DESCRIBED(GetHornGiftPreviewEvent)
};

// Accepts one applicant. It takes both ids, since one gift can have several applicants: message_id
// names the gift and apply_uid the player.
class AcceptHornGiftEvent : public ZVSnsEvent {
 public:
  struct ServerAcceptData : BaseServerData {
    DESCRIBED(ServerAcceptData)
  };

  void SetData(const std::string& message_id, const std::string& apply_uid);
  std::shared_ptr<ServerAcceptData> Data();

 private:
  // Private, yet made known to the type description by CONSTANTS in the .cpp, as in the other
  // three requests.
  static constexpr const char* api_name = "unionemploy.acceptApply";
  DESCRIBED(AcceptHornGiftEvent)
};

}  // namespace QuvData
