#include "core/logs/Secrets.h"

namespace {

constexpr const char* mask = "***";

// "u" and "t" are the session of every request; a device logs in with nothing but its id, and a
// bound account with its "sns_uid", which a player's report ("reason") begins with; "desc" is what
// an order proves itself with to the store.
constexpr std::string_view secretKeys[] = {
    "u",          "t",           "password",     "key",
    "pf_key",     "pfkey",       "sess",         "sdk_login_msg",
    "desc",       "secure_code", "in_app_sign",  "inapppurchasedata",
    "install_id", "sns_uid",     "sns_bind_uid", "gamecenter_id",
    "reason"};
constexpr std::string_view secretEnds[] = {"token", "device_id"};

bool isSecret(std::string_view key) {
  const std::string name = text::lower(key);
  return std::ranges::find(secretKeys, name) != std::end(secretKeys) ||
         std::ranges::any_of(secretEnds, [&](auto end) { return name.ends_with(end); });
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
