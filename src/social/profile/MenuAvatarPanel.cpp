/*
 * Shows the player's own name, level, VIP level, title and portrait, and opens four sub panels,
 * hidden at first, through which name, title, portrait and frame are changed. For portrait, frame
 * and title, a click asks the server for the lists and hands them to the sub panel; the event
 * raised there leads to a handler here, which sends the chosen id. An answer with code 0 is
 * written to PlayerData, and the view is redrawn from there. A name goes back to ChangeNamePanel
 * through OnClickOK instead, and evtRenamed leads to the redraw.
 */
#include "social/profile/MenuAvatarPanel.h"

#include "api/player/SendGetAvatarListEvent.h"
#include "api/player/SendGetProfileEvent.h"
#include "config/core/GameSettingsConfManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/shop/CnfPlayerAvatarManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/object/Node.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "shop/vip/VipData.h"
#include "social/profile/ChangeAvatarPanel.h"
#include "social/profile/ChangeFramePanel.h"
#include "social/profile/ChangeNamePanel.h"
#include "social/profile/ChangeTitlePanel.h"
#include "social/profile/PlayerAvatar.h"
#include "ui/events/PlayerAvatarEvent.h"
#include "ui/windows/NewUIManager.h"

using Conf::LangMappingKeys;

namespace {

// Only a choice that is not the player's is told.
bool isRefused(const ZVSnsEvent& answered, int known, const char* key) {
  // Any other non-zero code is a refusal too, but gives no tip here. With known at -39001, an
  // answer of -39001 shows the tip and returns true, -5 returns true without a tip, and 0 returns
  // false.
  if (answered.CodeErr() == known) showRedTip(LangMappingKeys::GetString(key));
  return answered.CodeErr() != 0;
}

// The panel's colour instead of those in the title.
std::string inOneColour(const std::string& title) {
  std::string made;
  for (std::size_t i = 0; i < title.size(); ++i) {
    // A bracket that is never closed gives npos and is copied like any other character.
    const std::size_t end = title[i] == '[' ? title.find(']', i) : std::string::npos;
    // The npos test must come first, because end is used as an offset right after it. A tag needs
    // at least one character, all of them letters, digits or underscores: "[FF0000]Hero" becomes
    // "[CAA74D]Hero", while "[]" and "[-]" stay as they are.
    const bool colour = end != std::string::npos && end > i + 1 &&
                        std::all_of(title.begin() + i + 1, title.begin() + end, [](char letter) {
                          return std::isalnum(static_cast<unsigned char>(letter)) || letter == '_';
                        });
    made += colour ? "[CAA74D]" : std::string(1, title[i]);
    // Jumps to the closing bracket; the loop's own step then passes it, so nothing of the old tag
    // is copied.
    if (colour) i = end;
  }
  return made;
}

}  // namespace

DESCRIBE(MenuAvatarPanel, NewBaseUI) {
  PARTS(ChangeAvatarPanel, ChangeFramePanel, ChangeTitlePanel, ChangeNamePanel, BtnGrid, TextGrid,
        PlayerAvatarPanel, TxtName, TxtPlayerTitle, TxtLevel, TxtVipLevel, btnGotoWonder,
        Btn_ChangeName);
  HANDLERS(OnClickChangeName, OnClickChangeAvatar, OnClickChangeFrame, OnClickChangeTitle,
           OnClickClose, OnClickWonder);
}

void MenuAvatarPanel::onStart() {
  PlayerData& own = player();
  TxtName->text(own.GetNickName());
  TxtLevel->text(LangMappingKeys::GetString("PA_LABEL_PLAYER_LEVEL") +
                 std::to_string(own.GetLevel()));
  TxtVipLevel->text(LangMappingKeys::GetString("PA_LABEL_PLAYER_VIP") +
                    std::to_string(VipData::PlayerLevel()));
  changePlayerTitle();
  // Comes back empty when the prefab cannot be loaded, which is why the handlers test avatar
  // before they use it.
  avatar = PlayerAvatar::NewInstance(PlayerAvatarPanel, own.avatar, own.avatar_frame);
  ChangeAvatarPanel->AddEventListener(PlayerAvatarEvent::ChangeAvatar,
                                      {this, &MenuAvatarPanel::onChangeAvatarHandler});
  ChangeFramePanel->AddEventListener(PlayerAvatarEvent::ChangeFrame,
                                     {this, &MenuAvatarPanel::onChangeFrameHandler});
  ChangeTitlePanel->AddEventListener(PlayerAvatarEvent::ChangeTitle,
                                     {this, &MenuAvatarPanel::onChangeTitleHandler});
  ChangeNamePanel->AddEventListener(PlayerAvatarEvent::ChangeName,
                                    {this, &MenuAvatarPanel::onChangeNameHandler});
  ChangeNamePanel->evtRenamed = {this, &MenuAvatarPanel::onRenamed};
  for (NewEventDispatcher* const panel : subPanels()) panel->node().active(false);
  initConfig();
  InitWonderSetting();
  SetBtnChangeName();
}

