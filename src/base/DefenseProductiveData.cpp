/*
 * Describes the data of a building's defense productive, with build_id, fill_type and
 * free_end_time as its fields and its configuration returned by Cnf.
 */
#include "base/DefenseProductiveData.h"

namespace QuvData {

DESCRIBE(DefenseProductiveData) { FIELDS(build_id, fill_type, free_end_time); }

std::shared_ptr<Conf::DefenseProductiveConf> DefenseProductiveData::Cnf() { NOT_BUILT(); }

int DefenseProductiveData::AttackVal() { NOT_BUILT(); }

int DefenseProductiveData::RangeVal() { NOT_BUILT(); }

}  // namespace QuvData
