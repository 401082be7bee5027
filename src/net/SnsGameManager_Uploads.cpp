/*
 * Groups SnsGameManager's saving and sending methods with its per-frame callback onFrame, which
 * sits here and not beside onWake, onStart and onDestroy in SnsGameManager.cpp.
 */
#include "net/SnsGameManager.h"

void SnsGameManager::BindAllSendData() { NOT_BUILT(); }

void SnsGameManager::UseGemCheck() { NOT_BUILT(); }

void SnsGameManager::NeedSaveMapData() { NOT_BUILT(); }

// Takes an Action callback; SendMissionDataOnly is the variant without one.
void SnsGameManager::SendMissionData(const Action& /*dlg*/) { NOT_BUILT(); }

void SnsGameManager::SendMissionDataOnly() { NOT_BUILT(); }

void SnsGameManager::SaveMapDataImmediate(bool /*isPlayer*/) { NOT_BUILT(); }

void SnsGameManager::QuitSave(bool /*offline*/) { NOT_BUILT(); }

void SnsGameManager::onFrame() { NOT_BUILT(); }

void SnsGameManager::OnMissionReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }
