/*
 * Shows a player from one of three sources: a side of a pet battle, a row of the championship
 * ranking, or plain player info. The entry points store their source and draw it, and a click
 * hands the stored battle side and player info to their callbacks. For ranking rows the replay
 * button starts a download; its result is checked for size, unpacked and played, and a replay that
 * starts closes the qualifiers screen.
 */
#include "pet_modes/pvp/UIPetPlayerCard.h"

#include "alliance/guild/GuildRankData.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "net/requests/ZVSnsProxy.h"
#include "pet_modes/battle/PetReplayManager.h"
#include "pet_modes/battle/PlayerPetPvpData.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/pvp/UIPetQualifiers.h"
#include "pets/collection/PlayerInfo.h"
#include "social/profile/PlayerAvatar.h"

namespace QelPet {

DESCRIBE(UIPetPlayerCard, ZVTools::ScrollItem, ZVTools::IFileDownload) {
  PARTS(mAvatar, txtRank, txtNickname, txtScore, goSel, btnReplay);
  HANDLERS(OnClick, OnReplayClick);
}

// Lets one card class serve layouts that lack some of the labels: a missing one is skipped.
static void write(const Ref<Label>& label, const std::string& text) {
  if (label) label->text(text);
}

void UIPetPlayerCard::Init(const std::shared_ptr<PlayerPetPvpData>& side, const PvpDlg& callback) {
  mPvpData = side;
  mDlg = callback;
  RefreshUI();
}

void UIPetPlayerCard::Init(const std::shared_ptr<PlayerRankData>& row) {
  if (!btnReplay) btnReplay = node().findBelow("btnReplay");
  // Hidden first because a reused row may still show the button of another player; RefreshUI
  // brings it back only if this row has a replay address.
  if (btnReplay) btnReplay->active(false);
  mRankData = row;
  RefreshUI();
}

void UIPetPlayerCard::RefreshAvatar(const std::shared_ptr<PlayerInfo>& info,
                                    const DataDlg& callback) {
  // Without info the card keeps its former player and callback.
  if (!info) return;
  mTgtData = info;
  mDtDlg = callback;
  ShowInfo(*info);
}

void UIPetPlayerCard::ShowInfo(const PlayerInfo& info) {
  showPlayer(mAvatar, info.avatar, info.avatar_frame);
  write(txtRank, info.StrRank() + ".");
  write(txtNickname, info.nickname);
}

void UIPetPlayerCard::RefreshUI() {
  // If both sources are set, the battle side is drawn last, so its avatar, rank and name win while
  // the score stays that of the ranking row.
  if (mRankData) {
    showPlayer(mAvatar, mRankData->PlayerAvatar, mRankData->PlayerAvatarFrame);
    write(txtRank, fmt::format("{}.", mRankData->Rank));
    write(txtNickname, mRankData->NickName);
    write(txtScore, std::to_string(mRankData->score));
    if (btnReplay && !mRankData->replay_url.empty()) btnReplay->active(true);
  }
  if (!mPvpData) return;
  if (mPvpData->info) ShowInfo(*mPvpData->info);
  if (goSel) goSel->active(mPvpData->isSelected);
}

void UIPetPlayerCard::OnClick() {
  // Copied before mDlg runs, since that call may lead to a new mDtDlg; the second call still
  // reaches the callback that was set at the time of the click.
  const auto callback = mDtDlg;
  mDlg(mPvpData);
  callback(mTgtData);
}

// Rows are used again for other players: each address is fetched once at a time.
void UIPetPlayerCard::OnReplayClick() {
  if (!mRankData) return;
  const std::string& address = mRankData->replay_url;
  // Only full web addresses are fetched, so an empty one ends here too. A second click during the
  // download is ignored, because the address then equals mLoading.
  const bool web = address.starts_with("http://") || address.starts_with("https://");
  if (!web || address == mLoading) return;
  mLoading = address;
  ZVTools::FileDownloadManager::Instance()->AddFile(address, this, mRankData);
}

void UIPetPlayerCard::OnFileDownloadFinished(const std::string& fName,
                                             const std::optional<std::string>& /*text*/,
                                             const std::optional<std::string>& bts,
                                             const Value& /*args*/) {
  // The row may have moved on to another replay: if A was asked for and then B, the end of A must
  // not clear the mark for B.
  if (fName == mLoading) mLoading.clear();
  // 4 << 20 is 4 * 1048576 = 4194304 bytes; a file of exactly that size is still accepted.
  constexpr std::size_t largest = 4 << 20;  // they come from other players
  if (!bts || bts->size() > largest) return Log::error("load replay failed {}", fName);
  const std::string log = ZVSnsProxy::DecompressZlibBts(*bts);
  // The screen closes only if the replay really started, otherwise the player stays in the list.
  if (PetReplayManager::Instance()->StartJsonReplay(log)) UIPetQualifiers::Close();
}

}  // namespace QelPet
