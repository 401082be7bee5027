#include "engine/device/NativeBridge.h"

Value NativeBridge::call(const std::string& /*target*/, const std::string& /*function*/,
                         const std::vector<Value>& /*arguments*/) {
  NOT_BUILT();
}

bool NativeBridge::has(const std::string& /*target*/) { NOT_BUILT(); }

void NativeBridge::add(const std::string& /*target*/, const std::string& /*function*/,
                       Function /*call*/) {
  NOT_BUILT();
}

void NativeBridge::remove(const std::string& /*target*/) { NOT_BUILT(); }

void NativeBridge::answer(std::string /*object*/, std::string /*handler*/, std::string /*text*/) {
  NOT_BUILT();
}
