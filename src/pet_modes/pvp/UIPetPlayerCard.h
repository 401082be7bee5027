// A player in lists of pet battles, with the replay of his last one.
#pragma once

#include "core/files/FileDownloadManager.h"
#include "ui/lists/ScrollItem.h"

class Label;
class PlayerAvatar;
struct PlayerRankData;

namespace QelPet {
struct PlayerInfo;
struct PlayerPetPvpData;
}  // namespace QelPet

namespace QelPet {

// The base ScrollItem makes it a row of a list, and IFileDownload lets the download manager report
// back to it.
class UIPetPlayerCard : public ZVTools::ScrollItem, public ZVTools::IFileDownload {
 public:
  using PvpDlg = Delegate<void(const std::shared_ptr<PlayerPetPvpData>&)>;
  using DataDlg = Delegate<void(const Value&)>;

  Ref<PlayerAvatar> mAvatar;
  Ref<Label> txtRank, txtNickname, txtScore;
  Ref<Node> goSel;
  // When the layout leaves it unset, the Init for ranking rows looks it up by name.
  Ref<Node> btnReplay;

  using ZVTools::ScrollItem::Init;
  void Init(const std::shared_ptr<PlayerPetPvpData>& side, const PvpDlg& callback);
  void Init(const std::shared_ptr<PlayerRankData>& row);
  void RefreshAvatar(const std::shared_ptr<PlayerInfo>& info, const DataDlg& callback);
  // Draws from what the Init calls stored, so it can be called again after isSelected of the
  // shared battle side has changed.
  void RefreshUI();
  void OnClick();
  void OnReplayClick();
  void OnFileDownloadFinished(const std::string& fName, const std::optional<std::string>& text,
                              const std::optional<std::string>& bts, const Value& args) override;

 private:
  // Shared by RefreshAvatar and RefreshUI; it leaves the score alone.
  void ShowInfo(const PlayerInfo& info);

  std::shared_ptr<PlayerPetPvpData> mPvpData;
  PvpDlg mDlg;
  DataDlg mDtDlg;
  std::shared_ptr<PlayerRankData> mRankData;
  // Empty when no download is under way; it is compared with the address to stop a second request.
  std::string mLoading;  // the replay that is being fetched
  DESCRIBED(UIPetPlayerCard)
};

}  // namespace QelPet
