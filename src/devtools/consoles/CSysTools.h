// Commands for support and developers, typed into the feedback screen: "ccmd Memory". Each command
// is a property of this class, found by its name in any case; its text is the answer.
#pragma once

#include "core/patterns/Singleton.h"

namespace ZVTools {

class CSysTools : public Gof::Singleton<CSysTools> {
 public:
  bool IsCmd(const std::string& text) const;
  std::string CmdCall(const std::string& text);

  std::string Memory() const;
  std::string SysLang() const;
  std::string AppInfo() const;
  std::string SysInfo() const;
  // These switch something on or off.
  std::string ShowSK() const;
  std::string ShowHpColor() const;
  std::string ShowHpAndAtk() const;

 private:
  static constexpr const char* KCmd = "ccmd";
  DESCRIBED(CSysTools)
};

}  // namespace ZVTools
