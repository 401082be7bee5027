/*
 * Finds pictures by name and keeps them in one dictionary, which each way of loading asks first.
 * GetTexAsync goes on to the file on the device and then to the resources; GetRemoteTex goes to
 * the file and then to the web. Bytes from a file or the web pass through TakeBytes, which
 * decodes, stores and hands over the picture. Callbacks may run before the call returns, so
 * callers must be ready for that.
 */
#include "ui/texts_and_pictures/LoadResourceUI.h"

#include "engine/draw/Texture.h"
#include "engine/object/Node.h"
#include "engine/object/Scene.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/time/Routine.h"
#include "engine/web/Browser.h"
#include "engine/web/WebRequest.h"
#include "scripting/AppConst.h"
#include "scripting/AssetbundleManager.h"

DESCRIBE(LoadResourceUI, Component) {}

LoadResourceUI* LoadResourceUI::instance() {
  // A loader that already stands in the scene is taken before a new one is made. The new one
  // survives a change of scene, and so do the pictures it holds.
  if (!*live<LoadResourceUI>) *live<LoadResourceUI> = Scene::first<LoadResourceUI>();
  if (!*live<LoadResourceUI>) {
    *live<LoadResourceUI> = Node::create("_LoadResourceUI")->add<LoadResourceUI>();
    (*live<LoadResourceUI>)->node().survivesScenes = true;
  }
  return *live<LoadResourceUI>;
}

bool LoadResourceUI::IsCreated() { return bool(*live<LoadResourceUI>); }

// Names may come from outside: one that is no plain file name is kept under its digest.
std::string LoadResourceUI::CacheFile(const std::string& name) {
  const std::string file = Files::isPlain(name) ? name : codec::md5Text(name);
  return SkrelFramework::AppConst::AppPersistentDataPath() + file + ".png";
}

Ref<Texture> LoadResourceUI::FindBuilt(const std::string& name) {
  // The folders are tried in the order of sSearchDirs, so a name found under UI/ hides the same
  // name under Maps/.
  for (const char* folder : sSearchDirs) {
    if (Texture* const found = Resources::load<Texture>(folder + name)) return found;
  }
  return {};
}

Ref<Texture> LoadResourceUI::GetTex(const std::string& name) {
  if (const TextureRef* const cached = mTexDict.find(name)) return cached->tex;
  const Ref<Texture> built = FindBuilt(name);
  // Only a hit is stored: a name that was not found is searched for again at the next call.
  if (built) AddTexToDict(name, built, ResType::Built);
  return built;
}

bool LoadResourceUI::GetCachedTex(const std::string& name, const TexDlg& dlg) {
  const TextureRef* const cached = mTexDict.find(name);
  if (!cached) return false;
  const Ref<Texture> tex = cached->tex;  // the callback may unload it
  dlg(tex);
  return true;
}

void LoadResourceUI::LoadLocalTex(const std::string& name, const TexDlg& dlg) {
  if (const Ref<Texture> found = GetTex(name)) dlg(found);
}

void LoadResourceUI::GetTexAsync(const std::string& name, const TexDlg& dlg) {
  if (GetCachedTex(name, dlg)) return;
  // A missing file reads as empty text, which TakeBytes refuses, so the resources get their turn.
  if (!TakeBytes(name, Files::read(CacheFile(name)).value_or(""), dlg)) LoadLocalTex(name, dlg);
}

void LoadResourceUI::GetRemoteTex(const std::string& url, const std::string& name,
                                  const TexDlg& dlg) {
  if (GetCachedTex(name, dlg)) return;
  // Without an address the file on the device is not tried: the picture comes from the dictionary
  // or the resources.
  if (url.empty()) return LoadLocalTex(name, dlg);
  if (TakeBytes(name, Files::read(CacheFile(name)).value_or(""), dlg)) return;
  run(Download(url, name, dlg));
}

// The texts and the callback are taken by value because the routine goes on after GetRemoteTex has
// returned, when references to its arguments could be dead.
Routine LoadResourceUI::Download(std::string url, std::string name, TexDlg dlg) {
  if (!Browser::isAddress(url)) {
    Log::warning("A picture is not shown: {:?} is no web address", url);
    co_return;
  }
  const auto web = WebRequest::get(url);
  web->send();
  co_await web->finished();
  if (web->failed()) {
    Log::warning("web error = {}{}", web->error(), url);
  } else if (!TakeBytes(name, web->body(), dlg)) {
    Log::warning("A picture is not shown: what {} sent is none", url);
  } else {
    // Written only after the bytes proved to be a picture, so an error page sent in its place does
    // not end up in the cache.
    Files::write(CacheFile(name), web->body());
  }
}

// False, and nothing happens, when the bytes are no picture.
bool LoadResourceUI::TakeBytes(const std::string& name, const std::string& bytes,
                               const TexDlg& dlg) {
  if (bytes.empty()) return false;
  const Ref<Texture> tex = Texture::decode(name, bytes);
  if (!tex) return false;
  // Stored before the callback runs, so that the callback can already find the picture by name, or
  // unload it.
  AddTexToDict(name, tex, ResType::Streaming);
  dlg(tex);
  return true;
}

void LoadResourceUI::UnloadTex(const std::string& name) {
  // The sweep for unused assets runs only if the name was held. The file on the device stays, so a
  // later request can read it from there.
  if (!mTexDict.remove(name)) return;
  ZVTools::AssetbundleManager::Instance()->UnloadUnusedAssetsByManual();
}

void LoadResourceUI::AddTexToDict(const std::string& name, Texture* tex, ResType type) {
  // A name that is already held gets the new picture and type in place of the old.
  mTexDict[name] = {name, tex, type};
}

DESCRIBE_ENUM(LoadResourceUI::ResType) { MEMBERS(Built, Streaming); }

DESCRIBE(LoadResourceUI::TextureRef) { FIELDS(name, tex, type); }
