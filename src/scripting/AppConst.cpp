/*
 * Builds the folder paths of the scripting layer from the engine's file roots and hashes texts and
 * files with MD5.
 */
#include "scripting/AppConst.h"

#include "engine/store/Codecs.h"
#include "engine/store/Files.h"

namespace SkrelFramework {

DESCRIBE(AppConst) { STATICS(WebUrl, UserId, SocketAddress, SocketPort); }

// Only AppName is put in lower case; the data root keeps its own.
std::string AppConst::AppPersistentDataPath() {
  return Files::data() + "/" + text::lower(AppName) + "/";
}
std::string AppConst::FrameworkRoot() { return Files::application() + "/" + AppName; }
std::string AppConst::AppDataPath() { return text::lower(Files::application()); }
std::string AppConst::AppBuildLuaAbPath() { return Files::packaged() + "/lua"; }

std::string AppConst::md5(const std::string& text) { return codec::md5Text(text); }

std::string AppConst::md5file(const std::string& path) {
  // An empty file still has a hash; only a failed read throws.
  if (const std::optional<std::string> bytes = Files::read(path)) return codec::md5Text(*bytes);
  throw std::runtime_error("md5file() fail, error:cannot read " + path);
}

}  // namespace SkrelFramework
