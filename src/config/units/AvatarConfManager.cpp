#include "config/units/AvatarConfManager.h"

namespace Conf {

DESCRIBE(TrainingTimeConf) { FIELDS(avatar_id, barrack_num, training_time); }

DESCRIBE(AvatarConfManager, Conf::AConf) {
  FIELDS(cnf_client_avatars, cnf_client_avatar_training_times);
}

void AvatarConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) { NOT_BUILT(); }

void AvatarConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<AvatarConf> AvatarConfManager::GetConf(QELObjectID /*id*/) { NOT_BUILT(); }

int AvatarConfManager::GetMaxLevel(QELObjectID /*id*/) { NOT_BUILT(); }

int AvatarConfManager::GetTrainingTime(int /*avatar_id*/, int /*bkCnt*/) { NOT_BUILT(); }

void AvatarConfManager::CopySrcDataToConfs(const JsonList& /*rows*/) { NOT_BUILT(); }

}  // namespace Conf
