/*
 * Describes the common base of the simulators, listing no fields.
 */
#include "base_ui/simulators/ASimulator.h"

namespace ZVTools {

DESCRIBE(ASimulator) {}

}  // namespace ZVTools