void MenuAvatarPanel::onDestroy() { Close(); }

// Is also reached from onDestroy, so it can run more than once, and each sub panel is tested
// before use.
void MenuAvatarPanel::Close() {
  NewBaseUI::Close();
  // The listeners added in onStart point back to this panel, so they are taken off before it goes;
  // a later event would otherwise call into an object that is no longer there.
  for (NewEventDispatcher* const panel : subPanels()) {
    if (panel) panel->RemoveEventListeners();
  }
  if (ChangeAvatarPanel) ChangeAvatarPanel->Clear();
  if (ChangeFramePanel) ChangeFramePanel->Clear();
  if (ChangeTitlePanel) ChangeTitlePanel->Clear();
  if (ChangeNamePanel) ChangeNamePanel->Clear();
}

// Reads the title from PlayerData, so a new one must be stored there first. An empty title is
// replaced by the description of title row 0; if that row is missing, the label shows the prefix
// alone. The prefix does not pass through inOneColour and keeps its own tags.
void MenuAvatarPanel::changePlayerTitle() {
  std::string title = player().str_avatar_title;
  const auto none = Conf::CnfPlayerAvatarManager::Instance()->GetAvatarTitleData(0);
  if (title.empty() && none) title = LangMappingKeys::GetString(none->desc);
  TxtPlayerTitle->text(LangMappingKeys::GetString("PA_LABEL_PLAYER_TITLE") + inOneColour(title));
}

void MenuAvatarPanel::initConfig() {
  const auto settings =
      Conf::GameplayConfManager::Instance()->GetConfig<Conf::GameplayConfManager::NormalConfig>();
  // Without settings the buttons and the title stay as they are, and neither grid is laid out
  // here.
  if (!settings) return;
  // The setting holds a switch and a lowest VIP level: "1:3" allows renaming from VIP 3 on, so a
  // player at VIP 2 gets false. Another switch value, a missing part or a level that does not
  // parse gives false as well.
  const std::vector<std::string> rename = text::split(settings->open_change_name, ':');
  int lowestVip = 0;
  const bool canRename = rename.size() == 2 && rename[0] == "1" &&
                         text::parse(rename[1], lowestVip) && VipData::PlayerLevel() >= lowestVip;
  const auto show = [](Node* button, bool shown) {
    if (button) button->active(shown);
  };
  // This call can only hide the button; when renaming is allowed, its present state is kept.
  if (!canRename) show(node().find("BtnArea/Btn_ChangeName"), false);
  Node& buttons = BtnGrid->node();
  show(buttons.find("Btn_ChangeAvatar"), settings->IsOpenPlayerAvatar());
  show(buttons.find("Btn_ChangeFrame"), settings->IsOpenPlayerAvatarFrame());
  show(buttons.find("Btn_ChangeTitle"), settings->IsOpenPlayerTitle());
  TxtPlayerTitle->node().active(settings->IsOpenPlayerTitle());
  // The grids are laid out last, since the calls above decide which of the buttons and texts are
  // active.
  BtnGrid->layout();
  TextGrid->layout();
}

// Searches by path only while the member is still empty, and does nothing if the button is not
// found either way.
void MenuAvatarPanel::InitWonderSetting() {
  if (!btnGotoWonder) btnGotoWonder = node().find("BtnArea/btnGotoWonder");
  if (btnGotoWonder) {
    btnGotoWonder->active(Conf::GameSettingsConfManager::Instance()->HasWonder());
  }
}

// Shows the button only while is_name_changed is below 1, so a count of 1 hides it. The path
// searched here differs from the one that initConfig hides, so the two rules do not act on the
// same path.
void MenuAvatarPanel::SetBtnChangeName() {
  if (!Btn_ChangeName) Btn_ChangeName = node().find("AvatarArea/Btn_ChangeName");
  if (Btn_ChangeName) Btn_ChangeName->active(player().is_name_changed < 1);
}

std::array<NewEventDispatcher*, 4> MenuAvatarPanel::subPanels() const {
  return {ChangeAvatarPanel.get(), ChangeFramePanel.get(), ChangeTitlePanel.get(),
          ChangeNamePanel.get()};
}

void MenuAvatarPanel::OnClickChangeName() {
  ChangeNamePanel->node().active(true);
  ChangeNamePanel->AutoSetDefaultName();
}

