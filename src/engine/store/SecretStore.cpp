#include "engine/store/SecretStore.h"

std::string SecretStore::read(const std::string& /*key*/) { NOT_BUILT(); }

bool SecretStore::write(const std::string& /*key*/, const std::string& /*text*/) { NOT_BUILT(); }

void SecretStore::remove(const std::string& /*key*/) { NOT_BUILT(); }
