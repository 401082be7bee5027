/*
 * Describes the manager that creates the newer screens under its UIRoot part. Screens chosen by
 * NewUIType and the popup have separate create and clear calls, so clearing one is a different
 * call from clearing the other.
 */
#include "ui/NewUIManager.h"

DESCRIBE(NewUIManager, Component) { PARTS(UIRoot); }

NewUIManager* NewUIManager::Instance() { NOT_BUILT(); }

Ref<NewBaseUI> NewUIManager::CreateNewUI(NewUIType /*type*/) { NOT_BUILT(); }

void NewUIManager::ClearUI() { NOT_BUILT(); }

Ref<NewBaseUI> NewUIManager::CreatePopUI() { NOT_BUILT(); }

void NewUIManager::ClearPopUI() { NOT_BUILT(); }

void NewUIManager::onWake() { NOT_BUILT(); }

DESCRIBE_ENUM(NewUIManager::NewUIType) {
  MEMBERS(TypeNone, TypeBlessing, TypeHoroscope, TypePlayerAvatar);
}
