/*
 * Lists avatar titles as rows cloned from pfbTitle, in configuration order, and shows the details
 * of the chosen one. One SetTitle lists the owned titles with their server data, the other lists
 * every configured title as locked. A row's IsChoosed flag is a one-time signal:
 * updateChoosedBorder copies the flagged row's id to choosedID, describes it and clears the flag.
 * Closing dispatches the event before the rows are destroyed.
 */
#include "social/profile/ChangeTitlePanel.h"

#include "config/shop/CnfPlayerAvatarManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/LangMappingKeys.h"
#include "social/profile/PlayerAvatarTitle.h"
#include "ui/events/PlayerAvatarEvent.h"

using Conf::LangMappingKeys;

DESCRIBE(ChangeTitlePanel, NewEventDispatcher) {
  PARTS(Title_Info, Msg_Title_Info, Title_Obtain, Msg_Title_Obtain, Msg_Expiration_Time, pfbTitle);
  HANDLERS(OnClickClose);
}

void ChangeTitlePanel::onEnable() {
  if (Label* const heading = node().find<Label>("BackgroundArea/lab_title")) {
    heading->text(LangMappingKeys::GetString("PA_CHANGE_PLAYER_AVATAR_TITLE"));
  }
  Title_Info->text(LangMappingKeys::GetString("PA_LABEL_TITLE_INFO"));
  Title_Obtain->text(LangMappingKeys::GetString("PA_LABEL_TITLE_OBTAIN"));
}

Ref<PlayerAvatarTitle> ChangeTitlePanel::addRow(
    const std::shared_ptr<Conf::PlayerAvatarTitleData>& title) {
  PlayerAvatarTitle* const line = Node::instantiate(pfbTitle.get(), pfbTitle->node().parent());
  // showRows() hides the template, so a clone made on a later filling has to be switched on.
  line->node().active(true);
  line->SetInfo(title);
  line->AddEventListener(PlayerAvatarEvent::Click, {this, &ChangeTitlePanel::onChooseTitleHandler});
  // Flags the title the player wears now, which makes it the first choice once showRows() runs.
  line->IsChoosed(title->id == player().avatar_title);
  listTitles.push_back(line);
  return line;
}

void ChangeTitlePanel::showRows() {
  pfbTitle->node().active(false);
  if (auto* const grid = pfbTitle->node().parent()->get<Grid>()) grid->layout();
  updateChoosedBorder();
}

void ChangeTitlePanel::describe(const PlayerAvatarTitle& line) {
  Msg_Title_Info->text(LangMappingKeys::GetString(line.TitleData()->info));
  Msg_Title_Obtain->text(LangMappingKeys::GetString(line.TitleData()->obtain));
  // -1 means no expiry date, and a row without server data is treated the same way: the date label
  // is hidden.
  const int expiration = line.ServerData() ? line.ServerData()->expiration : -1;
  Msg_Expiration_Time->node().active(expiration != -1);
  if (expiration == -1) return;
  Msg_Expiration_Time->text(
      text::format(LangMappingKeys::GetString("PA_EXPIRATION_TIME"),
                   {QELUtility::ConvertUnixTimestamp(expiration, "yyyy-MM-dd")}));
}

void ChangeTitlePanel::SetTitle(const Owned& listUnlockID) {
  Clear();
  for (const auto& row : Conf::CnfPlayerAvatarManager::Instance()->GetCnfAvatarTitles()) {
    const auto owned =
        std::ranges::find(listUnlockID, row->id, &SendGetTitleListEvent::AvatarTitleData::id);
    if (owned == listUnlockID.end()) continue;
    const Ref<PlayerAvatarTitle> line = addRow(row);
    // The row gets its own copy, so it doesn't depend on the caller's list. It must be set before
    // showRows(), where describe() may read the expiration.
    line->SetServerInfo(std::make_shared<SendGetTitleListEvent::AvatarTitleData>(*owned));
    line->SetUnLock(true);
  }
  showRows();
}

void ChangeTitlePanel::SetTitle() {
  Clear();
  for (const auto& row : Conf::CnfPlayerAvatarManager::Instance()->GetCnfAvatarTitles()) {
    addRow(row)->SetUnLock(false);
  }
  showRows();
}

// Only unlocks rows that already exist. It adds none, locks none again and leaves their server
// data as it was.
void ChangeTitlePanel::UpdateTitleList(const Owned& listUnlockID) {
  for (const Ref<PlayerAvatarTitle>& line : listTitles) {
    const auto owned = std::ranges::find(listUnlockID, line->TitleData()->id,
                                         &SendGetTitleListEvent::AvatarTitleData::id);
    if (owned != listUnlockID.end()) line->SetUnLock(true);
  }
}

void ChangeTitlePanel::updateChoosedBorder() {
  // Without a flagged row the choice stays -1 and the old description remains. With rows 3, 5 and
  // 8 and a flag on 5, choosedID becomes 5; if two were flagged, the later row would win.
  choosedID = -1;
  for (const Ref<PlayerAvatarTitle>& line : listTitles) {
    if (line->IsChoosed()) {
      choosedID = line->TitleData()->id;
      describe(*line);
    }
    line->SetChoosedBorder();
    // Cleared last, so the next pass sees just the rows flagged since this one.
    line->IsChoosed(false);
  }
}

// The event isn't read: the clicked row must carry its flag by now, or the choice falls back to
// -1.
void ChangeTitlePanel::onChooseTitleHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  updateChoosedBorder();
}

void ChangeTitlePanel::OnClickClose() {
  // Sent while the rows still exist. Clear() doesn't reset choosedID, so ChoosedId() keeps its
  // answer after closing too.
  DispatchEvent(std::make_shared<PlayerAvatarEvent>(PlayerAvatarEvent::ChangeTitle));
  Clear();
  node().active(false);
}

void ChangeTitlePanel::Clear() {
  for (const Ref<PlayerAvatarTitle>& line : std::exchange(listTitles, {})) {
    line->RemoveEventListeners();
    line->node().destroy();
  }
}
