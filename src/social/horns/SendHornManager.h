// Blows horns, free ones first, and counts those that are left.
#pragma once

class SendHornEvent;
// A nested type cannot be declared ahead without its class, so the reply of a horn goes by this
// outer name here; the .cpp writes it as SendHornEvent::HornData.
struct SendHornEvent_HornData;

namespace QuvData {
struct HornGiftPlayerData;
struct HornGiftPlayerDataMessage;
}  // namespace QuvData

// The values index two tables in SendHorn, so they must run from 0 without gaps; a new kind also
// needs an item code in DESCRIBE_ENUM.
enum class SendHornManager_HornType : int {
  askHorn = 0,
  inviteHorn = 1,
  provokeHorn = 2,
  worldHorn = 3
};

class SendHornManager : public Object {
 public:
  using HornType = SendHornManager_HornType;
  enum class RecruitTypeSk : int { Legacy = 1, Pvp = 2, Cash = 3 };
  using PreviewDlg =
      Delegate<void(const std::vector<std::shared_ptr<QuvData::HornGiftPlayerData>>&)>;

  // Called when the free count changes, when a horn is refused and after a gift has been posted.
  Event<> onFreeHornChanged;

  static SendHornManager* instance();  // made on first use
  static bool IsCreated();
  void GetFreeHorn(const Action& callback);
  void SendHorn(HornType type, const std::string& message);
  // Does nothing unless player().FreeHorn is above 0, which GetFreeHorn fills in.
  void SendHornUseFree(const std::string& message);
  void SendRecruit(int type, const std::string& message);  // 101 an alliance, 102 a player
  void InitHornNumber();
  // Reads the bag at each call, while the four getters below return what InitHornNumber last
  // stored.
  int GetHornNumber(const std::string& item_code) const;
  int AskHornNumber() const { return askHornNumber; }
  int InviteHornNumber() const { return inviteHornNumber; }
  int ProvokeHornNumber() const { return provokeHornNumber; }
  int WorldHornNumber() const { return worldHornNumber; }
  void NotifyChanged() { onFreeHornChanged(); }
  void Clear();  // forgets who listens

  // Points first, then level: the reverse of SendHornGiftEvent::SetData.
  void SendHornGift(const std::string& item_code, int player_achieve_point_required,
                    int player_level_required, int job_type);
  void GetHornGiftPreviewList(const PreviewDlg& callback);
  void AcceptHornGiftPlayer(const QuvData::HornGiftPlayerData& player, const Action& callback);
  void AcceptHornGiftPlayer(const QuvData::HornGiftPlayerDataMessage& player,
                            const Action& callback);

 private:
  int askHornNumber = 0, inviteHornNumber = 0, provokeHornNumber = 0, worldHornNumber = 0;
  void Blow(const std::shared_ptr<SendHornEvent>& horn);
  void Take(const SendHornEvent_HornData& reply);
  void Accept(const std::string& messageId, const std::string& uid, const Action& callback);
  DESCRIBED(SendHornManager)
};
