/*
 * Lists portrait frames in two blocks, unlocked above locked, each under a heading. SetFrame with
 * a list first puts the rows into listLockFrames, then moves the owned ones to listUnlockFrames,
 * and then places both blocks from one running offset. A click on an unlocked row stores its id in
 * frameID and dispatches an event.
 */
#include "social/profile/ChangeFramePanel.h"

#include "config/core/GameplayConfManager.h"
#include "config/shop/CnfPlayerAvatarManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/ScrollPanel.h"
#include "l10n/LangMappingKeys.h"
#include "social/profile/PlayerAvatarFrame.h"
#include "ui/events/PlayerAvatarEvent.h"

using Conf::LangMappingKeys;

static Ref<PlayerAvatarFrame> copyOf(const PlayerAvatarFrame& pfb) {
  PlayerAvatarFrame* const row = Node::instantiate(&pfb, pfb.node().parent());
  row->node().active(true);
  return row;
}

DESCRIBE(ChangeFramePanel, NewEventDispatcher) {
  PARTS(pfbTitle, pfbFrame);
  HANDLERS(OnClickClose);
}

void ChangeFramePanel::onEnable() {
  if (Label* const heading = node().find<Label>("BackgroundArea/lab_title")) {
    heading->text(LangMappingKeys::GetString("PA_CHANGE_PALYER_AVATAR_FRAME"));
  }
}

void ChangeFramePanel::addRow(const Conf::PlayerAvatarFrameData& frame) {
  const Ref<PlayerAvatarFrame> row = copyOf(*pfbFrame);
  row->InitFrame(frame.id, frame.desc, frame.unlock_desc);
  listLockFrames.push_back(row);
}

void ChangeFramePanel::SetFrame(const Owned& unlockLst) {
  Clear();
  for (const auto& row : Conf::CnfPlayerAvatarManager::Instance()->GetCnfAvatarFrames()) {
    if (row->enable == 1 && IsShowlockedFrame(unlockLst, *row)) addRow(*row);
  }
  // Owned rows must leave listLockFrames before the blocks are placed, or they would stand under
  // the locked heading.
  UpdateFrameList(unlockLst);
  createFrameList(true);
  if (!listLockFrames.empty()) createFrameList(false);
  if (auto* const list = pfbFrame->node().parent()->get<ScrollPanel>()) list->reset();
}

// Makes the rows but neither places them nor gives them a click listener.
void ChangeFramePanel::SetFrame() {
  Clear();
  for (const auto& row : Conf::CnfPlayerAvatarManager::Instance()->GetCnfAvatarFrames()) {
    if (row->enable == 1) addRow(*row);
  }
}

bool ChangeFramePanel::IsShowlockedFrame(const Owned& unlockLst,
                                         const Conf::PlayerAvatarFrameData& dt) const {
  // One of three reasons is enough: the setting is at least 1, param1 is filled, or the frame is
  // owned. With a setting of 0 and an empty param1, frame 7 appears only if 7 is in unlockLst.
  return Conf::GameplayConfManager::Instance()->GetConfField(cKey) >= 1 || !dt.param1.empty() ||
         std::ranges::find(unlockLst, dt.id, &SendGetFrameListEvent::AvatarFrameData::id) !=
             unlockLst.end();
}

void ChangeFramePanel::UpdateFrameList(const Owned& listUnlockID) {
  for (const auto& owned : listUnlockID) {
    const auto row = std::ranges::find_if(
        listLockFrames, [&](const auto& one) { return one->FrameId() == owned.id; });
    // Covers ids without a row and also an id given twice, as its row has already moved. Rows left
    // behind get no listener here.
    if (row == listLockFrames.end()) continue;
    (*row)->AddEventListener(PlayerAvatarEvent::Click,
                             {this, &ChangeFramePanel::onChooseFrameHandler});
    listUnlockFrames.push_back(*row);
    listLockFrames.erase(row);
  }
}

void ChangeFramePanel::createFrameList(bool isUnlcok) {
  const auto place = [this](PlayerAvatarFrame& row) {
    row.node().localScale(Vec3::one());
    // A heading 40 high and rows 100 high stand at 0, -40 and -140; the second block goes on from
    // there.
    row.node().localPosition({0, -offset, 0});
    offset += static_cast<float>(row.Height);
  };
  const Ref<PlayerAvatarFrame> heading = copyOf(*pfbTitle);
  heading->InitTitle(LangMappingKeys::GetString(isUnlcok ? "PA_FRAME_UNLOCK" : "PA_FRAME_LOCK"));
  place(*heading);
  auto& rows = isUnlcok ? listUnlockFrames : listLockFrames;
  for (const Ref<PlayerAvatarFrame>& row : rows) {
    row->SetUnlock(isUnlcok);
    place(*row);
  }
  // Added after the loop so that SetUnlock skips it, yet Clear still destroys it with the rows.
  rows.push_back(heading);
}

void ChangeFramePanel::onChooseFrameHandler(const std::shared_ptr<NewBaseEvent>& /*evt*/) {
  frameID = -1;
  for (const Ref<PlayerAvatarFrame>& row : listUnlockFrames) {
    if (!row->IsChoosed()) continue;
    // The mark is removed, so the next click does not find this row again.
    row->IsChoosed(false);
    frameID = row->FrameId();
    break;
  }
  DispatchEvent(std::make_shared<PlayerAvatarEvent>(PlayerAvatarEvent::ChangeFrame));
}

void ChangeFramePanel::OnClickClose() {
  Clear();
  node().active(false);
}

void ChangeFramePanel::Clear() {
  for (auto* const rows : {&listLockFrames, &listUnlockFrames}) {
    for (const Ref<PlayerAvatarFrame>& row : std::exchange(*rows, {})) {
      row->RemoveEventListeners();
      row->node().destroy();
    }
  }
  // Without this the next heading would start below the place of the old rows.
  offset = 0;
}
