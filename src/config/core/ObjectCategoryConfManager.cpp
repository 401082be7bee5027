#include "config/core/ObjectCategoryConfManager.h"

namespace Conf {

DESCRIBE_ENUM(IdTypeSk) { MEMBERS(None, Build, Natural, Trap, Army, Hero, Pet); }

DESCRIBE_ENUM(GenderSk) { MEMBERS(None, Male, Female, Neutrality); }

DESCRIBE(ObjectCategoryConf) { FIELDS(iid, id_type, gender); }

DESCRIBE(ObjectCategoryConfManager, Conf::AConf) { FIELDS(cnf_client_object_categories); }

void ObjectCategoryConfManager::LoadAssets(Component* /*runner*/, const Action& /*onDone*/) {
  NOT_BUILT();
}

void ObjectCategoryConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<ObjectCategoryConf> ObjectCategoryConfManager::CategoryConf(QELObjectID /*id*/) {
  NOT_BUILT();
}

}  // namespace Conf