// The sub panel opens only after an answer with code 0, so a failed request leaves the screen as
// it was.
void MenuAvatarPanel::OnClickChangeAvatar() {
  askBackendForAnyAnswer(this, std::make_shared<SendGetAvatarListEvent>(),
                         [this](const auto& owned) {
                           if (owned->CodeErr() != 0) return;
                           ChangeAvatarPanel->node().active(true);
                           ChangeAvatarPanel->SetAvatar(owned->Data()->avatar_list);
                         });
}

// Opens at once and is filled when the answer arrives, unlike the portrait and title panels. On an
// error code SetFrame is not called.
void MenuAvatarPanel::OnClickChangeFrame() {
  ChangeFramePanel->node().active(true);
  askBackendForAnyAnswer(this, std::make_shared<SendGetFrameListEvent>(),
                         [this](const auto& owned) {
                           if (owned->CodeErr() == 0)
                             ChangeFramePanel->SetFrame(owned->Data()->avatar_frame_list);
                         });
}

void MenuAvatarPanel::OnClickChangeTitle() {
  askBackendForAnyAnswer(this, std::make_shared<SendGetTitleListEvent>(),
                         [this](const auto& owned) {
                           if (owned->CodeErr() != 0) return;
                           ChangeTitlePanel->node().active(true);
                           ChangeTitlePanel->SetTitle(owned->Data()->avatar_title_list);
                         });
}

void MenuAvatarPanel::OnClickClose() { NewUIManager::Instance()->ClearUI(); }

void MenuAvatarPanel::OnClickWonder() {
  QuvGameManager::instance()->BuildToWonder(player().GUID);
  NewUIManager::Instance()->ClearUI();
}

void MenuAvatarPanel::onChangeAvatarHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const int id = ChangeAvatarPanel->ChoosedId();
  ZVTools::ZVGdb::L("ChoosedID::", id);
  // Neither -1 nor the portrait already worn is worth a request.
  if (id == -1 || id == player().avatar) return;
  const auto request = std::make_shared<SendSetAvatarEvent>();
  request->SetRequestData(id);
  askBackendForAnyAnswer(this, request, [this](const auto& set) {
    if (isRefused(*set, -39001, "SCM_CAN_NOT_SET_AVATAR")) return;
    // The id comes from the answer and not from the request, so PlayerData holds what the server
    // has set.
    player().avatar = set->Data()->avatar;
    player().NeedUpdatePlayerAvatarIcon = true;
    if (avatar) avatar->ChangeAvatar(player().avatar);
  });
}

void MenuAvatarPanel::onChangeFrameHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const int id = ChangeFramePanel->FrameId();
  ZVTools::ZVGdb::L("ChoosedFrameID::", id);
  if (id == -1 || id == player().avatar_frame) return;
  const auto request = std::make_shared<SendSetFrameEvent>();
  request->SetRequestData(id);
  askBackendForAnyAnswer(this, request, [this](const auto& set) {
    // Runs before the code is tested, so the frame panel closes on a refusal too.
    ChangeFramePanel->OnClickClose();
    if (isRefused(*set, -39002, "SCM_CAN_NOT_SET_FRAME")) return;
    player().avatar_frame = set->Data()->avatar_frame;
    player().NeedUpdatePlayerAvatarFrame = true;
    if (avatar) avatar->ChangeAvatarFrame(player().avatar_frame);
  });
}

void MenuAvatarPanel::onChangeTitleHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const int id = ChangeTitlePanel->ChoosedId();
  ZVTools::ZVGdb::L("ChoosedTitleID::", id);
  if (id == -1) return;
  const auto request = std::make_shared<SendSetTitleEvent>();
  request->SetRequestData(id);
  askBackendForAnyAnswer(this, request, [this](const auto& set) {
    if (isRefused(*set, -39003, "SCM_CAN_NOT_SET_TITLE")) return;
    player().avatar_title = set->Data()->avatar_title;
    // Must be stored before changePlayerTitle, which takes the text from PlayerData and not from
    // the answer.
    player().str_avatar_title = set->Data()->title;
    player().NeedUpdatePlayerAvataTitle = true;
    changePlayerTitle();
  });
}

void MenuAvatarPanel::onChangeNameHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  const std::string name = ChangeNamePanel->ChangedName();
  ZVTools::ZVGdb::L("ChangedName:", name);
  // The older step has asked about the price; the name is checked as in the other one.
  if (name != player().GetNickName()) ChangeNamePanel->OnClickOK();
}

// PlayerData must already hold the new name when this runs. The button is worked out again because
// the rename may have raised is_name_changed.
void MenuAvatarPanel::onRenamed() {
  TxtName->text(player().GetNickName());
  SetBtnChangeName();
}
