#include "modes/ActivitiesUI.h"

#include "engine/object/Node.h"
#include "game/scenes/QuvGameManager.h"
#include "modes/hero_war/MimicWarManagerUI.h"
#include "net/session/SnsGameManager.h"
#include "scripting/QelCsProxy.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(ActivitiesUI, Component) { HANDLERS(OnActivityClick, OnMimicWarClick, OnCloseClick); }

void ActivitiesUI::Open() {
  QuvUIUtility::OpenResUI<ActivitiesUI>(QuvGameManager::instance()->ShopUI->parent(), UIResName);
}

void ActivitiesUI::OnActivityClick(Node* go) {
  SnsGameManager::instance()->BindAllSendData();
  QuvLua::QelCsProxy::Instance()->OnActivityClick(go->name, nullptr);
  OnCloseClick();
}

void ActivitiesUI::OnMimicWarClick() {
  MimicWar::MimicWarManagerUI::Open()->EnterSettingUI();
  OnCloseClick();
}

void ActivitiesUI::OnCloseClick() { node().destroy(); }
