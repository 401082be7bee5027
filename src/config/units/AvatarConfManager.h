// The troops.
#pragma once

#include "config/core/BaseConf.h"

enum QELObjectID : int;

namespace Conf {

struct AvatarConf;

struct TrainingTimeConf {
  int avatar_id = 0;
  int barrack_num = 0;    // so many buildings train together
  int training_time = 0;  // of one unit
  DESCRIBED(TrainingTimeConf)
};

class AvatarConfManager : public BaseConf<AvatarConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_avatars-cnf_client_avatar_training_times";

  Rows<AvatarConf> cnf_client_avatars;
  Rows<TrainingTimeConf> cnf_client_avatar_training_times;

  void ParseServerConf(const std::string& bts) override;

  std::shared_ptr<AvatarConf> GetConf(QELObjectID id);
  std::shared_ptr<AvatarConf> GetData(QELObjectID id) { return GetConf(id); }
  int GetMaxLevel(
      QELObjectID id);  // one less than there are levels; see AvatarConf::AvatarMaxLevel
  int GetTrainingTime(int avatar_id, int bkCnt);  // 0 when the table does not list that number

 private:
  void CopySrcDataToConfs(const TableRows& rows);
  DESCRIBED(AvatarConfManager)
};

}  // namespace Conf
