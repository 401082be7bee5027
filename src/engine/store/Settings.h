// Small things that the program remembers between runs, by key: volumes, the language, what was
// read last. A value can be read as soon as it is set; save() writes the file at once, and the host
// does so a moment later, and when the program pauses or ends. Secrets belong into SecretStore.
#pragma once

class Settings {
 public:
  static bool has(const std::string& key);
  // What is absent, or was stored as another kind, reads as the value given.
  static int integer(const std::string& key, int absent = 0);
  static float number(const std::string& key, float absent = 0);
  static std::string text(const std::string& key, const std::string& absent = "");
  static std::vector<int> integers(const std::string& key);
  static std::vector<std::string> texts(const std::string& key);

  static void set(const std::string& key, int value);
  static void set(const std::string& key, float value);
  static void set(const std::string& key, const std::string& value);
  static void set(const std::string& key, const std::vector<int>& values);
  static void set(const std::string& key, const std::vector<std::string>& values);
  static void remove(const std::string& key);

  // Writes what has changed since the last time. False, and a log line, when that failed.
  static bool save();
};
