// The game's debug log. It is silent until the remote log switches it on; then each line goes to
// the engine's log and to its listeners: the console in the game and the remote log, where these
// exist. Maps are written as JSON with secrets masked.
#pragma once

namespace ZVTools {

class ZVGdb {
 public:
  static bool IsDebug();
  static void IsDebug(bool on);
  static bool sSaveMLog();  // long messages are also appended to a file
  static void sSaveMLog(bool on);
  // Each line: "l", "w" or "e", its title and its text.
  static Event<const char*, const std::string&, const std::string&>& Lines();

  static void L(const Value& message);
  static void L(const std::string& title, const Value& message);
  static void W(const Value& message);
  static void W(const std::string& title, const Value& message);
  static void E(const Value& message);
  static void E(const std::string& title, const Value& message);
  // To the engine's log only.
  static void U(const Value& message);
  static void W(const Object* context, const Value& message);
  static void E(const Object* context, const Value& message);

  static std::string MessageToString(const Value& message);
  static std::string GetCallStack();

 private:
  static constexpr int cMaxString = 2000;
  static constexpr const char* cFileName = "./MoreLog.txt";

  static void LMore(const std::string& title, const std::string& text);
  static void EMore(const std::string& title, const std::string& text);
  DESCRIBED(ZVGdb)
};

}  // namespace ZVTools
