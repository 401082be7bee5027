#include "net/ZVBitConverter.h"

namespace ZVChat {

DESCRIBE(ZVBitConverter) {}

}  // namespace ZVChat
