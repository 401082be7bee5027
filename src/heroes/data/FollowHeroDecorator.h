// Makes heroes follow others, for one player. What the server answers becomes the new list of
// relations.
#pragma once

struct PlayerData;

namespace QuvData {

class ZVFollowDataEvent;
struct PlayerDataExtra;
struct ServerFollowData;

class FollowHeroDecorator : public std::enable_shared_from_this<FollowHeroDecorator> {
 public:
  // Called when the server has agreed. None when following is switched off, or there was nothing
  // to do.
  using FollowDlg = Delegate<void(const std::shared_ptr<ServerFollowData>& reply)>;

  static constexpr const char* cMaxFollowHerosKey = "MaxFollowHeros";

  explicit FollowHeroDecorator(const std::shared_ptr<PlayerData>& data) : mData(data) {}

  std::shared_ptr<PlayerDataExtra> PlayerExtra() const;
  int MaxFollowHeros() const;
  int CurFollowHeros() const;

  void SendAddFollowEvent(int master_hero_id, int follow_hero_id, const FollowDlg& onDone);
  void SendRemoveFollowByMasterHid(int master_hero_id, const FollowDlg& onDone);
  void SendRemoveFollowByFollowHid(int follow_hero_id, const FollowDlg& onDone);

 private:
  void Send(const std::shared_ptr<ZVFollowDataEvent>& evt, const FollowDlg& onDone);
  void OnFollowEventReceived(const std::shared_ptr<ServerFollowData>& reply,
                             const FollowDlg& onDone);

  std::weak_ptr<PlayerData> mData;  // which holds this
  DESCRIBED(FollowHeroDecorator)
};

}  // namespace QuvData
