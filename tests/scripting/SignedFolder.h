// A folder of scripts as the script server offers it, signed with a key that the game trusts for
// the time of one test.
#pragma once

#include <filesystem>

#include "core/json/RuntimeJSON.h"
#include "engine/store/Bundle.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "scripting/AppConst.h"

// Makes an application folder whose settings name the public half of an ed25519 key, then signs or
// scrambles scripts to match. The constructor writes ServerConfig.json and ScriptKeys.json; after
// that, signatures come from the private half, and addModules scrambles with the same five letters
// that ScriptKeys.json announces. Keys and signatures are made by openssl through run, and pass
// between the steps as files next to the key.
class SignedFolder {
 public:
  const std::string folder, key = Files::data() + "/key.pem";

  // Files::application must be set first, since the writes below ask it for their folder.
  explicit SignedFolder(std::string folder) : folder(std::move(folder)) {
    Files::application(Files::data() + "/assets");
    Files::write(Files::application() + "/data/ServerConfig.json",
                 *Files::read("assets/data/ServerConfig.json"));
    // A key that is already there is kept, so a second object on the same data folder still
    // matches earlier signatures.
    if (!Files::exists(key)) run("openssl genpkey -algorithm ed25519 -out '{}'", key);
    run("openssl pkey -in '{0}' -pubout -out '{0}.public'", key);
    Files::write(Files::application() + "/data/ScriptKeys.json",
                 VqJson::RuntimeJSON::jsonEncode(JsonMap{
                     {"publicKey", *Files::read(key + ".public")}, {"scrambleKey", "abcde"}}));
  }

  void sign() const { run("tools/sign-scripts '{}' '{}'", folder, key); }
  // With -rawin the text itself is signed and not a digest of it. An ed25519 signature has 64
  // bytes, so the result has 88 characters of base64.
  std::string signatureOf(const std::string& text) const {
    Files::write(key + ".text", text);
    run("openssl pkeyutl -sign -rawin -inkey '{0}' -in '{0}.text' -out '{0}.sign'", key);
    return codec::base64(*Files::read(key + ".sign"));
  }

  static void copyModules(const std::string& to) {
    std::filesystem::create_directories(to);
    std::filesystem::copy("tests/scripting/scripts", to,
                          std::filesystem::copy_options::recursive |
                              std::filesystem::copy_options::overwrite_existing);
  }
  // These modules in one scrambled bundle, and what names it.
  void addModules() const {
    const std::string modules = Files::data() + "/modules";
    copyModules(modules + "/assets/skrelframework/zvlua");
    std::string bundle = Bundle::pack(modules);
    // The key repeats every five bytes: bytes 0 and 5 both meet 'a'. The same XOR a second time
    // gives the bundle back.
    for (std::size_t i = 0; i < bundle.size(); ++i) bundle[i] ^= "abcde"[i % 5];
    Files::write(folder + "/lua/lua.corvu3d", bundle);
    Files::write(folder + "/lua/LuaBuildConf.txt",
                 R"({"LuaBundleMode": 1, "LuaCryptoMode": 1, "LuaBundleNames": ["lua.corvu3d"]})");
  }

 private:
  // The quotes in the formats keep a path with blanks together as one argument. A command that
  // does not end with 0 throws, which stops the test at the step that failed.
  template <class... Args>
  static void run(fmt::format_string<Args...> format, Args&&... args) {
    const std::string command = fmt::format(format, std::forward<Args>(args)...);
    if (std::system(command.c_str()) != 0) throw std::runtime_error("failed: " + command);
  }
};
