#include "devtools/consoles/CSysTools.h"

#include "engine/device/App.h"
#include "engine/device/DeviceInfo.h"
#include "engine/script/ScriptVm.h"
#include "net/link/SocketMessageCenter.h"
#include "scripting/SkrelManager.h"
#include "ui/windows/QuvUIUtility.h"

namespace ZVTools {

DESCRIBE(CSysTools) {
  PROPERTIES(Memory, SysLang, AppInfo, SysInfo, ShowSK, ShowHpColor, ShowHpAndAtk);
}

namespace {

std::vector<std::string> wordsOf(const std::string& text) {
  std::vector<std::string> words = text::split(text, ' ');
  std::erase(words, "");
  return words;
}

template <class T>
std::string listed(const T& record) {
  std::string lines;
  for (const Field& field : typeOf<T>().fields) {
    lines += field.name + "=" + field.get(&record).text() + "\n";
  }
  return lines;
}

std::string flipped(bool& shown) { return text::boolean(shown = !shown); }

std::int64_t scriptMemory() {
  using SkrelFramework::SkrelManager;
  const auto vm = SkrelManager::IsRunning() ? SkrelManager::Instance()->Env() : nullptr;
  return vm ? static_cast<std::int64_t>(vm->memory()) : 0;
}

}  // namespace

bool CSysTools::IsCmd(const std::string& text) const {
  const std::vector<std::string> words = wordsOf(text);
  return !words.empty() && text::lower(words[0]) == KCmd;
}

std::string CSysTools::CmdCall(const std::string& text) {
  const std::vector<std::string> words = wordsOf(text);
  if (words.size() < 2) return "The cmd format is error!" + text;
  for (const Property& command : typeOf<CSysTools>().properties) {
    if (text::equalsIgnoringCase(command.name, words[1])) return command.get(this).text();
  }
  return "Not support the command {" + words[1] + "}!";
}

std::string CSysTools::Memory() const {
  const DeviceInfo& device = DeviceInfo::get();
  const MemoryUse use = MemoryUse::now();
  return fmt::format(
      "systemMemorySize={}\ngraphicsMemorySize={}\nTotalAllocatedMemory={}\nusedHeapSize={}\n"
      "TrelnUsedSize={}\n",
      device.memorySize, device.graphicsMemorySize, use.allocated, use.heap, scriptMemory());
}

std::string CSysTools::SysLang() const { return enumText(DeviceInfo::get().language); }

std::string CSysTools::AppInfo() const { return listed(App::info()); }

// Whoever knows the device's id can log in with it, and players read this to others.
std::string CSysTools::SysInfo() const {
  DeviceInfo shown = DeviceInfo::get();
  shown.hardwareId = "***";
  return listed(shown);
}

std::string CSysTools::ShowSK() const {
  SocketMessageCenter* link = SocketMessageCenter::instance();
  return "ShowSk = " + (link ? flipped(link->ShowSocket) : text::boolean(false));
}

std::string CSysTools::ShowHpColor() const {
  return "ShowHpColor=" + flipped(QuvUIUtility::ShowEnemyBarColor());
}

std::string CSysTools::ShowHpAndAtk() const {
  return "ShowHpAndAtk=" + flipped(QuvUIUtility::sShowHpAndAtk());
}

}  // namespace ZVTools
