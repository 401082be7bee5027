#include "boot/login/TaskLoadServerConfs.h"

#include "boot/start/ServerConfig.h"
#include "config/assets/ZVControlCenterAssets.h"
#include "config/buildings/BuildingConfManager.h"
#include "config/buildings/TownLimitedConfManager.h"
#include "config/core/ConfKeysManager.h"
#include "config/core/ConfManagerFactory.h"
#include "config/core/GameplayConfManager.h"
#include "config/modes/BleesingConfigManager.h"
#include "config/shop/BanConfManager.h"
#include "config/units/AvatarConfManager.h"
#include "config/units/HeroConfManager.h"
#include "config/units/HeroSkillConfManager.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "inventory/blessings/BlessingItemManager.h"
#include "l10n/LangConfManager.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(TaskLoadServerConfs, LoginTask) {}

void TaskLoadServerConfs::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  Conf::AConf::SetChannelFolder(
      fmt::format("cld_{}_{}", ServerConfig::IntSiteID(), ::player().SERVER_ID));
  mCurIdx = 0;
  const auto list = Conf::ConfManagerFactory::Instance();
  if (!list) {
    Log::error("The list of the game's tables is missing ({})", Conf::ConfManagerFactory::RES_NAME);
    return Fail();
  }
  cnfMgrs = list->Managers();
  bContinueLoad = !cnfMgrs.empty();
  if (cnfMgrs.empty()) {
    TaskFinished();
  } else {
    Update();
  }
}

// Tables that are on the disk already are there at once. A few of them fit into a frame.
void TaskLoadServerConfs::Update() {
  const auto self = std::static_pointer_cast<TaskLoadServerConfs>(shared_from_this());
  for (int i = 0; i < TablesPerFrame && std::exchange(bContinueLoad, false); ++i) {
    cnfMgrs[mCurIdx]->LoadAssets(SnsGlobal::instance(),
                                 {self, &TaskLoadServerConfs::OnLoadAssetsComplete});
  }
}

void TaskLoadServerConfs::OnLoadAssetsComplete() {
  mFailed = cnfMgrs[mCurIdx]->HasFailed();
  if (mFailed) return TaskFinished();
  const int count = static_cast<int>(cnfMgrs.size());
  mCurProcess = mProcessMax * static_cast<float>(mCurIdx) / static_cast<float>(count);
  bContinueLoad = ++mCurIdx < count;
  if (bContinueLoad) return;
  if (const auto features = QuvData::ZVControlCenterAssets::Instance()) features->UpdateConf();
  TaskFinished();
}

DESCRIBE(TaskSaveKeysToFile, LoginTask) {}

void TaskSaveKeysToFile::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  Conf::ConfKeysManager::Instance()->SaveKeysToFile(nullptr);
}

void TaskSaveKeysToFile::Update() { TaskFinished(); }

DESCRIBE(TaskLoadConf, LoginTask) {}

void TaskLoadConf::StartTask(const OnTaskFinish& callback) {
  LoginTask::StartTask(callback);
  if (Conf::AConf* const table = conf()) {
    table->LoadAssets(SnsGlobal::instance(), {shared_from_this(), &LoginTask::TaskFinished});
  } else {
    TaskFinished();
  }
}

DESCRIBE(TaskLoadAvatarConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadAvatarConfs::conf() const { return Conf::AvatarConfManager::Instance(); }

DESCRIBE(TaskLoadBanConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadBanConfs::conf() const { return Conf::BanConfManager::Instance(); }

DESCRIBE(TaskLoadBuildingConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadBuildingConfs::conf() const { return Conf::BuildingConfManager::Instance(); }

DESCRIBE(TaskLoadConfKeys, TaskLoadConf) {}

Conf::AConf* TaskLoadConfKeys::conf() const { return Conf::ConfKeysManager::Instance(); }

DESCRIBE(TaskLoadGameConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadGameConfs::conf() const { return Conf::GameplayConfManager::Instance(); }

DESCRIBE(TaskLoadHeroConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadHeroConfs::conf() const { return Conf::HeroConfManager::Instance(); }

DESCRIBE(TaskLoadHeroSkillConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadHeroSkillConfs::conf() const { return Conf::HeroSkillConfManager::Instance(); }

DESCRIBE(TaskLoadLangConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadLangConfs::conf() const { return Conf::LangConfManager::Instance(); }

DESCRIBE(TaskLoadTownLimitedConfs, TaskLoadConf) {}

Conf::AConf* TaskLoadTownLimitedConfs::conf() const {
  return Conf::TownLimitedConfManager::Instance();
}

DESCRIBE(TaskGetBlessingConf, TaskLoadConf) {}

Conf::AConf* TaskGetBlessingConf::conf() const {
  if (!BlessingItemManager::Instance()->IsOpen()) return nullptr;
  return Conf::BleesingConfigManager::Instance();
}
