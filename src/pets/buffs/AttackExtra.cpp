#include "pets/buffs/AttackExtra.h"

namespace QuvData {

DESCRIBE(AttackExtra, Gof::ASubject) {}

}  // namespace QuvData
