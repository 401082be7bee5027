#include "core/logs/Secrets.h"

namespace {

constexpr const char* mask = "***";

// "u" and "t" are the session of every request; a device logs in with nothing but its id; "desc" is
// what an order proves itself with to the store.
constexpr std::string_view secretKeys[] = {
    "u",           "t",
    "password",    "key",
    "token",       "access_token",
    "paytoken",    "pay_token",
    "pf_key",      "pfkey",
    "sess",        "sdk_login_msg",
    "desc",        "secure_code",
    "in_app_sign", "inapppurchasedata",
    "device_id",   "install_id",
};

bool isSecret(std::string_view key) {
  return std::ranges::find(secretKeys, text::lower(key)) != std::end(secretKeys);
}

}  // namespace

JsonValue secrets::masked(const JsonValue& value) {
  if (const JsonMap* map = value.map()) {
    JsonMap shown;
    for (const auto& [key, item] : *map) {
      shown[key] = isSecret(key) && !item.isNone() ? JsonValue(mask) : masked(item);
    }
    return shown;
  }
  if (const JsonList* list = value.list()) {
    JsonList shown;
    for (const JsonValue& item : *list) shown.push_back(masked(item));
    return shown;
  }
  return value;
}

std::string secrets::maskedForm(std::string_view encoded) {
  std::vector<std::string> fields = text::split(encoded, '&');
  for (std::string& field : fields) {
    const std::size_t equals = field.find('=');
    if (equals != field.npos && isSecret(std::string_view(field).substr(0, equals))) {
      field.replace(equals + 1, field.npos, mask);
    }
  }
  return text::join(fields, "&");
}
