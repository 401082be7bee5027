// Kind and gender of things, by object id.
#pragma once

#include "config/core/BaseConf.h"
#include "game/objects/QELObjectID.h"

namespace Conf {

// MEMBERS in the source file repeats these names, so a new kind has to be entered there as well.
enum class IdTypeSk : int {
  None = 0,
  Build = 1,
  Natural = 2,
  Trap = 3,
  Army = 4,
  Hero = 5,
  Pet = 6
};

enum class GenderSk : int { None = 0, Male = 1, Female = 2, Neutrality = 3 };

struct ObjectCategoryConf {
  QELObjectID iid = ID_None;
  IdTypeSk id_type = IdTypeSk::None;
  GenderSk gender = GenderSk::None;
  DESCRIBED(ObjectCategoryConf)
};

class ObjectCategoryConfManager : public BaseConf<ObjectCategoryConfManager> {
 public:
  static constexpr const char* CFG_KEY = "cnf_client_object_categories";

  Rows<ObjectCategoryConf> cnf_client_object_categories;

  void ParseServerConf(const std::string& bts) override;
  // With several rows of one id the first one counts; without any the result is null, so callers
  // must check it.
  std::shared_ptr<ObjectCategoryConf> CategoryConf(QELObjectID id);

 private:
  DESCRIBED(ObjectCategoryConfManager)
};

}  // namespace Conf
