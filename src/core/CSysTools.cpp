/*
 * Defines the members of CSysTools: a test for command texts, a call that answers a text with a
 * text, and string getters that are also listed as properties.
 */
#include "core/CSysTools.h"

namespace ZVTools {

DESCRIBE(CSysTools) {
  // Each name matches a const getter below, so a rename has to touch both places.
  PROPERTIES(Memory, SysLang, AppInfo, SysInfo, ShowSK, ShowHpColor, ShowHpAndAtk);
}

bool CSysTools::IsCmd(const std::string& /*text*/) const { NOT_BUILT(); }

std::string CSysTools::CmdCall(const std::string& /*text*/) { NOT_BUILT(); }

std::string CSysTools::Memory() const { NOT_BUILT(); }

std::string CSysTools::SysLang() const { NOT_BUILT(); }

std::string CSysTools::AppInfo() const { NOT_BUILT(); }

std::string CSysTools::SysInfo() const { NOT_BUILT(); }

std::string CSysTools::ShowSK() const { NOT_BUILT(); }

std::string CSysTools::ShowHpColor() const { NOT_BUILT(); }

std::string CSysTools::ShowHpAndAtk() const { NOT_BUILT(); }

}  // namespace ZVTools
