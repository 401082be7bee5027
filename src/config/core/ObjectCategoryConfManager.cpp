/*
 * Decodes the table of object kinds into rows and finds one by object id. ParseServerConf replaces
 * the whole list and CategoryConf searches it by iid, so there is nothing to find before a table
 * has been parsed.
 */
#include "config/core/ObjectCategoryConfManager.h"

namespace Conf {

DESCRIBE_ENUM(IdTypeSk) { MEMBERS(None, Build, Natural, Trap, Army, Hero, Pet); }

DESCRIBE_ENUM(GenderSk) { MEMBERS(None, Male, Female, Neutrality); }

DESCRIBE(ObjectCategoryConf) { FIELDS(iid, id_type, gender); }

DESCRIBE(ObjectCategoryConfManager, Conf::AConf) { FIELDS(cnf_client_object_categories); }

void ObjectCategoryConfManager::ParseServerConf(const std::string& bts) {
  cnf_client_object_categories = ReadRows<ObjectCategoryConf>(DecodeRows(bts));
}

std::shared_ptr<ObjectCategoryConf> ObjectCategoryConfManager::CategoryConf(QELObjectID id) {
  return Find<&ObjectCategoryConf::iid>(cnf_client_object_categories, id);
}

}  // namespace Conf
