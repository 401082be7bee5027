// Large pictures that are in no atlas, by name: from the resources, from a file of this device, or
// from an address. Each stays until it is unloaded.
#pragma once

#include "engine/object/Component.h"

class Texture;

class LoadResourceUI : public Component {
 public:
  enum class ResType : int { Built = 0, Streaming = 1 };  // from the resources, or from bytes
  struct TextureRef {
    std::string name;
    Ref<Texture> tex;
    ResType type = ResType::Built;
    DESCRIBED(TextureRef)
  };
  using TexDlg = Delegate<void(const Ref<Texture>& tex)>;  // not called when there is no picture

  static LoadResourceUI* instance();  // made when it is missing
  static bool IsCreated();

  Ref<Texture> GetTex(const std::string& name);
  void GetTexAsync(const std::string& name, const TexDlg& dlg);
  bool GetCachedTex(const std::string& name, const TexDlg& dlg);  // false when it is not loaded
  void GetRemoteTex(const std::string& url, const std::string& name, const TexDlg& dlg);
  void LoadLocalTex(const std::string& name, const TexDlg& dlg);
  void UnloadTex(const std::string& name);
  void AddTexToDict(const std::string& name, Texture* tex, ResType type);

 private:
  static std::string CacheFile(const std::string& name);
  static Ref<Texture> FindBuilt(const std::string& name);
  bool TakeBytes(const std::string& name, const std::string& bytes, const TexDlg& dlg);
  Routine Download(std::string url, std::string name, TexDlg dlg);

  static constexpr std::array<const char*, 3> sSearchDirs = {"UI/", "Maps/", "PreUis/"};

  Dictionary<std::string, TextureRef> mTexDict;
  DESCRIBED(LoadResourceUI)
};
