/*
 * Opens the activities window and hands a click on to the scripts or to the war of heroes. The
 * clicked node's name tells the scripts which activity is meant, so it must match theirs.
 */
#include "modes/ActivitiesUI.h"

#include "engine/object/Node.h"
#include "modes/hero_war/MimicWarManagerUI.h"
#include "net/session/SnsGameManager.h"
#include "scripting/QelCsProxy.h"
#include "ui/windows/OpenScreen.h"

DESCRIBE(ActivitiesUI, Component) { HANDLERS(OnActivityClick, OnMimicWarClick, OnCloseClick); }

void ActivitiesUI::Open() { openScreen<ActivitiesUI>("", UIResName); }

void ActivitiesUI::OnActivityClick(Node* go) {
  SnsGameManager::instance()->BindAllSendData();
  QuvLua::QelCsProxy::Instance()->OnActivityClick(go->name, nullptr);
  // Closing comes last, because go may belong to the window that this destroys.
  OnCloseClick();
}

void ActivitiesUI::OnMimicWarClick() {
  MimicWar::MimicWarManagerUI::Open()->EnterSettingUI();
  OnCloseClick();
}

void ActivitiesUI::OnCloseClick() { node().destroy(); }
