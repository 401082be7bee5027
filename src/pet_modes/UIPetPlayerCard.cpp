/*
 * Describes a scroll item that also receives finished file downloads. Init is overloaded for two
 * sources, a player's battle data with a callback or a row of the ranking alone, so the type of
 * the pointer decides which form runs.
 */
#include "pet_modes/UIPetPlayerCard.h"

namespace QelPet {

DESCRIBE(UIPetPlayerCard, ZVTools::ScrollItem, ZVTools::IFileDownload) {
  PARTS(mAvatar, txtRank, txtNickname, txtScore, goSel, btnReplay);
  HANDLERS(OnClick, OnReplayClick);
}

void UIPetPlayerCard::Init(const std::shared_ptr<PlayerPetPvpData>& /*side*/,
                           const PvpDlg& /*callback*/) {
  NOT_BUILT();
}

void UIPetPlayerCard::Init(const std::shared_ptr<PlayerRankData>& /*row*/) { NOT_BUILT(); }

void UIPetPlayerCard::RefreshAvatar(const std::shared_ptr<PlayerInfo>& /*info*/,
                                    const DataDlg& /*callback*/) {
  NOT_BUILT();
}

void UIPetPlayerCard::RefreshUI() { NOT_BUILT(); }

void UIPetPlayerCard::OnClick() { NOT_BUILT(); }

void UIPetPlayerCard::OnReplayClick() { NOT_BUILT(); }

// Both payloads are optional, so each must be tested before it is read.
void UIPetPlayerCard::OnFileDownloadFinished(const std::string& /*fName*/,
                                             const std::optional<std::string>& /*text*/,
                                             const std::optional<std::string>& /*bts*/,
                                             const Value& /*args*/) {
  NOT_BUILT();
}

}  // namespace QelPet
