// Texts that must not lie in the clear, such as remembered logins. They are encrypted with a key of
// this device, which is kept in a file that only its user can read.
#pragma once

class SecretStore {
 public:
  static std::string read(const std::string& key);  // empty when absent or no longer readable
  static bool write(const std::string& key, const std::string& text);  // lasting at once
  static void remove(const std::string& key);
};
