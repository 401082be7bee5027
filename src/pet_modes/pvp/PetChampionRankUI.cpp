/*
 * Shows the best players of the last championship and the list of awards. Open creates the screen,
 * asks the backend for the board and shows the window without waiting; ShowBoard fills it when the
 * answer comes. A click on a player opens the details in the ranks window, and either close
 * handler hides the screen and tells the opener.
 */
#include "pet_modes/pvp/PetChampionRankUI.h"

#include "alliance/window/EmpireAndRankUI.h"
#include "alliance/window/EmpirePopupUI.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Node.h"
#include "engine/store/TextAsset.h"
#include "game/scenes/QuvGameManager.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "pet_modes/cards/PetLists.h"
#include "pet_modes/pvp/UIPetPlayerCard.h"
#include "pets/collection/PlayerInfo.h"
#include "ui/lists/ZVCustomTextCard.h"
#include "ui/windows/OpenScreen.h"
#include "ui/windows/QuvUIUtility.h"

namespace QelPet {

DESCRIBE(PetChampionRankData) { FIELDS(rank_list, desc_list, code); }

DESCRIBE(PetChampionRankUI, Component) {
  PARTS(uiPlayers, assDesc, pfbAwardCard);
  HANDLERS(OnCloseClick, OnPetChampionClick);
}

DESCRIBE(PetChampionRankUI::SendGetLastLeaderBoard, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<PetChampionRankData> PetChampionRankUI::SendGetLastLeaderBoard::Data() {
  return recordOf<PetChampionRankData>(RecvData());
}

Ref<PetChampionRankUI> PetChampionRankUI::Open(Node* parent, const CloseDlg& callback) {
  const auto screen = openScreen<PetChampionRankUI>("championship", UIResName, parent);
  if (!screen) return nullptr;
  screen->node().localPosition({0, 0, -5});
  // Must be set before ShowUI, which calls it at once.
  screen->mUiCloseDlg = callback;
  screen->RequestLeaderBoardData();
  screen->ShowUI();
  return screen;
}

void PetChampionRankUI::RequestLeaderBoardData() {
  askBackend(this, std::make_shared<SendGetLastLeaderBoard>(), [this](const auto& answered) {
    mData = answered->Data();
    ShowBoard();
  });
}

void PetChampionRankUI::ShowBoard() {
  const auto& best = mData->rank_list;
  // Cards without a player are hidden: with 3 cards and 2 ranked players the third goes off.
  // Players beyond the last card are not shown.
  for (std::size_t i = 0; i < uiPlayers.size(); ++i) {
    uiPlayers[i]->node().active(i < best.size());
    if (i < best.size())
      uiPlayers[i]->RefreshAvatar(best[i], {this, &PetChampionRankUI::OnPlayerCardClick});
  }
  QuvUIUtility::SetUiGameObject(&node(), "Nobody", best.empty());
  // If the answer brings no descriptions, the list comes from the attached text asset. If that
  // cannot be read as a record, the list stays empty.
  if (mData->desc_list.empty() && assDesc) {
    const auto usual =
        recordOf<PetChampionRankData>(VqJson::RuntimeJSON::jsonDecode(assDesc->text()));
    if (usual) mData->desc_list = usual->desc_list;
  }
  if (!pfbAwardCard) return;
  fillList(mAwardView, pfbAwardCard.get(), pfbAwardCard->node().parent()->parent(),
           rowsOf(mData->desc_list), {.rows = 8, .fromTop = true});
}

void PetChampionRankUI::OnPlayerCardClick(const Value& data) {
  const auto info = data.as<std::shared_ptr<PlayerInfo>>();
  if (!info) return;
  // Looks for the clicked card by its data, so that the popup gets that card's position. If no
  // card matches, the position of the screen is used.
  const auto shown =
      std::ranges::find_if(uiPlayers, [&](const auto& card) { return card->Data() == data; });
  *EmpirePopupUI::sClickPosition =
      shown == uiPlayers.end() ? node().position() : (*shown)->node().position();
  const Ref<EmpireAndRankUI> ranks = QuvGameManager::instance()->empireAndRankUI;
  ranks->m_PopupPanelRoot->active(true);
  ranks->m_PopupUI->Init(info);
}

void PetChampionRankUI::ShowUI() {
  node().active(true);
  // The callback hears both changes: false when the screen is shown, true when it is hidden.
  mUiCloseDlg(false);
}

void PetChampionRankUI::HideUI() {
  // Only switches the node off; it is not destroyed here.
  node().active(false);
  mUiCloseDlg(true);
}

void PetChampionRankUI::OnCloseClick() { HideUI(); }

void PetChampionRankUI::OnPetChampionClick() { HideUI(); }

}  // namespace QelPet
