/*
 * Gathers what Linux and SDL tell of the machine into one record and measures memory afresh on
 * request. The initializers of Device call the readers above it, and get hands out the resulting
 * record for reading or changing. A file that cannot be read counts as empty text, which leads to
 * an empty or unknown value instead of an error.
 */
#include "engine/device/DeviceInfo.h"

#include <SDL.h>
#include <malloc.h>
#include <unistd.h>

#include "engine/store/Codecs.h"
#include "engine/store/Files.h"

DESCRIBE_ENUM(DeviceLanguage) {
  MEMBERS(Unknown, Arabic, Chinese, ChineseSimplified, ChineseTraditional, Czech, Danish, Dutch,
          English, Finnish, French, German, Greek, Hebrew, Hungarian, Indonesian, Italian, Japanese,
          Korean, Norwegian, Polish, Portuguese, Romanian, Russian, Spanish, Swedish, Thai, Turkish,
          Ukrainian, Vietnamese);
}
DESCRIBE_ENUM(DeviceOrientation) {
  MEMBERS(Unknown, Portrait, PortraitUpsideDown, LandscapeLeft, LandscapeRight, FaceUp, FaceDown);
}
DESCRIBE(DeviceInfo) {
  FIELDS(hardwareId, brand, model, systemRelease, memorySize, graphicsMemorySize, language,
         orientation, subscriber);
}

namespace {

std::string keyFile() { return Files::user() + "/device.key"; }

// A device logs in with nothing but its id, so nobody else may work it out: all accounts of the
// machine can read the system's own id, but only this user the random text.
std::string hardwareId() {
  std::string own = Files::read(keyFile()).value_or("");
  // The new text is used in this run even if writing it fails; the next run would then make
  // another one and get a different id.
  if (own.empty()) Files::writePrivate(keyFile(), own = codec::guid());
  return codec::md5Text("device " + own + Files::read("/etc/machine-id").value_or(""));
}

// What the firmware says of the machine.
std::string firmware(const std::string& name) {
  // These files end with a line break, which would otherwise become part of the name.
  return text::trim(Files::read("/sys/class/dmi/id/" + name).value_or(""));
}

std::string systemRelease() {
  for (const std::string& line : text::split(Files::read("/etc/os-release").value_or(""), '\n')) {
    // The prefix has 12 characters, and the value is usually quoted: PRETTY_NAME="Some Linux"
    // gives Some Linux.
    if (line.starts_with("PRETTY_NAME=")) return text::replace(line.substr(12), "\"", "");
  }
  return {};
}

DeviceLanguage languageOf(std::string_view code, std::string_view country) {
  using enum DeviceLanguage;
  static const std::unordered_map<std::string_view, DeviceLanguage> languages = {
      {"ar", Arabic},    {"cs", Czech},     {"da", Danish},    {"nl", Dutch},
      {"en", English},   {"fi", Finnish},   {"fr", French},    {"de", German},
      {"el", Greek},     {"he", Hebrew},    {"hu", Hungarian}, {"id", Indonesian},
      {"it", Italian},   {"ja", Japanese},  {"ko", Korean},    {"no", Norwegian},
      {"nb", Norwegian}, {"nn", Norwegian}, {"pl", Polish},    {"pt", Portuguese},
      {"ro", Romanian},  {"ru", Russian},   {"es", Spanish},   {"sv", Swedish},
      {"th", Thai},      {"tr", Turkish},   {"uk", Ukrainian}, {"vi", Vietnamese}};
  // The language code alone does not tell the script, so the country decides: TW gives
  // traditional, CN simplified, and none at all plain Chinese.
  if (code == "zh") {
    if (country.empty()) return Chinese;
    const bool traditional = country == "TW" || country == "HK" || country == "MO";
    return traditional ? ChineseTraditional : ChineseSimplified;
  }
  const auto found = languages.find(code);
  return found == languages.end() ? Unknown : found->second;
}

DeviceLanguage language() {
  SDL_Locale* const preferred = SDL_GetPreferredLocales();
  if (!preferred) return DeviceLanguage::Unknown;
  // SDL leaves the country null when it is not known, and a string_view must not be made from
  // null.
  const auto known = [](const char* text) { return std::string_view(text ? text : ""); };
  const DeviceLanguage first = languageOf(known(preferred->language), known(preferred->country));
  // The views point into this list, so the language has to be worked out before it is freed.
  SDL_free(preferred);
  return first;
}

struct Device {
  DeviceInfo info{.hardwareId = hardwareId(),
                  .brand = firmware("sys_vendor"),
                  .model = firmware("product_name"),
                  .systemRelease = systemRelease(),
                  .memorySize = SDL_GetSystemRAM(),
                  .language = language(),
                  .subscriber = {}};
};
Static<Device> device_;

}  // namespace

DeviceInfo& DeviceInfo::get() { return device_->info; }

// Looks at the disk again instead of remembering how the write went. Before the first get on a new
// device it is false too, as no key has been made yet.
bool DeviceInfo::isIdKept() { return !Files::read(keyFile()).value_or("").empty(); }

MemoryUse MemoryUse::now() {
  std::int64_t pages = 0;
  // The second number of statm is the resident size in pages: 2500 pages of 4096 bytes make
  // 10240000 bytes. If the file cannot be read, pages stays 0.
  const std::vector<std::string> sizes =
      text::split(Files::read("/proc/self/statm").value_or(""), ' ');
  if (sizes.size() > 1) text::parse(sizes[1], pages);  // those that are in memory
  // uordblks is what malloc has handed out, so memory mapped in other ways counts only in the
  // first number.
  return {pages * sysconf(_SC_PAGESIZE), static_cast<std::int64_t>(mallinfo2().uordblks)};
}
