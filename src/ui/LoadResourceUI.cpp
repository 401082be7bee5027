/*
 * Describes the texture loader, which is reached through instance(). GetTex returns its texture
 * directly, while the other loading calls hand theirs to a callback. Each texture is described by
 * a TextureRef with its name and ResType.
 */
#include "ui/LoadResourceUI.h"

DESCRIBE(LoadResourceUI, Component) {}

LoadResourceUI* LoadResourceUI::instance() { NOT_BUILT(); }

bool LoadResourceUI::IsCreated() { NOT_BUILT(); }

Ref<Texture> LoadResourceUI::GetTex(const std::string& /*name*/) { NOT_BUILT(); }

void LoadResourceUI::GetTexAsync(const std::string& /*name*/, const TexDlg& /*dlg*/) {
  NOT_BUILT();
}

// Unlike the other callback calls it also returns a bool, so the caller has an answer at once.
bool LoadResourceUI::GetCachedTex(const std::string& /*name*/, const TexDlg& /*dlg*/) {
  NOT_BUILT();
}

// The url and the name are separate arguments, so a texture need not be known by its address.
void LoadResourceUI::GetRemoteTex(const std::string& /*url*/, const std::string& /*name*/,
                                  const TexDlg& /*dlg*/) {
  NOT_BUILT();
}

void LoadResourceUI::LoadLocalTex(const std::string& /*name*/, const TexDlg& /*dlg*/) {
  NOT_BUILT();
}

void LoadResourceUI::UnloadTex(const std::string& /*name*/) { NOT_BUILT(); }

void LoadResourceUI::AddTexToDict(const std::string& /*name*/, Texture* /*tex*/, ResType /*type*/) {
  NOT_BUILT();
}

// The header sets these to 0 and 1; keep the names in step with it.
DESCRIBE_ENUM(LoadResourceUI::ResType) { MEMBERS(Built, Streaming); }

DESCRIBE(LoadResourceUI::TextureRef) { FIELDS(name, tex, type); }
