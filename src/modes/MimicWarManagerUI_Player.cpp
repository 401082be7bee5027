/*
 * Defines the player and buff panels used by MimicWarManagerUI. The player panel can take its data
 * and buffs together through RefreshUI, or apart through SetPlayerData and RefreshBuffsUI. A buff
 * panel holds its data and icon, and takes the delegate for its clicks through SetupListener.
 */
#include "modes/MimicWarManagerUI.h"

namespace MimicWar {

DESCRIBE(MimicWarManagerUI::UIBuffRef) { FIELDS(data, icon); }

void MimicWarManagerUI_UIBuffRef::SetupListener(const BuffDlg& /*dlg*/) { NOT_BUILT(); }

void MimicWarManagerUI_UIBuffRef::RefreshUI() { NOT_BUILT(); }

void MimicWarManagerUI_UIBuffRef::OnIconClick(Node* /*go*/) { NOT_BUILT(); }

DESCRIBE(MimicWarManagerUI::UIPlayerRef) { FIELDS(player, txtName, goStar, bfRoot, comboUi); }

void MimicWarManagerUI_UIPlayerRef::RefreshUI(const std::shared_ptr<MimicPlayerData>& /*dt*/,
                                              const BufferListPtr& /*buffs*/) {
  NOT_BUILT();
}

// The panel and its buffs have separate visibility methods, so callers can address the buffs
// without touching the player. The spelling Visiable is part of both names and must be used in
// calls.
void MimicWarManagerUI_UIPlayerRef::SetVisiable(bool /*bShow*/) { NOT_BUILT(); }

void MimicWarManagerUI_UIPlayerRef::SetBuffVisiable(bool /*bShow*/) { NOT_BUILT(); }

void MimicWarManagerUI_UIPlayerRef::SetPlayerData(const std::shared_ptr<MimicPlayerData>& /*dt*/) {
  NOT_BUILT();
}

void MimicWarManagerUI_UIPlayerRef::InitBuffs() { NOT_BUILT(); }

void MimicWarManagerUI_UIPlayerRef::RefreshBuffsUI(const BufferListPtr& /*buffs*/) { NOT_BUILT(); }

void MimicWarManagerUI_UIPlayerRef::SetBufCombo() { NOT_BUILT(); }

}  // namespace MimicWar
