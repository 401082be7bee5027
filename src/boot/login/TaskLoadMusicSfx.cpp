/*
 * Prepares sounds, simulators and pictures. The loading steps end when their loader calls back,
 * while those for music and simulators end from Update, which the runner calls in a later frame
 * than StartTask. TaskResetLogin instead halts the runner.
 */
#include "boot/login/TaskLoadMusicSfx.h"

#include "base_ui/simulators/SimulatorAssets.h"
#include "base_ui/simulators/SimulatorManager.h"
#include "boot/login/InReviewResourceManager.h"
#include "boot/login/LoginTaskManager.h"
#include "engine/object/Scene.h"
#include "engine/store/Resources.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "social/profile/LoadPrefabManager.h"

DESCRIBE(TaskLoadMusicSfx, LoginTask) {}

void TaskLoadMusicSfx::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  sMusicMgr = Scene::first<QuvMusicManager>();
  // A manager made by an earlier login is found again, as survivesScenes keeps it; no second one
  // is made.
  if (sMusicMgr) return;
  const Node* const original = Resources::load<Node>(ResName);
  // No failure of the step: Update ends it all the same.
  if (!original) return Log::error("there is no template \"{}\": the game stays silent", ResName);
  Node* const made = Node::instantiate(original);
  made->name = ResName;
  made->survivesScenes = true;
  sMusicMgr = made->get<QuvMusicManager>();
}

void TaskLoadMusicSfx::Update() { TaskFinished(); }

DESCRIBE(TaskLoadSimulators, LoginTask) {}

void TaskLoadSimulators::Update() {
  // Without the assets no simulator is added, and the step still ends.
  if (const auto assets = ZVTools::SimulatorAssets::Instance()) {
    for (const Conf::ClsConf& entry : assets->clsCnfs) {
      if (entry.isReleased) ZVTools::SimulatorManager::Instance()->AddSimulator(entry.clsName);
    }
  }
  TaskFinished();
}

DESCRIBE(TaskLoadAvatarAsset, LoginTask) {}

void TaskLoadAvatarAsset::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  LoadPrefabManager::instance()->LoadAssetBundle(LoadPrefabManager::PlayerAvatarName,
                                                 {shared_from_this(), &LoginTask::TaskFinished});
}

DESCRIBE(TaskLoadInReviewAssets, LoginTask) {}

void TaskLoadInReviewAssets::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  QuvUI::InReviewResourceManager::Instance()->LoadArmyResources(
      {shared_from_this(), &LoginTask::TaskFinished});
}

DESCRIBE(TaskResetLogin, LoginTask) {}

void TaskResetLogin::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  // This stays the current step. Resume alone would only bring empty Updates; it takes a new chain
  // through Init, which also lifts the pause, or a call to TaskFinished from outside.
  LoginTaskManager::Instance()->Pause();
}
