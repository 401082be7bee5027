// Names and folders of the scripting layer, shared by its host, its updater and its bundles.
#pragma once

namespace SkrelFramework {

struct AppConst {
  static constexpr int TimerInterval = 1;  // seconds between two ticks of the virtual machine
  static constexpr int GameFrameRate = 30;
  static constexpr const char* AppName = "SkrelFramework";
  static constexpr const char* LuaBuildConfName = "LuaBuildConf.txt";
  static constexpr const char* LuaExtName = ".lua.txt";  // of a script
  static constexpr const char* AbExtName = ".corvu3d";   // of a bundle
  static constexpr const char* AppPrefix = "SkrelFramework_";
  static constexpr const char* LuaVersionFileName = "luaversion.txt";
  // Below the data folder, in the order searched for loose scripts.
  static constexpr std::array<const char*, 2> GameSrcLuaDirs{"SkrelFramework/ZVLua",
                                                             "LuaGameProxy/Lua"};

  static inline Static<std::string> WebUrl;  // of the script server, from the gateway
  static inline Static<std::string> UserId, SocketAddress;
  static inline int SocketPort = 0;

  // The folder of downloaded scripts and bundles, with a slash at its end.
  static std::string AppPersistentDataPath();
  static std::string FrameworkRoot();
  static std::string AppDataPath();
  static std::string AppBuildLuaAbPath();  // scripts that come with the program

  // 32 hexadecimal digits in lower case. An unreadable file is an exception.
  static std::string md5(const std::string& text);
  static std::string md5file(const std::string& path);
  DESCRIBED(AppConst)
};

}  // namespace SkrelFramework
